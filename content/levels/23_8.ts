/*
 * Has a man defend his last tin of cat food against a cat at three in the morning. Facts beat the
 * cat's demands for four rounds; in the fifth it only wants to be stroked, and there the kind
 * reply is the good one. The endings turn on who gets what: the cat takes the bed, or it gets a
 * whole heap of tins.
 */
import { Armature } from '#engine';
import { Level_23_8 } from '../../src/script/game/Game_23/Level_23_8';
import { icon } from '../art/icons';
import { compose } from '../art/picture';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { jumpBy, meanwhile, moveBy, onTap, play, popUp, prop, say, shake, sound } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist, heap, lightning } from '../kit/level/duelCast';

/**
 * The fish is laid over the tin as its label, so it has to come second. The single tin and the
 * heap in the lost scene both use this picture and stay alike.
 */
const can = compose([icon('canned-food'), { picture: icon('fish', { size: 62 }), x: 33, y: 38 }]);

/**
 * A good reply pairs a short choice with the fuller sentence, while the bad ones here are plain
 * strings. In the won scene both moves are relative: the cat jumps by 85 and ends at x -95, and
 * the man goes by -190 from 190 to 0. Changing a starting place therefore shifts where they lie
 * down.
 */
export default duel23(8, {
  name: '凌晨三点的猫',
  title: '守住最后一个罐头',
  hint: '别心软，也别发火：拿事实说话。',
  room: room('bedroom', { time: 'night' }),
  music: 'sneaky',
  script: Level_23_8,
  fields: { lightSkeMain: ref('闪电', Armature) },
  things: {
    罐头: prop(can, { x: 10, y: -262, width: 92 }),
    杯子: prop(icon('cup-with-straw'), { x: 88, y: -258, width: 76 }),
    对手: duelist('cat', -180, { size: 2 }),
    主角: duelist({ look: 'man', hat: 'night', wear: 'sweater', colour: '#8fb7e8' }, 190),
    闪电: lightning(190),
    毛线: prop(icon('yarn'), { x: -240, y: -470, width: 130 }),
    拖鞋: prop(icon('thong-sandal'), { x: 220, y: -480, width: 130 }),
    罐头山: prop(heap(can), { x: -40, y: -230, width: 330, hidden: true }),
  },
  touches: { 罐头: onTap(sound('knock'), shake('罐头')) },
  rounds: [
    [
      '人类，三点了，该开罐头了。',
      ['说好的是下午三点', '说好的是下午三点，还早十二个钟头。'],
      '好的主子，马上开',
      '我也饿了，一起吃',
    ],
    ['我饿得只剩一层毛了！', ['这层毛，上秤十二斤', '就这层毛，上秤十二斤。'], '天哪，那开两罐', '毛也能当饭吃吗？'],
    [
      '昨晚我抓了只蟑螂，得奖励！',
      ['它在我枕头上，谢谢啊', '放我枕头上了，真是谢谢啊。'],
      '蟑螂？！救命啊！',
      '好猫！奖你一罐',
    ],
    [
      '再不开，我可推杯子了！',
      ['推吧，我换塑料的了', '推吧，全家的杯子都换塑料的了。'],
      '别推！我开，我开！',
      '等等，我先录个像',
    ],
    [
      '……那，摸摸我总行吧？',
      ['早说嘛，被窝留着呢', '早说嘛，被窝给你留着呢。'],
      '先把猫砂铲了再说',
      '摸一下，掉三斤毛',
    ],
  ],
  won: [
    play('对手', '喜欢'),
    jumpBy('对手', { x: 85, y: 190, height: 120 }, 0.6),
    play('对手', '躺着睡觉', 0.5),
    say('主角', '那我睡哪儿？', 'surprised'),
    say('对手', '地毯。我试过，软。', 'sly'),
    moveBy('主角', { x: -190, y: -130 }, 0.5),
    play('主角', '躺着睡觉', 1.2),
  ],
  lost: [
    meanwhile(sound('coin')),
    popUp('罐头山'),
    play('对手', '跳舞'),
    say('对手', '人类，就是好骗。', 'sly'),
    say('主角', '我的年终奖……', 'sad'),
    play('主角', '哭', 0.8),
  ],
});
