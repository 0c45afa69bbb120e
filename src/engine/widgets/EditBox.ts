import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import type { TouchEvent } from '../touch/TouchEvent';
import { answer, type Click } from './Button';
import { Label } from './Label';

/** Lets the player write; the page brings one, tests write themselves. */
export interface Keyboard {
  open(box: EditBox): void;
}

/** A line of text that the player writes. It is shown by a label on the node or below it. */
export class EditBox extends Component {
  static fields = ['placeholder', 'maxLength', 'changed', 'done', 'text'];
  static keyboard: Keyboard | null = null;

  placeholder = '';
  maxLength = 20;
  changed: Click | null = null;
  done: Click | null = null;

  private written = '';

  get text(): string {
    return this.written;
  }
  set text(text: string) {
    this.written = text.slice(0, this.maxLength);
    this.show();
  }

  override onEnable(): void {
    this.show();
    this.node.on('touch-start', this.press, this);
    this.node.on('touch-end', this.tap, this);
  }

  override onDisable(): void {
    this.node.off('touch-start', this.press, this);
    this.node.off('touch-end', this.tap, this);
  }

  private press(event: TouchEvent): void {
    event.stopPropagation();
  }

  private tap(event: TouchEvent): void {
    event.stopPropagation();
    if (!event.press.scrolled) EditBox.keyboard?.open(this);
  }

  private show(): void {
    const label = this.node.findComponent(Label);
    if (!label) return;
    label.text = this.written || this.placeholder;
    label.node.opacity = this.written ? 255 : 130;
  }

  /** The player writes: each change is told, and the Enter key. */
  write(text: string): void {
    this.text = text;
    if (this.changed) answer(this.changed, null);
  }

  finish(): void {
    if (this.done) answer(this.done, null);
  }

  /** Writes a text and is done. */
  enter(text: string): void {
    this.write(text);
    this.finish();
  }
}

register({ EditBox });
