/*
 * Sets up a food stall where two purses are dragged onto three foods, and hands the scene to
 * level15 together with the script Level_15_69. A purse dropped on a food runs the rule built by
 * treat, which records the food under its own name, shows it being eaten and reports who paid
 * through finish. The win state names the three foods and not the payer. Both roads pay for all
 * three, so what tells them apart is which purse was reported. Tapping 日历 reports clickDate, which
 * the hint offers as the other way through.
 */
import { Level_15_69 } from '../../src/script/game/Game_15/Level_15_69';
import { counter } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { well } from '../art/panels';
import { plate } from '../art/props';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { component, label, node, sprite } from '../kit';
import {
  drag, dropped, finish, hide, level15, meanwhile, moveHome, moveTo, onRelease, onTap, person, play, popUp, prop, say,
  shake, show, sound, thing, wait, write,
} from '../kit/level';

/**
 * Each string is at once the key of a thing, the target of a drop and the state that treat adds,
 * so a food renamed here must be renamed in things, touches and states.win too.
 */
type Food = '烤串' | '奶茶' | '冰淇淋';
type Purse = '我的钱包' | '兄弟的钱包';

/** Somebody pays, and she eats. It counts once it is eaten. */
const treat = <const F extends Food>(food: F, purse: Purse, words: string) => {
  // The purse decides three things together: who speaks, in what mood, and which name is reported.
  // With 我的钱包, 阿强 speaks sadly and 'UseMoney' goes out; with 兄弟的钱包, 兄弟 speaks happily and
  // 'BroUseMoney' goes out.
  const isMine = purse === '我的钱包';
  // The purse goes home under meanwhile, so the line and the meal need not wait for it. The food
  // flies to (190, -250), close to 女孩 at (215, -300), and is hidden after the eating has played,
  // or it would vanish before she took a bite. The payer is reported before 'updateWin', so that
  // the payment is known when the result is asked for.
  return dropped<F, F, Food | Purse | '女孩' | '阿强' | '兄弟'>(
    food,
    { adds: [food] },
    meanwhile(moveHome(purse)),
    sound('coin'),
    say(isMine ? '阿强' : '兄弟', words, isMine ? 'sad' : 'happy'),
    moveTo(food, { x: 190, y: -250 }, 0.4),
    play('女孩', '吃', 0.9),
    hide(food),
    play('女孩', '开心'),
    finish(isMine ? 'UseMoney' : 'BroUseMoney'),
    finish('updateWin'),
  );
};

/**
 * Nine stripes of 76 start at x 3 and end at 687, leaving 3 on either side of the 690. Odd ones
 * are cream, so both ends come out orange. The bar is listed last because it has to cover the
 * stripes' tops, which begin at 14, inside its height of 28.
 */
const awning = draw(
  690,
  110,
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => box(i * 76 + 3, 14, 76, 92, [0, 0, 34, 34], i % 2 ? '#fff6e8' : '#ff7a5c')),
  box(0, 0, 690, 28, 10, '#e0503c'),
);
/**
 * The second pole starts at 602, which with its width of 18 ends exactly at the picture's 620.
 */
const poles = draw(620, 330, box(0, 0, 18, 330, 4, '#9a6548'), box(602, 0, 18, 330, 4, '#9a6548'));

const dark = { color: 0x3b2f4a, width: 6 };
/** Whose it is, and what is in it. */
const tag = (inside: Purse, text: string) => thing({ inside, y: -58 }, label(text, { size: 28, outline: dark }));
/** He has to know for what, and she would know for what. */
const forWhat = <const P extends Purse>(purse: P) => [
  dropped<'老板', never, P | '老板'>('老板', {}, moveHome(purse), say('老板', '付哪样？拖到小吃上！')),
  dropped<'女孩', never, P | '女孩'>('女孩', {}, moveHome(purse), say('女孩', '直接给钱？我先吃三样嘛！', 'sly')),
];
/**
 * One description serves the three foods, so a change of price or place here shows on each of
 * them. The negative y hangs it below the food, as y grows upward for things.
 */
const price = node('价钱', { y: -72 }, sprite(well({ width: 96, height: 40, colour: '#ffe08a' })), node('字', { color: 0x8e3b1f }, label('30元', { size: 28 })));
/** Food is not free, however one reaches for it. */
const unpaid = (food: Food) => onRelease(shake(food, 0.3, 6), say('老板', '先付钱！把钱包拖过来！'));

/**
 * Inside a picture y grows downward, so the pile starts at 100 and climbs by 18 to 10 for the
 * sixth plate. The x switches between 8 and 16 to make it look unsteady.
 */
const dishes = draw(170, 150, [0, 1, 2, 3, 4, 5].map((i) => place(plate({ width: 150 }), 8 + (i % 2) * 8, 100 - i * 18)));

/**
 * The labels 我的钱 and 兄弟的钱 sit inside their purses and so travel with them; the calendar rewrites
 * the first one when it is tapped. The family waits hidden at x 620 and is shown before it runs
 * in. Both purses need a rule for each food, since a food missing from one could not be paid for
 * with it.
 */
export default level15(69, {
  name: '月底请客',
  title: '请她吃三样，别破产',
  hint: '阿强只剩三块，赊账要洗碗！\n三样全让兄弟付，\n或者点点日历：今天几号？',
  answer: ['阿强就三块，兄弟管够。', '或者先点日历：今天发工资！'],
  room: room('market', { furnished: false }),
  music: 'festive',
  script: component(Level_15_69),
  things: {
    柱子: prop(poles, { y: 60 }),
    老板: person('chef', { x: -75, y: 25 }),
    摊位: prop(counter({ width: 650, height: 200, colour: '#ff9d6b' }), { y: -130 }),
    棚子: prop(awning, { y: 245 }),
    烤串: prop(icon('oden'), { x: -215, y: 20, width: 110 }, price),
    奶茶: prop(icon('bubble-tea'), { x: 75, y: 25, width: 120 }, price),
    冰淇淋: prop(icon('soft-ice-cream'), { x: 220, y: 25, width: 120 }, price),
    日历: prop(icon('spiral-calendar'), { x: 45, y: -125, width: 110 }),
    阿强: person('man', { x: -275, y: -300, size: 0.9, scaleX: -1 }),
    兄弟: person('uncle', { x: -110, y: -300, size: 0.9 }),
    女孩: person('woman', { x: 215, y: -300, size: 0.95 }),
    我的钱包: prop(icon('purse'), { x: -275, y: -535, width: 90 }),
    我的钱: tag('我的钱包', '阿强：3元'),
    兄弟的钱包: prop(icon('money-bag'), { x: -110, y: -535, width: 110 }),
    兄弟的钱: tag('兄弟的钱包', '兄弟：管够'),
    爸爸: person('dad', { x: 620, y: -330, hidden: true }),
    妈妈: person('auntie', { x: 620, y: -350, hidden: true }),
    奶奶: person('granny', { x: 620, y: -370, hidden: true }),
    脏碗: prop(dishes, { x: -170, y: -440, hidden: true }),
  },
  start: [say('女孩', '我就吃三样，不多吧？', 'happy'), say('阿强', '月底了，我就剩三块钱…', 'scared')],
  touches: {
    烤串: unpaid('烤串'),
    奶茶: unpaid('奶茶'),
    冰淇淋: unpaid('冰淇淋'),
    阿强: onTap(say('阿强', '我的钱得数着花…', 'sad')),
    兄弟: onTap(say('兄弟', '吃什么？拖我的钱袋！', 'happy')),
    日历: onTap(finish('clickDate'), shake('日历', 0.3), say('阿强', '三十号…发工资啦！', 'happy'), sound('coin'), write('我的钱', '阿强：工资！'), play('阿强', '欢呼', 1), play('阿强', '开心')),
    女孩: onTap(say('女孩', '人家胃口很小的～', 'sly')),
    我的钱包: onTap(say('阿强', '买什么？拖过去我付…', 'sad')),
    兄弟的钱包: onTap(say('兄弟', '买什么？拖过去就行！', 'happy')),
    老板: onTap(say('老板', '概不赊账！')),
  },
  items: {
    我的钱包: [
      treat('烤串', '我的钱包', '我请！…钱包，你挺住！'),
      treat('奶茶', '我的钱包', '奶茶…我、我请。'),
      treat('冰淇淋', '我的钱包', '掏个钱包…手都抖了。'),
      ...forWhat('我的钱包'),
    ],
    兄弟的钱包: [
      treat('烤串', '兄弟的钱包', '小意思，我请！'),
      treat('奶茶', '兄弟的钱包', '兄弟的事就是我的事！'),
      treat('冰淇淋', '兄弟的钱包', '我请！…你还我就行。'),
      dropped('阿强', {}, moveHome('兄弟的钱包'), say('兄弟', '别转手了，直接拖到小吃上！', 'happy')),
      ...forWhat('兄弟的钱包'),
    ],
  },
  states: { win: ['烤串', '奶茶', '冰淇淋'] },
  won: [
    say('女孩', '真好吃！爸妈奶奶快来！', 'happy'),
    show('爸爸', '妈妈', '奶奶'),
    play('爸爸', '跑'),
    play('妈妈', '跑'),
    play('奶奶', '跑'),
    sound('steps'),
    // She makes room, so that everybody's face is in the picture.
    meanwhile(
      moveTo('女孩', { x: 135, y: -262 }, 0.6),
      moveTo('爸爸', { x: -35, y: -300 }, 0.8),
      moveTo('妈妈', { x: 285, y: -330 }, 0.7),
      moveTo('奶奶', { x: 50, y: -428 }, 0.8),
    ),
    wait(0.9),
    play('爸爸', '开心'),
    play('妈妈', '开心'),
    play('奶奶', '待机'),
    say('奶奶', '听说有人请全家？', 'happy'),
    play('兄弟', '跑'),
    meanwhile(moveTo('兄弟', { x: -560, y: -290 }, 0.8)),
    play('阿强', '跪'),
    say('阿强', '老板…还缺洗碗的吗？', 'sad'),
  ],
  lost: [
    play('阿强', '哭'),
    say('老板', '三块钱也请客？洗碗去！', 'angry'),
    popUp('脏碗'),
    sound('crash'),
    say('女孩', '那我先走啦，加油哦！', 'happy'),
    play('女孩', '走'),
    moveTo('女孩', { x: 520, y: -290 }, 0.9),
  ],
  roads: {
    win: [drag('兄弟的钱包', '烤串'), drag('兄弟的钱包', '奶茶'), drag('兄弟的钱包', '冰淇淋')],
    lose: [drag('兄弟的钱包', '烤串'), drag('兄弟的钱包', '奶茶'), drag('我的钱包', '冰淇淋')],
  },
});
