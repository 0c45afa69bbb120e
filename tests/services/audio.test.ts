/*
 * Checks which sounds run when requests overlap, fail or are stopped. The helper waits for the
 * selection screen, so that its music is already playing, and hands out a way to ask the engine
 * about a single play by its id. Effects can be stopped by name or all at once, while the
 * background music is followed through bgAudio and bgmUrl.
 */
import { expect, test } from 'vitest';
import { Game } from '../harness/Game';
import { menus } from './menus';

async function start() {
  const game = await Game.start({ files: menus() });
  await game.until('the selection', () => game.screen === 'LevelUI');
  await game.tick(1);
  const { AudioManager } = await import('#script/manager/AudioManager');
  return { game, sounds: AudioManager, playing: (id?: number | null) => game.engine.audio.isPlaying(id ?? 0) };
}

test('music that comes after the next change does not start, and what failed can be asked for again', async () => {
  const { game, sounds, playing } = await start();
  const first = sounds.bgAudio;
  void sounds.playBG('calm');
  // The stop comes while the clip asked for is still on its way, so it must neither start later
  // nor replace the old id.
  sounds.stopBG();
  await game.tick(0.1);
  expect([playing(first), sounds.bgAudio]).toEqual([false, first]);

  await Promise.all([sounds.playBG('missing'), game.tick(0.1)]);
  // The address is forgotten after a failure; if it stayed, a second request could be taken for
  // music already running.
  expect(sounds.bgmUrl).toBeNull();
  // Both are asked for at once, and only the later request may end up playing.
  await Promise.all([sounds.playBG('calm'), sounds.playBG('startBgm'), game.tick(0.1)]);
  expect([playing(sounds.bgAudio), sounds.bgmUrl]).toEqual([true, 'startBgm']);
});

test('a clip that plays twice can still be stopped by its name when the first play is over', async () => {
  const { game, sounds, playing } = await start();
  const play = async () => (await Promise.all([sounds.playAudio('xuanzhong'), game.tick()]))[0]!;
  const first = await play();
  // Stops 0.05 seconds before the first play ends, so the two overlap and the end of the first
  // falls into the second.
  await game.tick(game.engine.audio.length(first) - 0.05);
  const second = await play();
  await game.until('the end of the first', () => !playing(first));
  expect(playing(second)).toBe(true);
  // The end of the first play must not have wiped out the name, or the second could not be found
  // here.
  sounds.stopAudioForName('xuanzhong');
  expect(playing(second)).toBe(false);
});

test.each([true, false])('two plays of one clip stop together, by their name alone: %s', async (byName) => {
  const { game, sounds, playing } = await start();
  const [one, two] = await Promise.all([sounds.playAudio('xuanzhong'), sounds.playAudio('xuanzhong'), game.tick()]);
  expect([playing(one), playing(two)]).toEqual([true, true]);
  if (byName) sounds.stopAudioForName('xuanzhong');
  else sounds.stopAllAudio();
  // byName is also the expected value for the music: stopping by name leaves it running, stopping
  // everything silences it as well.
  expect([playing(one), playing(two), playing(sounds.bgAudio)]).toEqual([false, false, byName]);
});
