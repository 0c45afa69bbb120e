// npm run build: the finished page for a deployment, with everything in it, in build/game.
import { copyFileSync, existsSync, mkdirSync, readdirSync, renameSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { basename, join } from 'node:path';
import { contentBuild, finish, tell } from './content.mjs';
import { installPackages, onAllCores, root } from './machine.mjs';

/**
 * Packs the pictures tighter than the content build does: it takes its time, and players load a fifth less. Answers are
 * as small as they get.
 */
async function pack(folder, cache) {
  const { default: sharp } = await import('sharp');
  const files = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.webp') && !basename(file).startsWith('answer-'));
  const left = [...files];
  mkdirSync(cache, { recursive: true });
  const worker = async () => {
    for (let file = left.pop(); file; file = left.pop()) {
      tell('Packing the pictures', files.length - left.length, files.length);
      const packed = join(cache, basename(file));
      if (!existsSync(packed)) {
        await sharp(join(folder, file)).webp({ lossless: true }).toFile(`${packed}.draft`);
        renameSync(`${packed}.draft`, packed);
      }
      copyFileSync(packed, join(folder, file));
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
}

installPackages();
await onAllCores(async () => {
  const { build, runnerImport } = await import('vite');
  if ((await finish(await contentBuild())).length > 0) process.exit(1);
  const { module } = await runnerImport(`${root}tools/firstFiles.ts`, { root, configFile: false, logLevel: 'error' });
  await build({ root, logLevel: 'warn', plugins: [module.firstFiles()] });
  await pack(join(root, 'build/game/assets'), join(root, 'build/cache/packed'));
  console.log('The finished page lies in build/game');
});
