import { tween, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Props wait in a holder and come into a frame when the story asks for them. */
export abstract class PropQueueScript extends RuleScript {
  DaoJuNode: Node | null = null;

  /** What is still to come: a prop that is handed over leaves it. */
  protected get DaoJuArr(): Node[] {
    return this.DaoJuNode?.children ?? [];
  }

  protected get atHand(): Node | null {
    return this.gN('DaoJuKuang')?.children.find((prop) => prop.isValid) ?? null;
  }

  /** What becomes of a used prop. */
  protected abstract putAway(used: Node): void;
  /** After each use: perhaps it was the last. */
  protected abstract countUses(states: readonly string[]): void;

  protected readonly handing: readonly Rule[] = [
    { is: 'PlayGame', do: () => this.handOver() },
    { is: 'updateGameWin', do: () => this.countUses(this.level.finishStateArr) },
    { on: 'destroy', do: () => void (this.atHand && this.putAway(this.atHand)) },
  ];

  private handOver(): void {
    const [next] = this.DaoJuArr;
    if (!next) return;
    next.parent = this.gN('DaoJuKuang');
    tween(this.atHand!)
      .to(0.3, { opacity: 255 })
      .call(() => this.touches(true))
      .start();
  }

  /** It stays in the picture, but nobody can use it again. */
  protected retire(used: Node): void {
    this.level.setLvItemClick(used, false);
    used.parent = this.gN('OverDaoJu');
  }
}
