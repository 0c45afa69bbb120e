import { createRequire } from 'node:module';
import { join } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';

/** Modules that can't be found only break the sheets that import them, when those are run. */
const missingModules: Plugin = {
  name: 'missing-modules',
  resolveId: { order: 'post', handler: (id, importer) => (importer ? { id, external: true } : null) },
};

/** Picture sets are large: they are read when a sheet runs instead of being copied into every build. */
const packagedJson: Plugin = {
  name: 'packaged-json',
  load: {
    order: 'pre',
    filter: { id: /node_modules.*\.json$/ },
    handler: (id) => {
      const file = JSON.stringify(id);
      const code = `import { createRequire } from 'node:module'; export default createRequire(${file})(${file});`;
      return { code, moduleType: 'js' };
    },
  },
};

/**
 * Makes sheets ready to run and returns their files by source. Bundling them together takes a fraction of the time
 * of importing hundreds of modules one by one, and a file has a new name only if the sheet or something that it
 * uses has changed.
 */
export async function makeModules(
  root: string,
  sources: readonly string[],
  folder: string,
): Promise<Map<string, string>> {
  const { output } = (await build({
    root,
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    plugins: [missingModules, packagedJson],
    // The figures measure their parts with the painter, which is no JavaScript.
    ssr: { noExternal: true, external: ['@resvg/resvg-js'] },
    build: {
      ssr: true,
      target: 'node20',
      outDir: folder,
      emptyOutDir: false,
      minify: false,
      sourcemap: true,
      rolldownOptions: {
        input: [...sources],
        output: { entryFileNames: '[name]-[hash].mjs', chunkFileNames: 'shared/[name]-[hash].mjs' },
      },
    },
  })) as Rolldown.RolldownOutput;
  const entries = output.filter((file) => file.type === 'chunk' && file.isEntry) as Rolldown.OutputChunk[];
  return new Map(entries.map((entry) => [entry.facadeModuleId!, join(folder, entry.fileName)]));
}

/** Runs a finished module, apart from whatever runs the build itself. */
export const runModule = createRequire(import.meta.url) as (file: string) => unknown;
