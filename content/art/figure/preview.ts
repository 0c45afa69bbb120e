/*
 * Draws figures into one PNG to look at. The exported functions differ in which poses they turn
 * into named cells: the cast, variants of some people, or moments of animations. They all end in
 * sheet, which lays the cells out in a grid, renders it and writes the file.
 */
import { writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { beasts, type BeastName } from './beasts';
import { figure } from './figure';
import { looks, type LookName } from './looks';
import { Poser } from './Poser';

// To look at figures while drawing them:
// node -e "import('vite').then((v) => v.runnerImport('content/art/figure/preview.ts')).then(({ module }) => module.cast('build/cast.png'))"

type Name = LookName | BeastName;

interface Cell {
  name: string;
  drawing: string;
}

/** The whole cast, or some of it. */
export function cast(file: string, names = Object.keys({ ...looks, ...beasts }) as Name[], columns = 12): void {
  const cells = names.map((look) => ({ name: look, drawing: new Poser(figure({ look })).at() }));
  sheet(file, cells, columns, 230, 470);
}

/** People of one kind in each line, all different. */
export function village(
  file: string,
  names: LookName[] = ['boy', 'girl', 'man', 'woman', 'granny', 'grandpa'],
  columns = 9,
): void {
  const cells = names.flatMap((look) =>
    Array.from({ length: columns }, (_, nth) => ({
      name: `${look} ${nth}`,
      drawing: new Poser(figure({ look, nth })).at(),
    })),
  );
  sheet(file, cells, columns, 230, 450);
}

/** A strip of moments for each animation, or for some. */
export function film(file: string, look: Name, names?: readonly string[], columns = 10): void {
  const actor = figure({ look });
  const poser = new Poser(actor);
  const cells = (names ?? Object.keys(actor.skeleton.animations!)).flatMap((animation) =>
    Array.from({ length: columns }, (_, i) => {
      // The moments stop one step before the end: ten columns of a 2-second animation show 0 to
      // 1.8.
      const time = (i / columns) * poser.secondsOf(animation);
      return { name: `${animation} ${time.toFixed(2)}`, drawing: poser.at(animation, time) };
    }),
  );
  sheet(file, cells, columns, 290, 500);
}

function sheet(file: string, cells: readonly Cell[], columns: number, width: number, height: number): void {
  const drawn = cells.map(({ name, drawing }, i) => {
    // A drawing's origin goes to the middle of its cell, 26 above the lower edge. Counted from 0,
    // cell 13 on 12 columns of 230 by 470 is second in the second row, at 345 and 914.
    const x = ((i % columns) + 0.5) * width;
    const y = (Math.floor(i / columns) + 1) * height - 26;
    const label = `<text y="20" text-anchor="middle" font-size="17" font-family="sans-serif" fill="#55404f">${name}</text>`;
    return `<g transform="translate(${x} ${y})"><ellipse rx="70" ry="9" fill="#0000001c"/>${drawing}${label}</g>`;
  });
  const box = `0 0 ${columns * width} ${Math.ceil(cells.length / columns) * height}`;
  const ground = '<rect width="100%" height="100%" fill="#bfdccb"/>';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${ground}${drawn.join('')}</svg>`;
  // Sheets wider than 2000 are scaled down to that: twelve columns of 230 make 2760 and shrink,
  // while a narrower sheet keeps its size.
  writeFileSync(
    file,
    new Resvg(svg, { fitTo: { mode: 'width', value: Math.min(2000, columns * width) } }).render().asPng(),
  );
}
