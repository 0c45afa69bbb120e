// npm start: installs what is missing, builds the game with its content and serves it.
import { installPackages, root } from './machine.mjs';

installPackages();
const { build, preview } = await import('vite');
const { buildContent } = await import('./content.mjs');

await buildContent();
await build({ root, logLevel: 'warn' });
const server = await preview({ root, preview: { host: '127.0.0.1' } });
console.log('The game is ready:');
server.printUrls();
