// npm run dev: serves the sources; the page shows at once what has changed in the code or the content.
import { contentBuild, finish } from './content.mjs';
import { handOut } from './handOut.mjs';
import { installPackages, onAllCores, root } from './machine.mjs';

installPackages();
await onAllCores(async () => {
  const { createServer } = await import('vite');
  let content;

  /** Whoever works on a level stays in it. */
  const stay = {
    name: 'stay-in-level',
    transformIndexHtml: () => [{ tag: 'script', attrs: { type: 'module', src: '/tools/dev/stay.ts' }, injectTo: 'body' }],
  };
  const plugins = [handOut(() => content), stay];
  const server = await createServer({ root, server: { host: '127.0.0.1' }, plugins });

  /** Faults in a sheet are told, in the page too; the rest of the game goes on. */
  function tellPage(faults) {
    if (faults.length > 0) server.ws.send({ type: 'error', err: { message: faults.join('\n'), stack: '' } });
  }

  async function refresh() {
    try {
      const fresh = await contentBuild();
      content?.stop();
      content = fresh;
      await content.makeMenus();
      server.ws.send('content', content.changed);
      void finish(content).then(tellPage);
    } catch (error) {
      console.error(error.message);
      tellPage([error.message]);
    }
  }
  await refresh();
  await server.listen();
  server.printUrls();
  console.log(`  A level opens by its number: ${server.resolvedUrls.local[0]}?15_1`);

  // A duel's clips and animations come from its script.
  const sources = ['content', 'src/script/game'].map((folder) => `${root}${folder}/`);
  let timer;
  let refreshing = Promise.resolve();
  server.watcher.add(sources);
  server.watcher.on('all', (_event, file) => {
    if (!sources.some((folder) => file.startsWith(folder))) return;
    // A moment's patience: editors write several files at once.
    clearTimeout(timer);
    timer = setTimeout(() => {
      refreshing = refreshing.then(refresh);
    }, 50);
  });
});
