/*
 * Lets plates from a pile be balanced on two people and a dog, and ends the level once the six
 * spots are filled. The table spots drives nearly everything: its keys give the drop areas, the
 * hidden plates, the states to win and the winning road. Level_15_70 is given the pile's skeleton
 * and the area 手里的盘子, and the drop rules hang on that area rather than on the pile. A drop on a
 * free spot records it, reports 'placeMoney' and reveals the plate waiting there.
 */
import { Skeleton } from '#engine';
import { Level_15_70 } from '../../src/script/game/Game_15/Level_15_70';
import { clothTable } from '../art/furniture';
import { rig } from '../art/figure/rig';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { oval, path } from '../art/shapes';
import { component, node, ref, sprite } from '../kit';
import {
  area, drag, dropped, finish, hide, inAnyOrder, level15, lose, meanwhile, moveBy, onTap, person, play, popUp, prop, say,
  several, show, sound, tap, tapped, thing, wait, WARNED, win,
} from '../kit/level';

/**
 * The ovals share the centre x 65 and shrink from the rim inward, so their order matters: each
 * later one must leave the edge of the one before visible. The first sits 6 lower and shows as the
 * plate's thickness.
 */
const plate = draw(130, 44, oval(65, 26, 64, 17, '#b9c6dd'), oval(65, 20, 64, 18, '#ffffff'), oval(65, 19, 44, 11, '#e6edf8'), oval(65, 19, 40, 9, '#6fa8e8'), oval(65, 19, 34, 7, '#f7faff'));

/**
 * The scatter is worked out from the index instead of drawn by chance, so the picture is the same
 * on each load.
 */
const shards = draw(
  640,
  150,
  Array.from({ length: 18 }, (_, i) => {
    // Multiplying and taking the remainder spreads the pieces unevenly: i = 1 gives x 54, y 77,
    // size 23, and i = 2 gives x 88, y 34, size 16. As i * 7 leaves either 0 or 7 when divided by
    // 14, there are just these two sizes. The last piece reaches x 632.5, still inside the 640.
    const [x, y, size] = [20 + i * 34, 30 + ((i * 47) % 90), 16 + ((i * 7) % 14)];
    return [path(`M${x} ${y + 4}l${size} ${-size / 2}l${size / 2} ${size}z`, '#b9c6dd'), path(`M${x} ${y}l${size} ${-size / 2}l${size / 2} ${size}z`, i % 3 ? '#ffffff' : '#6fa8e8')];
  }),
);

/** Where the plates go: onto somebody who must not move from then on. Whoever is scared takes his hands from under them. */
const spots = {
  头: { x: -70, y: 112, on: '小美', says: '头，稳住了！', mood: 'happy' },
  左手: { x: -157, y: -92, on: '小美', says: '左手也行！', mood: 'happy' },
  右手: { x: 18, y: -92, on: '小美', says: '右手也来！', mood: 'happy' },
  爸爸头: { x: 228, y: 132, on: '爸爸', says: '怎么还有我？', mood: 'surprised' },
  爸爸手: { x: 141, y: -72, on: '爸爸', says: '我不敢喘气了…', mood: 'surprised' },
  狗头: { x: -228, y: -278, on: '小狗', says: '汪…不，不汪。', mood: 'scared' },
} as const;
type Spot = keyof typeof spots;
/**
 * Object.keys is typed as plain strings, hence the cast. The keys come in the order they are
 * written in spots, and the number of plates in the pile follows from their count.
 */
const names = Object.keys(spots) as Spot[];
/**
 * The plates lying hidden on the spots, as one list, so that both endings can clear them away
 * whichever of them have appeared.
 */
const carried = names.map((spot) => `盘${spot}` as const);
/**
 * The step between two plates of the pile. The drawn pieces and the invisible nodes for grabbing
 * both use it and must not drift apart.
 */
const HIGH = 15;

/**
 * The drawn pile. Piece i stands 22 + i * 15 above 盘子堆 at y -392, so the first is at -370 and the
 * sixth at -295. The nodes in 盘子 start from -370 with the same step, which lays each one over its
 * drawn plate.
 */
const stack = rig({
  pieces: Object.fromEntries(names.map((_, i) => [`盘子${i + 1}`, { picture: plate, width: 130, y: 22 + i * HIGH }])),
});

const balances = (spot: Spot) => {
  const { on, says, mood } = spots[spot];
  // One spot has three names: for 头 the area is 放头, the plate is 盘头 and the state is the bare 头.
  // The unless keeps a second plate off a spot that is taken.
  const carries = dropped<`放${Spot}`, Spot, `放${Spot}` | `盘${Spot}` | '小美' | '爸爸' | '小狗'>(
    `放${spot}`,
    { unless: [spot], adds: [spot] },
    finish('placeMoney'),
    sound('click'),
    popUp(`盘${spot}`),
    say(on, says, mood),
  );
  // Passing the whole list of names along with win() ties the ending to the full set, so no spot
  // has to be the last one.
  return inAnyOrder(names, carries, win());
};

/**
 * 胡椒 has two rules, and the one that needs WARNED stands first: the first tap finds no WARNED,
 * warns and adds it, and the second tap loses. 奶奶 starts at x 520 and walks -440, ending at 80,
 * between 小美 at -70 and 爸爸 at 228. 麻手 lies over the hand of 爸爸 that has no entry in spots, so a
 * drop there gets its own refusal.
 */
export default level15(70, {
  name: '全家顶盘子',
  title: '把盘子全顶到家人身上',
  hint: '头上、手上，能放的地方都放！爸爸和小狗也是家人。',
  answer: ['能放平的地方，都是桌子。', '爸爸那只麻手除外！'],
  room: room('livingRoom', { accent: '#e0353f' }),
  music: 'festive',
  things: {
    碎片: prop(shards, { x: 10, y: -400, hidden: true }),
    ...several(names, '放', (spot) => area({ x: spots[spot].x, y: spots[spot].y, width: 120, height: 110 })),
    麻手: area({ x: 312, y: -72, width: 70, height: 90 }),
    小美: person({ look: 'woman', hair: 'buns', wear: 'qipao', animations: { 顶: 'balance' } }, { x: -70, y: -105, plays: '顶' }),
    爸爸: person({ look: 'dad', animations: { 顶: 'balance' } }, { x: 228, y: -85, plays: '顶' }),
    小狗: person('dog', { x: -262, y: -380, size: 0.9 }),
    ...several(names, '盘', (spot) => prop(plate, { x: spots[spot].x, y: spots[spot].y, width: 110, hidden: true })),
    奶奶: person('granny', { x: 520, y: -215, hidden: true }),
    桌子: prop(clothTable({ width: 420, height: 180 }), { x: 60, y: -480 }),
    盘子堆: thing({ x: 60, y: -392, width: 10, height: 10 }, component(Skeleton, { data: stack, animation: '待机', loop: true })),
    盘子: thing(
      { x: 60, y: -370, width: 10, height: 10 },
      component(Level_15_70, { selectMoeny: ref('手里的盘子'), spine: ref('盘子堆', Skeleton) }),
      names.map((_, i) => node(`盘${i + 1}`, { y: i * HIGH, opacity: 0, width: 150, height: 120 }, node('样子', {}, sprite(plate)))),
    ),
    胡椒: prop(icon('salt'), { x: 300, y: -520, width: 92 }),
    手里的盘子: area({ x: 900, y: 0, width: 70, height: 60 }),
  },
  start: [say('小美', '过年了，给大家露一手！', 'happy')],
  touches: {
    小美: onTap(say('小美', '往我身上放，稳得很！', 'happy')),
    爸爸: onTap(say('爸爸', '我就看看，别带我！')),
    小狗: onTap(say('小狗', '汪？', 'surprised')),
    奶奶: onTap(say('奶奶', '我的盘子呢？')),
  },
  items: {
    手里的盘子: [
      ...names.flatMap(balances),
      dropped('麻手', {}, say('爸爸', '这只手麻了，端不稳！', 'scared')),
      dropped('小美', {}, say('小美', '会滑下去！放头上，放手上！')),
      dropped('爸爸', {}, say('爸爸', '会滑下去！放头上，放手上！', 'scared')),
      dropped('小狗', {}, say('小美', '狗背上滑，放它头上！')),
    ],
    胡椒: [
      tapped({ if: [WARNED] }, sound('pop'), lose()),
      tapped({ adds: [WARNED] }, sound('pop'), say('小美', '别动胡椒！鼻子痒！', 'scared')),
    ],
  },
  states: { win: names, other: [WARNED] },
  won: [
    say('小美', '成功！谁都别动！', 'happy'),
    show('奶奶'),
    play('奶奶', '走'),
    moveBy('奶奶', { x: -440 }, 1.2),
    play('奶奶', '待机'),
    say('奶奶', '我盛菜的盘子呢？啊…啊…', 'surprised'),
    say('奶奶', '阿嚏！', 'surprised'),
    sound('crash'),
    meanwhile(play('小美', '惊讶'), play('爸爸', '惊讶')),
    hide(...carried),
    popUp('碎片'),
    wait(0.7),
    say('奶奶', '碎碎平安！手抓更香！', 'happy'),
    meanwhile(play('小美', '大笑'), play('爸爸', '大笑')),
    wait(1),
  ],
  lost: [
    say('小美', '阿…阿嚏！', 'scared'),
    sound('crash'),
    hide(...carried, '盘子堆'),
    popUp('碎片'),
    play('小美', '哭'),
    say('爸爸', '你奶奶的嫁妆啊！', 'scared'),
    play('爸爸', '惊讶', 0.5),
  ],
  roads: {
    win: names.map((spot) => drag('盘子', `放${spot}`)),
    lose: [tap('胡椒'), tap('胡椒')],
  },
});
