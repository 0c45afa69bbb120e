import type { Node } from '#engine';
import { Tools } from '#script/common/Tools';
import type { DuelLevel } from './DuelLevel';
import { LevelScript } from '../script/LevelScript';
import { answer, type Reply } from '../script/rules';

/** A duel that the level's lists lead. Its script sits in the picture, counts what they tell, and ends the level. */
export abstract class LedDuel extends LevelScript<DuelLevel> {
  protected override readonly listsRunOn = () => this.level.node;
  protected abstract readonly words: readonly Reply[];

  protected override finish(payload: string): void {
    answer(this.words, payload, null);
  }

  protected greyHeart(row: Node | null, n: number): void {
    const heart = row?.children[n];
    if (heart) Tools.setSpriteState(heart, 1);
  }
}
