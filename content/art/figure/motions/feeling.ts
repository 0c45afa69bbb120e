/*
 * Builds the motions that show a feeling. A recipe creates its BodyMotion, often through
 * breathe(), jumps() or tremble(), lets face() set eyes, brows and mouth from a mood, adds up to
 * three signs beside the head, and then keys body, head and hands to the same moments. A helper
 * owns the tracks it keys: after jumps() the recipes here leave the size and place of the body
 * alone, and those that size the eyes do without blink(). A sign shows from its first key to its
 * last.
 */
import { BodyMotion } from '../BodyMotion';
import { blink, breathe, face, gesture, jumps, REST, sign, stars, tremble, type Recipe } from './moves';

/** What somebody feels. */
export const feeling = {
  happy(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.2));
    face(m, 'happy');
    sign(m, 1, 'spark', [0.1, -84, 140, 0.1], [0.35, -96, 152, 1, 'over'], [0.8, -100, 158, 0.1, 'in']);
    sign(m, 2, 'spark', [0.5, 84, 150, 0.1], [0.75, 98, 164, 0.8, 'over'], [1.15, 100, 168, 0.1, 'in']);
    // Two bounces in 1.2 seconds: squashed at 0 and 0.6, stretched at 0.3 and 0.9, with the hands
    // highest in the stretch. This sizes the body, while breathe() sizes the torso, so the two add
    // up.
    return m
      .size('body', [0, 1.03, 0.96], [0.3, 0.985, 1.035, 'out'], [0.6, 1.03, 0.96, 'in'], [0.9, 0.985, 1.035, 'out'])
      .turn('torso', [0, -2], [0.6, 2])
      .turn('head', [0, -5], [0.6, 5])
      .hands([0, 70, 50], [0.3, 80, 66], [0.6, 70, 50], [0.9, 80, 66]);
  },

  cheer(limbs) {
    // A height of 56 gives a rise of 0.16 + 56 / 400 = 0.3 seconds. Started at 0.04, the figure
    // crouches until 0.18, is highest at 0.48 and lands at 0.78.
    const m = jumps(new BodyMotion(limbs, 1), 56, 0.04);
    face(m, 'happy', [[0.12, 'laugh']]);
    // The keys follow that jump: hands low near the crouch and overhead at the top, legs bent in
    // the air and straight again at 0.66, before the landing. The hat is farthest off the head at
    // 0.52, a little after the top. A new height or start shifts the jump but not these times.
    return m
      .turn('head', [0, 0], [0.3, 5, 'out'], [0.7, -3])
      .handsInFront('Left', 'Right')
      .hands(
        [0, 70, 44, 'soft', 'down'],
        [0.16, 58, 6, 'out', 'down'],
        [0.34, 104, 158, 'over'],
        [0.48, 94, 164],
        [0.62, 106, 154],
        [0.8, 84, 100],
      )
      .turn('thighLeft', [0.14, 0], [0.36, 22, 'out'], [0.66, 0, 'in'])
      .turn('thighRight', [0.14, 0], [0.36, 22, 'out'], [0.66, 0, 'in'])
      .turn('shinLeft', [0.14, 0], [0.36, -46, 'out'], [0.66, 0, 'in'])
      .turn('shinRight', [0.14, 0], [0.36, -46, 'out'], [0.66, 0, 'in'])
      .move('hat', [0, 0, 0], [0.3, 0, -2], [0.52, 0, 20, 'out'], [0.74, 0, 0, 'in'])
      .turn('hair', [0, 0], [0.3, -5], [0.6, 4]);
  },

  laugh(limbs) {
    const m = new BodyMotion(limbs, 1.2);
    face(m, 'laughing');
    sign(m, 1, 'tear', [0, 66, 88, 0.3], [0.5, 88, 82, 0.7, 'out'], [0.9, 96, 58, 0.5, 'in']);
    // Six beats of 0.2 seconds fill the length. On the beat the chest is pressed down to 0.97 and
    // the head sinks by 2; a tenth later both spring up. There is no breathe(), since it would
    // size the torso and turn the hair as well.
    const beats = [0, 0.2, 0.4, 0.6, 0.8, 1];
    return m
      .turn('torso', [0, 3], [0.6, 5])
      .size(
        'torso',
        ...beats.flatMap(
          (t) =>
            [
              [t, 1.02, 0.97],
              [t + 0.1, 0.99, 1.03],
            ] as const,
        ),
      )
      .turn('head', [0, 6], [0.3, 9], [0.6, 5], [0.9, 9])
      .move(
        'head',
        ...beats.flatMap(
          (t) =>
            [
              [t, 0, -2],
              [t + 0.1, 0, 4],
            ] as const,
        ),
      )
      .hand(
        'Right',
        [0, 16, 26],
        [0.1, 18, 22],
        [0.2, 16, 26],
        [0.3, 18, 22],
        [0.4, 16, 26],
        [0.6, 18, 22],
        [0.8, 16, 26],
        [1, 18, 22],
      )
      .hand('Left', [0, 70, 46], [0.3, 76, 60], [0.6, 70, 46], [0.9, 76, 60])
      .turn('hair', [0, -3], [0.3, 3], [0.6, -3], [0.9, 3]);
  },

  sad(limbs) {
    // A depth of 1.8 makes the single breath a sigh: the chest grows to 1 + 0.026 * 1.8, about
    // 1.047.
    const m = blink(breathe(new BodyMotion(limbs, 3.6), 1.8), 2.4);
    face(m, 'sad');
    sign(m, 1, 'gloom', [0, 62, 168, 0.9], [1.8, 62, 164, 1]);
    return m
      .turn('head', [0, -7], [1.5, -5], [2, -8])
      .move('head', [0, 0, -7], [1.5, 0, -4], [2, 0, -9])
      .move('face', [0, 0, -5])
      .hands([0, 44, -6], [1.5, 46, -2], [2, 43, -8]);
  },

  /** Laughs in tears of joy. */
  joy(limbs) {
    // The lower jump of 24 takes 0.22 seconds up and as much down. From a start at 0.1 it is
    // highest at 0.46, lands at 0.68 and has settled by 0.92.
    const m = jumps(new BodyMotion(limbs, 1.2), 24, 0.1);
    // Even places in the list get 'streams2' and odd ones 'streams', so the tears change picture
    // every 0.2 seconds and seem to flow.
    const pours = [0.2, 0.4, 0.6, 0.8, 1].map((t, i) => [t, i % 2 ? 'streams' : 'streams2'] as const);
    face(m, 'crying', [[0, 'laugh']], pours);
    sign(m, 1, 'tear', [0, -70, 66, 0.3], [0.24, -104, 96, 1, 'out'], [0.6, -130, 14, 0.9, 'in']);
    sign(m, 2, 'tear', [0.3, 70, 66, 0.3], [0.54, 104, 96, 1, 'out'], [0.9, 130, 14, 0.9, 'in']);
    return m
      .turn('head', [0, -6], [0.6, 6])
      .hands([0, 96, 146], [0.3, 104, 158, 'over'], [0.6, 96, 146], [0.9, 104, 158, 'over']);
  },

  cry(limbs) {
    const m = new BodyMotion(limbs, 1.2);
    // The mouth list is empty, so the mouth of the mood stays. The eyes swap pictures every 0.15
    // seconds, twice in a sob.
    face(
      m,
      'crying',
      [],
      [
        [0.15, 'streams2'],
        [0.3, 'streams'],
        [0.45, 'streams2'],
        [0.6, 'streams'],
        [0.75, 'streams2'],
        [0.9, 'streams'],
        [1.05, 'streams2'],
      ],
    );
    // Four sobs of 0.3 seconds fill the 1.2. In each the chest and head jerk up within 0.1 and
    // sink back more slowly. The hands work in turn: the left is at 74 when the right is at 86,
    // and 0.15 later they have swapped.
    const sobs = [0, 0.3, 0.6, 0.9];
    sign(m, 1, 'tear', [0, -70, 66, 0.3], [0.24, -104, 96, 1, 'out'], [0.6, -130, 14, 0.9, 'in']);
    sign(m, 2, 'tear', [0.3, 70, 66, 0.3], [0.54, 104, 96, 1, 'out'], [0.9, 130, 14, 0.9, 'in']);
    // The third tear takes the side of the first, which has ended at 0.6, so tears keep coming
    // left and right in turn.
    sign(m, 3, 'tear', [0.6, -70, 66, 0.3], [0.84, -100, 106, 0.9, 'out'], [1.18, -122, 24, 0.8, 'in']);
    return gesture(gesture(m, 'Left', 'fist'), 'Right', 'fist')
      .size(
        'torso',
        ...sobs.flatMap(
          (t) =>
            [
              [t, 1, 1],
              [t + 0.1, 1.02, 1.05, 'out'],
            ] as const,
        ),
      )
      .turn('head', [0, -4], [0.3, 4], [0.6, -4], [0.9, 4])
      .move(
        'head',
        ...sobs.flatMap(
          (t) =>
            [
              [t, 0, -6],
              [t + 0.1, 0, 0, 'out'],
            ] as const,
        ),
      )
      .hand(
        'Left',
        ...sobs.flatMap(
          (t) =>
            [
              [t, 66, 74],
              [t + 0.15, 64, 86],
            ] as const,
        ),
      )
      .hand(
        'Right',
        ...sobs.flatMap(
          (t) =>
            [
              [t, 64, 86],
              [t + 0.15, 66, 74],
            ] as const,
        ),
      );
  },

  angry(limbs) {
    const m = new BodyMotion(limbs, 1.4);
    face(m, 'angry', [
      [0.3, 'teeth'],
      [0.85, 'frown'],
    ]);
    sign(m, 1, 'steam', [0.34, 88, 90, 0.2], [0.6, 122, 112, 1, 'out'], [0.95, 138, 134, 0.5, 'in']);
    sign(m, 2, 'steam', [0.34, -88, 90, 0.2], [0.6, -122, 112, 1, 'out'], [0.95, -138, 134, 0.5, 'in']);
    sign(m, 3, 'vein', [0, 60, 148, 0.9], [0.34, 62, 152, 1.25, 'over'], [0.8, 60, 148, 0.9]);
    // It all hangs on the stamp at 0.34. The foot is up at 0.22, where 34 - 58 + 18 = -6 keeps the
    // sole nearly level; it hits the floor as the steam starts and the vein swells, and at 0.36
    // the body is squashed to 0.94 by the blow. Shift one of these times and the others have to
    // follow.
    return gesture(gesture(m, 'Left', 'fist'), 'Right', 'fist')
      .hands(
        [0, limbs.waist + 12, 10],
        [0.2, limbs.waist + 14, 30, 'out'],
        [0.34, limbs.waist + 16, -4, 'in'],
        [0.7, limbs.waist + 12, 10],
      )
      .turn('thighRight', [0, 0], [0.22, 34, 'out'], [0.34, 0, 'in'])
      .turn('shinRight', [0, 0], [0.22, -58, 'out'], [0.34, 0, 'in'])
      .turn('footRight', [0, 0], [0.22, 18, 'out'], [0.34, 0, 'in'])
      .turn('body', [0, 0], [0.22, 2.5, 'out'], [0.36, -2, 'in'], [0.6, 0, 'over'])
      .size('body', [0, 1, 1], [0.22, 0.985, 1.03], [0.36, 1.04, 0.94, 'in'], [0.62, 1, 1, 'over'])
      .turn('head', [0, 0], [0.22, 4], [0.4, -5, 'in'], [0.54, 4], [0.68, -4], [0.82, 3], [0.96, -2])
      .move('head', [0, 0, -3], [0.22, 0, 2], [0.36, 0, -8, 'in'], [0.6, 0, -3]);
  },

  shocked(limbs) {
    // The jump starts at once: crouched at 0.14, highest at 0.41, on the floor at 0.68.
    const m = jumps(new BodyMotion(limbs, 2), 44, 0);
    face(m, 'surprised', [
      [0, 'round'],
      [0.12, 'gasp'],
    ]);
    sign(
      m,
      1,
      'shock',
      [0.16, 76, 160, 0.2],
      [0.34, 84, 176, 1.25, 'over'],
      [1.6, 84, 176, 1],
      [1.78, 84, 180, 0.1, 'in'],
    );
    sign(m, 2, 'lines', [0.16, 0, 172, 0.4], [0.34, 0, 200, 1.3, 'out'], [0.6, 0, 206, 1]);
    // Hands, eyes and hat wait for the crouch to end at 0.14 before they fly up. The quick shaking
    // of the head begins at 0.75, after the landing.
    return m
      .hands([0, ...REST], [0.14, 48, -4], [0.32, 92, 128, 'over'], [0.8, 84, 112], [1.5, 82, 108], [1.8, 60, 30])
      .turn(
        'head',
        [0, 0],
        [0.36, 0],
        [0.75, 2],
        [0.85, -2],
        [0.95, 2],
        [1.05, -2],
        [1.15, 1.5],
        [1.25, -1.5],
        [1.4, 0],
      )
      .size('eyes', [0, 1, 1], [0.14, 0.9, 0.8], [0.3, 1.25, 1.25, 'over'], [1.6, 1.12, 1.12])
      .move('hat', [0, 0, 0], [0.14, 0, 0], [0.36, 0, 46, 'out'], [0.62, 0, 0, 'in'])
      .turn('hat', [0, 0], [0.14, 0], [0.36, 10], [0.62, 0])
      .turn('hair', [0, 0], [0.2, -6], [0.5, 5], [0.8, 0]);
  },

  think(limbs) {
    const m = breathe(new BodyMotion(limbs, 3));
    face(m, 'thinking');
    sign(
      m,
      1,
      'question',
      [0.2, 82, 150, 0.1],
      [0.45, 92, 166, 1, 'over'],
      [1.4, 92, 172, 0.95],
      [2.5, 92, 168, 1],
      [2.75, 92, 172, 0.1, 'in'],
    );
    // The hand rests near the chin, and turning handRight between 26 and 12 makes the finger tap.
    // The last tap ends at 1.2, so the rest of the 3 seconds is still.
    return gesture(m, 'Right', 'point')
      .handsInFront('Right')
      .turn('head', [0, 4], [1.5, 7])
      .move('face', [0, 3, 4], [1.5, -4, 4])
      .hand('Right', [0, 44, 106, 'soft', 'down'])
      .hand('Left', [0, 16, 34])
      .turn('handRight', [0, 26], [0.3, 12], [0.6, 26], [0.9, 12], [1.2, 26]);
  },

  shiver(limbs) {
    // tremble() sets a key every 0.08 seconds: 0.96 gives 12 of them, from side to side by 3. The
    // even number matters, because the last key is then on the other side from the first and the
    // loop closes without a pause.
    const m = tremble(new BodyMotion(limbs, 0.96), 3);
    face(m, 'scared', [
      [0, 'teeth'],
      [0.48, 'whimper'],
    ]);
    sign(m, 1, 'sweat', [0.05, 76, 130, 0.2], [0.2, 82, 124, 0.8, 'out'], [0.8, 86, 92, 0.8, 'in']);
    return m.hands([0, 8, 56], [0.48, 10, 60]).size('body', [0, 0.98, 0.97]);
  },

  /** Electricity goes through: hair on end, sparks that jump from place to place. */
  electrified(limbs) {
    const m = tremble(new BodyMotion(limbs, 0.48), 8);
    face(m, 'surprised', [
      [0, 'teeth'],
      [0.24, 'gasp'],
    ]);
    // One row for each sign: left of the figure, right of it and above it. An entry holds x, y and
    // size.
    const spots = [
      [
        [-122, 120, 1.5],
        [-116, -40, 1.1],
        [-136, 40, 1.8],
      ],
      [
        [118, -30, 1.2],
        [126, 110, 1.7],
        [112, 30, 1.3],
      ],
      [
        [34, 214, 1.2],
        [-40, 206, 1.5],
        [6, 222, 1.1],
      ],
    ] as const;
    for (const [i, [first, second, third]] of spots.entries()) {
      // The first spot is repeated as the fourth key, at 3 * 0.16 = 0.48, the full length. So
      // sign() adds no hiding key and the bolts stay visible throughout. 'hold' makes a bolt stay
      // at its spot until the next key and then jump, not glide.
      const keys = [first, second, third, first].map((spot, k) => [k * 0.16, ...spot, 'hold'] as const);
      // The cast is needed because i is a plain number to the compiler; with three rows i + 1 is
      // 1, 2 or 3.
      sign(m, (i + 1) as 1 | 2 | 3, 'bolt', ...keys);
    }
    return m
      .hands([0, 92, 66, 'soft', 'down'], [0.12, 98, 84, 'soft', 'down'], [0.24, 92, 62, 'soft', 'down'])
      .size('hair', [0, 1.04, 1.14], [0.12, 1.08, 1.2], [0.24, 1.04, 1.12]);
  },

  love(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.8), 1.4);
    face(m, 'love');
    sign(m, 1, 'heart', [0, -70, 140, 0.1], [0.4, -96, 168, 1, 'over'], [1, -104, 204, 0.5]);
    sign(m, 2, 'heart', [0.5, 70, 140, 0.1], [0.9, 100, 170, 1.2, 'over'], [1.5, 108, 212, 0.5]);
    // The hearts start at 0, 0.5 and 0.9 and are gone by 1.75, so none is cut off when the 1.8
    // seconds are over.
    sign(m, 3, 'heart', [0.9, 10, 178, 0.1], [1.25, 14, 200, 0.8, 'over'], [1.75, 4, 230, 0.3]);
    // The eyes throb three times, 0.45 seconds apart, and then rest for the last 0.45.
    return m
      .handsInFront('Left', 'Right')
      .size(
        'eyes',
        [0, 1, 1],
        [0.15, 1.22, 1.22, 'out'],
        [0.45, 1, 1],
        [0.6, 1.22, 1.22, 'out'],
        [0.9, 1, 1],
        [1.05, 1.22, 1.22, 'out'],
        [1.35, 1, 1],
      )
      .turn('body', [0, -2.5], [0.9, 2.5])
      .turn('head', [0, 7], [0.9, -5])
      .hands([0, 12, 78], [0.9, 14, 84]);
  },

  shy(limbs) {
    const m = breathe(new BodyMotion(limbs, 2.4));
    face(m, 'happy', [[0, 'smile']]);
    // The body sways twice while the head and hands move once, and the face is turned down and
    // aside by 8.
    return m
      .handsInFront('Left', 'Right')
      .turn('body', [0, -3], [0.6, 3], [1.2, -3], [1.8, 3])
      .turn('head', [0, 8], [1.2, 5])
      .move('face', [0, -8, -8], [1.2, -5, -8])
      .hands([0, 52, 116, 'soft', 'down'], [1.2, 50, 120, 'soft', 'down']);
  },

  proud(limbs) {
    // Depth 2 puffs up the chest: at 0.9 seconds it is 1.024 wide and 1.052 high.
    const m = breathe(new BodyMotion(limbs, 2), 2);
    face(
      m,
      'happy',
      [
        [0, 'smirk'],
        [1, 'grin'],
      ],
      [[0, 'closed']],
    );
    sign(m, 1, 'spark', [0.2, 70, 140, 0.1], [0.5, 90, 156, 1.1, 'over'], [1.1, 92, 158, 0.1, 'in']);
    return gesture(gesture(m, 'Left', 'fist'), 'Right', 'fist')
      .hands([0, limbs.waist + 8, 12])
      .turn('torso', [0, 3])
      .turn('head', [0, 5], [0.3, 9, 'over'], [1.2, 6])
      .move('face', [0, 0, 7]);
  },

  dizzy(limbs) {
    const m = new BodyMotion(limbs, 1.6);
    face(m, 'dizzy');
    // The body sways one way while the head tilts the other, both passing 0 at 0.4 and 1.2. The
    // stars go round once in the same 1.6 seconds.
    return stars(m)
      .turn('body', [0, -4], [0.4, 0], [0.8, 4], [1.2, 0])
      .turn('head', [0, 8], [0.4, 0], [0.8, -8], [1.2, 0])
      .hands([0, 66, 34], [0.8, 74, 48]);
  },
} satisfies Record<string, Recipe>;
