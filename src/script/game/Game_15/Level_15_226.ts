import { register, stopTweens, type Node } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';
import { watch } from '../schemes/watch';

/** What may not be touched while she looks. */
const FATAL = ['右滑柜门死', '上滑脖子死', '上滑衣兜死', '上滑窗户死'];
const AWAY = 7;
const SUSPECTS = 1;
const LOOKS = 3;

const looksAway: Look = { wears: { guimama: { 转头: '背头' } }, removes: ['看'], hide: [...FATAL, '察觉'] };
const suspects: Look = { show: ['察觉'] };
const looks: Look = { wears: { guimama: { 转头: '转头' } }, adds: ['看'], show: FATAL };

/** A ghost at her stove looks round now and then, until the fire is out. */
export class Level_15_226 extends RuleScript {
  isRoom = true;

  protected readonly rules: readonly Rule<this>[] = [
    {
      on: 'reviveGame',
      look: { hide: ['失败'] },
      do: () => {
        this.touches(true);
        this.startTime();
        if (this.isRoom) this.startTimer();
      },
    },
    { on: 'startKanTimer', do: () => this.startTimer() },
    { on: 'stopKanTimer', do: () => this.stopSpecificTimer() },
    {
      on: 'miehuo',
      look: { removes: ['看'] },
      do: () => {
        this.stopSpecificTimer();
        this.isRoom = false;
      },
    },
  ];

  override start(): void {
    super.start();
    wear(this, { hide: FATAL });
  }

  private startTimer(): void {
    const { watcher } = this;
    if (!watcher) return;
    this.stopSpecificTimer();
    const phase = (seconds: number, look: Look) => ({ lasts: [seconds, seconds] as const, begin: () => wear(this, look) });
    const turnsAway = { lasts: [AWAY, AWAY] as const, begin: () => this.turnAway() };
    watch(watcher, turnsAway, phase(SUSPECTS, suspects), phase(LOOKS, looks));
  }

  /** The last fire may have gone out while she looked round. */
  private turnAway(): void {
    wear(this, looksAway);
    this.tell('updateWin');
  }

  private stopSpecificTimer(): void {
    if (this.watcher) stopTweens(this.watcher);
  }

  private get watcher(): Node | null {
    return this.gN('guimama');
  }
}
register({ Level_15_226 });
