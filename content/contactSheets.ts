/*
 * Draws figures and sample pictures onto labelled sheets and saves each as a PNG. A sheet is a
 * function that builds its SVG only when asked for. Figures become cells, which `lineUp` sets in a
 * fixed grid, while `gallery` lets samples of differing sizes flow into lines. `contactSheets`
 * looks the functions up by name, then renders and writes one sheet at a time.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { beasts, figure, looks, type BeastName, type LookName } from './art/figure';
import { Poser } from './art/figure/Poser';
import { draw, place } from './art/picture';
import { samples } from './art/samples';
import { box } from './art/shapes';

const INK = '#55404f';

interface Cell {
  name: string;
  drawing: string;
}

type Name = LookName | BeastName;

const cast = (names: readonly string[]): Cell[] =>
  (names as Name[]).map((look) => ({ name: look, drawing: new Poser(figure({ look })).at() }));

/** Others of the same kind, by their `nth`. */
const village = (columns: number): Cell[] =>
  (['boy', 'girl', 'man', 'woman', 'granny', 'grandpa'] as const).flatMap((look) =>
    Array.from({ length: columns }, (_, nth) => ({ name: `${look} ${nth}`, drawing: new Poser(figure({ look, nth })).at() })),
  );

/** Some moments of each animation. */
function film(look: Name, moments: number): Cell[] {
  const actor = figure({ look });
  const poser = new Poser(actor);
  // With three moments, each animation is shown at 0, 1/3 and 2/3 of its length; its very end is
  // left out.
  return Object.keys(actor.skeleton.animations!).flatMap((name) =>
    Array.from({ length: moments }, (_, i) => ({ name, drawing: poser.at(name, (i / moments) * poser.secondsOf(name)) })),
  );
}

function lineUp(cells: readonly Cell[], { columns = 12, width = 280, height = 530 } = {}): string {
  const drawn = cells.map(({ name, drawing }, i) => {
    // The origin of a cell is the middle of its ground line, 40 above the bottom edge, which
    // leaves room for the label. With the defaults, cell 13 is in column 1 of the second row, at x
    // 420 and y 1020.
    const x = ((i % columns) + 0.5) * width;
    const y = (Math.floor(i / columns) + 1) * height - 40;
    const label = `<text y="30" text-anchor="middle" font-size="26" fill="${INK}">${name}</text>`;
    return `<g transform="translate(${x} ${y})"><ellipse rx="70" ry="9" fill="#0000001c"/>${drawing}${label}</g>`;
  });
  const all = { width: columns * width, height: Math.ceil(cells.length / columns) * height };
  return draw(all.width, all.height, box(0, 0, all.width, all.height, 0, '#bfdccb'), drawn).svg;
}

/** Pictures one after another, in lines. */
function gallery({ scale = 1, ground = '#e9d9c4', pictures }: (typeof samples)[string]): string {
  const [gap, width] = [24, 1500];
  const shapes: string[] = [];
  let [x, y, row] = [gap, gap, 0];
  for (const [name, picture] of Object.entries(pictures())) {
    const w = picture.width * scale;
    const h = picture.height * scale;
    // A long name may be wider than its picture, so about 9 units a letter are reserved for it.
    const taken = Math.max(w, name.length * 9);
    // At x 1200, a picture taking 280 would reach 1504 with its gap, so it starts a new line below
    // the tallest one so far.
    if (x + taken + gap > width) [x, y, row] = [gap, y + row + gap, 0];
    shapes.push(place(picture, x, y, { width: w, height: h }));
    shapes.push(`<text x="${x}" y="${y + h + 18}" font-size="16" fill="${INK}">${name}</text>`);
    x += taken + gap;
    row = Math.max(row, h + 22);
  }
  const height = Math.ceil(y + row + gap);
  return draw(width, height, box(0, 0, width, height, 0, ground), shapes).svg;
}

const sheets: Record<string, () => string> = {
  people: () => lineUp(cast(Object.keys(looks))),
  animals: () => lineUp(cast(Object.keys(beasts)), { columns: 8, width: 340, height: 420 }),
  village: () => lineUp(village(12)),
  ...Object.fromEntries(Object.entries(samples).map(([name, group]) => [name, () => gallery(group)])),
};

const isFigure = (name: string): name is Name => name in looks || name in beasts;

/** Saves contact sheets: all, or those named. A person's or an animal's name is a sheet too, with what it can do. */
export async function contactSheets(folder: string, fontFile: string, names: readonly string[]): Promise<void> {
  const font = { loadSystemFonts: false, fontFiles: [fontFile], defaultFontFamily: 'ZCOOL KuaiLe' };
  for (const name of names.length > 0 ? names : Object.keys(sheets)) {
    // Nine columns hold three animations of three moments in each row. A listed sheet wins over a
    // figure of the same name.
    const sheet = sheets[name] ?? (isFigure(name) && (() => lineUp(film(name, 3), { columns: 9, width: 430 })));
    // Sheets named before the unknown one have already been written by now.
    if (!sheet) throw new Error(`No sheet is called "${name}". There are ${Object.keys(sheets).join(', ')}, and one for each figure.`);
    const picture = await renderAsync(sheet(), { fitTo: { mode: 'width', value: 1800 }, font });
    writeFileSync(join(folder, `${name}.png`), picture.asPng());
  }
}
