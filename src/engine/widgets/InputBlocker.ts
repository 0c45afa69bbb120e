import { register } from '../scene/classes';
import { Component } from '../scene/Component';

/** Takes the touches of its node, so that nothing below gets them. */
export class InputBlocker extends Component {
  override onEnable(): void {
    this.node.blocksTouches = true;
  }

  override onDisable(): void {
    this.node.blocksTouches = false;
  }
}

register({ InputBlocker });
