/*
 * Lets a watcher switch between looking away and looking round, and shows the fatal spots while
 * she looks. The payloads 'startKanTimer' and 'stopKanTimer' turn the switching on and off, and
 * 'miehuo' ends it for good by clearing isRoom as well. State '看' and the FATAL nodes change
 * together in the two looks.
 */
import { register, type Tween } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';
import { watch } from '../schemes/watch';

/** What may not be touched while she looks. */
const FATAL = ['右滑柜门死', '上滑脖子死', '上滑衣兜死', '上滑窗户死'];
const AWAY = 8;
const LOOKS = 3;

const looksAway: Look = { wears: { guimama: { 转头: '背头' } }, removes: ['看'], hide: FATAL };
const looks: Look = { wears: { guimama: { 转头: '转头' } }, adds: ['看'], show: FATAL };

/** A ghost at her stove looks round now and then, until the fire is out. */
export class Level_15_226 extends RuleScript {
  protected override readonly theme = ['背景音乐', 0.5] as const;
  isRoom = true;
  /**
   * Stays set after a stop, so on a revival it tells that she has looked round before, not that
   * she does so now.
   */
  private watching: Tween | null = null;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      look: { hide: ['失败'] },
      do: () => {
        this.playTheme();
        this.touches(true);
        this.startTime();
        // In some levels she never looks round.
        if (this.isRoom && this.watching) this.startTimer();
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
    // The old run is stopped first; otherwise two would switch the looks against each other.
    this.stopSpecificTimer();
    const watcher = this.gN('guimama');
    // The same number twice gives a fixed length: [8, 8] away, then [3, 3] looking.
    const phase = (seconds: number, look: Look) => ({ lasts: [seconds, seconds] as const, begin: () => wear(this, look) });
    if (watcher) this.watching = watch(watcher, phase(AWAY, looksAway), phase(LOOKS, looks));
  }

  private stopSpecificTimer(): void {
    this.watching?.stop();
  }
}
register({ Level_15_226 });
