import type { Node, Vec2 } from '#engine';
import type { Look, Road, RoadStep } from '../kit/level/road';

export type Engine = typeof import('#engine');

/** How long a player waits for the game to take touches again. */
const PATIENCE = 30;

/** Most lists say so twice. */
const CHATTER = /当前是否可触摸/;

/** Where a finger tries to reach a thing, as parts of its width and height. */
const SPOTS: readonly (readonly [right: number, up: number])[] = [
  [0.5, 0.5],
  [0.5, 0.75],
  [0.5, 0.25],
  [0.25, 0.5],
  [0.75, 0.5],
  [0.2, 0.8],
  [0.8, 0.8],
  [0.2, 0.2],
  [0.8, 0.2],
];

/** Plays the game by what is on the screen, headless or in a page. */
export abstract class Player {
  readonly logs: string[] = [];
  /** So many lines of the log are older than the level. */
  private opened = 0;
  private lastFinger = 0;
  /** The screen that ends the present road. */
  private end?: string;

  constructor(readonly engine: Engine) {}

  /** Lets the game go on; at least one step. */
  abstract tick(seconds?: number): Promise<void>;

  /** Plays on until something holds. */
  async until(what: string, holds: () => unknown, seconds = PATIENCE): Promise<void> {
    for (let i = 0; i < seconds * 60; i++) {
      if (holds()) return;
      await this.tick();
    }
    throw new Error(`Waited ${seconds} s in vain for ${what}. ${this.scene}`);
  }

  /** Opens a level as its tile would, whether it is locked or not. */
  async open(level: { type: number; lv: number }): Promise<void> {
    const { LevelManager } = await import('../../src/script/manager/LevelManager');
    await this.choose();
    const row = LevelManager.ins.getLvInfoArr()!.find(({ type, lv }) => type === level.type && lv === level.lv);
    if (!row) throw new Error(`The catalogue has no level ${level.type}_${level.lv}`);
    void LevelManager.ins.loadLevelPre(row);
    const isOpen = () => this.screen === `LevelPre_${level.type}` && this.find('LevelPre_Common');
    await this.until('the level', () => isOpen() || this.screen === 'TipUI_KB');
    // Some levels warn the faint-hearted first.
    if (!isOpen()) await this.tap('yesBtn');
    await this.until('the level', isOpen);
    this.opened = this.logs.length;
  }

  /** Waits for the level selection. The first one of a day recommends a level: no, thanks. */
  async choose(): Promise<void> {
    const { LevelManager } = await import('../../src/script/manager/LevelManager');
    const isAt = (screen: string) => this.screen === screen && LevelManager.ins.getLvInfoArr() && !this.find('BlockLayer')?.active;
    await this.until('the level selection', () => isAt('LevelUI') || isAt('recommendUI'));
    // In a page it may still be coming up.
    while (!isAt('LevelUI')) {
      if (isAt('recommendUI')) await this.tap('closeBtn');
      await this.tick(0.3);
    }
  }

  // Looking

  find(name: string): Node | null {
    return this.engine.scene.find(name);
  }

  /** The screen on top, as the page names it. */
  get screen(): string {
    const layers = ['LoadLayer', 'PopLayer', 'UILayer'].map((name) => this.find(name));
    return layers.flatMap((layer) => layer?.children.filter((node) => node.isValid).at(-1)?.name ?? [])[0] ?? '';
  }

  private get scene(): string {
    const lines = this.logs.slice(this.opened).filter((line) => !CHATTER.test(line)).slice(-8);
    return [`On the screen: ${this.screen}.${lines.length > 0 ? ' The last lines of the log:' : ''}`, ...lines].join('\n');
  }

  /** Several screens may have a node of that name. */
  protected seen(what: Look | Node): Node[] {
    if (typeof what === 'string') return this.shownNodes(what);
    if (!('among' in what)) return [what];
    const { Label, Sprite } = this.engine;
    const shows = (node: Node) =>
      node.findComponents(Label).some((label) => label.text === what.shows) ||
      node.findComponents(Sprite).some((sprite) => sprite.frame?.name === what.shows);
    return what.among.flatMap((name) => this.shownNodes(name)).filter(shows);
  }

  /** It is asked for in every step of a wait: hidden branches are left out at once. */
  protected shownNodes(name: string, node: Node = this.engine.scene, found: Node[] = []): Node[] {
    if (!node.shown) return found;
    if (node.name === name && node.isValid) found.push(node);
    for (const child of node.children) this.shownNodes(name, child, found);
    return found;
  }

  /** Where a finger reaches the thing: its middle, or another spot of it that nothing covers. */
  protected spotOf(node: Node): Vec2 | null {
    const { x, y, width, height } = node.box;
    for (const [right, up] of SPOTS) {
      const spot = node.toWorld({ x: x + width * right, y: y + height * up });
      const hit = this.engine.nodeAt(spot);
      for (let above = hit; above; above = above.parent) if (above === node) return spot;
    }
    return null;
  }

  /** Waits until the player could touch it. */
  async reach(what: Look | Node): Promise<Vec2> {
    let spot: Vec2 | null = null;
    const name = typeof what === 'string' ? what : 'name' in what ? what.name : what.shows;
    await this.until(`"${name}" to touch`, () => this.isAtEnd || this.seen(what).some((node) => (spot = this.spotOf(node))));
    if (!spot) throw new Error(`"${name}" cannot be touched any more`);
    return spot;
  }

  private placeOf(what: Look | Node): Vec2 {
    const [node] = this.seen(what);
    if (!node) throw new Error(`Nothing to see of ${JSON.stringify(what)}. ${this.scene}`);
    return node.toWorld();
  }

  // Touching

  async tap(what: Look | Node): Promise<void> {
    await this.press(what, 0.05);
  }

  async press(what: Look | Node, seconds: number): Promise<void> {
    const spot = await this.reach(what);
    const finger = this.down(spot);
    await this.tick(seconds);
    this.engine.fingers.up(finger, spot);
    await this.tick();
  }

  async drag(what: Look | Node, to: Look | Node | Vec2, after = 0): Promise<void> {
    const isPlace = typeof to === 'object' && 'x' in to && !('name' in to);
    if (!isPlace) await this.until('the place to drag it to', () => this.seen(to as Look).length > 0);
    if (after) await this.tick(after);
    const from = await this.reach(what);
    const goal = isPlace ? (to as Vec2) : this.placeOf(to as Look);
    await this.slide(from, [goal]);
  }

  /** One finger goes down, along the points and up again. */
  async slide(from: Vec2, points: readonly Vec2[], steps = 12): Promise<void> {
    const finger = this.down(from);
    await this.tick();
    let last = from;
    for (const point of points) {
      for (let i = 1; i <= steps; i++) {
        const part = i / steps;
        this.engine.fingers.move(finger, {
          x: last.x + (point.x - last.x) * part,
          y: last.y + (point.y - last.y) * part,
        });
        await this.tick();
      }
      last = point;
    }
    this.engine.fingers.up(finger, last);
    await this.tick();
  }

  private async deal(places: Readonly<Record<string, string>>): Promise<void> {
    const left = new Set(Object.keys(places));
    while (left.size > 0 && !this.isAtEnd) {
      let next: string | undefined;
      const isReady = (name: string) => this.shownNodes(name).some((node) => this.spotOf(node));
      await this.until('the next thing', () => this.isAtEnd || (next = [...left].find(isReady)));
      if (!next) return;
      await this.drag(next, places[next]!);
      await this.tick(0.1);
      // What was refused is still there.
      if (this.shownNodes(next).length === 0) left.delete(next);
    }
  }

  private async dodge({ with: hands, from, lanes, until, takes = [] }: Extract<RoadStep, { do: 'dodge' }>): Promise<void> {
    for (let i = 0; i < PATIENCE * 10 && this.seen(until).length === 0; i++) {
      const { x, y } = this.placeOf(hands);
      const comes = (names: readonly string[]) =>
        names
          .flatMap((name) => this.shownNodes(name))
          .map((node) => node.toWorld())
          .filter((thing) => thing.y > y && thing.y < y + 345);
      const [near, [wanted]] = [comes(from), comes(takes).sort((a, b) => a.y - b.y)];
      const isNext = wanted && near.every((thing) => thing.y > wanted.y);
      const suits = (at: number) => (isNext ? Math.abs(wanted.x - at) < 100 : near.every((thing) => Math.abs(thing.x - at) > 130));
      const lane = lanes.find((name) => suits(this.placeOf(name).x));
      if (lane && !suits(x)) await this.tap(lane);
      await this.tick(0.1);
    }
  }

  /** Taps if somebody stands on the other side of the picture than what comes up. */
  private async meet(by: string, who: string, what: string): Promise<void> {
    await this.until(what, () => this.isAtEnd || this.seen(what).length > 0);
    await this.tick(1);
    const middle = this.placeOf('huaPre').x;
    if (this.placeOf(who).x < middle !== this.placeOf(what).x < middle) await this.tap(by);
  }

  private down(spot: Vec2): number {
    this.lastFinger += 1;
    this.engine.fingers.down(this.lastFinger, spot);
    return this.lastFinger;
  }

  /** Goes a level's road. Where chance helps, the end may be there before the road is over. */
  async play(road: Road, end?: string): Promise<void> {
    this.end = end;
    try {
      for (const step of road) await this.go(step);
    } catch (error) {
      if (!this.isAtEnd) throw error;
    }
    this.end = undefined;
  }

  /** The first step of the road that the picture offers; -1 if the end is there before. */
  async nextOf(road: Road, end?: string): Promise<number> {
    let next = -1;
    const what = road.length === 1 ? JSON.stringify(road[0]) : 'a step of the road';
    await this.until(what, () => this.screen === end || (next = road.findIndex((step) => this.offers(step))) >= 0);
    return next;
  }

  private offers(step: RoadStep): boolean {
    const isShown = (what: Look) => this.seen(what).some((node) => this.spotOf(node));
    switch (step.do) {
      case 'wait':
        return true;
      case 'press':
        return isShown(step.button);
      case 'deal':
        return Object.keys(step.to).some(isShown);
      case 'dodge':
        return this.seen(step.with).length > 0;
      case 'meet':
        return this.seen(step.what).length > 0;
      case 'drag':
        return isShown(step.on) && this.seen(step.to).length > 0;
      default:
        return isShown(step.on);
    }
  }

  private get isAtEnd(): boolean {
    return this.end !== undefined && this.screen === this.end;
  }

  private async go(step: RoadStep): Promise<void> {
    switch (step.do) {
      case 'wait':
        return this.tick(step.seconds);
      case 'tap':
        for (let i = 0; i < (step.times ?? 1); i++) await this.tap(step.on);
        return;
      case 'press':
        return this.tap(step.button);
      case 'hold':
        return this.press(step.on, step.seconds);
      case 'drag':
        return this.drag(step.on, step.to, step.after);
      case 'deal':
        return this.deal(step.to);
      case 'dodge':
        return this.dodge(step);
      case 'meet':
        return this.meet(step.by, step.who, step.what);
      case 'swipe': {
        const from = await this.reach(step.on);
        return this.slide(from, [{ x: from.x + step.x, y: from.y + step.y }]);
      }
      case 'rub': {
        const from = await this.reach(step.on);
        const side = (way: number) => ({ x: from.x + way, y: from.y });
        return this.slide(from, Array.from({ length: Math.ceil(step.seconds * 5) * 2 }, (_, i) => side(i % 2 ? -60 : 60)), 6);
      }
      case 'pinch': {
        const from = await this.reach(step.on);
        const apart = (way: number) => [{ x: from.x - way, y: from.y }, { x: from.x + way, y: from.y }];
        const start = 60 + Math.max(0, -step.by) / 2;
        const [left, right] = apart(start).map((spot) => this.down(spot));
        await this.tick();
        for (let i = 0; i <= 20; i++) {
          const [a, b] = apart(start + (step.by / 2) * (i / 20));
          this.engine.fingers.move(left!, a!);
          this.engine.fingers.move(right!, b!);
          await this.tick();
        }
        this.engine.fingers.up(left!, from);
        this.engine.fingers.up(right!, from);
        await this.tick();
      }
    }
  }
}
