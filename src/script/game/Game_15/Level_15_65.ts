import { ClipPlayer, register, tween, type Node, type Skeleton, type Vec2 } from '#engine';
import { NameScript, type Home } from '../schemes/NameScript';
import type { Rule } from '../script/RuleScript';

/** In the order in which they come. His name is also what a customer's animation, his faces and his tiles are called. */
const CUSTOMERS = ['钱多多', '马上到', '郝开心', '梅烦恼', '杜子腾', '贾正经', '诸葛小明', '爱新觉罗铁蛋'];
/** His name has to be looked up. */
const SCHOLAR = '诸葛小明';
/** His name needs a second line. */
const EMPEROR = '爱新觉罗铁蛋';
const FACE = '铝合金开心脸';

/** Eight customers, each with a name to be put together from tiles. */
export class Level_15_65 extends NameScript {
  spine: Skeleton | null = null;
  /** A second line to write on. */
  paperBottom: Node | null = null;

  protected override readonly sizes = { home: 0.5, paper: 1 };
  protected readonly rules: readonly Rule[] = [{ is: 'clickBook', look: { hide: ['字典'], show: ['字典打开'] } }];

  override start(): void {
    super.start();
    const groups = [...CUSTOMERS.map((name) => this.dialogue?.child(name)), this.gN('字典打开')];
    for (const group of groups) for (const tile of group?.children ?? []) this.addDragEvent(tile);
    void this.startGame();
  }

  protected override get wanted(): string {
    return CUSTOMERS[this.progress] ?? EMPEROR;
  }

  private async startGame(): Promise<void> {
    this.spine?.play(this.wanted);
    this.look('平静');
    await this.speak(`${this.progress + 1}`, this.wanted);
    this.letWrite();
  }

  private look(mood: '平静' | '开心' | '生气'): void {
    this.spine?.setAttachment(FACE, `${this.wanted}${mood}`);
  }

  private speak(clip: string, bubble: string): Promise<void> {
    this.showBubble(bubble);
    return this.listen(clip);
  }

  private showBubble(name: string): void {
    const { dialogue } = this;
    if (!dialogue) return;
    dialogue.active = true;
    for (const bubble of dialogue.children) bubble.active = bubble.name === name;
  }

  // The paper

  /** What the scholar has needed from the dictionary stays with him. */
  protected override homeOf(tile: Node): Home | undefined {
    const home = super.homeOf(tile);
    const scholar = this.wanted === SCHOLAR && this.dialogue?.child(SCHOLAR);
    return home && scholar ? { ...home, parent: scholar } : home;
  }

  protected override get lines(): readonly Node[] {
    return this.paperBottom ? [...super.lines, this.paperBottom] : super.lines;
  }

  protected override lineAt(place: Vec2): Node | null {
    const line = super.lineAt(place);
    return line && this.wanted === EMPEROR && !this.isOn(this.gN('paperTop'), place) ? this.paperBottom : line;
  }

  protected override write(): Promise<void> {
    const player = this.gN('右手动画')?.getComponent(ClipPlayer);
    if (!player) return Promise.resolve();
    this.showHand(true);
    return new Promise((resolve) => {
      player.onFinish = () => {
        this.showHand(false);
        resolve();
      };
      player.play();
    });
  }

  private showHand(isWriting: boolean): void {
    this.gNa('右手', !isWriting);
    this.gNa('右手动画', isWriting);
  }

  protected override async right(): Promise<void> {
    this.look('开心');
    this.resetPaper();
    this.progress += 1;
    const isOver = this.progress === CUSTOMERS.length;
    if (isOver) this.playJsonAnim('winGameAni', true);
    // Applause comes on top of what he says.
    void this.sound('成功');
    await this.speak('成功', '成功');
    if (this.isValid) this.endAnim(isOver);
  }

  /** He leaves, and the next one comes. */
  private endAnim(isOver: boolean): void {
    const figure = this.spine?.node;
    if (this.dialogue) this.dialogue.active = false;
    if (!figure) return;
    tween(figure)
      .by(1, { x: 300, opacity: -255 })
      .call(() => {
        if (isOver) return;
        Object.assign(figure, { x: figure.x - 300, opacity: 255 });
        void this.startGame();
      })
      .start();
  }

  protected override async wrong(): Promise<void> {
    this.look('生气');
    this.loseHeart();
    await this.speak('失败', '失败');
    if (!this.isValid) return;
    this.resetPaper();
    this.look('平静');
    this.showBubble(this.wanted);
  }
}
register({ Level_15_65 });
