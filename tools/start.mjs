// npm start: installs what is missing and serves the game. The levels are made while it can be played.
import { contentBuild, finish } from './content.mjs';
import { handOut } from './handOut.mjs';
import { installPackages, onAllCores, root } from './machine.mjs';

installPackages();
await onAllCores(async () => {
  const { build, preview } = await import('vite');
  const content = await contentBuild();
  // The finished page, with all levels in it, comes from `npm run build`.
  const page = { outDir: 'build/page', copyPublicDir: false };
  await Promise.all([build({ root, logLevel: 'warn', build: page }), content.makeMenus()]);
  const server = await preview({ root, build: page, preview: { host: '127.0.0.1' }, plugins: [handOut(() => content)] });
  console.log('The game is ready:');
  server.printUrls();
  await finish(content);
});
