/*
 * Provides the parts for a man whose build, clothes, hair and dirt change separately. Helpers cut
 * one outfit into trunk, arms and legs, and draw dirt and body hair around a joint. The slot
 * record combines them by name and ties each slot to the head, the hips or a bone from the list
 * above it. Variants for a heavier and a leaner body stand side by side in one slot, with marks
 * moved to fit.
 */
import type { BuildName } from '../figure/body';
import { beards, both, marks } from '../figure/face';
import type { Extra } from '../figure/figure';
import { skullOf } from '../figure/skulls';
import { aroundJoint } from '../figure/worn';
import { hollowCheeks } from './haunted';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { disc, line, oval } from '../shapes';
import { garment, hairdo, onFace, onHead } from '../wardrobe';

/** A man who has let himself go, and all that he can do about it. */

const SKIN = '#ffd7c2';
/**
 * Together with the next two patterns this divides the figure among three slots. A part matched by
 * two of them would be drawn twice, and one matched by none would be missing.
 */
const TRUNK = /^(torso|collar)$/;
const ARMS = /^(arm|forearm|hand)/;
const LEGS = /^(thigh|shin|foot|seat)/;

const vest = (build: BuildName, parts: RegExp) => garment({ look: 'uncle', build, wear: 'vest', colour: '#f3efe4', second: '#7f93b8' }, parts);
/**
 * Hands are not in the pattern, so the shirt brings sleeves without them and the bare arms have to
 * supply the hands.
 */
const shirt = (build: BuildName, isLoud: boolean) =>
  garment(isLoud ? { look: 'man', build, wear: 'checked', colour: '#ff5c9a' } : { look: 'man', build, wear: 'shirt', colour: '#ffffff' }, /^(torso|collar|arm|forearm)/);
/**
 * Takes just the legs of the suit, so jacket and sleeves never appear.
 */
const smart = (build: BuildName) => garment({ look: 'man', build, wear: 'suit', colour: '#3b4a8f' }, LEGS);

/**
 * Coordinates count from the joint. A spot of [-34, 26, 12] becomes an oval 12 by 8.4, with a
 * speck of radius 3 at (-22, 35).
 */
export const dirt = (...spots: readonly (readonly [x: number, y: number, size: number])[]) =>
  aroundJoint(spots.map(([x, y, size]) => [oval(x, y, size, size * 0.7, '#8a6f4a88'), disc(x + size, y + 9, size * 0.25, '#8a6f4a88')]));
/**
 * Each spot grows three hairs that spread downwards: at [-40, 76] they start at -46, -40 and -34
 * and end at -49, -40 and -31, 14 lower.
 */
const hairs = (...spots: readonly (readonly [x: number, y: number])[]) =>
  aroundJoint(spots.map(([x, y]) => [-6, 0, 6].map((dx) => line(`M${x + dx} ${y}q3 8 ${dx / 2} 14`, '#3a2a35', 3))));

/** Flowers wrapped in what they cost. */
export const moneyRoses: Picture = draw(
  170,
  180,
  [20, 52, 84].map((x, i) => place(icon('yen-banknote'), x - 10, 6 + (i % 2) * 14, { width: 84 })),
  [26, 62, 98].map((x, i) => place(icon('rose'), x - 18, 40 + (i % 2) * 12, { width: 84 })),
);

/** The shirts that he may choose from. */
export const whiteShirt = icon('necktie', { recolour: { '#5092ff': '#ffffff', '#26eafc': '#c3cfe4' } });
/**
 * The stripes are drawn after the shirt, since they would vanish behind it otherwise.
 */
export const loudShirt: Picture = draw(
  128,
  128,
  place(icon('t-shirt', { recolour: { '#86d72f': '#ff5c9a', '#c3ef3c': '#ffd34e', '#44911b': '#b8326b', '#00d26a': '#ffd34e' } }), 0, 0),
  line('M46 54V118M64 58V118M82 54V118M34 92H94M34 108H94', '#ffd34e', 5),
);

/**
 * The hands come last, so they lie over the bouquet and seem to hold it.
 */
const giving = (skin: string): Picture => draw(190, 200, place(moneyRoses, 10, 0), disc(52, 168, 18, skin), disc(132, 168, 18, skin));

const skull = (name: 'chubby' | 'broad') => onHead(skullOf(name).skull(SKIN));

/**
 * Clothes and the marks on them have separate bones, even where all of these hang on the hips, so
 * a mark can be addressed apart from what it lies on. The keys are also the names that a slot
 * below may use in its on.
 */
export const makeoverBones = {
  待机胳膊: { on: 'hips' },
  衬衫下胳膊: { on: 'hips' },
  肌肉胳膊脏: { on: 'hips' },
  待机身体脏: { on: 'hips' },
  待机裤子脏: { on: 'hips' },
  瘦腋毛: { on: 'hips' },
  瘦腿毛: { on: 'hips' },
  瘦花衬衫: { on: 'hips' },
  香味: { on: 'hips' },
  待机头胡子: { on: 'head' },
  待机头脸颊凹陷: { on: 'head' },
  帅气头红印: { on: 'head' },
} as const;

/**
 * Spread into the slots of the body to keep them all beneath the head.
 */
const onBody = { under: 'head' } as const;

/**
 * Marks follow the build: dirt on the legs sits at -34 and 30 on the plump one, at -24 and 24 on
 * the strong one. The four bouquet names share one drawing, as do some hairstyles for the two head
 * sizes, so each name that may be asked for has an entry.
 */
export const makeoverSlots: Readonly<Record<string, Extra<'head' | 'hips' | keyof typeof makeoverBones>>> = {
  胖裤子: { on: 'hips', pictures: { 胖短裤: vest('plump', LEGS), 肌肉裤子: vest('strong', LEGS), 瘦裤子: smart('strong'), 胖裤子: smart('plump') }, ...onBody },
  肌肉裤子脏: { on: '待机裤子脏', pictures: { 待机裤子脏: dirt([-34, 26, 12], [30, 40, 10]), 肌肉裤子脏: dirt([-24, 26, 10], [24, 40, 8]) }, ...onBody },
  胖腿毛: { on: '瘦腿毛', pictures: { 胖腿毛: hairs([-40, 76], [36, 76], [-36, 94], [32, 94]), 瘦腿毛: hairs([-26, 76], [24, 76]) }, ...onBody },
  肌肉身体: { on: 'hips', pictures: { 胖身体: vest('plump', TRUNK), 肌肉身体: vest('strong', TRUNK) }, ...onBody },
  身体脏: { on: '待机身体脏', picture: dirt([-30, -60, 14], [26, -30, 12], [-12, -8, 9]), ...onBody },
  衬衫下胳膊: {
    on: '衬衫下胳膊',
    pictures: {
      待机胳膊: vest('plump', ARMS),
      稍微有点肌肉: vest('normal', ARMS),
      肌肉胳膊: vest('strong', ARMS),
      扶腰胳膊: draw(400, 420, place(vest('plump', ARMS), 0, 0), place(icon('collision'), 238, 190, { width: 84 })),
    },
    ...onBody,
  },
  肌肉胳膊脏: {
    on: '肌肉胳膊脏',
    pictures: { 待机胳膊脏: dirt([-74, -40, 9], [76, -30, 9]), 稍微有点肌肉脏: dirt([-64, -40, 8], [66, -30, 8]), 肌肉胳膊脏: dirt([-58, -44, 8], [56, -34, 8]) },
    ...onBody,
  },
  胖腋毛: { on: '瘦腋毛', pictures: { 胖腋毛: hairs([-60, -62], [60, -62]), 瘦腋毛: hairs([-58, -62], [58, -62]) }, ...onBody },
  胖衬衫: {
    on: '瘦花衬衫',
    pictures: { 胖衬衫: shirt('plump', false), 瘦衬衫: shirt('strong', false), 胖花衬衫: shirt('plump', true), 瘦花衬衫: shirt('strong', true) },
    shown: false,
    ...onBody,
  },
  香味: { on: '香味', picture: aroundJoint(both((side) => place(icon('dashing-away', { flip: side < 0 }), side * 88 - 36, -90, { width: 72 }))), ...onBody },
  胖胳膊花纹玫瑰花钱: {
    on: '待机胳膊',
    pictures: Object.fromEntries(['瘦胳膊', '瘦胳膊花纹', '胖胳膊', '胖胳膊花纹'].map((arms) => [`${arms}玫瑰花钱`, giving(SKIN)])),
    shown: false,
    y: 52,
    width: 150,
  },
  待机头光头: { on: 'head', pictures: { 待机头光头: skull('chubby'), 帅气头光头: skull('broad'), 帅气大头光头: skull('chubby') }, over: 'head' },
  脸颊: { on: '待机头脸颊凹陷', picture: hollowCheeks, under: 'mouth' },
  胡子: { on: '待机头胡子', picture: onFace(marks.stubble(), beards.goatee('#3a2a35')), under: 'mouth' },
  待机头秃头: {
    on: 'head',
    pictures: {
      待机头秃头: hairdo('balding'),
      待机头帅气发型: hairdo('neat'),
      待机头泡面头: hairdo('perm', 'ginger'),
      帅气头发型: hairdo('slick'),
      帅气大头发型: hairdo('slick'),
      帅气头泡面头: hairdo('perm', 'chestnut'),
      帅气大头泡面头: hairdo('perm', 'chestnut'),
    },
  },
  帅气头红印: { on: '帅气头红印', pictures: { 帅气大头红印: onFace(place(icon('raised-hand'), 18, -6, { width: 64 })) }, shown: false },
};
