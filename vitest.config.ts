import { defineConfig } from 'vitest/config';

/** The levels are played by several workers side by side. */
const TEAMS = 4;
const levels = 'tests/levels.test.ts';

export default defineConfig({
  test: {
    pool: 'threads',
    // Whatever hangs gives up by itself sooner: on a busy machine the same work only takes longer.
    testTimeout: 120_000,
    hookTimeout: 180_000,
    projects: [
      { extends: true, test: { name: 'game', include: ['tests/**/*.test.ts'], exclude: [levels] } },
      ...Array.from({ length: TEAMS }, (_, i) => ({
        extends: true as const,
        test: { name: `levels ${i + 1}`, include: [levels], env: { TEAM: String(i), TEAMS: String(TEAMS) } },
      })),
    ],
  },
});
