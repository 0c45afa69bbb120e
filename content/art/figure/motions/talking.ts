/*
 * Builds the motions of somebody speaking, by mood and posture. Each recipe in the first table
 * starts a fresh BodyMotion, gives it mouth keys from chatter, by way of face or straight through
 * show, and adds signs and limbs. The second table takes over the first and runs mood recipes
 * again through seated or onOneLeg, so a change to a standing mood also shows in its seated twin.
 * The scared ones share stammers instead.
 */
import { BodyMotion } from '../BodyMotion';
import { blink, breathe, chatter, face, gesture, onOneLeg, REST, seated, sign, tremble, type Recipe } from './moves';

/** Somebody speaks, in each mood that a voice can have. */
const standing = {
  talk(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 2.4), 1, 1), 1.5);
    // The mouth is keyed directly and not through face, so this recipe names no mood.
    m.show('mouth', [0, 'smile'], ...chatter(m, 'smile', ['talk', 'wide', 'round']));
    return m
      .turn('head', [0, 0], [0.25, 3.5, 'over'], [0.7, -2], [1.1, 4, 'over'], [1.7, -3])
      .hand('Right', [0, 66, 44], [0.28, 84, 72, 'over'], [0.75, 70, 48], [1.1, 88, 64, 'over'], [1.6, 72, 40])
      .hand('Left', [0, ...REST], [1.2, 58, 14], [1.7, 56, 6]);
  },

  'talk-happy'(limbs) {
    const m = breathe(new BodyMotion(limbs, 2));
    // The last list is for the eyes: they open at 0.9 and are happy again at 1.6.
    face(m, 'happy', chatter(m, 'grin', ['wide', 'talk', 'laugh'], 0.12), [
      [0.9, 'open'],
      [1.6, 'happy'],
    ]);
    // The second bounce repeats the first one second later: squashed at 0.16 and 1.16, stretched
    // at 0.34 and 1.34. The equal keys at 0.6 and 1 hold the body still in between.
    return m
      .size(
        'body',
        [0, 1, 1],
        [0.16, 1.03, 0.96],
        [0.34, 0.985, 1.03, 'out'],
        [0.6, 1, 1],
        [1, 1, 1],
        [1.16, 1.03, 0.96],
        [1.34, 0.985, 1.03, 'out'],
        [1.6, 1, 1],
      )
      .turn('head', [0, -4], [0.35, 5, 'over'], [1, 4], [1.35, -5, 'over'])
      .hands([0, 74, 56], [0.32, 94, 104, 'over'], [0.8, 82, 70], [1.3, 96, 98, 'over'], [1.7, 78, 60]);
  },

  'talk-angry'(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.8), 1.6);
    face(m, 'angry', chatter(m, 'teeth', ['shout', 'wide', 'shout'], 0.14));
    gesture(m, 'Right', 'point');
    gesture(m, 'Left', 'fist');
    sign(
      m,
      1,
      'vein',
      [0.1, 62, 150, 0.3],
      [0.25, 62, 152, 1.15, 'over'],
      [0.6, 62, 152, 0.9],
      [0.9, 62, 152, 1.15],
      [1.3, 62, 152, 0.9],
      [1.6, 62, 154, 0.2, 'in'],
    );
    // One jab is spread over three tracks: head at 0.14, right hand at 0.16, body at 0.18, and
    // again from 0.86 to 0.9. Move these times together. The left fist is placed from the waist,
    // so it follows the build.
    return m
      .turn('body', [0, -2], [0.18, -5, 'out'], [0.5, -2], [0.9, -5, 'out'], [1.3, -2])
      .turn('head', [0, 0], [0.14, -5, 'out'], [0.45, 2], [0.86, -6, 'out'], [1.2, 2])
      .hand('Right', [0, 66, 70], [0.16, 108, 92, 'over'], [0.5, 70, 74], [0.88, 110, 86, 'over'], [1.3, 68, 74])
      .hand('Left', [0, limbs.waist + 10, 14]);
  },

  'talk-sad'(limbs) {
    const m = breathe(new BodyMotion(limbs, 2.8), 1.3);
    face(m, 'sad', chatter(m, 'frown', ['round', 'talk', 'round'], 0.2));
    sign(m, 1, 'tear', [0.5, 44, 50, 0.3], [0.8, 46, 44, 0.9, 'out'], [1.7, 52, -4, 0.9, 'in']);
    return m
      .turn('head', [0, -5], [0.8, -2], [1.7, -7])
      .move('head', [0, 0, -5], [1.4, 0, -7])
      .turn('torso', [0, -1.5])
      .hands([0, 14, 40], [0.9, 16, 46], [1.8, 14, 38]);
  },

  'talk-surprised'(limbs) {
    const m = breathe(new BodyMotion(limbs, 2), 1.4);
    face(m, 'surprised', chatter(m, 'round', ['gasp', 'wide', 'round'], 0.13));
    // The sign pops up at 0.22, along with the stretch of the body at 0.24, stays until 1.5 and
    // shrinks away by 1.65.
    sign(
      m,
      1,
      'shock',
      [0.05, 74, 164, 0.2],
      [0.22, 78, 174, 1.1, 'over'],
      [1.5, 78, 174, 1],
      [1.65, 78, 176, 0.2, 'in'],
    );
    return m
      .size('body', [0, 1, 1], [0.1, 1.04, 0.94], [0.24, 0.97, 1.06, 'out'], [0.5, 1, 1, 'over'])
      .turn('head', [0, 0], [0.25, 4, 'over'], [1, -4])
      .hands([0, 76, 78], [0.24, 90, 116, 'over'], [0.7, 82, 96], [1.1, 88, 108], [1.6, 78, 84]);
  },

  'talk-scared': (limbs) => stammers(tremble(new BodyMotion(limbs, 1.92), 2.2)),

  'talk-sly'(limbs) {
    // The length makes eight strokes of 0.3 for the hands below. They swap between the same two
    // points, and the last key at 2.1 leaves one stroke until 2.4.
    const m = breathe(new BodyMotion(limbs, 2.4));
    face(m, 'sly', chatter(m, 'smirk', ['talk', 'round', 'talk'], 0.17));
    // Rubs his hands.
    return m
      .turn('body', [0, -2], [1.2, -4])
      .turn('head', [0, -5], [0.6, -8], [1.3, -4])
      .move('face', [0, 6, -2], [1.2, 10, -2])
      .hand(
        'Left',
        [0, 10, 52],
        [0.3, 5, 60],
        [0.6, 10, 52],
        [0.9, 5, 60],
        [1.2, 10, 52],
        [1.5, 5, 60],
        [1.8, 10, 52],
        [2.1, 5, 60],
      )
      .hand(
        'Right',
        [0, 5, 60],
        [0.3, 10, 52],
        [0.6, 5, 60],
        [0.9, 10, 52],
        [1.2, 5, 60],
        [1.5, 10, 52],
        [1.8, 5, 60],
        [2.1, 10, 52],
      );
  },

  /** Sits and speaks. */
  'sit-talk'(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 2.4)), 1.5);
    m.show('mouth', [0, 'smile'], ...chatter(m, 'smile', ['talk', 'wide', 'round']));
    // Seated comes before the head and hands here, while the wrapped mood recipes are seated last.
    return seated(m)
      .turn('head', [0, 0], [0.25, 3.5, 'over'], [0.7, -2], [1.1, 4, 'over'], [1.7, -3])
      .hand('Right', [0, 66, 44], [0.28, 84, 72, 'over'], [0.75, 70, 48], [1.1, 88, 64, 'over'], [1.6, 72, 40])
      .hand('Left', [0, 30, -6]);
  },
} satisfies Record<string, Recipe>;

/**
 * A wrapped recipe is called anew, so seating changes a motion of its own and not the standing
 * one. The seated scared one is put together separately: it is seated before stammers and has no
 * tremble.
 */
export const talking = {
  ...standing,
  'sit-talk-happy': (limbs) => seated(standing['talk-happy'](limbs)),
  'sit-talk-angry': (limbs) => seated(standing['talk-angry'](limbs)),
  'sit-talk-sad': (limbs) => seated(standing['talk-sad'](limbs)),
  'sit-talk-surprised': (limbs) => seated(standing['talk-surprised'](limbs)),
  'sit-talk-scared': (limbs) => stammers(seated(new BodyMotion(limbs, 1.92))),
  'sit-talk-sly': (limbs) => seated(standing['talk-sly'](limbs)),
  'oneLegged-talk': (limbs) => onOneLeg(standing['talk-happy'](limbs)),
  /** A dancer's foot is beside the ear. */
  'legUp-talk'(limbs) {
    const m = breathe(new BodyMotion(limbs, 2));
    face(m, 'happy', chatter(m, 'grin', ['wide', 'talk', 'laugh'], 0.12));
    return m
      .turn('thighLeft', [0, 122], [1, 128])
      .turn('torso', [0, -8], [1, -5])
      .turn('head', [0, 6], [1, 3])
      .hand('Left', [0, 12, 30])
      .hand('Right', [0, 88, 110, 'soft', 'down'], [1, 92, 104, 'soft', 'down']);
  },
} satisfies Record<string, Recipe>;

/**
 * Finishes a motion that the caller has begun, so length and posture are decided there; both
 * callers pass 1.92 seconds. The sign keys run up to 1.2 and need at least that much.
 */
function stammers(m: BodyMotion): BodyMotion {
  face(m, 'scared', chatter(m, 'whimper', ['round', 'talk', 'teeth'], 0.12));
  sign(m, 1, 'sweat', [0.1, 74, 128, 0.2], [0.3, 78, 122, 0.9, 'out'], [1.2, 82, 84, 0.9, 'in']);
  return m
    .handsInFront('Left', 'Right')
    .hands([0, 56, 116, 'soft', 'down'], [0.9, 52, 120, 'soft', 'down'])
    .turn('head', [0, -2], [0.8, 3]);
}
