import { register } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import { hang } from '../duel/bubble';
import type { DuelRules } from '../duel/DuelRules';
import { playLevelClip } from '../speech/sounds';
import { Level_23_Base } from './Level_23_Base';

/** From this round on the opponent shows what is behind it, and speaks from the other side. */
const REVEALED = 3;

/** The opponent lets the hero wait, with a sound that ends when he replies, and is not what it seems. */
export class Level_23_20 extends Level_23_Base {
  private chuanxi: number | undefined;

  protected readonly rules: DuelRules = {
    skips: true,
    clipsByText: true,
    holds: 'round',
    npc: {},
    hero: {},
    money: 'never',
    pause: 2,
    won: 'overGame2',
    lostBy: { '.2': 'overGame1', '.3': 'overGame2' },
    line: [{ round: REVEALED, bones: { npcSpine: { 利世: true, 利世手: true } }, plays: { npcSpine: 'daiji_2' } }],
    heard: [{ round: 5, show: ['利世完整'] }],
    revive: [{ music: { 恐怖背景音乐: 0.4 }, hide: ['壁虎失败', '利世失败'] }],
  };

  override startGame(): void {
    const isRevealed = this.levelPre.progress >= REVEALED;
    hang(this.gN('npcSayNode'), isRevealed ? { x: -256, y: 408 } : { x: 258, y: 472 }, isRevealed ? -0.8 : 0.8);
    super.startGame();
  }

  override npcTalkEnd(): void {
    const isNew = !this.gengxinxuanze;
    super.npcTalkEnd();
    if (isNew && this.gengxinxuanze && this.levelPre.progress < REVEALED) void this.hold();
  }

  private async hold(): Promise<void> {
    this.chuanxi = await playLevelClip({ resUrl: '喘息', value: 5 });
    if (this.isSelect) this.endHold();
  }

  private endHold(): void {
    if (this.chuanxi !== undefined) AudioManager.stopAudio(this.chuanxi);
  }

  override checkAnswer(question: number, index: number): void {
    this.endHold();
    if (this.npcTalk) this.npcTalk.active = false;
    super.checkAnswer(question, index);
  }

  /** All hearts count again. */
  protected override revive(): void {
    // The lost reply is taken back with the round.
    this.wrongNum = 1;
    super.revive();
  }
}

register({ Level_23_20 });
