import type { Reply } from '../script/rules';
import { Level_23_Base } from './Level_23_Base';

/** Seconds for what the player must do. */
const DEADLINE = 5;

/** A duel in which words are not enough: the level asks for a deed, and soon. */
export abstract class DeadlineDuel extends Level_23_Base {
  /** It is done. */
  panduan = false;

  /** For the rules. */
  protected readonly deeds: readonly Reply[] = [
    { is: 'panduanTrue', do: () => void (this.panduan = true) },
    this.hidesReplies,
    { is: 'panduan', do: () => this.expectDeed() },
  ];

  /** Each has its own time, and nothing but an end of the level stops it. */
  private expectDeed(): void {
    this.panduan = false;
    this.scheduleOnce(() => {
      if (this.panduan || this.isOver) return;
      // A revive goes back by one.
      this.levelPre.progress += 1;
      this.end('overGame', false);
    }, DEADLINE);
  }
}
