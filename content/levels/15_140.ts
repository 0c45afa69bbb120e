/*
 * Prepares a child for an exam by collecting lucky signs, silencing the noise and packing a
 * satchel. `brings` covers the things dragged to a person or the dog, `packed` the stationery, and
 * two taps deal with the television and the altar. They all end alike: a numbered state is set,
 * then `finish('判断状态')` lets the level script judge what has been reached. The list `chufa`
 * reveals the stationery and `gangbi` brings out the pen. The win itself comes from dropping that
 * pen on the child, while the duck egg leads to the loss.
 */
import { Level_15_140 } from '../../src/script/game/Game_15/Level_15_140';
import { cupboard, rug, table, television } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { altar, plate, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, drag, dropped, finish, hide, jumpTo, level15, lose, meanwhile, moveHome, onTap, person, play, playOnce, popUp, prop,
  reach, risky, say, shake, show, sound, tap, touchable, wait, WARNED, win, type Acts,
} from '../kit/level';

/**
 * The lighter face repeats the left outline of the first path point for point, then cuts back
 * along the slant from 86,32 to 20,104. A change to the left side therefore has to be made in both
 * paths, or a dark rim shows.
 */
const zongzi = draw(
  120,
  110,
  path('M60 6Q72 4 78 16L114 88Q118 102 104 104H16Q2 102 6 88L42 16Q48 4 60 6Z', '#3f8f4a'),
  path('M60 6Q72 4 78 16L86 32L20 104H16Q2 102 6 88L42 16Q48 4 60 6Z', '#57ab5c'),
  line('M22 62L98 74M34 38L106 90', '#f6dfa4', 6),
);
/** One stick of fried dough and two eggs: full marks. */
const fullMarks = draw(
  190,
  130,
  place(plate({ width: 190 }), 0, 74),
  box(22, 10, 26, 90, 13, '#d98a2e'),
  box(27, 14, 8, 82, 4, '#f2b45f'),
  [86, 142].map((x) => [oval(x, 60, 25, 34, '#f3d9bd'), oval(x - 7, 48, 8, 12, '#fff3e2')]),
);
/** And what no examinee wants to see. */
const duckEgg = draw(
  130,
  110,
  place(plate({ width: 130 }), 0, 66),
  oval(65, 48, 27, 36, '#a9d6d2'),
  oval(57, 36, 9, 13, '#dff5f2'),
);
/**
 * The control point at y 44 pulls the rope only halfway down: its middle lies at 1 + 22 + 1 = 24,
 * so with a stroke of 6 it stays inside the height of 40. The clothes are separate things, so the
 * rope remains when they are taken.
 */
const washingLine = draw(420, 40, line('M4 4Q210 44 416 4', '#b98a5e', 6));
/**
 * One set of swaps for both the dress and the briefs, so the pair on the rope has the same red as
 * the pairs worn later by 考生 and 小考生.
 */
const red = { recolour: { '#00a6ed': '#f8312f', '#26eafc': '#ffb02e', '#46a4fb': '#f8312f', '#6b438b': '#c3123a' } };

/** Something that brings luck, or quiet, goes where it belongs. */
const brings = <const I extends string, const T extends string, const S extends string, const N extends string>(
  item: I,
  to: T,
  state: S,
  ...acts: Acts<N, never, never>[]
) => dropped<T, S, I | T | N>(to, { adds: [state] }, hide(item), sound('magic'), finish('判断状态'), acts);

/** For the satchel, in a row on the floor. */
const kit = [
  ['1', '尺子', 'straight-ruler'],
  ['2', '三角板', 'triangular-ruler'],
  ['3', '准考证', 'identification-card'],
  ['4', '算盘', 'abacus'],
  ['5', '字典', 'closed-book'],
  ['7', '奶瓶', 'baby-bottle'],
] as const satisfies readonly (readonly [string, string, IconName])[];

/**
 * Gives a name and rule pair for `Object.fromEntries`. Touch is switched off first, or a second
 * tap during the 0.35 second jump could start it all again. The state is reached before `finish`,
 * so the script judges with this piece already counted. The landing point is written out beside 书包
 * at 110, -465, and has to follow if the satchel moves. Dragging the piece to the satchel is a
 * second way to the same state, set under `items`.
 */
const packed = ([state, name]: (typeof kit)[number]) => [
  name,
  onTap(
    touchable(name, false),
    sound('whoosh'),
    jumpTo(name, { x: 105, y: -440, height: 90 }, 0.35),
    hide(name),
    meanwhile(shake('书包', 0.2, 6)),
    reach(state),
    finish('判断状态'),
  ),
];

/**
 * State numbers are shared between `kit` and the lucky things: `kit` takes 1 to 5 and 7, the
 * others 6 and 8 to 14, so a new one must not reuse any. Dress and sunflower are dropped on the
 * area 妈妈这边, not on 妈妈, because the dress replaces her with 旗袍妈妈; with the area, either order
 * works. 手里的花 stands in the scene by itself for the same reason. The television and the altar
 * switch off their own touch first, so they count once. 鸭蛋 goes home before `lose`, which is why
 * `revived` only has to calm the people.
 */
export default level15(140, {
  name: '全家送考',
  title: '讨个好彩头，送他去考试',
  hint: [
    ['6', '吃的和红裤衩给考生，旗袍和葵花给妈妈。谁吵就让谁安静，再拜一拜文曲星！'],
    ['8', '桌上的油条和鸡蛋，摆出来是多少分？给考生吃！'],
    ['14', '绳子上的红裤衩给考生，红红火火！'],
    ['9', '葵花给妈妈举着：一举夺葵！'],
    ['10', '红裙子给妈妈穿：旗开得胜！'],
    ['11', '狗叫得人心慌，把骨头给它。'],
    ['12', '电视还吵着呢，点一下。'],
    ['13', '文曲星还没拜！点点香案。'],
    ...kit.map(([state]) => [state, '地上的文具，一样一样装进书包。'] as const),
    ['出发', '东西都齐了？看看地上和狗嘴边，还少一支笔！'],
  ],
  answer: ['鸭蛋是零分，千万别给他', '文具收齐了，看看狗嘴里叼着什么'],
  room: room('livingRoom', { furnished: false, wall: '#ffe2c4' }),
  music: 'festive',
  data: { downTimeNum: 150 },
  script: component(Level_15_140),
  things: {
    横幅: prop(
      signboard({ width: 400, height: 100 }),
      { x: 120, y: 400 },
      node('横幅字', { color: 0xfff0c0 }, label('逢考必过', { size: 46 })),
    ),
    晾衣绳: prop(washingLine, { x: 145, y: 275 }),
    旗袍: prop(icon('dress', red), { x: 65, y: 221, width: 130 }),
    红裤衩: prop(icon('briefs', red), { x: 235, y: 262, width: 110 }),
    香案: prop(altar({ width: 220 }), { x: -255, y: -70 }),
    柜子: prop(cupboard({ width: 230, height: 130 }), { x: 245, y: -100 }),
    电视: prop(television({ width: 210 }), { x: 245, y: 45 }),
    节目: prop(icon('performing-arts'), { inside: '电视', y: 14, width: 84 }),
    桌子: prop(table({ width: 280, height: 120 }), { x: 0, y: -120 }),
    粽子: prop(zongzi, { x: -95, y: -22, width: 84 }),
    一百分: prop(fullMarks, { x: 2, y: -18, width: 118 }),
    地毯: prop(rug({ width: 600 }), { x: 0, y: -460 }),
    妈妈: person('mum', { x: -225, y: -290, size: 0.9 }),
    旗袍妈妈: person({ look: 'mum', wear: 'evening', colour: '#e0303c' }, { x: -225, y: -290, size: 0.9, hidden: true }),
    妈妈这边: area({ x: -225, y: -290, width: 150, height: 360 }),
    手里的花: prop(icon('sunflower'), { x: -165, y: -300, width: 90, hidden: true }),
    爷爷: person('grandpa', { x: 220, y: -290, size: 0.9 }),
    考生: person('fatBoy', { x: 0, y: -370, size: 0.9 }),
    外穿: prop(icon('briefs', red), { inside: '考生', y: -72, width: 104, hidden: true }),
    书包: prop(icon('backpack'), { x: 110, y: -465, width: 100 }),
    向日葵: prop(icon('sunflower'), { x: -320, y: -560, width: 110 }),
    骨头: prop(icon('bone'), { x: -185, y: -570, width: 84 }),
    鸭蛋: prop(duckEgg, { x: 98, y: -22, width: 84 }),
    狗: person('dog', { x: 290, y: -530, scaleX: -1, size: 0.8, plays: '生气' }),
    钢笔: prop(icon('fountain-pen'), { x: 215, y: -530, width: 90, hidden: true }),
    文具: area({ x: 0, y: -585, width: 1, height: 1, hidden: true }),
    ...Object.fromEntries(
      kit.map(([, name, picture], i) => {
        // Spaced 88 apart, from -325 for the first to 440 - 325 = 115 for the sixth. They sit
        // inside the hidden area 文具, so showing that one thing reveals the whole row. The row
        // shares its strip of floor with 向日葵 and 骨头, which lie there from the start.
        return [name, prop(icon(picture), { inside: '文具', x: i * 88 - 325, y: 20, width: 78 })];
      }),
    ),
    考场: prop(room('playground'), { width: 750, height: 1250, hidden: true }),
    校牌: prop(
      signboard({ width: 460, height: 120, colour: '#4aa3e8' }),
      { inside: '考场', y: 330 },
      node('校牌字', { color: 0xffffff }, label('小星星幼儿园', { size: 46 })),
    ),
    老师: person('teacher', { x: 170, y: -270, hidden: true }),
    小考生: person('fatBoy', { x: -130, y: -330, size: 0.9, hidden: true }),
    还外穿: prop(icon('briefs', red), { inside: '小考生', y: -72, width: 104 }),
  },
  lists: {
    chufa: [show('文具')],
    gangbi: [say('考生', '等等，我的笔呢？', 'scared'), play('狗', '得意'), sound('boing'), popUp('钢笔')],
  },
  start: [say('妈妈', '大考！图个吉利！', 'happy')],
  touches: {
    电视: onTap(
      touchable('电视', false),
      sound('click'),
      hide('节目'),
      reach('12'),
      finish('判断状态'),
      say('爷爷', '那我看静音的！', 'sly'),
    ),
    香案: onTap(
      touchable('香案', false),
      sound('gong'),
      play('爷爷', '鞠躬'),
      reach('13'),
      finish('判断状态'),
      say('爷爷', '文曲星，靠您了！'),
    ),
    考生: onTap(say('考生', '别吵，我在背公式。')),
    妈妈: onTap(say('妈妈', '彩头一个都不能少！')),
    旗袍妈妈: onTap(say('旗袍妈妈', '彩头一个都不能少！', 'happy')),
    爷爷: onTap(say('爷爷', '我大考那年，也紧张！', 'happy')),
    狗: onTap(say('狗', '汪？')),
    书包: onTap(say('考生', '彩头齐了，再装书包！')),
    ...Object.fromEntries(kit.map(packed)),
  },
  items: {
    粽子: brings('粽子', '考生', '6', play('考生', '吃', 0.6), say('爷爷', '高粽，就是高中！', 'happy')),
    一百分: brings('一百分', '考生', '8', play('考生', '吃', 0.6), say('考生', '一百分，真香！', 'happy')),
    向日葵: [
      brings('向日葵', '妈妈这边', '9', popUp('手里的花'), say('爷爷', '一举夺葵！', 'happy')),
      ...(['考生', '爷爷'] as const).map((who) => dropped(who, {}, meanwhile(moveHome('向日葵')), say(who, '妈妈举着才吉利！', 'happy'))),
    ],
    旗袍: [
      brings('旗袍', '妈妈这边', '10', hide('妈妈'), show('旗袍妈妈'), say('旗袍妈妈', '旗开得胜！', 'happy')),
      dropped('考生', {}, meanwhile(moveHome('旗袍')), say('考生', '我是男生！给妈妈穿！', 'scared')),
    ],
    骨头: [
      brings('骨头', '狗', '11', play('狗', '喜欢'), say('狗', '汪…嘘！', 'happy')),
      dropped('考生', {}, say('考生', '补钙？我先补公式！')),
    ],
    红裤衩: [
      brings('红裤衩', '考生', '14', popUp('外穿'), say('考生', '应该穿里面吧？！', 'surprised')),
      dropped('爷爷', {}, say('爷爷', '我本命年早过啦！', 'happy')),
    ],
    ...Object.fromEntries(kit.map(([state, name]) => [name, dropped('书包', { adds: [state] }, hide(name), sound('pop'), meanwhile(shake('书包', 0.2, 6)), finish('判断状态'))])),
    鸭蛋: risky('鸭蛋', '考生', ['爷爷', '考前可不能吃鸭蛋！'], moveHome('鸭蛋'), lose()),
    钢笔: dropped('考生', {}, hide('钢笔'), say('考生', '出发！', 'happy'), win()),
  },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14', '出发', WARNED] },
  won: [
    sound('steps'),
    show('考场', '小考生', '老师'),
    wait(0.8),
    say('老师', '小朋友，几岁啦？', 'happy'),
    play('小考生', '思考', 1.2),
    say('小考生', '这题超纲了！', 'scared'),
    play('小考生', '哭'),
    play('老师', '惊讶', 1.2),
  ],
  lost: [
    sound('gasp'),
    play('考生', '吃', 0.7),
    say('爷爷', '鸭蛋？那是零分！', 'scared'),
    play('考生', '哭'),
    playOnce('爷爷', '晕倒', 1.4),
  ],
  revived: [play('考生', '待机'), play('爷爷', '待机'), say('爷爷', '呸呸呸，不算数！', 'angry')],
  roads: {
    win: [
      drag('粽子', '考生'),
      drag('一百分', '考生'),
      drag('红裤衩', '考生'),
      drag('旗袍', '妈妈这边'),
      drag('向日葵', '妈妈这边'),
      drag('骨头', '狗'),
      tap('电视'),
      tap('香案'),
      ...kit.map(([, name]) => tap(name)),
      drag('钢笔', '考生'),
    ],
    lose: [drag('鸭蛋', '考生'), drag('鸭蛋', '考生')],
  },
});
