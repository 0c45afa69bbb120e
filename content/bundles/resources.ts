import { Align } from '#engine';
import { icon } from '../art/icons';
import * as art from '../art/panels';
import { draw } from '../art/picture';
import { box, down, path } from '../art/shapes';
import { bundle, component, label, node, sprite } from '../kit';

const hills = draw(
  750,
  1600,
  box(0, 0, 750, 1600, 0, down('#6ec6ff', '#e6f7ff')),
  path('M0 1250 Q200 1100 420 1230 T750 1180 V1600 H0 Z', '#8bd17c'),
);

export default bundle('resources', {
  pictures: { 'texture/Velmora': hills },
  sounds: { 'audio/clickAni': { kind: 'tone', name: 'click' } },
  prefabs: {
    'prefab/ui/helloUI': node(
      'helloUI',
      { width: 750, height: 1600 },
      node('bg', {}, sprite(hills)),
      node(
        'panel',
        {},
        sprite(art.panel({ width: 600, height: 640 })),
        node('title', { y: 220 }, label('你好，小剧场！', { size: 60, color: 0x5b3a29 })),
        node('face', { y: 20 }, sprite(icon('grinning-face-with-sweat', { size: 240 }))),
        node('next', { y: -200 }, sprite(art.button()), node('words', { y: 7 }, label('开始', { size: 48 }))),
      ),
      node('close', { width: 84 }, component(Align, { right: 30, top: 60 }), sprite(art.closeButton())),
    ),
  },
});
