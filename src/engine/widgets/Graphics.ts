import { Component } from '../scene/Component';
import { register } from '../scene/classes';
import { Drawing } from './Drawing';

/** Vector shapes on a node. */
export class Graphics extends Component {
  readonly drawing = new Drawing(() => this.node.redraw());

  /** The colour and the width of its lines. */
  get stroke(): number {
    return this.drawing.stroke;
  }
  set stroke(colour: number) {
    this.drawing.stroke = colour;
  }
  get lineWidth(): number {
    return this.drawing.lineWidth;
  }
  set lineWidth(width: number) {
    this.drawing.lineWidth = width;
  }
}
register({ Graphics });
