/*
 * Lets a girl win over a ghost who is tired of his job, in nine rounds, and then choose one of
 * three doors against a countdown. The answer is given along the way: he says the boss is on the
 * left and a mirror on the right, so the middle door is the one whose tap calls win(). Any reply
 * in the ninth round starts the same countdown. A wrong door and a run-out count end in the same
 * two signals, jiguoSB and then Panduan.
 */
import { Level_23_17 } from '../../src/script/game/Game_23/Level_23_17';
import { icon, type IconName } from '../art/icons';
import { speechBubble } from '../art/panels';
import { compose, draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { label, node, sprite } from '../kit';
import {
  area, finish, hide, meanwhile, onTap, play, popUp, prop, put, say, shake, show, sound, tap, tell, wait, win, write,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * Spread into the player's figure, her dizzy head on the monitor and the picture of her as a
 * ghost, so that she looks the same in all three. What each adds, such as a mood or a hat, has to
 * come after the spread to take effect.
 */
const girl = { look: 'student', hair: 'ponytail', glasses: null, age: 'adult', wear: 'hoodie', colour: '#f7c548', voice: 'woman' } as const;

/** What the camera in a corridor sees. */
const monitor = (colour: string, ...seen: { picture: Picture; x: number; y: number; width?: number }[]): Picture =>
  compose([
    { picture: draw(420, 330, box(0, 0, 420, 330, 24, '#2b2238'), box(18, 18, 384, 270, 10, colour), disc(380, 308, 9, '#f8394b')), x: 0, y: 0 },
    ...seen,
  ]);
/** A door, with a sign over it that shows where the corridor leads. */
const way = (x: number, arrow: IconName) => {
  // The arrow is centred across the board: (200 - 130) / 2 = 35.
  const sign = compose([
    { picture: draw(200, 190, box(0, 0, 200, 190, 26, '#f5b92f'), box(10, 10, 180, 166, 18, '#2b2238')), x: 0, y: 0 },
    { picture: icon(arrow, { size: 130 }), x: 35, y: 26 },
  ]);
  // The named area is what takes the tap, so the whole 200 by 680 counts and not just the sign.
  // The sign keeps its proportions at nine tenths: 180 by 171 from 200 by 190. With doors at -235,
  // 0 and 235 a gap of 35 stays between neighbours.
  return area({ x, y: 188, width: 200, height: 680, hidden: true, zIndex: 41 }, node('牌子', { y: 255, width: 180, height: 171 }, sprite(sign)));
};
/**
 * The same names are keys in things and in touches; a door renamed here must be renamed in both.
 */
const ways = ['左走廊', '中走廊', '右走廊'] as const;
/**
 * Opens the tap on each door. The doors and the count lie at zIndex 41, above the monitor's 40, so
 * they must go before it is shown or they would cover it.
 */
const off = [hide(...ways, '倒数'), meanwhile(sound('steps')), play('对手', '跑'), play('主角', '跑')];
/**
 * Ends a tap on a wrong door, after a second to look at the monitor. It is not the level's own
 * lost list below, which holds the closing scene.
 */
const lost = [wait(1), finish('jiguoSB'), finish('Panduan')];
/**
 * Each is wrapped in meanwhile, so the three doors come up together and not one after another.
 * Both the countdown and chongfu use them.
 */
const signs = ways.map((name) => meanwhile(popUp(name)));
/** The player sees how long he has; then it counts which way the monitor shows. At 0 his last touch may still come. */
const choice = [
  wait(0.3), ...signs, show('倒数'),
  ...[5, 4, 3, 2, 1].map((left) => [write('倒数', `${left}`), meanwhile(shake('倒数', 0.3, 10)), wait(0.9)]),
  write('倒数', '0'), wait(0.4),
  finish('jiguoSB'), finish('Panduan'),
];

/** Whoever does not get out works here. */
const hired = compose([
  { picture: draw(520, 560, box(0, 0, 520, 560, 30, '#2b2238'), box(16, 16, 488, 528, 20, '#b9a9dc')), x: 0, y: 0 },
  { picture: headOf({ ...girl, hat: 'bandage', skin: 'pale', mood: 'crying' }), x: 0, y: 20, width: 520 },
]);
/**
 * One place for all three monitors, since a tap shows just one of them. The layers above it are 41
 * for doors and count, 42 for what pops up over a monitor and 45 for the closing picture.
 */
const SCREEN = { x: 0, y: 345, hidden: true, zIndex: 40 };

/** He goes on complaining, whatever she replies. */
const rounds: readonly Round[] = [
  ['嗷呜——！怕不怕？！', ['你吓一天，挣多少？', '你吓人一天，能挣多少？'], '哎呀，好怕怕', '再来一遍，没听清'],
  ['唉，吓一天才八十……', ['八十？化妆都不够', '八十？你化妆都不够。'], '挺多的呀', '比我工资高'],
  ['吓哭一个，才加两块！', ['那我哭一个，你拿着', '那我哭一个，钱你拿着。'], '那你加油', '我从来不哭'],
  ['上回有个大哥，给我一拳！', ['这是工伤，得赔！', '这是工伤，得让老板赔！'], '手感怎么样？', '他手疼不疼？'],
  ['老板说，挨打不算工伤……', ['鬼也得讲道理', '鬼也得讲道理呀！'], '说得也对', '那你投胎吧'],
  ['左边有老板，专抓我偷懒！', ['左边，记住了', '左边有老板，记住了。'], '他好勤快', '那你偷懒了吗？'],
  ['右边是镜子，我天天撞！', ['右边，也记住了', '右边是镜子，也记住了。'], '照照镜子挺好', '那你吓自己呀'],
  ['我早就不想干了……', ['走，咱俩一起逃', '走！咱俩一起逃。'], '再忍忍吧', '你走了谁吓我？'],
  ['不忍了！数五下，你选扇门！', '准备好了，跟我走', '我先上个厕所吧', '要不你先去看看'],
];

/** Nobody has ever listened to him. What he plays here also lets him talk with his next line. */
const moved = ['惊讶', '难过', '惊讶', '难过', '哭', '思考', '思考', '惊讶'];
/**
 * Builds 24 lists, ans0_1 to ans7_3: eight moods for three replies each, so a wrong reply gets the
 * same reaction as the right one. Index 2 is played sad because her right reply there offers to
 * cry. The ninth round, index 8, is left out, as its lists hold the countdown; a mood added to
 * moved would make ans8 keys too.
 */
const chats = moved.flatMap((mood, i) =>
  [1, 2, 3].map((n) => [`ans${i}_${n}`, [play('对手', mood), play('主角', i === 2 ? '说话-sad' : '说话', 1.4), play('主角', 'daiji')]] as const),
);

/**
 * The monitors are not numbered in the order of the doors: left shows 02 with the boss, middle 01
 * with the way out, right 03 with two dizzy heads. Once the doors are up, the count takes five
 * steps of 0.9 seconds and 0.4 more at zero, about 4.9 in all. In lists the ans8 keys come after
 * the spread chats. 外面 has zIndex 2 and the two figures 3, so in won the street covers the
 * corridor but not them.
 */
export default duel23(17, {
  name: '密室里的打工鬼',
  title: '劝密室里的鬼放你出去',
  hint: '他不想吓人，他想诉苦：站在他这边。他说过的门，要记住！',
  hints: { 8: '这题选「准备好了，跟我走」\n再点中间那扇门！', 9: '左边有老板，右边是镜子：点中间那扇！' },
  answer: ['9. 准备好了，跟我走', '门选中间那扇。'],
  room: room('corridor', { time: 'night' }),
  music: ['bgm(1)', 'sneaky', 0.5],
  script: Level_23_17,
  things: {
    对手: duelist({ look: 'zombie', hat: 'bandage', mood: 'sad', animations: { animation: 'talk-sad' } }, -200, { zIndex: 3 }),
    主角: duelist({ ...girl, animations: { pa: 'idle' } }, 200, { zIndex: 3 }),
    '密室玩家2 走廊视频01': prop(monitor('#bfe8ff', { picture: icon('door', { size: 150 }), x: 135, y: 100 }, { picture: icon('sun', { size: 90 }), x: 290, y: 34 }), SCREEN),
    '密室玩家2 走廊视频02': prop(monitor('#8fa3b8', { picture: headOf({ look: 'boss', mood: 'angry' }), x: 115, y: 60, width: 190 }), SCREEN),
    '密室玩家2 走廊视频03': prop(
      monitor('#dfe9f2', { picture: headOf({ look: 'zombie', mood: 'dizzy' }), x: 50, y: 80, width: 150 }, { picture: headOf({ ...girl, mood: 'dizzy' }), x: 215, y: 80, width: 150 }),
      SCREEN,
    ),
    微信: prop(speechBubble({ width: 210, height: 120, colour: '#8fe08a' }), { x: 150, y: 470, hidden: true, zIndex: 42 }, node('字', { y: 12, color: 0x3b2f4a }, label('来加班！', { size: 40 }))),
    抖音: prop(icon('musical-notes'), { x: 170, y: 470, width: 120, hidden: true, zIndex: 42 }),
    倒数: area({ y: 95, width: 150, height: 130, hidden: true, zIndex: 41, color: 0xffffff }, label('5', { size: 120, outline: { color: 0xf8394b, width: 16 } })),
    左走廊: way(-235, 'left-arrow'),
    中走廊: way(0, 'up-arrow'),
    右走廊: way(235, 'right-arrow'),
    '密室玩家03 失败画面': prop(hired, { x: 0, y: 110, hidden: true, zIndex: 45 }),
    外面: prop(room('street'), { hidden: true, zIndex: 2 }),
  },
  rounds,
  // He tries to be frightening, once.
  start: [meanwhile(play('对手', '生气'))],
  lists: { ...Object.fromEntries(chats), ans8_1: choice, ans8_2: choice, ans8_3: choice, chongfu: [wait(0.5), ...signs] },
  touches: {
    左走廊: onTap(off, show('密室玩家2 走廊视频02'), popUp('微信'), lost),
    中走廊: onTap(off, show('密室玩家2 走廊视频01'), wait(1), win()),
    右走廊: onTap(off, show('密室玩家2 走廊视频03'), popUp('抖音'), lost),
  },
  won: [
    hide('密室玩家2 走廊视频01'),
    show('外面'),
    put('对手', { x: -150, y: -66 }),
    play('对手', '欢呼'),
    play('主角', '开心'),
    say('对手', '我自由啦！去哪儿上班好呢？', 'happy'),
    say('主角', '来我公司，加班的都不用化妆。', 'sly'),
    play('对手', '惊讶', 0.9),
  ],
  lost: [
    hide(...ways, '倒数'),
    say('对手', '完了，老板来了！', 'scared'),
    play('主角', '惊讶'),
    tell('老板：正好缺人，你留下来当鬼！'),
    meanwhile(sound('gasp')),
    popUp('密室玩家03 失败画面'),
    tell('我：管……管饭吗？'),
  ],
  revived: [play('对手', 'daiji'), play('主角', 'daiji')],
  roads: { win: [...rounds.map(([, right]) => pick(right)), tap('中走廊')] },
});
