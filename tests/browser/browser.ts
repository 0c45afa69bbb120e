import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { createServer } from 'vite';
import { openBrowser, root } from '../../tools/machine.mjs';

export interface TestBrowser {
  /** Opens a page of this project, by its folder, in a window of its own. The last one is closed. */
  open(path: string, window?: BrowserContextOptions): Promise<Page>;
  close(): Promise<void>;
}

export async function startBrowser(): Promise<TestBrowser> {
  // Several tests may serve at once, each from what it has read itself.
  const cacheDir = mkdtempSync(join(tmpdir(), 'page-'));
  const server = await createServer({
    root,
    logLevel: 'error',
    cacheDir,
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
  });
  await server.listen();
  const browser = await openBrowser();
  let page: Page | null = null;
  return {
    async open(path, window) {
      await page?.close();
      page = await browser.newPage(window);
      page.on('pageerror', (error) => console.error(error));
      await page.goto(new URL(path, server.resolvedUrls!.local[0]).href);
      return page;
    },
    async close() {
      await browser.close();
      await server.close();
      rmSync(cacheDir, { recursive: true, force: true });
    },
  };
}
