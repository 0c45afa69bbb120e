import { clamp } from '../math';
import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import type { Sprite } from './Sprite';

/** Fills a picture from the left. The value itself may leave 0 to 1; only the picture is clamped. */
export class ProgressBar extends Component {
  static fields = ['bar', 'progress'];

  private picture: Sprite | null = null;
  private value = 0;

  get bar(): Sprite | null {
    return this.picture;
  }
  set bar(bar: Sprite | null) {
    this.picture = bar;
    this.show();
  }

  get progress(): number {
    return this.value;
  }
  set progress(progress: number) {
    this.value = progress;
    this.show();
  }

  private show(): void {
    if (this.picture) this.picture.fill = { kind: 'horizontal', start: 0, range: clamp(this.value, 0, 1) };
  }
}

register({ ProgressBar });
