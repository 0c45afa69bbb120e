import { register, type Label } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { UIManager } from '#script/manager/UIManager';

/** Counts the wrong moves that the player may still make. */
export class StepItem extends Listener {
  stepLab: Label | null = null;
  step = 0;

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
      else UIManager.ins.showPop('StepUI', BUNDLE_TYPE_ENUM.GAME);
    }
    this.refresh();
  }

  private refresh(): void {
    if (this.stepLab) this.stepLab.text = String(this.step);
  }
}

register({ StepItem });
