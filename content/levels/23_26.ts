/*
 * Plays a blind date on a roof: seven rounds of talk, then an eighth that wants a hand held out.
 * While they talk, the pair is one skeleton, 主角, with joint animations. Both endings begin by
 * swapping it for the separate figures 她 and 他, which can move on their own, and undone swaps them
 * back. Touching ShouBu runs dare and brings up 牵手; taking that runs dared.
 */
import { Level_23_26 } from '../../src/script/game/Game_23/Level_23_26';
import { couple, figure } from '../art/figure';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line } from '../art/shapes';
import {
  area, faceLeft, faceRight, hide, meanwhile, moveTo, onTake, onTap, play, popUp, prop, put, say, shake, show, sound,
  tap, tell,
} from '../kit/level';
import { dare, dared, duel23, pick, said, slip, type Round } from '../kit/level/duel';
import { duelBubble, duelist } from '../kit/level/duelCast';
import { person } from '../kit/level/things';

/** Bulbs on a wire over the roof. */
const bulbs = (colours: readonly string[], glow: number) =>
  draw(
    750,
    150,
    line('M0 20Q190 120 375 40T750 20', '#3b2f4a', 6),
    [40, 118, 196, 274, 352, 430, 508, 586, 664].map((x, i) => {
      // The nine heights pair up with the nine x positions, so the two arrays must stay equally
      // long. Bulb 2 gets 84 + 14 = 98; with a glow of 34 it reaches down to 132, still inside the
      // picture's 150.
      const y = [44, 70, 84, 76, 52, 52, 62, 62, 46][i]! + 14;
      // A glow of 0 leaves out the halo, which gives the unlit string. The halo comes before the
      // bulb so that the bulb is painted on top. Colours repeat by remainder: with four of them,
      // bulb 4 takes the first again.
      return [glow > 0 && `<g opacity="0.4">${disc(x, y, glow, colours[i % colours.length]!)}</g>`, disc(x, y, 15, colours[i % colours.length]!)];
    }),
  );
/** Something to tap, and soon: a finger points at it. */
const urgent = (name: 'open-hands' | 'handshake', size: number) =>
  compose([
    { picture: icon(name, { size }), x: 0, y: 70 },
    { picture: icon('backhand-index-pointing-down', { size: 70 }), x: (size - 70) / 2, y: 0 },
  ], { width: size, height: size + 70 });

/**
 * The first reply is the right one. A slip pairs a wrong reply with a remark on how it went down.
 * Round 7 is the deed, so the winning road stops after round 6 and taps instead.
 */
const rounds: readonly Round[] = [
  ['听说，你是电工？', ['对，专管来电', '对，我专管来电。'], slip('修灯找我，八折', '像发传单'), slip('电费不归我管', '她没问电费')],
  ['那你觉得我怎么样？', ['电压有点高，我心跳快', '电压有点高，我心跳好快。'], slip('接地良好', '这是夸人吗'), slip('像个插座', '她瞪我了')],
  ['你平时话多吗？', ['见了你，就短路', '平时多，一见你就短路。'], slip('按小时收费', '她不是客户'), slip('话多费电', '这下没话了')],
  ['我脾气可大，会炸的！', ['没事，我就是保险丝', '没事，我是你的保险丝。'], slip('那我先拉闸', '气氛也断了'), slip('我带灭火器了', '火苗也灭了')],
  ['以前谈过恋爱吗？', ['没有，一直在充电', '没有，我一直在充电。'], slip('谈过，跳闸了', '提前任干嘛'), slip('并联过三个', '说漏嘴了')],
  ['我要是不开心呢？', ['我给你发光发热', '那我给你发光发热。'], slip('重启试试', '她又不是电脑'), slip('先拔掉电源', '更没电了')],
  ['那……你对我来电吗？', ['你看，我头发都立了', '你看，我头发都立了。'], slip('今天停电', '白约会了'), slip('下周再测', '哪还有下周')],
  ['风好大，我的手……好冷。', ['我给你发个暖风机', '我回头给你装个暖风机。'], '多穿点就好', '我也冷'],
];
/**
 * Used for the joint skeleton as well as for 她, so she looks the same before and after the swap.
 */
const she = { look: 'beauty', colour: '#e86a9a' } as const;
const he = { look: 'worker', wear: 'overalls', colour: '#ffb84d', marks: [] } as const;
/**
 * Goes to both halves of the couple alike; erren_dian relies on the name 触电 being defined for each
 * of them.
 */
const shock = { scale: 1.08, animations: { 触电: 'electrified' } } as const;
/** One skeleton for both, until the end parts them. */
const both = couple(figure({ ...she, ...shock }), figure({ ...he, ...shock }), 385, {
  erren_daiji: ['待机', '待机'],
  erren_nansh: ['说话', '待机'],
  erren_nvsh: ['待机', '说话'],
  erren_dian: ['触电', '触电'],
});

/**
 * Has to come first in won and lost: 她 and 他 start hidden, and the steps after it address them by
 * name.
 */
const parted = [hide('主角'), show('她', '他')];

/**
 * The offsets of 楼顶 and 主角 cancel out: -25.265 + 27.765 = 2.5 and 641.006 - 707.006 = -66. That
 * puts the pair midway between -190 and 195, where the single figures stand, which are 385 apart
 * like the couple. Changing one offset alone would make them jump at the swap. Since lost walks
 * her to x -560 facing left, undone has to put her back at -190 and turn her right before the pair
 * is shown again.
 */
export default duel23(26, {
  name: '和电工相亲',
  title: '让她对你来电',
  hint: '三句话不离本行，还要句句说到她心里。最后别光说，动手！',
  hints: { 7: '别光说：伸出手，牵住她！' },
  answer: ['她说手冷，就牵住她的手。'],
  deeds: [7],
  room: room('rooftop', { time: 'night' }),
  music: 'elegant',
  script: Level_23_26,
  things: {
    灯串: prop(bulbs(['#6c6485'], 0), { y: 440 }),
    亮灯: prop(bulbs(['#ffd54a', '#ff7f9c', '#7fe0a8', '#7fd0ff'], 34), { y: 440, hidden: true }),
    ai: prop(icon('heart-with-arrow'), { x: 0, y: 70, width: 110, hidden: true, opacity: 0 }),
    // The script knows where they stand in it.
    楼顶: area({ x: -25.265, y: 641.006, width: 10, height: 10 }),
    主角: person(both, { x: 27.765, y: -707.006, inside: '楼顶', plays: 'erren_daiji', voice: 'man' }),
    对手: area({ x: -190, width: 10, height: 10, voice: 'woman' }),
    她: duelist(she, -190, { hidden: true }),
    他: duelist(he, 195, { hidden: true }),
    mainSayNode: duelBubble(195, rounds.flatMap(([, ...replies]) => replies.map(said))),
    ShouBu: prop(urgent('open-hands', 130), { x: 0, y: -120, hidden: true, zIndex: 12 }),
    牵手: prop(urgent('handshake', 150), { x: 0, y: -25, hidden: true, zIndex: 13 }),
    心: prop(icon('sparkling-heart'), { x: 0, y: 190, width: 150, hidden: true, zIndex: 12 }),
  },
  clips: { '23_26_Dian': { kind: 'tone', name: 'thunder', pitch: 7, seconds: 0.9 } },
  touches: {
    ShouBu: onTap(dare, hide('ShouBu'), popUp('牵手'), Array.from({ length: 6 }, () => shake('牵手', 0.6, 14))),
    牵手: onTake(dared),
  },
  rounds,
  won: [
    parted,
    hide('ShouBu', '牵手'),
    meanwhile(moveTo('她', { x: -95, y: -66 }, 0.4)),
    moveTo('他', { x: 95, y: -66 }, 0.4),
    meanwhile(sound('thunder')),
    play('她', 'dian'),
    play('他', 'dian', 0.8),
    show('亮灯', '心'),
    sound('magic'),
    play('她', '害羞'),
    play('他', '喜欢', 0.9),
    tell('手机响了，供电局：谁在楼顶发电？！'),
    play('她', '大笑'),
    say('他', '报告，是爱情！', 'happy'),
  ],
  lost: [
    parted,
    hide('ShouBu', '牵手'),
    say('她', '光会修电，不会来电！我走啦。'),
    faceLeft('她'),
    play('她', '走'),
    moveTo('她', { x: -560, y: -66 }, 0.9),
    say('他', '我……我回去查查线路。', 'sad'),
  ],
  undone: [hide('她', '他', '牵手'), put('她', { x: -190, y: -66 }), faceRight('她'), show('主角')],
  revived: [],
  roads: { win: [...rounds.slice(0, 7).map(([, right]) => pick(right)), tap('ShouBu'), tap('牵手')] },
});
