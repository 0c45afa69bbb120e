/*
 * Describes an apartment house where nine neighbours have to be dragged back to their own homes.
 * One table of homes drives nearly everything: furniture, drop areas, figures, ticks, starting
 * offsets and drop rules are generated from it under numbered names. Two homes have a condition as
 * well: the bee must be chased off for the bear and the can knocked open for the cat, and both
 * leave a state which the drop rules test. The solved picture is taken from the same things, so it
 * follows changes to the table.
 */
import { Sprite } from '#engine';
import { Level_15_274 } from '../../src/script/game/Game_15/Level_15_274';
import { bathtub } from '../art/furniture';
import { openHouse, type Flat } from '../art/flats';
import { icon, type IconName } from '../art/icons';
import { bamboo } from '../art/landscape';
import { compose, draw, place } from '../art/picture';
import { box } from '../art/shapes';
import type { BeastName } from '../art/figure';
import { stamp } from '../art/emblems';
import { component, node, ref, snapshot, type Picture } from '../kit';
import {
  area, drag, dropped, finish, freely, handOver, hide, level15, lose, meanwhile, moveTo, onKnocks, onPress, nodesOf,
  onRelease, onTap, onTouch, person, PICTURE, play, popUp, prop, quake, reach, rub, say, shake, sound, tap, tapped, wait,
  type Thing, type Things,
} from '../kit/level';

/**
 * With the 16 between floors this gives a step of 256, which is also the step between the y values
 * in homes: 72, -184, -440. Changing it means moving the homes too.
 */
const HEIGHT = 240;
/**
 * Here y counts down from the top of the drawing: floor 1 starts at 915, floor 2 at 659 and floor
 * 3 at 403. The default width leaves 20 between neighbours, as 31 + 216 is 247 and the next flat
 * starts at 267.
 */
const flat = (x: number, floor: number, wall: string, width = 216): Flat => ({ x, y: 1171 - floor * (HEIGHT + 16), width, height: HEIGHT, wall });

/**
 * A home has no number field; its number is its position in the table plus one. Reordering the
 * table therefore renames nodes and shifts the special cases for 1 and 8.
 */
interface Home {
  who: BeastName;
  /** What he misses in other homes. */
  misses: string;
  /** Where he stands, from the middle of the picture. */
  x: number;
  /**
   * Counts upwards, against the direction used for the flats in the drawing.
   */
  y: number;
  /**
   * Placed at the home's point plus at: the bear's honey lands at (-60 + 128, 72 - 24), or (68,
   * 48).
   */
  has: Picture;
  /** Where his things are, from where he stands. */
  at: { x: number; y: number };
}

/**
 * The usual spot, to the left and a little up. The fish uses it as well, so it appears exactly
 * where the cat's can stood.
 */
const beside = { x: -62, y: 34 };
const shown = (name: IconName, size = 74) => icon(name, { size });

/**
 * Later layers lie on top: a blank band covers the can's label, then the fish goes over it. At x
 * 24 and 36 wide it is centred on 42, half of the can's 84.
 */
const fishCan = compose([icon('canned-food', { size: 84 }), { picture: draw(84, 84, box(14, 30, 56, 30, 4, '#bfe6fb')) }, { picture: icon('fish'), x: 24, y: 27, width: 36 }]);

/** By their numbers: who lives where, and what tells so. */
const homes: readonly Home[] = [
  { who: 'bear', misses: '蜂蜜', x: -60, y: 72, has: shown('honey-pot', 104), at: { x: 128, y: -24 } },
  { who: 'mouse', misses: '奶酪', x: 236, y: 72, has: shown('cheese-wedge', 84), at: beside },
  { who: 'rabbit', misses: '胡萝卜', x: -236, y: -184, has: shown('carrot', 84), at: beside },
  { who: 'panda', misses: '竹子', x: 0, y: -184, has: bamboo({ width: 74 }), at: { x: -72, y: 26 } },
  { who: 'dog', misses: '骨头', x: 236, y: -184, has: shown('bone', 84), at: beside },
  { who: 'duck', misses: '浴缸', x: -236, y: -440, has: bathtub({ width: 200 }), at: { x: 0, y: -34 } },
  { who: 'sheep', misses: '毛线', x: 0, y: -440, has: shown('yarn', 84), at: beside },
  { who: 'cat', misses: '罐头', x: 236, y: -440, has: fishCan, at: beside },
  { who: 'rooster', misses: '喇叭', x: -170, y: 352, has: shown('megaphone', 80), at: { x: 88, y: 4 } },
];

/**
 * Eight flats for nine homes, since the rooster lives above the top floor. The wide flat measures
 * two normal ones and the gap between them, 216 + 20 + 216 = 452.
 */
const house = openHouse([
  flat(31, 3, '#ffd98a', 452),
  flat(503, 3, '#d9c2f5'),
  ...[2, 1].flatMap((floor) => [flat(31, floor, '#bfe8c0'), flat(267, floor, '#f9c6cf'), flat(503, floor, '#bcdcf7')]),
]);

const numbers = homes.map((_, i) => i + 1);
/**
 * Turns the table into an object with one entry per home, counting k from 1. The returned name has
 * to contain k, because equal keys would overwrite one another and leave just the last.
 */
const named = <V>(entry: (home: Home, k: number) => readonly [string, V]) => Object.fromEntries(homes.map((home, i) => entry(home, i + 1)));

/** All about as big as a flat lets them be. */
function neighbour({ who }: Home, k: number): Thing {
  // The first call is made only to learn the natural measurements; a missing one counts as 1, so
  // the division below still works.
  const { height = 1, width = 1 } = person(who, {}).place;
  // The tighter limit wins: a figure 300 high and 220 wide gets the smaller of 0.5 and 0.75, so
  // 0.5.
  const size = Math.min(150 / height, 165 / width);
  return person(who, { inside: `${k}`, size });
}

/**
 * Remainders scatter the bees without chance, so the picture is the same each time it is built.
 * Bee 1 sits at (271, 173) and is 79 wide; bee 3 wraps round to x 193.
 */
const swarm = draw(
  700,
  620,
  Array.from({ length: 22 }, (_, i) => place(icon('honeybee'), (i * 271) % 620, (i * 173) % 540, { width: 66 + ((i * 37) % 24) })),
);

const everybody = (animation: string) => meanwhile(...numbers.map((k) => play(`${k}_yi`, animation)));

/**
 * A neighbour hangs inside the large area of his home, so his own position is measured from there.
 * The 40 by 40 areas are the targets the drop rules ask about, and the huge one catches drops that
 * land on none of them.
 */
const things: Things = {
  ...named(({ has, x, y, at }, k) => [`家当${k}`, prop(has, { x: x + at.x, y: y + at.y })]),
  女9腿: prop(shown('fork-and-knife-with-plate', 90), { x: -290, y: 20, hidden: true }),
  男2手: prop(shown('paw-prints', 50), { x: 160, y: -60, hidden: true }),
  ...named(({ x, y }, k) => [`${k}`, area({ x, y, width: 200, height: 200 })]),
  ...named((home, k) => [`${k}_yi`, neighbour(home, k)]),
  ...named(({ x, y }, k) => [`${k}_Coll`, area({ x, y, width: 40, height: 40 })]),
  鱼: prop(shown('fish', 84), { x: 236 + beside.x, y: -440 + beside.y, hidden: true }),
  蜜蜂: prop(shown('honeybee', 92), { x: 66, y: 120 }),
  蜂群: prop(swarm, { y: 60, hidden: true, zIndex: 5 }),
  外面: area({ width: 3000, height: 4000 }),
  拖动Node: area({ width: 10, height: 10 }),
  ...named(({ x, y }, k) => [`对勾_${k}`, prop(stamp({ width: 54 }), { x: x + 74, y: y + 108, hidden: true })]),
  新邻居: person('cow', { x: 620, y: -430, size: 1.3, scaleX: -1 }),
};

/** Before anybody has mixed them up. */
const everyoneHome = snapshot(node('huaPre', PICTURE, component(Sprite, { frame: house }), nodesOf(things)), 750, 1110);

/** They are at home, but a bee is there, too, or the fish still in its can. */
const waiting = {
  1: [dropped('1_Coll', { unless: ['蜜蜂飞走'] }, handOver(finish('ZhengQue_1', '1_yi')), wait(0.6), say('1_yi', '有蜜蜂！快赶走！', 'scared'))],
  8: [dropped('8_Coll', { unless: ['罐头开了'] }, handOver(finish('ZhengQue_8', '8_yi')), wait(0.6), meanwhile(shake('家当8', 0.8, 16)), say('8_yi', '罐头！多敲几下！', 'sad'))],
};

/**
 * The order of the drop rules matters. The special cases for bear and cat come first, then the
 * reminder to knock on the can, then the plain homecoming; the general rule would otherwise
 * swallow the others. The winning road likewise deals with bee and can before it moves anybody.
 */
export default level15(274, {
  name: '谁住错了',
  title: '帮邻居们各回各家',
  hint: '看看屋里有什么：奶酪是老鼠的，胡萝卜是兔子的…拖着邻居去换位置，谁也没回家要扣次数。熊怕蜜蜂，猫的罐头得多敲几下！',
  answerPictures: [everyoneHome],
  answer: ['谁爱什么，就住哪间。', '熊先赶蜜蜂，猫先敲罐头！'],
  room: house,
  music: 'playful',
  data: { totalStep: 6, downTimeNum: 180 },
  tile: named(({ x, y }, k) => {
    // Since k starts at 1, this is the home four places further on, wrapping after nine: 1 goes
    // with 5, 6 with 1. A constant shift gives nobody his own home and no two the same one.
    const other = homes[(k + 3) % homes.length]!;
    // A difference and not a position, because the figure sits inside its own home. For the bear
    // it is (236 + 60, -184 - 72), so (296, -256).
    return [`${k}_yi`, [other.x - x, other.y - y] as const];
  }),
  states: { win: numbers.map(String), other: ['蜜蜂飞走', '罐头开了'] },
  start: [say('1_yi', '这不是我家！快拖我回去！', 'surprised')],
  script: component(Level_15_274, { LocationNode: numbers.map((k) => ref(`${k}`)) }),
  things,
  touches: {
    ...named((_, k) => [
      `${k}_yi`,
      [
        freely(onPress(finish('lastParent', `${k}_yi`))),
        onRelease(wait(0), handOver(finish('backParent', `${k}_yi`))),
        freely(onTap(say(`${k}_yi`, '我住哪儿来着？', 'sad'))),
      ],
    ]),
    蜜蜂: freely(onTouch(sound('whoosh'), moveTo('蜜蜂', { x: 520, y: 500 }, 0.5), hide('蜜蜂'), reach('蜜蜂飞走'), finish('addNodeState-1_wu'))),
    // Whoever takes their honey has them all against him.
    家当1: onKnocks(3, [sound('bubbles'), shake('家当1', 0.25, 10), say('家当1', '嗡！谁动我们的蜜？', 'angry')], popUp('蜂群'), lose()),
    家当8: onKnocks(3, [sound('knock'), meanwhile(shake('家当8', 0.25, 16)), say('家当8', '再敲几下就开！')], sound('pop'), hide('家当8'), popUp('鱼'), reach('罐头开了'), finish('addNodeState-8_wu'), say('鱼', '憋死我了！', 'happy')),
  },
  items: {
    // It lies ready when the bear is at home.
    女9腿: [
      tapped({ if: ['蜜蜂飞走'] }, say('1_yi', '开饭喽！', 'happy')),
      tapped({}, say('1_yi', '有蜜蜂！快赶走！', 'scared')),
    ],
    ...named(({ misses }, k) => [
      `${k}_yi`,
      [
        ...(k === 1 || k === 8 ? waiting[k] : []),
        // Whoever takes the cat's place sends her home: then only the can tells what is still to be done.
        dropped(`${k}_Coll`, { unless: ['罐头开了'] }, handOver(finish(`ZhengQue_${k}`, `${k}_yi`)), wait(0.5), sound('knock'), shake('家当8', 0.4, 16)),
        dropped(`${k}_Coll`, {}, handOver(finish(`ZhengQue_${k}`, `${k}_yi`))),
        ...numbers
          .filter((seat) => seat !== k)
          .map((seat) => dropped(`${seat}_Coll`, {}, handOver(finish(`Collide_${seat}`, `${k}_yi`)), wait(0.6), say(`${k}_yi`, `没${misses}？不是我家！`, 'sad'))),
        // Anywhere else he goes back by himself.
        dropped('外面', {}),
      ],
    ]),
  },
  won: [
    everybody('开心'),
    wait(1),
    sound('thud'),
    moveTo('新邻居', { x: 250, y: -400 }, 1),
    quake(0.5, 1),
    everybody('惊讶'),
    say('新邻居', '大家好！我搬来了，住几楼？', 'happy'),
    sound('crash'),
    quake(0.8, 2),
    wait(0.5),
  ],
  lost: [everybody('惊讶'), sound('alarm'), say('家当1', '敢偷我们的蜜？蜇他！', 'angry'), shake('蜂群', 1, 4), everybody('难过'), sound('fail'), wait(1)],
  revived: [hide('蜂群'), everybody('待机')],
  roads: {
    lose: [tap('家当1', 3)],
    win: [rub('蜜蜂'), tap('家当8', 3), ...numbers.map((k) => drag(`${k}_yi`, `${k}`))],
  },
});
