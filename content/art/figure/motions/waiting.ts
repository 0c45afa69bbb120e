/*
 * Keeps a mood on a figure at rest: the idle or sitting motion is made first, then face puts the
 * mood on it and hands it back.
 */
import type { MoodName } from '../face';
import { beastly } from './beastly';
import { doing } from './doing';
import { face, type Recipe } from './moves';

const stands = (mood: MoodName): Recipe => (limbs) => face(doing.idle(limbs), mood);
/**
 * Only sitting asks for the kind, as anyone but a person sits by the beastly recipe.
 */
const sits = (mood: MoodName): Recipe => (limbs) => face((limbs.kind === 'person' ? doing : beastly).sit(limbs), mood);

/** Somebody has spoken, and still feels that way. */
export const waiting = {
  'idle-happy': stands('happy'),
  'idle-angry': stands('angry'),
  'idle-sad': stands('sad'),
  'idle-surprised': stands('surprised'),
  'idle-scared': stands('scared'),
  'idle-sly': stands('sly'),
  'sit-happy': sits('happy'),
  'sit-angry': sits('angry'),
  'sit-sad': sits('sad'),
  'sit-surprised': sits('surprised'),
  'sit-scared': sits('scared'),
  'sit-sly': sits('sly'),
} satisfies Record<string, Recipe>;
