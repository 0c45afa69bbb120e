import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A tutor who must not run away: neither before the door is open nor afterwards. */
export class Level_15_196 extends RuleScript {
  protected override readonly theme = ['bgm', 0.5] as const;

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      look: {
        also: [
          { if: () => this.hasOpened, hide: ['失败突脸'], runs: ['addMoney'] },
          { if: () => !this.hasOpened, show: ['开门', '门'], plays: { daoshi: 'qiao' } },
        ],
      },
      do: () => {
        this.playTheme();
        this.touches(true);
      },
    },
  ];

  /** He who flees from the closed door takes all of it with him. */
  private get hasOpened(): boolean {
    return this.gN('开门')?.active === true;
  }
}
register({ Level_15_196 });
