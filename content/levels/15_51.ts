/*
 * Builds the level in which a courier needs a signature while the receptionist sits in the toilet
 * without paper. Two moves in a fixed order solve it: the roll goes under the door, which sets the
 * state 厕所放纸, and then a tap on the router cuts her network and wins. That state and WARNED are
 * the memory of the level, and the same tap or drop gives another answer depending on them. The
 * pictures at the top are plain drawings; all behaviour sits in the step lists of the level15
 * call.
 */
import { Level_15_51 } from '../../src/script/game/Game_15/Level_15_51';
import { counter, plant, toilet } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { cubicle, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, drag, dropped, finish, goOn, hide, level15, lines, meanwhile, moveHome, onTap, person, play, popUp, prop, say,
  shake, show, sound, tap, tapped, used, wait, WARNED, win,
} from '../kit/level';

/**
 * Has the size of the area 厕所, 250 by 440. Inside that area its x is -155 - 57 = -212, which is
 * also the x of 门缝, and both are 250 wide, so the gap for the paper stays under the door only if
 * they move together.
 */
const slidingDoor = draw(
  250,
  440,
  box(0, 0, 250, 440, 8, '#3f8a80'),
  box(0, 0, 250, 428, 8, '#5fb8aa'),
  box(16, 18, 218, 150, 8, '#52a89a'),
  box(16, 188, 218, 200, 8, '#52a89a'),
  place(icon('womens-room'), 78, 46, { width: 94 }),
  disc(24, 236, 11, '#fff3d6'),
  box(20, 404, 210, 16, 8, '#2c5f58'),
);
/**
 * Its green lights are part of the drawing and don't change; that the network is down is shown by
 * the separate thing 断网 above it.
 */
const router = draw(130, 90, line('M26 50V8M104 50V8', '#4b4570', 8), box(0, 44, 130, 40, 14, '#fdfcff'), box(0, 72, 130, 12, 8, '#cfd3e6'), [24, 48, 72].map((x) => disc(x, 60, 6, '#43c94b')));
/**
 * The pale sticker is left blank for the word that the thing 快递 adds as a node. The sticker's
 * centre is 65, 118 and the picture's is 95, 85, which gives the node's offset of -30, -33.
 */
const parcel = draw(190, 170, place(icon('package'), 0, 0, { width: 170 }), box(20, 96, 90, 44, 6, '#fffaf0'));

/** So much paper. */
const rolls = draw(
  390,
  250,
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => place(icon('roll-of-paper'), (i % 4) * 74 + Math.floor(i / 4) * 34, 150 - Math.floor(i / 4) * 74, { width: 92 })),
);

/**
 * Among entries for the same target, the one with an if stands before the plain one, which serves
 * as the fallback. The first drop on the hand sets WARNED and sends the roll home; the second
 * finds WARNED, uses the roll up and goes on to 判断给纸, as the lose road does. Tapping the router
 * too early shows 断网 and hides it again, so the tap can be repeated later. Because lost leaves the
 * courier startled and the roll may be gone, revived restores his pose, shows the roll and puts it
 * back at once.
 */
export default level15(51, {
  name: '前台没人',
  title: '把前台叫回来签收快递',
  hint: '她缺纸，可别碰她的手，看看门底下。有了纸还不出来？准是在刷视频，那得有网！',
  answer: ['抓人家的手，要挨骂；', '没网可刷，她自己就出来了'],
  room: room('office', { furnished: false }),
  music: 'playful',
  script: component(Level_15_51),
  sounds: lines('woman', 'angry', '臭流氓！', '我再刷会儿视频就出去'),
  things: {
    厕所: area({ x: -155, y: -258, width: 250, height: 440 }),
    隔间: prop(cubicle({ width: 260, height: 460, open: true }), { inside: '厕所', x: -57, y: 258 }),
    马桶: prop(toilet({ width: 116 }), { inside: '厕所', x: -57, y: 122 }),
    马桶美女: person({ look: 'beauty', holds: 'mobile-phone' }, { inside: '厕所', x: -57, y: 218, size: 0.82, plays: '坐' }),
    厕所门: prop(slidingDoor, { inside: '厕所', x: -57, y: 253 }),
    马桶美女_手: prop(icon('waving-hand-light'), { x: -72, y: 80, width: 96, angle: -20 }),
    门缝: area({ x: -212, y: -195, width: 250, height: 120 }),
    招牌: prop(signboard({ width: 240, height: 90 }), { x: 190, y: 275 }, node('字', { y: 8, color: 0xffe9a8 }, label('前台', { size: 46 }))),
    绿植: prop(plant({ width: 110 }), { x: 335, y: -60 }),
    前台美女: person('beauty', { x: 190, y: -40, size: 0.95, hidden: true }),
    前台: prop(counter({ width: 330, height: 190 }), { x: 190, y: -165 }),
    路由器: prop(router, { x: 275, y: -40 }),
    断网: prop(icon('wireless', { recolour: { '#00a6ed': '#9aa0b4' } }), { x: 275, y: 50, width: 84, hidden: true }, node('叉', { color: 0xf8394b }, label('×', { size: 70 }))),
    快递员: person('courier', { x: 40, y: -385, size: 0.95 }),
    快递: prop(parcel, { x: 220, y: -470 }, node('字', { x: -30, y: -33, color: 0x3b2f4a }, label('签收', { size: 34 }))),
    卷纸: prop(icon('roll-of-paper'), { x: -255, y: -530, width: 120 }),
    一百卷纸: prop(rolls, { x: 225, y: -455, width: 300, hidden: true }),
  },
  start: [say('快递员', '有快递！前台人呢？', 'surprised'), say('厕所门', '我在里面！没纸了！', 'sad')],
  touches: {
    快递员: onTap(say('快递员', '没人签收，我走不了！', 'sad')),
    快递: onTap(shake('快递'), say('快递员', '得前台签收！')),
    马桶美女_手: onTap(shake('马桶美女_手'), say('厕所门', '喂？有人吗？', 'sad')),
  },
  items: {
    厕所门: [
      tapped({ if: ['厕所放纸'] }, sound('knock'), finish('判断给纸'), wait(1.6)),
      tapped({}, sound('knock'), say('厕所门', '有人！也没纸！', 'sad')),
    ],
    卷纸: [
      dropped('门缝', { adds: ['厕所放纸'] }, hide('卷纸'), sound('slide'), hide('马桶美女_手'), say('厕所门', '得救了！谢谢！', 'happy')),
      dropped('马桶美女_手', { if: [WARNED] }, used('卷纸'), finish('判断给纸')),
      dropped('马桶美女_手', { adds: [WARNED] }, moveHome('卷纸'), say('厕所门', '别抓我的手！塞门底下！', 'angry')),
      dropped('厕所门', {}, say('厕所门', '门锁着呢！底下有条缝！')),
    ],
    快递: [
      dropped('厕所门', {}, say('厕所门', '别塞！我又不在这儿上班！', 'angry')),
      dropped('前台', {}, say('快递员', '放下不行，得有人签字！')),
    ],
    路由器: [
      tapped({ if: ['厕所放纸'] }, show('断网'), say('厕所门', '断网了？！我视频！', 'surprised'), finish('美女前台动画'), wait(2.1), win()),
      tapped({}, show('断网'), goOn(), say('厕所门', '没网也没纸，完了…', 'sad'), hide('断网')),
    ],
  },
  states: { other: ['厕所放纸', WARNED] },
  won: [
    hide('断网'),
    say('前台美女', '您好，签哪儿？', 'happy'),
    sound('cut'),
    hide('快递'),
    popUp('一百卷纸', 0.4),
    say('快递员', '公司订的，一百卷卫生纸！', 'happy'),
    play('前台美女', '哭'),
    say('前台美女', '你怎么不早说！！', 'sad'),
    wait(0.4),
  ],
  lost: [wait(1), play('快递员', '惊讶'), meanwhile(shake('厕所门', 0.6, 4)), say('快递员', '我只是…送个快递…', 'scared')],
  revived: [play('快递员', '待机'), show('卷纸'), moveHome('卷纸', 0), say('厕所门', '放门底下就行啊！')],
  roads: {
    win: [drag('卷纸', '门缝'), tap('路由器')],
    lose: [tap('路由器'), tap('厕所门'), drag('卷纸', '马桶美女_手'), drag('卷纸', '马桶美女_手')],
  },
});
