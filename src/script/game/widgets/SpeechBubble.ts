import { clamp, Component, Label, Rect, register, type Node, type Vec2 } from '#engine';
import { edge, placeOfBubble, roomFor, speakerIn } from './placeOfBubble';

/** Floats beside whoever speaks, upright and inside the picture, wherever he goes. */
export class SpeechBubble extends Component {
  speaker: Node | null = null;
  /** Until somebody hides it, whoever else speaks. */
  stays = false;
  /** Relative to the speaker. */
  private place: Vec2 | null = null;
  private said = '';
  /** The tail points there. It follows the mouth slowly: heads nod while they talk. */
  private mouth: Vec2 = { x: 0, y: 0 };

  override onEnable(): void {
    // A new line silences the last one.
    for (const { node, stays } of this.others) if (!stays) node.active = false;
    this.place = null;
  }

  /** Whoever speaks has taken his pose by now. */
  override lateUpdate(): void {
    const { node, speaker } = this;
    const picture = node.parent;
    if (!speaker || !picture) return;
    const words = node.findComponent(Label)?.text ?? '';
    const stands = picture.toLocal(speaker.toWorld());
    const { mouth, head } = speakerIn(picture, speaker);
    if (!this.place || words !== this.said) {
      this.said = words;
      const spot = placeOfBubble(node, { mouth, head }, this.others.map((other) => other.node));
      this.place = { x: spot.x - stands.x, y: spot.y - stands.y };
      this.mouth = { x: mouth.x - stands.x, y: mouth.y - stands.y };
    }
    const room = roomFor(node, picture.box);
    node.setPosition(
      clamp(stands.x + this.place.x, room.x, room.x + room.width),
      clamp(stands.y + this.place.y, room.y, room.y + room.height),
    );
    this.mouth.x += (mouth.x - stands.x - this.mouth.x) / 10;
    this.mouth.y += (mouth.y - stands.y - this.mouth.y) / 10;
    this.point({ x: stands.x + this.mouth.x, y: stands.y + this.mouth.y });
  }

  private get others(): SpeechBubble[] {
    return (this.node.parent?.findComponents(SpeechBubble) ?? []).filter((other) => other !== this);
  }

  private point(mouth: Vec2): void {
    const { node } = this;
    const from = edge(Rect.centred(node, node.width, node.height), mouth);
    const angle = (Math.atan2(mouth.x - from.x, from.y - mouth.y) * 180) / Math.PI;
    const [tail, shade] = [node.child('tail'), node.child('shade')];
    for (const part of [tail, shade]) part?.setPosition(from.x - node.x, from.y - node.y - (part === shade ? 6 : 0));
    for (const part of [tail, shade]) if (part) part.angle = angle;
  }
}

register({ SpeechBubble });
