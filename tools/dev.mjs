// npm run dev: serves the sources; a change to the code or the content reloads the page.
import { installPackages, root } from './machine.mjs';

installPackages();
const { createServer } = await import('vite');
const { buildContent } = await import('./content.mjs');

/** Faults in a sheet are told; the rest of the game goes on. */
const refresh = () => buildContent().catch((error) => console.error(error.message));
await refresh();
const server = await createServer({ root, server: { host: '127.0.0.1' } });
await server.listen();
server.printUrls();

let timer;
let building = Promise.resolve();
server.watcher.add(`${root}content`);
server.watcher.on('all', (_event, file) => {
  if (!file.startsWith(`${root}content`)) return;
  // A moment's patience: editors write several files at once.
  clearTimeout(timer);
  timer = setTimeout(() => {
    building = building.then(refresh).then(() => server.ws.send({ type: 'full-reload' }));
  }, 50);
});
