import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const ALL = Array.from({ length: 10 }, (_, i) => `${i + 1}`);

/** Ten things give away who is awake at night. Whatever was forgotten does. */
export class Level_15_128 extends RuleScript {
  /** What has not been thought of yet. */
  private readonly shibai = new Set(ALL);

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: 'deleteLose_', do: ({ rest }) => void this.shibai.delete(rest) },
    { on: 'beizi', if: { lacks: ['1'] }, look: { show: ['被子盖住头', '被子发光'], hide: ['被子'] } },
    { on: 'iswin', do: () => this.switchOff() },
  ];

  private switchOff(): void {
    const left = [...this.shibai];
    const isWin = this.level.isHaveStates(ALL);
    this.end(isWin ? 'winGameAni' : `over${left[Math.floor(Math.random() * left.length)]}`, isWin);
  }
}
register({ Level_15_128 });
