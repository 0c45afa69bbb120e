// npm run pictures -- 15_1 23_7 …: plays levels in the page and saves pictures along their winning roads.
// Without names it plays all. ROAD=lose, OUT and WINDOW=450x960 are settings.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, openBrowser, root, run } from './machine.mjs';

installPackages();
const wanted = process.argv.slice(2);
run('node', ['tools/content.mjs', ...wanted]);
const { createServer, runnerImport } = await import('vite');
const { module } = await runnerImport(`${root}content/catalogue.ts`, { root, configFile: false, logLevel: 'error' });
const levels = module.catalogue.filter(({ name }) => wanted.length === 0 || wanted.includes(name));
const folder = process.env.OUT ?? join(root, 'build/pictures');
const [width, height] = (process.env.WINDOW ?? '450x960').split('x').map(Number);
mkdirSync(folder, { recursive: true });

const server = await createServer({ root, server: { host: '127.0.0.1', port: 0, watch: null, hmr: false }, logLevel: 'error' });
await server.listen();
const address = server.resolvedUrls.local[0];
const browser = await openBrowser();

/** Seconds from a touch to its picture. */
const GLANCE = 0.7;

/** Goes one road in a page of its own. */
async function play({ name, row, roads, lostOn }) {
  const isLost = process.env.ROAD === 'lose';
  const road = isLost ? roads.lose : roads.win;
  if (!road) return;
  const page = await browser.newPage({ viewport: { width, height } });
  const faults = [];
  page.on('console', (message) => /找不到|Error/.test(message.text()) && faults.push(message.text().slice(0, 200)));
  page.on('pageerror', (error) => faults.push(error.message));
  let number = 0;
  const picture = async (seconds) => {
    await page.evaluate((time) => window.player.tick(time).then(() => window.player.draw()), seconds);
    await page.screenshot({ path: join(folder, `${name}-${isLost ? 'lost-' : ''}${String(number++).padStart(2, '0')}.png`) });
  };
  try {
    await page.goto(`${address}tools/pictures/index.html`);
    await page.waitForFunction(() => 'player' in window);
    await page.evaluate((level) => window.player.open(level), row);
    await picture(1);
    const end = isLost ? lostOn : 'WinUI';
    const isOver = () => page.evaluate((screen) => window.player.screen === screen, end);
    for (const step of road) {
      // Replies, say, come up long after the last touch.
      if (await page.evaluate(([one, last]) => window.player.awaits(one, last), [step, end])) await picture(0.3);
      // Where chance helps, it is over before the road is.
      if (await isOver()) break;
      // The last picture has taken some of the time that the player is to wait.
      const timed = step.after ? { ...step, after: Math.max(0, step.after - GLANCE) } : step;
      await page.evaluate((one) => window.player.play([one]), timed);
      await picture(GLANCE);
    }
    // The closing scene, too.
    for (let seconds = 0; !(await isOver()); seconds++) {
      if (seconds === 60) throw new Error(`${end} has not come`);
      await picture(1);
    }
    if (end === 'ReviveUI') {
      await page.evaluate(() => window.player.tap('reviveBtn'));
      await picture(3);
    }
  } catch (error) {
    faults.push(String(error.message).slice(0, 400));
    await picture(0);
  }
  await page.close();
  console.log(`${name}: ${number} pictures${faults.length ? `\n  ${[...new Set(faults)].join('\n  ')}` : ''}`);
}

const waiting = [...levels];
await Promise.all(
  Array.from({ length: 4 }, async () => {
    for (let level = waiting.shift(); level; level = waiting.shift()) await play(level);
  }),
);
await browser.close();
await server.close();
console.log(`They lie in ${folder}`);
