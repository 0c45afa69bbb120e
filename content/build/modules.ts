import Module, { createRequire } from 'node:module';
import { dirname, join, relative } from 'node:path';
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

/** What each file imports. */
export type Imports = Record<string, readonly string[]>;

const noteImports = (root: string, imports: Imports): Plugin => ({
  name: 'note-imports',
  moduleParsed({ id, importedIds }) {
    const names = importedIds.filter((each) => each.startsWith(root) && !each.includes('node_modules'));
    if (id.startsWith(root)) imports[relative(root, id)] = names.map((each) => relative(root, each));
  },
});

/** Nothing is written there. */
const placeIn = (root: string) => join(root, 'build/modules');

async function chunksOf(root: string, input: readonly string[], plugins: Plugin[], { sourcemap, ...output }: Rolldown.OutputOptions) {
  const made = (await build({
    root,
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    plugins,
    // The figures measure their parts with the painter, which is no JavaScript.
    ssr: { noExternal: true, external: ['@resvg/resvg-js'] },
    build: {
      ssr: true,
      outDir: placeIn(root),
      write: false,
      target: 'node20',
      minify: false,
      sourcemap,
      rolldownOptions: { input: [...input], output: { format: 'cjs', exports: 'named', ...output } },
    },
  })) as Rolldown.RolldownOutput;
  return made.output.filter((file) => file.type === 'chunk');
}

/** A module with all that it uses, as code that runs anywhere. */
export async function makeScript(root: string, source: string): Promise<string> {
  const [chunk] = await chunksOf(root, [source], [packagedJson], { codeSplitting: false });
  const home = JSON.stringify(join(root, 'package.json'));
  return `((require, exports) => {\n${chunk!.code}\n})(require('node:module').createRequire(${home}), {})`;
}

interface Modules {
  /** Runs a sheet, apart from whatever runs the build itself. */
  run(source: string): unknown;
  imports: Imports;
}

/**
 * Makes sheets ready to run. Bundling them together takes a fraction of the time of importing hundreds of modules one by
 * one. They stay in memory, and go when nobody needs them any more.
 */
export async function makeModules(root: string, sources: readonly string[]): Promise<Modules> {
  const imports: Record<string, string[]> = {};
  const place = placeIn(root);
  const chunks = await chunksOf(root, sources, [missingModules, packagedJson, noteImports(root, imports)], {
    entryFileNames: '[name]-[hash].cjs',
    chunkFileNames: 'shared/[name]-[hash].cjs',
    sourcemap: 'inline',
  });
  const run = runner(new Map(chunks.map(({ fileName, code }) => [join(place, fileName), code])));
  const entries = new Map(chunks.map((chunk) => [chunk.facadeModuleId, join(place, chunk.fileName)]));
  return { imports, run: (source) => run(entries.get(source)!) };
}

/** Runs chunks of code that ask for each other. */
function runner(codes: ReadonlyMap<string, string>): (file: string) => unknown {
  const ran = new Map<string, { exports: unknown }>();
  const elsewhere = createRequire(import.meta.url);
  return function run(file) {
    const known = ran.get(file);
    if (known) return known.exports;
    const module = new Module(file) as Module & { _compile(code: string, file: string): void };
    module.filename = file;
    module.require = ((id: string) => (id.startsWith('.') ? run(join(dirname(file), id)) : elsewhere(id))) as NodeJS.Require;
    ran.set(file, module);
    try {
      module._compile(codes.get(file)!, file);
    } catch (error) {
      ran.delete(file);
      throw error;
    }
    return module.exports;
  };
}
