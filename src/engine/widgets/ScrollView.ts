import { clamp, type Vec2 } from '../math';
import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { tween, type Tween } from '../time/Tween';
import type { TouchEvent } from '../touch/TouchEvent';

/** A finger that moves less than this taps what lies in the view. */
const SLACK = 8;
/** What is dragged past the edge follows at this pace and comes back in this time. */
const RESISTANCE = 0.5;
const BOUNCE = 0.23;

/** Moves a content that is larger than its node. It hears touches before what lies in it does. */
export class ScrollView extends Component {
  static fields = ['content', 'horizontal', 'vertical'];

  content: Node | null = null;
  horizontal = false;
  vertical = true;
  onScroll: (() => void) | null = null;
  /** The finger has let go and the content has come to rest. */
  onEnd: (() => void) | null = null;
  isScrolling = false;

  private finger: number | null = null;
  private moving: Tween | null = null;

  override onEnable(): void {
    this.node.on('touch-start', this.touchStart, this, true);
    this.node.on('touch-move', this.touchMove, this, true);
    this.node.on('touch-end', this.touchEnd, this, true);
    this.node.on('touch-cancel', this.touchEnd, this, true);
    this.node.on('wheel', this.wheel, this, true);
  }

  override onDisable(): void {
    this.node.off('touch-start', this.touchStart, this, true);
    this.node.off('touch-move', this.touchMove, this, true);
    this.node.off('touch-end', this.touchEnd, this, true);
    this.node.off('touch-cancel', this.touchEnd, this, true);
    this.node.off('wheel', this.wheel, this, true);
    this.finger = null;
    this.isScrolling = false;
  }

  /** How far the content has moved from its top left corner: right and down are positive. */
  get offset(): Vec2 {
    const content = this.content;
    if (!content) return { x: 0, y: 0 };
    const start = this.startOf(content);
    return { x: start.x - content.x, y: content.y - start.y };
  }

  /** How far the content can move. */
  get room(): Vec2 {
    const content = this.content;
    if (!content) return { x: 0, y: 0 };
    return {
      x: Math.max(0, content.width * content.scaleX - this.node.width),
      y: Math.max(0, content.height * content.scaleY - this.node.height),
    };
  }

  /** Where the content's anchor is while its top left corner is in the view's. */
  private startOf(content: Node): Vec2 {
    const { x, y, height } = this.node.box;
    return {
      x: x + content.width * content.scaleX * content.anchorX,
      y: y + height - content.height * content.scaleY * (1 - content.anchorY),
    };
  }

  private moveTo(offset: Vec2): void {
    const content = this.content!;
    const start = this.startOf(content);
    content.setPosition(start.x - offset.x, start.y + offset.y);
    this.onScroll?.();
  }

  scrollTo(offset: Vec2, seconds = 0): void {
    this.moving?.stop();
    this.moving = null;
    if (!this.content) return;
    const goal = this.inRoom(offset);
    if (seconds === 0) {
      this.moveTo(goal);
      return;
    }
    const from = this.offset;
    this.moving = tween(this.node)
      .progress(
        seconds,
        (p) => this.moveTo({ x: from.x + (goal.x - from.x) * p, y: from.y + (goal.y - from.y) * p }),
        'cubicOut',
      )
      .call(() => this.rest())
      .start();
  }

  private inRoom({ x, y }: Vec2): Vec2 {
    const room = this.room;
    return { x: clamp(x, 0, room.x), y: clamp(y, 0, room.y) };
  }

  private rest(): void {
    this.moving = null;
    this.isScrolling = false;
    this.onEnd?.();
  }

  private touchStart(event: TouchEvent): void {
    if (this.finger !== null) return;
    this.finger = event.id;
    if (!this.moving) return;
    // It stops under the finger, and comes to rest when that lets go.
    this.moving.stop();
    this.moving = null;
    this.isScrolling = true;
  }

  private touchMove(event: TouchEvent): void {
    if (event.id !== this.finger || !this.content) return;
    const way = {
      x: this.horizontal ? event.location.x - event.startLocation.x : 0,
      y: this.vertical ? event.location.y - event.startLocation.y : 0,
    };
    if (!event.press.scrolled && Math.hypot(way.x, way.y) <= SLACK) return;
    event.press.scrolled = true;
    this.isScrolling = true;
    const scale = this.node.worldScale;
    const offset = this.offset;
    const room = this.room;
    const follow = (at: number, step: number, most: number) =>
      at + step < 0 || at + step > most ? at + step * RESISTANCE : at + step;
    this.moveTo({
      x: this.horizontal ? follow(offset.x, -event.delta.x / scale.x, room.x) : offset.x,
      y: this.vertical ? follow(offset.y, event.delta.y / scale.y, room.y) : offset.y,
    });
  }

  private touchEnd(event: TouchEvent): void {
    if (event.id !== this.finger) return;
    this.finger = null;
    if (!this.content) return;
    const offset = this.offset;
    const inside = this.inRoom(offset);
    if (inside.x !== offset.x || inside.y !== offset.y) this.scrollTo(inside, BOUNCE);
    else if (this.isScrolling) this.rest();
  }

  private wheel(event: TouchEvent): void {
    const { x, y } = this.offset;
    const step = -event.scroll;
    this.scrollTo(this.vertical ? { x, y: y + step } : { x: x + step, y });
    this.onEnd?.();
  }
}

register({ ScrollView });
