/*
 * Dresses a robot for four errands in a row, each with four wishes on a card; one failed errand
 * loses the level. The errands table feeds the card texts, the visitors, their lines and the taps
 * of the recorded roads. The TweenNRight and TweenNError lists hold what follows each verdict. A
 * right answer runs visited, which closes the controls and lets the visitor speak, then next,
 * which swaps the card and opens the controls again; after the fourth errand it judges instead. A
 * wrong answer runs failed, which ends in the loss.
 */
import { Level_15_199 } from '../../src/script/game/Game_15/Level_15_199';
import { both } from '../art/figure/face';
import { aroundJoint } from '../art/figure/worn';
import { armchair } from '../art/furniture';
import { icon } from '../art/icons';
import { button as keyOf, pageArrow, well } from '../art/panels';
import { place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path, type Shape } from '../art/shapes';
import { hairdo, onHead } from '../art/wardrobe';
import { button, component, label, node, ref } from '../kit';
import {
  area, caption, freely, headOnly, hide, judge, letTouch, level15, lose, moveTo, onTap, person, play, popUp, prop, say,
  shake, show, sound, tap, turnTo, wait, words, write, type Acts, type RoadStep, type Thing,
} from '../kit/level';

// The robot's parts, around the hips: the neck is 112 higher

const steel = '#b9c9dc';
const joint = '#8295b0';
/**
 * Only the arms follow the build. With limbs(22, 48) an arm runs from x 40 at the shoulder over 62
 * at the elbow to 66 at the wrist, and the elbow disc has radius 22 * 0.42 = 9.24. The legs stand
 * at x 24 on either side for each body, and the trousers use the same 24, so one pair fits all
 * four.
 */
const limbs = (thick: number, apart: number) =>
  both((side) => [
    line(`M${side * (apart - 8)} -92L${side * (apart + 14)} -40L${side * (apart + 18)} 14`, steel, thick),
    disc(side * (apart + 14), -40, thick * 0.42, joint),
    disc(side * (apart + 18), 20, thick * 0.62, joint),
    line(`M${side * 24} 6V104`, steel, thick + 4),
    disc(side * 24, 58, thick * 0.45, joint),
    oval(side * 30, 112, 27, 13, '#55617a'),
  ]);
/**
 * The neck spans y -126 to -96 and the torsos start between -106 and -102, so they overlap. A
 * torso that started below -96 would leave a gap under the neck.
 */
const trunk = (...shapes: Shape[]) => [box(-15, -126, 30, 30, 8, joint), shapes];
/**
 * The belly of 身体4 reaches from y -102 down to 30, far below the hem of 上衣2 at about -45. The keys
 * are the picture names of the slot 身体.
 */
const bodies = {
  身体1: aroundJoint(limbs(22, 48), trunk(box(-46, -106, 92, 120, 26, steel))),
  身体2: aroundJoint(
    limbs(36, 64),
    trunk(
      path('M-70 -106H70Q78 -60 44 14H-44Q-78 -60 -70 -106z', steel),
      both((side) => disc(side * 62, -84, 25, steel)),
      both((side) => [-38, -16, 6].map((y) => box(side * 15 - 12, y - 8, 24, 18, 6, joint))),
    ),
  ),
  身体3: aroundJoint(
    limbs(12, 34),
    trunk(box(-26, -106, 52, 116, 18, steel), [-50, -36, -22].map((y) => line(`M-18 ${y}h36`, joint, 5))),
  ),
  身体4: aroundJoint(limbs(28, 66), trunk(oval(0, -36, 88, 66, steel), oval(-4, -20, 56, 38, '#d3dfec'), disc(0, -8, 5, joint))),
};

const chest = 'M-48 -108Q0 -122 48 -108L54 -34Q0 -22 -54 -34z';
/**
 * The argument length is the y at which the sleeve ends, not a distance: -16 gives a sleeve 76
 * long in y, since it starts at -92. A value nearer to zero makes it longer.
 */
const sleeves = (colour: string, length = -44, thick = 34) =>
  both((side) => line(`M${side * 44} -92L${side * 60} ${length}`, colour, thick));
/**
 * Dividing by 57.3 turns degrees into radians for the flowers on 上衣2. Five petals sit 72 degrees
 * apart at distance 8 from the centre, so the one at 72 lies about 2.5 across and 7.6 down. The
 * centre disc comes after them and covers their inner ends.
 */
const tops = {
  上衣1: aroundJoint(
    sleeves('#2f4a7d', -16),
    path(chest, '#3a5a96'),
    path('M-20 -114H20L0 -50z', '#ffffff'),
    path('M-5 -104H5L9 -62L0 -50L-9 -62z', '#f8394b'),
  ),
  上衣2: aroundJoint(
    sleeves('#d92a3c', -14, 46),
    // Short, so that a belly shows below it.
    path('M-58 -108Q0 -126 58 -108L62 -50Q0 -40 -62 -50z', '#f8394b'),
    [[-34, -88], [28, -90], [-4, -66], [-44, -62], [44, -64]].map(([x, y]) => [
      [0, 72, 144, 216, 288].map((turn) => disc(x! + 8 * Math.cos(turn / 57.3), y! + 8 * Math.sin(turn / 57.3), 6, '#ffb8c6')),
      disc(x!, y!, 5, '#ffd84a'),
    ]),
  ),
  上衣3: aroundJoint(
    sleeves('#e8a61f', -16),
    path(chest, '#ffc83d'),
    path('M-18 -114H18L0 -56z', '#ffffff'),
    path('M-16 -106L0 -98L16 -106V-90L0 -98L-16 -90z', '#2c2740'),
    [[-34, -80], [34, -74], [-30, -48], [30, -46]].map(([x, y]) => place(icon('sparkles'), x! - 13, y! - 13, { width: 26 })),
  ),
  上衣4: aroundJoint(
    path('M-36 -110H-20Q0 -84 20 -110H36L48 -34L34 -44L20 -30L4 -42L-14 -30L-30 -44L-46 -32z', '#e6dfcb'),
    disc(22, -66, 9, steel),
    disc(-20, -56, 7, steel),
    line('M-30 -82l14 8M-30 -74l14 -8', '#a8956a', 4),
  ),
};
/**
 * The legs start at y 20, inside the waist box that spans -6 to 34, so the seam is covered. The
 * extra shapes come last, because patches and stripes have to lie on top of the cloth.
 */
const trousers = (colour: string, end: number, width: number, ...more: Shape[]) =>
  aroundJoint(
    both((side) => line(`M${side * 24} 20V${end}`, colour, width)),
    box(-50, -6, 100, 40, 14, colour),
    more,
  );
/**
 * The second argument is the y where the leg ends: 92 and 94 come close to the foot at 112, while
 * 46 stops short of the knee joint at 58, which makes 裤子4 the shorts.
 */
const bottoms = {
  裤子1: trousers('#b98fd9', 92, 40, [16, 40, 64, 88].map((y) => both((side) => line(`M${side * 24 - 16} ${y}h32`, '#9a6cc0', 4)))),
  裤子2: trousers('#ffffff', 94, 42, line('M-50 2H50', '#d9dfea', 8), both((side) => line(`M${side * 24} 24V100`, '#d9dfea', 4))),
  裤子3: trousers('#8a7458', 84, 38, box(-42, 42, 28, 26, 4, '#f2b134'), box(12, 24, 28, 26, 4, '#6cb8f5'), line('M-38 48l18 14M18 30l16 14', '#5d4a36', 3)),
  裤子4: trousers('#2fb5a0', 46, 54, [[-30, 24], [28, 36], [0, 12], [-24, 56], [34, 62]].map(([x, y]) => place(icon('hibiscus'), x! - 13, y! - 13, { width: 26 }))),
};
const hairs = {
  头发1: hairdo('bowl'),
  头发2: hairdo('slick', '#ffc83d'),
  头发3: hairdo('spiky', 'chestnut'),
  头发4: hairdo('parted'),
};
/**
 * Kept apart from the hairdos and given its own slot under 头发, so it stays on the robot whichever
 * hair is chosen.
 */
const antenna = onHead(line('M0 -150V-198', joint, 7), disc(0, -205, 14, '#f8394b'), both((side) => disc(side * 86, -60, 15, joint)));

/**
 * The order matters: wants in each errand lists its wishes in this same order, and the index plus
 * one gives the card line, so 身体 at index 2 is written to 要求3. Reordering one without the other
 * puts wishes under the wrong part.
 */
const parts = ['头发', '上衣', '身体', '裤子'] as const;
type Part = (typeof parts)[number];
/**
 * These are also the names of the four persons among the things, since popUp, say and hide take
 * them straight from the errand.
 */
type Who = '老板' | '奶奶' | '房东' | '前任';

/** Where it has to go, what is asked there, and what they say to it. */
const errands = [
  {
    who: '老板',
    asks: '替我视频面试！',
    wants: ['中分，梳整齐', '要正经', '正常就行', '反正拍不到，凉快'],
    yes: '一身正气！明天上班！',
    no: '穿成这样？下一位！',
    why: '面试要中分、正经上衣！',
    taps: { 头发: -1, 裤子: -1 },
  },
  {
    who: '奶奶',
    asks: '替我回奶奶家！',
    wants: ['乖孙子头', '越厚越好', '胖点她才放心', '秋裤！秋裤！'],
    yes: '胖了！奶奶真高兴！',
    no: '瘦了冻了！再喝三碗！',
    why: '奶奶要看胖的、穿秋裤的！',
    taps: { 头发: 1, 上衣: 1, 身体: -1, 裤子: 1 },
  },
  {
    who: '房东',
    asks: '替我跟房东哭穷！',
    wants: ['三天没洗', '破的', '饿瘦了', '打补丁'],
    yes: '太惨了…我借你一百。',
    no: '有钱打扮，没钱交租？',
    why: '哭穷得破衣服、打补丁！',
    taps: { 头发: 2, 上衣: 2, 身体: -1, 裤子: 2 },
  },
  {
    who: '前任',
    asks: '替我去前任的婚礼！',
    wants: ['金光闪闪', '金光闪闪', '练过的', '白马王子'],
    yes: '我现在悔婚来得及吗？',
    no: '哈，幸好没嫁给你！',
    why: '婚礼得浑身金光闪闪！',
    taps: { 头发: -1, 上衣: -1, 身体: -1, 裤子: -1 },
  },
] as const satisfies readonly { who: Who; wants: readonly string[]; taps: Partial<Record<Part, number>>; asks: string; yes: string; no: string; why: string }[];

/**
 * Heights of the arrow pairs, 120 apart and running from the hair at the top to the trousers at
 * the bottom.
 */
const rows = { 头发: 205, 上衣: 85, 身体: -35, 裤子: -155 } as const;
/**
 * Builds eight arrows, two per part, named like 头发左 and 头发右. The sign of way does three jobs: it
 * puts the arrow at x -285 or 285, flips the left one and goes into the button text, as in 头发_-1.
 * Only the left arrow carries the part's caption. All of them sit inside 箭头, so hiding or showing
 * that one area covers the lot.
 */
const arrows = Object.fromEntries(
  parts.flatMap((part) =>
    [-1, 1].map((way): [string, Thing] => [
      part + (way < 0 ? '左' : '右'),
      prop(
        pageArrow({ size: 88, flip: way < 0 }),
        { inside: '箭头', x: way * 285, y: rows[part] },
        button('addisrightFun', { text: `${part}_${way}` }),
        way < 0 && caption(part, 56, 30, 0x7a4a2a),
      ),
    ]),
  ),
) as Record<`${Part}${'左' | '右'}`, Thing>;

/**
 * Rewrites the errand and its four wishes. The cast to 要求1 is for the type only: the names made at
 * run time go from 要求1 to 要求4.
 */
const card = (nth: number) => [
  write('差事', errands[nth]!.asks),
  ...parts.map((part, i) => write(`要求${i + 1}` as '要求1', `${part}：${errands[nth]!.wants[i]}`)),
];
/** Nobody changes clothes on the way. */
const off = [letTouch(false), hide('箭头')];
type N = Who | '箭头' | '确认' | '差事' | '要求1' | 'ren' | '懒人';
/**
 * Whatever is passed as then runs last, after the visitor has spoken and the robot has cheered:
 * the next errand for the first three, the verdict for the fourth.
 */
const visited = (nth: number, ...then: readonly Acts<N, never, never>[]) => {
  const { who, yes } = errands[nth]!;
  return [off, sound('right'), popUp(who), say(who, yes, who === '房东' ? 'sad' : 'happy'), play('ren', '得意'), then];
};
/**
 * Undoes what off did and prepares errand nth, counted from 0. It needs nth of at least 1, because
 * it first sends away the visitor of the errand before. Touch comes back last, so that nothing can
 * be pressed while the card is still changing.
 */
const next = (nth: number) => [
  hide(errands[nth - 1]!.who),
  play('ren', '待机'),
  show('箭头'),
  card(nth),
  sound('phone'),
  show('确认'),
  letTouch(true),
];
/** The other errands are in vain then. */
const failed = (nth: number) => {
  const { who, no, why } = errands[nth]!;
  // Controls are closed before the visitor appears, and lose comes after both lines have been
  // said. Nothing here opens the controls again, so one wrong outfit can't be repaired.
  return [off, popUp(who), play(who, '生气'), sound('wrong'), say(who, no, 'angry'), play('ren', '难过'), say('懒人', why, 'scared'), lose()];
};

/**
 * Turns taps into presses: the sign picks the arrow and the size says how often, so 头发: 2 becomes
 * two taps on 头发右. The counts go on from the outfit of the errand before. If hair starts at 1 and
 * wraps round after 4, then -1, 1, 2, -1 gives 4, 1, 3, 2, which are the hairdos the four cards
 * ask for.
 */
const road = (count: number): RoadStep<string>[] =>
  errands.slice(0, count).flatMap(({ taps }) => [
    ...Object.entries<number>(taps).map(([part, way]) => tap(part + (way < 0 ? '左' : '右'), Math.abs(way))),
    tap('确认'),
  ]);

/**
 * The first card is written straight into the things from errands[0], which is why next is called
 * only for 1 to 3. The losing road dresses correctly for the first errand and then sends the robot
 * to the second in the same clothes.
 */
export default level15(199, {
  name: '社恐的替身',
  title: '按卡片打扮机器人，替你出门！',
  hint: '四趟都不能搞砸！看上面的卡片，四样都要对：点箭头换头发、上衣、身体和裤子，再点“出发”。',
  answerShows: { 确认: 'ren' },
  answer: ['视频面试，下半身不用打扮。', '见房东嘛，越惨越好！'],
  room: room('livingRoom'),
  music: 'playful',
  data: { downTimeNum: 180 },
  script: component(Level_15_199, { ren: ref('ren') }),
  things: {
    卡片: prop(well({ width: 700, height: 190, colour: '#fff3dc' }), { y: 505 }),
    差事: words(errands[0].asks, { x: 0, y: 562, size: 42, color: 0xd9303e }),
    ...(Object.fromEntries(
      parts.map((part, i) => [
        `要求${i + 1}`,
        words(`${part}：${errands[0].wants[i]}`, { x: i % 2 ? 165 : -165, y: i < 2 ? 505 : 455, size: 31, color: 0x5a3a2a }),
      ]),
    ) as Record<`要求${1 | 2 | 3 | 4}`, Thing>),
    ren: person(
      {
        hair: 'bald',
        skin: 'pale',
        bones: { 头发: { on: 'head' }, 身体: { on: 'hips' }, 上衣: { on: 'hips' }, 裤子: { on: 'hips' } },
        slots: {
          身体: { on: '身体', pictures: bodies, under: 'head' },
          裤子: { on: '裤子', pictures: bottoms, under: 'head' },
          上衣: { on: '上衣', pictures: tops, under: 'head' },
          头发: { on: '头发', pictures: hairs },
          天线: { on: 'head', picture: antenna, under: '头发' },
        },
      },
      { x: 0, y: 10, size: 1.25 },
    ),
    箭头: area({ width: 1, height: 1 }),
    ...arrows,
    老板: person('boss', { x: 255, y: -40, hidden: true }),
    奶奶: person('granny', { x: 255, y: -60, hidden: true }),
    房东: person('auntie', { x: 255, y: -40, hidden: true }),
    前任: person('bride', { x: 255, y: -40, hidden: true }),
    椅子: prop(armchair({ colour: '#5d9df0' }), { x: -215, y: -455, width: 260 }),
    懒人: person({ look: 'man', hair: 'short', wear: 'pyjamas' }, { x: -215, y: -380, size: 0.8, plays: '坐' }),
    确认: prop(
      keyOf({ width: 260, height: 110, colour: '#43c94b' }),
      { x: 180, y: -500 },
      button('enter'),
      node('字', { y: 8, color: 0xffffff }, label('出发！', { size: 50 })),
    ),
    扫把: prop(icon('broom'), { x: -120, y: -360, width: 130, hidden: true }),
  },
  start: [headOnly('ren'), say('懒人', '我不想动，你替我去！', 'happy')],
  touches: {
    // A finger that slips off leaves the robot here: it can be sent off again.
    确认: freely(onTap(hide('箭头'), sound('whoosh'))),
    懒人: onTap(say('懒人', '我躺着，它去忙！', 'sly')),
    ren: onTap(shake('ren', 0.3, 3), say('ren', '主人，您倒是动一动。')),
  },
  lists: {
    Tween1Right: visited(0, next(1)),
    Tween2Right: visited(1, next(2)),
    Tween3Right: visited(2, next(3)),
    Tween4Right: visited(3, judge()),
    Tween1Error: failed(0),
    Tween2Error: failed(1),
    Tween3Error: failed(2),
    Tween4Error: failed(3),
  },
  states: { win: ['0', '1', '2', '3'], other: ['-0', '-1', '-2', '-3'] },
  won: [
    hide('前任', '卡片', '差事', '要求1', '要求2', '要求3', '要求4'),
    play('懒人', '坐'),
    say('懒人', '全都搞定！太爽了！', 'happy'),
    play('ren', '思考'),
    say('ren', '班我上，饭我吃，人我见…'),
    say('ren', '那，要你干嘛？', 'sly'),
    sound('boing'),
    play('懒人', '惊讶', 0.8),
    show('扫把'),
    moveTo('扫把', { x: -130, y: -420 }, 0.3),
    say('ren', '去，把地扫了。'),
    turnTo('扫把', 20, 0.2),
    play('懒人', '哭'),
    wait(0.8),
  ],
  lost: [play('ren', '难过'), say('懒人', '完了，得我自己去…', 'sad')],
  roads: { win: road(4), lose: [...road(1), tap('确认')] },
});
