/*
 * Sets up a train scene in which a trolley can pass once a stool, a sleeping man's leg and a
 * girl's long hair are out of its way. The state Deng stands for the stool and is set at the
 * start, so here progress means losing it, while 10 and 扎 are gained for the leg and the hair.
 * Tapping the trolley tests the three and either wins or names one obstacle. Dropping 辣条 on the
 * sleeper twice loses.
 */
import { Skeleton } from '#engine';
import { Level_15_247 } from '../../src/script/game/Game_15/Level_15_247';
import { icon } from '../art/icons';
import { shelf } from '../art/mealtime';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path, type Shape } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, bone, drag, dropped, finish, hide, level15, lift, lose, meanwhile, moveBy, moveHome, moveTo, onTap, onTouch, person,
  play, popUp, prop, reach, say, shake, show, sound, tap, tapped, turnTo, win,
} from '../kit/level';

/** Around his hip, so that the leg begins where it should. */
const aisle = (...shapes: Shape[]): Picture => draw(720, 320, `<g transform="translate(360 160)">${[shapes].flat(9).filter(Boolean).join('')}</g>`);
/**
 * Coordinates count from the hip, which aisle puts at 360, 160, so the negative x values run left
 * into the aisle. The figure's own left leg is switched off at the start and comes back after the
 * tickling, or he would show two.
 */
const leg = [line('M-16 6L-262 22', '#2f7fe0', 36), line('M-262 22L-282 22', '#fcc9a6', 22), path('M-282 44Q-330 40 -318 -22Q-300 -34 -282 -4z', '#f8554b'), disc(-292, 20, 5, '#ffffff')];
/**
 * The seat's top is at 40, just where the heel end rests: its middle is at 22 and half of the 36
 * wide stroke is 18. In the joint picture the stool comes first, so the leg lies over it.
 */
const stool = [box(-270, 40, 110, 18, 8, '#c98f4a'), line('M-256 58L-264 116M-174 58L-166 116', '#a5663f', 12)];
const seat = draw(130, 90, box(10, 0, 110, 18, 8, '#c98f4a'), line('M24 18L16 84M106 18L114 84', '#a5663f', 12));
/**
 * No shapes, but the same 720 by 320 as the others, so the slot keeps its place when stool and leg
 * are both gone.
 */
const empty = aisle();
/**
 * For the closing scene, where it stands in for the left leg that is switched off on 乘务员 just
 * before.
 */
const herLeg = draw(250, 80, line('M236 30L60 44', '#fcc9a6', 26), path('M64 66Q14 66 22 6Q42 -4 62 28z', '#5a3a3a'));

/**
 * Drawn once for both trolleys. The goods of the middle row end at 146, just above the shelf line
 * at 150.
 */
const trolley = draw(
  250,
  290,
  box(16, 60, 218, 190, 14, '#c3ccdd'),
  box(16, 150, 218, 12, 0, '#8f9bb5'),
  line('M16 70L0 20', '#8f9bb5', 10),
  [60, 190].map((x) => [disc(x, 264, 22, '#3b2f4a'), disc(x, 264, 9, '#c3ccdd')]),
  place(icon('beverage-box'), 24, 2, { width: 62 }),
  place(icon('beer-mug'), 88, 2, { width: 62 }),
  place(icon('peanuts'), 152, 4, { width: 62 }),
  place(icon('steaming-bowl'), 36, 84, { width: 62 }),
  place(icon('popcorn'), 130, 84, { width: 62 }),
  place(icon('canned-food'), 50, 172, { width: 62 }),
  place(icon('cookie'), 136, 176, { width: 58 }),
);
/**
 * The ring is a single arc that ends 1 beside its start. An SVG arc back to the very same point
 * would draw nothing.
 */
const tie = draw(100, 70, line('M50 12a24 24 0 1 0 1 0', '#ff8fae', 10), disc(34, 18, 14, '#f8394b'), disc(66, 18, 14, '#f8394b'), disc(50, 20, 9, '#ffe066'));
/** It lies where the case stood, on the rack. */
const tieOnRack = draw(100, 160, place(tie, 0, 78));
/**
 * Kept apart from the girl's figure so that it can hang in the way, be shaken, and vanish when the
 * bow appears on her.
 */
const longHair = draw(150, 470, path('M20 0H130Q150 200 120 330Q140 420 90 466Q60 430 40 460Q0 400 26 320Q0 160 20 0z', '#3b2a34'), line('M50 20Q46 220 60 420M90 20Q100 220 88 430', '#5a4250', 7));

/**
 * Used for the stool and as the general answer. The entry for Deng must come first: leg and hair
 * may be cleared while the stool still stands, and the happy line would then be wrong.
 */
const complains = say('乘务员', '凳子、腿、头发，全挡道！', 'angry');
/**
 * The trolley picks its words by order: the stool, then the win, then the hair if 10 is set, and
 * otherwise the leg. With the hair tied but the foot not tickled, the last entry answers.
 */
const blocked = (by: string) => [shake('推车', 0.4, 4), say('乘务员', by, 'angry')];

/**
 * The case needs two taps: the first adds 3 and slides it aside, the second finds 3 and swaps it
 * for the hair tie. Its conditional entry therefore stands first. A revival has to undo what the
 * loss did: the trolley's turn and shift, the hidden 辣条 and the poses of both figures.
 */
export default level15(247, {
  name: '腿收一下',
  title: '火车上，帮小推车挤过去',
  hint: '板凳搬走，羽毛挠他的脚。行李箱里有头绳，点两下找出来，给长头发的姑娘扎上！',
  answer: ['凳子、腿、头发，三样挡道', '少让一样，车都过不去'],
  room: room('train'),
  music: 'playful',
  script: component(Level_15_247, { AniNode: ref('乘客', Skeleton) }),
  things: {
    姑娘: person({ look: 'beauty', hair: 'long', mood: 'calm' }, { x: -30, y: 10, size: 0.95 }),
    蝴蝶结: prop(tie, { inside: '姑娘', x: 4, y: 172, width: 96, hidden: true }),
    长头发: prop(longHair, { x: 40, y: -105, width: 84 }),
    行李架: prop(shelf(640), { x: 20, y: 246 }),
    箱子: prop(icon('luggage'), { x: -20, y: 330, width: 150 }),
    头绳: prop(tieOnRack, { x: -20, y: 330, width: 110, hidden: true }),
    乘客: person(
      {
        look: 'uncle',
        wear: 'tracksuit',
        slots: { 正常: { on: 'hips', pictures: { 伸腿板凳: aisle(stool, leg), 伸腿: aisle(leg), 板凳: aisle(stool), 正常: empty } } },
      },
      { x: 255, y: -130, size: 1.1, plays: '睡觉' },
    ),
    板凳: area({ x: 15, y: -290, width: 150, height: 90 }),
    脚: area({ x: -70, y: -190, width: 110, height: 100 }),
    她的板凳: prop(seat, { x: 20, y: -355, hidden: true }),
    乘务员: person({ look: 'policewoman', wear: 'uniform', hat: 'cap', hatColour: '#3d4f8a' }, { x: -285, y: -160, size: 1 }),
    推车: prop(trolley, { x: -190, y: -330, width: 210 }),
    羽毛: prop(icon('feather'), { x: 70, y: -530, width: 120 }),
    辣条: prop(icon('hot-pepper'), { x: 240, y: -530, width: 110 }),
    新乘务员: person({ look: 'policeman', wear: 'suit', hat: 'cap', hatColour: '#3d4f8a' }, { x: -560, y: -160, size: 1.05 }),
    新推车: prop(trolley, { x: -560, y: -330, width: 210 }),
    她的腿: prop(herLeg, { x: -110, y: -370, hidden: true }),
  },
  start: [reach('Deng'), finish('AniSlot'), bone('乘客', 'hipLeft', false), say('乘务员', '啤酒饮料矿泉水！'), say('乘务员', '腿收一下！')],
  touches: {
    长头发: onTap(shake('长头发', 0.4, 5), say('姑娘', '别扯！留了十年！', 'scared')),
    板凳: onTouch(lift('Deng'), sound('slide'), finish('Deng_An'), say('乘客', '呼…谁动我凳子…')),
  },
  items: {
    乘客: [tapped({ if: ['10'] }, say('乘客', '呼…腿收了，别挠…')), tapped({}, say('乘客', '呼…这是我的腿…'))],
    乘务员: [
      tapped({ if: ['Deng'] }, complains),
      tapped({ if: ['10', '扎'] }, say('乘务员', '都让开啦？推车！', 'happy')),
      tapped({}, complains),
    ],
    姑娘: [tapped({ if: ['扎'] }, say('姑娘', '清爽多啦！', 'happy')), tapped({}, say('姑娘', '我的头绳在行李箱里！', 'sad'))],
    箱子: [
      tapped({ if: ['3'], adds: ['5'] }, sound('click'), hide('箱子'), finish('TouShengWeiZhi'), show('头绳')),
      tapped({ adds: ['3'] }, sound('slide'), moveTo('箱子', { x: 220, y: 330 }, 0.4), say('姑娘', '对，就是它！打开！', 'happy')),
    ],
    羽毛: [
      dropped('脚', { adds: ['10'] }, hide('羽毛', '脚'), sound('rub'), finish('AniName'), bone('乘客', 'hipLeft', true), play('乘客', '大笑'), say('乘客', '哈哈哈痒！我收！我收！', 'happy'), play('乘客', '睡觉')),
      dropped('乘客', {}, say('乘客', '呼…脸不痒…脚才痒…')),
      dropped('姑娘', {}, say('姑娘', '哈哈，别挠我！挠他的脚！', 'happy')),
    ],
    头绳: [
      dropped('姑娘', { adds: ['扎'] }, hide('头绳', '长头发'), popUp('蝴蝶结'), sound('pop'), play('姑娘', '开心'), say('姑娘', '扎好啦！过吧！', 'happy')),
      dropped('乘务员', {}, say('乘务员', '我短发！给她扎！')),
      dropped('乘客', {}, say('乘客', '呼…我寸头…')),
    ],
    辣条: [
      dropped('乘客', { if: ['辣'] }, hide('辣条'), sound('sizzle'), play('乘客', '惊讶'), lose()),
      dropped('乘客', { adds: ['辣'] }, moveHome('辣条', 0.2), say('乘务员', '辣醒了他，会踢翻车的！', 'scared')),
      dropped('姑娘', {}, say('姑娘', '减肥呢，拿走！')),
    ],
    推车: [
      tapped({ if: ['Deng'] }, blocked('谁的板凳？挡着车呢！')),
      tapped({ if: ['10', '扎'] }, win()),
      tapped({ if: ['10'] }, blocked('长头发缠轮子了！')),
      tapped({}, blocked('那条腿！收一下！')),
    ],
  },
  states: { other: ['Deng', '3', '5', '10', '扎', '辣'] },
  won: [
    say('乘务员', '花生瓜子八宝粥！', 'happy'),
    play('乘务员', '走'),
    meanwhile(moveTo('推车', { x: 130, y: -400 }, 1.2)),
    moveTo('乘务员', { x: 20, y: -230 }, 1.2),
    show('她的板凳'),
    play('乘务员', '坐'),
    say('乘务员', '哎哟，累死了，伸个腿。', 'sad'),
    bone('乘务员', 'hipLeft', false),
    popUp('她的腿'),
    play('新乘务员', '走'),
    meanwhile(moveTo('新推车', { x: -180, y: -370 }, 0.8)),
    moveTo('新乘务员', { x: -290, y: -200 }, 0.8),
    play('新乘务员', '生气'),
    // Short lines have room over his head, and her leg is seen.
    say('新乘务员', '这位同志！', 'angry'),
    say('新乘务员', '腿收一下！', 'angry'),
    play('乘务员', '惊讶', 1),
  ],
  lost: [
    sound('crash'),
    play('乘客', '惊讶'),
    meanwhile(turnTo('推车', 100, 0.4)),
    moveBy('推车', { x: -15, y: -80 }, 0.4),
    say('乘客', '水！水！辣死我了！', 'scared'),
    play('乘务员', '哭', 1),
  ],
  revived: [turnTo('推车', 0, 0), moveHome('推车', 0), moveHome('辣条', 0), show('辣条'), play('乘客', '睡觉'), play('乘务员', '待机'), say('乘务员', '收拾好了，再来！')],
  roads: {
    win: [tap('板凳'), drag('羽毛', '脚'), tap('箱子'), tap('箱子'), drag('头绳', '姑娘'), tap('推车')],
    lose: [drag('辣条', '乘客'), drag('辣条', '乘客')],
  },
});
