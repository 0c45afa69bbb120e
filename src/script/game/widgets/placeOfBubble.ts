import { clamp, Figure, Label, Rect, Sprite, type Node, type Size, type Vec2 } from '#engine';
import { canvas } from '../../common/canvas';
import { Topic } from './Topic';

// All in the picture's coordinates.

/** Where somebody is heard from. */
export interface Speaker {
  figure: Figure | null;
  /** With hair and hat. */
  head: Rect;
  face: Rect;
  mouth: Vec2;
}

/** What a bubble had better not lie on. */
interface Seen {
  box: Rect;
  /** What it costs to hide all of it. */
  worth: number;
  isFace?: boolean;
  /** Looked at closely: hiding a bit of it is as bad for its size as hiding all. */
  isClose?: boolean;
}

/** Between a head and the paper: room for the tail. */
const GAP = 20;
/** A head reaches no higher over the mouth, in its own widths: a bubble may hide the tip of a hat or of long ears. */
const TALL = 0.85;
/** Where nobody is drawn but a place is as tall as somebody, his head is at its top: so high for its width. */
const HEAD = 1.2;
/** What counts of a face: its corners are round. */
const ROUND = 0.85;
/** Places are tried at such distances, in parts of the paper. */
const STEP = 1 / 8;
/** What is left of the worth of all that is in a room behind another one: that may be a mist. */
const BEHIND = 0.15;
/** What is larger than this part of the picture is scenery. */
const SCENERY = 0.4;

const worth = { screen: 30, face: 8, words: 4, hat: 3, touched: 2, thing: 0.3 };
const prices = {
  /** Of fifty between the head and the paper; twice as far costs four times as much. */
  away: 1,
  /** Touching the head: there is no room for the tail. */
  close: 1,
  beside: 0.35,
  below: 1.5,
  /** The tail runs over another face, or begins nearer to it. */
  astray: 3,
  /** For a whole width aside of where it looks best. */
  aside: 0.25,
  /** To another place while it hangs there. */
  move: 1,
};

/** Whoever can't be seen is heard from where he is. */
export function speakerIn(picture: Node, node: Node): Speaker {
  const figure = node.findComponent(Figure);
  const face = figure?.boxOf('head');
  if (!figure || !face) {
    const { x, y, width, height } = boxIn(picture, node);
    const high = figure ? height * 0.4 : Math.min(height, width * HEAD);
    const head = new Rect(x, y + height - high, width, high);
    return { figure, head, face: head, mouth: middleOf(head) };
  }
  const mouth = middleOf(figure.boxOf('mouth') ?? face);
  const tops = [face, ...['hair', 'hat'].flatMap((slot) => figure.boxOf(slot) ?? [])].map(({ y, height }) => y + height);
  const top = Math.min(Math.max(...tops), mouth.y + face.width * TALL);
  const within = Rect.centred(middleOf(face), face.width * ROUND, face.height * ROUND);
  return {
    figure,
    head: boxIn(picture, figure.node, new Rect(face.x, face.y, face.width, top - face.y)),
    face: boxIn(picture, figure.node, within),
    mouth: picture.toLocal(figure.node.toWorld(mouth)),
  };
}

/**
 * The middle of the paper where it is near the speaker and hides nothing that counts. It may lie outside the picture, as the
 * speaker may: there the bubble waits at the edge. Where it hangs now it stays, unless that is much worse.
 */
export function placeOfBubble(bubble: Node, speaker: Speaker, others: readonly Node[], now: Vec2 | null): Vec2 {
  const seen = seenIn(bubble.parent!, speaker, [bubble, ...others]);
  let best = now ?? speaker.mouth;
  let least = Infinity;
  const cost = (spot: Vec2) => {
    const { x, y } = inside(bubble, spot);
    return costOf(Rect.centred({ x, y }, bubble.width, bubble.height), speaker, seen, least);
  };
  if (now) least = cost(now) - prices.move;
  for (const spot of spotsAround(speaker.head, bubble)) {
    const price = cost(spot);
    if (price < least) [best, least] = [spot, price];
  }
  return best;
}

/** The place in the picture that is nearest to this one. */
export function inside({ parent, width, height }: Node, { x, y }: Vec2): Vec2 {
  const { x: left, y: bottom, width: across, height: up } = parent!.box;
  return {
    x: clamp(x, left + width / 2, Math.max(left + across - width / 2, left + width / 2)),
    y: clamp(y, bottom + height / 2, Math.max(bottom + up - height / 2, bottom + height / 2)),
  };
}

/** The point of the paper's edge that is nearest to somebody's mouth, away from its round corners. */
export function edge({ x, y, width, height }: Rect, mouth: Vec2): Vec2 {
  const corner = Math.min(56, height / 2);
  const level = { x: clamp(mouth.x, x + corner, x + width - corner), y: mouth.y < y ? y : y + height };
  const side = { x: mouth.x < x + width / 2 ? x : x + width, y: clamp(mouth.y, y + corner, y + height - corner) };
  if (mouth.y >= y && mouth.y <= y + height) return side;
  if (mouth.x >= x && mouth.x <= x + width) return level;
  // Past a corner: where the tail leans less, or it would hide behind the paper.
  const [aside, away] = [Math.abs((mouth.x - level.x) * (mouth.x - side.x)), Math.abs((mouth.y - level.y) * (mouth.y - side.y))];
  return aside > away ? side : level;
}

/** What lies there is not looked at where the way alone costs too much. */
function costOf(paper: Rect, { head, face, mouth }: Speaker, seen: readonly Seen[], most: number): number {
  const across = gap(head.x, head.width, paper.x, paper.width);
  const up = gap(head.y, head.height, paper.y, paper.height);
  const away = Math.hypot(across, up) - GAP;
  const way =
    (away > 0 ? (away / 50) ** 2 * prices.away : (-away / GAP) * prices.close) +
    (paper.y >= head.y + head.height ? 0 : paper.y + paper.height <= head.y ? prices.below : prices.beside);
  if (way >= most) return way;
  const from = edge(paper, mouth);
  const tail = Rect.around([mouth, from]);
  const near = distance(face, from);
  const isAstray = seen.some(({ isFace, box }) => isFace && !box.contains(mouth) && (box.intersects(tail) || distance(box, from) < near));
  // Best with the tail at a quarter of the paper, which lies towards the middle.
  const best = clamp(0, mouth.x - paper.width / 4, mouth.x + paper.width / 4);
  return (
    way +
    (isAstray ? prices.astray : 0) +
    (Math.abs(paper.x + paper.width / 2 - best) / paper.width) * prices.aside +
    seen.reduce((sum, { box, worth, isClose }) => sum + worth * hidden(box, paper) ** (isClose ? 1 : 1.5), 0)
  );
}

/** From just beside the head outwards, all around. */
function spotsAround(head: Rect, { width, height }: Size): Vec2[] {
  const tries = (from: number, length: number, paper: number) => {
    const middle = from + length / 2;
    const reach = (length + paper) / 2 + GAP;
    const further = Array.from({ length: 1.5 / STEP }, (_, i) => reach + i * STEP * paper);
    return [middle, ...further.flatMap((away) => [middle - away, middle + away])];
  };
  const ups = tries(head.y, head.height, height);
  const inner = Array.from({ length: 1 / STEP }, (_, i) => head.x + head.width / 2 + (i * STEP - 0.5) * width);
  return [...tries(head.x, head.width, width), ...inner].flatMap((x) => ups.map((y) => ({ x, y })));
}

const gap = (from: number, length: number, otherFrom: number, otherLength: number) =>
  Math.max(0, otherFrom - from - length, from - otherFrom - otherLength);

const distance = ({ x, y, width, height }: Rect, to: Vec2) => Math.hypot(gap(x, width, to.x, 0), gap(y, height, to.y, 0));

function seenIn(picture: Node, speaker: Speaker, bubbles: readonly Node[]): Seen[] {
  const seen: Seen[] = [];
  for (const node of drawnIn(picture, bubbles)) {
    const box = boxIn(picture, node);
    const figure = node.getComponent(Figure);
    if (node.getComponent(Topic)) seen.push({ box, worth: worth.face, isClose: true });
    if (node.getComponent(Label)?.text) seen.push({ box, worth: worth.words, isClose: true });
    if (figure) {
      if (figure === speaker.figure) continue;
      seen.push({ box: speakerIn(picture, node).face, worth: worth.face, isFace: true, isClose: true });
      const hat = figure.boxOf('hat');
      if (hat) seen.push({ box: boxIn(picture, node, hat), worth: worth.hat });
    } else if (node.getComponent(Sprite)) {
      if (node.opacity > 200 && hidden(picture.box, box) > 0.95) {
        for (const each of seen) Object.assign(each, { worth: each.worth * BEHIND, isFace: false, isClose: false });
      }
      const isScenery = node.width > picture.width * SCENERY || node.height > picture.height * SCENERY;
      if (!isScenery) seen.push({ box, worth: node.touches.any ? worth.touched : worth.thing });
    }
  }
  const screen = [...bubbles.slice(1).filter((node) => node.shown), ...overIt(picture)];
  const own = { box: speaker.face, worth: worth.face };
  return [own, ...seen, ...screen.map((node) => ({ box: boxIn(picture, node), worth: worth.screen }))];
}

/** From back to front. */
function drawnIn(node: Node, without: readonly Node[] = []): Node[] {
  if (!node.shown || node.opacity === 0 || without.includes(node)) return [];
  return [node, ...node.childrenInDrawingOrder().flatMap((child) => drawnIn(child, without))];
}

/** The parts of the screen that lie on the picture. */
function overIt(picture: Node): Node[] {
  const found: Node[] = [];
  for (let node = picture; node.parent && node.parent.name !== 'UILayer'; node = node.parent) {
    const beside = node.parent.childrenInDrawingOrder();
    found.push(...beside.slice(beside.indexOf(node) + 1).flatMap((each) => drawnIn(each)));
  }
  const hud = canvas().child('GameCommonLayer');
  if (hud) found.push(...drawnIn(hud));
  return found.filter((node) => node.getComponent(Sprite) && node.width < picture.width);
}

function boxIn(picture: Node, node: Node, { x, y, width, height } = node.box): Rect {
  const corners = [x, x + width].flatMap((px) => [y, y + height].map((py) => ({ x: px, y: py })));
  return Rect.around(corners.map((corner) => picture.toLocal(node.toWorld(corner))));
}

const middleOf = ({ x, y, width, height }: Rect): Vec2 => ({ x: x + width / 2, y: y + height / 2 });

/** The part of a thing that a paper hides. */
function hidden(thing: Rect, paper: Rect): number {
  const width = Math.min(thing.x + thing.width, paper.x + paper.width) - Math.max(thing.x, paper.x);
  const height = Math.min(thing.y + thing.height, paper.y + paper.height) - Math.max(thing.y, paper.y);
  return width > 0 && height > 0 ? (width * height) / (thing.width * thing.height) : 0;
}
