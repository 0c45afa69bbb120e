/*
 * Builds a puzzle in which a woman hanging outside a block of flats needs a long rope, and the
 * player ties it from what the neighbours own. The record goods is the source for the rest: its
 * keys become the win states, the names of the rope pieces and most of the winning road. A piece
 * dropped on 绳子区域 passes through lent, apart from the spider's silk, which has an entry of its
 * own. The torn stocking is the trap.
 */
import { Level_15_94 } from '../../src/script/game/Game_15/Level_15_94';
import { openHouse } from '../art/flats';
import { bed } from '../art/furniture';
import { icon } from '../art/icons';
import { fence } from '../art/landscape';
import { draw, place, type Picture } from '../art/picture';
import { box, disc, line, path } from '../art/shapes';
import { wig } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, checkWin, drag, dropped, finish, hide, level15, lose, meanwhile, moveBy, moveTo, onTap, person, play, popUp, prop,
  say, show, sound, tap, tapped, wait, type Acts,
} from '../kit/level';

/**
 * A hole is a disc in a darker skin tone, not a real opening, so it hides whatever is painted
 * before it. In stocking the plaster comes after the holes and lies over them.
 */
const hole = (x: number, y: number, size: number) => disc(x, y, size, '#8e6a5c');
const stocking = (patched: boolean) =>
  draw(
    60,
    130,
    path('M14 4H46V74Q48 92 56 104Q60 122 40 124H16Q8 118 12 100Q18 84 14 60z', '#c9a08e'),
    box(12, 2, 36, 14, 5, '#a87c6b'),
    [hole(30, 36, 8), hole(22, 62, 6), hole(38, 82, 9), hole(28, 108, 6)],
    patched && place(icon('adhesive-bandage'), 8, 14, { width: 46 }),
  );

/** What the neighbours have, as it lies in their flats. */
const goods = {
  被子: draw(120, 70, box(4, 10, 112, 56, 20, '#e98fae'), box(4, 6, 112, 40, 20, '#ffc2d6'), [26, 60, 94].map((x) => place(icon('cherry-blossom'), x - 12, 14, { width: 24 }))),
  花内裤: draw(100, 76, path('M8 6H92L98 64H60L50 36L40 64H2z', '#6cc3f7'), box(8, 4, 84, 14, 6, '#3f8fd0'), [24, 50, 76].map((x) => place(icon('hibiscus'), x - 12, 22, { width: 24 }))),
  晾衣绳: draw(180, 40, line('M6 12Q90 34 174 12', '#8a6f5a', 6), [40, 90, 140].map((x) => box(x - 5, 12, 10, 24, 4, '#ffb84d'))),
  外套: icon('coat'),
  假发: wig('curly', 'chestnut'),
  栓狗绳: draw(110, 70, line('M20 20Q60 -6 88 24T60 60T30 46', '#e0565b', 9), disc(20, 22, 13, '#b93a44'), disc(20, 22, 6, '#ffd9c9')),
  狗毛: draw(100, 74, [[24, 48, 22], [48, 30, 26], [74, 46, 23], [48, 54, 20]].map(([x, y, r], i) => disc(x!, y!, r!, i % 2 ? '#e0a868' : '#c98a52')), line('M30 30Q48 14 62 30M40 52Q52 40 66 52', '#8f5f36', 5)),
  风筝: icon('kite'),
  栅栏: fence({ width: 150 }),
  软水管: draw(110, 84, line('M20 46a34 26 0 1 0 68 0a34 26 0 1 0 -68 0M30 46a24 17 0 1 0 48 0a24 17 0 1 0 -48 0M88 46Q104 60 98 78', '#48a85c', 9)),
  蜘蛛丝: draw(90, 70, [18, 30, 42].map((y) => line(`M14 ${y}Q45 ${y - 14} 76 ${y}Q45 ${y + 16} 14 ${y}`, '#eef3fb', 6))),
  窗帘: draw(110, 130, box(0, 0, 110, 10, 5, '#8a6f5a'), [0, 1, 2, 3].map((i) => box(5 + i * 25, 8, 27, 118, 8, i % 2 ? '#7bc47f' : '#5fae68'))),
} satisfies Record<string, Picture>;
/**
 * Literal names, which "satisfies" keeps while still checking the pictures. With a Record
 * annotation on goods this would be plain string, and a misspelt piece in lent would compile.
 */
type Piece = keyof typeof goods;
/**
 * Object.keys is typed as string[], hence the cast. The twelve names keep the order in which goods
 * lists them.
 */
const names = Object.keys(goods) as Piece[];

/** The same things, tied into the rope. */
const tied = (picture: Picture) => {
  // The scale that fits a picture into 84 by 54 without distorting it. The quilt is 120 by 70, so
  // the ratios are 0.7 and about 0.77, and the smaller one wins. A picture smaller than the frame
  // is enlarged.
  const size = Math.min(84 / picture.width, 54 / picture.height);
  // The quilt comes out at 84 by 49. The height serves just to centre the piece, since place is
  // given the width alone.
  const [width, height] = [picture.width * size, picture.height * size];
  // The cord is painted first and the knots last, so the piece covers the cord and the knots stay
  // visible. Centred on (48, 32), the quilt starts at x 6 and y 7.5.
  return draw(96, 64, line('M48 2V62', '#e3bd7e', 9), place(picture, 48 - width / 2, 32 - height / 2, { width }), disc(48, 4, 7, '#c99a55'), disc(48, 60, 7, '#c99a55'));
};
/**
 * The twelve goods plus the stocking, in its patched form because that is the one that gets tied
 * in. They start hidden inside 绳子区域, under the piece's name with 绳子 in front.
 */
const ropes = Object.fromEntries(
  [...names.map((name) => [name, goods[name]] as const), ['破丝袜', stocking(true)] as const].map(([name, picture]) => [
    `绳子${name}`,
    prop(tied(picture), { inside: '绳子区域', hidden: true }),
  ]),
);

/**
 * The piece's name serves three times: as the thing dropped, as the state it adds and as the end
 * of the step that finish waits for. Renaming a piece therefore means renaming that step too. The
 * piece's own acts run before checkWin, so the last neighbour still gets his line.
 */
const lent = <const P extends Piece>(name: P, ...acts: Acts<'nv' | '爷爷' | '狗' | '男孩' | '花内裤', never, never>[]) =>
  dropped<'绳子区域', P, P | 'nv' | '爷爷' | '狗' | '男孩' | '花内裤'>(
    '绳子区域',
    { adds: [name] },
    hide(name),
    sound('whoosh'),
    finish(`shengzi_${name}`),
    wait(0.5),
    acts,
    checkWin(),
  );

/**
 * The silk can't be dragged at first: 丝拖动 starts hidden, so the winning road taps the spider
 * before it drags. Taking the clothes line also drops the underwear by 85, as nothing holds it up
 * any more. The torn stocking's first drop adds no state and swaps in the patched one at the same
 * spot, whose drop loses. In the lost scene the woman's bounces add up to nothing (-170 + 240 - 70
 * = 0), so the revived scene has just the mother to hide. Keep that sum at zero when changing
 * them.
 */
export default level15(94, {
  name: '逃离相亲',
  title: '接根长绳，让她溜下楼',
  hint: '楼里什么都能当绳子：被子、假发、狗毛、栅栏…全拖到她身边！阁楼的蜘蛛也会吐丝。破丝袜可别用。',
  answer: ['能打结的，都是绳子。', '破丝袜一拉就断！'],
  room: openHouse([
    { x: 46, y: 250, width: 230, height: 215, wall: '#ffe0a8' },
    { x: 474, y: 250, width: 230, height: 215, wall: '#ffc6d4' },
    { x: 46, y: 492, width: 230, height: 215, wall: '#c9e7c2' },
    { x: 474, y: 492, width: 230, height: 215, wall: '#bfe0f7' },
    { x: 46, y: 734, width: 230, height: 215, wall: '#dccbf3' },
    { x: 474, y: 734, width: 230, height: 215, wall: '#ffd9b8' },
  ]),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_94),
  things: {
    爷爷: person({ look: 'grandpa', hair: 'bald' }, { size: 0.4, x: -265, y: 288 }),
    假发: prop(goods.假发, { x: -265, y: 310, width: 130 }),
    外套: prop(goods.外套, { x: -155, y: 285, width: 110 }),
    床: prop(bed({ width: 170 }), { x: 200, y: 250 }),
    被子: prop(goods.被子, { x: 205, y: 268, width: 100 }),
    窗帘: prop(goods.窗帘, { x: 294, y: 312, width: 66 }),
    狗: person('dog', { size: 0.5, x: -250, y: 20 }),
    栓狗绳: prop(goods.栓狗绳, { x: -255, y: 118, width: 86 }),
    狗毛: prop(goods.狗毛, { x: -150, y: -8, width: 76 }),
    晾衣绳: prop(goods.晾衣绳, { x: 214, y: 104, width: 190 }),
    花内裤: prop(goods.花内裤, { x: 214, y: 58, width: 84 }),
    软水管: prop(goods.软水管, { x: -275, y: -235, width: 96 }),
    破丝袜: prop(stocking(false), { x: -135, y: -190, width: 52 }),
    补过的丝袜: prop(stocking(true), { x: -135, y: -190, width: 52, hidden: true }),
    男孩: person('boy', { size: 0.44, x: 262, y: -205 }),
    风筝: prop(goods.风筝, { x: 170, y: -150, width: 88 }),
    栅栏: prop(goods.栅栏, { x: 172, y: -252, width: 110 }),
    蛛网: prop(icon('spider-web'), { x: 285, y: 505, width: 100 }),
    蛛丝区: area({ x: -165, y: 41, width: 10, height: 10 }),
    丝: prop(draw(6, 196, box(0, 0, 6, 196, 3, '#f4f7ff')), { inside: '蛛丝区', x: 450, y: 565, width: 6, height: 10, anchorY: 1, hidden: true }),
    蜘蛛: prop(icon('spider'), { inside: '蛛丝区', x: 450, y: 470, width: 76 }),
    丝拖动: area({ inside: '蛛丝区', x: 350, y: 369, width: 96, height: 80, hidden: true }),
    蜘蛛丝: prop(goods.蜘蛛丝, { inside: '丝拖动', width: 86 }),
    绳子区域: area({ x: 0, y: -30, width: 130, height: 1040 }),
    绳子移动节点: area({ inside: '绳子区域', x: 0, y: 448, width: 10, height: 10 }),
    ...ropes,
    楼外: area({ x: -300, y: -15, width: 10, height: 10 }),
    nv: person({ look: 'woman', hair: 'ponytail', animations: { yao: 'hang' } }, { size: 0.62, inside: '楼外', x: 300, y: 306, plays: 'yao' }),
    相亲对象: person({ look: 'clerk', holds: 'bouquet' }, { size: 0.7, x: 480, y: -440, hidden: true }),
    妈妈: person('mum', { size: 0.42, x: -205, y: -200, hidden: true }),
  },
  start: [say('nv', '相亲的来了，我先溜！', 'scared')],
  touches: {
    爷爷: onTap(say('爷爷', '姑娘，要帮忙吗？')),
    狗: onTap(say('狗', '汪？', 'surprised')),
    男孩: onTap(say('男孩', '姐姐，你在荡秋千？', 'happy')),
    nv: onTap(say('nv', '绳子不够长！啥都行！', 'scared')),
  },
  items: {
    被子: lent('被子'),
    花内裤: lent('花内裤', say('nv', '这是谁的…', 'surprised')),
    晾衣绳: lent('晾衣绳', moveBy('花内裤', { y: -85 }, 0.2)),
    外套: lent('外套'),
    假发: lent('假发', say('爷爷', '我的秀发！', 'surprised')),
    栓狗绳: lent('栓狗绳', say('狗', '自由了！', 'happy')),
    狗毛: lent('狗毛', say('狗', '我掉的毛也要？', 'surprised')),
    风筝: lent('风筝', say('男孩', '姐姐飞高点！', 'happy')),
    栅栏: lent('栅栏'),
    软水管: lent('软水管'),
    窗帘: lent('窗帘'),
    蜘蛛: tapped({}, finish('zhizhutusi'), sound('boing'), wait(0.5)),
    丝拖动: dropped(
      '绳子区域',
      { adds: ['蜘蛛丝'] },
      hide('丝拖动'),
      finish('shengzi_蜘蛛丝'),
      wait(0.5),
      checkWin(),
    ),
    破丝袜: dropped('绳子区域', {}, hide('破丝袜'), show('补过的丝袜'), say('nv', '全是洞！贴个创可贴也不行！', 'scared')),
    补过的丝袜: dropped('绳子区域', {}, hide('补过的丝袜'), finish('shengzi_破丝袜'), wait(0.5), lose()),
  },
  states: { win: names },
  won: [
    sound('pop'),
    say('nv', '自由啦！', 'happy'),
    show('相亲对象'),
    play('相亲对象', '走'),
    moveTo('相亲对象', { x: 230, y: -440 }, 1),
    play('相亲对象', '待机'),
    say('相亲对象', '这么急着见我呀？', 'happy'),
    play('nv', '惊讶', 0.5),
    say('nv', '蜘蛛哥！收线！', 'scared'),
    meanwhile(play('nv', 'yao')),
    finish('zhizhupa'),
    wait(0.5),
    sound('whoosh'),
    play('相亲对象', '惊讶', 1.8),
    popUp('妈妈'),
    say('妈妈', '还是家里好吧？', 'sly'),
  ],
  lost: [
    sound('boing'),
    moveBy('nv', { y: -170 }, 0.35),
    moveBy('nv', { y: 240 }, 0.3),
    moveBy('nv', { y: -70 }, 0.3),
    popUp('妈妈'),
    say('妈妈', '拿破丝袜蹦极呢？客人到了！', 'surprised'),
    play('妈妈', '大笑', 0.8),
  ],
  revived: [hide('妈妈'), say('nv', '打个死结，再来！')],
  roads: {
    win: [
      tap('蜘蛛'),
      drag('丝拖动', '绳子区域'),
      ...names.filter((name) => name !== '蜘蛛丝').map((name) => drag(name, '绳子区域')),
    ],
    lose: [drag('破丝袜', '绳子区域'), drag('补过的丝袜', '绳子区域')],
  },
});
