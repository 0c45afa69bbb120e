/*
 * Runs a one-room puzzle in which a cockroach has to be put out of the window in four linked
 * steps. Crisps lure it out and set state 1, the glass needs 1 and sets 2, the postcard needs 2
 * and sets 3, and dragging the covered glass to the window needs 3 and wins. From the second step
 * on, the loose glass and insect are replaced by one draggable area, 扣住, that holds copies of
 * both. The bucket, plate, freezer and socket are traps: the first touch brings a warning, the
 * second shows the damage and loses.
 */
import { Level_15_189 } from '../../src/script/game/Game_15/Level_15_189';
import { bed, counter, stool, window } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { plate } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line, oval, path, turn } from '../art/shapes';
import { shards } from '../art/theatre';
import { component, node, sprite } from '../kit';
import {
  area, drag, dropped, faceLeft, finish, hide, jumpBy, level15, lose, meanwhile, moveHome, moveTo, onKnocks, onTap, person, play,
  prop, raise, say, shake, show, sound, tap, turnTo, wait, win, type Acts,
} from '../kit/level';

/**
 * Used twice: upright in the room, and tilted by 14 degrees above the nest in 冰柜抬起, which has the
 * same place and size so that the swap does not jump. Drawing coordinates run downwards, so the
 * shadow at y 218 with radius 12 ends exactly at the height of 230.
 */
const freezer = draw(
  300,
  230,
  oval(150, 218, 146, 12, '#3a1f4d2b'),
  box(0, 30, 300, 186, 18, '#b9cbe0'),
  box(0, 22, 300, 176, 18, '#dfe9f5'),
  box(-2, 0, 304, 46, 14, '#8fb3e0'),
  box(110, 14, 80, 12, 6, '#ffffff'),
  place(icon('snowflake'), 24, 84, { width: 60 }),
);
/** The family lived below. */
const nest = draw(
  320,
  120,
  oval(160, 84, 158, 34, '#3b2f4a'),
  [20, 75, 130, 185, 240].map((x, i) => place(icon('cockroach'), x, 30 + (i % 2) * 24, { width: 62 })),
);
/**
 * Shown as 水桶倒, which carries the overturned bucket as a child, so both appear in one step when
 * the standing bucket is hidden.
 */
const puddle = draw(
  460,
  90,
  oval(230, 45, 228, 44, '#5ec3ea'),
  oval(230, 38, 200, 32, '#9fdcf5'),
  oval(150, 32, 50, 10, '#ffffff'),
);
/**
 * The fill is see-through because this glass is later drawn over the trapped cockroach. The rim,
 * at the top, is 122 wide and the base 98.
 */
const cup = draw(
  150,
  150,
  faint(0.6, path('M14 6H136L124 144H26z', '#cfeefb')),
  line('M14 6H136L124 144H26z', '#7fb8d9', 7),
  line('M40 30L46 110', '#ffffff', 9),
);
/**
 * Rotates about (75, 75), so it suits only pictures of 150 by 150. The cup's rim corner (14, 6)
 * lands on (136, 144), which puts the wide opening on the floor.
 */
const turned = (picture: Picture) => draw(150, 150, turn(180, 75, 75, place(picture, 0, 0)));
/**
 * The slanted stripes run over the whole card, and the pale panel then covers all but an 8-wide
 * edge, leaving them as an airmail border. The panel must stay after them.
 */
const card = draw(
  150,
  104,
  box(0, 0, 150, 104, 5, '#5aa9e6'),
  [0, 1, 2, 3, 4].map((i) => path(`M${i * 30 + 4} 0h14L${i * 30 + 8} 104h-14z`, '#f8394b')),
  box(8, 8, 134, 88, 3, '#fffdf6'),
  box(100, 16, 34, 38, 2, '#ffb04a'),
  disc(117, 35, 10, '#f8394b'),
  line('M20 28H84M20 48H84M20 68H126', '#8d86a8', 6),
);
/** The card as it lies on the floor. */
const flat = draw(
  210,
  40,
  path('M26 2H184L208 34H2z', '#5aa9e6'),
  path('M32 6H178L196 28H14z', '#fffdf6'),
  path('M2 34H208V39H2z', '#f8394b'),
);
/**
 * The potato starts at x 31 and is 48 wide, so its middle is 55, the centre of the yellow disc.
 */
const crisps = draw(
  110,
  140,
  path('M6 10H104L110 130H0z', '#f8394b'),
  box(0, 0, 110, 16, 4, '#ffd54a'),
  box(0, 124, 110, 16, 4, '#ffd54a'),
  disc(55, 70, 34, '#ffd54a'),
  place(icon('potato'), 31, 46, { width: 48 }),
);
/**
 * The grey box sits 6 lower than the white one and is drawn first, so only a thin lower edge
 * shows.
 */
const socket = draw(
  90,
  90,
  box(0, 6, 90, 84, 14, '#b9b3c8'),
  box(0, 0, 90, 84, 14, '#ffffff'),
  line('M30 26v22M60 26v22', '#5a4b6b', 8),
);
/**
 * Five copies of one bolt, 72 degrees apart, fill the full 360 around the centre. The disc comes
 * last to hide their inner tips.
 */
const sparks = draw(
  200,
  200,
  [0, 72, 144, 216, 288].map(
    (lean) =>
      `<g transform="rotate(${lean} 100 100)">${path('M96 84L112 40L100 46L110 4L82 58L96 54z', '#ffd54a')}</g>`,
  ),
  disc(100, 100, 20, '#fff8d0'),
);

/**
 * Shared by the girl on the stool and the one on the floor in the losing scene, so both are
 * plainly the same person.
 */
const girl = { look: 'schoolgirl', wear: 'pyjamas', colour: '#8fc7f0' } as const;
/**
 * Drawn at four widths: 190 loose, 124 under the glass, 140 in flight and 260 on the bed.
 */
const pest = icon('cockroach');

/** The first touch is warned of, the second one is a disaster. */
const disaster = <const N extends string>(
  name: N,
  warning: string,
  regret: string,
  becomes: N,
  ...acts: readonly Acts<N, never, never>[]
) =>
  onKnocks<N | '女孩', 'overGameAni', never, '女孩'>(
    2,
    say('女孩', warning, 'scared'),
    finish('lastNode', name),
    show(becomes),
    ...acts,
    play('女孩', '惊讶'),
    say('女孩', regret, 'scared'),
    lose(),
  );

/**
 * Accepts the crisps on the insect itself or on the open floor, with the same result. The bag
 * lands first, then the cockroach runs to (-130, -430), close to the centre of 扣住 at (-130, -410),
 * so the later swap looks as if the glass came down on it. The bag is hidden at the end, so it
 * cannot be used again.
 */
const lured = <const N extends '蟑螂' | '地上'>(place: N) =>
  dropped<N, '1', '薯片' | '蟑螂' | '女孩'>(
    place,
    { adds: ['1'] },
    moveTo('薯片', { x: -150, y: -440 }, 0.2),
    sound('steps'),
    turnTo('蟑螂', 0, 0.1),
    moveTo('蟑螂', { x: -130, y: -430 }, 0.5),
    hide('薯片'),
    say('女孩', '出来了…它还舔了舔手！', 'scared'),
  );

/**
 * Where an item has several drops on one target, the one with a condition comes before the plain
 * one, which serves as the hint for coming too early: the glass on the cockroach works once 1 is
 * set and otherwise tells the player to lure it out. In 扣住 the insect comes before the cup, so it
 * is seen through the glass, and the card stays hidden until step three. In the winning scene the
 * bucket jumps from x -280 to -500 to make room for the flatmate, who stops at -265.
 */
export default level15(189, {
  name: '大蟑螂之夜',
  title: '厨房有大蟑螂！把它送出窗外',
  hint: [
    ['1', '它躲在冰柜后面。把薯片拖给它，引它出来！'],
    ['2', '它出来了！用玻璃杯扣住它。'],
    ['3', '把明信片拖给杯子，垫在下面。'],
    ['4', '连杯子一起，拖到窗外去。'],
  ],
  answer: ['薯片引它出来，玻璃杯扣住', '垫上明信片，拖到窗外', '水桶、盘子、插座、冰柜都别碰'],
  room: room('kitchen', { furnished: false, time: 'night' }),
  script: component(Level_15_189),
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  things: {
    窗户: prop(window({ width: 230, height: 270, sky: 'night' }), { x: 22, y: 275 }),
    插座: prop(socket, { x: 240, y: 110, width: 80 }),
    电线漏电: prop(sparks, { x: 240, y: 110, hidden: true }),
    地上: area({ x: -120, y: -440, width: 240, height: 130 }),
    蟑螂: prop(pest, { x: -215, y: 25, width: 190 }),
    冰柜: prop(freezer, { x: -215, y: -140 }),
    冰柜抬起: area({ x: -215, y: -140, width: 300, height: 230, hidden: true }),
    蟑螂窝: prop(nest, { inside: '冰柜抬起', y: -80 }),
    歪冰柜: prop(freezer, { inside: '冰柜抬起', x: -20, y: 110, angle: 14 }),
    凳子: prop(stool({ width: 130 }), { x: -15, y: -450 }),
    女孩: person(girl, { x: -15, y: -165, size: 1.08 }),
    台面: prop(counter({ width: 350, height: 230 }), { x: 205, y: -470 }),
    薯片: prop(crisps, { x: 90, y: -305, width: 78 }),
    玻璃杯: prop(cup, { x: 175, y: -308, width: 84 }),
    明信片: prop(card, { x: 258, y: -324, width: 92 }),
    盘子: prop(plate({ width: 80 }), { x: 338, y: -330 }),
    碎盘子: prop(shards(), { x: -60, y: -520, hidden: true }),
    水桶: prop(icon('bucket'), { x: -280, y: -470, width: 130 }),
    水桶倒: prop(
      puddle,
      { x: -130, y: -530, hidden: true },
      node('桶', { x: -150, y: 30, width: 120, height: 120, angle: 100 }, sprite(icon('bucket'))),
    ),
    扣住: area({ x: -130, y: -410, width: 190, height: 190, hidden: true }),
    扣住的蟑螂: prop(pest, { inside: '扣住', y: -18, width: 124 }),
    垫着: prop(flat, { inside: '扣住', y: -92, hidden: true }),
    杯子: prop(turned(cup), { inside: '扣住', width: 190 }),
    室友: person({ look: 'singer', wear: 'bathrobe' }, { x: -430, y: -230, size: 1.05, hidden: true }),
    飞的蟑螂: prop(pest, { x: 22, y: 330, width: 140, hidden: true }),
    失败场景: prop(room('bedroom', { time: 'night', furnished: false }), { hidden: true }),
    床: prop(bed({ width: 640 }), { inside: '失败场景', y: -180 }),
    床上的: prop(pest, { inside: '失败场景', x: -60, y: -90, width: 260, angle: 60 }),
    睡地板: person(girl, { inside: '失败场景', x: 40, y: -440, angle: 84, size: 0.95, plays: '发抖' }),
  },
  start: [
    shake('蟑螂', 0.4, 12),
    play('女孩', '发抖'),
    say('女孩', '那个…比我拖鞋还大！', 'scared'),
    play('女孩', '待机'),
  ],
  touches: {
    蟑螂: onTap(shake('蟑螂', 0.4, 14), say('女孩', '别碰它！它看我了！', 'scared')),
    窗户: onTap(say('女孩', '窗没锁，请它出去！', 'scared')),
    女孩: onTap(say('女孩', '我不下来！打死不下来！', 'scared')),
    水桶: disaster('水桶', '泼水？它会游泳的！', '它游过来了！还会蛙泳！', '水桶倒', hide('水桶'), sound('splash')),
    盘子: disaster('盘子', '别扔！妈妈就剩这个盘子了！', '没砸着！盘子还碎了！', '碎盘子', hide('盘子'), sound('crash')),
    冰柜: disaster('冰柜', '别抬！下面可能更多…', '下面…是它全家！', '冰柜抬起', hide('冰柜'), sound('gasp')),
    插座: disaster('插座', '电它？先电着的是我！', '停电了！它在哪儿？！', '电线漏电', sound('thunder')),
  },
  items: {
    水桶: [dropped('蟑螂', {}, say('女孩', '桶会被它顶着跑！', 'scared')), dropped('女孩', {}, moveHome('水桶'), say('女孩', '泼我干嘛？！', 'angry'))],
    薯片: [
      lured('蟑螂'),
      lured('地上'),
      dropped('冰柜', {}, say('女孩', '拖给蟑螂！它露头了！')),
      dropped('女孩', {}, moveHome('薯片'), say('女孩', '我哪吃得下！给它！', 'scared')),
    ],
    玻璃杯: [
      dropped(
        '蟑螂',
        { if: ['1'], adds: ['2'] },
        hide('玻璃杯', '蟑螂'),
        show('扣住'),
        sound('thud'),
        say('女孩', '扣住了！它在敲玻璃！', 'surprised'),
      ),
      dropped('蟑螂', {}, say('女孩', '扣不着！先引它出来。')),
      dropped('女孩', {}, moveHome('玻璃杯'), say('女孩', '我不渴！拿去扣它！', 'scared')),
    ],
    明信片: [
      dropped(
        '扣住',
        { if: ['2'], adds: ['3'] },
        hide('明信片'),
        show('垫着'),
        sound('slide'),
        say('女孩', '快！拖到窗外去！', 'happy'),
      ),
      dropped('蟑螂', {}, say('女孩', '给它写信吗？先扣住它！')),
    ],
    扣住: [
      dropped('窗户', { if: ['3'], adds: ['4'] }, sound('whoosh'), hide('扣住'), win()),
      dropped('窗户', {}, say('女孩', '会掉出来！先垫张纸！', 'scared')),
      dropped('女孩', {}, moveHome('扣住'), say('女孩', '拿开！拿开！！', 'scared')),
    ],
  },
  states: { win: ['1', '2', '3', '4'] },
  won: [
    play('女孩', '欢呼'),
    say('女孩', '赢了！人类赢了！', 'happy'),
    show('飞的蟑螂'),
    sound('wind'),
    moveTo('飞的蟑螂', { x: 190, y: 200 }, 0.4),
    moveTo('飞的蟑螂', { x: -90, y: 200 }, 0.4),
    play('女孩', '惊讶'),
    say('女孩', '它它它…会飞？！', 'scared'),
    show('室友'),
    sound('door'),
    meanwhile(jumpBy('水桶', { x: -220, y: 0, height: 90 }, 0.4)),
    moveTo('室友', { x: -265, y: -230 }, 0.4),
    say('室友', '小强！你跑哪儿去了？', 'happy'),
    moveTo('飞的蟑螂', { x: -165, y: -270 }, 0.4),
    // She falls on the worktop beside her.
    raise('女孩'),
    faceLeft('女孩'),
    meanwhile(moveTo('女孩', { x: 165, y: -165 }, 0.6)),
    play('女孩', '晕倒'),
    sound('thud'),
    wait(0.5),
    say('室友', '它怕生，你别吓着它。', 'sad'),
    wait(0.8),
  ],
  lost: [show('失败场景'), sound('wind'), wait(0.5), say('睡地板', '那晚，它睡床，我睡地板。', 'sad'), wait(0.6)],
  revived: [play('女孩', '待机'), say('女孩', '不行！床是我的！', 'angry')],
  roads: {
    win: [drag('薯片', '蟑螂'), drag('玻璃杯', '蟑螂'), drag('明信片', '扣住'), drag('扣住', '窗户')],
    lose: [drag('薯片', '蟑螂'), tap('冰柜'), tap('冰柜')],
  },
});
