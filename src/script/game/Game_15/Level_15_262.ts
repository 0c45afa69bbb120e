/*
 * Slides figures out by name and, on a revive, gives each its recorded position and sibling order
 * again, and its body the listed scale.
 */
import { register, tween, type Node } from '#engine';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

const GONE = 700;

/** Ten of the court stand before the emperor, and are sent away one by one. */
export class Level_15_262 extends RuleScript {
  RenWuNode: Node[] = [];
  /**
   * Paired with RenWuNode by index, so both lists must keep the same order; a figure past the
   * tenth gets 1.
   */
  ScaleArr: number[] = [0.721, 0.724, 0.727, 0.724, 0.722, 0.749, 0.753, 0.74, 0.747, 0.747];

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.standAgain(), look: { plays: { huangshang: 'daiji' } } },
    { on: 'Zou', do: ({ payload }) => this.leave(fieldOf(payload, 1)) },
  ];

  private leave(name: string): void {
    const figure = this.RenWuNode.findLast((each) => each.name === name);
    if (!figure) return;
    // Each leaves on the side where it stands: from -120 it slides to -820, while zero or more
    // goes right.
    tween(figure)
      .by(0.65, { x: figure.x < 0 ? -GONE : GONE })
      .hide()
      .start();
  }

  /** Who has gone stays away. */
  private standAgain(): void {
    this.RenWuNode.forEach((figure, i) => {
      const { initPos, initSibIndex } = this.level.itemOn(figure);
      figure.position = initPos;
      figure.siblingIndex = initSibIndex;
      const body = figure.children[0];
      if (body) body.scale = this.ScaleArr[i] ?? 1;
    });
    this.touches(true);
  }
}
register({ Level_15_262 });
