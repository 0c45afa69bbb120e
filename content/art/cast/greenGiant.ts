/*
 * Supplies the pictures for a figure who can be green or fair and big or of normal size, and a
 * display of remedies in two panes. Bodies, faces and hands are made by small helpers that take
 * the skin colour, and giantSlots then lists them under the names by which they are looked up,
 * often several names for one picture. Slots hang on the head, on the hips or on one of the bones
 * declared here. The remedies are a rig of their own, in which each picture joins a label and a
 * drawing.
 */
import { marks, nose } from '../figure/face';
import { skullOf } from '../figure/skulls';
import { icon, type IconName } from '../icons';
import { dumbbell } from './idol';
import { compose, draw, place, type Picture } from '../picture';
import { disc } from '../shapes';
import { rig } from '../figure/rig';
import { clothes, hairdo, nothing, onFace, onHead, wider } from '../wardrobe';
import type { Extra } from '../figure/figure';

/** Somebody who has drunk too much green juice, and what helps him or does not. */

export const GREEN = '#7ecb62';
const FAIR = '#ffd7c2';

/**
 * The type assertion on the skin checks nothing when the code runs, so callers have to pass a hex
 * colour with its leading #. Size is a matter of width alone: 1.4 for big, 0.95 for normal.
 */
const bodyOf = (isBig: boolean, skin: string): Picture =>
  wider(clothes({ look: 'man', build: 'strong', wear: 'rags', colour: '#8d65c5', skin: skin as `#${string}` }), isBig ? 1.4 : 0.95);
/** For green and fair skin alike, so none of it shows. */
const covered = bodyOf(true, '#6a4a9a');
/**
 * The four combinations of size and skin are made once and shared by the names in giantSlots,
 * which also takes over these short keys.
 */
const bodies = { 大绿: bodyOf(true, GREEN), 常绿: bodyOf(false, GREEN), 大肤: bodyOf(true, FAIR), 常肤: bodyOf(false, FAIR) };

const faceOf = (skin: string): Picture => compose([onHead(skullOf('broad').skull(skin)), onFace(marks.blush(), nose(skin))]);

/**
 * The hand is drawn after the thing and overlaps its right edge, x 95 to 122, so that it seems to
 * hold it.
 */
const grip = (thing: IconName, skin: string): Picture =>
  draw(150, 120, place(icon(thing), 30, 0, { width: 92 }), disc(112, 74, 17, skin));
const fist = (skin: string): Picture => draw(44, 44, disc(22, 22, 17, skin));

/**
 * Kept as const so that the names stay literal types: a slot in giantSlots can then hang only on
 * the head, the hips or one of these, and a misspelt bone fails to compile.
 */
export const giantBones = {
  待机身体绿手机: { on: 'hips' },
  正常肌肉右手放下绿: { on: 'hips' },
  大肌肉右大臂看报纸绿: { on: 'hips' },
} as const;

/**
 * Outer keys are slots, and the keys under pictures are the variants a slot can show. Where a hand
 * simply hangs down, the variant is nothing, as the body picture is enough.
 */
export const giantSlots: Readonly<Record<string, Extra<'head' | 'hips' | keyof typeof giantBones>>> = {
  正常肌肉身体绿色手机: {
    on: '待机身体绿手机',
    pictures: {
      ...bodies,
      常肌肉身体肤色手机: bodies.常肤,
      大肌肉身体绿色手机: covered,
      常肌肉身体肤色报纸: bodies.常肤,
      待机身体绿报纸: bodies.常绿,
      '右手看报纸 肤色': bodies.大肤,
      大肌肉身体绿色右手看报纸: bodies.大绿,
    },
    under: 'head',
  },
  '正常肌肉右手放下 肤色': {
    on: '正常肌肉右手放下绿',
    pictures: {
      正常肌肉右手放下: nothing,
      正常肌肉右手拿手机肤色: grip('mobile-phone', FAIR),
      正常肌肉右手拿手机绿: grip('mobile-phone', GREEN),
      '大肌肉右手放下（手机） 肤色': grip('mobile-phone', FAIR),
      '大肌肉右手放下（手机）绿': grip('mobile-phone', GREEN),
    },
    y: 44,
    under: 'head',
  },
  '正常肌肉右大臂看报纸 肤色': {
    on: '大肌肉右大臂看报纸绿',
    pictures: {
      '正常肌肉右大臂看报纸 肤色': grip('newspaper', FAIR),
      正常肌肉右大臂看报纸绿: grip('newspaper', GREEN),
      '大肌肉右大臂看报纸 肤色': grip('newspaper', FAIR),
      大肌肉右大臂看报纸绿: grip('newspaper', GREEN),
    },
    shown: false,
    y: 44,
    width: 190,
    under: 'head',
  },
  正常肌肉左手放下绿: {
    on: 'hips',
    pictures: {
      正常肌肉左手放下绿: nothing,
      '正常肌肉左手拿报纸（手机肤色': fist(FAIR),
      '正常肌肉左手拿报纸（手机绿': fist(GREEN),
      '大肌肉左手看报纸，手机 肤色': fist(FAIR),
      '大肌肉左手看报纸，手机绿': fist(GREEN),
    },
    shown: false,
    x: -44,
    y: 34,
    under: 'head',
  },
  正常头肤色: {
    on: 'head',
    pictures: { 待机头肤色: faceOf(GREEN), 正常头肤色: faceOf(FAIR) },
    over: 'face',
  },
  头发: { on: 'head', pictures: { 光头: nothing, 黑发: hairdo('short'), 长草: hairdo('spiky', 'green') }, shown: false },
};

type Remedy = readonly [words: string, thing: IconName | Picture];

const offered = ([words, thing]: Remedy): Picture => {
  // A remedy names an icon or brings its own picture, as the dumbbell does, and only a name has to
  // be looked up.
  const drawn = typeof thing === 'string' ? icon(thing) : thing;
  const look = 'x="140" y="56" font-size="60" text-anchor="middle" stroke-linejoin="round"';
  // Called twice, first for a white outline and then for the dark letters. A stroke of 14
  // straddles the edge, so 7 units of white show around each letter. The words go into the markup
  // as they are and must not contain < or &.
  const letters = (paint: string) => `<text ${look} ${paint}>${words}</text>`;
  // The drawing is 150 wide from x 65 and so centred on 140, the same as the words.
  return draw(280, 240, letters('fill="#ffffff" stroke="#ffffff" stroke-width="14"'), letters('fill="#2c3a66"'), place(drawn, 65, 84, { width: 150 }));
};
/**
 * Makes one piece of the rig, with a labelled picture under each remedy's name. The panes lie
 * equally far to either side, at x -152 and 152.
 */
const pane = (x: number, remedies: Readonly<Record<string, Remedy>>) => ({
  pictures: Object.fromEntries(Object.entries(remedies).map(([name, remedy]) => [name, offered(remedy)])),
  x,
  y: 30,
});

/** What lies behind the two panes of a window. */
export const remedies = rig({
  pieces: {
    左芦荟胶: pane(-152, {
      左大杠铃: ['举杠铃', dumbbell],
      左生发剂: ['生发剂', 'lotion-bottle'],
      左牙刷: ['小牙刷', 'toothbrush'],
      左芦荟胶: ['芦荟胶', 'cactus'],
      左云南菌子: ['云南菌子', 'mushroom'],
      左牛奶: ['喝牛奶', 'glass-of-milk'],
      左牛排三分熟: ['生牛排', 'cut-of-meat'],
      左玩手机: ['玩手机', 'mobile-phone'],
    }),
    右跑步机: pane(152, {
      右跑步机: ['跑步机', 'running-shoe'],
      右生姜: ['生姜擦头', 'ginger-root'],
      右狗狗洁牙棒: ['狗洁牙棒', 'bone'],
      右化妆品组: ['化妆品', 'lipstick'],
      右洗脑手册: ['洗脑手册', 'closed-book'],
      右红酒: ['喝红酒', 'wine-glass'],
      右猪脑花: ['猪脑花', 'brain'],
      右看报纸: ['看报纸', 'newspaper'],
    }),
  },
});
