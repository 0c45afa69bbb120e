/*
 * Runs a six-question quiz in which each dish picked changes the body of the figure ren. The
 * questions table feeds the quiz, its board and its lists, and a dish's name ties them together:
 * it is the picture's key, the key of the steps that follow the choice, and what the roads tap.
 * Those steps mark the tally, change his looks through wear(), bone() or a finish() call to the
 * script, and show his thought. A wrong dish does not stop the quiz; the losing ending comes after
 * the last one and includes advice from regret.
 */
import { Skeleton } from '#engine';
import { Level_15_154 } from '../../src/script/game/Game_15/Level_15_154';
import * as diet from '../art/cast/diet';
import { sausageMouth } from '../art/cast/gourd';
import { icon } from '../art/icons';
import { sunshade } from '../art/landscape';
import { speechBubble } from '../art/panels';
import { room } from '../art/rooms';
import { hairdo } from '../art/wardrobe';
import { component, label, ref, type Picture } from '../kit';
import {
  area, bone, finish, freely, headOnly, hide, level15, meanwhile, moveBy, moveTo, onTap, part, person, play, popUp, prop,
  quiz, quizBoard, quizFields, quizLists, quizPanel, regrets, say, shake, show, sound, tally, tap, thing, wait, wear,
  write, type Question,
} from '../kit/level';

/**
 * Object.keys() is typed as plain strings, hence the cast. inAllSkins() below joins shape and skin
 * into a picture name, so '短腿' with '黑皮' gives '短腿黑皮', the very name the vinegar dish passes to
 * wear(). A new skin therefore gets its legs, bodies and faces without further entries.
 */
const skins = Object.keys(diet.skins) as diet.Skin[];
/** A part in the colour of every skin. */
const inAllSkins = <S extends string>(shapes: readonly S[], draw: (shape: S, skin: diet.Skin) => Picture) =>
  Object.fromEntries(shapes.flatMap((shape) => skins.map((skin) => [shape + skin, draw(shape, skin)])));

/**
 * The right dish must stand first in its pictures. regret drops that first key with slice(1) and
 * gives the question's advice to the other two, so '1西兰花' and '1方便面' both lead to the line about
 * sesame, twelve entries in all. The advice lines are matched by position and must keep the order
 * of the questions. Each dish name also needs a list of the same name further down.
 */
const questions: readonly Question[] = [
  {
    asks: '头发要又黑又密，吃啥补？',
    about: '补头发',
    pictures: { '1黑芝麻': diet.sesame, '1西兰花': icon('broccoli'), '1方便面': diet.noodles },
  },
  {
    asks: '脸要瘦长，还得有棱有角，吃啥？',
    about: '补脸型',
    pictures: { '2秋葵': diet.okra, '2草莓': icon('strawberry'), '2豆腐': diet.tofu },
  },
  {
    asks: '眼睛要又大又亮，吃啥？',
    about: '补眼睛',
    pictures: { '3葡萄': icon('grapes'), '3象拔蚌': diet.clam, '3香肠': diet.sausages },
  },
  {
    asks: '皮肤要光溜溜、有弹性，吃啥？',
    about: '补皮肤',
    pictures: { '4剥壳鸡蛋': diet.peeledEgg, '4醋': diet.vinegar, '4酸奶': diet.yogurt },
  },
  {
    asks: '腹肌要一块一块的，吃啥？',
    about: '补腹肌',
    pictures: { '5巧克力': icon('chocolate-bar'), '5带鱼': diet.ribbonFish, '5冬瓜': diet.waxGourd },
  },
  {
    asks: '最后，腿要又直又长，吃啥？',
    about: '补长腿',
    pictures: { '6甘蔗': diet.sugarCane, '6鸡腿': icon('poultry-leg'), '6萝卜': diet.whiteRadish },
  },
];
/**
 * Spread into the level as a whole, after which sounds and data are given again. A later key
 * replaces the earlier one outright, so both merge the quiz's own entries back in; the sounds are
 * also renamed by position, '1' for the first.
 */
const asking = quiz('granny', questions);

/**
 * One name for each question, in the same order: the dishes beginning with 1 mark '一', those with
 * 6 mark '六'. The literal types let pleases() and fails() reject other names.
 */
const helpings = ['一', '二', '三', '四', '五', '六'] as const;
/**
 * Gives both the pieces to place, spread into things, and the steps that mark them right or wrong.
 */
const score = tally(helpings, { y: 395, colour: '#c98653' });
/** What would have helped, for the first dish that did not. */
const regret = regrets({
  speaker: '奶奶',
  voice: 'granny',
  mood: 'happy',
  lines: [
    '黑芝麻，才像满头黑发！',
    '秋葵，才又瘦又有棱角！',
    '葡萄，才像水灵灵的眼！',
    '剥壳鸡蛋，才光溜溜！',
    '巧克力，才一块一块的！',
    '甘蔗，才又直又长！',
  ].flatMap((info, i) => Object.keys(questions[i]!.pictures).slice(1).map((dish) => ({ haveSates: [dish], info }))),
});

/**
 * Wrapped in meanwhile() so that the mark appears while the change of looks and the chewing go on.
 */
const pleases = (dish: (typeof helpings)[number]) => meanwhile(score.right(dish));
/**
 * Differs from pleases() in the mark and an added sound; it neither loses nor branches, so the
 * dish's remaining steps still run.
 */
const fails = (dish: (typeof helpings)[number]) => meanwhile(score.wrong(dish), sound('boing'));

/** He chews, and thinks his part while she goes on. */
const eats = (thought: string) => [
  sound('bubbles'),
  hide('心声', '亮光'),
  meanwhile(shake('ren', 0.3, 4)),
  wait(0.2),
  write('心声字', thought),
  popUp('心声', 0.2),
];
/**
 * Lifts him to make room for longer legs, and the thought bubble by the same amount so that it
 * stays beside his head. With 116 he goes from -165 to -49 and the bubble from 165 to 281. The
 * bubble's move is in meanwhile() so that both rise together; backOut lets him overshoot a little
 * before settling.
 */
const grows = (by: number) => [meanwhile(moveBy('心声', { y: by }, 0.35)), moveBy('ren', { y: by, easing: 'backOut' }, 0.35)];

/**
 * The names passed to wear() must match a slot of ren and a picture in it. Vinegar and yogurt
 * change body and legs as a pair, or the two would differ in colour. The grapes hide his own eyes
 * before the new ones go on, and the sausages do the same with his mouth. In the won list 化了
 * replaces whatever body he has by then. In the lost list regret.told waits until the girl has run
 * off, and the granny's comfort follows it.
 */
export default level15(154, {
  name: '吃啥补啥',
  title: '相亲前，给阿圆补成帅哥',
  hint: '奶奶的道理：吃啥补啥！想要什么样，就挑长得最像的那道菜。',
  answer: ['吃啥补啥，长得像就管用！', '黑芝麻补头发，巧克力补腹肌。'],
  room: room('beach'),
  music: 'festive',
  ...asking,
  sounds: { ...regret.sounds, ...Object.fromEntries(Object.values(asking.sounds).map((line, i) => [String(i + 1), line])) },
  data: { ...asking.data, talkInfos: regret.talks },
  script: component(Level_15_154, { ...quizFields('选项区'), standSpine: ref('ren', Skeleton) }),
  things: {
    ...score.things,
    ...regret.things,
    阳伞: prop(sunshade(), { x: 235, y: -95, width: 300 }),
    奶奶: person({ look: 'granny', hat: 'straw', holds: 'basket' }, { x: -243, y: -140 }),
    女孩: person({ look: 'woman', wear: 'sundress', hat: 'bow' }, { x: 520, y: -130, hidden: true }),
    ren: person(
      {
        look: 'man',
        hair: 'bald',
        wear: 'swimmer',
        slots: {
          短腿初始: {
            on: 'hips',
            pictures: {
              短腿初始: diet.legsOf('短腿', '正常'),
              甘蔗腿: diet.caneLegs,
              ...inAllSkins(['短腿', '鸡爪', '胖腿'], diet.legsOf),
            },
            under: 'head',
          },
          初始: {
            on: 'torso',
            pictures: {
              初始: diet.bodyOf('初始', '正常'),
              化了: diet.meltedBody,
              ...inAllSkins(['初始', '瘦', '腹肌', '胖'], diet.bodyOf),
            },
            under: 'head',
          },
          初始圆脸: {
            on: 'head',
            pictures: { 初始圆脸: diet.faceOf('圆脸', '正常'), ...inAllSkins(['尖脸', '方脸', '帅脸'], diet.faceOf) },
            under: 'face',
          },
          初始五官: {
            on: 'head',
            pictures: {
              大鼻子: diet.clamNose('正常'),
              香肠嘴: sausageMouth,
              帅脸: diet.starryEyes,
              黑皮脸大鼻子: diet.clamNose('黑皮'),
              黑皮脸香肠嘴: sausageMouth,
              黑皮脸帅脸: diet.starryEyes,
            },
            shown: false,
          },
          头发: {
            on: 'head',
            pictures: { 一撮毛: diet.tuft, 黑芝麻: hairdo('short'), 西兰花: diet.broccoli, 方便面: diet.noodleHair },
          },
        },
      },
      { x: 0, y: -165, size: 1.1 },
    ),
    腹肌: area({ inside: 'ren', y: -35, width: 120, height: 110, topic: true }),
    亮光: prop(icon('sparkles'), { x: 72, y: -178, width: 110, hidden: true }),
    心声: prop(speechBubble({ width: 330, height: 130, tail: -105, kind: 'think' }), { x: 207, y: 165, hidden: true }),
    心声字: thing({ inside: '心声', y: 12, color: 0x3b2f4a }, label('', { size: 30 })),
    选项区: quizPanel({ y: -475 }),
    ...quizBoard('选项区', questions),
  },
  start: [headOnly('ren'), part('ren', 'head', false), say('奶奶', '吃啥补啥，听奶奶的！', 'happy')],
  touches: {
    奶奶: freely(onTap(sound('boing'), play('奶奶', '得意', 0.8), play('奶奶', '待机'))),
    ren: freely(onTap(sound('boing'), shake('ren', 0.3, 5))),
    阳伞: freely(onTap(sound('slide'), shake('阳伞', 0.4, 4))),
  },
  lists: quizLists(questions, {
    '1黑芝麻': [pleases('一'), wear('ren', '头发', '黑芝麻'), eats('好浓密！')],
    '1西兰花': [fails('一'), wear('ren', '头发', '西兰花'), eats('会光合作用了')],
    '1方便面': [fails('一'), wear('ren', '头发', '方便面'), eats('三分钟就烫好')],
    '2秋葵': [pleases('二'), eats('有棱有角！'), finish('正常皮')],
    '2草莓': [fails('二'), eats('下巴能开瓶盖'), finish('正常皮')],
    '2豆腐': [fails('二'), eats('别碰，会碎！'), finish('正常皮')],
    '3葡萄': [pleases('三'), bone('ren', 'eyes', false), wear('ren', '初始五官', '帅脸'), eats('世界高清了！')],
    '3象拔蚌': [fails('三'), wear('ren', '初始五官', '大鼻子'), eats('呼吸真顺畅…')],
    '3香肠': [fails('三'), bone('ren', 'mouth', false), wear('ren', '初始五官', '香肠嘴'), eats('嘴有点沉…')],
    '4剥壳鸡蛋': [pleases('四'), eats('蚊子站上来都劈叉'), popUp('亮光', 0.2), finish('正常皮')],
    '4醋': [fails('四'), wear('ren', '初始', '初始黑皮'), wear('ren', '短腿初始', '短腿黑皮'), eats('我怎么酱紫了？'), finish('黑皮')],
    '4酸奶': [fails('四'), wear('ren', '初始', '初始白皮'), wear('ren', '短腿初始', '短腿白皮'), eats('晚上不用开灯了'), finish('白皮')],
    '5巧克力': [pleases('五'), eats('一块两块…六块！'), finish('身材')],
    '5带鱼': [fails('五'), eats('风，你别刮…'), finish('身材')],
    '5冬瓜': [fails('五'), eats('一整块，也算腹肌'), finish('身材')],
    '6甘蔗': [pleases('六'), wear('ren', '短腿初始', '甘蔗腿'), eats('上面空气真好！'), grows(116)],
    '6鸡腿': [fails('六'), eats('咯咯…哒？'), grows(58)],
    '6萝卜': [fails('六'), eats('扎根了，走不动'), finish('腿'), grows(36)],
  }),
  won: [
    hide('心声'),
    show('女孩'),
    play('女孩', '走'),
    moveTo('女孩', { x: 225, y: -150 }, 0.8),
    play('女孩', '喜欢'),
    say('女孩', '哇！你练过？', 'surprised'),
    say('ren', '也就…天天吃。', 'sly'),
    sound('sizzle'),
    wear('ren', '初始', '化了'),
    play('女孩', '惊讶'),
    wait(0.7),
    say('ren', '太阳太大，腹肌化了！', 'scared'),
    play('女孩', '开心'),
    say('女孩', '巧克力味？', 'happy'),
    say('女孩', '我爱吃甜的！', 'happy'),
    play('奶奶', '欢呼'),
    say('奶奶', '再补一板！', 'happy'),
    wait(0.4),
  ],
  lost: [
    hide('心声'),
    show('女孩'),
    play('女孩', '走'),
    moveTo('女孩', { x: 225, y: -150 }, 0.8),
    play('女孩', '惊讶'),
    say('ren', '你好，我是阿圆。', 'happy'),
    say('女孩', '对不起…我在减肥！', 'scared'),
    sound('steps'),
    play('女孩', '跑'),
    moveTo('女孩', { x: 560, y: -150 }, 0.5),
    regret.told,
    say('奶奶', '没事，晚上再补！', 'happy'),
    wait(0.3),
  ],
  roads: {
    win: ['1黑芝麻', '2秋葵', '3葡萄', '4剥壳鸡蛋', '5巧克力', '6甘蔗'].map((name) => tap(name)),
    lose: ['1西兰花', '2豆腐', '3象拔蚌', '4醋', '5冬瓜', '6鸡腿'].map((name) => tap(name)),
  },
});
