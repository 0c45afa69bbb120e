import { Component, register } from '#engine';

/** The mark of a miss; it goes by itself. */
export class ErrorItem extends Component {
  override start(): void {
    this.scheduleOnce(() => this.node.destroy(), 0.3);
  }
}

register({ ErrorItem });
