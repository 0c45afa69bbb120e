// Builds the asset bundles; the other commands call it, and `node tools/content.mjs` does it alone.
import { pathToFileURL } from 'node:url';
import { runnerImport } from 'vite';
import { root } from './machine.mjs';

/** Tells what has been built; throws when a sheet has faults. */
export async function buildContent() {
  const { module } = await runnerImport(`${root}content/build/index.ts`, { root, configFile: false, logLevel: 'error' });
  const { bundles, faults, seconds } = await module.buildContent();
  const fresh = bundles.filter(({ isNew }) => isNew);
  const names = fresh.map(({ name, bytes }) => `${name} (${Math.ceil(bytes / 1024)} KB)`);
  console.log(`${bundles.length} bundles, ${fresh.length} of them new, in ${seconds.toFixed(1)} s ${names.join(', ')}`);
  if (faults.length > 0) throw new Error(`The content has faults:\n  ${faults.join('\n  ')}`);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await buildContent().catch((error) => {
    console.error(error.message);
    process.exitCode = 1;
  });
}
