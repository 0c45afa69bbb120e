/*
 * Builds the motions for everyday actions, from standing and walking to fainting and sleep. A
 * recipe makes a BodyMotion of a fixed length, or gets one from asleep(), passes it through
 * helpers such as breathe(), steps() or sign(), and keys the remaining bones with times in
 * seconds. Helpers and chained calls change and hand on the same motion. A recipe that sizes the
 * torso or turns the hair itself leaves out breathe(), which keys both of these.
 */
import { BodyMotion } from '../BodyMotion';
import { asleep, blink, breathe, face, gesture, onOneLeg, REST, seated, sign, stars, steps, swing, type Recipe } from './moves';

/** What somebody does. */
export const doing = {
  idle(limbs) {
    // One breath fills the 3.2 seconds, with the chest at its highest at 1.44. The blinks take
    // 0.18 each, so the second is over at 2.68, inside the loop.
    const m = blink(breathe(new BodyMotion(limbs, 3.2)), 1.1, 2.5);
    return m
      .turn('head', [0, -0.8], [1.7, 1.2])
      .turn('armLeft', [0, 0], [1.6, 3.5])
      .turn('armRight', [0, 0], [1.7, 3.5]);
  },

  walk(limbs) {
    // swing() turns the arms round at 0.4, half the length, which is when steps() has brought the
    // front foot to the back.
    const m = swing(steps(new BodyMotion(limbs, 0.8), 30, 20, 5, 1), 26, 22);
    // These times are the quarters of 0.8 written out. A new length needs new times here, while
    // steps() and swing() adapt by themselves.
    return m.turn('head', [0, 1.5], [0.2, -1.5], [0.4, 1.5], [0.6, -1.5]).turn('torso', [0, -1], [0.4, 1]);
  },

  run(limbs) {
    // With a limbs.stride of 0.2 the step shrinks to 44 * 0.2 = 8.8, but the foot still lifts 40 *
    // 0.4 = 16, the least that steps() allows. The crouch of 12 counts for persons only.
    const m = steps(new BodyMotion(limbs, 0.48), 44, 40, 12, 8);
    face(m, 'calm', [[0, 'wide']]);
    const { seconds: s } = m;
    sign(m, 1, 'puff', [0, -104, -150, 0.5], [0.2, -136, -140, 1.3, 'out'], [0.44, -160, -130, 0.4]);
    // The elbows stay bent at 84, so swing() is not used: it would key the same four arm bones
    // with its own angles.
    return m
      .turn('armRight', [0, -66], [s / 2, 44])
      .turn('armLeft', [0, -66], [s / 2, 44])
      .turn('forearmRight', [0, 84], [s / 2, 84])
      .turn('forearmLeft', [0, -84], [s / 2, -84])
      .turn('head', [0, 7], [s / 4, 4], [s / 2, 7], [(s * 3) / 4, 4]);
  },

  sneak(limbs) {
    // The crouch of 16 keeps a person's hips between -19 and -10. The head and torso keys below
    // fall on the same quarters of 1.6 as the hips do.
    const m = steps(new BodyMotion(limbs, 1.6), 34, 34, 16, 4);
    face(m, 'sly');
    return m
      .hand('Right', [0, 70, 78], [0.8, 58, 70])
      .hand('Left', [0, 12, 66], [0.8, 22, 78])
      .turn('head', [0, -5], [0.4, 2], [0.8, -5], [1.2, 2])
      .turn('torso', [0, -6], [0.4, -2], [0.8, -6], [1.2, -2]);
  },

  wave(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 1.6)), 1.1);
    m.show('mouth', [0, 'grin']).show('brows', [0, 'raised']);
    return m
      .turn('torso', [0, 1.5])
      .turn('head', [0, 4], [0.8, 7])
      .hand(
        'Right',
        [0, 106, 136],
        [0.2, 84, 150],
        [0.4, 110, 134],
        [0.6, 84, 150],
        [0.8, 110, 134],
        [1, 84, 150],
        [1.2, 108, 136],
        [1.4, 92, 146],
      )
      .hand('Left', [0, ...REST]);
  },

  point(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 1.8)), 1.2);
    gesture(m, 'Right', 'point')
      .show('mouth', [0, 'wide'], [0.5, 'talk'], [0.9, 'wide'], [1.4, 'talk'])
      .show('brows', [0, 'raised']);
    // The right hand draws back from 122 to 100, then shoots out to 130 and settles at 126. The
    // left one is measured from limbs.waist, so it stays beside the hip on wide and narrow
    // figures.
    return m
      .move('face', [0, 10, 0])
      .turn('head', [0, -2], [0.2, -4], [0.9, -1])
      .turn('body', [0, -1], [0.2, -3, 'over'], [0.9, -1])
      .hand('Right', [0, 122, 96], [0.16, 100, 92, 'out'], [0.34, 130, 98, 'over'], [1.2, 126, 97])
      .hand('Left', [0, limbs.waist + 8, 14]);
  },

  bow(limbs) {
    // Seen from the front somebody who bows grows short, and his head comes near.
    const m = new BodyMotion(limbs, 2.2);
    // The empty list leaves the mouth to the mood and is needed to reach the eyes, which close on
    // the way down and open on the way up.
    face(
      m,
      'calm',
      [],
      [
        [0.4, 'closed'],
        [1.55, 'open'],
      ],
    );
    // The face drops by 26 and the head by 16, so the face slides down on the head as the brow
    // comes forward. By 1.7 the tracks are back at their first values, which leaves half a second
    // of standing.
    return m
      .size('torso', [0, 1, 1], [0.16, 0.99, 1.03], [0.55, 1.03, 0.72, 'out'], [1.3, 1.03, 0.74], [1.7, 1, 1, 'over'])
      .move('head', [0, 0, 0], [0.16, 0, 3], [0.55, 0, -16, 'out'], [1.3, 0, -14], [1.7, 0, 0, 'over'])
      .move('face', [0, 0, 0], [0.16, 0, 3], [0.55, 0, -26, 'out'], [1.3, 0, -26], [1.7, 0, 0])
      .hands([0, ...REST], [0.16, 52, 6], [0.55, 16, 44, 'out'], [1.3, 16, 44], [1.7, ...REST]);
  },

  dance(limbs) {
    const m = new BodyMotion(limbs, 1.6);
    face(m, 'happy', [
      [0.4, 'laugh'],
      [0.8, 'grin'],
      [1.2, 'laugh'],
    ]);
    sign(m, 1, 'note', [0, -90, 120, 0.2], [0.3, -112, 150, 1, 'over'], [0.8, -124, 186, 0.3]);
    // This note takes over when the first one ends at 0.8. Because it begins later than 0, sign()
    // hides it until then; because it ends at 1.6, the full length, no hiding key is added at the
    // end.
    sign(m, 2, 'note', [0.8, 90, 120, 0.2], [1.1, 112, 150, 1, 'over'], [1.6, 124, 186, 0.3]);
    // Four beats of 0.4 seconds. The hips are low and the body squashed on the beat, the head
    // leans against the torso, and the hands swap: the left is up at 0 and 0.8, the right at 0.4
    // and 1.2. In the hand keys 'soft' fills the place of the ease so that 'down' can follow it.
    return m
      .move(
        'hips',
        [0, -10, -4],
        [0.2, -10, 0],
        [0.4, 10, -4, 'out'],
        [0.6, 10, 0],
        [0.8, -10, -4, 'out'],
        [1, -10, 0],
        [1.2, 10, -4, 'out'],
        [1.4, 10, 0],
      )
      .size(
        'body',
        [0, 1.03, 0.95],
        [0.2, 0.99, 1.03, 'out'],
        [0.4, 1.03, 0.95, 'in'],
        [0.6, 0.99, 1.03, 'out'],
        [0.8, 1.03, 0.95, 'in'],
        [1, 0.99, 1.03, 'out'],
        [1.2, 1.03, 0.95, 'in'],
        [1.4, 0.99, 1.03, 'out'],
      )
      .turn('torso', [0, 6], [0.4, -6, 'over'], [0.8, 6, 'over'], [1.2, -6, 'over'])
      .turn('head', [0, -7], [0.4, 7, 'over'], [0.8, -7, 'over'], [1.2, 7, 'over'])
      .turn('skirt', [0, -5], [0.4, 5], [0.8, -5], [1.2, 5])
      .hand(
        'Left',
        [0, 86, 150, 'soft', 'down'],
        [0.4, 70, 30, 'over', 'down'],
        [0.8, 86, 150, 'over', 'down'],
        [1.2, 70, 30, 'over', 'down'],
      )
      .hand(
        'Right',
        [0, 70, 30, 'soft', 'down'],
        [0.4, 86, 150, 'over', 'down'],
        [0.8, 70, 30, 'over', 'down'],
        [1.2, 86, 150, 'over', 'down'],
      )
      .turn('hair', [0, 4], [0.4, -4], [0.8, 4], [1.2, -4]);
  },

  /** Arms out, with something on each hand that must not fall. */
  balance(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 2.4)), 1.6);
    face(m, 'calm');
    // One hand rises by what the other sinks, 104 against 96, and the head tilts against the
    // torso, so the figure seems to correct its balance.
    return m
      .turn('torso', [0, -1.5], [1.2, 1.5])
      .turn('head', [0, 1.5], [1.2, -1.5])
      .hand('Left', [0, 92, 104], [1.2, 92, 96])
      .hand('Right', [0, 92, 96], [1.2, 92, 104]);
  },

  /** The other foot hurts. */
  oneLegged(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 2)), 1.3);
    face(m, 'calm');
    // onOneLeg() finds its turning point from m.seconds / 2, which is 1 here. The keys at 1 that
    // follow are fixed and must move along if the length changes.
    return onOneLeg(m)
      .turn('torso', [0, -3], [1, 3])
      .turn('head', [0, 3], [1, -3])
      .hand('Left', [0, 80, 92], [1, 66, 80])
      .hand('Right', [0, 66, 80], [1, 80, 92]);
  },

  /** From a rope, a branch or a window sill. */
  hang(limbs) {
    const m = blink(new BodyMotion(limbs, 2), 1.2);
    face(m, 'scared');
    // The single hand key holds both hands in place while the body swings 4 to either side. The
    // head tilts against the swing, and one thigh goes forward as the other goes back.
    return gesture(gesture(m, 'Right', 'fist'), 'Left', 'fist')
      .turn('body', [0, -4], [1, 4])
      .turn('head', [0, 3], [1, -3])
      .hands([0, 88, 146])
      .turn('thighLeft', [0, 10], [1, -8])
      .turn('thighRight', [0, -8], [1, 10])
      .turn('shinLeft', [0, -14], [1, -4])
      .turn('shinRight', [0, -4], [1, -14]);
  },

  /** Falls and stays down: play it once. */
  faint(limbs) {
    const m = new BodyMotion(limbs, 1.5, false);
    // These measures differ from figure to figure; lie and lies() use them too, so that a figure
    // comes to rest at the same place in all three.
    const { length, height } = limbs.lying;
    face(m, 'dizzy', [
      [0.9, 'gasp'],
      [1.1, 'whimper'],
    ]);
    // The body topples to 86 by 0.9, bounces back to 80 and rests at 88. With a length of 180 it
    // shifts to 80, 86 and at last 90, half the length, which centres the lying figure on the spot
    // where it stood. The last keys for body, head, hands and right leg equal the first ones of
    // lie, so lie can follow without a jump.
    return m
      .turn(
        'body',
        [0, 0],
        [0.18, -5, 'out'],
        [0.4, 5],
        [0.55, 3],
        [0.9, 86, 'in'],
        [1.02, 80, 'out'],
        [1.14, 88, 'in'],
      )
      .move(
        'body',
        [0, 0, 0],
        [0.55, 0, 0],
        [0.9, length / 2 - 10, height, 'in'],
        [1.02, length / 2 - 4, height + 14, 'out'],
        [1.14, length / 2, height, 'in'],
      )
      .size('body', [0, 1, 1], [0.88, 1, 1.04], [0.96, 1.06, 0.97, 'out'], [1.2, 1, 1, 'over'])
      .hand('Right', [0, 30, 110], [0.4, 34, 112], [0.9, 108, 120, 'in'], [1.2, 104, 90, 'out'])
      .hand('Left', [0, 56, 10], [0.4, 70, 40], [0.9, 96, 130, 'in'], [1.2, 88, 96, 'out'])
      .turn('head', [0, 8], [0.3, -8], [0.55, 10], [0.9, -8], [1.05, 8, 'out'], [1.25, 3])
      .turn('thighRight', [0, 0], [0.55, 0], [0.85, 22], [1.2, 10, 'out'])
      .turn('shinRight', [0, 0], [0.55, 0], [0.85, -26], [1.2, -18, 'out']);
  },

  /** Lies there with stars around his head. */
  lie(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.6));
    face(m, 'dizzy');
    // stars() takes up signs 1 to 3, so there is no room for another sign here.
    return stars(m)
      .turn('body', [0, 88])
      .move('body', [0, limbs.lying.length / 2, limbs.lying.height])
      .hand('Right', [0, 104, 90])
      .hand('Left', [0, 88, 96])
      .turn('head', [0, 3], [0.8, -1])
      .turn('thighRight', [0, 10])
      .turn('shinRight', [0, -18]);
  },

  // asleep() makes the motion itself, 3.2 seconds long, and nods() has to keep its times within
  // that.
  sleep: (limbs) => nods(asleep(limbs)),
  /** Speaks and sleeps on. */
  'sleep-talk': (limbs) => nods(asleep(limbs, true)),

  /** In a bed or on the floor, the head to the left. */
  'lie-asleep': (limbs) => lies(asleep(limbs)),
  'lie-asleep-talk': (limbs) => lies(asleep(limbs, true)),

  /** On a chair or a bench: the seat is 60 above the floor. */
  sit(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 3.2)), 1.1, 2.5);
    // seated() flattens the thighs to 0.2 and stretches the shins by 5. As 0.2 * 5 = 1, the shins
    // keep their length although they hang from the thighs.
    return seated(m).turn('head', [0, -1], [1.7, 1.5]).hands([0, 30, -6]);
  },

  kneel(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 3)), 1.4);
    face(m, 'sad');
    // Seen from the front the shins are hidden behind the knees, so they shrink to 0.01 and the
    // hips drop by 64 to bring the knees down. The two belong together: with another drop the
    // knees would float or sink.
    return m
      .move('hips', [0, 0, -64])
      .size('shinLeft', [0, 1, 0.01])
      .size('shinRight', [0, 1, 0.01])
      .size('skirt', [0, 1.08, 0.58])
      .hands([0, 12, 50], [1.5, 12, 56])
      .turn('head', [0, -2], [1.5, 2]);
  },

  eat(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.8));
    face(
      m,
      'calm',
      [
        [0, 'wide'],
        [0.34, 'chew'],
        [0.5, 'flat'],
        [0.66, 'chew'],
        [0.82, 'flat'],
        [0.98, 'chew'],
        [1.14, 'flat'],
        [1.3, 'smile'],
        [1.6, 'wide'],
      ],
      [
        [0.34, 'happy'],
        [1.5, 'open'],
      ],
    );
    // The hand reaches the mouth at 0.3, just before the first 'chew' at 0.34. The head then
    // widens at 0.5, 0.82 and 1.14, the moments when the mouth is 'flat', so the cheeks work along
    // with it. Move these times together with those of the mouth.
    return gesture(m, 'Right', 'fist')
      .handsInFront('Right')
      .turn('head', [0, -3], [0.3, 3, 'over'], [0.66, 0], [0.82, 3], [0.98, 0], [1.14, 3], [1.4, -1])
      .size(
        'head',
        [0, 1, 1],
        [0.34, 1, 1],
        [0.5, 1.015, 0.985],
        [0.66, 1, 1],
        [0.82, 1.015, 0.985],
        [0.98, 1, 1],
        [1.14, 1.015, 0.985],
        [1.3, 1, 1],
      )
      .hand('Right', [0, 26, 122], [0.3, 24, 126, 'over'], [0.6, 66, 50], [1.2, 68, 46], [1.6, 34, 112])
      .hand('Left', [0, 20, 30]);
  },

  /** Takes a deep breath and blows all of it out: play it once. */
  blow(limbs) {
    const m = new BodyMotion(limbs, 1.6, false);
    face(
      m,
      'calm',
      [
        [0, 'gasp'],
        [0.6, 'kiss'],
        [1.4, 'smile'],
      ],
      [
        [0.6, 'squeezed'],
        [1.4, 'open'],
      ],
    );
    // Three puffs leave the mouth 0.1 seconds apart, the first at 0.6 with the 'kiss' mouth. They
    // use up the three signs.
    sign(m, 1, 'puff', [0.6, 60, 50, 0.6], [1, 170, 60, 3.4, 'out'], [1.2, 230, 64, 0.4]);
    sign(m, 2, 'puff', [0.7, 60, 40, 0.6], [1.1, 180, 20, 3, 'out'], [1.35, 240, 14, 0.4]);
    sign(m, 3, 'puff', [0.8, 60, 60, 0.6], [1.2, 170, 100, 2.8, 'out'], [1.4, 220, 120, 0.4]);
    // The chest swells to 1.22 by 0.55 and collapses by 0.7, around the moment when the puffs set
    // off. Everything is back at its first value by 1.55, so a standing motion can follow.
    return m
      .size('torso', [0, 1, 1], [0.55, 1.22, 1.12, 'out'], [0.7, 0.94, 0.95, 'in'], [1.3, 0.96, 0.97], [1.55, 1, 1])
      .turn('torso', [0, 0], [0.55, 9, 'out'], [0.7, -10, 'in'], [1.3, -8], [1.55, 0])
      .size('head', [0, 1, 1], [0.55, 1.08, 1.04, 'out'], [0.7, 0.98, 1], [1.55, 1, 1])
      .move('face', [0, 0, 0], [0.55, -6, 6], [0.7, 16, -2, 'in'], [1.3, 14, -2], [1.55, 0, 0])
      .hands([0, ...REST], [0.55, 74, 50, 'out'], [0.7, 60, 10], [1.5, ...REST]);
  },

  nod(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.4));
    m.show('mouth', [0, 'smile'], [0.15, 'grin'], [1.2, 'smile']);
    // Head and face share their times, but the face goes about twice as far, -14 against -7, which
    // makes the head seem to tip forward and not merely to sink.
    return m
      .move('face', [0, 0, 0], [0.12, 0, 5], [0.3, 0, -14, 'out'], [0.48, 0, 2], [0.66, 0, -12, 'out'], [0.9, 0, 0])
      .move('head', [0, 0, 0], [0.12, 0, 2], [0.3, 0, -7, 'out'], [0.48, 0, 1], [0.66, 0, -6, 'out'], [0.9, 0, 0]);
  },

  refuse(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.2));
    m.show('brows', [0, 'sad']).show('mouth', [0, 'frown']).show('eyes', [0, 'closed']);
    // The face slides sideways across the head to look like turning, while the head itself tilts
    // by just 3.
    return m
      .move('face', [0, 0, 0], [0.15, 11, 0, 'out'], [0.4, -11, 0], [0.65, 11, 0], [0.9, -9, 0])
      .turn('head', [0, 0], [0.15, -3], [0.4, 3], [0.65, -3], [0.9, 3])
      .hands([0, 76, 80], [0.15, 98, 74, 'out'], [0.4, 72, 84], [0.65, 98, 74], [0.9, 74, 82]);
  },

  clap(limbs) {
    const m = breathe(new BodyMotion(limbs, 0.9));
    face(m, 'happy');
    // The claps are 0.3 apart and fill the 0.9 seconds evenly. A fourth one would need a length of
    // 1.2, or the rhythm would stumble where the loop starts again.
    const claps = [0, 0.3, 0.6];
    return m
      .hands(
        ...claps.flatMap(
          (t) =>
            [
              [t, 8, 58, 'in'],
              [t + 0.16, 46, 54, 'out'],
            ] as const,
        ),
      )
      .turn('head', [0, -3], [0.45, 3])
      .size(
        'body',
        ...claps.flatMap(
          (t) =>
            [
              [t, 1.012, 0.985],
              [t + 0.15, 0.995, 1.012],
            ] as const,
        ),
      );
  },
} satisfies Record<string, Recipe>;

const nods = (m: BodyMotion) =>
  m
    .turn('head', [0, -11], [1.4, -7], [2.6, -11])
    .move('head', [0, 3, -7], [1.4, 2, -3], [2.6, 3, -7])
    .hands([0, 40, -2], [1.4, 42, 2]);

function lies(m: BodyMotion): BodyMotion {
  const { length, height } = m.limbs.lying;
  // The signs turn with the body, so -88 cancels its 88 and keeps them upright. Two are enough,
  // because asleep() uses no third.
  return m
    .turn('body', [0, 88])
    .move('body', [0, length / 2, height])
    .turn('sign1', [0, -88])
    .turn('sign2', [0, -88])
    .hands([0, 16, 40]);
}
