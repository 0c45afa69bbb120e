import { defineConfig } from 'vite';

// build/public holds the content build's bundles; build/game is the finished page.
export default defineConfig({
  base: './',
  publicDir: 'build/public',
  build: {
    outDir: 'build/game',
    emptyOutDir: true,
    target: 'es2022',
    rolldownOptions: {
      output: {
        // A level's script comes in a file of its own; all that levels share is there by then.
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [{ name: 'game', test: /[\\/]script[\\/]game[\\/](?!Game_\d+[\\/](level_?|game)\d+_(lv)?\d+)/i }],
        },
      },
    },
  },
});
