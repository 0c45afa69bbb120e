import { Level_23_19 } from '../../src/script/game/Game_23/Level_23_19';
import { room } from '../art/rooms';
import { drag, finish, freely, meanwhile, moveBy, moveTo, onDrop, onTap, play, put, say, show, sound, step } from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const rounds: readonly Round[] = [
  ['小伙子，多大啦？', ['显老，其实刚毕业', '我长得显老，其实刚毕业。'], '您猜，猜对有奖', '别问，烦着呢'],
  ['买房了没有呀？', ['有，游戏里三套', '有！游戏里有三套。'], '没有，住桥洞', '您送我一套？'],
  ['我闺女，可会做饭了！', ['那她俩挺般配', '一个做饭一个赚钱，她俩挺般配。'], '我会吃，也会花', '您闺女图啥？'],
  ['这小伙幽默！我要了！', ['两位阿姨，排队取号', '两位阿姨，请排队取号。'], '打一架，谁赢归谁', '那我先跑了'],
];

export default duel23(19, {
  name: '误入相亲角',
  title: '从相亲角脱身',
  hint: '谁也别得罪，拖到有人来。阿姨说还缺一个，那就给她们一个！',
  answer: ['把室友拉到阿姨身边。'],
  room: room('park', { seed: 5 }),
  music: 'playful',
  script: Level_23_19,
  lives: 2,
  things: {
    对手: duelist({ look: 'auntie', holds: { left: 'umbrella' } }, -260),
    主角: duelist({ look: 'man', wear: 'hoodie', colour: '#4d9de0' }, -75),
    室友: duelist({ look: 'student', age: 'adult', holds: { left: 'bubble-tea' } }, 95, { hidden: true, zIndex: 9 }),
    对手2: duelist({ look: 'granny', hair: 'perm', colour: '#4fae8a' }, 265),
  },
  adds: ['一看就老实！', '没房，有车也行！', '我闺女，可会赚钱了！', '凭什么？我先看上的！', '要是再来一个就好了！'],
  touches: { 室友: [onDrop(['对手', '对手2'], finish('huanren')), freely(onTap(say('室友', '别拽我去阿姨那儿！', 'scared')))] },
  rounds: [...rounds, ['就一个小伙，咱俩怎么分？']],
  lists: {
    替身: [
      put('室友', { x: 560, y: -66 }),
      show('室友'),
      play('室友', '走'),
      moveTo('室友', { x: 95, y: -66 }, 0.9),
      play('室友', '挥手'),
    ],
    overGame1: [
      play('对手', '喜欢'),
      say('对手', '有个性！今晚就见面！', 'happy'),
      play('主角', '哭'),
      say('主角', '救命啊！', 'scared'),
      step({ type: 'over' }),
    ],
    overGame2: [
      play('对手2', '生气'),
      say('对手2', '没礼貌！我找你妈去！', 'angry'),
      play('主角', '惊讶', 0.9),
      step({ type: 'over' }),
    ],
  },
  won: [
    // Whomever he was left with, both are to be seen.
    meanwhile(moveTo('室友', { x: 90, y: -66 }, 0.3)),
    play('对手', '喜欢'),
    play('对手2', '喜欢'),
    say('对手', '哟！这个更精神！', 'happy'),
    play('室友', '惊讶', 0.5),
    say('室友', '我……我就是来送奶茶的！', 'scared'),
    say('主角', '兄弟，下月房租我出！', 'happy'),
    play('主角', '跑'),
    meanwhile(sound('steps')),
    moveBy('主角', { x: -480 }, 0.7),
    play('室友', '哭', 0.9),
  ],
  lost: [],
  revived: [play('对手', 'daiji'), play('对手2', 'daiji'), play('主角', 'daiji')],
  roads: { win: [...rounds.map(([, right]) => pick(right)), drag('室友', '对手2', 4)] },
});
