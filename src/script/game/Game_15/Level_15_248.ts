/*
 * Compares the collected part states with three full kits: Wan shows the figure that a kit makes,
 * and anMoWan picks the list to run.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/**
 * kit(2) gives 头2, 腿2, 手2 and 身体2; the empty string gives the bare names.
 */
const kit = (nth: number | '') => ['头', '腿', '手', '身体'].map((part) => `${part}${nth}`);
const DANCER = kit('');
const GIRL = kit(2);
const MACHINE = kit(3);

const robot = (plays: string) => ({ hide: ['三蹦子变身'], show: ['jiqiren'], plays: { jiqiren: plays } });

/** A tricycle turns into whatever its four parts make of it. */
export class Level_15_248 extends RuleScript {
  protected override readonly listsRunOn = () => this.level.node;
  /**
   * For anMoWan the order counts: GIRL with 汽油 stands before GIRL alone, and the rule without a
   * condition comes last, for mixed parts. Wan has no such rule.
   */
  protected readonly rules: readonly Rule[] = [
    { on: 'Wan', if: { has: DANCER }, look: robot('ft') },
    {
      on: 'Wan',
      if: { has: GIRL },
      look: { hide: ['三蹦子变身'], show: ['shaonv'], bones: { shaonv: { 头: false, 头张嘴: false } } },
    },
    { on: 'Wan', if: { has: MACHINE }, look: robot('bxjg') },
    { on: 'anMoWan', if: { has: [...GIRL, '汽油'] }, do: () => this.run('QieHuiYiNv'), ends: true },
    { on: 'anMoWan', if: { has: GIRL }, do: () => this.run('QieHuiYiNvShiBai'), ends: true },
    { on: 'anMoWan', if: { has: DANCER }, do: () => this.run('QieHuiYiJiQi'), ends: true },
    { on: 'anMoWan', if: { has: MACHINE }, do: () => this.run('QieHuiYiJiQi'), ends: true },
    { on: 'anMoWan', do: () => this.run('QieHuiYi'), ends: true },
  ];
}
register({ Level_15_248 });
