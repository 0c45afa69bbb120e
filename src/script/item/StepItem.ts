import { register, type Label } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';

/** Counts the wrong moves that the player may still make. */
export class StepItem extends Listener {
  stepLab: Label | null = null;
  step = 0;
  /** Offers more; resolves when the offer is on the screen. */
  onNoneLeft: (() => Promise<void>) | null = null;
  private isOffering = false;

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.ADD_STEP, this.addStep);
  }

  initStep(steps: number): void {
    this.step = steps;
    this.refresh();
  }

  /** At zero the caller's own answer runs, or the player is offered more steps. */
  addStep(change = 2, onZero?: () => void): void {
    this.step = Math.max(0, this.step + change);
    if (this.step === 0) {
      if (onZero) onZero();
      else void this.offer();
    }
    this.refresh();
  }

  /** One drop may cost two steps: a single screen answers both. */
  private async offer(): Promise<void> {
    if (this.isOffering) return;
    this.isOffering = true;
    await this.onNoneLeft?.();
    this.isOffering = false;
  }

  private refresh(): void {
    if (this.stepLab) this.stepLab.text = String(this.step);
  }
}

register({ StepItem });
