import { view } from '../platform/view';
import { register } from '../scene/classes';
import { Component } from '../scene/Component';

/** The node as large as what the window shows of the design. */
export class Canvas extends Component {
  static fields = ['designWidth', 'designHeight', 'fit'];

  designWidth = 750;
  designHeight = 1600;

  get fit(): 'width' | 'height' {
    return view.fitted;
  }
  set fit(by: 'width' | 'height') {
    view.fit(by);
  }

  private readonly resize = (): void => {
    this.node.setSize(view.visible.width, view.visible.height);
  };

  override onLoad(): void {
    view.design = { width: this.designWidth, height: this.designHeight };
    view.onResize.add(this.resize);
    view.fit(view.fitted);
  }

  override onDestroy(): void {
    view.onResize.delete(this.resize);
  }
}

register({ Canvas });
