/*
 * Runs a lane game in which a man catches dumbbells, keeps away from hamburgers and picks a side
 * at each of five signs. Tapping a lane moves RenWu, which carries the figure, the star and the
 * collision area with it. The script answers through named lists: right and wrong signs, steps up
 * and steps down in his figure, and the ending with his mother. These lists set the states from
 * which the regret is chosen, while the figure's bones and slots show how far he has come.
 */
import { Skeleton } from '#engine';
import { Level_15_286 } from '../../src/script/game/Game_15/Level_15_286';
import { clouds, dumbbell, noodles, pinkHair, runningTrack, starBones, starSlots, uglyBraids } from '../art/cast/idol';
import { icon } from '../art/icons';
import type { Picture } from '../art/picture';
import { glassGate, signboard } from '../art/props';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, bone, dodge, finish, gameOver, hide, level15, lift, moveTo, pause, person, play, popUp, prop, put, quake, reach,
  readyGo, regrets, say, scaleTo, slides, sound, tap, thing, threeLanes, wait, wear, words,
} from '../kit/level';

/**
 * The words on the sign and the picture above which they stand.
 */
type Option = readonly [string, Picture];

/** What each sign offers to the left and to the right. */
const signs: readonly (readonly [Option, Option])[] = [
  [['早起跑步', icon('running-shoe')], ['再睡一会', icon('bed')]],
  [['三年不洗头', uglyBraids], ['染粉头发', pinkHair]],
  [['好好洗澡', icon('shower')], ['多喷香水', icon('lotion-bottle')]],
  [['打麻将', icon('mahjong-red-dragon')], ['练唱歌', icon('microphone')]],
  [['回家吃饭', icon('pot-of-food')], ['上台出道', icon('glowing-star')]],
];
/**
 * The star's choice at each sign, in the order of the signs: run, pink hair, shower, sing, go on
 * stage. The winning road follows it, so swapping the two options of a sign means changing its
 * entry here.
 */
const sides = ['左道', '右道', '左道', '右道', '右道'] as const;

/**
 * One picture serves all five signs. It is 620 wide, so each half is 310 and the offers at -155
 * and 155 stand in the middle of their halves.
 */
const frame = glassGate({ width: 620, height: 520, colour: '#ff9d4d' });
/**
 * Scales by the longer side, so pictures of any shape fit a square of 160 without being stretched.
 * One of 320 by 200 gets the factor 0.5 and becomes 160 by 100.
 */
const offer = (x: number, [text, picture]: Option) => {
  const size = 160 / Math.max(picture.width, picture.height);
  return node('offer', { x }, node('picture', { y: 90, width: picture.width * size, height: picture.height * size }, sprite(picture)), node('words', { y: 206, color: 0x8e3b1f }, label(text, { size: 46, outline: { color: 0xffffff, width: 8 } })));
};

/**
 * Starts at y 750 within a holder at -185, which makes 565 in the scene. The clouds lie at 548
 * with a higher zIndex than the holder, so they are drawn over whatever waits there.
 */
const falls = (name: string, picture: Picture) => node(name, { width: 104, height: 104, y: 750 }, sprite(picture));
/**
 * The height at which his feet stand. The lanes, his first position and the moves in both endings
 * share it, so that he never leaves the ground when he changes place.
 */
const floor = -555;
/**
 * One object gives the things, the touches and the lane names. All three must come from the same
 * call, as the winning road steers by the names.
 */
const lanes = threeLanes('RenWu', floor);

/** The fans tell which sign it was; where all are there, it was a hamburger. */
const regret = regrets({
  speaker: 'nan',
  voice: 'man',
  lines: [
    { state: ['跑步'], info: '都怪没早起跑步！' },
    { state: ['粉头发'], info: '都怪没染粉头发！' },
    { state: ['油消失'], info: '都怪没好好洗澡！' },
    { state: ['唱歌'], info: '都怪没练唱歌！' },
    { state: ['出道'], info: '都怪没敢上台！' },
    { info: '都怪那口汉堡！' },
  ],
});

/**
 * Its things, its touches and its waiting step belong together. The roads have to tap 开始 before
 * anything else.
 */
const begin = readyGo();

/**
 * The numbers in the signals for the right signs, 9 + 90 + 900 + 9000 + 990000, add up to 999999,
 * the goal on the board; the wrong sides send the same numbers with a minus. 好看 is reached at step
 * 2 and lifted again at HouTui_2, so the two must stay a pair. overGameAni_1 calls gameOver()
 * itself after its scene, which the lost steps don't do. At the start the thin arms and the abs
 * are hidden; the winning scene hides them again and puts on the fat body and head, in their white
 * versions.
 */
export default level15(286, {
  name: '大壮要出道',
  title: '别碰汉堡，涨满粉丝当明星',
  hint: '点跑道换位置：接哑铃，汉堡一个都别碰；遇到牌子，站到明星会选的那一边！',
  answer: ['想红，就得少吃多练。', '牌子选明星会做的那样！'],
  room: runningTrack(),
  music: 'festive',
  data: { downTimeNum: 150, talkInfos: regret.talks },
  states: { other: ['好看', '粉头发', '脏辫', '油消失', '跑步', '唱歌', '出道'] },
  script: component(Level_15_286, { DiaoNodeArr: ref('DiaoNodeArr'), RenWu: ref('nan', Skeleton) }),
  sounds: {
    ...regret.sounds,
    接到杠铃音效: { kind: 'tone', name: 'coin' },
    接到烤串音效: { kind: 'speech', text: '完了！汉堡！', voice: 'man', mood: 'scared' },
    触碰面板音效: { kind: 'tone', name: 'whoosh' },
    升级音效: { kind: 'tone', name: 'magic' },
  },
  things: {
    ...begin.things,
    ...lanes.things,
    ...regret.things,
    粉丝牌: prop(signboard({ width: 660, height: 104, colour: '#d6408a' }), { y: 425, zIndex: 112 }),
    粉丝数: words('粉丝', { x: -240, y: 427, size: 46, color: 0xffe9b0, zIndex: 113 }),
    RenQi: words('0', { x: -70, y: 427, size: 56, color: 0xffffff, zIndex: 113 }),
    目标: words('/ 999999', { x: 175, y: 427, size: 46, color: 0xffe9b0, zIndex: 113 }),
    WuPinKuang: thing(
      { y: -90, scale: 0.5, hidden: true },
      signs.map(([left, right], i) => node(`牌${i + 1}`, { y: -90, active: false }, sprite(frame), offer(-155, left), offer(155, right))),
    ),
    RenWu: thing({ y: floor, width: 230, height: 430, anchorY: 0 }),
    nan: person(
      { look: 'man', hair: 'bald', build: 'normal', wear: 'vest', colour: '#ffffff', shoes: 'sneakers', bones: starBones, slots: starSlots },
      { inside: 'RenWu', anchorY: 0, size: 0.95, plays: '跑' },
    ),
    PengZhuang: area({ inside: 'RenWu', y: 400, width: 126, height: 100 }),
    星星: prop(icon('glowing-star'), { inside: 'RenWu', y: 440, width: 130, hidden: true }),
    DiaoNodeArr: thing(
      // Over the bubbles: nobody is to miss a hamburger because of a joke.
      { y: -185, zIndex: 110 },
      [1, 2, 3, 4].map(() => falls('哑铃', dumbbell)),
      falls('汉堡', icon('hamburger')),
    ),
    云: prop(clouds, { y: 548, zIndex: 111 }),
    粉丝山: prop(noodles, { x: 0, y: -280, hidden: true }, node('words', { y: -30, color: 0xd6408a }, label('粉丝 999999 份', { size: 50, outline: { color: 0xffffff, width: 10 } }))),
    快递员: person('courier', { x: 520, y: -330 }),
    妈妈: person('mum', { x: -520, y: -330 }),
  },
  start: [
    bone('nan', '瘦子待机胳膊', false),
    bone('nan', '瘦子腹肌', false),
    begin.waits,
    say('nan', '点跑道接哑铃！碰到汉堡，出不了道！', 'happy'),
    say('nan', '我要减肥，当大明星！', 'happy'),
  ],
  touches: { ...begin.touches, RenWu: slides, ...lanes.touches },
  lists: {
    ZhengQue_1: [finish('Jia_9'), reach('跑步'), say('nan', '出汗了，是肥肉在哭！', 'happy')],
    ZhengQue_2: [finish('Jia_90'), reach('粉头发'), say('nan', '粉头发，涨粉丝！', 'happy')],
    ZhengQue_3: [finish('Jia_900'), reach('油消失'), sound('bubbles'), bone('nan', '油', false), say('nan', '洗下来的油够炒菜了！', 'happy')],
    ZhengQue_4: [finish('Jia_9000'), reach('唱歌'), sound('crash'), say('nan', '我一开嗓，玻璃全碎！', 'happy')],
    ZhengQue_5: [finish('Jia_990000'), reach('出道'), sound('cheer')],
    'ZhengQue_-1': [finish('Jia_-9'), say('nan', '我在梦里跑过了。', 'sly')],
    'ZhengQue_-2': [finish('Jia_-90'), reach('脏辫'), say('nan', '头上好像有鸟在孵蛋。', 'sly')],
    'ZhengQue_-3': [finish('Jia_-900'), say('nan', '香水拌猪油，绝了。', 'sly')],
    'ZhengQue_-4': [finish('Jia_-9000'), say('nan', '碰！三缺一就等我！', 'happy')],
    'ZhengQue_-5': [finish('Jia_-990000')],
    XingXing: [popUp('星星', 0.3), wait(0.4), hide('星星')],
    ZhengQue_DaoJu_0: [say('nan', '裤子又扣上了！', 'happy')],
    ZhengQue_DaoJu_1: [say('nan', '脸洗白了！', 'happy')],
    ZhengQue_DaoJu_2: [reach('好看'), say('nan', '我有点帅哦！', 'sly')],
    ZhengQue_DaoJu_3: [say('nan', '我的肚子呢？', 'surprised')],
    ZhengQue_DaoJu_4: [say('nan', '看我这胳膊！', 'happy')],
    ZhengQue_DaoJu_5: [say('nan', '六块腹肌，齐了！', 'happy')],
    HouTui_0: [say('nan', '嗝！真香！', 'happy')],
    HouTui_1: [say('nan', '就吃一口…', 'sly')],
    HouTui_2: [lift('好看'), say('nan', '双下巴回来了！', 'surprised')],
    HouTui_3: [say('nan', '肚子，欢迎回家！', 'surprised')],
    HouTui_4: [say('nan', '肌肉化成油了！', 'sad')],
    HouTui_5: [say('nan', '腹肌合并了！', 'sad')],
    overGameAni_1: [
      regret.told,
      sound('door'),
      moveTo('妈妈', { x: -230, y: -330 }, 0.7),
      say('妈妈', '大壮，回家吃烤串！', 'happy'),
      play('nan', '欢呼'),
      say('nan', '明天再减！', 'happy'),
      play('nan', '跑'),
      moveTo('RenWu', { x: -560, y: floor }, 0.8),
      gameOver(),
    ],
  },
  won: [
    moveTo('RenWu', { x: -190, y: floor }, 0.3),
    play('nan', '欢呼'),
    say('nan', '一百万粉丝！我红了！', 'happy'),
    sound('bell'),
    moveTo('快递员', { x: 260, y: -330 }, 0.6),
    say('快递员', '大壮吗？您的粉丝到货了！', 'happy'),
    put('粉丝山', { x: 40, y: -500 }),
    sound('thud'),
    popUp('粉丝山'),
    quake(0.4, 2),
    play('nan', '惊讶', 0.8),
    say('nan', '是这种粉丝啊…', 'surprised'),
    play('nan', '吃', 1),
    sound('boing'),
    bone('nan', '瘦子腹肌', false),
    bone('nan', '瘦子待机胳膊', false),
    wear('nan', '胖子待机身体', '胖子待机身体白'),
    wear('nan', '胖子黑光头', '胖子白光头'),
    scaleTo('粉丝山', 0.3, 0.6),
    say('nan', '真香！再来一百万份！', 'happy'),
  ],
  lost: [
    play('nan', '惊讶'),
    say('nan', '粉丝还能倒欠？', 'surprised'),
    moveTo('快递员', { x: 250, y: -330 }, 0.6),
    say('快递员', '您欠厂里一百万份粉丝！', 'angry'),
    play('nan', '晕倒', 1.2),
  ],
  roads: {
    win: [tap('开始'), ...sides.flatMap((side, i) => [dodge('PengZhuang', ['汉堡'], lanes.names, `牌${i + 1}`), tap(side)])],
    lose: [tap('开始'), pause(75)],
  },
});
