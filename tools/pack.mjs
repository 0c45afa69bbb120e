// npm run pack -- wechatgame: makes the folder that a mini-game host's own tool opens.
import { join } from 'node:path';
import { installPackages, root, run } from './machine.mjs';

installPackages();
const { loadEnv, runnerImport } = await import('vite');
const { module } = await runnerImport(`${root}tools/pack/pack.ts`, { root, configFile: false, logLevel: 'error' });

const name = process.argv[2];
const host = module.hosts[name];
if (!host) {
  console.error(`Name a host: npm run pack -- ${Object.keys(module.hosts).join(' | ')}`);
  process.exit(1);
}
run('node', ['tools/content.mjs']);

const settings = { ...loadEnv('production', root, 'VITE_'), ...process.env };
const place = ['VITE_LEVELS_FOLDER', 'VITE_LEVELS'].find((setting) => settings[setting] && settings.VITE_LOCAL !== 'true');
const folder = join(root, 'build/packages', name);
const server = place && join(root, 'build/packages/levels', name, 'levelBundle');
const scripts = await module.buildScripts();
const { levels, sizes, faults } = await module.pack(name, { scripts, id: settings[host.id], folder, server });

const of = (size, most) => `${(size / 1024 / 1024).toFixed(1)} of ${most / 1024 / 1024} MB`;
console.log(`${folder} is ready: ${of(sizes.first, host.limits.first)} come first, ${of(sizes.all, host.limits.all)} in all.`);
if (place) console.log(`The ${levels} levels lie in ${server}: put that folder where ${place} says.`);
else console.log(`It has the first ${levels} levels. To have all, set VITE_LEVELS to an address on a server.`);
if (!settings[host.id]) console.log(`It lacks the id that the host gave the game: set ${host.id}.`);
if (faults.length > 0) {
  console.error(`The host would refuse it:\n  ${faults.join('\n  ')}`);
  process.exitCode = 1;
}
