/*
 * Fills in the steps of a pick between two figures: the reaction, the walk away, the unmasking and
 * the next arrival. Speech and clips are not awaited, so the fixed waits alone set the pace.
 */
import { register, type Node, type Skeleton } from '#engine';
import { PickOfTwo } from '../schemes/PickOfTwo';
import type { Pick } from '../schemes/PickSide';

const HEAD = '僵尸头';

/** Couriers at the gate: one of each two is a zombie. */
export class Level_15_282 extends PickOfTwo {
  protected override readonly clearsUp = ['7'];

  protected override async react({ side }: Pick): Promise<void> {
    this.sayOn(side, '整错了你们！', '15_282_ZhuaCuo');
    await this.wait(1.3);
  }

  protected override leave(pick: Pick): Promise<void> {
    this.animate('daiji', ...this.walkers);
    return super.leave(pick);
  }

  protected override unmask(figure: Node): void {
    // Slot and attachment share one name; a figure without a Skeleton is skipped.
    figure.getComponent<Skeleton>('Skeleton')?.setAttachment(HEAD, HEAD);
  }

  protected override async arrive(): Promise<void> {
    await this.wait(1);
    // Shown from 1 to 2.1 seconds after the start, however long the clips last.
    this.gNa('talkNode_3', true);
    // Both of them say it.
    for (let i = 0; i < 2; i++) void this.sound('15_282_RenLei');
    await this.wait(1.1);
    this.gNa('talkNode_3', false);
  }

  protected override restart(): void {
    this.run('BGM_Kai');
  }
}

register({ Level_15_282 });
