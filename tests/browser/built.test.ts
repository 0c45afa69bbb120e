import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { build, preview, type Rolldown } from 'vite';
import { firstFiles } from '../../tools/firstFiles';
import { handOut } from '../../tools/handOut.mjs';
import { openBrowser, root } from '../../tools/machine.mjs';

it('starts as a finished page, where a level brings its script in two files at most', async () => {
  const page = { outDir: mkdtempSync(join(tmpdir(), 'page-')), emptyOutDir: true, copyPublicDir: false };
  const { output } = (await build({ root, logLevel: 'warn', build: page, plugins: [firstFiles()] })) as Rolldown.RolldownOutput;
  const chunks = new Map(output.flatMap((file) => (file.type === 'chunk' ? [[file.fileName, file] as const] : [])));
  /** With all that comes before it. */
  const filesOf = (name: string, files = new Set<string>()) => {
    if (files.has(name)) return files;
    files.add(name);
    for (const each of chunks.get(name)!.imports) filesOf(each, files);
    return files;
  };
  const first = filesOf([...chunks.values()].find((chunk) => chunk.isEntry)!.fileName);
  const scripts = [...chunks.values()].filter((chunk) => chunk.isDynamicEntry).map((chunk) => chunk.fileName);
  const own = scripts.map((name) => [...filesOf(name)].filter((file) => !first.has(file)));
  expect(own.filter((files) => files.length > 2)).toEqual([]);

  const plugins = [handOut(() => null)];
  const server = await preview({ root, build: page, preview: { host: '127.0.0.1', port: 0 }, plugins });
  const browser = await openBrowser();
  try {
    const tab = await browser.newPage();
    const asked: string[] = [];
    tab.on('request', (request) => asked.push(request.url()));
    await tab.goto(server.resolvedUrls!.local[0]!);
    // The game takes all that the page has asked for, and asks for none of it again.
    await tab.waitForFunction('document.documentElement.dataset.screen && Object.keys(firstFiles).length === 0');
    expect(asked.filter((url, i) => asked.indexOf(url) < i)).toEqual([]);
    const load = `(name) => import(new URL(name, location.href).href)`;
    await tab.evaluate(`Promise.all(${JSON.stringify(scripts)}.map(${load})).then(() => null)`);
  } finally {
    await browser.close();
    await server.close();
    rmSync(page.outDir, { recursive: true });
  }
});
