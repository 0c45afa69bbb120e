import type { Vec2 } from '../math';
import { Component } from '../scene/Component';
import { register } from '../scene/classes';
import { Drawing } from './Drawing';

/** Cuts off what lies in its node, for the eye and for the finger. */
export class Mask extends Component {
  static fields = ['shape', 'inverted'];

  readonly drawing = new Drawing(() => this.node.redraw());

  private form: 'box' | 'ellipse' | 'drawing' = 'box';
  private isInverted = false;

  get shape(): 'box' | 'ellipse' | 'drawing' {
    return this.form;
  }
  set shape(shape: 'box' | 'ellipse' | 'drawing') {
    this.form = shape;
    this.node.redraw();
  }

  /** Leaves what lies outside the shape. */
  get inverted(): boolean {
    return this.isInverted;
  }
  set inverted(on: boolean) {
    this.isInverted = on;
    this.node.redraw();
  }

  override onEnable(): void {
    this.node.clip = (place) => this.covers(place) !== this.inverted;
  }

  override onDisable(): void {
    this.node.clip = null;
  }

  private covers(place: Vec2): boolean {
    if (this.shape === 'drawing') return this.drawing.contains(place);
    const { box } = this.node;
    if (this.shape === 'box') return box.contains(place);
    const x = (place.x - box.x) / box.width - 0.5;
    const y = (place.y - box.y) / box.height - 0.5;
    return x * x + y * y <= 0.25;
  }
}
register({ Mask });
