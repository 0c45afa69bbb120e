/*
 * Checks that a level ends in the way its recorded states demand, and not before the moment of
 * judgement. The refusal test plays real drags and looks at which picture is left. The other one
 * records mistakes directly and sends the words of the level's script as events, comparing the
 * ending before and after the last word.
 */
import { expect, it } from 'vitest';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import souls from '../../content/levels/15_28';
import ship from '../../content/levels/15_30';
import train from '../../content/levels/15_39';
import tonyTheBarber from '../../content/levels/15_146';
import { drag } from '../../content/kit/level';
import { Game } from '../harness/Game';

const refusal = [drag('不办', '托尼'), drag('真不办', '托尼')];

it.each([
  { when: 'before the haircut', road: refusal, ends: '顾客' },
  { when: 'in the middle of the haircut', road: [drag('剪刀', '托尼'), ...refusal], ends: '剪一半' },
])('lets a refusal $when end in its own way', async ({ road, ends }) => {
  const game = await Game.start();
  await game.open(tonyTheBarber.row);
  await game.play(road);
  await game.until('the loss', () => game.screen === 'ReviveUI');
  // Both pictures are looked up, so the test also fails when the other one is still visible.
  expect(['顾客', '剪一半'].filter((name) => game.find(name)!.shown)).toEqual([ends]);
});

const times = (count: number, word: string) => Array.from({ length: count }, () => word);

// The word that ends the level may itself have passed before. For the ship, updateWin15_30 goes by
// five times and ends it the sixth time; for the train, the first checkError passes and the second
// one ends it.
it.each([
  { level: souls, mistakes: [...'一二三四五六七'], passes: ['checkGameEnd', 'updateWrong'], ends: 'checkGameEnd' },
  { level: ship, mistakes: ['lose3'], passes: ['checkPeople', ...times(5, 'updateWin15_30')], ends: 'updateWin15_30' },
  { level: train, mistakes: ['over1'], passes: [...times(5, 'placeMoney'), 'checkError', 'placeMoney'], ends: 'checkError' },
])('lets mistakes pass in $level.name until it is time to judge', async ({ level, mistakes, passes, ends }) => {
  const game = await Game.start();
  await game.open(level.row);
  const { LevelBase } = await import('#script/game/LevelBase');
  const story = LevelBase.current() as LevelPre_15;
  const { EventManager } = await import('#script/manager/EventManager');
  const say = async (word: string) => {
    // Stands in for a script that has reached this word; the tick lets the level react before the
    // next one is sent.
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, word, null);
    await game.tick();
  };
  story.addHaveStates(mistakes);
  for (const word of passes) await say(word);
  expect(story.ending.hasBegun).toBe(false);
  await say(ends);
  expect(story.ending.hasBegun).toBe(true);
});
