// npm run bench: what a full scene costs, drawn by the engine and written by hand with PixiJS.
import { installPackages, openBrowser, root } from './machine.mjs';

installPackages();
/**
 * Loaded only now, because an import at the top would be resolved before installPackages() had
 * run.
 */
const { build, preview, runnerImport } = await import('vite');
const settings = { root: `${root}tools/bench`, configFile: false, logLevel: 'error' };

async function measurePage() {
  const outDir = `${root}build/bench`;
  await build({ ...settings, build: { outDir, emptyOutDir: true, target: 'es2022' } });
  // A page of its own origin has clocks that tell microseconds.
  const headers = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };
  // Port 0 lets the system choose a free one, so the address has to be read from the server.
  const server = await preview({ ...settings, build: { outDir }, preview: { host: '127.0.0.1', port: 0, headers } });
  const browser = await openBrowser();
  try {
    const page = await browser.newPage();
    await page.goto(server.resolvedUrls.local[0]);
    // The page's script sets window.measure only at its end, which may be after goto() returns.
    await page.waitForFunction(() => 'measure' in window);
    return await page.evaluate(() => window.measure(60));
  } finally {
    // Runs after a failed measurement too, or the browser and server would stay open.
    await browser.close();
    await server.close();
  }
}

async function measureHeadless() {
  const { module } = await runnerImport(`${root}tools/bench/headless.ts`, { root, configFile: false, logLevel: 'error' });
  return module.measure();
}

/**
 * One after the other, so that the two measurements do not compete for the machine.
 */
const { lookupMicros, stepsPerSecond } = await measureHeadless();
const { pixi, engine } = await measurePage();
console.log('1,000 moving pictures, 40 labels and a mask:');
console.log(`  a frame by hand     ${pixi.toFixed(3)} ms`);
console.log(`  a frame by engine   ${engine.toFixed(3)} ms`);
console.log(`  a look-up by name   ${lookupMicros.toFixed(1)} µs`);
console.log(`  headless            ${Math.round(stepsPerSecond)} steps a second`);
const round = (value, digits) => Number(value.toFixed(digits));
// The same results for programs to read. A frame of 3 ms by engine and 2 ms by hand gives a
// frameRatio of 1.5, so lower is better for the engine.
console.log(
  JSON.stringify({
    frameRatio: round(engine / pixi, 3),
    lookupMicros: round(lookupMicros, 2),
    stepsPerSecond: Math.round(stepsPerSecond),
  }),
);
