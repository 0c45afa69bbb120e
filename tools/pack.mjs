// npm run pack -- wechatgame: makes the folder that a mini-game host's own tool opens.
import { join } from 'node:path';
import { installPackages, root, run } from './machine.mjs';

// Vite is itself one of the packages, so it is imported only after this; a static import would be
// resolved before anything is installed.
installPackages();
const { loadEnv, runnerImport } = await import('vite');
const { module } = await runnerImport(`${root}tools/pack/pack.ts`, {
  root,
  mode: 'production',
  configFile: false,
  logLevel: 'error',
});

const name = process.argv[2];
const host = module.hosts[name];
if (!host) {
  console.error(`Name a host: npm run pack -- ${Object.keys(module.hosts).join(' | ')}`);
  process.exit(1);
}
// The pack is made from built bundles, so they are brought up to date first; `run` ends this
// process if that command fails, as it does on faulty sheets.
run('node', ['tools/content.mjs']);

/**
 * Spread last, so a variable of the environment wins over the same one in an env file.
 */
const settings = { ...loadEnv('production', root, 'VITE_'), ...process.env };
/**
 * For `wechatgame` these are VITE_WECHAT_APP and VITE_WECHAT_VIDEO.
 */
const [app, video] = ['APP', 'VIDEO'].map((name) => `${host.settings}_${name}`);
const address = module.levelsAt(name);
const folder = join(root, 'build/packages', name);
const server = address && join(root, 'build/packages/levels', name, 'levelBundle');
const scripts = await module.buildScripts();
const { levels, sizes, faults } = await module.pack(name, { scripts, id: settings[app], folder, server });

/**
 * Rounded to a tenth: 4.04 MB reads `4.0 of 4 MB` though it is over the limit, which is compared
 * in bytes.
 */
const of = (size, most) => `${(size / 1024 / 1024).toFixed(1)} of ${most / 1024 / 1024} MB`;
console.log(`${folder} is ready: ${of(sizes.first, host.limits.first)} come first, ${of(sizes.all, host.limits.all)} in all.`);
if (address) console.log(`The ${levels} levels lie in ${server}: the game looks for them in ${address}`);
else console.log(`It has the first ${levels} levels. To have all, set VITE_LEVELS to an address on a server.`);
if (!settings[app]) console.log(`It lacks the id that the host gave the game: set ${app}.`);
if (!settings[video]) console.log(`It lacks the host's unit for videos, without which nobody gets a hint: set ${video}.`);
if (faults.length > 0) {
  console.error(`The host would refuse it:\n  ${faults.join('\n  ')}`);
  process.exitCode = 1;
}
