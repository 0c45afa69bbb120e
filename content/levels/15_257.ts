/*
 * Eight props are tested on a crowd of twelve figures, and the level is won once the eight
 * numbered states have been reached. The tests table drives nearly everything: its keys name the
 * props, its order picks their places and states, and its columns give picture, habit and sound. A
 * drop on the crowd adds the prop's state, hides the prop, plays its sound and hands control to
 * the script under the habit's name. Beside this runs the furnace, where a first tap sets 烫 as a
 * warning and a second tap loses while that state still stands. A successful test lifts it again.
 */
import { habits, Level_15_257, type Habit } from '../../src/script/game/Game_15/Level_15_257';
import { ribs, sixPack } from '../art/cast/bellies';
import { icon } from '../art/icons';
import { compose, draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, move, oval, path } from '../art/shapes';
import { risers } from '../art/theatre';
import { hairdo, onHead, wig } from '../art/wardrobe';
import { component, node, sprite } from '../kit';
import {
  area, bubble, byName, caption, drag, dropped, fadeTo, finish, freely, handOver, hide, level15, lift, lines, lose,
  meanwhile, moveTo, onTap, person, play, popUp, prop, say, several, shake, show, sound, tap, tapped, wait,
} from '../kit/level';

/**
 * The cap path is symmetrical about x = 0, the middle of the head, while the hairdo is placed from
 * its own corner. Moving it by -160 and -220 brings its point (160, 220) onto the head's origin.
 * The hair comes first so that cap, band and stone cover it.
 */
const cap = onHead(
  move(-160, -220, place(hairdo('slick', 'ink'), 0, 0)),
  path('M-84 -116Q-92 -208 -50 -214H50Q92 -208 84 -116Q0 -152 -84 -116z', '#2d2740'),
  line('M-82 -122Q0 -156 82 -122', '#5f7fb7', 14),
  disc(0, -146, 13, '#9be0c0'),
);

/** Gowns at 39.9 from the shop at the gate. */
const taoist = {
  look: 'scholar',
  hair: 'bald',
  wear: 'scholar',
  colour: '#46608f',
  second: '#f4efe2',
  animations: { changfa: 'idle', dage: 'shocked', haipa: 'shiver', lunyi: 'sit', jirou: 'flex', shou: 'shy' },
  bones: { 长发后: { on: 'head' }, 钱: { on: 'torso' } },
  slots: {
    轮椅: { on: 'hips', picture: icon('manual-wheelchair'), width: 200, y: -24, under: 'footLeft', during: ['lunyi'] },
    腹肌: { on: 'torso', picture: sixPack(), over: 'torso', during: ['jirou'] },
    排骨: { on: 'torso', picture: ribs(), over: 'torso', during: ['shou'] },
    长发后: { on: '长发后', picture: wig('long', 'ink'), under: 'footLeft' },
    长发前: { on: 'head', pictures: { 道帽: cap, 长发前: hairdo('scholar', 'ink'), 短发: hairdo('crew', 'ink') } },
    钱: { on: '钱', picture: icon('money-with-wings'), width: 130, y: 40 },
  },
} as const;

/**
 * The names become 香客1 to 香客12. Their order counts, because stands works out row and column from
 * the index alone.
 */
const men = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12'] as const;
const SIZE = 0.52;
/**
 * Makes a mark that stays unseen until something activates it. The height follows from the
 * picture's proportions, so callers give a width and nothing gets stretched: asleep is 110 by 120,
 * and at a width of 84 it becomes about 91.6 high.
 */
const shown = (name: string, picture: Picture, x: number, y: number, width: number) =>
  node(name, { x, y, width, height: (width * picture.height) / picture.width, active: false }, sprite(picture));
/**
 * The second icon starts at 60 and is 50 wide, so it ends exactly at the right edge of 110. A
 * wider icon needs a wider picture too.
 */
const asleep = compose([{ picture: icon('open-book'), x: 0, y: 40, width: 90 }, { picture: icon('zzz'), x: 60, y: 0, width: 50 }], { width: 110, height: 120 });
/**
 * Two rows of six, centred on the area: subtracting 2.5 from the column puts the outer figures at
 * -302.5 and 302.5. Index 7 is column 1 of the second row, so x is (1 - 2.5) * 121 = -181.5 and y
 * is -70. With anchorY 0 that y is where the feet stand. The second row stands lower and comes
 * later, so it overlaps the first. The keys of the animations go in as a whole, so a new one in
 * taoist reaches the crowd without a change here.
 */
const stands = (_: string, i: number) =>
  person(
    taoist,
    { inside: '伙伴群体', x: ((i % 6) - 2.5) * 121, y: i < 6 ? 130 : -70, anchorY: 0, size: SIZE, plays: 'changfa', also: Object.keys(taoist.animations) },
    // The script knows them by their order.
    shown('高', icon('check-mark-button'), 0, 218, 50),
    shown('矮', icon('cross-mark'), 0, 218, 50),
    shown('镖', icon('bullseye'), 0, 196, 62),
    shown('困', asleep, 26, 62, 84),
  );

const dart = draw(120, 70, path('M0 34L44 26V42z', '#c9d4e6'), box(40, 24, 36, 20, 6, '#f8394b'), path('M74 34L116 6L104 34L116 62z', '#ffc21f'));
const thermos = draw(70, 120, box(8, 30, 54, 88, 12, '#3f8a8a'), box(8, 62, 54, 20, 0, '#f4efe2'), box(14, 2, 42, 34, 8, '#2d2740'), line('M20 44V54', '#9fd0d0', 6));
/**
 * The legs come before the belly so that it hides their upper ends, and the flames come last so
 * that they lie on it.
 */
const furnace = draw(
  190,
  230,
  path('M40 150L22 226H46L66 160zM150 150L168 226H144L124 160z', '#8a5a2f'),
  oval(95, 120, 84, 66, '#c98a3a'),
  oval(66, 96, 22, 14, '#e8b56f'),
  box(14, 62, 162, 22, 10, '#8a5a2f'),
  path('M50 62Q95 6 140 62z', '#e0a24a'),
  disc(95, 28, 12, '#8a5a2f'),
  path('M70 150Q76 116 95 104Q112 120 120 150Q95 168 70 150z', '#f8394b'),
  path('M82 152Q86 132 96 124Q106 136 108 152Q95 160 82 152z', '#ffd02f'),
);
/** What a pill of immortality turns into. */
const cinder = draw(170, 170, disc(85, 85, 82, '#3a3340'), [[50, 52], [85, 44], [120, 52], [44, 90], [126, 90], [62, 126], [108, 126], [85, 88]].map(([x, y]) => disc(x!, y!, 10, '#17131d')));
/**
 * The cinder sits in the middle of the burst: 235 plus half of its 170 gives 320, half of 640.
 */
const bang = compose([{ picture: icon('collision'), x: 0, y: 0, width: 640, height: 560 }, { picture: cinder, x: 235, y: 200 }], { width: 640, height: 560 });
/**
 * Entries are x, y and radius, in two alternating tints so that the puffs stand apart. They
 * overlap into one cloud because the ending swaps the crowd for 小徒弟 behind it; a gap would show
 * the swap.
 */
const smoke = draw(760, 640, [[120, 150, 130], [300, 110, 150], [500, 130, 150], [650, 190, 110], [90, 340, 100], [260, 330, 170], [470, 340, 180], [660, 380, 100], [180, 500, 130], [380, 510, 150], [580, 510, 130]].map(([x, y, r], i) => disc(x!, y!, r!, i % 2 ? '#ffffff' : '#f0edf7')));
/**
 * The rocks alternate between 20 and 60 from the top. The last ends at 570 + 110 = 680, inside the
 * 700. Its zIndex of 51 puts the heap over the burst at 50.
 */
const rubble = draw(700, 170, [20, 150, 300, 440, 570].map((x, i) => place(icon('rock'), x, 20 + (i % 2) * 40, { width: 110 })));

/**
 * The text is the prop's key in tests, so renaming a key also changes what the player reads. The
 * habit's name is separate: 猴子 is the label, yet 帽子 goes to the script.
 */
const named = (text: string) => caption(text, -56, 25, 0x39549a);
/** What the crowd is tested with, by the states that it leaves. */
const tests = {
  尺子: [icon('straight-ruler'), '尺子', 'tick'],
  保温杯: [thermos, '保温杯', 'bubbles'],
  飞镖: [dart, '飞镖', 'whoosh'],
  轮椅: [icon('manual-wheelchair'), '轮椅', 'slide'],
  猴子: [icon('monkey'), '帽子', 'boing'],
  背心: [icon('running-shirt'), '衣服', 'cut'],
  红包: [icon('red-envelope'), '钱', 'coin'],
  经书: [icon('closed-book'), '书', 'slide'],
} as const satisfies Record<string, readonly [Picture, keyof typeof habits, string]>;
type Name = keyof typeof tests;
/**
 * Object.keys gives these keys in the order they are written, and index i picks both spot(i) and
 * states[i]. Reordering tests therefore moves props and renumbers their states. The cast is needed
 * because Object.keys returns plain strings.
 */
const names = Object.keys(tests) as Name[];
/**
 * There must be as many states as tests, since states[i]! silences the compiler if one is missing.
 * 轮椅, fourth in the table, adds '4'.
 */
const states = ['1', '2', '3', '4', '5', '6', '7', '8'] as const;
/**
 * Four columns at -128, -30, 68 and 166 in two rows. Props are at most 84 wide, so the last column
 * ends at 208, short of the furnace, whose left edge is at 238.
 */
const spot = (i: number) => ({ x: -128 + (i % 4) * 98, y: i < 4 ? -385 : -525 });

/**
 * The furnace's rule for 烫 must stay ahead of the general one, which would otherwise answer the
 * second tap as well. Its lose road shows the pair: a test, a tap that warns, a tap that explodes.
 * Props are fitted into a square of 84, so the thermos, 70 by 120, becomes 49 wide, while the dart
 * keeps 84. 小徒弟 reuses taoist but empties bones and slots together, because two of the slots hang
 * on those bones.
 */
export default level15(257, {
  name: '小徒弟在哪',
  title: '香客都穿同款道袍，找出真道士',
  hint: '东西一样样拖给他们，不像的自己走。炼丹炉可别碰！',
  answer: ['假道士各有各的本行，', '一试，就回去上班了！'],
  room: room('courtyard', { furnished: false }),
  music: 'elegant',
  data: { downTimeNum: 240 },
  script: component(Level_15_257),
  sounds: {
    ...lines('grandpa', 'calm', ...Object.values<Habit>(habits).flatMap(({ says }) => says ?? [])),
    ...lines('man', 'calm', ...Object.values<Habit>(habits).flatMap(({ thinks }) => thinks ?? [])),
  },
  things: {
    台阶: prop(risers(2, 200, '#a9a0b4'), { y: -15 }),
    伙伴群体: area({ x: 0, y: 45, width: 750, height: 520 }),
    ...several(men, '香客', stands),
    师父: person({ look: 'hermit', colour: '#46608f', second: '#f4efe2', beard: 'goatee' }, { x: -278, y: -590, anchorY: 0, size: 0.8 }),
    炉子: prop(furnace, { x: 300, y: -470, width: 124 }),
    ...byName(names, (name, i) => prop(tests[name][0], { ...spot(i), width: Math.min(84, (84 * tests[name][0].width) / tests[name][0].height) }, named(name))),
    失败: prop(bang, { y: 60, hidden: true, zIndex: 50 }),
    碎石块: prop(rubble, { y: -165, hidden: true, zIndex: 51 }),
    小徒弟: person({ ...taoist, bones: {}, slots: {}, hair: 'scholar', hairColour: 'ink' }, { x: 60, y: -500, anchorY: 0, size: 0.78, hidden: true }),
    烟: prop(smoke, { x: 0, y: -20, hidden: true }),
    诸葛青SayNode: bubble('师父'),
  },
  start: [say('师父', '十万火急！小徒弟在哪？', 'scared')],
  touches: {
    伙伴群体: onTap(say('师父', '光看认不出，拿东西试！')),
    师父: onTap(say('师父', '天大的事！快找！', 'scared')),
    ...byName(names, () => freely(onTap(say('师父', '拖到人堆里试试他们！')))),
  },
  items: {
    ...(Object.fromEntries(
      names.map((name, i) => [
        name,
        [
          dropped('伙伴群体', { adds: [states[i]!] }, hide(name), sound(tests[name][2]), lift('烫'), handOver(finish(tests[name][1]))),
          dropped('师父', {}, say('师父', '试他们，别试我！', 'scared')),
        ],
      ]),
    ) as Record<Name, ReturnType<typeof dropped<'伙伴群体', '1' | '烫'>>[]>),
    炉子: [
      tapped({ if: ['烫'] }, shake('炉子', 0.6, 14), sound('crash'), hide('炉子'), finish('lastNode', '炉子'), hide('伙伴群体'), show('失败', '碎石块'), wait(0.6), lose()),
      tapped({ adds: ['烫'] }, sound('sizzle'), shake('炉子', 0.5, 8), say('师父', '别动！再碰要炸炉！', 'scared')),
    ],
  },
  states: { win: states, other: ['烫'] },
  won: [
    sound('magic'),
    popUp('烟', 0.4),
    hide('伙伴群体'),
    show('小徒弟'),
    wait(0.2),
    fadeTo('烟', 0, 0.6),
    say('小徒弟', '师父，出啥大事了？', 'surprised'),
    say('师父', '道观断网了！密码多少？', 'scared'),
    play('小徒弟', '得意', 0.5),
    say('小徒弟', '《道德经》全文，别打错！', 'happy'),
    sound('gong'),
    play('师父', '惊讶', 0.7),
    say('师父', '那可是五千字！！', 'scared'),
    sound('thud'),
    meanwhile(moveTo('师父', { x: -175, y: -590 }, 0.3)),
    play('师父', '晕倒', 1.6),
  ],
  lost: [play('师父', '哭'), say('师父', '仙丹…炸成煤球了！', 'sad')],
  revived: [play('师父', '待机'), say('师父', '炉子修好了，接着找！')],
  roads: {
    win: names.map((name) => drag(name, '伙伴群体')),
    lose: [drag('尺子', '伙伴群体'), tap('炉子'), tap('炉子')],
  },
});
