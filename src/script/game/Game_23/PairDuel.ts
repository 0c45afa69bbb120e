import type { Node, Skeleton } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import { clipLength, playLevelClip } from '../speech/sounds';
import { Level_23_Base } from './Level_23_Base';

/** Two opponents: the second adds a line to the first one's, and then the replies come. */
export abstract class PairDuel extends Level_23_Base {
  npcTalk2: Node | null = null;
  npcSpine2: Skeleton | null = null;
  NpcAudioId2: number | undefined;
  /** Somebody to be taken through the picture. */
  renwu: Node | null = null;
  /** The first one has spoken in this round. */
  private isHalfTold = false;

  override startGame(): void {
    this.isHalfTold = false;
    super.startGame();
  }

  protected override lineHeard(): void {
    if (this.isHalfTold) super.lineHeard();
    else void this.npc2();
  }

  /** The second one speaks. */
  async npc2(): Promise<void> {
    this.isHalfTold = true;
    this.showAdded();
    this.NpcAudioId2 = await playLevelClip({ resUrl: this.linesOf(this.levelPre.progress)[1] ?? '' });
    if (!this.gengxinxuanze) this.scheduleOnce(this.lineOver, clipLength(this.NpcAudioId2));
  }

  protected showAdded(): void {
    this.showLine(this.npcTalk2, this.linesOf(this.levelPre.progress)[1] ?? '');
  }

  /** After a touch both lines are there to be read. */
  override npcTalkEnd(): void {
    const isNew = !this.gengxinxuanze;
    super.npcTalkEnd();
    if (isNew && this.gengxinxuanze) this.showAdded();
  }

  protected override endLine(): void {
    super.endLine();
    if (this.NpcAudioId2 !== undefined) AudioManager.stopAudio(this.NpcAudioId2);
  }

  override checkAnswer(question: number, index: number): void {
    for (const bubble of [this.npcTalk, this.npcTalk2]) if (bubble) bubble.active = false;
    super.checkAnswer(question, index);
  }

  protected override closeBubbles(): void {
    super.closeBubbles();
    if (this.npcTalk2) this.npcTalk2.active = false;
  }
}
