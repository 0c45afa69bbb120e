import { register, Skeleton, type Node, type Vec2 } from '#engine';
import { NameScript } from '../schemes/NameScript';
import type { Rule } from '../script/RuleScript';

const LONGEST = 4;

/** Eight new pupils tell their names, and sit down when theirs is written right. */
export class Level_15_166 extends NameScript {
  protected override readonly sizes = { home: 1, paper: 1.5 };
  protected readonly rules: readonly Rule[] = [];

  override start(): void {
    super.start();
    this.scheduleOnce(() => {
      for (const entry of this.entries) for (const tile of entry.children[0]?.children ?? []) this.addDragEvent(tile);
      this.startGame();
    }, 6);
  }

  /** What the pupils say, in the order in which they come, each called like who says it. */
  private get entries(): readonly Node[] {
    return this.dialogue?.children ?? [];
  }

  protected override get wanted(): string {
    return this.entries[this.progress]?.name ?? '';
  }

  /** Only four tiles find room. */
  protected override lineAt(place: Vec2): Node | null {
    const line = super.lineAt(place);
    return line && line.children.length < LONGEST ? line : null;
  }

  protected override write(): Promise<void> {
    const hand = this.gN('shou')?.findComponent(Skeleton);
    hand?.play('xie', false);
    hand?.queue('daiji');
    return this.wait(2);
  }

  private startGame(): void {
    this.play(`人${this.wanted}`, 'zhan');
    void this.startSpeak();
  }

  /** He asks, and his tiles lie in what he says. */
  private async startSpeak(): Promise<void> {
    for (const entry of this.entries) entry.active = entry.name === this.wanted;
    await this.listen(`${this.progress + 1}`);
    this.letWrite();
  }

  protected override async right(): Promise<void> {
    const { wanted } = this;
    const nth = this.progress + 1;
    this.resetPaper();
    this.play(`人${wanted}`, 'xiao');
    const reply = this.speak(`正确${nth}`, `right${nth}`);
    this.level.addHaveStates([`${nth}`]);
    this.progress = nth;
    const isOver = nth === this.entries.length;
    if (isOver) this.playJsonAnim('winGameAni', true);
    await reply;
    if (!this.isValid) return;
    this.gNa(wanted, false);
    this.play(`人${wanted}`, 'zuo');
    if (!isOver) this.startGame();
  }

  protected override async wrong(): Promise<void> {
    const nth = this.progress + 1;
    this.play(`人${this.wanted}`, 'shengqi');
    const reply = this.speak(`错误${nth}`, `error${nth}`);
    this.loseHeart();
    await reply;
    if (!this.isValid || this.hpValue <= 0) return;
    this.resetPaper();
    this.startGame();
    this.showOnly(`${nth}`);
  }

  /** He answers instead of asking. */
  private speak(reply: string, clip: string): Promise<void> {
    this.showOnly(reply);
    return this.listen(clip);
  }

  /** Of what belongs to the pupil at hand: his tiles, or an answer. */
  private showOnly(name: string): void {
    for (const child of this.entries[this.progress]?.children ?? []) child.active = child.name === name;
  }
}
register({ Level_15_166 });
