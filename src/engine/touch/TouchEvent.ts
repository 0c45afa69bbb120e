import type { Vec2 } from '../math';
import type { Node } from '../scene/Node';
import type { TouchType } from './Listeners';

/** One finger on the screen. */
export interface Finger {
  id: number;
  location: Vec2;
}

/** What all events of one touch share. */
export interface Press {
  /** Something moves with the finger: the touch clicks no button and moves nothing else. */
  scrolled: boolean;
}

/** All places are in the scene's own units. */
export class TouchEvent {
  /** The node whose listeners run now. */
  currentTarget!: Node;
  stopped = false;

  constructor(
    readonly type: TouchType,
    readonly id: number,
    readonly location: Vec2,
    /** Movement since this touch's last event. */
    readonly delta: Vec2,
    readonly startLocation: Vec2,
    /** Every finger that is down now, this one included. */
    readonly touches: readonly Finger[],
    /** The innermost node that took the touch. */
    readonly target: Node,
    readonly press: Press,
    /** Wheel events only: how far the wheel turned, up is positive. */
    readonly scroll = 0,
  ) {}

  /** The listeners of this node still run, those of further nodes do not. */
  stopPropagation(): void {
    this.stopped = true;
  }
}
