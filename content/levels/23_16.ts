/*
 * Puts a hungry man between an angel and a small devil who quarrel over a chicken leg. After six
 * rounds of talk a seventh line without replies asks for deeds: drag the pillow onto the devil,
 * which leads to winGame1, then drag him into the left door. Eating ends in overGame1, and letting
 * the devil into the kitchen in overGame2; both call gameOver() themselves, while lost is empty.
 */
import { ADDED, Level_23_16 } from '../../src/script/game/Game_23/Level_23_16';
import { bed, door, table } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, faint, line } from '../art/shapes';
import { label, node, ref } from '../kit';
import {
  area, drag, gameOver, hide, meanwhile, moveBy, moveTo, pause, play, prop, put, say, shake, show, sound, tell, wait,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';
import { person } from '../kit/level/things';

/**
 * Two boxes make the thickness: the darker one ends at 120 and the lighter at 112, which leaves a
 * rim of 8 along the bottom.
 */
const pillow = draw(
  170,
  120,
  box(0, 6, 170, 114, 44, '#b9c7ea'),
  box(0, 0, 170, 112, 44, '#eef3ff'),
  faint(0.6, line('M30 34q50 -14 108 0M34 78q50 12 104 0', '#9fb2e0', 6)),
);
/**
 * A bubble inside 背影, so it comes and goes with that area, which won hides first. The label starts
 * empty and shrinks long text into 290, which leaves 20 on either side of the bubble's 330. At x
 * -200 and 145 one bubble ends at -35 and the other begins at -20, so they don't touch.
 */
const thought = (x: number) =>
  prop(
    speechBubble({ width: 330, height: 110 }),
    { x, y: 300, inside: '背影', zIndex: 30 },
    node('字', { y: 10, width: 290, height: 60, color: 0x3b2f4a }, label('', { size: 38, overflow: 'shrink' })),
  );

/**
 * The first reply is the right one. The losing road picks the second of round one, where he gives
 * in, and there is just one life to lose. The number of rounds matters further on: the hints start
 * at key 6, the index of the pillow round, and adds holds seven texts in the same order, six for
 * these and one for the pillow. A new round needs its text there as well.
 */
const rounds: readonly Round[] = [
  ['都十二点了，不许吃！', '我就闻闻，不张嘴', '那我吃两口！', '小恶魔，你替我吃！'],
  ['想想你的体重秤！', '它是被我吓坏的', '坏得好！开吃！', '等它修好再减'],
  ['想想你那条旧裤子！', '新裤子比鸡腿贵', '有道理，买大两号', '不穿裤子吃，行吗？'],
  ['现在吃，明天会后悔！', '那我睡了，跳过今晚', '明天的事明天说', '边吃边后悔'],
  ['喝杯水，就不饿了！', '我先去烧壶水', '鸡腿汤？来一碗！', '喝完水，接着吃！'],
  ['睡着了，就不饿了！', '晚安，我梦里吃', '吃饱才睡得香！', '你俩吵得我更饿'],
];

/** The script knows where he and the pillow go back to; each lies in an area that brings this to its place. */
const devil = { look: 'devil', age: 'child', voice: 'boy' } as const;
/**
 * Kept apart from the things because 右边 needs his height: its y is half of that minus 317, so a
 * height of 400 would give -117, and no height gives -317. His own x of 1 and the area's 254 add
 * up to 255, the mirror of the angel's -255.
 */
const he = duelist(devil, 1, { size: 1.15, y: 25, inside: '右边', also: ['daiji_shuohua'] });

/**
 * Places inside an area add to the area's own: 地上 at 297.564, -713.442 and the pillow at -425.564,
 * 463.442 put it at -128, -250. Change one and the other must make up for it. The road pauses
 * between its two drags because winGame1 first shakes the devil and lets the angel speak. revived
 * undoes both failures: it shows 鸡腿 and 对手2 again and puts dashi back to 0, 0 after overGame2's
 * shift of 400.
 */
export default duel23(16, {
  name: '半夜那只鸡腿',
  title: '别吃鸡腿，两边都别得罪',
  hint: '两边都别得罪，也别张嘴。最后光说没用：枕头拿起来！',
  // Each vain try to lead him counts as a round.
  hints: Object.fromEntries(Array.from({ length: 30 }, (_, i) => [rounds.length + i, '枕头拍到小恶魔身上，再把他拖进左边的门。'])),
  answer: ['把枕头拍到小恶魔身上，再把他拖进左边的门。'],
  room: room('boutique', { time: 'night', furnished: false, wall: '#d9e4fb', floor: '#dcae85' }),
  music: 'playful',
  script: Level_23_16,
  lives: 1,
  fields: { huaping: ref('枕头'), renwu: ref('对手2'), typingSpeed: 5, content: '终于清静了……' },
  things: {
    左门: prop(door({ width: 150, height: 400 }), { x: -125, y: 42 }),
    厨房门: prop(door({ width: 150, height: 400 }), { x: 125, y: 42 }),
    // Its far edge only: he stands right beside it, and a tap is not to send him in.
    右门: area({ x: 53, y: 42, width: 6, height: 400 }),
    月亮: prop(icon('crescent-moon'), { x: -125, y: 130, width: 76 }),
    厨房: prop(icon('cooking'), { x: 125, y: 130, width: 76 }),
    背影: area({ width: 10, height: 10, hidden: true }),
    门里的: person(devil, { x: -125, y: -20, size: 0.9, plays: '哭', inside: '背影' }),
    床: prop(bed({ width: 480, colour: '#7b6fc4' }), { x: 5, y: -270, hidden: true }),
    对手: duelist('angel', -255, { size: 1.1 }),
    主角: duelist({ look: 'man', wear: 'pyjamas', colour: '#8fb7e8', build: 'plump' }, 0),
    右边: area({ x: 254, y: (he.place.height ?? 0) / 2 - 317, width: 10, height: 10, zIndex: 8 }),
    对手2: he,
    桌子: prop(table({ width: 340, height: 150 }), { x: -40, y: -364, zIndex: 3 }),
    dashi: area({ width: 10, height: 10, zIndex: 4 }),
    鸡腿: prop(icon('poultry-leg'), { x: 0, y: -222, width: 110, inside: 'dashi' }),
    地上: area({ x: 297.564, y: -713.442, width: 10, height: 10, zIndex: 12 }),
    枕头: prop(pillow, { x: -425.564, y: 463.442, inside: '地上' }),
    走路: area({ width: 10, height: 10, hidden: true, zIndex: 8 }),
    右走路: person(devil, { x: 125, y: -60, plays: '跑', inside: '走路' }),
    气泡1: thought(-200),
    气泡2: thought(145),
  },
  adds: ['就一口，不算吃！', '秤上个月就坏了！', ADDED, '不吃，今晚就后悔！', '那你喝鸡汤！', '梦里可吃不着！', '张嘴！我喂你吃！'],
  rounds: [...rounds, ['快！用枕头拍晕他！']],
  lists: {
    winGame1: [
      meanwhile(sound('thud')),
      shake('对手2', 0.4, 14),
      play('对手2', '头晕'),
      say('对手', '快，把小恶魔拖进左边的门！', 'happy'),
    ],
    overGame1: [
      hide('鸡腿'),
      play('主角', '吃', 0.8),
      play('对手2', '跳舞'),
      tell('第二天，秤说：请下去一个人。'),
      play('主角', '哭', 0.8),
      gameOver(),
    ],
    overGame2: [
      meanwhile(sound('crash'), moveBy('dashi', { x: 400 }, 0.6)),
      hide('对手2'),
      play('主角', '惊讶'),
      tell('小恶魔乐了，进厨房把冰箱吃空了。'),
      play('对手', '哭', 0.9),
      gameOver(),
    ],
  },
  won: [
    hide('背影'),
    say('主角', '谢谢你，晚安……', 'happy'),
    moveTo('鸡腿', { x: -215, y: -90 }, 0.4),
    hide('桌子'),
    show('床'),
    play('主角', '躺着睡觉'),
    play('对手', '吃', 0.9),
    hide('鸡腿'),
    say('对手', '浪费食物，可耻嘛！', 'sly'),
    play('主角', '惊讶', 1),
  ],
  lost: [],
  revived: [
    show('鸡腿', '对手2'),
    play('对手2', 'daiji'),
    play('对手', 'daiji'),
    play('主角', 'daiji'),
    wait(0.2),
    put('dashi', { x: 0, y: 0 }),
  ],
  roads: {
    win: [...rounds.map(([, right]) => pick(right)), drag('枕头', '对手2', 4), pause(2), drag('对手2', '左门')],
    lose: [pick(rounds[0]![2])],
  },
});
