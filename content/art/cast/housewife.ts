/*
 * Builds the swappable looks of one woman, tired and fresh, out of wardrobe garments and
 * hand-drawn face marks. Small helpers cut garments down to the parts a slot needs, and the slot
 * record gathers the results under the names by which they are picked. Slots sit on the head, the
 * hips or one of the bones declared here.
 */
import type { Extra } from '../figure/figure';
import { both } from '../figure/face';
import { skullOf } from '../figure/skulls';
import { aroundJoint } from '../figure/worn';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { disc, faint, line, oval } from '../shapes';
import { garment, hairdo, locks, onFace, onHead } from '../wardrobe';

/** A mother who has had enough, on her way to the life that she deserves. */

const TIRED = '#f0d28a';
const FRESH = '#ffe0cf';
/**
 * Has no end anchor, so names that go on after the stem, such as handLeft, match too.
 */
const ARMS = /^(arm|forearm|hand)/;

/**
 * The pattern decides which parts of the white vest figure are kept. Trunk with legs and arms are
 * cut by separate patterns, so that the arms can change on their own.
 */
const bare = (skin: `#${string}`, parts: RegExp): Picture => garment({ look: 'woman', skin, wear: 'vest', colour: '#ffffff', second: '#ffffff' }, parts);
/**
 * The skull goes in first and the extras over it, all at 0, 0; they must therefore be drawn for
 * the same canvas.
 */
const face = (skin: string, ...more: Picture[]): Picture => draw(320, 440, [onHead(skullOf('round').skull(skin)), ...more].map((each) => place(each, 0, 0)));
/**
 * Multiplying x by side mirrors a line: the lower wrinkle runs from 24 to 52 for 1, and from -24
 * to -52 for -1.
 */
const wrinkles = onFace(both((side) => [line(`M${side * 24} 22q${side * 14} 8 ${side * 28} 0`, '#c79a4a', 5), line(`M${side * 62} -18l${side * 12} -6M${side * 62} -10h${side * 12}`, '#c79a4a', 4)]));
const paint = onFace(both((side) => [faint(0.6, oval(side * 36, -15, 21, 8, '#c96a9a')), faint(0.7, oval(side * 56, 28, 16, 11, '#ff9fb5'))]));
const withBag = draw(400, 420, place(bare(FRESH, ARMS), 0, 0), place(icon('handbag'), 196, 194, { width: 96 }));

export const motherBones = { 珍珠项链: { on: 'hips' }, 包包背: { on: 'hips' }, 背包小臂白: { on: 'hips' } } as const;
const onBody = { under: 'head' } as const;

/**
 * The necklace pairs six x values with six drops, so the two lists must stay equally long. Its
 * first bead lands at (-25, -100), its third at (-5, -88).
 */
export const motherSlots: Readonly<Record<string, Extra<'head' | 'hips' | keyof typeof motherBones>>> = {
  身体黄: {
    on: 'hips',
    pictures: { 身体黄: bare(TIRED, /^(torso|collar|thigh|shin|seat)/), 身体正常白: bare(FRESH, /^(torso|collar|thigh|shin|seat)/) },
    ...onBody,
  },
  高跟鞋脚正常白: {
    on: 'hips',
    pictures: {
      拖鞋黄: garment({ look: 'woman', skin: TIRED, wear: 'pyjamas', shoes: 'slippers' }, /^foot/),
      拖鞋正常白: garment({ look: 'woman', skin: FRESH, wear: 'pyjamas', shoes: 'slippers' }, /^foot/),
      高跟鞋脚正常白: garment({ look: 'woman', skin: FRESH, wear: 'evening' }, /^foot/),
    },
    ...onBody,
  },
  礼服: {
    on: 'hips',
    pictures: {
      主妇衣服: garment({ look: 'mum' }, /^(torso|collar|skirt)/),
      礼服: garment({ look: 'woman', wear: 'evening', colour: '#e0355f' }, /^(torso|collar|skirt)/),
    },
    ...onBody,
  },
  背包胳膊: { on: 'hips', pictures: { 待机胳膊黄: bare(TIRED, ARMS), 待机胳膊白: bare(FRESH, ARMS), 背包胳膊: withBag }, ...onBody },
  珍珠项链: { on: '珍珠项链', picture: aroundJoint([-24, -14, -4, 6, 16, 26].map((x, i) => disc(x - 1, -100 + [0, 8, 12, 12, 8, 0][i]!, 6, '#ffffff'))), ...onBody },
  黄脸婆脸黄: { on: 'head', pictures: { 黄脸婆脸黄: face(TIRED, wrinkles), 黄脸婆脸白: face(FRESH), 漂亮脸: face(FRESH, paint) }, over: 'head' },
  大波浪发型: { on: 'head', pictures: { 主妇头发: hairdo('bun', 'brown'), 大波浪发型: locks('wavy', 'chestnut') } },
};

