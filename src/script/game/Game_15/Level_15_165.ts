/*
 * Hangs each used thing on the tree, resizes the ropes and then decides how the level goes on. The
 * name of the thing comes out of the event's payload.
 */
import { register, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

const ALL = Array.from({ length: 9 }, (_, i) => `${i + 1}`);

/** Before the storm everything is tied to a tree. */
export class Level_15_165 extends RuleScript {
  /** The ropes around the trunk. */
  chanshu: Node | null = null;

  protected readonly rules: readonly Rule[] = [
    { on: 'updateGame_', do: ({ payload }) => this.bind(fieldOf(payload, 1)) },
  ];

  private bind(name: string): void {
    const [thing, tree] = [this.gN(name), this.gN('绑树')];
    if (thing && tree) Tools.setNodeParent(thing, tree);
    // The first rope keeps scale 1, the second gets 1.1, the third 1.2.
    this.chanshu?.children.forEach((rope, i) => (rope.scale = 1 + i / 10));
    // Winning is tested first, because all nine states may be held then too.
    const isWin = this.level.getIsWin();
    if (isWin) this.win();
    else if (this.level.isHaveStates(ALL)) this.lose();
    else this.touches(true);
  }
}
register({ Level_15_165 });
