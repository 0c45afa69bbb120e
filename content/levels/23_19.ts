/*
 * Describes, as data, a matchmaking-corner duel in which two women question a young man. The
 * rounds, the cast and the lists of steps go into one record, which duel23 takes together with the
 * script class. Names tie it together: every step names a thing from `things`, and keys such as
 * ans4_1 or overGame2 name the moment at which their steps run. Five rounds are settled by
 * talking; the way out after them is to drag the roommate to a woman, not to say something.
 */
import { Level_23_19 } from '../../src/script/game/Game_23/Level_23_19';
import type { FigureRecord } from '../art/figure';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { room } from '../art/rooms';
import { hat, nothing } from '../art/wardrobe';
import { label, node, ref } from '../kit';
import {
  area, bone, drag, faceLeft, gameOver, hide, meanwhile, moveBy, moveTo, play, popUp, prop, put, say, show, sound, tell,
  wait, wear,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * Each round holds the spoken line, then the right reply, then two wrong ones. The place decides,
 * not the wording: `roads` takes the second element as the right reply and rounds[0][2] as a
 * losing one, so swapping replies changes the game. A right reply is a pair here, a short text and
 * a fuller one. Rounds count from 0 in the keys below, so ans4_1 belongs to the fifth round, and
 * hints 5 and deeds 5 belong to the sixth.
 */
const rounds: readonly Round[] = [
  ['小伙子，多大啦？', ['显老，其实刚毕业', '我长得显老，其实刚毕业。'], '您猜，猜对有奖', '别问，烦着呢'],
  ['买房了没有呀？', ['有，游戏里三套', '有！游戏里有三套。'], '没有，住桥洞', '您送我一套？'],
  ['我闺女，可会做饭了！', ['那她俩挺般配', '一个做饭一个赚钱，她俩挺般配。'], '我会吃，也会花', '您闺女图啥？'],
  ['这小伙幽默！我要了！', ['两位阿姨，排队取号', '两位阿姨，请排队取号。'], '好呀，跟谁都行', '打一架，谁赢归谁'],
  ['那你喜欢啥样的？', ['像二位这么热心的', '像二位阿姨这么热心的。'], '是女的就行', '反正不是你们这样'],
  ['就一个小伙，咱俩咋分？', ['那二位猜拳吧', '那……二位猜个拳吧。'], '我都行，都行', '谁嗓门大归谁'],
];
/** The script moves both bubbles to and fro, and mirrors them; this brings them over the heads. */
const bubble = (place: { x: number; y: number; anchorX: number }, width: number, tail: number) =>
  prop(
    speechBubble({ width, height: 150, tail }),
    { ...place, inside: '上面', hidden: true },
    node('sayLab', { x: (0.5 - place.anchorX) * width, y: 11, width: width - 40, height: 100, color: 0x3b2f4a }, label('', { size: 34, overflow: 'shrink' })),
  );
/**
 * Both slots sit on her head and offer `nothing` beside a bandage, so she can look unhurt until
 * overGame2 puts the plaster and then the bandage on by `wear`. The slot and picture names there
 * must match these keys exactly. `satisfies` checks the record against FigureRecord and yet keeps
 * the literal types.
 */
const auntie = {
  look: 'auntie',
  holds: { left: 'umbrella' },
  slots: {
    妈妈待机: { on: 'head', pictures: { 妈妈待机: nothing, 创可贴: icon('adhesive-bandage') }, x: 44, y: 34, width: 48 },
    医生待机: { on: 'head', pictures: { 新娘待机: nothing, 绷带: hat('bandage') } },
  },
} satisfies FigureRecord;

/** Somebody to be had in his place. */
const comes = [
  wait(1),
  put('室友', { x: 473, y: -78 }),
  show('室友'),
  play('室友', '走'),
  moveTo('室友', { x: 8, y: -78 }, 0.9),
  play('室友', '挥手'),
];
/**
 * Shared by overGame2 and overGame3. The second woman has two bones on the head, and one must be
 * off when the other is on: `start` switches 换头 off, and here the two change places. The hibiscus
 * hangs on 待机头 and the anger symbol on 换头, so the flower goes as the anger comes. The fires stay
 * lit until someone hides them, which overGame2 does before the clinic appears.
 */
const fight = [
  popUp('huo'), popUp('huo2'), popUp('huo3'),
  bone('对手2', '待机头', false), bone('对手2', '换头', true),
  play('对手', '生气'), play('对手2', '生气'),
];

/**
 * The roommate's coordinates are relative to 中间 at (87, 12): `comes` puts him at 473 + 87 = 560
 * and walks him to 8 + 87 = 95, with his feet at -78 + 12 = -66. Moving 中间 therefore moves his
 * whole entrance. A bubble's label is shifted against its anchor: for anchorX 0.771 and width 280
 * that is (0.5 - 0.771) * 280, about -76, which brings the text back to the middle. Any reply to
 * the fifth round fetches him, since all three ans4 keys share `comes`.
 */
export default duel23(19, {
  name: '误入相亲角',
  title: '从相亲角脱身',
  hint: '谁也别得罪，拖到有人来。阿姨说还缺一个，那就给她们一个！',
  hints: { 5: '说什么都没用了：把室友拉到阿姨身边！', 6: '把室友拉到阿姨身边！' },
  answer: ['把室友拉到阿姨身边。'],
  deeds: [5],
  room: room('park', { seed: 5 }),
  music: ['偏悬疑bgm', 'playful', 0.5],
  script: Level_23_19,
  lives: 1,
  fields: { renwu: ref('室友') },
  things: {
    左医院底图: prop(room('clinic'), { hidden: true, zIndex: -1 }),
    左女: area({ x: -260, y: -66, width: 110, height: 380 }),
    // Her far side only: he stands beside her, and a tap is not to hand him over.
    右女: area({ x: 320, y: -66, width: 60, height: 380 }),
    对手: duelist(auntie, -260),
    主角: duelist(
      {
        look: 'man', wear: 'hoodie', colour: '#4d9de0',
        bones: { 男主道士惊讶脸: { on: 'head' } },
        slots: {
          男主精神病呼吸: { on: 'torso', pictures: { 男主西装待机: nothing, 大红花: icon('rosette') }, x: 0, y: 50, width: 90 },
          汗: { on: '男主道士惊讶脸', picture: icon('sweat-droplets'), x: 80, y: 120, width: 70 },
        },
      },
      -75,
    ),
    中间: area({ x: 87, y: 12, width: 10, height: 10, zIndex: 9 }),
    室友: duelist({ look: 'student', age: 'adult', holds: { left: 'bubble-tea' } }, 8, { y: -78, hidden: true, inside: '中间' }),
    对手2: duelist(
      {
        look: 'granny', hair: 'perm', colour: '#4fae8a',
        bones: { 待机头: { on: 'head' }, 换头: { on: 'head' } },
        slots: {
          爸爸待机: { on: 'torso', pictures: { 爸爸待机: nothing, 喇叭: icon('loudspeaker') }, x: -60, y: 60, width: 90 },
          花: { on: '待机头', picture: icon('hibiscus'), x: 62, y: 120, width: 56 },
          怒: { on: '换头', picture: icon('anger-symbol'), x: 62, y: 130, width: 70 },
        },
      },
      265,
    ),
    huo: prop(icon('fire'), { x: -260, y: 170, width: 130, hidden: true, zIndex: 10 }),
    huo2: prop(icon('fire'), { x: 265, y: 170, width: 130, hidden: true, zIndex: 10 }),
    huo3: prop(icon('fire'), { x: 95, y: -240, width: 150, hidden: true, zIndex: 10 }),
    上面: area({ x: 53, y: -110, width: 10, height: 10, zIndex: 30 }),
    npcSayNode: bubble({ x: -207, y: 415, anchorX: 0.771 }, 280, -20),
    npc2SayNode: bubble({ x: 200, y: 400, anchorX: 0.5 }, 240, -50),
  },
  adds: ['一看就老实！', '没房，有车也行！', '我闺女，会赚钱！', '我先看上的！', '我家闺女，啥样都有！', '再来一个就好了！'],
  start: [bone('主角', '男主道士惊讶脸', false), bone('对手2', '换头', false)],
  rounds,
  lists: {
    ans4_1: comes,
    ans4_2: comes,
    ans4_3: comes,
    overGame1: [
      play('对手', '喜欢'),
      wear('主角', '男主精神病呼吸', '大红花'),
      bone('主角', '男主道士惊讶脸', true),
      say('对手', '就要你这样的！今晚就办酒席！', 'happy'),
      play('主角', '哭'),
      say('主角', '救命啊！', 'scared'),
      gameOver(),
    ],
    overGame2: [
      fight,
      meanwhile(sound('crash')),
      wait(0.5),
      hide('huo', 'huo2', 'huo3'),
      show('左医院底图'),
      wear('对手', '妈妈待机', '创可贴'),
      tell('一句话得罪两位，三个人一起进了医院。'),
      wear('对手', '医生待机', '绷带'),
      say('对手', '小伙，这儿的护士我都熟！', 'happy'),
      play('主角', '惊讶', 0.9),
      gameOver(),
    ],
    overGame3: [
      fight,
      wear('对手2', '爸爸待机', '喇叭'),
      say('对手2', '不分了！两家都来！', 'angry'),
      play('主角', '哭'),
      tell('从此每个周末，他都有两顿相亲饭。'),
      gameOver(),
    ],
  },
  won: [
    // Whomever he was left with, both are to be seen.
    meanwhile(moveTo('室友', { x: 3, y: -78 }, 0.3)),
    play('对手', '喜欢'),
    play('对手2', '喜欢'),
    say('对手', '哟！这个更精神！', 'happy'),
    play('室友', '惊讶', 0.5),
    say('室友', '我……我就是来送奶茶的！', 'scared'),
    say('主角', '兄弟，下月房租我出！', 'happy'),
    faceLeft('主角'),
    play('主角', '跑'),
    meanwhile(sound('steps')),
    moveBy('主角', { x: -480 }, 0.7),
    play('室友', '哭', 0.9),
  ],
  lost: [],
  revived: [play('对手', 'daiji'), play('对手2', 'daiji'), play('主角', 'daiji')],
  roads: {
    win: [...rounds.slice(0, 5).map(([, right]) => pick(right)), drag('室友', '对手2', 7)],
    lose: [pick(rounds[0]![2])],
  },
});
