import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';

/** The sound of a finger that rubs. It ends with its own id, so another one's goes on. */
export class RubbingSound {
  private id: number | undefined;
  /** Counts starts and stops: a clip that comes after the next one is not wanted any more. */
  private turn = 0;

  async start(): Promise<void> {
    this.stop();
    const { turn } = this;
    const id = await AudioManager.playAudio('cazuozi', 3, BUNDLE_TYPE_ENUM.GAME);
    if (id === undefined) return;
    if (turn === this.turn) {
      this.id = id;
      AudioManager.setAudioLoop(id, true);
    } else {
      AudioManager.stopAudio(id);
    }
  }

  stop(): void {
    this.turn += 1;
    if (this.id !== undefined) AudioManager.stopAudio(this.id);
    this.id = undefined;
  }
}
