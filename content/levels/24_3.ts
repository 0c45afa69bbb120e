/*
 * Builds a level in which six visitors in turn make a claim at a desk, and one of three objects is
 * picked to test it, until the last visitor needs the steelyard from the counter. Figures,
 * drawings and the table of rounds are prepared first and then handed to duel24, with Level_24_3
 * as the script. One index ties them together: it finds a claim, its speaker, his voice and his
 * record in the folder. Touches pass control on through named steps such as updateIsWinGame.
 */
import { Skeleton } from '#engine';
import { ARRESTED, Level_24_3, PASSED } from '../../src/script/game/Game_24/Level_24_3';
import { dumbbell } from '../art/cast/idol';
import { both } from '../art/figure/face';
import type { FigureRecord } from '../art/figure';
import { counter } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { compose, draw, place, resized, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { hat, nothing, onFace } from '../art/wardrobe';
import { label, node, ref } from '../kit';
import {
  area, bone, byName, finish, freely, gameOver, handOver, hide, meanwhile, moveBy, moveTo, onTake, onTap, play, popUp, prop, put,
  say, sound, tap, tell, turnTo, wait,
} from '../kit/level';
import { duel24, pick, retort, said, type Round } from '../kit/level/duel';
import { duelBubble, duelist } from '../kit/level/duelCast';

/**
 * Drawn upright, with the drop above the nozzle. It serves as a choice and also as the bottle over
 * the desk, where an angle of 150 turns the drop downwards.
 */
const eyeDrops = draw(
  172,
  172,
  path('M86 2q13 17 0 23q-13 -6 0 -23z', '#49b6ff'),
  path('M75 30h22l7 28H68z', '#ffffff'),
  box(60, 54, 52, 18, 6, '#2f9bf4'),
  path('M52 72H120Q130 82 130 96V154Q130 168 116 168H56Q42 168 42 154V96Q42 82 52 72z', '#bfe8ff'),
  box(42, 98, 88, 50, 0, '#ffffff'),
  oval(86, 123, 32, 19, '#2f6fd0'),
  oval(86, 123, 27, 14, '#ffffff'),
  disc(86, 123, 12, '#2f6fd0'),
  disc(86, 123, 5, '#2b2238'),
);
/** Nothing to write with lies beside it. */
const examPaper = draw(
  172,
  172,
  path('M30 6H142V166H30z', '#c9bda6'),
  box(30, 4, 112, 156, 4, '#ffffff'),
  line('M58 26H114', '#e8455a', 9),
  [54, 84, 114].map((y) => [line(`M44 ${y}H100`, '#5b4a78', 6), line(`M44 ${y + 14}H128`, '#d5cfe2', 4), box(112, y - 9, 16, 16, 3, '#d5cfe2')]),
);
/**
 * The keys have to match the object names in the rounds, six times three. A string names an icon,
 * which is later made at size 172. A finished picture is passed on as it is, so it needs that size
 * already, which is why the dumbbell is resized.
 */
const proofs: Record<string, IconName | Picture> = {
  皮吸盘: 'plunger',
  梳子: 'hair-pick',
  帽子: 'billed-cap',
  螺丝刀: 'screwdriver',
  考卷: examPaper,
  放大镜: 'magnifying-glass-tilted-left',
  眼药水: eyeDrops,
  闹钟: 'alarm-clock',
  尺子: 'straight-ruler',
  磁铁: 'magnet',
  海绵: 'sponge',
  哑铃: resized(dumbbell, 172),
  剪刀: 'scissors',
  耳钉: 'gem-stone',
  墨镜: 'sunglasses',
  喜糖: 'candy',
  警灯: 'police-car-light',
  纸巾: 'roll-of-paper',
};

/** Where visitors are checked; the script lets them come there from outside. */
const DESK = -165;
const SKIN = '#ffd9bd';
/** Where the steelyard lies, over what is said. */
const SHELF = { x: 288, y: -92 };

/**
 * The outer oval is traced one way round and the inner one the other way, so the filling leaves
 * the middle open. Radii of 50 and 38 make the band 12 wide at the sides.
 */
const ring = onFace(path('M-50 -44a50 26 0 1 0 100 0a50 26 0 1 0 -100 0zM-38 -44a38 17 0 1 1 76 0a38 17 0 1 1 -76 0z', '#e8455a'));
/** The lid is off, and somebody runs in there. */
const openSkull = onFace(
  oval(0, -62, 66, 26, '#8f3f55'),
  place(icon('hamster'), -44, -146, { width: 88 }),
  path('M-66 -62a66 26 0 0 0 132 0a66 16 0 0 1 -132 0z', SKIN),
  place(icon('gear'), 52, -150, { width: 46 }),
);
const shut = onFace(both((side) => [oval(side * 30, 2, 22, 20, SKIN), line(`M${side * 30 - 16} 4q16 12 32 0`, '#3b2f4a', 6)]));
/**
 * Marks stand 21 apart, from y 10 to y 430. Where i divides by five the remainder is 0, and the
 * mark is 22 long instead of 12.
 */
const tape = draw(50, 440, box(6, 0, 34, 440, 4, '#ffd23f'), Array.from({ length: 21 }, (_, i) => line(`M6 ${i * 21 + 10}h${i % 5 ? 12 : 22}`, '#5a4440', 4)));
/**
 * The digits 190 are drawn as strokes. The round parts end 0.1 beside their start, because an SVG
 * arc between two equal points is not drawn at all.
 */
const tall = draw(150, 70, box(0, 0, 150, 70, 14, '#fffdf2'), line('M30 16V54M72 36a13 11 0 1 1 0.1 0M84 26Q84 50 68 54M118 16a12 19 0 1 0 0.1 0', '#c2374a', 9));
const painted = draw(110, 110, [0, 1, 2].map((row) => [box(8, row * 34 + 6, 42, 28, 9, '#8a4b2d55'), box(58, row * 34 + 6, 42, 28, 9, '#8a4b2d55')]));
const smeared = draw(130, 120, oval(65, 60, 62, 56, SKIN), disc(65, 78, 5, '#c98d6c'), line('M22 40q20 12 40 0M80 92q14 8 26 -4', '#8a4b2d55', 9));
/**
 * The middle lock hangs down to y -12, past the lower end of the third eye at -23. A shorter lock
 * at x 0 would show the eye before the fringe is cut.
 */
const fringe = onFace(path('M-78 -50Q-70 -104 0 -108Q70 -104 78 -50L70 -14L54 -34L38 -12L20 -34L0 -12L-20 -34L-38 -12L-54 -34L-70 -14z', '#2b2238'));
const thirdEye = onFace(oval(0, -46, 15, 23, '#ffffff'), oval(0, -46, 9, 14, '#f0a818'), disc(0, -46, 6, '#2b2238'));
const raised = draw(380, 300, [70, 310].map((x) => [line(`M${x < 190 ? 120 : 260} 270Q${x} 210 ${x} 90`, '#e0203c', 52), disc(x, 54, 27, SKIN)]));
const robe = draw(300, 260, path('M86 6Q150 -8 214 6Q262 60 292 250Q150 274 8 250Q38 60 86 6z', '#e0203c'), line('M12 242Q150 264 288 242', '#ffd54a', 10));
const steelyard = draw(
  250,
  120,
  line('M12 30H238', '#fffdf2', 28),
  path('M180 58H248L238 92H190zM8 54H64V112H8z', '#fffdf2'),
  line('M12 30H238', '#7a3b1d', 17),
  [70, 95, 120, 145, 170].map((x) => disc(x, 30, 5, '#ffe08a')),
  line('M214 34V64M36 34V60', '#4a4566', 6),
  path('M186 64H242L233 86H195z', '#f5b82e'),
  box(14, 60, 44, 46, 10, '#4a4566'),
);

/**
 * The place is counted from the desk, so -455 there is -620 in the scene, out at the left. The
 * const type parameter keeps the names of a record's own bones as literal types.
 */
const visitor = <const B extends string = never>(record: FigureRecord<B>) =>
  duelist(record, -455, { inside: '前台', also: ['shuohua', 'daiji'] });
/**
 * The order of the keys is the order of the rounds, so a visitor moves together with his round and
 * his record. Extra bones work as switches: a picture placed on one goes when bone() turns it off,
 * as the veil does with 红盖头. Where a slot has several pictures, an entry of nothing leaves the
 * plain figure in view.
 */
const visitors = {
  对手: visitor({ look: 'uncle', hair: 'bald', wear: 'shirt', bones: { 痕迹: { on: 'head' } }, slots: { 红印: { on: '痕迹', picture: ring } } }),
  学者: visitor({
    look: 'man', hair: 'bald', build: 'slim', glasses: 'round', beard: 'thin', wear: 'scholar',
    slots: { 打开脑壳: { on: 'head', pictures: { 正常: nothing, 打开脑壳: openSkull } } },
  }),
  明星: visitor({
    look: 'groom',
    bones: { 眨眼: { on: 'head' }, 190: { on: 'root' }, 盒尺打开: { on: 'root' } },
    slots: {
      闭眼: { on: '眨眼', picture: shut },
      尺子: { on: '盒尺打开', picture: tape, x: 125, y: 220 },
      身高: { on: '190', picture: tall, x: 150, y: 478 },
    },
  }),
  铁人: visitor({
    look: 'swimmer',
    bones: { 去掉腹肌: { on: 'torso' }, 吸铁石: { on: 'torso' } },
    slots: {
      腹肌: { on: 'torso', picture: painted, y: 40, under: 'head' },
      擦掉: { on: '去掉腹肌', picture: smeared, y: 40 },
      磁铁: { on: '吸铁石', picture: icon('magnet'), y: 70, width: 110 },
      小臂: { on: 'handRight', pictures: { 小臂: nothing, 哑铃小臂1: dumbbell, 哑铃小臂2: compose([{ picture: dumbbell, x: 0, y: 0 }], { width: 110, height: 230 }) } },
    },
  }),
  神仙: visitor({
    look: 'general', hat: null, beard: null,
    bones: { 剪掉刘海: { on: 'head' }, 耳钉: { on: 'head' } },
    slots: {
      天眼: { on: 'head', picture: thirdEye },
      刘海: { on: '剪掉刘海', picture: fringe },
      宝石: { on: '耳钉', picture: icon('gem-stone'), x: -84, y: 50, width: 44 },
    },
  }),
  新娘: visitor({
    look: 'boss', wear: 'tang', colour: '#e0203c',
    bones: { 红盖头: { on: 'head' }, 遮盖: { on: 'torso' } },
    slots: {
      袍子: { on: '遮盖', picture: robe, under: 'head' },
      身体: { on: 'torso', pictures: { 身体: nothing, 举手身体: raised }, y: 120, under: 'head' },
      盖头: { on: '红盖头', picture: hat('bridal') },
    },
  }),
};
/**
 * Object.keys keeps the written order for names that aren't whole numbers, so names[0] is 对手 and
 * names[5] is 新娘. Speakers, voices and NodeAniArr depend on this.
 */
const names = Object.keys(visitors) as (keyof typeof visitors)[];

/**
 * The claim comes first, then three pairs of an object and the reply to it. The right pair stands
 * directly after the claim, and the winning road and the happy voice rely on that place. In the
 * last round the winning road taps the steelyard instead of picking a pair.
 */
const rounds: readonly Round[] = [
  ['我是真光头！', ['皮吸盘', '啵！如假包换！'], ['梳子', '梳啥？查错了！'], ['帽子', '挺帅！可没用！']],
  ['我一脑袋学问！', ['螺丝刀', '轻点！它在加班！'], ['考卷', '没带笔，白考！'], ['放大镜', '找头皮屑？查错了！']],
  ['我不是蜡像！', ['眼药水', '看！我眨眼了！'], ['闹钟', '蜡像也不困！'], ['尺子', '蜡像也一米九！']],
  ['我肌肉铁打的！', ['磁铁', '咣！吸住了！'], ['海绵', '哎，擦花了！'], ['哑铃', '举得动，不算铁！']],
  ['我二郎神，三只眼！', ['剪刀', '看！第三只在这儿！'], ['耳钉', '好看！可不是眼睛！'], ['墨镜', '缺个镜片！查错了！']],
  ['看新娘？用秤杆挑！', ['喜糖', '真甜！脸都不看啦？'], ['警灯', '我投降！可脸呢？'], ['纸巾', '隔着盖头擦啥？']],
];

const paper = draw(440, 250, box(4, 8, 436, 242, 14, '#b9a58a'), box(0, 0, 434, 242, 14, '#fffdf2'), line('M30 84H404', '#e0b24a', 5));
/** What helps to check the right thing, below what was said: that is soon gone. */
const records = [
  '头顶特别滑，\n什么都吸得住。',
  '脑子特别好使，\n就是盖子拧得紧。',
  '从来不眨眼，\n除非眼睛进了水。',
  '浑身是铁，\n见了磁铁走不动。',
  '三只眼。\n刘海好久没剪了。',
  '盖头只让秤杆挑，\n图个称心如意。',
];
/**
 * The heading is the claim of the same round, so 资料2 shows rounds[2][0] above records[2]. A record
 * without a round would throw here. Long texts shrink to fit their boxes.
 */
const record = (text: string, round: number) =>
  prop(
    paper,
    { inside: '信息文件夹1', hidden: true },
    node('名', { y: 78, width: 380, height: 60, color: 0xc2374a }, label(rounds[round]![0], { size: 38, overflow: 'shrink' })),
    node('字', { y: -34, width: 390, height: 130, color: 0x3b2f4a }, label(text, { size: 35, overflow: 'shrink' })),
  );
const closes = freely(onTap(hide('信息文件夹1')));
/**
 * Both ways of losing in the lists end with these steps. gameOver comes last, after a wait of 2.4,
 * so that the letter can be read.
 */
const complaint = [sound('alarm'), popUp('结束画面'), wait(2.4), gameOver()];

/**
 * A tap on the steelyard closes the folder, moves the steelyard from the shelf to x -35 and then
 * up to -15, and takes the veil off between the two moves. updateIsWinGame comes last, once her
 * face is in view. The tap leaves the angle at 20, so overGame2 and undone both set it back to 0
 * along with the place. Sounds are keyed by the spoken text, and the first reply of a round gets
 * the happy voice. The losing road takes entry 3 in the second and fifth rounds and entry 1 in the
 * three between and before.
 */
export default duel24(3, {
  name: '请证明你是你',
  title: '六位客人，一位都别查错',
  hint: '别听他说，动手试！桌上的文件夹里，写着每个人的秘密。',
  hints: { 5: '新娘的脸，问是问不出来的：\n点桌上的秤，用秤杆挑开红盖头！' },
  answer: ['最后用桌上的秤，挑开新娘的红盖头。'],
  room: room('bank'),
  music: 'playful',
  script: Level_24_3,
  lives: 0,
  fields: { NodeAniArr: names.map((name) => ref(name, Skeleton)) },
  tile: { 对手: [0, 0] },
  things: {
    前台: area({ x: DESK, width: 10, height: 10 }),
    主角: duelist('secretary', 235),
    柜台: prop(counter({ width: 270, height: 190 }), { x: 245, y: -215 }),
    信息文件夹: prop(icon('file-folder'), { x: 152, y: -92, width: 92, zIndex: 5 }),
    秤: prop(steelyard, { ...SHELF, width: 165, zIndex: 6 }),
    // Behind whoever he comes for: their faces stay in sight.
    baoan: duelist('policeman', -1000, { inside: '前台' }),
    ...visitors,
    马桶搋: prop(icon('plunger'), { x: DESK, y: 170, width: 130, hidden: true, zIndex: 8 }),
    眼药水: prop(eyeDrops, { x: DESK + 68, y: 120, width: 120, angle: 150, hidden: true, zIndex: 8 }),
    擦脸纸巾: prop(icon('roll-of-paper'), { x: DESK, y: 60, width: 130, hidden: true, zIndex: 8 }),
    npcSayNode: duelBubble(DESK, ['看！第三只在这儿！']),
    信息文件夹1: area({ x: 0, y: 330, width: 440, height: 250, hidden: true, zIndex: 40 }),
    ...(Object.fromEntries(records.map((each, i) => [`资料${i}`, record(each, i)])) as Record<'资料0', ReturnType<typeof record>>),
    结束画面: prop(
      draw(520, 330, box(6, 12, 514, 318, 20, '#8a6a4a'), box(0, 0, 512, 318, 20, '#fffdf2'), box(0, 0, 512, 84, 20, '#e8455a')),
      // Below the faces.
      { y: -425, hidden: true, zIndex: 41 },
      node('名', { y: 122, width: 440, height: 70 }, label('投诉信', { size: 50 })),
      node('字', { y: -36, width: 450, height: 180, color: 0x3b2f4a }, label('我是谁，\n您到底没查清！', { size: 48, overflow: 'shrink' })),
    ),
  },
  touches: {
    信息文件夹: freely(onTap(finish('看资料'), popUp('信息文件夹1'))),
    ...(Object.fromEntries(records.map((_, i) => [`资料${i}`, closes])) as Record<'资料0', typeof closes>),
    // His claim is soon gone from the screen.
    ...byName(names, (_, i) => freely(onTap(tell(rounds[i]![0])))),
    秤: onTake(
      finish('yincangxuanxiang'),
      hide('信息文件夹1'),
      meanwhile(turnTo('秤', 20, 0.4)),
      moveTo('秤', { x: DESK + 130, y: 90 }, 0.4),
      sound('magic'),
      bone('新娘', '红盖头', false),
      moveTo('秤', { x: DESK + 150, y: 200 }, 0.3),
      wait(0.4),
      handOver(finish('updateIsWinGame')),
    ),
  },
  lists: {
    信息文件夹2: [hide('信息文件夹1')],
    overGame1: [play('主角', '哭'), say('主角', '她的脸，我都没看见……', 'sad'), complaint],
    overGame2: [
      meanwhile(moveTo('秤', SHELF, 0.3), turnTo('秤', 0, 0.3)),
      // Whoever was let pass under the veil comes back without it.
      bone('新娘', '红盖头', false),
      moveTo('新娘', { x: 0, y: visitors.新娘.place.y! }, 0.5),
      play('主角', '惊讶'),
      say('主角', '老……老板？！', 'surprised'),
      say('新娘', '抽查不合格！有客人查错了！', 'angry'),
      play('主角', '难过'),
      complaint,
    ],
  },
  speakers: Object.fromEntries(names.map((name, round) => [round, name])),
  pictures: Object.fromEntries(Object.entries(proofs).map(([name, drawing]) => [name, typeof drawing === 'string' ? icon(drawing, { size: 172 }) : drawing])),
  rounds,
  // It is the visitors who talk about the checks. Whoever was checked wrongly says so before he is led off.
  sounds: {
    ...Object.fromEntries(
      rounds.flatMap(([, ...replies], round) =>
        replies.map((reply, i) => [said(reply), retort(said(reply), visitors[names[round]!].figure!.voice!, i === 0 ? 'happy' : 'sad')]),
      ),
    ),
    ...Object.fromEntries([PASSED, ARRESTED].map((text) => [text, retort(text, 'woman')])),
  },
  won: [
    hide('秤'),
    play('主角', '惊讶'),
    say('主角', '老……老板？！', 'surprised'),
    say('新娘', '抽查合格！涨工资！', 'happy'),
    play('主角', '欢呼'),
    put('baoan', { x: -600, y: -66 }),
    meanwhile(moveBy('新娘', { x: 85 }, 0.5)),
    moveTo('baoan', { x: -110, y: -66 }, 0.6),
    say('baoan', '老板？请证明你是你！', 'angry'),
    play('新娘', '哭', 0.9),
  ],
  lost: [play('主角', '难过'), say('主角', '今天没查完……', 'sad')],
  undone: [put('秤', SHELF), turnTo('秤', 0, 0)],
  revived: [handOver(play('主角', 'daiji'))],
  roads: {
    win: [...rounds.slice(0, 5).map(([, right]) => pick(right)), tap('秤')],
    // The second and the fifth visitor are led off.
    lose: [...rounds.slice(0, 5).map((round, i) => pick(round[i === 1 || i === 4 ? 3 : 1])), tap('秤')],
    revived: 1,
  },
});
