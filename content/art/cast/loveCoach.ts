/*
 * Builds each combination of clothes, build and skin that a man can end up with, and files the
 * pictures under names put together from those choices. Heads, hairs and extras follow the same
 * scheme. The wooden dummy and the goods on offer reuse these pictures by looking up their names,
 * so the records they draw on must be filled first. At the end come the faces shown on a telephone
 * and a picture of bathroom scales.
 */
import { both, brows, eyes, marks, mouths } from '../figure/face';
import { skullOf } from '../figure/skulls';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { box, disc, inside, line, move, oval, path } from '../shapes';
import { blankHead, clothes, hairdo, hat, headOf, nothing, onFace, onHead, wider } from '../wardrobe';

/** A man who changes for a girl, in all the builds and skins that his choices may give him. */

/** Unwashed, washed, and under a lot of powder. */
const skins = { 黑: '#ffd2b3', 白: '#ffd2b3', 惨白: '#eef0f6' } as const;
/**
 * 黑 and 白 have the same colour; it is the dirt laid over the head that tells them apart.
 */
type Skin = keyof typeof skins;
const builds = { 瘦: 'normal', 肥宅: 'plump' } as const;
/**
 * The keys become the first part of the body names, and the values go straight into the clothes,
 * so a new garment added here gets its four bodies without further code.
 */
const wears = {
  睡衣: { wear: 'pyjamas', colour: '#9fb8d9' },
  休闲背心: { wear: 'vest', colour: '#44911b' },
  卫衣: { wear: 'hoodie', colour: '#4f86d0' },
} as const;
type Build = keyof typeof builds;

const bodyOf = (wear: keyof typeof wears, build: Build, skin: Skin): Picture =>
  clothes({ look: 'man', build: builds[build], skin: skins[skin], ...wears[wear] });

/**
 * Three garments, two builds and two skins give 12 entries, with names such as 卫衣瘦身白. 黑 is left
 * out of the product; the one body that needs it is added by hand below.
 */
const all = (Object.keys(wears) as (keyof typeof wears)[]).flatMap((wear) =>
  (['瘦', '肥宅'] as const).flatMap((build) => (['白', '惨白'] as const).map((skin) => [`${wear}${build}身${skin}`, bodyOf(wear, build, skin)] as const)),
);
export const bodies: Readonly<Record<string, Picture>> = {
  开始: clothes({ look: 'man', build: 'plump', skin: skins.黑, wear: 'vest', colour: '#d9d3bd', second: '#8d9a6a' }),
  睡衣瘦身黑: bodyOf('睡衣', '瘦', '黑'),
  ...Object.fromEntries(all),
};

/**
 * Returns bare shapes, not a picture, so that callers can either wrap them for the head or move
 * them onto a canvas with hair.
 */
const skull = (build: Build, skin: Skin) => skullOf(build === '瘦' ? 'round' : 'chubby').skull(skins[skin]);
const stubble = onFace(marks.stubble());
/**
 * Each smudge has a speck 18 to the right and 11 below: the one at (-56, 4) gets its speck at
 * (-38, 15).
 */
const dirt = onFace([[-56, 4], [50, -36], [22, 60], [-26, -50]].map(([x, y]) => [oval(x!, y!, 17, 10, '#8a6f4a77'), disc(x! + 18, y! + 11, 4, '#8a6f4a77')]));
/**
 * Left unwrapped because it is part of the first head and also a hair of its own.
 */
const messy = path('M-96 -66Q-122 -110 -92 -146L-104 -176L-66 -164L-58 -202L-24 -172L8 -210L28 -172L66 -194L70 -158L106 -164L94 -134Q120 -104 94 -66Q84 -108 52 -122Q0 -104 -52 -122Q-84 -108 -96 -66z', '#3a2f33');
/**
 * Skull and hair are bare shapes around an origin and need the move to (160, 220). Stubble and
 * dirt are finished pictures and go in at 0, 0; moving them too would shift them twice.
 */
export const heads: Readonly<Record<string, Picture>> = {
  电锯头: draw(320, 440, move(160, 220, skull('肥宅', '黑'), messy), place(stubble, 0, 0), place(dirt, 0, 0)),
  头变瘦黑: draw(320, 440, move(160, 220, skull('瘦', '黑')), place(dirt, 0, 0)),
  头变瘦白: onHead(skull('瘦', '白')),
  头变瘦惨白: onHead(skull('瘦', '惨白')),
  胖头白: onHead(skull('肥宅', '白')),
  胖头惨白: onHead(skull('肥宅', '惨白')),
};

const glow = onFace(both((side) => oval(side * 52, 26, 15, 9, '#ff8f9f88')));
/**
 * The 19 is not multiplied by side, so both brows are drawn from left to right: -50 to -12, and 12
 * to 50.
 */
const paint = onFace(both((side) => [disc(side * 54, 26, 19, '#ff4f6ecc'), line(`M${side * 31 - 19} -17Q${side * 31} -38 ${side * 31 + 19} -17`, '#8b62bf', 12)]));
export const faces: Readonly<Record<string, Picture>> = { 好看脸黑: nothing, 好看脸白: glow, 肥宅脸白: glow, 好看脸惨白: paint, 肥宅脸惨白: paint };
export const stubbles: Readonly<Record<string, Picture>> = { 胡子拉碴胖: stubble, 胡子拉碴瘦: stubble };

const wide = (picture: Picture) => wider(picture, 1.1);
/**
 * The last character of a key is the build. The dummy's hairs are looked up by hair plus build, so
 * a changed ending breaks that lookup.
 */
export const hairs: Readonly<Record<string, Picture>> = {
  逗号刘海头胖: wide(hairdo('parted', 'ink')),
  逗号刘海头瘦: hairdo('parted', 'ink'),
  背头胖: wide(hairdo('slick', 'ink')),
  背头瘦: hairdo('slick', 'ink'),
  秃头瘦: onHead(messy),
};
const chain = onHead(
  Array.from({ length: 13 }, (_, i) => {
    // Thirteen links need twelve steps to cover the half circle with both ends: the first is at x
    // -66, the seventh at 0 and lowest, the last at 66. The brighter disc sits 2 higher than the
    // dark one, which leaves a rim below.
    const angle = (Math.PI * i) / 12;
    return [disc(-Math.cos(angle) * 66, 8 + Math.sin(angle) * 58, 11, '#c98a1f'), disc(-Math.cos(angle) * 66, 6 + Math.sin(angle) * 58, 8, '#ffd54a')];
  }),
);
const headphones = hat('headphones');
export const extras: Readonly<Record<string, Picture>> = { 头戴式耳机瘦: headphones, 头戴式耳机胖: wide(headphones), 大金链子瘦: chain, 大金链子胖: wide(chain) };

// A dummy that shows the same

const wood = '#e3c08e';
/**
 * Translates between two naming schemes: 男主胖白背心蜷缩 takes its picture from 休闲背心肥宅身白. The exclamation
 * mark silences the type check, so a misspelt part would put undefined in the record.
 */
export const dummyBodies: Readonly<Record<string, Picture>> = {
  木头: clothes({ look: 'man', skin: wood, wear: 'vest', colour: wood, second: wood }),
  ...Object.fromEntries(
    ([['背心', '休闲背心'], ['卫衣', '卫衣']] as const).flatMap(([short, wear]) =>
      ([['瘦', '瘦'], ['胖', '肥宅']] as const).flatMap(([called, build]) =>
        (['白', '惨白'] as const).map((skin) => [`男主${called}${skin}${short}蜷缩`, bodies[`${wear}${build}身${skin}`]!]),
      ),
    ),
  ),
};
/**
 * The order of the two parts is turned round: 瘦背头 comes from 背头瘦.
 */
export const dummyHairs: Readonly<Record<string, Picture>> = {
  无: nothing,
  ...Object.fromEntries(['逗号刘海头', '背头'].flatMap((hair) => ['瘦', '胖'].map((build) => [build + hair, hairs[hair + build]!]))),
};
export const dummy = { look: 'man', hair: 'bald', skin: wood, marks: [], mood: 'asleep' } as const;

/** Whom she adores, and what he likes himself. */
export const idol = { look: 'man', hair: 'parted', hairColour: 'ink', wear: 'hoodie', colour: '#4f86d0', hat: 'headphones', mood: 'happy' } as const;
export const poster = draw(210, 300, box(4, 6, 206, 294, 8, '#3a1f4d33'), box(0, 0, 206, 292, 8, '#ffffff'), box(10, 10, 186, 272, 5, '#ffd9e6'), (['cut-of-meat', 'cucumber', 'crystal-ball'] as const).map((each, i) => place(icon(each), 24 + i * 56, 224, { width: 50 })));

// What is offered

const cropped = (picture: Picture, x: number, y: number, width: number, height: number) => draw(width, height, place(picture, -x, -y));
/**
 * Hair, chain and hoodie are cut out of the pictures that he wears, so a change there shows up
 * here as well. With satisfies the values are checked while the exact keys stay known to the type.
 */
export const chops = {
  猪蹄: draw(
    200,
    200,
    oval(100, 160, 94, 30, '#ffffff'),
    path('M40 66Q86 30 128 74L164 112Q182 120 178 142L150 154L136 138L122 156L98 142Q44 138 34 104z', '#c46a3a'),
    path('M52 74Q86 48 116 80Q90 74 62 96z', '#e89a5f'),
    line('M150 154L142 130M122 156L126 130', '#7a3a1c', 6),
    [60, 92, 120].map((x, i) => line(`M${x} ${i % 2 ? 36 : 26}q-9 -12 0 -20`, '#c9bfd0', 6)),
  ),
  牛排: icon('cut-of-meat'),
  切片黄瓜: icon('cucumber'),
  化妆品: icon('lipstick'),
  逗号刘海头: cropped(hairs.逗号刘海头瘦!, 50, 20, 220, 200),
  背头: cropped(hairs.背头瘦!, 50, 20, 220, 200),
  休闲大背心: icon('running-shirt'),
  卫衣长裤: cropped(bodies.卫衣瘦身白!, 90, 90, 220, 300),
  头戴式耳机: icon('headphone', { recolour: { '#998ea4': '#c42b39', '#cdc4d6': '#f8394b' } }),
  大金链子: cropped(chain, 70, 200, 180, 110),
  发光水晶摆件: icon('crystal-ball'),
  旋转彩妆盒: icon('nail-polish'),
} satisfies Record<string, Picture>;

// Her, on his telephone

export const her = { look: 'beauty' } as const;
/**
 * The face is 260 wide and starts at -35, far more than the window of 168 holds, so the clip trims
 * it. Signs come after the face and are trimmed by the same window.
 */
const screen = (face: Picture, ...signs: string[]): Picture =>
  draw(
    190,
    240,
    box(0, 6, 190, 234, 26, '#3a1f4d44'),
    box(0, 0, 190, 232, 26, '#2f2a3f'),
    inside(box(11, 18, 168, 196, 12, '#fff'), box(11, 18, 168, 196, 0, '#ffd9e6'), place(face, -35, 6, { width: 260 }), signs),
  );
/**
 * Features are placed from the eyes at (160, 152), with the brows 28 above and the mouth 42 below.
 */
const bored = draw(320, 440, place(blankHead(her), 0, 0), move(160, 152, eyes.up(), move(0, -28, brows.sly('#5a4440', 6)), move(0, 42, mouths.flat())));
export const reactions = {
  待机表情: screen(headOf(her)),
  脸红表情: screen(headOf({ ...her, mood: 'love' }), place(icon('heart-suit'), 124, 26, { width: 46 })),
  翻白眼表情: screen(bored),
};

/** For the bathroom scales on the wall. */
export const scales = (isThin: boolean): Picture =>
  draw(
    150,
    150,
    disc(75, 78, 72, '#3a1f4d33'),
    disc(75, 74, 72, '#ffffff'),
    path('M75 74L14 74A61 61 0 0 1 44 21z', '#7fd08a'),
    path('M75 74L44 21A61 61 0 0 1 106 21z', '#ffd54a'),
    path('M75 74L106 21A61 61 0 0 1 136 74z', '#f8554b'),
    line(isThin ? 'M75 74L34 54' : 'M75 74L118 56', '#3a2f45', 9),
    disc(75, 74, 12, '#3a2f45'),
    place(icon(isThin ? 'thumbs-up' : 'pig-face'), 52, 90, { width: 46 }),
  );
