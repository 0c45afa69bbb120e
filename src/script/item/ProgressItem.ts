import { Component, Label, ProgressBar, register } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { EventManager } from '#script/manager/EventManager';

/** Shows how much of the picture's story is done, by the states that come and go. */
export class ProgressItem extends Component {
  bar: ProgressBar | null = null;
  total = 10;
  titleLbl: Label | null = null;

  override onLoad(): void {
    this.bar = this.node.child('progressBar')?.getComponent(ProgressBar) ?? null;
    this.titleLbl = this.node.child('title')?.getComponent(Label) ?? null;
    EventManager.ins.on(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finish, this);
  }

  override onDestroy(): void {
    EventManager.ins.off(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finish, this);
  }

  finish(payload: unknown): void {
    if (typeof payload !== 'string' || !this.bar) return;
    if (payload.includes('addState_')) this.bar.progress += 1 / this.total;
    else if (payload.includes('removeState_')) this.bar.progress -= 1 / this.total;
    else if (payload.includes('clear')) this.bar.progress = 0;
  }

  setTotal(total: number): void {
    this.total = total;
  }

  setTitle(text: string): void {
    if (this.titleLbl) this.titleLbl.text = `${text}：`;
  }
}

register({ ProgressItem });
