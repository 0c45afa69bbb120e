import { ClipPlayer, Layout, register, tween, type Node, type Skeleton, type TouchEvent, type Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import { RuleScript, type Rule } from './script/RuleScript';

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
const FACE = '铝合金开心脸';
const HOME = 0.5;
const IN_HAND = 0.8;

/** Eight customers, each with a name to be put together from tiles. */
export class Level_15_65 extends RuleScript {
  spine: Skeleton | null = null;
  hp: Node | null = null;
  dialogue: Node | null = null;
  /** Two lines to write on; only the last name needs the lower one. */
  paper: Node | null = null;
  paperBottom: Node | null = null;

  progress = 0;
  hpValue = 3;
  private readonly homes = new Map<Node, { parent: Node; position: Vec2 }>();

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

  private get lines(): Node[] {
    return [this.paper, this.paperBottom].flatMap((line) => line ?? []);
  }

  private startGame(): void {
    const { name, says } = this.customer;
    this.spine?.play(name);
    this.look('平静');
    this.showBubble(name);
    // It stays to be read: that is all he says about his name.
    void this.level15.sayNodeTween({ str: says, audio: { resUrl: `${this.progress + 1}`, value: 1, show: true } });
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

  // Tiles

  private addDragEvent(tile: Node): void {
    this.homes.set(tile, { parent: tile.parent!, position: tile.position });
    const follow = ({ location }: TouchEvent) => void (tile.position = this.node.toLocal(location));
    tile.on('touch-start', (event) => {
      tile.parent = this.node;
      tile.scale = IN_HAND;
      follow(event);
    });
    tile.on('touch-move', follow);
    for (const end of ['touch-end', 'touch-cancel'] as const)
      tile.on(end, ({ location }) => this.letGo(tile, location));
  }

  private letGo(tile: Node, place: Vec2): void {
    const isOn = (area: Node | null | undefined) => Boolean(area?.box.contains(area.toLocal(place)));
    const { paper, paperBottom, progress } = this;
    if (paper && isOn(paper.parent)) {
      const isLower = progress === CUSTOMERS.length - 1 && !isOn(this.gN('paperTop'));
      tile.parent = isLower ? paperBottom : paper;
      tile.scale = 1;
      tile.y = 0;
      if (!isOn(this.gN('paperRight'))) tile.siblingIndex = 0;
    } else this.goHome(tile);
    this.updatePaper();
  }

  private goHome(tile: Node): void {
    const home = this.homes.get(tile);
    if (home) Object.assign(tile, { ...home, scale: HOME });
  }

  /** Too many tiles for a line lie over each other. */
  private updatePaper(): void {
    for (const line of this.lines) {
      const widths = line.children.reduce((sum, { width }) => sum + width, 0);
      const room = (line.parent?.width ?? widths) - widths;
      const layout = line.getComponent(Layout);
      if (layout) layout.spacing = Math.min(0, room / Math.max(1, line.children.length - 1));
    }
  }

  private resetPaper(): void {
    for (const line of this.lines) for (const tile of [...line.children].reverse()) this.goHome(tile);
    this.updatePaper();
  }

  // Writing

  clickHand(): void {
    const player = this.gN('右手动画')?.getComponent(ClipPlayer);
    if (!player || !this.paper?.children.length) return;
    this.touches(false);
    void this.sound('写字');
    this.showHand(true);
    player.onFinish = () => this.checkName();
    player.play();
  }

  private showHand(isWriting: boolean): void {
    this.gNa('右手', !isWriting);
    this.gNa('右手动画', isWriting);
  }

  private checkName(): void {
    const { customer, progress, paper, paperBottom } = this;
    const tiles = [
      ...(paper?.children ?? []),
      ...(progress === CUSTOMERS.length - 1 ? (paperBottom?.children ?? []) : []),
    ];
    // A second tile of a character has a 1 in its name.
    const written = tiles.map(({ name }) => name.replace('1', '')).join('');
    this.showHand(false);
    if (written === customer.name) void this.winAnim();
    else void this.failAnim();
  }

  private async winAnim(): Promise<void> {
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

  private async failAnim(): Promise<void> {
    this.look('生气');
    this.hpValue -= 1;
    const heart = this.hp?.child(`${this.hpValue}`);
    if (heart) Tools.setSpriteState(heart, 1);
    if (this.hpValue <= 0) this.playJsonAnim('overGameAni', false);
    await this.answer('失败');
    if (!this.isValid) return;
    this.resetPaper();
    this.look('平静');
    this.showBubble(this.customer.name);
  }

  private playJsonAnim(list: string, isWin: boolean): void {
    this.tell('stopTime');
    this.end(list, isWin);
  }
}
register({ Level_15_65 });
