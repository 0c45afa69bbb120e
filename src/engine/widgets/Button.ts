import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import { tween, type Tween } from '../time/Tween';
import type { TouchEvent } from '../touch/TouchEvent';

/** Calls `component[method](event, text)`. */
export interface Click {
  component: Component | null;
  method: string;
  text?: string;
}

export function answer({ component, method, text }: Click, event: TouchEvent | null): void {
  if (!component?.isValid) return;
  const called = (component as unknown as Record<string, unknown>)[method];
  if (typeof called === 'function') called.call(component, event, text ?? '');
  else console.error(`${component.constructor.name} has no "${method}" to click`);
}

/** Clicks when press and release both fall on it. */
export class Button extends Component {
  static fields = ['clicks', 'interactable', 'pressScale'];

  clicks: Click[] = [];
  interactable = true;
  /** How far it gives under the finger; 1: not at all. */
  pressScale = 0.92;

  private isPressed = false;
  /** Its scale before the press. */
  private rest = { x: 1, y: 1 };
  private springing: Tween | null = null;

  override onEnable(): void {
    this.node.on('touch-start', this.press, this);
    this.node.on('touch-end', this.release, this);
    this.node.on('touch-cancel', this.letGo, this);
  }

  override onDisable(): void {
    this.node.off('touch-start', this.press, this);
    this.node.off('touch-end', this.release, this);
    this.node.off('touch-cancel', this.letGo, this);
    if (this.isPressed || this.springing?.isRunning) this.spring(0);
    this.isPressed = false;
  }

  private press(event: TouchEvent): void {
    event.stopPropagation();
    if (!this.interactable || this.isPressed) return;
    if (!this.springing?.isRunning) this.rest = { x: this.node.scaleX, y: this.node.scaleY };
    this.isPressed = true;
    this.springing?.stop();
    const { x, y } = this.rest;
    this.springing = tween(this.node).to(0.06, { scaleX: x * this.pressScale, scaleY: y * this.pressScale }).start();
  }

  private release(event: TouchEvent): void {
    event.stopPropagation();
    const isClick = this.isPressed && this.interactable && !event.press.scrolled;
    this.letGo(event);
    if (isClick) this.click(event);
  }

  private letGo(event: TouchEvent): void {
    event.stopPropagation();
    if (this.isPressed) this.spring(0.18);
    this.isPressed = false;
  }

  private spring(seconds: number): void {
    this.springing?.stop();
    const back = tween(this.node).to(seconds, { scaleX: this.rest.x, scaleY: this.rest.y }, 'backOut');
    if (seconds === 0) back.complete();
    else this.springing = back.start();
  }

  click(event: TouchEvent | null = null): void {
    for (const click of [...this.clicks]) answer(click, event);
  }
}

register({ Button });
