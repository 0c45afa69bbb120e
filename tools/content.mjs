// Builds the asset bundles; the other commands call it, and `node tools/content.mjs` does it alone.
import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { root } from './machine.mjs';

/** Builds in a process of its own: only a new one can be told to draw on all cores. */
export function buildContent() {
  const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
  const args = ['--enable-source-maps', fileURLToPath(import.meta.url)];
  const build = spawn(process.execPath, args, { stdio: 'inherit', env });
  return new Promise((resolve, reject) => {
    build.on('error', reject);
    build.on('exit', (code) => (code === 0 ? resolve() : reject(new Error('The content is not whole'))));
  });
}

async function build() {
  const { runnerImport } = await import('vite');
  const config = { root, configFile: false, logLevel: 'error' };
  const { module } = await runnerImport(`${root}content/build/index.ts`, config);
  const { bundles, faults, seconds } = await module.buildContent();
  const fresh = bundles.filter(({ isNew }) => isNew);
  const sizes = fresh.length > 12 ? '' : fresh.map(({ name, bytes }) => `${name} ${Math.ceil(bytes / 1024)} KB`).join(', ');
  console.log(`${bundles.length} bundles, ${fresh.length} of them new, in ${seconds.toFixed(1)} s. ${sizes}`);
  if (faults.length === 0) return;
  console.error(`The content has faults:\n  ${faults.join('\n  ')}`);
  process.exitCode = 1;
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  if (process.env.UV_THREADPOOL_SIZE) await build();
  else await buildContent().catch(() => (process.exitCode = 1));
}
