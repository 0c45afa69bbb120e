/*
 * Sets out a tapping level in which hot things melt a frozen man out of six pieces of ice. A
 * tapped hot thing flies to its row of the block, reaches the stage with its number, and adds that
 * number to the level's state. Once the six numbers are in, in whatever order, the level is won.
 * The joke works against the player through the shared WARNED state, while the ice cream changes
 * no state at all.
 */
import { Level_15_157 } from '../../src/script/game/Game_15/Level_15_157';
import { dryer } from '../art/cast/haunted';
import { icon } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, faint, line, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  freely, hide, inAnyOrder, level15, lose, meanwhile, moveTo, onTap, person, play, popUp, prop, reach, say, scaleTo,
  shake, show, sound, tap, tapped, wait, WARNED, win, words, type Acts,
} from '../kit/level';

/**
 * An eight-cornered block that mixes shares of the size with fixed insets, so the chipped corners
 * stay small on a tall block: at 230 by 470 the lower right corner lies at 216, 462. The last
 * argument is the two alpha digits put after the colour. The default 'cc' is 204 of 255, about
 * 0.8, and lets the man show through; 'ff' makes the second block opaque.
 */
const ice = (width: number, height: number, clear = 'cc') =>
  draw(
    width,
    height,
    path(`M10 16L${width * 0.4} 3L${width - 12} 12L${width - 3} ${height * 0.6}L${width - 14} ${height - 8}L${width * 0.45} ${height - 2}L8 ${height - 12}L2 ${height * 0.4}z`, `#a9e2fa${clear}`),
    faint(0.75, path(`M${width * 0.16} ${height * 0.5}L${width * 0.42} ${height * 0.14}H${width * 0.6}L${width * 0.2} ${height * 0.72}z`, '#ffffff')),
    line(`M${width * 0.62} ${height * 0.82}L${width * 0.84} ${height * 0.5}`, '#e9fbff', 8),
  );
const joke = draw(120, 130, box(6, 8, 110, 120, 12, '#3f7fd0'), box(0, 0, 108, 122, 12, '#6fb0f5'), box(16, 18, 76, 50, 8, '#fff8e8'));

/** Where the pieces of the ice lie on him, from his feet up. */
const piece = (column: -1 | 1, row: number) => prop(ice(192, 190), { x: -40 + column * 84, y: -330 + row * 160 });
/**
 * Places run from 1 to 8, and 4.5 is their middle, so the row is centred: the first lies at x -322
 * and the eighth at 322. A ninth thing would need a new middle and a narrower step.
 */
const offered = (picture: Picture, nth: number, text: string) =>
  prop(picture, { x: (nth - 4.5) * 92, y: -520, height: 82 }, node('名字', { y: -66, color: 0x4b2f3f }, label(text, { size: 25 })));

/**
 * Numbered from the feet up, left before right, to match stage1 to stage6. Both the row a hot
 * thing flies to and the winning states come from these strings: '1' gives row 0 at y -330, '6'
 * gives floor(5 / 2) = 2 and y -10. The start of -330 and the step of 160 stand in piece and in
 * melts alike, so they must change together.
 */
const pieces = ['1', '2', '3', '4', '5', '6'] as const;
/**
 * Keeps the numbers as literal types, so that melts cannot be given a stage that is not in the
 * list.
 */
type Piece = (typeof pieces)[number];
/** Something hot goes to him and takes a piece of the ice along. */
const melts = <const N extends string>(thing: N, nth: Piece, ...acts: readonly Acts<'冰人' | '馆长', never, never>[]) =>
  inAnyOrder(
    pieces,
    tapped<Piece, N | '冰人' | '馆长'>(
      { adds: [nth] },
      sound('whoosh'),
      moveTo(thing, { x: -40, y: -330 + Math.floor((+nth - 1) / 2) * 160 }, 0.3),
      sound('sizzle'),
      hide(thing),
      // The script melts its piece on this word.
      reach(nth),
      meanwhile(shake('冰人', 0.4, 6)),
      wait(0.3),
      ...acts,
    ),
    win(),
  );

/**
 * The joke's guarded case stands before its plain one: the first tap finds no WARNED, adds it and
 * scolds, and the second tap loses. Listed the other way round, the plain case would fit both
 * times. The ending calls back the six stages that were melted during play, so their names are
 * needed after the win too.
 */
export default level15(157, {
  name: '冰封一万年',
  title: '用一切热的，化开冰人',
  hint: '冰怕什么？怕热！吃着热的、名字里带热的，都算热。带冷字的，一个都别碰。',
  answer: ['热搜、热舞，也是热的；', '冷笑话越讲越冷'],
  room: room('museum', { furnished: false, wall: '#cfe3ee', floor: '#a9bccb' }),
  music: 'playful',
  script: component(Level_15_157),
  things: {
    牌子: prop(signboard({ width: 300, height: 90, colour: '#4a7fa8' }), { y: 470 }, node('字', { y: 2, color: 0xffffff }, label('一万年前的男人', { size: 32 }))),
    老婆: person({ look: 'woman', hair: 'wavy', hairColour: 'ink', wear: 'rags', holds: 'bone' }, { x: 255, y: -110, size: 0.95, hidden: true }),
    二号冰: prop(ice(230, 470, 'ff'), { x: 255, y: -110 }),
    二号: words('二号', { inside: '二号冰', y: -150, size: 40, color: 0x3f7fa8 }),
    冰人: person({ look: 'man', hair: 'long', hairColour: 'ink', beard: 'full', wear: 'rags' }, { x: -40, y: -180, size: 1.05, plays: '发抖' }),
    stage1: piece(-1, 0),
    stage2: piece(1, 0),
    stage3: piece(-1, 1),
    stage4: piece(1, 1),
    stage5: piece(-1, 2),
    stage6: piece(1, 2),
    馆长: person({ look: 'auntie', wear: 'suit', glasses: 'round' }, { x: -272, y: -265, size: 0.82 }),
    泡脚桶: offered(icon('bucket'), 1, '泡脚桶'),
    辣椒: offered(icon('hot-pepper'), 2, '辣椒'),
    冷笑话: offered(joke, 3, '冷笑话'),
    火锅: offered(icon('pot-of-food'), 4, '火锅'),
    吹风机: offered(dryer, 5, '吹风机'),
    热搜: offered(icon('mobile-phone'), 6, '热搜'),
    冰棍: offered(icon('ice-cream'), 7, '冰淇淋'),
    热舞: offered(icon('radio'), 8, '热舞'),
  },
  start: [say('馆长', '里头冻着个活人！', 'surprised'), say('冰人', '冷…冷…来点热的…', 'scared')],
  touches: {
    馆长: freely(onTap(say('馆长', '热的！要热的！'))),
    冰人: freely(onTap(sound('knock'), say('冰人', '冷…', 'sad'))),
    二号冰: freely(onTap(sound('knock'), say('馆长', '这块冻得更结实。'))),
  },
  items: {
    泡脚桶: melts('泡脚桶', '1', say('冰人', '哦～脚先活过来了。', 'happy')),
    辣椒: melts('辣椒', '2', say('冰人', '嘶——哈！再来！', 'surprised')),
    火锅: melts('火锅', '3', say('冰人', '毛肚…别煮老了…')),
    吹风机: melts('吹风机', '4', say('冰人', '给我吹个中分。', 'sly')),
    热搜: melts('热搜', '5', say('馆长', '热搜第一：原始人火了！', 'happy')),
    热舞: melts('热舞', '6', play('馆长', '跳舞'), say('馆长', '看我热舞！动次打次！', 'happy'), wait(0.6), play('馆长', '待机')),
    冷笑话: [
      tapped({ if: [WARNED] }, sound('wind'), say('馆长', '…它拔光毛说：好冷。', 'sly'), lose()),
      tapped({ adds: [WARNED] }, sound('wind'), shake('冷笑话', 0.3), say('馆长', '从前有只企鹅…', 'sly'), say('冰人', '别讲！更冷了！', 'scared')),
    ],
    冰棍: [tapped({}, sound('boing'), shake('冰棍', 0.3), say('冰人', '你礼貌吗？', 'angry'))],
  },
  states: { win: pieces, other: [WARNED] },
  won: [
    play('冰人', '欢呼'),
    say('冰人', '一万年啦！自由啦！', 'happy'),
    sound('thud'),
    shake('二号冰', 0.5, 5),
    sound('crash'),
    hide('二号冰'),
    show('老婆'),
    play('老婆', '生气'),
    play('冰人', '惊讶'),
    wait(0.5),
    say('老婆', '一万年了，碗洗了没？', 'angry'),
    wait(0.3),
    say('冰人', '快！把我冻回去！', 'scared'),
    play('冰人', '发抖'),
    sound('wind'),
    meanwhile(popUp('stage1'), popUp('stage2'), popUp('stage3'), popUp('stage4'), popUp('stage5'), popUp('stage6')),
    wait(1.4),
  ],
  lost: [
    sound('wind'),
    meanwhile(scaleTo('二号冰', 1.1, 0.4)),
    play('馆长', '发抖'),
    say('冰人', '冷笑话…又把我冻上了…', 'sad'),
    say('馆长', '我也…冻住了…', 'scared'),
  ],
  revived: [play('馆长', '待机'), say('馆长', '好了好了，不讲了！', 'scared')],
  roads: {
    win: (['泡脚桶', '辣椒', '火锅', '吹风机', '热搜', '热舞'] as const).map((name) => tap(name)),
    lose: [tap('冷笑话', 2)],
  },
});
