// npm test: installs what is missing, then checks types, import directions, the game headless and in a browser.
import { availableParallelism } from 'node:os';
import { installPackages, needBrowser, run } from './machine.mjs';

installPackages();
const browser = needBrowser();
run('npx', ['tsc', '--noEmit', '-p', '.']);
run('node', ['tools/imports.mjs']);
run('node', ['tools/content.mjs']);
run('npx', ['vitest', 'run', `--maxWorkers=${Math.max(2, availableParallelism() - 1)}`], { CHROMIUM: browser });
