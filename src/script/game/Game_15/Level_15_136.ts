import { Label, register, tween, type Node, type TouchEvent, type Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

const FULL = '锅里有东西';
const FEET = '鸡爪入锅';
/** Where the glow of a dish flies, to his mouth. */
const MOUTH = { x: 231.252, y: -412.951 };

/** A wife cooks what her husband wants, one dish after the other. */
export class Level_15_136 extends RuleScript {
  /** His wish, to be read. */
  qpzm: Node | null = null;
  /** One child for each dish. */
  panzi: Node | null = null;
  /** What he wants, in his order, */
  Menu: string[] = [];
  /** and how he asks for it. */
  wishes: Record<string, string> = {};

  NowFood = 0;
  /** Seconds for which the landlady soaks her feet. */
  BaoZhuPotime = 1;

  private soak: { node: Node; home: Vec2 } | null = null;

  protected readonly rules: readonly Rule<this>[] = [
    { on: '出锅_', do: (_, { payload }) => this.serve(fieldOf(payload, 1)) },
    { on: '字幕_', do: (_, { rest }) => this.ask(rest) },
  ];

  override start(): void {
    super.start();
    const node = this.gN('泡脚人');
    if (!node) return;
    this.soak = { node, home: node.position };
    node.on('touch-move', ({ location }: TouchEvent) => (node.position = node.parent!.toLocal(location)));
    node.on('touch-end', () => this.letGo());
  }

  private ask(dish: string): void {
    const label = this.qpzm?.findComponent(Label);
    const wish = this.wishes[dish];
    if (label && wish) label.text = wish;
  }

  // Cooking

  private async serve(dish: string): Promise<void> {
    const plates = this.panzi?.children ?? [];
    for (const plate of plates) plate.active = plate.name === dish;
    if (!this.panzi || !plates.some(({ active }) => active)) return;
    this.panzi.active = true;
    void this.sound('合成', 5);
    this.touches(false);
    this.shine();
    this.play('干饭大王', 'chi');
    await this.wait(1.3);
    this.play('干饭大王', 'daiji', 1);
    this.touches(true);
    for (const plate of plates) plate.active = false;
    this.level.removeStates([FULL]);
    const isWanted = dish === this.Menu[this.NowFood];
    if (isWanted) this.NowFood += 1;
    this.run(isWanted ? `${dish}点评` : '主角不想吃');
  }

  private shine(): void {
    const glow = this.gN('光');
    if (!glow) return;
    const home = glow.position;
    tween(glow)
      .to(0.5, { scaleX: 1, scaleY: 1 })
      .delay(0.3)
      .to(0.5, { ...MOUTH, opacity: 0, scaleX: 0, scaleY: 0 })
      .call(() => Object.assign(glow, { ...home, opacity: 255, scale: 0 }))
      .start();
  }

  // The landlady

  private letGo(): void {
    const [feet, pot] = [this.gN('泡脚碰撞点'), this.gN('锅')];
    const { soak } = this;
    if (!soak) return;
    if (feet && pot && Tools.isNodeInterNode(feet, pot)) this.soakFeet(soak.node);
    soak.node.position = soak.home;
  }

  private soakFeet(node: Node): void {
    this.sit(true);
    this.scheduleOnce(() => this.sit(false), this.BaoZhuPotime);
    if (this.has(FEET)) {
      this.run('鸡爪出锅');
      this.scheduleOnce(() => node.destroy(), this.BaoZhuPotime);
    } else if (!this.has(FULL)) {
      this.level.addHaveStates(['洗脚水', FULL]);
      node.active = false;
      this.gNa('鸡爪碰撞点', true);
    }
  }

  private sit(inPot: boolean): void {
    this.gNa('包租婆泡脚', inPot);
    this.play('包租婆', inPot ? 'wuren' : 'daiji', 1);
  }
}
register({ Level_15_136 });
