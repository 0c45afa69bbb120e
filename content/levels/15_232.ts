/*
 * Defines level 232, where five holes in a wall must be covered with five pictures while a hammer
 * tempts the player to bring the wall down. The table `holes` feeds most of it: its keys name the
 * pictures, its values place the holes, and props, rules, win states and the winning road are
 * generated by walking over it. Each picture exists twice, as an item on the shelf and as a hidden
 * copy on the wall, and a drop trades one for the other.
 */
import { Level_15_232 } from '../../src/script/game/Game_15/Level_15_232';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { component } from '../kit';
import {
  area, drag, dropped, finish, hide, inAnyOrder, level15, lose, moveBy, moveTo, onTap, person, play, popUp, prop, put, say,
  shake, show, sound, used, wait, win, type Thing,
} from '../kit/level';

const WALL = { width: 690, height: 440 };
/**
 * Offsets from the middle of the wall, with y upwards. The key only lends a hole its position; it
 * does not reserve the hole for that picture.
 */
const holes = { 报纸: [-235, 95], 奖状: [-140, -85], 披萨: [-20, 110], 日历: [120, -90], 福字: [215, 90] } as const;
type Name = keyof typeof holes;
/**
 * Object.keys keeps the written order for non-numeric keys like these, and the level leans on it:
 * names[0] belongs to 洞1, to the first place on the shelf and to the first drag of the winning
 * road.
 */
const names = Object.keys(holes) as Name[];

/**
 * Turns an offset from the middle into picture coordinates, which start at the top left with y
 * downwards: (-235, 95) becomes 345 - 235 = 110 and 220 - 95 = 125.
 */
const hole = ([x, y]: readonly [number, number]) => {
  const [left, top] = [WALL.width / 2 + x, WALL.height / 2 - y];
  return [
    path(`M${left - 50} ${top}l20 -34l34 6l22 -22l16 34l26 10l-20 26l6 30l-40 -6l-26 16l-10 -30z`, '#3b2f4a'),
    line(`M${left + 50} ${top + 20}l34 16l-8 24M${left - 44} ${top - 10}l-30 -18l4 -22`, '#8a7a6a', 5),
  ];
};
const wall = draw(WALL.width, WALL.height, box(0, 0, WALL.width, WALL.height, 0, '#f0dcb8'), [70, 210, 350, 490, 630].map((x) => box(x - 10, 0, 20, WALL.height, 0, '#e8d0a4')), names.map((name) => hole(holes[name])));
/**
 * Each stone is 84 to 100 wide at a step of 76, so neighbours overlap and leave no gaps. The (i %
 * 4) * 18 that lifts the left side is added again on the right, so every stone comes back down to
 * the base line; the tallest, such as i = 3, rise 104 of the 130 units.
 */
const rubble = draw(690, 130, [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path(`M${i * 76} 130l${18 + (i % 3) * 8} ${-50 - (i % 4) * 18}l46 12l20 ${40 + (i % 4) * 18}z`, i % 2 ? '#e8d0a4' : '#d9bd8c')));

const framed = (picture: Picture, ground: string, edge: string) => draw(150, 150, box(0, 4, 150, 146, 10, '#3b2f4a44'), box(0, 0, 150, 146, 10, edge), box(9, 9, 132, 128, 6, ground), place(picture, 25, 22, { width: 100 }));
const pictures: Readonly<Record<Name, Picture>> = {
  报纸: framed(icon('newspaper'), '#f3eee8', '#c9c2b8'),
  奖状: framed(icon('1st-place-medal'), '#fff3b8', '#d9303e'),
  披萨: icon('pizza', { size: 150 }),
  日历: framed(icon('calendar'), '#ffffff', '#5d9df0'),
  福字: framed(icon('red-envelope'), '#f8554b', '#ffc83d'),
};
/**
 * `called` makes the key and `make` the value. Object.fromEntries loses the exact keys, so the
 * cast puts them back; two names mapped to one key would silently leave only the last.
 */
const each = <K extends string, R>(called: (name: Name) => K, make: (name: Name, i: number) => R) =>
  Object.fromEntries(names.map((name, i) => [called(name), make(name, i)])) as Record<K, R>;
/**
 * Needs as many entries as `holes`: a sixth would make `placeOf` look up a name that does not
 * exist and throw.
 */
const spots = ['1', '2', '3', '4', '5'] as const;
/** The holes, one after another. */
const holeAt = <const S extends string>(nth: S) => `洞${nth}` as const;
/**
 * `nth` counts from 0 while the hole names count from 1, so 洞1 lies at placeOf(0). The 230 is the
 * wall's own y: (-235, 95) becomes (-235, 325) on the stage. If the wall moves, this number must
 * follow.
 */
const placeOf = (nth: number) => ({ x: holes[names[nth]!][0], y: 230 + holes[names[nth]!][1] });

const onWall = <const N extends Name>(name: N) => `${name}墙` as const;

const says: Readonly<Record<Name, string>> = {
  报纸: '十年前的报，复古风！',
  奖状: '儿子的奖状，有文化！',
  披萨: '隔夜披萨，粘得牢！',
  日历: '日子都挡住了！',
  福字: '福到！洞没了！',
};

/**
 * Every picture gets a rule for every hole, 25 in all. The pasted copy starts at the hole of its
 * own index, so `put` has to move it to the hole actually hit before `show`. Hiding the item
 * together with the hole's area keeps one picture to one hole, so five fill five. The hammer needs
 * two drops: the first swaps 锤子 for 大锤 at the same spot, the second loses. In `won` the sea is
 * shown before the wall is hidden, so it is already there when the wall goes.
 */
export default level15(232, {
  name: '房东要卖房',
  title: '买家要来看房，把墙上的洞糊住',
  hint: '报纸、奖状、披萨、日历、红包，全往墙上糊！锤子千万别碰墙。',
  answer: ['什么糊哪个洞都行；', '锤子一碰，墙就塌'],
  room: room('bedroom', { furnished: false, wall: '#f0dcb8' }),
  music: ['偏悬疑bgm', 'sneaky', 0.5],
  script: component(Level_15_232),
  tile: { 买家: [170, -170] },
  things: {
    海景: prop(room('beach', { width: WALL.width, height: WALL.height + 200 }), { y: 230, width: WALL.width, height: WALL.height, hidden: true }),
    墙: prop(wall, { y: 230 }),
    ...(Object.fromEntries(spots.map((nth, i) => [holeAt(nth), area({ ...placeOf(i), width: 80, height: 80, topic: true })])) as Record<`洞${(typeof spots)[number]}`, Thing>),
    ...each(onWall, (name, i) => prop(pictures[name], { ...placeOf(i), width: 170, hidden: true, topic: true })),
    碎墙: prop(rubble, { y: 60, hidden: true }),
    失败: prop(icon('collision'), { y: 230, width: 420, hidden: true }),
    房东: person('auntie', { x: -230, y: -170, size: 1.1 }),
    买家: person({ look: 'richMan', hat: 'top' }, { x: 560, y: -170, size: 1.1 }),
    ...each((name) => name, (name, i) => prop(pictures[name], { x: -310 + i * 124, y: -520, width: 104 })),
    锤子: prop(icon('hammer'), { x: 310, y: -520, width: 104 }),
    大锤: prop(icon('hammer-and-pick'), { x: 310, y: -520, width: 116, hidden: true }),
  },
  start: [sound('wind'), say('房东', '五个洞！买家马上就到！', 'scared')],
  touches: {
    房东: onTap(say('房东', '啥都行，糊上就是好墙！', 'sly')),
    墙: onTap(sound('wind'), shake('墙', 0.3, 1), say('房东', '轻点！这墙怕痒！', 'scared')),
  },
  items: {
    ...each(
      (name) => name,
      (name) => [
        ...spots.flatMap((nth, i) =>
          inAnyOrder(
            names,
            dropped(
              holeAt(nth),
              { adds: [name] },
              hide(name, holeAt(nth)),
              sound('slap'),
              put(onWall(name), placeOf(i)),
              show(onWall(name)),
              finish('糊墙', name),
              say('房东', says[name], 'happy'),
            ),
            win(),
          ),
        ),
        dropped('墙', {}, say('房东', '糊洞上！哪儿漏风糊哪儿！')),
        dropped('房东', {}, say('房东', '糊墙！别糊我脸上！', 'surprised')),
      ],
    ),
    锤子: dropped('墙', {}, hide('锤子'), sound('knock'), shake('墙', 0.5, 2), popUp('大锤'), say('房东', '别敲！要塌的！', 'scared')),
    大锤: dropped('墙', {}, finish('lastNode', '大锤'), used('大锤'), sound('crash'), popUp('失败'), lose()),
  },
  states: { win: names },
  won: [
    sound('bell'),
    moveTo('买家', { x: 210, y: -170 }, 0.6),
    say('买家', '墙挺花哨。结实吗？', 'surprised'),
    finish('kuaimen'),
    sound('knock'),
    wait(0.4),
    sound('crash'),
    show('海景'),
    moveBy('墙', { y: -60 }, 0.2),
    hide('墙'),
    show('碎墙'),
    play('房东', '惊讶'),
    play('买家', '惊讶', 1),
    say('买家', '哇！海景房！我买了！', 'happy'),
    play('房东', '得意'),
    say('房东', '海景…得加五十万！', 'sly'),
    wait(0.4),
  ],
  lost: [play('房东', '哭'), say('房东', '这么大的洞，只能当凉亭卖…', 'sad'), wait(0.4)],
  revived: [play('房东', '待机'), say('房东', '墙砌回来了，快糊！')],
  roads: {
    win: names.map((name, i) => drag(name, holeAt(spots[i]!))),
    lose: [drag('锤子', '墙'), drag('大锤', '墙')],
  },
});
