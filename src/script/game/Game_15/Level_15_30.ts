/*
 * Turns two events into a loss: one checks a pair of mistakes, the other counts moves and
 * tolerates the listed mistakes until the sixth.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Some mistakes are only bad together; the others show once six moves are made. */
const MISTAKES = ['lose1', 'lose2', 'lose3', 'lose4', 'lose10'];

export class Level_15_30 extends RuleScript {
  cnt = 0;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    {
      on: 'checkPeople',
      do: () => {
        if (this.has('lose1', 'lose2')) this.fail();
      },
      ends: true,
    },
    {
      on: 'updateWin15_30',
      do: () => {
        // Counted before the test, so the sixth event is already judged, and so is each later one.
        this.cnt += 1;
        if (this.cnt >= 6 && MISTAKES.some((mistake) => this.has(mistake))) this.fail();
      },
    },
  ];

  private fail(): void {
    this.touches(false);
    this.lose();
  }
}
register({ Level_15_30 });
