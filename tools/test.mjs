// npm test: installs what is missing, then checks types, import directions, the game headless and in a browser.
// npm test -- 15_1 23_7 …: makes these levels alone and plays their roads.
import { availableParallelism } from 'node:os';
import { installPackages, needBrowser, run } from './machine.mjs';

const levels = process.argv.slice(2);
installPackages();
run('npx', ['tsc', '--noEmit', '-p', '.']);
run('node', ['tools/imports.mjs']);
run('node', ['tools/content.mjs', ...levels]);
if (levels.length > 0) {
  run('npx', ['vitest', 'run', '--project', 'levels 1'], { LEVELS: levels.join(' ') });
} else {
  run('npx', ['vitest', 'run', `--maxWorkers=${Math.max(2, availableParallelism() - 1)}`], { CHROMIUM: needBrowser() });
}
