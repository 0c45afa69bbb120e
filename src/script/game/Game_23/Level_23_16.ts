import { Label, register, tween, type Node } from '#engine';
import { carry } from '../duel/carry';
import type { DuelRules } from '../duel/DuelRules';
import { nodesOverlap } from '../picture/overlap';
import { change } from '../script/looks';
import { typeText } from '../speech/typing';
import { PairDuel } from './PairDuel';

/** From this round on no words help, but a vase. */
const SPEECHLESS = 6;
const SHELF = { x: -425.564, y: 463.442 };
const HOME = { x: 1, y: 25 };
/** How far he runs behind the wrong door. */
const RUN = 800;
/** Seconds for a last thought before the end. */
const THOUGHT = 2;
/** What the second one says in round 2; the clip is that of the table. */
export const ADDED = '买条新的不就行了！';

/** When words do not help any more, one of them is knocked out and led to a door; which one counts. */
export class Level_23_16 extends PairDuel {
  huaping: Node | null = null;
  /** Letters a second. */
  typingSpeed = 3;
  content = '';
  private isLoose = false;
  /** The vase has hit. */
  private daoshizou = false;
  /** He went through the wrong door. */
  private isGone = false;

  protected readonly rules: DuelRules = {
    skips: true,
    clipsByText: true,
    hero: { talks: 'shuohua', rests: 'daiji' },
    money: 'never',
    pause: 2,
    lostBy: { '.2': 'overGame1', '.3': 'overGame2' },
    asking: [{ plays: { npcSpine2: 'daiji' } }],
    right: [{ sounds: { xuandui: 1 } }],
    wrong: [{ after: 1, plays: { npcSpine: { then: 'daiji' } } }],
    rest: [{ idles: { npcSpine: 'daiji' } }],
    revive: [],
  };

  override async npc2(): Promise<void> {
    this.play('npcSpine', 'daiji');
    this.play('npcSpine2', 'daiji_shuohua');
    return super.npc2();
  }

  protected override showAdded(): void {
    if (this.levelPre.progress === 2) this.showLine(this.npcTalk2, ADDED);
    else super.showAdded();
  }

  override updateOption(): void {
    if (this.levelPre.progress < SPEECHLESS) super.updateOption();
    else this.loosen();
  }

  private loosen(): void {
    if (this.isLoose || !this.huaping || !this.renwu) return;
    this.isLoose = true;
    carry(this.huaping, { home: SHELF, comes: true, layers: [15, 3], drop: () => this.strike() });
    carry(this.renwu, { home: HOME, comes: true, layers: [15, 8], drop: () => this.lead(), when: () => this.daoshizou });
  }

  private strike(): boolean {
    if (!nodesOverlap(this.huaping, this.renwu)) return false;
    this.closeBubbles();
    change(this, [{ hide: ['huaping', 'npcSayNode', 'npc2SayNode', 'qCon'] }]);
    this.daoshizou = true;
    this.run('winGame1');
    return true;
  }

  /** Each try counts as a round. */
  private lead(): boolean {
    this.levelPre.progress += 1;
    const door = ['左门', '右门'].find((name) => nodesOverlap(this.renwu, this.gN(name)));
    if (!door) return false;
    this.closeBubbles();
    this.touches(false);
    if (door === '左门') this.think();
    else {
      this.isGone = true;
      change(this, [{ show: ['走路'], hide: ['renwu'] }]);
      this.push('右走路', RUN, 1);
    }
    this.scheduleOnce(() => (door === '左门' ? this.end('winGame', true) : this.end('overGame2', false)), THOUGHT);
    return true;
  }

  private think(): void {
    change(this, [{ show: ['背影'], hide: ['renwu'] }]);
    for (const name of ['气泡1', '气泡2']) {
      const label = this.gN(name)?.findComponent(Label);
      if (!label) continue;
      label.text = '';
      typeText(this, label, this.content, this.typingSpeed);
    }
  }

  private push(name: string, x: number, seconds: number): void {
    const node = this.gN(name);
    if (node) tween(node).by(seconds, { x }).start();
  }

  /** Lost in talk, the round comes again; after the wrong door there is another try. */
  protected override revive(): void {
    if (this.huaping?.active) {
      super.revive();
      return;
    }
    this.resetAnim();
    // Time may have run out before he went anywhere.
    if (this.isGone) {
      this.isGone = false;
      // At once: what is hidden does not move.
      const runner = this.gN('右走路');
      if (runner) runner.x -= RUN;
      this.push('dashi', -400, 0.1);
    }
    if (this.renwu) tween(this.renwu).to(0.1, HOME).start();
    change(this, [{ show: ['renwu'], hide: ['走路'] }]);
    this.touches(true);
  }
}

register({ Level_23_16 });
