/*
 * Builds level 228, where thirteen look-alikes are put through eight tests and give themselves
 * away. One figure, double, carries the clothes, tattoos, faces and props a test may need, and is
 * copied to thirteen places whose names are passed to the script as nodeArr. A drop, a tap or a
 * dragged spider plays its own small effect and then goes through test, which finishes end_1 to
 * end_8 and lets a companion talk. The eight states '1' to '8' win; knocking on the donkey loses.
 */
import { Graphics, Skeleton, Sprite } from '#engine';
import { Level_15_228 } from '../../src/script/game/Game_15/Level_15_228';
import { icon } from '../art/icons';
import * as monkeys from '../art/cast/monkeys';
import { compose, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { component, node, ref } from '../kit';
import {
  area, bubble, drag, dropped, finish, handOver, hide, level15, lose, meanwhile, moveOver, moveTo, onKnocks, onRelease,
  onTap, person, play, prop, say, scaleTo, shake, show, sound, tap, thing, touchable, wait,
} from '../kit/level';

/**
 * Short form for a slot with a single picture. The const type parameter keeps the bone's name as a
 * literal, so it can still be matched against the bones declared beside it. Entries in more are
 * spread last and would win over the first two. Through over, the clothes form a chain: chest
 * tattoo above the torso, briefs above the tattoo, coat above the briefs, tiger skirt above the
 * coat. Taking a link out of the chain leaves the next one without its reference.
 */
const on = <const B extends string>(bone: B, picture: Picture, more = {}) => ({ on: bone, picture, ...more });

/** One who looks like the Monkey King, with all that may give him away. */
const double = person(
  {
    look: 'monkeyKing',
    wear: 'pelt',
    hat: null,
    animations: { daiji: 'idle', bai: 'cheer', baibudong: 'cry', dao: 'faint' },
    names: { shoulderLeft: '待机胳膊左' },
    bones: {
      身体纹身: { on: 'torso' },
      外套: { on: 'torso' },
      裤子: { on: 'hips' },
      待机胳膊左纹身: { on: 'armLeft' },
      待机胳膊右纹身: { on: 'armRight' },
      待机胳膊左外套: { on: 'armLeft' },
      待机胳膊右外套: { on: 'armRight' },
      胳膊举起来: { on: 'torso', x: -41, y: 92 },
      手套正常: { on: '胳膊举起来', ...monkeys.gloveAt },
      皱纹白: { on: 'face' },
      刘海: { on: 'head' },
      帽子戴起来: { on: 'head' },
    },
    slots: {
      身体白: { on: 'head', pictures: { 身体白: monkeys.head(), 身体紫: monkeys.poisonedHead() }, over: 'head' },
      身体纹身: on('身体纹身', monkeys.chestTattoo(), { over: 'torso' }),
      小鸡内裤: {
        on: 'hips',
        pictures: { 小鸡内裤: monkeys.chickBriefs(), 内裤: monkeys.plainBriefs() },
        over: '身体纹身',
      },
      外套: on('外套', monkeys.coat(), { over: '小鸡内裤' }),
      裤子: on('裤子', monkeys.tigerSkirt(), { over: '外套' }),
      待机胳膊左纹身: on('待机胳膊左纹身', monkeys.armTattoo(), { over: 'armLeft' }),
      待机胳膊左外套: on('待机胳膊左外套', monkeys.sleeve(), { over: '待机胳膊左纹身' }),
      待机胳膊右纹身: on('待机胳膊右纹身', monkeys.armTattoo(), { over: 'armRight' }),
      待机胳膊右外套: on('待机胳膊右外套', monkeys.sleeve(), { over: '待机胳膊右纹身' }),
      胳膊举起来: on('胳膊举起来', monkeys.raisedArm(), { under: 'head' }),
      手套露手指: {
        on: '手套正常',
        pictures: { 手套露手指: monkeys.openGlove(), 手套正常: monkeys.fullGlove() },
        width: 480,
      },
      皱纹白: on('皱纹白', monkeys.oldFace(), { under: 'mouth' }),
      待机表情紫: { on: 'face', pictures: { 待机表情白: monkeys.calmFace(), 大笑表情白: monkeys.laughingFace() } },
      刘海: on('刘海', monkeys.fringe()),
      帽子戴起来: on('帽子戴起来', monkeys.crown()),
    },
  },
  { size: 0.56, plays: 'daiji', also: ['bai', 'baibudong', 'dao', '说话', '说话-surprised'] },
  node('蜘蛛', { x: 26, y: -10, width: 56, height: 56, active: false }, component(Sprite, { frame: icon('spider') })),
  node('lvti', { x: 0, y: 40, width: 90, height: 90, active: false }, component(Sprite, { frame: icon('collision') })),
);

/** Where they stand, from the back to the front. */
const places = {
  N_1: [-300, 318],
  N_2: [-150, 318],
  N_3: [0, 318],
  N_4: [150, 318],
  N_5: [300, 318],
  N_6: [-230, 105],
  N_7: [-77, 105],
  N_8: [77, 105],
  N_9: [230, 105],
  N_10: [-300, -108],
  N_11: [-100, -108],
  N_12: [100, -108],
  N_13: [300, -108],
} as const;
/**
 * The literal names N_1 to N_13. Steps that address a single monkey, such as moveOver to N_7 or
 * the line spoken by N_11, depend on these exact names.
 */
type Double = keyof typeof places;
/**
 * Each copy gets a place object of its own but shares the look and the two child nodes with
 * double. The inner spread is needed because place also holds size and animations: N_6 keeps size
 * 0.56 and gets x -230, y 105, whereas a bare { x, y } would lose the rest. The entries keep the
 * order of places, so the front row comes last and is drawn over the rows behind.
 * Object.fromEntries loses the exact keys, and the cast restores them.
 */
const doubles = Object.fromEntries(
  Object.entries(places).map(([name, [x, y]]) => [name, { ...double, place: { ...double.place, x, y } }]),
) as Record<Double, typeof double>;

/**
 * Later pictures lie over earlier ones, so the tilted donkey comes last, on top of both bursts and
 * the puff. As OverBG it stays hidden until the donkey has been woken, and is shown right after
 * the sleeping Bg_2 is hidden, so the two are not seen together.
 */
const kicking = compose(
  [
    { picture: icon('collision'), x: 0, y: 60, width: 240, height: 240 },
    { picture: icon('collision'), x: 330, y: 20, width: 260, height: 260 },
    { picture: icon('dashing-away'), x: 60, y: 220, width: 170 },
    { picture: icon('donkey'), x: 150, y: 20, width: 300, height: 300, angle: -24 },
  ],
  { width: 600, height: 380 },
);

/**
 * The ending of each key is the number of its test. The voice has to agree with the speaker given
 * to test: 'man' for 八戒 in 1, 3, 4 and 7, 'grandpa' for 沙僧 in 2, 5, 6 and 8. Here the lines are
 * only turned into speech sounds under their keys; test itself plays just the talking animation.
 * Moving a test to the other companion means changing the voice here as well.
 */
const comments = {
  '15_228_1': ['猴哥最不怕痒！走你！', 'man'],
  '15_228_2': ['大师兄有纹身，你俩没有！', 'grandpa'],
  '15_228_3': ['猴哥只穿小鸡内裤！', 'man'],
  '15_228_4': ['哟，刘海是粘在帽子上的？', 'man'],
  '15_228_5': ['大师兄的手套露手指！', 'grandpa'],
  '15_228_6': ['妆花了？老大爷，回家吧！', 'grandpa'],
  '15_228_7': ['猴哥百毒不侵，你都紫了！', 'man'],
  '15_228_8': ['金箍棒都举不动？散了吧！', 'grandpa'],
} as const;

/** All take the test; a moment later one of the companions has something to say. */
const test = <const N extends string>(number: number, speaker: N) => [
  handOver(finish(`end_${number}`)),
  wait(0.5),
  play(speaker, '说话-sly'),
];

/**
 * Shared by the five things that 八戒 refuses with the same words; the peach has a reply of its own.
 * It neither hides the thing nor runs a test, so the thing stays available for the monkeys.
 */
const notMe = dropped('八戒', {}, say('八戒', '别试我！我就是八戒！', 'scared'));

/**
 * The sun and the spider switch off their own touch first, so that neither test can start twice;
 * dropped things are hidden for the same reason. The spider flies to N_7 wherever in the crowd it
 * is let go, which is why the win road may drag it to N_3. Its handle sits inside 蜘蛛处: -575 + 280
 * and 640 - 130 put it at -295, 510, on the web. In the won scene N_11 speaks from x -100, and 悟空
 * comes in from 560 to stop beside him at 130. The lose road knocks twice on Bg_2, the count given
 * to onKnocks.
 */
export default level15(228, {
  name: '真假美猴王',
  title: '十三个孙悟空，找出真的',
  hint: '每样东西都拿去试一试，谁露馅谁走人。太阳能点，蜘蛛能拉。千万别惹那头驴！',
  answer: ['假猴子，总有一样怕的。', '那头驴，可别惹！'],
  room: room('sky', { sun: false }),
  music: 'festive',
  data: { downTimeNum: 180 },
  script: component(Level_15_228, {
    PangZi: ref('八戒', Skeleton),
    ShouZi: ref('沙僧', Skeleton),
    nodeArr: Object.keys(places).map((name) => ref(name)),
  }),
  sounds: Object.fromEntries(
    Object.entries(comments).map(([clip, [text, voice]]) => [clip, { kind: 'speech' as const, text, voice }]),
  ),
  things: {
    云一: prop(monkeys.cloudBank(), { x: 0, y: 190 }),
    云二: prop(monkeys.cloudBank(), { x: 0, y: -20 }),
    云三: prop(monkeys.cloudBank(), { x: 0, y: -230 }),
    云四: prop(monkeys.cloudBank(), { x: 0, y: -405 }),
    云五: prop(monkeys.cloudBank(), { x: 20, y: -590 }),
    猴群: area({ x: 0, y: 100, width: 750, height: 640 }),
    ...doubles,
    太阳: prop(icon('sun-with-face'), { x: 263, y: 505, width: 170 }),
    八戒: person(
      { look: 'pigMonk', voice: 'man', animations: { daiji: 'idle' } },
      { x: -285, y: -460, size: 0.74, plays: 'daiji' },
    ),
    沙僧: person(
      {
        look: 'monk',
        build: 'slim',
        beard: 'full',
        hairColour: 'ginger',
        colour: '#3f8a8a',
        voice: 'grandpa',
        animations: { daiji: 'idle' },
      },
      { x: 285, y: -460, size: 0.74, plays: 'daiji' },
    ),
    Bg_2: prop(icon('donkey'), { x: 0, y: -515, width: 170 }),
    呼噜: prop(icon('zzz'), { inside: 'Bg_2', x: 80, y: 80, width: 62 }),
    羽毛: prop(icon('feather'), { x: -135, y: -325, width: 84 }),
    剪刀: prop(icon('scissors'), { x: -45, y: -330, width: 78 }),
    水桶: prop(icon('bucket'), { x: 48, y: -328, width: 86 }),
    桃子: prop(icon('peach'), { x: 138, y: -328, width: 82 }),
    扇子: prop(icon('folding-hand-fan'), { x: -150, y: -450, width: 96 }),
    金箍棒: prop(monkeys.staff(), { x: 158, y: -470, height: 190 }),
    蛛网: prop(icon('spider-web'), { x: -295, y: 535, width: 150 }),
    蜘蛛处: area({ x: -575, y: 640, width: 1, height: 1 }),
    Xian: thing({ inside: '蜘蛛处', x: 280, y: -110 }, component(Graphics, { stroke: 0xffffff, lineWidth: 5 })),
    TuoDong_Ge: prop(icon('spider'), { inside: '蜘蛛处', x: 280, y: -130, width: 96 }),
    OverBG: prop(kicking, { x: 0, y: 60, hidden: true }),
    悟空: person('monkeyKing', { x: 560, y: -115, size: 0.62, hidden: true }),
    Pangsay: bubble('八戒', { width: 490, height: 76 }),
    Shousay: bubble('沙僧', { width: 490, height: 76 }),
  },
  start: [finish('ChuShiHua'), say('八戒', '哪个才是猴哥？试试！', 'surprised')],
  touches: {
    太阳: onTap(
      touchable('太阳', false),
      sound('sizzle'),
      scaleTo('太阳', 1.5, 0.4),
      say('八戒', '好热！都脱！'),
      scaleTo('太阳', 1, 0.2),
      test(2, '沙僧'),
    ),
    TuoDong_Ge: onRelease(
      touchable('TuoDong_Ge', false),
      sound('whoosh'),
      moveOver('TuoDong_Ge', 'N_7', 0.3),
      hide('TuoDong_Ge'),
      finish('LvTiActive_蜘蛛'),
      sound('gasp'),
      wait(0.5),
      test(7, '八戒'),
    ),
    Bg_2: onKnocks(
      2,
      say('八戒', '嘘！它一醒，见猴就踢！', 'scared'),
      sound('gasp'),
      shake('Bg_2', 0.4, 10),
      hide('Bg_2'),
      show('OverBG'),
      sound('crash'),
      finish('armatureAni_dao'),
      finish('LvTiActive_lvti'),
      meanwhile(shake('OverBG', 0.8, 6)),
      wait(0.9),
      lose(),
    ),
    猴群: onTap(say('八戒', '光看分不出，拿东西试！')),
    八戒: onTap(say('八戒', '桃子给我留一个。', 'sly')),
    沙僧: onTap(say('沙僧', '二师兄说得对。')),
  },
  items: {
    羽毛: [dropped('猴群', {}, hide('羽毛'), sound('slide'), test(1, '八戒')), notMe],
    剪刀: [dropped('猴群', {}, hide('剪刀'), sound('cut'), test(3, '八戒')), notMe],
    扇子: [dropped('猴群', {}, hide('扇子'), sound('wind'), test(4, '八戒')), notMe],
    桃子: [
      dropped('猴群', {}, hide('桃子'), say('八戒', '吃桃的，举手！', 'happy'), test(5, '沙僧')),
      dropped('八戒', {}, say('八戒', '我忍！先给猴哥…', 'sad')),
    ],
    水桶: [dropped('猴群', {}, hide('水桶'), sound('splash'), test(6, '沙僧')), notMe],
    金箍棒: [dropped('猴群', {}, hide('金箍棒'), sound('gong'), test(8, '沙僧')), notMe],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8'] },
  won: [
    say('八戒', '猴哥！果然是你！', 'happy'),
    say('N_11', '…我送外卖的，谁点的桃？'),
    show('悟空'),
    sound('whoosh'),
    moveTo('悟空', { x: 130, y: -100 }, 0.6),
    say('悟空', '俺就上个厕所，咋了？', 'surprised'),
    meanwhile(moveTo('八戒', { x: -205, y: -475 }, 0.3)),
    play('八戒', '晕倒'),
    wait(0.8),
  ],
  lost: [say('八戒', '谁动的驴？！', 'angry'), wait(0.2)],
  revived: [],
  roads: {
    win: [
      drag('扇子', '猴群'),
      drag('羽毛', '猴群'),
      tap('太阳'),
      drag('剪刀', '猴群'),
      drag('金箍棒', '猴群'),
      drag('TuoDong_Ge', 'N_3'),
      drag('水桶', '猴群'),
      drag('桃子', '猴群'),
    ],
    lose: [drag('扇子', '猴群'), tap('Bg_2', 2)],
  },
});
