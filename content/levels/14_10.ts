/*
 * Builds a level around a clay figure that is restored by eight cares and spoiled by two modern
 * things. `cares` and `modern` are plain tables; `careful` and `wrong` turn them into pairs of
 * name and slot, and `ORDER` picks from both to lay out the bar. Each care adds its state, changes
 * a slot of the figure and ends with the shared `counted`, which names the list 开馆 and through it
 * finishes `WinOrOver`. A modern thing only warns while the state 提醒 is missing; after that it
 * spoils the figure and finishes `WinOrOver` as well.
 */
import { Skeleton } from '#engine';
import { Level_14_10 } from '../../src/script/game/Game_14/Level_14_10';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line, oval, path } from '../art/shapes';
import { garment, madeFace, nothing, onFace, onHead, wig } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  area, bone, countTo, drag, dropped, finish, goOn, hide, jumpBy, handOver, level14, LOW_PICTURE, meanwhile, moveTo,
  onTap, person, play, popUp, prop, say, show, slot, sound, useUp, wait, wear, win, type Acts, type Ends, type Slot,
} from '../kit/level';

/**
 * Also given to `madeFace`, so that the crying face has the same skin as the body it covers.
 */
const CLAY = '#cfa680';
/**
 * Spread into both 兵马俑 and 新俑, so the one who takes the place at the end is of the same clay.
 */
const clay = { skin: CLAY, hairColour: '#a97f5d', colour: '#c39a76', second: '#a97f5d' } as const;
/**
 * Factors for x: a shape written once for the right side is mirrored by -1.
 */
const [left, right] = [-1, 1];

const lips = onFace(path('M-34 46Q-16 32 0 40Q16 32 34 46Q16 72 0 70Q-16 72 -34 46z', '#e3122f'));
/**
 * Two arcs between the same ends make a crescent: the upper one peaks at y = -43.5 and the lower
 * one at -36.5, so a brow is 7 thick in the middle.
 */
const brows = onFace([left, right].map((side) => path(`M${side * 16} -30Q${side * 44} -56 ${side * 70} -32Q${side * 44} -42 ${side * 16} -30z`, '#2c2430')));
const rouge = onFace([left, right].map((side) => oval(side * 52, 26, 22, 15, '#ff6f7d')));
const crack = onFace(line('M-64 -66l18 26l-14 14l24 30l-10 22', '#7a5640', 6));
/**
 * Shares the slot 裂缝 with `crack` and replaces it there, so it need not hide the whole line. From
 * x = -86 to -10 it still lies across the place where the crack ran, between -64 and -36.
 */
const plaster = onFace(place(icon('adhesive-bandage'), -86, -72, { width: 76 }));
/** Rouge, with its mirror. */
const compact = draw(96, 100, disc(48, 34, 34, '#3b2f4a'), disc(48, 34, 27, '#cfe6f7'), line('M34 40L50 20M44 46L58 28', '#ffffff', 5), oval(48, 74, 44, 25, '#3b2f4a'), oval(48, 70, 36, 18, '#ff8f9a'), oval(40, 66, 14, 5, '#ffb9c0'));
const knot = wig('topknot', 'ink');
const web = onHead(line('M-110 40L-20 -20M-110 40L-66 -60M-110 40L-10 44M-84 -18Q-56 -10 -50 34M-58 -38Q-28 -22 -28 40', '#857c96c0', 4));
/**
 * The pattern is anchored at both ends, so only parts with exactly these names are taken and the
 * arms stay clay. The colours are those of 活俑, who therefore looks like the painted figure when he
 * replaces it.
 */
const paint = garment({ look: 'soldier', wear: 'armour', colour: '#e0352f', second: '#2f8fd0' }, /^(torso|skirt|collar|seat)$/);
/**
 * The top slab is drawn over the block and reaches 14 less to each side of the picture, as does
 * the front below it; the darker first box shows as an edge around them.
 */
const stand = draw(430, 190, box(0, 20, 430, 170, 12, '#8d7f9f'), box(14, 0, 402, 40, 14, '#d9cfe2'), box(14, 40, 402, 150, 8, down('#b9adc8', '#9c8fb0')));

type State = '1' | '2' | '3' | '4' | '5' | '7' | '8' | '9' | '-1' | '-2' | '提醒';
type Acting = Acts<'兵马俑' | '俑声' | 'JiShu2' | '修复师', '开馆', never>;

/** He speaks with the mouth that he has by now. */
const speaks = (text: string): Acting[] => [finish('ZuiChun'), goOn(), say('俑声', text), finish('ZuiBa'), play('兵马俑', 'daiji')];
/**
 * One counter for all the cares. The 8 has to agree with the entries of `cares` and with the
 * states under `win`, so a further care means a change in all three places.
 */
const counted = countTo(8, 'JiShu2', '开馆');

interface Care {
  picture: Picture;
  state: State;
  /**
   * The name of the slot that `useUp` is given along with this one. It also has to stand in
   * `later`, and may come from `modern`, as 手机 does after 创可贴.
   */
  next?: string;
  acts: readonly Acting[];
}

/**
 * `satisfies` checks each entry but keeps the literal keys, from which `CareName` is made. The
 * `next` names form chains: 扫帚 leads to 眉笔 and that to 腮红. With five of the ten slots in `later`,
 * the bar starts with 扫帚, 篮子, 创可贴, 红颜料 and 墨镜. No care asks for another's state; only these chains
 * hold some of them back.
 */
const cares = {
  扫帚: { picture: icon('broom'), state: '7', next: '眉笔', acts: [wear('兵马俑', '蛛网', '无'), speaks('痒了我两千年！')] },
  篮子: { picture: icon('basket'), state: '9', next: '口红', acts: [wear('兵马俑', '鸟窝', '无'), speaks('我的邻居呢？')] },
  创可贴: { picture: icon('adhesive-bandage'), state: '8', next: '手机', acts: [wear('兵马俑', '裂缝', '创可贴')] },
  红颜料: { picture: icon('artist-palette'), state: '5', next: '发髻', acts: [wear('兵马俑', '彩甲', '彩甲'), speaks('我本来就是彩色的！')] },
  眉笔: { picture: icon('crayon'), state: '1', next: '腮红', acts: [wear('兵马俑', '眉', '眉')] },
  口红: { picture: icon('lipstick'), state: '4', acts: [speaks('将军也要涂？')] },
  发髻: { picture: draw(220, 150, place(knot, -50, -16)), state: '3', acts: [wear('兵马俑', '发髻', '发髻'), speaks('头顶不冷了！')] },
  腮红: { picture: compact, state: '2', acts: [wear('兵马俑', '腮', '腮')] },
} as const satisfies Record<string, Care>;
type CareName = keyof typeof cares;

/** Nobody had these two thousand years ago. */
const modern = {
  墨镜: { picture: icon('sunglasses'), spoils: '-1', slot: '镜', warns: '秦朝哪有墨镜！', startled: '天怎么黑了？！' },
  手机: { picture: icon('mobile-phone'), spoils: '-2', slot: '机', warns: '秦朝有信号吗？', startled: '砖头怎么发光？！' },
} as const;

/** Whatever comes later takes the place of what it comes for: nothing else moves under the finger. */
const ORDER = ['扫帚', '眉笔', '腮红', '篮子', '口红', '创可贴', '手机', '红颜料', '发髻', '墨镜'];
/**
 * Kept as pairs, not as an object, because the bar looks them up by name in `ORDER`. The cast
 * widens the entries to `Care`, as some of them have no `next`. `counted` stands after the acts,
 * so the last care is seen and heard before the level is settled.
 */
const careful = Object.entries(cares as Record<string, Care>).map(([name, { picture, state, next, acts }]) => [
  name,
  slot<string, Ends | '开馆', State>(
    picture,
    dropped('兵马俑', { adds: [state] }, useUp(name, next), sound('magic'), acts, counted),
    dropped('修复师', {}, say('修复师', '给他用，不是我！')),
  ),
]);
/**
 * 提醒 is shared by both things: a warning about 墨镜 also counts for 手机, and the next drop of either
 * one spoils. The case that needs 提醒 stands first, since the other would fit too. The thing is
 * hidden, not used up, and `ChongXin-1` or `ChongXin-2` shows it again. `slot` is renamed to
 * `worn` here because the function `slot` is called inside.
 */
const wrong = Object.entries(modern).map(([name, { picture, spoils, slot: worn, warns, startled }]) => [
  name,
  slot<string, Ends | '开馆', State>(
    picture,
    dropped('兵马俑', { if: ['提醒'], adds: [spoils] }, hide(name), sound('pop'), wear('兵马俑', worn, worn), finish('pauseTime'), say('俑声', startled, 'scared'), handOver(finish('WinOrOver'))),
    dropped('兵马俑', { adds: ['提醒'] }, say('修复师', warns, 'angry')),
    dropped('修复师', {}, say('修复师', '上班呢，别闹！')),
  ),
]);

/**
 * Each name in `ORDER` needs a pair in `careful` or `wrong`: `find` would give undefined, and
 * `Object.fromEntries` throws on that. `lost` takes off 眉, 腮, 发髻 and 彩甲; the lists ChongXin1, 2, 3
 * and 5 put them back, numbered like the states of those cares. What was swept, carried off or
 * plastered stays done. 活俑 has the place and size of 兵马俑, so the change in `won` happens without a
 * jump.
 */
export default level14(10, {
  name: '兵马俑补妆',
  title: '博物馆要开门，给兵马俑补妆',
  hint: '先扫蛛网、搬鸟窝、贴裂缝，再上颜色。秦朝没有的东西，别给他用！',
  answer: ['秦朝没有的，他用不惯。', '先扫干净，再上妆！'],
  room: room('museum', { ...LOW_PICTURE, furnished: false }),
  music: 'playful',
  script: component(Level_14_10, { NodeSpine: ref('兵马俑', Skeleton) }),
  things: {
    JiShu2: area({ width: 10, height: 10 }),
    展台: prop(stand, { x: -95, y: -375 }, node('年纪', { y: -28, color: 0x4b2f3f }, label('两千岁', { size: 44 }))),
    兵马俑: person(
      {
        look: 'soldier',
        ...clay,
        hair: 'bald',
        hat: null,
        marks: [],
        voice: 'grandpa',
        animations: { daiji: 'idle', shuohua_hkz: 'talk-happy', shuohua_nkz: 'talk' },
        bones: { 失败表情: { on: 'head' }, 失败魂魄: { on: 'head' } },
        slots: {
          彩甲: { on: 'hips', pictures: { 彩甲: paint, 无: nothing }, shown: '无', under: 'armLeft' },
          好看嘴巴: { on: 'head', pictures: { 好看闭嘴: lips, 待机闭嘴: nothing }, shown: '待机闭嘴', under: 'mouth' },
          腮: { on: 'head', pictures: { 腮: rouge, 无: nothing }, shown: '无', under: 'mouth' },
          眉: { on: 'head', pictures: { 眉: brows, 无: nothing }, shown: '无' },
          裂缝: { on: 'head', pictures: { 裂缝: crack, 创可贴: plaster } },
          发髻: { on: 'head', pictures: { 发髻: knot, 无: nothing }, shown: '无' },
          鸟窝: { on: 'head', pictures: { 鸟窝: icon('nest-with-eggs'), 无: nothing }, y: 178, width: 130 },
          蛛网: { on: 'head', pictures: { 蛛网: web, 无: nothing } },
          镜: { on: 'head', pictures: { 镜: icon('sunglasses'), 无: nothing }, shown: '无', y: 66, width: 150 },
          机: { on: 'handRight', pictures: { 机: icon('mobile-phone'), 无: nothing }, shown: '无', width: 70 },
          苦脸: { on: '失败表情', picture: madeFace('crying', CLAY) },
          魂: { on: '失败魂魄', picture: icon('ghost'), x: 60, y: 220, width: 120 },
        },
      },
      { x: -95, y: -20, size: 1.3, plays: 'daiji', also: ['daiji', 'shuohua_hkz', 'shuohua_nkz'] },
    ),
    俑声: area({ x: -95, y: 190, width: 120, height: 120, voice: 'grandpa' }),
    修复师: person({ look: 'woman', wear: 'doctor', glasses: 'round', hair: 'bun', holds: 'paintbrush' }, { x: 245, y: -150 }),
    活俑: person({ look: 'soldier', colour: '#e0352f', second: '#2f8fd0', hat: null, hair: 'topknot', hairColour: 'ink', voice: 'grandpa' }, { x: -95, y: -20, size: 1.3, hidden: true }),
    新俑: person({ look: 'woman', ...clay, wear: 'armour', glasses: 'round', hair: 'bun', mood: 'surprised', holds: 'paintbrush' }, { x: -95, y: -60, size: 1.15, hidden: true }),
    游客: person('girl', { x: 540, y: -260 }),
  },
  states: { win: ['1', '2', '3', '4', '5', '7', '8', '9'], other: ['-1', '-2', '提醒'] },
  start: [bone('兵马俑', '失败表情', false), bone('兵马俑', '失败魂魄', false), say('修复师', '要开门了，他这样…', 'scared')],
  bar: Object.fromEntries(ORDER.map((name) => [...careful, ...wrong].find(([each]) => each === name)!)) as Record<CareName | keyof typeof modern, Slot<never, Ends | '开馆', State>>,
  later: ['眉笔', '口红', '手机', '发髻', '腮红'],
  touches: {
    兵马俑: onTap(speaks('轻点！我是文物！')),
    修复师: onTap(say('修复师', '秦朝没有的，别给他用！')),
  },
  lists: {
    开馆: [finish('WinOrOver')],
    WanCheng_Win: [win()],
    ChongXin1: [wear('兵马俑', '眉', '眉')],
    ChongXin2: [wear('兵马俑', '腮', '腮')],
    ChongXin3: [wear('兵马俑', '发髻', '发髻')],
    ChongXin4: [finish('ZuiBa')],
    ChongXin5: [wear('兵马俑', '彩甲', '彩甲')],
    'ChongXin-1': [wear('兵马俑', '镜', '无'), show('墨镜')],
    'ChongXin-2': [wear('兵马俑', '机', '无'), show('手机')],
  },
  won: [
    sound('magic'),
    hide('兵马俑'),
    popUp('活俑'),
    play('活俑', '欢呼'),
    play('修复师', '惊讶'),
    say('活俑', '两千年了，换岗！', 'happy'),
    jumpBy('活俑', { x: 330, y: -130, height: 90 }, 0.5),
    play('活俑', '跑'),
    sound('whoosh'),
    hide('修复师'),
    popUp('新俑'),
    meanwhile(moveTo('活俑', { x: 640, y: -150 }, 0.6)),
    wait(0.7),
    moveTo('游客', { x: 240, y: -260 }, 0.5),
    play('游客', '指'),
    say('游客', '这个还戴眼镜！', 'surprised'),
    wait(0.6),
  ],
  lost: [
    sound('gasp'),
    ['眉', '腮', '发髻', '彩甲'].map((each) => wear('兵马俑', each, '无')),
    wear('兵马俑', '好看嘴巴', '待机闭嘴'),
    bone('兵马俑', '失败表情', true),
    bone('兵马俑', '失败魂魄', true),
    play('修复师', '惊讶'),
    say('修复师', '完了！颜色全吓掉了！', 'scared'),
    say('俑声', '这不是我！', 'sad'),
  ],
  revived: [say('修复师', '稳住！再来！')],
  roads: {
    win: (['红颜料', '扫帚', '篮子', '创可贴', '眉笔', '口红', '腮红', '发髻'] as const).map((name) => drag(name, '兵马俑')),
    lose: [drag('红颜料', '兵马俑'), drag('墨镜', '兵马俑'), drag('墨镜', '兵马俑')],
  },
});
