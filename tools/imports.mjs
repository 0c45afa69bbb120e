// Imports point one way: content and tests -> script -> engine. Only the engine's renderer knows PixiJS.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { root } from './machine.mjs';

const ROOMS = ['src/engine', 'src/script', 'content', 'tests'];
const MAY_IMPORT = {
  'src/engine': ['src/engine'],
  'src/script': ['src/engine', 'src/script'],
  content: ['src/engine', 'src/script', 'content'],
  tests: ROOMS,
};

const IMPORT = /(?:^|[\s;])(?:import|export)\s[^'"`;]*?from\s*['"]([^'"]+)['"]|import\s*\(?\s*['"]([^'"]+)['"]/g;

function roomOf(path) {
  return ROOMS.find((room) => path === room || path.startsWith(`${room}/`));
}

function targetOf(specifier, file) {
  if (specifier.startsWith('#engine')) return 'src/engine';
  if (specifier.startsWith('#script')) return 'src/script';
  if (specifier.startsWith('#content')) return 'content';
  return specifier.startsWith('.') ? relative(root, resolve(dirname(join(root, file)), specifier)) : specifier;
}

const faults = [];
for (const room of ROOMS) {
  for (const entry of readdirSync(join(root, room), { recursive: true })) {
    if (!entry.endsWith('.ts')) continue;
    const file = `${room}/${entry}`;
    for (const match of readFileSync(join(root, file), 'utf8').matchAll(IMPORT)) {
      const target = targetOf(match[1] ?? match[2], file);
      const other = roomOf(target);
      const inRenderer = file.startsWith('src/engine/render/');
      if (other && !MAY_IMPORT[room].includes(other)) faults.push(`${file} imports ${target}`);
      if (/^pixi/.test(target) && !inRenderer && room !== 'tests') faults.push(`${file} imports ${target}`);
      if (room === 'src/engine' && target.startsWith('src/engine/render') && !inRenderer) {
        faults.push(`${file} imports the renderer`);
      }
    }
  }
}

if (faults.length > 0) {
  console.error(`Imports that point the wrong way:\n  ${faults.join('\n  ')}`);
  process.exit(1);
}
console.log('Imports point the right way.');
