import type { FrameTrack, Key } from '../../src/engine/animation/FrameClip';
import type { Figure } from '../art/figure/Doll';
import type { Picture } from '../art/picture';

export type { Figure, Picture };

/** What moves on one node, with the pictures themselves where a clip has their names. */
export type Track = Omit<FrameTrack, 'picture'> & { picture?: readonly Key<Picture>[] };

/** Movements of a node and of nodes below it. */
export interface Clip {
  readonly kind: 'clip';
  readonly name: string;
  readonly seconds?: number;
  readonly loop?: boolean;
  /** By the names from the player's node down, joined by "/"; "" is the node itself. */
  readonly nodes: Readonly<Record<string, Track>>;
}

export function clip(name: string, nodes: Clip['nodes'], options: Pick<Clip, 'seconds' | 'loop'> = {}): Clip {
  return { kind: 'clip', name, nodes, ...options };
}
