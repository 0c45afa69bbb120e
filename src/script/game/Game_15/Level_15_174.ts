/*
 * Describes a climb through six ranks as data: the costume derives attachment names from the
 * current rank, and the rules let the inherited rise happen until the last rank is reached.
 */
import { register } from '#engine';
import type { Look } from '../script/looks';
import { RankScript } from '../schemes/RankScript';
import type { Rule } from '../script/RuleScript';

/** A maid with a steady hand rises to empress. */
export class Level_15_174 extends RankScript {
  protected readonly diweiArray = ['奴婢', '答应', '常在', '妃子', '贵妃', '皇后'];

  /**
   * The names are functions because the rank changes during play: at 贵妃 the body becomes 贵妃身体.
   */
  protected readonly costume: Look = {
    wears: { feizi: { 奴婢身体: () => `${this.rank()}身体` } },
    also: [
      { if: () => this.rank() !== '皇后', wears: { feizi: { 奴婢胳膊: () => `${this.rank()}胳膊` } } },
      { if: () => this.rank() === '妃子', show: ['御花园'] },
      // An empress's sleeves are part of her gown.
      { if: () => this.rank() === '皇后', show: ['金銮殿'], bones: { feizi: { 常在胳膊: false, 贵妃伸胳膊: false } } },
    ],
  };

  protected readonly rules: readonly Rule[] = [
    { on: '升级', if: () => this.rank() !== '皇后', do: () => this.rise() },
    { on: '伸胳膊', look: { wears: { feizi: { 奴婢伸胳膊: () => `${this.rank()}伸胳膊` } } } },
  ];
}
register({ Level_15_174 });
