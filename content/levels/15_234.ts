/*
 * Describes a shopping level: eight banknotes buy goods from a shelf of ten, and a letter asks for
 * four of them. The goods table feeds the shelf pictures, the check marks, the drop rules, the
 * spoken lines and the list of states. A note dropped on a good adds that good's state, so the
 * states record what has been bought. Four notes can go on extras; a fifth would leave three notes
 * for four wishes. Every ending first runs the list visit, which opens the home scene before 年兽
 * appears.
 */
import { Level_15_234 } from '../../src/script/game/Game_15/Level_15_234';
import { sofa, table, television } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { banknote, sheet } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { sign } from '../art/signs';
import { component, label, node } from '../kit';
import {
  area, byName, drag, dropped, finish, gameOver, hide, inAnyOrder, level15, moveTo, onTap, person, pile, play, popUp, prop, run, say,
  several, shake, show, sound, tell, thing, wait,
} from '../kit/level';

const remote = draw(
  100,
  130,
  box(22, 4, 56, 122, 14, '#3b2f4a'),
  disc(50, 26, 10, '#f8394b'),
  [0, 1, 2].flatMap((row) => [0, 1].map((column) => box(32 + column * 20, 48 + row * 22, 15, 14, 4, '#c3ccdd'))),
);
const gate = draw(
  120,
  130,
  box(6, 10, 108, 116, 8, '#8f2430'),
  box(14, 18, 44, 108, 4, '#d9303e'),
  box(62, 18, 44, 108, 4, '#d9303e'),
  disc(50, 74, 7, '#ffc83d'),
  disc(70, 74, 7, '#ffc83d'),
);
/**
 * Each triple is a centre and a turn in degrees. The seed is drawn around the origin, so it turns
 * on its own middle before it is moved: [28, 44, -24] gives a seed at (28, 44), leaning 24 degrees
 * anticlockwise.
 */
const seeds = draw(
  128,
  128,
  [[28, 44, -24], [66, 30, 14], [100, 52, 40], [40, 92, 30], [82, 96, -18]].map(
    ([x, y, turn]) =>
      `<g transform="translate(${x} ${y}) rotate(${turn})">${[path('M0 -27Q18 0 12 16Q0 28 -12 16Q-18 0 0 -27z', '#f6ead2'), line('M0 -18V20M-7 -4V16M7 -4V16', '#4a3a34', 4)].join('')}</g>`,
  ),
);
const waterGun = icon('water-pistol', { recolour: { '#c3ef3c': '#ffc83d', '#86d72f': '#e8a21c' } });

interface Good {
  picture: Picture;
  /** What the letter asks for has a state of its own. */
  state: string;
  says: string;
}

/**
 * Here satisfies checks each entry against Good, while as const keeps the keys as literal types.
 * Annotated as Record<string, Good>, the table would widen Name to string, and a misspelt good
 * would get past the compiler.
 */
const goods = {
  遥控器: { picture: remote, state: '1', says: '他要看晚会！' },
  大门: { picture: gate, state: '2', says: '他要敲门，有礼貌！' },
  黄水枪: { picture: waterGun, state: '10', says: '他要滋水玩！' },
  饺子: { picture: icon('dumpling'), state: '8', says: '他要吃饺子！' },
  鞭炮: { picture: icon('firecracker'), state: '鞭炮', says: '嘘，他怕这个。' },
  瓜子: { picture: seeds, state: '瓜子', says: '嗑到明年！' },
  灯笼: { picture: icon('red-paper-lantern'), state: '灯笼', says: '喜庆！' },
  橘子: { picture: icon('tangerine'), state: '橘子', says: '大吉大利！' },
  新衣: { picture: icon('kimono'), state: '新衣', says: '爷爷也要俏！' },
  麻将: { picture: icon('mahjong-red-dragon'), state: '麻将', says: '正好缺一个！' },
} as const satisfies Record<string, Good>;
type Name = keyof typeof goods;
/** What the letter shows. */
const asked: readonly Name[] = ['遥控器', '大门', '黄水枪', '饺子'];
/**
 * The order sets each good's place on the stall and pairs it with its check mark, as both use the
 * index in this list. An eleventh good (index 10) would land on top of the one with index 5.
 */
const shelf: readonly Name[] = ['瓜子', '遥控器', '鞭炮', '饺子', '新衣', '大门', '橘子', '黄水枪', '灯笼', '麻将'];
/**
 * Five columns, 140 apart, in two rows. 黄水枪 has index 7: 7 % 5 = 2 gives x = 0, and as 7 is not
 * below 5, y is -160.
 */
const placeOf = (i: number) => ({ x: -280 + (i % 5) * 140, y: i < 5 ? 10 : -160 });

/**
 * The four wishes are placed by hand and not read from asked, so a change to that list has to be
 * repeated here and in the hint.
 */
const letter = draw(
  380,
  250,
  place(sheet({ width: 380, height: 250, lined: false }), 0, 0),
  place(remote, 30, 90, { width: 70 }),
  place(gate, 112, 88, { width: 78 }),
  place(waterGun, 200, 96, { width: 78 }),
  place(icon('dumpling'), 286, 96, { width: 78 }),
);
/**
 * The boards lie 170 apart (60 and 230), just like the two rows of placeOf (10 and -160). Changing
 * one without the other would leave goods off their boards.
 */
const stall = draw(
  750,
  420,
  box(0, 0, 750, 420, 0, '#a8433a'),
  box(0, 0, 750, 22, 0, '#e05a4a'),
  [60, 230].map((y) => [box(20, y + 88, 710, 18, 6, '#7c2f2a'), box(20, y + 84, 710, 12, 6, '#ffc83d')]),
  line('M0 410H750', '#7c2f2a', 18),
);
const horns = draw(120, 60, path('M10 56Q-6 10 26 2Q24 34 44 50zM110 56Q126 10 94 2Q96 34 76 50z', '#ffc83d'));

/**
 * Things inside 新家 stay unseen until visit shows that room, and those hidden themselves need a
 * show of their own. damenShiBai hides 新门 after visit, because it tells of a missing gate. Both
 * roads spend all eight notes, but the losing one buys neither 黄水枪 nor 饺子.
 */
export default level15(234, {
  name: '年兽要来过年',
  title: '年兽来做客，花八张钱办年货',
  hint: '年兽的信上画了四样：遥控器、大门、黄水枪、饺子，一样不能少。剩下的钱随便花！',
  answer: ['年兽爱看电视、爱吃饺子，', '信上画的四样，少不得！'],
  room: room('village', { time: 'evening' }),
  music: 'festive',
  script: component(Level_15_234),
  things: {
    信: prop(letter, { x: -165, y: 320 }, node('字', { y: 74, color: 0xb0303c }, label('我来过年，想要：', { size: 36 }))),
    爷爷: person('grandpa', { x: 110, y: 175, size: 0.95 }),
    孙女: person({ look: 'girl', wear: 'padded', colour: '#e0352f' }, { x: 275, y: 165, size: 1.05 }),
    货摊: prop(stall, { y: -110 }),
    ...byName(shelf, (name, i) => prop(goods[name].picture, { ...placeOf(i), width: 96 })),
    ...several(shelf, '买了', (_, i) => prop(sign('check', { size: 70, colour: '#2fae4a' }), { x: placeOf(i).x + 34, y: placeOf(i).y - 30, hidden: true })),
    手里的钱: area({ x: 0, y: -470, width: 90, height: 90 }),
    钞票: thing({ x: 0, y: -490, width: 190, height: 130 }, pile('手里的钱', banknote({ width: 180 }), 8)),
    新家: prop(room('livingRoom', { furnished: false, accent: '#e0353f', time: 'night' }), { hidden: true }),
    电视: prop(television({ width: 380, height: 340 }), { inside: '新家', x: -190, y: 260 }),
    新门: prop(gate, { inside: '新家', x: 255, y: 38, width: 210, height: 420 }),
    沙发: prop(sofa({ width: 480 }), { inside: '新家', x: -90, y: -150 }),
    年兽: person(
      { look: 'man', head: 'tiger', skin: '#e8505b', wear: 'fur', colour: '#d9303e', build: 'plump', shoes: 'boots', voice: 'monster', slots: { 角: { on: 'head', picture: horns, y: 168, width: 120 } } },
      { inside: '新家', x: 250, y: -120, size: 1.25, hidden: true },
    ),
    家里的爷爷: person('grandpa', { inside: '新家', x: -230, y: -130, size: 1.05, hidden: true }),
    二姨: person('auntie', { inside: '新家', x: -20, y: -260, size: 1.2, hidden: true }),
    茶几: prop(table({ width: 260, height: 130 }), { inside: '新家', x: 160, y: -500 }),
    桌上的饺子: prop(icon('dumpling'), { inside: '新家', x: 160, y: -400, width: 120, hidden: true }),
  },
  start: [play('爷爷', '惊讶'), tell('年兽来信了！他要来过年！'), play('爷爷', '待机')],
  touches: {
    信: onTap(shake('信', 0.4, 4), say('孙女', '信上四样，一样别漏！')),
    爷爷: onTap(say('爷爷', '来者是客，得好好招待。')),
    孙女: onTap(say('孙女', '把钱拖到要买的货上！', 'happy')),
    ...byName(shelf, (name) => onTap(shake(name, 0.3, 8), say('孙女', '先付钱！拖一张过来！'))),
  },
  items: {
    手里的钱: [
      ...shelf.flatMap((name) => {
        const { state, says } = goods[name];
        // The state is both barred and added, so a second note on the same good no longer fits
        // this rule.
        const bought = dropped(name, { unless: [state], adds: [state] }, sound('coin'), popUp(`买了${name}`), finish('placeMoney'), say('孙女', says, 'happy'));
        // Asked goods pass through inAnyOrder with all four states, so that 爷爷 can add his line
        // whichever wish is filled last. Other goods keep the plain rule.
        return asked.includes(name) ? inAnyOrder(asked.map((each) => goods[each].state), bought, say('爷爷', '客人要的，齐了！', 'happy')) : bought;
      }),
      dropped('孙女', {}, say('孙女', '压岁钱？先办年货！', 'happy')),
      dropped('爷爷', {}, say('爷爷', '别给我，办年货去！')),
    ],
  },
  lists: {
    visit: [show('新家', '家里的爷爷'), sound('knock')],
    yuankongShiBai: [run('visit'), wait(0.4), show('年兽'), play('年兽', '哭'), say('年兽', '没遥控器，只能看广告…', 'sad'), gameOver()],
    damenShiBai: [run('visit'), hide('新门'), wait(0.4), show('年兽'), play('年兽', '发抖'), say('年兽', '没门可敲，我冻了一夜！', 'sad'), gameOver()],
    huangQiangShiBai: [run('visit'), wait(0.4), show('年兽'), play('年兽', '生气'), say('年兽', '说好的黄水枪呢？', 'angry'), gameOver()],
  },
  states: { other: shelf.map((name) => goods[name].state) },
  won: [
    run('visit'),
    wait(0.8),
    show('年兽', '桌上的饺子'),
    play('年兽', '挥手'),
    say('年兽', '过年好！我敲门了哦！', 'happy'),
    moveTo('年兽', { x: 190, y: -150 }, 0.4),
    sound('slide'),
    show('二姨'),
    say('二姨', '小年啊，有对象没？', 'sly'),
    play('年兽', '惊讶'),
    say('二姨', '一个月挣多少？买房没？', 'sly'),
    play('年兽', '发抖', 0.5),
    say('年兽', '救命！比鞭炮还吓人！', 'scared'),
    play('年兽', '跑'),
    moveTo('年兽', { x: 560, y: -150 }, 0.6),
    play('家里的爷爷', '大笑'),
    wait(0.7),
  ],
  lost: [run('visit'), wait(0.4), show('年兽'), play('年兽', '难过'), say('年兽', '没饺子？那我吃沙发！', 'sad'), shake('沙发', 0.6, 10)],
  roads: {
    win: (['遥控器', '大门', '黄水枪', '饺子', '麻将', '瓜子', '橘子', '灯笼'] as const).map((name) => drag('钞票', name)),
    lose: (['鞭炮', '瓜子', '橘子', '灯笼', '麻将', '新衣', '遥控器', '大门'] as const).map((name) => drag('钞票', name)),
  },
});
