import { ProgressBar, register } from '#engine';
import { GAME_STATE_ENUM, type DuelRules } from '../duel/DuelRules';
import { DeadlineDuel } from './DeadlineDuel';
import { story } from './story';

/** What a reply takes from a bar: seven empty it. */
const STEP = 0.143;
/** After the reply to this round somebody stands by the opponent. */
const HELPED = 3;

/** Fought with two bars of strength instead of hearts. The last round needs a phone. */
export class Level_23_27 extends DeadlineDuel {
  private hasHelped = false;

  protected readonly rules: DuelRules = {
    ...story,
    holds: 'reply',
    won: 'overGame',
    pause: { right: 1.5, wrong: 0.7 },
    line: [{ round: 6, runs: ['手机响'] }],
    right: [
      { sounds: { '23_27_Dian': 1 }, plays: { dian_hanzi: { once: 'newAnimation' }, npcSpine: 'leipi', mainSpine: 'daiji' } },
      { after: 0.9, hide: ['dian_hanzi'], plays: { npcSpine: 'daiji' } },
    ],
    wrong: [
      { sounds: { '23_27_Dian': 1 }, plays: { dian_nv: { once: 'newAnimation' }, mainSpine: 'dian' } },
      { after: 0.6, hide: ['dian_nv'], plays: { mainSpine: 'daiji' } },
    ],
    rest: [{ show: ['mainSpine'] }],
    revive: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
    words: this.deeds,
  };

  override rightAnim(): void {
    super.rightAnim();
    this.HealthBar('HanZi_Bar');
  }

  override wrongAnim(clip: string): void {
    super.wrongAnim(clip);
    this.HealthBar('NvZhu_Bar');
  }

  private HealthBar(name: string, by = -STEP): void {
    const bar = this.levelPre.getChildForName(name)?.findComponent(ProgressBar);
    if (bar) bar.progress = Math.min(1, bar.progress + by);
  }

  override updateGame(suffix: string): void {
    const isDue = this.levelPre.progress === HELPED && this.gameState === GAME_STATE_ENUM.RUNNING && !this.hasHelped;
    if (isDue) void this.HuiXue(suffix);
    else super.updateGame(suffix);
  }

  private async HuiXue(suffix: string): Promise<void> {
    this.hasHelped = true;
    this.levelPre.runList('帮腔');
    await this.wait(1.8);
    this.HealthBar('HanZi_Bar', STEP);
    await this.wait(0.3);
    super.updateGame(suffix);
  }
}

register({ Level_23_27 });
