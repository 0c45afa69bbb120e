/*
 * Turns the touches of a node into calls of named methods. A press marks the button and squeezes
 * its node; the end of the touch lets go and then clicks, unless the touch scrolled or the button
 * is no longer interactable. A cancelled touch only lets go. Its handlers stop the event, so
 * listeners further out do not hear it on the way up.
 */
import { nameOfClass, register, type ComponentType } from '../scene/classes';
import { Component } from '../scene/Component';
import type { EaseName } from '../time/easing';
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
  // Looked up at the moment of the click. A name without a method is reported, not thrown, so the
  // remaining clicks still run.
  const called = (component as unknown as Record<string, unknown>)[method];
  if (typeof called === 'function') called.call(component, event, text ?? '');
  else console.error(`${nameOfClass(component.constructor as ComponentType)} has no "${method}" to click`);
}

/** Clicks when press and release both fall on it. */
export class Button extends Component {
  static fields = ['clicks', 'interactable', 'pressScale'];

  clicks: Click[] = [];
  interactable = true;
  /** How far it gives under the finger; 1: not at all. */
  pressScale = 0.92;

  private isPressed = false;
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
    this.isPressed = false;
    // The tween has no owner that would end it. Left running, it would overwrite the squeeze that
    // the next line resets.
    this.springing?.stop();
    this.node.squeeze = 1;
  }

  private press(event: TouchEvent): void {
    event.stopPropagation();
    // With two fingers on the button the second press is ignored, and whichever finger lifts first
    // makes the one click.
    if (!this.interactable || this.isPressed) return;
    this.isPressed = true;
    this.spring(this.pressScale, 0.06);
  }

  private release(event: TouchEvent): void {
    // Worked out before `letGo`, which clears `isPressed`.
    const isClick = this.isPressed && this.interactable && !event.press.scrolled;
    this.letGo(event);
    if (isClick) this.click(event);
  }

  private letGo(event: TouchEvent): void {
    event.stopPropagation();
    if (this.isPressed) this.spring(1, 0.18, 'backOut');
    this.isPressed = false;
  }

  /** Belongs to no node: a script that stops the button's tweens does not leave it squeezed. */
  private spring(squeeze: number, seconds: number, ease?: EaseName): void {
    this.springing?.stop();
    this.springing = tween(this.node).to(seconds, { squeeze }, ease).start(null);
  }

  click(event: TouchEvent | null = null): void {
    // A copy, since a called method may change `clicks`.
    for (const click of [...this.clicks]) answer(click, event);
  }
}

register({ Button });
