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
    this.node.clip = (place) => this.lets(place);
  }

  override onDisable(): void {
    this.node.clip = null;
  }

  /** A drawing counts as the whole box, or the next rub could not begin where the last one has cleared. */
  private lets(place: Vec2): boolean {
    const { box } = this.node;
    if (this.shape === 'drawing') return box.contains(place);
    if (this.shape === 'box') return box.contains(place) !== this.inverted;
    const x = (place.x - box.x) / box.width - 0.5;
    const y = (place.y - box.y) / box.height - 0.5;
    return x * x + y * y <= 0.25 !== this.inverted;
  }
}

register({ Mask });
