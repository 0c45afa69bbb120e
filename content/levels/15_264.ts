/*
 * Builds a level in which a bride to be stands left or right as twelve pairs of choices come
 * towards her, and must take the slimming side each time. The pairs, the answers and the regrets
 * are three lists in the same window order, while the level's script does the judging. A push on
 * her, or a press on either half of the screen, runs the same walk and then tells the script which
 * side she is on. Window eleven is built by hand, because its right side is covered by a skin that
 * has to be torn off first.
 */
import { Skeleton } from '#engine';
import { Level_15_264 } from '../../src/script/game/Game_15/Level_15_264';
import { weddingArch } from '../art/props';
import { icon } from '../art/icons';
import { compose, draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line, path } from '../art/shapes';
import { clothes, wider } from '../art/wardrobe';
import { component, label, node, ref, sprite } from '../kit';
import {
  again, area, bubble, choice, drag, finish, freely, gateFrame, headOnly, hide, level15, moveTo, offer, onlyHeart,
  onPress, onSwipe, onTap, pause, person, play, popUp, prop, put, quake, readyGo, regrets, say, show, sound, tap, thing,
  touchable, wait, wear, type Option,
} from '../kit/level';

/**
 * One outline for both the meat and its skin, so that the skin has the very shape of what it
 * covers.
 */
const fillet = (colour: string) =>
  draw(180, 170, path('M88 20Q150 -4 170 56Q184 118 116 158Q84 170 66 142Q52 116 22 98Q-4 66 28 40Q54 22 88 20z', colour));
/**
 * Two soft streaks make the meat look bare and moist; the 99 at the end of their colour is an
 * opacity of 0.6. It goes into the eleventh pair as a ready picture where most others give an
 * icon's name.
 */
const chickenBreast: Picture = compose([
  fillet('#ffc9b8'),
  draw(180, 170, line('M46 62Q84 66 112 130', '#ffffff99', 7), line('M78 42Q118 56 138 104', '#ffffff99', 7)),
]);
/** Goose pimples tell what it is. */
const chickenSkin: Picture = compose([
  fillet('#f2c14e'),
  draw(180, 170, [[44, 66], [76, 50], [108, 40], [140, 56], [66, 92], [98, 78], [130, 92], [92, 118], [120, 128], [150, 78]].map(([x, y]) => disc(x!, y!, 6, '#d99a2b'))),
]);

/** Which side does her good is up to the level's script. */
const windows: readonly (readonly [Option, Option])[] = [
  [['走楼梯', 'running-shoe'], ['坐电梯', 'elevator']],
  [['珍珠奶茶', 'bubble-tea'], ['白开水', icon('glass-of-milk', { recolour: { '#f3eef8': '#c4e8ff' } })]],
  [['奶油蛋糕', 'shortcake'], ['拍黄瓜', 'cucumber']],
  [['骑单车', 'bicycle'], ['骑电驴', 'motor-scooter']],
  [['水煮蛋', 'egg'], ['炸鸡腿', 'poultry-leg']],
  [['炸薯条', 'french-fries'], ['煮玉米', 'ear-of-corn']],
  [['啃苹果', 'red-apple'], ['苹果派', 'pie']],
  [['牛油火锅', 'pot-of-food'], ['大拌菜', 'green-salad']],
  [['散散步', 'sun'], ['硬跑马拉松', 'crutch']],
  [['半夜撸串', 'oden'], ['早点睡觉', 'bed']],
  [['红烧肉', 'cut-of-meat'], ['鸡胸肉', chickenBreast]],
  [['试婚纱', icon('dress', { recolour: { '#46a4fb': '#ffffff', '#6b438b': '#ff8dbb' } })], ['庆功宴', 'hamburger']],
];
/**
 * One character for each window, the side that slims: the first is 左 for the stairs, the second 右
 * for the water. The winning road alone reads it, giving 1左, 2右 and so on, so it must follow the
 * pairs if these are swapped, and agree with the script.
 */
const sides = [...'左右右左左右左右左右右左'];
/**
 * Counted from 1, so the pair itself is windows[10]. The general row of windows leaves this one
 * out, and a separate thing takes its place. That thing's key and the names 11左 and 11右 are
 * written out by hand and don't follow this number.
 */
const CHICKEN = 11;

/** As wide as told, in the same dress. */
const figureOf = (build: 'plump' | 'normal' | 'slim', width: number): Picture =>
  wider(clothes({ look: 'woman', build, wear: 'tracksuit', colour: '#ff8dbb', second: '#ffffff' }), width);
/**
 * The widest she gets, 1.45 against 1.3 at the start, with two bangs laid over the seams. It is
 * one of the pictures of slot 瘦4; on the way down the others go 1.12, 0.95, then a normal and a
 * slim build at their own width.
 */
const burst = draw(
  400,
  420,
  place(figureOf('plump', 1.45), 0, 0),
  place(icon('collision'), 110, 110, { width: 120 }),
  place(icon('collision'), 200, 190, { width: 110 }),
);

/**
 * The middle, between the two sides. The walk and the losing scene borrow its y so that she stays
 * on one level, and a revive puts her back here.
 */
const home = { x: 0, y: -540 };
/** She goes twice, and says so: the first time she may be pulled back to the middle by the window that has just come. */
const go = (side: '左' | '右') => {
  // For 左 this is -170, -540 and for 右 170, -540. Both are fixed points and not steps from where
  // she is, so repeating a side leaves her where she stands.
  const there = { x: side === '左' ? -170 : 170, y: home.y };
  // The script is told after each move, by a name made from the side, such as 左移动. If nothing has
  // pulled her back, the second move goes nowhere and merely repeats the message.
  return [sound('steps', 0.5), moveTo('nv', there, 0.2), finish(`${side}移动`), wait(0.3), moveTo('nv', there, 0.1), finish(`${side}移动`)];
};
/** A push is enough: she goes all the way. */
const pulled = (direction: 'Left' | 'Right', side: '左' | '右') =>
  freely(again(onSwipe(direction, 25, touchable('nv', false), go(side), touchable('nv', true))));

/** What she should have done at the first window that she missed. */
const regret = regrets({
  speaker: 'nv',
  voice: 'woman',
  lines: [
    '该走楼梯的，没走…',
    '该喝白开水的，没喝…',
    '该吃黄瓜的，没吃…',
    '该骑单车的，没骑…',
    '该吃水煮蛋的，没吃…',
    '该吃玉米的，没吃…',
    '苹果派，它不算苹果…',
    '该吃大拌菜的，没吃…',
    '没练过，就别跑马拉松…',
    '该早点睡的，没睡…',
    '鸡胸肉，得先撕了皮…',
    '婚纱还没试，就庆功…',
  ],
});

/**
 * Its parts go to three places below: things, touches and the opening. All are needed, and both
 * roads begin by tapping its 开始.
 */
const begin = readyGo('玻璃移动');

/**
 * The two paths split the screen: 左路 covers x -375 to 1 and 右路 0 to 374, so a press anywhere picks
 * a side. The skin lies at x 152 over the right-hand offer; pressing it finishes 鸡皮, hides it and
 * walks her right, so one press both peels and chooses. While a push is being carried out she
 * can't be touched, which keeps a second push from mixing in. The regrets reach the script as
 * talkInfos and are told in the losing scene, after which a revive sends the courier back to x
 * 560.
 */
export default level15(264, {
  name: '瘦进婚纱里',
  title: '帮小圆瘦到能穿婚纱',
  hint: '两样东西飘过来，让小圆站到会瘦的那一边！鸡胸肉要先把上面的皮撕掉。',
  answer: ['清淡的、动一动的，都能瘦。', '逞强的马拉松，跑完更饿！'],
  room: room('park', { seed: 6 }),
  music: 'playful',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_264, { nv: ref('nv', Skeleton) }),
  sounds: {
    ...regret.sounds,
    胖的没法见人了: { kind: 'speech', text: '胖的没法见人了', voice: 'woman', mood: 'sad' },
    '没有运动基础，脚还崴了': { kind: 'speech', text: '没有运动基础，脚还崴了', voice: 'woman', mood: 'sad' },
  },
  things: {
    ...begin.things,
    ...regret.things,
    花门: prop(weddingArch({ width: 620 }), { y: -90, hidden: true }),
    左路: area({ x: -187, width: 376, height: 1250 }),
    右路: area({ x: 187, width: 374, height: 1250 }),
    玻璃窗: thing({ y: -60, scale: 0.5, hidden: true }, gateFrame('#5fc98a'), windows.map((pair, i) => i + 1 !== CHICKEN && choice(`${i + 1}`, pair))),
    11: thing(
      { inside: '玻璃窗', hidden: true },
      offer('11左', windows[CHICKEN - 1]![0], { x: -152 }),
      offer('11右', windows[CHICKEN - 1]![1], { x: 152 }),
    ),
    鸡皮: thing(
      { inside: '11', x: 152, y: -10, width: 250, height: 220 },
      node('皮', { y: 22, width: 190 }, sprite(chickenSkin)),
      node('words', { y: -76, color: 0xe0352f }, label('先撕皮！', { size: 46, outline: { color: 0xffffff, width: 8 } })),
    ),
    新郎: person({ look: 'groom', build: 'plump', head: 'chubby' }, { x: 620, y: -430, anchorY: 0, size: 1.1, scaleX: 1.4 }),
    骑手: person('courier', { x: 560, y: -430, anchorY: 0 }),
    外卖: prop(icon('takeout-box'), { inside: '骑手', x: -70, y: 170, width: 130 }),
    nv: person(
      {
        look: 'woman',
        wear: 'tracksuit',
        head: 'chubby',
        hair: 'ponytail',
        animations: { daiji: 'idle', ku: 'cry' },
        slots: {
          瘦4: {
            on: 'hips',
            under: 'head',
            pictures: {
              待机: figureOf('plump', 1.3),
              瘦1: figureOf('plump', 1.12),
              瘦2: figureOf('plump', 0.95),
              瘦3: figureOf('normal', 1),
              瘦4: figureOf('slim', 1),
              撑破: burst,
              婚纱: clothes({ look: 'bride' }),
            },
          },
        },
      },
      { ...home, anchorY: 0, size: 0.92, plays: 'daiji', also: ['ku'] },
    ),
    ...onlyHeart(530),
    SayNode: bubble('nv'),
  },
  start: [
    headOnly('nv'),
    begin.waits,
    say('nv', '点一边！错一样都穿不上！', 'happy'),
    say('nv', '下个月结婚，婚纱卡住了！', 'scared'),
  ],
  touches: {
    ...begin.touches,
    左路: freely(onPress(go('左'))),
    右路: freely(onPress(go('右'))),
    nv: [pulled('Left', '左'), pulled('Right', '右'), freely(onTap(say('nv', '点左边还是右边？', 'happy')))],
    鸡皮: freely(onPress(sound('rub'), finish('鸡皮'), hide('鸡皮'), go('右'))),
  },
  won: [
    sound('magic'),
    wear('nv', '瘦4', '婚纱'),
    popUp('花门'),
    say('nv', '拉链一下就拉上了！', 'happy'),
    moveTo('nv', { x: -160, y: -500 }, 0.4),
    sound('thud'),
    moveTo('新郎', { x: 150, y: -460 }, 0.8),
    quake(0.4, 2),
    say('nv', '老公？你怎么成球了？', 'surprised'),
    say('新郎', '你不吃的，全是我吃的呀！', 'sad'),
    play('nv', '惊讶', 0.6),
  ],
  lost: [
    finish('pauseTime'),
    regret.told,
    sound('bell'),
    moveTo('nv', { x: -170, y: home.y }, 0.2),
    moveTo('骑手', { x: 210, y: -430 }, 0.7),
    say('骑手', '您的外卖到了，十二份！', 'happy'),
    say('nv', '…放下吧，明天再减。', 'sad'),
    wait(0.3),
  ],
  revived: [put('骑手', { x: 560, y: -430 }), put('nv', home), show('nv')],
  roads: {
    win: [tap('开始'), ...windows.map((_, i) => (i + 1 === CHICKEN ? tap('鸡皮') : drag('nv', `${i + 1}${sides[i]}`, 0.5)))],
    lose: [tap('开始'), pause(8)],
  },
});
