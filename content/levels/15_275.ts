/*
 * Runs a night in the garden as seven questions, with two signs to choose from at a time. The
 * right sign plays its effect and, up to the sixth, calls up the next question itself, so the
 * chain of rules under items is the story's course. A wrong sign is forgiven once in the whole
 * game, by means of one shared state, and the second one loses. The attackers come in groups under
 * a common holder that can be shown, moved or hidden as a whole, while single members speak and
 * fall.
 */
import { Skeleton } from '#engine';
import { Level_15_275 } from '../../src/script/game/Game_15/Level_15_275';
import { rig } from '../art/figure/rig';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { hat } from '../art/wardrobe';
import { component, label, node, sprite } from '../kit';
import {
  area, bone, finish, handOver, hide, level15, lose, meanwhile, moveBy, moveTo, onTap, part, person, play, popUp, prop, say,
  scaleTo, shake, several, show, sound, step, tap, tapped, thing, wait, warning, type Acts,
} from '../kit/level';

/**
 * Endings for the names of the groups of three, so the monkeys are 猴一, 猴二 and 猴三. The acts below
 * use these full names.
 */
const three = ['一', '二', '三'] as const;
/**
 * Pairs are centred with i - 0.5 where threes use i - 1: the giants stand at -150 and 150.
 */
const two = ['一', '二'] as const;

/** Hands out of the ground. */
const hand = rig({
  pieces: {
    土: { picture: draw(150, 50, oval(75, 28, 72, 20, '#7a5a42')), y: 10 },
    手: { picture: icon('raised-hand', { recolour: { '#ffc83d': '#9fc67a', '#d67d00': '#6f9a55' } }), y: 60, width: 96 },
  },
  animations: {
    malou: { seconds: 1.6, once: true, pieces: { 手: { move: [[0, 0, -70], [0.5, 0, 10], [1.1, 0, 0], [1.6, 0, 30]] } } },
    bubing: { seconds: 1.5, once: true, pieces: { 手: { move: [[0, 0, -70], [0.6, 0, 20], [1.5, 0, 10]] } } },
  },
});
/**
 * Gives x values of -200, 0 and 200. The level adds the holder's name to the place, and has to
 * spread the old place along with it or these positions would be lost.
 */
const hands = (i: number) => thing({ x: (i - 1) * 200, y: 20 }, component(Skeleton, { data: hand, animation: '待机', loop: true }));

/**
 * Shared by the worn picture and the lifted one, so the magnet pulls off the same helmet that was
 * on the head.
 */
const helmet = hat('general');
const gun = draw(150, 60, box(0, 10, 110, 26, 8, '#5fb3f2'), box(104, 16, 40, 14, 5, '#ffb02e'), box(20, 30, 24, 28, 6, '#3f8fd0'));
const shield = draw(120, 170, path('M60 0L120 20V90Q110 150 60 170Q10 150 0 90V20z', '#7f8aa8'), path('M60 18L102 32V88Q96 134 60 150Q24 134 18 88V32z', '#aab6d0'));
/**
 * Gun and shield get bones of their own, which lets them be moved apart from the hand and hips
 * they hang on. With false the shield slot receives the extra shown field; with true the spread
 * meets false and adds nothing. The two rows of soldiers are otherwise described alike, so one can
 * take the other's place.
 */
const soldier = (shieldShown: boolean) => ({
  look: 'zombie',
  voice: 'monster',
  bones: { 防弹盾牌: { on: 'hips' }, 枪: { on: 'handRight' } },
  slots: {
    头盔揪起来: { on: 'head', pictures: { 头盔戴: helmet, 头盔揪起来: draw(320, 760, place(helmet, 0, 40, { angle: 12 })) } },
    枪: { on: '枪', picture: gun, width: 110 },
    防弹盾牌: { on: '防弹盾牌', picture: shield, y: -20, ...(!shieldShown && { shown: '防弹盾牌' }) },
  },
}) as const;

/**
 * Twelve petals, 30 degrees apart. Their inner ends reach y 46 and the centre begins at 33, so
 * drawing it afterwards hides the joins.
 */
const sunflower = draw(150, 150, Array.from({ length: 12 }, (_, i) => `<g transform="rotate(${i * 30} 75 75)">${oval(75, 22, 15, 24, '#ffc12f')}</g>`), disc(75, 75, 42, '#a8622f'), disc(62, 68, 6, '#3a2030'), disc(88, 68, 6, '#3a2030'), line('M62 86Q75 98 88 86', '#3a2030', 5));
/**
 * The peas are 41 apart with a radius of 26, so they overlap by 11. The face belongs to the middle
 * one, at 85. This picture serves for the upright head and, turned by 90, for the one lying down.
 */
const pea = draw(
  170,
  130,
  path('M6 70Q30 12 85 14Q140 12 164 70Q140 122 85 120Q30 122 6 70z', '#5fa838'),
  [44, 85, 126].map((x) => disc(x, 66, 26, '#8fd65a')),
  disc(76, 62, 5, '#23321c'),
  disc(94, 62, 5, '#23321c'),
  line('M77 74Q85 82 93 74', '#23321c', 4),
);
const stem = draw(120, 130, line('M60 0V126', '#5fa838', 13), path('M60 120Q20 70 2 104Q24 128 60 126z', '#7fc94a'), path('M60 120Q100 70 118 104Q96 128 60 126z', '#7fc94a'));
const pot = draw(90, 60, path('M8 58Q6 6 45 4Q84 6 82 58z', '#8a92aa'), box(0, 46, 90, 12, 6, '#6a7290'));
/** The garden's guards. */
const guards = rig({
  pieces: {
    葵花杆: { picture: stem, x: -95, y: 60 },
    葵花: { picture: sunflower, x: -95, y: 165 },
    葵花戴头盔: { picture: pot, x: -95, y: 235 },
    豌豆根: { picture: stem, x: 85, y: 60 },
    豌豆头: { picture: pea, x: 95, y: 155 },
    豌豆侧: { picture: pea, x: 85, y: 30, turn: 90 },
    豌豆戴头盔: { picture: pot, x: 75, y: 225 },
  },
  animations: { 摇: 'float' },
});

/**
 * Number 4 is left out on purpose of the layout: the row breaks between 316 and 400, about the
 * middle of 720, where the guards stand.
 */
const cabbages = draw(
  720,
  110,
  [0, 1, 2, 3, 5, 6, 7, 8].map((i) => place(icon('leafy-green'), i * 80, 10 + (i % 2) * 26, { width: 76 })),
);
/**
 * The peels lie 215 apart, close to the monkeys' 210, which puts one near the feet of each.
 */
const peels = draw(560, 70, [20, 235, 450].map((x) => place(icon('banana'), x, 0, { width: 70 })));
const board = draw(250, 250, box(110, 150, 30, 100, 6, '#a8713f'), box(0, 6, 250, 190, 18, '#8a5a34'), box(0, 0, 250, 186, 18, '#f7dca8'));
/**
 * The side picks the holder and mirrors the offset. On the left -800 + 125 puts the centre at -675
 * and the inner edge at -550, outside a screen that ends at -375; the right side is its mirror
 * image. A sign is thus out of sight, and hidden too, until its question comes.
 */
const sign = (side: '左' | '右', words: string, picture: IconName) =>
  prop(
    board,
    { inside: side === '左' ? '牌子1' : '牌子2', x: side === '左' ? 125 : -125, hidden: true },
    node('图', { y: 52, width: 105, height: 105 }, sprite(icon(picture))),
    node('字', { y: -38, color: 0x6a3a1a }, label(words, { size: 38 })),
  );

/**
 * Two sides and seven questions make 14 names. A mistyped sign passed to wrong is refused when the
 * types are checked.
 */
type Sign = `${'左' | '右'}_${1 | 2 | 3 | 4 | 5 | 6 | 7}`;
/**
 * The nodes that the acts handed to the helpers below may address. An effect on another node needs
 * its name added here first.
 */
type Who = Sign | 'wandou' | '菜园' | '猴一' | '猴二' | '猴三' | '果皮' | '吸铁石' | '兵一' | '兵二' | '兵三' | '巨人一' | '巨人' | '步兵僵尸' | '步兵僵尸举盾' | 'feihudui';
/**
 * Extra acts for a sign, handed on as one list. In wrong, the rule that asks for 慌了 must precede
 * the one that adds it. Tap 右_1 first: the state is missing, so the second rule sets it and the
 * game goes on. Tap 右_2 later: the first rule now applies and loses. The unconditional rule in
 * front would take both taps.
 */
type Told = readonly Acts<Who, never, never>[];
/** The right sign: it is pulled in, works, and the next question comes. */
const right = (...acts: Told) => tapped({}, sound('right'), finish('撤回'), acts);
/** The next signs are there before somebody says what they are for: his words keep off them. */
const ask = (line: ReturnType<typeof say<Who>>): Told => [finish('下一题'), wait(0.5), warning(line)];
/** The wrong one goes; the second time all is lost. */
const wrong = (name: Sign, ...acts: Told) => [
  tapped({ if: ['慌了'] }, sound('wrong'), hide(name), acts, lose()),
  tapped({ adds: ['慌了'] }, sound('wrong'), hide(name), acts, name === '右_7' ? flattened(false) : [], say('菜园', '不对！换另一块！', 'scared')),
];

/** The pea lies on its side, black and blue. */
const flattened = (isSo: boolean) => [
  bone('wandou', '豌豆侧', isSo),
  bone('wandou', '豌豆根', !isSo),
  bone('wandou', '豌豆头', !isSo),
  step({ type: 'setColor', node: 'wandou', value: isSo ? '#8f8fc4' : '#ffffff' }),
];

/**
 * The right signs are left for questions 1, 2, 6 and 7 and right for 3, 4 and 5. The waits of 1.9
 * and 1.7 after a new group is called outlast the hand clips of 1.6 and 1.5 seconds, so the
 * question follows the digging. 左_7 repeats the opening of right by hand, because it ends in a
 * hand-over and has no next question. Watering scales the guards from 0.75 to 1, and the ending
 * brings them back. The eagles wait at y 900, come down to 30 in question 5 and leave again in 6.
 */
export default level15(275, {
  name: '菜园夜半来客',
  title: '僵尸进菜园，举对牌子',
  hint: '每次两块牌子，点能把它们赶走的那块：香蕉皮、加班、磁铁、下班铃、浇水、稻草人、情歌！',
  answer: ['僵尸也怕加班、怕浇水，', '更怕你唱情歌！'],
  room: room('garden', { time: 'night' }),
  music: 'sneaky',
  data: { downTimeNum: 150 },
  script: component(Level_15_275),
  tile: { 吗喽僵尸: true },
  things: {
    白菜地: prop(cabbages, { y: -560 }),
    伸手: thing({ y: -325, hidden: true }),
    ...several(three, '猴手', (_, i) => ({ ...hands(i), place: { ...hands(i).place, inside: '伸手' } })),
    伸手1: thing({ y: -325, hidden: true }),
    ...several(three, '兵手', (_, i) => ({ ...hands(i), place: { ...hands(i).place, inside: '伸手1' } })),
    吗喽僵尸: thing({ hidden: true }),
    ...several(three, '猴', (_, i) =>
      person({ look: 'zombie', head: 'monkey', voice: 'monster', animations: { putong_ku: 'cry', qizi_ku: 'cry' } }, { inside: '吗喽僵尸', x: (i - 1) * 210, y: 5, size: 0.8, also: ['putong_ku', 'qizi_ku'] }),
    ),
    步兵僵尸: thing({ hidden: true }),
    ...several(three, '兵', (_, i) => person(soldier(false), { inside: '步兵僵尸', x: (i - 1) * 215, y: 5, size: 0.85 })),
    步兵僵尸举盾: thing({ hidden: true }),
    ...several(three, '盾兵', (_, i) => person(soldier(true), { inside: '步兵僵尸举盾', x: (i - 1) * 215, y: 5, size: 0.85 })),
    果皮: prop(peels, { y: -185, hidden: true }),
    吸铁石: prop(icon('magnet', { flip: true }), { y: 400, width: 190, angle: 180, hidden: true }),
    巨人: thing({ hidden: true }),
    ...several(two, '巨人', (_, i) =>
      person({ look: 'zombie', nth: i, build: 'strong', voice: 'monster', animations: { bei: 'love' } }, { inside: '巨人', x: (i - 0.5) * 300, y: 80, size: 1.2, also: ['bei'] }),
    ),
    feihudui: thing({ y: 900 }, [-220, 0, 220].map((x, i) => node(`鸟${i}`, { x, y: 330 + (i % 2) * 50, width: 120, height: 120 }, sprite(icon('eagle'))))),
    wandou: thing({ x: 0, y: -590, width: 300, height: 300, anchorY: 0, scale: 0.75, topic: true }, component(Skeleton, { data: guards, animation: '摇', loop: true })),
    菜园: area({ x: 0, y: -500, width: 250, height: 190, voice: 'boy' }),
    牌子1: thing({ x: -800, y: -265 }),
    牌子2: thing({ x: 800, y: -265 }),
    左_1: sign('左', '香蕉皮', 'banana'),
    右_1: sign('右', '大西瓜', 'watermelon'),
    左_2: sign('左', '通宵加班', 'desktop-computer'),
    右_2: sign('右', '涨工资', 'money-with-wings'),
    左_3: sign('左', '大鼓', 'drum'),
    右_3: sign('右', '大磁铁', 'magnet'),
    左_4: sign('左', '放鞭炮', 'firecracker'),
    右_4: sign('右', '下班铃', 'bellhop-bell'),
    左_5: sign('左', '戴锅', 'cooking'),
    右_5: sign('右', '浇水', 'droplet'),
    左_6: sign('左', '稻草人', 'farmer'),
    右_6: sign('右', '撒小米', 'sheaf-of-rice'),
    左_7: sign('左', '唱情歌', 'microphone'),
    右_7: sign('右', '骂它们', 'face-with-symbols-on-mouth'),
  },
  start: [
    bone('wandou', '豌豆戴头盔', false),
    bone('wandou', '葵花戴头盔', false),
    bone('wandou', '豌豆侧', false),
    say('菜园', '谁半夜进菜园？', 'scared'),
    finish('吗喽僵尸'),
    wait(1.9),
    ask(say('菜园', '猴子僵尸！举哪块牌子？', 'scared')),
  ],
  touches: { 菜园: onTap(say('菜园', '保护白菜！', 'angry')) },
  items: {
    左_1: right(show('果皮'), sound('fall'), meanwhile(play('猴二', '晕倒'), play('猴三', '晕倒')), play('猴一', '晕倒', 0.8), say('菜园', '全摔啦！', 'happy'), hide('果皮'), play('猴一', '待机'), play('猴二', '待机'), play('猴三', '待机'), ask(say('菜园', '又爬起来了！'))),
    右_1: wrong('右_1', say('猴一', '吃完更有劲！', 'happy')),
    左_2: right(say('猴一', '又加班？！', 'sad'), finish('哭'), wait(2.8), finish('步兵僵尸'), wait(1.7), ask(say('菜园', '戴头盔的来了！', 'scared'))),
    右_2: wrong('右_2', say('猴一', '有钱了！更不走了！', 'happy')),
    左_3: wrong('左_3', say('兵一', '咚咚咚，踏着鼓点走！', 'happy')),
    右_3: right(popUp('吸铁石'), finish('磁铁'), sound('magic'), say('兵一', '我的头盔！', 'scared'), hide('吸铁石'), part('兵一', '头盔揪起来', false), part('兵二', '头盔揪起来', false), part('兵三', '头盔揪起来', false), ask(say('菜园', '还有水枪！'))),
    左_4: wrong('左_4', finish('举盾'), sound('crash'), wait(0.6), finish('放下枪'), hide('步兵僵尸举盾')),
    右_4: right(finish('放下枪'), sound('bell'), say('兵一', '下班！回坟！', 'happy'), moveBy('步兵僵尸', { x: 900 }, 0.6), show('巨人'), ask(say('菜园', '巨人！我们太小！', 'scared'))),
    左_5: wrong('左_5', bone('wandou', '豌豆戴头盔', true), bone('wandou', '葵花戴头盔', true), say('菜园', '看不见了！', 'scared'), bone('wandou', '豌豆戴头盔', false), bone('wandou', '葵花戴头盔', false)),
    右_5: right(sound('splash'), scaleTo('wandou', 1), say('菜园', '长高了！', 'happy'), moveTo('feihudui', { x: 0, y: 30 }, 0.6), ask(say('菜园', '老鹰来了！', 'scared'))),
    左_6: right(sound('whoosh'), moveBy('feihudui', { y: 900 }, 0.6), say('菜园', '吓飞啦！', 'happy'), ask(say('菜园', '还剩大个子！'))),
    右_6: wrong('右_6', shake('feihudui', 0.5, 6), say('菜园', '越喂越多！', 'scared')),
    左_7: tapped({}, sound('right'), finish('撤回'), say('菜园', '爱你…一万斤…', 'happy'), handOver(finish('魅惑'))),
    右_7: wrong('右_7', say('巨人一', '嗯？再骂一句！', 'angry'), sound('slap'), flattened(true), wait(0.8)),
  },
  states: { other: ['慌了'] },
  won: [
    moveTo('巨人', { x: 0, y: 0 }, 0.6),
    play('巨人一', '挥手'),
    say('巨人一', '等等…别赶了！', 'sad'),
    say('巨人一', '我们是来买菜的！', 'sad'),
    meanwhile(scaleTo('wandou', 0.75)),
    sound('boing'),
    wait(0.5),
    say('菜园', '…白菜，一块五一斤。'),
    wait(0.6),
  ],
  lost: [sound('crash'), shake('白菜地', 0.5, 12), hide('白菜地'), shake('wandou', 0.6, 12), say('菜园', '白菜没了！一棵都没了！', 'sad')],
  revived: [show('白菜地'), say('菜园', '再来！这回看准牌子！', 'happy')],
  roads: {
    win: [tap('左_1'), tap('左_2'), tap('右_3'), tap('右_4'), tap('右_5'), tap('左_6'), tap('左_7')],
    lose: [tap('右_1'), tap('左_1'), tap('右_2')],
  },
});
