/*
 * Sets up a puzzle about getting gift money back from a live show. The scratch ticket gives way to
 * a lotion, the lotion wipes off the beauty filter, and the host behind it turns out to be the
 * boy's grandfather. Until CaZhuoZi is reached, bills dropped on the envelope or the boy are
 * refused. After that takesBack handles the first bill as the recognition and the next as the
 * remainder. Dropping money on the refund link loses the level at once.
 */
import { Mask } from '#engine';
import { BulletChat } from '../../src/script/game/widgets/BulletChat';
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { RectMove } from '../../src/script/game/widgets/RectMove';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, glow, line } from '../art/shapes';
import { component, label, node, sprite } from '../kit';
import {
  area, drag, dropped, eraserFor, fadeTo, finish, hide, jumpBy, level15, lose, meanwhile, moveTo, onTap, person, pile, play,
  popUp, prop, rub, rubbedLayer, say, scratchOff, shake, show, sound, thing, wait,
} from '../kit/level';

/**
 * The recolouring turns the note red. Its size of 130 matches the box of the pile it is stacked
 * in.
 */
const note = icon('yen-banknote', {
  size: 130,
  recolour: { '#f3c07b': '#ff9a94', '#b97028': '#d8344a', '#f3ad61': '#f0756f' },
});

/** A phone with a live show, as large as a door. */
const SHOW = { width: 520, height: 660 };
/**
 * The white screen repeats the numbers of SHOW: 20 + 520 + 20 gives the width of 560 and 30 + 660
 * + 30 the height of 720. With phone and studio on the same centre the show fills the screen
 * exactly, so change them together.
 */
const phone = draw(
  560,
  720,
  box(0, 0, 560, 720, 56, '#2e2a5a'),
  box(8, 8, 544, 704, 50, '#4a4585'),
  box(20, 30, 520, 660, 34, '#fff'),
);
/**
 * Drawn at the size of SHOW and used as the masked node, so the grandfather, the filter and the
 * chat are cut off at the edge of the screen.
 */
const studio = { ...room('bedroom', { ...SHOW, wall: '#ffc3da', floor: '#d98ba8', accent: '#ff6fa5' }), sharpness: 1 };
/** What the beauty filter puts over whoever sits there. */
const filter = draw(
  330,
  500,
  box(0, 0, 330, 500, 40, down('#ffd6ea', '#ffb3d4')),
  disc(165, 200, 165, glow('#ffffffcc', '#ffffff00')),
  [
    [40, 60],
    [290, 90],
    [36, 300],
    [300, 330],
    [60, 450],
  ].map(([x, y]) => place(icon('sparkles'), x! - 22, y! - 22, { width: 44 })),
);
const ticket = draw(
  220,
  150,
  box(0, 6, 220, 144, 18, '#a3560c'),
  box(0, 0, 220, 142, 18, down('#ffe27a', '#ffb31f')),
  box(16, 28, 188, 92, 12, '#fff6da'),
);
/**
 * Slightly smaller than the ticket's pale field, 184 by 88 against 188 by 92, so a rim of 2 is
 * left all round when it is centred there.
 */
const coat = draw(
  184,
  88,
  box(0, 0, 184, 88, 10, down('#d7d9e6', '#a9adc4')),
  [24, 64, 104, 144].map((x) => line(`M${x} 74 l26 -60`, '#ffffff66', 8)),
);
/**
 * The icon ends at x 90. The words, 220 wide and centred 44 right of the middle, run from 99 to
 * 319, so they clear both the icon and the card's edge.
 */
const card = draw(
  330,
  130,
  box(0, 6, 330, 124, 24, '#3a1f4d40'),
  box(0, 0, 330, 122, 24, '#ffffff'),
  place(icon('fishing-pole'), 16, 24, { width: 74 }),
);

/** The first bill finds out who she is; then the rest comes back at once. */
const takesBack = <const N extends string>(to: N) => [
  dropped(to, { unless: ['CaZhuoZi'] }, say('小甜甜', '哎呀，打赏不退哦！', 'sly')),
  dropped(
    to,
    { unless: ['认亲'], adds: ['认亲'] },
    finish('placeMoney'),
    finish('updateMoeny_100'),
    sound('coin'),
    hide('火箭'),
    say('孙子', '爷爷？！', 'surprised'),
    play('孙子', '待机'),
    play('爷爷', '害羞'),
    say('爷爷', '乖孙？榜一大哥是你？', 'surprised'),
  ),
  dropped(
    to,
    {},
    finish('placeMoney'),
    finish('placeMoney'),
    sound('coin'),
    finish('updateMoeny_200'),
    finish('updateMoneyIsWin'),
  ),
];

/**
 * No win state is listed, because winning depends on the money: winNum is 300, and takesBack
 * reports 100 for the first bill and 200 for the second. Envelope and boy share the state 认亲, so
 * the first bill may go to one and the next to the other, as the win road does. 小甜甜 is a child of
 * the filter and belongs to the layer being wiped, while the grandfather sits behind it. The
 * lotion waits hidden at the ticket's position until 中奖 removes the ticket. The policeman starts
 * at x 560 and walks in on a loss.
 */
export default level15(4, {
  name: '榜一大哥',
  title: '把打赏的压岁钱要回来',
  hint: '美成这样，多半是滤镜。刮开奖券，给她卸了妆，再把钱放回红包。退款链接千万别点！',
  answer: ['奖券里有卸妆水：', '擦掉滤镜，是自家人！'],
  room: room('bedroom', { time: 'night', furnished: false }),
  music: 'festive',
  data: { moneyTitleStr: '压岁钱', moneyUnit: '元', removeTime: true },
  script: component(MoneyItem, { winNum: 300, runWinTween: 'winGameAni' }),
  things: {
    手机: prop(phone, { y: 210 }),
    直播间: prop(studio, { y: 210, ...SHOW }, component(Mask)),
    爷爷: person({ look: 'grandpa', holds: 'microphone' }, { inside: '直播间', y: -70, plays: '跳舞' }),
    滤镜: thing({ inside: '直播间', y: -60, width: 330, height: 500 }, rubbedLayer(), sprite(filter)),
    小甜甜: person('beauty', { inside: '滤镜', y: -20, plays: '挥手' }),
    弹幕: area(
      { inside: '直播间', y: 60, width: SHOW.width, height: 420 },
      component(BulletChat, {
        chatNum: 9,
        chatSpeed: 80,
        chatMsgs: '主播666、美哭了、这声音怎么有点耳熟、榜一大哥来了、老铁双击、主播脖子有皱纹？',
      }),
    ),
    飞行区: area({ x: 0, y: 455, width: 10, height: 10 }),
    火箭: prop(
      icon('rocket'),
      { inside: '飞行区', width: 76 },
      component(RectMove, {
        moveSize: { width: 460, height: 110 },
        moveSpeed: 210,
        rotateSpeed: 220,
        switchDirTime: 1.5,
      }),
    ),
    孙子: person('boy', { x: -255, y: -310, plays: '难过' }),
    钞票: thing({ x: 40, y: -205, width: 130, height: 130 }, pile('手里的钱', note, 3)),
    红包: prop(icon('red-envelope'), { x: -70, y: -420, width: 170 }),
    链接: prop(
      card,
      { x: 205, y: -350 },
      node(
        'words',
        { x: 44, width: 220, height: 84, color: 0x3b2f4a },
        label('官方退款通道\n转一百，退一万！', { size: 30, overflow: 'shrink' }),
      ),
    ),
    卸妆水: prop(
      icon('lotion-bottle'),
      { x: 235, y: -525, width: 120, hidden: true },
      eraserFor('滤镜', { radius: 90, share: 0.42 }),
    ),
    奖券: prop(
      ticket,
      { x: 235, y: -525 },
      node('prize', {}, sprite(icon('lotion-bottle', { size: 84 }))),
      node('title', { y: 60, color: 0xa3560c }, label('刮一刮', { size: 25 })),
      scratchOff(coat, '中奖', { radius: 36, share: 0.5 }),
    ),
    警察: person('policeman', { x: 560, y: -250 }),
    手里的钱: area({ x: 900, y: 0, width: 110, height: 90 }),
  },
  states: { other: ['CaZhuoZi', '认亲'] },
  start: [
    play('孙子', '惊讶', 0.7),
    play('孙子', '哭'),
    meanwhile(shake('奖券', 0.8)),
    say('小甜甜', '谢榜一大哥的三百压岁钱！', 'happy'),
  ],
  touches: {
    火箭: onTap(sound('whoosh'), say('孙子', '这火箭，也是我刷的…', 'sad')),
    孙子: onTap(say('孙子', '压岁钱…全刷火箭了！', 'sad')),
    红包: onTap(shake('红包'), say('孙子', '红包瘪了，得装回去！', 'sad')),
    链接: onTap(shake('链接'), say('孙子', '先转一百？像骗子…', 'scared')),
    爷爷: onTap(say('爷爷', '家人们，点点关注！', 'happy')),
    小甜甜: onTap(say('小甜甜', '别擦！我天生丽质！', 'sly')),
  },
  items: {
    手里的钱: [
      dropped('链接', {}, finish('placeMoney'), say('孙子', '退一万？发财了！', 'happy'), lose()),
      ...takesBack('红包'),
      ...takesBack('孙子'),
      dropped('小甜甜', { unless: ['CaZhuoZi'] }, say('小甜甜', '还打赏？哥，你真帅！', 'happy')),
      dropped('爷爷', { if: ['CaZhuoZi'] }, say('爷爷', '乖孙，爷爷不要！', 'scared')),
    ],
  },
  lists: {
    中奖: [sound('magic'), fadeTo('奖券', 0, 0.2), hide('奖券'), popUp('卸妆水')],
  },
  won: [
    hide('火箭', '弹幕'),
    say('爷爷', '别告诉你奶奶！', 'scared'),
    jumpBy('孙子', { height: 60, jumps: 2 }),
    play('孙子', '欢呼'),
    say('孙子', '那您再跳一段！', 'happy'),
    sound('cheer'),
    play('爷爷', '跳舞'),
    wait(1.6),
  ],
  lost: [
    sound('alarm'),
    play('孙子', '哭', 0.6),
    show('警察'),
    play('警察', '走'),
    moveTo('警察', { x: 180, y: -250 }, 0.8),
    say('警察', '又一个点链接的…', 'sad'),
  ],
  roads: {
    win: [
      rub('奖券', 3),
      drag('卸妆水', '小甜甜'),
      rub('卸妆水', 2),
      drag('钞票', '红包'),
      drag('钞票', '孙子'),
    ],
    lose: [drag('钞票', '链接')],
  },
});
