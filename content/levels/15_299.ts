/*
 * Plays seven rounds in which a couple must stand on the right sides of a window that offers one
 * thing of hers and one of his. A tap on the beach or on either of the two swaps their places. The
 * lists for a right or a wrong round mark the tally, let the play go on and add her remark, while
 * the seventh round ends in judge(). The windows, the day numbers and the lines of regret are
 * tables in the same order of days, so a change to one has to be carried into the others.
 */
import { Skeleton } from '#engine';
import { Level_15_299 } from '../../src/script/game/Game_15/Level_15_299';
import { hers, his, washboard } from '../art/cast/castaways';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, bone, finish, hide, judge, letTouch, level15, meanwhile, meet, moveTo, pairWindow, pause, person, play, popUp,
  prop, put, readyGo, regrets, say, sound, swaps, tally, tap, thing, type Option,
} from '../kit/level';

/** Hers, and his. */
const windows: readonly (readonly [Option, Option])[] = [
  [['口红', 'lipstick'], ['剃须刀', 'razor']],
  [['高跟鞋', 'high-heeled-shoe'], ['臭球鞋', 'running-shoe']],
  [['碎花裙', 'dress'], ['领带', 'necktie']],
  [['面膜', 'cucumber'], ['啤酒', 'beer-mug']],
  [['蝴蝶结', 'ribbon'], ['钓鱼竿', 'fishing-pole']],
  [['小挎包', 'handbag'], ['游戏机', 'video-game']],
  [['老公工资', 'money-bag'], ['搓衣板', washboard]],
];
/**
 * Starts at 60, half way down the board of 120, and ends at 60 + 420 = 480, the bottom of the
 * picture. With x at 70 and 330 the posts leave 70 free on either side of the 420.
 */
const post = (x: number) => box(x, 60, 20, 420, 6, '#8a6a4a');
/**
 * The board comes after the posts so that it covers their tops. Its middle lies 60 below the top
 * edge, which is 180 above the centre of the 480, and so 路牌 sets its words at y 182.
 */
const sign = compose([draw(420, 480, post(70), post(330)), signboard({ width: 420, height: 120, colour: '#3f73c4' })]);
/**
 * Strings, because the days double as the states to win and as endings of names: day 3 gives 叉3.
 * They have to match the windows one for one.
 */
const numbers = ['1', '2', '3', '4', '5', '6', '7'] as const;
const begin = readyGo();
const score = tally(numbers, { y: 555, colour: '#3f73c4', asksOn: true });

/** The days go on, with a word about what they have got. */
const goOn = [letTouch(true), finish('PlayGame')];
/**
 * goOn stands before her words, so touch and play are given back without waiting for her to
 * finish. Days 1 to 6 use this; day 7 has no day after it, so its list goes from the mark to
 * judge().
 */
const right = (day: (typeof numbers)[number], words: string) => [score.right(day), goOn, say('女', words, 'happy')];
/**
 * A wrong day does not end the level on the spot but goes on just as a right one does. Only the
 * lists of day 7 judge the whole.
 */
const wrong = (day: (typeof numbers)[number], words: string) => [score.wrong(day), goOn, say('女', words, 'sad')];

/** What is whose, where it went wrong first. */
const regret = regrets({
  speaker: '女',
  voice: 'woman',
  mood: 'angry',
  lines: [
    '口红归我，剃须刀归你！',
    '高跟鞋归我，球鞋归你！',
    '碎花裙归我，领带归你！',
    '面膜归我，啤酒归你！',
    '蝴蝶结归我，钓鱼竿归你！',
    '小挎包归我，游戏机归你！',
    '工资归我，搓衣板归你！',
  ],
});
/** Drawn in the sand with a foot. */
const border = draw(60, 260, line('M34 6Q14 50 32 92T28 176T34 254', '#b98a4a', 13));

/**
 * He has two bodies, 男胖 and 男瘦, so his three marks are switched off on both, six calls in all, and
 * the two agree whichever is seen. Her marks go by other names. This runs at the start and again
 * in ChuShi.
 */
const fresh = [
  meanwhile((['黑眼圈', '身上脏', '裤子脏'] as const).flatMap((each) => [bone('男胖', each, false), bone('男瘦', each, false)])),
  meanwhile((['heiyanquan', 'shenshangzang', 'qunzizang'] as const).map((each) => bone('女', each, false))),
];

/**
 * The guard waits at x 560, beyond the edge at 375 of the 750 wide scene, until the won scene
 * fetches him; revived puts him back there and clears the line and the dog that the lost scene
 * brought out.
 */
export default level15(299, {
  name: '荒岛蜜月',
  title: '漂来的东西，一样也别分错',
  hint: '点一下画面，夫妻俩就换位置：让老婆站到她的东西那一边！',
  answer: ['她爱打扮，他爱钓鱼，', '工资嘛，当然归老婆！'],
  room: room('beach', { seed: 5 }),
  music: 'calm',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  sounds: regret.sounds,
  states: { win: numbers, other: ['-1', '-2', '-3', '-4', '-5', '-6', '-7'] },
  script: component(Level_15_299, { nv: ref('女', Skeleton), nan: ref('男'), nanSpine: ref('男胖', Skeleton), nanshou: ref('男瘦', Skeleton) }),
  things: {
    ...begin.things,
    ...score.things,
    ...regret.things,
    沙滩: area({ width: 750, height: 1250 }),
    玻璃窗: pairWindow('#3fa9d9', ['妻子', '丈夫'], windows, [1, 4, 5, 7]),
    路牌: prop(sign, { y: 60, hidden: true }, node('words', { y: 182, color: 0xffffff }, label('幸福小区人工沙滩', { size: 44 }))),
    线: prop(border, { y: -470, hidden: true }),
    女: person({ look: 'woman', wear: 'sundress', colour: '#ffb04a', ...hers }, { x: -175, y: -590, anchorY: 0, size: 0.92 }),
    男: thing({ x: 175, y: -590, width: 200, height: 380, anchorY: 0 }),
    男胖: person({ look: 'uncle', wear: 'tshirt', colour: '#5aa9e6', ...his }, { inside: '男', anchorY: 0, size: 0.92 }),
    男瘦: person({ look: 'uncle', build: 'slim', head: 'long', beard: 'full', wear: 'tshirt', colour: '#5aa9e6', ...his }, { inside: '男', anchorY: 0, size: 0.92, opacity: 0 }),
    保安: person('policeman', { x: 560, y: -470, anchorY: 0, size: 0.95 }),
    狗: prop(icon('dog-face'), { inside: '男', y: 440, width: 110, hidden: true }),
  },
  start: [
    fresh,
    begin.waits,
    say('女', '点一下，我俩就换位置！', 'happy'),
    say('女', '船跑了！就剩我们俩！', 'scared'),
  ],
  touches: { ...begin.touches, 沙滩: swaps, 女: swaps, 男: swaps },
  lists: {
    // What was right stays so.
    ChuShi: [fresh, hide(...numbers.map((each) => `叉${each}` as const))],
    ZhengQue_1: right('1', '有口红，就能活下去！'),
    ZhengQue_2: right('2', '踩着高跟挖野菜，优雅！'),
    ZhengQue_3: right('3', '我好看吧？老公你咋瘦了？'),
    ZhengQue_4: right('4', '面膜敷一半，吃一半。'),
    ZhengQue_5: right('5', '蝴蝶结一戴，鱼都来看我！'),
    ZhengQue_6: right('6', '包在，人就在！'),
    ZhengQue_7: [score.right('7'), judge()],
    CuoWu_1: wrong('1', '剃须刀？我没胡子！'),
    CuoWu_2: wrong('2', '这鞋能熏死鲨鱼！'),
    CuoWu_3: wrong('3', '领带能当裙子穿？'),
    CuoWu_4: wrong('4', '他拿我面膜下酒！'),
    CuoWu_5: wrong('5', '我只会钓帅哥。'),
    CuoWu_6: wrong('6', '岛上哪有电！'),
    CuoWu_7: [score.wrong('7'), say('女', '搓衣板？跪的是他！', 'sad'), judge()],
  },
  won: [
    say('女', '第七天了…救命啊！', 'sad'),
    play('保安', '走'),
    moveTo('保安', { x: 0, y: -470 }, 0.7),
    play('保安', '待机'),
    say('保安', '二位，沙滩六点关门。', 'calm'),
    sound('bell'),
    popUp('路牌'),
    meanwhile(play('女', '惊讶'), play('男瘦', '惊讶')),
    say('保安', '地铁站往前五十米。', 'happy'),
    play('女', '生气', 0.5),
    say('女', '老公！这就是你选的荒岛？', 'angry'),
  ],
  lost: [
    regret.told,
    sound('rub'),
    popUp('线'),
    say('女', '我画条线，过线是小狗！', 'angry'),
    play('男胖', '难过'),
    play('男瘦', '难过', 0.4),
    popUp('狗'),
    sound('boing'),
    say('女', '…汪什么汪，回来！', 'sad'),
  ],
  revived: [hide('狗', '线'), put('保安', { x: 560, y: -470 }), play('男胖', '待机'), play('男瘦', '待机')],
  roads: {
    win: [tap('开始'), ...windows.map((_, i) => meet('沙滩', '女', `妻子${i + 1}`))],
    lose: [tap('开始'), pause(45)],
  },
});
