/*
 * Describes a driving level in which a sleeping father must be woken at the wheel. Two copies of
 * one landscape panel are handed to the level script as its backgrounds, and the family, steering
 * wheel, body and wheels all sit inside one car node, so moving or scaling that node carries them
 * along. Most tray things wake him for a moment and are used up, the receipt wins at once, and the
 * lullaby pillow loses on its second use. The won scene then brings in a tow truck and explains
 * the smooth ride.
 */
import { Level_15_44 } from '../../src/script/game/Game_15/Level_15_44';
import { icon } from '../art/icons';
import { cloud, pine, tree } from '../art/landscape';
import { draw, stand } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line, oval, path } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, drag, dropped, hide, jumpBy, level15, lose, meanwhile, moveHome, moveTo, onTap, person, play, prop, say, scaleTo,
  shake, show, sound, step, wait, WARNED, win,
} from '../kit/level';

/**
 * Width of one panel and also the distance between the two, as bg2 sits at -W. The drawing has to
 * close on itself: the hills start and end at height 640 with the same slope, and the road marks
 * repeat every 250, so the one after 560 would fall at 810, which is 60 on the next panel.
 */
const W = 750;
/** Its right edge goes on at its left one. */
const panel = draw(
  W,
  1250,
  box(0, 0, W, 860, 0, down('#7cc8f7', '#dff3ff')),
  stand(cloud({ width: 190 }), 170, 260),
  stand(cloud({ width: 140 }), 540, 360),
  path(`M0 640Q187 470 375 640T${W} 640V880H0Z`, '#a9dca0'),
  stand(pine({ width: 130 }), 110, 770),
  stand(tree({ width: 190 }), 330, 780),
  stand(pine({ width: 110 }), 520, 765),
  stand(tree({ width: 150 }), 660, 775),
  box(0, 755, W, 130, 0, '#7cc06a'),
  box(0, 870, W, 380, 0, '#6b6a80'),
  box(0, 870, W, 14, 0, '#f6f1f7'),
  [0, 1, 2].map((i) => box(i * 250 + 60, 1062, 130, 14, 6, '#f6f1f7')),
);

/**
 * The car faces left, with its lamp at x 34 and the windscreen post near 190; above the doors it
 * is open. It is listed after the people in 车 so that it covers their lower halves, and before the
 * wheels so that those stay in front.
 */
const car = draw(
  680,
  230,
  path('M10 150Q4 96 60 84L150 70Q168 20 190 8L204 14Q196 40 190 66H600Q664 70 670 130V176Q668 196 640 196H40Q12 196 10 150Z', '#f8554b'),
  path('M10 150H670V176Q668 196 640 196H40Q12 196 10 150Z', '#c93a3a'),
  line('M250 78V190M450 78V190', '#c93a3a', 6),
  box(270, 96, 50, 12, 6, '#ffd1cc'),
  box(470, 96, 50, 12, 6, '#ffd1cc'),
  oval(34, 118, 18, 14, '#fff3b8'),
);
/**
 * The cross on the hub is what makes turning visible, as plain discs would look still. Start turns
 * each wheel by 108000 in 300 seconds, 360 a second or one full turn, alongside the dialogue.
 */
const wheel = draw(130, 130, disc(65, 65, 64, '#3a3350'), disc(65, 65, 34, '#d5d3e2'), line('M65 36V94M36 65H94', '#8a87a5', 9));
/**
 * The ring is written as raw markup because it needs an outline without a fill. Radius 38 plus
 * half the stroke reaches 44, inside the 48 available. It is a prop apart from the body so that it
 * can be tapped and can jump off in the won scene.
 */
const steering = draw(96, 96, `<circle cx="48" cy="48" r="38" fill="none" stroke="#3a3350" stroke-width="12"/>`, line('M12 48H84M48 48V84', '#3a3350', 9));
/**
 * Cab on the left and crane arm reaching to the right, towards the car. In the won scene the car
 * shrinks to 0.7 around x 135, putting its nose near -103, while the truck stops at -225 with its
 * cable near -82, so the hook ends up over the bonnet.
 */
const truck = draw(
  330,
  330,
  box(120, 150, 210, 110, 10, '#ffc21f'),
  path('M6 250V160Q8 110 60 106H130V260H16Q6 260 6 250Z', '#3f8fe0'),
  box(26, 126, 74, 60, 10, '#d9f1ff'),
  line('M250 160L316 40', '#4b4570', 16),
  line('M316 40V130', '#8a87a5', 6),
  [70, 250].map((x) => [disc(x, 268, 40, '#3a3350'), disc(x, 268, 18, '#d5d3e2')]),
);

/** It helps for a moment. */
const tried = <const N extends string>(name: N, tone: 'bubbles' | 'sizzle' | 'alarm', words: string, mood: 'happy' | 'scared') => [
  dropped<'爸爸', never, N | '爸爸'>('爸爸', {}, hide(name), sound(tone), play('爸爸', '惊讶', 0.3), say('爸爸', words, mood), play('爸爸', '睡觉', 0.5)),
  dropped<'妈妈', never, N | '妈妈'>('妈妈', {}, moveHome(name), say('妈妈', '我醒着呢！给他！', 'angry')),
  dropped<'儿子', never, N | '儿子'>('儿子', {}, moveHome(name), say('儿子', '又不是我开车！', 'scared')),
];

/**
 * Coffee, pepper and alarm clock add no state: on 爸爸 they vanish and he is asleep again after 0.3
 * seconds, on the others they go home. The pillow's first drop on him adds WARNED and returns it,
 * so the second matches the row above and loses. The receipt needs no preparation. The won scene
 * clears the other tray things but not the receipt, which its own drop has hidden already. Revived
 * sits up only mother and son, leaving the father asleep for another try.
 */
export default level15(44, {
  name: '老爸开车真稳',
  title: '叫醒开车的爸爸',
  hint: '咖啡、辣椒、闹钟都只管三秒。妈妈的购物小票，才是世界上最提神的东西！',
  answer: ['咖啡只管三秒，', '账单能管一辈子！'],
  room: room('sky', { furnished: false }),
  music: 'playful',
  script: component(Level_15_44, { bg1: ref('bg1'), bg2: ref('bg2') }),
  things: {
    bg1: prop(panel, {}),
    bg2: prop(panel, { x: -W }),
    拖车: prop(truck, { x: -560, y: -255, hidden: true, scale: 0.95, voice: 'man' }, node('字', { x: 62, y: -42, color: 0x7a2230 }, label('拖车', { size: 56 }))),
    车: area({ x: 10, y: -250, width: 680, height: 400 }),
    妈妈: person('mum', { inside: '车', x: 60, y: 130, size: 0.86, plays: '坐' }),
    儿子: person('boy', { inside: '车', x: 235, y: 110, size: 0.9, plays: '坐' }),
    爸爸: person('dad', { inside: '车', x: -120, y: 130, size: 0.86, plays: '睡觉' }),
    方向盘: prop(steering, { inside: '车', x: -195, y: 70 }),
    车身: prop(car, { inside: '车', y: -15 }),
    前轮: prop(wheel, { inside: '车', x: -205, y: -105 }),
    后轮: prop(wheel, { inside: '车', x: 210, y: -105 }),
    咖啡: prop(icon('hot-beverage'), { x: -285, y: -528, width: 110 }),
    辣椒: prop(icon('hot-pepper'), { x: -143, y: -528, width: 105 }),
    闹钟: prop(icon('alarm-clock'), { x: 0, y: -528, width: 105 }),
    枕头: prop(icon('zzz'), { x: 143, y: -528, width: 100 }, node('字', { y: -66, color: 0xffffff }, label('摇篮曲', { size: 28 }))),
    小票: prop(icon('receipt'), { x: 285, y: -528, width: 110 }, node('字', { y: -66, color: 0xffffff }, label('妈妈的小票', { size: 28 }))),
  },
  start: [
    meanwhile(
      step({ type: 'rotateBy', node: '前轮', value: 108000, time: 300 }),
      step({ type: 'rotateBy', node: '后轮', value: 108000, time: 300 }),
    ),
    say('儿子', '妈！爸睡着了！', 'scared'),
    say('妈妈', '他还在开车呢！', 'scared'),
  ],
  touches: {
    爸爸: onTap(shake('爸爸', 0.4), say('爸爸', '我没睡…呼…', 'sad')),
    妈妈: onTap(say('妈妈', '小票？别给他看！', 'scared')),
    儿子: onTap(say('儿子', '爸开车从来不颠！', 'happy')),
    方向盘: onTap(sound('phone'), say('爸爸', '嘀…嘀…呼…', 'sad')),
  },
  items: {
    咖啡: tried('咖啡', 'bubbles', '精神了！…呼…', 'happy'),
    辣椒: tried('辣椒', 'sizzle', '辣辣辣！…呼…', 'scared'),
    闹钟: tried('闹钟', 'alarm', '下车？再睡五分钟…', 'happy'),
    枕头: [
      dropped('爸爸', { if: [WARNED] }, hide('枕头'), lose()),
      dropped('爸爸', { adds: [WARNED] }, moveHome('枕头'), say('妈妈', '还给他唱摇篮曲？！', 'angry')),
      dropped('妈妈', {}, moveHome('枕头'), say('妈妈', '我睡了，谁盯着他？', 'angry')),
    ],
    小票: [
      dropped('爸爸', {}, hide('小票'), sound('gasp'), play('爸爸', '惊讶', 0.5), say('爸爸', '一个包三万？！！', 'surprised'), win()),
      dropped('妈妈', {}, moveHome('小票'), say('妈妈', '快藏起来，别让他看见！', 'scared')),
    ],
  },
  states: { other: [WARNED] },
  won: [
    play('爸爸', '惊讶'),
    sound('crash'),
    meanwhile(jumpBy('方向盘', { x: 72, y: 22, height: 110 }, 0.4)),
    say('爸爸', '方向盘掉了！！', 'scared'),
    say('儿子', '可是…车还在走？', 'surprised'),
    show('拖车'),
    sound('slide'),
    hide('咖啡', '辣椒', '闹钟', '枕头'),
    meanwhile(scaleTo('车', 0.7, 0.8), moveTo('车', { x: 135, y: -300 }, 0.8)),
    moveTo('拖车', { x: -225, y: -285 }, 0.8),
    wait(0.3),
    say('拖车', '大哥，你车早上就坏了！', 'happy'),
    say('爸爸', '怪不得…开得这么稳。', 'sly'),
    wait(0.4),
  ],
  lost: [play('爸爸', '睡觉'), play('儿子', '睡觉', 1.2), sound('crash'), shake('车', 0.6, 6), play('妈妈', '睡觉'), say('儿子', '全睡着了，谁开车？', 'scared')],
  revived: [play('妈妈', '坐'), play('儿子', '坐'), say('妈妈', '都醒醒！再想办法！', 'angry')],
  roads: {
    win: [drag('小票', '爸爸')],
    lose: [drag('咖啡', '爸爸'), drag('枕头', '爸爸'), drag('枕头', '爸爸')],
  },
});
