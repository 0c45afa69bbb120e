import { clamp, type Vec2 } from '../math';
import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { tween, type Tween } from '../time/Tween';
import { fingers, TREMBLE } from '../touch/fingers';
import type { TouchEvent } from '../touch/TouchEvent';

/** What is dragged past the edge follows at this pace and comes back in this time. */
const RESISTANCE = 0.5;
const BOUNCE = 0.23;
/** The wheel turns notch by notch; after this time without one it is done. */
const WHEEL_PAUSE = 0.2;

/** Moves a content that is larger than its node. It hears touches before what lies in it does. */
export class ScrollView extends Component {
  static fields = ['content', 'horizontal', 'vertical'];

  content: Node | null = null;
  horizontal = false;
  vertical = true;
  onScroll: (() => void) | null = null;
  /** The content has come to rest: after a finger, the wheel or a `scrollTo` that took time. */
  onEnd: (() => void) | null = null;
  /** A finger drags the content. */
  isScrolling = false;

  private finger: number | null = null;
  private moving: Tween | null = null;
  /** The finger has stopped a content on its way. */
  private isCaught = false;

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
  }

  /** Nobody tells of a touch's end when what lay under the finger has gone, or the view was hidden. */
  override update(): void {
    if (this.finger !== null && !fingers.isDown(this.finger)) this.letGo();
  }

  /** How far the view has moved from the content's top left corner: right and down are positive. */
  get offset(): Vec2 {
    const { content } = this;
    if (!content) return { x: 0, y: 0 };
    const start = this.startOf(content);
    return { x: start.x - content.x, y: content.y - start.y };
  }

  /** Scrolls as far as the content goes, and takes it from a finger that drags it. */
  scrollTo(offset: Vec2, seconds = 0): void {
    this.stop();
    if (!this.content) return;
    const from = this.offset;
    const to = this.inRoom(offset);
    if (seconds === 0) {
      this.moveTo(to);
      return;
    }
    const way = (part: number) => ({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
    this.moving = tween(this.node)
      .progress(seconds, (part) => this.moveTo(part === 1 ? to : way(part)), 'cubicOut')
      .call(() => this.rest())
      .start();
  }

  /** Where the content's anchor is while its top left corner is in the view's. */
  private startOf(content: Node): Vec2 {
    const { x, y, height } = this.node.box;
    return {
      x: x + content.width * content.scaleX * content.anchorX,
      y: y + height - content.height * content.scaleY * (1 - content.anchorY),
    };
  }

  /** How much larger than the view the content is. */
  private roomOf({ width, height, scaleX, scaleY }: Node): Vec2 {
    return { x: width * scaleX - this.node.width, y: height * scaleY - this.node.height };
  }

  /** The nearest place without a gap. Smaller content stays where it is across the view's own direction. */
  private inRoom({ x, y }: Vec2): Vec2 {
    const room = this.roomOf(this.content!);
    const now = this.offset;
    return {
      x: room.x < 0 && !this.horizontal ? now.x : clamp(x, 0, Math.max(0, room.x)),
      y: room.y < 0 && !this.vertical ? now.y : clamp(y, 0, Math.max(0, room.y)),
    };
  }

  private moveTo(offset: Vec2): void {
    const start = this.startOf(this.content!);
    this.content!.setPosition(start.x - offset.x, start.y + offset.y);
    this.onScroll?.();
  }

  private stop(): void {
    this.moving?.stop();
    this.moving = null;
    this.isCaught = false;
    this.isScrolling = false;
  }

  private rest(): void {
    this.stop();
    this.onEnd?.();
  }

  private touchStart(event: TouchEvent): void {
    if (this.finger !== null) return;
    const isMoving = this.moving !== null;
    this.stop();
    this.finger = event.id;
    this.isCaught = isMoving;
  }

  private touchMove({ id, press, location, startLocation, delta }: TouchEvent): void {
    if (id !== this.finger || !this.content) return;
    if (!this.isScrolling) {
      const x = this.horizontal ? location.x - startLocation.x : 0;
      const y = this.vertical ? location.y - startLocation.y : 0;
      // It may still be a tap, or the touch scrolls another view around or in this one.
      if (press.scrolled || Math.hypot(x, y) <= TREMBLE) return;
      press.scrolled = true;
      this.isScrolling = true;
    }
    const scale = this.node.worldScale;
    const { x, y } = this.offset;
    const room = this.roomOf(this.content);
    this.moveTo({
      x: this.horizontal ? dragged(x, -delta.x / scale.x, room.x) : x,
      y: this.vertical ? dragged(y, delta.y / scale.y, room.y) : y,
    });
  }

  private touchEnd(event: TouchEvent): void {
    if (event.id === this.finger) this.letGo();
  }

  private letGo(): void {
    this.finger = null;
    if (!this.content || !(this.isScrolling || this.isCaught)) return;
    const { x, y } = this.offset;
    const inside = this.inRoom({ x, y });
    if (inside.x === x && inside.y === y) this.rest();
    else this.scrollTo(inside, BOUNCE);
  }

  private wheel({ scroll }: TouchEvent): void {
    const { x, y } = this.offset;
    this.scrollTo(this.vertical ? { x, y: y - scroll } : { x: x - scroll, y });
    this.moving = tween(this.node).delay(WHEEL_PAUSE).call(() => this.rest()).start();
  }
}

function dragged(offset: number, way: number, room: number): number {
  const isInside = offset + way >= 0 && offset + way <= Math.max(0, room);
  return offset + (isInside ? way : way * RESISTANCE);
}

register({ ScrollView });
