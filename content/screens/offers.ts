/*
 * Lays out four popups that offer the player something: unlocking levels, a recommended level, a
 * desktop shortcut and a gift for coming back through the side bar. Each is a node tree built by
 * popup while the module loads. Buttons name a method of the popup's component as a string, and
 * fields hand it nodes by name through ref, so a renamed node or method has to be changed on both
 * sides. The components decide what happens on a tap; here are just places, words and pictures.
 */
import { Label, Sprite } from '#engine';
import { addShortcutUI as AddShortcutUI } from '../../src/script/ui/addShortcutUI';
import { douyinPropUI as DouyinPropUI } from '../../src/script/ui/douyinPropUI';
import { LockLvUI } from '../../src/script/ui/LockLvUI';
import { RecommendUI } from '../../src/script/ui/RecommendUI';
import * as emblems from '../art/emblems';
import { icon } from '../art/icons';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { compose, draw } from '../art/picture';
import { box, down } from '../art/shapes';
import { button, component, label, node, ref, sprite, type NodeSource, type Part } from '../kit';
import { freeCard, INK, popup, text, WHITE, wordButton } from './parts';

// Locked levels

/** Stars for the videos on the way to all levels. */
const progress = (count: number) =>
  compose(
    [0, 1, 2].map((i) => ({ picture: emblems.starBadge(i < count, 76), x: i * 74 })),
    { width: 224, height: 80 },
  );

/** A deal is a card that is a button as a whole. */
function deal(name: string, method: string, words: string, colour: string, x: number, ...parts: Part[]): NodeSource {
  // The node and its background share this size, so the whole visible card is the button. Two
  // cards at x -146 and 146 leave a gap of 22. The coloured strip is a picture without a method of
  // its own: centred at -145 and 92 high, it ends at -191, 14 above the card's lower edge at -205.
  const size = { width: 270, height: 410 };
  const look = art.button({ width: 230, height: 92, colour, video: true });
  return node(
    name,
    { x, y: -46, ...size },
    sprite(art.well(size)),
    button(method, { pressScale: 0.95 }),
    parts,
    node(
      'look',
      { y: -145 },
      sprite(look),
      node(
        'words',
        { y: 6, width: 180, height: 66, color: WHITE },
        label(words, { size: 36, overflow: 'shrink', outline: { color: INK, width: 5 } }),
      ),
    ),
  );
}

/**
 * The index into lockSprArr is the number of lit stars: entry 0 has none lit, entry 2 has two of
 * three, entry 3 has all. The node lockNumSpr starts with the picture for 0, and LockLvUI gets
 * both the node and the pictures to swap. Since light is set, a tap beside the board calls
 * clickBtnClose by that fixed name, whatever close says, so the component needs a method called
 * exactly that.
 */
export const lockLvUI = popup(
  LockLvUI,
  'LockLvUI',
  {
    title: '解锁关卡',
    width: 660,
    height: 640,
    close: 'clickBtnClose',
    light: true,
    fields: {
      lockSprArr: [0, 1, 2, 3].map(progress),
      lockNumSpr: ref('lockNumSpr'),
      lockBtn: ref('lockBtn'),
      allLockBtn: ref('allLockBtn'),
    },
  },
  text('message', '看视频解锁，畅玩一整天！', { y: 206, size: 36 }),
  deal(
    'lockBtn',
    'clickBtnUnlock',
    '解锁本关',
    colours.calm,
    -146,
    node('lock', { y: 62 }, sprite(emblems.lock(130))),
    text('what', '只看1个视频', { y: -62, size: 28 }),
  ),
  deal(
    'allLockBtn',
    'clickBtnUnlockAll',
    '解锁全部',
    colours.offer,
    146,
    node('levels', { y: 86 }, sprite(icon('performing-arts', { size: 150 }))),
    node('lockNumSpr', { y: -26 }, sprite(progress(0))),
    text('what', '看满3个视频', { y: -80, size: 28 }),
  ),
);

// The level of the day

export const recommendUI = popup(
  RecommendUI,
  'recommendUI',
  {
    title: '今日推荐',
    height: 800,
    colour: colours.orange,
    close: 'clickBtnClose',
    fields: { levelName: ref('levelName', Label), levelSpr: ref('levelSpr', Sprite) },
  },
  node(
    'frame',
    { y: 90 },
    sprite(
      draw(440, 420, box(0, 0, 440, 420, 40, colours.frame), box(12, 12, 416, 396, 30, down('#dff1ff', '#b5dcfa'))),
    ),
  ),
  node('levelSpr', { y: 90, width: 410, height: 389 }, component(Sprite, { sizeMode: 'custom' })),
  text('levelName', '', { y: -162, width: 520, height: 64, size: 46 }),
  wordButton('gotoBtn', '立即体验', 'clickBtnGoto', {
    y: -276,
    width: 420,
    height: 130,
    size: 54,
    colour: colours.offer,
    video: true,
  }),
);

// The desktop

const phone = draw(
  240,
  330,
  box(0, 0, 240, 330, 44, '#4b4570'),
  box(14, 14, 212, 302, 32, down('#8fd3ff', '#c9f0ff')),
  [0, 1, 2].flatMap((row) =>
    [0, 1, 2].map((column) =>
      box(32 + column * 62, 40 + row * 66, 50, 50, 14, ['#ffffff99', '#ffffff66'][(row + column) % 2]!),
    ),
  ),
);

/**
 * Without light, a tap beside the board does nothing, and the cross is the way to close it. The
 * icon is a child of the phone, so it moves along with it and is drawn over the small squares of
 * the screen.
 */
export const addShortcutUI = popup(
  AddShortcutUI,
  'addShortcutUI',
  { title: '加到桌面', height: 740, colour: colours.blue, close: 'clickBtnClose' },
  node(
    'phone',
    { y: 110 },
    sprite(phone),
    node('icon', { x: 0, y: 14, angle: -6 }, sprite(icon('performing-arts', { size: 150 }))),
  ),
  text('message', '放到桌面上，下次一点就开演！', { y: -112, width: 520, height: 60, size: 36 }),
  wordButton('toGetBtn', '加到桌面', 'clickBtnAddTo', { y: -236, width: 420, height: 130, size: 50, sign: 'desktop' }),
);

// The side bar

const step = (number: number, words: string) =>
  node(
    `step${number}`,
    { y: 75 - (number - 1) * 104, width: 500, height: 90 },
    sprite(art.well({ width: 500, height: 90 })),
    node(
      'number',
      { x: -204 },
      sprite(draw(56, 56, box(0, 0, 56, 56, 28, colours.orange))),
      text('words', String(number), { size: 36, color: WHITE }),
    ),
    text('words', words, { x: 32, width: 390, height: 60, size: 36, align: 'left' }),
  );

/**
 * Two states share one board. The steps in infoNode and the button getToBtn belong to the way
 * there; getSpr and getBtn belong to the reward. The two buttons have the same place and size, and
 * nothing is inactive here, so DouyinPropUI gets all four as fields and has to show one pair at a
 * time. The steps sit 104 apart at 75, -29 and -133 within infoNode, and being 90 high they leave
 * gaps of 14.
 */
export const douyinPropUI = popup(
  DouyinPropUI,
  'douyinPropUI',
  {
    title: '侧边栏礼包',
    height: 740,
    colour: colours.orange,
    close: 'clickBtnClose',
    light: true,
    fields: { getBtn: ref('getBtn'), getToBtn: ref('getToBtn'), infoNode: ref('infoNode'), getSpr: ref('getSpr') },
  },
  node(
    'infoNode',
    { y: 70 },
    text('message', '从侧边栏回来，就送免广告卡！', { y: 180, size: 36 }),
    step(1, '去首页侧边栏'),
    step(2, '在侧边栏里点开小剧场'),
    step(3, '回来领取免广告卡'),
  ),
  node(
    'getSpr',
    { y: 90 },
    sprite(emblems.rays({ size: 480 })),
    node('card', {}, sprite(freeCard(260))),
    text('words', '免广告卡 x1', { y: -160, size: 44 }),
  ),
  wordButton('getToBtn', '去侧边栏', 'clickBtnGetTo', {
    y: -240,
    width: 420,
    height: 130,
    size: 50,
    colour: colours.calm,
  }),
  wordButton('getBtn', '领取奖励', 'clickBtnGet', { y: -240, width: 420, height: 130, size: 50, sign: 'gift' }),
);
