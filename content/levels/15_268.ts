/*
 * Sends a freezing girl through ten pairs of things, one southern and one northern, and she must
 * be on the side of the southern one. The table of pairs is the single source: it builds the
 * panes, the spoken regrets and the winning road, all in the same order. Helpers supply the two
 * halves to tap, the ready signal and the regrets, and each hands back several parts that must all
 * be placed in the level. The script gets the girl's skeleton and the node holding the pairs.
 */
import { Layout, Skeleton } from '#engine';
import { Level_15_268 } from '../../src/script/game/Game_15/Level_15_268';
import { icon } from '../art/icons';
import { palm, pine } from '../art/landscape';
import type { Picture } from '../art/picture';
import { glassGate, signboard } from '../art/props';
import { room } from '../art/rooms';
import { dragonBoat, frozenPear, hotWaterBottle, manyLeeks, oneLeek, radiator, riceBalls, snowRoad } from '../art/cast/southNorth';
import { component, label, node, ref, sprite } from '../kit';
import {
  drag, freely, halves, hide, level15, moveTo, onTap, pause, person, play, popUp, prop, put, readyGo, regrets, say, shake, show,
  slides, sound, tap, thing, wait,
} from '../kit/level';

type Option = readonly [string, Picture];

/** Of the south, and of the north. */
const pairs: readonly (readonly [Option, Option])[] = [
  [['椰子', icon('coconut')], ['冻梨', frozenPear]],
  [['买一根葱', oneLeek], ['买一捆葱', manyLeeks]],
  [['冬至吃汤圆', riceBalls], ['冬至吃饺子', icon('dumpling')]],
  [['天天冲凉', icon('shower')], ['澡堂搓澡', icon('bathtub')]],
  [['会飞的蟑螂', icon('cockroach')], ['迷你蟑螂', icon('cockroach', { size: 70 })]],
  [['划龙舟', dragonBoat], ['坐雪橇', icon('sled')]],
  [['冬天穿短裤', icon('shorts')], ['妈妈的秋裤', icon('jeans')]],
  [['喝早茶', icon('teapot')], ['铁锅炖', icon('pot-of-food')]],
  [['热水袋', hotWaterBottle], ['暖气片', radiator]],
  [['椰子树', palm()], ['大雪松', pine()]],
];

/**
 * Two panes of 290 with the 20 of spacing make 600, which fits within the gate of 620. Widening a
 * pane means widening the gate as well.
 */
const PANE = { width: 290, height: 420 };
/**
 * The name given here, such as 南3, is also the target of a drag in the winning road, so both must
 * be built in the same way.
 */
const option = (name: string, [words, picture]: Option) => {
  const { width, height } = picture;
  // Fits the longer side to 150 but enlarges no more than 1.6 times. A picture of 300 by 200 gets
  // 0.5 and becomes 150 by 100; one of 60 by 60 would need 2.5, is held at 1.6 and becomes 96 by
  // 96.
  const size = Math.min(150 / Math.max(width, height), 1.6);
  // The small cockroach is exempt, because the fitting above would blow it up again and spoil the
  // contrast with its southern partner. It is recognised by its caption, so changing those words
  // in the pairs brings the usual size back.
  const drawn = words === '迷你蟑螂' ? { width: 50, height: 50 } : { width: width * size, height: height * size };
  return node(
    name,
    PANE,
    node('picture', { y: 116, ...drawn }, sprite(picture)),
    node('words', { y: 12, color: 0x2c4a86 }, label(words, { size: 44, outline: { color: 0xffffff, width: 8 } })),
  );
};

/**
 * The -540 is the height at which nv stands in the things, and the two should change together.
 */
const ways = halves('nv', -540);

/**
 * Gives things, touches and a wait. The wait stands in the start between her shivering and her
 * first words, and the roads tap 开始 first to get past it.
 */
const begin = readyGo('玻璃移动');

/**
 * One line for each pair, made from the northern caption alone: the first reads 冻梨，那是北方！ Line and
 * pair share their index, so a new pair brings its own regret.
 */
const regret = regrets({
  speaker: '大爷',
  voice: 'grandpa',
  mood: 'happy',
  lines: pairs.map(([, [north]]) => `${north}，那是北方！`),
});

/**
 * Rows are named from 1 and start inactive, ready for the script to bring up. The home scene fills
 * 750 by 1250 at zIndex 10, so its people and the sign need 11 or 12 to be seen. On a loss the
 * snowman pops up before nv is hidden, which makes her seem to freeze inside it; revived swaps
 * them back. The losing road just starts and waits 8 seconds without moving her.
 */
export default level15(268, {
  name: '小南要回南方',
  title: '冬天太冷，带小南回南方',
  hint: '一边是南方，一边是北方：哪样东西像南方的，就让小南站到哪边去！',
  answer: ['南方的冷，靠抖。', '暖气片是北方的！'],
  room: snowRoad(),
  music: 'playful',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_268, { nv: ref('nv', Skeleton), BoLiNode: ref('选项') }),
  sounds: regret.sounds,
  things: {
    ...begin.things,
    大爷: person({ look: 'grandpa', wear: 'swimmer', colour: '#f8394b', hat: 'beanie' }, { x: 280, y: -90, size: 0.6 }),
    ...ways.things,
    玻璃窗: thing(
      { x: 0, y: -90, scale: 0.5, hidden: true },
      node('门框', { y: -90 }, sprite(glassGate({ width: 620, height: 520, colour: '#5fa8f0' }))),
      node(
        '选项',
        { y: -46 },
        pairs.map(([south, north], i) =>
          node(`${i + 1}`, { active: false, height: PANE.height }, component(Layout, { spacing: 20 }), option(`南${i + 1}`, south), option(`北${i + 1}`, north)),
        ),
      ),
    ),
    nv: person(
      { look: 'girl', hat: 'beanie', hatColour: '#ff7fa6', wear: 'padded', animations: { kaixin: 'run', nanguo: 'shiver' } },
      { y: -540, anchorY: 0, size: 1.05, also: ['kaixin', 'nanguo'] },
    ),
    血条1: prop(icon('red-heart'), { x: -320, y: 560, width: 64 }),
    血条2: prop(icon('red-heart'), { x: -248, y: 560, width: 64 }),
    雪人: prop(icon('snowman'), { x: 0, y: -400, width: 330, hidden: true }),
    老家: thing({ width: 750, height: 1250, hidden: true, zIndex: 10 }, node('屋子', {}, sprite(room('livingRoom', { seed: 3 })))),
    温度计: prop(
      signboard({ width: 300, height: 110, colour: '#4d8fd9' }),
      { x: 60, y: 430, zIndex: 11, hidden: true },
      node('words', { y: 2, color: 0xffffff }, label('屋里 3度', { size: 52 })),
    ),
    妈妈: person({ look: 'mum', hat: 'beanie', hatColour: '#7fb5f5', wear: 'padded', holds: { picture: hotWaterBottle, width: 110 } }, { x: 170, y: -250, hidden: true, zIndex: 11 }),
    女儿: person({ look: 'girl', wear: 'sundress' }, { x: -420, y: -300, size: 1.1, hidden: true, zIndex: 12 }),
    ...regret.things,
  },
  start: [play('nv', 'nanguo'), begin.waits, say('nv', '要回南方！点哪边我去哪边！', 'scared'), play('nv', 'kaixin')],
  touches: {
    ...begin.touches,
    nv: slides,
    ...ways.touches,
    大爷: freely(onTap(sound('splash'), shake('大爷', 0.4, 6), say('大爷', '冷？我刚冬泳回来！', 'happy'))),
  },
  won: [
    sound('magic'),
    show('老家', '妈妈', '女儿'),
    play('女儿', '跑'),
    moveTo('女儿', { x: -150, y: -300 }, 0.6),
    play('女儿', '开心'),
    say('女儿', '妈！还是南方暖和！', 'happy'),
    play('妈妈', '发抖'),
    sound('bell'),
    popUp('温度计'),
    say('妈妈', '快把门打开…屋里比外面还冷！', 'scared'),
    play('女儿', '惊讶'),
    wait(0.5),
    play('女儿', '发抖'),
    say('女儿', '我…我要回北方蹭暖气！', 'scared'),
    play('女儿', '跑'),
    moveTo('女儿', { x: -560, y: -300 }, 0.7),
  ],
  lost: [
    wait(0.5),
    sound('thud'),
    put('雪人', { x: 0, y: -390 }),
    popUp('雪人'),
    hide('nv'),
    shake('雪人', 0.5, 5),
    say('大爷', '闺女，欢迎来到漠河！', 'happy'),
    regret.told,
    wait(0.3),
  ],
  revived: [hide('雪人'), show('nv')],
  roads: {
    win: [tap('开始'), ...pairs.map((_, i) => drag('nv', `南${i + 1}`, 0.5))],
    lose: [tap('开始'), pause(8)],
  },
});
