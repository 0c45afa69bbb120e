/*
 * Splits the random play over WORKERS projects, giving each its own TEAM number and the common
 * TEAMS count, and prints a level's result as soon as its test ends.
 */
import { fileURLToPath } from 'node:url';
import type { TestCase } from 'vitest/node';
import { defineConfig } from 'vitest/config';

const { WORKERS = 2 } = process.env;

/** A level's faults show as soon as it has been played. */
const teller = {
  onTestCaseResult(level: TestCase): void {
    const { errors = [] } = level.result();
    console.log(`${level.name}: ${errors.map(({ message }) => message).join('\n') || 'nothing wrong'}`);
  },
};

/**
 * A testTimeout of 0 means no limit: by default one test plays ten games.
 */
export default defineConfig({
  test: {
    root: fileURLToPath(new URL('../..', import.meta.url)),
    pool: 'threads',
    testTimeout: 0,
    reporters: [teller],
    projects: Array.from({ length: Number(WORKERS) }, (_, i) => ({
      extends: true as const,
      test: { name: `monkey ${i + 1}`, include: ['tests/monkey/levels.ts'], env: { TEAM: String(i), TEAMS: String(WORKERS) } },
    })),
  },
});
