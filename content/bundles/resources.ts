import { draw } from '../art/picture';
import { box, disc, down, faint, path } from '../art/shapes';
import { bundle } from '../kit';
import { bootScene, clickEffect, flashUI, loadUI } from '../screens/boot';
import { crossPicture } from '../screens/marks';

/** Hills under a summer sky, wide enough for any window. */
const cloud = (x: number, y: number, size: number) =>
  faint(0.8, disc(x, y, size, '#fff'), disc(x + size * 1.1, y - size * 0.4, size * 1.2, '#fff'), disc(x + size * 2.3, y, size * 0.9, '#fff'));
const hills = draw(
  750,
  1600,
  box(0, 0, 750, 1600, 0, down('#5cbcf6', '#d8f3ff')),
  cloud(60, 260, 46),
  cloud(480, 420, 38),
  cloud(200, 640, 30),
  path('M0 1180 Q200 1040 420 1160 T750 1100 V1600 H0 Z', '#a7dd83'),
  path('M0 1330 Q260 1180 500 1310 T750 1280 V1600 H0 Z', '#86cc68'),
  path('M0 1470 Q180 1390 400 1460 T750 1420 V1600 H0 Z', '#6bb955'),
);

/** What the game needs before anything else is there. */
export default bundle('resources', {
  pictures: { 'texture/Velmora': hills, xSpr: crossPicture },
  sounds: { 'audio/clickAni': { kind: 'tone', name: 'click' } },
  prefabs: {
    GameScene: bootScene(hills),
    'prefab/ui/loadUI': loadUI,
    'prefab/ui/flashUI': flashUI,
    'prefab/node/clickPre': clickEffect,
  },
});
