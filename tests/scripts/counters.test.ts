/*
 * Plays levels of the catalogue, partly along their own roads, and checks what depends on several
 * things having come together: a visitor, a hiding place, a single ending. It also checks that a
 * level left early takes its waiting lines with it. Sounds are watched by a spy that is set once
 * the level is open, so those played before that are not in the list.
 */
import { expect, it, vi } from 'vitest';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import wakeGrandpa from '../../content/levels/15_1';
import monsterFlats from '../../content/levels/15_184';
import threeTreats from '../../content/levels/15_69';
import moneyPower from '../../content/levels/15_83';
import mumSearches from '../../content/levels/15_90';
import { pause, press, type Road } from '../../content/kit/level';
import { Game } from '../harness/Game';

async function open(level: typeof moneyPower) {
  const game = await Game.start();
  await game.open(level.row);
  const { AudioManager } = await import('#script/manager/AudioManager');
  const sounds = vi.spyOn(AudioManager, 'playAudio');
  return { game, isShown: (name: string) => game.find(name)!.shown, heard: () => sounds.mock.calls.map(([clip]) => clip), sounds };
}

/** All that is to be done before somebody knocks. */
const mended = moneyPower.roads.win.slice(0, -1);

it('brings the visitor once the tenth note is spent and the rest is done, and one line later', async () => {
  const { game, isShown, heard } = await open(moneyPower);
  // The last step of mended is held back, so that the visitor lacks just this one.
  await game.play(mended.slice(0, -1));
  expect(isShown('敲门声')).toBe(false);
  await game.play(mended.slice(-1));
  await game.tick(0.1);
  expect(isShown('敲门声')).toBe(true);
  const lines = () => heard().filter((clip) => clip === '妈妈开心').length;
  // Nothing is heard up to 2.7 s after the step, and exactly one line by 5.7 s: it waits, and
  // doesn't repeat.
  await game.tick(2.6);
  expect(lines()).toBe(0);
  await game.tick(3);
  expect(lines()).toBe(1);
});

it('shows a hiding place only while all that leads there is found', async () => {
  const { game, isShown } = await open(mumSearches);
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  level.addHaveStates(['1', '2']);
  await game.tick();
  expect([isShown('s3'), isShown('c6')]).toEqual([true, true]);
  // Without 1 the later finds 3 and 4 are not enough for c11; it shows once 1 is back.
  level.removeStates(['1']);
  level.addHaveStates(['3', '4']);
  await game.tick(0.1);
  expect(isShown('c11')).toBe(false);
  level.addHaveStates(['1']);
  await game.tick();
  expect(isShown('c11')).toBe(true);
  level.removeStates(['2']);
  await game.tick(0.1);
  // Losing 2 changes nothing: with 1, 3 and 4 held, c11 does not need it.
  expect(isShown('c11')).toBe(true);
});

it('plays one ending: a last treat that ruins him does not win as well', async () => {
  const { game, isShown } = await open(threeTreats);
  await game.play(threeTreats.roads.lose!);
  await game.until('the loss', () => game.screen === 'OverUI');
  // OverUI tells only that the loss has come; 奶奶 staying hidden tells that no second ending ran
  // beside it.
  expect([isShown('脏碗'), isShown('奶奶')]).toEqual([true, false]);
});

it.each<{ moment: string; level: typeof moneyPower; road: Road }>([
  { moment: 'before a line that waits', level: moneyPower, road: [...mended, pause(1)] },
  { moment: 'while somebody speaks', level: monsterFlats, road: [pause(3)] },
])('leaves nothing behind for the next level when it is left $moment', async ({ level, road }) => {
  const { game, heard, sounds } = await open(level);
  await game.play([...road, press('returnBtn'), press('homeBtn')]);
  await game.open(wakeGrandpa.row);
  // Cleared only after the next level is open, so whatever turns up in the following 6 s is late.
  // Both are emptied in place: the spy goes on listening, and the game keeps its log array.
  sounds.mockClear();
  game.logs.length = 0;
  await game.tick(6);
  expect([heard(), game.logs]).toEqual([[], []]);
});
