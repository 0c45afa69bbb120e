import { dice } from './dice';
import { indoors } from './indoors';
import { outdoors } from './outdoors';
import { colours } from './palette';
import { draw, type Picture } from './picture';
import type { Plan, RoomLook, Time } from './scene';
import { box, down } from './shapes';

export type { RoomLook };

const plans = { ...indoors, ...outdoors } satisfies Record<string, Plan>;

export type RoomKind = keyof typeof plans;
export const roomKinds = Object.keys(plans) as RoomKind[];

/** How deep the floor is. Figures stand on it, best with their feet 130 to 330 above the picture's lower edge. */
export const FLOOR = 470;

const veils: Record<Time, string | null> = {
  day: null,
  evening: down('#ff8a5c22', '#b04a9a2e'),
  night: down('#1b1a5c66', '#241a5c80'),
};

/** The background of a level's picture. */
export function room(kind: RoomKind, { width = 750, height = 1250, seed = 1, ...look }: RoomLook = {}): Picture {
  const plan: Plan = plans[kind];
  const scene = {
    wall: plan.wall,
    floor: plan.floor,
    accent: plan.accent ?? colours.red,
    time: plan.time ?? ('day' as const),
    furnished: true,
    ...look,
    width,
    height,
    seed,
    middle: width / 2,
    seam: height - FLOOR,
    chance: dice(seed),
  };
  const veil = plan.time === scene.time ? null : veils[scene.time];
  const lights = scene.time === 'night' && plan.lights?.(scene);
  return draw(width, height, plan.draw(scene), veil && box(0, 0, width, height, 0, veil), lights);
}
