/*
 * Moves a queue of ghosts past a door, with each script event acting on the ghost in front.
 * Knocking, eating and waiting change its animation, and when it leaves, the others move up along
 * WAY and the new front ghost knocks.
 */
import { register, tween } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { GhostQueueScript } from '../schemes/GhostQueueScript';
import type { Rule } from '../script/RuleScript';

const KNOCK = '敲门';
const WAY = { x: 55, y: -150 };

/** Ghosts queue up at a door and knock, each until it has what it came for. The last one stays. */
export class Level_15_186 extends GhostQueueScript {
  protected override readonly theme = ['恐怖关卡背景音乐', 1] as const;

  /**
   * The order of the two rules for 鬼下移 matters: with one ghost left the first ends the event, so
   * leave() does not destroy it.
   */
  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      do: () => {
        this.frontPlays('qiao');
        this.goOn({ hide: ['失败场景', '绿毯子拖动'] });
      },
    },
    { on: '鬼消失', do: () => this.fade() },
    { on: '鬼下移', if: () => this.ghosts.length < 2, ends: true },
    { on: '鬼下移', do: () => void this.leave() },
    { on: '鬼吃', do: () => this.frontPlays('chi') },
    { on: '鬼敲门', do: () => this.knock() },
    { on: '鬼待机', do: () => this.frontPlays('daiji') },
    this.remembering,
  ];

  private fade(): void {
    this.frontPlays('daiji');
    if (this.front) tween(this.front).to(0.5, { opacity: 0 }).start();
  }

  private async leave(): Promise<void> {
    this.front?.destroy();
    // Even with 0 seconds, the await lets the calling event finish before the queue moves.
    await this.wait(0);
    await this.moveUp(WAY);
    this.frontPlays('qiao');
  }

  private async knock(): Promise<void> {
    const id = await AudioManager.playAudio(KNOCK, 0.5, BUNDLE_TYPE_ENUM.LEVEL);
    if (id !== undefined) AudioManager.setAudioLoop(id, true);
    this.frontPlays('qiao');
    // The sound loops, so it needs this stop; the 2 seconds count from the moment playAudio has
    // resolved.
    this.scheduleOnce(() => AudioManager.stopAudioForName(KNOCK), 2);
  }
}
register({ Level_15_186 });
