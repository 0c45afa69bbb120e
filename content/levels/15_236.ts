/*
 * Describes a feeding level: ten bottles are shared by two hatchlings who need six each, so two
 * more must be earned. A bottle dropped on a twin moves its count on by one state, and the evolve
 * buttons read those counts to choose between evolving and a warning. The first evolution brings
 * up 上班, and touching that adds 挣奶 and two new bottles. Twelve bottles then meet twelve places, so
 * one bottle beyond six for either twin puts the win out of reach.
 */
import type { VoiceName } from '../../src/engine/audio/recipes';
import { complaints, Level_15_236 } from '../../src/script/game/Game_15/Level_15_236';
import { moneyDui_196 } from '../../src/script/game/widgets/moneyDui_196';
import { icon } from '../art/icons';
import { button as key } from '../art/panels';
import { eggCap } from '../art/props';
import { room } from '../art/rooms';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, bubble, caption, drag, dropped, finish, handOver, hide, level15, meanwhile, moveBy, onTap, onTouch, person, play, popUp, prop, reach,
  say, show, sound, tap, tapped, tell, thing, wait, write,
} from '../kit/level';

const green = '#a5dd8a';
/**
 * Each colour is used for the hatchling and again for the worker, which marks them as the same
 * twin.
 */
const pink = '#f7b0d0';
const bottle = icon('baby-bottle');
/**
 * Rows of five, numbered from 1. For i = 7 the name ends in 8, x is 2 × 88 - 176 = 0 and y is 42 -
 * 96 = -54. At 110 wide and 88 apart, neighbours overlap by 22.
 */
const bottles = (count: number, name: string) =>
  Array.from({ length: count }, (_, i) => node(`${name}${i + 1}`, { x: (i % 5) * 88 - 176, y: 42 - Math.floor(i / 5) * 96, width: 110, height: 110 }, sprite(bottle)));

/**
 * The eggshell hangs on a bone of its own, which in turn sits on the head. Spreading false adds no
 * slot, so only the girl gets the flower.
 */
const hatchling = (skin: `#${string}`, x: number, isGirl: boolean) =>
  person(
    {
      look: 'baby',
      skin,
      hair: 'bald',
      hat: null,
      voice: isGirl ? 'girl' : 'boy',
      bones: { 头顶蛋壳: { on: 'head' } },
      slots: { 蛋壳: { on: '头顶蛋壳', picture: eggCap, y: 158, width: 176 }, ...(isGirl && { 花: { on: 'head', picture: 'cherry-blossom', x: 60, y: 130, width: 50 } }) },
    },
    { x, y: 20, size: 1.6 },
  );
/**
 * The worker lives inside a hidden area and is seen only once that area is shown. The winning
 * scene moves the area, and the worker goes with it.
 */
const worker = (skin: `#${string}`, inside: string, isGirl: boolean) =>
  person(
    {
      look: isGirl ? 'secretary' : 'clerk',
      skin,
      holds: 'briefcase',
      animations: { chenggong: 'proud', shibai: 'dizzy', shou: 'shiver' },
    },
    { inside, size: 1.2, also: ['chenggong', 'shibai', 'shou'] },
  );
/** How many bottles somebody has had. */
const drunk = (x: number) => thing({ x, y: -200, color: 0xffffff }, label('0/6', { size: 42, outline: { color: 0x3f3357, width: 8 } }));
const evolve = (x: number) => prop(key({ width: 260, height: 100, colour: '#ff9d4d' }), { x, y: -285, hidden: true }, node('字', { y: 7, color: 0xffffff }, label('究极进化', { size: 42 })));

/**
 * Turns the complaints of one twin into speech clips. The kind hungry gets a fixed key such as
 * 男丧尸低语; the others are keyed by twin, a full-width colon and the text itself, so rewording a
 * complaint changes its key too.
 */
const complains = (twin: keyof typeof complaints, voice: VoiceName) =>
  Object.fromEntries(
    Object.entries(complaints[twin]).map(([kind, text]) => [
      kind === 'hungry' ? `${twin}丧尸低语` : `${twin}：${text}`,
      { kind: 'speech', text, voice, mood: 'sad' } as const,
    ]),
  );

/** The tenth bottle may be followed by two more. */
const counts = Array.from({ length: 12 }, (_, i) => i + 1);
const twins = { 男: ['yindan', '女', 'huangdan'], 女: ['huangdan', '男', 'yindan'] } as const;

/** Who is still hungry warns once. */
const grows = <const T extends '男' | '女'>(twin: T) => {
  const [egg] = twins[twin];
  // Shared by the cases that really evolve. The button goes first, so it cannot be tapped again
  // while the change runs.
  const change = [hide(`究极进化${twin}`, `${twin}瓶数`, egg), sound('magic'), handOver(finish(`究极进化${twin}`))];
  // The first fitting case is taken, and the last asks for nothing, so the order matters. Cases
  // with 进化1 and 挣奶 come first; otherwise a plain case would fit and bring up 上班 again. 催 is one
  // mark for both twins and stays after a forced evolution: on the losing road 究极进化男 needs two
  // taps, a warning and the change, and then 究极进化女 changes at once.
  return [
    ...counts.slice(5).map((n) => tapped({ if: ['进化1', '挣奶', `${twin}${n}` as const], removes: ['催'] }, change)),
    tapped({ if: ['进化1', '挣奶', '催'] }, change),
    tapped({ if: ['进化1', '催'] }, change, popUp('上班')),
    tapped({ if: ['进化1'], adds: ['催'] }, say(egg, '等等！我还没喝饱！', 'scared')),
    ...counts.slice(5).map((n) => tapped({ if: [`${twin}${n}` as const], removes: ['催'] }, change, popUp('上班'))),
    tapped({ if: ['催'] }, change, popUp('上班')),
    tapped({ adds: ['催'] }, say(egg, '等等！我还没喝饱！', 'scared')),
  ];
};
/** Who is full refuses once: a bottle too many can't be won back. */
const refuses = <const T extends '男' | '女'>(twin: T) =>
  dropped(twins[twin][0], { if: [`${twin}6`], unless: [`撑${twin}`], adds: [`撑${twin}`] }, say(twins[twin][0], '饱了！再喝要撑坏了！', 'scared'));
const drinks = <const T extends '男' | '女'>(twin: T) =>
  counts.toReversed().map((n) => {
    const [egg] = twins[twin];
    // Removing the old count keeps one count per twin: with 男3 set, the rule for n = 4 swaps it
    // for 男4 and writes 4/6. The first bottle has no condition, so the list runs from 12 down to 1
    // and that rule comes last, where it cannot hide the others.
    const before = n > 1 ? [`${twin}${n - 1}` as const] : [];
    return dropped(
      egg,
      { if: before, removes: before, adds: [`${twin}${n}`] },
      finish('DelMoney'),
      sound('bubbles'),
      play(egg, '开心', 0.4),
      play(egg, '待机'),
      write(`${twin}瓶数`, `${n}/6`),
      finish(`${twin}喝奶`),
      finish('按钮显示'),
      n === 6 ? say(egg, '六瓶！一滴也装不下了！', 'happy') : [],
    );
  });

/**
 * In 手里的奶 the refusals stand before the drinking rules, so a seventh bottle is first turned down
 * without being spent, and only a second try counts as 男7. Touching 上班 hides it at once, so the
 * wage of two bottles is paid a single time.
 */
export default level15(236, {
  name: '小怪兽喝奶',
  title: '十瓶奶，养大两只小怪兽',
  hint: '喝满六瓶蛋壳才掉！先喂饱一个，让它进化去上班，挣来两瓶奶，再喂饱另一个。',
  answer: ['喝饱一个，先去上班，', '挣了奶，再养另一个！'],
  room: room('cave'),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_236),
  sounds: { ...complains('男', 'boy'), ...complains('女', 'girl') },
  things: {
    yindan: hatchling(green, -190, false),
    huangdan: hatchling(pink, 190, true),
    男瓶数: drunk(-190),
    女瓶数: drunk(190),
    男进化: area({ x: -190, y: 30, width: 200, height: 400, hidden: true }),
    nan: worker(green, '男进化', false),
    女进化: area({ x: 190, y: 30, width: 200, height: 400, hidden: true }),
    nv: worker(pink, '女进化', true),
    究极进化男: evolve(-190),
    究极进化女: evolve(190),
    上班: prop(icon('briefcase'), { x: 0, y: 330, width: 180, hidden: true }, caption('去上班', -100, 42, 0x5a3a2c)),
    空瓶: area({ width: 10, height: 10, hidden: true }),
    手里的奶: area({ x: 0, y: -470, width: 90, height: 90 }),
    moneyArrNode1: thing({ x: 0, y: -490, width: 460, height: 210 }, component(moneyDui_196, { selectMoeny: ref('手里的奶'), cunMoney: ref('空瓶') }), bottles(10, '奶')),
    打工奶瓶: thing({ x: 0, y: -490, width: 460, height: 210, hidden: true }, bottles(2, '新奶')),
    男SayNode: bubble('nan'),
    女SayNode: bubble('nv'),
  },
  start: [say('yindan', '奶！我要六瓶！', 'happy'), say('huangdan', '我也要六瓶！', 'happy')],
  touches: {
    yindan: onTap(say('yindan', '喝满六瓶，才能进化！')),
    huangdan: onTap(say('huangdan', '蛋壳掉了才算饱！')),
    nan: onTap(say('nan', '长大了，就得打工。', 'sad')),
    nv: onTap(say('nv', '长大了，就得打工。', 'sad')),
    上班: onTouch(reach('挣奶'), hide('上班'), sound('typing'), wait(0.3), sound('coin'), show('打工奶瓶'), finish('打工奶瓶'), tell('上了一天班，挣回两瓶奶！')),
  },
  items: {
    手里的奶: [refuses('男'), refuses('女'), ...drinks('男'), ...drinks('女')],
    究极进化男: grows('男'),
    究极进化女: grows('女'),
  },
  /** Both complain before it is over. */
  lists: { overGameAni: [hide('上班'), finish('失败结局说话')] },
  states: {
    win: ['完美男', '完美女', '进化1', '男进化', '女进化', '挣奶', '男6', '女6'],
    other: ['催', '撑男', '撑女', '进化3', '进化顺序错误', ...counts.flatMap((n) => [`男${n}`, `女${n}`] as const)],
  },
  won: [
    play('nan', '欢呼'),
    play('nv', '欢呼'),
    say('nan', '完全体！我们是——', 'happy'),
    sound('alarm'),
    play('nan', '惊讶'),
    play('nv', '惊讶'),
    say('nv', '打工人！要迟到了！', 'scared'),
    play('nan', '跑'),
    play('nv', '跑'),
    meanwhile(moveBy('男进化', { x: 900 }, 2), moveBy('女进化', { x: 900 }, 2)),
    tell('究极进化的终点，是早高峰。'),
  ],
  lost: [play('nan', '哭'), play('nv', '哭'), say('nv', '没喝饱就长大，全白长了！', 'sad')],
  roads: {
    win: [
      ...Array.from({ length: 6 }, () => drag('moneyArrNode1', 'yindan')),
      ...Array.from({ length: 4 }, () => drag('moneyArrNode1', 'huangdan')),
      tap('究极进化男'),
      tap('上班'),
      drag('moneyArrNode1', 'huangdan'),
      drag('moneyArrNode1', 'huangdan'),
      tap('究极进化女'),
    ],
    lose: [
      ...Array.from({ length: 5 }, () => drag('moneyArrNode1', 'yindan')),
      ...Array.from({ length: 5 }, () => drag('moneyArrNode1', 'huangdan')),
      tap('究极进化男', 2),
      tap('究极进化女'),
    ],
  },
});
