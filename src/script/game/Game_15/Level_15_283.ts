/*
 * Rules tie the game's events to a watch with two phases and to a count of ghosts. In the first
 * phase the spot for calling ghosts is switched on and she grins; in the second it is off and she
 * looks afraid. The eighth ghost wins.
 */
import { pauseTweens, register, type Skeleton } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import { RuleScript, type Rule } from '../script/RuleScript';
import { watch } from '../schemes/watch';

const ENOUGH = 8;
const FACE = '开心、';

/** Somebody who works at night calls up ghosts to help her, as long as nobody looks. */
export class Level_15_283 extends RuleScript {
  nvzhu: Skeleton | null = null;
  protected override readonly theme = ['恐怖背景音乐_01', 1] as const;

  /** Ghosts that have come. */
  jishu = 0;

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      // The count in jishu is not reset here, so earlier ghosts still count after a revive.
      do: () => {
        this.touches(true);
        this.playTheme();
      },
    },
    { on: 'playGame', do: () => this.circulate() },
    {
      on: '停止',
      do: () => {
        pauseTweens(this.nvzhu!.node);
        this.nvzhu!.setAttachment(FACE, '害怕');
      },
    },
    { on: '第几个', do: () => this.count() },
  ];

  private circulate(): void {
    // Returns a function, so that the switch and the face change when a phase begins and not while
    // the watch is being set up.
    const look = (isSafe: boolean) => () => {
      this.gNa('点击出现诡魂', isSafe);
      this.nvzhu!.setAttachment(FACE, isSafe ? '奸笑' : '害怕');
    };
    watch(this.nvzhu!.node, { lasts: [7, 10], begin: look(true) }, { lasts: [5, 6], begin: look(false) });
  }

  private count(): void {
    this.jishu += 1;
    if (this.jishu < ENOUGH) return;
    AudioManager.stopBG();
    this.win();
  }
}

register({ Level_15_283 });
