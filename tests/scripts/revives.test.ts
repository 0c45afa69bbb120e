/*
 * Takes a table of levels through one and the same course: lose by the level's own losing road,
 * revive, then win with what is left of the winning road. The number beside a level says how many
 * winning steps its losing road has already done for good. Besides the win, the game's log has to
 * be free of certain complaints. A new level joins with one more row.
 */
import { expect, it } from 'vitest';
import notAsPictured from '../../content/levels/14_9';
import clayWarrior from '../../content/levels/14_10';
import pigWedding from '../../content/levels/14_11';
import beautyBlogger from '../../content/levels/15_185';
import ghostsKnock from '../../content/levels/15_186';
import littleTyrant from '../../content/levels/15_187';
import bigRoach from '../../content/levels/15_189';
import wifeCake from '../../content/levels/15_191';
import homeAlone from '../../content/levels/15_192';
import nobodyInBed from '../../content/levels/15_194';
import houseOfCats from '../../content/levels/15_201';
import sickLeave from '../../content/levels/15_204';
import onTheDot from '../../content/levels/15_214';
import emptyKitchen from '../../content/levels/15_209';
import danceFever from '../../content/levels/15_205';
import tricycle from '../../content/levels/15_248';
import tastingCook from '../../content/levels/15_195';
import tenthTutor from '../../content/levels/15_196';
import coldFish from '../../content/levels/15_198';
import nationalTreasure from '../../content/levels/15_202';
import becomeImmortal from '../../content/levels/15_206';
import hauntedHouseExit from '../../content/levels/15_208';
import catOrConsort from '../../content/levels/15_210';
import artOrRubbish from '../../content/levels/15_215';
import midnightMilk from '../../content/levels/15_216';
import slimCamp from '../../content/levels/15_211';
import paintingsOnHoliday from '../../content/levels/15_212';
import nineSuitors from '../../content/levels/15_219';
import husbandStorage from '../../content/levels/15_227';
import sameGown from '../../content/levels/15_257';
import upstairsReader from '../../content/levels/15_221';
import closeYourEyes from '../../content/levels/15_224';
import shrimpAscends from '../../content/levels/15_250';
import bossDouble from '../../content/levels/15_252';
import pickyGroom from '../../content/levels/15_253';
import oneCentimetre from '../../content/levels/15_256';
import upstairsSings from '../../content/levels/15_258';
import { Game } from '../harness/Game';

/** The losing road begins with so many steps of the winning one, which stay done. */
it.each([
  { level: notAsPictured, done: 0 },
  { level: clayWarrior, done: 1 },
  { level: pigWedding, done: 0 },
  { level: beautyBlogger, done: 3 },
  { level: ghostsKnock, done: 1 },
  { level: littleTyrant, done: 1 },
  { level: bigRoach, done: 1 },
  { level: wifeCake, done: 1 },
  { level: homeAlone, done: 0 },
  { level: nobodyInBed, done: 0 },
  { level: houseOfCats, done: 0 },
  { level: sickLeave, done: 0 },
  { level: danceFever, done: 0 },
  { level: emptyKitchen, done: 0 },
  { level: onTheDot, done: 2 },
  { level: shrimpAscends, done: 8 },
  { level: tricycle, done: 0 },
  { level: bossDouble, done: 0 },
  { level: pickyGroom, done: 0 },
  { level: oneCentimetre, done: 0 },
  { level: upstairsSings, done: 1 },
  { level: husbandStorage, done: 1 },
  { level: sameGown, done: 1 },
  { level: tastingCook, done: 3 },
  { level: tenthTutor, done: 0 },
  { level: coldFish, done: 0 },
  { level: nationalTreasure, done: 0 },
  { level: becomeImmortal, done: 0 },
  { level: hauntedHouseExit, done: 2 },
  { level: catOrConsort, done: 0 },
  { level: artOrRubbish, done: 0 },
  { level: midnightMilk, done: 0 },
  { level: nineSuitors, done: 0 },
  { level: slimCamp, done: 0 },
  { level: paintingsOnHoliday, done: 0 },
  { level: upstairsReader, done: 0 },
  { level: closeYourEyes, done: 0 },
])('$level.name can still be won after a revive', async ({ level, done }) => {
  // Every row starts a game of its own, so the log read at the end belongs to this level alone.
  const game = await Game.start();
  await game.open(level.row);
  // A level in this table needs a losing road; the exclamation mark only quiets the compiler and
  // would let an absent one through.
  await game.play(level.roads.lose!, 'ReviveUI');
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  // Gives the level a second to set itself up again before the road goes on.
  await game.tick(1);
  // With done at 3 the road goes on at its fourth step; with 0 it is played from the start. Too
  // high a number would skip a step that the revive has taken back, too low a one would repeat a
  // step that still counts.
  await game.play(level.roads.win.slice(done), 'WinUI');
  await game.until('the win', () => game.screen === 'WinUI');
  // Reaching the win is not enough: a node that was not found or an animation that does not exist
  // may only leave a line in the log. The lines cover the loss and the revive too, and comparing
  // them with an empty list prints the guilty ones when the test fails.
  expect(game.logs.filter((line) => /找不到|Error|has no animation/.test(line))).toEqual([]);
});
