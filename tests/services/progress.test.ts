/*
 * Checks which levels are open, and for how long, by running the whole game several times on one
 * device. The device is a Map that the test hands to each start, and the clock is set to a number
 * of hours after the first morning. What a later run still knows must therefore have come through
 * the Map.
 */
import { expect, test } from 'vitest';
import { Game } from '../harness/Game';
import { levels, menus } from './menus';

const HOUR = 3_600_000;
/**
 * Half past the hour matters: the tests below look a few minutes before and after a clock hour
 * turns.
 */
const MORNING = Date.UTC(2026, 2, 3, 10, 30);

/** A run of the game on the same device, so many hours later. */
async function start(storage: Map<string, string>, hours = 0, catalogue = levels(3)) {
  const game = await Game.start({ files: menus(catalogue), storage, now: MORNING + hours * HOUR });
  await game.until('the selection', () => game.screen === 'LevelUI');
  await game.tick(0.5);
  // Asked for after the game has started, in each run anew, so no manager is held over from the
  // top of the file.
  const { LevelManager } = await import('#script/manager/LevelManager');
  // A function and not a list, so a test can ask again after it has changed something in the same
  // run.
  const isOpen = () => LevelManager.ins.json!.map(({ type, lv }) => LevelManager.ins.isLevelUnlock(type, lv));
  return { levels: LevelManager.ins, isOpen };
}

test('hidden levels are left out, and the first that shows is open', async () => {
  const catalogue = levels(5).map((row, i) => ({ ...row, display: i > 1 }));
  const { levels: { json }, isOpen } = await start(new Map(), 0, catalogue);
  expect(json!.map(({ lv }) => lv)).toEqual([3, 4, 5]);
  expect(isOpen()).toEqual([true, false, false]);
});

test('what is bought holds until the 25th hour begins; what was won holds for good', async () => {
  const device = new Map<string, string>();
  const first = await start(device);
  // Levels 1 and 2 of three. The calls below act on whichever of them curLvInfo holds.
  const [won, bought] = first.levels.json!;
  first.levels.curLvInfo = won!;
  first.levels.finishCurrentLevel();
  first.levels.curLvInfo = bought!;
  first.levels.unlockCurrentLevelTemp();
  first.levels.unlockLevelTip1();
  first.levels.unlockLevelTip2();

  // From 10:30, 24.45 hours lead to 10:57 on the next day and 24.55 hours to 11:03, so the
  // purchase ends as the clock hour turns. The two tips go with it: the answer state falls from 2
  // to 0.
  for (const [hours, isBoughtOpen] of [[24.45, true], [24.55, false]] as const) {
    const { levels: later, isOpen } = await start(device, hours);
    later.curLvInfo = bought!;
    expect([isOpen(), later.getAnswerState()]).toEqual([[true, isBoughtOpen, false], isBoughtOpen ? 2 : 0]);
  }
});

test('three videos, with a restart in between, open all levels for a day', async () => {
  const device = new Map<string, string>();
  (await start(device)).levels.watchAllVideo();
  const { levels: next, isOpen } = await start(device, 100);
  next.watchAllVideo();
  // Two videos, one of them from the run 100 hours earlier, open nothing yet. The day counts from
  // the third, so hour 124 is still inside and hour 125 is not.
  expect(isOpen()).toEqual([true, false, false]);
  next.watchAllVideo();
  expect(isOpen()).toEqual([true, true, true]);
  expect((await start(device, 124)).isOpen()).toEqual([true, true, true]);
  expect((await start(device, 125)).isOpen()).toEqual([true, false, false]);
});

test('the list of a streamer goes round, also with a level that stands in it twice', async () => {
  const { levels: catalogue } = await start(new Map());
  const [a, b] = catalogue.json!;
  // The list is 1, 1, 2. Looking up the current level by its number alone would find the first
  // entry each time and never get to level 2.
  for (const level of [a!, a!, b!]) catalogue.addLiveLv(level);
  catalogue.isLiveing = true;
  // Each answer becomes the current level before the next question, as when a streamer plays on.
  const played = Array.from({ length: 4 }, () => (catalogue.curLvInfo = catalogue.getFollowingLevel())!.lv);
  expect(played).toEqual([1, 1, 2, 1]);

  // Outside a stream nothing goes round: the last level of the catalogue has no successor.
  catalogue.isLiveing = false;
  catalogue.curLvInfo = catalogue.json!.at(-1)!;
  expect(catalogue.getFollowingLevel()).toBeNull();
});
