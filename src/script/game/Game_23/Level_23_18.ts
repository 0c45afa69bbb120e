import { register } from '#engine';
import { perform } from '../duel/cues';
import { GAME_STATE_ENUM, type DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** The round in which the story takes one of two ways. */
const FORK = 3;

/** A haunted flat. Two replies are right at the fork, and each has an ending of its own; a talisman has a third. */
export class Level_23_18 extends Level_23_Base {
  /** The second way was taken. */
  xuan = false;

  protected readonly rules: DuelRules = {
    skips: true,
    clearsLine: true,
    chimes: 'first',
    pause: { right: 1, wrong: 0.2, rounds: { 8: 5.5 } },
    right: [{ plays: { mainSpine: 'daiji', npcSpine: 'wu' } }],
    wrong: [{ plays: { mainSpine: 'daiji', npcSpine: 'xiao' } }],
    rest: [{ show: ['mainSpine'] }],
    revive: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
    words: [
      { is: 'Panduan', do: () => this.end('winGame1', true) },
      { is: 'jieguoSB', do: () => this.end('overGame', false) },
    ],
  };

  protected override judge(isRight: boolean, clip: string): void {
    super.judge(isRight, clip);
    if (!isRight || this.levelPre.progress !== FORK + 1) return;
    this.xuan = clip === '2';
    if (!this.xuan) void perform(this, [{ slides: { nvren: { x: 900, y: 0, seconds: 0.5 } } }], FORK);
  }

  override updateGame(suffix: string): void {
    if (this.gameState === GAME_STATE_ENUM.WIN) this.end(this.xuan ? 'winGame3' : 'winGame2', true);
    else super.updateGame(suffix);
  }

  /** All hearts come back, and who took the second way chooses again. */
  protected override revive(): void {
    // The lost reply is taken back below.
    this.wrongNum = 1;
    if (this.xuan) this.levelPre.progress = FORK + 1;
    this.xuan = false;
    super.revive();
  }
}

register({ Level_23_18 });
