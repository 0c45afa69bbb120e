import { register, type TouchEvent } from '#engine';
import { by } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A reader reaches down to an artist who is late, and counts what is still to be drawn. */
export class Level_15_221 extends RuleScript {
  bloodNum = 9;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      look: {
        hide: ['失败'],
        show: ['刀片完整', '便便'],
        opacity: { 刀片完整: 255, 便便: 255 },
        bones: { manhuajia: { 屎上雕花: false } },
        plays: { manhuajia: by('9', 'daijisj', 'daijicf'), duzhe: 'daiji' },
      },
      do: () => this.touches(true),
    },
    { on: 'xiguan', do: () => this.play('duzhe', `xi_${this.bloodNum}`) },
    {
      is: 'blood',
      do: () => {
        if (this.bloodNum > 0) this.gNa(`${this.bloodNum}`, false);
        this.bloodNum -= 1;
      },
    },
  ];

  override start(): void {
    super.start();
    for (const touch of ['touch-start', 'touch-move'] as const) this.gN('手臂拖动节点')?.on(touch, this.tuodongjiao, this);
  }

  /** The arm hangs from above, and its lower end goes up and down with the finger. */
  tuodongjiao({ location }: TouchEvent): void {
    const arm = this.gN('摸脸右胳膊');
    if (arm?.parent) arm.height = (arm.y - arm.parent.toLocal(location).y) / arm.scaleY;
  }
}
register({ Level_15_221 });
