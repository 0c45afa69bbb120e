import { build, type Plugin, type Rolldown } from 'vite';
import { root } from '../machine.mjs';

/** Pixi has parts for pages only, which it would load where there is one. */
const withoutPageParts: Plugin = {
  name: 'without-page-parts',
  transform: {
    filter: { id: /pixi\.js.*(browser|webworker)Ext\.mjs$/ },
    handler: (code) => code.replace(/await import\([^)]*\)/, ''),
  },
};

/**
 * A script that needs nothing but its host. Hosts differ in how scripts reach each other, and all have one scope that
 * their scripts share: there the parts of the game find each other. Of a page it has two names, and no more of those that a
 * host may imitate.
 */
const alone = (code: string) => `(function (globalThis) {
  'use strict';
  var exports = (globalThis.comicLevels = globalThis.comicLevels || {});
  var require = function () { return exports; };
  var performance = globalThis.performance || Date;
  var navigator = { userAgent: '' };
  var window, document;
  (function () {${code}})();
})(typeof GameGlobal === 'object' ? GameGlobal : globalThis);
`;

export interface Scripts {
  game: string;
  /** Those of single levels. */
  levels: string;
}

/** The same for all hosts. */
export async function buildScripts(): Promise<Scripts> {
  const { output } = (await build({
    root,
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    plugins: [withoutPageParts],
    build: {
      write: false,
      target: 'es2015',
      modulePreload: false,
      rolldownOptions: {
        input: { older: 'src/engine/platform/host/older.ts', game: 'src/miniGame.ts', levels: 'src/script/everyLevelScript.ts' },
        preserveEntrySignatures: 'strict',
        output: { format: 'cjs' },
      },
    },
  })) as Rolldown.RolldownOutput;
  const chunks = output as Rolldown.OutputChunk[];
  const codeOf = (entry?: string) => alone(chunks.find(({ isEntry, name }) => (entry ? name === entry : !isEntry))!.code);
  return { game: codeOf('older') + codeOf() + codeOf('game'), levels: codeOf('levels') };
}
