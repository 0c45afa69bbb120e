/*
 * Draws each sample picture, one test per group, and gathers a line for each bad one, so that a
 * single failure names them all.
 */
import { renderAsync } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { samples } from '../content/art/samples';

test.each(Object.keys(samples))('the pictures of "%s" can be drawn', async (group) => {
  const pictures = Object.entries(samples[group]!.pictures());
  const faults = await Promise.all(
    pictures.map(async ([name, { svg, width, height }]) => {
      // A number that went wrong leaves a hole in the picture, which nothing else would tell.
      const slips = /NaN|undefined|Infinity|\[object/.exec(svg);
      if (slips) return `${name}: ${slips[0]} near ${svg.slice(slips.index - 60, slips.index + 20)}`;
      const image = await renderAsync(svg, { fitTo: { mode: 'width', value: Math.ceil(width / 4) } });
      // Rounding to whole pixels shifts the ratio, hence the leeway of a tenth: 100 × 50 is drawn
      // 25 wide and 12 or 13 high, 4 % off.
      const ratio = image.height / image.width;
      if (!image.pixels.some((value) => value > 0)) return `${name}: nothing is drawn`;
      return Math.abs(ratio / (height / width) - 1) < 0.1 ? null : `${name}: its size is not its drawing's`;
    }),
  );
  expect(faults.filter(Boolean)).toEqual([]);
});
