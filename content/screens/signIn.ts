/*
 * Lays out the daily sign-in: seven day tiles in two rows, the number of free cards left, and the
 * button that signs in. The rewards come from rewardsOf(selectGame), read while the module loads,
 * so selectGame has to be set before the first import. SignUI gets the tiles in the order of the
 * days and switches their state nodes.
 */
import { Label } from '#engine';
import { selectGame } from '../../src/script/global';
import { rewardsOf, SignUI } from '../../src/script/ui/SignUI';
import * as emblems from '../art/emblems';
import { icon, type IconName } from '../art/icons';
import { colours } from '../art/palette';
import { draw } from '../art/picture';
import { box } from '../art/shapes';
import { node, ref, sprite, type NodeSource } from '../kit';
import { freeCard, popup, text, WHITE, wordButton } from './parts';

const GAP = 14;
/**
 * Four tiles and three gaps make 610, which leaves 40 on either side of the board's 690.
 */
const TILE = { width: 142, height: 196 };
/** The last day is as wide as two. */
const LAST = { ...TILE, width: TILE.width * 2 + GAP };
/** A day without free videos brings a smile. */
const FACES: Record<number, IconName> = {
  1: 'grinning-face-with-smiling-eyes',
  2: 'winking-face-with-tongue',
  4: 'face-with-tears-of-joy',
  5: 'star-struck',
  6: 'partying-face',
};

/**
 * The order matters: the paper covers the frame but for 6 at the sides and 10 at the bottom, then
 * the strip for the day's name covers the top of the paper.
 */
const cell = ({ width, height }: typeof TILE, frame: string, paper: string) =>
  draw(
    width,
    height,
    box(0, 0, width, height, 24, frame),
    box(6, 6, width - 12, height - 16, 19, paper),
    box(6, 6, width - 12, 46, [19, 19, 0, 0], frame),
  );

function day(number: number): NodeSource {
  const size = number === 7 ? LAST : TILE;
  // Days count from 1: day 5 starts the second row, and day 7 gets column 2, row 1.
  const [column, row] = [(number - 1) % 4, Math.floor((number - 1) / 4)];
  // This is the left edge, as the last tile is wider. Day 7 starts at 7, so its centre is 7 + 149
  // = 156 and it ends at 305, flush with day 4 above.
  const left = -2 * TILE.width - 1.5 * GAP + column * (TILE.width + GAP);
  // A count of 0 selects a face. FACES has no entry for days 3 and 7, so these need a reward.
  const reward = rewardsOf(selectGame)[number - 1]!;
  // The order is the stacking: the pale sheet covers the gift, and the stamp lies above the sheet.
  // Apart from status_1, the state nodes start hidden.
  return node(
    `day${number}`,
    { x: left + size.width / 2, y: 206 - row * (TILE.height + GAP), ...size },
    node('status_1', {}, sprite(cell(size, reward ? colours.frame : '#e9b98a', '#fff3dc'))),
    node('status_2', { active: false }, sprite(cell(size, colours.main, '#f3ffe0'))),
    text('name', `第${number}天`, { y: TILE.height / 2 - 29, size: 28, color: WHITE }),
    reward
      ? [
          node('gift', { x: number === 7 ? -50 : 0, y: -8 }, sprite(freeCard(100))),
          node(
            'cnt',
            { x: number === 7 ? 66 : 0, y: number === 7 ? -12 : -64 },
            text('words', `x${reward}`, { size: number === 7 ? 60 : 36 }),
          ),
        ]
      : node('gift', { y: -22 }, sprite(icon(FACES[number]!, { size: 84 }))),
    node(
      'zhezhao',
      { active: false },
      sprite(draw(size.width, size.height, box(0, 0, size.width, size.height - 4, 24, '#fff3dcb0'))),
    ),
    node('yilingqu', { y: -18, active: false }, sprite(emblems.stamp({ width: 116 }))),
  );
}

const days = [1, 2, 3, 4, 5, 6, 7];

/**
 * Tiles and dayNodes come from the same list, so dayNodes[0] is day1 and the index is the day
 * minus 1.
 */
export const signUI = popup(
  SignUI,
  'signUI',
  {
    title: '每日签到',
    width: 690,
    height: 860,
    colour: colours.orange,
    close: 'clickBtnClose',
    light: true,
    fields: {
      lbFreeCnt: ref('lbFreeCnt', Label),
      dayNodes: days.map((number) => ref(`day${number}`)),
    },
  },
  days.map(day),
  text('lbFreeCnt', '免广告卡剩余X0', { y: -160, size: 36 }),
  wordButton('btnSign', '签到', 'btnSign', { y: -258, width: 340, height: 122, size: 54 }),
  text('desc', '免广告卡看视频广告时自动使用', { y: -346, size: 28, opacity: 180 }),
);
