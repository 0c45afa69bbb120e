/*
 * Keeps a bar in step with the finished states and swaps whole pictures of the couple as poses and
 * clothes change. The bride helper derives what to hide from the one picture that is shown. For 比心
 * the entry that needs state 1 stands before the one without a condition, so their order decides
 * which clothes are seen.
 */
import { ProgressBar, register } from '#engine';
import type { Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

const BRIDE = ['女1毛衣向上比心', '女1毛衣向下比心', '女1大衣向上比心', '女1大衣向下比心'] as const;

/** In coat or sweater, her hand up or down. */
const bride = (shown: (typeof BRIDE)[number]): Look => ({
  hide: BRIDE.filter((each) => each !== shown),
  show: [shown],
});

/** He gave her his coat. */
const SWAPPED: Look = { hide: ['男2大衣', 't1_1', 't1_2', 't1_2_2'], show: ['男2毛衣'] };

/** A photograph at the registry: ten things to put right, the camera last. */
export class Level_15_55 extends RuleScript {
  jindu: ProgressBar | null = null;

  protected readonly rules: readonly Rule[] = [
    { do: () => this.showProgress() },
    { if: () => this.level.finishStateArr.length === 9, look: { show: ['s9'] } },
    { on: '比心', if: { has: ['1'] }, look: { also: [bride('女1大衣向下比心'), SWAPPED] }, ends: true },
    {
      on: '比心',
      look: { also: [bride('女1毛衣向下比心'), { hide: ['男2毛衣', 't1_2'], show: ['男2大衣', 't1_1', 't1_2_2'] }] },
      ends: true,
    },
    {
      on: '换衣服',
      look: {
        also: [
          { if: { has: ['3'] }, ...bride('女1大衣向下比心') },
          { if: { lacks: ['3'] }, ...bride('女1大衣向上比心') },
          SWAPPED,
          { show: ['s10', '结婚证完整'] },
        ],
      },
    },
  ];

  private showProgress(): void {
    const { finishStateArr, interJson } = this.level;
    // Nine finished of ten wanted states give 0.9; a missing or empty list divides by 1, never by
    // 0.
    if (this.jindu) this.jindu.progress = finishStateArr.length / (interJson?.winStates?.length || 1);
  }
}
register({ Level_15_55 });
