/*
 * Defines level 233, where sixteen cards are joined two by two into eight words. Cards, results
 * and the winning road are generated from the tables `parts`, `made` and `shelf`. A tap swaps the
 * plain card for its chosen twin and passes the id on through `finish`. The outcomes are kept as
 * lists: one adds to the score and checks for the win, the other sets off the explosion and puts
 * out one of five lamps, and the fifth lamp loses the level.
 */
import { ClipPlayer } from '#engine';
import { Level_15_233 } from '../../src/script/game/Game_15/Level_15_233';
import { icon, type IconName } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, faint, line, path } from '../art/shapes';
import { clip, component, label, node, ref, sprite } from '../kit';
import {
  area, caption, checkWin, countTo, finish, handOver, hide, letTouch, level15, lose, moveTo, onTap, person, play, popUp,
  prop, quake, say, shake, show, several, sound, step, tap, thing, wait, type Thing, type Touch,
} from '../kit/level';

/** Each thing with its character; the numbers are the script's. */
const parts = {
  1: ['fire', '火'],
  3: ['rooster', '鸡'],
  2: ['high-voltage', '电'],
  5: ['brain', '脑'],
  4: ['hot-face', '热'],
  6: ['dog-face', '狗'],
  9: ['snowflake', '雪'],
  10: ['boy', '人'],
  7: ['water-wave', '河'],
  11: ['horse-face', '马'],
  12: ['raised-hand', '手'],
  13: ['airplane', '机'],
  8: ['sun', '太阳'],
  17: ['cherry-blossom', '花'],
  14: ['cow-face', '牛'],
  15: ['baby-bottle', '奶'],
} as const satisfies Record<number, readonly [IconName, string]>;
/**
 * The keys of `parts` as strings, so a recipe or shelf entry with an unknown id does not compile.
 * A part left off the shelf is not caught that way.
 */
type Id = `${keyof typeof parts}`;
const pictureOf = (id: Id) => icon(parts[id][0]);

/** In the order of the script's recipes. */
const made = [
  ['desktop-computer', '电脑', ['2', '5']],
  ['hot-dog', '热狗', ['4', '6']],
  ['snowman', '雪人', ['9', '10']],
  ['hippopotamus', '河马', ['7', '11']],
  ['mobile-phone', '手机', ['12', '13']],
  ['turkey', '火鸡', ['1', '3']],
  ['sunflower', '太阳花', ['8', '17']],
  ['glass-of-milk', '牛奶', ['14', '15']],
] as const satisfies readonly (readonly [IconName, string, readonly [Id, Id]])[];

/** Mixed on the shelf, so that no pair lies side by side. */
const shelf: readonly Id[] = ['1', '6', '9', '13', '11', '2', '15', '8', '10', '14', '3', '4', '17', '12', '5', '7'];
/**
 * Four columns 180 apart and rows 140 apart. Index 5, the card '2', has column 1 and row 1 and
 * lands at (-90, -240); the last card, index 15, lands at (270, -520).
 */
const placeOf = (i: number) => ({ x: -270 + (i % 4) * 180, y: -100 - Math.floor(i / 4) * 140 });
/**
 * Called once for the plain cards and once for the chosen ones. Both calls use the same index and
 * so the same place, which lets a card seem to change colour when one is hidden and the other
 * shown.
 */
const each = <K extends string>(before: K, make: (id: Id, i: number) => Thing) =>
  Object.fromEntries(shelf.map((id, i) => [before + id, make(id, i)])) as Record<`${K}${Id}`, Thing>;

const card = (colour: string, edge: string) => draw(130, 130, box(0, 6, 130, 124, 20, '#3b2f4a55'), box(0, 0, 130, 124, 20, edge), box(6, 6, 118, 112, 16, colour));
const cards = { plain: card('#fffaf0', '#c9bfd3'), chosen: card('#ffe066', '#ff9d4d') };
const tile = (picture: Picture, text: string, chosen: boolean) => [
  sprite(chosen ? cards.chosen : cards.plain),
  node('图', { y: 22, width: 70, height: 70 }, sprite(picture)),
  node('字', { y: -33, color: 0x3b2f4a }, label(text, { size: 30 })),
];

/** One goes out with each pair that is no word. */
const lamps = ['1', '2', '3', '4', '5'] as const;
/**
 * The x of a lamp inside the 330 wide machine picture, from 89.5 to 239.5. The grey discs reuse
 * it: they subtract the middle, 165, and multiply by 0.91 because the machine is shown 300 wide.
 * Lamp 1 gives (89.5 - 165) * 0.91, about -68.7. A change to the machine's width must reach that
 * factor too.
 */
const lampAt = (n: string) => 52 + Number(n) * 37.5;
/**
 * The lamps are painted green here for good; one goes out when a grey disc of radius 14 is shown
 * over its 13. Their height, 185, is 35 below the middle, which scaled by 0.91 gives the discs' y
 * of -32.
 */
const machine = draw(
  330,
  300,
  path('M60 90H270L320 296H10z', '#8f9bb5'),
  path('M60 90H270L276 116H54z', '#c3ccdd'),
  disc(165, 60, 58, '#b7e6f5'),
  disc(146, 42, 16, '#ffffff'),
  box(70, 150, 190, 70, 16, '#3b2f4a'),
  lamps.map((n) => disc(lampAt(n), 185, 13, '#43c94b')),
  line('M40 262H290', '#5a6480', 10),
);
const bench = draw(750, 650, box(0, 0, 750, 650, 0, '#5d8f9a'), box(0, 0, 750, 26, 0, '#8fc4cc'), line('M0 30H750', '#477582', 6));
/**
 * Twelve wedges, each turned a further 30 degrees about the centre (350, 350), so they close the
 * circle evenly. The looping clip turns the picture from 0 to 360, where end and start look alike
 * and no jump shows.
 */
const rays = draw(700, 700, Array.from({ length: 12 }, (_, i) => `<g transform="rotate(${i * 30} 350 350)">${path('M350 350L310 0H390z', '#ffe06699')}</g>`));
/**
 * Drawn at a tenth of the 750 by 1250 at which it is shown; a single flat colour loses nothing by
 * the stretching. Its zIndex of 50 keeps it below the rays at 51 and the plate with the results at
 * 52.
 */
const shade = draw(75, 125, faint(0.7, box(0, 0, 75, 125, 0, '#1f1a33')));

/** Counts once, and says what comes of it. */
const misses = (n: (typeof lamps)[number]) => countTo(Number(n), '机器', `坏${n}`, n === '1' ? 1 : 0);

/**
 * Each result in `made` is also a thing under the same name, which `HeCheng` refers to, so those
 * names must stay unique. A wrong pair runs `misses` for all five lamps, but only the call for '1'
 * adds to the count: on the second failure it brings the count to 2, and the call for '2' answers
 * with 坏2. `revived` hides the five grey discs and takes the same number off the counter, so lamps
 * and count agree again. The losing road repeats 1 and 17, which no recipe pairs.
 */
export default level15(233, {
  name: '博士的合成机',
  title: '两样东西一组词，合成八样宝贝',
  hint: '把字连起来念！电加脑是电脑，热加狗是热狗，雪加人是雪人，河加马是河马…',
  answer: ['两个字连起来念，', '念得通，就造得出！'],
  room: room('clinic', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 180, sTitle: '宝贝：' },
  script: component(Level_15_233, { HeCheng: made.map(([, name]) => ref(name)) }),
  sounds: { 合成: { kind: 'tone', name: 'magic' } },
  things: {
    机器: prop(machine, { x: 150, y: 130, width: 300 }),
    博士: person({ look: 'scholar', hair: 'balding', hairColour: 'white', hat: null, glasses: 'round', wear: 'doctor', beard: null, voice: 'grandpa' }, { x: -170, y: 160, size: 1.05 }),
    ...several(lamps, '灭', (n) => prop(draw(28, 28, disc(14, 14, 14, '#8a8398')), { inside: '机器', x: (lampAt(n) - 165) * 0.91, y: -32, hidden: true })),
    爆炸: prop(icon('collision'), { x: 150, y: 180, width: 330, hidden: true }),
    皇后: person('empress', { x: 560, y: 160, size: 1.05 }),
    工作台: prop(bench, { y: -320 }),
    BaiFang: area({ width: 10, height: 10 }),
    ...each('WuPin_', (id, i) => thing({ ...placeOf(i), width: 130, height: 130 }, tile(pictureOf(id), parts[id][1], false))),
    ...each('选', (id, i) => thing({ inside: 'BaiFang', ...placeOf(i), width: 130, height: 130, hidden: true }, tile(pictureOf(id), parts[id][1], true))),
    滤镜: prop(shade, { width: 750, height: 1250, hidden: true, zIndex: 50 }),
    光效: prop(rays, { hidden: true, zIndex: 51 }, component(ClipPlayer, { clips: [clip('Xuan', { '': { angle: [[0, 0], [4, 360]] } }, { loop: true })] })),
    盘子: thing({ x: -8.485, y: -139.396, width: 300, height: 300, scale: 0, zIndex: 52 }),
    ...(Object.fromEntries(
      made.map(([picture, name]) => [
        name,
        prop(icon(picture), { inside: '盘子', width: 280, hidden: true }, caption(name, -190, 70, 0xb0303c)),
      ]),
    ) as Record<(typeof made)[number][1], Thing>),
  },
  start: [say('博士', '点两个字，出一样宝贝！', 'happy')],
  touches: {
    博士: onTap(say('博士', '连起来，念一念！')),
    机器: onTap(sound('bubbles'), shake('机器', 0.4, 5), say('博士', '空着呢！点两个字喂它！')),
    ...(Object.fromEntries(
      shelf.map((id) => [`WuPin_${id}`, onTap(sound('pop'), hide(`WuPin_${id}`), show(`选${id}`), letTouch(true), handOver(finish(`Props_${id}`)))]),
    ) as Record<`WuPin_${Id}`, Touch<`WuPin_${Id}`, never, never>>),
  },
  lists: {
    ZhengQueFanKui: [sound('right'), finish('addScore_1'), wait(0.1), letTouch(true), checkWin()],
    ShiBaiFanKui: [sound('crash'), popUp('爆炸', 0.15), shake('机器', 0.4, 10), hide('爆炸'), finish('reviveGame'), lamps.map(misses)],
    坏1: [show('灭1'), say('博士', '这词机器不认，炸我一脸！', 'scared')],
    坏2: [show('灭2'), say('博士', '连起来，念一念再点！')],
    坏3: [show('灭3'), say('博士', '又炸？灯灭了三盏！', 'sad')],
    坏4: [show('灭4'), say('博士', '再炸一次，就报废了！', 'scared')],
    坏5: [show('灭5'), lose()],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8'] },
  won: [
    play('博士', '欢呼'),
    say('博士', '最后一次，我自己来！', 'happy'),
    sound('steps'),
    moveTo('皇后', { x: 10, y: 160 }, 0.6),
    say('皇后', '博士，加上本宫的“后”？', 'surprised'),
    sound('magic'),
    quake(0.4, 2),
    play('博士', '惊讶'),
    say('博士', '博士…后？！', 'surprised'),
    play('博士', '哭'),
    say('博士', '又要写三年论文啊！', 'sad'),
    wait(0.4),
  ],
  lost: [play('博士', '难过'), say('博士', '灯全灭了，机器报废了！', 'sad')],
  revived: [lamps.map((n) => hide(`灭${n}`)), step({ type: 'CountEn', node: '机器', value: '', time: -lamps.length, timeScale: -1 }), play('博士', '待机'), say('博士', '修好了！这回念准点！')],
  roads: {
    win: made.flatMap(([, , [first, second]]) => [tap(`WuPin_${first}`), tap(`WuPin_${second}`)]),
    lose: lamps.flatMap(() => [tap('WuPin_1'), tap('WuPin_17')]),
  },
});
