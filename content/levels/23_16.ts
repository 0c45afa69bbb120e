import { Level_23_16 } from '../../src/script/game/Game_23/Level_23_16';
import { door, roundTable } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, faint, line } from '../art/shapes';
import { label, node, ref } from '../kit';
import {
  drag, finish, hide, meanwhile, moveTo, onDrop, play, popUp, prop, say, shake, show, sound, step, tell, touchable, used,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const pillow = draw(
  170,
  120,
  box(0, 6, 170, 114, 44, '#b9c7ea'),
  box(0, 0, 170, 112, 44, '#eef3ff'),
  faint(0.6, line('M30 34q50 -14 108 0M34 78q50 12 104 0', '#9fb2e0', 6)),
);
const thought = (x: number) =>
  prop(
    speechBubble({ width: 330, height: 110 }),
    { x, y: 300, hidden: true, zIndex: 30 },
    node('字', { y: 10, width: 290, height: 60, color: 0x3b2f4a }, label('', { size: 38, overflow: 'shrink' })),
  );

const rounds: readonly Round[] = [
  ['都十二点了，不许吃！', '我就闻闻，不张嘴', '那我吃两口！', '你俩吃不吃？'],
  ['想想你的体重秤！', '它是被我吓坏的', '坏得好！开吃！', '等它修好再减'],
  ['想想你那条旧裤子！', '新裤子比鸡腿贵', '有道理，买大两号', '不穿裤子行吗？'],
  ['现在吃，明天会后悔！', '那我睡了，跳过今晚', '明天的事明天说', '边吃边后悔'],
];

export default duel23(16, {
  name: '半夜那只鸡腿',
  title: '半夜别吃那只鸡腿',
  hint: '两边都别得罪，也别张嘴。最后光说没用：枕头拿起来！',
  answer: ['把枕头拍到小恶魔身上，再把他拖进左边的门。'],
  room: room('bedroom', { time: 'night', furnished: false }),
  music: 'playful',
  script: Level_23_16,
  lives: 2,
  fields: { renwu: ref('对手2'), typingSpeed: 5, content: '终于清静了……' },
  things: {
    左门: prop(door({ width: 150, height: 400 }), { x: -125, y: 42 }),
    右门: prop(door({ width: 150, height: 400 }), { x: 125, y: 42 }),
    月亮: prop(icon('crescent-moon'), { x: -125, y: 130, width: 76 }),
    厨房: prop(icon('cooking'), { x: 125, y: 130, width: 76 }),
    对手: duelist('angel', -255, { size: 1.1 }),
    主角: duelist({ look: 'man', wear: 'pyjamas', colour: '#8fb7e8', build: 'plump' }, 0),
    对手2: duelist({ look: 'devil', age: 'child', voice: 'boy' }, 255, { size: 1.15, zIndex: 8 }),
    桌子: prop(roundTable({ width: 190 }), { x: 0, y: -345, zIndex: 3 }),
    鸡腿: prop(icon('poultry-leg'), { x: 0, y: -222, width: 110, zIndex: 4 }),
    枕头: prop(pillow, { x: -60, y: -205, hidden: true, zIndex: 12 }),
    气泡1: thought(-200),
    气泡2: thought(145),
  },
  adds: ['就一口，不算吃！', '秤上个月就坏了！', '买条新的不就行了！', '不吃，今晚就后悔！', '张嘴！我喂你吃！'],
  start: [touchable('对手2', false)],
  touches: {
    枕头: onDrop(
      '对手2',
      used('枕头'),
      meanwhile(sound('thud')),
      shake('对手2', 0.4, 14),
      play('对手2', '头晕'),
      say('对手', '快，拖到左边门外去！', 'happy'),
      touchable('对手2', true),
    ),
    对手2: onDrop(['左门', '右门'], finish('kaimen')),
  },
  rounds: [...rounds, ['快！用枕头拍晕他！']],
  lists: {
    枕头来了: [popUp('枕头')],
    overGame1: [
      hide('鸡腿'),
      play('主角', '吃', 0.8),
      play('对手2', '跳舞'),
      tell('第二天，秤说：请下去一个人。'),
      play('主角', '哭', 0.8),
      step({ type: 'over' }),
    ],
    overGame2: [
      hide('鸡腿'),
      meanwhile(sound('crash')),
      play('主角', '惊讶'),
      tell('小恶魔进了厨房，把冰箱吃空了。'),
      play('对手', '哭', 0.9),
      step({ type: 'over' }),
    ],
  },
  won: [
    hide('气泡1', '气泡2', '对手2'),
    say('主角', '谢谢你，晚安……', 'happy'),
    hide('桌子'),
    play('主角', '躺着睡觉'),
    moveTo('鸡腿', { x: -215, y: -120 }, 0.4),
    play('对手', '吃', 0.9),
    hide('鸡腿'),
    say('对手', '浪费食物，可耻嘛！', 'sly'),
    play('主角', '惊讶', 1),
  ],
  lost: [],
  revived: [show('鸡腿', '对手2'), play('对手2', 'daiji'), play('对手', 'daiji'), play('主角', 'daiji')],
  roads: { win: [...rounds.map(([, right]) => pick(right)), drag('枕头', '对手2'), drag('对手2', '左门', 4)] },
});
