/*
 * Sets up a train carriage where money dropped on seven troubles makes everyone comfortable, after
 * which the bell is rung. The table needs links each state to the thing that is paid for, and
 * comfort turns an entry into a drop that swaps or removes the trouble and lets somebody give
 * thanks. Some of these also make the old man outside wave. Passengers can be dragged to the
 * window instead, which adds an over state through thrown. The bell then reads all these states to
 * choose its answer.
 */
import { Level_15_39 } from '../../src/script/game/Game_15/Level_15_39';
import { stool, window } from '../art/furniture';
import { icon } from '../art/icons';
import { bench } from '../art/landscape';
import { shelf } from '../art/mealtime';
import { compose, draw, place } from '../art/picture';
import { banknote } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, inside, line, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, checkWin, drag, dropped, finish, goOn, hide, level15, lift, lines, moveHome, onTap, person, pile, play, popUp,
  prop, put, say, shake, sound, tap, tapped, thing, wait, type Acts,
} from '../kit/level';

/** The platform, as one sees it from inside. */
const platform = (width: number, height: number) => {
  // An inset of 12 on every side leaves the frame visible: a 300 by 250 window gets a pane of 276
  // by 226. The pane is passed to inside twice, first as the outline that holds the view and then
  // as the sky painted in it.
  const pane = box(12, 12, width - 24, height - 24, 14, '#a9dcf7');
  // The ground is a fixed 70 high, measured from the bottom, so it starts at 180 in the window and
  // at 270 in the taller door.
  return draw(
    width,
    height,
    box(0, 0, width, height, 20, '#f4f7f5'),
    inside(
      pane,
      pane,
      place(icon('cloud'), width * 0.5, 16, { width: 90 }),
      box(0, height - 70, width, 70, 0, '#d8cbb6'),
      box(0, height - 70, width, 12, 0, '#ffd54a'),
    ),
  );
};
/**
 * The broken hole is drawn after the cracks and covers the point where they meet.
 */
const cracks = draw(250, 230, line('M120 110L40 30M120 110L210 20M120 110L230 150M120 110L140 210M120 110L24 150', '#ffffff', 5), path('M92 78L160 70L180 132L130 162L72 140z', '#5a7d8c'));
/**
 * Each load entry is an argument list for place, so its type is taken from that function. The load
 * is painted last, over the cart.
 */
const trolley = (...load: Parameters<typeof place>[]) =>
  draw(
    250,
    250,
    line('M16 50L0 4', '#8f9bb5', 10),
    box(16, 40, 218, 176, 14, '#c3ccdd'),
    box(16, 120, 218, 12, 0, '#8f9bb5'),
    [60, 190].map((x) => [disc(x, 226, 20, '#3b2f4a'), disc(x, 226, 8, '#c3ccdd')]),
    load.map((args) => place(...args)),
  );
const shabbyTrolley = trolley([icon('canned-food'), 40, 54, { width: 62 }], [icon('spider-web'), 130, 44, { width: 80 }]);
/**
 * Lobster and cake start above the cart's top edge at 40 and seem to stand on it; the lower pair
 * begins just under the bar at 120. Both carts share one canvas size and one position, so the swap
 * does not shift.
 */
const feast = trolley([icon('lobster'), 20, -6, { width: 90 }], [icon('birthday-cake'), 130, -10, { width: 86 }], [icon('bento-box'), 30, 132, { width: 76 }], [icon('sushi'), 140, 134, { width: 76 }]);
const hole = draw(110, 90, path('M6 90V54Q6 4 55 4Q104 4 104 54V90z', '#3a2a35'), place(icon('mouse-face'), 24, 26, { width: 62 }));
const stink = draw(150, 70, line('M20 50q14 -14 28 0t28 0t28 0t28 0M34 24q14 -14 28 0t28 0t28 0', '#8fb83acc', 9));
const chipped = draw(100, 90, path('M8 8L30 20L44 4L62 22L92 6Q92 84 50 86Q8 84 8 8z', '#b5dcf0'), line('M44 24L56 46L44 66', '#8f9bb5', 4));
/**
 * Used for the man at the door, the man on board and the thrown head, so all three are plainly one
 * person. The cap has the same colour as the attendant's, a clue to the ending, where he turns out
 * to be the driver.
 */
const driver = { look: 'grandpa', hat: 'cap', hatColour: '#3d4f8a' } as const;
/** What money makes good, under the names of the states that this reaches. */
const needs = { 老鼠洞: '老鼠洞', 杯子: '杯子', 玻璃窗: '玻璃窗', 破餐车: '破餐车', 男人: '男人', 奶奶: '奶奶', 老头进车: '老头' } as const;
type Need = keyof typeof needs;
/**
 * Serves as the win list, the bell's condition and the win road. The keys are states, not things:
 * 老头进车 is the one that differs from its target, 老头.
 */
const comforts = Object.keys(needs) as Need[];

/** Somebody is happy, and it may remind the old man of himself. */
const comfort = <const S extends Need, const W extends string, const N extends string>(
  need: S,
  [who, words]: readonly [W, string],
  change: Acts<N, never, never>,
  reminds?: string,
) =>
  dropped<(typeof needs)[S], S, W | N | '老头'>(
    needs[need],
    { unless: [need], adds: [need] },
    finish('checkError'),
    finish('placeMoney'),
    sound('coin'),
    change,
    reminds ? play('老头', '挥手') : [],
    goOn(),
    say(who, words, 'happy'),
    reminds ? [play('老头', '待机'), finish(reminds)] : [],
  );

/** Out on the platform: he looks in through the window, and nobody says anything for a while. */
const thrown = <const W extends '老头' | '男人' | '奶奶', const S extends string>(who: W, state: S) =>
  dropped<'窗外', S, W | `扔掉的${W}`>('窗外', { adds: [state] }, sound('whoosh'), put(who, { x: 900, y: 0 }), popUp(`扔掉的${who}`), sound('thud'));

/**
 * A payment is refused once its state is there, so no trouble is paid for twice. The bell's rules
 * go from narrow to bare: with six needs met and only 老头进车 open, the old man calls out; with less,
 * the attendant gives the general answer. Thrown passengers are put at x 900 rather than hidden,
 * so revived can simply send them home, after lifting the over states and hiding the heads in the
 * window. The ending uses 上车的老头, because the figure at the door was hidden when his ticket was
 * paid.
 */
export default level15(39, {
  name: '火车怎么还不开',
  title: '花钱让乘客都舒服，再拉铃发车',
  hint: '哪儿破，谁不舒服，就给钱！门外的老头也别忘了，他戴着帽子呢。都舒服了再拉铃，谁也别扔出去。',
  answer: ['一个不舒服，车就不开。', '门外的老头，也算一个！'],
  room: room('train', { furnished: false }),
  music: 'playful',
  script: component(Level_15_39),
  sounds: lines('grandpa', 'angry', '那我呢？！', 'Vocal，这怎么能少的了我！', '你是不是忘了点什么？！', '我呢？！'),
  things: {
    行李架: prop(shelf(680), { y: 400 }),
    行李: prop(icon('luggage'), { x: -210, y: 475, width: 130 }),
    蛇皮袋: prop(icon('package'), { x: 120, y: 470, width: 130 }),
    开着的窗: prop(platform(300, 250), { x: -190, y: 225 }),
    窗外: area({ x: -190, y: 250, width: 240, height: 120 }),
    扔掉的老头: prop(headOf(driver), { x: -262, y: 180, width: 200, hidden: true, voice: 'grandpa' }),
    扔掉的男人: prop(headOf({ look: 'uncle', mood: 'angry' }), { x: -185, y: 180, width: 200, hidden: true }),
    扔掉的奶奶: prop(headOf({ look: 'granny', mood: 'angry' }), { x: -110, y: 180, width: 200, hidden: true }),
    玻璃窗: prop(compose([window({ width: 300, height: 250 }), cracks]), { x: 190, y: 225 }),
    新窗: prop(window({ width: 300, height: 250, curtains: '#f8698d' }), { x: 190, y: 225, hidden: true }),
    发车铃: prop(icon('bell'), { x: 0, y: 225, width: 92 }),
    车门: prop(platform(190, 340), { x: -262, y: -75 }),
    老鼠洞: prop(hole, { x: -85, y: -115 }),
    上车的老头: person({ ...driver, holds: 'ticket' }, { x: -25, y: -90, size: 0.74, hidden: true }),
    老鼠: person({ look: 'mouse', slots: { 行李: { on: 'head', picture: 'luggage', x: 90, y: 0, width: 90 } } }, { x: -35, y: -215, size: 0.9, hidden: true }),
    硬座: prop(bench({ width: 360 }), { x: 180, y: -170 }),
    男人: person('uncle', { x: 95, y: -110, size: 0.78, plays: '坐' }),
    臭脚: prop(stink, { inside: '男人', y: -155, width: 130 }),
    奶奶: person({ look: 'granny', holds: 'mobile-phone' }, { x: 270, y: -110, size: 0.8, plays: '坐' }),
    外放: prop(icon('musical-notes'), { inside: '奶奶', x: 60, y: 140, width: 70 }),
    老头: person({ ...driver, holds: 'luggage' }, { x: -262, y: -95, size: 0.74 }),
    乘务员: person({ look: 'policewoman', wear: 'uniform', hat: 'cap', hatColour: '#3d4f8a' }, { x: -165, y: -355, size: 0.8 }),
    破餐车: prop(shabbyTrolley, { x: 30, y: -400, width: 180 }),
    大餐车: prop(feast, { x: 30, y: -400, width: 180, hidden: true }),
    凳子: prop(stool({ width: 120 }), { x: 260, y: -450 }),
    杯子: prop(chipped, { x: 260, y: -370, width: 80 }),
    奶茶: prop(icon('bubble-tea'), { x: 260, y: -350, width: 110, hidden: true }),
    touchNode: thing({ x: -260, y: -550, width: 170, height: 130 }, pile('手里的钱', banknote({ width: 160 }), 12)),
    手里的钱: area({ x: 900, width: 110, height: 60 }),
  },
  start: [say('乘务员', '又晚点了，乘客都不高兴！', 'sad')],
  touches: {
    男人: onTap(say('男人', '脚臭？我没钱买袜子！', 'sad')),
    奶奶: onTap(say('奶奶', '没耳机，只好外放咯！', 'happy')),
    老头: onTap(say('老头', '没票，上不去啊！', 'sad')),
    乘务员: onTap(say('乘务员', '都舒服了就拉铃！')),
  },
  items: {
    手里的钱: [
      comfort('老鼠洞', ['老鼠', '谢谢老板！我住酒店去！'], [hide('老鼠洞'), popUp('老鼠')], 'Vocal老鼠洞'),
      comfort('杯子', ['奶奶', '珍珠奶茶？续杯！'], [hide('杯子'), popUp('奶茶')], 'Vocal杯子'),
      comfort('玻璃窗', ['男人', '不灌风了！'], [hide('玻璃窗'), popUp('新窗')], 'Vocal玻璃窗'),
      comfort('破餐车', ['乘务员', '龙虾盒饭，管够！'], [hide('破餐车'), popUp('大餐车')], 'Vocal破餐车'),
      comfort('老头进车', ['上车的老头', '补到票了！'], [hide('老头'), popUp('上车的老头')]),
      comfort('男人', ['男人', '新袜子，香的！'], hide('臭脚')),
      comfort('奶奶', ['奶奶', '我买了耳机！'], hide('外放')),
    ],
    老头: thrown('老头', 'over1'),
    男人: thrown('男人', 'over2'),
    奶奶: thrown('奶奶', 'over3'),
    发车铃: [
      tapped({ if: comforts }, sound('bell'), shake('发车铃'), finish('判断胜利'), checkWin()),
      ...(['over1', 'over2', 'over3'] as const).map((state) => tapped({ if: [state] }, sound('bell'), shake('发车铃'), finish('判断胜利'))),
      tapped({ if: comforts.filter((need) => need !== '老头进车') }, sound('bell'), shake('发车铃'), say('老头', '车门外还有我呢！', 'sad')),
      tapped({}, sound('bell'), shake('发车铃'), say('乘务员', '还有人不舒服呢！')),
    ],
  },
  states: { win: comforts, other: ['over1', 'over2', 'over3'] },
  won: [
    say('乘务员', '都舒服了？发车！', 'happy'),
    wait(0.8),
    play('乘务员', '惊讶'),
    say('乘务员', '咦？怎么不动？司机呢？', 'surprised'),
    play('上车的老头', '得意'),
    say('上车的老头', '刚补完票。我就是司机！', 'happy'),
    play('男人', '大笑'),
    play('奶奶', '大笑'),
    wait(1.2),
  ],
  lost: [
    play('乘务员', '生气'),
    say('乘务员', '谁把人扔出去了？！', 'angry'),
    say('乘务员', '我替你买票，你也下车！', 'angry'),
  ],
  revived: [
    lift('over1'),
    lift('over2'),
    lift('over3'),
    hide('扔掉的老头', '扔掉的男人', '扔掉的奶奶'),
    moveHome('老头', 0),
    moveHome('男人', 0),
    moveHome('奶奶', 0),
    play('乘务员', '待机'),
    say('乘务员', '都请回来了，别再扔了！'),
  ],
  roads: {
    win: [...comforts.map((need) => drag('touchNode', needs[need])), tap('发车铃')],
    lose: [drag('男人', '窗外'), tap('发车铃')],
  },
});
