// npm run dev: serves the sources; the page shows at once what has changed in the code or the content.
import { contentBuild, finish } from './content.mjs';
import { handOut } from './handOut.mjs';
import { installPackages, onAllCores, root } from './machine.mjs';

installPackages();
await onAllCores(async () => {
  const { createServer } = await import('vite');
  let content;

  /** Faults in a sheet are told; the rest of the game goes on. */
  async function refresh() {
    try {
      const fresh = await contentBuild();
      content?.stop();
      content = fresh;
      await content.makeMenus();
      void finish(content);
    } catch (error) {
      console.error(error.message);
    }
  }
  await refresh();

  /** Whoever works on a level stays in it. */
  const stay = {
    name: 'stay-in-level',
    transformIndexHtml: () => [{ tag: 'script', attrs: { type: 'module', src: '/tools/dev/stay.ts' }, injectTo: 'body' }],
  };
  const plugins = [handOut(() => content), stay];
  const server = await createServer({ root, server: { host: '127.0.0.1' }, plugins });
  await server.listen();
  server.printUrls();

  let timer;
  let refreshing = Promise.resolve();
  server.watcher.add(`${root}content`);
  server.watcher.on('all', (_event, file) => {
    if (!file.startsWith(`${root}content`)) return;
    // A moment's patience: editors write several files at once.
    clearTimeout(timer);
    timer = setTimeout(() => {
      refreshing = refreshing.then(refresh).then(() => server.ws.send('content', content.changed));
    }, 50);
  });
});
