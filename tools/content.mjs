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

let told = { doing: '', at: 0 };

/** How far it is, on one line; where lines can't be written over, only what it does, and again after a while. */
export function tell(doing, done, all) {
  const line = `${doing}${all ? `: ${done} of ${all}` : ' …'}`;
  if (process.stdout.isTTY) return void process.stdout.write(`\x1b[2K${line}\r`);
  if (doing === told.doing && Date.now() - told.at < 15_000) return;
  console.log(doing === told.doing ? line : `${doing} …`);
  told = { doing, at: Date.now() };
}

/** Makes all that is left, or only some levels of it, and returns what is wrong in the sheets. */
export async function finish(build, only) {
  const { bundles, faults, seconds } = await build.finish(only);
  if (build.isStopped) return [];
  const fresh = bundles.filter(({ isNew }) => isNew);
  const sizes = fresh.length > 12 ? [] : fresh.map(({ name, bytes }) => `${name} ${Math.ceil(bytes / 1024)} KB`);
  if (process.stdout.isTTY) process.stdout.write('\x1b[2K');
  console.log(`${bundles.length} bundles, ${fresh.length} of them new, in ${seconds.toFixed(1)} s. ${sizes.join(', ')}`);
  if (faults.length > 0) console.error(`The content has faults:\n  ${faults.join('\n  ')}`);
  return faults;
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await onAllCores(async () => {
    const levels = process.argv.slice(2);
    const build = await contentBuild();
    const unknown = levels.filter((name) => !build.knows(name));
    for (const name of unknown) console.error(`There is no level ${name} in content/catalogue.ts.`);
    if (unknown.length > 0 || (await finish(build, levels)).length > 0) process.exitCode = 1;
  });
}
