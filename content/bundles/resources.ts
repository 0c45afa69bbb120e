import { selectGame } from '../../src/script/global';
import { pattern } from '../art/backdrops';
import { bundle } from '../kit';
import { bootScene, clickEffect, flashUI, loadUI } from '../screens/boot';
import { crossPicture } from '../screens/marks';

/** Behind everything. */
const background = { ...pattern(), sharpness: 0.8 };

/** What the game needs before anything else is there. */
export default bundle('resources', {
  pictures: { [`texture/${selectGame}`]: background, xSpr: crossPicture },
  sounds: { 'audio/clickAni': { kind: 'tone', name: 'click' } },
  prefabs: {
    GameScene: bootScene(background),
    'prefab/ui/loadUI': loadUI,
    'prefab/ui/flashUI': flashUI,
    'prefab/node/clickPre': clickEffect,
  },
});
