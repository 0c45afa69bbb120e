/*
 * Lets ten cans be piled on the head of 阿姨, with each can standing for one state that `win` needs.
 * `stacked` is the common path: a drop on her or on the tall area 顶罐子 adds the can's name, hides
 * the loose can, runs `finish('guanzi')` and then checks for a win, so any can may be the last.
 * Some are held back: 罐7 needs the lollipop traded first, and 罐5 appears after a tap on 贩卖机. After
 * the win `tumbles` turns the tower back into loose cans.
 */
import { Skeleton } from '#engine';
import type { Mood } from '../../src/engine/audio/recipes';
import { Level_15_130 } from '../../src/script/game/Game_15/Level_15_130';
import { counter, goodsShelf } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { crate, vendingMachine } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line, oval, path } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, bone, checkWin, drag, dropped, finish, hide, jumpTo, level15, lift, lose, meanwhile, moveBy, moveHome, onTap,
  person, play, popUp, prop, put, risky, say, shake, show, sound, tap, touchable, untilSaid, wait, WARNED, type Acts,
} from '../kit/level';

/**
 * The place in this list drives numbers elsewhere. Entry `i` owns bone `i + 1` on her head at y
 * 190 + i * 129, so 罐1 has 190 and 罐10 has 1351. In `tumbles`, (i * 7) % 10 takes the values 0 to
 * 9 once apiece, because 7 and 10 share no factor, so the cans land 68 apart between x -306 and
 * 306. An eleventh can would repeat the first x.
 */
const cans = ['罐1', '罐2', '罐3', '罐4', '罐5', '罐6', '罐7', '罐8', '罐9', '罐10'] as const;
/**
 * The ten literal names, so that `stacked` and `tumbles` refuse a name that isn't in the list and
 * therefore isn't in `win`.
 */
type Can = (typeof cans)[number];
/** All alike: on her head the next one shows, whichever was stacked. */
const can = draw(
  62,
  84,
  box(4, 6, 54, 74, 10, '#b9c3d6'),
  box(0, 12, 62, 62, 7, '#f8394b'),
  path('M0 52 Q16 38 31 50 T62 46 V68 Q62 74 55 74 H7 Q0 74 0 68 Z', '#ffffff'),
  faint(0.35, box(8, 16, 9, 54, 4, '#ffffff')),
  oval(31, 8, 27, 7, '#e6ebf5'),
  oval(31, 8, 11, 3, '#9aa6bf'),
);

/**
 * Paper and three rays from one point, without words or goods. The text is a label on the thing
 * 海报, and 罐1 is a thing of its own at almost the same spot, y 353 against 345, so it can be pulled
 * off.
 */
const poster = draw(
  150,
  190,
  box(0, 0, 150, 190, 12, '#ffd84a'),
  box(8, 8, 134, 174, 8, '#fff3c4'),
  line('M75 60V20M75 60L30 34M75 60L120 34', '#ffb52e', 9),
);
/**
 * The handles are drawn first so that the body, which starts at y 40, covers their ends at 44 and
 * 46. The band reuses the handle colour. Without arguments the bag is pink.
 */
const bag = (colour: `#${string}` = '#ff7086', handles: `#${string}` = '#e4405a') =>
  draw(
    110,
    130,
    line('M34 46 C30 4 50 4 48 44 M76 46 C80 4 60 4 62 44', handles, 9),
    path('M14 40 H96 L108 124 Q55 134 2 124 Z', colour),
    path('M14 40 H96 L98 54 H12 Z', handles),
    disc(55, 88, 19, '#ffffff'),
  );
/**
 * `manyBags` picks from these by (i * 2 + row) % 3: the first row gives 0, 2, 1, 0, so neighbours
 * in a row never share a colour. Each longer row starts 42 further left, at 44, 2 and -40, half a
 * step of 84, which keeps all three centred. The pink one is also the thing 塑料袋.
 */
const [pink, blue, yellow] = [bag(), bag('#6cb8f5', '#2f8df4'), bag('#ffd45c', '#f2a51e')];
/** In rows, the front one last. */
const manyBags = draw(
  520,
  300,
  [4, 5, 6].map((count, row) =>
    Array.from({ length: count }, (_, i) =>
      place([pink, blue, yellow][(i * 2 + row) % 3]!, 212 - count * 42 + i * 84, row * 78, {
        width: 108,
        angle: ((i * 5 + row) % 4) * 8 - 12,
      }),
    ),
  ),
);

/** The shop assistant lets her boast first. */
const objects = (text: string, mood: Mood) => [untilSaid('还可以顶更多汽水'), say('店员', text, mood)];

/** One more can on her head. */
const stacked = (name: Can, ...acts: Acts<'店员', never, '糖'>[]) =>
  (['顶罐子', '阿姨'] as const).map((on) =>
    dropped(on, { adds: [name] }, hide(name), sound('boing'), finish('guanzi'), acts, wait(0.5), checkWin()),
  );

/** The tower comes down, and each can rolls somewhere else. */
const tumbles = (name: Can, i: number) => [
  bone('阿姨', `${i + 1}`, false),
  put(name, { x: -30, y: -240 + i * 80 }),
  show(name),
  jumpTo(name, { x: ((i * 7) % 10) * 68 - 306, y: -595 + (i % 3) * 26, height: 60 }, 0.5 + i * 0.04),
];

/** Whoever wants to carry cans thinks of these first. */
const packed = [
  dropped('塑料袋', {}, say('店员', '装袋？两毛！', 'happy')),
  dropped('购物车', {}, say('店员', '购物车可不能推回家！', 'surprised')),
];

/**
 * `more` is spread after the width, so 罐1 can replace 54 with 50, and hidden or tilted cans go
 * through the same call.
 */
const at = (x: number, y: number, more: { angle?: number; hidden?: boolean; width?: number } = {}) =>
  prop(can, { x, y, width: 54, ...more });

/**
 * 罐7 lists its refusals before `stacked`, once for either target. Without 糖 they fit and send it
 * home; with 糖 they don't, and the drop goes on to the pile. 罐9 takes just the first of `packed`,
 * since it starts at the cart's own place. The key 还可以顶更多汽水 in `sounds` must equal the text that
 * `objects` waits for. 贩卖机 and 花猫 switch their own touch off first, so that a second tap can't
 * repeat the drop or push the cat further.
 */
export default level15(130, {
  name: '袋子要两毛',
  title: '不买袋子，把十罐汽水带走',
  hint: '汽水往阿姨头上摞！海报上的、机器里的、小朋友手里的，一罐都别放过。棒棒糖能换东西。',
  answer: ['袋子两毛，头顶免费。', '睡着的叫醒，卡住的敲敲！'],
  room: room('checkout', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 120 },
  script: component(Level_15_130, { nv: ref('阿姨', Skeleton) }),
  sounds: {
    还可以顶更多汽水: { kind: 'speech', text: '还可以顶更多汽水', voice: 'woman', mood: 'happy' },
    '这就是我的力量~': { kind: 'speech', text: '这就是我的力量', voice: 'woman', mood: 'sly' },
  },
  things: {
    海报: prop(poster, { x: -150, y: 345 }, node('海报字', { y: -66, color: 0xe4405a }, label('第二罐半价', { size: 24 }))),
    罐1: at(-150, 353, { width: 50 }),
    货架: prop(goodsShelf({ width: 230 }), { x: -245, y: -10 }),
    罐2: at(-322, 238),
    罐3: at(-262, 238),
    贩卖机: prop(vendingMachine({ width: 170, colour: '#2f8df4' }), { x: 275, y: 70 }),
    店员: person('shopkeeper', { x: 160, y: -70, size: 0.85 }),
    罐10: at(275, 258),
    柜台: prop(counter({ width: 330, height: 170 }), { x: 205, y: -225 }),
    罐4: at(95, -100),
    棒棒糖: prop(icon('lollipop'), { x: 245, y: -95, width: 80 }),
    塑料袋: prop(pink, { x: 330, y: -100, width: 84 }),
    罐5: at(170, -365, { hidden: true }),
    罐6: at(-316, -284, { angle: 14 }),
    纸箱: prop(crate({ width: 130 }), { x: -300, y: -365 }),
    阿姨: person(
      {
        look: 'auntie',
        bones: Object.fromEntries(cans.map((_, i) => [i + 1, { on: 'head' as const, y: 190 + i * 129 }])),
        slots: Object.fromEntries(
          cans.map((name, i) => [name, { on: `${i + 1}`, picture: can, width: 98, turn: (i % 3) * 3 - 3 }]),
        ),
      },
      { x: -30, y: -420, size: 0.62 },
    ),
    // It rises with the tower, and still reaches down to her head.
    顶罐子: area({ x: -30, y: -230, width: 170, height: 1720 }),
    小孩: person('fatBoy', { x: -215, y: -470, size: 0.72, scaleX: -1 }),
    罐7: at(-165, -470),
    购物车: prop(icon('shopping-cart'), { x: 85, y: -400, width: 130, scaleX: -1 }),
    罐9: at(90, -372),
    罐8: at(190, -560, { angle: 90 }),
    花猫: person('cat', { x: 215, y: -500, size: 0.85, scaleX: -1, plays: '睡觉' }),
    袋子山: prop(manyBags, { x: -30, y: -520, hidden: true }),
  },
  start: [
    meanwhile(...cans.map((_, i) => bone('阿姨', `${i + 1}`, false))),
    say('店员', '塑料袋两毛一个'),
    say('阿姨', '两毛？！我顶回家！', 'angry'),
  ],
  touches: {
    贩卖机: onTap(touchable('贩卖机', false), sound('knock'), shake('贩卖机', 0.4, 5), sound('drop'), popUp('罐5')),
    花猫: onTap(touchable('花猫', false), play('花猫', '生气'), sound('gasp'), meanwhile(moveBy('花猫', { x: 65, y: 40 }, 0.4))),
    店员: onTap(say('店员', '真的不买袋子吗？')),
    阿姨: onTap(say('阿姨', '来，往我头上摞！', 'sly')),
    小孩: onTap(say('小孩', '我最爱吃糖！', 'happy')),
  },
  items: {
    罐1: [...stacked('罐1', objects('海报你也撕？！', 'surprised')), ...packed],
    罐2: [...stacked('罐2'), ...packed],
    罐3: [...stacked('罐3'), ...packed],
    罐4: [...stacked('罐4', objects('那罐是我喝剩的…', 'sad')), ...packed],
    罐5: [...stacked('罐5'), ...packed],
    罐6: [...stacked('罐6'), ...packed],
    罐7: [
      dropped('顶罐子', { unless: ['糖'] }, moveHome('罐7'), say('小孩', '我的！拿糖来换！', 'angry')),
      dropped('阿姨', { unless: ['糖'] }, moveHome('罐7'), say('小孩', '我的！拿糖来换！', 'angry')),
      ...stacked('罐7', lift('糖')),
    ],
    罐8: [...stacked('罐8'), ...packed],
    罐9: [...stacked('罐9'), packed[0]!],
    罐10: [...stacked('罐10'), ...packed],
    棒棒糖: dropped('小孩', { adds: ['糖'] }, hide('棒棒糖'), play('小孩', '开心'), say('小孩', '成交！汽水归你！', 'happy')),
    塑料袋: risky('塑料袋', '阿姨', ['阿姨', '要两毛？打死我也不买！'], moveHome('塑料袋'), lose()),
  },
  states: { win: cans, other: ['糖', WARNED] },
  won: [
    wait(1.8),
    say('店员', '今天袋子免费…'),
    play('阿姨', '惊讶'),
    sound('crash'),
    meanwhile(...cans.flatMap(tumbles)),
    wait(0.9),
    say('阿姨', '免费？来一百个！', 'happy'),
    sound('pop'),
    popUp('袋子山', 0.4),
    play('阿姨', '得意'),
    play('店员', '惊讶', 1.6),
  ],
  lost: [sound('coin'), play('阿姨', '哭'), say('阿姨', '我的两毛钱啊——', 'sad'), play('店员', '开心', 1)],
  revived: [play('阿姨', '待机'), play('店员', '待机'), say('阿姨', '退！退！退！', 'angry')],
  roads: {
    win: [
      drag('棒棒糖', '小孩'),
      drag('罐7', '阿姨'),
      drag('罐6', '阿姨'),
      drag('罐2', '阿姨'),
      drag('罐3', '阿姨'),
      drag('罐4', '阿姨'),
      tap('贩卖机'),
      drag('罐5', '阿姨'),
      drag('罐9', '阿姨'),
      tap('花猫'),
      drag('罐8', '阿姨'),
      drag('罐10', '阿姨'),
      drag('罐1', '阿姨'),
    ],
    lose: [drag('罐7', '顶罐子'), drag('罐2', '购物车'), drag('塑料袋', '阿姨'), drag('塑料袋', '阿姨')],
  },
});
