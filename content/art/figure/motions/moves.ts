import type { HandName } from '../body';
import { BodyMotion, type Limbs } from '../BodyMotion';
import { moods, type BrowsName, type EyesName, type MoodName, type MouthName } from '../face';
import type { EaseName } from '../Motion';
import type { SignName } from '../signs';

export type Recipe = (limbs: Limbs) => BodyMotion;
type SignKey = readonly [time: number, x: number, y: number, size: number, ease?: EaseName];

/** Changes the face at once; what is left out stays as the mood has it. */
export function face(
  m: BodyMotion,
  mood: MoodName,
  mouth: readonly (readonly [number, MouthName])[] = [],
  eyes: readonly (readonly [number, EyesName])[] = [],
): BodyMotion {
  const [eye, brow, lips] = moods[mood];
  return m
    .show('eyes', [0, eye], ...eyes)
    .show('brows', [0, brow satisfies BrowsName])
    .show('mouth', [0, lips], ...mouth);
}

export function blink(m: BodyMotion, ...times: number[]): BodyMotion {
  return m.size(
    'eyes',
    [0, 1, 1],
    ...times.flatMap(
      (t) =>
        [
          [t, 1, 1],
          [t + 0.06, 1.06, 0.14, 'in'],
          [t + 0.09, 1.06, 0.14],
          [t + 0.18, 1, 1, 'out'],
        ] as const,
    ),
  );
}

/** The chest rises, the head follows a little later, hair and hat later still. */
export function breathe(m: BodyMotion, depth = 1, breaths = 1): BodyMotion {
  const pace = m.seconds / breaths;
  const each = <K>(keys: (start: number) => K[]) => Array.from({ length: breaths }, (_, i) => keys(i * pace)).flat();
  return m
    .size(
      'torso',
      ...each((t) => [[t, 1, 1] as const, [t + pace * 0.45, 1 + 0.012 * depth, 1 + 0.026 * depth] as const]),
    )
    .turn('hair', ...each((t) => [[t, -0.8 * depth] as const, [t + pace * 0.55, 0.8 * depth] as const]))
    .turn('cape', ...each((t) => [[t, -1 * depth] as const, [t + pace * 0.6, 1 * depth] as const]));
}

/** A sign that pops up beside the head, drifts and fades. Its places are told from the chin. */
export function sign(m: BodyMotion, number: 1 | 2 | 3, name: SignName, ...keys: SignKey[]): BodyMotion {
  const bone = `sign${number}`;
  const [first] = keys;
  const last = keys.at(-1)!;
  m.move(bone, ...keys.map(([t, x, y, , ease]) => [t, x, y - 80, ease] as const));
  m.size(bone, ...keys.map(([t, , , size, ease]) => [t, size, size, ease] as const));
  const begins = first![0];
  return m.show(
    bone,
    ...(begins > 0 ? [[0, null] as const] : []),
    [begins, name],
    ...(last[0] < m.seconds ? [[last[0], null] as const] : []),
  );
}

export const gesture = (m: BodyMotion, side: 'Left' | 'Right', hand: HandName) => m.show(`hand${side}`, [0, hand]);

/** Syllables are of unequal length; every fourth closes the mouth. */
export function chatter(
  m: BodyMotion,
  closed: MouthName,
  open: readonly MouthName[],
  pace = 0.13,
): readonly (readonly [number, MouthName])[] {
  const lengths = [1, 1.4, 0.9, 1.2, 0.8, 1.5];
  const keys: [number, MouthName][] = [];
  for (let i = 0, t = 0.04; t < m.seconds - 0.1; t += pace * lengths[i % lengths.length]!, i++) {
    keys.push([t, i % 4 === 3 ? closed : open[i % open.length]!]);
  }
  return keys;
}

/** Leaves the floor: crouches, stretches, lands and settles. */
export function jumps(m: BodyMotion, height: number, ...starts: number[]): BodyMotion {
  const low = 0.14;
  const up = 0.16 + height / 400;
  const landing = low + 2 * up;
  return m
    .size(
      'body',
      [0, 1, 1],
      ...starts.flatMap(
        (t) =>
          [
            [t, 1, 1],
            [t + low, 1.07, 0.86, 'out'],
            [t + low + 0.08, 0.95, 1.08, 'out'],
            [t + low + up, 1, 1],
            [t + landing, 0.97, 1.05, 'in'],
            [t + landing + 0.07, 1.08, 0.88, 'out'],
            [t + landing + 0.24, 1, 1, 'over'],
          ] as const,
      ),
    )
    .move(
      'body',
      [0, 0, 0],
      ...starts.flatMap(
        (t) =>
          [
            [t + low, 0, 0],
            [t + low + up, 0, height, 'out'],
            [t + landing, 0, 0, 'in'],
          ] as const,
      ),
    );
}

/** Steps on the spot, to the right; whoever moves the figure takes it along. */
export function steps(m: BodyMotion, length: number, lift: number, crouch: number, lean = 0): BodyMotion {
  const { seconds: s } = m;
  const lowered = m.limbs.kind === 'person' ? crouch : 0;
  const stride = length * m.limbs.stride;
  const rise = lift * Math.max(0.4, m.limbs.stride);
  const plant = (side: 'Left' | 'Right', shift: number) => {
    // Half of the time the foot is on the floor and goes back, then it swings to the front.
    const at = (share: number) => ((share + shift) % 1) * s;
    const points = [
      [0, stride, 0],
      [0.25, 0, 0],
      [0.5, -stride, 0],
      [0.68, -stride * 0.55, rise],
      [0.86, stride * 0.75, rise * 0.8],
    ] as const;
    const keys = points.map(([share, x, y]) => [at(share), x, y, lowered, 'line'] as const).sort((a, b) => a[0] - b[0]);
    if (keys[0]![0] > 0) throw new Error('A step has to begin on a key');
    m.foot(side, ...keys);
  };
  plant('Right', 0);
  plant('Left', 0.5);
  return m
    .sideways()
    .move(
      'hips',
      [0, 0, -lowered - 3, 'soft'],
      [s * 0.25, 0, -lowered + 6],
      [s * 0.5, 0, -lowered - 3],
      [s * 0.75, 0, -lowered + 6],
    )
    .turn('body', [0, -lean])
    .turn('skirt', [0, 3], [s * 0.5, -3])
    .move('face', [0, 10, 0])
    .turn('hair', [0, -4], [s * 0.25, 2], [s * 0.5, -4], [s * 0.75, 2])
    .turn('cape', [0, -7 - lean], [s * 0.25, -11 - lean], [s * 0.5, -7 - lean], [s * 0.75, -11 - lean]);
}

/** Arms that swing against the legs. */
export function swing(m: BodyMotion, arm: number, forearm: number): BodyMotion {
  const { seconds: s } = m;
  return m
    .turn('armRight', [0, -arm - 10], [s * 0.5, arm - 10])
    .turn('armLeft', [0, -arm - 10], [s * 0.5, arm - 10])
    .turn('forearmRight', [0, forearm * 0.4], [s * 0.5, forearm])
    .turn('forearmLeft', [0, -forearm], [s * 0.5, -forearm * 0.4]);
}

/** Three stars go round over the head, each smaller behind it. */
export function stars(m: BodyMotion): BodyMotion {
  for (const number of [1, 2, 3] as const) {
    const ring = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => {
      const angle = (i / 8 + number / 3) * Math.PI * 2;
      return [
        (i / 8) * m.seconds,
        Math.cos(angle) * 74,
        188 + Math.sin(angle) * 20,
        0.82 - Math.sin(angle) * 0.24,
        'line',
      ] as const;
    });
    sign(m, number, 'star', ...ring);
  }
  return m;
}

function dreams(m: BodyMotion): BodyMotion {
  sign(
    m,
    1,
    'sleep',
    [0, 50, 140, 0.2],
    [0.9, 84, 172, 0.8, 'out'],
    [1.9, 104, 208, 1.1, 'line'],
    [2.2, 108, 218, 0.1],
  );
  return sign(
    m,
    2,
    'sleep',
    [1.2, 50, 140, 0.2],
    [2, 78, 168, 0.7, 'out'],
    [3, 98, 200, 0.9, 'line'],
    [3.2, 100, 206, 0.1],
  );
}

// Where hands often are: outwards from the middle of the body, up from the waist.
export const REST = [54, 2] as const;

/** Breathes deeply with closed eyes; some speak in their dreams. */
export function asleep(limbs: Limbs, speaks = false): BodyMotion {
  const m = breathe(new BodyMotion(limbs, 3.2), 2.4);
  const breaths = [
    [1.5, 'flat'],
    [2.9, 'round'],
  ] as const;
  return dreams(face(m, 'asleep', speaks ? chatter(m, 'flat', ['talk', 'round'], 0.18) : breaths));
}

/** The thighs point to whoever looks. */
export function seated(m: BodyMotion): BodyMotion {
  return m
    .move('hips', [0, 0, -44])
    .size('thighLeft', [0, 1.06, 0.2])
    .size('thighRight', [0, 1.06, 0.2])
    .size('shinLeft', [0, 0.95, 5])
    .size('shinRight', [0, 0.95, 5])
    .size('skirt', [0, 1.06, 0.62]);
}

/** The other foot is off the floor. */
export const onOneLeg = (m: BodyMotion): BodyMotion =>
  m.turn('thighLeft', [0, 44], [m.seconds / 2, 50]).turn('shinLeft', [0, -96], [m.seconds / 2, -104]);

export function tremble(m: BodyMotion, strength: number): BodyMotion {
  const times = Array.from({ length: Math.round(m.seconds / 0.08) }, (_, i) => i * 0.08);
  return m.move('hips', ...times.map((t, i) => [t, i % 2 ? strength : -strength, 0, 'line'] as const));
}
