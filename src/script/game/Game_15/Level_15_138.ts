/*
 * Brings the foreman in on each 'baogongtou' with the next thing from work, and judges the game on
 * 'updateLose' when the dream's states are complete. wupinIndex links the visits: it picks the
 * thing and rises at the end of each.
 */
import { register, tween } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** What he brings: in his hand, and left for the player. */
const work = [
  { held: '手里工装', left: '手里工装完整' },
  { held: '扫把手里', left: '扫把完整' },
  { held: '传单手里', left: '传单完整' },
  { held: '夹子手里', left: '夹子完整' },
  { held: '安全帽手里', left: '安全帽完整' },
];
/**
 * One slot of his skeleton holds whatever he brings; only the attachment changes.
 */
const HAND = '传单手里';
const SAYS = '你奶奶收了钱，快去干活吧。';

/** Whenever granny spends her money, the foreman comes for her granddaughter. */
export class Level_15_138 extends RuleScript {
  /** Everything done, but in a dream. */
  private readonly LoseStates = ['10', '2', '3', '4', '5', '6', '7', '8', '9'];
  private wupinIndex = 0;

  protected readonly rules: readonly Rule[] = [
    { on: 'updateLose', if: () => this.getIsLose(), do: () => this.judge() },
    { on: 'baogongtou', do: () => this.visit() },
  ];

  private getIsLose(): boolean {
    const { finishStateArr } = this.level;
    // The equal length rules out any further state: with these nine and a tenth, it is no dream.
    return finishStateArr.length === this.LoseStates.length && this.level.isHaveStates(this.LoseStates);
  }

  private async visit(): Promise<void> {
    const item = work[this.wupinIndex];
    const foreman = this.gN('bgt');
    // After five visits there is no entry left, and he stays away.
    if (!item || !foreman) return;
    this.gNa('被卖大门', false);
    this.item('bgt')?.setBoneActive(HAND, true);
    this.item('bgt')?.setAttachment(HAND, item.held);
    // Made transparent first, so that he fades in on later visits too.
    foreman.opacity = 0;
    tween(foreman).to(0.5, { opacity: 255 }).start();
    await this.wait(0.5);
    this.play('bgt', 'shuohua');
    void this.narrate(SAYS);
    this.gNa(item.left, true);
    await this.wait(3);
    this.play('bgt', 'daiji');
    this.wupinIndex += 1;
  }
}
register({ Level_15_138 });
