import { Button, Sprite } from '#engine';
import { LevelPre_1 } from '../../src/script/game/Game_1/LevelPre_1';
import { LevelPre_2 } from '../../src/script/game/Game_2/LevelPre_2';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { component, node, ref, sprite } from '../kit';
import { lowStage, lowSubtitles, SLOT, slotBar, slotCaption, slotFrame, slotGround } from './levelParts';
import { SCREEN, signButton, text, WHITE, wordButton } from './parts';

const GROUND = { width: SLOT.width, height: 120 };

/** Shows its thing once that is found; until then a question mark covers it. What flies here comes to lie on its picture. */
const slot = node(
  'downItem',
  { ...SLOT, active: false },
  node('ground', GROUND, sprite(slotGround(GROUND.width, GROUND.height))),
  node('itemSpr', { width: 90, height: 90, active: false }, component(Sprite, { sizeMode: 'custom' })),
  slotCaption(-70),
  node(
    'lockSpr',
    GROUND,
    sprite(slotGround(GROUND.width, GROUND.height, colours.sky)),
    component(Button),
    text('mark', '？', { y: 4, size: 72, color: WHITE }),
  ),
  node('选中框', { ...GROUND, active: false }, sprite(slotFrame(GROUND.width, GROUND.height, colours.offer))),
);

const FIELDS = {
  changeBtn: ref('changeBtn'),
  viewBg: ref('viewBg'),
  maskNode: ref('maskNode'),
  downContent: ref('downContent'),
  downItem: ref('downItem'),
  tipNode: ref('tipNode'),
};

const parts = [
  slotBar(6),
  // Found things fly over the bar.
  lowStage,
  slot,
  signButton('changeBtn', 'retry', 'clickBtnChange', { x: 310, y: 540, text: '换个地方' }),
];

/** The answer of the selected thing, for a video. */
const hint = wordButton(
  'keyBtn',
  '它在哪儿？',
  'clickBtnKey',
  { x: 190, y: -420, width: 300, height: 92, size: 36, colour: colours.offer, active: false },
  node('videoIcon', { x: -146, y: 34 }, sprite(art.videoBadge(52))),
  node('closeTipBtn', { x: 140, y: 38 }, sprite(art.closeButton(52))),
);

/** Finding what hides in a picture. */
export const level1 = node(
  'LevelPre_1',
  SCREEN,
  component(LevelPre_1, { ...FIELDS, keyBtn: ref('keyBtn'), closeTipBtn: ref('closeTipBtn') }),
  ...parts,
  hint,
  lowSubtitles,
);

export const level2 = node('LevelPre_2', SCREEN, component(LevelPre_2, FIELDS), ...parts, lowSubtitles);
