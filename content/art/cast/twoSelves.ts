/*
 * Describes two versions of a woman as plain data: looks, clothes, extra bones and the face
 * pictures that can be swapped in. Faces come from madeFace, which is given a mood and a skin
 * colour, and that colour has to match the head below.
 */
import { skins } from '../figure/looks';
import { skullOf } from '../figure/skulls';
import { madeFace, nothing, onHead } from '../wardrobe';

/** A woman before and after the wedding, with the faces that they make at each other. */

const YELLOW = '#f3d9a0';
/**
 * Keys end the picture names and values are moods: 哭丧脸 yields 白哭丧脸 in fair skin and 蜡黄哭丧脸 in
 * YELLOW.
 */
const moods = { 高兴脸: 'happy', 哭丧脸: 'crying', 叹气: 'sad', 不耐烦: 'angry', 星星眼: 'love' } as const;

export const before = {
  look: 'woman',
  wear: 'sundress',
  colour: '#ff8dbb',
  bones: { 换表情遮挡: { on: 'head' }, 高兴脸: { on: 'head' } },
  slots: {
    高兴脸: {
      on: '高兴脸',
      pictures: {
        高兴脸: madeFace('happy', skins.fair),
        星星眼: madeFace('love', skins.fair),
        惊吓: madeFace('scared', skins.fair),
        累: madeFace('sad', skins.fair),
      },
      under: 'hair',
    },
  },
} as const;

/**
 * Her own skin is YELLOW, so 黄脸 needs no picture, while 白脸 lays a fair skull over the head.
 */
export const after = {
  look: 'mum',
  hair: 'bun',
  skin: YELLOW,
  wear: 'apron',
  bones: { 换表情遮挡白: { on: 'head' }, 白高兴脸: { on: 'head' } },
  slots: {
    换表情遮挡蜡黄: { on: '换表情遮挡白', pictures: { 换表情遮挡蜡黄: nothing, 换表情遮挡白: nothing } },
    蜡黄高兴脸: {
      on: '白高兴脸',
      pictures: Object.fromEntries(
        Object.entries(moods).flatMap(([name, mood]) => [
          [`白${name}`, madeFace(mood, skins.fair)],
          [`蜡黄${name}`, madeFace(mood, YELLOW)],
        ]),
      ),
      under: 'hair',
    },
    脸色: { on: 'head', pictures: { 黄脸: nothing, 白脸: onHead(skullOf('round').skull(skins.fair)) }, over: 'head' },
  },
} as const;
