/*
 * Builds a deduction level in which the player sends away the people a clue rules out, until one
 * suspect is left. The clue table drives nearly everything: the name types, the tap rules and both
 * roads are derived from it. Progress is kept in states: one per clue reached and one per person
 * gone. When the third person of a clue leaves, the next clue is written on the notice, and after
 * the third clue the level is won. Letting the thief go takes two taps, the first of which only
 * warns.
 */
import { Level_15_262 } from '../../src/script/game/Game_15/Level_15_262';
import type { FigureRecord } from '../art/figure';
import { draw } from '../art/picture';
import { sheet, throne } from '../art/props';
import { room } from '../art/rooms';
import { disc, line, path } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  finish, goOn, level15, lose, meanwhile, onTap, person, play, popUp, prop, reach, say, shake, show, sound, tap, tapped, thing, wait,
  win, words, write, WARNED, type Thing,
} from '../kit/level';

/** What is known of the thief; who differs from it may go. */
const clues = [
  { text: '小偷没有胡子', clears: ['将军', '丞相', '太医'] },
  { text: '小偷不是女的', clears: ['皇后', '贵妃', '宫女'] },
  { text: '小偷戴着帽子', clears: ['和尚', '书生', '花匠'] },
] as const;
/**
 * Taken from the clue table, so a name added there must also get a figure and a goodbye before
 * this compiles.
 */
type Cleared = (typeof clues)[number]['clears'][number];
/**
 * The thief is the one name that no clue clears.
 */
type Name = Cleared | '太监';

/**
 * Key order matters: it decides each person's place in the rows and which entry of the scales they
 * get.
 */
const court: Readonly<Record<Name, FigureRecord>> = {
  将军: { look: 'general', beard: 'full' },
  皇后: { look: 'empress' },
  和尚: { look: 'monk', beard: null },
  丞相: { look: 'official', beard: 'long' },
  贵妃: { look: 'consort' },
  书生: { look: 'scholar', hat: null, hair: 'topknot', beard: null },
  太监: { look: 'eunuch', beard: null },
  宫女: { look: 'maid' },
  太医: { look: 'official', beard: 'long', colour: '#5d9a88', hairColour: 'grey' },
  花匠: { look: 'peasant', hat: null, hair: 'topknot', beard: null },
};
/**
 * Object.keys gives plain strings, hence the cast; the order is that of the court above.
 */
const names = Object.keys(court) as Name[];
/**
 * One fruit with nine bumps in a three by three grid: lychee(42, 80) puts them at x 26, 42, 58 and
 * y 66, 82, 98.
 */
const lychee = (x: number, y: number) => [disc(x, y, 32, '#c9304a'), [-16, 0, 16].flatMap((dx) => [-14, 2, 18].map((dy) => disc(x + dx, y + dy, 5, '#e8607a')))];
/**
 * Stalk and leaf come first so that the fruits lie over them. With radius 32 the two fruits meet
 * at x 74.
 */
const lychees = draw(150, 120, line('M46 60Q70 10 104 62', '#7c5a3a', 6), path('M72 30Q100 -4 132 14Q110 44 72 30z', '#5dab4f'), lychee(42, 80), lychee(106, 82));

/** As the script puts them after a revive. */
const scales = [0.721, 0.724, 0.727, 0.724, 0.722, 0.749, 0.753, 0.74, 0.747, 0.747];
/**
 * Two things for each name: the plain name is the spot that is tapped, and the one ending in 身 is
 * the body inside it, which speaks and acts.
 */
const figures = Object.fromEntries(
  names.flatMap((name, i) => {
    // Five to a row: 太监 is number 6 counted from zero, so he stands in the front row at x -146, y
    // -360.
    const isBehind = i < 5;
    return [
      [name, thing({ x: -292 + (i % 5) * 146, y: isBehind ? -60 : -360, width: 140, height: 290 })],
      [`${name}身`, person(court[name], { inside: name, scale: scales[i]!, size: 0.98 })],
    ];
  }),
) as Record<Name | `${Name}身`, Thing>;

/**
 * The thief has no line here, as his parting words belong to the losing rule.
 */
const goodbyes: Record<Cleared, string> = {
  将军: '末将只吃肉！',
  丞相: '老臣告退！',
  太医: '荔枝上火，不吃！',
  皇后: '本宫自己有！',
  贵妃: '哼，谁稀罕！',
  宫女: '奴婢告退～',
  和尚: '阿弥陀佛！',
  书生: '有辱斯文！',
  花匠: '我只种，不吃！',
};

/**
 * Shared by everyone, the thief included, for a tap that no present clue justifies.
 */
const suspected = say('huangshang', '他还有嫌疑，先别放！', 'angry');

/** He goes; after the last one of a clue the next clue is told. */
function rulesOf(name: Cleared) {
  // Can't be -1, since each Cleared name comes from this table. The cast lets includes take a name
  // from another clue's list.
  const nth = clues.findIndex(({ clears }) => (clears as readonly string[]).includes(name));
  // The two who must already be gone for this one to be the last: for 太医 they are 将军 and 丞相.
  const others = clues[nth]!.clears.filter((other) => other !== name) as Cleared[];
  // The body speaks, but the finished step bears the plain name, such as Zou_太医.
  const going = [say(`${name}身` as `${Cleared}身`, goodbyes[name], 'happy'), finish(`Zou_${name}`), sound('steps')];
  // States count from 1 and the table from 0, so 皇后 at index 1 needs 线索2.
  const now = `线索${nth + 1}` as `线索${1 | 2 | 3}`;
  // Undefined for the last clue, which is what turns the ending below into a win.
  const next = clues[nth + 1];
  // With nth 0 this reaches 线索2 and writes its text on the notice; with nth 2 there is no next
  // clue, so it waits and wins.
  const then = next ? [wait(0.3), reach(`线索${nth + 2}` as `线索${2 | 3}`), sound('bell'), write('线索字', next.text), meanwhile(shake('告示', 0.4, 5))] : [wait(0.7), win()];
  return [
    // He is on his way.
    tapped({ if: [name] }),
    tapped({ if: [now, ...others], adds: [name] }, going, then),
    tapped({ if: [now], adds: [name] }, goOn(), going),
    tapped({}, suspected),
  ];
}

/**
 * The script gets its people in the order of names. For 太监 the warned rule stands before the
 * warning one: at 线索3 the first tap adds WARNED and the second loses, while before that clue he
 * gets the same answer as any other suspect. The losing road therefore clears two clues, six taps,
 * and then taps him twice.
 */
export default level15(262, {
  name: '谁偷了荔枝',
  title: '皇上的荔枝没了，找出小偷',
  hint: '看告示上的线索，不符合的人就是清白的，点他放行。最后剩下的，就是小偷！',
  answer: ['一条线索，放走一批人。', '最后剩下的，跑不了！'],
  room: room('palace', { furnished: false }),
  music: 'elegant',
  script: component(Level_15_262, { RenWuNode: names.map((name) => ref(name)) }),
  things: {
    龙椅: prop(throne({ width: 260 }), { x: 160, y: 265 }),
    huangshang: person({ look: 'emperor', animations: { daiji: 'idle' } }, { x: 160, y: 265, size: 0.85, plays: 'daiji', also: ['daiji'] }),
    告示: prop(sheet({ width: 330, height: 230, lined: false }), { x: -180, y: 350 }, node('题', { y: 62, color: 0xb0303c }, label('线索', { size: 46 }))),
    线索字: words('小偷没有胡子', { x: -180, y: 320, size: 42, color: 0x3b2f4a }),
    ...figures,
    荔枝壳: prop(lychees, { x: 235, y: 130, width: 130, hidden: true }),
  },
  start: [reach('线索1'), say('huangshang', '谁清白，点他放行！'), goOn(), say('huangshang', '剩下那个，就是偷荔枝的！', 'angry')],
  touches: {
    huangshang: onTap(say('huangshang', '查不出来，谁也别下班！', 'angry')),
    告示: onTap(shake('告示', 0.4, 5), say('huangshang', '对不上的，都放走！')),
  },
  items: {
    ...(Object.fromEntries(clues.flatMap(({ clears }) => clears.map((name) => [name, rulesOf(name)]))) as Record<Cleared, ReturnType<typeof rulesOf>>),
    // Only the last clue tells him from the others.
    太监: [
      tapped({ if: ['线索3', WARNED] }, say('太监身', '谢皇上！奴才溜了！', 'sly'), finish('Zou_太监'), lose()),
      tapped({ if: ['线索3'], adds: [WARNED] }, say('huangshang', '他每条都符合！真要放？', 'angry')),
      tapped({}, suspected),
    ],
  },
  states: { other: ['线索1', '线索2', '线索3', WARNED, ...(names.filter((name) => name !== '太监') as Cleared[])] },
  won: [
    say('huangshang', '小太监！果然是你！', 'angry'),
    play('太监身', '跪'),
    say('太监身', '皇上！是您梦游吃的！', 'scared'),
    sound('drop'),
    popUp('荔枝壳'),
    play('huangshang', '惊讶', 0.8),
    say('huangshang', '咳…退朝！都退朝！', 'scared'),
    play('太监身', '大笑', 0.8),
  ],
  lost: [play('huangshang', '哭'), say('huangshang', '小偷就这么走了？！', 'sad'), wait(0.4)],
  revived: [show('太监')],
  roads: {
    win: clues.flatMap(({ clears }) => clears.map((name) => tap(name))),
    lose: [...clues.slice(0, 2).flatMap(({ clears }) => clears.map((name) => tap(name))), tap('太监'), tap('太监')],
  },
});
