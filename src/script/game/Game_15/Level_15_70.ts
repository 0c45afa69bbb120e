import { register, type Skeleton, type TouchEvent } from '#engine';
import { moneyDui_36 } from '../widgets/moneyDui_36';

/** A stack of plates, drawn as one figure with a bone for each. Only the plate in the player's hand is a thing of its own. */
export class Level_15_70 extends moneyDui_36 {
  spine: Skeleton | null = null;
  /** The plate that was taken last. */
  bone = '';

  private get topPlate(): string {
    return `盘子${this.node.children.filter(({ isValid }) => isValid).length}`;
  }

  override touchStartBack(event: TouchEvent): void {
    this.bone = this.topPlate;
    this.spine?.setBoneActive(this.bone, false);
    super.touchStartBack(event);
    if (this.touchMoeny) this.touchMoeny.opacity = 255;
  }

  override touchEndBack(event: TouchEvent): void {
    if (this.touchStartPos && this.selectMoeny) {
      if (this.touchMoeny) this.touchMoeny.opacity = 0;
      if (this.selectMoeny.children.length > 0) this.spine?.setBoneActive(this.bone, true);
    }
    super.touchEndBack(event);
  }

  protected override takeBill(): void {
    this.spine?.setBoneActive(this.topPlate, false);
    super.takeBill();
  }
}
register({ Level_15_70 });
