/*
 * Sets up a level in which the player drags tray items onto the door, window, wall crack and
 * nvzhu, then taps the clock to learn the outcome. The constants above the level draw the
 * pictures, and one rig combines the window, balloon and mattress. Correct drops record numbered
 * states through reach, while wrong ones only make her speak. The clock reads those states and
 * passes the result on through WinOrLoseGame, after which the won or lost list plays. The regrets
 * bundle feeds the level in four places, so its talks, sounds, things and closing step belong
 * together.
 */
import { Skeleton } from '#engine';
import { Level_15_176 } from '../../src/script/game/Game_15/Level_15_176';
import { door, window } from '../art/furniture';
import { icon } from '../art/icons';
import { rig } from '../art/figure/rig';
import { draw } from '../art/picture';
import { balloons } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, inside, line, path } from '../art/shapes';
import { hat } from '../art/wardrobe';
import { component } from '../kit';
import {
  bone, bubble, drag, dropped, finish, handOver, hide, level15, lines, meanwhile, moveTo, onTap, person, play, popUp,
  prop, reach, regrets, say, shake, show, sound, tap, tapped, tell, thing, wait, wear, words,
} from '../kit/level';

/**
 * Each board turns about its own middle, (120, y + 20), so tilting it does not move it along the
 * door. The tilts run -5, 6, -5 for i = 0, 1, 2. The darker box is 8 units taller than the lighter
 * one drawn over it, which leaves a shaded lower edge.
 */
const planks = draw(
  240,
  330,
  [20, 150, 280].map((y, i) => [
    `<g transform="rotate(${i % 2 ? 6 : -5} 120 ${y + 20})">`,
    box(0, y, 240, 44, 8, '#a8703f'),
    box(0, y, 240, 36, 8, '#d39a5f'),
    disc(20, y + 18, 6, '#6b4a2f'),
    disc(220, y + 18, 6, '#6b4a2f'),
    '</g>',
  ]),
);
/**
 * Nested map calls give nine buttons, three in each of three rows. The lighter box stops at 278
 * while the darker one reaches 290, so a 12-unit edge stays visible below. The same picture serves
 * as the tray item and as the rig piece that covers the window.
 */
const mattress = draw(250, 290, box(0, 6, 250, 284, 30, '#b9c6e8'), box(0, 0, 250, 278, 30, '#e6edff'), [60, 140, 220].map((y) => [60, 125, 190].map((x) => disc(x, y, 9, '#9fb0dc'))));
/**
 * Gives the window's svg element a position and size so that it can be nested inside another
 * drawing at its natural scale. A string pattern replaces only the first match, so svg elements
 * further in would stay untouched.
 */
const pane = window({ width: 240, height: 290, sky: 'evening' }).svg.replace('<svg', '<svg x="0" y="0" width="240" height="290"');
/** Its square top hides the curtain rail of the room's own window. */
const glass = draw(240, 290, box(0, 0, 240, 30, 0, '#fffaf0'), pane);
/**
 * Repeats the layers of glass and adds a dark star on top. Keep the shared layers and the 240 by
 * 290 size the same in both, or the window will seem to jump when one picture replaces the other.
 */
const brokenGlass = draw(
  240,
  290,
  box(0, 0, 240, 30, 0, '#fffaf0'),
  pane,
  path('M60 60L110 96L150 40L160 110L210 130L156 160L170 230L116 180L70 226L84 150L30 130L88 112z', '#3a3f73'),
);
/**
 * The string comes first, so the body, which reaches down to y = 126, covers the string's upper
 * end at y = 124 and leaves no gap.
 */
const balloon = draw(110, 210, line('M55 124Q70 160 50 208', '#8a7a9a', 4), path('M55 0Q108 4 106 58Q100 110 55 126Q10 110 4 58Q2 4 55 0z', '#f8394b'), faint(0.6, path('M28 30Q34 14 50 12Q38 28 36 48z', '#ffffff')));
/**
 * Piece names double as handles: the level switches the mattress off and on with bone('zhuang',
 * '加固窗户', ...), so renaming a piece means changing those calls too. The mattress is listed after
 * the glass and balloon that it has to cover. Both movements begin and end at 0, 0, so repeating
 * either one causes no jump. In the shorter one the balloon is at 30, 40 after 0.2 seconds, at
 * -40, -10 after 0.35 and home again at 0.7.
 */
const balloonAtWindow = rig({
  pieces: {
    玻璃完整: { pictures: { 玻璃完整: glass, 玻璃破碎: brokenGlass }, y: 0 },
    气球: { picture: balloon, width: 84, x: 40, y: -30 },
    加固窗户: { picture: mattress, y: 0 },
  },
  animations: {
    animation: { seconds: 0.7, pieces: { 气球: { move: [[0, 0, 0], [0.2, 30, 40], [0.35, -40, -10, 'in'], [0.7, 0, 0]] } } },
    piao: { seconds: 2, pieces: { 气球: { move: [[0, 0, 0], [1, -30, -50], [2, 0, 0]] } } },
  },
});

/**
 * The three side cracks start exactly on corners of the main zigzag: 60 60, 104 104 and 48 160.
 * Move a corner and the matching M point must move with it, or the branch comes loose.
 */
const crack = draw(170, 250, line('M90 0L60 60L104 104L48 160L86 200L64 250M60 60L24 84M104 104L150 122M48 160L14 176', '#7a5a4a', 11));
/**
 * One outline serves as both the mortar shape and the clip for the bricks, so the two edges cannot
 * drift apart.
 */
const walled = 'M20 30Q90 -14 170 20Q214 120 186 240Q100 284 24 246Q-12 140 20 30z';
/**
 * Bricks 64 wide on a 70-unit pitch, and 34 high on a 40-unit pitch, leave 6 units of mortar both
 * ways. Odd rows shift 36 to the left: row 0 starts at x = -6 and row 1 at x = -42. The rows
 * overshoot the picture on purpose, and inside trims them to the outline.
 */
const patch = draw(
  200,
  270,
  path(walled, '#cfc6c0'),
  inside(
    path(walled, '#ffffff'),
    [0, 1, 2, 3, 4, 5, 6].map((row) =>
      [0, 1, 2, 3].map((i) => [
        box(i * 70 - (row % 2) * 36 - 6, row * 40 + 4, 64, 34, 6, '#a8483a'),
        box(i * 70 - (row % 2) * 36 - 6, row * 40 + 4, 64, 28, 6, '#d9705a'),
      ]),
    ),
  ),
);
/**
 * Matches the patch in size and also sits at 270, 40, so either picture can take the place of the
 * crack without shifting. 老王 is placed inside this thing and therefore uses its coordinates.
 */
const hole = draw(200, 270, path('M30 20L90 0L170 24L196 110L170 250L90 270L16 236L0 120z', '#8a5f4a'), path('M44 36L92 18L156 38L178 112L154 236L92 252L32 224L18 122z', '#2f2547'));
/**
 * Listed from the bottom up, so each higher brick overlaps the one below: the brick at y = 30 has
 * a dark box ending at 68, two units past the tops at 66. The ! marks are sound because every pair
 * holds two numbers.
 */
const bricks = draw(140, 110, [[0, 66], [70, 66], [34, 30], [34, -4]].map(([x, y]) => [box(x!, y! + 4, 66, 34, 6, '#a8483a'), box(x!, y! + 4, 66, 28, 6, '#d9705a')]));
/**
 * Used twice, at width 80 as the tray item and at width 96 as the stored water that pops up once
 * she receives it. The cap is drawn first so that the bottle overlaps its lower edge.
 */
const water = draw(110, 160, box(36, 0, 38, 26, 8, '#3f7fd0'), path('M30 22H80Q110 34 108 64V140Q106 158 90 158H20Q4 158 2 140V64Q0 34 30 22z', '#8fd2ff'), faint(0.7, box(16, 60, 14, 70, 7, '#ffffff')), line('M6 86H104M6 116H104', '#5fb0ea', 7));
/**
 * Serves as the tray item and as the picture 铠甲身体 in her 待机身体 slot. Dropping the item hides it and
 * wears that picture by name.
 */
const breastplate = draw(120, 110, path('M10 6Q60 24 110 6L116 60Q104 104 60 108Q16 104 4 60z', '#8f9bc0'), path('M20 16Q60 30 100 16L104 58Q94 92 60 96z', '#c3cce6'), disc(60, 52, 12, '#ffd54a'));

/** Each thing stops one way in only; elsewhere she says which. */
const refused = <const T extends string>(targets: readonly T[], why: string) => targets.map((target) => dropped(target, {}, say('nvzhu', why)));
/**
 * Both the clock's first rule and states.win read this list, so the two cannot disagree about what
 * a win needs. The armour's state '10' is left out, since putting it on does not help her last
 * three days. as const keeps the literal state names for type checking.
 */
const night = ['1', '2', '3', '4'] as const;

/**
 * States 1, 2 and 3 are the ones reached by boarding the door, blocking the window and bricking
 * the crack, and each line here speaks of that same gap. Renumber them together with the reach
 * calls. The water line comes last and names no state.
 */
const regret = regrets({
  speaker: '闺蜜',
  voice: 'woman',
  mood: 'surprised',
  lines: [
    { state: ['1'], info: '门没钉，我一推就开了！' },
    { state: ['2'], info: '窗没挡，气球都飘进来了！' },
    { state: ['3'], info: '墙缝没堵，老王钻进来了！' },
    { info: '没存水，渴晕的吧？' },
  ],
});

/**
 * The clock's rules run from the narrowest to the widest. With all four night states the first one
 * applies; otherwise an early tap adds 急了 and warns her, and a later tap matches the second rule.
 * The lose road shows it: tap, board the door, put on the armour, tap again, with 2, 3 and 4 still
 * missing. Each successful drop hides the tray item before its placed copy appears, so the two are
 * not seen together. The won and lost lists both hide the door along with its planks, because the
 * planks are a separate thing.
 */
export default level15(176, {
  name: '今晚它们会来',
  title: '封好家，独自撑过三天',
  hint: '门要木板，窗要床垫，墙缝要砖头。可光堵着，三天不喝水也不行！备齐了再点闹钟。',
  answer: ['堵得住怪物，堵不住口渴。', '水也备好，再点闹钟！'],
  room: room('livingRoom', { furnished: false, wall: '#e2d3ea', floor: '#b99a8a', time: 'evening' }),
  music: 'tense',
  data: { talkInfos: regret.talks },
  script: component(Level_15_176),
  sounds: {
    ...regret.sounds,
    木门: { kind: 'tone', name: 'crash' },
    玻璃: { kind: 'tone', name: 'crash', pitch: 7 },
    墙: { kind: 'tone', name: 'thud' },
    '我进来咯？ (女)': { kind: 'speech', text: '我进来咯？', voice: 'woman', mood: 'sly' },
    '我进来咯？ (老头)': { kind: 'speech', text: '我进来咯？', voice: 'grandpa', mood: 'sly' },
    ...lines('boy', 'sly', '我进来咯？'),
    ...lines('woman', 'sad', '没有水，活不过三天。'),
  },
  things: {
    开着的门: prop(door({ width: 210, open: true }), { x: 25, y: 65 }),
    闺蜜: person({ look: 'beauty', hat: 'party' }, { x: 25, y: 30, size: 0.8 }),
    大门普通: prop(door({ width: 210 }), { x: 25, y: 65 }),
    木板钉上: prop(planks, { x: 25, y: 60, hidden: true }),
    zhuang: thing({ x: -190, y: 244, width: 240, height: 290 }, component(Skeleton, { data: balloonAtWindow, animation: '待机', loop: true })),
    墙底部: prop(hole, { x: 270, y: 40, hidden: true }),
    老王: person({ look: 'grandpa', hat: 'party' }, { inside: '墙底部', y: -20, size: 0.5 }),
    墙裂缝破: prop(crack, { x: 270, y: 40 }),
    砌好: prop(patch, { x: 270, y: 40, hidden: true }),
    qiqiu_1: prop(balloons({ width: 150 }), { x: 195, y: 285, hidden: true }),
    nvzhu: person(
      {
        look: 'girl',
        age: 'adult',
        hair: 'bob',
        wear: 'pyjamas',
        voice: 'woman',
        animations: { xuruo: 'dizzy', jingkong: 'shiver' },
        bones: { 顶锅胳膊前: { on: 'head' }, 顶锅胳膊后: { on: 'head' }, 抱腿胳膊前: { on: 'torso' }, 抱腿胳膊后: { on: 'torso' } },
        slots: {
          待机身体: { on: 'torso', pictures: { 铠甲身体: breastplate }, shown: false, y: 46, width: 130, under: 'head' },
          锅: { on: '顶锅胳膊前', picture: hat('pot') },
          小熊: { on: '抱腿胳膊前', picture: 'teddy-bear', y: 20, width: 96 },
        },
      },
      { x: -195, y: -285, also: ['xuruo', 'jingkong'] },
    ),
    nvSayNode: bubble('nvzhu'),
    存好的水: prop(water, { x: -40, y: -405, width: 96, hidden: true }),
    闹钟: prop(icon('alarm-clock'), { x: 290, y: -330, width: 130 }),
    天黑了: words('天黑了', { inside: '闹钟', y: -84, size: 32, color: 0x4b2f3f }),
    木板: prop(planks, { x: -300, y: -550, width: 84 }),
    床垫: prop(mattress, { x: -150, y: -545, width: 96 }),
    砖头: prop(bricks, { x: 0, y: -550, width: 120 }),
    水桶: prop(water, { x: 150, y: -545, width: 80 }),
    铠甲: prop(breastplate, { x: 300, y: -550, width: 110 }),
    蛋糕: prop(icon('birthday-cake'), { x: 105, y: -110, width: 160, hidden: true }),
    长毛蛋糕: prop(icon('birthday-cake', { recolour: { '#ffdea7': '#8fbf5a', '#d3883e': '#6f8a3f' } }), { x: 105, y: -110, width: 160, hidden: true }),
    ...regret.things,
  },
  start: [bone('zhuang', '加固窗户', false), sound('phone'), say('nvzhu', '“今晚，我们来找你”？', 'scared'), say('nvzhu', '怪物！快封门！', 'scared')],
  touches: {
    nvzhu: onTap(say('nvzhu', '三天！我只要撑三天！', 'scared')),
    大门普通: onTap(sound('knock'), say('nvzhu', '谁？…别吓我！', 'scared')),
    zhuang: onTap(say('nvzhu', '窗外飘着个红脑袋！', 'scared')),
    墙裂缝破: onTap(say('nvzhu', '这缝能钻进一只手！', 'scared')),
  },
  items: {
    木板: [
      dropped('大门普通', {}, hide('木板'), sound('knock'), popUp('木板钉上'), reach('1'), say('nvzhu', '门，牢了！', 'happy')),
      ...refused(['zhuang', '墙裂缝破'], '木板留给门！'),
      dropped('nvzhu', {}, say('nvzhu', '钉门！别钉我！', 'scared')),
    ],
    床垫: [
      dropped('zhuang', {}, hide('床垫'), sound('thud'), bone('zhuang', '加固窗户', true), reach('2'), say('nvzhu', '窗，软了！', 'happy')),
      dropped('nvzhu', {}, say('nvzhu', '现在哪睡得着！', 'scared')),
      ...refused(['大门普通', '墙裂缝破'], '太软了，拿去挡窗！'),
    ],
    砖头: [
      dropped('墙裂缝破', {}, hide('砖头'), sound('rub'), popUp('砌好'), reach('3'), say('nvzhu', '缝，没了！', 'happy')),
      dropped('nvzhu', {}, say('nvzhu', '拍谁呢？', 'angry')),
      ...refused(['大门普通', 'zhuang'], '砖头得砌进墙里！'),
    ],
    水桶: [
      dropped('nvzhu', {}, hide('水桶'), sound('splash'), popUp('存好的水'), reach('4'), say('nvzhu', '够喝三天了！', 'happy')),
      ...refused(['大门普通', 'zhuang', '墙裂缝破'], '别浇！这是我喝的！'),
    ],
    铠甲: [
      dropped('nvzhu', {}, hide('铠甲'), sound('bell'), wear('nvzhu', '待机身体', '铠甲身体'), reach('10'), say('nvzhu', '有点紧，但很帅。', 'sly')),
      ...refused(['大门普通', 'zhuang', '墙裂缝破'], '这个我自己穿！'),
    ],
    闹钟: [
      tapped({ if: night }, sound('alarm'), handOver(finish('WinOrLoseGame'))),
      tapped({ if: ['急了'] }, sound('alarm'), handOver(finish('WinOrLoseGame'))),
      tapped({ adds: ['急了'] }, shake('闹钟', 0.4), say('nvzhu', '别让天黑！还缺东西！', 'scared')),
    ],
  },
  states: { win: night, other: ['10', '急了'] },
  won: [
    tell('三天后…'),
    say('nvzhu', '没声了…怪物走了？', 'happy'),
    sound('door'),
    hide('大门普通', '木板钉上'),
    show('长毛蛋糕', 'qiqiu_1'),
    play('闺蜜', '头晕'),
    wait(0.4),
    say('闺蜜', '生…日…快…乐…', 'sad'),
    play('nvzhu', '惊讶'),
    wait(0.6),
    say('闺蜜', '蛋糕都等长毛了！', 'angry'),
    wait(1),
  ],
  lost: [
    wait(0.8),
    play('nvzhu', 'jingkong'),
    wait(1.8),
    sound('door'),
    hide('大门普通', '木板钉上'),
    popUp('蛋糕'),
    sound('cheer'),
    say('闺蜜', '生日快乐！…哎，人呢？', 'happy'),
    meanwhile(moveTo('nvzhu', { x: -105, y: -235 }, 0.6)),
    play('nvzhu', '晕倒', 1),
    say('闺蜜', '…吓晕了。', 'sad'),
    regret.told,
  ],
  roads: {
    win: [drag('木板', '大门普通'), drag('床垫', 'zhuang'), drag('砖头', '墙裂缝破'), drag('水桶', 'nvzhu'), tap('闹钟')],
    lose: [tap('闹钟'), drag('木板', '大门普通'), drag('铠甲', 'nvzhu'), tap('闹钟')],
  },
});
