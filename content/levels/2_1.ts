/*
 * Builds a search in a dark kitchen: a torch is dragged over pairs of eyes, and whoever stands in
 * its light can be tapped. The people and the furniture belong to a hidden layer that the torch
 * uncovers, while the eyes and the areas that answer with a line lie outside it. Finding the four
 * eaters wins and finding the mother loses. After a win the people are moved out of that layer
 * into the lit room, and the same family also makes the picture of the answer.
 */
import { Sprite } from '#engine';
import { cupboard, fridge, sink, table, wallCupboards, window } from '../art/furniture';
import { icon } from '../art/icons';
import { compose, draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, glow, line } from '../art/shapes';
import { component, node, snapshot, sprite } from '../kit';
import {
  area, drag, finish, found, hiddenLayer, hide, lensFor, level2, LOW_PICTURE, lose, nodesOf, onTap, person, play, prop, put,
  putInto, raise, say, show, sound, tap, tell, thing, wait,
} from '../kit/level';

const { width, height } = LOW_PICTURE;
/** How far the torch shines. */
const LIGHT = 165;

/** The lamps are bright, and yet it is night outside. */
const kitchenAtNight = (furnished: boolean) =>
  draw(
    width,
    height,
    place(room('kitchen', { ...LOW_PICTURE, furnished }), 0, 0),
    place(window({ width: 190, height: 200, sky: 'night' }), 300, 104),
  );
/**
 * Bare, because the furniture in the light is added as separate props. The furnished one is for
 * the dark room, the ending and the answer.
 */
const kitchen = kitchenAtNight(false);
const whole = kitchenAtNight(true);
/**
 * The cover ends in e0, about 88 percent opaque, so the furnished room still shows through
 * faintly.
 */
const dark = draw(width, height, place(whole, 0, 0), box(0, 0, width, height, 0, '#0d0a2ee0'));

/** All that can be seen of somebody in the dark. */
const eyes = draw(
  90,
  40,
  [22, 68].map((x) => [disc(x, 20, 17, '#ffffff'), disc(x + 4, 22, 8, '#1d1838')]),
);
/**
 * The brows have the dark blue of the cover over the room, so they seem to cut into the whites.
 * With the red pupils they mark the one not to touch.
 */
const angryEyes = draw(
  90,
  44,
  [22, 68].map((x) => [disc(x, 24, 17, '#ffd9d9'), disc(x, 26, 8, '#d81f3f')]),
  `<path d="M0 2 L42 18 L42 0 Z M90 2 L48 18 L48 0 Z" fill="#0d0a2e"/>`,
);
const beam = draw(2 * LIGHT, 2 * LIGHT, disc(LIGHT, LIGHT, LIGHT, glow('#fff3b000', '#fff3b000', '#fff3b055')));

/** What one hears from there when only eyes can be seen. */
const inTheDark = [
  ['黑影一', { x: -30, y: -204 }, '黑暗里：喵～喵～'],
  ['黑影二', { x: -250, y: 0 }, '黑暗里：我是冰箱。'],
  ['黑影三', { x: 80, y: -34 }, '黑暗里：你看不见我…'],
  ['黑影四', { x: -205, y: -322 }, '黑暗里：喵？汪！'],
  ['黑影五', { x: 285, y: -24 }, '黑暗里：再点一下试试。'],
] as const;

/**
 * Whoever is moved here needs his eyes moved too, and his place in inTheDark, which also sets the
 * mark in the answer. The father stands at y -300 and his eyes at -204, 96 higher.
 */
const family = {
  奶奶: person({ look: 'granny', holds: 'shortcake' }, { x: -250, y: -90, plays: '吃' }),
  弟弟: person({ look: 'fatBoy', holds: 'poultry-leg' }, { x: 80, y: -90, plays: '吃' }),
  妈妈: person({ look: 'mum', mood: 'angry', holds: 'thong-sandal' }, { x: 285, y: -120, plays: '生气' }),
  爸爸: person({ look: 'uncle', holds: 'steaming-bowl' }, { x: -30, y: -300, plays: '吃' }),
  小狗: person('dog', { x: -230, y: -370 }),
};
/**
 * Makes a copy with the layer added to its place. The family itself stays without it, since the
 * snapshot has no such layer.
 */
const atNight = <const N extends keyof typeof family>(name: N) => ({ ...family[name], place: { ...family[name].place, inside: '亮处' } });

/** The answer: all of them with the light on, and who must not be touched. */
const lit = snapshot(node('huaPre', LOW_PICTURE, component(Sprite, { frame: whole }), nodesOf(family)), width, height);
const above = 260;
const caught = compose(
  [
    { picture: lit, y: -above },
    draw(
      width,
      height,
      inTheDark.map(([name, { x, y }]) => {
        // Turns a place counted from the middle with y upwards into one counted from the top left
        // with y downwards, less the 260 cut off above. For y -204 this gives height / 2 - 56.
        const [left, top] = [width / 2 + x, height / 2 - y - above];
        return name === '黑影五'
          ? ['#ffffff', '#ee2f45'].map((colour, i) => line(`M${left - 60} ${top - 60}l120 120m0 -120l-120 120`, colour, i ? 18 : 30))
          : ['#ffffff', '#ee2f45'].map((colour, i) => line(`M${left - 84} ${top}a84 84 0 1 0 168 0a84 84 0 1 0 -168 0`, colour, i ? 10 : 18));
      }),
    ),
  ],
  { width, height: height - above },
);

/** Steps into the light. */
const seat = <const N extends string>(name: N, x: number, plays: string, y = -110) => [
  putInto(name, '开灯'),
  put(name, { x, y }),
  play(name, plays),
];

/**
 * The torch carries the lens for 亮处, so a person is found by dragging it there and then tapping,
 * as the roads do. The mother is a decoy whose find ends in lose(). On winning, the torch goes and
 * the lit room is shown before the people are seated. seat() puts a person into that room first
 * and sets the place afterwards, so that the numbers are counted from the new parent.
 */
export default level2(1, {
  name: '停电夜宵',
  title: '停电了！揪出四个偷吃的',
  hint: '拖手电筒照一照，照亮了再点。\n红眼睛那位，千万别惹！',
  answerPictures: [caught],
  answer: ['红眼睛的是妈妈，', '她一醒，谁也别想吃！'],
  room: dark,
  music: 'sneaky',
  data: { downTimeNum: 90 },
  things: {
    爸爸的眼: prop(eyes, { x: -30, y: -204, width: 74 }),
    奶奶的眼: prop(eyes, { x: -250, y: 0, width: 70 }),
    弟弟的眼: prop(eyes, { x: 80, y: -34, width: 70 }),
    小狗的眼: prop(eyes, { x: -205, y: -322, width: 58 }),
    妈妈的眼: prop(angryEyes, { x: 285, y: -24, width: 76 }),
    亮处: thing({ ...LOW_PICTURE }, sprite(kitchen), hiddenLayer('亮处', LIGHT)),
    吊柜: prop(wallCupboards({ width: 230 }), { inside: '亮处', x: 250, y: 320 }),
    冰箱: prop(fridge({ width: 210 }), { inside: '亮处', x: -265, y: 60 }),
    水槽: prop(sink({ width: 270 }), { inside: '亮处', x: 60, y: -20 }),
    橱柜: prop(cupboard({ width: 220 }), { inside: '亮处', x: 290, y: -60 }),
    奶奶: atNight('奶奶'),
    弟弟: atNight('弟弟'),
    妈妈: atNight('妈妈'),
    爸爸: atNight('爸爸'),
    小狗: atNight('小狗'),
    香肠: prop(icon('hot-dog'), { inside: '亮处', x: -120, y: -400, width: 90 }),
    // Over the layer of the light, whose people would take the touch of their eyes.
    ...Object.fromEntries(inTheDark.map(([name, place]) => [name, area({ ...place, width: 120, height: 90 })])),
    手电筒: thing(
      { x: 150, y: -330, width: 1.75 * LIGHT, height: 1.75 * LIGHT },
      lensFor('亮处'),
      node('beam', {}, sprite(beam)),
      node('torch', { x: 0.6 * LIGHT, y: -0.6 * LIGHT, angle: 10 }, sprite(icon('flashlight', { size: 104 }))),
    ),

    开灯: prop(whole, { hidden: true }),
    餐桌: prop(table({ width: 620 }), { inside: '开灯', y: -390, zIndex: 1 }),
    面: prop(icon('steaming-bowl'), { inside: '开灯', x: -120, y: -262, width: 120, zIndex: 2 }),
    蛋糕: prop(icon('shortcake'), { inside: '开灯', x: 130, y: -262, width: 110, zIndex: 2 }),
  },
  start: [say('妈妈', '谁在厨房？', 'angry')],
  touches: Object.fromEntries(inTheDark.map(([name, , line]) => [name, onTap(tell(line))])),
  finds: {
    爸爸: found('爸爸', {}, say('爸爸', '我在检查保质期！', 'scared')),
    奶奶: found('奶奶', {}, say('奶奶', '嘘…医生不让我吃甜的。', 'sly')),
    弟弟: found('弟弟', {}, say('弟弟', '我在梦游，别叫醒我。', 'sly')),
    小狗: found('小狗', {}, say('小狗', '汪！我是来抓贼的！', 'surprised')),
    妈妈: found('妈妈', { decoy: true }, sound('slap'), say('妈妈', '都不睡觉是吧？', 'angry'), lose()),
  },
  won: [
    finish('hideAllYuan'),
    hide('手电筒'),
    show('开灯'),
    seat('奶奶', -285, '害羞'),
    seat('爸爸', -115, '害羞'),
    seat('弟弟', 58, '害羞', -150),
    seat('妈妈', 215, '生气'),
    putInto('小狗', '开灯'),
    raise('小狗', 3),
    put('小狗', { x: -235, y: -430 }),
    play('小狗', '开心'),
    sound('click'),
    wait(0.5),
    say('妈妈', '都给我站好！', 'angry'),
    play('妈妈', '吃'),
    say('妈妈', '…给我也留一碗。', 'sly'),
    [play('奶奶', '开心'), play('爸爸', '开心'), play('弟弟', '欢呼'), wait(0.8)],
  ],
  lost: [say('妈妈', '还敢拿灯照我？全都刷牙去！', 'angry')],
  roads: {
    win: [
      drag('手电筒', '爸爸'),
      tap('手电筒'),
      drag('手电筒', '小狗'),
      tap('手电筒'),
      drag('手电筒', '奶奶'),
      tap('手电筒'),
      drag('手电筒', '弟弟'),
      tap('手电筒'),
    ],
    lose: [drag('手电筒', '妈妈'), tap('手电筒')],
  },
});
