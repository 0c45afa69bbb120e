import { Level_23_14 } from '../../src/script/game/Game_23/Level_23_14';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { banknote } from '../art/props';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { ref } from '../kit';
import {
  area, drag, finish, hide, meanwhile, moveTo, onDrop, play, playOnce, popUp, prop, put, say, shake, show, sound, step,
  tell,
} from '../kit/level';
import { duel23, pick } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const shelf = draw(230, 34, box(0, 0, 230, 22, 6, '#c98d52'), box(20, 20, 14, 14, 2, '#a8703e'), box(196, 20, 14, 14, 2, '#a8703e'));
const FROM = { x: -150, y: -80 };

export default duel23(14, {
  name: '小偷倒贴钱',
  title: '一个人在家，把小偷聊到掏钱',
  hint: '别怕他，也别告诉他钱在哪儿：每件事都跟他收费。实在聊累了，看看架子上。',
  room: room('livingRoom', { time: 'night', wall: '#cfe6dc', accent: '#4fae8a', seed: 3 }),
  music: 'sneaky',
  script: Level_23_14,
  fields: { huaping: ref('花瓶') },
  things: {
    架子: prop(shelf, { x: 30, y: 392 }),
    对手: duelist({ look: 'thief', holds: { left: 'flashlight' } }, -215),
    主角: duelist({ look: 'boy', wear: 'pyjamas', colour: '#8fb7e8' }, 215, { size: 1.15 }),
    砸晕: area({ x: -215, y: 40, width: 220, height: 240 }),
    存钱罐: prop(icon('pig-face'), { x: 20, y: -236, width: 120 }),
    钞票: prop(banknote({ width: 120 }), { ...FROM, hidden: true, zIndex: 8 }),
    花瓶: prop(icon('amphora'), { x: 30, y: 458, width: 116, zIndex: 40 }),
    碎片: prop(icon('collision'), { x: -215, y: 120, width: 220, hidden: true, zIndex: 9 }),
  },
  touches: { 花瓶: onDrop('砸晕', finish('zayun')) },
  rounds: [
    ['不许动！把钱交出来！', ['叔叔，进门先买票', '叔叔，进门先买票，十块。'], '在我妈枕头底下', '我只有硬币，行吗？'],
    ['你家怎么什么都没有？', ['昨天那位叔叔搬空了', '昨天那位叔叔，全搬空了。'], '冰箱后面还有呢', '你是不是近视？'],
    ['你爸妈呢？都不在？', ['在派出所，上班呢', '在派出所，上班呢。'], '出差，三天才回', '你就是我爸？'],
    ['那、那我从窗户走！', ['窗户是贵宾通道，加钱', '窗户是贵宾通道，得加钱。'], '慢走，别摔着', '我帮你扶着梯子'],
    ['我连坐车的钱都没了……', ['借你两块，明天还四块', '我借你两块，明天还四块。'], '那我送你回家', '走路对身体好'],
    ['小朋友，你长大想干嘛？', ['不长大了，现在就挺挣钱', '不长大了，现在就挺挣钱。'], '像你一样', '当警察，抓你'],
  ],
  roads: {
    win: [pick('叔叔，进门先买票'), pick('昨天那位叔叔搬空了'), pick('在派出所，上班呢'), drag('花瓶', '砸晕', 3)],
  },
  lists: {
    updateMoeny: [
      play('对手', '哭'),
      put('钞票', FROM),
      show('钞票'),
      moveTo('钞票', { x: 20, y: -190 }, 0.5),
      hide('钞票'),
      meanwhile(sound('coin'), shake('存钱罐')),
      play('主角', '得意'),
    ],
    zayun: [
      meanwhile(sound('crash')),
      hide('花瓶'),
      popUp('碎片'),
      meanwhile(moveTo('对手', { x: -100, y: -80 }, 0.6)),
      playOnce('对手', '晕倒', 0.9),
      play('对手', '躺'),
      hide('碎片'),
      play('主角', '得意', 0.5),
      tell('妈妈开门：谁打碎了我的花瓶？！'),
      play('主角', '惊讶', 0.4),
      say('主角', '他……他用头撞的！', 'scared'),
      step({ type: 'win', value: '小偷没事，你有事了。' }),
    ],
  },
  won: [
    play('对手', '哭'),
    say('对手', '我再也不偷了，太费钱！', 'sad'),
    play('对手', '跑'),
    moveTo('对手', { x: -620, y: -80 }, 0.8),
    say('主角', '叔叔，出门票还没买！', 'happy'),
    play('主角', '得意', 0.6),
  ],
  lost: [
    play('对手', '大笑'),
    hide('存钱罐'),
    say('对手', '小猪我抱走啦！', 'happy'),
    play('主角', '哭'),
    say('主角', '里面只有我的乳牙……', 'sad'),
    play('对手', '惊讶', 0.8),
  ],
});
