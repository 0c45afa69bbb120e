import { register } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Nothing of it is seen but the doorway. */
const wideOpen: Look = { hide: ['门未来', '门过去', '门过去打开', '门现在'] };
/** After which state of the story the door looks like this; the last one is today's. */
const doors: readonly { state?: string; open: Look; closed: Look }[] = [
  { state: '7', open: wideOpen, closed: { show: ['门未来'] } },
  { state: '7_1', open: { show: ['门过去打开'], hide: ['门过去'] }, closed: { show: ['门过去'], hide: ['门过去打开'] } },
  { open: wideOpen, closed: { show: ['门现在'] } },
];
const OPEN = '开门中';
const SONS = 3;
const nobody: Look = { hide: ['未来', '现在'].flatMap((time) => [1, 2, 3].map((nth) => `${time}儿子${nth}`)) };

/** A son comes to his father's door again and again, through thirty years. */
export class level_15_31 extends RuleScript {
  /** Who has been called in, and one more call that finds nobody. */
  index = 0;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '执行来访', do: () => void this.playAni() },
    { on: '下一位来访', do: () => void this.playAni2() },
  ];

  private get door() {
    return doors.find(({ state }) => !state || this.level.isHaveStates([state]))!;
  }

  private async playAni(): Promise<void> {
    await this.wait(2);
    wear(this, { ...this.door.open, adds: [OPEN] });
  }

  private async playAni2(): Promise<void> {
    await this.wait(0.5);
    wear(this, { ...this.door.closed, removes: [OPEN], also: [nobody] });
    await this.wait(2);
    this.index = Math.min(this.index + 1, SONS + 1);
    if (this.index > SONS) return wear(this, this.door.closed);
    this.gNa(`现在儿子${this.index}`, true);
    this.run(`儿子敲门${this.index}`);
    wear(this, { ...this.door.open, adds: [OPEN] });
  }
}
register({ level_15_31 });
