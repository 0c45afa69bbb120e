import { door } from '../../art/furniture';
import type { Picture } from '../assets';
import { prop, type Thing } from './things';

/** How far a house moves down until its next floor is in the picture. */
export const STOREY = 1290;

/** The floors of a house that lie above each other in one thing, from 1 on. */
export const storeysOf =
  (house: string, floors: readonly Picture[]) =>
  (nth: number): Thing =>
    prop(floors[nth - 1]!, { inside: house, y: (nth - 1) * STOREY });

const DOOR = { width: 210, height: 440 };

/** An open door on a floor, and the closed one that lies over it. */
export const doorway = (inside: string): Thing => prop(door({ ...DOOR, open: true }), { inside, x: 240, y: 62 });
export const closed = (inside: string, colour: string): Thing => prop(door({ ...DOOR, colour }), { inside, x: 240, y: 62 });
