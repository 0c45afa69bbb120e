import { register } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** How the door stands again after the two ways to fail. */
const afterShock: Look = { show: ['下划'] };
const afterTools: Look = {
  show: ['打火机道具', '剪刀道具', 's8'],
  plays: { men: 'zuan', 失败: 'tie' },
};

/** Something comes through her door. */
export class Level_15_260 extends RuleScript {
  /** She has had an electric shock since the last revive. */
  dianji = false;
  protected override readonly theme = ['前BGM', 0.25] as const;

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', look: { plays: { meinv: 'daiji' } }, do: () => this.goOn() },
    { on: '被电击', do: () => void (this.dianji = true) },
    { on: '成功BGM', do: () => this.music('成功音效', 0.25) },
    { on: '前BGM', do: () => this.playTheme() },
  ];

  private goOn(): void {
    this.playTheme();
    wear(this, this.dianji ? afterShock : afterTools);
    this.dianji = false;
    this.touches(true);
  }
}
register({ Level_15_260 });
