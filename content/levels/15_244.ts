import { Level_15_244 } from '../../src/script/game/Game_15/Level_15_244';
import type { FigureRecord } from '../art/figure';
import { icon, type IconName } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line, oval, path } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, drag, dropped, finish, freely, handOver, hide, level15, meanwhile, moveTo, onPress, onRelease, onTap, onTouch,
  person, play, popUp, prop, say, shake, sound, tap, thing, wait, type Things,
} from '../kit/level';

interface Couple {
  he: FigureRecord;
  she: FigureRecord;
  names: readonly [string, string];
  /** What tells whose seat it is. */
  has: IconName;
  /** Whom she waits for, */
  waits: string;
  /** and what he says when he has found her. */
  found: string;
}

const couples: readonly Couple[] = [
  { he: { look: 'farmer' }, she: { look: 'maiden' }, names: ['牛郎', '织女'], has: 'thread', waits: '我等那个放牛的！', found: '今年不用等七夕！' },
  { he: { look: 'scholar', colour: '#7fb5a0' }, she: { look: 'maiden', colour: '#ffffff' }, names: ['许仙', '白娘子'], has: 'snake', waits: '我等借我伞的人！', found: '娘子，伞我带了！' },
  { he: { look: 'scholar' }, she: { look: 'maiden', colour: '#c9a2ee' }, names: ['梁山伯', '祝英台'], has: 'butterfly', waits: '我等同桌梁兄！', found: '贤弟…不，娘子！' },
  { he: { look: 'hero' }, she: { look: 'consort' }, names: ['后羿', '嫦娥'], has: 'full-moon', waits: '我等射太阳的！', found: '媳妇，月饼呢？' },
  { he: { look: 'peasant', wear: 'rags' }, she: { look: 'maid', mood: 'sad' }, names: ['范喜良', '孟姜女'], has: 'brick', waits: '我等修长城的…', found: '别哭，城墙要倒！' },
  { he: { look: 'general', head: 'cow' }, she: { look: 'empress' }, names: ['牛魔王', '铁扇公主'], has: 'folding-hand-fan', waits: '我等我家老牛！', found: '老婆，我错了！' },
];
const numbers = couples.map((_, i) => i + 1);
const named = <V>(entry: (couple: Couple, k: number) => readonly [string, V]) => Object.fromEntries(couples.map((couple, i) => entry(couple, i + 1)));
const placeOf = (k: number) => ({ x: ((k - 1) % 3) * 245 - 245, y: k < 4 ? 330 : -10 });
const tag = (text: string) => node('名字', { y: -122, color: 0xffffff }, label(text, { size: 25, outline: { color: 0xa8324a, width: 7 } }));
const cloud = draw(240, 60, oval(120, 34, 114, 22, '#ffffff'), disc(70, 26, 24, '#ffffff'), disc(150, 24, 26, '#ffffff'));

/** It has drunk with him. */
const magpie = compose([
  icon('bird', { recolour: { '#ca0b4a': '#27304f', '#f9c23c': '#5b6076', '#212121': '#ffffff' } }),
  draw(
    128,
    128,
    path('M19 66Q46 60 58 99H40Q18 97 19 66z', '#ffffff'),
    path('M56 62Q66 88 114 74Q92 94 70 90Q56 84 56 62z', '#4a86d8'),
  ),
]);
const redThread = draw(420, 40, line('M6 20Q110 -10 210 22T414 18', '#f0364a', 8));

const things: Things = {
  // Numbers come first, and this one lies below the seats.
  0: thing({}, numbers.map((k) => node(`云${k}`, { x: placeOf(k).x, y: placeOf(k).y - 128 }, sprite(cloud)))),
  ...named(({ has }, k) => [`信物${k}`, prop(icon(has), { x: placeOf(k).x + 45, y: placeOf(k).y + 160, width: 62 })]),
  ...named((_, k) => [`${k}`, area({ ...placeOf(k), width: 230, height: 260 })]),
  ...named(({ he, names }, k) => [`${k}_yi`, person(he, { inside: `${k}`, x: -52, size: 0.52, also: ['喜欢'] }, tag(names[0]))]),
  ...named(({ she, names }, k) => [`${k}_dai`, person(she, { inside: `${k}`, x: 52, size: 0.5, also: ['喜欢'] }, tag(names[1]))]),
  ...named((_, k) => [`${k}_Coll`, area({ ...placeOf(k), width: 60, height: 60 })]),
  喜鹊: prop(magpie, { x: 116, y: -418, width: 96 }),
  外面: area({ width: 3000, height: 4000 }),
  拖动Node: area({ width: 10, height: 10 }),
  月老: person('hermit', { x: -130, y: -420, plays: '睡觉' }),
  酒: prop(icon('sake'), { x: 90, y: -510, width: 110 }),
  红线: prop(redThread, { x: 50, y: -596, hidden: true }),
  媒婆: person('matchmaker', { x: 620, y: -400 }),
};

const longing = (k: number) => say(`${k}_dai`, couples[k - 1]!.waits, 'angry');
const everybody = (animation: string) => meanwhile(...numbers.flatMap((k) => [play(`${k}_yi`, animation), play(`${k}_dai`, animation)]));

export default level15(244, {
  name: '月老喝多了',
  title: '月老牵错线，帮男士们换回来',
  hint: '看名字：牛郎找织女，许仙找白娘子……拖着男士们换位置。谁都没换对，要扣次数。',
  answer: ['叫醒喜鹊，牛郎才过得去', '点祝英台和铁扇公主，她们有话说'],
  room: room('heaven', { furnished: false }),
  music: 'festive',
  data: { totalStep: 6, downTimeNum: 180 },
  states: { win: numbers.map(String) },
  script: component(Level_15_244, { LocationNode: numbers.map((k) => ref(`${k}`)) }),
  things,
  start: [
    ['2_yi', '2_dai', '4_yi', '4_dai', '6_yi'].map((task) => finish(`addNodeState-${task}`)),
    say('3_dai', '月老！你给我牵的谁？！', 'angry'),
    say('月老', '呼…红线…没错…嗝！'),
  ],
  touches: {
    ...named((_, k) => [
      `${k}_yi`,
      [freely(onPress(finish('lastParent', `${k}_yi`))), onRelease(wait(0), handOver(finish('backParent', `${k}_yi`)))],
    ]),
    ...Object.fromEntries([1, 2, 4, 5].map((k) => [`${k}_dai`, freely(onTap(longing(k)))])),
    喜鹊: freely(onTouch(sound('bell'), moveTo('喜鹊', { x: -285, y: 500 }, 0.5), finish('addNodeState-1_yi'))),
    '3_dai': freely(onTouch(sound('magic'), shake('3_dai', 0.3, 6), say('3_dai', '梁兄，其实我是女的！', 'happy'), finish('addNodeState-3_dai'))),
    '6_dai': freely(onTouch(sound('wind'), hide('信物6'), say('6_dai', '行，先不扇他。', 'sly'), finish('addNodeState-6_dai'))),
    月老: onTap(say('月老', '嗝…你们自己换…')),
  },
  items: named((_, k) => [
    `${k}_yi`,
    [
      ...numbers.map((seat) => dropped(`${seat}_Coll`, {}, handOver(finish(`${seat === k ? 'ZhengQue' : 'Collide'}_${seat}`, `${k}_yi`)))),
      // Anywhere else he goes back by himself.
      dropped('外面', {}),
    ],
  ]),
  lists: {
    ...named((_, k) => [`等_${k}`, [longing(k)]]),
    ...named(({ found }, k) => [`成_${k}`, [say(`${k}_yi`, found, 'happy'), play(`${k}_yi`, '喜欢')]]),
    缺_1: [say('1_dai', '喜鹊还没搭桥，叫醒它！', 'sad')],
    缺_3: [say('3_yi', '这位…贤弟？点她问问！', 'surprised')],
    缺_6: [say('6_yi', '先让她把扇子放下！', 'scared')],
  },
  won: [
    wait(1.8),
    everybody('欢呼'),
    sound('cheer'),
    play('月老', '待机'),
    say('月老', '看！我就说没牵错！', 'happy'),
    wait(0.3),
    popUp('红线'),
    play('月老', '惊讶'),
    say('月老', '咦，我脚上咋也有一根？', 'surprised'),
    moveTo('媒婆', { x: 230, y: -400 }, 0.8),
    sound('gong'),
    say('媒婆', '同行！可算找着你了！', 'happy'),
    play('月老', '哭', 1.2),
  ],
  lost: [everybody('难过'), sound('fail'), say('月老', '嗝…凑合过吧！'), wait(0.4)],
  lostOn: 'StepUI',
  roads: {
    lose: numbers.slice(1).flatMap((k) => Array(6).fill(drag(`${k - 1}_yi`, `${k}_yi`))),
    win: [tap('喜鹊'), tap('3_dai'), tap('6_dai'), ...numbers.map((k) => drag(`${k}_yi`, `${k}`))],
  },
});
