/*
 * Scales its node against the visible window at start and after each resize, until it is
 * destroyed.
 */
import { Component, register, view } from '#engine';

/** Enlarges a background until it covers the whole window. */
export class AdapItem extends Component {
  override start(): void {
    this.cover();
    view.onResize.add(this.cover);
  }

  override onDestroy(): void {
    view.onResize.delete(this.cover);
  }

  private readonly cover = (): void => {
    const fitWidth = view.visible.width / this.node.width;
    const fitHeight = view.visible.height / this.node.height;
    console.log('fitWidth', fitWidth, 'fitHeight', fitHeight);
    // The larger ratio wins: 1.2 and 1.5 give 1.5, so the width overflows rather than leaving a
    // gap.
    this.node.scale = Math.max(fitWidth, fitHeight);
  };
}

register({ AdapItem });
