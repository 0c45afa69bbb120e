/*
 * Runs a six-question quiz in which each pick puts a part on wogua, then plays out her return. A
 * tapped answer runs the list of the same name: a puff covers the change, she remarks on it,
 * results marks it right or wrong, and next lets touches in again and calls finish('updateGame').
 * The sixth answers go to 回国 instead, which changes the scene to the airport and ends with
 * finish('IsWin'). The answer's name ties it all together, so it must read the same in questions,
 * lists and roads.
 */
import { Level_15_169 } from '../../src/script/game/Game_15/Level_15_169';
import * as gourd from '../art/cast/gourd';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, turn } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  bone, finish, freely, headOnly, hide, jumpBy, letTouch, level15, lines, meanwhile, moveBy, moveTo, onTap, person,
  play, popUp, prop, put, quiz, quizBoard, quizFields, quizLists, quizPanel, regrets, run, say, scaleTo, shake, show, sound, tally, tap,
  turnTo, wait, wear, type Question,
} from '../kit/level';

/**
 * Each key is both the name of a picture in wogua's slots and a word that legsOf, armsOf, mouthOf,
 * eyesOf or waistOf accepts, so a misspelt part there fails to compile. 窝瓜 is the one waist that
 * no answer offers; the fifth question has the other three.
 */
const { legs, arms, waists, mouths, eyes } = {
  legs: { 莲藕: gourd.lotusLeg, 萝卜: gourd.radishLeg, 油条: gourd.doughLeg },
  arms: { 大葱: gourd.leekArm, 猪蹄: gourd.trotterArm, 蟹钳: gourd.crabArm },
  waists: { 窝瓜: gourd.belly, 水蛇: gourd.snakeWaist, 水桶: gourd.bucketWaist, 游泳圈: gourd.ringWaist },
  mouths: { 樱桃: gourd.cherryMouth, 香肠: gourd.sausageMouth, 喇叭: gourd.hornMouth },
  eyes: { 葡萄: gourd.grapeEyes, 绿豆: gourd.beanEyes, 铜铃: gourd.bellEyes },
};

/** A gourd has no limbs, and wears nothing yet. */
const bare = [
  headOnly('wogua'),
  ['彩虹鞋', '礼服鞋', '彩虹胳膊胖补丁', '彩虹腰胖补丁'].map((name) => bone('wogua', name, false)),
];

/** On to the next question once she has been heard. */
const next = [letTouch(true), finish('updateGame')];
/**
 * Touches go off first, so that a second tap can't start another change while this one plays. The
 * picture goes on after the puff has popped up and before it shrinks to nothing, which hides the
 * swap. All the slots named get the same picture: 莲藕 goes on 左腿 and 右腿 in one call. The caller has
 * to let touches in again, as next does; the sixth answers leave them off.
 */
const gets = (what: string, height: number, ...slots: readonly string[]) => [
  letTouch(false),
  put('仙气', { x: 15, y: height }),
  sound('magic'),
  popUp('仙气', 0.3),
  slots.map((slot) => wear('wogua', slot, what)),
  meanwhile(scaleTo('仙气', { x: 0, y: 0 }, 0.25)),
];
/** She has stood on her belly so far. */
const legsOf = (what: keyof typeof legs) => [
  gets(what, -320, '左腿', '右腿'),
  moveBy('wogua', { y: 100, easing: 'backOut' }, 0.4),
];
/**
 * The heights for arms, mouth, eyes and waist count on her standing already: legsOf lifts her by
 * 100, from -210 to -110. If the legs were no longer the first question, the puff would come up
 * 100 too high for her.
 */
const armsOf = (what: keyof typeof arms) => gets(what, -150, '左手', '右手');
/**
 * Her own mouth is a bone apart from the 嘴 slot, so it has to be hidden or both would show. It
 * goes after the new one is on, so her face is not left without a mouth in between.
 */
const mouthOf = (what: keyof typeof mouths) => [gets(what, 0, '嘴'), bone('wogua', 'mouth', false)];
/**
 * The same order as for the mouth: the picked eyes go on first, then her own bone is hidden. The
 * puff sits 40 higher here.
 */
const eyesOf = (what: keyof typeof eyes) => [gets(what, 40, '眼'), bone('wogua', 'eyes', false)];
/**
 * No bone to hide this time. Unlike the limbs, the 腰 slot is not marked shown: false, so wear
 * swaps one waist for another.
 */
const waistOf = (what: keyof typeof waists) => gets(what, -170, '腰');

/**
 * Eight discs turned 45 degrees apart make the lobes. Their centres lie 150 - 56 = 94 from the
 * middle and their radius is 54, so they reach 148 and just fit the 300 square. They leave a
 * hollow of radius 40, which the cream disc, drawn last, covers.
 */
const puff = draw(
  300,
  300,
  Array.from({ length: 8 }, (_, i) => turn(i * 45, 150, 150, disc(150, 56, 54, '#ffffff'))),
  disc(150, 150, 96, '#fff3c4'),
);
/**
 * The rods come first so that the panel hides their lower ends, and the darker box shows as an
 * edge beneath the front one. The front runs from 160 to 256, so its middle is 208, which is 76
 * below the drawing's middle of 132. That is the y of -76 given to 到达字; change one and the other
 * must follow.
 */
const arrivals = draw(
  470,
  264,
  line('M112 0V170M358 0V170', '#8b7f9e', 8),
  box(0, 166, 470, 98, 18, '#1d2f5c'),
  box(0, 160, 470, 96, 18, '#31509c'),
);
/**
 * The hole ends at 41 and the front of the tag at 114. The middle of what is left is about 18
 * below the drawing's middle of 60, which is where 一折字 is put.
 */
const priceTag = draw(
  170,
  120,
  line('M85 26V0', '#8a5440', 5),
  box(0, 26, 170, 94, 18, '#c5283d'),
  box(0, 22, 170, 92, 18, '#f8394b'),
  disc(85, 34, 7, '#ffffff'),
);

/**
 * The digit before an answer is its question's number, and regrets uses the same digits for what
 * 总裁 says about a wrong pick. One answer to each question leads to results.right, and here it is
 * the one written first. The order of questions matters too, since the legs must come before the
 * parts placed at standing height.
 */
const questions: readonly Question[] = [
  {
    asks: '先安腿！要又白又长的，用啥？',
    pictures: { '1莲藕': gourd.lotusRoot, '1萝卜': gourd.radish, '1油条': gourd.doughStick },
  },
  {
    asks: '书上说，美人的手又细又嫩，像啥？',
    pictures: { '2大葱': gourd.leek, '2猪蹄': gourd.trotter, '2蟹钳': gourd.crabClaw },
  },
  {
    asks: '书上说，美人都有一张什么小嘴？',
    pictures: { '3樱桃': icon('cherries'), '3香肠': gourd.sausage, '3喇叭': icon('megaphone') },
  },
  {
    asks: '水汪汪的大眼睛，像啥？',
    pictures: { '4葡萄': icon('grapes'), '4绿豆': gourd.mungBeans, '4铜铃': icon('bell') },
  },
  {
    asks: '最要紧的是腰！美人是什么腰？',
    pictures: { '5水蛇': icon('snake'), '5水桶': icon('bucket'), '5游泳圈': icon('ring-buoy') },
  },
  {
    asks: '回去见负心汉，穿哪件最有气势？',
    pictures: {
      '6黑色礼服': gourd.dressCard(gourd.blackGown),
      '6彩虹衣服': gourd.dressCard(gourd.rainbowGown),
      '6围裙': gourd.dressCard(gourd.apron),
    },
  },
];
/**
 * The level spreads this whole, then gives data and sounds again. A later key replaces an earlier
 * one, so asking.data and asking.sounds are spread once more inside those two; without that the
 * quiz would lose its own.
 */
const asking = quiz('grandpa', questions);
/** Whether each part is that of a beauty. */
const results = tally(['腿', '手', '嘴', '眼', '腰', '衣'], { y: 390, colour: '#c98a3a' });

/** He would have married a beauty. */
const regret = regrets({
  speaker: '总裁',
  voice: 'man',
  mood: 'surprised',
  lines: [
    ['1', '美人哪有这种腿？！'],
    ['2', '美人哪有这种手？！'],
    ['3', '美人哪有这种嘴？！'],
    ['4', '美人哪有这种眼睛？！'],
    ['5', '美人哪有这种腰？！'],
    ['6', '谁穿这个来报仇？！'],
  ],
});

/**
 * The wait of 1.6 in 回国 leaves the last answer standing before the scene is cleared. wogua is then
 * put at x -520, beyond the left edge, and at y -110, the height she reached when she got her
 * legs, and walks in to -215. won and lost both start from there and need 总裁 shown by 回国. 一折
 * shares his x of 75, so the tag pops up on him. In lost, regret.told comes before the new jokes.
 * The losing road has one right answer, 1莲藕, and five wrong ones.
 */
export default level15(169, {
  name: '窝瓜复仇记',
  title: '帮窝瓜拼出绝世美人',
  hint: '美人都写在成语里：\n樱桃小嘴、水蛇腰…\n老神仙大字不识，就等你来挑！',
  answer: ['腿白、手嫩、嘴小、腰细：', '书里的美人都这样长。'],
  room: room('heaven'),
  music: 'festive',
  ...asking,
  data: { ...asking.data, talkInfos: regret.talks },
  sounds: { ...asking.sounds, ...regret.sounds, ...lines('grandpa', 'happy', '第一章，回国！') },
  script: component(Level_15_169, quizFields('选项区')),
  things: {
    炼丹炉: prop(gourd.furnace, { x: 250, y: -205, width: 210 }),
    机场: prop(room('lobby'), { hidden: true }),
    到达: prop(arrivals, { inside: '机场', y: 500 }, node('到达字', { y: -76 }, label('国际到达', { size: 54 }))),
    飞机: prop(icon('airplane'), { x: -520, y: 330, width: 170, angle: -45, hidden: true }),
    ...results.things,
    神仙: person('hermit', { x: -245, y: -130 }),
    总裁: person(
      { look: 'boss', build: 'normal', head: 'broad', hair: 'slick', beard: null },
      { x: 75, y: -110, hidden: true },
    ),
    一折: prop(priceTag, { x: 75, y: -165, hidden: true }, node('一折字', { y: -18 }, label('一折', { size: 50 }))),
    大妈: person('auntie', { x: 520, y: -150, hidden: true }),
    厨师: person('chef', { x: 520, y: -130, hidden: true }),
    wogua: person(
      {
        look: 'woman',
        skin: gourd.SKIN,
        build: 'plump',
        hair: 'bald',
        wear: 'swimmer',
        bones: {
          彩虹鞋: { on: 'hips' },
          礼服鞋: { on: 'hips' },
          彩虹胳膊胖补丁: { on: 'armLeft' },
          彩虹腰胖补丁: { on: 'torso' },
        },
        slots: {
          左腿: { on: 'thighLeft', pictures: legs, shown: false, under: 'head' },
          右腿: { on: 'thighRight', pictures: legs, shown: false, under: 'head' },
          彩虹鞋: { on: '彩虹鞋', picture: gourd.rainbowShoes, under: 'head' },
          礼服鞋: { on: '礼服鞋', picture: gourd.blackShoes, under: 'head' },
          腰: { on: 'torso', pictures: waists, under: 'head' },
          衣服: {
            on: 'torso',
            pictures: { 礼服: gourd.blackGown, 彩虹: gourd.rainbowGown, 围裙: gourd.apron },
            shown: false,
            under: 'head',
          },
          彩虹腰胖补丁: {
            on: '彩虹腰胖补丁',
            pictures: { 彩虹腰胖补丁: gourd.rainbowWaist, 礼服腰胖补丁: gourd.blackWaist },
            y: 24,
            under: 'head',
          },
          左手: { on: 'armLeft', pictures: arms, shown: false, under: 'head' },
          右手: { on: 'armRight', pictures: arms, shown: false, under: 'head' },
          彩虹胳膊胖补丁: {
            on: '彩虹胳膊胖补丁',
            pictures: { 彩虹胳膊胖补丁: gourd.rainbowSleeve, 礼服胳膊胖补丁: gourd.blackSleeve },
            y: -24,
            under: 'head',
          },
          瓜棱: { on: 'head', picture: gourd.ribs, under: 'face' },
          瓜蒂: { on: 'head', picture: gourd.stalk },
          嘴: { on: 'head', pictures: mouths, shown: false },
          眼: { on: 'head', pictures: eyes, shown: false },
        },
      },
      { x: 15, y: -210, size: 1.15 },
    ),
    ...regret.things,
    仙气: prop(puff, { width: 270, hidden: true }),
    选项区: quizPanel({ y: -475 }),
    ...quizBoard('选项区', questions),
  },
  start: [
    bare,
    play('wogua', '哭'),
    say('wogua', '他把我扔进打折区！', 'sad'),
    say('神仙', '莫哭！拼个美人，错不得！', 'happy'),
    play('wogua', '待机'),
    finish('startGame'),
  ],
  touches: {
    炼丹炉: freely(onTap(sound('bubbles'), shake('炼丹炉', 0.4, 4))),
    wogua: freely(onTap(say('wogua', '轻点，瓜皮很薄的…', 'sad'))),
    神仙: freely(onTap(say('神仙', '老夫拼过哪吒，有经验！', 'sly'))),
  },
  lists: quizLists(questions, {
    '1莲藕': [legsOf('莲藕'), say('wogua', '有窟窿，真凉快！', 'happy'), results.right('腿'), next],
    '1萝卜': [legsOf('萝卜'), say('wogua', '萝卜腿？我谢谢您！', 'angry'), results.wrong('腿'), next],
    '1油条': [legsOf('油条'), say('wogua', '怎么一走路就掉渣？', 'surprised'), results.wrong('腿'), next],
    '2大葱': [armsOf('大葱'), say('wogua', '玉手…有点辣眼睛。', 'happy'), results.right('手'), next],
    '2猪蹄': [armsOf('猪蹄'), say('wogua', '好香…我能啃自己吗？'), results.wrong('手'), next],
    '2蟹钳': [armsOf('蟹钳'), sound('cut'), say('wogua', '谁想跟我握个手？', 'sly'), results.wrong('手'), next],
    '3樱桃': [mouthOf('樱桃'), say('wogua', '真小！咋吃包子？', 'happy'), results.right('嘴'), next],
    '3香肠': [mouthOf('香肠'), say('wogua', '谁亲我，谁管饱！'), results.wrong('嘴'), next],
    '3喇叭': [mouthOf('喇叭'), say('wogua', '回收旧冰箱，旧彩电——', 'surprised'), results.wrong('嘴'), next],
    '4葡萄': [eyesOf('葡萄'), say('wogua', '一哭全是葡萄汁！', 'happy'), results.right('眼'), next],
    '4绿豆': [eyesOf('绿豆'), say('wogua', '天怎么黑了？'), results.wrong('眼'), next],
    '4铜铃': [eyesOf('铜铃'), sound('bell'), say('wogua', '我一眨眼，全班下课。'), results.wrong('眼'), next],
    '5水蛇': [waistOf('水蛇'), say('wogua', '真细…它动了？！', 'surprised'), results.right('腰'), next],
    '5水桶': [waistOf('水桶'), sound('splash'), say('wogua', '水桶腰，还能拖地呢！'), results.wrong('腰'), next],
    '5游泳圈': [waistOf('游泳圈'), say('wogua', '这个我以前就有啊！', 'sad'), results.wrong('腰'), next],
    '6黑色礼服': [gets('礼服', -170, '衣服'), say('wogua', '黑色，复仇的颜色！', 'sly'), results.right('衣'), run('回国')],
    '6彩虹衣服': [gets('彩虹', -170, '衣服'), say('wogua', '复仇也要开开心心！', 'happy'), results.wrong('衣'), run('回国')],
    '6围裙': [gets('围裙', -170, '衣服'), say('wogua', '复仇之前，先炒俩菜？'), results.wrong('衣'), run('回国')],
    回国: [
      finish('updateGame'),
      wait(1.6),
      hide('神仙', '炼丹炉', '成绩'),
      show('机场', '总裁', '飞机'),
      put('wogua', { x: -520, y: -110 }),
      sound('wind'),
      moveTo('飞机', { x: 520, y: 250 }, 1.2),
      sound('steps'),
      moveTo('wogua', { x: -215, y: -110 }, 0.9),
      finish('IsWin'),
    ],
  }),
  won: [
    play('总裁', '惊讶'),
    say('总裁', '女人，你引起了我的…', 'surprised'),
    play('总裁', '喜欢'),
    say('总裁', '…食欲！', 'happy'),
    sound('slap'),
    meanwhile(jumpBy('wogua', { x: 90, y: 0, height: 50 }, 0.3)),
    play('总裁', '头晕', 0.5),
    say('wogua', '这回，换你去打折区！', 'angry'),
    sound('thud'),
    popUp('一折'),
    show('大妈'),
    sound('steps'),
    play('大妈', '跑'),
    moveTo('大妈', { x: 265, y: -150 }, 0.5),
    play('大妈', '开心'),
    say('大妈', '总裁一折？给我来俩！', 'happy'),
    wait(0.4),
  ],
  lost: [
    regret.told,
    say('总裁', '谁把菜市场搬来了？！', 'surprised'),
    show('厨师'),
    sound('steps'),
    play('厨师', '跑'),
    moveTo('厨师', { x: -70, y: -150 }, 0.6),
    play('厨师', '开心'),
    say('厨师', '我点的大杂烩！下锅！', 'happy'),
    sound('whoosh'),
    meanwhile(turnTo('wogua', 82, 0.4)),
    moveTo('wogua', { x: -70, y: 150 }, 0.4),
    play('厨师', '跑'),
    meanwhile(moveBy('厨师', { x: -560 }, 1.2)),
    moveBy('wogua', { x: -560 }, 1.2),
    wait(0.3),
  ],
  roads: {
    win: ['1莲藕', '2大葱', '3樱桃', '4葡萄', '5水蛇', '6黑色礼服'].map((name) => tap(name)),
    lose: ['1莲藕', '2猪蹄', '3香肠', '4铜铃', '5水桶', '6彩虹衣服'].map((name) => tap(name)),
  },
});
