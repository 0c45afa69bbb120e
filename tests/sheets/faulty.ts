import { Sprite } from '#engine';
import { asset, bundle, component, node } from '../../content/kit';

export default bundle('faulty', {
  prefabs: { sign: node('sign', {}, component(Sprite, { frame: asset('小卖部 #1:img/梨') })) },
});
