import { register } from '#engine';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';
import type { LevelPre_14, LvJson_14 } from './LevelPre_14';

/** What lies in the bar is played like a card: everybody sees it, hears what comes of it, and it is decided. */
export class game14_Lv51 extends RuleScript<LevelPre_14> {
  protected readonly rules: readonly Rule[] = [
    { on: 'finish', do: ({ payload }) => this.place(Number(fieldOf(payload, 1))) },
  ];

  private get json(): LvJson_14 {
    return this.level.interJson!;
  }

  private async place(id: number): Promise<void> {
    const { winStates = [], sayInfo = [], correctAudio } = this.json;
    const info = this.level.getConfigForID(id)?.info;
    if (!info) return;
    if (correctAudio) this.mark(true);
    this.level.hidePopNode(id);
    const placed = this.node.child(info);
    if (placed) Object.assign(placed, { active: true, opacity: 255 });
    const time = await this.level.showTipInfo({ str: sayInfo[winStates.indexOf(info)], audio: { resUrl: info, value: 1 } });
    console.log('time = ', time);
    await this.wait(time);
    this.level.addHaveStates([info]);
    this.level.updateIsWin();
  }
}
register({ game14_Lv51 });
