/*
 * Builds a level in which three visitors outside a house must each be given the one item that
 * sends them off, while the egg child at the window must be spared. The pictures are composed
 * first as constants and then hung on named things, and the rules under items address those things
 * by the same names, so a rename has to be made everywhere at once. A right drop hides the item,
 * plays its scene and ends with finish('完成次数'). Potion or honey on the child is forgiven once,
 * through a state flag, and loses the second time.
 */
import { Skeleton } from '#engine';
import { Level_15_242 } from '../../src/script/game/Game_15/Level_15_242';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { eggCap } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line, oval, path, turn } from '../art/shapes';
import { onFace, onHead } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  drag, dropped, fadeTo, finish, hide, level15, lose, moveBy, moveHome, moveTo, onTap, person, play, popUp, prop, quake,
  say, show, sound, wait, wear,
} from '../kit/level';

/**
 * Keep the 230 by 210 canvas in step with cracked: both pictures take turns in the same slot at
 * width 350, so a different size would make the egg jump when it breaks.
 */
const shell = draw(
  230,
  210,
  path('M6 60L40 20L76 58L114 16L152 58L190 20L224 60Q236 206 115 208Q-6 206 6 60z', '#fff3df'),
  path('M150 60L190 22L222 60Q232 196 130 206Q190 170 150 60z', '#f0d9b8'),
  oval(60, 110, 12, 22, '#ffffff'),
);
/**
 * The whole shell is the bottom layer, so a change to its outline carries over to the broken egg.
 * The honey loss puts this picture on with wear, where the first name is the slot and the second
 * the picture in it.
 */
const cracked = draw(230, 210, place(shell, 0, 0), line('M40 90L90 120L70 160L130 150L180 190', '#8a5a3c', 7), disc(115, 60, 40, '#ffc83d'));
/**
 * Ten rows of four bricks go down first, and the window and door are painted over them, so the
 * order of the shapes matters. A brick is 100 wide on a step of 110, and odd rows shift 50 to the
 * left: row 1 starts at x -50, so half of its first brick lies off the canvas and the joints are
 * staggered.
 */
const wall = draw(
  420,
  660,
  box(0, 0, 420, 660, 20, '#d9695a'),
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap((row) => [0, 1, 2, 3].map((i) => box(i * 110 - (row % 2) * 50, row * 68 + 6, 100, 58, 6, '#e07f6f'))),
  box(60, 50, 300, 290, 20, '#fff3df'),
  box(78, 68, 264, 254, 10, '#5a4a6a'),
  box(130, 450, 160, 210, [70, 70, 0, 0], '#fff3df'),
  box(146, 466, 128, 194, [56, 56, 0, 0], '#7c4a3a'),
  disc(250, 570, 9, '#ffc83d'),
);
/**
 * Shared by the mother's skin and her tail, which have to match where they meet.
 */
const GREEN = '#7ccb62';
/**
 * One spike, turned about the point (0, -76) in steps of 25 from -50 to 50, makes a fan of five.
 * The base lies 60 from that point and the tip 120, so the spikes spread wider at the tips than at
 * the roots.
 */
const spikes = onHead([-50, -25, 0, 25, 50].map((angle) => turn(angle, 0, -76, path('M-24 -136L0 -196L24 -136z', '#ff9d4d'))));
const snout = onFace(oval(0, 32, 56, 34, '#a9e08c'), oval(-14, 14, 5, 6, '#3f7a3a'), oval(14, 14, 5, 6, '#3f7a3a'));
/**
 * Drawn sweeping to the right; the mother's slot places it with flip, on the same 200 by 160
 * canvas, to have it sweep to the left.
 */
const tail = draw(200, 160, path('M0 60Q90 70 130 40Q160 10 196 6Q190 110 100 140Q40 156 0 140z', GREEN), path('M96 62L122 22L140 34zM140 30L160 -2L176 10z', '#ff9d4d'));
const sill = draw(420, 90, box(0, 0, 420, 26, 10, '#fff3df'), box(0, 20, 420, 70, 0, '#c9584a'));
/**
 * The circle's arc ends one unit beside its start, because an SVG arc whose two ends coincide is
 * not drawn at all. The two triangles over it, one pointing up and one down, form the six-pointed
 * star.
 */
const ring = draw(300, 300, faint(0.75, disc(150, 150, 146, '#ffe06655'), line('M150 8a142 142 0 1 0 1 0M150 20L262 220H38z M150 280L38 80H262z', '#ffe066', 6)));
/**
 * Empty glass only. The liquid is a picture of its own, so that a loss can empty the bottle and
 * leave it standing.
 */
const bottle = draw(110, 150, box(40, 0, 30, 24, 6, '#a5663f'), path('M42 20H68V56Q106 80 100 116Q92 146 55 146Q18 146 10 116Q4 80 42 56z', '#cfe6f5'));
/**
 * Uses the bottle's 110 by 150 canvas and is shown inside it at the same width of 105, which is
 * what makes the liquid sit within the glass. Change the size of both together.
 */
const potion = draw(110, 150, path('M16 92H94Q106 142 55 142Q4 142 16 92z', '#a05ad0'), disc(40, 110, 7, '#d9a8f0'), disc(66, 122, 5, '#d9a8f0'));
const splash = draw(260, 180, path('M20 60Q60 0 120 30Q190 0 240 60Q262 130 200 140Q190 176 170 150Q110 170 90 146Q70 180 60 140Q0 130 20 60z', '#f2a82e'), oval(90, 60, 26, 10, '#ffd98a'));
/** From the bear up to the window. */
const tongue = draw(160, 340, line('M128 318Q8 290 24 28', '#f2607d', 36), line('M110 304Q18 270 26 52', '#d9405e', 6));

/**
 * For potion and honey, the danzai rule with an if stands ahead of the one that adds the flag,
 * since the latter has no condition and would fit the second drop too. Traced with the lose road:
 * the first honey adds 抹过蜜 and goes home, the second finds the flag set and reaches lose(). The
 * potato has no such pair and only gets a line. After a loss, revived shows danzai again because
 * the potion loss hid him, and returns the witch from 大笑 to 待机.
 */
export default level15(242, {
  name: '蛋蛋看家',
  title: '妈妈不在家，帮蛋蛋赶走坏人',
  hint: '药水泼女巫，蜂蜜给熊，土豆给厨师。千万别喂给蛋蛋！',
  answer: ['坏人爱什么、怕什么，', '给他就走。可别喂给蛋蛋！'],
  room: room('forest'),
  music: 'sneaky',
  script: component(Level_15_242, { danzai: ref('danzai', Skeleton) }),
  things: {
    屋顶: prop(draw(520, 130, path('M60 0H460L520 130H0z', '#7c4a3a'), line('M40 44H480M20 88H500', '#9c6350', 8)), { x: 0, y: 440 }),
    小屋: prop(wall, { x: 0, y: 55 }),
    窗户魔法阵: prop(ring, { x: 0, y: 190, width: 250 }),
    danzai: person(
      {
        look: 'baby',
        hair: 'bald',
        slots: { 窗户蛋仔: { on: 'torso', pictures: { 窗户蛋仔: shell, 碎蛋仔: cracked }, y: 26, width: 350, over: 'torso' },
          壳帽: { on: 'head', picture: eggCap, y: 158, width: 172 } },
      },
      { x: 0, y: 215, size: 1.2 },
    ),
    失败: prop(icon('cooking'), { x: 0, y: 170, width: 250, hidden: true }),
    失败2: prop(splash, { x: 0, y: 140, width: 250, hidden: true }),
    窗台: prop(sill, { x: 0, y: 50 }),
    女巫: person('witch', { x: -255, y: -190, size: 0.92 }),
    青蛙: prop(icon('frog'), { x: -240, y: -270, width: 150, hidden: true, voice: 'woman' }),
    熊: person('bear', { x: 262, y: -215, size: 0.95, scaleX: -1 }),
    shibai: prop(tongue, { x: 157, y: -72, hidden: true }),
    厨师: person({ look: 'chef', holds: 'shallow-pan-of-food' }, { x: 0, y: -245, size: 0.92 }),
    魔法瓶: prop(bottle, { x: -220, y: -510, width: 105 }),
    魔法药水: prop(potion, { inside: '魔法瓶', width: 105 }),
    蜂蜜: prop(icon('honey-pot'), { x: 0, y: -510, width: 130 }),
    土豆: prop(icon('potato'), { x: 220, y: -510, width: 130 }),
    妈妈: person(
      {
        look: 'mum',
        hair: 'bald',
        skin: GREEN,
        holds: 'shopping-bags',
        slots: {
          背刺: { on: 'head', picture: spikes, under: 'head' },
          口鼻: { on: 'head', picture: snout, over: 'face' },
          尾巴: { on: 'hips', picture: draw(200, 160, place(tail, 0, 0, { flip: true })), x: -90, y: -50, under: 'footLeft' },
        },
      },
      { x: 620, y: -215, size: 1.25 },
    ),
  },
  start: [say('厨师', '小朋友，开窗呀！', 'sly'), say('danzai', '妈妈说，不能开！', 'scared')],
  touches: {
    danzai: onTap(say('danzai', '我是蛋，我怕碎！', 'scared')),
    女巫: onTap(say('女巫', '我缺一个蛋做面膜！', 'sly')),
    青蛙: onTap(say('青蛙', '呱！快把我变回来！', 'angry')),
    熊: onTap(say('熊', '饿！有甜的吗？', 'sad')),
    厨师: onTap(say('厨师', '圆的都行，我炒一盘！', 'sly')),
  },
  items: {
    魔法瓶: [
      dropped('女巫', {}, hide('魔法瓶'), sound('magic'), hide('女巫'), popUp('青蛙'), say('danzai', '哇，女巫变呱呱！', 'happy'), finish('完成次数')),
      dropped(
        'danzai',
        { if: ['喂过药'] },
        fadeTo('魔法瓶', 0, 0.1),
        moveHome('魔法瓶', 0),
        hide('魔法药水', 'danzai'),
        finish('魔法失败'),
        sound('sizzle'),
        popUp('失败'),
        play('女巫', '大笑'),
        say('女巫', '煎蛋面膜，敷上喽！', 'happy'),
        lose(),
      ),
      dropped('danzai', { adds: ['喂过药'] }, moveHome('魔法瓶', 0.2), say('danzai', '喝了会变煎蛋的！', 'scared')),
      dropped('熊', {}, say('熊', '不甜，不喝。')),
      dropped('厨师', {}, say('厨师', '我不放味精！')),
    ],
    蜂蜜: [
      dropped('熊', {}, hide('蜂蜜'), sound('bubbles'), play('熊', '开心'), say('熊', '甜！我回家吃！', 'happy'), moveBy('熊', { x: 420 }, 0.5), finish('完成次数')),
      dropped(
        'danzai',
        { if: ['抹过蜜'] },
        fadeTo('蜂蜜', 0, 0.1),
        moveHome('蜂蜜', 0),
        hide('窗户魔法阵'),
        wear('danzai', '窗户蛋仔', '碎蛋仔'),
        finish('熊失败'),
        sound('crash'),
        popUp('失败2'),
        show('shibai'),
        wait(0.7),
        say('熊', '蜂蜜蛋，开饭喽！', 'happy'),
        lose(),
      ),
      dropped('danzai', { adds: ['抹过蜜'] }, moveHome('蜂蜜', 0.2), say('danzai', '抹我身上，熊会舔我！', 'scared')),
      dropped('女巫', {}, say('女巫', '我戒糖，美容。')),
      dropped('厨师', {}, say('厨师', '今天不做甜口。')),
    ],
    土豆: [
      dropped('厨师', {}, hide('土豆'), sound('pop'), say('厨师', '这蛋真结实！炒土豆去！', 'happy'), moveBy('厨师', { x: -620 }, 0.6), finish('完成次数')),
      dropped('danzai', {}, say('danzai', '这是我表哥吗？', 'surprised')),
      dropped('女巫', {}, say('女巫', '敷脸太糙了！')),
      dropped('熊', {}, say('熊', '不甜，不吃。')),
    ],
  },
  states: { other: ['喂过药', '抹过蜜'] },
  won: [
    play('danzai', '开心'),
    say('danzai', '坏人都走啦！', 'happy'),
    sound('thud'),
    quake(0.4, 1),
    sound('thud'),
    quake(0.4, 2),
    moveTo('妈妈', { x: 185, y: -310 }, 0.8),
    say('妈妈', '宝宝，妈妈买菜回来啦！', 'happy'),
    play('danzai', '欢呼'),
    say('danzai', '妈妈！刚才有点心来过！', 'happy'),
    say('妈妈', '怎么不给妈妈留一口？', 'surprised'),
    wait(0.6),
  ],
  lost: [wait(0.5)],
  revived: [show('danzai'), play('女巫', '待机'), say('danzai', '刚才我做了个噩梦！', 'scared')],
  roads: {
    win: [drag('魔法瓶', '女巫'), drag('蜂蜜', '熊'), drag('土豆', '厨师')],
    lose: [drag('蜂蜜', 'danzai'), drag('蜂蜜', 'danzai')],
  },
});
