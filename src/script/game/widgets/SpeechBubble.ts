import { Component, DEGREE, Label, Rect, register, type Node, type Vec2 } from '#engine';
import { edge, inside, placeOfBubble, speakerIn } from './placeOfBubble';

const ORIGIN: Vec2 = { x: 0, y: 0 };
/** How much of the way to its place a bubble glides in a step, and its tail to the mouth: heads nod while they talk. */
const GLIDE = 0.12;
/** A mouth that has come so far may be among other people and things now. */
const FAR = 60;

/** Floats beside whoever speaks, upright and inside the picture, wherever he goes. */
export class SpeechBubble extends Component {
  speaker: Node | null = null;
  /** Until somebody hides it, whoever else speaks. */
  stays = false;
  /** Null until the speaker has taken his pose for it. */
  private said: string | null = null;
  /** Where the mouth was in the last step, and when the place was chosen. */
  private mouth: Vec2 = ORIGIN;
  private chosenFor: Vec2 = ORIGIN;
  // Relative to the speaker: where the bubble belongs, where it is on its way there, and where its tail points.
  private place: Vec2 = ORIGIN;
  private at: Vec2 = ORIGIN;
  private tip: Vec2 = ORIGIN;

  override onEnable(): void {
    // A new line silences the last one.
    for (const { node, stays } of this.others) if (!stays) node.active = false;
    this.said = null;
    if (this.speaker && this.node.parent) this.appear();
  }

  override lateUpdate(): void {
    const { node, speaker, said, words } = this;
    if (!speaker || !node.parent) return;
    if (said === null) {
      this.appear();
      this.said = words;
      return;
    }
    const { mouth } = speakerIn(node.parent, speaker);
    const hasArrived = distance(mouth, this.mouth) < 1 && distance(mouth, this.chosenFor) > FAR;
    this.mouth = mouth;
    const isNew = said !== words;
    if (isNew || hasArrived) this.choose(plus(this.stands, this.at));
    this.said = words;
    // A new line is at its place at once: on the way there it would lie on faces.
    this.follow(isNew ? 1 : GLIDE);
  }

  private get words(): string {
    return this.node.findComponent(Label)?.text ?? '';
  }
  private get others(): SpeechBubble[] {
    return (this.node.parent?.findComponents(SpeechBubble) ?? []).filter((other) => other !== this);
  }
  /** The speaker's place in the picture. */
  private get stands(): Vec2 {
    return this.node.parent!.toLocal(this.speaker!.toWorld());
  }

  private appear(): void {
    this.choose(null);
    this.follow(1);
  }

  private choose(now: Vec2 | null): void {
    const { node, others } = this;
    const speaker = speakerIn(node.parent!, this.speaker!);
    const papers = others.map((other) => other.node);
    this.place = minus(placeOfBubble(node, speaker, papers, now), this.stands);
    this.chosenFor = speaker.mouth;
  }

  private follow(part: number): void {
    const { node, stands } = this;
    const { mouth } = speakerIn(node.parent!, this.speaker!);
    this.at = between(this.at, this.place, part);
    this.tip = between(this.tip, minus(mouth, stands), part);
    const { x, y } = inside(node, plus(stands, this.at));
    node.setPosition(x, y);
    this.pointAt(plus(stands, this.tip));
  }

  private pointAt(mouth: Vec2): void {
    const { node } = this;
    const from = edge(Rect.centred(node, node.width, node.height), mouth);
    const angle = Math.atan2(mouth.x - from.x, from.y - mouth.y) / DEGREE;
    for (const [name, below] of [['tail', 0], ['shade', 6]] as const) {
      const part = node.child(name);
      part?.setPosition(from.x - node.x, from.y - node.y - below);
      if (part) part.angle = angle;
    }
  }
}

const plus = (a: Vec2, b: Vec2): Vec2 => ({ x: a.x + b.x, y: a.y + b.y });
const minus = (a: Vec2, b: Vec2): Vec2 => ({ x: a.x - b.x, y: a.y - b.y });
const between = (a: Vec2, b: Vec2, part: number): Vec2 => ({ x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part });
const distance = (a: Vec2, b: Vec2): number => Math.hypot(a.x - b.x, a.y - b.y);

register({ SpeechBubble });
