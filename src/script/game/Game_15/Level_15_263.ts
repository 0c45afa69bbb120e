/*
 * Fades all the ghosts in together on ChuXian and keeps a cord drawn for the power strip: it is
 * made at start, redrawn on every update and let go on QingLi.
 */
import { Graphics, register, tween, type Node } from '#engine';
import { Cord } from '../schemes/Cord';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Ghosts come up out of nothing, and somebody has a power strip for them. */
export class Level_15_263 extends RuleScript {
  GuiGuaNode: Node[] = [];

  private cord: Cord | null = null;

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', look: { show: ['Gui_10'], hide: ['失败背景'], removes: ['-10'] }, do: () => this.touches(true) },
    { is: 'ChuXian', do: () => this.GuiGuaNode.forEach((ghost) => tween(ghost).to(0.5, { opacity: 255 }).start()) },
    { is: 'QingLi', do: () => this.cord?.letGo() },
  ];

  override start(): void {
    super.start();
    const strip = this.gN('插座');
    const graphics = this.gN('Xian')?.getComponent(Graphics);
    // Without the strip or a Graphics on Xian there is no cord, and the later calls on it do
    // nothing.
    if (strip && graphics) this.cord = new Cord(strip, graphics, { x: 20, y: 140 });
  }

  override update(): void {
    super.update();
    this.cord?.draw();
  }
}
register({ Level_15_263 });
