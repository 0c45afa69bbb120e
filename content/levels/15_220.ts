/*
 * Runs a door check on five callers, one after another, where each must be let in or taken away.
 * Tapping magnifying glasses on a caller sets states named after caller and clue, such as 2_1, and
 * the verdict buttons pop up when the second of two needed states is reached. For the fourth and
 * fifth caller one of the two comes from the camera. The buttons then choose their steps from
 * those states, work the steel door and hand over to the Level_15_220 script. A first wrong
 * verdict only raises a doubt, which the state 真的 remembers.
 */
import { Level_15_220 } from '../../src/script/game/Game_15/Level_15_220';
import * as shelter from '../art/cast/shelter';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  type Acts, area, bone, bubble, finish, handOver, hide, letTouch, level15, lines, lose, meanwhile, moveBy, moveHome, onTap,
  part, person, placard, play, popUp, prop, regrets, say, shake, show, sound, tap, tapped, wait, wear,
} from '../kit/level';

/** What only the camera tells is asked for as soon as the rest is known. */
const asksForFilm = (text: string) => [sound('click'), meanwhile(shake('监控', 0.5, 8)), say('baoan', text, 'surprised')];
/**
 * Shared by both cases of 脖子判断, which differ in what surrounds it: the buttons if the camera has
 * been seen, a call for the camera if not. The glass goes first, so it cannot be tapped again
 * while she speaks.
 */
const unwraps = [hide('脖子判断'), say('jiemei', '我妈挂的，求嫁…', 'sad')];
/**
 * The coat, the paws and the tin have to change together, since the open coat is what reveals the
 * paws. The slot 放下胳膊 holds an empty picture until the tin replaces it here.
 */
const unbuttons = [
  hide('双击肚子'),
  sound('pop'),
  wear('louhu', '开衣服', '开衣服'),
  wear('louhu', '放下胳膊', '猫罐头'),
  bone('louhu', '小手1', true),
  bone('louhu', '小手2', true),
  say('louhu', '猫也被催婚，晚点到！', 'sad'),
];

/**
 * Stands in for three lines that `letsIn` has the callers say. They are matched by their exact
 * text, so a change to one of those lines has to be made in `sounds` as well.
 */
const breath = { kind: 'speech', text: '嗯', seconds: 0.1 } as const;

/**
 * Shared starting place of all five callers, far to the left of the door at x 208. The clues are
 * placed inside the figures, so they come along when a caller is moved.
 */
const outside = { x: -860, y: -215, size: 1.15 } as const;
const lens = icon('magnifying-glass-tilted-left');
/**
 * The position counts from the figure named by `inside`, not from the scene. Just one glass passes
 * `hidden`: 脖子判断, which pops up after the scarf has been pulled down.
 */
const clueOn = (inside: string, x: number, y: number, hidden = false) => prop(lens, { inside, x, y, width: 74, hidden });

/**
 * 开锁 and 抓捕 lie inside 按钮, so popping up that one area brings both. `clue` puts this into the case
 * where the other state is already known. If 上滑刀鞘 is tapped first, 1_2 is absent and only 1_1 is
 * added; 看眼圈 then finds 1_1, adds 1_2 and brings the buttons. Tapped the other way round it works
 * the same.
 */
const decides = meanwhile(popUp('按钮'), show('点击喷头1', '点击喷头2'));
/**
 * The names that `decides` touches. `clue` and `filmed` add them to the names of their first case,
 * as that is the case that includes `decides`.
 */
type Buttons = '按钮' | '点击喷头1' | '点击喷头2';
type Caller = 'heiyanmou' | 'xiaochou' | 'pengke' | 'jiemei' | 'louhu';

/** The verdict can be given when both things are known. */
const clue = <const S extends string, const N extends string>(own: S, other: S, ...acts: readonly Acts<N, never, never>[]) => [
  tapped<S, N | Buttons>({ if: [other], adds: [own] }, decides, ...acts),
  tapped<S, N>({ adds: [own] }, ...acts),
];
/** The door locks itself behind whoever has come in, before the next one is there. */
const letsIn = (who?: Caller, line = '') => [
  hide('按钮'),
  show('红按钮遮挡'),
  handOver(finish('开锁')),
  meanwhile(moveBy('铁门', { y: 440 }, 0.3)),
  who ? meanwhile(say(who, line, 'happy')) : [],
  wait(1.8),
  moveHome('铁门', 0.2),
  finish('关锁'),
];
/**
 * The buttons vanish first, so a verdict cannot be given twice. Here the door waits 2.2 seconds,
 * rises by 440 in 0.3, stays up for 1.2 and comes down in 0.2. `letsIn` instead raises it
 * alongside its wait of 1.8, so there the rise is part of that time.
 */
const takesAway = [hide('按钮'), handOver(finish('抓捕')), wait(2.2), moveBy('铁门', { y: 440 }, 0.3), wait(1.2), moveHome('铁门', 0.2)];
/**
 * Does nothing but speak. The case that uses it adds 真的, so a second press of the same button
 * finds the state and carries the verdict out. Each case that carries one out also removes 真的, or
 * the next caller would be judged without a warning.
 */
const doubts = (text: string) => say('baoan', text, 'surprised');

/**
 * Worn by the second caller under her mask, by the relative on the house rules and by those in the
 * camera pictures. The hair is left out because it differs: pigtails for the disguise, a perm
 * elsewhere.
 */
const auntie = { look: 'auntie', hairColour: 'black', marks: ['wrinkles', 'rosy'] } as const;
/**
 * This look and the two after it are used twice, for a caller and for one of the three singles in
 * the hall at the end. Changing the constant keeps both alike.
 */
const tired = { look: 'student', age: 'adult', hair: 'spiky' } as const;
const sister = { look: 'woman', hair: 'ponytail', wear: 'sweater', colour: '#f2b84a' } as const;
const tiger = { look: 'man', build: 'plump', hair: 'short', hat: 'beanie', wear: 'hoodie', colour: '#4f6f8f' } as const;
/**
 * The third caller spreads this and overrides hat, wear and colour, with the hat set to undefined
 * to take it off. The host in the hall wears it unchanged.
 */
const matchmaker = { look: 'matchmaker' } as const;
/** The camera shows who comes after them. */
const filmed = <const S extends string, const N extends string>(other: S, since: S, picture: N, text: string) => {
  // The picture is hidden again at the end, so the camera can be tapped and watched more than
  // once.
  const film: Acts<N | 'baoan', never, never>[] = [finish('看监控'), sound('click'), popUp(picture), say('baoan', text, 'surprised'), hide(picture)];
  // The stricter case has to come first, because `since` alone is also true when both states are
  // present. For the fifth caller `since` is 查完四 and `other` is 5_2: with both, the film ends in
  // the buttons, and with 查完四 alone it just plays. In the list of 监控 the fifth caller stands
  // before the fourth, since 查完三 is still set by then and would bring up the wrong picture.
  return [
    tapped<S, N | 'baoan' | Buttons>({ if: [since, other] }, ...film, decides),
    tapped<S, N | 'baoan'>({ if: [since] }, ...film),
  ];
};
/**
 * The hall starts hidden and the figures inside it appear with it, so `won` has to show 大厅 before
 * anyone in it speaks.
 */
const inHall = { inside: '大厅', anchorY: 0 } as const;

const first = [tap('上滑刀鞘'), tap('看眼圈')];
/**
 * Both roads share these taps and part right after them. The winning road arrests the second
 * caller, while the losing one taps 开锁 twice, once for the doubt and once to let her in, and then
 * judges the other three correctly.
 */
const second = [tap('看脸'), tap('看口袋')];

/**
 * Each line belongs to the state that the hints use for the right verdict on that caller, such as
 * 2_3 for the arrest of the second. The result is spread over the level: talks in `data`, then
 * sounds, things and the telling in `lost`.
 */
const regret = regrets({
  speaker: 'baoan',
  voice: 'woman',
  lines: [
    ['1_3', '黑眼圈那位，真是来躲的！'],
    ['2_3', '戴面具的，是二姨！'],
    ['3_3', '绿头发的，是媒婆！'],
    ['4_3', '四个姨在追她，她是来躲的！'],
    ['5_4', '穿大衣的，全村都在追他！'],
  ],
});

/**
 * Both verdict lists run from the fifth caller down to the first, because the states of earlier
 * callers stay set. When the fourth is at the door, 2_1 and 2_2 are still present, so her case has
 * to match before the second caller's. The first caller has no clue states in his cases and is
 * what remains at the end. The hood of the fifth adds no state and `win` has no 5_1, so lifting it
 * is optional. `start` shuts off touch before anything else, while nobody is at the door yet.
 */
export default level15(220, {
  name: '催婚避难所',
  title: '只放躲催婚的，亲戚一律抓走',
  hint: [
    ['1_1', '点放大镜，两处都查清，再决定放还是抓。'],
    ['1_2', '他的黑眼圈是真的吗？点一下。'],
    ['1_3', '他妈打了九十九个电话！快放他进来。'],
    ['2_1', '她的脸怎么不会动？点一下！'],
    ['2_2', '她口袋里露出来的是什么？'],
    ['2_3', '面具、小伙照片…是二姨！抓走。'],
    ['3_1', '摘掉他的墨镜。'],
    ['3_2', '绿头发下面藏着什么？'],
    ['3_3', '大红花，是媒婆！抓走。'],
    ['4_1', '把她的围巾拉下来，再看看脖子。'],
    ['4_2', '点左边的监控，看看谁在追她。'],
    ['4_3', '四个姨在追她！快放进来。'],
    ['5_2', '他的大衣鼓鼓的，点一下。'],
    ['5_3', '再看一次监控！'],
    ['5_4', '全村都在追他！快放进来。'],
  ],
  answer: ['一、四、五号：放进来', '二、三号：抓走'],
  room: room('snow', { furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_220),
  sounds: {
    ...regret.sounds,
    摁按钮: { kind: 'tone', name: 'click' },
    门打开: { kind: 'tone', name: 'slide' },
    门上锁: { kind: 'tone', name: 'thud' },
    警报声: { kind: 'tone', name: 'alarm' },
    ...lines('man', 'sad', '听说这里有我的同类'),
    ...lines('man', 'angry', '你们竟敢耍我！', '你眼瞎啊！'),
    ...lines('woman', 'angry', '你凭什么抓我？！', '有没有搞错？！'),
    ...lines('woman', 'sly', '这是刚长出来的一张新脸~', '他跟我说这里比较安全~'),
    ...lines('woman', 'happy', '猜猜我是谁~'),
    ...lines('woman', 'scared', '等等，你听我解释！'),
    ...lines('man', 'scared', '搞快点！'),
    // Said by the sheet, so that the door takes as long with and without sound.
    ...Object.fromEntries(['这的安保真不错！', '猜对咯！', '算你识相！'].map((line) => [line, breath])),
  },
  things: {
    里面: prop(shelter.insideOfShelter, { x: 280, y: -265, voice: 'granny' }),
    规矩: prop(shelter.houseRules(tired, { ...auntie, hair: 'perm' }), { x: -280, y: -270 }),
    heiyanmou: person(
      {
        ...tired,
        animations: { daiji: 'idle', shengqi: 'angry' },
        slots: {
          黑眼圈: { on: 'head', picture: shelter.darkRings },
          '剑 拔出': { on: 'handRight', pictures: { 剑: nothing, 手机: shelter.busyPhone }, width: 74 },
        },
      },
      { ...outside, plays: 'daiji', also: ['daiji', 'shengqi'] },
    ),
    上滑刀鞘: clueOn('heiyanmou', 74, -62),
    看眼圈: clueOn('heiyanmou', -60, 100),
    xiaochou: person(
      {
        ...auntie,
        wear: 'uniform',
        hair: 'pigtails',
        animations: { haipa: 'shiver' },
        slots: {
          面具: { on: 'head', picture: shelter.prettyMask },
          相亲照: { on: 'torso', picture: shelter.suitors, y: -18, width: 130, shown: false },
        },
      },
      { ...outside, also: ['haipa'] },
    ),
    看脸: clueOn('xiaochou', -66, 96),
    看口袋: clueOn('xiaochou', 62, -40),
    pengke: person(
      {
        ...matchmaker,
        hat: undefined,
        wear: 'vest',
        colour: '#3a3344',
        animations: { haipa: 'shiver' },
        bones: { 害怕美瞳: { on: 'head' } },
        slots: {
          害怕美瞳: { on: '害怕美瞳', picture: shelter.wideEyes, during: ['haipa'] },
          空洞黑脸: { on: 'head', pictures: { 朋克男待机表情: shelter.punkShades, 媒婆脸: shelter.rougedFace } },
          假发: { on: 'head', pictures: { 绿头发: shelter.punkHair, 大红花: shelter.redFlower } },
        },
      },
      { ...outside, also: ['haipa'] },
    ),
    看墨镜: clueOn('pengke', -66, 96),
    看头发: clueOn('pengke', 50, 200),
    jiemei: person(
      {
        ...sister,
        animations: { shengqi: 'angry' },
        bones: { 绷带: { on: 'head' }, 痣: { on: 'head' }, 颈带: { on: 'torso' } },
        slots: {
          痣: { on: '痣', picture: shelter.mole },
          颈带: { on: '颈带', picture: shelter.forSale, under: 'head' },
          绷带: { on: '绷带', picture: shelter.wrappedFace },
        },
      },
      { ...outside, also: ['shengqi'] },
    ),
    下滑绷带: clueOn('jiemei', 56, 62),
    脖子判断: clueOn('jiemei', 60, -30, true),
    louhu: person(
      {
        ...tiger,
        animations: { animation: 'shiver' },
        bones: { 冒兜: { on: 'head' }, 小手1: { on: 'torso' }, 小手2: { on: 'torso' } },
        slots: {
          开衣服: { on: 'torso', pictures: { 关衣服: shelter.closedCoat, 开衣服: shelter.openCoat }, under: 'head' },
          小手1: { on: '小手1', picture: shelter.paw, x: -30, y: 96, width: 44, under: 'head' },
          小手2: { on: '小手2', picture: shelter.paw, x: 30, y: 96, width: 44, under: 'head' },
          放下胳膊: { on: 'handRight', pictures: { 放下胳膊: nothing, 猫罐头: icon('canned-food') }, width: 76 },
          冒兜: { on: '冒兜', picture: shelter.furHood },
        },
      },
      { ...outside, plays: 'animation', also: ['animation'] },
    ),
    上滑兜帽: clueOn('louhu', -62, 150),
    双击肚子: clueOn('louhu', 20, -30),
    niunaigong: person({ look: 'policeman' }, { x: 712, y: -214.901, size: 1.15 }),

    铁门: prop(shelter.steelDoor, { x: 208, y: -225 }),
    窗里: prop(draw(160, 180, box(0, 0, 160, 180, 0, '#ffe9b8')), { x: 285, y: 395 }),
    baoan: person('policewoman', { x: 285, y: 310, size: 0.62 }),
    外墙: prop(shelter.outerWall, { x: 280, y: 345 }),
    招牌: prop(shelter.neon, { x: -90, y: 400 }, node('字', { y: 5, color: 0xffd7e2 }, label('催婚避难所', { size: 62 }))),
    监控: prop(shelter.camera, { x: -300, y: 230, width: 130 }),
    画面四: prop(shelter.footage({ ...auntie, hair: 'perm' }, 4), { x: -60, y: 290, hidden: true, zIndex: 60 }),
    画面五: prop(shelter.footage({ ...auntie, hair: 'perm' }, 14), { x: -60, y: 290, hidden: true, zIndex: 60 }),
    门前: area({ x: -60, y: -215, width: 190, height: 490 }),
    伪人SayNode: bubble('门前'),
    ...regret.things,
    点击喷头1: prop(icon('shower'), { x: 158, y: 60, width: 74, hidden: true }),
    点击喷头2: prop(icon('shower'), { x: 158, y: -30, width: 74, hidden: true }),
    红按钮遮挡: prop(placard('#8a8f9c'), { y: -548, width: 400, hidden: true }, node('字', { y: 4, color: 0xffffff }, label('有人进门…', { size: 46 }))),
    按钮: area({ y: -548, width: 560, height: 110, hidden: true }),
    开锁: prop(placard('#43b96b'), { inside: '按钮', x: -145 }, node('字', { y: 4, color: 0xffffff }, label('放进来', { size: 46 }))),
    抓捕: prop(placard('#f8394b'), { inside: '按钮', x: 145 }, node('字', { y: 4, color: 0xffffff }, label('抓走', { size: 46 }))),

    大厅: prop(room('weddingHall'), { hidden: true, zIndex: 70 }),
    牌子: prop(shelter.neon, { inside: '大厅', y: 510, width: 560, height: 140 }, node('字', { y: 5, color: 0xffd7e2 }, label('相亲大会', { size: 84 }))),
    媒婆头子: person({ ...matchmaker, holds: 'microphone' }, { ...inHall, y: -160 }),
    单身一: person({ ...tired, slots: { 黑眼圈: { on: 'head', picture: shelter.darkRings } } }, { ...inHall, x: -250, y: -560 }),
    单身二: person(sister, { ...inHall, x: 0, y: -590 }),
    单身三: person(tiger, { ...inHall, x: 250, y: -560 }),
  },
  start: [letTouch(false), finish('initGame'), meanwhile(say('baoan', '有亲戚冒充，查仔细！', 'happy')), wait(0.9), handOver(finish('人物切换'))],
  lists: {
    overGameAni1: [say('baoan', '糟了，亲戚混进来了！', 'scared'), say('里面', '都过来，挨个介绍对象！', 'happy'), lose()],
    overGameAni2: [say('baoan', '抓错人了！他妈来领他了！', 'scared'), lose()],
  },
  touches: {
    baoan: onTap(say('baoan', '小声点，我妈也在外面…', 'scared')),
    点击喷头1: onTap(sound('splash'), say('baoan', '热水留着洗澡！', 'angry')),
    点击喷头2: onTap(sound('splash'), say('baoan', '热水留着洗澡！', 'angry')),
    ...Object.fromEntries((['heiyanmou', 'xiaochou', 'pengke', 'jiemei', 'louhu'] as const).map((who) => [who, onTap(say('baoan', '点放大镜，仔细查！'))])),
  },
  items: {
    上滑刀鞘: clue('1_1', '1_2', hide('上滑刀鞘'), sound('pop'), wear('heiyanmou', '剑 拔出', '手机'), say('heiyanmou', '我妈打了九十九个电话…', 'sad')),
    看眼圈: clue('1_2', '1_1', hide('看眼圈'), sound('rub'), say('heiyanmou', '加班熬的，没空恋爱！', 'sad')),
    看脸: clue('2_1', '2_2', hide('看脸'), sound('slide'), part('xiaochou', '面具', false), say('xiaochou', '哎呀，我脸掉了！', 'scared')),
    看口袋: clue('2_2', '2_1', hide('看口袋'), sound('pop'), part('xiaochou', '相亲照', true), wear('xiaochou', '相亲照', '相亲照'), say('xiaochou', '几张照片，全是好小伙！', 'sly')),
    看墨镜: clue('3_1', '3_2', hide('看墨镜'), sound('pop'), wear('pengke', '空洞黑脸', '媒婆脸'), say('pengke', '摇滚都化这种妆！', 'sly')),
    看头发: clue('3_2', '3_1', hide('看头发'), sound('boing'), wear('pengke', '假发', '大红花'), say('pengke', '有对象没？…不是！耶！', 'scared')),
    下滑绷带: tapped(
      {},
      hide('下滑绷带'),
      sound('slide'),
      bone('jiemei', '绷带', false),
      bone('jiemei', '颈带', true),
      bone('jiemei', '痣', true),
      popUp('脖子判断'),
      say('jiemei', '别看我脖子！', 'scared'),
    ),
    脖子判断: [
      tapped({ if: ['4_2'], adds: ['4_1'] }, decides, unwraps),
      tapped({ adds: ['4_1'] }, unwraps, asksForFilm('谁在追她？看监控！')),
    ],
    上滑兜帽: tapped({}, hide('上滑兜帽'), sound('slide'), bone('louhu', '冒兜', false), say('louhu', '嘘！别喊我小名！', 'scared')),
    双击肚子: [
      tapped({ if: ['5_3'], adds: ['5_2'] }, decides, unbuttons),
      tapped({ adds: ['5_2'] }, unbuttons, asksForFilm('谁在追他？看监控！')),
    ],
    监控: [
      ...filmed('5_2', '查完四', '画面五', '全村亲戚都追来了！'),
      ...filmed('4_1', '查完三', '画面四', '四个姨在追她！'),
      tapped({}, shake('监控', 0.3, 4), say('baoan', '监控里没人，查他身上！')),
    ],
    开锁: [
      tapped({ if: ['5_2', '5_3'], removes: ['真的'] }, ...letsIn('louhu', '算你识相！')),
      tapped({ if: ['4_1', '4_2'], adds: ['查完四'], removes: ['真的'] }, ...letsIn('jiemei', '猜对咯！')),
      tapped({ if: ['3_1', '3_2', '真的'], adds: ['查完三'], removes: ['真的'] }, ...letsIn('pengke', '这的安保真不错！')),
      tapped({ if: ['3_1', '3_2'], adds: ['真的'] }, doubts('她是媒婆！真放？')),
      tapped({ if: ['2_1', '2_2', '真的'], removes: ['真的'] }, ...letsIn()),
      tapped({ if: ['2_1', '2_2'], adds: ['真的'] }, doubts('这是你二姨！真放？')),
      tapped({ removes: ['真的'] }, ...letsIn()),
    ],
    抓捕: [
      tapped({ if: ['5_2', '5_3', '真的'], removes: ['真的'] }, ...takesAway),
      tapped({ if: ['5_2', '5_3'], adds: ['真的'] }, doubts('他是来躲的！真抓？')),
      tapped({ if: ['4_1', '4_2', '真的'], adds: ['查完四'], removes: ['真的'] }, ...takesAway),
      tapped({ if: ['4_1', '4_2'], adds: ['真的'] }, doubts('她多可怜！真抓？')),
      tapped({ if: ['3_1', '3_2'], adds: ['查完三'], removes: ['真的'] }, ...takesAway),
      tapped({ if: ['2_1', '2_2'], removes: ['真的'] }, ...takesAway),
      tapped({ if: ['真的'], removes: ['真的'] }, ...takesAway),
      tapped({ adds: ['真的'] }, doubts('他是真单身！真抓？')),
    ],
  },
  states: {
    win: ['1_1', '1_2', '1_3', '1_4', '2_1', '2_2', '2_3', '3_1', '3_2', '3_3', '4_1', '4_2', '4_3', '4_4', '5_2', '5_3', '5_4', '5_5', '查完三', '查完四'],
    lose: ['清洁工进入', '判断条件缺少', '住户抓捕错误'],
    other: ['真的'],
  },
  won: [
    say('baoan', '人齐了！都进大厅！', 'sly'),
    show('大厅'),
    sound('win'),
    say('媒婆头子', '大会开始！', 'happy'),
    play('单身一', '惊讶'),
    play('单身二', '惊讶'),
    play('单身三', '惊讶'),
    sound('gasp'),
    wait(1),
    say('单身三', '开门！放我出去！', 'scared'),
    wait(0.6),
  ],
  lost: [sound('fail'), regret.told],
  roads: {
    win: [
      ...first,
      tap('开锁'),
      ...second,
      tap('抓捕'),
      tap('看墨镜'),
      tap('看头发'),
      tap('抓捕'),
      tap('下滑绷带'),
      tap('脖子判断'),
      tap('监控'),
      tap('开锁'),
      tap('双击肚子'),
      tap('监控'),
      tap('开锁'),
    ],
    lose: [
      ...first,
      tap('开锁'),
      ...second,
      tap('开锁', 2),
      tap('看墨镜'),
      tap('看头发'),
      tap('抓捕'),
      tap('下滑绷带'),
      tap('脖子判断'),
      tap('监控'),
      tap('开锁'),
      tap('双击肚子'),
      tap('监控'),
      tap('开锁'),
    ],
  },
});
