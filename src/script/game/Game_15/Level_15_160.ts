import { register } from '#engine';
import type { Look } from '../script/looks';
import { RankScript } from '../schemes/RankScript';
import type { Rule } from '../script/RuleScript';
import { stretchBy } from '../schemes/stretchBy';

/** A nun with a very long arm rises to the throne. */
export class Level_15_160 extends RankScript {
  /** Here the next rank, not the present one. */
  protected readonly diweiArray = ['才人', '昭仪', '宸妃', '皇后', '协政', '女皇'];

  protected readonly costume: Look = {
    show: ['shengji'],
    plays: { nvhuang: 'nvhuang' },
    also: [
      // Who rules along wears what an empress wears.
      { if: () => this.rank() !== '协政', wears: { nvhuang: { 尼姑身体: this.rank } } },
      { if: () => this.rank() === '女皇', show: ['金銮殿'], hide: ['御花园'] },
      { if: () => this.rank() !== '女皇', show: ['御花园'], hide: ['金銮殿'] },
    ],
  };

  protected readonly rules: readonly Rule[] = [
    { on: '升级', if: () => this.rank() !== '', do: () => this.rise() },
  ];

  override start(): void {
    super.start();
    stretchBy(this, '尼姑右手', ['尼姑伸长胳膊'], 'left');
  }

  protected override rise(): void {
    this.showRank();
    this.play('shengji', 'animation', 1);
    void this.sound('升级');
    this.diwei += 1;
  }
}
register({ Level_15_160 });
