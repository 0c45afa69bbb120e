// Makes the asset bundles that have changed: `node tools/content.mjs`, or of the levels only some: `… 15_1 23_7`.
import { pathToFileURL } from 'node:url';
import { onAllCores, root } from './machine.mjs';

/** The content build as its sources are now. */
export async function contentBuild() {
  const { runnerImport } = await import('vite');
  const config = { root, configFile: false, logLevel: 'error' };
  const { module } = await runnerImport(`${root}content/build/index.ts`, config);
  return new module.ContentBuild({ tell });
}

let told = '';

/** How far it is, on one line; where lines can't be written over, only what it does. */
export function tell(doing, done, all) {
  if (process.stdout.isTTY) process.stdout.write(`\x1b[2K${doing}${all ? `: ${done} of ${all}` : ' …'}\r`);
  else if (doing !== told) console.log(`${doing} …`);
  told = doing;
}

/** Makes all that is left, or only some levels of it, and answers whether the content is whole. */
export async function finish(build, only) {
  const { bundles, faults, seconds } = await build.finish(only);
  if (build.isStopped) return false;
  const fresh = bundles.filter(({ isNew }) => isNew);
  const sizes = fresh.length > 12 ? [] : fresh.map(({ name, bytes }) => `${name} ${Math.ceil(bytes / 1024)} KB`);
  if (process.stdout.isTTY) process.stdout.write('\x1b[2K');
  console.log(`${bundles.length} bundles, ${fresh.length} of them new, in ${seconds.toFixed(1)} s. ${sizes.join(', ')}`);
  if (faults.length > 0) console.error(`The content has faults:\n  ${faults.join('\n  ')}`);
  return faults.length === 0;
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await onAllCores(async () => {
    if (!(await finish(await contentBuild(), process.argv.slice(2)))) process.exitCode = 1;
  });
}
