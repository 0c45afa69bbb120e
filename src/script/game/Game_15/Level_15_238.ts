/*
 * Gives each guest a line with a number beside it, and adds one rule to the inherited ones: 拖不动
 * gets a spoken refusal while the state 状态 is lacking.
 */
import { register } from '#engine';
import { RandomGuests } from '../schemes/RandomGuests';
import type { Rule } from '../script/RuleScript';

/** Students visit a haunted house, and each is afraid of something else. */
export class Level_15_238 extends RandomGuests {
  protected override readonly way = 720;
  protected readonly arrivals = {
    跳舞: ['我是专业舞蹈生！', 1.8],
    药师: ['我是中医药大学学生会主席！', 3],
    画画: ['我是未来的大画家！', 1.6],
    武术: ['我是全国武术冠军！', 2.1],
    心理学: ['我是未来的心理学家！', 1.6],
    地质: ['我们搞地质的，看过地球的前世今生！', 3.4],
    乒乓: ['我是打乒乓球的，要为国争光！', 3.2],
  } as const;

  protected readonly rules: readonly Rule[] = [
    ...this.coming,
    { on: '拖不动', if: { lacks: ['状态'] }, do: () => this.refuse() },
  ];

  private refuse(): void {
    void this.narrate('等等！我还没变身！', '小鬼：等等！我还没变身！');
    // Nobody waits for the narration; this timer gives the touches back 1.2 seconds after it
    // begins.
    this.scheduleOnce(() => this.touches(true), 1.2);
  }
}
register({ Level_15_238 });
