/*
 * Plays the win and loss roads of the catalogue, a new game for each, until the expected screen
 * comes up. A winning road pauses before its last step to see that a usable hint is offered there,
 * and a loss ending in ReviveUI goes on through a revive to a win. Afterwards the log must be free
 * of complaints.
 */
import { expect, it } from 'vitest';
import { catalogue } from '../content/catalogue';
import type { RoadStep } from '../content/kit/level/road';
import { Game } from './harness/Game';

const roads = catalogue.flatMap((level) => [
  { name: `${level.name} is won`, level, road: level.roads.win, end: 'WinUI' },
  ...(level.roads.lose ? [{ name: `${level.name} is lost`, level, road: level.roads.lose, end: level.lostOn }] : []),
]);

/**
 * With TEAMS=3 and TEAM=1 the roads at index 1, 4, 7 and so on run here; LEVELS, names separated
 * by spaces, overrides both.
 */
const { TEAM = 0, TEAMS = 1, LEVELS } = process.env;
const isMine = LEVELS
  ? ({ level }: (typeof roads)[0]) => LEVELS.split(' ').includes(level.name)
  : (_: unknown, i: number) => i % Number(TEAMS) === Number(TEAM);

it.each(roads.filter(isMine))('$name', async ({ level, road, end }) => {
  const game = await Game.start();
  await game.open(level.row);
  if (end === 'WinUI') {
    await game.play(road.slice(0, -1), end);
    expect(await hintBefore(game, road.at(-1)!), 'the hint before the last deed').not.toMatch(/^$|已完成所有|暂无提示/);
    await game.play(road.slice(-1), end);
  } else await game.play(road, end);
  await game.until(end, () => game.screen === end);
  if (end === 'ReviveUI') {
    await game.tap('reviveBtn');
    await game.tick(3);
    // A numeric revived is an index into the winning road, from which play resumes.
    const { win, revived = await game.nextOf(win) } = level.roads;
    await game.play(typeof revived === 'number' ? win.slice(revived) : revived, 'WinUI');
    await game.until('the win after a revive', () => game.screen === 'WinUI');
  }
  expect(game.logs.filter((line) => /找不到|Error|has no /.test(line))).toEqual([]);
});

/** What a player reads who pays for a hint there. */
async function hintBefore(game: Game, step: RoadStep): Promise<string> {
  const [{ LevelBase }, { fittingHint }] = await Promise.all([import('#script/game/LevelBase'), import('#script/ui/hints')]);
  await game.nextOf([step], 'WinUI');
  const key = LevelBase.current()?.interJson?.keyInfo;
  return key ? (fittingHint(key, false) ?? '') : '';
}
