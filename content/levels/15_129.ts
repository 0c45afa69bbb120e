/*
 * Declares a level in which six quiz answers change one figure bit by bit, and a final drag
 * settles the result. The key of a picked picture links the steps: `questions` offers it,
 * `quizLists` holds the acts that dress the figure for it, and the rules of 好衣服拖动 and the `win`
 * list test it as a state. The suit has to be judged after the answers, since its rules read what
 * they left behind. The snack is the other way out and ends in `lose()`. The slots on nanhai are
 * shared: answers fill them, and `dressUp` clears them for the suit.
 */
import { Skeleton } from '#engine';
import { Level_15_129 } from '../../src/script/game/Game_15/Level_15_129';
import { bed, door, painting } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import * as slob from '../art/cast/slob';
import { clothes } from '../art/wardrobe';
import { component, ref, type Picture } from '../kit';
import {
  bone, drag, dropped, finish, freely, headOnly, hide, judge, jumpTo, level15, lose, meanwhile, moveTo, onTap, part,
  person, play, prop, quiz, quizBoard, quizFields, quizLists, quizPanel, risky, say, shake, show, sound, tap, turnTo, wait,
  WARNED, wear, type Question,
} from '../kit/level';

/**
 * These characters are the build part of the piece names, and `sized` and `each` run over them to
 * make picture tables. A name callback must put the build into the name, because
 * `Object.fromEntries` keeps just the last picture of two equal keys and one build would vanish.
 * For example `${build}薯片` gives 胖薯片 and 瘦薯片. The heads of slot 胖男孩白头 are listed by hand, since
 * 瘦男孩头白 has its last two characters the other way round and fits no common pattern. `as const`
 * keeps the two literals, so that the callbacks receive a `slob.Build` and not a plain string.
 */
const builds = ['胖', '瘦'] as const;
/**
 * The second half of the key for pieces that differ by dirt. `each` pairs it with both builds, so
 * `${build}男孩下半身${wash}` becomes four keys, in the order 胖男孩下半身黑, 胖男孩下半身白, 瘦男孩下半身黑, 瘦男孩下半身白. The
 * soap answer moves head, torso and legs to their 白 keys together and hides 瘦污渍; leaving out the
 * torso would put a washed head on a grimy one. A drawing may ignore one half: 失败脸 passes just the
 * wash to `slob.gloom`, so both builds get the same face under different names, while 瘦男生黑哭泣表情 and
 * its 白 partner are there for the thin build alone.
 */
const washes = ['黑', '白'] as const;
/** A piece for a fat and for a thin boy, */
const sized = (name: (build: slob.Build) => string, draw: (build: slob.Build) => Picture) =>
  Object.fromEntries(builds.map((build) => [name(build), draw(build)]));
/** grimy and washed. */
const each = (
  name: (build: slob.Build, wash: slob.Wash) => string,
  draw: (build: slob.Build, wash: slob.Wash) => Picture,
) => Object.fromEntries(builds.flatMap((build) => washes.map((wash) => [name(build, wash), draw(build, wash)])));

/**
 * Keyed by build because the same table serves twice. It is the picture list of slot 好衣服, where
 * `wear('nanhai', '好衣服', build)` picks 胖 or 瘦 by that very key, and its slim entry is what 好衣服拖动
 * shows while it is dragged. The keys must stay equal to the values that `dressUp` receives. Which
 * one lands on him depends on round four: without the state 4跳绳 the drop runs `dressUp('胖')`, and
 * with it `dressUp('瘦')`, whatever else went wrong. So the player drags a slim suit in both cases,
 * and the plump one appears on the body.
 */
const suit = { 胖: clothes({ look: 'groom', build: 'plump' }), 瘦: clothes({ look: 'groom', build: 'slim' }) };
/** The suit goes on first, so that he never stands there without a body; then off with everything else. */
const dressUp = (build: slob.Build) => [
  hide('好衣服拖动', '零食拖动'),
  sound('magic'),
  wear('nanhai', '好衣服', build),
  ['胖男孩上半身白', '瘦男孩下半身白', '瘦污渍', '胖男孩长毛', '物妹小埋胖油头', '可乐瘦', '胖薯片', '纸箱'].map(
    (slot) => part('nanhai', slot, false),
  ),
  ['瘦乞丐装黑上身', '瘦乞丐装白下身', '瘦男孩拖鞋'].map((name) => bone('nanhai', name, false)),
  play('nanhai', '得意'),
];

/** What he sees in the mirror, by what he should have chosen. */
const stillWrong = [
  ['1钱', '这头发…骗不了人。'],
  ['2刮胡刀', '这胡子…像野人。'],
  ['3硫磺皂', '我还是…臭的。'],
  ['5牛仔裤', '裤子没穿对…'],
  ['6眼镜', '还差副眼镜…'],
] as const;

/** What came of it. */
const now = (words: string) => [say('nanhai', words)];

/**
 * Six rounds, and the digit that opens a key is the round it belongs to. In each round the first
 * picture is the one the `win` list asks for, such as 1钱 or 2刮胡刀. The keys have to match those in
 * `quizLists`, in the rules of 好衣服拖动 and in `roads` character by character, because the key is
 * what ties an answer to its acts. `stillWrong` has lines for five of the rounds and leaves out
 * 4跳绳, which has its own rule with the plump suit. A key such as 1钱 isn't a whole number, so
 * JavaScript keeps the pictures in written order.
 */
const questions: readonly Question[] = [
  { asks: '头这么秃，咋见人？', pictures: { '1钱': icon('money-with-wings'), '1生发剂': slob.hairTonic, '1生姜': icon('ginger-root') } },
  { asks: '胡子咋办？', pictures: { '2刮胡刀': icon('razor'), '2梳子': slob.comb, '2蝴蝶结': icon('ribbon') } },
  { asks: '身上有味儿，咋办？', pictures: { '3硫磺皂': slob.sulphurSoap, '3粉扑': slob.puff, '3身体乳': slob.bodyCream } },
  { asks: '这肚子，咋办？', pictures: { '4跳绳': slob.skippingRope, '4麻绳': slob.hempRope, '4镜子': icon('mirror') } },
  { asks: '穿啥出门？', pictures: { '5牛仔裤': icon('jeans'), '5剪刀': icon('scissors'), '5纸箱': icon('package') } },
  { asks: '怎么才有气质？', pictures: { '6眼镜': icon('glasses'), '6香水': slob.scent, '6发油': slob.hairOil } },
];

/**
 * Rules for the dragged suit go from narrow to wide, and their order decides what he says. Suppose
 * the answers were 1钱, 2梳子, 3粉扑 and 4跳绳: the 4跳绳 rule doesn't fit, nor does the one for 1钱, so the
 * line for 2刮胡刀 is spoken and the missing soap goes unmentioned. With 4麻绳 instead, the buttons
 * would fly off first. The rule with `{}` fits any state and must stay last. In `won`, 小哥 is
 * hidden before 门 returns, and the last turn and move both take 0.4, so he is lying flat as he
 * reaches x -150, where 床 stands.
 */
export default level15(129, {
  name: '阿宅要开门',
  title: '三年没见人，帮阿宅开门拿外卖',
  hint: '少什么补什么：买假发、刮胡子、洗澡、减肥…最后穿上好衣服，别碰零食！',
  answer: ['外卖只认得从前的阿宅。', '收拾干净，才敢开门！'],
  room: room('bedroom', { furnished: false }),
  music: 'sneaky',
  ...quiz(null, questions),
  script: component(Level_15_129, { ...quizFields('选项区'), standSpine: ref('nanhai', Skeleton) }),
  things: {
    海报: prop(painting({ width: 190, height: 150, seed: 3 }), { x: -265, y: 300 }),
    床: prop(bed({ width: 460 }), { x: -150, y: -215 }),
    外卖盒一: prop(icon('takeout-box'), { x: -322, y: -322, width: 96 }),
    外卖盒二: prop(icon('takeout-box'), { x: -232, y: -326, width: 96 }),
    外卖盒三: prop(icon('takeout-box'), { x: -280, y: -242, width: 96, angle: 5 }),
    外卖盒四: prop(icon('takeout-box'), { x: -272, y: -163, width: 92, angle: -7 }),
    门洞: prop(door({ width: 230, height: 470, open: true }), { x: 245, y: 78 }),
    小哥: person({ look: 'courier', holds: 'takeout-box' }, { x: 250, y: 35, size: 0.88, hidden: true }),
    门: prop(door({ width: 230, height: 470 }), { x: 245, y: 78, voice: 'man' }),
    nanhai: person(
      {
        look: 'man',
        hair: 'bald',
        wear: 'swimmer',
        bones: {
          瘦男孩拖鞋: { on: 'hips' },
          瘦乞丐装白下身: { on: 'hips' },
          瘦乞丐装黑上身: { on: 'torso' },
          胖香水: { on: 'torso' },
          瘦香水: { on: 'torso' },
        },
        slots: {
          瘦男孩下半身白: {
            on: 'hips',
            pictures: {
              ...each((build, wash) => `${build}男孩下半身${wash}`, slob.legs),
              ...each((build, wash) => `${build}破洞牛仔裤${wash}`, slob.jeans),
            },
            under: 'head',
          },
          瘦男孩拖鞋: { on: '瘦男孩拖鞋', picture: slob.slippers, under: 'head' },
          瘦乞丐装白下身: {
            on: '瘦乞丐装白下身',
            pictures: each((build, wash) => `${build}乞丐装${wash}下身`, slob.ragLegs),
            under: 'head',
          },
          胖男孩上半身白: {
            on: 'torso',
            pictures: {
              ...each((build, wash) => `${build}男孩上半身${wash}`, slob.torso),
              胖男孩上半身黑麻绳: slob.tiedTorso('黑'),
              胖男孩上半身白麻绳: slob.tiedTorso('白'),
            },
            under: 'head',
          },
          瘦污渍: { on: 'torso', pictures: { 胖污渍: slob.grime, 瘦污渍: slob.grime }, under: 'head' },
          胖男孩长毛: {
            on: 'torso',
            pictures: sized((build) => `${build}男孩长毛`, slob.fur),
            shown: false,
            under: 'head',
          },
          瘦乞丐装黑上身: {
            on: '瘦乞丐装黑上身',
            pictures: each((build, wash) => `${build}乞丐装${wash}上身`, slob.rags),
            under: 'head',
          },
          物妹小埋胖油头: {
            on: 'torso',
            pictures: {
              ...sized((build) => `物妹小埋${build}衣服`, slob.blanket),
              ...sized(
                (build) => `物妹小埋${build}油头`,
                (build) => slob.blanket(build, true),
              ),
            },
            under: 'head',
          },
          纸箱: { on: 'torso', picture: slob.carton, shown: false, under: 'head' },
          好衣服: { on: 'hips', pictures: suit, shown: false, under: 'head' },
          可乐瘦: { on: 'torso', pictures: { 可乐胖: slob.cola('胖'), 可乐瘦: slob.cola('瘦') }, under: 'head' },
          胖薯片: { on: 'torso', pictures: sized((build) => `${build}薯片`, slob.crisps), under: 'head' },
          胖香水: { on: '胖香水', picture: slob.perfume('胖'), under: 'head' },
          瘦香水: { on: '瘦香水', picture: slob.perfume('瘦'), under: 'head' },
          胖男孩白头: {
            on: 'head',
            pictures: {
              胖男孩黑头: slob.head('胖', '黑'),
              胖男孩白头: slob.head('胖', '白'),
              瘦男孩黑头: slob.head('瘦', '黑'),
              瘦男孩头白: slob.head('瘦', '白'),
            },
            under: 'face',
          },
          瘦男孩过敏起痘: {
            on: 'head',
            pictures: sized((build) => `${build}男孩过敏起痘`, slob.pimples),
            shown: false,
            under: 'mouth',
          },
          胖胡茬: {
            on: 'head',
            pictures: {
              大胡子: slob.wildBeard,
              蝴蝶结: slob.bowedBeard,
              ...sized((build) => `${build}胡茬`, slob.stubble),
            },
          },
          胖腿毛胡子梳长: {
            on: 'head',
            pictures: sized((build) => `${build}腿毛胡子梳长`, slob.flowingBeard),
            shown: false,
          },
          瘦爆炸头: {
            on: 'head',
            pictures: {
              三根毛: slob.lastHairs,
              ...sized((build) => `${build}爆炸头`, slob.burst),
              ...sized((build) => `${build}头上小草`, slob.lawn),
              ...sized((build) => `${build}男假发`, slob.boughtHair),
              ...sized((build) => `${build}发油头`, slob.oiledHair),
            },
          },
          瘦眼镜: { on: 'head', pictures: sized((build) => `${build}眼镜`, slob.glasses), shown: false },
          胖男生白失败脸: {
            on: 'head',
            pictures: {
              瘦男生黑哭泣表情: slob.tears('黑'),
              瘦男生白哭泣表情: slob.tears('白'),
              ...each(
                (build, wash) => `${build}男生${wash}失败脸`,
                (_, wash) => slob.gloom(wash),
              ),
            },
            shown: false,
          },
        },
      },
      { x: 0, y: -125, size: 1.1 },
    ),
    炸鸡: prop(icon('takeout-box'), { inside: 'nanhai', x: 68, y: -72, width: 88, hidden: true }),
    好衣服拖动: prop(suit.瘦, { x: -170, y: -470, width: 340, hidden: true }),
    零食拖动: prop(icon('popcorn'), { x: 170, y: -475, width: 170, hidden: true }),
    选项区: quizPanel({ y: -475 }),
    ...quizBoard('选项区', questions),
  },
  start: [
    headOnly('nanhai'),
    part('nanhai', 'head', false),
    ['瘦男孩拖鞋', '瘦乞丐装黑上身', '瘦乞丐装白下身', '胖香水', '瘦香水'].map((name) => bone('nanhai', name, false)),
    say('nanhai', '外卖快到了！我这样咋开门？', 'scared'),
  ],
  touches: {
    海报: freely(onTap(sound('pop'), shake('海报', 0.3, 5))),
    床: freely(onTap(sound('boing'), shake('床', 0.3, 2))),
    外卖盒四: freely(onTap(sound('drop'), shake('外卖盒四', 0.4, 12))),
    nanhai: freely(onTap(say('nanhai', '快帮我！外卖要到了！', 'scared'))),
    门: freely(onTap(sound('knock'), shake('门', 0.3, 1))),
  },
  items: {
    好衣服拖动: [
      dropped('nanhai', { unless: ['4跳绳'] }, dressUp('胖'), sound('cut'), say('nanhai', '扣子…崩飞了，该跳绳的。', 'sad'), judge()),
      ...stillWrong.map(([state, line]) => dropped('nanhai', { unless: [state] }, dressUp('瘦'), say('nanhai', line, 'sad'), judge())),
      dropped('nanhai', {}, dressUp('瘦'), say('nanhai', '我准备好了！', 'happy'), judge()),
    ],
    零食拖动: risky(
      '零食拖动',
      'nanhai',
      ['nanhai', '别！一吃就不想见人了！'],
      hide('零食拖动', '好衣服拖动'),
      play('nanhai', '吃', 0.8),
      say('nanhai', '真香…见人？明天吧。', 'happy'),
      lose(),
    ),
  },
  states: {
    win: ['1钱', '2刮胡刀', '3硫磺皂', '4跳绳', '5牛仔裤', '6眼镜'],
    other: [WARNED],
  },
  lists: quizLists(questions, {
    '1钱': [sound('coin'), wear('nanhai', '瘦爆炸头', '胖男假发'), now('买的，真帅！')],
    '1生发剂': [sound('boing'), wear('nanhai', '瘦爆炸头', '胖爆炸头'), now('糟了，劲儿太大！')],
    '1生姜': [sound('pop'), wear('nanhai', '瘦爆炸头', '胖头上小草'), now('糟了，长的是草！')],
    '2刮胡刀': [sound('rub'), wear('nanhai', '胖胡茬', '胖胡茬'), now('清爽！')],
    '2梳子': [
      sound('rub'),
      part('nanhai', '胖胡茬', false),
      wear('nanhai', '胖腿毛胡子梳长', '胖腿毛胡子梳长'),
      now('飘逸…更像野人了！'),
    ],
    '2蝴蝶结': [sound('pop'), wear('nanhai', '胖胡茬', '蝴蝶结'), now('可爱…还是像野人！')],
    '3硫磺皂': [
      sound('bubbles'),
      part('nanhai', '瘦污渍', false),
      wear('nanhai', '胖男孩上半身白', '胖男孩上半身白'),
      wear('nanhai', '胖男孩白头', '胖男孩白头'),
      wear('nanhai', '瘦男孩下半身白', '胖男孩下半身白'),
      now('搓下来二斤泥！'),
    ],
    '3粉扑': [sound('wind'), wear('nanhai', '瘦男孩过敏起痘', '胖男孩过敏起痘'), now('痒死了！还更臭了！')],
    '3身体乳': [sound('magic'), wear('nanhai', '胖男孩长毛', '胖男孩长毛'), now('咋长毛了？还是臭！')],
    '4跳绳': [
      sound('steps'),
      jumpTo('nanhai', { x: 0, y: -125, height: 90 }, 0.35),
      finish('tiaosheng'),
      now('瘦了，也累哭了…'),
      part('nanhai', '胖男生白失败脸', false),
    ],
    '4麻绳': [sound('rub'), wait(0.3), finish('mashang'), now('勒住了…还是胖！')],
    '4镜子': [sound('shutter'), wait(0.3), now('侧面不胖…正面胖！')],
    '5牛仔裤': [sound('pop'), wait(0.3), finish('niuzaiku'), now('破洞，通风！')],
    '5剪刀': [sound('cut'), wait(0.3), finish('jiandao'), now('糟了，像要饭的…')],
    '5纸箱': [sound('thud'), wear('nanhai', '纸箱', '纸箱'), now('糟了，像个快递！')],
    '6眼镜': [sound('magic'), wait(0.3), finish('yanjing'), now('斯文！就差西装了。')],
    '6香水': [sound('wind'), wait(0.3), finish('xiangshui'), now('阿嚏！就差西装了。')],
    '6发油': [sound('bubbles'), wait(0.3), finish('fayou'), now('苍蝇都打滑！就差西装了。')],
  }),
  won: [
    sound('knock'),
    wait(0.5),
    sound('door'),
    hide('门'),
    show('小哥'),
    say('小哥', '您的炸鸡！祝您约会顺利！', 'happy'),
    say('nanhai', '啥约会？就拿个外卖。'),
    show('炸鸡'),
    hide('小哥'),
    show('门'),
    sound('door'),
    play('nanhai', '欢呼'),
    say('nanhai', '今天的社交，完成！', 'happy'),
    sound('boing'),
    meanwhile(turnTo('nanhai', 90, 0.4)),
    moveTo('nanhai', { x: -150, y: -125 }, 0.4),
    play('nanhai', '睡觉'),
    wait(0.9),
  ],
  lost: [
    sound('knock'),
    shake('门', 0.3, 1),
    say('门', '外卖！有人吗？'),
    finish('shibailian'),
    part('nanhai', '胖男生白失败脸', true),
    play('nanhai', '发抖'),
    say('nanhai', '我这样…没脸开门！', 'scared'),
    say('门', '没人？那我吃啦…真香！', 'happy'),
    play('nanhai', '哭'),
    say('nanhai', '我的炸鸡！！', 'sad'),
    wait(0.3),
  ],
  roads: {
    win: [
      ...['1钱', '2刮胡刀', '3硫磺皂', '4跳绳', '5牛仔裤', '6眼镜'].map((name) => tap(name)),
      drag('好衣服拖动', 'nanhai'),
    ],
    lose: [
      ...['1生姜', '2梳子', '3身体乳', '4麻绳', '5剪刀', '6香水'].map((name) => tap(name)),
      drag('零食拖动', 'nanhai'),
      drag('零食拖动', 'nanhai'),
    ],
  },
});
