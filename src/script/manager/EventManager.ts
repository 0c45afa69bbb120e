import type { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { Singleton } from '../base/Singleton';

// Each listener knows the arguments of its own event.
type Listener = (...args: never[]) => unknown;

interface Entry {
  func: Listener;
  ctx: unknown;
}

/** The event bus between components that don't know each other. An emit calls every listener before it returns. */
export class EventManager extends Singleton {
  static get ins(): EventManager {
    return this.getInstance();
  }

  eventDic = new Map<EVENT_NAME_ENUM, Entry[]>();

  on(name: EVENT_NAME_ENUM, func: Listener, ctx?: unknown): void {
    const entries = this.eventDic.get(name);
    if (entries) entries.push({ func, ctx });
    else this.eventDic.set(name, [{ func, ctx }]);
  }

  /** Answers what the last listener returned. */
  emit(name: EVENT_NAME_ENUM, ...args: unknown[]): unknown {
    const entries = this.eventDic.get(name) ?? [];
    const length = entries.length;
    let answer: unknown;
    // The list is live: a listener that removes itself moves the next one out of this walk.
    for (let i = 0; i < length; i++) {
      const entry = entries[i];
      if (entry) answer = entry.func.apply(entry.ctx, args as never[]);
    }
    return answer;
  }

  offAll(ctx: unknown): void {
    for (const entries of this.eventDic.values()) {
      // In place: an emit may be walking the list.
      entries.splice(0, entries.length, ...entries.filter((entry) => entry.ctx !== ctx));
    }
  }
}
