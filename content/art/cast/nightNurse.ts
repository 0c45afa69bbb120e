/*
 * Builds the wardrobe of a nurse whose skin, build, clothes, hair and make-up can each change.
 * Small makers cut garments down to the parts wanted, and two helpers run them through the builds
 * or the skin tones to give named sets of pictures. The bones say where things hang, and the slots
 * collect the pictures that take each other's place there. The skin tone is painted into body,
 * feet, face and hand separately, so a change of tone has to reach each of these slots.
 */
import { both, nose } from '../figure/face';
import type { Extra } from '../figure/figure';
import type { BuildName } from '../figure/body';
import { skullOf } from '../figure/skulls';
import { icon, type IconName } from '../icons';
import { compose, draw, place, type Picture } from '../picture';
import { disc, faint, line, oval } from '../shapes';
import { clothes, garment, hairdo, hat, locks, onFace, onHead } from '../wardrobe';

/** A pale nurse and all that can become of her. */

export const PALE = '#dfe9f2';
/**
 * The keys become part of the picture names below, so renaming one renames pictures.
 */
const skins = { 惨白: PALE, 正常白: '#ffe0cf', 橘红: '#ff9a5c' } as const;
type Skin = keyof typeof skins;
/**
 * Only the two builds that come in sets. The plump one has fewer clothes and is written out by
 * hand where it is needed. The satisfies check catches a misspelt build and still keeps the exact
 * words as types.
 */
const builds = { 瘦: 'slim', 壮: 'strong' } as const satisfies Record<string, BuildName>;
type Size = keyof typeof builds;

/**
 * Makes one entry for each build: with the name 短裤 and shorts it gives 短裤瘦 and 短裤壮. The compiler
 * cannot follow the keys through fromEntries, hence the cast, and a wrong name will not be
 * reported.
 */
const sizes = <V>(name: (size: Size) => string, make: (size: Size) => V) =>
  Object.fromEntries((['瘦', '壮'] as const).map((size) => [name(size), make(size)])) as Record<string, V>;
/**
 * The same for skin. The list is written out here, so a tone added to skins must be added to it as
 * well, or it is left out without an error.
 */
const tones = <V>(name: (skin: Skin) => string, make: (skin: Skin) => V) =>
  Object.fromEntries((['惨白', '正常白', '橘红'] as const).map((skin) => [name(skin), make(skin)])) as Record<string, V>;

/**
 * The nurse's pattern ends in $ and takes torso and collar alone, leaving the arms bare. The other
 * one has no end, so it also takes names that go on, such as an arm with its side. Without a
 * colour the property is left out altogether, not set to undefined.
 */
export const top = (wear: 'nurse' | 'sweater' | 'cardigan', build: BuildName, colour?: `#${string}`) =>
  garment({ look: 'woman', build, wear, ...(colour && { colour }) }, wear === 'nurse' ? /^(torso|collar)$/ : /^(torso|collar|arm|forearm)/);
export const jacket = (build: BuildName) => garment({ look: 'woman', build, wear: 'biker' }, /^(torso|collar|arm|forearm)/);
const shorts = (size: Size) => garment({ look: 'woman', build: builds[size], wear: 'vest', second: '#3a3350' }, /^(thigh|seat)/);
/**
 * Feet and shoes in one, so the tone must match the legs above. body lays them over its bare feet,
 * and the shoe slot shows them again on top of trousers.
 */
const heels = (skin: Skin) => garment({ look: 'woman', skin: skins[skin], wear: 'evening', colour: '#e0355f' }, /^foot/);
/** Shorts or trousers take the shoes' own slot away: she keeps them on. */
const body = (build: BuildName, skin: Skin) =>
  compose([clothes({ look: 'woman', build, skin: skins[skin], wear: 'vest', shoes: 'bare', colour: '#ffffff', second: '#cfd8ea' }), heels(skin)]);

/** Colour on lids, cheeks and lips. */
const paint = (lid: string, cheek: string, size: number, lips?: string) =>
  onFace(
    // The nose that she was born with stays pale, whatever the sun does.
    nose(skins.正常白, 1.1),
    lips && oval(0, 43, 20, 11, lips),
    both((side) => [faint(0.75, oval(side * 36, -14, 22, 9, lid)), faint(0.7, oval(side * 56, 28, 16 * size, 11 * size, cheek))]),
  );
/**
 * Not made with paint: no colour and no nose, only a sagging line under each eye, from 22 to 50 to
 * the side.
 */
const weary = onFace(both((side) => line(`M${side * 22} 22q${side * 14} 9 ${side * 28} 0`, '#8fa0bd', 6)));

/**
 * The hand comes after the thing and closes over its lower end.
 */
const held = (thing: IconName, skin: Skin): Picture => draw(110, 110, place(icon(thing), 4, 0, { width: 100 }), disc(54, 92, 16, skins[skin]));

/**
 * A bone bears the name of one picture but carries whatever its slot holds. 女主素颜 hangs on 海报,
 * which hangs on the head, so moving either of those takes the make-up along. 海报 has no slot of
 * its own and serves only as that joint.
 */
export const nurseBones = {
  围裙壮: { on: 'hips' },
  高跟鞋脚惨白: { on: 'hips' },
  短裤瘦: { on: 'hips' },
  板砖惨白壮: { on: 'hips' },
  脸惨白: { on: 'head' },
  海报: { on: 'head' },
  女主素颜: { on: '海报' },
  护士帽子: { on: 'head' },
  大波浪发型: { on: 'head' },
} as const;

/**
 * The key is the slot, on is the bone, and the keys in pictures are what can be swapped in; the
 * three often differ by a word, so check which one is meant. 短裤壮 exists twice: alone in the shorts
 * slot, and together with shoes in the shoe slot. Brick and knife come in two tones and two
 * builds, eight pictures, and none for the pale skin.
 */
export const nurseSlots: Readonly<Record<string, Extra<'head' | 'hips' | keyof typeof nurseBones>>> = {
  胖身体正常白: {
    on: 'hips',
    pictures: {
      胖身体惨白: body('plump', '惨白'),
      ...tones((skin) => `瘦身体${skin}`, (skin) => body('slim', skin)),
      ...tones((skin) => `肌肉身体${skin}`, (skin) => body('strong', skin)),
    },
    under: 'head',
  },
  高跟鞋脚正常白: {
    on: '高跟鞋脚惨白',
    // Whoever is strong gets her shorts together with the shoes.
    pictures: { ...tones((skin) => `高跟鞋脚${skin}`, heels), 短裤壮: compose([shorts('壮'), heels('正常白')]) },
    under: 'head',
  },
  短裤瘦: {
    on: '短裤瘦',
    pictures: {
      ...sizes((size) => `短裤${size}`, shorts),
      ...sizes((size) => `牛仔裤${size}`, (size) => garment({ look: 'woman', build: builds[size], wear: 'tshirt' }, /^(thigh|shin|seat)/)),
    },
    shown: false,
    under: 'head',
  },
  围裙胖: {
    on: '围裙壮',
    pictures: {
      围裙胖: garment({ look: 'nurse', build: 'plump' }, /^skirt$/),
      ...sizes((size) => `围裙${size}`, (size) => garment({ look: 'nurse', build: builds[size] }, /^skirt$/)),
    },
    under: 'head',
  },
  针织衫瘦: {
    on: 'hips',
    pictures: {
      护士服胖: top('nurse', 'plump'),
      ...sizes((size) => `护士服${size}`, (size) => top('nurse', builds[size])),
      ...sizes((size) => `针织衫${size}`, (size) => top('sweater', builds[size], '#ffc4d6')),
      ...sizes((size) => `吊带皮夹克${size}`, (size) => jacket(builds[size])),
    },
    under: 'head',
  },
  板砖正常白瘦: {
    on: '板砖惨白壮',
    pictures: Object.fromEntries(
      (['瘦', '壮'] as const).flatMap((size) =>
        (['正常白', '橘红'] as const).flatMap((skin) => [
          [`板砖${skin}${size}`, held('brick', skin)],
          [`大刀${skin}${size}`, held('kitchen-knife', skin)],
        ]),
      ),
    ),
    shown: false,
    x: 74,
    y: 34,
    under: 'head',
  },
  脸正常白: { on: '脸惨白', pictures: tones((skin) => `脸${skin}`, (skin) => onHead(skullOf('round').skull(skins[skin]))), over: 'head' },
  海报素颜待机五官: {
    on: '女主素颜',
    pictures: {
      海报素颜待机五官: weary,
      女主素颜: paint('#ffffff00', '#ffb3b3', 0.9),
      女主御姐妆正常白: paint('#a3263f', '#ff8a96', 1, '#f03a55'),
      女主御姐妆橘红: paint('#a3263f', '#e0552f', 1, '#f03a55'),
      女主淡妆正常白: paint('#ffb3c9', '#ffc4cf', 0.8),
      女主淡妆橘红: paint('#ffd54a', '#ffc46b', 0.8),
      海报浓妆待机五官: paint('#3f6fd1', '#f8394b', 1.6),
      海报淡妆待机五官: paint('#9fb8e8', '#ff9fb5', 1.2),
    },
    under: 'mouth',
  },
  盘发: { on: '护士帽子', picture: hairdo('bob', 'ink') },
  护士帽: { on: '护士帽子', picture: hat('nurse') },
  温柔发型: { on: '大波浪发型', pictures: { 大波浪发型: locks('wavy', 'chestnut'), 温柔发型: locks('fringe', 'ink') }, shown: false },
};
