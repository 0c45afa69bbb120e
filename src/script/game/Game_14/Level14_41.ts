/*
 * Holds a single rule: `checkState_14_41_1` runs the list `setClick_gr`, on condition of the
 * states in `TRIED`.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';
import type { LevelPre_14 } from './LevelPre_14';

const TRIED = ['CaSiQi', 'GangSiQiu', 'SongShu', 'ShouJi', 'ShaZhi', 'BoCai', 'JiaoMo', 'HeJiu'];

/** Only who has tried everything may touch the last thing. */
export class Level14_41 extends RuleScript<LevelPre_14> {
  /**
   * A function, so the level is looked up at each call and not while the field is set.
   */
  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: 'checkState_14_41_1', if: { has: TRIED }, do: () => this.run('setClick_gr') },
  ];
}
register({ Level14_41 });
