/*
 * Joins two finished figures into one skeleton, so that a pair can be played like a single actor.
 * sideOf first renames everything of each person with a mark for the side, which lets bones,
 * slots, pictures and parts be merged without one overwriting the other. Then each pair of
 * animations is brought to the same length by lasting and laid together under the new name.
 */
import type { AnimationEntry, SkeletonFile, SkinAttachments } from '../../../src/engine/animation/SkeletonFile';
import type { Actor } from './figure';

type Key = { time?: number };
type Timelines = Record<string, Record<string, unknown>>;

/** Two who stand side by side, as one figure: each of its animations is one of the left and one of the right person. */
export function couple(left: Actor, right: Actor, apart: number, animations: Readonly<Record<string, readonly [string, string]>>): Actor {
  const pairs = Object.values(animations);
  const sides = [
    sideOf(left, '左', -apart / 2, pairs.map(([one]) => one)),
    sideOf(right, '右', apart / 2, pairs.map(([, other]) => other)),
  ] as const;
  const [a, b] = sides.map(({ skeleton }) => skeleton) as [SkeletonFile, SkeletonFile];
  const together = Object.entries(animations).map(([name, [one, other]]) => {
    const pair = [a.animations![`左${one}`]!, b.animations![`右${other}`]!] as const;
    // The longer of the two sets the length; the other is repeated or stretched to fit.
    const seconds = Math.max(...pair.map(lengthOf));
    const [x, y] = pair.map((entry) => lasting(entry, seconds)) as [AnimationEntry, AnimationEntry];
    return [name, { bones: { ...x.bones, ...y.bones }, slots: { ...x.slots, ...y.slots } }] as const;
  });
  const attachments = Object.assign({}, ...[a, b].map(({ skins }) => (skins as { attachments: SkinAttachments }[])[0]!.attachments)) as SkinAttachments;
  // Whatever is not listed below comes from the left person. The width reaches from one outer edge
  // to the other: 120 apart with widths 100 and 140 makes 240.
  return {
    ...left,
    width: apart + (left.width + right.width) / 2,
    height: Math.max(left.height, right.height),
    skeleton: {
      ...a,
      bones: [{ name: 'root' }, ...a.bones, ...b.bones],
      slots: [...a.slots!, ...b.slots!],
      skins: [{ name: 'default', attachments }],
      animations: Object.fromEntries(together),
    },
    parts: { ...sides[0].parts, ...sides[1].parts },
    choices: sides.flatMap(({ choices }) => choices),
  };
}

/** One of the two, beside the middle, with names that the other one does not have. */
function sideOf({ skeleton, parts, choices }: Actor, side: string, x: number, played: readonly string[]): Pick<Actor, 'skeleton' | 'parts' | 'choices'> {
  const own = <T>(all: Readonly<Record<string, T>> = {}) => Object.fromEntries(Object.entries(all).map(([name, each]) => [side + name, each]));
  const [skin] = skeleton.skins as { attachments: SkinAttachments }[];
  // A picture without a path is found by its name, so the path has to be written out here: the
  // parts carry the mark as well, and the bare name would no longer lead to them.
  const attachments = Object.fromEntries(
    Object.entries(skin!.attachments).map(([slot, pictures]) => [
      side + slot,
      Object.fromEntries(Object.entries(pictures).map(([name, each]) => [name, { ...each, path: side + (each.path ?? name) }])),
    ]),
  );
  // The person's topmost bone is hung on the shared root and moved to its side; the other bones
  // follow it and keep their places.
  return {
    skeleton: {
      bones: skeleton.bones.map(({ parent, ...bone }) => ({
        ...bone,
        name: side + bone.name,
        parent: parent === undefined ? 'root' : side + parent,
        ...(parent === undefined && { x }),
      })),
      slots: skeleton.slots!.map((slot) => ({ ...slot, name: side + slot.name, bone: side + slot.bone })),
      skins: [{ name: 'default', attachments }],
      animations: Object.fromEntries(
        played.map((name) => {
          const { bones, slots } = skeleton.animations![name]!;
          return [side + name, { bones: own(bones), slots: own(slots) }];
        }),
      ),
    },
    parts: own(parts),
    choices: choices.map((slot) => side + slot),
  };
}

const timelinesOf = ({ bones, slots }: AnimationEntry) =>
  [bones, slots].flatMap((all) => Object.values((all ?? {}) as Timelines).flatMap((each) => Object.values(each) as Key[][]));
/**
 * A key without a time stands at 0, and an entry without keys has length 0.
 */
const lengthOf = (entry: AnimationEntry) => Math.max(0, ...timelinesOf(entry).flatMap((keys) => keys.map(({ time = 0 }) => time)));

/** Whoever is ready first begins anew, so that both end together. */
function lasting(entry: AnimationEntry, seconds: number): AnimationEntry {
  // An entry that has no length takes the whole time, which also avoids dividing by zero.
  const own = lengthOf(entry) || seconds;
  // With 3 seconds to fill, an animation of 1.3 fits 2.3 times and is played twice, at a pace of 3
  // / 2.6, about 1.15 times as long. One of more than two thirds of the time is played once and
  // stretched.
  const times = Math.max(1, Math.round(seconds / own));
  const pace = seconds / (own * times);
  const repeated = (keys: Key[]) => {
    const all: Key[] = [];
    for (let i = 0; i < times; i++) {
      for (const key of keys) {
        const time = ((key.time ?? 0) + i * own) * pace;
        // Times must rise within a track. Where a round ends exactly where the next begins, the
        // first key of the new round is dropped.
        if (all.length === 0 || time > all.at(-1)!.time!) all.push({ ...key, time });
      }
    }
    return all;
  };
  const each = (all: Timelines = {}) =>
    Object.fromEntries(
      Object.entries(all).map(([name, lines]) => [name, Object.fromEntries(Object.entries(lines).map(([line, keys]) => [line, repeated(keys as Key[])]))]),
    );
  return { ...entry, bones: each(entry.bones as Timelines), slots: each(entry.slots as Timelines) } as AnimationEntry;
}
