/*
 * Dresses the girl layer by layer and speaks a line that fits the newest set. The list of finished
 * states drives it all: its length gives the layers and the counter, its last entry the line.
 */
import { Label, register } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

const SCOLDING: Readonly<Record<string, string>> = {
  1: '好啊，你不穿还都给我塞床底下',
  2: '赶紧穿上，不然要得老寒腿！',
  3: '崭新的衣服，你拿去当窗帘！',
  4: '真正的心寒，不是大吵大闹',
  5: '你拿秋裤当过滤网呢？！',
  6: '这件也穿上',
  7: '好好的衣服都给你糟蹋了',
};
const URGING = ['穿上', '赶紧穿上', '还有这件'];
const FROM_MUM = ['8_1', '8_2', '8_3'];

/** What changes about her with so many layers: her stance, and one face after the other. */
const STAGES: Readonly<Record<number, Look>> = {
  1: { hide: ['女孩站着'], show: ['女孩秋裤低'] },
  3: { hide: ['开始脸'] },
  6: { hide: ['第三次脸'] },
  9: { hide: ['第六次脸'] },
};
/** There is no room for more. */
const MOST = 9;

/** Ten sets of long underwear: nine for the girl, one for the dog. */
export class Level_15_58 extends RuleScript {
  /** The dog's set counts twice among the states. */
  dogNum = 0;

  protected readonly rules: readonly Rule[] = [
    { do: () => this.count() },
    { on: '秋裤up', if: () => this.layers !== MOST || this.gN('s1')?.active === true, do: () => this.putOn() },
    { on: '狗穿', do: () => this.dressDog() },
  ];

  /**
   * With the dog dressed and nine sets on the girl there are 11 states: 11 - 2 = 9 layers here,
   * while the counter takes off only 1 and reads 10/10.
   */
  private get layers(): number {
    return this.level.finishStateArr.length - this.dogNum;
  }

  private get last(): string {
    return this.level.finishStateArr.at(-1) ?? '';
  }

  private count(): void {
    const label = this.gN('bar')?.getComponent(Label);
    if (label) label.text = `${this.level.finishStateArr.length - (this.dogNum ? 1 : 0)}/10`;
  }

  private putOn(): void {
    const { layers, last } = this;
    // At nine layers the rule lets 秋裤up through only while s1 is active, so hiding it keeps this
    // step from repeating.
    if (layers === MOST) wear(this, { hide: ['s1'], show: ['s2'] });
    wear(this, { show: [`秋衣秋裤${layers}`] });
    if (STAGES[layers]) wear(this, STAGES[layers]);
    // The line goes by how many came, not by which: if 8_3 comes second, brought is 2 and 赶紧穿上 is
    // said with clip 8_2.
    const brought = FROM_MUM.filter((state) => this.level.finishStateArr.includes(state)).length;
    if (FROM_MUM.includes(last)) this.scold(URGING[brought - 1]!, `8_${brought}`);
    else if (SCOLDING[last]) this.scold(SCOLDING[last], last);
  }

  private dressDog(): void {
    const { last } = this;
    this.scold('这件给狗穿', '9');
    // The value read on entry is used, even if more states arrive within the 1.5 seconds.
    if (last === '4') this.scheduleOnce(() => this.scold(SCOLDING[last]!, last), 1.5);
    this.dogNum = 2;
    wear(this, { hide: ['趴着狗狗', 's3'], show: ['秋裤狗'] });
  }

  private scold(line: string, clip: string): void {
    void this.narrate(line, clip);
  }
}
register({ Level_15_58 });
