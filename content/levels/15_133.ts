/*
 * Builds the puzzle in which seven pandas cling to a keeper who wants to get to his minibus. Each
 * lure adds a state named after itself, either by being dropped on the keeper or by being tapped
 * where it stands, and then the cub that goes with it pops up. The minibus asks for all seven of
 * those states before he runs to it, and an earlier tap gets a complaint. One list of names ties
 * the things, the states and the closing scene together, so a lure has to be spelled alike in all
 * of them.
 */
import { Level_15_133 } from '../../src/script/game/Game_15/Level_15_133';
import { icon, type IconName } from '../art/icons';
import { flowers } from '../art/landscape';
import { huggingCub, sittingCub } from '../art/cast/pandas';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, down, path, turn } from '../art/shapes';
import { component, ref } from '../kit';
import {
  countTo, drag, dropped, finish, hide, level15, lose, meanwhile, moveBy, moveHome, onTap, person, type Place, play,
  popUp, prop, reach, risky, say, shake, sound, tap, tapped, touchable, wait, WARNED,
} from '../kit/level';

/** Each step is as high and as deep as he climbs at once. */
const steps = [0, 1, 2, 3, 4, 5, 6, 7, 8];
/**
 * Up, then right, once per step, which makes one staircase outline. Step 0 gives V1183 H130, step
 * 1 gives V1133 H180, and so on by 50 each way. Step 8 runs out to 750, the right edge of the
 * picture, as the landing at the top.
 */
const edge = steps.map((k) => `V${1183 - k * 50} H${k === 8 ? 750 : 130 + k * 50}`).join('');
const hill = draw(
  750,
  1250,
  path(`M0 1250 V1187 H80 ${edge} V1250 Z`, down('#a5d873', '#7fc05a')),
  steps.slice(1).map((k) => [
    box(78 + k * 50, 1183 - k * 50, k === 8 ? 300 : 56, 50, 4, '#c9b79f'),
    box(74 + k * 50, 1178 - k * 50, k === 8 ? 310 : 62, 15, 6, '#efe2cb'),
  ]),
  place(flowers(), 330, 1150, { width: 120 }),
  place(flowers(), 610, 1010, { width: 110 }),
);

/**
 * Two stalks lean apart from a shared foot at 75, 110. The index doubles as a switch: 0 gives the
 * lighter stalk with its leaf to the left, 1 the darker stalk, 14 further right, with its leaf to
 * the right. The joints are 6 wider than the stalk, so they stand out by 3 on either side.
 */
const shoots = draw(
  150,
  130,
  [-16, 14].map((angle, i) =>
    turn(
      angle,
      75,
      110,
      box(62 + i * 14, 14, 20, 112, 8, i ? '#3f8f35' : '#57ab42'),
      [44, 76, 104].map((y) => box(59 + i * 14, y, 26, 6, 3, '#2d6f2b')),
      path(i ? 'M86 40q40 -30 66 -8q-30 20 -66 8Z' : 'M72 40q-40 -30 -66 -8q30 20 66 8Z', '#2f8a3a'),
    ),
  ),
);

/** They hold him by all that he has; the ones on his legs let go last. */
const grips = [
  { x: -66, y: 18, angle: 8 },
  { x: 66, y: 18, angle: -8 },
  { x: 0, y: 176, angle: 0 },
  { x: -54, y: -48, angle: 6 },
  { x: 54, y: -48, angle: -6 },
  { x: -38, y: -116, angle: 4 },
  { x: 40, y: -116, angle: -4 },
];
/**
 * The number comes from the position in grips, so the first entry becomes 抱着1 and the last 抱着7;
 * reordering the grips renumbers the cubs. They sit inside the keeper and so travel with him.
 */
const hugging = Object.fromEntries(
  grips.map((grip, i) => [`抱着${i + 1}`, prop(huggingCub, { inside: '饲养员', ...grip, width: 84 })]),
);

/**
 * Each name here is at once a thing, a state and, with 熊猫 added, the name of the cub that turns
 * up. A new lure needs all of these, and one more grip, or the count of seven in firstMove no
 * longer fits.
 */
const lures = ['竹子', '苹果', '奶瓶', '皮球', '胡萝卜', '游客', '滑梯'] as const;
/**
 * The exact names let lured refuse 游客 and 滑梯: those two stay where they are and are tapped, with
 * steps of their own under touches.
 */
type Lure = (typeof lures)[number];

/** The one that was lured away, with what it wanted. */
const cub = (has: Picture | null, where: Place) => {
  // The prize is 58 wide at x 36, which centres it on the 130 wide cub. With null, as for the
  // slide and the visitor, the cub is drawn with empty paws. Because hidden comes after the spread
  // of where, a cub made here starts out of sight until popUp.
  const sitting = draw(130, 160, place(sittingCub, 0, 0), has && place(has, 36, 92, { width: 58 }));
  return prop(sitting, { width: 112, ...where, hidden: true });
};
/**
 * Drawn at 58 because cub places the prize at that width; change both together.
 */
const small = (name: IconName) => icon(name, { size: 58 });

/** In rows, the front one last. */
const crowd = (...rows: number[]) =>
  draw(
    420,
    160 + (rows.length - 1) * 100,
    rows.map((count, row) =>
      Array.from({ length: count }, (_, i) => place(sittingCub, 193 - count * 48 + i * 96, row * 100)),
    ),
  );

/** A cub lets go of him. */
const lured = <const F extends Exclude<Lure, '游客' | '滑梯'>>(lure: F, words: string) =>
  dropped<'饲养员', F, F | `${F}熊猫` | '饲养员'>(
    '饲养员',
    { adds: [lure] },
    hide(lure),
    sound('pop'),
    play('饲养员', '走'),
    finish('enterCar'),
    popUp(`${lure}熊猫`),
    say(`${lure}熊猫`, words, 'happy'),
  );

/**
 * The slide and the visitor are made untouchable before anything else happens, so a second tap
 * cannot start their steps again. Under items, the entry that wants all lures stands before the
 * open one, which answers as long as a panda is left. The lose road drags the broom twice: the
 * first time brings the warning and sends it home, the second loses. crowd(3, 4) draws the seven
 * once more, as the heap on the keeper when lost and as passengers when won.
 */
export default level15(133, {
  name: '熊猫不让下班',
  title: '帮饲养员甩开熊猫，上车下班',
  hint: '吃的喝的玩的，拿给饲养员，熊猫就松手。滑梯和游客点点也管用，扫帚别碰！七只都走了，快上车。',
  answer: ['熊猫有吃有玩，就不抱着人了。', '七只全哄走，才上得了车！'],
  room: room('bambooGrove'),
  music: 'playful',
  script: component(Level_15_133, { nanNode: ref('饲养员') }),
  things: {
    滑梯: prop(icon('playground-slide'), { x: -270, y: -80, width: 190 }),
    滑梯熊猫: cub(null, { x: -240, y: -30 }),
    小巴: prop(icon('minibus', { flip: true }), { x: 262, y: -70, width: 210, stays: true }),
    山坡: prop(hill, {}),
    竹子: prop(shoots, { x: 95, y: -310 }),
    竹子熊猫: cub(small('leafy-green'), { x: 95, y: -300 }),
    苹果: prop(icon('red-apple'), { x: -5, y: -410, width: 84 }),
    苹果熊猫: cub(small('red-apple'), { x: -5, y: -400 }),
    奶瓶: prop(icon('baby-bottle'), { x: -100, y: -530, width: 90 }),
    奶瓶熊猫: cub(small('baby-bottle'), { x: -100, y: -520 }),
    皮球: prop(icon('soccer-ball'), { x: 225, y: -290, width: 84 }),
    皮球熊猫: cub(small('soccer-ball'), { x: 225, y: -280 }),
    胡萝卜: prop(icon('carrot'), { x: 120, y: -500, width: 90 }),
    胡萝卜熊猫: cub(small('carrot'), { x: 120, y: -500 }),
    游客: person({ look: 'girl', holds: 'camera' }, { x: 292, y: -470, size: 0.75 }),
    游客熊猫: cub(null, { x: 195, y: -520 }),
    扫帚: prop(icon('broom'), { x: 20, y: -555, width: 100 }),
    饲养员: person({ look: 'mechanic', hatColour: '#4c9a4a', colour: '#ffd45c' }, { x: -270, y: -402, size: 0.75 }),
    ...hugging,
    熊猫堆: prop(
      crowd(3, 4),
      { inside: '饲养员', x: 30, y: -70, width: 300, hidden: true },
    ),
    车上熊猫: prop(
      crowd(3, 4),
      { x: 262, y: 17, width: 215, hidden: true, voice: 'baby' },
    ),
  },
  lists: {
    // The seventh was the last one.
    firstMove: [sound('steps'), play('饲养员', '待机'), countTo(7, '小巴', '上车')],
    上车: [play('饲养员', '欢呼'), shake('小巴', 1.2, 4)],
  },
  start: [say('饲养员', '六点了，下班！', 'sad')],
  touches: {
    滑梯: onTap(
      touchable('滑梯', false),
      sound('slide'),
      play('饲养员', '走'),
      reach('滑梯'),
      finish('enterCar'),
      popUp('滑梯熊猫'),
      say('滑梯熊猫', '再滑一次！', 'happy'),
    ),
    游客: onTap(
      touchable('游客', false),
      sound('shutter'),
      say('游客', '看镜头！茄子！', 'happy'),
      play('饲养员', '走'),
      reach('游客'),
      finish('enterCar'),
      popUp('游客熊猫'),
      say('游客熊猫', '拍我左脸。', 'sly'),
    ),
  },
  items: {
    饲养员: [
      tapped({ if: lures }, say('饲养员', '趁它们没回来，快上车！', 'happy')),
      tapped({}, shake('饲养员', 0.4, 4), say('饲养员', '撕不下来！它们还爱滑梯和拍照！', 'scared')),
    ],
    竹子: lured('竹子', '开饭啦！'),
    苹果: lured('苹果', '要脆的那种。'),
    奶瓶: lured('奶瓶', '还是温的！'),
    皮球: lured('皮球', '我是前锋！'),
    胡萝卜: lured('胡萝卜', '减肥餐也行。'),
    扫帚: risky('扫帚', '饲养员', ['饲养员', '别！它们抢扫帚会抢疯的！'], moveHome('扫帚'), lose()),
    小巴: [
      tapped({ if: lures }, sound('door'), play('饲养员', '跑'), finish('enterCar'), wait(0.5)),
      tapped({}, shake('小巴', 0.3, 3), say('饲养员', '腿上有熊猫呢！', 'sad')),
    ],
  },
  states: { other: [...lures, WARNED] },
  won: [
    say('饲养员', '谁也拦不住我！', 'happy'),
    hide('饲养员'),
    sound('door'),
    shake('小巴', 0.5, 4),
    hide(...lures.map((lure) => `${lure}熊猫` as const)),
    sound('boing'),
    popUp('车上熊猫'),
    say('车上熊猫', '师傅，去你家！', 'happy'),
    sound('whoosh'),
    meanwhile(moveBy('车上熊猫', { x: 420 }, 1.2)),
    moveBy('小巴', { x: 420 }, 1.2),
    say('游客', '熊猫也下班？', 'surprised'),
  ],
  lost: [
    sound('gasp'),
    popUp('熊猫堆'),
    shake('饲养员', 0.6, 6),
    say('饲养员', '它们最爱抢扫帚…', 'sad'),
    play('饲养员', '哭', 1),
  ],
  revived: [hide('熊猫堆', '扫帚'), play('饲养员', '待机'), say('饲养员', '扫帚归你们了！')],
  roads: {
    win: [
      drag('竹子', '饲养员'),
      drag('苹果', '饲养员'),
      tap('滑梯'),
      drag('奶瓶', '饲养员'),
      tap('游客'),
      drag('皮球', '饲养员'),
      drag('胡萝卜', '饲养员'),
      tap('小巴'),
    ],
    lose: [tap('小巴'), drag('扫帚', '饲养员'), drag('扫帚', '饲养员')],
  },
});
