import { clamp, type Vec2 } from '#engine';
import type { Spot } from './filmRoad';
import { badge, badgeWidth, RED, short } from './style';

const BADGE = 27;

/** Where something lies that others should keep off, and how much they should. */
interface Obstacle extends Spot {
  weight: number;
  /** The arrow of which it is a part. */
  of?: Arrow;
}

interface Arrow {
  start: Vec2;
  bend: Vec2;
  tip: Vec2;
  /** A swipe: it goes nowhere, and straight. */
  isSwipe: boolean;
}

interface Label {
  text: string;
  /** The best one first, and how much worse each next one is. */
  places: readonly Vec2[];
  step: number;
  /** It may lie on this one. */
  on?: Arrow;
}

/** Rings, arrows and numbers over a drawing: none covers another one, a face or what it points at, if there is any way. */
export class Marks {
  /** The highest and the lowest place that is marked. */
  readonly reach = { top: Infinity, bottom: -Infinity };
  private readonly obstacles: Obstacle[] = [];
  private readonly lines: string[] = [];
  private readonly labels: Label[] = [];
  /** Where numbers are likely to be in the end. */
  private readonly rooms: Obstacle[] = [];
  private readonly arrows: Arrow[] = [];

  constructor(
    private readonly area: Spot,
    private readonly faces: readonly Spot[],
  ) {
    for (const face of faces) this.avoid(face, 6);
  }

  avoid(spot: Spot, weight: number, of?: Arrow): void {
    this.obstacles.push({ ...spot, weight, of });
  }

  /** The drawing of all. Numbers come last: only then is it known what they should keep off. */
  finish(): string {
    return [...this.lines, ...this.labels.map((label) => this.badge(label))].join('');
  }

  /** Whether arrows cross on their way more than once or twice, or run over a face. */
  get isTangled(): boolean {
    const paths = this.arrows.filter(({ isSwipe }) => !isSwipe).map((arrow) => Array.from({ length: 9 }, (_, i) => pointOn(arrow, i / 10)));
    const pieces = (path: readonly Vec2[]) => path.slice(1).map((point, i) => [path[i]!, point] as const);
    const cross = (a: readonly Vec2[], b: readonly Vec2[]) => pieces(a).some(([p, q]) => pieces(b).some(([r, s]) => meet(p, q, r, s)));
    const crossings = paths.flatMap((one, i) => paths.slice(i + 1).filter((other) => cross(one, other)));
    return crossings.length > 2 || paths.some((path) => path.some((point) => this.faces.some((face) => isIn(point, face))));
  }

  /** Something to touch. */
  ring(spot: Spot, text: string, face?: Spot): void {
    const size = Math.max(spot.width, spot.height);
    const isTall = size > 190;
    const radius = isTall ? clamp(Math.min(spot.width, spot.height) * 0.42, 56, 80) : Math.max(40, size * 0.5 + 8);
    const middle = { x: spot.x, y: spot.y };
    // A person is touched on the body.
    if (face && isTall) middle.y = Math.max(middle.y, face.y + face.height / 2 + radius * 0.7);
    const circle = `<circle cx="${short(middle.x)}" cy="${short(middle.y)}" r="${short(radius)}" fill="none"`;
    this.lines.push(`${circle} stroke="#fff" stroke-width="15"/>${circle} stroke="${RED}" stroke-width="7"/>`);
    this.cover(middle.y - radius, middle.y + radius, face ? face.y - face.height / 2 : middle.y);
    this.label({ text, places: angles(-135).map((angle) => onCircle(middle, radius + 3, angle)), step: 0.7 });
  }

  /**
   * Something that goes somewhere: around faces, and not where another one has ended. The number is on the way:
   * beside what goes there, or farther on where several begin.
   */
  arrow(from: Spot, to: Spot, text: string, isOneOfSeveral = false): void {
    const isSwipe = to.width === 0;
    const reach = { x: Math.min(to.width * 0.36, 90), y: Math.min(to.height * 0.32, 110) };
    const straight = Math.atan2(to.y - from.y, to.x - from.x) + Math.PI;
    let best: Arrow | undefined;
    let least = Infinity;
    for (const turn of [0, 25, -25, 50, -50, 80, -80]) {
      const at = straight + (turn * Math.PI) / 180;
      const tip = { x: to.x + Math.cos(at) * reach.x, y: to.y + Math.sin(at) * reach.y };
      for (const bow of isSwipe ? [0] : [0.12, -0.12, 0.25, -0.25, 0.4, -0.4, 0.6, -0.6, 0.85, -0.85]) {
        const arrow = { ...bent(from, tip, bow), isSwipe };
        const heap = this.arrows.reduce((sum, other) => sum + Math.max(0, 46 - distance(other.tip, tip)) / 6, 0);
        const path = Array.from({ length: 15 }, (_, i) => pointOn(arrow, i / 14));
        const cost = Math.abs(turn) / 40 + Math.abs(bow) * 4 + heap + this.costOf(path, 14);
        if (cost < least) [best, least] = [arrow, cost];
      }
    }
    this.drawArrow(best!);
    for (const { y, height } of [from, to]) this.cover(y - height / 2, y + height / 2);
    const onWay = (parts: readonly number[]) => parts.map((part) => pointOn(best!, part));
    if (isOneOfSeveral) return this.label({ text, places: onWay([0.7, 0.55, 0.8, 0.4]), step: 0.7, on: best });
    const { start } = best!;
    const out = (Math.atan2(start.y - from.y, start.x - from.x) * 180) / Math.PI;
    const around = angles(out).map((angle) => onCircle(from, Math.max(34, Math.min(from.width, from.height) / 2), angle));
    const places = isSwipe ? beside(best!) : [...onWay([0.1, 0.15, 0.2, 0.25, 0.3, 0.4]), ...around];
    this.label({ text, places, step: 0.15, on: best }, [start, ...around]);
  }

  /** Later arrows leave room for it at one of those places. */
  private label(label: Label, places = label.places): void {
    this.labels.push(label);
    this.rooms.push(this.roomFor({ ...label, places, step: 0.7 }, [...this.obstacles, ...this.rooms]));
  }

  private drawArrow(arrow: Arrow): void {
    const { start, bend, tip } = arrow;
    const along = Math.atan2(tip.y - bend.y, tip.x - bend.x);
    const back = (way: number, side = 0) => textOf(onCircle(tip, -way, ((along + side) * 180) / Math.PI));
    const head = `<path d="M${back(0)}L${back(36, 0.55)}L${back(36, -0.55)}z" stroke-linejoin="round"`;
    const line = `<path d="M${textOf(start)}Q${textOf(bend)} ${back(20)}" fill="none" stroke-linecap="round"`;
    this.lines.push(
      `${line} stroke="#fff" stroke-width="17"/>${head} fill="#fff" stroke="#fff" stroke-width="10"/>` +
        `${line} stroke="${RED}" stroke-width="9"/>${head} fill="${RED}" stroke="${RED}" stroke-width="3"/>`,
    );
    for (let i = 2; i < 14; i += 3) this.avoid({ ...pointOn(arrow, i / 14), width: 20, height: 20 }, 1, arrow);
    this.arrows.push(arrow);
    this.cover(...[0.25, 0.5, 0.75, 1].map((part) => pointOn(arrow, part).y));
  }

  private badge(label: Label): string {
    const room = this.roomFor(label, this.obstacles);
    this.obstacles.push(room);
    this.cover(room.y - BADGE, room.y + BADGE);
    return badge(label.text, room.x, room.y);
  }

  /** The first of its places that is free. */
  private roomFor({ text, places, step, on }: Label, obstacles: readonly Obstacle[]): Obstacle {
    const width = badgeWidth(text, 34);
    // On another arrow it would be taken for that one's number.
    const others = obstacles.flatMap((each) => (!each.of ? each : each.of === on ? [] : { ...each, weight: 4 }));
    for (const arrow of this.arrows) if (arrow !== on) others.push({ ...arrow.tip, width: 20, height: 20, weight: 4 });
    let best = places[0]!;
    let least = Infinity;
    for (const [i, place] of places.entries()) {
      const cost = i * step + this.costOf([place], BADGE + 4, width / 2 + 4, others);
      if (cost < least) [best, least] = [place, cost];
    }
    return { ...best, width, height: BADGE * 2, weight: 40 };
  }

  private cover(...heights: readonly number[]): void {
    this.reach.top = Math.min(this.reach.top, ...heights);
    this.reach.bottom = Math.max(this.reach.bottom, ...heights);
  }

  private costOf(
    points: readonly Vec2[],
    halfHeight: number,
    halfWidth = halfHeight,
    obstacles: readonly Obstacle[] = [...this.obstacles, ...this.rooms],
  ): number {
    const { area } = this;
    const isOut = ({ x, y }: Vec2) =>
      Math.abs(x - area.x) > area.width / 2 - halfWidth || Math.abs(y - area.y) > area.height / 2 - halfHeight;
    const isHit = ({ x, y }: Vec2, each: Obstacle) =>
      Math.abs(x - each.x) < each.width / 2 + halfWidth && Math.abs(y - each.y) < each.height / 2 + halfHeight;
    return points.reduce((sum, point) => {
      const hits = obstacles.map((each) => (isHit(point, each) ? each.weight : 0));
      return sum + Math.max(0, ...hits) + (isOut(point) ? 30 : 0);
    }, 0);
  }
}

/** From a thing's edge, bowed by a part of its length. */
function bent(from: Spot, tip: Vec2, bow: number): Omit<Arrow, 'isSwipe'> {
  const [dx, dy] = [tip.x - from.x, tip.y - from.y];
  const bend = { x: (from.x + tip.x) / 2 - dy * bow, y: (from.y + tip.y) / 2 + dx * bow };
  const out = Math.atan2(bend.y - from.y, bend.x - from.x);
  const edge = (size: number) => Math.min(size * 0.42, 60);
  const start = { x: from.x + Math.cos(out) * edge(from.width), y: from.y + Math.sin(out) * edge(from.height) };
  return { start, bend, tip };
}

const textOf = ({ x, y }: Vec2) => `${short(x)} ${short(y)}`;
const distance = (a: Vec2, b: Vec2) => Math.hypot(a.x - b.x, a.y - b.y);
const angles = (first: number) => [0, 45, -45, 90, -90, 135, -135, 180].map((turn) => first + turn);
const onCircle = ({ x, y }: Vec2, radius: number, angle: number): Vec2 => ({
  x: x + Math.cos((angle * Math.PI) / 180) * radius,
  y: y + Math.sin((angle * Math.PI) / 180) * radius,
});
const pointOn = ({ start, bend, tip }: Omit<Arrow, 'isSwipe'>, t: number): Vec2 => ({
  x: (1 - t) ** 2 * start.x + 2 * t * (1 - t) * bend.x + t * t * tip.x,
  y: (1 - t) ** 2 * start.y + 2 * t * (1 - t) * bend.y + t * t * tip.y,
});

/** A short arrow would vanish below its number. */
function beside(arrow: Arrow): Vec2[] {
  const { start, tip } = arrow;
  const along = (Math.atan2(tip.y - start.y, tip.x - start.x) * 180) / Math.PI;
  return [0.4, 0.6, 0.2].flatMap((part) => [90, -90].map((turn) => onCircle(pointOn(arrow, part), BADGE + 10, along + turn)));
}

const isIn = ({ x, y }: Vec2, spot: Spot) => Math.hypot((x - spot.x) / spot.width, (y - spot.y) / spot.height) < 0.34;

/** Whether two lines cross. */
function meet(a: Vec2, b: Vec2, c: Vec2, d: Vec2): boolean {
  const side = (p: Vec2, q: Vec2, r: Vec2) => Math.sign((q.x - p.x) * (r.y - p.y) - (q.y - p.y) * (r.x - p.x));
  return side(a, b, c) !== side(a, b, d) && side(c, d, a) !== side(c, d, b);
}
