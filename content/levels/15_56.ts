/*
 * Sets up a level in which pens are dragged onto dashed sketches to paint missing furniture, after
 * which a real stool ends it. A sketch name is the common key: it gives the dashed plan, the
 * position and the target of a drop. Small helpers turn a pen and its sketches into lists of
 * rules, which are spread together under items. The rules reach one another through states: one
 * drop adds 7_1 or 8_2 and a later one tests for it. Winning hangs on the stool being dropped on
 * 丈母娘, not on the last stroke of paint.
 */
import { Level_15_56 } from '../../src/script/game/Game_15/Level_15_56';
import { chair, door, stool, television } from '../art/furniture';
import { palm } from '../art/landscape';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, inside, line, path } from '../art/shapes';
import { component } from '../kit';
import {
  byName, drag, dropped, finish, hide, level15, lose, moveHome, moveTo, onTap, person, play, popUp, prop, risky, say, shake,
  show, sound, tapped, wait, WARNED, win,
} from '../kit/level';

/**
 * Round caps add half the stroke width to both ends of a dash, so at the default width of 6 a dash
 * of 16 looks 22 long and the gap of 14 looks 8.
 */
const dashes = (d: string, width = 6) => `<path d="${d}" fill="none" stroke="#a58f7a" stroke-width="${width}" stroke-linecap="round" stroke-dasharray="16 14"/>`;
const plan = (width: number, height: number, d: string) => draw(width, height, box(4, 4, width - 8, height - 8, 12, '#ffffff55'), dashes(d));

/**
 * Apart from the chair, the sizes equal those of the finished pictures, such as 220 by 150 for the
 * television. Both are placed at the same point, so changing one size alone makes the painting
 * miss its outline.
 */
const plans = {
  电视稿: plan(220, 150, 'M10 10H210V120H10zM80 142H140M110 122V140'),
  空调稿: plan(210, 84, 'M10 10H200V72H10zM30 54H180'),
  窗稿: plan(280, 260, 'M10 10H270V250H10zM10 170H270M60 60a26 26 0 1 0 1 0M200 170V90M200 90q-40 -16 -50 14M200 90q34 -24 50 10'),
  门稿: plan(180, 350, 'M10 342V10H170V342M138 190a12 12 0 1 0 1 0'),
  椅子稿: plan(130, 180, 'M18 172V10H70V96H112V172M18 96H70'),
};
const cooler = draw(210, 84, box(0, 0, 210, 80, 16, '#4b4568'), box(16, 54, 178, 12, 6, '#8f89ad'), disc(186, 20, 6, '#3cb54a'));
/**
 * The pane is passed twice: first as the outline that holds the view, then as the sky at the
 * bottom of it. The sand starts at 200 and covers the last 10 units of the sea, which runs from
 * 150 to 210.
 */
const seaView = (() => {
  const pane = box(14, 14, 252, 232, 8, '#8fd6f7');
  return draw(
    280,
    260,
    box(0, 0, 280, 260, 14, '#ffffff'),
    inside(pane, pane, disc(74, 76, 30, '#ffd12f'), box(14, 150, 252, 60, 0, '#2f9bd9'), box(14, 200, 252, 50, 0, '#f7dfa5'), place(palm({ width: 130 }), 140, 48)),
    line('M140 14V246', '#ffffff', 8),
  );
})();
/** What each colour leaves on the wall before the picture is there. */
const strokes = {
  蓝: line('M30 170H250M30 190H250M30 40H250M40 56H240', '#2f9bd9', 12),
  黄: [disc(74, 80, 28, '#ffd12f'), line('M74 34V24M28 80H18M40 46L32 38M108 46L116 38', '#ffd12f', 8)],
  绿: line('M200 190Q206 130 200 92M200 92Q160 70 146 106M200 92Q240 66 256 104M200 92Q190 60 166 62M200 92Q212 56 240 62', '#3cb54a', 12),
};

const stick = (colour: string) => draw(70, 120, path('M18 34L35 4L52 34z', colour), box(12, 32, 46, 84, 8, colour), box(12, 50, 46, 46, 0, '#fff4e0'));

/**
 * Taken from the keys of plans, so a new sketch also needs an entry in the positions below before
 * it can be looked up there.
 */
type Sketch = keyof typeof plans;
const at = { 电视稿: { x: -235, y: 290 }, 空调稿: { x: 0, y: 390 }, 窗稿: { x: 215, y: 235 }, 门稿: { x: -30, y: 20 }, 椅子稿: { x: 150, y: -65 } };
/**
 * Puts a picture exactly where its sketch is and keeps it hidden until a rule shows it. The whole
 * window and door, d7 and d8, don't use this: they start at opacity 0 instead.
 */
const hanging = (picture: Picture, sketch: Sketch) => prop(picture, { ...at[sketch], hidden: true });

/** A colour on the view from the window: with any second one it is there. */
const tints = { 蓝: ['7_1', '7_2', '7_3'], 黄: ['7_2', '7_1', '7_3'], 绿: ['7_3', '7_1', '7_2'] } as const;
type Tint = keyof typeof tints;
/**
 * Makes three rules for one colour on the window. Blue owns 7_1, so it gets one rule for 7_2
 * already there, one for 7_3, and a last one without a condition. That last one also fits when a
 * second colour is present, so it has to stay behind the others. Blue dropped twice still counts
 * as one colour, because its own state is not among those tested.
 */
const paints = <const T extends Tint>(tint: T) => {
  const [own, ...others] = tints[tint];
  // This local list of steps hides the wall pictures of the same name, which can't be reached
  // inside this function.
  const strokes = [moveHome(`${tint}笔`, 0.2), sound('rub'), show(`${tint}痕`), finish('画7')];
  return [
    ...others.map((other) => dropped('窗稿', { if: [other], adds: [own] }, strokes, say('丈母娘', '还是海景房？！', 'surprised'))),
    dropped('窗稿', { adds: [own] }, strokes, say('画家', '再来一种颜色就像了！')),
  ];
};
/** The door needs both its wood and its knob. */
const builds = <const T extends '棕' | '黄'>(tint: T, own: '8_1' | '8_2', other: '8_1' | '8_2', mark: '门板' | '把手') => {
  const strokes = [moveHome(`${tint}笔`, 0.2), sound('rub'), show(mark), finish('画8')];
  // Either order works: brown first adds 8_1 and asks for the knob, then yellow finds 8_1 and adds
  // 8_2. The rule with the condition comes first because the second fits both cases.
  return [
    dropped('门稿', { if: [other], adds: [own] }, strokes, say('丈母娘', '哟，里头还有一间？', 'surprised')),
    dropped('门稿', { adds: [own] }, strokes, say('画家', tint === '棕' ? '还差个金把手！' : '还差块棕门板！')),
  ];
};
/**
 * The same state is both the guard and the result, so a sketch is painted once. The sketch is
 * hidden before the picture pops up in its place.
 */
const draws = <const T extends string, const P extends string>(sketch: Sketch, state: T, picture: P, words: string) =>
  dropped<Sketch, T, Sketch | P | '黑笔' | '丈母娘'>(
    sketch,
    { unless: [state], adds: [state] },
    moveHome('黑笔', 0.2),
    sound('rub'),
    hide(sketch),
    popUp(picture),
    say('丈母娘', words, 'happy'),
  );

type Pen = '蓝笔' | '黄笔' | '绿笔' | '棕笔' | '黑笔';
/**
 * Answers for the sketches a pen can't paint. Together with paints, builds, draws and seats, the
 * lists given below leave no pen without a rule for one of the five sketches, so keep them
 * complete when a pen changes.
 */
const unlike = (pen: Pen, ...sketches: Sketch[]) => [
  ...sketches.map((sketch) => dropped<Sketch, never, Pen | '画家'>(sketch, {}, moveHome(pen, 0.2), say('画家', sketch === '电视稿' || sketch === '空调稿' ? '电器得用黑笔画！' : '这颜色不像，换一支！'))),
  dropped('丈母娘', {}, moveHome(pen, 0.2), say('丈母娘', '我天生丽质，不用画！', 'sly')),
];
/** Any colour will do for a chair that she should not sit on. */
const seats = (pen: Pen) =>
  risky(pen, '椅子稿', ['画家', '椅子别画！她真会坐的！'], moveHome(pen, 0.2), sound('rub'), popUp('画的椅子'), lose());

/** All is there; any two colours make a view. */
const furnished = ([['7_1', '7_2'], ['7_1', '7_3'], ['7_2', '7_3']] as const).map((view) => ['1', '2', '8_1', '8_2', ...view] as const);

/**
 * The room counts as furnished with 1, 2, 8_1, 8_2 and two of the three 7 states, hence three
 * alternative rules for the stool. With 7_1 alone none of them fits, and the plain rule sends the
 * stool home. The losing road repeats its drag because painting the chair brings a warning first.
 * After a loss, revived puts 丈母娘 back and hides the painted chair, undoing what the losing scene
 * left on stage.
 */
export default level15(56, {
  name: '家里全靠画',
  title: '丈母娘来看房，没有的就画！',
  hint: '按颜色画：电器是黑的，木门有金把手，窗外是大海。椅子她真会坐，别画，搬真的！',
  answer: ['海景有两种颜色就像；', '画的椅子坐不住，得搬真的'],
  room: room('salon', { furnished: false, wall: '#efe4cf', floor: '#cdb08a' }),
  music: 'playful',
  script: component(Level_15_56),
  sounds: { xuandui: { kind: 'tone', name: 'right' } },
  things: {
    ...byName(Object.keys(plans) as Sketch[], (name) => prop(plans[name], at[name])),
    电视: hanging(television({ width: 220, height: 150 }), '电视稿'),
    空调: hanging(cooler, '空调稿'),
    蓝痕: hanging(draw(280, 260, strokes.蓝), '窗稿'),
    黄痕: hanging(draw(280, 260, strokes.黄), '窗稿'),
    绿痕: hanging(draw(280, 260, strokes.绿), '窗稿'),
    d7: prop(seaView, { ...at.窗稿, opacity: 0 }),
    门板: hanging(draw(180, 350, line('M30 40H150M30 90H150M30 140H150M30 190H110M30 240H150M30 290H150', '#a5663f', 14)), '门稿'),
    把手: hanging(draw(180, 350, disc(138, 202, 13, '#ffc21f')), '门稿'),
    d8: prop(door({ width: 180, height: 350 }), { ...at.门稿, opacity: 0 }),
    画的椅子: hanging(chair({ width: 120 }), '椅子稿'),
    她坐的凳子: prop(stool({ width: 130 }), { x: -235, y: -290, hidden: true }),
    画家: person({ look: 'man', hat: 'beanie', hatColour: '#f8394b', wear: 'apron', holds: 'artist-palette' }, { x: 290, y: -215, size: 0.9 }),
    丈母娘: person({ look: 'richLady', hair: 'bun', glasses: 'gold' }, { x: -235, y: -170 }),
    蓝笔: prop(stick('#2f9bd9'), { x: -290, y: -520, width: 66 }),
    黄笔: prop(stick('#ffc21f'), { x: -190, y: -520, width: 66 }),
    绿笔: prop(stick('#3cb54a'), { x: -90, y: -520, width: 66 }),
    棕笔: prop(stick('#a5663f'), { x: 10, y: -520, width: 66 }),
    黑笔: prop(stick('#4b4568'), { x: 110, y: -520, width: 66 }),
    凳子: prop(stool({ width: 130 }), { x: 250, y: -510 }),
  },
  start: [say('丈母娘', '听说你有房？我看看！', 'sly')],
  touches: {
    画家: onTap(say('画家', '画的只能看，可不能坐！', 'scared')),
    电视稿: onTap(say('画家', '挑支笔，往上画！')),
    空调稿: onTap(say('画家', '挑支笔，往上画！')),
    窗稿: onTap(say('画家', '窗外？那是大海！', 'happy')),
    门稿: onTap(say('画家', '木头门，金把手！', 'happy')),
    椅子稿: onTap(say('画家', '这把别画，她真会坐！', 'scared')),
  },
  items: {
    丈母娘: [
      ...furnished.map((states) => tapped({ if: states }, say('丈母娘', '啥都有！那我坐哪儿？', 'happy'))),
      tapped({}, say('丈母娘', '你这屋里，还缺不少吧？', 'sad')),
    ],
    蓝笔: [...paints('蓝'), ...seats('蓝笔'), ...unlike('蓝笔', '电视稿', '空调稿', '门稿')],
    黄笔: [...paints('黄'), ...builds('黄', '8_2', '8_1', '把手'), ...seats('黄笔'), ...unlike('黄笔', '电视稿', '空调稿')],
    绿笔: [...paints('绿'), ...seats('绿笔'), ...unlike('绿笔', '电视稿', '空调稿', '门稿')],
    棕笔: [...builds('棕', '8_1', '8_2', '门板'), ...seats('棕笔'), ...unlike('棕笔', '电视稿', '空调稿', '窗稿')],
    黑笔: [
      draws('电视稿', '1', '电视', '电视真大！'),
      draws('空调稿', '2', '空调', '一看就凉快！'),
      ...seats('黑笔'),
      ...unlike('黑笔', '窗稿', '门稿'),
    ],
    凳子: [
      ...furnished.map((states) => dropped('丈母娘', { if: states }, hide('凳子'), show('她坐的凳子'), sound('drop'), win())),
      dropped('丈母娘', {}, moveHome('凳子', 0.2), say('丈母娘', '不急坐，屋里太空了！')),
      dropped('椅子稿', {}, moveHome('凳子', 0.2), say('画家', '真凳子不用上墙，直接给妈坐！')),
    ],
  },
  states: { other: ['1', '2', '7_1', '7_2', '7_3', '8_1', '8_2', WARNED] },
  won: [
    play('丈母娘', '坐'),
    say('丈母娘', '有海景，有里屋，不错！', 'happy'),
    play('丈母娘', '走'),
    moveTo('丈母娘', { x: -60, y: -150 }, 0.7),
    sound('thud'),
    play('丈母娘', '头晕'),
    shake('d8', 0.4, 3),
    wait(0.6),
    say('画家', '妈！那门是画的！', 'scared'),
    play('丈母娘', '开心'),
    say('丈母娘', '画得真像！这女婿我要了！', 'happy'),
  ],
  lost: [
    say('丈母娘', '哎哟，总算能坐了！', 'happy'),
    play('丈母娘', '走'),
    moveTo('丈母娘', { x: 150, y: -150 }, 0.7),
    play('丈母娘', '坐', 0.5),
    sound('fall'),
    play('丈母娘', '晕倒', 1.2),
    say('画家', '那是画的…', 'sad'),
  ],
  revived: [moveHome('丈母娘', 0), play('丈母娘', '待机'), hide('画的椅子'), say('画家', '妈，您先站会儿！', 'scared')],
  roads: {
    win: [
      drag('黑笔', '电视稿'),
      drag('黑笔', '空调稿'),
      drag('蓝笔', '窗稿'),
      drag('绿笔', '窗稿'),
      drag('棕笔', '门稿'),
      drag('黄笔', '门稿'),
      drag('凳子', '丈母娘'),
    ],
    lose: [drag('黑笔', '椅子稿'), drag('黑笔', '椅子稿')],
  },
});
