// npm run dev: serves the sources; a change to the code or the content reloads the page.
import { installPackages, root } from './machine.mjs';

installPackages();
const { createServer } = await import('vite');
const { buildContent } = await import('./content.mjs');

await buildContent();
const server = await createServer({ root, server: { host: '127.0.0.1' } });
await server.listen();
server.printUrls();

let building = null;
server.watcher.add(`${root}content`);
server.watcher.on('change', (file) => {
  if (!file.startsWith(`${root}content`) || building) return;
  // A moment's patience: editors write several files at once.
  building = new Promise((resolve) => setTimeout(resolve, 50))
    .then(() => buildContent())
    .then(() => server.ws.send({ type: 'full-reload' }))
    .catch((error) => console.error(error))
    .finally(() => (building = null));
});
