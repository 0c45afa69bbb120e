import { register, type Node } from '#engine';
import { carry } from '../duel/carry';
import type { DuelRules } from '../duel/DuelRules';
import { nodesOverlap } from '../picture/overlap';
import { change } from '../script/looks';
import { BREATH } from '../speech/speech';
import { Level_23_Base } from './Level_23_Base';

/** From this round's reply on the vase is loose. */
const LOOSE = 3;
const SHELF = { x: 279.694, y: 355.287 };

/** Right replies are paid. Whoever tires of talking drops a vase on the opponent. */
export class Level_23_14 extends Level_23_Base {
  huaping: Node | null = null;
  private isLoose = false;

  protected readonly rules: DuelRules = {
    countsFrom: 1,
    hero: {},
    money: 'untilWrong',
    pause: { right: 2, wrong: 0 },
    right: [{ sounds: { xuandui: 1 }, runs: ['updateMoeny'] }],
    wrong: [{ after: 1, plays: { npcSpine: { then: 'daiji' } } }],
    rest: [{ idles: { npcSpine: 'daiji' } }],
  };

  override checkAnswer(question: number, index: number): void {
    super.checkAnswer(question, index);
    if (question < LOOSE || this.isLoose || !this.huaping) return;
    this.isLoose = true;
    carry(this.huaping, { home: SHELF, drop: () => this.strike() });
  }

  /** The hero is heard, but his words stand in the subtitle bar. */
  protected override async sayReply(str: string, clip: string): Promise<number> {
    return (await this.levelPre.showTipInfo({ str, audio: { resUrl: clip, value: 1 } })) - BREATH;
  }

  private strike(): boolean {
    if (!nodesOverlap(this.huaping, this.gN('砸晕'))) return false;
    change(this, [{ show: ['zayun'], hide: ['huaping', '砸晕', 'duihua', 'npcSayNode'] }]);
    this.end('winGame', true);
    this.levelPre.content.active = false;
    return true;
  }
}

register({ Level_23_14 });
