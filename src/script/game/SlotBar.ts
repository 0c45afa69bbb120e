import { Component, register, ScrollView } from '#engine';

/** The slots below a picture stand in the middle of their window while they fit there; more of them scroll. */
export class SlotBar extends Component {
  override lateUpdate(): void {
    const window = this.node.parent!;
    const fits = this.node.width <= window.width;
    if (fits) this.node.x = (this.node.anchorX - 0.5) * this.node.width;
    const scrolling = window.getComponent(ScrollView);
    if (scrolling) scrolling.enabled = !fits;
  }
}

register({ SlotBar });
