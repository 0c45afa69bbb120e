import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** The last round, in which more than words counts. */
const LAST = 8;
/** The rounds whose lines are hers. */
const HERS = [7, LAST];
const BAR_IN_THE_SKY = 470;

/** It begins with a fall. A policewoman takes over after a while, and what the player does in the end counts. */
export class Level_23_13 extends Level_23_Base {
  protected readonly rules: DuelRules = {
    opensAfter: 2,
    clearsLine: true,
    pause: { right: 1, wrong: 0.2, rounds: { [LAST]: 5.5 } },
    opening: [{ sounds: { 死亡倒地: 1 } }],
    line: HERS.map((round) => ({ round, plays: { npcSpine: 'daiji', nvjing: 'shuohua' } })),
    asking: HERS.map((round) => ({ round, plays: { nvjing: 'daiji' } })),
    reply: [{ round: 6, place: { npcSayNode: { x: 125, y: 455 } } }],
    right: [{ after: 1, round: 6, slides: { nvjing: { x: 378, seconds: 0.5 } } }],
    rest: [{ idles: { mainSpine: 'animation', npcSpine: 'animation' } }],
    words: [{ on: 'IsDateWin_Over', do: () => this.leave() }],
  };

  override start(): void {
    super.start();
    // Somebody lies where the subtitle bar usually is.
    const { tipLabNode } = this.levelPre;
    if (tipLabNode) tipLabNode.y = BAR_IN_THE_SKY;
  }

  /** Alone or together. */
  private leave(): void {
    this.end(this.levelPre.progress === LAST ? 'ShuangRen' : 'DanRen', true);
  }
}

register({ Level_23_13 });
