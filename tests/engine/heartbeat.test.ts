/*
 * Feeds `Heartbeat` made-up frame times and counts the steps it begins and the pictures it draws.
 * `beat` keeps the callback that the heartbeat hands to `nextFrame` and calls it by hand, while a
 * spy takes the place of `loop.step`, so no real time passes and no game runs.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { loop } from '#engine';
import { Heartbeat } from '../../src/engine/render/Heartbeat';

afterEach(() => {
  vi.restoreAllMocks();
});

/** Shows frames at these times (in milliseconds) and counts what the game makes of them. */
async function beat(times: readonly number[], work = () => Promise.resolve()): Promise<{ steps: number; drawn: number }> {
  let next: (milliseconds: number) => void = () => undefined;
  const platform = { nextFrame: (callback: typeof next) => void (next = callback) };
  let steps = 0;
  vi.spyOn(loop, 'step').mockImplementation(() => {
    steps += 1;
    loop.draw();
    return work();
  });
  const draw = vi.fn();
  new Heartbeat(platform, draw).start();
  for (const time of times) {
    next(time);
    // Lets the promise of a finished step settle before the next frame; otherwise the heartbeat
    // would find that step still running.
    await new Promise(setImmediate);
  }
  return { steps, drawn: draw.mock.calls.length };
}

/** The frames of one second. */
const framesAt = (rate: number) => Array.from({ length: rate + 1 }, (_, i) => 5000 + (i * 1000) / rate);

// At 20 frames a second each gap of 50 ms owes three steps but gets one drawing. At 144 Hz the
// frames without a step draw nothing. After a minute's gap only four steps are made up for.
it.each([
  ['a 60 Hz screen', framesAt(60), { steps: 60, drawn: 60 }],
  ['a 144 Hz screen', framesAt(144), { steps: 60, drawn: 60 }],
  ['20 frames a second', framesAt(20), { steps: 60, drawn: 20 }],
  ['a page that was hidden for a minute', [0, 60_000], { steps: 4, drawn: 1 }],
])('runs 60 steps a second at most, and draws once a frame: %s', async (_case, times, expected) => {
  expect(await beat(times)).toEqual(expected);
});

it('begins no step before the last one is over', async () => {
  // The first step never settles, so the other frames must pass without beginning another.
  expect((await beat(framesAt(60), () => new Promise(() => undefined))).steps).toBe(1);
});
