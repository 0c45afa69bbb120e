import type { Node } from '#engine';
import { RuleScript, type Rule } from './RuleScript';

/** A level that goes on after a revive where it has failed: what was used up in vain comes back. */
export abstract class RestoreScript extends RuleScript {
  /** What was used last. */
  lastNode: Node | null = null;

  /** A list that uses something up says so. */
  protected readonly remembering: Rule<this> = {
    on: 'lastNode',
    do: (script, { sender }) => void (script.lastNode = sender?.node ?? script.lastNode),
  };

  protected giveLastBack(): void {
    if (this.lastNode) this.lastNode.active = true;
  }
}
