import { Label, Sprite } from '#engine';
import { LevelPre_14 } from '../../src/script/game/Game_14/LevelPre_14';
import { colours, lighter } from '../art/palette';
import * as art from '../art/panels';
import { draw } from '../art/picture';
import { box } from '../art/shapes';
import { button, component, node, ref, sprite, type NodeSource } from '../kit';
import { LOW_PICTURE_AT, lowStage, lowSubtitles, SLOT, slotBar, slotCaption, slotGround } from './levelParts';
import { SCREEN, text, WHITE } from './parts';

const ITEM = { y: 14, width: 100, height: 100 };

/** The thing lies over a faint copy of itself, which keeps its place. What is done with grows pale and gets a tick. */
const slot = node(
  'downItem',
  { ...SLOT, active: false },
  node('Bg', { y: 14 }, sprite(slotGround(SLOT.width, 120))),
  node('itemBg', { ...ITEM, opacity: 70 }, component(Sprite)),
  node('itemSpr', ITEM, component(Sprite, { sizeMode: 'custom' })),
  slotCaption(-62),
  node(
    'wancheng',
    // The thing comes back from the finger as the last of its neighbours.
    { y: 14, zIndex: 1, active: false },
    sprite(draw(SLOT.width, 120, box(0, 0, SLOT.width, 115, 22, `${lighter(colours.paper, 0.5)}a0`))),
    node('tick', { x: 42, y: 38 }, sprite(art.roundButton('check', { size: 48, colour: '#43c94b' }))),
  ),
);

const arrow = (name: string, method: string, x: number): NodeSource =>
  node(name, { x, y: LOW_PICTURE_AT.y }, sprite(art.pageArrow({ flip: x < 0 })), button(method));

/** A story told with things from a bar. */
export const level14 = node(
  'LevelPre_14',
  SCREEN,
  component(LevelPre_14, {
    viewBg: ref('viewBg'),
    maskNode: ref('maskNode'),
    tipNode: ref('tipNode'),
    tipLabNode: ref('tipLabNode'),
    downContent: ref('downContent'),
    downItem: ref('downItem'),
    btnLeft: ref('btnLeft'),
    btnRight: ref('btnRight'),
    storyNode: ref('storyNode'),
    storyLab: ref('storyLab', Label),
  }),
  lowStage,
  slotBar(6),
  slot,
  arrow('btnLeft', 'clickBtnLeft', -326),
  arrow('btnRight', 'clickBtnRight', 326),
  node(
    'storyNode',
    { y: 556 },
    sprite(art.subtitleBar({ width: 600, height: 72 })),
    text('storyLab', '', { width: 560, height: 60, size: 34, color: WHITE }),
  ),
  node(
    'tipLabNode',
    // Over what somebody says meanwhile.
    { y: LOW_PICTURE_AT.y + 190, active: false },
    node('tipBg', { width: 400, height: 92 }, sprite(art.toast({ width: 400 }), { sizeMode: 'custom' })),
    text('tipLab', '', { size: 36, color: WHITE }),
  ),
  lowSubtitles,
);
