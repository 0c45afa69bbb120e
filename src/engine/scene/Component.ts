import { armTimer, disarmTimers } from '../time/timers';
import type { ComponentType } from './classes';
import { hideComponent, removeComponent, showComponent } from './life';
import type { Node } from './Node';

/**
 * A piece of behaviour on a node. Public fields can be bound by a prefab before `onLoad`.
 * The life-cycle methods are optional; the scene calls them (see ARCHITECTURE.md, the frame contract).
 */
export abstract class Component {
  node!: Node;

  /** Kept by the scene: has `onLoad` run, in which step, is it enabled on a shown node, has `start` run. */
  loaded = false;
  loadedAt = 0;
  running = false;
  started = false;
  removed = false;
  /** The fields that the prefab set; a copy of the node gets them too. */
  bound: readonly string[] = [];

  private switchedOn = true;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  /** After tweens and timers, before drawing: for what follows the others' movement. */
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  get enabled(): boolean {
    return this.switchedOn;
  }

  set enabled(on: boolean) {
    if (on === this.switchedOn) return;
    this.switchedOn = on;
    this.node.redraw();
    if (on) showComponent(this);
    else hideComponent(this);
  }

  /** False from the moment the component or its node is destroyed. */
  get isValid(): boolean {
    return !this.removed && this.node.isValid;
  }

  getComponent<T extends Component>(type: ComponentType<T> | string): T | null {
    return this.node.getComponent(type);
  }

  /** Calls back every `interval` seconds (0: every step) until unscheduled. The same callback keeps one timer. */
  schedule(callback: () => void, interval = 0, times = Infinity, firstDelay = interval): void {
    disarmTimers(this, callback);
    armTimer({ owner: this, callback, left: firstDelay, interval, times });
  }

  scheduleOnce(callback: () => void, delay = 0): void {
    this.schedule(callback, 0, 1, delay);
  }

  unschedule(callback: () => void): void {
    disarmTimers(this, callback);
  }

  unscheduleAll(): void {
    disarmTimers(this);
  }

  /** Resolves after that time on a shown node, and never once the component is gone. */
  wait(seconds: number): Promise<void> {
    return new Promise((resolve) => {
      armTimer({ owner: this, callback: resolve, left: seconds, interval: 0, times: 1, isWait: true });
    });
  }

  /** Takes the component off its node at the end of the step. */
  destroy(): void {
    removeComponent(this);
  }
}
