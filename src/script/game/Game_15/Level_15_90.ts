/*
 * Shows hidden nodes as sets of states become complete, each rule once. The third set contains the
 * first, so c11 can't come before s3, s4 and c6 are due.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Each find leads to the next hiding place. */
export class Level_15_90 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { if: { has: ['1', '2'] }, once: true, look: { show: ['s3', 's4', 'c6'] } },
    { if: { has: ['9', '10'] }, once: true, look: { show: ['c12'] } },
    { if: { has: ['1', '2', '3', '4'] }, once: true, look: { show: ['c11'] } },
    { if: { has: ['11', '12'] }, once: true, look: { show: ['儿子抱手'] } },
  ];
}
register({ Level_15_90 });
