/*
 * Sets up a level in which a cow on strike has to be won over before she gives anything. Gifts
 * dropped on 奶牛 set the states '1', '2' and '3', and the bucket wins only when all three are
 * there. The cow's lines go through `moo`, which first tells Level_15_240 how many seconds the
 * line lasts, to one decimal, and then speaks it from 牛嘴. The script is given her Skeleton as
 * AniNode.
 */
import { Skeleton } from '#engine';
import { secondsOf, type Mood } from '../../src/engine/audio/recipes';
import { Level_15_240 } from '../../src/script/game/Game_15/Level_15_240';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, drag, dropped, finish, hide, level15, lose, moveBy, moveHome, moveTo, onTap, person, play, popUp, prop, say, shake,
  show, sound, tapped, win,
} from '../kit/level';

/** She talks in the mood that she has been brought into. */
const moo = (text: string, mood: Mood = 'calm') => [
  finish(`AnimationNai_${secondsOf({ kind: 'speech', text }).toFixed(1)}`),
  say('牛嘴', text, mood),
];

/**
 * The face ends at 166 and the darker box behind it at 176, so an edge 10 high shows along the
 * bottom. The grain lines stop 20 short of both ends.
 */
const plank = draw(740, 176, box(0, 10, 740, 166, 20, '#a5663f'), box(0, 0, 740, 166, 20, '#d9a05f'), line('M20 56H720M20 112H720', '#c48a4a', 5));
const twoDaysOff = draw(150, 150, place(icon('spiral-calendar'), 0, 0, { width: 150 }), place(icon('sparkling-heart'), 84, 78, { width: 60 }));
/**
 * The posts are 16 wide and keep 20 free on either side, since 204 + 16 = 220 of 240.
 */
const stakes = draw(240, 580, [20, 204].map((x) => box(x, 0, 16, 580, 5, '#a5663f')));
/**
 * The tea is placed after the bucket and so lies in front of it. As 奶茶桶 it stays hidden until the
 * winning drop, which takes 奶桶 away first.
 */
const milkTea = draw(190, 210, place(icon('bucket'), 0, 50, { width: 160 }), place(icon('bubble-tea'), 40, 0, { width: 110 }));

/**
 * Where an item has several rules for the cow, the one with `if` has to stand before the general
 * one. 收音机 needs '1', so before 蛋糕 it just goes back; 日历 is taken at any time and removes 标语 and 桩
 * too. 画的饼 is forgiven once: the first drop sets 饼 and returns it, the second loses. `lost` moves
 * the cow 620 to the side and the losing drop hides the pie, so `revived` brings both back.
 */
export default level15(240, {
  name: '奶牛罢工',
  title: '奶牛罢工了，哄她高兴再挤奶',
  hint: '下午茶、收音机、双休日历，三样都给奶牛。她跳起舞来，再递奶桶。别给她画饼！',
  answer: ['想让牛干活，先给牛放假。', '喝过下午茶，奶才甜！'],
  room: room('farm'),
  music: 'playful',
  script: component(Level_15_240, { AniNode: ref('奶牛', Skeleton) }),
  things: {
    桩: prop(stakes, { x: 115, y: 85 }),
    标语: prop(signboard({ width: 380, height: 120, colour: '#b0303c' }), { x: 110, y: 405, angle: -4 }, node('字', { y: 4 }, label('今天不产奶！', { size: 48, color: 0xffffff }))),
    农场主: person('farmer', { x: -245, y: -80, size: 1.1 }),
    奶牛: person(
      {
        look: 'cow',
        animations: { lv_dou: 'sad', lv_dou_sh: 'talk-angry', h_dou: 'idle', h_dou_sh: 'talk', h_ks: 'dance', h_ks_sh: 'talk-happy' },
      },
      { x: 130, y: -100, size: 1.5, scaleX: -1, plays: 'lv_dou', also: ['lv_dou', 'lv_dou_sh', 'h_dou', 'h_dou_sh', 'h_ks', 'h_ks_sh'] },
    ),
    牛嘴: area({ x: 40, y: 60, width: 120, height: 200, voice: 'woman' }),
    马: prop(icon('horse'), { x: 560, y: -300, width: 300, voice: 'man' }),
    奶茶桶: prop(milkTea, { x: 95, y: -335, width: 190, hidden: true }),
    木板: prop(plank, { y: -525 }),
    蛋糕: prop(icon('shortcake'), { x: -300, y: -520, width: 118 }),
    收音机: prop(icon('radio'), { x: -150, y: -520, width: 124 }),
    日历: prop(twoDaysOff, { x: 0, y: -520, width: 118 }),
    画的饼: prop(icon('pie'), { x: 150, y: -520, width: 118 }),
    奶桶: prop(icon('bucket'), { x: 300, y: -520, width: 118 }),
  },
  start: [say('农场主', '怎么一滴奶都没有？', 'surprised'), ...moo('一周七天班，挤啥挤！', 'angry')],
  touches: {
    农场主: onTap(say('农场主', '她说她不是牛马！', 'sad')),
    标语: onTap(shake('标语', 0.4, 6)),
  },
  items: {
    奶牛: [
      tapped({ if: ['1', '2', '3'] }, moo('今天高兴！桶呢？', 'happy')),
      tapped({}, moo('先谈待遇，再谈奶！', 'angry')),
    ],
    蛋糕: [
      dropped('奶牛', { adds: ['1'] }, hide('蛋糕'), sound('pop'), moo('下午茶？这还像话。', 'happy')),
      dropped('农场主', {}, moveHome('蛋糕'), say('农场主', '给她！她不高兴，我没奶喝！', 'scared')),
    ],
    收音机: [
      dropped('奶牛', { if: ['1'], adds: ['2'] }, hide('收音机'), sound('magic'), moo('这个节奏，我爱！', 'happy')),
      dropped('奶牛', {}, moveHome('收音机', 0.2), moo('饿着肚子，跳不动！', 'sad')),
      dropped('农场主', {}, moveHome('收音机'), say('农场主', '我听？我得挤奶！')),
    ],
    日历: [
      dropped('奶牛', { adds: ['3'] }, hide('日历', '标语', '桩'), sound('right'), moo('双休？写进合同！', 'happy')),
      dropped('农场主', {}, say('农场主', '我都没双休过！', 'sad')),
    ],
    画的饼: [
      dropped('奶牛', { if: ['饼'] }, hide('画的饼'), lose()),
      dropped('奶牛', { adds: ['饼'] }, moveHome('画的饼', 0.2), moo('又画饼？吃三年了！', 'angry')),
      dropped('农场主', {}, say('农场主', '年底一定涨工资！', 'sly')),
    ],
    奶桶: [
      dropped('奶牛', { if: ['1', '2', '3'] }, hide('奶桶'), sound('splash'), popUp('奶茶桶'), win()),
      dropped('奶牛', {}, moveHome('奶桶', 0.2), sound('boing'), moo('待遇没谈好，不产！', 'angry')),
      dropped('农场主', {}, say('农场主', '看我干嘛？我又不产奶！', 'scared')),
    ],
  },
  states: { other: ['1', '2', '3', '饼'] },
  won: [
    ...moo('奶茶一桶，三分糖！', 'happy'),
    play('农场主', '欢呼'),
    say('农场主', '发财啦！', 'happy'),
    sound('steps'),
    moveTo('马', { x: 232, y: -290 }, 0.6),
    say('马', '牛都双休了，马呢？', 'angry'),
    play('农场主', '哭', 1.4),
  ],
  lost: [
    ...moo('又是画饼！我去当网红！', 'angry'),
    moveBy('奶牛', { x: 620 }, 0.8),
    play('农场主', '哭', 1.2),
  ],
  revived: [moveHome('奶牛', 0), show('画的饼'), play('农场主', '待机'), say('农场主', '回来吧！不画饼了！', 'sad')],
  roads: {
    win: [drag('蛋糕', '奶牛'), drag('收音机', '奶牛'), drag('日历', '奶牛'), drag('奶桶', '奶牛')],
    lose: [drag('画的饼', '奶牛'), drag('画的饼', '奶牛')],
  },
});
