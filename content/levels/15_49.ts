/*
 * Builds the level in which a grandson draws gifts from a wheel for his ailing grandparents, while
 * what wins is dropping him on the sofa beside them. The drawings come first, then the couple as a
 * single rig, then the wheel, and the level15 call at the end places them and lists the steps for
 * the start, touches, drops, win and loss. Steps, rig pieces and things find each other by their
 * Chinese names, so a name changed in one place must change in the others too. One table of gifts
 * feeds both the fields on the wheel and the larger hidden icons.
 */
import { Skeleton } from '#engine';
import { Level_15_49 } from '../../src/script/game/Game_15/Level_15_49';
import { rig, type FigureRecord } from '../art/figure';
import { pointer, wheel } from '../art/emblems';
import { sofa } from '../art/furniture';
import { icon } from '../art/icons';
import { cottage } from '../art/landscape';
import { speechBubble } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { banknote, sheet } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { blankHead, clothes, expression, hat, headOf } from '../art/wardrobe';
import { button, component, label, node, ref, sprite } from '../kit';
import {
  area, bone, drag, dropped, finish, goOn, hide, level15, lines, meanwhile, moveHome, moveTo, onTap, pause, person,
  play, popUp, prop, say, scaleTo, shake, show, sound, tap, thing, wait, wear, win, type Thing,
} from '../kit/level';

// The couple: one figure whose faces and clothes the wheel changes

const grandpa = { look: 'grandpa', wear: 'pyjamas', colour: '#9fc4f0' } as const;
/**
 * Her body, blank head and faces are all drawn from this record, so they stay the same woman. The
 * red outfits spread it and replace just wear and colour.
 */
const granny = { look: 'granny', wear: 'pyjamas', colour: '#f5b8cf', glasses: null } as const;
/**
 * Both heads share this drawing; each has its own rig piece for it, hidden at first.
 */
const redHat = hat('beanie', '#e0352f');

/** Chins are 112 above the hips. */
const HIPS = 96;
/**
 * This comes to 208. Heads, hats and faces hang here and the anger symbols 150 higher, at 358, so
 * changing HIPS moves bodies and heads together and keeps them joined.
 */
const NECK = HIPS + 112;
const face = (who: FigureRecord, name: string) => ({
  [`${name}待机表情`]: expression({ ...who, mood: 'sad' }),
  [`${name}嫌弃表情`]: expression({ ...who, mood: 'angry' }),
  [`${name}开心脸红表情`]: expression({ ...who, mood: 'love' }),
});

/**
 * One of three drawings for the same rig piece. All three are 190 high, so exchanging them keeps
 * the bottle's height, and both hose poses start at 44, 190, so the bottle's end of the hose stays
 * put while the mask moves.
 */
const cylinder = draw(90, 190, box(32, 0, 26, 24, 5, '#8a87a5'), box(8, 20, 74, 168, 26, '#3f9a6a'), box(8, 70, 74, 44, 0, '#f6f1f7'), disc(45, 92, 13, '#f8394b'));
/**
 * Used three times: as a gift on the wheel, as a bottle in the couple's rig, and as the thing 矿泉水
 * on the floor.
 */
const bucket = draw(110, 190, box(34, 0, 42, 30, 8, '#3f8fe0'), box(6, 26, 98, 160, 24, '#9fd8fb'), box(6, 80, 98, 14, 0, '#6fbdf0'), box(6, 130, 98, 14, 0, '#6fbdf0'));
/**
 * The inner arrays are typed number[], so x, y and r may count as undefined for the compiler; the
 * exclamation marks are sound because each bubble lists three numbers.
 */
const soda = draw(90, 190, box(32, 0, 26, 18, 5, '#3f8fe0'), path('M34 16H56L78 80V180Q78 188 68 188H22Q12 188 12 180V80Z', '#ff9a3c'), box(12, 104, 66, 46, 0, '#fffaf0'), disc(45, 127, 15, '#ff9a3c'), [[30, 92, 5], [52, 84, 4], [60, 166, 6], [34, 170, 4]].map(([x, y, r]) => disc(x!, y!, r!, '#ffd9a8')));
/** From the bottle on the left to his mouth, or down to his chest. */
const hose = (colour: string, isOn: boolean, mask: string) =>
  draw(
    260,
    300,
    line(isOn ? 'M44 190C40 60 120 40 176 96' : 'M44 190C60 120 110 120 150 214', colour, 9),
    isOn ? [oval(190, 100, 34, 26, mask), oval(184, 94, 12, 8, '#ffffff99')] : [oval(160, 222, 30, 23, mask), oval(154, 216, 10, 7, '#ffffff99')],
  );

/**
 * A piece with pictures holds several drawings for one place, and wear() picks one by name: the
 * soda dropped on 瓶子 puts the picture 飞天毛子 into the piece of the same name. Hose names ending in 1
 * have the mask on his face, those ending in 2 have it down on his chest. Each hose belongs to one
 * bottle, so bottle and hose have to be changed together.
 */
const couple = rig({
  pieces: {
    奶奶身: { picture: clothes(granny), x: 100, y: HIPS },
    奶本命年套装: { shown: false, picture: clothes({ ...granny, wear: 'padded', colour: '#e0352f' }, { without: 'Left' }), x: 100, y: HIPS },
    奶本命年衣服袖子: { shown: false, picture: clothes({ ...granny, wear: 'padded', colour: '#e0352f' }), x: 100, y: HIPS },
    奶奶扭头看爷爷: { pictures: { 奶奶待机头: blankHead(granny) }, x: 100, y: NECK },
    奶奶开心脸红表情: { pictures: face(granny, '奶奶'), x: 100, y: NECK },
    奶奶生气眼睛: { picture: icon('anger-symbol'), width: 70, x: 176, y: NECK + 150 },
    奶本命年帽子扭头状态: { shown: false, pictures: { 奶本命年帽子正常状态: redHat }, x: 100, y: NECK },
    爷爷身: { picture: clothes(grandpa), x: -100, y: HIPS },
    爷本命年套装: { shown: false, picture: clothes({ ...grandpa, wear: 'tang', colour: '#e0352f' }), x: -100, y: HIPS },
    爷爷扭头: { pictures: { 爷爷待机头: blankHead(grandpa) }, x: -100, y: NECK },
    爷爷开心脸红表情: { pictures: face(grandpa, '爷爷'), x: -100, y: NECK },
    爷爷生气眼睛: { picture: icon('anger-symbol'), width: 70, x: -24, y: NECK + 150 },
    爷本命年帽子扭头状态: { shown: false, pictures: { 爷本命年帽子正常状态: redHat }, x: -100, y: NECK },
    石膏里的钱: { picture: banknote({ width: 70 }), x: -20, y: 70, turn: 60 },
    飞天毛子: { pictures: { 氧气瓶: cylinder, 饮水机桶: bucket, 飞天毛子: soda }, x: -248, y: 78 },
    飞天毛子管子1: {
      pictures: {
        氧气面罩1: hose('#cfd8ea', true, '#dff3ffd0'),
        氧气面罩2: hose('#cfd8ea', false, '#dff3ffd0'),
        饮水桶管子1: hose('#3f8fe0', true, '#3f8fe0'),
        饮水桶管子2: hose('#3f8fe0', false, '#3f8fe0'),
        飞天毛子管子1: hose('#ff9a3c', true, '#ffc98f'),
        飞天毛子管子2: hose('#ff9a3c', false, '#ffc98f'),
      },
      x: -165,
      y: 170,
    },
  },
  animations: { daiji: 'breathe' },
});

// The wheel

const oils = draw(130, 120, box(8, 34, 62, 80, 12, '#fffaf0'), box(16, 56, 46, 30, 4, '#e0352f'), path('M86 20H112L122 44V110H76V44Z', '#ffcf4a'), box(90, 8, 18, 14, 4, '#c5283d'));
/**
 * One blade is drawn above the hub and turned by 0, 120 and 240 degrees around 65, 62. The hub
 * disc comes last to cover the point where the blades meet.
 */
const electricFan = draw(130, 170, line('M65 90V150', '#8a87a5', 12), box(30, 148, 70, 16, 8, '#6b6a80'), disc(65, 62, 58, '#cfe6f7'), [0, 120, 240].map((angle) => `<ellipse cx="65" cy="36" rx="16" ry="26" fill="#5aa9e6" transform="rotate(${angle} 65 62)"/>`), disc(65, 62, 11, '#3f6fb0'));
/**
 * The clothes are 280 wide on a canvas of 120, so just their middle fills the picture: starting at
 * -80, their centre falls at -80 + 140 = 60, half the canvas.
 */
const redSuit = draw(120, 120, place(clothes({ look: 'man', wear: 'tang', colour: '#e0352f' }), -80, -56, { width: 280 }));
const shellHouse = icon('derelict-house');
/**
 * The order of the keys is the order of the fields on the wheel. satisfies checks the values yet
 * keeps the exact keys, from which Gift and the icon names are made. Most keys are also names of
 * things in the room, but 饮水机桶 appears there as 矿泉水.
 */
const gifts = {
  毛坯房: shellHouse,
  女康复师: icon('woman-health-worker-light'),
  米面油: oils,
  风扇: electricFan,
  收音机: icon('radio'),
  男按摩师: icon('person-getting-massage-light'),
  本命年套装: redSuit,
  饮水机桶: bucket,
} satisfies Record<string, Picture>;
type Gift = keyof typeof gifts;
const GIFTS = Object.keys(gifts) as Gift[];
/**
 * Fits a picture into a square without distorting it: the longer edge becomes side. The fan, 130
 * by 170, at side 58 becomes about 44 by 58.
 */
const sized = ({ width, height }: Picture, side: number) => ({ width: (side * width) / Math.max(width, height), height: (side * height) / Math.max(width, height) });
const fields = GIFTS.flatMap((name, i) => {
  // Each of the eight gifts has an eighth of the circle, and the added half puts it in the middle
  // of its field: 22.5 degrees for the first, 67.5 for the second.
  const angle = ((i + 0.5) * Math.PI) / 4;
  // Sine goes to x and cosine to y, so counting starts at the top, under the pointer, and runs
  // clockwise. The first gift lands near 36, 87 and is tilted by -22.5 degrees, its top facing the
  // rim.
  const at = { x: Math.sin(angle) * 94, y: Math.cos(angle) * 94, angle: (-angle * 180) / Math.PI };
  // The normal and the faded icon lie exactly on top of each other, and the faded one starts
  // inactive. Both take their place from the same values, so switching between them doesn't make
  // the gift jump.
  return [
    node(`${name}图标正常`, { ...at, ...sized(gifts[name], 58) }, sprite(gifts[name])),
    node(`${name}图标变灰`, { ...at, ...sized(gifts[name], 58), opacity: 60, active: false }, sprite(gifts[name])),
  ];
});
/**
 * Object.fromEntries forgets the exact keys, so the cast brings back names such as 风扇图标 for the
 * things below. The icons are children of 图标, start hidden, and measure 80 on the longer edge
 * against 58 on the wheel.
 */
const flying = Object.fromEntries(
  GIFTS.map((name) => [`${name}图标`, prop(gifts[name], { inside: '图标', hidden: true, zIndex: 80, ...sized(gifts[name], 80) })]),
) as Record<`${Gift}图标`, Thing>;

/** Their house, as it was or is, hangs on the wall. */
const houseFrame = draw(230, 220, box(0, 0, 230, 220, 10, '#8a5a34'), box(12, 12, 206, 196, 4, '#bfe6fa'), box(12, 168, 206, 40, 4, '#8fce7a'));

const wishes = draw(330, 420, place(sheet({ width: 330, height: 420, lined: false }), 0, 0));
/**
 * The lines are set 68 apart from y 140 down to -132. A sixth would land at -200, almost at the
 * edge of a sheet whose half height is 210.
 */
const list = ['换灯泡', '通马桶', '修电视', '教微信', '洗五床被子'];
/**
 * The head has the same look as 孙子, so the bubble shows whom she misses. The winning drop hides
 * both together.
 */
const dream = draw(150, 140, place(speechBubble({ width: 150, height: 140, kind: 'think' }), 0, 0), place(headOf({ look: 'student' }), 18, -2, { width: 112 }));

/**
 * The one win() stands in the drops of 孙子, on 被子, 爷爷 or 奶奶. The other end is the clock:
 * downTimeNum is 150, and the lose road pauses for 4.5 + 4.5 + 140 = 149, leaving the rest to its
 * other steps. In sounds, each text is taken out of lines() by its own wording and filed under its
 * number; 41, 71 and 81 are granny's. The start switches off the anger symbols because the rig
 * doesn't hide them itself. Touches that take the mask off before he speaks put it back
 * afterwards, whereas won leaves it off.
 */
export default level15(49, {
  name: '爷爷奶奶的礼物',
  title: '送他们最想要的礼物',
  hint: '转盘上的礼物他们全嫌弃！看奶奶心里想着谁：把孙子拖到沙发上陪他们。',
  answer: ['东西他们都不缺，', '缺的是你坐下来！'],
  room: room('livingRoom', { furnished: false, wall: '#dcebdc', seed: 8 }),
  music: 'playful',
  data: { downTimeNum: 150 },
  lostOn: 'TimeUI',
  script: component(Level_15_49, { circle: ref('转盘'), spine: ref('老两口', Skeleton) }),
  sounds: {
    转盘: { kind: 'tone', name: 'slide', seconds: 2.4 },
    中奖: { kind: 'tone', name: 'magic' },
    ...Object.fromEntries(
      Object.entries({
        21: '搞什么啊，这能住人吗',
        31: '我这身子骨，一动可就散架了',
        71: '打发叫花子呢',
        51: '还嫌我们不够冷啊',
        61: '这年头谁还听收音机啊',
        41: '快走开，我不需要',
        81: '中看不中用的',
        11: '是我脑子缺氧还是你脑子缺氧？！',
      }).map(([clip, text]) => [clip, lines(['41', '81', '71'].includes(clip) ? 'granny' : 'grandpa', 'angry', text)[text]!]),
    ),
  },
  things: {
    挂画: prop(houseFrame, { x: -255, y: 302 }),
    房子旧: prop(cottage({ width: 190 }), { x: -255, y: 300 }),
    毛坯房: prop(shellHouse, { x: -255, y: 300, width: 200, hidden: true }),
    转盘: prop(wheel({ size: 336 }), { x: 150, y: 240 }, fields),
    指针: prop(pointer(60), { x: 150, y: 410 }),
    开始: prop(draw(110, 110, disc(55, 58, 50, '#c93a3a'), disc(55, 53, 50, '#f8554b')), { x: 150, y: 240 }, button('clickBtnStart'), node('字', { y: 4, color: 0xffffff }, label('抽', { size: 54 }))),
    男按摩师: person('sportsman', { x: -300, y: -60, size: 0.72, hidden: true }),
    女康复师: person('nurse', { x: 318, y: -95, size: 0.72, hidden: true }),
    沙发: prop(sofa({ width: 560, colour: '#c9855c' }), { x: 10, y: -215 }),
    老两口: thing({ x: 10, y: -300, width: 420, height: 420, anchorY: 0 }, component(Skeleton, { data: couple, animation: 'daiji', loop: true })),
    爷爷: area({ x: -90, y: -65, width: 170, height: 300, voice: 'grandpa' }),
    奶奶: area({ x: 110, y: -65, width: 170, height: 300, voice: 'granny' }),
    被子: prop(draw(520, 150, box(0, 8, 520, 142, 40, '#b9557a'), box(0, 0, 520, 140, 40, '#f08fb0'), [60, 150, 240, 330, 420].map((x, i) => disc(x + 20, i % 2 ? 92 : 50, 15, '#ffd6e4'))), { x: 10, y: -310 }),
    想孙子: prop(dream, { x: 245, y: 5 }),
    米面油: prop(oils, { x: -300, y: -395, hidden: true }),
    风扇: prop(electricFan, { x: 310, y: -375, hidden: true }),
    收音机: prop(icon('radio'), { x: -300, y: -525, width: 110, hidden: true }),
    touchMoveNode: area({ width: 10, height: 10 }),
    女康复师区域: area({ inside: 'touchMoveNode', x: 318, y: -95, width: 120, height: 280, hidden: true }),
    男按摩师区域: area({ inside: 'touchMoveNode', x: -310, y: -60, width: 110, height: 280, hidden: true }),
    矿泉水: prop(bucket, { inside: 'touchMoveNode', x: 310, y: -530, width: 80, hidden: true }),
    本命年套装: prop(redSuit, { inside: 'touchMoveNode', x: -180, y: -530, width: 100, hidden: true }),
    飞天: prop(soda, { x: 190, y: -525, width: 62 }),
    瓶子: area({ x: -240, y: -222, width: 110, height: 200 }),
    孙子: person('student', { x: 40, y: -478, size: 0.72 }),
    图标: area({ width: 10, height: 10, zIndex: 80 }),
    ...flying,
    清单: prop(wishes, { x: -195, y: 395, hidden: true }, list.map((text, i) => node(`事${i}`, { y: 140 - i * 68, color: 0x3b2f4a }, label(text, { size: 46 })))),
  },
  start: [
    meanwhile(bone('老两口', '爷爷生气眼睛', false), bone('老两口', '奶奶生气眼睛', false)),
    say('孙子', '爷爷奶奶病了？抽个礼物！', 'happy'),
    say('奶奶', '哎哟…浑身难受…', 'sad'),
  ],
  touches: {
    爷爷: onTap(finish('管移开'), goOn(), say('爷爷', '咳咳，别碰我的面罩！', 'angry'), finish('管放上')),
    奶奶: onTap(say('奶奶', '东西够多了，人呢？', 'sad')),
    孙子: onTap(say('孙子', '我忙，送完礼就走！', 'sly')),
    女康复师区域: onTap(
      wear('老两口', '爷爷开心脸红表情', '爷爷开心脸红表情'),
      bone('老两口', '奶奶生气眼睛', true),
      say('爷爷', '腰…好像不疼了？', 'happy'),
      say('奶奶', '你敢！', 'angry'),
      bone('老两口', '奶奶生气眼睛', false),
    ),
    男按摩师区域: onTap(
      wear('老两口', '奶奶开心脸红表情', '奶奶开心脸红表情'),
      bone('老两口', '爷爷生气眼睛', true),
      say('奶奶', '小伙子手劲真大！', 'happy'),
      say('爷爷', '我也有劲！', 'angry'),
      bone('老两口', '爷爷生气眼睛', false),
    ),
    矿泉水: onTap(shake('矿泉水'), finish('管移开'), goOn(), say('爷爷', '拿桶装水冒充氧气？', 'angry'), finish('管放上')),
    本命年套装: onTap(shake('本命年套装'), say('奶奶', '红的，显黑！', 'angry')),
  },
  items: {
    飞天: [
      dropped('瓶子', {}, hide('飞天'), wear('老两口', '飞天毛子', '飞天毛子'), finish('管子_3'), finish('管放上'), sound('bubbles'), say('爷爷', '这氧气…带气泡！', 'happy')),
      dropped('被子', {}, moveHome('飞天'), say('奶奶', '医生说少喝汽水！', 'angry')),
    ],
    孙子: (['被子', '爷爷', '奶奶'] as const).map((place) => dropped(place, {}, hide('孙子', '想孙子'), sound('magic'), win())),
  },
  won: [
    finish('管移开'),
    wear('老两口', '爷爷开心脸红表情', '爷爷开心脸红表情'),
    wear('老两口', '奶奶开心脸红表情', '奶奶开心脸红表情'),
    show('孙子'),
    meanwhile(scaleTo('孙子', 0.9, 0)),
    moveTo('孙子', { x: 10, y: -185 }, 0.2),
    play('孙子', '开心'),
    say('奶奶', '人来了，病就好了！', 'happy'),
    say('爷爷', '来，先把这些干了！', 'happy'),
    sound('whoosh'),
    popUp('清单', 0.4),
    wait(1),
    play('孙子', '惊讶'),
    say('孙子', '…我还能接着抽奖吗？', 'scared'),
    wait(0.4),
  ],
  lost: [say('孙子', '我先走了，下次再来！', 'happy'), say('奶奶', '…又走了。', 'sad')],
  roads: {
    win: [drag('孙子', '奶奶')],
    lose: [tap('开始'), pause(4.5), tap('开始'), pause(4.5), tap('奶奶'), drag('飞天', '瓶子'), pause(140)],
  },
});
