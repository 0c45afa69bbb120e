import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** The round in which a way out is chosen. */
const LAST = 8;
const corridor = (n: number | string) => `密室玩家2 走廊视频0${n}`;

/** An escape with talk. In the end a monitor shows the corridor that was chosen, and only the first leads out. */
export class Level_23_17 extends Level_23_Base {
  protected readonly rules: DuelRules = {
    opensAfter: 1,
    npc: { rests: 'daiji' },
    hero: {},
    clearsLine: true,
    pause: { right: 1, wrong: 0.2, rounds: { [LAST]: 2.5 } },
    right: [
      { plays: { mainSpine: 'daiji', npcSpine: 'xiao' } },
      { round: LAST, show: [corridor(1)], runs: ['走廊'] },
    ],
    wrong: [
      { plays: { mainSpine: 'daiji', npcSpine: 'shengqi' } },
      { round: LAST, runs: ['走廊'] },
    ],
    rest: [{ show: ['mainSpine'] }],
    revive: [{ hide: [corridor(2), corridor(3)] }],
    words: [{ is: 'Panduan', do: () => this.checkWay() }],
  };

  override wrongAnim(clip: string): void {
    const way = this.levelPre.progress > LAST && this.levelPre.getChildForName(corridor(clip.slice(-1)));
    if (way) way.active = true;
    super.wrongAnim(clip);
  }

  private checkWay(): void {
    if (!this.levelPre.getChildForName(corridor(1))?.active) this.end('overGame', false);
  }
}

register({ Level_23_17 });
