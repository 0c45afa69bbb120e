/*
 * Sets up a bedroom level in which ten sets of long underwear are found and dragged onto a girl,
 * with one left for the dog. The function worn gives a set its four rules: the girl, the girl when
 * she is full, the dog and the mother. A set adds its own state whether the girl or the dog wears
 * it, and the dog adds 9 as well. Winning needs the ten set states and 9, so dressing the girl
 * alone is not enough. Her clothes, faces and layers hang inside 女孩 and move with her.
 */
import { Level_15_58 } from '../../src/script/game/Game_15/Level_15_58';
import { bed, wardrobe } from '../art/furniture';
import { airConditioner } from '../art/cast/haunted';
import { icon } from '../art/icons';
import { darker, lighter } from '../art/palette';
import { well } from '../art/panels';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, inside, line, move, oval, path, type Shape } from '../art/shapes';
import { clothes, headOf } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, drag, dropped, finish, goOn, hide, level15, lines, meanwhile, moveTo, onTap, person, play, prop, say, show, sound,
  turnTo, wait, words, type Place,
} from '../kit/level';

/** Long underwear, as mothers buy it: red brings luck, and ten sets are cheaper. */
const colours = ['#e0474c', '#f0705f', '#c93a54', '#ee5a5a', '#d94a3e', '#f27d7d', '#cf3f48', '#e8604a', '#d13a5e'] as const;
/**
 * Scatters 40 dots by remainders, so the pattern is the same on each run. For 400 by 190, dot 6
 * gets 402 % 400 - 200 = -198 across and 246 % 190 - 95 = -39 down. The middle is at 0, so a
 * picture with its corner at 0 must move the dots first, as the vest does. Dots can stick out over
 * the edge, and callers cut them off with inside.
 */
const spots = (colour: string, width: number, height: number): Shape =>
  Array.from({ length: 40 }, (_, i) => disc(((i * 67) % width) - width / 2, ((i * 41) % height) - height / 2, 7, lighter(colour, 0.45)));

/** A set on a hanger's worth of room. */
const set = (nth: number) => {
  // The remainder stays within the nine colours for any nth from 0 up, which is what the
  // exclamation mark relies on.
  const colour = colours[nth % colours.length]!;
  const trousers = path('M34 62H96L106 142H74L65 92L56 142H24Z', darker(colour, 0.14));
  const shirt = path('M44 6H86L126 42L110 66L94 54V84H36V54L20 66L4 42Z', colour);
  // Trousers go first so that the shirt, reaching down to 84, covers their top at 62. The three
  // buttons lie side by side, around the middle at 65.
  return draw(130, 148, trousers, shirt, path('M50 6H80Q65 26 50 6Z', '#fff6e8'), line('M26 138H56M74 138H104', '#fff6e8', 6), [52, 65, 78].map((x) => disc(x, 52, 5, '#fff6e8')));
};

/** One more layer: wider than the last, which still shows at collar and cuffs. */
const layer = (nth: number, colour: string) => {
  // Half the body width, from 65 for layer 1 to 185 for layer 9. With the sleeves the last one
  // reaches about 237 from the middle, inside the 260 that the canvas allows; a few more layers
  // would be cut off.
  const w = 50 + nth * 15;
  const leg = 17 + nth * 5;
  // The neck opens 3 wider on both sides and dips slightly lower with each layer, which keeps the
  // earlier collars in sight.
  const torso = path(`M${-30 - nth * 3} -104C${-w - 16} -96 ${-w - 12} 46 ${-w * 0.8} 52H${w * 0.8}C${w + 12} 46 ${w + 16} -96 ${30 + nth * 3} -104Q0 ${-84 + nth} ${-30 - nth * 3} -104Z`, colour);
  // The legs keep a gap of 8 however thick they get. Their lower end rises by 3 a layer, from 105
  // to 81, so the earlier ones show beneath.
  const legs = [-1, 1].map((side) => box(side * (leg + 4) - leg, 24, leg * 2, 84 - nth * 3, 16, darker(colour, 0.16)));
  const arms = [-1, 1].map((side) => oval(side * (w + 10), -48 + nth, 20 + nth * 2.4, 54 - nth, darker(colour, 0.1)));
  // The shift puts 0 in the middle of the canvas, as the shapes above expect. The nested lists are
  // flattened before joining, since an inner list would otherwise bring commas into the markup.
  return draw(520, 420, `<g transform="translate(260 210)">${[legs, arms, inside(torso, torso, spots(colour, 400, 190))].flat(3).join('')}</g>`);
};

/** It fits a dog as well. */
const vest = draw(150, 100, inside(box(0, 0, 150, 100, 40, '#e0474c'), box(0, 0, 150, 100, 40, '#e0474c'), move(75, 50, spots('#e0474c', 150, 100))));

const body = { look: 'girl', age: 'adult' } as const;
/**
 * The four faces share this place and none starts hidden. The calm one is listed last among the
 * things, so keep their order.
 */
const face = (mood: 'calm' | 'sad' | 'scared' | 'crying', place: Place = {}) => prop(headOf({ ...body, mood }), { inside: '女孩', y: 112, ...place });
/**
 * Layer numbers start at 1 while colours start at 0. The type is asserted, not checked: a tenth
 * colour would make a tenth layer that the list of names doesn't know.
 */
const layers = Object.fromEntries(
  colours.map((colour, i) => [`秋衣秋裤${i + 1}`, prop(layer(i + 1, colour), { inside: '女孩', hidden: true })]),
) as Record<`秋衣秋裤${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`, ReturnType<typeof prop>>;

/** A classmate whose mother cares as much. */
const ball = (mother: number, who: Parameters<typeof headOf>[0]) =>
  draw(520, 560, place(clothes({ ...body, wear: 'pyjamas' }), 60, 140), place(layer(mother, colours[mother]!), 0, 140), place(headOf(who), 100, 18));

/** All the while she has something to say about it. */
const scolds = [goOn(), play('妈妈', '说话-angry', 0.8), play('妈妈', '待机')];
/** Wherever she has hidden it: on she puts it, or the dog does. */
const worn = <const N extends string, const S extends string>(name: N, state: S) => [
  dropped<'s1', S, N | '妈妈'>('s1', { adds: [state] }, hide(name), sound('boing'), finish('秋裤up'), finish('updateWin'), scolds),
  dropped<'s2', never, N | '女孩'>('s2', {}, say('女孩', '真塞不下了！给狗吧！', 'scared')),
  dropped<'s3', S | '9', N | '妈妈'>('s3', { adds: ['9', state] }, hide(name), sound('boing'), finish('狗穿'), finish('updateWin'), scolds),
  dropped<'妈妈', never, N | '妈妈'>('妈妈', {}, say('妈妈', '妈不冷！是你冷！', 'angry')),
];

/**
 * The order matters to the win road: it takes the first four for the girl, names 滤网 itself for the
 * dog, and goes on from the sixth. Moving 滤网 would drag one set twice and leave another out.
 */
const TO_WEAR = ['床底的', '床上的', '窗帘', '垃圾桶里的', '滤网', '柜顶的', '小熊的', '新的1', '新的2', '新的3'] as const;

/**
 * The clips are looked up by the very text they were made from, so both come from one entry. In
 * won the girl rolls off through two full turns, and her angle is set back to 0 before she rolls
 * into the schoolyard upright.
 */
export default level15(58, {
  name: '妈妈觉得你冷',
  title: '把十套秋衣秋裤都穿上',
  hint: '妈妈觉得你冷！窗帘、空调滤网、小熊身上…全是秋裤，统统拖给女孩。最后一套她塞不下，给狗！',
  answer: ['她最多塞得下九套；', '妈妈觉得，狗也冷'],
  room: room('bedroom', { furnished: false, wall: '#cfe3f5' }),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_58),
  sounds: {
    ...Object.fromEntries(
      Object.entries({
        1: '好啊，你不穿还都给我塞床底下',
        2: '赶紧穿上，不然要得老寒腿！',
        3: '崭新的衣服，你拿去当窗帘！',
        4: '真正的心寒，不是大吵大闹',
        5: '你拿秋裤当过滤网呢？！',
        6: '这件也穿上',
        7: '好好的衣服都给你糟蹋了',
        '8_1': '穿上',
        '8_2': '赶紧穿上',
        '8_3': '还有这件',
        9: '这件给狗穿',
      }).map(([clip, text]) => [clip, lines('woman', 'angry', text)[text]!]),
    ),
  },
  things: {
    计数: prop(well({ width: 170, height: 70 }), { x: 255, y: 350 }),
    bar: words('0/10', { inside: '计数', size: 44, color: 0x8e3b1f }),
    空调: prop(airConditioner, { x: -250, y: 400, width: 220 }),
    柜子: prop(wardrobe({ width: 200, height: 400 }), { x: 272, y: 20 }),
    床: prop(bed({ width: 360 }), { x: -190, y: -130 }),
    垃圾桶里的: prop(set(3), { x: 312, y: -205, width: 84, angle: 12 }),
    垃圾桶: prop(icon('wastebasket'), { x: 312, y: -270, width: 110 }),
    床底的: prop(set(0), { x: -88, y: -212, width: 96, angle: 96 }),
    床上的: prop(set(1), { x: -215, y: -70, width: 104, angle: 20 }),
    窗帘: prop(set(2), { x: -75, y: 262, width: 165 }),
    滤网: prop(set(4), { x: -250, y: 380, width: 84, angle: 90 }),
    柜顶的: prop(set(5), { x: 272, y: 245, width: 90, angle: -84 }),
    小熊: prop(icon('teddy-bear'), { x: -85, y: -50, width: 120 }),
    小熊的: prop(set(6), { x: -85, y: -85, width: 84 }),
    妈妈: person('mum', { x: -264, y: -330, size: 0.92, also: ['说话-angry'] }),
    新的1: prop(set(7), { x: -300, y: -545, width: 96 }),
    新的2: prop(set(8), { x: -195, y: -545, width: 96 }),
    新的3: prop(set(0), { x: -90, y: -545, width: 96 }),
    趴着狗狗: person('dog', { x: 275, y: -480, scaleX: -1 }),
    秋裤狗: person(
      { look: 'dog', slots: { 秋裤: { on: 'torso', picture: vest, x: 46, over: 'torso' } } },
      { x: 275, y: -480, scaleX: -1, hidden: true, plays: '难过' },
    ),
    s3: area({ x: 275, y: -480, width: 190, height: 170 }),
    操场: prop(room('schoolyard'), { hidden: true }),
    同学1: prop(ball(7, { look: 'boy', mood: 'sad' }), { x: -205, y: -90, width: 350, hidden: true }),
    同学2: prop(ball(8, { look: 'fatBoy', mood: 'sly' }), { x: 205, y: -90, width: 350, hidden: true }),
    女孩: area({ x: 70, y: -290, width: 240, height: 440, scale: 0.92, voice: 'girl' }),
    女孩站着: prop(clothes({ ...body, wear: 'pyjamas' }), { inside: '女孩' }),
    女孩秋裤低: prop(clothes({ ...body, wear: 'pyjamas', colour: '#e0474c' }), { inside: '女孩', hidden: true }),
    ...layers,
    最后的脸: face('crying'),
    第六次脸: face('scared'),
    第三次脸: face('sad'),
    开始脸: face('calm'),
    s1: area({ x: 70, y: -270, width: 210, height: 400 }),
    s2: area({ x: 70, y: -270, width: 210, height: 400, hidden: true }),
  },
  start: [say('妈妈', '降温了！秋衣秋裤呢？', 'angry'), say('女孩', '今天二十八度啊…', 'sad')],
  touches: {
    妈妈: onTap(say('妈妈', '我觉得你冷！', 'angry')),
    s1: onTap(say('女孩', '我真的不冷！', 'sad')),
    s2: onTap(say('女孩', '我…弯不了腰了…', 'sad')),
    s3: onTap(say('趴着狗狗', '汪？（我有毛）', 'surprised')),
    秋裤狗: onTap(say('秋裤狗', '汪…（好热）', 'sad')),
  },
  items: {
    床底的: worn('床底的', '1'),
    床上的: worn('床上的', '2'),
    窗帘: worn('窗帘', '3'),
    垃圾桶里的: worn('垃圾桶里的', '4'),
    滤网: worn('滤网', '5'),
    柜顶的: worn('柜顶的', '6'),
    小熊的: worn('小熊的', '7'),
    新的1: worn('新的1', '8_1'),
    新的2: worn('新的2', '8_2'),
    新的3: worn('新的3', '8_3'),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8_1', '8_2', '8_3', '9'] },
  won: [
    wait(1.4),
    say('妈妈', '这才像样！上学去！', 'happy'),
    sound('slide'),
    meanwhile(turnTo('女孩', -720, 1), moveTo('女孩', { x: 620, y: -290 }, 1)),
    wait(1.1),
    show('操场', '同学1', '同学2'),
    meanwhile(turnTo('女孩', 0, 0)),
    moveTo('女孩', { x: 0, y: -330 }, 0.5),
    sound('thud'),
    say('同学2', '你妈也觉得你冷？', 'sly'),
    wait(0.6),
  ],
  lost: [play('妈妈', '生气'), say('妈妈', '磨蹭！再加一件军大衣！', 'angry')],
  roads: {
    win: [
      ...TO_WEAR.slice(0, 4).map((name) => drag(name, 's1')),
      drag('滤网', 's3'),
      ...TO_WEAR.slice(5).map((name) => drag(name, 's1')),
    ],
  },
});
