/*
 * Plays a duel of words in a café, where an old classmate asks for a loan and the player must
 * sound poorer than he is. The exported level hands the rounds, the cast and the step lists to
 * duel23, with Level_23_29 as its script. Seven rounds are settled by talking, but the eighth
 * offers nothing except slips and is won by taking the ringing phone. That is why the phone begins
 * untouchable, and why its touch handler leads to win().
 */
import { Level_23_29 } from '../../src/script/game/Game_23/Level_23_29';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { banknote } from '../art/props';
import { room } from '../art/rooms';
import {
  area, faceLeft, gameOver, hide, meanwhile, moveTo, onTake, pause, play, prop, say, shake, show, sound, tap, touchable,
  wait, win,
} from '../kit/level';
import { duel23, pick, slip, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * Each entry is his line followed by three replies, and the good reply has to come first, because
 * the win road picks the element right after the line. A good reply pairs the short choice with
 * the fuller wording; slip() pairs a bad choice with the regret that follows. The last entry has
 * three slips and must stay last, since the road takes slice(0, 7) and then taps the phone.
 */
const rounds: readonly Round[] = [
  ['老同学！十年没见，想死我了！', ['我也想你，想借点钱', '我也想你！正想跟你借点钱。'], slip('我也想你！啥事？', '坏了，他要开口了'), slip('你谁呀？', '装不认识，他更要叙旧')],
  ['巧了，我最近手头也紧……', ['我紧得手都张不开', '我紧得手都张不开了。'], slip('缺多少？我有！', '我嘴怎么这么快'), slip('手紧？活该！', '骂人可不显穷')],
  ['就五千！下月准还！', ['我上月的还没还呢', '下月？我上上月借的还没还呢。'], slip('行，卡号给我', '我怎么答应了'), slip('你？信不过！', '信不过，可不等于没钱')],
  ['你不是刚买了车吗？', ['玩具车，还是分期', '玩具车！还是分期买的。'], slip('是啊，全款！', '坏了，露富了'), slip('要不你开走？', '车也要赔进去了')],
  ['可你天天发大餐照片！', ['照片是网上找的', '照片都是网上找的。'], slip('昨天还吃龙虾呢', '又露富了'), slip('下次带上你', '还得我请客')],
  ['咱俩，上下铺的兄弟！', ['那你欠我的泡面呢？', '兄弟，那你还欠我十二包泡面呢！'], slip('兄弟，拿去花！', '我的钱包啊'), slip('我记得你打呼', '打呼也不耽误借钱')],
  ['两百！两百总有吧？', ['有，你先借我三百', '有，你先借我三百，我还你两百。'], slip('有有有，现在转', '手比嘴还快'), slip('现金行吗？', '那不还是借了')],
  ['谁的电话？接呀，开免提！', slip('推销的，别管它', '可它还在响'), slip('银行，喊我领利息', '坏了，露富了'), slip('没电了，响不动', '它又响了')],
];
/** It goes on until somebody answers. */
const ringing = [
  wait(2.5),
  show('铃声'),
  [1, 2, 3].map(() => [meanwhile(sound('phone'), shake('铃声', 0.8, 16)), shake('手机', 0.8, 16), wait(0.8)]),
];

/**
 * Key 7 in hints and deeds counts from zero, so it means the eighth round. The same ringing list
 * stands under all three ans6 names, so the phone rings alike whichever of them runs. In the win
 * road the pause of 5 seconds outlasts the 2.5 seconds that ringing waits before the receiver
 * appears. Both overGame lists end in gameOver() after their own scene, while lost is empty.
 */
export default duel23(29, {
  name: '老同学来借钱',
  title: '一分钱也别借出去',
  hint: '比他有钱就输了：比比谁更穷！',
  hints: { 7: '别说了，接手机！' },
  answer: ['最后接起手机。'],
  deeds: [7],
  room: room('cafe'),
  music: 'playful',
  script: Level_23_29,
  things: {
    对手: duelist({ look: 'man', hair: 'slick', glasses: 'sun', wear: 'suit', colour: '#3f9a8a', mood: 'sly' }, -200),
    主角: duelist({ look: 'man', hair: 'short', wear: 'tshirt', colour: '#f7c548' }, 200),
    桌子: prop(table({ width: 230, height: 120 }), { y: -240 }),
    咖啡: prop(icon('hot-beverage'), { x: -48, y: -154, width: 80 }),
    手机: prop(icon('mobile-phone'), { x: 48, y: -152, width: 84, zIndex: 9 }),
    // They speak from the telephone.
    债主: area({ x: 48, y: -152, width: 84, height: 84, voice: 'man' }),
    妈妈: area({ x: 48, y: -152, width: 84, height: 84, voice: 'granny' }),
    铃声: prop(icon('telephone-receiver'), { x: 48, y: -50, width: 84, hidden: true, zIndex: 9 }),
    钞票: prop(banknote({ width: 130 }), { x: -150, y: -80, hidden: true, zIndex: 9 }),
  },
  touches: { 手机: onTake(win()) },
  start: [touchable('手机', false)],
  rounds,
  lists: {
    ans6_1: ringing,
    ans6_2: ringing,
    ans6_3: ringing,
    overGame1: [
      play('对手', '欢呼'),
      say('对手', '谢啦！下月……哪年的下月再说！', 'happy'),
      play('主角', '哭'),
      say('主角', '连饭钱都借走了……', 'sad'),
      gameOver(),
    ],
    overGame2: [play('对手', '生气'), say('对手', '不哭穷？那这单你买！', 'angry'), play('主角', '哭', 0.9), gameOver()],
  },
  won: [
    hide('铃声'),
    play('主角', '难过'),
    say('债主', '喂！欠我的五万，啥时候还？', 'angry'),
    play('对手', '惊讶', 0.6),
    say('对手', '你……比我还惨？！', 'surprised'),
    show('钞票'),
    moveTo('钞票', { x: 170, y: -90 }, 0.5),
    say('对手', '这一百，拿着吃饭！', 'sad'),
    faceLeft('对手'),
    play('对手', '跑'),
    moveTo('对手', { x: -620, y: -66 }, 0.8),
    say('妈妈', '儿子，妈演得像不像？', 'happy'),
    play('主角', '得意', 0.9),
  ],
  lost: [],
  revived: [play('对手', 'daiji'), play('主角', 'daiji')],
  roads: { win: [...rounds.slice(0, 7).map(([, right]) => pick(right)), pause(5), tap('手机')] },
});
