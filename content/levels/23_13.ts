import { Level_23_13 } from '../../src/script/game/Game_23/Level_23_13';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import {
  area, drag, finish, gameWon, hide, meanwhile, moveBy, moveTo, onDrop, play, popUp, prop, put, say, sound, step, turnTo, wait,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelBubble, duelist } from '../kit/level/duelCast';

const rounds: readonly Round[] = [
  ['哎哟！你的车撞到我了！', ['大爷，车还锁着呢', '大爷，我这车还锁着呢。'], '对不起！我赔！', '那它怎么没哭？'],
  ['哎哟，我的腿断了！', ['您捂的是胳膊', '大爷，您捂的是胳膊。'], '断了几根？', '那您先别跑'],
  ['别扶我！没一万块，我起不来！', '那我坐下，陪您聊一万块的', '能分期吗？', '那给您盖床被子'],
  ['我眼也花了，啥都看不见！', ['那边地上有一百块', '那边地上，有一百块钱。'], '我给您配副眼镜', '那您猜猜我是谁'],
  ['在哪儿？！……咳，哎哟哟！', ['您这脖子，转得真利索', '您这脖子，转得比我还利索。'], '骗您的，嘿嘿', '我也在找呢'],
  [
    '小伙子，你就不怕我讹你？',
    ['您要真坏，早挑豪车了', '您要真坏，早就挑豪车躺了。'],
    '怕，我腿都软了',
    '我也是干这行的',
  ],
  ['唉！其实我在排练，社区话剧。', '演得真好！就缺个对手戏', '那我刚才白聊了？', '那一万块还算数吗？'],
  [
    '谁报的警？你俩在干嘛？',
    ['报告，排戏呢，缺女主角', '报告！我们排戏呢，还缺个女主角。'],
    // As long as the right one with its pause, so that her question comes when the lists below expect it.
    ['是他先躺的！', '警察同志，是他先躺的！我就是路过，真的路过！'],
    ['地面撞了他', '您误会了，是地面自己冲上来，把他老人家撞了。'],
  ],
  ['戏不错。这花……是给谁的？', '道、道具……', '给大爷的', '路边捡的'],
];
/** On the ground, as the level's tile shows him; he walks in first. */
const LYING = { x: -150, y: -225 };
/** Where the script lets her stand. */
const BESIDE = { x: 378, y: 0 };
const leaves = [play('女警', '走'), moveBy('nvjing', { x: 420 }, 0.9)];
const slow = say('主角', '我……我嘴快手慢。', 'sad');
/** He can't lie there any longer. */
const up = [
  wait(2.4),
  sound('boing'),
  meanwhile(turnTo('对手', 0, 0.35)),
  moveTo('对手', { x: -175, y: -92 }, 0.35),
  put('npcSayNode', { x: -189, y: 455 }),
];
/** A list that runs on a thing waits while that is hidden. */
const runOn = (thing: string, list: string) => [step({ type: 'otherTween', node: thing, value: list })];
/** In the end it is she who asks. Whatever was said before, she comes with the next line. */
const she = runOn('npcSayNode', '问话');
/** The flower comes up while she speaks of it. */
const flower = [
  wait(3.5), play('对手', 'daiji'), play('女警', '说话', 1.1), sound('magic'), popUp('花'), wait(0.6), play('女警', '待机'),
];
/** It is not too late yet; once the flower is given, nobody calls for it. */
const nudge = runOn('花', '快递');

export default duel23(13, {
  name: '大爷您先起来',
  title: '把躺下的大爷聊起来',
  hint: '看清楚他哪儿说漏了。',
  hints: { 8: '花都有了，别光动嘴：递给她！' },
  room: room('street'),
  script: Level_23_13,
  things: {
    单车: prop(icon('bicycle'), { x: 292, y: -230, width: 170 }),
    锁: prop(icon('locked'), { x: 266, y: -262, width: 50 }),
    场记板: prop(icon('clapper-board'), { x: 300, y: -150, width: 84 }),
    对手: duelist({ look: 'grandpa', mood: 'sly' }, LYING.x, { ...LYING, angle: 86 }),
    npcSayNode: duelBubble(
      -215,
      rounds.map(([line]) => line),
      480,
      215,
    ),
    主角: duelist({ look: 'student', age: 'adult', glasses: null }, 90),
    nvjing: area({ x: 760, y: 0, width: 100, height: 100 }),
    女警: duelist('policewoman', -125, { inside: 'nvjing' }),
    花: prop(icon('bouquet'), { x: 135, y: -130, width: 120, hidden: true, zIndex: 8 }),
  },
  music: ['BGM', 'playful', 1],
  start: [
    turnTo('对手', 0, 0),
    put('对手', { x: -480, y: -92 }),
    play('对手', '走'),
    moveTo('对手', { x: -175, y: -92 }, 1.1),
    play('对手', '惊讶', 0.4),
    meanwhile(turnTo('对手', 86, 0.3)),
    moveTo('对手', LYING, 0.3),
    play('对手', '头晕'),
  ],
  rounds,
  speakers: { 7: '女警', 8: '女警' },
  answer: ['别光动嘴，把花递给她！'],
  touches: { 花: onDrop('女警', finish('hidecontent'), finish('IsDateWin_Over')) },
  lists: {
    ans5_1: up,
    ans5_2: up,
    ans5_3: up,
    ans6_1: she,
    ans6_2: she,
    ans6_3: she,
    ans7_1: flower,
    ans7_2: flower,
    ans7_3: flower,
    ans8_1: nudge,
    ans8_2: nudge,
    ans8_3: nudge,
    问话: [
      wait(0.05),
      play('对手', 'daiji'),
      meanwhile(moveTo('nvjing', BESIDE, 0.5)),
      play('女警', '说话', 1.6),
      play('女警', '待机'),
    ],
    快递: [wait(1.6), say('对手', '小伙子，花！快递过去！', 'surprised')],
    ShuangRen: [
      hide('花'),
      play('女警', '害羞'),
      say('女警', '六点下班，我请你吃面。', 'happy'),
      play('主角', '欢呼', 0.6),
      say('对手', '这出戏，改成爱情片！', 'happy'),
      play('对手', '鼓掌', 0.8),
      gameWon('会说话，更要会递花！'),
    ],
    // It came late: she has other plans by now.
    DanRen: [
      hide('花'),
      play('主角', 'daiji'),
      say('女警', '花收下啦！早点递，我就请你吃面了。', 'happy'),
      leaves,
      say('对手', '磨磨蹭蹭！到嘴的面，飞了！', 'angry'),
      slow,
      gameWon('花送到了，面没吃上。'),
    ],
  },
  won: [
    moveTo('nvjing', BESIDE, 0.3),
    say('女警', '那我先走啦。'),
    leaves,
    say('对手', '花都有了，你倒是递呀！', 'angry'),
    slow,
  ],
  lost: [say('对手', '破绽都没看出来？一万块！', 'sly'), say('主角', '我的钱包先晕了……', 'sad')],
  roads: {
    win: [...rounds.slice(0, 8).map(([, right]) => pick(right)), drag('花', '女警')],
  },
});
