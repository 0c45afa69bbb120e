import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Somebody is in a hurry at the door. */
export class Level_15_177 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    { on: 'kaishijishi', do: () => void this.sound('急促敲门声') },
    { if: { has: ['狗', '猫', '鸡', '猪', '熊'] }, once: true, do: () => this.run('催门') },
  ];
}
register({ Level_15_177 });
