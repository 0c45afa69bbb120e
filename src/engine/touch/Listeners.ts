/*
 * Keeps the touch listeners of one node and calls those that match an event's type and phase. The
 * list is replaced and never changed in place, so a running `emit` walks the list it began with
 * while its listeners add and remove. Type, function, context and phase together make an entry:
 * `add` ignores a repeated one, and `remove` needs the same four values.
 */
import type { Node } from '../scene/Node';
import type { TouchEvent } from './TouchEvent';

export type TouchType = 'touch-start' | 'touch-move' | 'touch-end' | 'touch-cancel' | 'wheel';
export type TouchListener = (event: TouchEvent) => void;

interface Entry {
  type: TouchType;
  listener: TouchListener;
  context: unknown;
  capture: boolean;
}

/** The touch listeners of one node, in the order of registration. */
export class Listeners {
  private entries: readonly Entry[] = [];

  get any(): boolean {
    return this.entries.length > 0;
  }

  add(type: TouchType, listener: TouchListener, context: unknown, capture: boolean): void {
    if (this.entries.some((entry) => same(entry, type, listener, context, capture))) return;
    this.entries = [...this.entries, { type, listener, context, capture }];
  }

  remove(type: TouchType, listener: TouchListener, context: unknown, capture: boolean): void {
    this.entries = this.entries.filter((entry) => !same(entry, type, listener, context, capture));
  }

  /** A listener removed during the event no longer runs; one added during it waits for the next. */
  emit(event: TouchEvent, node: Node, capture: boolean): void {
    event.currentTarget = node;
    for (const entry of this.entries) {
      // `includes` asks the present list, not the one being walked. An entry removed and added
      // again in mid-event is a new object, so it waits too.
      if (entry.type !== event.type || entry.capture !== capture || !this.entries.includes(entry)) continue;
      entry.listener.call(entry.context, event);
    }
  }
}

function same(entry: Entry, type: TouchType, listener: TouchListener, context: unknown, capture: boolean): boolean {
  return (
    entry.type === type && entry.listener === listener && entry.context === context && entry.capture === capture
  );
}
