/*
 * Sets up an office at night where each tap on a bell calls up one more ghost, until eight stand
 * in the room. A single index ties everything together: row i of the ghost table becomes the
 * thing, the state and the script signal numbered i + 1. The bell's rules read these states to
 * find who comes next, while the eyes on the desk have rules of their own that warn once and then
 * lose the level. The component gets the woman's skeleton, and the scene reports progress to it
 * through named signals.
 */
import { Skeleton } from '#engine';
import { Level_15_283 } from '../../src/script/game/Game_15/Level_15_283';
import type { FigureRecord } from '../art/figure';
import { skins } from '../art/figure/looks';
import { desk } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { madeFace } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  byName, finish, freely, hide, level15, lose, meanwhile, moveTo, onTap, pause, person, play, popUp, prop, put, say, shake, show, sound,
  tap, tapped, thing, wait, WARNED, type Thing,
} from '../kit/level';

/** Who answers the bell, and where each of them floats. */
const ghosts: readonly (readonly [FigureRecord, x: number, y: number])[] = [
  [{ look: 'ghost' }, -255, -60],
  [{ look: 'jiangshi' }, 250, -70],
  [{ look: 'zombie' }, -90, 30],
  [{ look: 'ghost', hair: 'bob', age: 'child' }, 95, 40],
  [{ look: 'devil' }, -280, -300],
  [{ look: 'ghost', hair: 'perm', build: 'plump' }, 285, -310],
  [{ look: 'witch' }, -185, 200],
  [{ look: 'ghost', nth: 2, hair: 'bald', beard: 'long' }, 190, 210],
];
/**
 * Must have as many entries as the ghost table has rows. The things are built from the table and
 * then cast to a full record, so the compiler won't notice a missing row.
 */
const numbers = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/**
 * The union 1 to 8. It makes a tap line compulsory for each ghost, while greetings may be left
 * out, as for ghost 2.
 */
type Nth = (typeof numbers)[number];
/**
 * The literal names are kept in the type, so a misspelt ghost in a step can be caught at compile
 * time.
 */
const all = numbers.map((n) => `鬼${n}` as const);

/** Some have something to say; it takes them through her fright. */
const greets: Partial<Record<Nth, string>> = { 1: '谁…叫…我…', 3: '表格我会，夜宵管脑花吗？', 5: '打字按小时收魂吗？', 7: '老身只会五笔。' };

/** When they are tapped. */
const chats: Readonly<Record<Nth, string>> = {
  1: '我…只会…飘…',
  2: '胳膊弯不了，咋打字？',
  3: '别碰，一碰就掉！',
  4: '姐姐，作业也帮写吗？',
  5: '先签合同，再干活。',
  6: '我生前也加班…',
  7: '扫帚停几楼？',
  8: '我那会，用毛笔。',
};
/**
 * Names and numbers are walked by the same index: i = 2 pairs 鬼3 with chats[3].
 */
const ghostsAnswer = byName(all, (_, i) => freely(onTap(say(all[i]!, chats[numbers[i]!]))));

/**
 * The bell's rules are listed from 8 down to 1 because rule 1 has no condition and would otherwise
 * win each time. With 来1 and 来2 reached, rules 8 to 4 fail, rule 3 holds, adds 来3 and sends 第几个_3.
 * The eyes work alike: the rule needing WARNED stands first, so the first tap falls through to the
 * warning and the second loses. The ghosts all hang inside 群鬼, which lets one move carry them off
 * together at the end. Reviving puts boss and guard back at x 580 and -580, since losing moved
 * both.
 */
export default level15(283, {
  name: '加班叫鬼',
  title: '叫来八个鬼，帮小美写方案',
  hint: '小美一坏笑，桌上就有铃铛：快点铃铛叫鬼！铃铛不见了，就有人盯着，别乱点！',
  answer: ['人手不够，鬼来凑。', '铃铛没了，就有人盯着！'],
  room: room('office', { time: 'night' }),
  music: ['恐怖背景音乐_01', 'sneaky', 1],
  data: { downTimeNum: 90 },
  states: { other: [...numbers.map((n) => `来${n}` as const), WARNED] },
  script: component(Level_15_283, { nvzhu: ref('女主', Skeleton) }),
  things: {
    群鬼: thing({}),
    ...(Object.fromEntries(
      ghosts.map(([who, x, y], i) => [`鬼${i + 1}`, person(who, { inside: '群鬼', x, y: y - 60, anchorY: 0, size: 0.62, hidden: true })]),
    ) as Record<`鬼${Nth}`, Thing>),
    女主: person(
      {
        look: 'secretary',
        glasses: null,
        slots: { '开心、': { on: 'head', pictures: { 奸笑: madeFace('sly', skins.fair), 害怕: madeFace('scared', skins.fair) }, shown: false, under: 'hair' } },
      },
      { x: 0, y: -500, anchorY: 0, size: 1.05 },
    ),
    保安: person('policeman', { x: -580, y: -480, anchorY: 0 }),
    老板: person('boss', { x: 580, y: -480, anchorY: 0 }),
    桌子: prop(desk({ width: 600, height: 230 }), { y: -500 }),
    电脑: prop(icon('laptop'), { x: -20, y: -350, width: 150 }),
    文件山: prop(icon('books'), { x: -205, y: -330, width: 150 }),
    // The bell covers them, while it is there.
    巡楼: prop(icon('eyes'), { x: 190, y: -345, width: 84, hidden: true }),
    点击出现诡魂: prop(icon('bellhop-bell'), { x: 190, y: -345, width: 150, hidden: true }),
  },
  start: [say('女主', '方案明早要，叫鬼来帮忙！', 'sad'), finish('playGame'), wait(0.1), show('巡楼')],
  touches: {
    女主: freely(onTap(say('女主', '没人盯着，才敢按铃！'))),
    ...ghostsAnswer,
    电脑: onTap(shake('电脑', 0.3, 6), sound('typing')),
    文件山: onTap(shake('文件山', 0.4, 6), sound('thud', 0.5)),
  },
  items: {
    巡楼: [
      tapped({ if: [WARNED] }, hide('巡楼'), play('保安', '跑'), moveTo('保安', { x: -240, y: -480 }, 0.5), play('保安', '待机'), say('保安', '谁在按铃？！', 'angry'), lose()),
      tapped({ adds: [WARNED] }, shake('巡楼', 0.3, 8), meanwhile(say('女主', '嘘！有人盯着！', 'scared'))),
    ],
    // The first rule that holds counts: the last ghost asks for the one before him.
    点击出现诡魂: [...numbers].reverse().map((n) =>
      tapped({ if: n === 1 ? [] : [`来${(n - 1) as Nth}`], adds: [`来${n}`] }, sound('bell'), popUp(`鬼${n}`, 0.3), greets[n] ? say(`鬼${n}`, greets[n]) : [], finish(`第几个_${n}`)),
    ),
  },
  won: [
    say('女主', '八个齐了！快写方案！', 'happy'),
    say('鬼2', '几点下班？', 'calm'),
    say('女主', '没有下班。', 'sly'),
    sound('gasp'),
    meanwhile(all.map((each) => play(each, '惊讶'))),
    finish('停止'),
    say('鬼5', '地府都双休！快跑！', 'scared'),
    sound('whoosh'),
    moveTo('群鬼', { x: 0, y: 1100 }, 0.8),
    play('女主', '哭', 1),
  ],
  lost: [
    play('老板', '走'),
    moveTo('老板', { x: 240, y: -480 }, 0.8),
    play('老板', '待机'),
    say('老板', '都几点了，方案呢？', 'angry'),
    say('女主', '鬼…鬼还没写完。', 'scared'),
  ],
  revived: [put('老板', { x: 580, y: -480 }), put('保安', { x: -580, y: -480 }), show('巡楼')],
  // She looks frightened from the tenth second to the twelfth at any rate.
  roads: { win: numbers.map(() => tap('点击出现诡魂')), lose: [pause(10.5), tap('巡楼', 2)] },
});
