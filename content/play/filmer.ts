// Draws the answers of levels, one after another, in a process of its own: a game knows but one scene.
import { Resvg } from '@resvg/resvg-js';
import type { AnswerStyle, LevelCard } from '../kit/level';
import type { Road } from '../kit/level/road';
import { answerPicture } from './answerPicture';
import { filmRoad } from './filmRoad';
import { LevelFiles, type LevelContents } from './LevelFiles';
import { font } from './style';

export interface Filmed {
  level: LevelContents;
  /** Where the other bundles lie. */
  assets: string;
  row: LevelCard['row'];
  road: Road;
  style: AnswerStyle;
  /** The typeface for its words. */
  fontFile: string;
  /** Pixels per design unit. */
  sharpness: number;
}

export interface Drawn {
  pixels: Uint8Array;
  width: number;
  height: number;
  /** In design units. */
  size: [width: number, height: number];
}

/** Room above and below, as high as a scene: the painter crashes on what is cut off and lies outside of everything. */
const SPARE = 1600;

async function draw({ level, assets, row, road, style, fontFile, sharpness }: Filmed): Promise<Drawn> {
  font.fontFiles = [fontFile];
  const picture = answerPicture(await filmRoad(new LevelFiles(assets, level), row, road, style.shows), style.isDealt);
  if (!picture) throw new Error('nothing is touched on it');
  const { width, height, drawing } = picture;
  const box = `0 ${-SPARE} ${width} ${height + 2 * SPARE}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${drawing}</svg>`;
  const wide = Math.round(width * sharpness);
  const { pixels } = new Resvg(svg, { fitTo: { mode: 'width', value: wide }, font }).render();
  const [first, rows] = [SPARE, height].map((units) => Math.round((units * wide) / width)) as [number, number];
  const bytes = wide * 4;
  return { pixels: pixels.slice(first * bytes, (first + rows) * bytes), width: wide, height: rows, size: [width, height] };
}

/** What fails while the game runs is thrown where nobody catches it. */
const fail = ({ message }: Error) => void process.send!(message);
process.on('uncaughtException', fail);
process.on('message', (filmed: Filmed) => void draw(filmed).then((drawn) => process.send!(drawn), fail));
