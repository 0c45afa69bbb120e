/*
 * Measures the engine without drawing: first steps of the crowd per second, then the time of a
 * look-up by name.
 */
import { loop, scene, Sheet, SpriteFrame } from '#engine';
import { makeCrowd, PICTURES } from './crowd';

const STEPS = 2000;
const LOOK_UPS = 100_000;

/** What the scene costs without a page. */
export async function measure(): Promise<{ lookupMicros: number; stepsPerSecond: number }> {
  makeCrowd([new SpriteFrame('person', new Sheet(null, 64, 64), { region: [0, 0, 64, 64], size: [64, 64] })]);
  const run = async (steps: number) => {
    for (let i = 0; i < steps; i++) await loop.step();
  };
  // 500 untimed steps first, so that warming up does not count.
  await run(STEPS / 4);
  let start = performance.now();
  await run(STEPS);
  const stepsPerSecond = (1000 * STEPS) / (performance.now() - start);

  start = performance.now();
  for (let i = 0; i < LOOK_UPS; i++) {
    // 7 and 1000 share no factor, so each person is asked for 100 times, in jumps of seven.
    const name = `person ${(i * 7) % PICTURES}`;
    if (scene.find(name)?.name !== name) throw new Error(`There is no "${name}"`);
  }
  return { lookupMicros: (1000 * (performance.now() - start)) / LOOK_UPS, stepsPerSecond };
}
