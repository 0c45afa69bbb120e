/*
 * Sets up a level in which eight test objects are dragged onto nine suitors, while the bride must
 * not be turned round until all eight are used. The tables at the top feed the level object:
 * `tests` gives each object its icon, the number of the `end_` method it calls and a duration. A
 * drop hides the object, lifts the warning state 急了 and hands over to the Level_15_219 script. The
 * level is won once states 1 to 8 are present.
 */
import { Level_15_219 } from '../../src/script/game/Game_15/Level_15_219';
import { aroundJoint } from '../art/figure/worn';
import { icon, type IconName } from '../art/icons';
import { rock } from '../art/landscape';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path, turn } from '../art/shapes';
import { risers } from '../art/theatre';
import { headOf, onFace, onHead } from '../art/wardrobe';
import { component, node, ref, sprite } from '../kit';
import {
  area, bone, bubble, byName, caption, drag, dropped, finish, handOver, hide, level15, lift, lines, lose, meanwhile,
  moveBy, moveHome, onTap, part, person, play, prop, restsDuring, say, several, shake, show, sound, wait,
} from '../kit/level';

/**
 * The index of a man picks his entry in `stands`, so the order matters: '9' has index 8 and gets
 * the centre place at x 0, y 280. The short one, '2', has index 1 and stands 14 lower than his
 * entry, at y 266.
 */
const men = ['1', '2', '3', '4', '5', '6', '7', '8', '9'] as const;

/**
 * Spans x -72 to 72, enough to hide both eyes of `awake`, which reach from -60 to 60. The two
 * pictures are alternatives in one slot, so they have to fit the same face.
 */
const patch = onFace(path('M-72 -22H72V20Q36 30 0 14Q-36 30 -72 20z', '#2c2740'), line('M-78 -8H78', '#2c2740', 8));
/**
 * The factor -1 or 1 mirrors the eye to x -36 and 36. The white comes first in each pair, because
 * the pupil has to lie on top of it.
 */
const awake = onFace([-1, 1].map((side) => [disc(side * 36, 0, 24, '#ffffff'), disc(side * 36, 0, 10, '#2c2740')]));
const redString = aroundJoint(line('M-76 0h24', '#f8394b', 9), disc(-64, 6, 8, '#f8394b'));

/** On the temple's steps: four in front, five behind with the true one in their middle. */
const stands = [
  ...[-296, -148, 148, 296].map((x) => ({ x, y: 280 })),
  ...[-249, -83, 83, 249].map((x) => ({ x, y: 70 })),
  { x: 0, y: 280 },
];

/** One is short; what else tells the eight from the ninth only shows in a test. */
const suitor = (n: (typeof men)[number], i: number) =>
  person(
    {
      look: 'scholar',
      voice: 'man',
      animations: { daiji: 'idle', xintiao: 'love', denglong: 'cheer' },
      slots: {
        眼罩: { on: 'head', pictures: { 眼罩: patch, 眼睛: awake }, shown: false },
        伞待机: { on: 'head', pictures: { 伞2: icon('umbrella') }, shown: false, y: 210, width: 190, under: 'hairBack' },
        红线胳膊: { on: 'hips', pictures: { 红线胳膊: redString }, shown: false },
      },
    },
    {
      ...stands[i],
      ...(n === '2' && { y: stands[i]!.y - 14 }),
      size: n === '2' ? 0.55 : 0.62,
      plays: 'daiji',
      also: ['daiji', 'xintiao', 'denglong'],
    },
    node('身高', { y: 150, width: 60, height: 60, active: false }, sprite(icon(n === '2' ? 'cross-mark' : 'check-mark-button', { size: 60 }))),
    node('宝刀', { x: 52, y: -20, width: 80, height: 80, active: false }, sprite(icon(n === '8' ? 'spoon' : 'dagger', { size: 80 }))),
  );

/** Each is held out to all of them, and after so many seconds one has given himself away. */
const tests = {
  小雨伞: ['umbrella-with-rain-drops', 1, 2],
  尺子: ['straight-ruler', 2, 2],
  刻刀: ['hammer-and-pick', 3, 3.7],
  绷带: ['adhesive-bandage', 4, 3],
  红绳: ['thread', 5, 2.8],
  红心: ['sparkling-heart', 6, 2.5],
  灯笼: ['red-paper-lantern', 7, 2.8],
  宝刀石: ['rock', 8, 2.3],
} as const satisfies Record<string, readonly [IconName, number, number]>;
/** What has another colour than its emoji. */
const dyed: Partial<Record<keyof typeof tests, Record<string, string>>> = {
  绷带: { '#26c9fc': '#f7dcb4', '#00a6ed': '#e0b57f' },
  红绳: { '#00a6ed': '#f0454f', '#3f5fff': '#b3202f' },
};
/**
 * Taken from the table, so a new test extends the type, the tray, the items and the winning road.
 * The `win` list does not follow: it is written out as '1' to '8'.
 */
type Name = keyof typeof tests;
/**
 * Object.keys gives plain strings, hence the cast. The keys keep their written order, which
 * decides both the place in the tray and the order of drags in the winning road.
 */
const names = Object.keys(tests) as Name[];
const named = (text: string) => caption(text, -50, 26);
/**
 * Nine places, 82 apart and centred on index 4: index 0 lies at x -328 and index 8 at 328. The
 * tests take 0 to 7 and the turn button takes 8, so a ninth test would land on the button.
 */
const spot = (i: number) => ({ x: (i - 4) * 82, y: -545, width: 70 });

/**
 * Worn over the face of a figure that looks to the front. Turning her round means switching the
 * part 后脑勺 off, and `revived` switches it on again, so the hair has to cover the whole head.
 */
const back = onHead(
  path('M-100 -70Q-104 -176 0 -178Q104 -176 100 -70Q98 20 70 34H-70Q-98 20 -100 -70z', '#3a2a3f'),
  line('M-40 -150Q-60 -60 -46 26M0 -160V28M40 -150Q60 -60 46 26', '#55405c', 7),
  disc(0, -176, 30, '#3a2a3f'),
  disc(0, -150, 13, '#f8394b'),
);
/**
 * The plinth starts at y 190 and the shoulders end at 200, so it overlaps their lower edge and
 * leaves no gap.
 */
const statue = draw(150, 220, path('M16 200Q18 124 75 112Q132 124 134 200z', '#a9a3b5'), box(4, 190, 142, 30, 8, '#8d879c'), place(headOf({ look: 'maiden' }), 5, -10, { width: 140 }));

/** A bandage with a nose for people, and what an old back needs. */
const finding = draw(
  330,
  80,
  line('M14 30Q54 4 94 30T174 30T254 30Q300 20 300 56', '#e0c9a8', 26),
  line('M14 30Q54 4 94 30T174 30T254 30Q300 20 300 56', '#fff3dc', 20),
  path('M280 50H320L300 78z', '#f8394b'),
);
/**
 * Hangs on a bone that `start` switches off and `lost` switches on. By then the turn button has
 * already taken off 后脑勺, so the plasters appear on someone who has turned round.
 */
const plastered = draw(150, 70, oval(75, 36, 74, 32, '#ffd2b3'), turn(-12, 40, 34, box(14, 16, 52, 36, 6, '#fffdf5')), turn(10, 110, 34, box(86, 16, 48, 34, 6, '#c9a35f')));

/** Nine runaways leave as many puffs. */
const dust = draw(
  750,
  420,
  stands.map(({ x, y }) => place(icon('dashing-away'), x + 315, 320 - y, { width: 120 })),
);

/**
 * For the turn button the case with `if` stands before the one without: the first drop on her
 * finds no 急了, sets it and sends the button home, and a second drop loses. A test passed in
 * between lifts 急了, so she is warned about afresh. In `lost` the men are hidden before the puffs
 * show, as the puffs are laid out from the same `stands`.
 */
export default level15(219, {
  name: '哪个是我的三郎',
  title: '九个三郎，帮她找出真的！',
  hint: '把下面的东西一件件拖给三郎们，谁露馅谁走人。可千万别急着让她转身！',
  answer: ['假的怕露馅，真的不怕试。', '别急着转身！'],
  room: room('oldStreet', { time: 'evening', furnished: false }),
  music: ['bgm', 'festive', 0.15],
  data: { downTimeNum: 180 },
  script: component(Level_15_219, { nodeArr: men.map((n) => ref(`n${n}`)) }),
  sounds: {
    心跳: { kind: 'tone', name: 'thud' },
    ...lines('girl', 'calm', '没戴眼罩的不是', '个子矮的不是', '不会为我雕刻神像的不是', '去帮我找出三郎的位置'),
    ...lines('girl', 'calm', '手上没绑红绳的不是', '没有心动的不是', '不会为我制作明灯的不是', '刀没有变化的不是'),
  },
  things: {
    台阶: prop(risers(2, 210, '#8d7f9b'), { y: -40 }),
    三郎们: area({ x: 0, y: 170, width: 750, height: 480 }),
    ...several(men, 'n', suitor),
    雕像: prop(rock({ width: 120 }), { x: -285, y: -365 }),
    雕像雕完: prop(statue, { x: -285, y: -330, width: 120, hidden: true }),
    雕刻刀1: prop(icon('hammer-and-pick'), { x: -215, y: -320, width: 70, hidden: true }),
    bengdai: prop(finding, { x: 160, y: 400, hidden: true }),
    beiying: person(
      {
        look: 'granny',
        voice: 'girl',
        wear: 'wedding',
        animations: { hong: 'love', bai: 'idle' },
        bones: { 绷带手: { on: 'hips' }, 绷带: { on: 'hips' }, 露肩膀: { on: 'hips' } },
        slots: {
          露肩膀: { on: '露肩膀', picture: plastered, y: 70 },
          后脑勺: { on: 'head', picture: back },
          绷带手: { on: '绷带手', picture: icon('raised-back-of-hand-light'), x: -92, y: 60, width: 64 },
          绷带: { on: '绷带', picture: icon('adhesive-bandage'), x: -92, y: 46, width: 56 },
        },
      },
      { x: 0, y: -350, size: 0.85, plays: 'bai', also: ['hong', 'bai'] },
    ),
    短绷带: prop(draw(150, 34, box(0, 0, 150, 34, 14, '#fff3dc'), line('M20 17h110', '#e0c9a8', 5)), { x: -55, y: -385, hidden: true }),
    ...byName(names, (name, i) => prop(icon(tests[name][0], { recolour: dyed[name] ?? {} }), spot(i), named(name === '宝刀石' ? '磨刀石' : name))),
    error: prop(icon('counterclockwise-arrows-button'), spot(8), named('转身')),
    失败: prop(dust, { y: 60, hidden: true }),
    nansay: bubble('beiying', { width: 400, height: 112 }),
  },
  start: [
    ['绷带手', '绷带', '露肩膀'].map((each) => bone('beiying', each, false)),
    say('n2', '我是三郎！', 'happy'),
    say('beiying', '到底谁是我的三郎？'),
  ],
  touches: {
    beiying: onTap(say('n9', '娘子，转过来看看！', 'happy')),
    三郎们: onTap(say('n9', '别光看，拿东西试！', 'sly')),
    雕像: onTap(shake('雕像', 0.3, 5), say('n9', '刀给我们，看谁会刻！', 'happy')),
  },
  items: {
    ...(Object.fromEntries(
      names.map((name) => [
        name,
        [
          dropped('三郎们', {}, hide(name), sound('magic'), lift('急了'), restsDuring('error', tests[name][2], handOver(finish(`end_${tests[name][1]}`)))),
          dropped('beiying', {}, moveHome(name), say('beiying', '给他们试，别给我！')),
        ],
      ]),
    ) as Record<Name, ReturnType<typeof dropped<'三郎们', '急了'>>[]>),
    error: [
      dropped('beiying', { if: ['急了'] }, hide('error'), part('beiying', '后脑勺', false), lose()),
      dropped('beiying', { adds: ['急了'] }, moveHome('error'), say('n9', '别急！找到再转！', 'scared')),
      dropped('三郎们', {}, moveHome('error'), say('n9', '该转身的是她！')),
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8'], other: ['急了'] },
  won: [
    hide('error'),
    play('n9', '欢呼'),
    say('n9', '娘子！我是真的！', 'happy'),
    sound('magic'),
    part('beiying', '后脑勺', false),
    play('beiying', '开心'),
    sound('gasp'),
    play('n9', '惊讶', 0.9),
    say('beiying', '三郎！我等你八百年！', 'happy'),
    play('n9', '跑'),
    sound('whoosh'),
    meanwhile(moveBy('n9', { x: 520 }, 0.9)),
    say('beiying', '跑啥？假牙都戴好了！', 'angry'),
    wait(0.4),
  ],
  lost: [
    sound('gasp'),
    bone('beiying', '露肩膀', true),
    play('beiying', '开心'),
    ...men.map((n) => meanwhile(play(`n${n}`, '惊讶'))),
    wait(0.7),
    hide(...men.map((n) => `n${n}` as const)),
    show('失败'),
    sound('whoosh'),
    say('beiying', '转早了？人都去哪儿了？', 'surprised'),
  ],
  revived: [show(...men.map((n) => `n${n}` as const)), part('beiying', '后脑勺', true), play('beiying', '待机'), ...men.map((n) => play(`n${n}`, 'daiji')), moveHome('error', 0), say('n9', '刚才…眼花了？继续！')],
  roads: { win: names.map((name) => drag(name, '三郎们')), lose: [drag('error', 'beiying'), drag('error', 'beiying')] },
});
