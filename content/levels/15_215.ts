/*
 * Sets up a level in which ten things are shared out between two people, five to zuoren on the
 * left and five to youren on the right. The drawings feed one table of offers, and its result
 * supplies the script's places and part of the things, along with the items, states, roads and the
 * first step after a revival. The level object adds the room, the people, the sculpture and the
 * scenes around them. Acts in the table name things by their keys, so a key renamed under things
 * must be renamed there too.
 */
import { Level_15_215 } from '../../src/script/game/Game_15/Level_15_215';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path, turn } from '../art/shapes';
import { whole } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  hide, level15, lose, moveTo, offered, onTap, person, play, popUp, prop, say, shake, show, sound, wait,
} from '../kit/level';

/**
 * The tape is drawn after the icon so that it lies across the banana. It turns about (75, 66),
 * almost its own middle at (75, 67), so the tilt hardly shifts it. The final ee in its colour
 * leaves it slightly see-through.
 */
const banana = draw(150, 130, place(icon('banana'), 12, 4, { width: 120 }), turn(-18, 75, 66, box(20, 54, 110, 26, 4, '#c3ccddee')));
const canvas = draw(160, 140, box(0, 0, 160, 140, 8, '#a5663f'), box(12, 12, 136, 116, 4, '#ffffff'));
const bag = draw(130, 150, path('M40 34Q0 70 8 128Q64 156 122 128Q130 70 90 34z', '#3a3650'), path('M40 34L50 4L66 22L82 4L90 34z', '#4f4a68'), line('M40 36H90', '#f8394b', 8));
const scribble = draw(
  150,
  130,
  box(0, 0, 150, 130, 6, '#fffdf5'),
  line('M20 100Q40 10 64 90T104 40T130 104', '#2f8df4', 8),
  disc(112, 30, 15, '#ffc83d'),
  line('M24 30h30M34 44h30', '#f8394b', 7),
);
/** The fourth leg is a stump. */
const broken = draw(
  170,
  190,
  turn(
    9,
    85,
    95,
    [42, 104].map((x) => box(x, 100, 14, 62, 5, '#8a5440')),
    box(24, 104, 17, 76, 6, '#c98f4a'),
    path('M126 104h17v34l-6 -9l-5 12l-6 -8z', '#c98f4a'),
    box(30, 8, 108, 84, 18, '#c98f4a'),
    [52, 78, 104].map((x) => box(x, 22, 13, 62, 4, '#a5663f')),
    box(16, 86, 136, 26, 13, '#e0453f'),
  ),
);
const bust = draw(
  190,
  330,
  box(35, 220, 120, 104, 8, '#c9b79f'),
  box(20, 204, 150, 24, 8, '#e0d2bd'),
  path('M40 206Q44 130 95 128Q146 130 150 206z', '#eef0f6'),
  oval(95, 84, 46, 58, '#fbfcff'),
  line('M78 78h12M102 78h12M84 112q11 8 22 0', '#b9c3d6', 6),
  path('M95 76l-8 24h14z', '#d9dfea'),
  line('M120 34l-14 26l12 10', '#8f9bb5', 5),
);
/**
 * Each triple is the x, y and radius of one disc. The `!` only quiets the compiler: a row with a
 * number left out would still compile and pass undefined on.
 */
const torn = draw(
  150,
  150,
  place(icon('socks'), 0, 0, { width: 150 }),
  [[48, 112, 13], [100, 60, 11], [116, 118, 12]].map(([x, y, r]) => disc(x!, y!, r!, '#ffd9bf')),
  line('M20 30q-10 -12 0 -24M132 28q10 -12 0 -24', '#7fae3a', 6),
);
/**
 * Shares the two plinth colours of the bust, so the sleeping guard placed on it passes for another
 * sculpture.
 */
const stand = draw(190, 110, box(10, 4, 170, 24, 8, '#e0d2bd'), box(26, 24, 138, 82, 8, '#c9b79f'));

/**
 * Read twice, by the people of the offers and by the two figures in the level. Keeping the numbers
 * here stops the one from moving without the other.
 */
const AT = { zuoren: { x: -215, y: -180 }, youren: { x: 215, y: -180 } } as const;

/**
 * A row holds the picture, its taker and the taker's words, then optional acts and the other
 * person's own reply. The empty list keeps that reply in fifth place when there are no acts. Rows
 * without one leave the other person the general `refuses`. The guard's acts swap the bust for the
 * stand, and he appears with it because he sits inside it.
 */
const offers = offered(
  {
    香蕉: [banana, 'zuoren', '贴墙上！八百万！', [], '胶带粘的？不敢吃。'],
    垃圾袋: [bag, 'youren', '这个我熟，真垃圾！'],
    白画布: [canvas, 'zuoren', '画的牛吃草，都走了。', [], '白的？我还得擦？'],
    外卖盒: [icon('takeout-box'), 'youren', '谁吃的？汤都不倒！'],
    马桶: [icon('toilet'), 'zuoren', '签个名，就进课本！', [], '这是展品？我刚刷过！'],
    破袜子: [torn, 'youren', '哎哟熏死我了！扔！'],
    涂鸦: [scribble, 'zuoren', '三岁半？大师啊！', [], '我孙子也会画！'],
    保安: [
      draw(260, 470, place(whole({ look: 'policeman', mood: 'asleep' }), -70, -120)),
      'zuoren',
      '站着睡？别动！雕塑！',
      [hide('雕塑'), popUp('Quillane1')],
      '他睡着了，扫不动！',
    ],
    破椅子: [broken, 'youren', '三条腿！谁坐谁摔！'],
    拖把: [icon('broom'), 'youren', '我的扫把！谁给挂了？'],
  },
  {
    people: {
      zuoren: { ...AT.zuoren, refuses: '俗！这也配展出？' },
      youren: { ...AT.youren, refuses: '这…好像是展品吧？' },
    },
    labels: { 保安: '打瞌睡的保安', 涂鸦: '小孩涂鸦', 拖把: '扫把' },
  },
);

/**
 * `start` shows 香蕉, the first row of the table, before anyone speaks. In `won` the broom pops up
 * beside youren before wangma turns to her, since the joke is that she is bought as a sculpture;
 * the price tag shares her x of 215.
 */
export default level15(215, {
  name: '艺术还是垃圾',
  title: '看不懂的给艺术家，脏的给阿姨',
  hint: '越看不懂，艺术家越爱！脏的、破的、臭的，全给保洁阿姨！',
  answer: ['站着睡的保安，是雕塑', '会扫地的扫把，是阿姨的'],
  room: room('museum'),
  music: 'elegant',
  data: { downTimeNum: 150 },
  script: component(Level_15_215, offers.places),
  things: {
    雕塑: prop(bust, { y: -150, width: 150 }),
    Quillane1: prop(stand, { y: -255, width: 170, hidden: true }),
    睡着的保安: person('policeman', { inside: 'Quillane1', y: 190, size: 0.75, plays: '睡觉' }),
    wangma: person({ look: 'richLady', animations: { daiji: 'idle' } }, { x: 520, y: -250, also: ['daiji'] }),
    zuoren: person(
      { look: 'beauty', hat: 'beanie', hatColour: '#8a5ad0', glasses: 'round', wear: 'greatcoat', animations: { zhan: 'proud' } },
      { ...AT.zuoren, size: 1.05, also: ['zhan'] },
    ),
    youren: person(
      { look: 'auntie', wear: 'apron', animations: { daiji: 'idle' } },
      { ...AT.youren, size: 1.05, also: ['daiji'] },
    ),
    ...offers.things,
    她的扫把: prop(icon('broom'), { x: 292, y: -225, width: 170, hidden: true }),
    价签: prop(
      draw(250, 90, box(0, 0, 250, 90, 12, '#ffe98a'), box(6, 6, 238, 78, 8, '#fffdf0')),
      { x: 215, y: -300, width: 170, hidden: true },
      node('字', { y: 2, color: 0xd9303e }, label('一千万', { size: 46 })),
    ),
  },
  start: [show('香蕉'), say('zuoren', '明天开展！谁动我作品？', 'angry'), say('youren', '哪个是作品？都像垃圾！', 'surprised')],
  touches: {
    zuoren: onTap(say('zuoren', '看不懂？那就对了！', 'sly')),
    youren: onTap(say('youren', '昨天我扔了个八百万…', 'scared')),
    雕塑: onTap(shake('雕塑', 0.4, 4), say('zuoren', '别碰！鼻子是粘的！', 'scared')),
  },
  items: offers.items,
  states: offers.states,
  lists: { overGameAni1: [say('zuoren', '保安都没来，谁管啊！', 'sad'), lose()] },
  won: [
    moveTo('wangma', { x: -90, y: -330 }, 0.7),
    say('wangma', '香蕉？马桶？都一般。', 'angry'),
    play('zuoren', '哭'),
    popUp('她的扫把'),
    moveTo('wangma', { x: 30, y: -400 }, 0.3),
    say('wangma', '这座扫地像绝了！我买！', 'surprised'),
    popUp('价签'),
    sound('coin'),
    play('youren', '惊讶', 0.8),
    say('wangma', '它叫什么名字？', 'happy'),
    say('youren', '叫…该下班了！', 'angry'),
    wait(0.7),
  ],
  lost: [play('zuoren', '哭'), sound('crash'), say('zuoren', '展品和垃圾，全乱了！', 'sad')],
  revived: [offers.again, say('youren', '别哭，我给你翻回来！')],
  roads: offers.roads,
});
