/*
 * Builds a level in which a drained office worker gets his life back from twelve small comforts.
 * Nuisances are tapped, swiped or rubbed away and treats are dropped on him, and each of the
 * twelve ends in `cheers`. That calls `xuetiao` on the script, records the state, adds to a shared
 * count and calls `updateWin` last, so the state is in before the win is looked at. The count is
 * meant to meet 11 when just the shoulders remain. Rubbing them adds 20 instead of 1, so rubbing
 * early jumps past it: ten others and the shoulders make 30.
 */
import { ProgressBar, Sprite } from '#engine';
import { Level_15_8 } from '../../src/script/game/Game_15/Level_15_8';
import { floorLamp, roundTable, rug, sofa } from '../art/furniture';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { room } from '../art/rooms';
import { component, label, node, ref, sprite } from '../kit';
import {
  type Acts, area, countTo, drag, dropped, finish, goOn, hide, jumpBy, level15, lose, meanwhile, moveTo, murmur, onKnocks, onRub, onSwipe, onTap,
  onTouch, person, play, playOnce, popUp, prop, put, reach, rub, say, scaleTo, shake, show, sound, swipe, tap, turnTo,
} from '../kit/level';

/** A little more life. When only the shoulders are left, they throb. */
const cheers = <const S extends string>(state: S, words: string): Acts<'小王', '就差肩膀', S> => [
  finish('xuetiao'),
  sound('bubbles'),
  reach(state),
  play('小王', '待机'),
  countTo(11, '小王', '就差肩膀', state === '小王' ? 20 : 1),
  say('小王', words, 'happy'),
  finish('updateWin'),
];

/**
 * The script gets the ProgressBar on 血条, whose `bar` is the sprite 血; the fill is 14 smaller than
 * the frame both ways, a margin of 7 all round. A new comfort needs its name under `win`, a call
 * to `cheers`, and a higher target than 11 there. The wages call `cheers` before they fly off, so
 * they count although they end up hidden. The telephone is no win state: a second tap loses, while
 * dropping it in the footbath hides it for good. In roads y grows upwards, so the badge's -70 is a
 * pull down, beyond the 40 asked for.
 */
export default level15(8, {
  name: '打工人回血',
  title: '让小王满血复活',
  hint: '工牌往下扯！吵的关掉，亮的关掉。吃的喝的抱的都给他，再搓搓肩。老板电话别接！',
  answer: ['吵的亮的都关掉，才歇得下来。', '工资到账，最提神！'],
  room: room('livingRoom', { furnished: false, time: 'evening', wall: '#b5cdf0', accent: '#7f9be0' }),
  music: 'elegant',
  data: { downTimeNum: 150 },
  script: component(Level_15_8, { label: ref('血条', ProgressBar) }),
  things: {
    装修队: prop(icon('construction-worker'), { x: -190, y: 215, width: 110 }),
    落地灯: prop(floorLamp({ width: 110, colour: '#a79fc4' }), { x: 300, y: 45 }),
    亮灯: prop(floorLamp({ width: 110, lit: true }), { inside: '落地灯' }),
    地毯: prop(rug({ width: 560, height: 150 }), { x: 0, y: -330 }),
    沙发: prop(sofa({ width: 480 }), { x: 0, y: -140 }),
    小王: person('clerk', { x: 0, y: -165, plays: '难过' }),
    酸: prop(icon('anger-symbol'), { inside: '小王', x: 50, y: 2, width: 50 }),
    吓呆了: area({ inside: '小王', y: 215, width: 190, height: 130, topic: true, hidden: true }),
    工牌: prop(icon('identification-card'), { x: 0, y: -205, width: 70 }),
    茶几: prop(roundTable({ width: 170 }), { x: -290, y: -175 }),
    电脑: prop(icon('laptop'), { x: -292, y: -85, width: 120 }),
    收音机: prop(icon('radio'), { x: 305, y: -270, width: 110 }),
    歌声: prop(icon('musical-notes'), { inside: '收音机', x: -52, y: 66, width: 66, hidden: true }),
    闹钟: prop(icon('alarm-clock'), { x: -305, y: -350, width: 100 }),
    电话: prop(icon('telephone'), { x: 308, y: -425, width: 110 }, node('谁', { y: 62, color: 0xf8394b }, label('老板来电', { size: 30, outline: { color: 0xffffff, width: 6 } }))),
    奶茶: prop(icon('bubble-tea'), { x: -305, y: -520, width: 110 }),
    披萨: prop(icon('pizza'), { x: -185, y: -520, width: 110 }),
    洗脚水: prop(icon('bucket'), { x: -55, y: -525, width: 110 }),
    工资: prop(icon('money-with-wings'), { x: 75, y: -520, width: 120 }),
    猫: person('cat', { x: 200, y: -530, size: 0.66 }),
    老板: person('boss', { x: 250, y: -265, hidden: true }),
    血条: prop(
      progressBar({ width: 420, height: 48 }),
      { x: 20, y: 445 },
      component(ProgressBar, { bar: ref('血', Sprite) }),
      node('血', { y: 1 }, sprite(progressFill({ width: 406, height: 34, colour: '#f8394b' }))),
      node('心', { x: -215, width: 84 }, sprite(icon('red-heart'))),
    ),
  },
  start: [say('小王', '肩膀酸，血也没了…', 'sad')],
  lists: { 就差肩膀: [scaleTo('酸', 1.8), shake('酸', 2, 16), shake('酸', 2, 16)] },
  touches: {
    工牌: onSwipe('Down', 40, moveTo('工牌', { x: 0, y: -800 }, 0.4), hide('工牌'), cheers('工牌', '脖子自由了！')),
    装修队: onTap(hide('装修队'), cheers('装修队', '世界安静了。')),
    电脑: onTap(scaleTo('电脑', { x: 1, y: 0.1 }, 0.2), hide('电脑'), cheers('电脑', '方案？什么方案？')),
    落地灯: onTouch(hide('亮灯'), cheers('落地灯', '眼睛舒服了。')),
    闹钟: onTouch(shake('闹钟'), turnTo('闹钟', 90), cheers('闹钟', '明天不用早起！')),
    收音机: onTouch(popUp('歌声'), meanwhile(shake('收音机', 1, 5)), cheers('收音机', '这歌，有精神！')),
    小王: [onRub(0.4, hide('酸'), shake('小王', 0.5, 4), cheers('小王', '哎哟，肩膀活了！')), onTap(murmur('小王', '肩膀酸，揉揉…'))],
    猫: onTap(say('猫', '喵～还不抱我？', 'happy')),
    电话: onKnocks(2, [sound('phone'), play('小王', '待机'), say('小王', '别接！是老板！', 'scared')], lose()),
  },
  items: {
    奶茶: dropped('小王', {}, hide('奶茶'), cheers('奶茶', '全糖！续命！')),
    披萨: dropped('小王', {}, hide('披萨'), cheers('披萨', '减肥？下辈子！')),
    洗脚水: dropped('小王', {}, finish('setClick_false', '洗脚水'), put('洗脚水', { x: 0, y: -365 }), scaleTo('洗脚水', 1.55, 0), cheers('洗脚水', '泡脚，舒服！')),
    电话: [
      dropped('洗脚水', {}, hide('电话'), sound('splash'), play('小王', '待机'), say('小王', '老板，您也泡个脚！', 'happy')),
      dropped('小王', {}, play('小王', '待机'), say('小王', '拿远点！我不在！', 'scared')),
    ],
    工资: dropped('小王', {}, put('工资', { x: 150, y: -180 }), sound('coin'), goOn(), cheers('工资', '工资到账！…飞了？'), moveTo('工资', { x: 480, y: 600 }, 0.6), hide('工资')),
    猫: dropped('小王', {}, finish('setClick_false', '猫'), put('猫', { x: -168, y: -80 }), play('猫', '喜欢'), cheers('猫', '吸一口，百病消！')),
  },
  states: { win: ['工牌', '装修队', '电脑', '落地灯', '闹钟', '收音机', '小王', '奶茶', '披萨', '洗脚水', '工资', '猫'] },
  won: [
    sound('win'),
    play('小王', '欢呼'),
    jumpBy('小王', { x: 0, y: 0, height: 90 }),
    say('小王', '满血复活！', 'happy'),
    show('老板', '吓呆了'),
    play('小王', '惊讶'),
    sound('knock'),
    say('老板', '气色不错！来，加班！', 'happy'),
    meanwhile(turnTo('血条', -30), moveTo('血条', { x: 0, y: -800 }, 0.7)),
    sound('fall'),
    playOnce('小王', '晕倒', 1.8),
  ],
  lost: [
    sound('phone'),
    show('老板'),
    say('老板', '在线就好！改方案！', 'angry'),
    play('小王', '哭', 1.2),
  ],
  revived: [hide('老板'), play('小王', '待机'), say('小王', '幸好，没信号了！', 'happy')],
  roads: {
    win: [
      swipe('工牌', 0, -70),
      tap('装修队'),
      tap('电脑'),
      tap('落地灯'),
      tap('闹钟'),
      tap('收音机'),
      drag('奶茶', '小王'),
      drag('披萨', '小王'),
      drag('洗脚水', '小王'),
      drag('工资', '小王'),
      drag('猫', '小王'),
      rub('小王'),
    ],
    lose: [tap('电话', 2)],
  },
});
