import { defineConfig } from 'vite';

// build/public holds the content build's bundles; build/game is the finished page.
export default defineConfig({
  base: './',
  publicDir: 'build/public',
  build: { outDir: 'build/game', emptyOutDir: true, target: 'es2022' },
});
