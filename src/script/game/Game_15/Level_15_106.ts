import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The third one's clothes look another way once the hair is tied. */
export class Level_15_106 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: 'sanyifu', if: { has: ['9'] }, look: { hide: ['三束发'], show: ['三的身体'] }, ends: true },
    { on: 'sanyifu', look: { show: ['三正常衣服'] } },
  ];
}
register({ Level_15_106 });
