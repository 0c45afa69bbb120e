/*
 * Sets up a disguise puzzle played under the eyes of a watcher who turns round at intervals. The
 * path runs through numbered states: pulling off the sheet gives 1, touching the doll gives 2 and
 * opens the card panels, and the tomato dragged onto the heroine adds 6. The cards in between only
 * send their own name to the script through clickBtn. One figure record serves the heroine, her
 * double for the ending and the poster that shows the goal, so they share the same slots and
 * pictures.
 */
import { ClipPlayer, Layout } from '#engine';
import { Level_15_208 } from '../../src/script/game/Game_15/Level_15_208';
import * as ladies from '../art/cast/courtLadies';
import type { FigureRecord } from '../art/figure';
import { aroundJoint } from '../art/figure/worn';
import { icon } from '../art/icons';
import { well } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { onFace, onHead } from '../art/wardrobe';
import { button, clip, component, label, node, sprite } from '../kit';
import {
  area, bone, bubble, caption, checkWin, drag, dropped, fadeTo, finish, handOver, headOnly, hide, level15, lines, meanwhile,
  moveHome, moveTo, onTake, onTap, onTouch, person, play, prop, reach, say, shake, show, sound, step, tap, wait, wear,
  type Thing,
} from '../kit/level';

// Her disguises

const floury = onFace(oval(0, 0, 92, 82, '#ffffffd9'), [-1, 1].map((side) => disc(side * 34, 0, 17, '#6b6585')), line('M-22 44Q0 36 22 44', '#6b6585', 7));
/**
 * Every second strip is slanted by 12 at each end: the one at y -8 runs from 4 down to -20. The
 * eyes come after the strips so that the tape does not cover them.
 */
const taped = onFace([-34, -8, 20, 46].map((y, i) => line(`M-84 ${y + (i % 2) * 12}L84 ${y - (i % 2) * 12}`, '#c9a35f', 20)), disc(-30, 4, 11, '#3a2f45'), disc(32, 4, 11, '#3a2f45'));
/**
 * A dot of 4 by 2 in a skin tone. It gives the key 正常头 a picture of its own while leaving the face
 * practically uncovered.
 */
const bare = onFace(oval(0, 60, 2, 1, '#ffd2b3'));
const mask = onFace(oval(0, 8, 78, 66, '#fff3dc'), disc(-30, 0, 14, '#3a2f45'), disc(30, 0, 14, '#3a2f45'), path('M-32 36Q0 66 32 36z', '#f8394b'));
/**
 * Extra shapes in more are given in coordinates around the joint, not in those of the shifted
 * gown. The nurse's cross is passed in this way.
 */
const dressed = (main: string, trim: string, ...more: string[]): Picture =>
  aroundJoint(place(ladies.dressed('瘦', '白', { main, trim }), -160, -240), more);
/**
 * Both bars share the centre 0, -58: the upright spans y -80 to -36, the crossbar x -22 to 22 and
 * y -66 to -50. Move them together.
 */
const cross = [box(-8, -80, 16, 44, 3, '#f8394b'), box(-22, -66, 44, 16, 3, '#f8394b')];
/**
 * Each row is x, y and radius. The exclamation marks silence the check for missing values, so a
 * row with fewer than three numbers would compile and still draw a broken blot.
 */
const ketchup = onHead([[-60, -90, 18], [50, -110, 14], [-24, 30, 20], [64, -20, 12], [10, 96, 22]].map(([x, y, r]) => disc(x!, y!, r!, '#e0323e')));

/**
 * The slot 尖刀 hangs on the bone 长枪, so switching off that one bone hides whichever weapon is
 * chosen. The mask has its own bone and is independent of the pictures in 面粉头. Satisfies checks
 * the record against the bone names but keeps the literal types of its keys.
 */
const heroine = {
  look: 'girl',
  hair: 'long',
  wear: 'tshirt',
  voice: 'girl',
  animations: { daiji: 'idle', huxi: 'idle', dou: 'shiver' },
  bones: { 面具: { on: 'head' }, 长枪: { on: 'hips' }, 油漆: { on: 'head' } },
  slots: {
    白布: {
      on: 'hips',
      pictures: {
        待机衣服: dressed('#ffc83d', '#e0902e'),
        白布: dressed('#ffffff', '#dfe6f0'),
        被子裹身上: dressed('#f48fb1', '#8a5ad0'),
        护士服: dressed('#eaf7ff', '#f48fb1', ...cross),
      },
      under: 'head',
    },
    拿东西手1: { on: 'hips', pictures: { 拿东西手1: ladies.arm('瘦', '白', 1), 拿枪手: ladies.arm('瘦', '白', 1) }, under: 'head' },
    面粉头: { on: 'head', pictures: { 正常头: bare, 胶带头: taped, 面粉头: floury } },
    面具: { on: '面具', picture: mask },
    尖刀: { on: '长枪', pictures: { 尖刀: icon('kitchen-knife'), 长针: icon('sewing-needle'), 长枪: icon('water-pistol') }, x: 92, y: -4, width: 90 },
    油漆: { on: '油漆', picture: ketchup },
  },
} as const satisfies FigureRecord<'面具' | '长枪' | '油漆'>;

// The watcher wears a traffic cone

const cone = (looks: boolean) =>
  onHead(
    path('M-112 26H112L96 -6H-96z', '#d9641a'),
    path('M-84 4L-22 -236H22L84 4z', '#ff822d'),
    path('M-66 -66L-50 -126H50L66 -66z', '#ffffff'),
    looks && [-1, 1].map((side) => [disc(side * 30, -36, 24, '#ffffff'), disc(side * 30, -32, 11, '#e0323e'), line(`M${side * 8} -58L${side * 52} -74`, '#3a2f45', 10)]),
  );
/** Tells that he is about to turn. */
const turns = clip('背对', { 要回头了: { opacity: [[0, 0], [7.4, 0], [7.6, 255], [10, 255]] }, '': { angle: [[0, 0], [2.5, 2], [5, -2], [7.5, 2], [10, 0]] } }, { seconds: 10, loop: true });

/**
 * The value must equal the name given to clip in turns. In each loop of 10 seconds the eyes start
 * to appear at 7.4 and are fully visible from 7.6, which leaves 2.4 seconds of warning before the
 * loop begins again. It is sent at the start and again after a revival.
 */
const watched = step({ type: 'playAnimation', node: 'sanjiaotou', value: '背对' });

/**
 * Runs parallel to called: index 2 of panel 3 pairs 'sheaf-of-rice' with 面粉 and becomes 3_3. The
 * winning road taps the third card of every panel, so reordering one list alone would put a wrong
 * label on a picture.
 */
const options = {
  '3': ['performing-arts', 'adhesive-bandage', 'sheaf-of-rice'],
  '4': ['ghost', 'bed', 'lab-coat'],
  '5': ['sewing-needle', 'water-pistol', 'kitchen-knife'],
} as const;
const called = { '3': ['面具', '胶带', '面粉'], '4': ['白床单', '棉被', '护士服'], '5': ['针', '水枪', '菜刀'] } as const;
/**
 * Must match the canvas of 190 by 190 used for the cards. Three of them with two gaps of 24 take
 * 618, which fits the panel's width of 640. The icon, 110 wide at x 40, leaves 40 on either side.
 */
const CARD = { width: 190, height: 190 };
/**
 * Panel 3 is the one that begins unhidden, but its parent 道具三选一 is hidden, so no card can be seen
 * until the doll is touched. Each button's text repeats the key of its card, and the two have to
 * stay equal for the script to know what was chosen.
 */
const panels = Object.fromEntries(
  (['3', '4', '5'] as const).flatMap((panel): [string, Thing][] => [
    [panel, area({ inside: '道具三选一', width: 640, height: 200, hidden: panel !== '3' }, component(Layout, { spacing: 24 }))],
    ...[0, 1, 2].map((i): [string, Thing] => [
      `${panel}_${i + 1}`,
      prop(
        draw(190, 190, place(well(CARD), 0, 0), place(icon(options[panel][i]!), 40, 18, { width: 110 })),
        { inside: panel },
        button('clickBtn', { text: `${panel}_${i + 1}` }),
        node('字', { y: -66, color: 0x5a3a2a }, label(called[panel][i]!, { size: 34 })),
      ),
    ]),
  ]),
) as Record<'3' | '4' | '5' | '3_1' | '3_3' | '4_3' | '5_3', Thing>;

/**
 * The paper is inset by 10 on all sides, leaving a brown frame. The figure 海报上的 is placed inside
 * this prop and so shakes along with it.
 */
const poster = draw(190, 250, box(0, 0, 190, 250, 10, '#c98a2e'), box(10, 10, 170, 230, 6, '#fff3dc'));
const sheet = draw(240, 430, path('M20 40Q120 -30 220 40L236 420Q200 400 176 424Q140 400 118 424Q84 400 60 424Q30 400 4 420z', '#e6e3f2'), line('M60 90L48 380M120 70V390M180 90L192 380', '#c9c4de', 6));

/**
 * Both heroines must be kept alike: the start steps clear the same bones on nvzhu and nvzhu1, and
 * the tomato switches on 油漆 for both, because won hides the first and fades in the second. The
 * tomato is hidden before moveHome with time 0, so its return is not seen. In onTake and onTouch,
 * reach comes before the spoken line, so progress does not wait for the talking. The poster gets
 * its uniform and floury face at the start, and these agree with cards 4_3 and 3_3.
 */
export default level15(208, {
  name: '鬼屋溜出来',
  title: '趁它不看，照着海报扮成鬼！',
  hint: '海报上的优秀员工：白脸、护士服、拿菜刀。最后把番茄酱拖到她身上！它头上冒出眼睛就快停手，回头时千万别点。',
  answer: ['照着海报扮，它当你是同事。', '它回头时，一动也别动！'],
  room: room('corridor', { time: 'night' }),
  music: ['恐怖背景音乐', 'sneaky', 0.5],
  data: { downTimeNum: 150 },
  sounds: {
    ...lines('girl', 'calm', '好像只是遮住了人的特征', '伤的很重的样子', '面粉的塑造性很强', '回到了童年', '稍微有点安全感了'),
    ...lines('girl', 'calm', '这两个的设定，不是一个宇宙的吧', '有医生就会有护士，这也算是一种同类'),
    ...lines('girl', 'calm', '你看我扎不扎你就完了', '十米之外枪最快，十米之内枪又快又准'),
  },
  script: component(Level_15_208),
  things: {
    s1: prop(poster, { x: -245, y: 300 }, node('字', { y: 96, color: 0xd9303e }, label('优秀员工', { size: 36 }))),
    海报上的: person(heroine, { inside: 's1', y: -24, size: 0.47 }),
    恐怖片: prop(icon('spider-web'), { x: 310, y: 540, width: 150, hidden: true }),
    sanjiaotou: person(
      { look: 'thug', wear: 'overalls', slots: { 三角头头: { on: 'head', pictures: { 三角头头: cone(false), 三角头扭头: cone(true) } } } },
      { x: 205, y: 10, size: 1.05 },
      node('要回头了', { y: 330, width: 90, height: 90, opacity: 0 }, sprite(icon('eyes', { size: 90 }))),
      component(ClipPlayer, { clips: [turns] }),
    ),
    sanjiaotou3: area({ x: 205, y: 10, width: 1, height: 1, opacity: 0 }),
    人偶扭曲: person({ look: 'nurse', skin: 'pale', mood: 'asleep' }, { x: 15, y: -130, size: 0.95 }),
    人偶: person({ look: 'nurse', skin: 'pale', mood: 'asleep' }, { x: 15, y: -130, size: 0.95, hidden: true }),
    c2_2: prop(sheet, { x: 15, y: -120 }),
    nvzhu: person(heroine, { x: -220, y: -170, size: 1, also: ['daiji', 'huxi', 'dou'] }),
    nvzhu1: person(heroine, { x: 0, y: -170, size: 1, opacity: 0, also: ['dou'] }),
    道具三选一: area({ y: -500, width: 640, height: 200, hidden: true }),
    ...panels,
    油漆: prop(icon('tomato'), { x: 290, y: -285, width: 110 }, caption('番茄酱', -66)),
    成功: area({ width: 1, height: 1, hidden: true }),
    失败: area({ width: 1, height: 1, hidden: true }),
    客人: person('richMan', { x: -560, y: -260, size: 0.9, hidden: true }),
    nvzhusay: bubble('nvzhu', { width: 430, height: 122 }),
  },
  start: [
    (['nvzhu', 'nvzhu1', '海报上的'] as const).map((who) => [headOnly(who), bone(who, '面具', false)]),
    (['nvzhu', 'nvzhu1'] as const).map((who) => [bone(who, '长枪', false), bone(who, '油漆', false)]),
    wear('海报上的', '白布', '护士服'),
    wear('海报上的', '面粉头', '面粉头'),
    finish('setClick_false', '油漆'),
    say('nvzhu', '它一回头，别动！', 'scared'),
    watched,
    finish('jishikaishi'),
    say('nvzhu', '锥头怪堵门了！', 'scared'),
    say('nvzhu', '扮成它同事溜走！', 'sly'),
  ],
  touches: {
    c2_2: onTake(sound('whoosh'), hide('c2_2'), reach('1'), say('nvzhu', '吓死！是个假人…', 'scared')),
    人偶扭曲: onTouch(reach('2'), sound('pop'), hide('人偶扭曲'), show('道具三选一'), say('nvzhu', '道具借我用用！', 'happy')),
    s1: onTap(shake('s1', 0.3, 4), say('nvzhu', '优秀员工长这样啊…')),
    nvzhu: onTap(say('nvzhu', '照着海报打扮就对了！')),
    sanjiaotou: onTap(say('nvzhu', '别惹它！', 'scared')),
    油漆: onTap(say('nvzhu', '先换好装，再把它拖给我！')),
  },
  items: {
    油漆: dropped(
      'nvzhu',
      { adds: ['6'] },
      hide('油漆'),
      moveHome('油漆', 0),
      sound('splash'),
      bone('nvzhu', '油漆', true),
      bone('nvzhu1', '油漆', true),
      show('恐怖片'),
      handOver(finish('updateGame')),
      say('nvzhu', '番茄酱，还挺甜。', 'happy'),
    ),
  },
  states: { win: ['1', '2', '3', '4', '5', '6'], other: ['-3', '-4', '-5'] },
  won: [
    hide('nvzhu'),
    fadeTo('nvzhu1', 255, 0.2),
    wear('sanjiaotou', '三角头头', '三角头扭头'),
    play('sanjiaotou', '生气'),
    say('sanjiaotou', '小丽！你又迟到了！', 'angry'),
    show('客人'),
    moveTo('客人', { x: -230, y: -260 }, 0.6),
    say('客人', '鬼啊啊啊！！', 'scared'),
    play('客人', '跑'),
    meanwhile(moveTo('客人', { x: -600, y: -260 }, 0.6)),
    say('sanjiaotou', '干得好！日结五百！', 'happy'),
    play('nvzhu1', '惊讶', 0.5),
    say('nvzhu1', '五百？！明天还来！', 'happy'),
    wait(0.5),
  ],
  lost: [
    wear('sanjiaotou', '三角头头', '三角头扭头'),
    play('sanjiaotou', '生气'),
    say('sanjiaotou', '同事不长这样，也不乱动！', 'angry'),
    say('sanjiaotou', '你是逃票的！', 'angry'),
    play('nvzhu', '哭'),
    say('nvzhu', '我买了票的呀！', 'sad'),
  ],
  revived: [watched, play('sanjiaotou', '待机'), say('nvzhu', '嘘…再来一次。', 'scared'), checkWin()],
  roads: {
    win: [tap('c2_2'), tap('人偶扭曲'), tap('3_3'), tap('4_3'), tap('5_3'), drag('油漆', 'nvzhu')],
    lose: [tap('c2_2'), tap('人偶扭曲'), tap('3_1'), tap('4_1'), tap('5_1'), drag('油漆', 'nvzhu')],
  },
});
