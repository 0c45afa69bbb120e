/*
 * Paints bare torsos around the joint of the figure, with shades mixed from the given skin so that
 * they suit a person of any colour. Two of them start from the trunk of a build and put muscles or
 * bones on it, while the pot belly is a loose oval without a trunk.
 */
import { darker, lighter } from '../palette';
import type { Picture } from '../picture';
import { box, disc, inside, line, oval, path } from '../shapes';
import { builds, trunk } from '../figure/body';
import { aroundJoint } from '../figure/worn';

// What is under the shirt: pictures for slots on "torso".

const SKIN = '#ffd5b8';

export const sixPack = (skin = SKIN): Picture => {
  const body = trunk(builds.strong, skin);
  const dark = darker(skin, 0.16);
  // The six tiles are two columns, from -22 to -2 and from 2 to 22, in three rows 20 apart. Being
  // 16 high, they leave 4 between rows.
  return aroundJoint(
    inside(
      body,
      body,
      [-1, 1].map((side) => oval(side * 24, -74, 22, 15, lighter(skin, 0.25))),
      [-46, -26, -6].map((y) => [-1, 1].map((side) => box(side * 12 - 10, y - 8, 20, 16, 6, lighter(skin, 0.3)))),
      line('M0 -92V8M-40 -58Q-20 -52 0 -58Q20 -52 40 -58', dark, 4),
    ),
  );
};

/** It has pushed the shirt up. */
export const potBelly = (skin = SKIN): Picture =>
  aroundJoint(
    oval(0, -22, 64, 46, skin),
    oval(-20, -38, 18, 11, lighter(skin, 0.4)),
    disc(0, -12, 5, darker(skin, 0.3)),
    line('M-46 8Q0 30 46 8', darker(skin, 0.14), 4),
  );

/** Nothing but ribs. */
export const ribs = (skin = SKIN): Picture => {
  const body = trunk(builds.slim, skin);
  return aroundJoint(
    inside(body, body, path('M-40 -112H40V-92Q0 -84 -40 -92z', darker(skin, 0.08)), line('M0 -84V-34M-28 -76q14 8 28 0q14 8 28 0M-28 -60q14 8 28 0q14 8 28 0M-26 -44q13 8 26 0q13 8 26 0', darker(skin, 0.18), 4.5)),
    disc(0, -12, 3.5, darker(skin, 0.3)),
  );
};
