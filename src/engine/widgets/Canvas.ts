import { view } from '../platform/view';
import { register } from '../scene/classes';
import { Component } from '../scene/Component';

/** The node as large as what the window shows of the design. */
export class Canvas extends Component {
  private readonly resize = (): void => {
    this.node.setSize(view.visible.width, view.visible.height);
  };

  override onLoad(): void {
    view.onResize.add(this.resize);
    this.resize();
  }

  override onDestroy(): void {
    view.onResize.delete(this.resize);
  }
}

register({ Canvas });
