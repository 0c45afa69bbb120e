/*
 * Sets up a walk along a creaking corridor in which the player puts soft things under nv's feet,
 * one for each step. Tapping something from quiet locks it, slides it to 落脚点, counts it and calls
 * finish('yidong_'). The knife, the cucumber and the stocking go through trap instead, which warns
 * first and reports its own ending on the second tap. The table quiet feeds the props, the touches
 * and the winning road, while the counters on 路 set off the remarks at steps 6, 9 and 12.
 */
import { Level_15_170 } from '../../src/script/game/Game_15/Level_15_170';
import { bed, door } from '../art/furniture';
import { towel } from '../art/cast/haunted';
import { icon, type IconName } from '../art/icons';
import { cart } from '../art/props';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { pillow } from '../art/cast/tortoise';
import { component, label, node, ref } from '../kit';
import {
  again, area, countTo, finish, handOver, level15, lines, meanwhile, moveHome, moveOver, onKnocks, onTake, onTap, person,
  play, prop, say, shake, show, sound, tap, touchable, wait, type Thing,
} from '../kit/level';

/** A dormitory corridor, seen from above: boards that creak, and a wall at its end. */
const corridor = draw(
  750,
  1250,
  box(0, 0, 750, 1250, 0, '#a5795f'),
  Array.from({ length: 7 }, (_, i) => [
    box(i * 108 + 3, 250, 102, 1000, 0, i % 2 ? '#b98a6c' : '#b08264'),
    [0, 1].map((n) => box(i * 108, 460 + ((i * 230 + n * 460) % 760), 108, 6, 0, '#946a52')),
  ]),
  box(0, 0, 750, 250, 0, '#a9a3da'),
  box(0, 236, 750, 22, 0, '#5f5790'),
);
/**
 * The two stripes, at 14 and 78, leave the band between them free for the word 出口.
 */
const mat = draw(240, 100, box(0, 4, 240, 96, 22, '#2f7a5a'), box(0, 0, 240, 92, 22, '#4fae82'), line('M20 14H220M20 78H220', '#8fd6b2', 5));
const stocking = draw(90, 140, path('M18 4H52V76L84 108Q92 130 68 134L20 96Q12 60 18 4z', '#3b3559'), line('M20 10H50', '#f28ab2', 9));
/**
 * Drawn over the whole stocking, so both have the same outline, with skin-coloured discs that read
 * as holes. The exclamation marks only tell the compiler that each pair does hold two numbers.
 */
const tornStocking = draw(90, 140, place(stocking, 0, 0), [[34, 40], [40, 74], [62, 112]].map(([x, y]) => disc(x!, y!, 9, '#ffd7c2')));
/** Somebody sleeps with the blanket over her head, it seems. */
const hump = draw(
  230,
  124,
  place(pillow, 2, 46, { width: 100, angle: -14 }),
  path('M34 124Q18 40 92 20Q160 -6 204 40Q228 70 226 124z', '#c4637a'),
  path('M34 118Q18 34 92 14Q160 -12 204 34Q228 64 226 118z', '#d97a8a'),
  line('M74 66Q110 36 160 44M112 96Q146 74 190 84', '#e9a0ad', 7),
);
/**
 * The crop is in fractions of the icon: left, top, width, height. So [0.5, 0, 0.5, 1] is its right
 * half.
 */
const half = (crop: readonly [number, number, number, number]) => icon('cucumber', { crop });
/**
 * The halves tilt opposite ways, by -18 and 22, so that the break shows between them.
 */
const brokenCucumber = draw(130, 110, place(half([0, 0, 0.5, 1]), 0, 4, { height: 100, angle: -18 }), place(half([0.5, 0, 0.5, 1]), 74, 4, { height: 100, angle: 22 }));

/** Soft things, on either side of her way. */
const quiet = {
  枕头: [pillow, 60, 270],
  泰迪熊: ['teddy-bear', 180, 270],
  拖鞋: ['thong-sandal', 300, 270],
  毛巾: [towel, 190, 130],
  面包: ['bread', 305, 130],
  毛线: ['yarn', 210, -10],
  手套: ['gloves', 310, -10],
  棉花糖: ['cloud', 300, -150],
  袜子: ['socks', -310, 40],
  海绵: ['sponge', -205, -80],
  围巾: ['scarf', -310, -220],
  甜甜圈: ['doughnut', -205, -220],
  帽子: ['billed-cap', -310, -360],
  书包: ['backpack', -200, -360],
  饭团: ['rice-ball', -100, -500],
} as const satisfies Record<string, readonly [IconName | Picture, number, number]>;
type Quiet = keyof typeof quiet;
/**
 * Object.keys keeps the order of the table, since no name is a number, and the winning road taps
 * them in that order. It returns plain strings, hence the cast.
 */
const names = Object.keys(quiet) as Quiet[];

/**
 * Built from the table, so a new row gets its prop without further work. The cast gives back the
 * names that Object.fromEntries drops from the type.
 */
const lying = Object.fromEntries(
  names.map((name) => {
    // The type widens the fifteen literal rows to one shape, in which a string is an icon's name
    // and anything else a finished drawing.
    const [picture, x, y]: readonly [IconName | Picture, number, number] = quiet[name];
    return [name, prop(typeof picture === 'string' ? icon(picture) : picture, { x, y, width: 104 })];
  }),
) as Record<Quiet, Thing>;
/** Now and then something stirs. */
const steps = [6, 9, 12] as const;
/**
 * All three counters are on 路 and run with each soft thing taken. Only the first passes 1 and the
 * others 0, so one step adds up to 1 and not 3. With fifteen things, step 9 leaves six and step 12
 * leaves three, as her remarks say; adding a row to quiet makes those lines wrong.
 */
const counted = steps.map((peak) => countTo(peak, '路', `第${peak}步`, peak === 6 ? 1 : 0));

/** It slides under her foot, and stays there. */
const underFoot = Object.fromEntries(
  names.map((name) => [name, onTake(touchable(name, false), sound('whoosh'), moveOver(name, '落脚点', 0.2), counted, handOver(finish('yidong_')))]),
);
/** She warns whoever taps it once, or pulls it. */
const trap = <const N extends string>(name: N, spot: string, warning: string) => {
  // onTake gives back a pair, and only its second part, the answer to a pull, is kept. Taps are
  // left to onKnocks below, which needs to tell the first from the second.
  const [, pulled] = onTake<N | 'nv'>(moveHome(name, 0.2), say('nv', warning, 'scared'));
  // The first tap gets the warning alone. The second slides the thing under her foot and finishes
  // with its own ending, such as yidong_huanggua for 黄瓜, which is why the losing road taps it
  // twice.
  return [...onKnocks(2, say('nv', warning, 'scared'), moveOver<N, '落脚点'>(name, '落脚点', 0.2), handOver(finish(`yidong_${spot}`))), again(pulled!)];
};

/**
 * A whole street used as the picture of 夜市. It lies over the corridor at zIndex 50 and stays
 * hidden until won shows it, together with the people and the stall inside it.
 */
const nightMarket = room('street', { time: 'night', seed: 2 });

/**
 * 落脚点 is inside nv, so the place where things land goes along with her. She starts at x -70 - 120
 * = -190, and the hidden 破丝袜 and 断黄瓜 lie at that same x, near her feet. The refs hand the script
 * both the whole and the broken props. lost holds back for 3.6 before she speaks, and the three
 * list remarks wait 1.2 so that they don't talk over the step itself.
 */
export default level15(170, {
  name: '溜出宿舍撸串',
  title: '给她垫脚，别吵醒宿管',
  hint: '地板会响，点软乎乎的东西给她垫脚。脆的、尖的、一踩就破的，可别垫！',
  answer: ['软的踩着没声音，', '脆的一踩，全楼都醒！'],
  room: corridor,
  music: 'sneaky',
  script: component(Level_15_170, {
    nv: ref('nv'),
    huaren: ref('huaren'),
    huanggua: ref('黄瓜'),
    huangguaD: ref('断黄瓜'),
    siwa: ref('丝袜'),
    siwaD: ref('破丝袜'),
  }),
  data: { downTimeNum: 120 },
  sounds: {
    踩刀刃: { kind: 'tone', name: 'cut' },
    黄瓜断了: { kind: 'tone', name: 'crash' },
    丝袜撕裂: { kind: 'tone', name: 'rub' },
    ...lines('girl', 'scared', '哎呦我的脚~', '还不够~再来~'),
    ...lines('girl', 'happy', '够了够了~我先溜了~'),
    ...lines('woman', 'angry', '你是当我不存在么~'),
  },
  things: {
    出口: prop(mat, { x: 235, y: -560 }, node('字', { y: 2, color: 0xffffff }, label('出口', { size: 44 }))),
    宿管床: prop(bed({ width: 300, colour: '#d97a8a' }), { x: 170, y: 440 }),
    鼓包: prop(hump, { x: 196, y: 462, width: 200 }),
    呼噜: prop(icon('zzz'), { x: 110, y: 540, width: 80 }),
    宿管室: prop(door({ width: 150, height: 250, colour: '#b8433c', open: true }), { x: -280, y: 495 }),
    ...lying,
    水果刀: prop(icon('kitchen-knife'), { x: -205, y: 40, width: 92 }),
    黄瓜: prop(icon('cucumber'), { x: -310, y: -80, width: 96 }),
    丝袜: prop(stocking, { x: -310, y: -500, width: 70 }),
    路: area({ x: -70, y: 70, width: 1, height: 1 }),
    破丝袜: prop(tornStocking, { x: -190, y: 240, width: 80, hidden: true }),
    断黄瓜: prop(brokenCucumber, { x: -190, y: 240, width: 110, hidden: true }),
    nv: person({ look: 'schoolgirl', wear: 'pyjamas', shoes: 'bare', animations: { dou: 'shiver' } }, { inside: '路', x: -120, y: 200, anchorY: 0, size: 0.66, also: ['dou'] }),
    落脚点: area({ inside: 'nv', x: 19, y: -40, width: 10, height: 10 }),
    门口: area({ x: 80, y: 15, width: 1, height: 1 }),
    huaren: person({ look: 'auntie', holds: 'oden', animations: { daiji_2: 'angry' } }, { inside: '门口', x: -340, y: 900, anchorY: 0, size: 0.76, also: ['daiji_2'] }),
    夜市: prop(nightMarket, { zIndex: 50, hidden: true }),
    烤串摊: prop(cart({ width: 380 }), { inside: '夜市', x: -40, y: -330 }),
    串: prop(icon('oden'), { inside: '夜市', x: -40, y: -200, width: 130 }),
    串串: prop(icon('oden'), { inside: '夜市', x: 50, y: -200, width: 130 }),
    馋妹: person({ look: 'schoolgirl', wear: 'pyjamas', shoes: 'bare' }, { inside: '夜市', x: -250, y: -270, size: 0.85 }),
    阿姨: person({ look: 'auntie', holds: 'oden' }, { inside: '夜市', x: 240, y: -240, size: 0.95, plays: '吃' }),
  },
  start: [say('nv', '宿管阿姨睡了…撸串去！', 'sly'), say('nv', '地板响，快给我垫脚！', 'scared')],
  touches: {
    ...underFoot,
    水果刀: trap('水果刀', 'bishou', '尖的！想扎死我？'),
    黄瓜: trap('黄瓜', 'huanggua', '脆的！一踩就响！'),
    丝袜: trap('丝袜', 'siwa', '一踩就破，刺啦！'),
    nv: onTap(say('nv', '别戳！我站不稳！', 'scared')),
    鼓包: onTap(say('nv', '嘘！别碰阿姨！', 'scared')),
    出口: onTap(say('nv', '还没走到呢。')),
  },
  lists: {
    第6步: [wait(1.2), meanwhile(shake('鼓包', 0.6, 5)), say('nv', '嘘…阿姨翻身了？', 'scared')],
    第9步: [wait(1.2), say('nv', '闻到孜然味了！还差六步！', 'happy')],
    第12步: [wait(1.2), say('nv', '还差三步，口水别滴！', 'scared')],
  },
  won: [
    wait(1),
    sound('door'),
    show('夜市'),
    play('馋妹', '欢呼'),
    say('馋妹', '老板，二十串！', 'happy'),
    wait(0.2),
    say('阿姨', '怎么才来？都凉了。', 'happy'),
    play('馋妹', '惊讶'),
    sound('boing'),
    wait(0.5),
    say('馋妹', '那…床上睡的是谁？', 'surprised'),
    say('阿姨', '枕头。嘘——', 'sly'),
    wait(1),
  ],
  lost: [wait(3.6), say('nv', '垫错东西，露馅了…', 'sad'), say('nv', '阿姨…我梦游…', 'scared'), wait(0.3)],
  roads: {
    win: [...names.map((name) => tap(name))],
    lose: [tap('枕头'), tap('黄瓜', 2)],
  },
});
