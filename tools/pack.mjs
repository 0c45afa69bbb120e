// npm run pack -- wechatgame: makes the folder that a mini-game host's own tool opens.
import { join } from 'node:path';
import { installPackages, root } from './machine.mjs';

installPackages();
const { loadEnv, runnerImport } = await import('vite');
const { buildContent } = await import('./content.mjs');
const { module } = await runnerImport(`${root}tools/pack/pack.ts`, { root, configFile: false, logLevel: 'error' });

const name = process.argv[2];
const host = module.hosts[name];
if (!host) {
  console.error(`Name a host: npm run pack -- ${Object.keys(module.hosts).join(' | ')}`);
  process.exit(1);
}
await buildContent();

const settings = { ...loadEnv('production', root, 'VITE_'), ...process.env };
const isRemote = settings.VITE_LOCAL !== 'true' && (settings.VITE_LEVELS || settings.VITE_LEVELS_FOLDER);
const folder = join(root, 'build/packages', name);
const server = isRemote ? join(root, 'build/packages/levels', name, 'levelBundle') : undefined;
const { levels, sizes, faults } = await module.pack(name, { scripts: await module.buildScripts(), id: settings[host.id], folder, server });

const mega = (bytes) => (bytes / 1024 / 1024).toFixed(1);
console.log(`${folder}: ${mega(sizes.first)} of ${mega(host.limits.first)} MB come first, ${mega(sizes.all)} of ${mega(host.limits.all)} in all.`);
if (server) console.log(`Its ${levels} levels lie in ${server}: put them at the address of the setting ${settings.VITE_LEVELS_FOLDER ? 'VITE_LEVELS_FOLDER' : 'VITE_LEVELS'}.`);
else console.log(`It has the first ${levels} levels. For all of them, set VITE_LEVELS to an address that shall have them.`);
if (!settings[host.id]) console.log(`It does not say who it is: set ${host.id} to the id that the host gave the game.`);
if (faults.length > 0) {
  console.error(`The host would refuse it:\n  ${faults.join('\n  ')}`);
  process.exitCode = 1;
}
