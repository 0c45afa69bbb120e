/*
 * Paints the picture that players share and copies it to where the caller wants it. The constants
 * build the scene as SVG text: stage at the back, then the cast, then two lines of writing on top.
 * A hash of cast, texts and stage names the PNG in the cache, so an unchanged scene is only
 * copied.
 */
import { copyFileSync, existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { hashOf, writeWhole } from './files';

/** Who stands on the stage: name, width, left, top. */
const CAST = [
  ['thinking-face', 108, 38, 214],
  ['face-with-tears-of-joy', 150, 175, 176],
  ['exploding-head', 112, 350, 210],
  ['light-bulb', 52, 96, 156],
] as const;

const TITLE = '脑洞小剧场';
const SLOGAN = '这一关，你笑得出来吗？';

/**
 * Twelve wedges of 15 degrees with equal gaps: for i = 1 the angles run from 30 to 45. The radius
 * of 420 reaches past the farthest corner, about 354 from the centre, so no outer edge shows.
 */
const rays = Array.from({ length: 12 }, (_, i) => {
  const [from, to] = [i, i + 0.5].map((turn) => (turn * Math.PI) / 6);
  const at = (angle: number) => `${250 + 420 * Math.cos(angle)} ${250 + 420 * Math.sin(angle)}`;
  return `M250 250 L${at(from!)} L${at(to!)} Z`;
}).join(' ');

/** Five to four, as the hosts' cards are. */
const stage = `
  <rect width="500" height="400" fill="#ffd34e"/>
  <path d="${rays}" fill="#ffe389"/>
  <path d="M0 330 Q250 285 500 330 V400 H0 Z" fill="#b5652f"/>
  <path d="M0 0 H62 Q70 190 0 345 Z M500 0 H438 Q430 190 500 345 Z" fill="#d8383f"/>
  <path d="M24 0 Q34 170 0 270 V0 Z M476 0 Q466 170 500 270 V0 Z" fill="#b5262d"/>`;

const words = (text: string, size: number, y: number, colour: string) =>
  `<text x="250" y="${y}" font-size="${size}" text-anchor="middle" fill="${colour}" stroke="#5b2b12"
    stroke-width="${size / 7}" stroke-linejoin="round" paint-order="stroke">${text}</text>`;

/** The picture of the card with which players send the game to friends: a file of its own, as hosts ask for it. */
export async function paintShareCard(file: string, cache: string, fontFile: string): Promise<void> {
  const painted = join(cache, `share-${hashOf([CAST, TITLE, SLOGAN, stage])}.png`);
  if (!existsSync(painted)) {
    // The icon set is loaded only when something must be painted.
    const { icons } = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json');
    const cast = CAST.map(
      ([name, width, x, y]) => `<svg x="${x}" y="${y}" width="${width}" height="${width}" viewBox="0 0 32 32">
        ${icons[name].body}</svg>`,
    );
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 500 400">${stage}${cast.join('')}
      ${words(TITLE, 66, 88, '#ffffff')}${words(SLOGAN, 25, 133, '#fff3c4')}</svg>`;
    // Without the machine's own fonts, the words can only come from the given file.
    const font = { loadSystemFonts: false, fontFiles: [fontFile], defaultFontFamily: 'ZCOOL KuaiLe' };
    writeWhole(painted, (await renderAsync(svg, { font })).asPng());
  }
  copyFileSync(painted, file);
}
