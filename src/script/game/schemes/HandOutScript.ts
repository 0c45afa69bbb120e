import { fieldOf, type Rule } from '../script/RuleScript';
import { SlotScript } from './SlotScript';

/** A used thing makes room for the next one, and when all are used the level is decided. */
export abstract class HandOutScript extends SlotScript {
  /** The states that come together until then, if not all that win. */
  protected readonly uses?: number;
  /** Seconds until the next thing shows: then the word names the used one, "道具使用_苹果". Otherwise it tells the seconds. */
  protected readonly pause?: number;

  protected readonly dealing: readonly Rule[] = [
    { on: 'updateGame', if: () => this.isAllUsed(this.uses), do: () => this.judge() },
    { on: '道具开启', do: () => this.openSlot() },
    {
      on: '道具使用',
      do: ({ payload }) => {
        if (this.pause === undefined) this.useItem(Number(fieldOf(payload, 1)));
        else this.useItem(this.pause, undefined, this.gN(payload.split('道具使用_')[1] ?? ''));
      },
    },
  ];
  protected readonly rules: readonly Rule[] = this.dealing;

  protected useItem(delay: number, then?: () => void, used = this.atHand): void {
    if (this.advance(used)) this.scheduleOnce(() => this.showAtHand(then), delay);
  }
}
