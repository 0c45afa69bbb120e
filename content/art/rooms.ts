import { dice } from './dice';
import { indoors } from './indoors';
import { outdoors } from './outdoors';
import { colours } from './palette';
import { draw, type Picture } from './picture';
import type { Plan, RoomLook, Scene } from './scene';

export type { RoomLook };

const plans = { ...indoors, ...outdoors } satisfies Record<string, Plan>;

export type RoomKind = keyof typeof plans;

/** How deep the floor is. Figures stand on it, best with their feet 130 to 330 above the picture's lower edge. */
const FLOOR = 470;

/** The background of a level's picture. */
export function room(kind: RoomKind, { width = 750, height = 1250, seed = 1, ...look }: RoomLook = {}): Picture {
  const plan: Plan | undefined = plans[kind];
  if (!plan) throw new Error(`There is no room "${kind}", only ${Object.keys(plans).join(', ')}`);
  const { time = plan.time ?? 'day' } = look;
  const scene: Scene = {
    wall: plan.wall,
    floor: plan.floor,
    accent: plan.accent ?? colours.red,
    furnished: true,
    sun: true,
    ...look,
    time,
    light: time === plan.time ? 'day' : time,
    width,
    height,
    seed,
    middle: width / 2,
    seam: height - FLOOR,
    chance: dice(seed),
  };
  return draw(width, height, plan.draw(scene), time === 'night' && plan.lights?.(scene));
}
