/*
 * A bundle whose sign asks the shop for a picture that it lacks.
 */
import { Sprite } from '#engine';
import { asset, bundle, component, label, node } from '../../content/kit';

export default bundle('faulty', {
  prefabs: {
    sign: node('sign', {}, component(Sprite, { frame: asset('小卖部 #1:img/梨') }), node('price', {}, label('三円'))),
  },
});
