/*
 * A barter puzzle played between three cubicles, where each right drop frees the next thing to
 * drag. 充电宝 given to 小哥 brings out 报纸, 报纸 given to 大爷 brings out 纸, and 纸 given to 小王 wins. The
 * states 有电 and 有报 are added by the first two trades and choose which line 小哥 and 大爷 speak when
 * tapped. 袜子 only draws remarks, while 房租 is the trap that can end in a loss.
 */
import { Level_15_249 } from '../../src/script/game/Game_15/Level_15_249';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { cubicle } from '../art/props';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  drag, dropped, hide, level15, lose, meanwhile, onTap, person, play, popUp, prop, risky, say, shake, show, sound, tapped, wait,
  WARNED, win, used,
} from '../kit/level';

/**
 * As wide as one cubicle, 250, so the three copies at x -250, 0 and 250 meet edge to edge. They
 * come after the people in the list of things, to stand in front of them.
 */
const low = draw(250, 90, box(0, 0, 250, 90, 0, '#3a8f86'), box(0, 0, 250, 12, 0, '#5cc4b7'), line('M0 86H250', '#2c5f58', 8));
/**
 * The ruled lines begin 90 units down because the heading is not part of the picture: the level
 * lays the label 合同 over the free strip at the top.
 */
const contract = draw(200, 250, box(0, 6, 200, 244, 8, '#c9bfd3'), box(0, 0, 200, 242, 8, '#fffdf8'), [90, 118, 146].map((y) => line(`M24 ${y}H176`, '#b8b0c6', 7)), line('M140 170a26 26 0 1 0 1 0', '#f8394b', 6), path('M140 180l5 11l12 1l-9 8l3 12l-11 -6l-11 6l3 -12l-9 -8l12 -1z', '#f8394b'));
/** Its back, with what is written on the other side just showing through. */
const blankSheet = draw(
  200,
  250,
  box(0, 6, 200, 244, 8, '#b9b0c6'),
  box(0, 0, 200, 242, 8, '#fffdf8'),
  [40, 70, 100, 130].map((y) => line(`M24 ${y}H176`, '#f0ecf2', 7)),
  line('M80 190a26 26 0 1 0 1 0', '#fde3e3', 6),
  path('M200 186V242H144z', '#ded6e6'),
);

/**
 * 充电宝, 报纸 and 纸 share the place -230, -470, so each trade hides one before the next pops up there.
 * In the tapped pairs the entry with a condition stands before the open one, which would fit in
 * either case. 房租 takes two drops on 小王 to lose, as the losing road shows, with WARNED listed
 * among the states for the warning between them. The ending hides 房租 before 合同 appears, since the
 * two overlap at x 0. Reviving seats 小王 and 小哥 again after the crying and laughing, and shows 房租
 * once more.
 */
export default level15(249, {
  name: '没带纸',
  title: '上厕所没带纸！快帮小王找纸',
  isHot: true,
  hint: '纸得拿东西换！先点两边的人，听听谁缺什么。',
  answer: ['小哥有了电，就不看报了；', '大爷有报看，就不要纸了'],
  room: room('washroom', { furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 60 },
  script: component(Level_15_249),
  things: {
    左间: prop(cubicle({ width: 250, height: 640 }), { x: -250, y: 40 }),
    中间: prop(cubicle({ width: 250, height: 640 }), { x: 0, y: 40 }),
    右间: prop(cubicle({ width: 250, height: 640 }), { x: 250, y: 40 }),
    小哥: person({ look: 'student', hair: 'spiky', holds: 'mobile-phone', animations: { 说话: 'sit-talk' } }, { x: -250, y: -20, size: 1, plays: '坐' }),
    小王: person({ look: 'clerk' }, { x: 0, y: -20, size: 1, plays: '坐' }),
    大爷: person({ look: 'richMan', hair: 'balding', hairColour: 'grey', voice: 'grandpa' }, { x: 250, y: -20, size: 1, plays: '坐' }),
    门板左: prop(low, { x: -250, y: -235 }),
    门板中: prop(low, { x: 0, y: -235 }),
    门板右: prop(low, { x: 250, y: -235 }),
    没电: prop(icon('low-battery'), { x: -290, y: 270, width: 90 }),
    发呆: prop(icon('zzz'), { x: 300, y: 270, width: 90 }),
    充电宝: prop(icon('battery'), { x: -230, y: -470, width: 140 }),
    报纸: prop(icon('newspaper'), { x: -230, y: -470, width: 150, hidden: true }),
    房租: prop(icon('money-with-wings'), { x: 0, y: -470, width: 140 }),
    袜子: prop(icon('socks'), { x: 230, y: -470, width: 140 }),
    纸: prop(blankSheet, { x: -230, y: -470, width: 120, hidden: true }),
    合同: prop(contract, { x: 0, y: -330, width: 230, hidden: true }, node('字', { y: 92, color: 0x3b2f4a }, label('合同', { size: 52 }))),
  },
  start: [say('小王', '没纸！一分钟后要开会！', 'scared')],
  touches: {
    小王: onTap(say('小王', '邻居们，有纸吗？', 'scared')),
    没电: onTap(shake('没电', 0.3)),
  },
  items: {
    小哥: [
      tapped({ if: ['有电'] }, say('小哥', '满电！再蹲一小时！', 'happy')),
      tapped({}, say('小哥', '手机没电，蹲着没劲！', 'sad')),
    ],
    大爷: [
      tapped({ if: ['有报'] }, say('大爷', '别吵，正看到连载呢。')),
      tapped({}, say('大爷', '有纸。就是没东西看。')),
    ],
    充电宝: [
      dropped('小哥', { adds: ['有电'] }, hide('充电宝', '没电'), sound('magic'), play('小哥', '坐'), say('小哥', '恩人！报纸给你！', 'happy'), popUp('报纸')),
      dropped('大爷', {}, say('大爷', '我用老人机，待机一个月。')),
      dropped('小王', {}, say('小王', '我缺的不是电！', 'scared')),
    ],
    报纸: [
      dropped('大爷', { adds: ['有报'] }, hide('报纸', '发呆'), sound('slide'), say('大爷', '哟，有看头！纸归你！', 'happy'), popUp('纸')),
      dropped('小王', {}, say('小王', '头条会印在我身上！', 'scared')),
      dropped('小哥', {}, say('小哥', '我看完了，没八卦。')),
    ],
    纸: [
      dropped('小王', {}, hide('纸'), sound('cheer'), win()),
      dropped('小哥', {}, say('小哥', '给他！他更急！')),
      dropped('大爷', {}, say('大爷', '给小伙子吧。')),
    ],
    袜子: [
      dropped('小王', {}, sound('wind'), say('小王', '三天没洗，使不得！', 'scared')),
      dropped('小哥', {}, say('小哥', '呕——拿走！', 'scared')),
      dropped('大爷', {}, say('大爷', '年轻人，火气真大。')),
    ],
    房租: [
      ...risky('房租', '小王', ['小王', '这是房租！真要用？'], used('房租'), sound('coin'), lose()),
      dropped('大爷', {}, say('大爷', '钱我有，缺报纸。')),
      dropped('小哥', {}, say('小哥', '钱不能充电啊！')),
    ],
  },
  states: { other: ['有电', '有报', WARNED] },
  won: [
    play('小王', '欢呼'),
    say('小王', '得救啦！开会去！', 'happy'),
    sound('boing'),
    play('大爷', '惊讶'),
    say('大爷', '小王？你是我公司的？', 'surprised'),
    hide('房租', '袜子'),
    popUp('合同'),
    play('小王', '惊讶'),
    say('大爷', '我那三千万！', 'scared'),
    play('小王', '晕倒', 1.4),
  ],
  lost: [
    play('小王', '哭'),
    say('小王', '这厕所，上了三千块…', 'sad'),
    meanwhile(play('小哥', '大笑')),
    wait(0.6),
  ],
  revived: [play('小王', '坐'), play('小哥', '坐'), show('房租'), say('小王', '幸好是梦！重来！', 'happy')],
  roads: {
    win: [drag('充电宝', '小哥'), drag('报纸', '大爷'), drag('纸', '小王')],
    lose: [drag('房租', '小王'), drag('房租', '小王')],
  },
});
