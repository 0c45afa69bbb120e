/*
 * Builds level 288, a lane runner in which the mother dodges falling notebooks and picks one side
 * of each of eight signs. The signs table makes the gates, the sides table gives the better lane
 * at each, and the regret lines name the better wish, so the three have to agree index by index.
 * All of it goes into level15 with the script component, the scenery, the opening, the two end
 * scenes and two roads of input. Control runs through RenWu: the lanes and the slide touch are
 * bound to that holder, and the figure rides inside it.
 */
import { Skeleton } from '#engine';
import { Level_15_288 } from '../../src/script/game/Game_15/Level_15_288';
import { motherBones, motherSlots } from '../art/cast/housewife';
import { icon } from '../art/icons';
import { clouds } from '../art/cast/idol';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { component, node, ref, sprite } from '../kit';
import {
  area, choice, dodge, gateFrame, headOnly, hide, level15, moveTo, pause, person, play, prop, readyGo, regrets, say,
  shake, slides, sound, tap, thing, threeLanes, words, write, type Option,
} from '../kit/level';

/** Each stands where the script's sums give her what it promises: on most wrong sides that is a little relief, but too little. */
const signs: readonly (readonly [Option, Option])[] = [
  [['上班摸鱼', 'laptop'], ['去美容院', 'lipstick']],
  [['买洗碗机', 'robot'], ['歇一分钟', 'stopwatch']],
  [['辅导作业', 'pencil'], ['去喝奶茶', 'bubble-tea']],
  [['只洗个头', 'lotion-bottle'], ['烫头买裙', 'hair-pick']],
  [['抢打折菜', 'leafy-green'], ['让爸带娃', 'man-feeding-baby']],
  [['买高跟鞋', 'high-heeled-shoe'], ['买双拖鞋', 'thong-sandal']],
  [['买名牌包', 'handbag'], ['买布袋子', 'shopping-bags']],
  [['坐跑车', 'racing-car'], ['打个车', 'taxi']],
];
/**
 * The better lane at each sign, in the order of the signs table. The first pair has 去美容院 on the
 * right, so it reads 右道; the second has 买洗碗机 on the left, so it reads 左道. If a pair is turned
 * round, its entry here must turn too, or the win road taps the worse side. The wishes in the
 * regret lines follow the same order.
 */
const sides = ['右道', '左道', '右道', '右道', '右道', '左道', '左道', '左道'] as const;

/** The first sign that she did not pass on its right side; where all are right, it was something that fell. */
const regret = regrets({
  speaker: 'nv',
  voice: 'woman',
  mood: 'angry',
  lines: [
    ...['去美容院', '买洗碗机', '去喝奶茶', '烫头买裙', '让爸带娃', '买高跟鞋', '买名牌包', '坐上跑车'].map((wish, i) => ({ state: [`${i + 1}`], info: `都怪没${wish}！` })),
    { info: '都怪碰了作业本！' },
  ],
});

/**
 * Ground height for the runner. RenWu has anchorY 0, so this is where its lower edge stands. The
 * lanes, its starting place and its moves in both end scenes share the value, which keeps those
 * moves level; a different y in one of them would lift or sink her as she slides.
 */
const floor = -555;
const lanes = threeLanes('RenWu', floor);

/**
 * One object supplies the opening's things, touches and waits, and all three are passed on below.
 * Both roads begin by tapping 开始.
 */
const begin = readyGo();

/**
 * Two things go by the name RenWu. In the scene it is the holder that changes lanes, with the
 * board, the car, the figure and the hit area as children at their own offsets; for the script it
 * is the figure nv inside. The drops sit at y 750 in a holder at -300, so they begin at 450, and
 * their zIndex of 110 keeps them beneath the cloud at 111 and the signboard at 112. Passing signs
 * 1 to 8 and their negatives are all declared under other. The lose road starts the run and then
 * leaves the lanes alone.
 */
export default level15(288, {
  name: '妈妈的怨气',
  title: '躲开作业本，把妈妈的怨气降到零',
  hint: '点跑道换位置，作业本别碰！牌子选让妈妈更爽的那一边，别从中间钻过去。',
  answer: ['两个都爽，就选更爽的！', '作业本，碰一下就来气！'],
  room: room('lanes', { seed: 4 }),
  music: 'playful',
  data: { downTimeNum: 180, talkInfos: regret.talks },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8', '-1', '-2', '-3', '-4', '-5', '-6', '-7', '-8'] },
  script: component(Level_15_288, { DiaoNodeArr: ref('DiaoNodeArr'), RenWu: ref('nv', Skeleton) }),
  sounds: {
    ...regret.sounds,
    成功: { kind: 'tone', name: 'magic' },
    失败: { kind: 'speech', text: '糟了！清不了零了！', voice: 'woman', mood: 'scared' },
  },
  tile: { 儿子: [220, -430] },
  things: {
    ...begin.things,
    ...lanes.things,
    ...regret.things,
    怨气牌: prop(signboard({ width: 560, height: 136, colour: '#8d65c5' }), { y: 438, zIndex: 112 }),
    怨气: words('妈妈的怨气', { x: -110, y: 440, size: 44, color: 0xffe9b0, zIndex: 113 }),
    RenQi: words('8740', { x: 150, y: 440, size: 60, color: 0xffffff, zIndex: 113 }),
    WuPinKuang: thing({ y: -90, scale: 0.5, hidden: true }, signs.map((pair, i) => choice(`牌${i + 1}`, pair, gateFrame('#c98ae0')))),
    爸爸: person('dad', { x: -540, y: -420, anchorY: 0, size: 0.95 }),
    儿子: person('pupil', { x: 540, y: -430, anchorY: 0 }),
    RenWu: thing({ y: floor, width: 230, height: 430, anchorY: 0 }),
    滑板: prop(icon('skateboard'), { inside: 'RenWu', y: 6, width: 190 }),
    跑车: prop(icon('racing-car'), { inside: 'RenWu', y: 70, width: 330, hidden: true, zIndex: 2 }),
    nv: person(
      { look: 'mum', hair: 'bald', marks: ['lashes'], bones: motherBones, slots: motherSlots },
      { inside: 'RenWu', y: 20, anchorY: 0, size: 0.85 },
    ),
    PengZhuang: area({ inside: 'RenWu', y: 400, width: 126, height: 100 }),
    DiaoNodeArr: thing(
      { y: -300, zIndex: 110 },
      // None may be missed, so there is one for each lane, wherever the middle one falls.
      node('旅行', { width: 770, height: 110, y: 750 }, [-440, -220, 0, 220, 440].map((x, i) => node(`箱子${i}`, { x }, sprite(icon('luggage', { size: 110 }))))),
      node('作业', { width: 50, height: 110, y: 750 }, node('本子', {}, sprite(icon('notebook', { size: 110 })))),
    ),
    云: prop(clouds, { y: 548, zIndex: 111 }),
  },
  start: [
    headOnly('nv'),
    begin.waits,
    say('nv', '点哪道滑哪道，牌子选一边！', 'happy'),
    say('nv', '作业本？一本也别碰！', 'sly'),
    say('nv', '我忍了十年，今天不忍了！', 'angry'),
  ],
  touches: { ...begin.touches, RenWu: slides, ...lanes.touches },
  won: [
    hide('滑板'),
    moveTo('RenWu', { x: -120, y: floor }, 0.3),
    say('nv', '怨气清零！我真美！', 'happy'),
    play('儿子', '跑'),
    moveTo('儿子', { x: 220, y: -430 }, 0.6),
    play('儿子', '待机'),
    say('儿子', '妈，手工作业明天交！', 'sad'),
    sound('alarm'),
    write('RenQi', '999999'),
    shake('怨气牌', 0.4, 5),
    play('nv', '生气', 0.7),
    say('nv', '找你爸去！', 'happy'),
    sound('whoosh'),
    moveTo('RenWu', { x: -760, y: floor }, 0.6),
    write('RenQi', '0'),
    play('儿子', '惊讶', 0.6),
  ],
  lost: [
    regret.told,
    moveTo('RenWu', { x: 120, y: floor }, 0.3),
    play('爸爸', '走'),
    moveTo('爸爸', { x: -220, y: -420 }, 0.7),
    play('爸爸', '待机'),
    say('爸爸', '老婆，晚上吃啥？', 'happy'),
    sound('alarm'),
    write('RenQi', '999999'),
    play('nv', '生气', 0.5),
    say('nv', '吃你！', 'angry'),
    play('爸爸', '跑'),
    moveTo('爸爸', { x: -560, y: -420 }, 0.4),
  ],
  roads: {
    win: [tap('开始'), ...sides.flatMap((side, i) => [dodge('PengZhuang', ['作业'], lanes.names, `牌${i + 1}`), tap(side)])],
    lose: [tap('开始'), pause(80)],
  },
});
