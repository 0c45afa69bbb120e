/*
 * Builds level 290, a lane runner that gathers falling curls, keeps clear of scissors and razors,
 * and meets six signs with a better and a worse side. Four separate waves of falling things are
 * handed to the script, along with the figure that stands inside the moving holder. The signs, the
 * sides and the regret wishes run in the same order and must change together. The win road plays
 * through the signs and then keeps running until the camera shows, because the run goes on after
 * the last choice.
 */
import { Skeleton } from '#engine';
import { Level_15_290 } from '../../src/script/game/Game_15/Level_15_290';
import { icon } from '../art/icons';
import { sesame } from '../art/cast/diet';
import { clouds } from '../art/cast/idol';
import { curl, hairBones, hairSlots } from '../art/cast/newHair';
import type { Picture } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { hairdo } from '../art/wardrobe';
import { component, node, ref, sprite } from '../kit';
import {
  area, bone, choice, dodge, gateFrame, level15, moveTo, pause, person, play, popUp, prop, readyGo, regrets, say, show, slides,
  sound, tap, thing, threeLanes, wear, words, write, type Option,
} from '../kit/level';

/**
 * Left option first, then right. The position in this table gives the gate its name, so the first
 * pair becomes 牌1. A picture may be an icon's name or a drawing, as with sesame.
 */
const signs: readonly (readonly [Option, Option])[] = [
  [['通宵追剧', 'television'], ['早点睡觉', 'bed']],
  [['吃黑芝麻', sesame], ['天天漂染', 'artist-palette']],
  [['使劲梳头', 'hair-pick'], ['生姜洗头', 'ginger-root']],
  [['拔根白发', 'pinching-hand'], ['按摩头皮', 'person-getting-massage']],
  [['想开点', 'balloon'], ['天天发愁', 'cloud-with-rain']],
  [['去植发', 'seedling'], ['用笔画', 'pencil']],
];
/**
 * The lane of the better option at each sign: 早点睡觉 is on the right of the first pair, 吃黑芝麻 on the
 * left of the second. The win road reads these.
 */
const sides = ['右道', '左道', '右道', '右道', '左道', '左道'] as const;

/**
 * Lower edge of the runner, shared by the lanes, the holder and its moves in the end scenes so
 * that she stays on one level.
 */
const floor = -555;
/**
 * Bound to the holder RenWu, not to the figure 小苗 inside it, so the hit area moves between lanes
 * with her.
 */
const lanes = threeLanes('RenWu', floor);
/**
 * One falling thing. The drops share a size and a starting height, so in a holder at y -300 they
 * begin at 450, under the cloud and the signboard.
 */
const falls = (name: string, picture: Picture) => node(name, { width: 110, height: 110, y: 750 }, sprite(picture));
/**
 * Three curls, one pair of scissors and one razor. It is a function so that each of the four
 * holders gets nodes of its own. The curls share one name on purpose: the win road asks for 卷发 and
 * any of the three will do.
 */
const wave = () =>
  thing({ y: -300, zIndex: 110 }, [1, 2, 3].map(() => falls('卷发', curl)), falls('剪刀', icon('scissors')), falls('推子', icon('razor')));
/**
 * One stretch of the win road, up to the named thing. What to avoid and what to catch are separate
 * lists, since a runner who merely dodged would gather no hair.
 */
const runs = (until: string) => dodge('PengZhuang', ['剪刀', '推子'], lanes.names, until, ['卷发']);

/**
 * The start list turns three hair bones off before begin.waits, so she does not stand there with
 * the long hair showing.
 */
const begin = readyGo();

/**
 * The first six lines are tied to states 1 to 6, one for each sign. The last has no state and
 * serves when the signs were right but too little hair was caught.
 */
const regret = regrets({
  speaker: '小苗',
  voice: 'girl',
  lines: [
    ...['早点睡觉', '吃黑芝麻', '生姜洗头', '按摩头皮', '想开点', '去植发'].map((wish, i) => ({ state: [`${i + 1}`], info: `都怪没${wish}！` })),
    { info: '都怪头发接得太少！' },
  ],
});

/**
 * The script's RenWu is the figure 小苗, while the scene's RenWu is the holder she runs in. The
 * count is written as 36 at the start against a goal of 147, so she is 111 short. The director
 * carries a slot 秀发 that is not shown at first; the won scene turns off her hair bones, puts that
 * slot on him and writes 0, so the hair seems to change heads. The camera must stay hidden until
 * an end scene, as the win road's last stretch runs until it appears.
 */
export default level15(290, {
  name: '一百四十七根',
  title: '帮小苗攒够147根头发',
  hint: '点跑道换位置：接住卷卷的头发，躲开剪刀和推子！牌子选对头发好的那边。',
  answer: ['睡得好、想得开，头发才多。', '剪刀一下，白攒了！'],
  room: room('riverside', { seed: 5 }),
  music: 'festive',
  data: { downTimeNum: 150, talkInfos: regret.talks },
  states: { other: ['1', '2', '3', '4', '5', '6', '-1', '-2', '-3', '-4', '-5', '-6'] },
  script: component(Level_15_290, {
    DiaoNodeArr: ref('DiaoNodeArr'),
    DiaoNodeArr1: ref('DiaoNodeArr1'),
    DiaoNodeArr2: ref('DiaoNodeArr2'),
    DiaoNodeArr3: ref('DiaoNodeArr3'),
    RenWu: ref('小苗', Skeleton),
  }),
  sounds: {
    ...regret.sounds,
    接到假发片音效_01: { kind: 'tone', name: 'coin' },
    接到错误的有音效_01: { kind: 'tone', name: 'cut' },
    变身音效_01: { kind: 'tone', name: 'magic' },
  },
  things: {
    ...begin.things,
    ...lanes.things,
    头发牌: prop(signboard({ width: 600, height: 136, colour: '#2f9a8a' }), { y: 438, zIndex: 112 }),
    头发数: words('头发', { x: -215, y: 440, size: 46, color: 0xffe9b0, zIndex: 113 }),
    RenQi: words('36', { x: -60, y: 440, size: 60, color: 0xffffff, zIndex: 113 }),
    目标: words('/ 147根', { x: 140, y: 440, size: 46, color: 0xffe9b0, zIndex: 113 }),
    WuPinKuang: thing({ y: -90, scale: 0.5, hidden: true }, signs.map((pair, i) => choice(`牌${i + 1}`, pair, gateFrame('#3fc1a8')))),
    RenWu: thing({ y: floor, width: 230, height: 430, anchorY: 0 }),
    小苗: person(
      { look: 'girl', age: 'teen', hair: 'bald', wear: 'tracksuit', colour: '#3fc1a8', bones: hairBones, slots: hairSlots },
      { inside: 'RenWu', anchorY: 0, size: 1, plays: '跑' },
    ),
    PengZhuang: area({ inside: 'RenWu', y: 400, width: 126, height: 100 }),
    DiaoNodeArr: wave(),
    DiaoNodeArr1: wave(),
    DiaoNodeArr2: wave(),
    DiaoNodeArr3: wave(),
    云: prop(clouds, { y: 548, zIndex: 111 }),
    摄像机: prop(icon('movie-camera', { flip: true }), { x: 60, y: -420, width: 130, hidden: true }),
    导演: person(
      { look: 'man', hair: 'bald', build: 'plump', beard: 'full', wear: 'hoodie', slots: { 秀发: { on: 'head', pictures: { 秀发: hairdo('wavy', 'ink') }, shown: false } } },
      { x: 560, y: -500, anchorY: 0 },
    ),
    ...regret.things,
  },
  start: [
    bone('小苗', '过桥米线型', false),
    bone('小苗', '长发', false),
    bone('小苗', '发卡', false),
    begin.waits,
    say('小苗', '点左点右，我就跑过去！', 'happy'),
    say('小苗', '洗发水广告，等我长头发！', 'happy'),
  ],
  touches: { ...begin.touches, RenWu: slides, ...lanes.touches },
  won: [
    moveTo('RenWu', { x: -180, y: floor }, 0.3),
    moveTo('导演', { x: 200, y: -500 }, 0.6),
    show('摄像机'),
    say('导演', '开拍！甩一下秀发！', 'happy'),
    sound('whoosh'),
    play('小苗', '跳舞', 0.8),
    bone('小苗', '长发', false),
    bone('小苗', '过桥米线型', false),
    bone('小苗', '两边', false),
    bone('小苗', '发卡', false),
    sound('slap'),
    wear('导演', '秀发', '秀发'),
    write('RenQi', '0'),
    play('小苗', '惊讶', 0.6),
    say('导演', '我有头发了！广告我来拍！', 'happy'),
    play('小苗', '哭', 0.8),
  ],
  lost: [
    moveTo('RenWu', { x: -180, y: floor }, 0.3),
    play('小苗', '难过'),
    regret.told,
    moveTo('导演', { x: 200, y: -500 }, 0.6),
    popUp('摄像机'),
    say('导演', '这脑门真亮！', 'happy'),
    say('导演', '改拍灯泡广告！', 'happy'),
    play('小苗', '惊讶', 0.7),
  ],
  roads: {
    win: [tap('开始'), ...sides.flatMap((side, i) => [runs(`牌${i + 1}`), tap(side)]), runs('摄像机')],
    lose: [tap('开始'), pause(70)],
  },
});
