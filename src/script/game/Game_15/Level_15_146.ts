import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Saying no ends badly in one of two ways: by what has been accepted before. */
export class Level_15_146 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: '拒绝', do: () => this.lose(this.has('1') ? 'overGameAni1' : 'overGameAni2') },
  ];
}
register({ Level_15_146 });
