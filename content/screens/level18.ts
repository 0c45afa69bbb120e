/*
 * Builds a level screen with a narrow-slotted bar below a lowered picture. The ground itemBg and
 * the slot downItem are hidden samples of equal size, handed to the controller along with the row
 * downContent.
 */
import { Sprite } from '#engine';
import { LevelPre_18 } from '../../src/script/game/Game_18/LevelPre_18';
import { component, label, node, ref, sprite } from '../kit';
import { BAR, lowStage, lowSubtitles, slotBar, slotGround } from './levelParts';
import { INK, SCREEN, WHITE } from './parts';

/** The controller scrolls by 100 a slot. */
const PITCH = 100;
/**
 * Slot and gap together must make one pitch: 94 wide plus the 6 given to slotBar is 100.
 */
const SLOT = { width: PITCH - 6, height: BAR - 30 };

/**
 * For the lines above and below the picture; long words shrink to 90, inside the slot.
 */
const words = (name: string, y: number, color: number) =>
  node(
    name,
    { y, width: SLOT.width - 4, height: 30, color, active: false },
    label('', { size: 26, overflow: 'shrink', outline: { color: INK, width: 5 } }),
  );

/** Collecting things and money into an answer bar. */
export const level18 = node(
  'LevelPre_18',
  SCREEN,
  component(LevelPre_18, {
    viewBg: ref('viewBg'),
    maskNode: ref('maskNode'),
    tipNode: ref('tipNode'),
    downContent: ref('downContent'),
    itemBg: ref('itemBg'),
    downItem: ref('downItem'),
  }),
  slotBar(PITCH - SLOT.width),
  // Found things fly over the bar.
  lowStage,
  node('itemBg', { ...SLOT, active: false }, sprite(slotGround(SLOT.width, SLOT.height))),
  node(
    'downItem',
    { ...SLOT, active: false },
    node('itemSpr', { width: 76, height: 76 }, component(Sprite, { sizeMode: 'custom' })),
    words('glodLab', 48, 0xffe27a),
    words('itemLab', -50, WHITE),
  ),
  lowSubtitles,
);
