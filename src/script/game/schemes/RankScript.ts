import { wear, type Look } from '../script/looks';
import { RestoreScript } from './RestoreScript';

/** Somebody rises through the ranks of a court: each has its badge and its costume. */
export abstract class RankScript extends RestoreScript {
  /** The place in the ladder. */
  diwei = 0;
  protected abstract readonly diweiArray: readonly string[];
  /** What every rise changes beside the badge; names in it may follow from the rank. */
  protected abstract readonly costume: Look;

  protected readonly rank = (): string => this.diweiArray[this.diwei] ?? '';

  protected rise(): void {
    this.diwei += 1;
    this.showRank();
  }

  /** Shows the present rank, and none of the others. */
  protected showRank(): void {
    for (const badge of this.gN('地位')?.children ?? []) badge.active = badge.name === this.rank();
    wear(this, this.costume);
  }
}
