import { register, type Node } from '#engine';
import { marks } from '../script/marks';
import { PropQueueScript } from '../schemes/PropQueueScript';
import type { Rule } from '../script/RuleScript';

/** The marks of all props, and one state that was there before them. */
const ALL_STATES = 13;
/** Seconds after a revive until what was earned shows again, and until the props are back. */
const [AGAIN, BACK] = [0.01, 0.1];

/** Twelve props are used, for better or worse. A revive hands them out again from the first wrong one on. */
export class Level_15_280 extends PropQueueScript {
  protected readonly rules: readonly Rule[] = [{ is: 'reviveGame', do: () => this.rewind() }, ...this.handing];

  protected putAway(used: Node): void {
    used.opacity = 0;
    this.retire(used);
  }

  protected countUses(states: readonly string[]): void {
    if (states.length !== ALL_STATES) return;
    if (marks.firstWrong(this.level)) this.lose();
    else this.win();
  }

  private rewind(): void {
    const wrong = Number(marks.firstWrong(this.level));
    this.run('ChuShi');
    if (!wrong) return this.goOn([]);
    const back = this.gN('OverDaoJu')?.children.slice(wrong - 1) ?? [];
    this.scheduleOnce(() => {
      marks.clearFrom(this.level, wrong);
      for (let prop = 1; prop < wrong; prop++) this.run(`ZhengQue_${prop}`);
    }, AGAIN);
    this.scheduleOnce(() => this.goOn(back), BACK);
  }

  /** In their old order. */
  private goOn(back: readonly Node[]): void {
    for (const prop of back) {
      prop.parent = this.DaoJuNode;
      prop.position = { x: 0, y: 0 };
      this.level.setLvItemClick(prop, true);
    }
    this.run('HuiFuNode');
    this.touches(true);
  }
}
register({ Level_15_280 });
