import { createReadStream, existsSync } from 'node:fs';
import { extname } from 'node:path';
import { root } from './machine.mjs';

const TYPES = { '.json': 'application/json', '.webp': 'image/webp', '.png': 'image/png', '.woff2': 'font/woff2' };

/** Serves the bundles while they are being made: who asks for a level that is not there yet waits for it alone. */
export function handOut(build) {
  const answer = async (request, response, next) => {
    const { pathname } = new URL(request.url, 'http://localhost');
    const [, folder] = /^\/assets\/(?:([\w-]+)\/)?[\w-]+\.\w+$/.exec(pathname) ?? [];
    if (folder) await build()?.want(folder);
    const file = `${root}build/public${pathname}`;
    const type = TYPES[extname(pathname)];
    if (!type || !existsSync(file)) return next();
    response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-cache' });
    createReadStream(file).pipe(response);
  };
  const serve = (server) => void server.middlewares.use(answer);
  return { name: 'hand-out', configureServer: serve, configurePreviewServer: serve };
}
