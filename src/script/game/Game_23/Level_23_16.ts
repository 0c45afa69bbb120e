import { Label, register, type Node } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { typeText } from '../speech/typing';
import { PairDuel } from './PairDuel';

/** Seconds for a last thought before the end. */
const THOUGHT = 2;

/** When words do not help any more, one of the two is knocked out and led to a door; which one counts. */
export class Level_23_16 extends PairDuel {
  /** Who is led away. */
  renwu: Node | null = null;
  /** Letters a second. */
  typingSpeed = 3;
  content = '';

  protected readonly rules: DuelRules = {
    skips: true,
    clipsByText: true,
    money: 'never',
    pause: 2,
    line: [{ round: 4, runs: ['枕头来了'] }],
    right: [{ sounds: { xuandui: 1 }, plays: { mainSpine: 'daiji', npcSpine: 'xiao', npcSpine2: 'cuo' } }],
    wrong: [{ plays: { mainSpine: 'ku', npcSpine: 'cuo', npcSpine2: 'xiao' } }],
    rest: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji', npcSpine2: 'daiji' } }],
    revive: [],
    lostBy: { '.2': 'overGame1', '.3': 'overGame2' },
    words: [{ is: 'kaimen', do: () => this.openDoor() }],
  };

  private openDoor(): void {
    const { renwu, levelPre } = this;
    const left = levelPre.getChildForName('左门');
    if (!renwu || !left) return;
    const isLeft = levelPre.itemOn(renwu).isNodeInterNode(renwu, left);
    renwu.active = false;
    if (!isLeft) {
      // A revive goes back by one.
      levelPre.progress += 1;
      this.end('overGame2', false);
      return;
    }
    levelPre.enableTouches(false);
    for (const name of ['气泡1', '气泡2']) {
      const bubble = levelPre.getChildForName(name);
      if (!bubble) continue;
      bubble.active = true;
      const label = bubble.findComponent(Label);
      if (label) typeText(this, label, this.content, this.typingSpeed);
    }
    this.scheduleOnce(() => this.end('winGame', true), THOUGHT);
  }
}

register({ Level_23_16 });
