import { clip, type Clip, type Picture } from '../assets';
import { node, type Part } from '../node';
import { sprite } from '../widgets';
import { thing, type Place, type Thing } from './things';

/** A long stretch of scenery, over and over: `runsPast` moves it. */
export const scenery = (picture: Picture, place: Place, ...parts: Part[]): Thing =>
  thing(
    place,
    ...parts,
    node('景', {}, [0, 1, 2].map((i) => node(`段${i}`, { x: i * picture.width }, sprite(picture)))),
  );

/** It runs past to the left, a stretch in so many seconds; `from` is the scenery's name where the clip plays above it. */
export const runsPast = (name: string, { width }: Picture, seconds: number, from?: string): Clip =>
  clip(name, { [from ? `${from}/景` : '景']: { position: [[0, [0, 0]], [seconds, [-width, 0]]] } }, { loop: true });
