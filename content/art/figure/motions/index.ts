/*
 * Joins the recipe tables into one and turns a recipe name and a figure's limbs into a finished
 * animation entry. A person gets the common recipe unchanged. For other kinds a recipe in beastly
 * comes first, the common one fills the gaps, and wag() adds the tail before the entry is read.
 * The table of level names points to recipe names, and the compiler rejects a value that recipes
 * lacks.
 */
import type { AnimationEntry } from '../../../../src/engine/animation/SkeletonFile';
import type { Limbs } from '../BodyMotion';
import { beastly, wag } from './beastly';
import { doing } from './doing';
import { feeling } from './feeling';
import type { Recipe } from './moves';
import { stunts } from './stunts';
import { talking } from './talking';
import { waiting } from './waiting';

/**
 * If two tables share a name, the later one wins without an error.
 */
export const recipes = { ...doing, ...talking, ...waiting, ...feeling, ...stunts };
export type RecipeName = keyof typeof recipes;

export function animate(name: RecipeName, limbs: Limbs): AnimationEntry {
  if (limbs.kind === 'person') return recipes[name](limbs).entry;
  // The wider type lets any recipe name be looked up: 'sit' finds an own way, while 'walk' gives
  // undefined and falls back to the common recipe.
  const ownWay: Partial<Record<RecipeName, Recipe>> = beastly;
  return wag((ownWay[name] ?? recipes[name])(limbs)).entry;
}

/** What everybody can do, under the names that levels call. */
export const usual = {
  待机: 'idle',
  '待机-happy': 'idle-happy',
  '待机-angry': 'idle-angry',
  '待机-sad': 'idle-sad',
  '待机-surprised': 'idle-surprised',
  '待机-scared': 'idle-scared',
  '待机-sly': 'idle-sly',
  说话: 'talk',
  '说话-happy': 'talk-happy',
  '说话-angry': 'talk-angry',
  '说话-sad': 'talk-sad',
  '说话-surprised': 'talk-surprised',
  '说话-scared': 'talk-scared',
  '说话-sly': 'talk-sly',
  开心: 'happy',
  欢呼: 'cheer',
  大笑: 'laugh',
  难过: 'sad',
  哭: 'cry',
  生气: 'angry',
  惊讶: 'shocked',
  思考: 'think',
  走: 'walk',
  跑: 'run',
  偷偷走: 'sneak',
  挥手: 'wave',
  指: 'point',
  鞠躬: 'bow',
  跳舞: 'dance',
  晕倒: 'faint',
  躺: 'lie',
  睡觉: 'sleep',
  躺着睡觉: 'lie-asleep',
  坐: 'sit',
  '坐-happy': 'sit-happy',
  '坐-angry': 'sit-angry',
  '坐-sad': 'sit-sad',
  '坐-surprised': 'sit-surprised',
  '坐-scared': 'sit-scared',
  '坐-sly': 'sit-sly',
  坐着说话: 'sit-talk',
  '坐着说话-happy': 'sit-talk-happy',
  '坐着说话-angry': 'sit-talk-angry',
  '坐着说话-sad': 'sit-talk-sad',
  '坐着说话-surprised': 'sit-talk-surprised',
  '坐着说话-scared': 'sit-talk-scared',
  '坐着说话-sly': 'sit-talk-sly',
  梦话: 'sleep-talk',
  躺着说梦话: 'lie-asleep-talk',
  跪: 'kneel',
  吃: 'eat',
  发抖: 'shiver',
  喜欢: 'love',
  点头: 'nod',
  摇头: 'refuse',
  鼓掌: 'clap',
  害羞: 'shy',
  得意: 'proud',
  头晕: 'dizzy',
} as const satisfies Record<string, RecipeName>;
