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
        // A level's script comes in two files at most: its own, and all that such scripts share.
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [{ name: 'level-scripts', test: /[\\/]Game_\d+[\\/](script[\\/]|\w+_Base)|[\\/]duel[\\/]Duel(Stage|Rules)?\.ts/ }],
        },
      },
    },
  },
});
