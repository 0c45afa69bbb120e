// Imports point one way: tests -> levels and screens -> kit -> art, content -> script -> engine. Only the engine's renderer
// knows PixiJS. No files import each other in a ring, but for those that have grown up together.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { root } from './machine.mjs';

/** Each room and what it may import. A file belongs to the first room that it lies in. */
const MAY_IMPORT = {
  'src/engine': ['src/engine'],
  'src/script': ['src/engine', 'src/script'],
  'content/art': ['src/engine', 'content/art'],
  'content/kit': ['src/engine', 'src/script', 'content/art', 'content/kit'],
  'content/levels': ['src/engine', 'src/script', 'content/art', 'content/kit'],
  'content/screens': ['src/engine', 'src/script', 'content/art', 'content/kit', 'content/screens'],
  content: ['src/engine', 'src/script', 'content'],
  tests: ['src/engine', 'src/script', 'content', 'tests'],
};

/** Files that know each other, and may: a node and its components, a level and its items, and who belongs to these. */
const KNOWN_RINGS = [
  [
    ...['scene/Node', 'scene/Component', 'scene/classes', 'scene/life', 'touch/Listeners', 'touch/TouchEvent'],
    ...['time/timers', 'time/tweens', 'time/Track'],
  ].map((name) => `src/engine/${name}`),
  [
    ...['LevelBase', 'LevelEnding', 'LevelPre_Common', 'LvItem', 'speech/TalkBubble'],
    ...['index', 'animations', 'commands', 'moves', 'setters'].map((name) => `steps/${name}`),
  ].map((name) => `src/script/game/${name}`),
  ...['14', '15', '18'].map((mode) => ['LevelPre', 'LvItem'].map((name) => `src/script/game/Game_${mode}/${name}_${mode}`)),
  ['src/script/game/find/FindLevel', 'src/script/game/find/FindItem'],
  ['content/build/Contents', 'content/build/writePrefab'],
].map((names) => new Set(names.map((name) => `${name}.ts`)));

const IMPORT = /(?:^|[\s;])(?:import|export)\s[^'"`;]*?from\s*['"]([^'"]+)['"]|import\s*\(?\s*['"]([^'"]+)['"]/g;

const liesIn = (path) => (room) => path === room || path.startsWith(`${room}/`);
const roomOf = (path) => Object.keys(MAY_IMPORT).find(liesIn(path));

function targetOf(specifier, file) {
  const place = specifier.replace('#engine', 'src/engine').replace('#script', 'src/script');
  return place.startsWith('.') ? relative(root, resolve(dirname(join(root, file)), place)) : place;
}

/** What each file imports. */
const imports = new Map();
for (const folder of ['src', 'content', 'tests']) {
  for (const entry of readdirSync(join(root, folder), { recursive: true })) {
    if (!entry.endsWith('.ts')) continue;
    const file = `${folder}/${entry}`;
    const found = readFileSync(join(root, file), 'utf8').matchAll(IMPORT);
    imports.set(file, [...found].map((match) => targetOf(match[1] ?? match[2], file)));
  }
}

const faults = [];
for (const [file, targets] of imports) {
  const room = roomOf(file);
  if (!room) continue;
  const inRenderer = file.startsWith('src/engine/render/');
  for (const target of targets) {
    if (roomOf(target) && !MAY_IMPORT[room].some(liesIn(target))) faults.push(`${file} imports ${target}`);
    if (/^pixi/.test(target) && !inRenderer && room !== 'tests') faults.push(`${file} imports ${target}`);
    if (room === 'src/engine' && target.startsWith('src/engine/render') && !inRenderer) {
      faults.push(`${file} imports the renderer`);
    }
  }
}

/** The files of the project that each one imports, without those that can lie in no ring. */
function filesInRings() {
  const left = new Map();
  for (const [file, targets] of imports) {
    const files = targets.flatMap((target) => [target, `${target}.ts`, `${target}/index.ts`]);
    left.set(file, files.filter((target) => imports.has(target)));
  }
  for (let before = Infinity; left.size < before; ) {
    before = left.size;
    const imported = new Set([...left.values()].flat());
    for (const [file, targets] of left) {
      if (!imported.has(file) || !targets.some((target) => left.has(target))) left.delete(file);
    }
  }
  return left;
}

/** The shortest way along the imports; none if there is none. */
function wayFrom(start, end, files) {
  const ways = new Map([[start, [start]]]);
  for (const [file, way] of ways) {
    if (file === end) return way;
    for (const next of files.get(file) ?? []) if (!ways.has(next)) ways.set(next, [...way, next]);
  }
  return undefined;
}

/** The shortest ring that is not known: whoever opens it often opens others with it. */
function newRing() {
  const files = filesInRings();
  const rings = [];
  for (const [file, targets] of files) {
    for (const target of targets) {
      if (KNOWN_RINGS.some((ring) => ring.has(file) && ring.has(target))) continue;
      const way = wayFrom(target, file, files);
      if (way) rings.push([...way, target]);
    }
  }
  return rings.sort((a, b) => a.length - b.length)[0];
}

const ring = newRing();
if (ring) faults.push(`in a ring: ${ring.join(' -> ')}`);

if (faults.length > 0) {
  console.error(`Imports that point the wrong way:\n  ${faults.join('\n  ')}`);
  process.exit(1);
}
console.log('Imports point the right way.');
