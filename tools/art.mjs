// npm run art: saves contact sheets of what levels are drawn with: people, animals, rooms, furniture, props and so on.
// `npm run art -- props grandpa` saves only these; a person's or an animal's own sheet shows its animations.
// `npm run art -- answers` saves what the last build has drawn for those who ask for an answer.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, root } from './machine.mjs';

installPackages();
const { runnerImport } = await import('vite');
const load = async (file) => (await runnerImport(`${root}content/${file}`, { root, configFile: false, logLevel: 'error' })).module;
const folder = join(root, 'build/art');
mkdirSync(folder, { recursive: true });
const { plainFont } = await load('build/font.ts');
const names = process.argv.slice(2);
try {
  if (names.join() === 'answers') {
    await (await load('answerSheets.ts')).answerSheets(folder, join(root, 'build/public/assets'));
  } else {
    await (await load('contactSheets.ts')).contactSheets(folder, await plainFont(join(root, 'build/cache')), names);
  }
  console.log(`They lie in ${folder}`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
