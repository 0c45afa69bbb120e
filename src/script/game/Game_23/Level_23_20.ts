import { register } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import type { DuelRules } from '../duel/DuelRules';
import { playLevelClip } from '../speech/sounds';
import { Level_23_Base } from './Level_23_Base';

/** From this round on the opponent shows what is behind it. */
const REVEALED = 3;

/** The opponent lets the hero wait, with a sound that ends when he replies, and is not what it seems. */
export class Level_23_20 extends Level_23_Base {
  private chuanxi: number | undefined;

  protected readonly rules: DuelRules = {
    skips: true,
    clipsByText: true,
    holds: 'round',
    money: 'never',
    pause: 2,
    line: [{ round: REVEALED, runs: ['利世'] }],
    right: [{ sounds: { xuandui: 1 }, plays: { mainSpine: 'daiji', npcSpine: 'cuo' } }],
    wrong: [{ plays: { mainSpine: 'ku', npcSpine: 'xiao' } }],
    rest: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
    revive: [],
    lostBy: { '.2': 'overGame1', '.3': 'overGame2' },
  };

  override npcTalkEnd(): void {
    const isNew = !this.gengxinxuanze;
    super.npcTalkEnd();
    if (isNew && this.levelPre.progress < REVEALED) void this.hold();
  }

  private async hold(): Promise<void> {
    this.chuanxi = await playLevelClip({ resUrl: '喘息', value: 0.6 });
    if (this.isSelect) this.endHold();
  }

  private endHold(): void {
    if (this.chuanxi !== undefined) AudioManager.stopAudio(this.chuanxi);
  }

  override checkAnswer(question: number, index: number): void {
    this.endHold();
    super.checkAnswer(question, index);
  }
}

register({ Level_23_20 });
