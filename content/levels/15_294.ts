/*
 * Plays four stages in which a man posing as a statue thinks of a weakness and the player picks
 * the thing that will make him move. A stage opens through its TiMu list, and the touched answer
 * clears that stage, marks it as passed or failed, shows the effect and runs the next list. The
 * fourth asks for the verdict instead. A wrong pick does not stop the round, but one is enough to
 * lose it, as the losing road shows with its single miss in stage 2. Thoughts share one bubble, so
 * a new one replaces the last.
 */
import { Skeleton } from '#engine';
import { Level_15_294 } from '../../src/script/game/Game_15/Level_15_294';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw, place } from '../art/picture';
import { massager } from '../art/props';
import { room } from '../art/rooms';
import { box, path } from '../art/shapes';
import { nothing, onHead } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  answers, area, bone, cardsApart, fadeTo, finish, freely, hide, judge, level15, meanwhile, moveHome, moveOver, moveTo,
  onTap, person, play, popUp, prop, quake, reach, regrets, run, say, shake, show, sound, tally, tap, thing, wait, wear, write,
} from '../kit/level';

/**
 * Stands under both statues: at its own width of 230 under the man, and narrowed to 190 under the
 * real one further back.
 */
const pedestal = draw(230, 152, box(0, 0, 230, 30, 8, '#c4c9d6'), box(14, 26, 202, 116, 4, '#a5abbd'), box(0, 134, 230, 18, 6, '#8d93a8'));
/**
 * The pairs are the centres of the hearts. An icon is placed by its corner and is 20 wide, so 10
 * comes off both numbers: the heart at 28, 30 is placed at 18, 20. The trousers hide this picture
 * until the dog has bitten, because its slot starts with shown set to false.
 */
const boxers = draw(
  118,
  86,
  path('M6 4h106l4 78H66L59 48L52 82H2z', '#ff9fc2'),
  [[28, 30], [88, 28], [58, 20], [24, 62], [94, 62]].map(([x, y]) => place(icon('red-heart'), x! - 10, y! - 10, { width: 20 })),
);
/**
 * Drawn around the head, with the drips reaching down to different heights. It hangs on the bone
 * mi, which start switches off before the first stage and the honey answer switches on. Without
 * that first step he would wear the honey from the beginning.
 */
const honey = onHead(path('M-70 -150Q0 -205 70 -150Q78 -60 58 -66Q46 -72 44 -104Q30 -128 20 -96Q14 -36 0 -44Q-10 -60 -14 -98Q-30 -124 -40 -92Q-46 -46 -60 -54Q-80 -70 -70 -150z', '#ffb52e'));
/**
 * Serves twice in stage 4, as the picture on the card btn4_2 and as the larger iron that pops up
 * beside him when that card is picked.
 */
const smoothingIron = draw(150, 110, path('M6 92Q20 40 82 40H136V92z', '#f8394b'), box(2, 90, 142, 14, 6, '#b9c2cf'), path('M44 40Q48 10 84 10H128V40H114V26H84Q62 26 60 40z', '#8a2f4a'));
/**
 * The post comes first and the board is painted over its top 14, so no gap shows between them. The
 * words are a separate label on the prop.
 */
const sign = draw(190, 110, box(88, 60, 14, 50, 4, '#a5663f'), box(0, 0, 190, 74, 10, '#fff3dc'));

/** It gives off sparks between two prongs. */
const stunGun = draw(
  150,
  120,
  path('M40 36H132V70H86L78 112H46L54 70H40z', '#4b4f63'),
  box(20, 38, 24, 8, 3, '#d5dbe6'),
  box(20, 58, 24, 8, 3, '#d5dbe6'),
  place(icon('high-voltage'), 0, 26, { width: 50 }),
);

const STONE = '#a9b6a4';

/** He never says what he feels, but one can hear him think. */
const thinks = (text: string) => [hide('心声'), write('心声字', text), popUp('心声', 0.2)];
/**
 * One name does several jobs: it is the group of answers, the state reached on success and, with a
 * minus in front, the state reached on failure. The union lets the compiler catch a stage that
 * does not exist.
 */
type Stage = '1' | '2' | '3' | '4';
/**
 * The thought comes before the answers, since it is the clue to them. After that the group is
 * shown and faded up to full opacity in a quarter of a second. For stage 2 this brings up the
 * thought about sore shoulders and then the group named 2. The list ends here, and the next step
 * comes from a touch.
 */
const asks = (stage: Stage, thought: string) => [
  finish('第几题'),
  thinks(thought),
  show(stage),
  fadeTo(stage, 255, 0.25),
];
/**
 * Its names match the stages, so right and wrong can mark the stage just played. The level has to
 * spread score.things among its own things, or there is nothing to mark.
 */
const score = tally(['1', '2', '3', '4'], { y: 505, colour: '#7d8aa8' });
/** Whoever tries again loses the cross of that stage. */
const tries = (stage: Stage) => [hide(stage, '心声', `叉${stage}`), sound('pop')];
/** It seems to work, */
const works = (stage: Stage) => [reach(stage), sound('right'), meanwhile(score.right(stage))];
/** or he does not even blink. */
const fails = (stage: Stage) => [reach(`-${stage}`), sound('wrong'), meanwhile(score.wrong(stage))];

/**
 * One line for a stage, in the order of the stages: the dog, the shoulders, the sweet tooth, the
 * itchy nose.
 */
const regret = regrets({
  speaker: '雕像哥',
  voice: 'man',
  mood: 'sly',
  lines: ['我怕狗咬裤子，你没放狗！', '我肩膀酸，你倒是按啊！', '我馋甜的，你没给啊！', '我鼻子痒，你没挠啊！'],
});

/**
 * The cards btn4_1 and btn4_3 have no picture, because hand and feather are things of their own
 * that lie over them and can fly to his nose or armpit. Their scale follows cardsApart to keep
 * them on the cards. An answer moves them and hides one or both, so TiMu_4 first brings them home
 * and shows them with their parent. Effects under meanwhile do not hold up the list; the wait
 * after them must last long enough. The bee flies for 1.8 seconds and is hidden after 1.9.
 */
export default level15(294, {
  name: '谁先动谁输',
  title: '让活人雕像动一动',
  hint: '他嘴上不说，心里全招了！看他在想什么，怕啥来啥，缺啥给啥。',
  answerShows: { 小狗: '小狗', 筋膜枪: '筋膜枪', 蜂蜜: '蜂蜜', btn4_3: '羽毛' },
  answer: ['裤子怕狗，肩膀怕按', '嘴馋甜的，鼻子怕痒'],
  room: room('park'),
  music: 'playful',
  script: component(Level_15_294, { selectArray: ref('选项'), nan: ref('雕像哥', Skeleton) }),
  things: {
    真底座: prop(pedestal, { x: 265, y: -255, width: 190 }),
    真雕像: person(
      { look: 'scholar', skin: STONE, hairColour: '#7f8d7b', colour: '#93a18e', second: '#7f8d7b', marks: [] },
      { x: 265, y: -8, size: 0.92 },
    ),
    底座: prop(pedestal, { x: 20, y: -280 }),
    牌子: prop(sign, { x: -125, y: -325, width: 170 }, node('赏', { y: 14, color: 0xd7263d }, label('我动，赔一百', { size: 27 }))),
    雕像哥: person(
      {
        look: 'man',
        skin: '#c3cbd8',
        hairColour: '#8d93a8',
        wear: 'suit',
        colour: '#aab2c4',
        second: '#7d8aa8',
        marks: [],
        animations: { idle: 'idle', idle_po: 'shy', xiu_dou: 'shiver', xiu_dou_po: 'shiver', xianqi_idle: 'angry', xianqi_idle_po: 'angry' },
        bones: { mi: { on: 'head' } },
        slots: {
          破: { on: 'hips', picture: boxers, shown: false, y: -22, width: 108, under: 'head' },
          蜜: { on: 'mi', picture: honey },
        },
      },
      { x: 20, y: 5, size: 1.05, plays: 'idle', also: ['idle_po', 'xiu_dou', 'xiu_dou_po', 'xianqi_idle', 'xianqi_idle_po'] },
    ),
    ...score.things,
    ...regret.things,
    狗: prop(icon('dog'), { x: 100, y: -152, width: 110, hidden: true }),
    蜂: prop(icon('honeybee'), { x: 130, y: 270, width: 80, hidden: true }),
    工具: prop(massager, { x: 110, y: -45, width: 120, hidden: true }),
    红烙铁: prop(smoothingIron, { x: 95, y: -110, width: 110, hidden: true }),
    小孩: person('boy', { x: -265, y: -225 }),
    鼻子: area({ x: 20, y: 95, width: 10, height: 10 }),
    胳肢窝: area({ x: 75, y: 10, width: 10, height: 10 }),
    心声: prop(speechBubble({ width: 380, height: 130, tail: -90, kind: 'think' }), { x: 170, y: 340, hidden: true }),
    心声字: thing({ inside: '心声', y: 12, color: 0x3b2f4a }, label('', { size: 34 })),
    ...answers('选项', {
      '1': { 小狗: icon('dog-face'), 喇叭: icon('megaphone'), 照镜子: icon('mirror') },
      '2': { 筋膜枪: massager, 嘴: icon('kiss-mark'), 蟑螂: icon('cockroach') },
      '3': { 蜂蜜: icon('honey-pot'), 洋葱: icon('onion'), 电击枪: stunGun },
      '4': { btn4_1: nothing, btn4_2: smoothingIron, btn4_3: nothing },
    }),
    手和羽毛: area({ width: 10, height: 10, y: -462, scale: cardsApart / 304, zIndex: 51, hidden: true }),
    手Parent: area({ inside: '手和羽毛', width: 10, height: 10 }),
    手: prop(icon('hand-with-fingers-splayed'), { inside: '手Parent', width: 180 }),
    羽毛Parent: area({ inside: '手和羽毛', width: 10, height: 10 }),
    羽毛: prop(icon('feather'), { inside: '羽毛Parent', width: 180 }),
  },
  start: [
    bone('雕像哥', 'mi', false),
    say('小孩', '我不信，你真不动？', 'sly'),
    run('TiMu_1'),
  ],
  touches: {
    雕像哥: freely(onTap(sound('boing'), shake('雕像哥', 0.2, 1), say('小孩', '戳他没用，看他想啥！', 'sly'))),
    小孩: freely(onTap(say('小孩', '他动一下，我赚一百！', 'happy'))),
    真雕像: freely(onTap(sound('thud'))),
    小狗: onTap(
      tries('1'), popUp('狗'), sound('cut'), wear('雕像哥', '破', '破'), works('1'), play('雕像哥', 'idle_po'),
      say('小孩', '爱心裤衩！', 'happy'),
      thinks('我是雕像…我是雕像…'),
      wait(1.3),
      hide('狗'),
      run('TiMu_2'),
    ),
    喇叭: onTap(
      tries('1'), sound('alarm'), quake(0.5, 1), fails('1'),
      thinks('还好戴了耳塞。'),
      wait(1.4),
      run('TiMu_2'),
    ),
    照镜子: onTap(tries('1'), fails('1'), thinks('真帅！不愧是我。'), wait(1.4), run('TiMu_2')),
    筋膜枪: onTap(
      tries('2'), show('工具'), works('2'), finish('状态变化_筋膜枪'), sound('phone'), meanwhile(shake('工具', 2, 10)),
      thinks('哦哦哦哦…舒舒舒服…'),
      wait(2),
      hide('工具'),
      run('TiMu_3'),
    ),
    嘴: onTap(tries('2'), fails('2'), finish('状态变化_嘴'), thinks('小朋友，先擦擦嘴！'), wait(2), run('TiMu_3')),
    蟑螂: onTap(tries('2'), fails('2'), finish('状态变化_蟑螂'), thinks('老家的，比它大。'), wait(1.6), run('TiMu_3')),
    蜂蜜: onTap(
      tries('3'), bone('雕像哥', 'mi', true), works('3'), finish('状态变化_蜂蜜'), popUp('蜂'),
      thinks('甜！…等等，蜜蜂？！'),
      meanwhile(moveTo('蜂', { x: 5, y: 205 }, 1.8)),
      wait(1.9),
      hide('蜂'),
      run('TiMu_4'),
    ),
    洋葱: onTap(tries('3'), fails('3'), thinks('雕像，不流泪…呜…'), wait(1.6), run('TiMu_4')),
    电击枪: onTap(
      tries('3'), fails('3'), finish('状态变化_电击枪'), sound('sizzle'),
      thinks('是电在动，不是我！'),
      wait(3.1),
      run('TiMu_4'),
    ),
    btn4_3: onTap(
      tries('4'), hide('手'), moveOver('羽毛', '鼻子', 0.4), works('4'), finish('状态变化_羽毛'),
      thinks('阿…'),
      wait(1.5),
      // The boy tickles him with both.
      show('手'),
      moveOver('手', '鼻子', 0.4),
      finish('状态变化_手羽'),
      thinks('阿…阿…阿…'),
      meanwhile(shake('羽毛', 3, 16), shake('手', 3, 12)),
      wait(3.5),
      hide('手和羽毛'),
      judge(),
    ),
    btn4_1: onTap(
      tries('4'), hide('羽毛'), moveOver('手', '胳肢窝', 0.4), fails('4'), finish('状态变化_乱摸'),
      thinks('冷得发抖，不是怕痒！'),
      meanwhile(shake('手', 3, 16)),
      wait(3.5),
      hide('手和羽毛'),
      judge(),
    ),
    btn4_2: onTap(
      tries('4'), hide('手和羽毛'), fails('4'), popUp('红烙铁'), sound('sizzle'),
      thinks('谢谢，裤线烫直了。'),
      wait(1.8),
      judge(),
    ),
  },
  lists: {
    TiMu_1: asks('1', '裤子是借的，千万别咬…'),
    TiMu_2: asks('2', '站三小时，肩膀好酸…'),
    TiMu_3: asks('3', '好久没吃甜的了…'),
    TiMu_4: [moveHome('手', 0), moveHome('羽毛', 0), show('手和羽毛', '手', '羽毛'), asks('4', '鼻子…有点…痒…')],
  },
  sounds: regret.sounds,
  data: { talkInfos: regret.talks },
  states: { win: ['1', '2', '3', '4'], other: ['-1', '-2', '-3', '-4'] },
  won: [
    hide('心声'),
    play('雕像哥', '大笑'),
    sound('crash'),
    quake(0.5, 2),
    say('雕像哥', '阿——嚏！！', 'surprised'),
    play('小孩', '欢呼'),
    say('小孩', '动了动了！赔我一百！', 'happy'),
    wait(0.5),
    say('真雕像', '多喝热水。', 'calm'),
    play('小孩', '惊讶'),
    play('雕像哥', '惊讶'),
    sound('gasp'),
    wait(1),
    play('小孩', '跑'),
    meanwhile(moveTo('小孩', { x: -560, y: -225 }, 0.5)),
    play('雕像哥', '发抖'),
    thinks('这回…真不敢动了。'),
    wait(2),
  ],
  lost: [
    hide('心声'),
    play('雕像哥', '得意'),
    say('雕像哥', '到点收工！你输了！', 'happy'),
    regret.told,
    play('小孩', '哭'),
    say('小孩', '我的压岁钱！', 'sad'),
    wait(0.4),
  ],
  revived: [play('小孩', '待机'), hide('心声')],
  roads: {
    win: ['小狗', '筋膜枪', '蜂蜜', 'btn4_3'].map((name) => tap(name)),
    lose: ['小狗', '蟑螂', '蜂蜜', 'btn4_3'].map((name) => tap(name)),
  },
});
