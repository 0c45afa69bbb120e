/*
 * Renders groups of sample pictures to PNG contact sheets, one file per group. Pictures flow left
 * to right and wrap into rows, each with its name beneath. Once the last row is known, the sheet
 * gets its height, becomes one SVG and is rasterised at the requested width.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { draw, place } from './picture';
import { box } from './shapes';
import { samples } from './samples';

const GAP = 24;

/**
 * Draws a contact sheet of each group of pictures into a folder, or only of those groups. From the project's folder:
 * node -e "import('vite').then(async ({ runnerImport }) => console.log(await
 *   (await runnerImport('./content/art/preview.ts')).module.preview('build/art', ['buttons'])))"
 */
export async function preview(folder: string, only: readonly string[] = [], width = 1500): Promise<string[]> {
  mkdirSync(folder, { recursive: true });
  const groups = Object.entries(samples).filter(([name]) => only.length === 0 || only.includes(name));
  return Promise.all(
    groups.map(async ([group, { scale = 1, ground = '#e9d9c4', pictures }]) => {
      const shapes: string[] = [];
      let [x, y, row] = [GAP, GAP, 0];
      for (const [name, picture] of Object.entries(pictures())) {
        const w = picture.width * scale;
        const h = picture.height * scale;
        // Reserves 9 units per letter, so a long name under a narrow picture doesn't run into the
        // next one.
        const taken = Math.max(w, name.length * 9);
        if (x + taken + GAP > width) [x, y, row] = [GAP, y + row + GAP, 0];
        shapes.push(place(picture, x, y, { width: w, height: h }));
        shapes.push(
          `<text x="${x}" y="${y + h + 18}" font-size="16" font-family="sans-serif" fill="#55404f">${name}</text>`,
        );
        x += taken + GAP;
        row = Math.max(row, h + 22);
      }
      // Only the finished layout gives the height, so the ground is made here, yet passed first to
      // lie behind.
      const height = Math.ceil(y + row + GAP);
      const { svg } = draw(width, height, box(0, 0, width, height, 0, ground), shapes);
      const file = `${folder}/${group}.png`;
      writeFileSync(file, (await renderAsync(svg, { fitTo: { mode: 'width', value: width } })).asPng());
      return file;
    }),
  );
}
