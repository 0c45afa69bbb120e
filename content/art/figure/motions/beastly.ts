/*
 * Holds the recipes that figures other than persons use in place of the common ones. The sitting
 * and sleeping entries take a ready motion, such as doing.idle or asleep(), and bend it with
 * upright() or curled(), while kneel, lie and faint build their own. Both flat() and upright()
 * hand figures of kind 'wings' on to nested(). The tail is left alone here, because animate() puts
 * wag() on last.
 */
import { BodyMotion } from '../BodyMotion';
import { doing } from './doing';
import { asleep, blink, breathe, face, stars, type Recipe } from './moves';
import { talking } from './talking';

/** Beasts do some things in another way. */
export const beastly = {
  // Based on the standing idle and not on doing.sit, whose seated() already moves the hips and
  // sizes the thighs that upright() sets.
  sit: (limbs) => upright(doing.idle(limbs)),
  'sit-talk': (limbs) => upright(talking.talk(limbs)),
  kneel(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 3)), 1.4);
    return flat(face(m, 'moved')).turn('head', [0, -4], [1.5, 4]);
  },
  sleep: (limbs) => curled(asleep(limbs)),
  'sleep-talk': (limbs) => curled(asleep(limbs, true)),
  'lie-asleep': (limbs) => curled(asleep(limbs)),
  'lie-asleep-talk': (limbs) => curled(asleep(limbs, true)),
  lie(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.6));
    return flat(stars(face(m, 'dizzy'))).turn('head', [0, -8], [0.8, -4]);
  },
  /** All four legs slip away. */
  faint(limbs) {
    const m = new BodyMotion(limbs, 1.2, false);
    face(m, 'dizzy', [
      [0.8, 'gasp'],
      [1, 'whimper'],
    ]);
    // Ends with hips, thighs, arms and the place of the head just as flat() has them, so lie can
    // follow; change the numbers in both.
    return m
      .turn('body', [0, 0], [0.2, -4], [0.4, 4], [0.6, 0])
      .turn('head', [0, 0], [0.2, 10], [0.4, -10], [0.6, 6], [0.85, -10, 'in'], [1.05, -6])
      .move('hips', [0, 0, 0], [0.6, 0, 4], [0.85, 0, -40, 'in'], [0.95, 0, -34, 'out'], [1.05, 0, -40])
      .move('head', [0, 0, 0], [0.6, 0, 6], [0.88, 6, -30, 'in'], [1.1, 6, -26])
      .turn('thighLeft', [0, 0], [0.6, 0], [0.85, -78, 'in'])
      .turn('thighRight', [0, 0], [0.6, 0], [0.85, -70, 'in'])
      .turn('armLeft', [0, 0], [0.6, 0], [0.85, 78, 'in'])
      .turn('armRight', [0, 0], [0.6, 0], [0.85, 72, 'in']);
  },
} satisfies Record<string, Recipe>;

/** Lies on the belly, the legs stretched out. */
function flat(m: BodyMotion): BodyMotion {
  return m.limbs.kind === 'wings'
    ? nested(m)
    : m
        .move('hips', [0, 0, -40])
        .move('head', [0, 6, -26])
        .turn('thighLeft', [0, -78])
        .turn('thighRight', [0, -70])
        .turn('armLeft', [0, 78])
        .turn('armRight', [0, 72]);
}

/** The hind legs fold, the front legs stay upright. */
function upright(m: BodyMotion): BodyMotion {
  if (m.limbs.kind === 'wings') return nested(m);
  // The hips tilt by 18, and the thighs and shoulders turn back by 18 to cancel it.
  m.move('hips', [0, 10, -25]).turn('hips', [0, 18]).turn('neck', [0, -16]);
  for (const side of ['Left', 'Right']) {
    m.turn(`thigh${side}`, [0, -18])
      .size(`thigh${side}`, [0, 1.1, 0.56])
      .turn(`shoulder${side}`, [0, -18])
      .size(`shoulder${side}`, [0, 1, 1.16]);
  }
  return m;
}

/** A bird's legs vanish under it. */
function nested(m: BodyMotion): BodyMotion {
  return m.move('hips', [0, 0, -30]).size('thighLeft', [0, 1, 0.3]).size('thighRight', [0, 1, 0.3]);
}

/** Tails never stand still. */
export function wag(m: BodyMotion): BodyMotion {
  // A whole number of wags fits the tail to the loop: 3.2 seconds give 4.57, so 5 wags of 0.64
  // each. Very short motions round to 0, and the 1 then prevents a division by zero.
  const wags = Math.round(m.seconds / 0.7) || 1;
  const pace = m.seconds / wags;
  return m.turn(
    'tail',
    ...Array.from(
      { length: wags },
      (_, i) =>
        [
          [i * pace, -9],
          [(i + 0.5) * pace, 11],
        ] as const,
    ).flat(),
  );
}

/**
 * The recipes above can name this const because they run after the module has loaded.
 */
const curled = (m: BodyMotion) => flat(m).turn('head', [0, -6], [1.4, -3]);
