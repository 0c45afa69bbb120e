import { Component, register, type TouchEvent } from '#engine';
import { MaskItem } from '../widgets/MaskItem';
import { LvItem_18 } from './LvItem_18';

/** A scratch cover over a key item, which can be found once the cover is gone. */
export class GuaItem extends Component {
  isClick = true;

  override start(): void {
    this.node.on('touch-move', this.touchMoveBack, this);
  }

  override onDestroy(): void {
    this.node.off('touch-move', this.touchMoveBack, this);
  }

  touchMoveBack(event: TouchEvent): void {
    const mask = this.node.getComponent(MaskItem);
    if (!this.isClick || !mask) return;
    mask.updateRubOut(event.location);
    if (!mask.isWinRub) return;
    this.isClick = false;
    if (mask.rubNode) mask.rubNode.active = false;
    const item = this.node.getComponent(LvItem_18);
    if (item) item.isClick = true;
  }
}

register({ GuaItem });
