import { register, tween, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { RuleScript, type Rule } from './script/RuleScript';

/** Who comes in, and how long he is looked at. */
const guests: Readonly<Record<string, readonly [says: string, seconds: number]>> = {
  跳舞: ['我是专业舞蹈生！', 1.8],
  药师: ['我是中医药大学学生会主席！', 3],
  画画: ['我是未来的大画家！', 1.6],
  武术: ['我是全国武术冠军！', 2.1],
  心理学: ['我是未来的心理学家！', 1.6],
  地质: ['我们搞地质的，看过地球的前世今生！', 3.4],
  乒乓: ['我是打乒乓球的，要为国争光！', 3.2],
};
const OUTSIDE = -1000;
const WAY = 720;
const PATIENCE = 5;

/** Guests come in one by one, in any order, until all are gone or the host has failed too often. */
export class Level_15_238 extends RuleScript {
  /** What went wrong so far, and who is in. */
  num = 0;
  mingzi = '';

  protected readonly rules: readonly Rule<this>[] = [
    { on: '第几次', do: (script) => script.fail() },
    { on: '拖不动', if: { lacks: ['状态'] }, do: (script) => script.refuse() },
    {
      on: '重置位置',
      look: { opacity: { 拖动Node: 255 } },
      do: (script) => script.waiting.forEach((guest) => void (guest.x = OUTSIDE)),
    },
    { on: '人出现', if: (script) => script.waiting.length > 0, do: (script) => script.scheduleOnce(() => script.enter()) },
    { on: '人消失', do: (script) => script.dismiss() },
  ];

  private get waiting(): Node[] {
    return this.gN('拖动Node')?.children.filter((guest) => guest.isValid) ?? [];
  }

  private fail(): void {
    this.num += 1;
    if (this.num < PATIENCE) this.touches(true);
    else this.scheduleOnce(() => this.lose(), 0.5);
  }

  private refuse(): void {
    void this.narrate('等等！我还没变身！', '小鬼：等等！我还没变身！');
    this.scheduleOnce(() => this.touches(true), 1.2);
  }

  private enter(): void {
    const { waiting } = this;
    const guest = waiting[Tools.random(0, waiting.length - 1)];
    if (!guest) return;
    this.mingzi = guest.name;
    tween(guest)
      .by(0.5, { x: WAY })
      .call(() => this.introduce(guest))
      .start();
  }

  private introduce(guest: Node): void {
    // From now on he comes back to here when he is let go.
    this.level15.itemOn(guest).initPos = guest.position;
    const [says, seconds] = guests[guest.name] ?? [];
    if (!says) return;
    void this.narrate(says);
    this.scheduleOnce(() => this.touches(true), seconds);
  }

  private dismiss(): void {
    this.gN(this.mingzi)?.destroy();
    this.scheduleOnce(() => {
      if (this.waiting.length === 0 && this.num < PATIENCE) this.win();
    }, 0.1);
  }
}
register({ Level_15_238 });
