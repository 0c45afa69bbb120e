/*
 * Builds level 289, where a tap swaps two versions of one woman so that each faces the window that
 * suits her. The windows table drives the pair window and the win road, and its order is also the
 * numbering of the marks, the result lists, the regret lines and the states. For each window there
 * is a ZhengQue list for a right answer and a CuoWu list for a wrong one, each of which marks the
 * score before anyone speaks. ChuShi puts marks and faces back to their starting look.
 */
import { Skeleton } from '#engine';
import { Level_15_289 } from '../../src/script/game/Game_15/Level_15_289';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { after, before } from '../art/cast/twoSelves';
import { component, ref } from '../kit';
import {
  area, bone, fadeTo, hide, level15, meanwhile, meet, moveTo, pairWindow, pause, person, play, popUp, prop, put, readyGo,
  regrets, say, sound, swaps, tally, tap, wear, type Acts, type Option,
} from '../kit/level';

/** Before, and after. */
const windows: readonly (readonly [Option, Option])[] = [
  [['细高跟', 'high-heeled-shoe'], ['平底鞋', 'flat-shoe']],
  [['大杯奶茶', 'bubble-tea'], ['孩子剩饭', 'curry-rice']],
  [['自拍两小时', 'selfie'], ['睡个整觉', 'sleeping-face']],
  [['说走就走', 'airplane'], ['辅导作业', 'pencil']],
  [['迷你小包', 'clutch-bag'], ['尿布大包', 'backpack']],
  [['红玫瑰', 'rose'], ['打折白菜', 'leafy-green']],
  [['看演唱会', 'microphone'], ['老公做饭', 'cooking']],
  [['等他表白', 'love-letter'], ['听他打呼', 'person-in-bed']],
];
/**
 * The windows by number, as strings because they double as state names and as endings of the mark
 * names. The const assertion keeps them as literals, so right('9') would not compile. A ninth
 * window needs an entry here, two result lists, a regret line and a negative state.
 */
const numbers = ['1', '2', '3', '4', '5', '6', '7', '8'] as const;
/** They make no faces. */
const plain = [
  (['换表情遮挡', '高兴脸'] as const).map((each) => bone('hunqian', each, false)),
  (['换表情遮挡白', '白高兴脸'] as const).map((each) => bone('hunhou', each, false)),
];

/**
 * Its touches are spread first, so the swap touches below would win over any entry of the same
 * name.
 */
const begin = readyGo();
/**
 * The same object gives the marks on the screen and the steps that set them, so the scene and the
 * result lists work from one set of numbers.
 */
const score = tally(numbers, { y: 555, colour: '#8a5fb0', asksOn: true });
/**
 * Steps for a right answer: the mark comes first, then whatever the two say or do. With no further
 * acts, as for window 4, the mark is the whole list. The type lets the acts name no one but the
 * two women.
 */
const right = (day: (typeof numbers)[number], ...acts: Acts<'hunqian' | 'hunhou', never, never>[]) => [score.right(day), ...acts];
/**
 * Steps for a wrong answer. The sound stands between the mark and the acts, so windows 4, 7 and 8,
 * which have no line of their own, still get a mark and a noise.
 */
const wrong = (day: (typeof numbers)[number], ...acts: Acts<'hunqian' | 'hunhou', never, never>[]) => [score.wrong(day), sound('boing', 0.6), ...acts];

/** Who should have had what, where it went wrong first. */
const regret = regrets({
  speaker: 'hunhou',
  voice: 'woman',
  mood: 'angry',
  lines: [
    '细高跟归她，平底鞋归我！',
    '奶茶归她，剩饭才归我！',
    '自拍归她，我要睡觉！',
    '旅行归她，作业归我！',
    '小包归她，尿布包归我！',
    '玫瑰归她，白菜归我！',
    '演唱会归她，饭归我！',
    '情书归她，呼噜归我！',
  ],
});

/**
 * Follow the third window through: 睡个整觉 is the after side, ZhengQue_3 gives hunhou the face 白脸,
 * and ChuShi later returns her to 黄脸, so a new round does not begin with the rested face. The won
 * scene sends hunqian out to x 560 and back to 215, which fits the way the eighth window leaves
 * the pair; change the last window and those numbers need another look. The revived list undoes
 * the lost scene, so its positions for 钱包 and 老公 must equal the ones under things.
 */
export default level15(289, {
  name: '婚前婚后',
  title: '婚前婚后的她，各拿各的',
  hint: '点一下画面，两个她就换位置：让穿粉裙子的站到婚前爱的那一边！',
  answer: ['婚前爱浪漫，婚后爱划算，', '别拿反了！'],
  room: room('livingRoom', { seed: 5 }),
  music: 'playful',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  sounds: regret.sounds,
  states: { win: numbers, other: ['-1', '-2', '-3', '-4', '-5', '-6', '-7', '-8'] },
  script: component(Level_15_289, { HunQian: ref('hunqian', Skeleton), HunHou: ref('hunhou', Skeleton) }),
  things: {
    ...begin.things,
    ...score.things,
    ...regret.things,
    屋子: area({ width: 750, height: 1250 }),
    玻璃窗: pairWindow('#c98ae0', ['婚前', '婚后'], windows, [2, 3, 5, 8]),
    hunqian: person(before, { x: -175, y: -590, anchorY: 0, size: 0.92 }),
    hunhou: person(after, { x: 175, y: -590, anchorY: 0, size: 0.92 }),
    老公: person('uncle', { x: 560, y: -470, anchorY: 0, size: 0.95 }),
    宝宝: person('baby', { x: 560, y: -590, anchorY: 0 }),
    钱包: prop(icon('purse'), { x: 0, y: -335, width: 120, hidden: true }),
  },
  start: [
    plain,
    begin.waits,
    say('hunhou', '点一下，我俩就换位置！', 'happy'),
    say('hunqian', '你是…以后的我？', 'surprised'),
  ],
  touches: { ...begin.touches, 屋子: swaps, hunqian: swaps, hunhou: swaps },
  lists: {
    ChuShi: [hide(...numbers.flatMap((each) => [`星${each}`, `叉${each}`] as const)), plain, wear('hunhou', '脸色', '黄脸')],
    ZhengQue_1: right('1', say('hunqian', '高两厘米，美两倍！', 'happy')),
    ZhengQue_2: right('2', say('hunhou', '剩饭拌剩菜，香！', 'happy')),
    ZhengQue_3: right('3', wear('hunhou', '脸色', '白脸'), say('hunhou', '睡饱了，脸都白了！', 'happy')),
    ZhengQue_4: right('4'),
    ZhengQue_5: right('5', say('hunqian', '包里只装得下口红。', 'happy')),
    ZhengQue_6: right('6', say('hunhou', '三斤才一块钱！', 'happy')),
    ZhengQue_7: right('7'),
    ZhengQue_8: right('8'),
    CuoWu_1: wrong('1', say('hunhou', '穿这个追娃？崴了！', 'scared')),
    CuoWu_2: wrong('2', say('hunqian', '剩饭？谁咬过的？', 'scared')),
    CuoWu_3: wrong('3', say('hunhou', '自拍？照出来像通缉令。', 'sad')),
    CuoWu_4: wrong('4'),
    CuoWu_5: wrong('5', say('hunqian', '这包里有尿布味！', 'scared')),
    CuoWu_6: wrong('6', say('hunhou', '玫瑰？能炒鸡蛋吗？', 'surprised')),
    CuoWu_7: wrong('7'),
    CuoWu_8: wrong('8'),
  },
  won: [
    bone('hunqian', '高兴脸', false),
    bone('hunhou', '白高兴脸', false),
    say('hunqian', '太累了，我不嫁了！', 'angry'),
    play('hunqian', '跑'),
    // The last window has them this way round.
    moveTo('hunqian', { x: 560, y: -590 }, 0.7),
    sound('magic'),
    fadeTo('hunhou', 90, 0.6),
    say('hunhou', '我怎么变透明了？', 'scared'),
    moveTo('宝宝', { x: 40, y: -590 }, 0.5),
    say('宝宝', '妈妈别消失！', 'sad'),
    say('hunhou', '快回来嫁！他会洗碗！', 'scared'),
    moveTo('hunqian', { x: 215, y: -590 }, 0.6),
    play('hunqian', '待机'),
    say('hunqian', '会洗碗？那行吧。', 'sly'),
    fadeTo('hunhou', 255, 0.4),
    meanwhile(play('宝宝', '欢呼')),
    play('hunhou', '欢呼', 0.7),
  ],
  lost: [
    bone('hunqian', '高兴脸', false),
    bone('hunhou', '白高兴脸', false),
    regret.told,
    moveTo('老公', { x: 0, y: -470 }, 0.6),
    say('老公', '两个老婆？', 'surprised'),
    popUp('钱包'),
    say('老公', '钱包先哭了。', 'sad'),
    // He falls before the two, not on them.
    meanwhile(moveTo('钱包', { x: -215, y: -555 }, 0.3), moveTo('老公', { x: 15, y: -555 }, 0.3)),
    play('老公', '晕倒', 0.9),
  ],
  revived: [hide('钱包'), put('钱包', { x: 0, y: -335 }), put('老公', { x: 560, y: -470 }), play('老公', '待机'), play('hunqian', '待机'), play('hunhou', '待机')],
  roads: {
    win: [tap('开始'), ...windows.map((_, i) => meet('屋子', 'hunqian', `婚前${i + 1}`))],
    lose: [tap('开始'), pause(50)],
  },
});
