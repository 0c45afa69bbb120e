import { dice, type Dice } from './dice';
import * as home from './furniture';
import { colours, darker, lighter, mix, shade } from './palette';
import { draw, place, stand, type Picture } from './picture';
import { box, disc, down, faint, glow, inside, line, oval, path, type Shape } from './shapes';

export interface RoomLook {
  width?: number;
  height?: number;
  wall?: string;
  floor?: string;
  /** Curtains, carpets, signs. */
  accent?: string;
  time?: Time;
  /** False leaves wall, floor and what is built in. */
  furnished?: boolean;
  /** Another number, another arrangement. */
  seed?: number;
}

type Time = 'day' | 'evening' | 'night';

/** How deep the floor is: figures stand on it, best with their feet 120 to 300 above the lower edge. */
export const FLOOR = 470;

/** What a room is drawn with. */
interface Scene extends Required<RoomLook> {
  /** Where the wall meets the floor, from the top. */
  seam: number;
  middle: number;
  chance: Dice;
}

/** What differs between rooms. */
interface Plan {
  wall: string;
  floor: string;
  accent: string;
  draw(scene: Scene): Shape;
}
