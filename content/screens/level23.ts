/*
 * Builds the screen of a duel: a spoken line above a panel with three replies, and the clips that
 * bring the panel in and take it away. Each reply calls its own method, clickA1 to clickA3, and
 * its label stands at the matching place in lbQ. The bar for spoken lines is used by another level
 * as well.
 */
import { Label, ClipPlayer } from '#engine';
import { LevelPre_23 } from '../../src/script/game/Game_23/LevelPre_23';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { button, clip, component, label, node, ref, sprite, type NodeSource } from '../kit';
import { stage } from './levelParts';
import { INK, SCREEN, WHITE } from './parts';

/** The panel with the replies covers the foot of the picture. */
const PANEL = { y: -474, width: 750, height: 332 };

/** The subtitle bar of duels, above the panel. Its copies are floating tips. */
export const spokenBar: NodeSource = node(
  'tipLabNode',
  { y: -250, width: 690, height: 96, opacity: 0 },
  node('tipBg', {}, sprite(art.subtitleBar(), { sizeMode: 'custom' })),
  node('tipLab', { width: 600, height: 80, color: WHITE }, label('', { size: 36, overflow: 'shrink' })),
);

const ROW = { width: 706, height: 104 };
/**
 * Rows are 104 high, so 4 stay free between them.
 */
const ABOVE = 108;

/**
 * Counts from the top: reply1 lies at 108, reply2 at 0 and reply3 at -108.
 */
const reply = (n: number): NodeSource =>
  node(
    `reply${n}`,
    { y: (2 - n) * ABOVE, ...ROW },
    sprite(art.button({ ...ROW, colour: '#fff3dc' })),
    button(`clickA${n}`, { pressScale: 0.96 }),
    node(
      'sign',
      { x: -ROW.width / 2 + 52, y: 7 },
      sprite(art.roundButton('subtitles', { size: 58, colour: colours.calm })),
    ),
    node('words', { x: 34, y: 8, width: 580, height: 76, color: INK }, label('', { size: 38, overflow: 'shrink' })),
  );

/** One after the other, each in its place: quick fingers hit what they see. */
const pops = (n: number) =>
  ({
    scale: [
      [0, 0.7],
      [n * 0.06, 0.7],
      [0.24 + n * 0.06, 1, 'backOut'],
    ],
  }) as const;

/**
 * The scale key at 0 undoes the 0.9 that questionOut leaves behind; without it the next question
 * would appear smaller. The replies grow in turn, the first from 0.06 to 0.3 and the third from
 * 0.18 to 0.42.
 */
const question = clip('question', {
  '': {
    opacity: [
      [0, 0],
      [0.15, 255],
    ],
    scale: [[0, 1]],
  },
  reply1: pops(1),
  reply2: pops(2),
  reply3: pops(3),
});
/**
 * Ends with the panel transparent and shrunk, which question sets right from its first keys.
 */
const questionOut = clip('questionOut', {
  '': {
    opacity: [
      [0, 255],
      [0.25, 0],
    ],
    scale: [
      [0, 1],
      [0.25, 0.9, 'quadIn'],
    ],
  },
});

export const level23 = node(
  'LevelPre_23',
  SCREEN,
  component(LevelPre_23, {
    viewBg: ref('viewBg'),
    maskNode: ref('maskNode'),
    content: ref('qCon'),
    tipLabNode: ref('tipLabNode'),
    lbQ: [1, 2, 3].map((n) => ref(`reply${n}/words`, Label)),
  }),
  stage(),
  spokenBar,
  node(
    'qCon',
    { ...PANEL, active: false },
    component(ClipPlayer, { clips: [question, questionOut] }),
    [1, 2, 3].map(reply),
  ),
);
