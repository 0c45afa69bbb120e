/*
 * Defines two figures as plain records, together with the things that they wear and hold. Each
 * record gives a look, extra bones and slots, and the slots refer to those bones by name. The
 * drawn objects come first because the records take them in when the module loads. Both keep their
 * moods as whole faces beneath the hair, with an empty picture for the resting state.
 */
import { both } from '../figure/face';
import { skins } from '../figure/looks';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { box, disc, line, path } from '../shapes';
import { madeFace, garment, nothing } from '../wardrobe';

/** What a mother-in-law and a daughter-in-law wear, own and think of each other. */

const face = (mood: Parameters<typeof madeFace>[0]) => madeFace(mood, skins.fair);

/**
 * The hole is a pale disc painted over the green one, not an opening: it leaves a ring 16 wide and
 * hides what lies behind it.
 */
export const jade: Picture = draw(120, 120, disc(60, 60, 46, '#3fae6a'), disc(60, 60, 30, '#e9f7ee'), line('M28 44q10 -18 30 -20', '#b9ecc8', 7));
export const goldRing = icon('ring', { recolour: { '#b4acbc': '#f2b21d', '#00a6ed': '#d93a3a', '#26eafc': '#ff7a6b' } });
/** Round and golden like the sun, which it has been a moment ago. */
export const friedEgg: Picture = draw(
  150,
  120,
  path('M30 92Q-6 76 14 46Q22 10 66 14Q100 -6 126 24Q156 44 140 76Q132 112 92 104Q56 124 30 92z', '#f3dfb8'),
  path('M32 86Q2 72 18 46Q26 14 66 18Q98 0 122 26Q150 46 136 72Q126 104 92 98Q58 114 32 86z', '#ffffff'),
  disc(78, 56, 29, '#ffb02e'),
  disc(78, 54, 27, '#ffd12f'),
);
/**
 * The pads sit at 23 and 147, over the two ends of the strap, and the box is centred on the same
 * 85.
 */
export const massager: Picture = draw(
  170,
  120,
  line('M22 30Q20 96 85 100Q150 96 148 30', '#f4f6fb', 26),
  both((side) => disc(85 + side * 62, 34, 15, '#ff8dbb')),
  box(62, 88, 46, 20, 10, '#ff8dbb'),
);
export const footBath: Picture = draw(170, 130, place(icon('bucket'), 10, 0, { width: 130 }), place(icon('foot'), 84, 0, { width: 60 }));

/**
 * Resting states use nothing, so the figure's own face or clothes stay visible. The moods hang on
 * a bone of their own, while the sick face sits in a separate slot directly on the head, so the
 * two can change independently. The two angry names share one drawing. The coat pattern ends in $,
 * so it takes torso and collar but no part whose name goes on after them.
 */
export const motherInLaw = {
  look: 'granny',
  bones: {
    选择婆婆金戒指: { on: 'handRight' },
    选择婆婆呕吐物: { on: 'head' },
    选择婆婆待机五官: { on: 'head' },
    选择婆婆生气符号: { on: 'head' },
  },
  slots: {
    选择婆婆老式外套: {
      on: 'hips',
      pictures: { 没有外套: nothing, 选择婆婆老式外套: garment({ look: 'granny', wear: 'padded', colour: '#e0352f' }, /^(torso|collar)$/) },
      over: 'torso',
    },
    戒指: { on: '选择婆婆金戒指', picture: goldRing, width: 44, y: -6 },
    选择婆婆生气五官: { on: 'head', pictures: { 选择婆婆正常头: nothing, 选择婆婆呕吐头: madeFace('dizzy', '#b9dfa0') }, under: 'hair' },
    选择婆婆高兴五官: {
      on: '选择婆婆待机五官',
      pictures: {
        选择婆婆待机五官: nothing,
        选择婆婆高兴五官: face('happy'),
        选择婆婆生气五官: face('angry'),
        选择婆婆嫌弃五官: face('sly'),
        选择婆婆很生气五官: face('angry'),
      },
      under: 'hair',
    },
    呕吐物: { on: '选择婆婆呕吐物', picture: 'nauseated-face', width: 70, x: 84, y: 20 },
    怒气: { on: '选择婆婆生气符号', picture: 'anger-symbol', width: 70, x: 74, y: 130 },
  },
} as const;

/**
 * The dress pattern also takes the skirt, which the coat of the other figure leaves out. The
 * massager is set under the head, so that the head covers part of it.
 */
export const daughterInLaw = {
  look: 'woman',
  hair: 'ponytail',
  wear: 'tshirt',
  colour: '#9fd4f2',
  bones: { 玉镯子: { on: 'handRight' }, 颈椎按摩仪: { on: 'torso' }, 生气符号: { on: 'head' } },
  slots: {
    新裙子: {
      on: 'hips',
      pictures: { 没有裙子: nothing, 新裙子: garment({ look: 'woman', wear: 'sundress', colour: '#ff8dbb' }, /^(torso|collar|skirt)$/) },
      over: 'torso',
    },
    镯子: { on: '玉镯子', picture: jade, width: 46, y: 12 },
    按摩仪: { on: '颈椎按摩仪', picture: massager, width: 110, y: 96, under: 'head' },
    高兴五官: {
      on: 'head',
      pictures: { 待机五官: nothing, 高兴五官: face('happy'), 生气五官: face('angry'), 嫌弃五官: face('sly'), 很生气五官: face('angry') },
      under: 'hair',
    },
    怒气: { on: '生气符号', picture: 'anger-symbol', width: 70, x: 74, y: 130 },
  },
} as const;
