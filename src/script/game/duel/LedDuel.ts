import type { Node } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { Tools } from '#script/common/Tools';
import type { DuelLevel } from './DuelLevel';
import { LevelBase } from '../LevelBase';
import { answer, type Reply } from '../script/rules';

/** A duel that the level's lists lead. Its script sits in the picture, counts what they tell, and ends the level. */
export abstract class LedDuel extends Listener {
  protected abstract readonly words: readonly Reply[];
  private controller: DuelLevel | null = null;

  get levelPre(): DuelLevel {
    return (this.controller ??= LevelBase.current() as DuelLevel);
  }

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finish);
  }

  /** The controller has acted on the payload before. */
  finish(payload: unknown): void {
    if (typeof payload === 'string') answer(this.words, this, payload, null);
  }

  protected greyHeart(row: Node | null, n: number): void {
    const heart = row?.children[n];
    if (heart) Tools.setSpriteState(heart, 1);
  }
}
