import { Component } from '#engine';
import type { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { EventManager } from '../manager/EventManager';

/** Hears events of the game for as long as it lives. */
export abstract class Listener extends Component {
  protected listenTo(event: EVENT_NAME_ENUM, answer: (...args: never[]) => unknown): void {
    EventManager.ins.on(event, answer, this);
  }

  override onDestroy(): void {
    EventManager.ins.offAll(this);
  }
}
