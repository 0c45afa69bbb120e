import { Component } from '../scene/Component';
import { register } from '../scene/classes';
import { Drawing } from './Drawing';

/** Vector shapes on a node. */
export class Graphics extends Component {
  readonly drawing = new Drawing(() => this.node.redraw());
}
register({ Graphics });
