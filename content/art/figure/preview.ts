import { writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { Sheet, SkeletonData, SpriteFrame } from '#engine';
import { Rig } from '../../../src/engine/animation/Rig';
import type { Figure, Picture } from '../../kit/assets';
import { figure } from './figure';
import { beasts, type BeastName } from './beasts';
import { looks, type LookName } from './looks';

/** Poses a figure as the game does it. */
export class Poser {
  private readonly pictures = new Map<SpriteFrame, Picture>();
  private readonly data: SkeletonData;
  private readonly rig: Rig;

  constructor({ skeleton, parts }: Figure) {
    const frames = new Map<string, SpriteFrame>();
    for (const [path, part] of Object.entries(parts)) {
      const frame = new SpriteFrame(path, new Sheet(null, 0, 0), { region: [0, 0, 0, 0], size: [part.width, part.height] });
      frames.set(path, frame);
      this.pictures.set(frame, part);
    }
    this.data = new SkeletonData('preview', skeleton, frames);
    this.rig = new Rig(this.data, () => undefined);
  }

  secondsOf = (animation: string) => this.data.animations.get(animation)?.seconds ?? 0;

  get animations(): string[] {
    return [...this.data.animations.keys()];
  }

  at(animation?: string, time = 0): string {
    const playing = animation && this.data.animations.get(animation);
    if (playing) this.rig.begin(playing);
    this.rig.showAt(time);
    return this.rig.pictures
      .map(({ frame, a, b, c, d, x, y, alpha }) => {
        const { svg } = this.pictures.get(frame)!;
        const { width, height } = frame;
        const box = `x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" preserveAspectRatio="none"`;
        const shape = svg.replace(/<svg([^>]*)>/, (_, rest: string) => `<svg ${box}${rest.replace(/ (?:width|height|x|y)="[^"]*"/g, '')}>`);
        return `<g transform="matrix(${a} ${-c} ${-b} ${d} ${x} ${-y})" opacity="${alpha}">${shape}</g>`;
      })
      .join('');
  }
}

interface Cell {
  drawing: string;
  name?: string;
}

export function sheet(file: string, cells: readonly Cell[], columns: number, width: number, height: number, scale = 1): string {
  const rows = Math.ceil(cells.length / columns);
  const drawn = cells.map(({ drawing, name = '' }, i) => {
    const x = ((i % columns) + 0.5) * width;
    const y = (Math.floor(i / columns) + 1) * height - 26;
    return `<g transform="translate(${x} ${y})"><ellipse rx="70" ry="9" fill="#0000001c"/>${drawing}<text y="20" text-anchor="middle" font-size="17" font-family="sans-serif" fill="#55404f">${name}</text></g>`;
  });
  const box = `0 0 ${columns * width} ${rows * height}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}"><rect width="100%" height="100%" fill="#bfdccb"/>${drawn.join('')}</svg>`;
  writeFileSync(file, new Resvg(svg, { fitTo: { mode: 'width', value: Math.round(columns * width * scale) } }).render().asPng());
  return file;
}

export function cast(file = '/tmp/fig/cast.png', only = '', columns = '10', scale = '0.8'): string {
  const names = (Object.keys({ ...looks, ...beasts }) as (LookName | BeastName)[]).filter((name) => !only || only.split(',').includes(name));
  const cells = names.map((name) => ({ name, drawing: new Poser(figure({ look: name })).at() }));
  return sheet(file, cells, Number(columns), 230, 470, Number(scale));
}

/** A strip of moments for each animation. */
export function film(look: LookName | BeastName, names = '', file = '/tmp/fig/film.png', moments = '10', scale = '0.7'): string {
  const poser = new Poser(figure({ look }));
  const all = names ? names.split(',') : poser.animations;
  const count = Number(moments);
  const cells = all.flatMap((name) =>
    Array.from({ length: count }, (_, i) => {
      const time = (i / count) * poser.secondsOf(name);
      return { drawing: poser.at(name, time), name: i === 0 ? name : time.toFixed(2) };
    }),
  );
  return sheet(file, cells, count, 290, 500, Number(scale));
}

/** People of one kind, each another one. */
export function village(kinds = 'boy,girl,man,woman,granny,grandpa', count = '9', file = '/tmp/fig/village.png'): string {
  const cells = kinds.split(',').flatMap((look) =>
    Array.from({ length: Number(count) }, (_, nth) => ({ name: `${look} ${nth}`, drawing: new Poser(figure({ look: look as LookName, nth })).at() })),
  );
  return sheet(file, cells, Number(count), 230, 450, 0.7);
}
