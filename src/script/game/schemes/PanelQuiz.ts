import type { Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { RuleScript } from '../script/RuleScript';

/** Questions that have a panel each, with the answers on it in another order every time. */
export abstract class PanelQuiz extends RuleScript {
  /** Holds the panels. */
  selectArray: Node | null = null;

  protected get panels(): readonly Node[] {
    return this.selectArray?.children ?? [];
  }

  override start(): void {
    super.start();
    for (const panel of this.panels) this.shuffle(panel);
  }

  protected shuffle({ children }: Node): void {
    Tools.aginSortArr(children);
  }
}
