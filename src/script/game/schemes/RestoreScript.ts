import type { Node } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A level that goes on after a revive where it has failed: what was used up in vain comes back. */
export abstract class RestoreScript extends RuleScript {
  /** What was used last. */
  lastNode: Node | null = null;

  /** A list that uses something up says so. */
  protected readonly remembering: Rule = {
    on: 'lastNode',
    do: ({ sender }) => void (this.lastNode = sender?.node ?? this.lastNode),
  };

  /** What the failure has left goes last: what was used may be part of it. */
  protected goOn(tidy: Look = {}): void {
    this.playTheme();
    this.giveLastBack();
    wear(this, tidy);
    this.touches(true);
  }

  protected giveLastBack(): void {
    if (this.lastNode) this.lastNode.active = true;
  }

  /** By the words that tell a failure: what puts its task back after a revive. */
  protected restoring(tasks: Readonly<Record<string, () => void>>): Rule[] {
    const failed = new Set<string>();
    return [
      {
        is: 'reviveGame',
        do: () => {
          this.touches(true);
          for (const [word, restore] of Object.entries(tasks)) if (failed.delete(word)) restore();
        },
      },
      ...Object.keys(tasks).map((word): Rule => ({ on: word, do: () => void failed.add(word) })),
    ];
  }
}
