import { it } from 'vitest';
import shelter from '../../content/levels/15_220';
import { Game } from '../harness/Game';

/** Its door must lock itself between one visitor and the next, however long they speak. */
it('lets a level that is timed by its voices be won without sound', async () => {
  const game = await Game.start();
  const { AudioManager } = await import('#script/manager/AudioManager');
  AudioManager.isPlayAudio = false;
  await game.open(shelter.row);
  await game.play(shelter.roads.win);
  await game.until('the win', () => game.screen === 'WinUI');
});
