import { clamp, Component, register } from '#engine';
import { LvItem_15 } from './LvItem_15';

/** Keeps an item in front of the others and inside the middle of the picture while it is dragged. */
export class CostStep extends Component {
  override onLoad(): void {
    const toFront = () => void (this.node.zIndex = 3);
    this.node.on('touch-start', toFront);
    if (!this.node.getComponent(LvItem_15)?.isClick) return;
    this.node.on('touch-end', toFront);
    this.node.on('touch-move', () => {
      this.node.setPosition(clamp(this.node.x, -400, 400), clamp(this.node.y, -600, 600));
    });
  }
}

register({ CostStep });
