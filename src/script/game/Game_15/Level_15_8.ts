import { ProgressBar, register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const ALL_ELSE = ['工牌', '装修队', '电脑', '落地灯', '闹钟', '收音机', '奶茶', '披萨', '洗脚水', '工资', '猫'];

/** Twelve good deeds bring somebody back to life. */
export class Level_15_8 extends RuleScript {
  label: ProgressBar | null = null;

  override start(): void {
    super.start();
    if (this.label) this.label.progress = 0;
  }

  protected readonly rules: readonly Rule<this>[] = [
    { if: { has: ALL_ELSE, lacks: ['小王'] }, once: true, do: () => this.run('肩酸') },
    { on: 'xuetiao', do: ({ label }) => void (label && (label.progress += 1 / 12)) },
  ];
}
register({ Level_15_8 });
