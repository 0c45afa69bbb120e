import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Somebody is in a hurry at the door. */
export class Level_15_177 extends RuleScript {
  protected readonly rules: readonly Rule[] = [{ on: 'kaishijishi', do: () => void this.sound('急促敲门声') }];
}
register({ Level_15_177 });
