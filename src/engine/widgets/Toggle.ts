import { register } from '../scene/classes';
import type { Node } from '../scene/Node';
import type { TouchEvent } from '../touch/TouchEvent';
import { Button } from './Button';

/** A button that stays on or off. Only a tap tells the game; setting it from code does not. */
export class Toggle extends Button {
  static override fields = [...Button.fields, 'mark', 'isOn'];

  private shownMark: Node | null = null;
  private on = false;

  /** Shown while it is on. */
  get mark(): Node | null {
    return this.shownMark;
  }
  set mark(mark: Node | null) {
    this.shownMark = mark;
    if (mark) mark.active = this.on;
  }

  get isOn(): boolean {
    return this.on;
  }
  set isOn(on: boolean) {
    this.on = on;
    if (this.shownMark) this.shownMark.active = on;
  }

  override click(event: TouchEvent | null = null): void {
    this.isOn = !this.on;
    super.click(event);
  }
}

register({ Toggle });
