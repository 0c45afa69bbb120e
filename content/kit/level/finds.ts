import { InputBlocker, Mask } from '#engine';
import { magItem_2 } from '../../../src/script/game/widgets/magItem_2';
import { MaskItem, MaskMode } from '../../../src/script/game/widgets/MaskItem';
import type { Picture } from '../assets';
import { component, node, ref, type Part } from '../node';
import { sprite } from '../widgets';
import { finish, flatten, type Act, type Acts } from './acts';

/** Something to find: what its slot says, and what happens then. The game goes on meanwhile. */
export interface Find<N extends string = string, L extends string = string, S extends string = string> {
  readonly label: string;
  readonly options: FindOptions;
  readonly acts: readonly Act<N, L, S>[];
}

interface FindOptions {
  /** What it is worth. */
  money?: number;
  /** Only an act finds it, no tap. */
  untouched?: boolean;
  /** It can be found, but nobody wants it. */
  decoy?: boolean;
  /** It is found under a `cover` that the player has to rub away. */
  covered?: boolean;
  /** The answer, in the modes that sell one for each thing. */
  hint?: string;
  /** For its slot, where the thing itself does not look right there. */
  picture?: Picture;
}

export function found<N extends string = never, L extends string = never, S extends string = never>(
  label: string,
  options: FindOptions = {},
  ...acts: readonly Acts<N, L, S>[]
): Find<N, L, S> {
  return { label, options, acts: flatten<N, L, S>(acts) };
}

/** The thing counts as found. */
export const find = <const N extends string>(name: N): Act<N, never, never> => finish(`#${name}`);

/** How long the last find may take until the end begins. */
export const longestOf = (finds: readonly Find[]) =>
  Math.max(1, ...finds.map(({ acts }) => acts.reduce((sum, { waits = 0 }) => sum + waits, 0)));

/** Something that is rubbed away: its picture, how much a finger clears, and which share is enough. */
export function cover(picture: Picture, radius = 42, share = 0.6): readonly Part[] {
  const mask = { sType: MaskMode.rubOut, rubMask: ref('cover', Mask), rubNode: ref('cover'), maskLen: radius, winNum: share };
  const { width, height } = picture;
  return [
    component(MaskItem, mask),
    node('cover', { width, height }, component(Mask, { shape: 'drawing', inverted: true }), node('coat', {}, sprite(picture))),
  ];
}

/** Makes a thing a layer of which only what lies under a lens can be seen. */
export const hiddenLayer = (name: string, radius: number): readonly Part[] => [
  component(Mask, { shape: 'drawing' }),
  component(MaskItem, { rubMask: ref(name, Mask), maskLen: radius, isClear: true }),
];

/** Makes a thing the lens for such a layer. */
export const lensFor = (layer: string): readonly Part[] => [
  component(magItem_2, { maskItem: ref(layer, MaskItem), maskClickNode: ref(layer) }),
  component(InputBlocker),
];
