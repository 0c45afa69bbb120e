import { Rect, rotate, type Vec2 } from '../math';
import { Listeners, type TouchListener, type TouchType } from '../touch/Listeners';
import type { TouchEvent } from '../touch/TouchEvent';
import { Change } from './changes';
import { resolveClass, type ComponentClass, type ComponentType } from './classes';
import type { Component } from './Component';
import { addedComponent, destroyNode, hideNode, showNode } from './life';

/** What a picture, text or mask on a node cuts off: touches outside do not reach what lies in the node. */
type Clip = (local: Vec2) => boolean;

/**
 * One thing of the scene. y points up, angles are degrees counter-clockwise, positions are relative to the
 * parent's anchor. The size is independent of the scale and of any picture on the node.
 */
export class Node {
  /** In drawing order; the same array for the node's whole life, so scripts may shuffle it in place. */
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  readonly touches = new Listeners();

  /** False from `destroy` on, though the node stays in the tree until the step ends. */
  isValid = true;
  /** Active, with all above it, in the scene. Kept by the scene. */
  shown = false;
  /** Time stands still here and below: nothing moves, plays or falls due, and what is started meanwhile waits too. */
  held = false;
  /** Bits of `Change` that have not been drawn yet. */
  dirty: number = Change.all;
  /** What the renderer makes of it, until it is destroyed. */
  view: { release(): void } | null = null;
  /** Takes touches from what lies below without reacting (an input blocker). */
  blocksTouches = false;
  /** Hears touches, and what lies below gets them as well. */
  letsThrough = false;
  clip: Clip | null = null;

  private above: Node | null = null;
  private isActive = true;
  private px = 0;
  private py = 0;
  private turn = 0;
  private sx = 1;
  private sy = 1;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private alpha = 255;
  private tint = 0xffffff;
  private z = 0;
  private pressed = 1;
  /** Some child may have a `zIndex`. */
  private isLayered = false;

  constructor(public name = '') {}

  // Place

  get x(): number {
    return this.px;
  }
  set x(value: number) {
    if (value === this.px) return;
    this.px = value;
    this.dirty |= Change.place;
  }

  get y(): number {
    return this.py;
  }
  set y(value: number) {
    if (value === this.py) return;
    this.py = value;
    this.dirty |= Change.place;
  }

  get angle(): number {
    return this.turn;
  }
  set angle(value: number) {
    if (value === this.turn) return;
    this.turn = value;
    this.dirty |= Change.place;
  }

  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    if (value === this.sx) return;
    this.sx = value;
    this.dirty |= Change.place;
  }

  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    if (value === this.sy) return;
    this.sy = value;
    this.dirty |= Change.place;
  }

  /** Both scales at once; reads the horizontal one. */
  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }

  /** A copy: writing to it does not move the node. */
  get position(): Vec2 {
    return { x: this.px, y: this.py };
  }
  set position(place: Vec2) {
    this.x = place.x;
    this.y = place.y;
  }

  setPosition(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }

  get width(): number {
    return this.w;
  }
  set width(value: number) {
    if (value === this.w) return;
    this.w = value;
    this.dirty |= Change.size;
  }

  get height(): number {
    return this.h;
  }
  set height(value: number) {
    if (value === this.h) return;
    this.h = value;
    this.dirty |= Change.size;
  }

  setSize(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }

  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    if (value === this.ax) return;
    this.ax = value;
    this.dirty |= Change.size;
  }

  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    if (value === this.ay) return;
    this.ay = value;
    this.dirty |= Change.size;
  }

  // Look

  /** 0 to 255, multiplied down the tree. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    if (value === this.alpha) return;
    this.alpha = value;
    this.dirty |= Change.look;
  }

  /** How large it is drawn: a button gives under the finger, while its size, its place and its touches stay. */
  get squeeze(): number {
    return this.pressed;
  }
  set squeeze(value: number) {
    this.pressed = value;
    this.dirty |= Change.place;
  }

  /** 0xRRGGBB; tints the node's own picture, text or skeleton, not its children. */
  get color(): number {
    return this.tint;
  }
  set color(value: number) {
    if (value === this.tint) return;
    this.tint = value;
    this.dirty |= Change.look;
  }

  /** Orders drawing and touches among siblings and leaves `children` as it is. */
  get zIndex(): number {
    return this.z;
  }
  set zIndex(value: number) {
    this.z = value;
    if (this.above) this.above.isLayered = true;
  }

  /** One of its components draws something else now. */
  redraw(): void {
    this.dirty |= Change.drawing;
  }

  // Tree

  get active(): boolean {
    return this.isActive;
  }
  set active(on: boolean) {
    if (on === this.isActive) return;
    this.isActive = on;
    if (!on) {
      if (this.shown) hideNode(this);
    } else if (this.above?.shown && !this.shown) {
      showNode(this);
    }
  }

  get parent(): Node | null {
    return this.above;
  }
  /** Keeps the local position; `moveTo` keeps the place on screen. */
  set parent(parent: Node | null) {
    if (parent === this.above) return;
    if (this.above) {
      const siblings = this.above.children;
      siblings.splice(siblings.indexOf(this), 1);
      this.above.dirty |= Change.children;
    }
    this.above = parent;
    if (parent) {
      parent.children.push(this);
      parent.dirty |= Change.children;
      parent.isLayered ||= this.z !== 0;
    }
    // Moving inside the shown tree disables nothing and ends no touch, tween or timer.
    const shows = this.isActive && (parent?.shown ?? false);
    if (this.shown && !shows) hideNode(this);
    else if (!this.shown && shows) showNode(this);
  }

  /** Changes the parent and stays where it is on screen (position only). */
  moveTo(parent: Node): void {
    const place = parent.toLocal(this.toWorld());
    this.parent = parent;
    this.position = place;
  }

  /** It or something above it is held. */
  get isStill(): boolean {
    for (let node: Node | null = this; node; node = node.above) if (node.held) return true;
    return false;
  }

  /** It is that node, or lies somewhere below it. */
  isIn(branch: Node): boolean {
    for (let node: Node | null = this; node; node = node.above) if (node === branch) return true;
    return false;
  }

  /** How many nodes lie above it. */
  get depth(): number {
    let depth = 0;
    for (let node = this.above; node; node = node.above) depth += 1;
    return depth;
  }

  addChild(child: Node): Node {
    child.parent = this;
    return child;
  }

  get siblingIndex(): number {
    return this.above ? this.above.children.indexOf(this) : 0;
  }
  set siblingIndex(index: number) {
    if (!this.above) return;
    const siblings = this.above.children;
    siblings.splice(siblings.indexOf(this), 1);
    siblings.splice(Math.max(0, Math.min(index, siblings.length)), 0, this);
  }

  childrenInDrawingOrder(): readonly Node[] {
    return this.isLayered ? [...this.children].sort((a, b) => a.z - b.z) : this.children;
  }

  /** The first child of that name. */
  child(name: string): Node | null {
    return this.children.find((child) => child.name === name) ?? null;
  }

  /** The first node of that name below this one, depth first, hidden ones included. */
  find(name: string): Node | null {
    const { children } = this;
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      if (child.name === name) return child;
      if (child.children.length > 0) {
        const found = child.find(name);
        if (found) return found;
      }
    }
    return null;
  }

  /** Leaves the tree at the end of the step; until then look-ups still find it. */
  destroy(): void {
    destroyNode(this);
  }

  // Components

  /** Fields given here are set before `onLoad`. */
  addComponent<T extends Component>(type: ComponentClass<T> | string, fields?: Partial<T>): T {
    const known = resolveClass<T>(type) as ComponentClass<T> | undefined;
    if (!known) throw new Error(`No component class is called "${String(type)}"`);
    const component = new known();
    component.node = this;
    if (fields) Object.assign(component, fields);
    this.components.push(component);
    this.redraw();
    addedComponent(component);
    return component;
  }

  getComponent<T extends Component>(type: ComponentType<T> | string): T | null {
    const wanted = resolveClass<T>(type);
    if (!wanted) return null;
    for (const component of this.components) if (component instanceof wanted) return component;
    return null;
  }

  /** The first component of that class here or below, depth first, hidden nodes included. */
  findComponent<T extends Component>(type: ComponentType<T> | string): T | null {
    const wanted = resolveClass<T>(type);
    return wanted ? firstIn(this, wanted) : null;
  }

  /** All components of that class here and below, in the same order. */
  findComponents<T extends Component>(type: ComponentType<T> | string): T[] {
    const wanted = resolveClass<T>(type);
    const found: T[] = [];
    if (wanted) collect(this, wanted, found);
    return found;
  }

  // Space

  /** A point relative to this node's anchor, in the scene. */
  toWorld(point: Vec2 = { x: 0, y: 0 }): Vec2 {
    let place = point;
    for (let node: Node | null = this; node; node = node.above) {
      place = rotate({ x: place.x * node.sx, y: place.y * node.sy }, node.turn);
      place.x += node.px;
      place.y += node.py;
    }
    return place;
  }

  /** A point of the scene, relative to this node's anchor. */
  toLocal(world: Vec2): Vec2 {
    const outside = this.above ? this.above.toLocal(world) : world;
    const turned = rotate({ x: outside.x - this.px, y: outside.y - this.py }, -this.turn);
    return { x: turned.x / this.sx, y: turned.y / this.sy };
  }

  /** The node's box relative to its anchor. */
  get box(): Rect {
    return new Rect(-this.w * this.ax, -this.h * this.ay, this.w, this.h);
  }

  /** The upright box around the node in the scene; positive for mirrored nodes too. */
  get worldBox(): Rect {
    const { x, y, width, height } = this.box;
    const corners = [
      { x, y },
      { x: x + width, y },
      { x, y: y + height },
      { x: x + width, y: y + height },
    ];
    return Rect.around(corners.map((corner) => this.toWorld(corner)));
  }

  /** The product of its own scales and those of all above it. */
  get worldScale(): Vec2 {
    const scale = { x: 1, y: 1 };
    for (let node: Node | null = this; node; node = node.above) {
      scale.x *= node.sx;
      scale.y *= node.sy;
    }
    return scale;
  }

  // Touch

  /**
   * Listens to touches that begin on this node or on what lies in it. With `capture` the listener hears them on
   * the way down, before the touched node does. The same listener with the same context counts once.
   */
  on(type: TouchType, listener: TouchListener, context?: unknown, capture = false): void {
    this.touches.add(type, listener, context, capture);
  }

  off(type: TouchType, listener: TouchListener, context?: unknown, capture = false): void {
    this.touches.remove(type, listener, context, capture);
  }

  /** Runs this node's listeners for an event, as a touch would. */
  emit(event: TouchEvent, capture = false): void {
    this.touches.emit(event, this, capture);
  }
}

function firstIn<T extends Component>(node: Node, wanted: ComponentType<T>): T | null {
  for (const component of node.components) if (component instanceof wanted) return component;
  for (const child of node.children) {
    const found = firstIn(child, wanted);
    if (found) return found;
  }
  return null;
}

function collect<T extends Component>(node: Node, wanted: ComponentType<T>, found: T[]): void {
  for (const component of node.components) if (component instanceof wanted) found.push(component);
  for (const child of node.children) collect(child, wanted, found);
}
