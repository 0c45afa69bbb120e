/*
 * Builds a duel screen whose three replies are pictures side by side, with the spoken bar taken
 * from level23. The controller gets the Sprite of each cell in lbQ, in the order of the methods
 * clickA1 to clickA3.
 */
import { Align, ClipPlayer, Sprite } from '#engine';
import { LevelPre_24 } from '../../src/script/game/Game_24/LevelPre_24';
import * as art from '../art/panels';
import { button, clip, component, node, ref, sprite, type NodeSource } from '../kit';
import { spokenBar } from './level23';
import { stage } from './levelParts';
import { SCREEN } from './parts';

const CELL = { width: 228, height: 240 };
/**
 * Cells are 228 wide, so this leaves 20 between them.
 */
const APART = 248;

/** The picture on a cell is set by the controller, which hides the cell until the clip brings it in. */
const cell = (n: number): NodeSource =>
  node(
    `reply${n}`,
    { x: (n - 2) * APART, ...CELL },
    sprite(art.button({ ...CELL, colour: '#fff3dc' })),
    button(`clickA${n}`, { pressScale: 0.94 }),
    node('picture', { y: 8, width: 172, height: 172 }, component(Sprite)),
  );

/**
 * All cells turn active at once, at 0.6 of their size, and then grow in turn: the first from 0.08
 * to 0.36, the third from 0.24 to 0.52.
 */
const pops = (n: number) =>
  ({
    active: [[0, true]],
    scale: [
      [0, 0.6],
      [n * 0.08, 0.6],
      [0.28 + n * 0.08, 1, 'backOut'],
    ],
  }) as const;

const questionOld = clip('questionOld', { reply1: pops(1), reply2: pops(2), reply3: pops(3) });

/**
 * The row is held 190 from the bottom by Align, where level23 has a fixed y.
 */
export const level24 = node(
  'LevelPre_24',
  SCREEN,
  component(LevelPre_24, {
    viewBg: ref('viewBg'),
    maskNode: ref('maskNode'),
    content: ref('qCon'),
    tipLabNode: ref('tipLabNode'),
    lbQ: [1, 2, 3].map((n) => ref(`reply${n}/picture`, Sprite)),
  }),
  stage(),
  spokenBar,
  node(
    'qCon',
    { width: 720, height: CELL.height, active: false },
    component(Align, { middleX: 0, bottom: 190 }),
    component(ClipPlayer, { clips: [questionOld] }),
    [1, 2, 3].map(cell),
  ),
);
