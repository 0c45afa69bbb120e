import { register, tween, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { PanelQuiz } from '../schemes/PanelQuiz';
import type { Rule } from '../script/RuleScript';

/** A household helper that asks more than it does. Each answer has a list of its own, which leads on to the next question. */
export class Level_15_298 extends PanelQuiz {
  Options: Node | null = null;
  /** The question at hand, from 1 on. */
  TiMu = 1;

  protected readonly rules: readonly Rule[] = [{ is: 'PlayGame', do: () => this.Optdisplay() }];

  protected override get panels(): readonly Node[] {
    return this.Options?.children ?? [];
  }

  /** Each place in turn gives its answer away to any of the three. */
  protected override shuffle({ children }: Node): void {
    for (const place of [0, 1, 2]) {
      const answer = children[place];
      if (answer) answer.siblingIndex = Tools.random(0, 2);
    }
  }

  /** Panels are called by the numbers of their questions. */
  private get panel(): Node | undefined {
    return this.panels.find(({ name }) => name === String(this.TiMu));
  }

  /** It can be answered when it is all there. */
  Optdisplay(): void {
    const { panel } = this;
    this.touches(false);
    if (!panel) return;
    panel.active = true;
    tween(panel)
      .to(0.6, { opacity: 255 })
      .call(() => this.touches(true))
      .start();
  }

  ClickButt(_event: unknown, list: string): void {
    const { panel } = this;
    if (panel) panel.active = false;
    this.TiMu += 1;
    this.run(list);
  }
}
register({ Level_15_298 });
