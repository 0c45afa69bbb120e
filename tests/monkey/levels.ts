/*
 * Registers one test per chosen level and plays it in games of up to 1000 touches, each with the
 * next seed, gathering the faults of all games before the test fails.
 */
import { it } from 'vitest';
import { catalogue } from '../../content/catalogue';
import { Monkey } from './Monkey';

/** Touches of one game. A fault comes again with its seed alone. */
const GAME = 1000;
const { LEVELS = '', SEED = 1, TOUCHES = 10_000, TEAM = 0, TEAMS = 1 } = process.env;
const levels = catalogue.filter(({ name }) => !LEVELS || LEVELS.split(' ').includes(name));

/**
 * With TEAMS=2, TEAM=1 takes indices 1, 3, 5: no level is played twice.
 */
const mine = levels.filter((_, i) => i % Number(TEAMS) === Number(TEAM));

for (const level of mine) {
  it(level.name, async () => {
    const faults: string[] = [];
    for (let seed = Number(SEED), left = Number(TOUCHES); left > 0; seed++, left -= GAME) {
      const fault = await Monkey.play(level, seed, Math.min(GAME, left));
      if (fault) faults.push(`SEED=${seed}: ${fault}`);
    }
    if (faults.length > 0) throw new Error(faults.join('\n'));
  });
}
