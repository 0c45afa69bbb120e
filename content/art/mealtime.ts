/*
 * Draws props for scenes about food and housework, some as plain pictures and one as a rigged
 * plant. The functions build a fresh picture at each call, and a few take a width or a state. The
 * plant's head swaps between two pictures from one mouth function, and its bite ends in the pose
 * it began with, so it can repeat without a jump.
 */
import { rig } from './figure';
import { colours, lighter } from './palette';
import { draw, place } from './picture';
import { icon } from './icons';
import { box, disc, down, faint, inside, line, oval, path } from './shapes';

/** The water of a fishbowl; the fish goes behind it. */
export const fishbowl = (width = 170) => {
  // Drawn on a fixed 170 by 160 canvas whatever width is asked for. The glass and the water are
  // half clear, so that what lies behind them still shows.
  const { svg } = draw(
    170,
    160,
    faint(0.5, disc(85, 86, 74, '#d7f2ff')),
    inside(disc(85, 86, 70, '#fff'), faint(0.55, box(0, 62, 170, 110, 0, '#58b8ee')), box(0, 138, 170, 30, 0, '#f2cf8c')),
    line('M118 134 q10 -26 0 -48 M126 134 q-6 -18 6 -34', '#4fae62', 7),
    oval(85, 24, 48, 9, '#eaf8ff'),
    faint(0.7, line('M34 68 q-8 26 8 50', '#ffffff', 8)),
  );
  // Scales by the reported size alone and keeps the proportions: a width of 85 gives a height of
  // 80.
  return { svg, width, height: (width * 160) / 170 };
};

/**
 * The brackets start at 16 and the board ends at 20, so the board, painted last, hides their tops.
 * Both stand 40 in from their end; below a width of 112 they would overlap.
 */
export const shelf = (width = 340) =>
  draw(width, 40, box(40, 16, 16, 24, 5, colours.walnut), box(width - 56, 16, 16, 24, 5, colours.walnut), box(0, 0, width, 20, 8, down(lighter(colours.wood, 0.2), colours.wood)));

/**
 * Goes from back to front: the hose starts inside the body's outline, so the body must come after
 * it to hide that end. A darker copy of the body, 6 lower, shows as its underside.
 */
export const vacuumCleaner = () =>
  draw(
    230,
    170,
    faint(0.2, oval(128, 160, 96, 9, '#3b2f4a')),
    line('M96 92 C60 20 10 40 24 132', '#5b5f7d', 13),
    box(2, 132, 60, 22, 8, '#3f4360'),
    box(74, 66, 140, 84, 40, '#c5283d'),
    box(74, 60, 140, 80, 40, down('#ff6b74', '#e0354c')),
    box(150, 74, 44, 30, 12, '#ffe27a'),
    [104, 186].map((x) => [disc(x, 146, 16, '#3f4360'), disc(x, 146, 6, '#8f94b5')]),
  );

/**
 * The base is 16 wide and the tip lies 18 away from it, downwards for 1 and upwards for -1.
 */
const tooth = (x: number, y: number, way: 1 | -1) => path(`M${x - 8} ${y} L${x} ${y + way * 18} L${x + 8} ${y} Z`, '#ffffff');
/**
 * Moves the upper lip and teeth up by open and the lower ones down by as much. At 0 the upper tips
 * reach 92 and the lower ones 90, so the teeth interlock; at 22 the tips stand at 70 and 112, a
 * gap of 42. Mouth and teeth are handed to inside with the head's disc, because the mouth from 4
 * to 146 is wider than the head.
 */
const maw = (open: number) =>
  draw(
    150,
    150,
    disc(75, 75, 66, '#c5283d'),
    disc(75, 72, 64, '#f8554b'),
    [[40, 40, 10], [98, 26, 8], [118, 62, 9], [34, 92, 7]].map(([x, y, r]) => disc(x!, y!, r!, '#ffd2cf')),
    inside(
      disc(75, 72, 64, '#fff'),
      path(`M4 ${84 - open} Q75 ${60 - open} 146 ${84 - open} L146 ${92 + open} Q75 ${124 + open} 4 ${92 + open} Z`, '#5b1030'),
      [24, 50, 76, 102, 128].map((x) => [tooth(x, 74 - open, 1), tooth(x, 108 + open, -1)]),
    ),
  );

/** Eats what it is given, and then the one who gives. */
export const hungryPlant = rig({
  pieces: {
    stalk: { picture: draw(40, 110, line('M20 108 C0 70 40 50 20 6', '#3f9a4a', 13), oval(9, 66, 12, 6, '#5cc46a')), y: 52, joint: [0.5, 1] },
    head: { pictures: { shut: maw(0), open: maw(22) }, on: 'stalk', y: 92, joint: [0.5, 0.9] },
    pot: { picture: draw(110, 84, path('M8 14 H102 L88 82 H22 Z', '#b8623c'), box(2, 0, 106, 24, 8, '#e08a58')), joint: [0.5, 1] },
  },
  animations: {
    daiji: { seconds: 3, pieces: { head: { turn: [[0, -6], [1.5, 6], [3, -6]] } } },
    咬: {
      seconds: 0.5,
      pieces: { head: { show: [[0, 'open'], [0.25, 'shut']], size: [[0, 1.7, 1.7], [0.25, 1.5, 1.5], [0.5, 1.7, 1.7]], turn: [[0, -20], [0.25, 0], [0.5, -20]] } },
    },
  },
});

/** All that is left in the pot: more than was on the table. */
export const secondHelping = () =>
  draw(330, 330, place(icon('poultry-leg'), 60, 10, { width: 110, height: 110 }), place(icon('dumpling'), 150, 20, { width: 110, height: 110 }), place(icon('pot-of-food'), 0, 30, { width: 330, height: 330 }));

/** On its stove. */
export const stewPot = (isLit = true) => draw(
  250,
  230,
  box(30, 150, 190, 76, 12, '#6b5a78'),
  isLit && path('M96 214Q84 176 112 168Q116 186 126 160Q152 176 152 214z', '#ffb02e'),
  path('M8 54H242Q236 154 125 158Q14 154 8 54z', down('#8b93ab', '#565c78')),
  oval(125, 54, 117, 26, '#aab1c6'),
  oval(125, 56, 100, 19, '#4a2f2a'),
);
