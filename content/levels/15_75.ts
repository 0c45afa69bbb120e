/*
 * Shows a woman beside a framed picture of how she looked the day before, and asks for the seven
 * differences. Both figures come from one record, today being yesterday with a few fields
 * replaced, so whatever is not replaced stays alike. The list changes places a ring on each
 * difference and also sets the counter, the win states and the winning road. No touch rule here
 * answers the rings: the script is given their parent 不一样 for that. The cup of hot water is the
 * way to lose.
 */
import { Level_15_75 } from '../../src/script/game/Game_15/Level_15_75';
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval } from '../art/shapes';
import type { FigureRecord } from '../art/figure';
import { component, node, ref, snapshot } from '../kit';
import {
  area, hide, level15, lose, moveBy, moveHome, onTap, person, play, popUp, prop, say, several, shake, show, sound, tap, tell, wait,
  words,
} from '../kit/level';

/**
 * The offsets rise to 18 and fall again, so the beads hang in an arc. The middle one, at (45, 26),
 * is the red one.
 */
const beads = draw(90, 40, [0, 1, 2, 3, 4, 5, 6].map((i) => disc(9 + i * 12, 8 + [0, 9, 15, 18, 15, 9, 0][i]!, 7, i === 3 ? '#f8394b' : '#fff2d9')));
const belt = draw(68, 16, box(0, 0, 68, 16, 4, '#ffc83d'));
const nails = draw(40, 20, [6, 16, 26].map((x) => box(x, 4, 7, 10, 3, '#f8394b')));

const yesterday: FigureRecord = { look: 'woman', hair: 'wavy', wear: 'dress', colour: '#f7a8c4', second: '#ffffff', holds: 'handbag', shoes: 'shoes' };
/**
 * The spread has to come first so that the fields after it win. Hat, face marks, shoes, bag, belt,
 * necklace and nails make seven changes, with the marks counting as one. A further change here
 * needs its own ring in changes.
 */
const today: FigureRecord = {
  ...yesterday,
  hat: 'bow',
  marks: ['blush', 'lashes', 'mole'],
  shoes: 'boots',
  holds: 'clutch-bag',
  slots: { 腰带: { on: 'torso', picture: belt, y: 2 }, 项链: { on: 'torso', picture: beads, y: 84 }, 指甲: { on: 'handLeft', picture: nails, y: -12 } },
};

/** How she looked yesterday, in a frame. */
const photo = (() => {
  // Drawn at 1.05, the same size as the living figure, so that nothing but the intended changes
  // differs between the two.
  const { parts } = person(yesterday, { size: 1.05 });
  // Just the parts are taken, wrapped in nodes of 300 by 500, so the snapshot does not depend on
  // where a person stands in the scene.
  const taken = snapshot(node('', { width: 300, height: 500 }, node('', { y: 0, width: 300, height: 500 }, ...parts)), 300, 500);
  // The snapshot is 300 wide and set at x 20, which fits the pale inner box exactly; it ends at 48
  // + 500 = 548, above that box's lower edge at 572.
  return draw(
    340,
    600,
    box(0, 6, 340, 594, 14, '#a9734a'),
    box(0, 0, 340, 592, 14, '#c98d5e'),
    box(20, 20, 300, 552, 6, '#fff4e4'),
    place(taken, 20, 48, { width: 300 }),
  );
})();

/**
 * The handle is a full circle listed before the mug, which hides its left part and leaves a loop
 * on the right.
 */
const hotWater = draw(
  120,
  140,
  line('M44 44q-12 -12 0 -22t0 -20M70 44q-12 -12 0 -22t0 -20', '#b9cfe0', 6),
  `<circle cx="96" cy="88" r="19" fill="none" stroke="#e3e8f2" stroke-width="9"/>`,
  box(14, 54, 84, 84, 20, '#ffffff'),
  oval(56, 60, 42, 12, '#e3e8f2'),
  oval(56, 61, 35, 8, '#9fdcf7'),
);
/**
 * With a radius of 42 and half the stroke of 9, the ring reaches 46.5 from the centre and is not
 * cut off at 50.
 */
const ring = draw(100, 100, `<circle cx="50" cy="50" r="42" fill="none" stroke="#f8394b" stroke-width="9"/>`);
/** Where she has changed, from her middle. */
const changes = [
  { x: 46, y: 209, width: 96 },
  { x: 36, y: 63, width: 64 },
  { x: 0, y: 11, width: 92 },
  { x: -8, y: -74, width: 66 },
  { x: -54, y: -86, width: 64 },
  { x: 50, y: -92, width: 86 },
  { x: 0, y: -190, width: 112 },
];
/**
 * Names from '1' to '7', taken from the length of changes, so that rings, win states and road grow
 * together. The seven in the title and in her closing line is plain text and does not follow.
 */
const numbers = changes.map((_, i) => String(i + 1));

/**
 * The rings are placed relative to 不一样, which shares the position of 她, so the two must be moved
 * together: the first ring lies at 185 + 46 = 231. They start at opacity 0 so as not to give the
 * answers away. The first tap on the cup swaps it for the teapot at the same spot, and a tap on
 * that one loses. Reviving hides the teapot and brings her back from her run of 420 in no time, or
 * she would no longer stand under the rings.
 */
export default level15(75, {
  name: '她哪里不一样',
  title: '找出她今天七处不一样',
  hint: '墙上是昨天的她。从头发到鞋，一处一处比！热水别乱递。',
  answer: ['裙子没换，', '换的全是小地方！'],
  room: room('livingRoom', { wall: '#dff0f7', seed: 5 }),
  music: 'playful',
  data: { downTimeNum: 90, moneyTitleStr: '还差', moneyUnit: '处' },
  script: [
    component(Level_15_75, { activeNode: ref('不一样') }),
    component(MoneyItem, { initNum: changes.length, winNum: 0 }),
  ],
  things: {
    照片: prop(photo, { x: -185, y: 100 }),
    昨天: words('昨天', { x: -185, y: 358, size: 36, color: 0x8a5a3a }),
    她: person(today, { size: 1.05, x: 185, y: 0 }),
    // Who speaks for her while she stands still to be looked at.
    嘴: area({ x: 185, y: 130, width: 210, height: 240, voice: 'woman' }),
    不一样: area({ x: 185, y: 0, width: 300, height: 500 }),
    ...several(numbers, '处', (_, i) => prop(ring, { ...changes[i], inside: '不一样', opacity: 0 })),
    热水: prop(hotWater, { x: -60, y: -495, width: 104 }),
    更多热水: prop(icon('teapot'), { x: -60, y: -495, width: 170, hidden: true }),
    手机: prop(icon('mobile-phone'), { x: 120, y: -500, width: 84 }),
    黑: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#14123a')), { width: 750, height: 1250, opacity: 215, hidden: true }),
  },
  start: [say('嘴', '看我，哪儿不一样？', 'sly')],
  touches: {
    她: onTap(say('嘴', '再仔细看看？', 'sly')),
    照片: onTap(say('嘴', '看我！不是看它！', 'angry')),
    手机: onTap(say('嘴', '又想偷偷搜答案？', 'angry')),
    热水: onTap(hide('热水'), popUp('更多热水'), say('嘴', '我没肚子疼！', 'angry')),
    更多热水: onTap(shake('更多热水'), lose()),
  },
  states: { win: numbers },
  won: [
    hide('不一样'),
    play('她', '喜欢'),
    say('她', '七处全对！真细心！', 'happy'),
    play('她', '思考', 0.6),
    say('她', '那我胖了两斤，你也看出来了？', 'sly'),
    sound('gong'),
    play('她', '生气', 0.6),
    show('黑'),
    tell('他张了张嘴，灯灭了。'),
    wait(0.4),
  ],
  lost: [
    play('她', '生气'),
    say('她', '就知道多喝热水！', 'angry'),
    play('她', '跑'),
    moveBy('她', { x: 420 }, 0.8),
  ],
  revived: [hide('更多热水'), moveHome('她', 0), play('她', '待机'), say('她', '水倒了！重新看！', 'sly')],
  roads: {
    win: numbers.map((n) => tap(`处${n}`)),
    lose: [tap('热水'), tap('更多热水')],
  },
});
