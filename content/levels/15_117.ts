/*
 * Runs seven either-or choices of clothing, then shows the dressed woman arriving in the snow. A
 * state is the number of the round followed by 1 for left or 2 for right, so 42 is the fur coat
 * picked on the right in round four. The garments drawn at the top serve the cards, the woman in
 * the bedroom, the standing figure and partly the photo, so what is offered looks like what is
 * worn. The states decide between win and loss, and a loss also picks its words from them.
 */
import { Skeleton } from '#engine';
import { Level_15_117 } from '../../src/script/game/Game_15/Level_15_117';
import { coatOf, legsOf, pairOf, shoesOf, skirtOf, tights, topOf, underwear, undressed, worn } from '../art/cast/dressing';
import { NECK } from '../art/figure/body';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { hairdo, headOf, locks, nothing, onFace, onHead, whole, wig } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  dressUp, goOn, headOnly, hide, level15, onTap, person, play, prop, regrets, say, show, sound, tap, tapped, wait,
} from '../kit/level';

/**
 * Shared by the coat on offer and the coats of the mother and her sisters; the joke of the winning
 * scene needs them to match.
 */
const MINK = '#8f6248';
const redTop = topOf({ wear: 'cardigan', colour: '#d63a45' });
const fur = coatOf({ wear: 'fur', colour: MINK });
const redSkirt = skirtOf({ wear: 'dress', colour: '#d63a45' });
const shortSkirt = skirtOf({ wear: 'sundress', colour: '#6fb0f5' });
/**
 * Same cut as the sheer pair, so the two differ in colour alone. The cards repeat both colours as
 * first argument of tights, so change them together.
 */
const warm = legsOf({ wear: 'suit', colour: '#ffcfb5' });
const sheer = legsOf({ wear: 'suit', colour: '#4b4568' });
/**
 * Goes to shoesOf for the feet and to pairOf for the card, which keeps the two pictures the same
 * boots.
 */
const booted = { shoes: 'boots', wear: 'fur' } as const;
const boots = shoesOf(booted);

const light = onFace([-51, 51].map((x) => oval(x, 25, 14, 8, '#ff9fae99')));
const strong = onFace([-31, 31].map((x) => line(`M${x - 19} -17Q${x} -38 ${x + 19} -17`, '#8b62bf', 14)), [-51, 51].map((x) => oval(x, 26, 19, 12, '#ff5a7acc')));
const bow = onHead(path('M0 -188L-66 -224V-152zM0 -188L66 -224V-152z', '#f28ab2'), disc(0, -188, 17, '#e0408a'));
/**
 * The chain sags to y 43 (a quarter of 12, half of 74, a quarter of 12), so the pendant of radius
 * 16 centred at 48 covers its lowest point.
 */
const gold = onHead([-80, 80].map((x) => `<circle cx="${x}" cy="-18" r="22" fill="none" stroke="#ffc83d" stroke-width="10"/>`), line('M-44 12Q0 74 44 12', '#ffc83d', 13), disc(0, 48, 16, '#ffc83d'));

/**
 * The bob is the hair she starts with, and hair is the last round, so the make-up cards of round
 * six show her as she still looks.
 */
const face = headOf({ look: 'woman', hair: 'bob', hairColour: 'ink' });
/**
 * Both pictures go in at 0, 0, so the make-up must be drawn in the face's own coordinates; it
 * comes second to lie on top.
 */
const madeUp = (picture: Picture) => draw(face.width, face.height, place(face, 0, 0), place(picture, 0, 0));

/** Over the cards, from head to foot. */
const HERE = { x: -10, y: -125 };

/**
 * The first group is the left side, the second the right, and the position in a list is the round:
 * the bow faces the gold, the heels face the boots. Reordering one list breaks the pairs and the
 * meaning of the states.
 */
const turns = dressUp(
  {
    bone: '拿着红套装上衣',
    offers: {
      完整蝴蝶结: bow,
      拿着高跟鞋: icon('high-heeled-shoe'),
      拿着短裙: shortSkirt,
      拿着红套装上衣: redTop,
      拿着光腿神器: tights('#ffcfb5', '#e9a880', true),
      淡: madeUp(light),
      大波浪: wig('perm', 'ink'),
    },
  },
  {
    bone: '拿着平缓鞋',
    offers: {
      手上大耳环项链: gold,
      拿着平缓鞋: pairOf(booted),
      拿着红套装裙子: redSkirt,
      拿着貂皮大衣: fur,
      拿着黑丝: tights('#4b4568', '#2f2a48'),
      浓: madeUp(strong),
      长直发: wig('long', 'ink'),
    },
  },
  HERE,
);

const aunt = { look: 'auntie', hair: 'perm', hairColour: 'ink', wear: 'fur', colour: MINK, shoes: 'boots' } as const;
/** As on the photo, and her sisters wear the same. */
const made = { 浓妆: { on: 'head', picture: strong }, 金首饰: { on: 'head', picture: gold } } as const;

/** The mother wears all that the player has to find. */
const mother = draw(
  400,
  900,
  place(whole({ ...aunt, ...undressed, hair: 'perm', mood: 'happy' }), 0, 0),
  [warm, boots, redSkirt, fur].map((each) => place(each, 0, 240)),
  [strong, gold].map((each) => place(each, 40, 230 - NECK)),
);
/**
 * The mother is wider than the frame: 253 placed at -31 ends at 222, so she overhangs the 190 by
 * about as much on either side and stays centred.
 */
const photo = draw(190, 330, box(0, 0, 190, 330, 12, '#a8703c'), box(12, 12, 166, 306, 6, '#cfe9fb'), place(mother, -31, -56, { width: 253 }));

/** The second choice is for her feet, which the script leaves as they are until she stands in the snow. */
const putsOn = <const N extends string>(shoes: N) => [
  ...(['21', '22'] as const).map((state) => tapped({ if: [state] }, wait(0.8))),
  ...(['11', '12'] as const).map((state) => tapped({ if: [state] }, wait(0.3), show(shoes), wait(0.5))),
  tapped({}, wait(0.8)),
];
/**
 * Both pairs hang on her at one height and start hidden; the second pick shows one of them. That
 * pick waits 0.3 and 0.5 around the showing, which adds up to the 0.8 of the other picks and keeps
 * the pace even. States 21 and 22 are tested first because 11 or 12 is still held in later rounds.
 */
const FEET = { inside: '她', y: -97 } as const;

/** Whatever is wrong, the coldest first. */
const regret = regrets({
  speaker: '婆婆',
  voice: 'woman',
  mood: 'surprised',
  lines: [
    { haveSates: ['21'], info: '高跟鞋？东北得穿厚靴子！' },
    { haveSates: ['41'], info: '貂呢？没貂咋过冬！' },
    { haveSates: ['52'], info: '黑丝？腿上得穿加绒的！' },
    { haveSates: ['31'], info: '花裙子？照片上是红的！' },
    { haveSates: ['11'], info: '蝴蝶结？得戴大金链子！' },
    { haveSates: ['61'], info: '脸这么素？妆越浓越亲！' },
    { haveSates: ['72'], info: '头发太直了，得烫大卷！' },
  ],
});

/**
 * The win list holds one state per round, and its second digits, 2 2 2 2 1 2 1, are the sides on
 * the winning road. optionNum has to equal the number of offers per side. Both endings show 东北
 * before the mother speaks, because she and her sisters are inside it and it starts hidden.
 */
export default level15(117, {
  name: '零下三十度见婆婆',
  title: '去东北见婆婆，选对一身',
  hint: '又要贵气又要保暖：大金链、厚底鞋、貂皮大衣、光腿神器，再来个大波浪，妆别淡了。',
  answer: ['厚底、貂皮、大金链：', '婆婆一看，是自家人！'],
  room: room('bedroom', { seed: 2, wall: '#fbd9e2' }),
  music: 'playful',
  script: component(Level_15_117, { ...turns.fields, sitSpine: ref('她', Skeleton), standSpine: ref('打扮好的她', Skeleton), optionNum: 7 }),
  sounds: { ...turns.sounds, ...regret.sounds },
  data: { talkInfos: regret.talks },
  touches: {
    她: onTap(say('她', '我穿哪个好呢？')),
    照片: onTap(say('男友', '从头到脚，照着我妈来！', 'happy')),
    男友: onTap(say('男友', '照我妈那样穿，准没错！', 'happy')),
  },
  items: { left: putsOn('高跟鞋'), right: putsOn('靴子') },
  things: {
    照片: prop(photo, { x: -252, y: 120, width: 232 }),
    她: person(
      {
        ...undressed,
        bones: { 穿着光腿神器: { on: 'hips' }, 红套装上衣: { on: 'hips' }, 红套装裙子: { on: 'hips' }, 蝴蝶结: { on: 'head' }, 耳环项链: { on: 'head' } },
        slots: {
          内衣: underwear,
          穿着光腿神器: worn('穿着光腿神器', { 穿着光腿神器: warm, 穿着黑丝: sheer }),
          红套装裙子: worn('红套装裙子', { 红套装裙子: redSkirt, 短裙: shortSkirt }),
          红套装上衣: worn('红套装上衣', { 红套装上衣: redTop, 貂皮大衣: fur }),
          开始五官: { on: 'head', pictures: { 开始五官: nothing, 淡妆五官: light, 浓妆五官: strong } },
          开始发型: { on: 'head', pictures: { 开始发型: hairdo('bob', 'ink'), 大波浪: hairdo('perm', 'ink'), 长直发: locks('long', 'ink') } },
          蝴蝶结: { on: '蝴蝶结', picture: bow },
          耳环项链: { on: '耳环项链', picture: gold },
        },
      },
      { ...HERE, size: 1.1 },
    ),
    高跟鞋: prop(shoesOf({ shoes: 'heels' }), { ...FEET, hidden: true }),
    靴子: prop(boots, { ...FEET, hidden: true }),
    男友: person({ look: 'man', wear: 'greatcoat', hat: 'ushanka' }, { x: 268, y: -150 }),
    ...turns.things,
    ...regret.things,
    东北: prop(room('snow'), { hidden: true }),
    婆婆: person({ ...aunt, slots: made }, { inside: '东北', x: 60, y: -200 }),
    大姑: person({ ...aunt, nth: 1, slots: made }, { inside: '东北', x: 190, y: -170, size: 0.95 }),
    二姨: person({ ...aunt, nth: 2, slots: made }, { inside: '东北', x: 310, y: -200 }),
    打扮好的她: person(
      {
        ...undressed,
        bones: { 蝴蝶结: { on: 'head' }, 耳环项链: { on: 'head' } },
        slots: {
          内衣: underwear,
          穿着黑丝: worn('hips', { 穿着黑丝: sheer, 穿着光腿神器: warm }),
          高跟鞋: worn('hips', { 高跟鞋: shoesOf({ shoes: 'heels' }), 平缓鞋: boots }),
          红套装裙子: worn('hips', { 红套装裙子: redSkirt, 短裙: shortSkirt }),
          红套装上衣: worn('hips', { 红套装上衣: redTop, 貂皮大衣: fur }),
          浓妆五官: { on: 'head', pictures: { 浓妆五官: strong, 淡妆五官: light } },
          大波浪: { on: 'head', pictures: { 大波浪: hairdo('perm', 'ink'), 长直发: locks('long', 'ink') } },
          蝴蝶结: { on: '蝴蝶结', picture: bow },
          耳环项链: { on: '耳环项链', picture: gold },
        },
      },
      { x: -220, y: -200, size: 1.05, hidden: true },
    ),
  },
  start: [headOnly('她'), headOnly('打扮好的她'), say('男友', '照我妈的照片穿！', 'happy'), goOn(), say('男友', '她在东北等咱呢！', 'happy')],
  states: { win: ['12', '22', '32', '42', '51', '62', '71'], other: ['11', '21', '31', '41', '52', '61', '72'] },
  won: [
    hide('她', 'bg1', '选项'),
    show('东北', '打扮好的她'),
    sound('wind'),
    say('打扮好的她', '妈，我来了！', 'happy'),
    play('婆婆', '惊讶'),
    play('大姑', '惊讶'),
    play('二姨', '惊讶'),
    play('打扮好的她', '惊讶'),
    sound('boing'),
    wait(1),
    say('婆婆', '哎呀妈呀，撞衫了！', 'surprised'),
    play('大姑', '大笑'),
    play('二姨', '大笑'),
    wait(1.2),
  ],
  lost: [
    hide('她', 'bg1', '选项'),
    show('东北', '打扮好的她'),
    sound('wind'),
    play('打扮好的她', '发抖'),
    say('打扮好的她', '妈…我来了…', 'scared'),
    regret.told,
    say('婆婆', '我那照片，白寄了！', 'sad'),
    wait(0.5),
  ],
  roads: {
    win: (['right', 'right', 'right', 'right', 'left', 'right', 'left'] as const).map((side) => tap(side)),
    lose: Array.from({ length: 7 }, () => tap('left')),
  },
});
