import { clamp, Component, Figure, Rect, register, type Node, type Vec2 } from '#engine';

/** Air between a head and its bubble. */
const GAP = 4;
/** How far a bubble may rise to show what is behind it, in its own heights. */
const RISES = [0, 0.25, 0.5, 0.75, 1, 1.25];
/** What rising by its height is worth: so much of a thing may rather be hidden. */
const CLOSENESS = 0.4;
/** What is larger than this part of the picture is scenery. */
const SCENERY = 0.4;

/** Floats over whoever speaks, upright and inside the picture, wherever he goes. */
export class SpeechBubble extends Component {
  speaker: Node | null = null;
  /** Until somebody hides it, whoever else speaks. */
  stays = false;
  private rise = 0;

  override onEnable(): void {
    // A new line silences the last one.
    for (const { node, stays } of this.node.parent?.findComponents(SpeechBubble) ?? []) {
      if (node !== this.node && !stays) node.active = false;
    }
    this.rise = this.clearestRise();
    this.follow();
  }

  override lateUpdate(): void {
    this.follow();
  }

  /** Beside the head, towards the middle; the paper's tail is at its left and turns to the speaker. */
  private follow(): void {
    const { node } = this;
    const spot = this.spot(this.rise);
    if (!spot) return;
    node.setPosition(spot.x, spot.y);
    const [paper, words] = [node.find('paper'), node.find('words')];
    const isUpsideDown = spot.isBelow ? -1 : 1;
    if (paper) Object.assign(paper, { scaleX: spot.side, scaleY: isUpsideDown });
    if (words) words.y = Math.abs(words.y) * isUpsideDown;
  }

  private spot(rise: number): (Vec2 & { side: number; isBelow: boolean }) | null {
    const { node, speaker } = this;
    const picture = node.parent;
    if (!speaker || !picture) return null;
    const head = speaker.worldBox;
    const { x, y } = picture.toLocal({ x: head.x + head.width / 2, y: head.y + head.height });
    const side = x > 0 ? -1 : 1;
    const roomX = (picture.width - node.width) / 2;
    const roomY = (picture.height - node.height) / 2;
    const above = y + node.height * (0.5 + rise) + GAP;
    // No room over a giant's head: rather under the chin than over the face
    const isBelow = y + GAP > roomY;
    const chin = () => faceOf(speaker, picture).y - node.height / 2 - GAP;
    return {
      x: clamp(x + (side * node.width) / 4, -roomX, roomX),
      y: clamp(isBelow ? chin() : above, -roomY, roomY),
      side,
      isBelow,
    };
  }

  /** The lowest place that hides little of what the picture shows, and points at nobody else who might say it. */
  private clearestRise(): number {
    const { node } = this;
    const seen = (node.parent?.children ?? []).filter((thing) => this.matters(thing));
    const boxes = seen.map((thing) => faceOf(thing));
    // Where a mouth moves, no mere thing is taken for the speaker.
    const hasMouth = this.speaker?.findComponent(Figure);
    const others = boxes.filter((_, i) => !hasMouth || seen[i]!.findComponent(Figure));
    const head = (this.spot(0)?.y ?? 0) - node.height / 2;
    const cost = (rise: number) => {
      const spot = this.spot(rise);
      if (!spot) return 0;
      const paper = Rect.centred(spot, node.width, node.height);
      const tail = new Rect(spot.x - (spot.side * node.width) / 4, head, 0, paper.y - head);
      if (others.some((box) => box.y > head && box.intersects(tail))) return Infinity;
      return boxes.reduce((sum, box) => sum + hidden(box, paper), rise * CLOSENESS);
    };
    return RISES.reduce((best, rise) => (cost(rise) < cost(best) ? rise : best));
  }

  private matters(thing: Node): boolean {
    const { width, height } = this.node.parent!;
    const isScenery = thing.width > width * SCENERY || thing.height > height * SCENERY;
    return thing !== this.node && thing.shown && thing.opacity > 0 && thing.width > 0 && !isScenery;
  }
}

/** Of a figure only the head counts. In the picture's coordinates. */
function faceOf(thing: Node, picture = thing.parent!): Rect {
  const { x, y, width, height } = thing.box;
  const isFigure = thing.findComponent(Figure);
  const part = isFigure ? 0.4 : 1;
  const corners = [
    { x, y: y + height * (1 - part) },
    { x: x + width, y: y + height },
  ];
  return Rect.around(corners.map((corner) => picture.toLocal(thing.toWorld(corner))));
}

/** The part of a thing that a paper hides. */
function hidden(thing: Rect, paper: Rect): number {
  const width = Math.min(thing.x + thing.width, paper.x + paper.width) - Math.max(thing.x, paper.x);
  const height = Math.min(thing.y + thing.height, paper.y + paper.height) - Math.max(thing.y, paper.y);
  return width > 0 && height > 0 ? (width * height) / (thing.width * thing.height) : 0;
}

register({ SpeechBubble });
