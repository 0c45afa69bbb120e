import type { Reply } from '../script/rules';
import { Level_23_Base } from './Level_23_Base';

/** Seconds for what the player must do. */
const DEADLINE = 5;

/** A duel in which words are not enough: a round without replies asks for a deed, and soon. */
export abstract class DeadlineDuel extends Level_23_Base {
  /** It is done. */
  panduan = false;

  /** For the rules. */
  protected readonly deeds: readonly Reply[] = [
    { is: 'panduan', do: () => this.expectDeed() },
    { is: 'panduanTrue', do: () => void (this.panduan = true) },
  ];

  override updateOption(): void {
    super.updateOption();
    if (!this.answers[this.levelPre.progress]?.length) this.expectDeed();
  }

  private expectDeed(): void {
    this.panduan = false;
    this.scheduleOnce(this.expire, DEADLINE);
  }

  private readonly expire = () => {
    if (this.panduan || this.levelPre.ending.hasBegun) return;
    // A revive goes back by one.
    this.levelPre.progress += 1;
    this.end('overGame', false);
  };
}
