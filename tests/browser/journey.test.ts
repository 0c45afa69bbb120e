/*
 * Plays the game in a browser as a visitor would, and checks what is kept after a reload and how
 * the start recovers from a missing file. The first test puts a PagePlayer into the page, which
 * presses buttons by name and waits for screens; its steps build on each other, so their order
 * matters. The second works without a player and blocks files through the browser's routes. Both
 * share one browser, but each opens a page of its own.
 */
import type { Route } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import firstDate from '../../content/levels/15_2';
import wakeGrandpa from '../../content/levels/15_1';
import { press, type Road } from '../../content/kit/level';
import type { PagePlayer } from '../harness/PagePlayer';
import { startBrowser, type TestBrowser } from './browser';

let browser: TestBrowser;
beforeAll(async () => (browser = await startBrowser()));
afterAll(() => browser.close());

/**
 * Lives in the page, and only after meet has put it there.
 */
declare const player: PagePlayer;

it('goes from the first tile to kept progress: a hint, a loss, a win, more tries, the settings, a new visit', async () => {
  const page = await browser.open('', { viewport: { width: 412, height: 915 }, isMobile: true, hasTouch: true });
  // Given as text so that the page itself runs the import; inside a function the test runner would
  // rewrite it. The void keeps the player from being sent back as the result.
  const meet = () =>
    page.evaluate(`import('/tests/harness/PagePlayer.ts').then(({ PagePlayer }) => void (globalThis.player = new PagePlayer()))`);
  /** Goes on until that screen has come to rest. */
  const play = (road: Road, screen: string) =>
    page.evaluate(
      async ([steps, end]) => {
        await player.play(steps as Road, end as string);
        await player.until(end as string, () => player.screen === end);
        // The screen's name can be right while it still moves, so a little game time passes before
        // the next press.
        await player.tick(0.6);
      },
      [road, screen] as const,
    );

  await meet();
  await play([], 'recommendUI');
  await play([press('closeBtn')], 'LevelUI');
  await play([press('lvItem')], 'LevelPre_15');
  await play([press('tipBtn')], 'TipUI');
  await play([press('closeBtn')], 'LevelPre_15');
  await play(wakeGrandpa.roads.lose!, 'OverUI');
  await play([press('againBtn')], 'LevelPre_15');
  await play(wakeGrandpa.roads.win, 'WinUI');
  await play([press('nextBtn')], 'LevelPre_15');
  // This is the second level, reached by nextBtn. Both levels show a screen of the same name, so
  // the name alone does not tell them apart.
  await play(firstDate.roads.lose!, 'StepUI');
  await play([press('addBtn')], 'LevelPre_15');
  await play([press('returnBtn')], 'BackUI');
  await play([press('homeBtn')], 'LevelUI');
  await play([press('closeBtn')], 'LockLvUI');
  await play([press('closeBtn')], 'startUI');
  await play([press('settingBtn')], 'settingUI');
  // Switching the music off leaves a setting in storage, which is looked for after the reload.
  await play([press('musicBtn'), press('closeBtn')], 'startUI');
  await play([press('startBtn')], 'LevelUI');
  // Sorted, because the order of the keys in storage is not fixed and the two texts are compared
  // as a whole.
  const kept = () => JSON.stringify(Object.entries(localStorage).sort());
  const before = await page.evaluate(kept);

  await page.reload();
  // The reload has wiped the page's globals, and the player with them.
  await meet();
  await play([], 'LevelUI');
  expect(before).toContain('isPlayBG","0"');
  expect(await page.evaluate(kept)).toBe(before);
  const locks = () => player.find('ListView')!.findComponents('LevelItem').map(({ node }) => node.find('suo')!.active);
  // With the first level won, the second tile has no lock either, while the third still shows one.
  expect((await page.evaluate(locks)).slice(0, 3)).toEqual([false, false, true]);
}, 180_000);

it('says so when one of the first files is missing, and starts after a tap', async () => {
  const page = await browser.open('');
  // Either screen will do, since it depends on the earlier visits which one comes.
  const selection = () => page.waitForFunction(() => ['LevelUI', 'recommendUI'].includes(document.documentElement.dataset.screen ?? ''));
  await selection();
  for (const file of ['**/assets/resources/*.webp', '**/src/main.ts']) {
    // Only one request fails; the next one for such a file gets through, so a later try can
    // succeed.
    await page.route(file, (route) => route.abort(), { times: 1 });
    await page.reload();
    const retry = page.getByText('点击屏幕重试');
    // A server that is being updated would send another page.
    const updates = (route: Route) => route.fulfill({ contentType: 'text/html', body: '维护中' });
    // Now the page's own address answers with something that is not the game. The tap must then
    // leave the message where it is, and only the tap after unroute starts the game.
    await page.route(page.url(), updates);
    await retry.click();
    await retry.waitFor();
    await page.unroute(page.url(), updates);
    await retry.click();
    await selection();
  }
});
