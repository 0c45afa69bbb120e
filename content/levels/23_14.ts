/*
 * Lets a boy alone at home charge a burglar for everything until he pays up. There are two ways to
 * win: talk through six rounds, or drop the vase on him partway, as the road does after three
 * right replies. Payments run through the updateMoeny list, which flies one banknote from the
 * burglar to the piggy bank and then signals updateMoeny_10.
 */
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { Level_23_14 } from '../../src/script/game/Game_23/Level_23_14';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { banknote } from '../art/props';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { component, ref } from '../kit';
import { area, drag, finish, hide, meanwhile, moveTo, play, prop, put, say, shake, show, sound, tell, wait } from '../kit/level';
import { duel23, pick } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';
import { person } from '../kit/level/things';

/**
 * The brackets begin at 20, two units inside the 22 deep board, so no gap shows. They sit 20 in
 * from either end: 196 + 14 leaves 20 of 230.
 */
const shelf = draw(230, 34, box(0, 0, 230, 22, 6, '#c98d52'), box(20, 20, 14, 14, 2, '#a8703e'), box(196, 20, 14, 14, 2, '#a8703e'));
/**
 * Where a banknote starts, beside the burglar. The list puts it back here before showing it,
 * because the last flight left it at the piggy bank; without that a second payment would not be
 * seen to move.
 */
const FROM = { x: -150, y: -80 };

/**
 * 砸晕, where the vase must land, has the burglar's x of -215, so the two have to be moved together.
 * The burglar on the floor, his stars and the fallen vase lie inside zayun, which is hidden as
 * one. pick names a reply by its short text, so a reworded reply must be changed in the road too.
 */
export default duel23(14, {
  name: '小偷倒贴钱',
  title: '一个人在家，把小偷聊到掏钱',
  hint: '每件事都跟他收费。聊到一半，架子上的花瓶也松了……',
  room: room('livingRoom', { time: 'night', wall: '#cfe6dc', accent: '#4fae8a', seed: 3 }),
  music: 'sneaky',
  script: Level_23_14,
  fields: { huaping: ref('花瓶') },
  things: {
    架子: prop(shelf, { x: 262, y: 288 }),
    duihua: area({ width: 10, height: 10 }),
    对手: duelist({ look: 'thief', holds: { left: 'flashlight' } }, -215, { inside: 'duihua' }),
    zayun: area({ x: -100, y: -225, width: 10, height: 10, hidden: true }),
    晕了的: person('thief', { inside: 'zayun', plays: '躺' }),
    星星: prop(icon('dizzy'), { x: -55, y: -25, width: 90, inside: 'zayun' }),
    碎片: prop(icon('amphora'), { x: 105, y: -205, angle: 70, width: 90, inside: 'zayun' }),
    主角: duelist({ look: 'boy', wear: 'pyjamas', colour: '#8fb7e8' }, 215, { size: 1.15 }),
    砸晕: area({ x: -215, y: 40, width: 220, height: 240 }),
    存钱罐: prop(icon('pig-face'), { x: 20, y: -236, width: 120 }, component(MoneyItem)),
    钞票: prop(banknote({ width: 120 }), { ...FROM, hidden: true, zIndex: 8 }),
    花瓶: prop(icon('amphora'), { x: 279.694, y: 355.287, width: 116, zIndex: 40 }),
  },
  data: { moneyTitleStr: '门票', moneyUnit: '元' },
  rounds: [
    ['不许动！把钱交出来！', ['叔叔，进门先买票', '叔叔，进门先买票，十块。'], '在我妈枕头底下', '我只有硬币，行吗？'],
    ['你家怎么什么都没有？', ['昨天那位叔叔搬空了', '昨天那位叔叔，全搬空了。'], '冰箱后面还有呢', '你是不是近视？'],
    ['你爸妈呢？都不在？', ['在派出所，上班呢', '在派出所，上班呢。'], '出差，三天才回', '你就是我爸？'],
    ['不、不偷了！我走窗户！', ['窗户是贵宾通道，加钱', '窗户是贵宾通道，得加钱。'], '慢走，别摔着', '我帮你扶着梯子'],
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
      finish('updateMoeny_10'),
      play('主角', '得意'),
    ],
  },
  // Whether he was talked or knocked down.
  won: [
    play('主角', '得意', 0.5),
    sound('door'),
    tell('妈妈开门：家里进小偷了？！'),
    say('主角', '他是来参观的，买过票了。', 'happy'),
    meanwhile(sound('coin'), shake('存钱罐')),
    wait(0.4),
  ],
  lost: [
    play('对手', '大笑'),
    hide('存钱罐'),
    say('对手', '不收费？那小猪我抱走啦！', 'happy'),
    play('主角', '哭'),
    say('主角', '里面只有我的乳牙……', 'sad'),
    play('对手', '惊讶', 0.8),
  ],
});
