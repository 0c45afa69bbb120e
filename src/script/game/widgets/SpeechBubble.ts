import { clamp, Component, register, type Node } from '#engine';

/** Air between a head and its bubble. */
const GAP = 4;

/** Floats over whoever speaks, upright and inside the picture, wherever he goes. */
export class SpeechBubble extends Component {
  speaker: Node | null = null;

  override onEnable(): void {
    // A new line silences the last one.
    for (const { node } of this.node.parent?.findComponents(SpeechBubble) ?? []) {
      if (node !== this.node) node.active = false;
    }
    this.follow();
  }

  override lateUpdate(): void {
    this.follow();
  }

  /** Beside the head, towards the middle; the paper's tail is at its left and turns to the speaker. */
  private follow(): void {
    const { node, speaker } = this;
    const picture = node.parent;
    if (!speaker || !picture) return;
    const head = speaker.worldBox;
    const { x, y } = picture.toLocal({ x: head.x + head.width / 2, y: head.y + head.height });
    const side = x > 0 ? -1 : 1;
    const roomX = (picture.width - node.width) / 2;
    const roomY = (picture.height - node.height) / 2;
    node.setPosition(
      clamp(x + (side * node.width) / 4, -roomX, roomX),
      clamp(y + node.height / 2 + GAP, -roomY, roomY),
    );
    const paper = node.find('paper');
    if (paper) paper.scaleX = side;
  }
}

register({ SpeechBubble });
