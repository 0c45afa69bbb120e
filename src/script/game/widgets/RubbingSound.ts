import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';

/** The sound of a finger that rubs. It ends with its own id, so another one's goes on. */
export class RubbingSound {
  private id: number | undefined;
  private isWanted = false;

  async start(): Promise<void> {
    this.stop();
    this.isWanted = true;
    try {
      const id = await AudioManager.playAudio('cazuozi', 3, BUNDLE_TYPE_ENUM.GAME);
      if (id === undefined) return;
      this.id = id;
      if (this.isWanted) AudioManager.setAudioLoop(id, true);
      else this.stop();
    } catch (error) {
      console.error(error);
    }
  }

  stop(): void {
    this.isWanted = false;
    if (this.id !== undefined) AudioManager.stopAudio(this.id);
    this.id = undefined;
  }
}
