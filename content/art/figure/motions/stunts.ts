/*
 * Makes one motion for each stunt. A recipe starts a BodyMotion with its length in seconds, lays
 * the face and sometimes signs over it, then chains the keys of the limbs and returns it. Helpers
 * such as face and sign change the motion in place, so their result may be dropped. Keys begin
 * with their time, which rises along a track and stays within the length.
 */
import { BodyMotion } from '../BodyMotion';
import { blink, breathe, face, gesture, REST, sign, tremble, type Recipe } from './moves';

/** What people show off with, and what they would rather not have shown. */
export const stunts = {
  /** Both arms up, as on a poster of a gym. */
  flex(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.6), 2);
    face(m, 'happy', [
      [0, 'smirk'],
      [0.8, 'grin'],
    ]);
    sign(m, 1, 'spark', [0.1, 96, 96, 0.1], [0.4, 108, 108, 1.1, 'over'], [0.9, 110, 110, 0.1, 'in']);
    return gesture(gesture(m, 'Left', 'fist'), 'Right', 'fist')
      .handsInFront('Left', 'Right')
      .hands([0, 98, 128, 'soft', 'down'], [0.3, 88, 138, 'over', 'down'], [1.1, 90, 136, 'soft', 'down'])
      .turn('head', [0, -4], [0.8, 5]);
  },

  /** On one leg, the palms together. */
  yoga(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 3)), 1.6);
    face(m, 'calm', [], [[0, 'closed']]);
    return m
      .handsInFront('Left', 'Right')
      .hands([0, 6, 66])
      .foot('Right', [0, -26, 52, 0, 'soft', 'out'])
      .turn('body', [0, -1.5], [1.5, 1.5]);
  },

  /** Holds the nose and the breath. */
  breathless(limbs) {
    const m = new BodyMotion(limbs, 1.6);
    face(m, 'calm', [[0, 'pout']], [[0, 'wide']]);
    return m
      .handsInFront('Right')
      .hand('Right', [0, 10, 150, 'soft', 'down'])
      .hand('Left', [0, ...REST])
      .size('head', [0, 1, 1], [0.8, 1.06, 1.03]);
  },

  /** A ball jumps between hand and floor, if the figure has one on a bone called "ball". */
  dribble(limbs) {
    // Ball and body are lowest together at 0.18, half the length, and the ball is back at 0
    // exactly at 0.36. Change the length and these times have to follow.
    const m = new BodyMotion(limbs, 0.36);
    face(m, 'happy', [[0, 'grin']]);
    return m
      .hand('Right', [0, 82, 34], [0.12, 78, 10, 'out'])
      .hand('Left', [0, 30, 40], [0.18, 26, 30])
      .move('ball', [0, 0, 0], [0.18, 0, -95, 'in'], [0.36, 0, 0, 'out'])
      .move('body', [0, 0, 0], [0.18, 0, -5]);
  },

  /** Something he ate wants out. */
  toot(limbs) {
    const m = tremble(new BodyMotion(limbs, 0.96), 1.6);
    face(m, 'scared', [[0, 'teeth']], [[0, 'squeezed']]);
    sign(m, 1, 'steam', [0, 60, -130, 0.3], [0.3, 110, -110, 1.5, 'out'], [0.9, 150, -80, 0.4]);
    sign(m, 2, 'steam', [0.1, 60, -140, 0.3], [0.45, 120, -150, 1.8, 'out'], [0.94, 170, -140, 0.4]);
    return m.hands([0, 20, 16], [0.48, 22, 12]).turn('torso', [0, -6]);
  },

  /** Sings for 26 seconds, and gets her breath back for five. */
  aria(limbs) {
    const m = new BodyMotion(limbs, 31);
    // Eight bars of 3.25 seconds start at 0, 3.25 and so on up to 22.75, and fill exactly 26
    // seconds.
    const bars = Array.from({ length: 8 }, (_, i) => i * 3.25);
    // The half bars are appended after all the bars, so the sort brings the times back into rising
    // order. It needs the comparison, as a plain sort goes by text and puts 11.375 before 3.25.
    const both = [...bars, ...bars.map((t) => t + 1.625)].sort((a, b) => a - b);
    face(m, 'happy', [...both.flatMap((t) => [[t, 'laugh'], [t + 0.9, 'round']] as const), [26, 'gasp']], [[26, 'squeezed']]);
    sign(m, 1, 'note', ...bars.flatMap((t) => [[t, -90, 120, 0.2], [t + 0.3, -130, 170, 2, 'over'], [t + 2.9, -150, 226, 0.3]] as const), [26, -90, 120, 0.1]);
    // Runs behind the first note. The final bar's last key, 22.75 + 3.2 = 25.95, comes just before
    // the closing key at 26.
    sign(m, 2, 'note', ...bars.flatMap((t) => [[t + 0.8, 90, 120, 0.2], [t + 1.1, 130, 170, 2, 'over'], [t + 3.2, 150, 226, 0.3]] as const), [26, 90, 120, 0.1]);
    // Four breaths, 1.2 apart. A puff takes 1 second, so the last one ends at 30.8, within the 31.
    const pants = [26.2, 27.4, 28.6, 29.8];
    sign(m, 3, 'steam', ...pants.flatMap((t) => [[t, 60, 40, 0.3], [t + 0.4, 124, 30, 1.8, 'out'], [t + 1, 160, 40, 0.3]] as const));
    return m
      .hand('Right', ...bars.flatMap((t) => [[t, 60, 40], [t + 1.6, 104, 140, 'soft', 'down']] as const), [26.4, 30, 40])
      .hand('Left', ...bars.flatMap((t) => [[t, 104, 140, 'soft', 'down'], [t + 1.6, 60, 40]] as const), [26.4, 30, 40])
      .turn('head', ...bars.flatMap((t) => [[t, -5], [t + 1.6, 5]] as const), [26.4, 0])
      .turn('torso', ...bars.flatMap((t) => [[t, 2], [t + 1.6, -2]] as const), [26.4, -5], ...pants.map((t) => [t + 0.6, -8] as const));
  },
} satisfies Record<string, Recipe>;
