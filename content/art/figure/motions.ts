/*
 * Builds the animations of figures by laying keys, mostly timed in seconds, onto a BodyMotion. A
 * recipe takes the limbs of one figure, creates a motion of a fixed length, passes it through
 * shared helpers such as breathe, face and sign, and adds its own poses. The helpers change the
 * motion in place and hand it back, which is why some calls are nested, some chained and some made
 * for their effect alone. At the end animate picks the recipe by name and by kind of limbs, lets a
 * tail wag on whatever is not a person, and takes the finished entry from the motion.
 */
import type { AnimationEntry } from '../../../src/engine/animation/SkeletonFile';
import { moods, type BrowsName, type EyesName, type MoodName, type MouthName } from './face';
import type { HandName } from './body';
import { BodyMotion, type Limbs } from './BodyMotion';
import type { EaseName } from './Motion';
import type { SignName } from './signs';

/**
 * Returns the motion and not yet its entry, so that another helper can still bend the result, as
 * the beasts' sitting does with the idle recipe. Each call builds a new motion, so changes made in
 * place do not leak into another figure.
 */
type Recipe = (limbs: Limbs) => BodyMotion;
/**
 * Size is one factor for both width and height. Keys have to be given in order of time, because
 * sign reads the first and the last one as the moments of appearing and vanishing.
 */
type SignKey = readonly [time: number, x: number, y: number, size: number, ease?: EaseName];

// Bits that many motions share

/** Changes the face at once; what is left out stays as the mood has it. */
function face(m: BodyMotion, mood: MoodName, mouth: readonly (readonly [number, MouthName])[] = [], eyes: readonly (readonly [number, EyesName])[] = []): BodyMotion {
  // A mood is a triple in the order eyes, brows, mouth. Its parts are keyed at 0 and the caller's
  // own keys follow. Where a caller also gives a key at 0, as run does with 'wide', the mouth gets
  // two keys at that time, the mood's first.
  const [eye, brow, lips] = moods[mood];
  return m
    .show('eyes', [0, eye], ...eyes)
    .show('brows', [0, brow satisfies BrowsName])
    .show('mouth', [0, lips], ...mouth);
}

/**
 * Works on the size of the eyes, while face chooses their picture, so both can be used on one
 * motion. Recipes that pulse the eyes themselves, such as love and shocked, leave blink out
 * because they need the same size keys. Times must ascend and lie more than 0.18 apart, or the
 * keys of two blinks would overlap.
 */
function blink(m: BodyMotion, ...times: number[]): BodyMotion {
  // A blink at 1.1 is shut to 0.14 of its height at 1.16, stays so until 1.19 and is open again at
  // 1.28. The key at t itself repeats the open size; without it the lids would sink slowly from
  // the previous key on.
  return m.size('eyes', [0, 1, 1], ...times.flatMap((t) => [[t, 1, 1], [t + 0.06, 1.06, 0.14, 'in'], [t + 0.09, 1.06, 0.14], [t + 0.18, 1, 1, 'out']] as const));
}

/** The chest rises, the head follows a little later, hair and hat later still. */
function breathe(m: BodyMotion, depth = 1, breaths = 1): BodyMotion {
  // Seconds for one breath. With 3.2 seconds and one breath the torso is fullest at 1.44, the hair
  // has swung over at 1.76 and the cape at 1.92. Depth scales the amount: 1 stretches the torso to
  // 1.026 of its height, 2.4 to about 1.062. Laugh, cry and bow do without breathe because they
  // set the size of the torso themselves.
  const pace = m.seconds / breaths;
  // Repeats a group of keys once per breath, each group shifted by its start, and joins them into
  // one list in order of time.
  const each = <K>(keys: (start: number) => K[]) => Array.from({ length: breaths }, (_, i) => keys(i * pace)).flat();
  return m
    .size('torso', ...each((t) => [[t, 1, 1] as const, [t + pace * 0.45, 1 + 0.012 * depth, 1 + 0.026 * depth] as const]))
    .turn('hair', ...each((t) => [[t, -0.8 * depth] as const, [t + pace * 0.55, 0.8 * depth] as const]))
    .turn('cape', ...each((t) => [[t, -1 * depth] as const, [t + pace * 0.6, 1 * depth] as const]));
}

/** A sign that pops up beside the head, drifts and fades. Its places are told from the chin. */
function sign(m: BodyMotion, number: 1 | 2 | 3, name: SignName, ...keys: SignKey[]): BodyMotion {
  // There are three sign bones, so a motion can carry three signs, and each number should be used
  // once per motion. Stars takes up all three.
  const bone = `sign${number}`;
  // At least one key is required: the times of the first and last are read below without a check.
  const [first] = keys;
  const last = keys.at(-1)!;
  // The 80 taken off converts a height told from the chin into the one the bone is keyed with: 150
  // becomes 70. The sideways place is passed on as it is.
  m.move(bone, ...keys.map(([t, x, y, , ease]) => [t, x, y - 80, ease] as const));
  m.size(bone, ...keys.map(([t, , , size, ease]) => [t, size, size, ease] as const));
  const begins = first![0];
  // A null picture hides the sign before its first key and from its last key on. A spark keyed
  // from 0.1 to 0.8 in a motion of 1.2 gets null at 0, 'spark' at 0.1 and null at 0.8. A sign that
  // starts at 0 needs no hiding before it, and one that ends with the motion gets none after it,
  // so it can run on into the next round.
  return m.show(bone, ...(begins > 0 ? [[0, null] as const] : []), [begins, name], ...(last[0] < m.seconds ? [[last[0], null] as const] : []));
}

/**
 * One key at 0 sets the shape of the hand for the whole motion. The motion comes back, so two
 * calls can be nested to give both hands a shape.
 */
const gesture = (m: BodyMotion, side: 'Left' | 'Right', hand: HandName) => m.show(`hand${side}`, [0, hand]);

/** Syllables are of unequal length; every fourth closes the mouth. */
function chatter(m: BodyMotion, closed: MouthName, open: readonly MouthName[], pace = 0.13): readonly (readonly [number, MouthName])[] {
  // Factors on the pace. Six lengths, a closed mouth at each fourth place and three open shapes
  // come round together after twelve syllables, so the pattern does not show in a short motion.
  const lengths = [1, 1.4, 0.9, 1.2, 0.8, 1.5];
  const keys: [number, MouthName][] = [];
  // Starting at 0.04 keeps clear of the resting mouth at 0, and stopping 0.1 before the end leaves
  // the last syllable time to be seen. The time is advanced before i, so it grows by the length of
  // the syllable just written: with a pace of 0.13 the keys fall at 0.04, 0.17, 0.352 and 0.469.
  for (let i = 0, t = 0.04; t < m.seconds - 0.1; t += pace * lengths[i % lengths.length]!, i++) {
    // The closed mouth uses up a turn of the open list. With three open shapes the order is first,
    // second, third, closed, and then second again.
    keys.push([t, i % 4 === 3 ? closed : open[i % open.length]!]);
  }
  return keys;
}

/** Leaves the floor: crouches, stretches, lands and settles. */
function jumps(m: BodyMotion, height: number, ...starts: number[]): BodyMotion {
  // Seconds of crouching before the feet leave the floor.
  const low = 0.14;
  // Higher jumps take longer to rise: 56 gives 0.3 seconds, 44 gives 0.27.
  const up = 0.16 + height / 400;
  // Falling takes as long as rising. A jump of 44 that starts at 0 takes off at 0.14, is highest
  // at 0.41 and lands at 0.68.
  const landing = low + 2 * up;
  // Width and height change against each other, so the body seems to keep its bulk: flat in the
  // crouch, long while rising, flat again 0.07 after landing, and back in shape 0.24 after it.
  return m
    .size('body', [0, 1, 1], ...starts.flatMap((t) => [[t, 1, 1], [t + low, 1.07, 0.86, 'out'], [t + low + 0.08, 0.95, 1.08, 'out'], [t + low + up, 1, 1], [t + landing, 0.97, 1.05, 'in'], [t + landing + 0.07, 1.08, 0.88, 'out'], [t + landing + 0.24, 1, 1, 'over']] as const))
    .move('body', [0, 0, 0], ...starts.flatMap((t) => [[t + low, 0, 0], [t + low + up, 0, height, 'out'], [t + landing, 0, 0, 'in']] as const));
}

/** Steps on the spot, to the right; whoever moves the figure takes it along. */
function steps(m: BodyMotion, length: number, lift: number, crouch: number, lean = 0): BodyMotion {
  const { seconds: s } = m;
  // Only a person bends at the knees here; for other limbs the crouch counts as 0, whatever the
  // recipe asks for.
  const lowered = m.limbs.kind === 'person' ? crouch : 0;
  const stride = length * m.limbs.stride;
  // The lift shrinks with the stride of the limbs but not below 0.4 of what was asked. With a
  // stride of 0.2 a lift of 20 becomes 8 and not 4, so short legs still visibly leave the floor.
  const rise = lift * Math.max(0.4, m.limbs.stride);
  const plant = (side: 'Left' | 'Right', shift: number) => {
    // Half of the time the foot is on the floor and goes back, then it swings to the front.
    const at = (share: number) => ((share + shift) % 1) * s;
    // Share of the cycle, place forwards, height. On the floor the foot goes back by equal
    // distances in equal times. In a walk with a stride of 30 that is 60 in 0.4 seconds, so the
    // figure has to be moved at 150 a second or the feet will slide.
    const points = [[0, stride, 0], [0.25, 0, 0], [0.5, -stride, 0], [0.68, -stride * 0.55, rise], [0.86, stride * 0.75, rise * 0.8]] as const;
    // Wrapping puts late shares in front, so the keys have to be sorted again. The even 'line'
    // ease keeps the planted foot at one speed against the ground. The amount by which the hips
    // are lowered goes into each key too, and belongs together with the hips track below.
    const keys = points.map(([share, x, y]) => [at(share), x, y, lowered, 'line'] as const).sort((a, b) => a[0] - b[0]);
    // Holds for a shift of 0 and of 0.5, because the table has points at those shares. A shift
    // such as 0.1 would leave the start of the motion without a key and throws.
    if (keys[0]![0] > 0) throw new Error('A step has to begin on a key');
    m.foot(side, ...keys);
  };
  // Half a cycle apart, so one foot swings while the other stands.
  plant('Right', 0);
  plant('Left', 0.5);
  // The hips go up and down twice per cycle, once for each foot: lowest when a foot is put down,
  // highest when the standing foot is under the body. A crouch of 5 moves them between -8 and 1.
  // Hair and cape keep the same double beat, and the cape adds the lean to its own angle.
  return m
    .sideways()
    .move('hips', [0, 0, -lowered - 3, 'soft'], [s * 0.25, 0, -lowered + 6], [s * 0.5, 0, -lowered - 3], [s * 0.75, 0, -lowered + 6])
    .turn('body', [0, -lean])
    .turn('skirt', [0, 3], [s * 0.5, -3])
    .move('face', [0, 13, 0])
    .turn('hair', [0, -4], [s * 0.25, 2], [s * 0.5, -4], [s * 0.75, 2])
    .turn('cape', [0, -7 - lean], [s * 0.25, -11 - lean], [s * 0.5, -7 - lean], [s * 0.75, -11 - lean]);
}

/** Arms that swing against the legs. */
function swing(m: BodyMotion, arm: number, forearm: number): BodyMotion {
  // Both arms turn between the same two angles; the 10 shifts the middle of the swing. For walk,
  // 26 gives -36 and 16. The elbows stay bent, between 8.8 and 22 for a forearm of 22, with the
  // sign reversed on the left.
  const { seconds: s } = m;
  return m
    .turn('armRight', [0, -arm - 10], [s * 0.5, arm - 10])
    .turn('armLeft', [0, -arm - 10], [s * 0.5, arm - 10])
    .turn('forearmRight', [0, forearm * 0.4], [s * 0.5, forearm])
    .turn('forearmLeft', [0, -forearm], [s * 0.5, -forearm * 0.4]);
}

/** Three stars go round over the head, each smaller behind it. */
function stars(m: BodyMotion): BodyMotion {
  for (const number of [1, 2, 3] as const) {
    // Nine points for eight steps: the last repeats the first after a full turn, so the ring
    // closes without a jump. Because that last key lies at the very end of the motion, sign adds
    // no hiding key.
    const ring = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => {
      // The three stars start a third of a turn apart.
      const angle = (i / 8 + number / 3) * Math.PI * 2;
      // The upper half of the ring is the far side. At the top a star stands at 208 with a size of
      // 0.58, at the bottom at 168 with 1.06.
      return [(i / 8) * m.seconds, Math.cos(angle) * 74, 188 + Math.sin(angle) * 20, 0.82 - Math.sin(angle) * 0.24, 'line'] as const;
    });
    sign(m, number, 'star', ...ring);
  }
  return m;
}

/**
 * The second sign sets off 1.2 seconds after the first and ends at 3.2, so the motion has to last
 * at least that long. It takes signs 1 and 2.
 */
function dreams(m: BodyMotion): BodyMotion {
  sign(m, 1, 'sleep', [0, 50, 140, 0.2], [0.9, 84, 172, 0.8, 'out'], [1.9, 104, 208, 1.1, 'line'], [2.2, 108, 218, 0.1]);
  return sign(m, 2, 'sleep', [1.2, 50, 140, 0.2], [2, 78, 168, 0.7, 'out'], [3, 98, 200, 0.9, 'line'], [3.2, 100, 206, 0.1]);
}

// Where hands often are: outwards from the middle of the body, up from the waist.
const REST = [54, 2] as const;

/**
 * The check by satisfies keeps the exact names, from which RecipeName is made. Key times have to
 * fit the length given to BodyMotion in the same recipe; most are plain seconds and do not stretch
 * when that length is changed.
 */
export const recipes = {
  idle(limbs) {
    // Blinks at 1.1 and 2.5 leave pauses of unequal length when the motion repeats, which looks
    // less mechanical.
    const m = blink(breathe(new BodyMotion(limbs, 3.2)), 1.1, 2.5);
    return m
      .turn('head', [0, -0.8], [1.7, 1.2])
      .turn('armLeft', [0, 0], [1.6, 3.5])
      .turn('armRight', [0, 0], [1.7, 3.5]);
  },

  talk(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 2.4), 1, 1), 1.5);
    // Writes the mouth alone instead of calling face, so this recipe gives the eyes and brows no
    // picture of their own.
    m.show('mouth', [0, 'smile'], ...chatter(m, 'smile', ['talk', 'wide', 'round']));
    return m
      .turn('head', [0, 0], [0.25, 3.5, 'over'], [0.7, -2], [1.1, 4, 'over'], [1.7, -3])
      .hand('Right', [0, 66, 44], [0.28, 84, 72, 'over'], [0.75, 70, 48], [1.1, 88, 64, 'over'], [1.6, 72, 40])
      .hand('Left', [0, ...REST], [1.2, 58, 14], [1.7, 56, 6]);
  },

  'talk-happy'(limbs) {
    const m = breathe(new BodyMotion(limbs, 2));
    // Chatter reads the length of the motion, so the motion has to exist before the mouth keys can
    // be made. The same goes for the other talking recipes.
    face(m, 'happy', chatter(m, 'grin', ['wide', 'talk', 'laugh'], 0.12), [[0.9, 'open'], [1.6, 'happy']]);
    return m
      .size('body', [0, 1, 1], [0.16, 1.03, 0.96], [0.34, 0.985, 1.03, 'out'], [0.6, 1, 1], [1, 1, 1], [1.16, 1.03, 0.96], [1.34, 0.985, 1.03, 'out'], [1.6, 1, 1])
      .turn('head', [0, -4], [0.35, 5, 'over'], [1, 4], [1.35, -5, 'over'])
      .hands([0, 74, 56], [0.32, 94, 104, 'over'], [0.8, 82, 70], [1.3, 96, 98, 'over'], [1.7, 78, 60]);
  },

  'talk-angry'(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.8), 1.6);
    face(m, 'angry', chatter(m, 'teeth', ['shout', 'wide', 'shout'], 0.14));
    gesture(m, 'Right', 'point');
    gesture(m, 'Left', 'fist');
    sign(m, 1, 'vein', [0.1, 62, 150, 0.3], [0.25, 62, 152, 1.15, 'over'], [0.6, 62, 152, 0.9], [0.9, 62, 152, 1.15], [1.3, 62, 152, 0.9], [1.6, 62, 154, 0.2, 'in']);
    // Two thrusts, and in each the head goes first, the hand 0.02 later and the body 0.02 after
    // that: 0.14, 0.16, 0.18 and again 0.86, 0.88, 0.9. Move these keys together.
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
    sign(m, 1, 'shock', [0.05, 74, 164, 0.2], [0.22, 78, 174, 1.1, 'over'], [1.5, 78, 174, 1], [1.65, 78, 176, 0.2, 'in']);
    return m
      .size('body', [0, 1, 1], [0.1, 1.04, 0.94], [0.24, 0.97, 1.06, 'out'], [0.5, 1, 1, 'over'])
      .turn('head', [0, 0], [0.25, 4, 'over'], [1, -4])
      .hands([0, 76, 78], [0.24, 90, 116, 'over'], [0.7, 82, 96], [1.1, 88, 108], [1.6, 78, 84]);
  },

  'talk-scared'(limbs) {
    // The length is 24 steps of tremble, an even number, so the shaking goes on evenly across the
    // repeat.
    const m = tremble(new BodyMotion(limbs, 1.92), 2.2);
    face(m, 'scared', chatter(m, 'whimper', ['round', 'talk', 'teeth'], 0.12));
    sign(m, 1, 'sweat', [0.1, 74, 128, 0.2], [0.3, 78, 122, 0.9, 'out'], [1.2, 82, 84, 0.9, 'in']);
    return m.handsInFront('Left', 'Right').hands([0, 56, 116], [0.9, 52, 120]).turn('head', [0, -2], [0.8, 3]);
  },

  'talk-sly'(limbs) {
    // Eight beats of 0.3 fill the 2.4 seconds. The hands swap places on each beat, and with an
    // even number of beats they are back where they began when the motion repeats.
    const m = breathe(new BodyMotion(limbs, 2.4));
    face(m, 'sly', chatter(m, 'smirk', ['talk', 'round', 'talk'], 0.17));
    // Rubs his hands.
    return m
      .turn('body', [0, -2], [1.2, -4])
      .turn('head', [0, -5], [0.6, -8], [1.3, -4])
      .move('face', [0, 6, -2], [1.2, 10, -2])
      .hand('Left', [0, 10, 52], [0.3, 5, 60], [0.6, 10, 52], [0.9, 5, 60], [1.2, 10, 52], [1.5, 5, 60], [1.8, 10, 52], [2.1, 5, 60])
      .hand('Right', [0, 5, 60], [0.3, 10, 52], [0.6, 5, 60], [0.9, 10, 52], [1.2, 5, 60], [1.5, 10, 52], [1.8, 5, 60], [2.1, 10, 52]);
  },

  happy(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.2));
    face(m, 'happy');
    sign(m, 1, 'spark', [0.1, -84, 140, 0.1], [0.35, -96, 152, 1, 'over'], [0.8, -100, 158, 0.1, 'in']);
    sign(m, 2, 'spark', [0.5, 84, 150, 0.1], [0.75, 98, 164, 0.8, 'over'], [1.15, 100, 168, 0.1, 'in']);
    return m
      .size('body', [0, 1.03, 0.96], [0.3, 0.985, 1.035, 'out'], [0.6, 1.03, 0.96, 'in'], [0.9, 0.985, 1.035, 'out'])
      .turn('torso', [0, -2], [0.6, 2])
      .turn('head', [0, -5], [0.6, 5])
      .hands([0, 70, 50], [0.3, 80, 66], [0.6, 70, 50], [0.9, 80, 66]);
  },

  cheer(limbs) {
    // The body is at the top at 0.04 + 0.14 + 0.3 = 0.48 and the hat 0.04 later, so it seems to
    // lift off the head. The keys for hat, hands and legs are fixed times: another height or start
    // would move the jump away from them.
    const m = jumps(new BodyMotion(limbs, 1), 56, 0.04);
    face(m, 'happy', [[0.12, 'laugh']]);
    return m
      .turn('head', [0, 0], [0.3, 5, 'out'], [0.7, -3])
      .handsInFront('Left', 'Right')
      .hands([0, 70, 44, 'soft', 'in'], [0.16, 58, 6, 'out', 'in'], [0.34, 104, 158, 'over'], [0.48, 94, 164], [0.62, 106, 154], [0.8, 84, 100])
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
    // Six beats of 0.2 fill the 1.2 seconds. On each beat the torso is squeezed while the head
    // drops, and 0.1 later both go up.
    const beats = [0, 0.2, 0.4, 0.6, 0.8, 1];
    return m
      .turn('torso', [0, 3], [0.6, 5])
      .size('torso', ...beats.flatMap((t) => [[t, 1.02, 0.97], [t + 0.1, 0.99, 1.03]] as const))
      .turn('head', [0, 6], [0.3, 9], [0.6, 5], [0.9, 9])
      .move('head', ...beats.flatMap((t) => [[t, 0, -2], [t + 0.1, 0, 4]] as const))
      .hand('Right', [0, 16, 26], [0.1, 18, 22], [0.2, 16, 26], [0.3, 18, 22], [0.4, 16, 26], [0.6, 18, 22], [0.8, 16, 26], [1, 18, 22])
      .hand('Left', [0, 70, 46], [0.3, 76, 60], [0.6, 70, 46], [0.9, 76, 60])
      .turn('hair', [0, -3], [0.3, 3], [0.6, -3], [0.9, 3]);
  },

  sad(limbs) {
    // A depth of 1.8 makes the breath a sigh: the torso grows to about 1.047 of its height.
    const m = blink(breathe(new BodyMotion(limbs, 3.6), 1.8), 2.4);
    face(m, 'sad');
    sign(m, 1, 'gloom', [0, 62, 168, 0.9], [1.8, 62, 164, 1]);
    return m
      .turn('head', [0, -7], [1.5, -5], [2, -8])
      .move('head', [0, 0, -7], [1.5, 0, -4], [2, 0, -9])
      .move('face', [0, 0, -5])
      .hands([0, 44, -6], [1.5, 46, -2], [2, 43, -8]);
  },

  cry(limbs) {
    const m = new BodyMotion(limbs, 1.2);
    // The empty list stands for no extra mouth keys, as the eyes come after them. Swapping two
    // pictures at intervals of 0.15 makes the tears flow.
    face(m, 'crying', [], [[0.15, 'streams2'], [0.3, 'streams'], [0.45, 'streams2'], [0.6, 'streams'], [0.75, 'streams2'], [0.9, 'streams'], [1.05, 'streams2']]);
    // Torso, head and hands share these four sobs. The hands use the same two places in opposite
    // order, so one goes up while the other goes down. The three tears also start 0.3 apart, on
    // alternating sides.
    const sobs = [0, 0.3, 0.6, 0.9];
    sign(m, 1, 'tear', [0, -70, 66, 0.3], [0.24, -104, 96, 1, 'out'], [0.6, -130, 14, 0.9, 'in']);
    sign(m, 2, 'tear', [0.3, 70, 66, 0.3], [0.54, 104, 96, 1, 'out'], [0.9, 130, 14, 0.9, 'in']);
    sign(m, 3, 'tear', [0.6, -70, 66, 0.3], [0.84, -100, 106, 0.9, 'out'], [1.18, -122, 24, 0.8, 'in']);
    return gesture(gesture(m, 'Left', 'fist'), 'Right', 'fist')
      .size('torso', ...sobs.flatMap((t) => [[t, 1, 1], [t + 0.1, 1.02, 1.05, 'out']] as const))
      .turn('head', [0, -4], [0.3, 4], [0.6, -4], [0.9, 4])
      .move('head', ...sobs.flatMap((t) => [[t, 0, -6], [t + 0.1, 0, 0, 'out']] as const))
      .hand('Left', ...sobs.flatMap((t) => [[t, 66, 74], [t + 0.15, 64, 86]] as const))
      .hand('Right', ...sobs.flatMap((t) => [[t, 64, 86], [t + 0.15, 66, 74]] as const));
  },

  angry(limbs) {
    const m = new BodyMotion(limbs, 1.4);
    face(m, 'angry', [[0.3, 'teeth'], [0.85, 'frown']]);
    // At 0.34 the raised right foot hits the floor. The steam bursts out and the vein swells at
    // that moment, and the body is squashed 0.02 later, so a change to the stamp has to reach all
    // of these keys.
    sign(m, 1, 'steam', [0.34, 88, 90, 0.2], [0.6, 122, 112, 1, 'out'], [0.95, 138, 134, 0.5, 'in']);
    sign(m, 2, 'steam', [0.34, -88, 90, 0.2], [0.6, -122, 112, 1, 'out'], [0.95, -138, 134, 0.5, 'in']);
    sign(m, 3, 'vein', [0, 60, 148, 0.9], [0.34, 62, 152, 1.25, 'over'], [0.8, 60, 148, 0.9]);
    return gesture(gesture(m, 'Left', 'fist'), 'Right', 'fist')
      .hands([0, limbs.waist + 12, 10], [0.2, limbs.waist + 14, 30, 'out'], [0.34, limbs.waist + 16, -4, 'in'], [0.7, limbs.waist + 12, 10])
      .turn('thighRight', [0, 0], [0.22, 34, 'out'], [0.34, 0, 'in'])
      .turn('shinRight', [0, 0], [0.22, -58, 'out'], [0.34, 0, 'in'])
      .turn('footRight', [0, 0], [0.22, 18, 'out'], [0.34, 0, 'in'])
      .turn('body', [0, 0], [0.22, 2.5, 'out'], [0.36, -2, 'in'], [0.6, 0, 'over'])
      .size('body', [0, 1, 1], [0.22, 0.985, 1.03], [0.36, 1.04, 0.94, 'in'], [0.62, 1, 1, 'over'])
      .turn('head', [0, 0], [0.22, 4], [0.4, -5, 'in'], [0.54, 4], [0.68, -4], [0.82, 3], [0.96, -2])
      .move('head', [0, 0, -3], [0.22, 0, 2], [0.36, 0, -8, 'in'], [0.6, 0, -3]);
  },

  shocked(limbs) {
    // Takes off at 0.14, is highest at 0.41 and lands at 0.68. The keys below for hat, hands and
    // eyes start from the same 0.14 and have to follow if the jump is moved.
    const m = jumps(new BodyMotion(limbs, 2), 44, 0);
    face(m, 'surprised', [[0, 'round'], [0.12, 'gasp']]);
    sign(m, 1, 'shock', [0.16, 76, 160, 0.2], [0.34, 84, 176, 1.25, 'over'], [1.6, 84, 176, 1], [1.78, 84, 180, 0.1, 'in']);
    sign(m, 2, 'lines', [0.16, 0, 172, 0.4], [0.34, 0, 200, 1.3, 'out'], [0.6, 0, 206, 1]);
    return m
      .hands([0, ...REST], [0.14, 48, -4], [0.32, 92, 128, 'over'], [0.8, 84, 112], [1.5, 82, 108], [1.8, 60, 30])
      .turn('head', [0, 0], [0.36, 0], [0.75, 2], [0.85, -2], [0.95, 2], [1.05, -2], [1.15, 1.5], [1.25, -1.5], [1.4, 0])
      .size('eyes', [0, 1, 1], [0.14, 0.9, 0.8], [0.3, 1.25, 1.25, 'over'], [1.6, 1.12, 1.12])
      .move('hat', [0, 0, 0], [0.14, 0, 0], [0.36, 0, 46, 'out'], [0.62, 0, 0, 'in'])
      .turn('hat', [0, 0], [0.14, 0], [0.36, 10], [0.62, 0])
      .turn('hair', [0, 0], [0.2, -6], [0.5, 5], [0.8, 0]);
  },

  think(limbs) {
    const m = breathe(new BodyMotion(limbs, 3));
    face(m, 'thinking');
    sign(m, 1, 'question', [0.2, 82, 150, 0.1], [0.45, 92, 166, 1, 'over'], [1.4, 92, 172, 0.95], [2.5, 92, 168, 1], [2.75, 92, 172, 0.1, 'in']);
    // The hand rocks between 8 and -6 until 1.2 and has no more keys in the 3 seconds, so the
    // tapping comes in bursts with a pause between them.
    return gesture(m, 'Right', 'point')
      .handsInFront('Right')
      .turn('head', [0, 4], [1.5, 7])
      .move('face', [0, 3, 4], [1.5, -4, 4])
      .hand('Right', [0, 24, 112])
      .hand('Left', [0, 16, 34])
      .turn('handRight', [0, 8], [0.3, -6], [0.6, 8], [0.9, -6], [1.2, 8]);
  },

  walk(limbs) {
    // The head turns to and fro twice per cycle, once for each step, the torso once.
    const m = swing(steps(new BodyMotion(limbs, 0.8), 30, 20, 5, 1), 26, 22);
    return m.turn('head', [0, 1.5], [0.2, -1.5], [0.4, 1.5], [0.6, -1.5]).turn('torso', [0, -1], [0.4, 1]);
  },

  run(limbs) {
    // Does not use swing, since the elbows of a runner stay bent at one angle, 84, while the arms
    // go through a wider arc.
    const m = steps(new BodyMotion(limbs, 0.48), 44, 40, 12, 8);
    face(m, 'calm', [[0, 'wide']]);
    const { seconds: s } = m;
    // These times are plain seconds, unlike the arm and head keys below, which are shares of the
    // length. The last one has to stay under 0.48 for the puff to be hidden before the next round.
    sign(m, 1, 'puff', [0, -104, -150, 0.5], [0.2, -136, -140, 1.3, 'out'], [0.44, -160, -130, 0.4]);
    return m
      .turn('armRight', [0, -66], [s / 2, 44])
      .turn('armLeft', [0, -66], [s / 2, 44])
      .turn('forearmRight', [0, 84], [s / 2, 84])
      .turn('forearmLeft', [0, -84], [s / 2, -84])
      .turn('head', [0, 7], [s / 4, 4], [s / 2, 7], [(s * 3) / 4, 4]);
  },

  sneak(limbs) {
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
      .hand('Right', [0, 106, 136], [0.2, 84, 150], [0.4, 110, 134], [0.6, 84, 150], [0.8, 110, 134], [1, 84, 150], [1.2, 108, 136], [1.4, 92, 146])
      .hand('Left', [0, ...REST]);
  },

  point(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 1.8)), 1.2);
    // The hand draws back from 122 to 100 before it shoots out to 130 at 0.34; that short move the
    // other way gives the gesture its force.
    gesture(m, 'Right', 'point').show('mouth', [0, 'wide'], [0.5, 'talk'], [0.9, 'wide'], [1.4, 'talk']).show('brows', [0, 'raised']);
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
    // The eyes are shut from 0.4 to 1.55, a little longer than the deepest part of the bow, from
    // 0.55 to 1.3. There the face slides down 26 while the head sinks by about 16, so more of the
    // crown comes into view.
    face(m, 'calm', [], [[0.4, 'closed'], [1.55, 'open']]);
    return m
      .size('torso', [0, 1, 1], [0.16, 0.99, 1.03], [0.55, 1.03, 0.72, 'out'], [1.3, 1.03, 0.74], [1.7, 1, 1, 'over'])
      .move('head', [0, 0, 0], [0.16, 0, 3], [0.55, 0, -16, 'out'], [1.3, 0, -14], [1.7, 0, 0, 'over'])
      .move('face', [0, 0, 0], [0.16, 0, 3], [0.55, 0, -26, 'out'], [1.3, 0, -26], [1.7, 0, 0])
      .hands([0, ...REST], [0.16, 52, 6], [0.55, 16, 44, 'out'], [1.3, 16, 44], [1.7, ...REST]);
  },

  dance(limbs) {
    // Four beats of 0.4. Hips, torso, head and hands change sides on each, so the number of beats
    // has to stay even for the last to lead back into the first.
    const m = new BodyMotion(limbs, 1.6);
    face(m, 'happy', [[0.4, 'laugh'], [0.8, 'grin'], [1.2, 'laugh']]);
    sign(m, 1, 'note', [0, -90, 120, 0.2], [0.3, -112, 150, 1, 'over'], [0.8, -124, 186, 0.3]);
    sign(m, 2, 'note', [0.8, 90, 120, 0.2], [1.1, 112, 150, 1, 'over'], [1.6, 124, 186, 0.3]);
    return m
      .move('hips', [0, -10, -4], [0.2, -10, 0], [0.4, 10, -4, 'out'], [0.6, 10, 0], [0.8, -10, -4, 'out'], [1, -10, 0], [1.2, 10, -4, 'out'], [1.4, 10, 0])
      .size('body', [0, 1.03, 0.95], [0.2, 0.99, 1.03, 'out'], [0.4, 1.03, 0.95, 'in'], [0.6, 0.99, 1.03, 'out'], [0.8, 1.03, 0.95, 'in'], [1, 0.99, 1.03, 'out'], [1.2, 1.03, 0.95, 'in'], [1.4, 0.99, 1.03, 'out'])
      .turn('torso', [0, 6], [0.4, -6, 'over'], [0.8, 6, 'over'], [1.2, -6, 'over'])
      .turn('head', [0, -7], [0.4, 7, 'over'], [0.8, -7, 'over'], [1.2, 7, 'over'])
      .turn('skirt', [0, -5], [0.4, 5], [0.8, -5], [1.2, 5])
      .hand('Left', [0, 86, 150, 'soft', 'in'], [0.4, 70, 30, 'over', 'in'], [0.8, 86, 150, 'over', 'in'], [1.2, 70, 30, 'over', 'in'])
      .hand('Right', [0, 70, 30, 'soft', 'in'], [0.4, 86, 150, 'over', 'in'], [0.8, 70, 30, 'over', 'in'], [1.2, 86, 150, 'over', 'in'])
      .turn('hair', [0, 4], [0.4, -4], [0.8, 4], [1.2, -4]);
  },

  /** Falls and stays down: play it once. */
  faint(limbs) {
    // The false stops the motion from repeating. He sways until 0.55, hits the floor at 0.9,
    // bounces at 1.02 and lies still from 1.14 at an angle of 88. These last poses are the ones
    // that lie begins with.
    const m = new BodyMotion(limbs, 1.5, false);
    face(m, 'dizzy', [[0.9, 'gasp'], [1.1, 'whimper']]);
    return m
      .turn('body', [0, 0], [0.18, -5, 'out'], [0.4, 5], [0.55, 3], [0.9, 86, 'in'], [1.02, 80, 'out'], [1.14, 88, 'in'])
      .move('body', [0, 0, 0], [0.55, 0, 0], [0.9, 150, 52, 'in'], [1.02, 156, 66, 'out'], [1.14, 160, 50, 'in'])
      .size('body', [0, 1, 1], [0.88, 1, 1.04], [0.96, 1.06, 0.97, 'out'], [1.2, 1, 1, 'over'])
      .hand('Right', [0, 30, 110], [0.4, 34, 112], [0.9, 108, 120, 'in'], [1.2, 104, 90, 'out'])
      .hand('Left', [0, 56, 10], [0.4, 70, 40], [0.9, 96, 130, 'in'], [1.2, 88, 96, 'out'])
      .turn('head', [0, 8], [0.3, -8], [0.55, 10], [0.9, -8], [1.05, 8, 'out'], [1.25, 3])
      .turn('thighRight', [0, 0], [0.55, 0], [0.85, 22], [1.2, 10, 'out'])
      .turn('shinRight', [0, 0], [0.55, 0], [0.85, -26], [1.2, -18, 'out']);
  },

  /** Lies there with stars around his head. */
  lie(limbs) {
    // Body, hands, right leg and head start exactly where faint ends: angle 88, place 160 and 50,
    // hands at 104, 90 and 88, 96. Change both recipes together, or the figure jumps when one
    // follows the other.
    const m = breathe(new BodyMotion(limbs, 1.6));
    face(m, 'dizzy');
    return stars(m)
      .turn('body', [0, 88])
      .move('body', [0, 160, 50])
      .hand('Right', [0, 104, 90])
      .hand('Left', [0, 88, 96])
      .turn('head', [0, 3], [0.8, -1])
      .turn('thighRight', [0, 10])
      .turn('shinRight', [0, -18]);
  },

  sleep(limbs) {
    // The 3.2 seconds are what dreams needs for its second sign.
    const m = breathe(new BodyMotion(limbs, 3.2), 2.4);
    face(m, 'asleep', [[1.5, 'flat'], [2.9, 'round']]);
    return dreams(m)
      .turn('head', [0, -11], [1.4, -7], [2.6, -11])
      .move('head', [0, 3, -7], [1.4, 2, -3], [2.6, 3, -7])
      .hands([0, 40, -2], [1.4, 42, 2]);
  },

  /** On a chair or a bench: the seat is 60 above the floor. */
  sit(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 3.2)), 1.1, 2.5);
    return seated(m).turn('head', [0, -1], [1.7, 1.5]).hands([0, 30, -6]);
  },

  /** Sits and speaks. */
  'sit-talk'(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 2.4)), 1.5);
    // The right hand and the head have the same keys as in talk, copied and not shared; the left
    // hand rests where sit puts it.
    m.show('mouth', [0, 'smile'], ...chatter(m, 'smile', ['talk', 'wide', 'round']));
    return seated(m)
      .turn('head', [0, 0], [0.25, 3.5, 'over'], [0.7, -2], [1.1, 4, 'over'], [1.7, -3])
      .hand('Right', [0, 66, 44], [0.28, 84, 72, 'over'], [0.75, 70, 48], [1.1, 88, 64, 'over'], [1.6, 72, 40])
      .hand('Left', [0, 30, -6]);
  },

  kneel(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 3)), 1.4);
    face(m, 'sad');
    // The shins are squeezed to a hundredth of their length and the hips come down by 64, so that
    // the thighs seem to end at the floor. The skirt is shortened to match.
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
    // Chewing changes the mouth every 0.16 seconds, and the head is squeezed at the same times as
    // the flat mouth. At 1.6 the mouth opens as the hand comes back up, which leads into the bite
    // at the start of the next round.
    face(m, 'calm', [[0, 'wide'], [0.34, 'chew'], [0.5, 'flat'], [0.66, 'chew'], [0.82, 'flat'], [0.98, 'chew'], [1.14, 'flat'], [1.3, 'smile'], [1.6, 'wide']], [[0.34, 'happy'], [1.5, 'open']]);
    return gesture(m, 'Right', 'fist')
      .handsInFront('Right')
      .turn('head', [0, -3], [0.3, 3, 'over'], [0.66, 0], [0.82, 3], [0.98, 0], [1.14, 3], [1.4, -1])
      .size('head', [0, 1, 1], [0.34, 1, 1], [0.5, 1.015, 0.985], [0.66, 1, 1], [0.82, 1.015, 0.985], [0.98, 1, 1], [1.14, 1.015, 0.985], [1.3, 1, 1])
      .hand('Right', [0, 26, 122], [0.3, 24, 126, 'over'], [0.6, 62, 62], [1.2, 62, 58], [1.6, 30, 118])
      .hand('Left', [0, 20, 30]);
  },

  shiver(limbs) {
    const m = tremble(new BodyMotion(limbs, 0.96), 3);
    face(m, 'scared', [[0, 'teeth'], [0.48, 'whimper']]);
    sign(m, 1, 'sweat', [0.05, 76, 130, 0.2], [0.2, 82, 124, 0.8, 'out'], [0.8, 86, 92, 0.8, 'in']);
    return m.hands([0, 8, 56], [0.48, 10, 60]).size('body', [0, 0.98, 0.97]);
  },

  love(limbs) {
    // The eyes beat three times, at 0.15, 0.6 and 1.05. The hearts have a sign bone each and set
    // off at 0, 0.5 and 0.9, so one is still rising when the next appears.
    const m = breathe(new BodyMotion(limbs, 1.8), 1.4);
    face(m, 'love');
    sign(m, 1, 'heart', [0, -70, 140, 0.1], [0.4, -96, 168, 1, 'over'], [1, -104, 204, 0.5]);
    sign(m, 2, 'heart', [0.5, 70, 140, 0.1], [0.9, 100, 170, 1.2, 'over'], [1.5, 108, 212, 0.5]);
    sign(m, 3, 'heart', [0.9, 10, 178, 0.1], [1.25, 14, 200, 0.8, 'over'], [1.75, 4, 230, 0.3]);
    return m
      .handsInFront('Left', 'Right')
      .size('eyes', [0, 1, 1], [0.15, 1.22, 1.22, 'out'], [0.45, 1, 1], [0.6, 1.22, 1.22, 'out'], [0.9, 1, 1], [1.05, 1.22, 1.22, 'out'], [1.35, 1, 1])
      .turn('body', [0, -2.5], [0.9, 2.5])
      .turn('head', [0, 7], [0.9, -5])
      .hands([0, 12, 78], [0.9, 14, 84]);
  },

  nod(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.4));
    m.show('mouth', [0, 'smile'], [0.15, 'grin'], [1.2, 'smile']);
    // The face travels twice as far as the head, 14 against 7 and then 12 against 6. This shift of
    // the features over the head makes it read as tilting forward.
    return m
      .move('face', [0, 0, 0], [0.12, 0, 5], [0.3, 0, -14, 'out'], [0.48, 0, 2], [0.66, 0, -12, 'out'], [0.9, 0, 0])
      .move('head', [0, 0, 0], [0.12, 0, 2], [0.3, 0, -7, 'out'], [0.48, 0, 1], [0.66, 0, -6, 'out'], [0.9, 0, 0]);
  },

  refuse(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.2));
    m.show('brows', [0, 'sad']).show('mouth', [0, 'frown']).show('eyes', [0, 'closed']);
    // The face slides from side to side while the head tilts slightly against it, which reads as
    // turning the head although the figure is flat.
    return m
      .move('face', [0, 0, 0], [0.15, 16, 0, 'out'], [0.4, -16, 0], [0.65, 16, 0], [0.9, -14, 0])
      .turn('head', [0, 0], [0.15, -3], [0.4, 3], [0.65, -3], [0.9, 3])
      .hands([0, 58, 70], [0.2, 36, 74], [0.4, 64, 74], [0.65, 36, 74], [0.9, 64, 74]);
  },

  clap(limbs) {
    const m = breathe(new BodyMotion(limbs, 0.9));
    face(m, 'happy');
    // The hands meet at these times and are furthest apart 0.16 later. Three claps of 0.3 fill the
    // 0.9 seconds, so the list and the length belong together.
    const claps = [0, 0.3, 0.6];
    return m
      .hands(...claps.flatMap((t) => [[t, 8, 66, 'in'], [t + 0.16, 44, 74, 'out']] as const))
      .turn('head', [0, -3], [0.45, 3])
      .size('body', ...claps.flatMap((t) => [[t, 1.012, 0.985], [t + 0.15, 0.995, 1.012]] as const));
  },

  shy(limbs) {
    const m = breathe(new BodyMotion(limbs, 2.4));
    face(m, 'happy', [[0, 'smile']]);
    return m
      .handsInFront('Left', 'Right')
      .turn('body', [0, -3], [0.6, 3], [1.2, -3], [1.8, 3])
      .turn('head', [0, 8], [1.2, 5])
      .move('face', [0, -8, -8], [1.2, -5, -8])
      .hands([0, 48, 118], [1.2, 46, 122]);
  },

  proud(limbs) {
    const m = breathe(new BodyMotion(limbs, 2), 2);
    face(m, 'happy', [[0, 'smirk'], [1, 'grin']], [[0, 'closed']]);
    sign(m, 1, 'spark', [0.2, 70, 140, 0.1], [0.5, 90, 156, 1.1, 'over'], [1.1, 92, 158, 0.1, 'in']);
    return gesture(gesture(m, 'Left', 'fist'), 'Right', 'fist')
      .hands([0, limbs.waist + 8, 12])
      .turn('torso', [0, 3])
      .turn('head', [0, 5], [0.3, 9, 'over'], [1.2, 6])
      .move('face', [0, 0, 7]);
  },

  dizzy(limbs) {
    // Head and body lean to opposite sides, 8 against 4, so he sways like somebody trying to keep
    // his balance. The stars need all three signs, which leaves none for anything else.
    const m = new BodyMotion(limbs, 1.6);
    face(m, 'dizzy');
    return stars(m)
      .turn('body', [0, -4], [0.4, 0], [0.8, 4], [1.2, 0])
      .turn('head', [0, 8], [0.4, 0], [0.8, -8], [1.2, 0])
      .hands([0, 66, 34], [0.8, 74, 48]);
  },
} satisfies Record<string, Recipe>;

function seated(m: BodyMotion): BodyMotion {
  // Thighs that point at the viewer look short, hence 0.2. The 5 on the shins is the inverse of
  // it, so the two factors multiply to 1 and have to be changed together.
  return m
    .move('hips', [0, 0, -44])
    .size('thighLeft', [0, 1.06, 0.2])
    .size('thighRight', [0, 1.06, 0.2])
    .size('shinLeft', [0, 0.95, 5])
    .size('shinRight', [0, 0.95, 5])
    .size('skirt', [0, 1.06, 0.62]);
}

function tremble(m: BodyMotion, strength: number): BodyMotion {
  // One key each 0.08 seconds, from side to side. The length should be an even multiple of 0.08:
  // 1.92 gives 24 keys that begin on one side and end on the other, so the repeat does not stand
  // still for a step.
  const times = Array.from({ length: Math.round(m.seconds / 0.08) }, (_, i) => i * 0.08);
  return m.move('hips', ...times.map((t, i) => [t, i % 2 ? strength : -strength, 0, 'line'] as const));
}

/**
 * Follows from the table, so a new recipe becomes a valid name by itself. The beasts' table below
 * can replace such names but not add others.
 */
export type RecipeName = keyof typeof recipes;
/** Beasts do some things in another way. */
const beastly: Partial<Record<RecipeName, Recipe>> = {
  // Calls the common recipe and bends its result, so a change to idle or talk also shows in the
  // sitting beasts.
  sit: (limbs) => upright(recipes.idle(limbs)),
  'sit-talk': (limbs) => upright(recipes.talk(limbs)),
  kneel(limbs) {
    const m = blink(breathe(new BodyMotion(limbs, 3)), 1.4);
    // Beasts have no kneeling pose of their own and lie down instead. The helpers return the
    // motion, so they can be nested from the inside outwards.
    return flat(face(m, 'moved')).turn('head', [0, -4], [1.5, 4]);
  },
  sleep(limbs) {
    const m = breathe(new BodyMotion(limbs, 3.2), 2.4);
    return flat(dreams(face(m, 'asleep', [[1.5, 'flat'], [2.9, 'round']]))).turn('head', [0, -6], [1.4, -3]);
  },
  lie(limbs) {
    const m = breathe(new BodyMotion(limbs, 1.6));
    return flat(stars(face(m, 'dizzy'))).turn('head', [0, -8], [0.8, -4]);
  },
  /** All four legs slip away. */
  faint(limbs) {
    // Plays once, like the common faint. Hips, legs and the place of the head end in the pose that
    // flat sets, so lie can follow; the two sets of numbers have to agree.
    const m = new BodyMotion(limbs, 1.2, false);
    face(m, 'dizzy', [[0.8, 'gasp'], [1, 'whimper']]);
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
};

/** Lies on the belly, the legs stretched out. */
function flat(m: BodyMotion): BodyMotion {
  // A bird has no front legs to stretch out, so it gets the nesting pose instead.
  return m.limbs.kind === 'wings' ? nested(m) : m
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
  // The hips tip by 18 and take the trunk with them. The legs are turned back by the same 18
  // below, so 18 - 18 = 0 keeps them upright, and the neck is turned back by 16 to keep the head
  // nearly level.
  m.move('hips', [0, 10, -25]).turn('hips', [0, 18]).turn('neck', [0, -16]);
  for (const side of ['Left', 'Right']) {
    // The hind legs shrink to 0.56 because the hips came down by 25; the front legs stretch to
    // 1.16 to reach the floor from the raised chest.
    m.turn(`thigh${side}`, [0, -18]).size(`thigh${side}`, [0, 1.1, 0.56]).turn(`shoulder${side}`, [0, -18]).size(`shoulder${side}`, [0, 1, 1.16]);
  }
  return m;
}

/** A bird's legs vanish under it. */
function nested(m: BodyMotion): BodyMotion {
  // The hips sink by 30 while the thighs shrink to 0.3, so the body settles down over the legs.
  return m.move('hips', [0, 0, -30]).size('thighLeft', [0, 1, 0.3]).size('thighRight', [0, 1, 0.3]);
}

/** Tails never stand still. */
function wag(m: BodyMotion): BodyMotion {
  // A whole number of wags has to fit, or the tail would jump at the repeat. For 3.2 seconds it is
  // 5 wags of 0.64, for 2.4 it is 3 of 0.8. Below 0.35 seconds the rounding gives 0, and the 1
  // prevents a division by zero.
  const wags = Math.round(m.seconds / 0.7) || 1;
  const pace = m.seconds / wags;
  // Each wag has two keys, one side at its start and the other halfway; the next wag, or the
  // repeat, brings the tail back.
  return m.turn('tail', ...Array.from({ length: wags }, (_, i) => [[i * pace, -9], [(i + 0.5) * pace, 11]] as const).flat());
}

export function animate(name: RecipeName, limbs: Limbs): AnimationEntry {
  // People take the common recipe as it is: no override and no tail.
  if (limbs.kind === 'person') return recipes[name](limbs).entry;
  // Other limbs use their own recipe where there is one and the common one otherwise. The tail
  // comes last because the number of wags depends on the length that the recipe chose.
  return wag((beastly[name] ?? recipes[name])(limbs)).entry;
}

/** What everybody can do, under the names that levels call. */
export const usual = {
  待机: 'idle',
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
  坐: 'sit',
  坐着说话: 'sit-talk',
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
