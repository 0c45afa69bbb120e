import { existsSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { BundleIndex } from '../../src/engine/assets/BundleIndex';
import type { BundleSource } from '../kit/bundle';
import type { Level } from '../kit/level';
import type { Answers, AnswerSheet } from './answers';
import type { Contents } from './Contents';
import { hashOf, removeOld, writeWhole } from './files';
import { signsOf } from './font';
import { paintSheets } from './sheets';
import { isAnswer, spreadPictures } from './spreadPictures';

/** The path of the picture that is drawn from the winning road. */
const ANSWER = 'answer';

/** Pixels per design unit. A phone with three pixels to a point shows 750 units on 1,170 pixels. */
const SHARPNESS = 1.5;

/** What is remembered of a bundle. */
export interface Built {
  name: string;
  aliases?: readonly string[];
  folder: string;
  bytes: number;
  paths: string[];
  /** Assets that it names without bringing them, each with the place that does. */
  wanted: [path: string, where: string][];
  /** The signs that a player may read: names of nodes may have others. */
  shown: string;
  /** Its answer could not be drawn: the next build tries again. */
  lacksAnswer: boolean;
  /** Why not, unless the fault lies elsewhere. */
  answerFault?: string;
}

export interface Workshop {
  out: string;
  cache: string;
  fontFile: string;
  Contents: typeof Contents;
  /** Draws those of levels. */
  answers: Answers | null;
}

/** Writes the bundle that a sheet exports: its index and its atlas. */
export async function buildBundle(source: BundleSource | Level | undefined, workshop: Workshop): Promise<Built> {
  if (!source?.name) throw new Error('it does not export a bundle by default');
  const contents = new workshop.Contents(source);
  if (contents.faults.length > 0) throw new Error(contents.faults.join('\n  '));

  const index: BundleIndex = { name: source.name, assets: { ...contents.entries }, sheets: [] };
  // Its road is played while the other pictures are painted.
  const drawing = 'answer' in source && source.answer && workshop.answers?.draw(contents, source);
  await placePictures(contents, index, source, workshop);
  const answer = (await drawing) || {};
  if ('file' in answer) placeAnswer(answer, index);
  const folder = folderOf(source.name);
  const text = JSON.stringify(index);
  const texts = Object.values(index.assets).filter(hasTexts);
  return {
    name: source.name,
    aliases: source.aliases,
    folder,
    bytes: writeFiles(index.sheets.map(({ file }) => file), text, join(workshop.out, folder), sheetsOf(workshop)),
    paths: Object.keys(index.assets),
    wanted: [...contents.wanted],
    shown: signsOf(texts.map((asset) => JSON.stringify(asset).replace(nodeNames[asset.type as 'json'], '')).join('')),
    lacksAnswer: Boolean(drawing) && !('file' in answer),
    answerFault: 'fault' in answer ? answer.fault : undefined,
  };
}

/** The names of sounds, pictures and parts of figures are never read. */
const hasTexts = ({ type }: BundleIndex['assets'][string]) => type === 'prefab' || type === 'json';

const nodeNames = { prefab: /"name":"[^"]*"/g, json: /"(?:node|interNode|moveNode)":"[^"]*"/g };

const sheetsOf = ({ cache }: Workshop) => join(cache, 'sheets');

/** Bundles have any names; their folders are safe in addresses and on every disk. */
function folderOf(name: string): string {
  return /^\w[\w-]*$/.test(name) ? name : `bundle-${hashOf(name)}`;
}

/** Draws the pictures and notes where each lies. */
async function placePictures(
  contents: Contents,
  index: BundleIndex,
  { sheets }: BundleSource,
  workshop: Workshop,
): Promise<void> {
  const painter = { sharpness: SHARPNESS, fontFile: workshop.fontFile, folder: sheetsOf(workshop) };
  for (const paths of spreadPictures(contents, sheets)) {
    const its = paths.some(isAnswer) ? { ...painter, isLossy: true } : painter;
    for (const { places, ...sheet } of await paintSheets(paths.map((path) => contents.pictures[path]!), its)) {
      for (const [number, place] of Object.entries(places)) {
        index.assets[paths[Number(number)]!] = { type: 'picture', sheet: index.sheets.length, ...place };
      }
      index.sheets.push(sheet);
    }
  }
}

/** On a sheet of its own: it is only loaded when somebody asks for it. */
function placeAnswer({ size, ...sheet }: AnswerSheet, { assets, sheets }: BundleIndex): void {
  assets[ANSWER] = { type: 'picture', sheet: sheets.length, region: [0, 0, sheet.width, sheet.height], size };
  sheets.push(sheet);
}

/** Returns the size of the files. The index comes last, so that what it names is there. */
function writeFiles(sheets: readonly string[], index: string, folder: string, from: string): number {
  for (const file of sheets) {
    if (!existsSync(join(folder, file))) writeWhole(join(folder, file), readFileSync(join(from, file)));
  }
  writeWhole(join(folder, 'index.json'), index);
  removeOld(folder, '.webp', sheets);
  return ['index.json', ...sheets].reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}
