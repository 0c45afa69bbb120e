/*
 * Builds a packing puzzle: eleven treasures are dragged into an open case, the case is tapped
 * shut, the boy is dragged onto it and his mother after him, which wins. One table feeds the loose
 * pictures, their packed copies, the states, the hints and the winning road, so these stay in
 * step. States carry the progress: closing asks for all eleven, and the mother's winning drop asks
 * for 坐上. Toys and snacks stay hidden until the chest and the cupboard are tapped. A second tap on
 * the door loses the level instead.
 */
import { Level_15_120 } from '../../src/script/game/Game_15/Level_15_120';
import { cupboard, door } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { crate } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, path } from '../art/shapes';
import { component } from '../kit';
import {
  byName, countTo, drag, dropped, finish, hide, level15, lift, lose, meanwhile, moveBy, moveHome, moveTo, onTap, onTouch, person, play, prop, put,
  say, several, shake, show, sound, tap, tapped, wait, WARNED, win,
} from '../kit/level';

/**
 * Shared by the open case, its front and the closed case, so swapping one picture for another
 * still reads as the same piece of luggage.
 */
const SHELL = '#4d8fd9';
/**
 * Used where the table holds null instead of an icon name. The inner box starts at 14 and ends at
 * 14 + 102 = 116 of 130, so the rim is equally wide on both sides.
 */
const pillow = draw(130, 90, box(0, 4, 130, 82, 30, '#ffffff'), box(14, 16, 102, 58, 22, '#e3ecfb'));
/**
 * The lid reaches down to 150 and the lower half starts at 120, so the lower half is drawn later
 * to cover the overlap. The height of 260 is tied to the front piece: that one is 106 high and
 * sits at y -77, and 77 + 53 = 130 is half of 260, so the bottom edges meet. Another height here
 * needs another y there.
 */
const openCase = draw(330, 260, box(10, 0, 310, 150, 24, '#3f77b8'), box(28, 16, 274, 134, 14, '#ffe3b5'), box(0, 120, 330, 90, 24, SHELL), box(20, 128, 290, 60, 12, '#f2c98f'));
/** What lies in the case shows over its edge. */
const caseFront = draw(330, 106, path('M0 0H330V72Q330 96 306 96H24Q0 96 0 72z', SHELL), box(0, 0, 330, 10, 0, '#6aa5e6'), [60, 270].map((x) => box(x - 16, 82, 32, 24, 8, '#3b2f4a')));
/**
 * The handle bars come first because the shell, starting at 86, has to cover their ends at 100.
 * Ribs from 50 to 230 and wheels at 46 and 234 are all centred on 140, half the width.
 */
const closedCase = draw(
  280,
  330,
  box(80, 0, 14, 100, 7, '#8f9bb5'),
  box(186, 0, 14, 100, 7, '#8f9bb5'),
  box(74, 0, 132, 18, 9, '#5a6a9a'),
  box(0, 86, 280, 220, 30, SHELL),
  [50, 120, 190].map((x) => box(x, 104, 40, 184, 16, '#3f77b8')),
  place(icon('star'), 96, 150, { width: 88 }),
  [46, 234].map((x) => disc(x, 312, 17, '#3b2f4a')),
);

/** What a boy of five can't live without: the state, the picture and its place. */
const treasures = {
  小熊: ['1', 'teddy-bear', -310, -530],
  恐龙: ['2', 't-rex', -200, -545],
  牙刷: ['3', 'toothbrush', -90, -530],
  机器人: ['4', 'robot', 20, -545],
  存钱罐: ['5', 'pig', 130, -530],
  枕头: ['6', null, 260, -540],
  皮球: ['7', 'soccer-ball', -330, -420],
  汽车: ['8', 'racing-car', -245, -445],
  积木: ['9', 'puzzle-piece', -160, -420],
  饼干: ['10', 'cookie', 220, -410],
  牛奶: ['11', 'glass-of-milk', 315, -420],
} as const satisfies Record<string, readonly [string, IconName | null, number, number]>;
/**
 * Keys keep the order of the table, and that order places the packed copies: the first five take
 * the upper row, from (0 - 2) * 56 = -112 to 112, and the other six the lower one, from (5 - 7.5)
 * * 51 = -127.5 to 127.5. A twelfth entry would need a new layout and another number in the hint.
 */
const all = Object.keys(treasures) as (keyof typeof treasures)[];
const pictureOf = (name: keyof typeof treasures) => {
  const picture = treasures[name][1];
  // Only 枕头 has no icon name and falls through to the drawn pillow.
  return picture ? icon(picture) : pillow;
};
/**
 * The type parameter keeps the result a literal such as '1' rather than any string, so the states
 * named in the rules can be checked by the compiler.
 */
const stateOf = <const T extends keyof typeof treasures>(name: T) => treasures[name][0];
/**
 * The states '1' to '11'. The case closes only when all of them are there, in whatever order they
 * were reached.
 */
const packed = all.map(stateOf);
const toys = ['皮球', '汽车', '积木'] as const;
const snacks = ['饼干', '牛奶'] as const;
/**
 * Typed as plain strings so that includes() accepts any treasure name; the narrower literal type
 * would refuse 小熊.
 */
const tucked: readonly string[] = [...toys, ...snacks];
/**
 * Shared by the standing and the sitting figure, which replace each other when he is dropped on
 * the closed case; a change to only one would show another child.
 */
const boy = { look: 'boy', hair: 'bowl' } as const;

/**
 * Where a thing has several rules for one gesture, the one with a condition stands ahead of the
 * open one: dropped on the closed case, the mother wins with 坐上 and otherwise goes home with a
 * remark. In the ending three things move by -130 together, so the wait of 1.4 matches their
 * duration and she stops walking only once they arrive. Losing swaps the seated boy for the
 * standing one, so a revive must lift 坐上 and send him home; he has to be seated again before she
 * can win.
 */
export default level15(120, {
  name: '我要离家出走',
  title: '宝宝要离家出走，帮他收拾行李',
  hint: [
    ...packed.map((state) => [state, '十一样宝贝都要带！玩具箱和柜子也点开看看。'] as const),
    ['合上', '都装进去了？点一下箱子，合上。'],
    ['坐上', '把宝宝拖到箱子上坐好。'],
    ['带上妈妈', '谁来推他呢？把妈妈也拖过去！别让他一个人出门。'],
  ],
  answer: ['箱子太重，宝宝推不动：', '最该带的，是妈妈！'],
  room: room('nursery', { furnished: false }),
  music: 'playful',
  script: component(Level_15_120),
  things: {
    门: prop(door({ width: 170, height: 360 }), { x: -265, y: 25 }),
    开着的门: prop(door({ width: 170, height: 360, open: true }), { x: -265, y: 25, hidden: true }),
    玩具箱: prop(crate({ width: 150 }), { x: -75, y: -90 }),
    柜子: prop(cupboard({ width: 200 }), { x: 125, y: -90 }),
    妈妈: person('mum', { x: 258, y: -170, size: 0.85 }),
    宝宝: person(boy, { x: -225, y: -220, size: 0.9 }),
    箱子打开: prop(openCase, { x: 10, y: -300 }),
    ...several(all, '装好的', (name, i) =>
      prop(pictureOf(name), { inside: '箱子打开', x: i < 5 ? (i - 2) * 56 : (i - 7.5) * 51, y: i < 5 ? 52 : 4, width: 74, hidden: true }),
    ),
    箱子前面: prop(caseFront, { inside: '箱子打开', y: -77 }),
    合上拉杆箱: prop(closedCase, { x: 10, y: -260, hidden: true }),
    坐着的宝宝: person(boy, { x: 10, y: -75, size: 0.9, plays: '坐', hidden: true }),
    ...byName(all, (name) => {
      const [, , x, y] = treasures[name];
      // The five tucked away start hidden, the other six lie in view. Loose pictures are 92 wide
      // and packed copies 74, because the copies must fit in two rows inside the case.
      return prop(pictureOf(name), { x, y, width: 92, hidden: tucked.includes(name) });
    }),
  },
  start: [play('宝宝', '生气'), say('宝宝', '不让看动画片？我离家出走！', 'angry'), say('妈妈', '哦，行李自己收拾。')],
  touches: {
    玩具箱: onTouch(sound('pop'), shake('玩具箱', 0.3), show(...toys)),
    柜子: onTouch(sound('door'), shake('柜子', 0.3, 3), show(...snacks)),
    宝宝: onTap(say('宝宝', '一样都不能少！', 'angry')),
    妈妈: onTap(say('妈妈', '路上小心点啊。', 'happy')),
  },
  items: {
    ...byName(all, (name) => dropped('箱子打开', { adds: [stateOf(name)] }, sound('drop'), hide(name), show(`装好的${name}`), countTo(all.length, '箱子打开', '装齐'))),
    箱子打开: [
      tapped({ if: packed, adds: ['合上'] }, sound('click'), finish('合箱子'), play('宝宝', '开心'), say('宝宝', '装好啦！好重…我要坐上去！', 'happy')),
      tapped({}, shake('箱子打开', 0.3, 5), finish('合箱子'), say('宝宝', '还没装齐呢！', 'angry')),
    ],
    宝宝: [
      dropped('合上拉杆箱', { adds: ['坐上'] }, sound('boing'), hide('宝宝'), show('坐着的宝宝'), say('坐着的宝宝', '出发！…谁推我呀？', 'surprised')),
      dropped('箱子打开', {}, moveHome('宝宝'), say('宝宝', '我又不是行李！', 'angry')),
      dropped('门', {}, moveHome('宝宝'), say('宝宝', '我的箱子还没拿呢！', 'angry')),
    ],
    妈妈: [
      dropped('合上拉杆箱', { if: ['坐上'], adds: ['带上妈妈'] }, moveTo('妈妈', { x: 195, y: -150 }, 0.2), win()),
      dropped('合上拉杆箱', {}, moveHome('妈妈'), say('妈妈', '你倒是坐上去呀。', 'happy')),
      dropped('箱子打开', {}, moveHome('妈妈'), say('宝宝', '妈妈太大，装不下！', 'surprised')),
    ],
    门: [
      tapped({ if: [WARNED] }, sound('door'), lose()),
      tapped({ adds: [WARNED] }, shake('门', 0.3, 2), say('妈妈', '一个人走？外面有大狗。', 'sly')),
    ],
  },
  lists: { 装齐: [play('宝宝', '开心'), say('宝宝', '全装齐啦！快合上箱子！', 'happy')] },
  states: { other: [...packed, '合上', '坐上', '带上妈妈', WARNED] },
  won: [
    say('妈妈', '离家出走，还带上妈妈？', 'surprised'),
    say('坐着的宝宝', '我不会系鞋带嘛！', 'happy'),
    hide('门'),
    show('开着的门'),
    sound('steps'),
    play('妈妈', '走'),
    meanwhile(moveBy('妈妈', { x: -130 }, 1.4), moveBy('坐着的宝宝', { x: -130 }, 1.4), moveBy('合上拉杆箱', { x: -130 }, 1.4)),
    wait(1.4),
    play('妈妈', '待机'),
    say('妈妈', '那咱们几点回来？', 'happy'),
    say('坐着的宝宝', '六点，有动画片！', 'happy'),
    play('妈妈', '大笑', 0.6),
  ],
  lost: [
    hide('门', '宝宝', '坐着的宝宝'),
    show('开着的门'),
    sound('steps'),
    wait(1.4),
    show('宝宝'),
    put('宝宝', { x: -225, y: -150 }),
    play('宝宝', '哭'),
    say('宝宝', '我走完了。饭好了吗？', 'sad'),
    play('妈妈', '大笑'),
    say('妈妈', '三十秒，破纪录了！', 'happy'),
  ],
  revived: [
    lift('坐上'),
    hide('开着的门'),
    show('门'),
    moveHome('宝宝', 0),
    play('宝宝', '生气'),
    play('妈妈', '待机'),
    say('宝宝', '吃饱了，我再走一次！', 'angry'),
  ],
  roads: {
    win: [tap('玩具箱'), tap('柜子'), ...all.map((name) => drag(name, '箱子打开')), tap('箱子打开'), drag('宝宝', '合上拉杆箱'), drag('妈妈', '合上拉杆箱')],
    lose: [tap('门', 2)],
  },
});
