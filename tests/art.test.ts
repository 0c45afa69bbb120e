/*
 * Checks the skeletons that figure, rig and only put together, without drawing them. Two helpers
 * go through the data and return readable lines, one for pictures that are named but not there,
 * one for bones that would jump when a loop starts over. An empty list means that all is well, so
 * a failure prints what is wrong.
 */
import { describe, expect, it } from 'vitest';
import { SkeletonData, type SpriteFrame } from '#engine';
import type { SkeletonFile, SkinEntry } from '../src/engine/animation/SkeletonFile';
import { beasts, figure, looks, only, rig, type Actions, type BeastName, type LookName } from '../content/art/figure';

const everybody = Object.keys({ ...looks, ...beasts }) as (LookName | BeastName)[];
/**
 * These do not loop, so they may end in another pose than they began in.
 */
const PLAYED_ONCE = ['晕倒'];

const attachmentsOf = ({ skins }: SkeletonFile) => (skins as SkinEntry[])[0]!.attachments!;

/** What the figure or an animation shows without having it. */
function missing({ skeleton, parts }: Actions): string[] {
  const attachments = attachmentsOf(skeleton);
  // A slot with no name shows nothing and so lacks nothing. A name counts as absent when the skin
  // has no such attachment or its path leads to no part.
  const absent = (slot: string, name: string | null | undefined) =>
    name && !parts[attachments[slot]?.[name]?.path ?? ''];
  const atRest = (skeleton.slots ?? [])
    .filter(({ name, attachment }) => absent(name, attachment))
    .map(({ name }) => `at rest: ${name}`);
  const played = Object.entries(skeleton.animations ?? {}).flatMap(([animation, { slots = {} }]) =>
    Object.entries(slots).flatMap(([slot, { attachment = [] }]) =>
      attachment.filter(({ name }) => absent(slot, name)).map(({ name }) => `${animation}: ${slot}/${name}`),
    ),
  );
  return [...atRest, ...played];
}

/** Bones that jump when the animation begins again. Signs round the head are gone by then. */
function jumps({ animations = {} }: SkeletonFile): string[] {
  const tracks = Object.entries(animations)
    .filter(([name]) => !PLAYED_ONCE.includes(name))
    .flatMap(([name, { bones = {} }]) =>
      Object.entries(bones).map(([bone, { rotate, translate, scale }]) => ({ name, bone, rotate, translate, scale })),
    )
    .filter(({ bone }) => !/^sign\d$/.test(bone));
  // First and last value as text, since arrays would be compared by identity. Angles 0, 10, 5 give
  // "0" and "5", a jump; a single key is both ends, and no keys give undefined twice. A value left
  // out differs from a written 0.
  const ends = <K>(keys: readonly K[] = [], value: (key: K) => unknown) =>
    [keys[0], keys.at(-1)].map((key) => key && String(value(key)));
  return tracks.flatMap(({ name, bone, rotate, translate, scale }) =>
    [ends(rotate, (key) => key.angle), ends(translate, (key) => [key.x, key.y]), ends(scale, (key) => [key.x, key.y])]
      .filter(([first, last]) => first !== last)
      .map(([first, last]) => `${name}: ${bone} from ${last} to ${first}`),
  );
}

describe('figures', () => {
  it('have all that their animations move and show, and loop without a jump', () => {
    for (const look of everybody) {
      const actor = figure({ look });
      const frames = new Map(Object.entries(actor.parts).map(([path, part]) => [path, part as unknown as SpriteFrame]));
      // Throws when an animation names a bone or a slot that is not there.
      expect(() => new SkeletonData(look, actor.skeleton, frames)).not.toThrow();
      // The look stands on both sides so that a failure tells whose figure it is.
      expect({ look, missing: missing(actor), jumps: jumps(actor.skeleton) }).toEqual({ look, missing: [], jumps: [] });
    }
  });

  it('keep the pictures that scripts switch when a level leaves animations out', () => {
    const chef = figure({
      look: 'chef',
      bones: { 背: { on: 'torso', y: 40 } },
      slots: { 纸条: { on: '背', pictures: { 笑: 'grinning-face', 哭: 'crying-face' }, shown: false, width: 40 } },
    });
    const quiet = only(chef, ['待机']);
    expect(Object.keys(quiet.skeleton.animations!)).toEqual(['待机']);
    expect(Object.keys(quiet.parts).length).toBeLessThan(Object.keys(chef.parts).length);
    // No animation is needed to show this picture: a script may switch to it, so it has to survive
    // the cut.
    expect(quiet.parts).toHaveProperty(['纸条/哭']);
    expect(missing(quiet)).toEqual([]);
  });

  it('show some parts in some animations only', () => {
    const { skeleton } = figure({
      animations: { 中毒: 'dizzy' },
      slots: { 眼罩: { on: 'head', picture: 'goggles', except: ['中毒'] }, 肿包: { on: 'head', picture: 'collision', during: ['中毒'] } },
    });
    // A slot counts as hidden when its colour has a single key with alpha 00, which holds for the
    // whole animation. Two or more keys would be a fade.
    const hidden = (animation: string) =>
      Object.entries(skeleton.animations![animation]!.slots ?? {}).flatMap(([slot, { color }]) =>
        color?.length === 1 && color[0]!.color.endsWith('00') ? [slot] : [],
      );
    expect([hidden('待机'), hidden('中毒')]).toEqual([['肿包'], ['眼罩']]);
  });

  it('may be things, whose pieces turn around their joints', () => {
    const { skeleton } = rig({
      pieces: { 门: { picture: 'door', width: 100, x: -50, y: 80, joint: [0, 0.5] } },
      animations: { 抖: 'shake' },
    });
    // The joint is at the left edge, halfway up. The picture's centre therefore lies half its
    // width, 50, to the right of the bone and level with it.
    expect(attachmentsOf(skeleton).门).toMatchObject({ 门: { x: 50, y: 0, width: 100 } });
  });
});
