// npm run art: saves contact sheets of what levels are drawn with: people, animals, rooms, furniture, props and so on.
// `npm run art -- props grandpa` saves only these; a person's or an animal's own sheet shows its animations.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, root } from './machine.mjs';

installPackages();
const { runnerImport } = await import('vite');
const load = async (file) => (await runnerImport(`${root}content/${file}`, { root, configFile: false, logLevel: 'error' })).module;
const folder = join(root, 'build/art');
mkdirSync(folder, { recursive: true });
const { plainFont } = await load('build/font.ts');
const { contactSheets } = await load('contactSheets.ts');
try {
  await contactSheets(folder, await plainFont(join(root, 'build/cache')), process.argv.slice(2));
  console.log(`They lie in ${folder}`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
