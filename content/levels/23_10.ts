/*
 * Plays a New Year quiz duel in which an aunt fires eight questions and the player has to parry
 * them with good humour. Each round lists the question, the reply that suits the hint, a meek one
 * and a rude one. The lightning is handed to the script as its Armature component, while the rest
 * of the scene is plain decoration. A red envelope stays hidden for the winning end.
 */
import { Armature } from '#engine';
import { Level_23_10 } from '../../src/script/game/Game_23/Level_23_10';
import { clothTable } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { props } from '../art/props';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { ref } from '../kit';
import { area, meanwhile, moveTo, play, popUp, prop, say, tell, wait } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist, lightning } from '../kit/level/duelCast';

/**
 * Blossoms start at 24, 100, 176 and 252, a step of 76, and a margin of 14 on both sides centres
 * them in the width of 64. The same strip hangs at x -345 and 345.
 */
const couplet = draw(64, 330, box(0, 0, 64, 330, 8, '#d92f3c'), box(6, 6, 52, 318, 5, '#f04a52'), [0, 1, 2, 3].map((i) => place(icon('cherry-blossom'), 14, 24 + i * 76, { width: 36 })));

/** The script moves the lightning between places that lie further apart than the two in this picture. */
const SKY = 0.6;

/**
 * 天 is scaled by 0.6 and the lightning inside it by 1 / 0.6, so the two cancel and the bolt keeps
 * its size while a move of 100 within 天 covers only 60 in the picture. Where a reply is a pair,
 * the short wording comes first and the fuller sentence second; a plain string serves for both.
 */
export default duel23(10, {
  name: '过年二姨来了',
  title: '接住二姨的八连问',
  hint: '别认怂，也别顶嘴：笑着把话接住。',
  room: room('livingRoom', { accent: '#e0353f' }),
  music: 'festive',
  script: Level_23_10,
  fields: { lightSkeMain: ref('闪电', Armature) },
  things: {
    对手: duelist({ look: 'auntie', colour: '#e0455a', mood: 'sly' }, -185),
    主角: duelist({ look: 'woman', hair: 'bob', hairColour: 'ginger', wear: 'sweater', colour: '#ff9f5a' }, 185),
    天: area({ x: 10, y: -484, width: 100, height: 100, scale: SKY }),
    闪电: lightning(0, { inside: '天', scale: 1 / SKY }),
    春联: prop(couplet, { x: -345, y: 130 }),
    春联二: prop(couplet, { x: 345, y: 130 }),
    灯笼: prop(props.lantern(), { x: -300, y: 520, width: 110 }),
    灯笼二: prop(props.lantern(), { x: 300, y: 520, width: 110 }),
    桌子: prop(clothTable({ width: 600 }), { y: -310 }),
    饺子: prop(icon('dumpling'), { x: -58, y: -164, width: 104 }),
    橘子: prop(icon('tangerine'), { x: 62, y: -166, width: 88 }),
    红包: prop(icon('red-envelope'), { x: -100, y: -96, width: 84, hidden: true, zIndex: 6 }),
  },
  rounds: [
    ['哟，回来啦！一个月挣多少呀？', '够花，就是不够借', '三千……五百……', '问这个干吗？'],
    ['怎么还没对象呀？', ['堵在路上了，堵了八年', '他堵在路上了，堵了八年。'], '我错了，我这就去找', '要您管？'],
    [
      '我家大壮，二胎都有了！',
      ['那可辛苦您了，一带俩', '那可辛苦您了，一个人带俩。'],
      '那我明年生三个',
      '关我什么事',
    ],
    [
      '哎呀，你是不是又胖了？',
      ['您包的饺子得负责任', '您包的饺子，得负一半责任。'],
      '呜，我这就去跑步',
      '您才胖！',
    ],
    ['房子看好了没有？', ['看好了，就差房和钱', '看好了！就差房子和钱了。'], '还没……对不起', '您送我一套？'],
    ['来，给大家表演个节目！', ['我表演一个吃饭', '好，我给大家表演一个：吃饭。'], '小兔子乖乖……', '不演！'],
    [
      '你这头发，怎么染成这样？',
      ['喜庆，配您家的春联', '喜庆呀，专门配您家春联。'],
      '呜，我去洗掉',
      '您懂什么',
    ],
    [
      '二姨说这么多，还不是为你好！',
      ['知道，就您记得我爱吃啥', '知道，全家就您记得我爱吃啥。'],
      '那您能不能别对我好',
      '说完啦？我饿了',
    ],
  ],
  won: [
    play('对手', '哭', 0.9),
    popUp('红包'),
    play('对手', '待机'),
    say('对手', '拿着！别让你妈看见！', 'sly'),
    meanwhile(tell('厨房里的妈：我听见了！')),
    wait(0.8),
    play('对手', '惊讶'),
    play('主角', '大笑', 2),
  ],
  lost: [
    say('对手', '不是认怂，就是顶嘴！', 'sly'),
    say('对手', '走，二姨给你约了八场相亲！', 'happy'),
    play('主角', '发抖'),
    moveTo('对手', { x: 0, y: -65 }, 0.5),
    say('主角', '妈！救我！', 'scared'),
  ],
});
