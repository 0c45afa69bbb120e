/*
 * Shows the whole answer of a level in one go and marks misses. FindLevel gives the base; spoken
 * lines pass through sayNodeTween, which stores their length for the delay before the win. The
 * isAddKey flag lets the answer be shown once.
 */
import { Node, register, Sprite, SpriteFrame, type TouchEvent } from '#engine';
import { ResManager } from '#script/manager/ResManager';
import { FindLevel } from '../find/FindLevel';
import type { SubtitleInfo } from '../LvJson';
import { LvItem_2 } from './LvItem_2';

/** The controller of mode 2: the level's answer circles everything at once. */
export class LevelPre_2 extends FindLevel {
  /** The answer has been shown. */
  isAddKey = false;
  /** How long the last spoken line stood. */
  tempTWin = 0;

  protected readonly itemClass = LvItem_2;

  protected get winDelay(): number {
    // With IstempTWin set, a last line of 2.5 gives 2.8; otherwise the delay is 2.
    return this.interJson?.IstempTWin ? this.tempTWin + 0.3 : 2;
  }

  override async sayNodeTween(line: SubtitleInfo): Promise<number> {
    const seconds = await super.sayNodeTween(line);
    // Lines without audio leave the earlier value standing.
    if (line.audio) this.tempTWin = seconds;
    return seconds;
  }

  isAnswerShown(): boolean {
    return this.isAddKey;
  }

  addAnswer(): void {
    if (this.isAddKey) return;
    // Set before the loop, so a second call circles nothing again.
    this.isAddKey = true;
    for (const item of this.itemsOf(() => true)) void item.showYuanNode();
  }

  protected async showMiss(event: TouchEvent): Promise<void> {
    const frame = await ResManager.ins.loadRes('xSpr', SpriteFrame);
    // The level may be gone by the time the frame has loaded.
    if (!this.isValid) return;
    const mark = new Node('xSpr');
    mark.addComponent(Sprite, { frame });
    mark.scale = 0.3;
    this.placeAt(event, mark);
    this.scheduleOnce(() => mark.destroy(), 0.3);
  }
}

register({ LevelPre_2 });
