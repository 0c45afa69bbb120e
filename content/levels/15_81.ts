/*
 * Builds a tidying level: twelve pieces of rubbish go into a bin, and then the door is answered.
 * The rubbish is generated from two lists, `traces` for looks and places and `names` for identity,
 * joined by position. A tap and a throw are two ways to the same result: the piece is hidden, the
 * rubbish in the bin appears and the state of that number is recorded, by `reach` for a tap and by
 * `adds` for a throw. Winning is a separate step, taken by a tap on c13 or s13.
 */
import { ClipPlayer } from '#engine';
import { Level_15_81 } from '../../src/script/game/Game_15/Level_15_81';
import { door, painting, plant, rug, sofa } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { speechBubble } from '../art/panels';
import { compose } from '../art/picture';
import { room } from '../art/rooms';
import { shards } from '../art/theatre';
import { clip, component } from '../kit';
import {
  area, caption, dropped, freely, hide, jumpTo, level15, lose, meanwhile, moveTo, onKnocks, onTap, person, play, popUp, prop,
  reach, say, shake, show, sound, tap, wait, win, type Acts, type Thing,
} from '../kit/level';

/** What a feast leaves behind, and where it lies. */
const traces: readonly (readonly [IconName, number, number, number, number?])[] = [
  ['pizza', -70, -450, 96, 20],
  ['french-fries', 60, -560, 84, -70],
  ['bubble-tea', 205, -470, 84, 100],
  ['socks', -330, -560, 90],
  ['hamburger', -190, -232, 80],
  ['popcorn', 150, -140, 86, 24],
  ['video-game', -200, -560, 104, -12],
  ['balloon', -310, 470, 110],
  ['party-popper', 330, -330, 92],
  ['doughnut', -65, -238, 66],
  ['banana', 318, -578, 86, 30],
  ['shortcake', -95, -72, 74],
];
/**
 * Must keep the order and length of `traces`, since position is the one link between them. The
 * index plus one is also the state: 披萨 takes the pizza and records 1, 蛋糕 takes the shortcake and
 * records 12. Swap two names here alone and the wrong picture answers to each.
 */
const names = ['披萨', '薯条', '奶茶', '袜子', '汉堡', '爆米花', '手柄', '气球', '礼花', '甜甜圈', '香蕉皮', '蛋糕'] as const;
/**
 * Keys the farewell lines, so a line for something that is not on the floor fails to compile.
 */
type Trace = (typeof names)[number];

/**
 * `Object.fromEntries` forgets the exact keys, so the cast restores them, and the compiler no
 * longer notices a gap. A thirteenth trace without a name would be stored under the key
 * "undefined". A missing angle counts as 0, so the piece stands upright.
 */
const trash = Object.fromEntries(
  traces.map(([name, x, y, width, angle = 0], i) => [names[i]!, prop(icon(name), { x, y, width, angle })]),
) as Record<Trace, Thing>;

/** Seen through the mesh of the bin. */
const rubbish = compose(
  [
    { picture: icon('pizza'), x: 0, y: 8, width: 50, height: 50 },
    { picture: icon('bubble-tea'), x: 44, y: 0, width: 46, height: 46 },
    { picture: icon('banana'), x: 8, y: 44, width: 44, height: 44 },
    { picture: icon('popcorn'), x: 44, y: 42, width: 46, height: 46 },
  ],
  { width: 92, height: 92 },
);

/** Some of it is no rubbish. */
const farewells: Partial<Record<Trace, Acts<'小宝', never, never>>> = {
  手柄: say('小宝', '我的手柄！…命要紧！', 'scared'),
  袜子: say('小宝', '原来袜子在这儿！', 'surprised'),
  蛋糕: say('小宝', '还没舔干净呢…', 'sad'),
};

/** A tap throws it into the bin, where it counts. */
const tidied = Object.fromEntries(
  names.map((name, i) => [
    name,
    freely(onTap(sound('whoosh'), jumpTo(name, { x: 300, y: 0, height: 160 }, 0.3), hide(name), show('桶里'), reach(`${i + 1}`), farewells[name] ?? [])),
  ]),
);

/** So does a throw. */
const thrown = Object.fromEntries(
  names.map((name, i) => [name, dropped('垃圾桶', { adds: [`${i + 1}`] }, sound('drop'), hide(name), show('桶里'), farewells[name] ?? [])]),
);

/**
 * Swings the bell 16 to either side until 0.48, rests until 1.1 and is back at -16 by 1.2. That
 * equals the first key, so the loop has no jump. 铃 must remain a child of the node that carries
 * the ClipPlayer, and `auto` there has to repeat the clip's name.
 */
const rings = clip('响', { 铃: { angle: [[0, -16], [0.12, 16], [0.24, -16], [0.36, 16], [0.48, 0], [1.1, 0], [1.2, -16]] } }, { loop: true });

/**
 * The numbers stand under `other` and not under `win`: collecting them is recorded, but `win()` is
 * called by c13 and s13, both hidden at the start. c13 repeats the closed door at the same place
 * and width, so the view stays the same while a tap comes to mean something else than on 大门, which
 * refuses. Bell and shout are inside s13, so hiding it in `won` clears both at once. The vase
 * scolds first and breaks on the second tap.
 */
export default level15(81, {
  name: '妈妈到楼下了',
  title: '一分钟收拾好客厅',
  hint: '十二件垃圾，一件都别漏：墙上飘的、沙发上的、地毯边的…花瓶千万别碰！收拾完去开门。',
  answer: ['袜子、手柄和气球，也得收走。', '妈妈按了铃，就去开门！'],
  room: room('livingRoom', { furnished: false, seed: 1 }),
  music: 'tense',
  data: { downTimeNum: 60 },
  script: component(Level_15_81),
  things: {
    画: prop(painting({ width: 170 }), { x: 20, y: 250 }),
    大门: prop(door({ width: 210 }), { x: 215, y: 65 }),
    开着的门: prop(door({ width: 210, open: true }), { x: 215, y: 65, hidden: true }),
    地毯: prop(rug({ width: 620 }), { y: -520 }),
    爸爸: person('uncle', { x: -60, y: -115, hidden: true }),
    沙发: prop(sofa({ width: 520 }), { x: -60, y: -240 }),
    花瓶: prop(icon('amphora'), { x: -325, y: -150, width: 130 }),
    碎片: prop(shards('#a56a35'), { x: -334, y: -196, width: 78, hidden: true }),
    盆栽: prop(plant({ width: 120 }), { x: 345, y: -90 }),
    桶里: prop(rubbish, { x: 300, y: -222, width: 92, hidden: true }),
    垃圾桶: prop(icon('wastebasket'), { x: 300, y: -215, width: 130 }),
    ...trash,
    小宝: person('fatBoy', { x: 110, y: -380 }),
    妈妈: person('mum', { x: 215, y: 35, hidden: true }),
    c13: prop(door({ width: 210 }), { x: 215, y: 65, hidden: true, opacity: 1 }),
    s13: area({ x: 215, y: 330, width: 110, height: 110, hidden: true }, component(ClipPlayer, { clips: [rings], auto: '响' })),
    铃: prop(icon('bell'), { inside: 's13', width: 110 }, caption('叮咚！', 82, 46, 0xc5283d)),
    // Nothing else happens until somebody opens.
    门外的话: prop(speechBubble({ width: 320, height: 150, kind: 'shout', tail: 120 }), { inside: 's13', x: -215, y: -225 }, caption('小宝，开门！', 12, 42, 0xc5283d)),
  },
  start: [say('小宝', '糟了，妈妈到楼下了！', 'scared')],
  touches: {
    ...tidied,
    花瓶: onKnocks(2, [meanwhile(shake('花瓶', 0.4, 12)), say('小宝', '别碰！妈妈最爱的花瓶！', 'scared')], sound('crash'), hide('花瓶'), popUp('碎片'), lose()),
    c13: onTap(sound('bell'), win()),
    s13: onTap(sound('bell'), win()),
    大门: freely(onTap(say('小宝', '别开！还没收拾完！', 'scared'))),
    垃圾桶: freely(onTap(meanwhile(shake('垃圾桶', 0.3, 8)), say('小宝', '点一下垃圾，它就飞进去！'))),
    小宝: freely(onTap(say('小宝', '快快快！', 'scared'))),
  },
  items: thrown,
  states: { other: names.map((_, i) => `${i + 1}`) },
  won: [
    hide('s13'),
    sound('door'),
    hide('大门'),
    show('开着的门', '妈妈'),
    say('妈妈', '这么干净？说，闯什么祸了！', 'angry'),
    meanwhile(play('小宝', '发抖')),
    wait(0.4),
    show('爸爸'),
    moveTo('爸爸', { x: -60, y: 20 }, 0.3),
    say('爸爸', '老婆…都是我吃的。', 'sad'),
    play('小宝', '得意'),
    play('妈妈', '生气', 1),
  ],
  lost: [say('小宝', '妈妈最爱的花瓶…', 'sad'), sound('door'), play('小宝', '哭', 0.5)],
  roads: {
    win: [...names.map((name) => tap(name)), tap('c13')],
    lose: [tap('花瓶', 2)],
  },
});
