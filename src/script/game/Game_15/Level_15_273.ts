/*
 * Each 记录 payload counts one thing taken off, and the eighth wins. The suitcase arrives as 判断_4
 * instead: with state 6 present it is opened and counted here, otherwise it is put back and
 * touches return.
 */
import { Skeleton, register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const ALL = 8;

/** Eight come off one motorbike. The suitcase only when nobody holds it any more: somebody is in it. */
export class Level_15_273 extends RuleScript {
  jishu = 0;

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      do: () => {
        this.startTime();
        this.touches(true);
      },
    },
    { on: '记录', do: () => this.count() },
    { on: '判断_4', do: () => (this.has('6') ? void this.open() : this.putBack()) },
  ];

  private count(): void {
    this.jishu += 1;
    // The check comes 0.01 seconds later and reads the count as it is then: at 7 touches return,
    // at 8 the level is won.
    this.scheduleOnce(() => (this.jishu >= ALL ? this.win() : this.touches(true)), 0.01);
  }

  private async open(): Promise<void> {
    // This path sets state 4 itself before it counts.
    this.level.addHaveStates(['4']);
    void this.narrate('我的土特产');
    await this.wait(1.1);
    for (const bone of ['5身体', '5胳膊']) this.shows(bone, false);
    this.gNa('行李箱', false);
    this.count();
  }

  private putBack(): void {
    this.shows('5行李箱', true);
    const suitcase = this.gN('行李箱');
    if (suitcase) suitcase.opacity = 0;
    this.run('可以Click');
    this.touches(true);
  }

  private shows(bone: string, on: boolean): void {
    this.gN('motuo')?.findComponent(Skeleton)?.setBoneActive(bone, on);
  }
}
register({ Level_15_273 });
