import { ClipPlayer, register, tween, type Node, type Skeleton, type Vec2 } from '#engine';
import { NameScript } from '../schemes/NameScript';
import type { Rule } from '../script/RuleScript';

interface Customer {
  name: string;
  /** How he explains it. */
  says: string;
  /** Shows nothing on his face. */
  isStony?: boolean;
}

const CUSTOMERS: readonly Customer[] = [
  { name: '钱多多', says: '我叫钱多多，钱包的钱，多多的多！' },
  { name: '马上到', says: '快递员马上到！不是马上倒！' },
  { name: '郝开心', says: '我叫郝开心。看，我多开心。', isStony: true },
  { name: '梅烦恼', says: '姓梅，梅花的梅！叫烦恼…' },
  { name: '杜子腾', says: '我叫杜子腾！真不是肚子疼！' },
  { name: '贾正经', says: '贾宝玉的贾，正经的正经。' },
  { name: '诸葛小明', says: '诸葛小明！姓太难写，查字典吧。' },
  { name: '爱新觉罗铁蛋', says: '朕乃爱新觉罗，下一行：铁蛋！' },
];
/** Longer names need a second line. */
const LINE = 4;
const FACE = '铝合金开心脸';

/** Eight customers, each with a name to be put together from tiles. */
export class Level_15_65 extends NameScript {
  spine: Skeleton | null = null;
  /** A second line to write on. */
  paperBottom: Node | null = null;

  protected override readonly sizes = { home: 0.5, paper: 1 };
  protected readonly rules: readonly Rule<this>[] = [{ is: 'clickBook', look: { hide: ['字典'], show: ['字典打开'] } }];

  override start(): void {
    super.start();
    const groups = [...CUSTOMERS.map(({ name }) => this.dialogue?.child(name)), this.gN('字典打开')];
    for (const group of groups) for (const tile of group?.children ?? []) this.addDragEvent(tile);
    this.startGame();
  }

  private get customer(): Customer {
    return CUSTOMERS[Math.min(this.progress, CUSTOMERS.length - 1)]!;
  }

  protected override get wanted(): string {
    return this.customer.name;
  }

  private startGame(): void {
    const { name, says } = this.customer;
    this.spine?.play(name);
    this.look('平静');
    this.showBubble(name);
    // It stays to be read: that is all he says about his name.
    void this.level.sayNodeTween({ str: says, audio: { resUrl: `${this.progress + 1}`, value: 1, show: true } });
  }

  private look(mood: '平静' | '开心' | '生气'): void {
    const { name, isStony } = this.customer;
    this.spine?.setAttachment(FACE, `${name}${isStony && mood === '生气' ? '平静' : mood}`);
  }

  private showBubble(name: string): void {
    const { dialogue } = this;
    if (!dialogue) return;
    dialogue.active = true;
    for (const bubble of dialogue.children) bubble.active = bubble.name === name;
  }

  private async answer(clip: '成功' | '失败'): Promise<void> {
    this.showBubble(clip);
    await this.wait((await this.sound(clip)) + 0.2);
    this.touches(true);
  }

  // The paper

  protected override get lines(): readonly Node[] {
    return this.paperBottom ? [...super.lines, this.paperBottom] : super.lines;
  }

  protected override lineAt(place: Vec2): Node | null {
    const line = super.lineAt(place);
    return line && this.isLong && !this.isOn(this.gN('paperTop'), place) ? this.paperBottom : line;
  }

  /** Only the last name needs both lines. */
  private get isLong(): boolean {
    return this.wanted.length > LINE;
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
    await this.answer('成功');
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
        this.startGame();
      })
      .start();
  }

  protected override async wrong(): Promise<void> {
    this.look('生气');
    this.loseHeart();
    await this.answer('失败');
    if (!this.isValid) return;
    this.resetPaper();
    this.look('平静');
    this.showBubble(this.customer.name);
  }
}
register({ Level_15_65 });
