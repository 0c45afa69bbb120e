import { Component, instantiate, register, tween, type Prefab } from '#engine';
import { Gifts } from './Gifts';

const WAY = -360;

/** Lets the banners of gifts slide in. */
export class CreateGift extends Component {
  /** A banner. */
  gift!: Prefab;
  /** Seconds of the slide. */
  speed = 0.5;

  /** The newest comes first. */
  bulletGift(kind: number): void {
    const banner = instantiate(this.gift);
    banner.parent = this.node;
    banner.getComponent(Gifts)!.randomMsg(kind);
    this.node.children.reverse();
    tween(banner).by(this.speed, { x: WAY }).start();
  }
}

register({ CreateGift });
