import { register, type Node, type Vec2 } from '#engine';
import { NameScript } from '../schemes/NameScript';
import type { Rule } from '../script/RuleScript';

const LONGEST = 4;

/** Eight new pupils tell their names, and sit down when theirs is written right. */
export class Level_15_166 extends NameScript {
  /** In the order in which they come. */
  names: string[] = [];

  protected override readonly sizes = { home: 1, paper: 1.5 };
  protected readonly rules: readonly Rule<this>[] = [];

  override start(): void {
    super.start();
    this.scheduleOnce(() => {
      for (const entry of this.dialogue?.children ?? []) {
        for (const tile of entry.children[0]?.children ?? []) this.addDragEvent(tile);
      }
      void this.startGame();
    }, 6);
  }

  protected override get wanted(): string {
    return this.names[this.progress] ?? '';
  }

  /** Only four tiles find room. */
  protected override lineAt(place: Vec2): Node | null {
    const line = super.lineAt(place);
    return line && line.children.length < LONGEST ? line : null;
  }

  protected override write(): Promise<void> {
    this.play('shou', 'xie', 1);
    return this.wait(2).then(() => this.play('shou', 'daiji'));
  }

  /** He asks, and his tiles lie in what he says. */
  private async startGame(): Promise<void> {
    const { wanted } = this;
    this.play(`人${wanted}`, 'zhan');
    for (const entry of this.dialogue?.children ?? []) entry.active = entry.name === wanted;
    this.showOnly(0);
    await this.listen(`${this.progress + 1}`);
    this.touches(true);
  }

  protected override async right(): Promise<void> {
    const { wanted } = this;
    const nth = this.progress + 1;
    this.resetPaper();
    this.play(`人${wanted}`, 'xiao');
    this.showOnly(1);
    this.level.addHaveStates([`${nth}`]);
    const isOver = nth === this.names.length;
    if (isOver) this.playJsonAnim('winGameAni', true);
    await this.listen(`right${nth}`);
    if (!this.isValid) return;
    this.gNa(wanted, false);
    this.play(`人${wanted}`, 'zuo');
    this.progress = nth;
    if (!isOver) await this.startGame();
  }

  protected override async wrong(): Promise<void> {
    this.play(`人${this.wanted}`, 'shengqi');
    this.showOnly(2);
    this.loseHeart();
    await this.listen(`error${this.progress + 1}`);
    if (!this.isValid || this.hpValue <= 0) return;
    this.resetPaper();
    await this.startGame();
  }

  /** His tiles, or what he answers to a right or a wrong name. */
  private showOnly(place: 0 | 1 | 2): void {
    const entry = this.dialogue?.child(this.wanted);
    entry?.children.forEach((child, i) => (child.active = i === place));
  }

  private async listen(clip: string): Promise<void> {
    await this.wait((await this.sound(clip)) + 0.2);
  }
}
register({ Level_15_166 });
