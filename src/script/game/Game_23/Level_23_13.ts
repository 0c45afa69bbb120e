import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** The last round, in which more than words counts. */
const LAST = 8;

/** It begins with a fall. A policewoman comes by after a while, and what the player does in the end counts. */
export class Level_23_13 extends Level_23_Base {
  protected readonly rules: DuelRules = {
    opensAfter: 2,
    clearsLine: true,
    pause: { right: 1, wrong: 0.2, rounds: { [LAST]: 5.5 } },
    opening: [{ sounds: { 死亡倒地: 1 } }],
    reply: [{ round: 6, place: { npcSayNode: { x: 125, y: 455 } } }],
    right: [{ after: 1, round: 6, slides: { nvjing: { x: 378, seconds: 0.5 } } }],
    rest: [{ show: ['mainSpine'], idles: { mainSpine: 'animation', npcSpine: 'animation' } }],
    // Alone or together.
    words: [{ on: 'IsDateWin_Over', do: () => this.run(this.levelPre.progress === LAST ? 'ShuangRen' : 'DanRen') }],
  };

  override start(): void {
    super.start();
    this.music('BGM');
  }
}

register({ Level_23_13 });
