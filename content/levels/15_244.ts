/*
 * Seats six couples whose men have to be dragged to the right partner, some of them also waiting
 * for a small deed before they are ready. One table of couples gives figures, names, tokens and
 * lines, and a couple's place in it, counted from 1, becomes the number k in every name: k is the
 * seat, k_yi the man, k_dai the woman and k_Coll the drop target. The rules only report presses,
 * drops and deeds through finish, under names built from those numbers. Deeds done by tapping are
 * written out by hand, so they depend on the order of the table.
 */
import { Level_15_244 } from '../../src/script/game/Game_15/Level_15_244';
import { blownFringe, fringe, her, him, stitches, type Limb } from '../art/cast/lovers';
import type { FigureRecord } from '../art/figure';
import { icon, type IconName } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, node, ref, sprite } from '../kit';
import {
  area, caption, drag, dropped, finish, freely, handOver, hide, jumpTo, level15, meanwhile, moveBy, moveTo, onPress,
  onRelease, onTap, onTouch, person, play, popUp, prop, say, shake, sound, tap, thing, wait, type Thing, type Things,
} from '../kit/level';

/**
 * One row of the table. Both figure records are spread into person, after him and her have worked
 * out which parts to leave off and which limbs to add instead.
 */
interface Couple {
  he: FigureRecord;
  she: FigureRecord;
  /**
   * His name first, then hers; man and woman pick theirs by that position for the tags.
   */
  names: readonly [string, string];
  /** How they hold their arms until they have found each other. */
  ways: readonly [Parameters<typeof him>[1], Parameters<typeof her>[1]];
  /** What tells whose seat it is. */
  has: IconName;
  /** What she says to whoever asks. */
  says: string;
}

/**
 * The constant assertion keeps the pair as a fixed tuple of exact strings instead of a string
 * array, which the parameter types of him and her can then check.
 */
const akimbo = { waits: ['待机胳膊右', '得意'] } as const;
const hanging = { waits: ['下垂胳膊右', '难过'] } as const;
const hers = { waits: ['待机胳膊', '得意'] } as const;
/**
 * Do not reorder these rows. The things and touches further down name couples by number, for
 * example the fox inside 6_yi and the deed on 3_dai, and woman treats couple 6 specially. Rows 1,
 * 2 and 6 share one way of holding the arms and rows 3 and 4 another, while row 5 brings its own
 * for both partners.
 */
const couples: readonly Couple[] = [
  { he: { look: 'farmer' }, she: { look: 'maiden' }, names: ['牛郎', '织女'], ways: [akimbo, hers], has: 'thread', says: '喜鹊还没搭桥，叫醒它！' },
  {
    he: { look: 'scholar', colour: '#7fb5a0' },
    she: { look: 'maiden', colour: '#ffffff' },
    names: ['许仙', '白娘子'],
    ways: [{ ...akimbo, tucks: true }, hers],
    has: 'snake',
    says: '雄黄酒拿走！伞拿来！',
  },
  { he: { look: 'scholar' }, she: { look: 'maiden', colour: '#c9a2ee' }, names: ['梁山伯', '祝英台'], ways: [hanging, hers], has: 'butterfly', says: '梁兄，其实我是女的！' },
  { he: { look: 'general', hat: null, beard: null, hair: 'topknot', colour: '#3f7fb8' }, she: { look: 'consort' }, names: ['后羿', '嫦娥'], ways: [hanging, hers], has: 'full-moon', says: '太阳太晒！我的兔子呢？' },
  {
    he: { look: 'peasant', wear: 'rags' },
    she: { look: 'maid', mood: 'sad' },
    names: ['范喜良', '孟姜女'],
    ways: [{ waits: ['抱胳膊姿势', '发抖'], both: true }, { waits: ['抱头胳膊', '害羞'], both: true }],
    has: 'brick',
    says: '我等修长城的…',
  },
  { he: { look: 'general', head: 'cow' }, she: { look: 'empress' }, names: ['牛魔王', '铁扇公主'], ways: [akimbo, hers], has: 'folding-hand-fan', says: '扇子我收了，狐狸也得走！' },
];
const numbers = couples.map((_, i) => i + 1);
/**
 * Turns the table into a record with one entry per couple, handing the callback the couple and its
 * number from 1. The tokens, for instance, come out under 信物1 to 信物6. Spreading several such
 * records into one object works because each uses a different prefix or suffix.
 */
const named = <V>(entry: (couple: Couple, k: number) => readonly [string, V]) => Object.fromEntries(couples.map((couple, i) => entry(couple, i + 1)));
/**
 * Three columns 245 apart and two rows. Couple 1 gets (0 % 3) * 245 - 245 = -245 in the upper row;
 * couple 5 gets (4 % 3) * 245 - 245 = 0 in the lower. Clouds, stools, tokens, seats and drop
 * targets all start from this point, so moving a seat here moves everything that belongs to it.
 */
const placeOf = (k: number) => ({ x: ((k - 1) % 3) * 245 - 245, y: k < 4 ? 330 : -10 });
const tag = (text: string) => caption(text, -122, 25, 0xa8324a);

/** Limbs on their figure; hers turn to the other side. */
const joined = (limbs: Readonly<Record<string, Limb>>, side: 1 | -1 = 1) =>
  Object.entries(limbs).map(([name, { x, y, width, height, hidden, svg }]) =>
    node(
      name,
      { x: x * side, y, width, height, scaleX: side, active: !hidden },
      sprite({ svg, width, height }),
      name === '比心胳膊' && node('心', { x: width / 2 - 6, y: height / 2 + 18, width: 40, height: 40 }, sprite(icon('red-heart'))),
    ),
  );
/**
 * He sits left of the seat's centre and she equally far to the right. The scale of 0.52 goes to
 * him as well as to person, and the two must agree for the added limbs to fit the body. The seated
 * limbs are gathered under the node 坐, apart from the standing ones, so that they can be switched
 * as a group.
 */
function man({ he, names, ways }: Couple, k: number): Thing {
  const { lacks, seated, standing, arms } = him({ ...he, scale: 0.52 }, ways[0]);
  return person({ ...he, lacks }, { inside: `${k}`, x: -52, size: 0.52 }, node('坐', {}, joined(seated)), joined(standing), joined(arms), tag(names[0]));
}
/**
 * Works like man with a scale of 0.5, but has no seated limbs, and joined gets -1, which mirrors
 * both the position and the picture of each arm.
 */
function woman({ she, names, ways }: Couple, k: number): Thing {
  const { lacks, arms } = her({ ...she, scale: 0.5 }, ways[1]);
  // Her own fan has blown her fringe away.
  const scar = k === 6 && [
    node('缝合线', { y: 82, width: 38 }, sprite(stitches)),
    node('刘海掀开', { y: 100, width: 74 }, sprite(blownFringe)),
    node('刘海', { y: 86, width: 78, active: false }, sprite(fringe)),
  ];
  return person({ ...she, lacks }, { inside: `${k}`, x: 52, size: 0.5 }, scar, joined(arms, -1), tag(names[1]));
}
/**
 * Lies under all six seats, whereas the stool below is placed only for the upper row, where k is
 * under 4.
 */
const cloud = draw(240, 60, oval(120, 34, 114, 22, '#ffffff'), disc(70, 26, 24, '#ffffff'), disc(150, 24, 26, '#ffffff'));

const stool = draw(84, 74, box(10, 20, 12, 52, 4, '#8a3040'), box(62, 20, 12, 52, 4, '#8a3040'), box(10, 44, 64, 9, 4, '#6f2434'), box(0, 4, 84, 22, 10, '#d8475a'));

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
/**
 * The T in the path mirrors the last control point, from (110, -10) about (210, 22) to (310, 54),
 * so the thread rises in its first half and sags in its second without a kink. It stays hidden
 * until the winning scene.
 */
const redThread = draw(420, 40, line('M6 20Q110 -10 210 22T414 18', '#f0364a', 8));

/**
 * The order of the keys decides what lies on top. JavaScript lists whole-number keys first and in
 * rising order, so 0 and the seats 1 to 6 come before the tokens although those are written
 * earlier. Keys such as 1_yi are not whole numbers and keep their written order. The fox is inside
 * 6_yi and travels with him when he is dragged.
 */
const things: Things = {
  // Numbers come first, and this one lies below the seats.
  0: thing({}, numbers.map((k) => [
    node(`云${k}`, { x: placeOf(k).x, y: placeOf(k).y - 128 }, sprite(cloud)),
    k < 4 && node(`凳${k}`, { x: placeOf(k).x - 52, y: placeOf(k).y - 86 }, sprite(stool)),
  ])),
  ...named(({ has }, k) => [`信物${k}`, prop(icon(has), { x: placeOf(k).x + 45, y: placeOf(k).y + 160, width: 62 })]),
  ...named((_, k) => [`${k}`, area({ ...placeOf(k), width: 230, height: 260 })]),
  ...named((couple, k) => [`${k}_yi`, man(couple, k)]),
  ...named((couple, k) => [`${k}_dai`, woman(couple, k)]),
  狐狸: prop(icon('fox'), { inside: '6_yi', x: -48, y: -70, width: 62 }),
  ...named((_, k) => [`${k}_Coll`, area({ ...placeOf(k), width: 60, height: 60 })]),
  喜鹊: prop(magpie, { x: 116, y: -418, width: 96 }),
  雄黄酒: prop(icon('amphora'), { x: 110, y: 236, width: 60 }),
  伞: prop(icon('closed-umbrella'), { x: 300, y: -400, width: 84 }),
  太阳: prop(icon('sun'), { x: -130, y: 170, width: 74 }),
  兔子: prop(icon('rabbit'), { x: 220, y: -540, width: 84 }),
  外面: area({ width: 3000, height: 4000 }),
  拖动Node: area({ width: 10, height: 10 }),
  月老: person('hermit', { x: -130, y: -420, plays: '睡觉' }),
  酒: prop(icon('sake'), { x: 90, y: -510, width: 110 }),
  红线: prop(redThread, { x: 50, y: -596, hidden: true }),
  媒婆: person('matchmaker', { x: 620, y: -400 }),
};

/** He and she are ready for each other. */
const done = (mark: `${number}_${'yi' | 'dai'}`) => finish(`addNodeState-${mark}`);
/**
 * Starts twelve animations, one for each man and woman, and lets the scene go on at once, so lines
 * and sounds play over them.
 */
const everybody = (animation: string) => meanwhile(...numbers.flatMap((k) => [play(`${k}_yi`, animation), play(`${k}_dai`, animation)]));

/**
 * A drop reports ZhengQue when the seat's number is the man's own and Collide otherwise: man 2 on
 * seat 2 sends ZhengQue_2, on seat 5 Collide_5. The huge area 外面 is the last target, for drops
 * that hit no seat. Eight deeds mark someone ready, the same eight that the win road taps before
 * it drags anyone; couple 5 needs none. The lose road spends moves on wrong seats, six drags for
 * each of five pairs, 30 in all.
 */
export default level15(244, {
  name: '月老喝多了',
  title: '月老牵错线，帮男士们换回来',
  hint: '看名字：牛郎找织女，许仙找白娘子…拖着男士们换位置。坐对了还没比心？点点女士，她说还缺什么。',
  isDealt: true,
  answer: ['名字早就写好了缘分。', '没比心的，点她问一句！'],
  room: room('heaven', { furnished: false }),
  music: 'festive',
  data: { totalStep: 6, downTimeNum: 180 },
  states: { win: numbers.map(String) },
  script: component(Level_15_244, { LocationNode: numbers.map((k) => ref(`${k}`)) }),
  sounds: Object.fromEntries(numbers.map((k) => [`15_244_${k}`, { kind: 'speech', text: '就是你！', voice: k === 6 ? 'grandpa' : 'man', mood: 'happy' }])),
  things,
  start: [say('3_dai', '月老！你给我牵的谁？！', 'angry'), say('月老', '呼…红线…没错…嗝！'), say('1_dai', '坐对了没比心？点我问！', 'happy')],
  touches: {
    ...named((_, k) => [
      `${k}_yi`,
      [freely(onPress(finish('lastParent', `${k}_yi`))), onRelease(wait(0), handOver(finish('backParent', `${k}_yi`)))],
    ]),
    ...Object.fromEntries([1, 2, 4, 5].map((k) => [`${k}_dai`, freely(onTap(say(`${k}_dai`, couples[k - 1]!.says, 'angry')))])),
    // Who has a line to say is ready after it: what the couple then hears would lie over the bubble.
    喜鹊: freely(onTouch(sound('bell'), moveTo('喜鹊', { x: -285, y: 500 }, 0.5), done('1_yi'))),
    雄黄酒: freely(onTouch(sound('pop'), hide('雄黄酒'), say('2_dai', '总算不晕了！', 'happy'), done('2_dai'))),
    伞: freely(onTouch(sound('whoosh'), moveTo('伞', { x: -40, y: 500 }, 0.5), done('2_yi'))),
    '3_dai': freely(onTouch(sound('magic'), shake('3_dai', 0.3, 6), say('3_dai', couples[2]!.says, 'happy'), done('3_dai'))),
    太阳: freely(onTouch(sound('sizzle'), moveBy('太阳', { y: -900 }, 0.5), hide('太阳'), done('4_yi'))),
    兔子: freely(onTouch(sound('boing'), jumpTo('兔子', { x: -290, y: 155, height: 200 }, 0.6), done('4_dai'))),
    '6_dai': freely(onTouch(sound('wind'), hide('信物6'), done('6_dai'), say('6_dai', couples[5]!.says, 'sly'))),
    狐狸: freely(onTouch(sound('whoosh'), moveBy('狐狸', { x: 900 }, 0.6), hide('狐狸'), done('6_yi'))),
    月老: onTap(say('月老', '嗝…没比心的，点她问！')),
  },
  items: named((_, k) => [
    `${k}_yi`,
    [
      ...numbers.map((seat) => dropped(`${seat}_Coll`, {}, handOver(finish(`${seat === k ? 'ZhengQue' : 'Collide'}_${seat}`, `${k}_yi`)))),
      // Anywhere else he goes back by himself.
      dropped('外面', {}),
    ],
  ]),
  won: [
    wait(1.8),
    everybody('开心'),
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
  revived: [everybody('待机'), say('月老', '嗝…再牵一次！')],
  lostOn: 'StepUI',
  roads: {
    lose: numbers.slice(1).flatMap((k) => Array(6).fill(drag(`${k - 1}_yi`, `${k}_yi`))),
    win: [...['喜鹊', '雄黄酒', '伞', '3_dai', '太阳', '兔子', '6_dai', '狐狸'].map((deed) => tap(deed)), ...numbers.map((k) => drag(`${k}_yi`, `${k}`))],
  },
});
