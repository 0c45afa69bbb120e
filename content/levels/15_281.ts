/*
 * Describes a level in which a scruffy man slides to one side at each of seven windows and then,
 * as an eighth step, has two gifts dragged together. The windows and their right sides run in one
 * order, and the regrets follow it with one more line for the gifts. The holder XiaoJiang is what
 * slides and what the endings move, with the figure 大毛 inside it. The start and the undoing share
 * one list of hidden parts, so both begin from the same look.
 */
import { Skeleton } from '#engine';
import { Level_15_281 } from '../../src/script/game/Game_15/Level_15_281';
import { dumbbell } from '../art/cast/idol';
import { loudShirt, makeoverBones, makeoverSlots, moneyRoses, whiteShirt } from '../art/cast/makeover';
import { fridge } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { component, label, node, ref, sprite } from '../kit';
import {
  bone, carryingHand, choice, drag, dropped, finish, gateFrame, halves, headOnly, hide, level15, lines, moveTo, onlyHeart, pause, person, play,
  popUp, prop, put, readyGo, regrets, say, show, slides, sound, tap, thing, wait, wear, type Option,
} from '../kit/level';

/**
 * Each pair is left option, then right option. They become the choices '1' to '7', and the gifts
 * are built by hand as '8' in the same frame.
 */
const windows: readonly (readonly [Option, Option])[] = [
  [['扛冰箱', fridge()], ['小哑铃', dumbbell]],
  [['全身刮毛', 'razor'], ['只刮胡子', 'man-beard']],
  [['饿三天', 'fork-and-knife-with-plate'], ['天天游泳', 'person-swimming']],
  [['烫泡面头', 'steaming-bowl'], ['剪个头发', 'scissors']],
  [['洗个澡', 'bathtub'], ['多喷香水', 'lotion-bottle']],
  [['花格子', loudShirt], ['白衬衫', whiteShirt]],
  [['拍脸美容', 'raised-hand'], ['敷张面膜', 'cucumber']],
];
/**
 * One side for each of the seven windows, read only by the win road. The first is 右, the small
 * dumbbell, and the first regret is about the fridge on the left. The eighth step has no side and
 * is a drag of its own.
 */
const sides = ['右', '左', '右', '右', '左', '右', '右'] as const;

/** Where he is for the level's script; his feet are far below. */
const place = -210;
/**
 * Measured from the holder, not from the screen: -210 and -330 put his soles at -540. The holder's
 * anchorY is 330 / 380, about 0.87, so its box begins at the soles and ends 50 above its origin.
 */
const feet = -330;
/**
 * Gets the height of the holder and not that of his feet, as the holder is what slides.
 */
const ways = halves('XiaoJiang', place);
/**
 * Parts he must not show at the beginning. A name listed here is hidden in both start and undone.
 */
const unused = ['瘦花衬衫', '香味', '待机胳膊', '待机头脸颊凹陷', '帅气头红印'] as const;
/**
 * Built once as a list of steps and put into both places, so the two can't come to differ.
 */
const undo = unused.map((each) => bone('大毛', each, false));
/**
 * Both gifts carry these same steps, so it doesn't matter which is dragged onto which. The loose
 * gifts and the guiding hand go before the joined picture pops up in their place.
 */
const together = [finish('合成'), hide('钱', '玫瑰花', '拖法'), sound('magic'), popUp('玫瑰花钱')];
/**
 * The key in sounds and the resUrl in data must be this same string, or the music would not be
 * found.
 */
const MUSIC = '整体背景音乐_01';

/** What she sees first when he comes. */
const regret = regrets({
  speaker: '小芳',
  voice: 'woman',
  mood: 'surprised',
  lines: [
    '你的腰，扛冰箱闪的？',
    '腿毛这么长，没刮？',
    '怎么没去游泳，光挨饿？',
    '你头上…是泡面？',
    '没洗澡，光喷香水？',
    '这花衬衫，沙滩来的？',
    '脸上的巴掌印谁扇的？',
    '空着手来表白？',
  ],
});

/**
 * The outer node is named after its own text, so a second caption with equal wording would get an
 * equal name.
 */
const caption = (text: string, x: number, y = 126) =>
  node(text, { x, y }, node('words', { color: 0x2c3a66 }, label(text, { size: 46, outline: { color: 0xffffff, width: 8 } })));

/**
 * Supplies the start button's things, its touches and the waiting step. They are used separately,
 * so all three have to appear in the level.
 */
const begin = readyGo();

/**
 * The spoken clips get _01 added to their names, so 好香 is stored as 好香_01. Both endings first move
 * the holder to x -140, which makes room for 小芳 to stop at 160. A revive sends her back to 560 and
 * him to the middle, and shows the dragging hand again, since joining the gifts hid it.
 */
export default level15(281, {
  name: '大毛去表白',
  title: '帮邋遢的大毛变帅去表白',
  hint: '站到会变帅的那一边，一样也别错；最后送花还是送钱？把它们拖到一起！',
  answer: ['爱干净的那边，才会变帅。', '花和钱包，小孩才选一个！'],
  room: room('park', { time: 'evening', seed: 9 }),
  data: { downTimeNum: 240, bgm: { resUrl: MUSIC, value: 0.25 }, talkInfos: regret.talks },
  script: component(Level_15_281, { XiaoJiang: ref('大毛', Skeleton) }),
  sounds: {
    ...regret.sounds,
    [MUSIC]: { kind: 'music', mood: 'playful' },
    ...Object.fromEntries(
      Object.entries(lines('man', 'happy', '我的老腰啊', '有点虚脱了', '不适合我', '好香', '人靠衣装', '年轻十岁', '疼死我了')).map(([name, clip]) => [`${name}_01`, clip]),
    ),
  },
  things: {
    ...begin.things,
    ...regret.things,
    ...ways.things,
    玻璃窗: thing({ y: -60, scale: 0.5, hidden: true }, gateFrame('#ffb03a'), windows.map((pair, i) => choice(`${i + 1}`, pair))),
    8: thing({ inside: '玻璃窗', hidden: true }, caption('全都要！拖到一起', 0, 130), node('加号', { width: 80, height: 80 }, sprite(icon('plus')))),
    钱: prop(icon('yen-banknote'), { inside: '8', x: -152, y: 0, width: 170 }),
    玫瑰花: prop(icon('rose'), { inside: '8', x: 152, y: 0, width: 170 }),
    // Until now a tap was enough.
    拖法: carryingHand({ inside: '8', x: 150, y: -95 }, -260),
    玫瑰花钱: prop(moneyRoses, { inside: '8', y: 0, width: 190, hidden: true }),
    XiaoJiang: thing({ y: place, width: 240, height: 380, anchorY: -feet / 380 }),
    大毛: person(
      { look: 'uncle', hair: 'bald', marks: [], bones: makeoverBones, slots: makeoverSlots },
      { inside: 'XiaoJiang', y: feet, anchorY: 0, size: 0.9 },
    ),
    nanSayNode: thing({ hidden: true }),
    ...onlyHeart(395),
    小芳: person(
      { look: 'woman', hair: 'perm', hat: 'towel', wear: 'pyjamas', colour: '#ffc4d6', marks: ['freckles', 'lashes'], shoes: 'slippers' },
      { x: 560, y: -500, anchorY: 0, size: 0.95 },
    ),
  },
  start: [
    headOnly('大毛'),
    undo,
    begin.waits,
    say('大毛', '点一边！错一样她就嫌弃！', 'happy'),
    say('大毛', '我这样去表白，行吗？', 'scared'),
  ],
  touches: { ...begin.touches, XiaoJiang: slides, ...ways.touches },
  items: { 钱: dropped('玫瑰花', {}, together), 玫瑰花: dropped('钱', {}, together) },
  lists: {
    chushi: [play('大毛', '待机')],
  },
  won: [
    moveTo('XiaoJiang', { x: -140, y: place }, 0.3),
    say('大毛', '小芳，我喜欢你！', 'happy'),
    sound('steps'),
    moveTo('小芳', { x: 160, y: -500 }, 0.7),
    play('小芳', '惊讶', 0.5),
    say('小芳', '大毛？你怎么变帅了？', 'surprised'),
    play('小芳', '哭'),
    say('小芳', '为了配你，我三天没洗头！', 'sad'),
    play('大毛', '惊讶', 0.8),
  ],
  lost: [
    moveTo('XiaoJiang', { x: -140, y: place }, 0.3),
    moveTo('小芳', { x: 160, y: -500 }, 0.7),
    regret.told,
    play('大毛', '哭'),
    say('大毛', '我…我重来一遍！', 'sad'),
    wait(0.4),
  ],
  undone: [
    undo,
    wear('大毛', '胖裤子', '胖短裤'),
    wear('大毛', '肌肉身体', '胖身体'),
    wear('大毛', '待机头光头', '待机头光头'),
    wear('大毛', '待机头秃头', '待机头秃头'),
  ],
  revived: [show('拖法'), put('小芳', { x: 560, y: -500 }), put('XiaoJiang', { x: 0, y: place })],
  roads: {
    win: [tap('开始'), ...sides.map((side, i) => drag('XiaoJiang', `${i + 1}${side}`, 1)), drag('玫瑰花', '钱', 2)],
    lose: [tap('开始'), pause(14)],
  },
});
