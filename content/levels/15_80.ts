/*
 * Builds a bedtime level in which ten noises must be silenced before a quilt will settle the baby.
 * Each noise has its own gesture and ends in `quiet`, which ticks the checklist, calms the baby
 * and records the state. The quilt has two targets at the cot: the area 瞌睡, hidden at first and
 * handed to the script with the goal of ten, and the baby, who refuses it. A drop on 瞌睡 adds the
 * eleventh and last state and calls `updateWin`. The trumpet works in two steps as well, with a
 * second hidden area that turns the next blow into a loss.
 */
import { Level_15_80 } from '../../src/script/game/Game_15/Level_15_80';
import { armchair, cupboard, floorLamp, stove, television } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, oval, path } from '../art/shapes';
import { component, node, ref, sprite } from '../kit';
import {
  area, checklist, drag, dropped, fadeTo, finish, hide, hold, level15, lose, meanwhile, moveHome, moveTo, onHold, onRub,
  onTake, onTap, onTouch, person, play, playOnce, popUp, prop, put, reach, rub, say, shake, show, sound, swipe, tap,
  turnTo, type Acts,
} from '../kit/level';

/**
 * Six bars 40 apart, from 50 to 250, sit evenly about the middle at 150. Each box starts 6 left of
 * its x because it is 12 wide. The gaps between them are open, so the baby can be seen through the
 * side.
 */
const cot = draw(
  300,
  170,
  box(0, 0, 22, 170, 11, '#d59357'),
  box(278, 0, 22, 170, 11, '#d59357'),
  box(8, 36, 284, 18, 9, '#e8ad72'),
  box(8, 128, 284, 24, 9, '#e8ad72'),
  [50, 90, 130, 170, 210, 250].map((x) => box(x - 6, 50, 12, 84, 0, '#e8ad72')),
);
/**
 * Used twice: as the quilt the player drags and, 100 wide, inside the thought bubble. A change
 * here shows in both, so the baby keeps wishing for the very thing on offer.
 */
const quilt = draw(200, 90, box(0, 6, 200, 84, 24, '#5f9fdc'), box(0, 0, 200, 80, 24, '#8fc7f5'), line('M20 26H180M20 52H180', '#ffffff', 5));
/** What he still lacks when all is quiet. */
const wish = draw(170, 140, place(speechBubble({ width: 170, height: 140, tail: -40, kind: 'think' }), 0, 0), place(quilt, 35, 30, { width: 100 }));
/** The window's own curtains, drawn together. */
const curtains = draw(
  222,
  272,
  [0, 111].map((x) => [
    box(x + 2, 8, 108, 258, [0, 0, 14, 14], '#5b83cf'),
    [22, 44, 66, 88].map((fold) => line(`M${x + fold} 18V254`, '#4a6cb3', 6)),
    box(x + 2, 244, 108, 10, 4, '#8fb0ea'),
  ]),
  box(0, 0, 222, 14, 6, '#553a66'),
);
/**
 * Just the cord, the rear of the cage and the perch. The bars are a separate picture, because the
 * parrot is a node listed between the two and has to look caged. The cage fills the lower half of
 * the 400, below the cord.
 */
const cageBack = draw(150, 400, line('M75 0V190', '#6b5a86', 5), path('M8 386V262Q8 188 75 188T142 262V386Z', '#d9c9f2'), box(30, 346, 90, 8, 4, '#a8743f'));
/**
 * As tall as the lower half of `cageBack`, and set 100 below its middle to cover it. The five
 * curves all start from 75, 6, so the bars meet at one point under the cord; move that point and
 * the cage no longer closes at the top.
 */
const cageBars = draw(
  150,
  200,
  [8, 42, 75, 108, 142].map((x) => line(`M75 6Q${x} 20 ${x} 76V186`, '#f5b638', 5)),
  box(0, 182, 150, 18, 8, '#e09a1e'),
);
/**
 * Wider than the cage by 26, so it hangs over by 13 on either side. The bars are centred at 375 -
 * 100 = 275 and the cloth at 278, so it drops over the cage and leaves the cord free. If the
 * parrot moves, this must move too.
 */
const cageCloth = draw(
  176,
  210,
  path('M4 206Q6 60 40 26T136 26Q170 60 172 206Q150 192 130 206T88 206T46 206T4 206Z', '#e46a8d'),
  [[50, 80], [112, 70], [82, 130], [36, 160], [138, 150]].map(([x, y]) => oval(x!, y!, 11, 11, '#ffd3df')),
);
/**
 * Lies over grandpa in his armchair and is not touched by any gesture. It is what he means when he
 * turns the quilt down with the words that he has a blanket.
 */
const lapRug = draw(
  128,
  130,
  path('M16 0H112Q128 66 124 126Q64 138 4 126Q0 66 16 0Z', '#d9534f'),
  line('M40 4L34 126M88 4L94 126M10 42H118M5 86H123', '#ffd27a', 7),
);
/**
 * A small flat picture stretched tenfold both ways, to 750 by 1250; with a single colour nothing
 * is lost by it. It starts hidden and at opacity 0, so `won` needs both steps: `show` alone would
 * change nothing to see, and `fadeTo` then brings the night in gradually.
 */
const dark = draw(75, 125, box(0, 0, 75, 125, 0, '#1d1b4d'));

/** All that keeps the baby awake. */
const noises = checklist({
  电视: icon('television'),
  灯: icon('light-bulb'),
  水壶: icon('teapot'),
  窗帘: icon('mirror-ball'),
  鹦鹉: icon('parrot'),
  蚊子: icon('mosquito'),
  爷爷: icon('zzz'),
  机器人: icon('robot'),
  闹钟: icon('alarm-clock'),
  狗: icon('dog-face'),
});

/** One noise less. */
const quiet = <const S extends keyof typeof noises.wanted>(state: S): Acts<'宝宝' | `勾${S}`, never, S> => [
  sound('right'),
  noises.tick(state),
  play('宝宝', '待机'),
  reach(state),
];

/**
 * `goalNum` has to equal the number of entries in `noises`, and `win` lists those ten and 被子. The
 * area 瞌睡 spans x -90 to 150 and y -430 to -150, around the baby at 30, -310, so a quilt let go
 * over the baby can land on it; keep its rule ahead of the baby's. The thought bubble sits inside
 * 瞌睡 and comes and goes with it. A tap on the clock just sets it ringing: it wants 0.6 of holding,
 * and the road gives 0.8. Grandpa's `unless` rules fall silent once he is awake.
 */
export default level15(80, {
  name: '哄睡大作战',
  title: '让屋里安静，宝宝要睡觉',
  hint: '上面十样吵闹的东西全打上勾，再给宝宝盖被子。狗想啃骨头，爷爷得来回推！',
  answer: ['还有一样在响，被子就盖不住。', '闹钟会赖皮，爷爷睡得沉！'],
  room: room('nursery', { furnished: false, time: 'night' }),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_80, { area: ref('瞌睡'), goalNum: 10 }),
  things: {
    鹦鹉: prop(
      cageBack,
      { x: -275, y: 375 },
      node('鸟', { x: 2, y: -108, width: 92, height: 92 }, sprite(icon('parrot'))),
      node('笼子', { y: -100 }, sprite(cageBars)),
    ),
    笼布: prop(cageCloth, { x: -275, y: 278, hidden: true }),
    ...noises.things,
    霓虹: prop(icon('mirror-ball'), { x: 185, y: 215, width: 90 }),
    窗帘: area({ x: 190, y: 254, width: 222, height: 272 }),
    合上的窗帘: prop(curtains, { inside: '窗帘', hidden: true }),
    电视: prop(television({ width: 200 }), { x: -250, y: 60 }),
    电视节目: prop(icon('clapping-hands'), { inside: '电视', y: 14, width: 84 }),
    柜子: prop(cupboard({ width: 230, height: 140 }), { x: -250, y: -90 }),
    灯: prop(floorLamp({ width: 110 }), { x: -80, y: 45 }),
    亮灯: prop(floorLamp({ width: 110, lit: true }), { inside: '灯' }),
    炉子: prop(stove({ width: 120 }), { x: 40, y: -90 }),
    水壶: prop(icon('teapot'), { x: 40, y: 14, width: 88 }),
    蒸汽: prop(icon('dashing-away'), { inside: '水壶', x: 50, y: 52, width: 64, angle: 50 }),
    沙发: prop(armchair({ width: 230 }), { x: 245, y: -100 }),
    爷爷: person('grandpa', { x: 245, y: -80, size: 0.85, plays: '睡觉' }),
    毯子: prop(lapRug, { x: 245, y: -168 }),
    爸爸: person('dad', { x: -286, y: -260, size: 0.85, scaleX: -1, plays: '头晕' }),
    妈妈: person('mum', { x: -178, y: -270, size: 0.85, plays: '头晕' }),
    宝宝: person('baby', { x: 30, y: -310, plays: '哭' }),
    小床: prop(cot, { x: 30, y: -370 }),
    瞌睡: area({ x: 30, y: -290, width: 240, height: 280, hidden: true }),
    再吹一声: area({ inside: '宝宝', width: 150, height: 200, hidden: true }),
    想被子: prop(wish, { inside: '瞌睡', x: 92, y: 166, width: 150 }),
    蚊子: prop(icon('mosquito'), { x: 60, y: 330, width: 90 }),
    闹钟: prop(icon('alarm-clock'), { x: 325, y: -300, width: 84 }),
    机器人: prop(icon('robot'), { x: 228, y: -300, width: 84 }),
    狗: person('dog', { x: 265, y: -480, scaleX: -1, size: 0.8, plays: '生气' }),
    骨头: prop(icon('bone'), { x: -12, y: -555, width: 100 }),
    被子: prop(quilt, { x: -265, y: -545 }),
    喇叭: prop(icon('trumpet'), { x: 106, y: -545, width: 110 }),
    夜色: prop(dark, { width: 750, height: 1250, opacity: 0, hidden: true }),
  },
  start: [say('妈妈', '求求你了，睡吧…', 'sad'), say('宝宝', '哇——！太吵啦！', 'sad')],
  touches: {
    电视: onTouch(hide('电视节目'), quiet('电视')),
    灯: onTouch(hide('亮灯'), quiet('灯')),
    蚊子: onTake(sound('slap'), turnTo('蚊子', 180, 0.1), moveTo('蚊子', { x: 60, y: -800 }, 0.5), hide('蚊子'), quiet('蚊子')),
    闹钟: [
      onHold(0.6, shake('闹钟'), turnTo('闹钟', 90), quiet('闹钟')),
      onTap(sound('alarm'), shake('闹钟', 0.4, 16), say('妈妈', '它又响了！按住别松手！', 'scared')),
    ],
    机器人: onTouch(sound('fall'), turnTo('机器人', -90), quiet('机器人')),
    鹦鹉: onTouch(sound('slide'), popUp('笼布'), quiet('鹦鹉')),
    窗帘: onTouch(sound('slide'), popUp('合上的窗帘'), quiet('窗帘')),
    水壶: onTake(hide('蒸汽'), moveTo('水壶', { x: -114, y: -530 }, 0.4), sound('thud'), quiet('水壶')),
    爷爷: [
      onRub(0.16, shake('爷爷', 0.5, 5), play('爷爷', '待机'), quiet('爷爷'), say('爷爷', '谁打呼噜？我没睡！', 'surprised')),
      onTap(shake('爷爷', 0.3, 3), say('妈妈', '轻了！来回推他才醒！')),
    ],
    狗: onTap(say('狗', '汪！没骨头，不闭嘴！', 'angry')),
    妈妈: onTap(say('妈妈', '嘘——小点声！', 'scared')),
    爸爸: onTap(say('爸爸', '我数羊，羊都睡了…', 'sad')),
    宝宝: onTap(shake('清单', 0.4, 2), say('宝宝', '没打勾的，都在吵我！', 'angry')),
  },
  items: {
    骨头: [
      dropped('狗', {}, hide('骨头'), play('狗', '喜欢'), quiet('狗'), say('狗', '呜…真香…', 'happy')),
      dropped('宝宝', {}, say('宝宝', '我还没长牙！', 'angry')),
    ],
    被子: [
      dropped('鹦鹉', {}, meanwhile(moveHome('被子')), say('妈妈', '那是宝宝的！笼子点一下就行！')),
      dropped('爷爷', { unless: ['爷爷'] }, meanwhile(moveHome('被子')), say('爷爷', '呼…我有毯子…')),
      dropped('瞌睡', { adds: ['被子'] }, hide('瞌睡'), put('被子', { x: 30, y: -375 }), play('宝宝', '睡觉'), finish('updateWin')),
      dropped(
        '宝宝',
        {},
        meanwhile(moveHome('被子')),
        play('宝宝', '哭'),
        meanwhile(shake('清单', 0.6, 2)),
        say('宝宝', '没打勾的，还吵着呢！', 'angry'),
        play('宝宝', '待机'),
      ),
    ],
    喇叭: [
      dropped('再吹一声', {}, moveHome('喇叭'), lose()),
      dropped('宝宝', {}, moveHome('喇叭'), sound('boing'), show('再吹一声'), say('妈妈', '别！再吹一声，全楼都醒了！', 'scared')),
      dropped('爷爷', { unless: ['爷爷'] }, say('妈妈', '他吹不醒，得来回推！')),
    ],
  },
  states: { win: ['电视', '灯', '蚊子', '闹钟', '机器人', '鹦鹉', '窗帘', '水壶', '爷爷', '狗', '被子'] },
  won: [
    show('夜色'),
    fadeTo('夜色', 110, 0.8),
    say('妈妈', '终于…睡着了…'),
    play('妈妈', '睡觉'),
    play('爸爸', '睡觉', 1.2),
    play('宝宝', '得意'),
    sound('magic'),
    say('宝宝', '总算把他俩哄睡了！', 'sly'),
  ],
  lost: [
    sound('gong'),
    play('宝宝', '哭'),
    meanwhile(shake('宝宝', 1, 8), shake('小床', 1, 4), shake('爷爷', 0.6, 6), shake('狗', 0.6, 6)),
    say('妈妈', '谁吹的喇叭？！', 'angry'),
    playOnce('爸爸', '晕倒', 1),
  ],
  revived: [play('宝宝', '待机'), play('爸爸', '头晕'), say('妈妈', '喇叭是玩具，不是奶瓶！', 'angry'), play('妈妈', '头晕')],
  roads: {
    win: [
      tap('电视'),
      tap('灯'),
      tap('蚊子'),
      tap('机器人'),
      tap('鹦鹉'),
      hold('闹钟', 0.8),
      swipe('窗帘', -90, 0),
      swipe('水壶', 0, 80),
      rub('爷爷'),
      drag('骨头', '狗'),
      drag('被子', '宝宝'),
    ],
    lose: [drag('被子', '宝宝'), tap('闹钟'), drag('喇叭', '宝宝'), drag('喇叭', '宝宝')],
  },
});
