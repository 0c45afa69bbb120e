// npm run monkey -- 15_1 23_7 …: touches levels at random, 10,000 times each, and tells what went wrong with its seed.
// Without names it plays all. SEED=7, TOUCHES=1000 and WORKERS=4 are settings.
import { installPackages, run } from './machine.mjs';

installPackages();
const levels = process.argv.slice(2);
run('node', ['tools/content.mjs', ...levels]);
run('npx', ['vitest', 'run', '--config', 'tests/monkey/vitest.config.ts'], { LEVELS: levels.join(' ') });
