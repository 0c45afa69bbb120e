import { Level_23_26 } from '../../src/script/game/Game_23/Level_23_26';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line } from '../art/shapes';
import { fadeTo, finish, hide, meanwhile, moveTo, onTake, play, prop, say, show, sound, tap, tell, win } from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/** Bulbs on a wire over the roof. */
const bulbs = (colours: readonly string[], glow: number) =>
  draw(
    750,
    150,
    line('M0 20Q190 120 375 40T750 20', '#3b2f4a', 6),
    [40, 118, 196, 274, 352, 430, 508, 586, 664].map((x, i) => {
      const y = [44, 70, 84, 76, 52, 52, 62, 62, 46][i]! + 14;
      return [glow > 0 && `<g opacity="0.4">${disc(x, y, glow, colours[i % colours.length]!)}</g>`, disc(x, y, 15, colours[i % colours.length]!)];
    }),
  );
const hand = compose([
  { picture: icon('open-hands', { size: 130 }), x: 0, y: 70 },
  { picture: icon('backhand-index-pointing-down', { size: 70 }), x: 30, y: 0 },
]);

const rounds: readonly Round[] = [
  ['听说，你是电工？', ['对，专管来电', '对，我专管来电。'], '修灯找我，八折', '电费不归我管'],
  ['那你觉得我怎么样？', ['电压有点高，我心跳快', '电压有点高，我心跳好快。'], '接地良好', '像个插座'],
  ['你平时话多吗？', ['见了你，就短路', '平时多，一见你就短路。'], '按小时收费', '话多费电'],
  ['我脾气可大，会炸的！', ['没事，我就是保险丝', '没事，我就是你的保险丝。'], '那我先拉闸', '我带灭火器了'],
  ['以前谈过恋爱吗？', ['没有，一直在充电', '没有，我一直在充电。'], '谈过，跳闸了', '并联过三个'],
  ['我要是不开心呢？', ['我给你发光发热', '那我给你发光发热。'], '重启试试', '先拔掉电源'],
  ['那……你对我来电吗？', ['你看，我头发都立了', '你看，我头发都立起来了。'], '今天停电', '下周再测'],
];

export default duel23(26, {
  name: '和电工相亲',
  title: '让她对你来电',
  hint: '三句话不离本行，还要句句说到她心里。最后别光说，动手！',
  answer: ['她说手冷，就牵住她的手。'],
  room: room('rooftop', { time: 'night' }),
  music: 'elegant',
  script: Level_23_26,
  things: {
    灯串: prop(bulbs(['#6c6485'], 0), { y: 440 }),
    亮灯: prop(bulbs(['#ffd54a', '#ff7f9c', '#7fe0a8', '#7fd0ff'], 34), { y: 440, hidden: true }),
    ai: prop(icon('heart-with-arrow'), { x: 0, y: 70, width: 110, hidden: true, opacity: 0 }),
    对手: duelist({ look: 'beauty', colour: '#e86a9a' }, -190),
    主角: duelist({ look: 'worker', wear: 'overalls', colour: '#ffb84d', marks: [] }, 195),
    ShouBu: prop(hand, { x: 0, y: -120, hidden: true, zIndex: 12 }),
    心: prop(icon('sparkling-heart'), { x: 0, y: 190, width: 150, hidden: true, zIndex: 12 }),
  },
  clips: { '23_26_Dian': { kind: 'tone', name: 'thunder', pitch: 7, seconds: 0.9 } },
  touches: { ShouBu: onTake(finish('panduanTrue'), win()) },
  rounds: [...rounds, ['风好大，我的手……好冷。']],
  lists: { ai: [show('ai'), fadeTo('ai', 255, 0.35)] },
  won: [
    hide('ShouBu'),
    meanwhile(moveTo('对手', { x: -95, y: -66 }, 0.4)),
    moveTo('主角', { x: 95, y: -66 }, 0.4),
    meanwhile(sound('thunder')),
    play('对手', 'dian'),
    play('主角', 'dian', 0.8),
    show('亮灯', '心'),
    sound('magic'),
    play('对手', '害羞'),
    play('主角', '喜欢', 0.9),
    tell('手机响了，供电局：谁在楼顶发电？！'),
    play('对手', '大笑'),
    say('主角', '报告，是爱情！', 'happy'),
  ],
  lost: [
    say('对手', '一点电都没有，我走啦。'),
    play('对手', '走'),
    moveTo('对手', { x: -560, y: -66 }, 0.9),
    say('主角', '我……我回去查查线路。', 'sad'),
  ],
  revived: [moveTo('对手', { x: -190, y: -66 }, 0.3)],
  roads: { win: [...rounds.map(([, right]) => pick(right)), tap('ShouBu')] },
});
