import { Component, register, ScrollView } from '#engine';

/** The slots below a picture stand in the middle of their window while they fit there; more of them scroll. */
export class SlotBar extends Component {
  override lateUpdate(): void {
    const { node } = this;
    const scrolling = node.parent?.getComponent(ScrollView);
    if (!scrolling) return;
    const fits = node.width <= scrolling.node.width;
    if (fits) node.x = (node.anchorX - 0.5) * node.width;
    else if (!scrolling.enabled) scrolling.scrollTo({ x: 0, y: 0 });
    scrolling.enabled = !fits;
  }
}

register({ SlotBar });
