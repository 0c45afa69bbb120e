import type { Node, Skeleton } from '#engine';
import { playLevelClip } from '../speech/sounds';
import { Level_23_Base } from './Level_23_Base';

/** Two opponents: the second adds a line to the first one's, and the replies come with it. */
export abstract class PairDuel extends Level_23_Base {
  npcTalk2: Node | null = null;
  npcSpine2: Skeleton | null = null;

  protected override clearLine(): void {
    super.clearLine();
    if (this.npcTalk2) this.npcTalk2.active = false;
  }

  protected override lineHeard(): void {
    if (this.gengxinxuanze) return;
    this.play('npcSpine2', 'shuohua');
    void playLevelClip({ resUrl: `${this.levelPre.progress + 1}b` });
    super.lineHeard();
  }

  /** After a touch both lines are there to be read. */
  override npcTalkEnd(): void {
    const isNew = !this.gengxinxuanze;
    super.npcTalkEnd();
    const [, added] = [this.levelPre.interJson?.questions?.[this.levelPre.progress] ?? ''].flat();
    if (isNew && typeof added === 'string') this.showLine(this.npcTalk2, added);
  }

  override checkAnswer(question: number, index: number): void {
    for (const bubble of [this.npcTalk, this.npcTalk2]) if (bubble) bubble.active = false;
    this.play('npcSpine2', 'daiji');
    super.checkAnswer(question, index);
  }

  override end(list: string, isWin: boolean): void {
    if (this.npcTalk2) this.npcTalk2.active = false;
    super.end(list, isWin);
  }
}
