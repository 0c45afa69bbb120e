import { Asset } from '../assets/Asset';
import type { SpriteFrame } from '../assets/SpriteFrame';
import { easing, type EaseName } from '../time/easing';
import { Curve, hold, Steps } from './curves';

/** A time in seconds, the value there, and how the value comes there from the key before (linear unless told). */
export type Key<T> = readonly [time: number, value: T, ease?: EaseName | 'hold'];

/** What moves on one node. */
export interface FrameTrack {
  position?: readonly Key<readonly [x: number, y: number]>[];
  scale?: readonly Key<number | readonly [x: number, y: number]>[];
  angle?: readonly Key<number>[];
  opacity?: readonly Key<number>[];
  active?: readonly Key<boolean>[];
  /** Pictures for the node's sprite, by the names that the clip's entry leads to assets. */
  picture?: readonly Key<string>[];
}

export interface FrameClipData {
  /** Until the last key unless told. */
  seconds?: number;
  loop?: boolean;
  /** By the names from the clip's node down, joined by "/"; "" is the node itself. */
  nodes: Record<string, FrameTrack>;
}

type NodeNumber = 'x' | 'y' | 'scaleX' | 'scaleY' | 'angle' | 'opacity';

/** The same as curves and steps, ready to play. */
export interface NodeMoves {
  path: string;
  numbers: [NodeNumber, Curve][];
  active: Steps<boolean> | null;
  pictures: Steps<SpriteFrame | null> | null;
}

/** Movements of a node and of nodes below it. */
export class FrameClip extends Asset {
  readonly seconds: number;
  readonly loop: boolean;
  readonly nodes: readonly NodeMoves[];

  constructor(name: string, data: unknown, frames: ReadonlyMap<string, SpriteFrame> = new Map()) {
    super(name);
    const { seconds, loop = false, nodes } = data as FrameClipData;
    const tracks = Object.values(nodes).flatMap((track) => Object.values(track) as (readonly Key<unknown>[])[]);
    this.seconds = seconds ?? Math.max(0, ...tracks.flatMap((keys) => keys.map(([time]) => time)));
    this.loop = loop;
    this.nodes = Object.entries(nodes).map(([path, track]) => movesOf(path, track, frames));
  }
}

function movesOf(path: string, track: FrameTrack, frames: ReadonlyMap<string, SpriteFrame>): NodeMoves {
  const { position, scale, angle, opacity, active, picture } = track;
  const numbers: [NodeNumber, Curve][] = [];
  if (position?.length) {
    numbers.push(['x', curveOf(position, ([x]) => x)], ['y', curveOf(position, ([, y]) => y)]);
  }
  if (scale?.length) {
    numbers.push(['scaleX', curveOf(scale, (value) => (typeof value === 'number' ? value : value[0]))]);
    numbers.push(['scaleY', curveOf(scale, (value) => (typeof value === 'number' ? value : value[1]))]);
  }
  if (angle?.length) numbers.push(['angle', curveOf(angle, (value) => value)]);
  if (opacity?.length) numbers.push(['opacity', curveOf(opacity, (value) => value)]);
  return {
    path,
    numbers,
    active: active?.length ? stepsOf(active, (value) => value) : null,
    pictures: picture?.length ? stepsOf(picture, (name) => frames.get(name) ?? null) : null,
  };
}

const timesOf = (keys: readonly Key<unknown>[]) => keys.map(([time]) => time);

function curveOf<T>(keys: readonly Key<T>[], read: (value: T) => number): Curve {
  // A curve keeps each easing with the key that it leads away from.
  const eases = [...keys.slice(1), keys.at(-1)!].map(([, , ease]) => (ease === 'hold' ? hold : easing(ease)));
  return new Curve(timesOf(keys), keys.map(([, value]) => read(value)), eases);
}

function stepsOf<T, U>(keys: readonly Key<T>[], read: (value: T) => U): Steps<U> {
  return new Steps(timesOf(keys), keys.map(([, value]) => read(value)));
}
