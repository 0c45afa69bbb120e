import { register } from '#engine';
import { wear, type Look } from '../script/looks';
import { marks } from '../script/marks';
import { RevealScript } from '../schemes/RevealScript';
import type { Rule } from '../script/RuleScript';

/** With the eighth thing somebody takes the statue's place. */
const STANDS_IN = '8';
const standIn: Look = { if: { has: [STANDS_IN] }, hide: ['雕塑'], show: ['Quillane1'] };

/** An exhibition: some things belong on the wall and some do not. */
export class Level_15_215 extends RevealScript {
  protected override readonly listsRunOn = () => this.level.viewBg;
  /** Every use counts, also after a wrong one. */
  protected override readonly rules: readonly Rule[] = [
    {
      on: 'state',
      do: ({ payload }) => {
        this.count += 1;
        this.note(payload);
      },
    },
    ...this.rest,
  ];

  protected override reveal(): void {
    this.touches(false);
    super.reveal(() => this.touches(true));
  }

  protected override decide(): void {
    if (this.level.getIsWin()) this.win();
    else this.lose(this.has(STANDS_IN) ? 'overGameAni' : 'overGameAni1');
  }

  protected restore(): void {
    wear(this, {
      show: ['雕塑'],
      hide: ['Quillane1'],
      plays: { zuoren: 'zhan', youren: 'daiji', wangma: 'daiji' },
    });
  }

  /** From the first wrong use on everything is taken back. */
  protected override rewind(): void {
    const { level } = this;
    for (const thing of this.daoju?.children ?? []) thing.opacity = 255;
    marks.cutFromWrong(level);
    this.count = level.finishStateArr.length;
  }

  protected override onRewound(): void {
    wear(this, standIn);
  }
}
register({ Level_15_215 });
