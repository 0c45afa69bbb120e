/*
 * Lets the player hand out gifts, one after another, between a cat and a consort who quarrel over
 * the emperor. A single table says who wants each gift, what is said and what changes on the
 * figures, and offered turns it into the things, items, states and roads that the level spreads
 * in. The last six gifts are people, who walk in from the sides and take fixed places around the
 * two. Winning and losing each bring in their own copy of the emperor.
 */
import { Level_15_210 } from '../../src/script/game/Game_15/Level_15_210';
import type { FigureRecord } from '../art/figure';
import { roundTable } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path, turn } from '../art/shapes';
import { headOf, onFace } from '../art/wardrobe';
import { component } from '../kit';
import {
  bone, level15, meanwhile, moveTo, offered, onTap, person, play, popUp, prop, say, several, show, sound, wait, wear,
} from '../kit/level';

const guests = {
  皇后: { look: 'empress' },
  皇上: { look: 'emperor' },
  华妃: { look: 'consort' },
  五阿哥: { look: 'official', age: 'child', build: 'normal', head: 'round', beard: null },
  晋中公公: { look: 'eunuch' },
  凌云彻: { look: 'general' },
  卫嬿婉: { look: 'maid' },
} as const satisfies Record<string, FigureRecord>;
type Guest = keyof typeof guests;
/**
 * Used twice by several, which puts 左 or 右 before each name and parks one full set at x -500 and
 * another at x 500. A figure such as 左皇上 can therefore walk in from the side its name carries.
 */
const names = Object.keys(guests) as Guest[];
const head = (guest: Guest) => draw(260, 260, place(headOf(guests[guest]), -30, -60));

const grass = draw(130, 130, line('M65 122V40', '#2f8a3a', 8), place(icon('herb'), 8, 4, { width: 114 }));
/**
 * Fourteen petals turned about (65, 48), each 360 / 14, or about 25.7 degrees, further than the
 * last. The number is even, so the two yellows still alternate where the last petal meets the
 * first. The disc is drawn last to cover the inner tips.
 */
const chrysanthemum = draw(
  130,
  130,
  line('M65 126V60', '#2f8a3a', 8),
  Array.from({ length: 14 }, (_, i) => turn((i * 360) / 14, 65, 48, oval(65, 20, 8, 24, i % 2 ? '#ffd54a' : '#ffb52e'))),
  disc(65, 48, 13, '#e08a1e'),
);
const sachet = draw(
  120,
  140,
  line('M60 4V30M60 104V136M48 108V130M72 108V130', '#e0a83a', 6),
  path('M36 26H84L74 44Q112 60 106 90Q98 112 60 112Q22 112 14 90Q8 60 46 44z', '#d63a6a'),
  line('M44 44H76', '#ffd54a', 8),
  disc(60, 78, 13, '#ffd54a'),
);
const portrait = draw(150, 180, box(0, 0, 150, 180, 10, '#c98a2e'), box(14, 14, 122, 152, 6, '#fff3dc'), place(headOf({ look: 'maiden' }), 15, 8, { width: 120 }));

/**
 * Read both by the figures and by the people given to offered, so the spot that accepts a gift
 * stays where the figure stands.
 */
const AT = { zuoren: { x: -175, y: -140 }, youren: { x: 175, y: -140 } } as const;

/** Where they stand in the end, in the order in which they come. */
const places = {
  右卫嬿婉: { x: 295, y: -330 },
  左凌云彻: { x: -285, y: -330 },
  左晋中公公: { x: -200, y: -385 },
  左五阿哥: { x: -95, y: -400 },
  右皇后: { x: 95, y: -400 },
  右华妃: { x: 200, y: -385 },
} as const;
type Seat = keyof typeof places;
/**
 * String keys keep the order in which they are written, and joins depends on it: it moves all
 * seats up to and including the newcomer's. For 右皇后, at index 4, the first five walk to their
 * places. Keep places in the same order as the people in the offers table.
 */
const seats = Object.keys(places) as Seat[];

/** Somebody joins one of the two. Whoever came before and was sent away by a quarrel comes back too. */
const joins = (guest: Seat) => [
  sound('steps'),
  meanwhile(...seats.slice(0, seats.indexOf(guest) + 1).map((seat) => moveTo(seat, places[seat], 0.5))),
];

/**
 * Each row holds the picture, who wants it, the line on accepting, further steps, and what the
 * other one says when offered it. A row with a refusal but no steps needs an empty list to keep
 * the fifth position. Rows depend on earlier ones: 猫薄荷 switches a bone on that 青梅竹马buff switches
 * off, and 刺绣 does the same with 纯元周边, so their order matters.
 */
const offers = offered(
  {
    香料: [sachet, 'youren', '挂床头，香死他！', [], '阿嚏！呛鼻子喵！'],
    人淡如菊: [chrysanthemum, 'youren', '不争不抢。先拿来。'],
    猫薄荷: [grass, 'zuoren', '上头了！满地打滚！', bone('zuoren', '猫薄荷', true), '这草…能炒鸡蛋？'],
    青梅竹马buff: [icon('yarn'), 'zuoren', '从小玩到大的球！', bone('zuoren', '猫薄荷', false), '本宫不织毛衣！'],
    条头糕: [icon('moon-cake'), 'youren', '减肥，明天开始！'],
    刺绣: [icon('sewing-needle'), 'youren', '绣的鸳鸯，像鸭子…', bone('youren', '刺绣', true), '扎爪子！拿走！'],
    纯元周边: [portrait, 'zuoren', '挠两下，更好看了！', bone('youren', '刺绣', false), '又是她！撤了！'],
    歌声: [icon('microphone'), 'zuoren', '喵～半夜开演唱会！', wear('zuoren', '待机表情', '高兴表情'), '本宫五音不全…'],
    牡丹衣服: [icon('kimono'), 'youren', '限量款！别沾猫毛！'],
    卫嬿婉: [head('卫嬿婉'), 'youren', '会打麻将吗？坐！', joins('右卫嬿婉'), '她老抢我小鱼干！'],
    凌云彻: [head('凌云彻'), 'zuoren', '会上树救猫？留下！', joins('左凌云彻'), '他不会打牌，不要！'],
    晋中公公: [head('晋中公公'), 'zuoren', '铲屎的，就你了！', joins('左晋中公公'), '他输了会哭，不要！'],
    五阿哥: [head('五阿哥'), 'zuoren', '别揪尾巴！…算了玩吧。', joins('左五阿哥'), '小孩不许上牌桌！'],
    Tessaly皇后: [head('皇后'), 'youren', '姐姐快来！三缺一！', joins('右皇后'), '她对猫毛过敏！'],
    华妃: [head('华妃'), 'youren', '人齐了，开打！', joins('右华妃'), '她嗓门大，吓猫！'],
  },
  {
    people: {
      zuoren: { ...AT.zuoren, refuses: '这又不能抓！喵！' },
      youren: { ...AT.youren, refuses: '本宫不要，给猫！' },
    },
    labels: {
      香料: '香包',
      人淡如菊: '菊花',
      青梅竹马buff: '毛线球',
      条头糕: '点心',
      纯元周边: '旧画像',
      歌声: '话筒',
      牡丹衣服: '新衣服',
      卫嬿婉: '宫女',
      凌云彻: '侍卫',
      晋中公公: '公公',
      五阿哥: '小阿哥',
      Tessaly皇后: '皇后',
      华妃: '贵妃',
    },
    marks: { suffix: '地上', lie: 'kept', without: ['牡丹衣服', '卫嬿婉', '凌云彻', '晋中公公', '五阿哥', 'Tessaly皇后', '华妃'] },
    y: -530,
    side: 110,
  },
);

/**
 * Draws one stroke on each cheek, running outwards from 40 to 62 on either side of the middle.
 * Only the colour tells the two expressions apart.
 */
const mood = (colour: string) => onFace([-1, 1].map((side) => line(`M${side * 40} 26h${side * 22}`, colour, 8)));

/**
 * The bones 猫薄荷 and 刺绣 are switched off at the start, otherwise both would hold their gifts before
 * getting them. After a loss, revived puts the two back into their waiting pose before the offers
 * go on.
 */
export default level15(210, {
  name: '皇上今晚宠谁',
  title: '猫和娘娘争宠，帮她们分东西',
  hint: '猫爱抓、爱叫、爱人伺候；娘娘爱美、爱吃，还缺人打麻将！',
  answer: ['猫要人伺候，娘娘要人陪。', '给错了，两边都挠你！'],
  room: room('palace'),
  music: 'elegant',
  data: { downTimeNum: 180 },
  script: component(Level_15_210, offers.places),
  things: {
    zuoren: person(
      {
        look: 'consort',
        head: 'cat',
        hair: 'bald',
        hat: null,
        colour: '#f2b134',
        voice: 'girl',
        bones: { 猫薄荷: { on: 'handRight' } },
        slots: {
          猫薄荷: { on: '猫薄荷', picture: icon('herb'), width: 90, y: -16, turn: 180 },
          待机表情: { on: 'head', pictures: { 待机表情: mood('#ffb8c6'), 高兴表情: mood('#ff6f91') }, under: 'mouth' },
        },
      },
      { ...AT.zuoren, size: 1.05 },
    ),
    youren: person(
      {
        look: 'consort',
        bones: { 刺绣: { on: 'handRight' } },
        slots: { 刺绣: { on: '刺绣', picture: icon('duck'), width: 90, y: -16, turn: 180 } },
      },
      { ...AT.youren, size: 1.05 },
    ),
    ...several(names, '左', (guest) => person(guests[guest], { x: -500, y: -250, size: guest === '皇上' ? 1 : 0.72 })),
    ...several(names, '右', (guest) => person(guests[guest], { x: 500, y: -250, size: guest === '皇上' ? 1 : 0.72 })),
    场景1: prop(roundTable({ width: 340 }), { x: 195, y: -540, hidden: true }),
    成功皇后: prop(icon('mahjong-red-dragon'), { x: -800, y: -600, width: 90 }),
    ...offers.things,
  },
  start: [
    show('香料'),
    bone('zuoren', '猫薄荷', false),
    bone('youren', '刺绣', false),
    say('zuoren', '皇上今晚来摸我！喵！', 'sly'),
    say('youren', '呸！来看我的！', 'angry'),
  ],
  touches: {
    zuoren: onTap(say('zuoren', '摸头可以，肚子不行！')),
    youren: onTap(say('youren', '本宫竟输给一只猫？', 'angry')),
  },
  items: offers.items,
  states: offers.states,
  won: [
    sound('gong'),
    moveTo('左皇上', { x: -20, y: -120 }, 0.8),
    say('左皇上', '朕来了！谁想朕了？', 'happy'),
    play('zuoren', '睡觉'),
    say('zuoren', '困了，别碰我。'),
    popUp('场景1'),
    moveTo('成功皇后', { x: 195, y: -425 }, 0.5),
    play('youren', '开心'),
    say('youren', '别挡光！碰！', 'angry'),
    play('左皇上', '惊讶', 0.6),
    say('左皇上', '那…朕给你们倒茶？', 'sad'),
    wait(0.7),
  ],
  lost: [
    play('zuoren', '生气'),
    play('youren', '生气'),
    moveTo('右皇上', { x: 0, y: -120 }, 0.7),
    say('右皇上', '又吵架？朕回去批奏折。', 'sad'),
  ],
  revived: [play('zuoren', '待机'), play('youren', '待机'), offers.again],
  roads: offers.roads,
});
