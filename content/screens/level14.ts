import { Label, Sprite } from '#engine';
import { LevelPre_14 } from '../../src/script/game/Game_14/LevelPre_14';
import * as art from '../art/panels';
import { LOW_PICTURE } from '../kit/level/level';
import { button, component, label, node, ref, sprite, type NodeSource } from '../kit';
import { BAR, LOW_PICTURE_AT, slotBar, slotGround } from './bars';
import { stage, subtitles } from './level15';
import { INK, SCREEN, text, WHITE } from './parts';

const SLOT = { width: 132, height: BAR - 16 };
const ITEM = { y: 14, width: 100, height: 100 };

/** The thing lies over a faint copy of itself, which keeps its place. */
const slot = node(
  'downItem',
  { ...SLOT, active: false },
  node('Bg', { y: 14 }, sprite(slotGround(SLOT.width, 120))),
  node('itemBg', { ...ITEM, opacity: 70 }, component(Sprite)),
  node('itemSpr', ITEM, component(Sprite, { sizeMode: 'custom' })),
  node(
    'itemLab',
    { y: -62, width: SLOT.width, height: 34, color: WHITE, active: false },
    label('', { size: 27, overflow: 'shrink', outline: { color: INK, width: 5 } }),
  ),
  node('wancheng', { x: 42, y: 52, active: false }, sprite(art.roundButton('check', { size: 48, colour: '#43c94b' }))),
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
  stage(LOW_PICTURE, LOW_PICTURE_AT),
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
    { y: LOW_PICTURE_AT.y, active: false },
    node('tipBg', { width: 400, height: 92 }, sprite(art.toast({ width: 400 }), { sizeMode: 'custom' })),
    text('tipLab', '', { size: 36, color: WHITE }),
  ),
  subtitles(-410),
);
