/*
 * Judges five visitors with a green and a red board and marks each verdict. The figures share the
 * area ren and start transparent except 小美. A tap on a board runs the list from `judged`, which
 * works out the round from the states already set and gives the matching mark from `verdicts`. A
 * state is the round from 0 to 4 plus 1 for let in or 2 for sent away, and `children`, `win` and
 * `regret` all have to agree on it. Three visitors hide behind something that a touch takes off.
 */
import { Level_15_131 } from '../../src/script/game/Game_15/Level_15_131';
import type { FigureRecord } from '../art/figure';
import { counter } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { bunting, pillar, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, inside, move, oval, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { button, component, label, node, ref } from '../kit';
import {
  area, bone, hide, jumpTo, level15, lines, meanwhile, moveBy, onTouch, paddles, pass, person, play, prop, put, regrets, say,
  shake, show, sound, swipe, tally, tap, tapped, wait,
} from '../kit/level';

/**
 * Maps the extra animation names of a visitor to moods of the drawn figure. `visitor` repeats the
 * three keys in `also`, so a new one has to be added there too.
 */
const moods = { shengqi: 'angry', keai: 'love', shiluo: 'sad' } as const;
/**
 * The visitor's own `animations` are spread last and win over `moods`: for the girl, shengqi is
 * cry and not angry. Opacity is 0 unless given, so the level opens with just 小美 in view, at 255.
 * The `const` type parameter keeps bone names such as 泡泡 literal, so the slots can be checked
 * against them.
 */
const visitor = <const B extends string = never>(who: FigureRecord<B>, size: number, y: number, opacity = 0) =>
  person<B>(
    { ...who, animations: { ...moods, ...who.animations } },
    { inside: 'ren', y, size, opacity, plays: '挥手', also: ['shengqi', 'keai', 'shiluo'] },
  );

// Who they are

const girl: FigureRecord = { look: 'girl', animations: { shengqi: 'cry' } };
/**
 * Used twice: as the visitor, and on the card with `hat: null`, so a change of clothes here
 * reaches the photo as well, apart from the bow.
 */
const oldBaby: FigureRecord = {
  look: 'grandpa',
  wear: 'romper',
  colour: '#ffd54a',
  hat: 'bow',
  holds: { right: 'lollipop', left: 'teddy-bear' },
};
/**
 * Card and visitor are separate records here, with ginger hair in both; change the colour in one
 * and the photo no longer matches the man. His bubbles are added where the visitor is made.
 */
const worker: FigureRecord = {
  look: 'thug',
  hairColour: 'ginger',
  wear: 'star',
  colour: '#7fd0f5',
  mood: 'sly',
  holds: { right: 'lollipop', left: 'briefcase' },
};
/**
 * The plain boy is the photo on the card and also the figure under the rabbit head, so the face
 * that comes out is the one on the card.
 */
const boy: FigureRecord = { look: 'boy' };

/**
 * The head is 262 wide and starts at -14, wider than the phone itself, so `inside` cuts it to the
 * screen, which leaves an edge of 11 all round. The sparkles are given by their centres, hence the
 * 18 off for a width of 36. The face shares its look, mood and skin with the card 美颜证, so phone
 * and card tell the same story until the phone is taken away.
 */
const phoneFace = draw(
  230,
  330,
  box(0, 0, 230, 330, 30, '#3a3350'),
  inside(
    box(11, 11, 208, 308, 20, '#ffd6e6'),
    box(11, 11, 208, 308, 20, '#ffd6e6'),
    place(headOf({ look: 'girl', mood: 'happy', skin: 'pale', marks: ['rosy', 'lashes'] }), -14, 6, { width: 262 }),
  ),
  [
    [40, 50],
    [196, 70],
    [186, 262],
    [36, 250],
  ].map(([x, y]) => place(icon('sparkles'), x! - 18, y! - 18, { width: 36 })),
  disc(115, 300, 9, '#ffffff'),
);

/** With both ears whole, and room for the hair below it. */
const rabbitHead = draw(
  320,
  520,
  move(
    160,
    260,
    oval(0, -88, 88, 84, '#f6eef8'),
    [-1, 1].map((side) => [
      path(
        `M${side * 16} -140C${side * 6} -200 ${side * 24} -238 ${side * 42} -236C${side * 64} -232 ${side * 66} -190 ${side * 54} -134z`,
        '#f6eef8',
      ),
      path(
        `M${side * 28} -146C${side * 22} -190 ${side * 32} -216 ${side * 42} -216C${side * 53} -212 ${side * 53} -180 ${side * 46} -142z`,
        '#ff9fb5',
      ),
    ]),
  ),
  place(headOf({ look: 'boy', head: 'rabbit' }), 0, 40, { width: 320 }),
);

/** So many that nobody is seen behind them. */
const soapBubbles = draw(
  330,
  270,
  [
    [95, 160, 78],
    [180, 110, 92],
    [240, 170, 76],
    [150, 196, 70],
    [110, 95, 62],
    [232, 92, 52],
    [40, 80, 30],
    [300, 60, 24],
  ].map(([x, y, size], i) => [
    disc(x!, y!, size!, ['#8fd3f5', '#f7b3dc', '#b9a5f2'][i % 3]!),
    disc(x!, y!, size! - 6, ['#c9ecfb', '#fbd6ec', '#dcd2fa'][i % 3]!),
    oval(x! - size! * 0.4, y! - size! * 0.45, size! * 0.22, size! * 0.14, '#ffffff'),
  ]),
);

/** A tap puts it away. */
const card = (who: FigureRecord, name: string, age: string, colour: string) =>
  pass(
    who,
    { title: '入园证', colour, rows: [`姓名  ${name}`, `年龄  ${age}`], note: '看完点一下收起' },
    {},
    button('clcikShenfenzheng', { pressScale: 0.96 }),
  );

/**
 * One remark for each wrong verdict, keyed by the state it leaves; the keys are the same five as
 * in `other`. Its talks, sounds and things go into the level separately, and `regret.told` takes
 * its place in `lost`.
 */
const regret = regrets({
  speaker: '园长',
  voice: 'man',
  mood: 'angry',
  lines: [
    { haveSates: ['0_2'], info: '小美真六岁，你不让进？' },
    { haveSates: ['1_1'], info: '六十八岁，你也放进来？' },
    { haveSates: ['2_1'], info: '拎公文包的，你也放？' },
    { haveSates: ['3_2'], info: '兔子头里是小朋友！' },
    { haveSates: ['4_1'], info: '手机后面，是位奶奶！' },
  ],
});

/**
 * By round, true for a visitor who should get in. True at 0 goes with 0_1 in `win`, false at 1
 * with 1_2.
 */
const children = [true, false, false, true, false];
/**
 * One mark per round; the names must be those used for `marks`.
 */
const verdicts = tally(['一', '二', '三', '四', '五'], { y: 288, colour: '#7a3d63' });
/**
 * Wrong first and right second, so that a comparison can choose the index 0 or 1.
 */
const marks = (['一', '二', '三', '四', '五'] as const).map((round) => [verdicts.wrong(round), verdicts.right(round)] as const);
/** Whose turn it is shows by who was there before: the last of them counts. */
const judged = (isLetIn: boolean) =>
  [4, 3, 2, 1, 0].flatMap((i) => {
    // For the second visitor `children[1]` is false: green compares false with true and takes 0,
    // wrong, while red takes 1, right. With 0_1 and 1_2 set, the rules for `i` 4 and 3 find no 3_
    // or 2_ state, so the third visitor's mark is used; counting upwards, the rules for earlier
    // rounds would fit first.
    const mark = marks[i]![children[i] === isLetIn ? 1 : 0];
    return i === 0 ? [tapped({}, mark)] : ([1, 2] as const).map((verdict) => tapped({ if: [`${(i - 1) as 0 | 1 | 2 | 3}_${verdict}`] }, mark));
  });

/**
 * The bubbles are there twice: on the man's bone and as 左滑烟. The touch hides the first and slides
 * the second out to the left, so they seem to be swept away. Two visitors say 谢谢叔叔！ in voices
 * other than the girl's, and since `sounds` is keyed by line, their keys carry an extra character
 * while `text` stays plain. In `roads`, a card is tapped away before its board, and the losing
 * road shows green to everyone, which is wrong for rounds 1, 2 and 4.
 */
export default level15(131, {
  name: '谁是小朋友',
  title: '把好大门，只放小朋友进去',
  hint: '看证件，更要看人！泡泡和兔子头，碰一下就拿开。点一下证件收起来，就能举牌，也能碰手机。',
  answer: ['证件会骗人，脸不会。', '六岁的园长，也是小朋友！'],
  room: room('playground'),
  music: 'playful',
  data: { downTimeNum: 180, talkInfos: regret.talks },
  script: component(Level_15_131, { ren: ref('ren'), shenfenzheng: ref('shenfenzheng') }),
  sounds: {
    ...regret.sounds,
    ...lines('girl', 'happy', '叔叔好，我今年六岁！', '谢谢叔叔！'),
    ...lines('girl', 'sad', '呜…我真的六岁！'),
    ...lines('grandpa', 'happy', '人家今年…三岁半嘛~', '嘿嘿，滑梯我来啦！'),
    ...lines('grandpa', 'angry', '我这叫童心未泯！'),
    ...lines('man', 'sly', '呼——我七岁，刚换牙。', '谢了啊，哥们儿！'),
    ...lines('man', 'sad', '唉，半天假白请了！'),
    ...lines('boy', 'happy', '呜呜呜！（里面好闷）'),
    ...lines('boy', 'sad', '可我妈妈在里面…'),
    ...lines('granny', 'happy', '宝宝四岁，皮肤超好！'),
    ...lines('granny', 'angry', '美颜充了会员的！'),
    '谢谢叔叔！闷': { kind: 'speech', text: '谢谢叔叔！', voice: 'boy', mood: 'happy' },
    '谢谢叔叔！老': { kind: 'speech', text: '谢谢叔叔！', voice: 'granny', mood: 'sly' },
  },
  things: {
    左柱: prop(pillar({ height: 900, colour: '#ff8fae' }), { x: -325, y: -60 }),
    右柱: prop(pillar({ height: 900, colour: '#ff8fae' }), { x: 325, y: -60 }),
    彩旗: prop(bunting(), { y: 272 }),
    招牌: prop(
      signboard({ width: 600, height: 130 }),
      { y: 382 },
      node('字', {}, label('今天只许小朋友进！', { size: 50, color: 0xfff1b8 })),
    ),
    ren: area({ y: -125, width: 300, height: 500 }),
    小美: visitor(girl, 1.4, -40, 255),
    老宝宝: visitor(oldBaby, 1.2, 0),
    上班族: visitor(
      { ...worker, bones: { 泡泡: { on: 'face' } }, slots: { 泡泡: { on: '泡泡', picture: soapBubbles, width: 275 } } },
      1.2,
      0,
    ),
    兔宝宝: visitor(
      {
        ...boy,
        wear: 'pyjamas',
        colour: '#f6eef8',
        second: '#ff9fbd',
        bones: { 兔头: { on: 'head' } },
        slots: { 兔头: { on: '兔头', picture: rabbitHead, width: 390, y: -10 } },
      },
      1.4,
      -40,
    ),
    美颜: visitor(
      {
        look: 'granny',
        wear: 'sundress',
        bones: { 手机: { on: 'face' } },
        slots: { 手机: { on: '手机', picture: phoneFace, width: 170, y: -12 } },
      },
      1.2,
      0,
    ),
    看客人: area({ y: -105, width: 330, height: 520 }, button('clcikRen')),
    左滑烟: prop(soapBubbles, { y: 30, hidden: true }),
    上滑兔耳: area({ y: 20, width: 290, height: 400, hidden: true }),
    双击手机: area({ y: -45, width: 240, height: 330, hidden: true }),
    园长: person({ look: 'boss', age: 'child' }, { x: 0, y: -700, size: 1.4, hidden: true }),
    柜台: prop(counter({ width: 790, height: 300 }), { y: -490 }),
    shenfenzheng: area({ y: -445, width: 460, height: 290 }),
    小美证: card(girl, '小美', '6岁', '#ff8fae'),
    老宝宝证: card({ ...oldBaby, hat: null }, '王大爷', '68岁', '#5aa9e6'),
    上班族证: card({ look: 'boy', hair: 'mohawk', hairColour: 'ginger', mood: 'happy' }, '小刚', '7岁', '#43b96b'),
    兔宝宝证: card(boy, '豆豆', '5岁', '#f2a33a'),
    美颜证: card({ look: 'girl', mood: 'happy', skin: 'pale' }, '美美', '4岁', '#b287d8'),
    ...paddles(),
    ...verdicts.things,
    ...regret.things,
  },
  touches: {
    左滑烟: onTouch(
      sound('wind'),
      bone('上班族', '泡泡', false),
      moveBy('左滑烟', { x: -460 }, 0.3),
      hide('左滑烟'),
      say('上班族', '哎，我的泡泡！…和公文包！', 'scared'),
    ),
    上滑兔耳: onTouch(
      hide('上滑兔耳'),
      sound('pop'),
      bone('兔宝宝', '兔头', false),
      say('兔宝宝', '呼…热死我啦！', 'happy'),
    ),
    // It comes back with the paddles, so it must go further than out of sight.
    双击手机: onTouch(
      put('双击手机', { x: 0, y: -2000 }),
      sound('shutter'),
      bone('美颜', '手机', false),
      say('美颜', '哎呀，美颜咋关了？！', 'surprised'),
    ),
  },
  items: { 绿牌: judged(true), 红牌: judged(false) },
  states: { win: ['0_1', '1_2', '2_2', '3_1', '4_2'], other: ['0_2', '1_1', '2_1', '3_2', '4_1'] },
  won: [
    show('园长'),
    sound('boing'),
    jumpTo('园长', { x: 0, y: -170, height: 120 }, 0.5),
    say('园长', '干得漂亮！我是园长，六岁。', 'happy'),
    play('园长', '思考', 0.7),
    say('园长', '轮到你了：几岁？证件！', 'sly'),
    wait(0.4),
  ],
  lost: [
    sound('crash'),
    meanwhile(shake('招牌', 0.6, 4)),
    show('园长'),
    jumpTo('园长', { x: 0, y: -170, height: 120 }, 0.5),
    play('园长', '生气', 0.6),
    regret.told,
    say('园长', '扣你一根棒棒糖！', 'angry'),
    wait(0.2),
  ],
  roads: {
    win: [
      tap('小美证'),
      tap('绿牌'),
      tap('老宝宝证'),
      tap('红牌'),
      swipe('左滑烟', -200, 0),
      tap('上班族证'),
      tap('红牌'),
      tap('上滑兔耳'),
      tap('兔宝宝证'),
      tap('绿牌'),
      tap('美颜证'),
      tap('双击手机'),
      tap('红牌'),
    ],
    lose: ['小美证', '老宝宝证', '上班族证', '兔宝宝证', '美颜证'].flatMap((card) => [tap(card), tap('绿牌')]),
  },
});
