/*
 * Serves dishes and checks them against the husband's menu. '字幕_' writes his wish, and '出锅_' shows
 * the plate, plays the glow and the meal, frees the pot and then judges the dish by Menu and
 * NowFood. Beside this, the landlady can be dragged onto the pot, where the outcome depends on
 * what is in it. Both paths share the state FULL, which marks the pot as taken.
 */
import { Label, register, tween, type Node, type TouchEvent, type Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

const FULL = '锅里有东西';
const FEET = '鸡爪入锅';
/** Where the glow of a dish flies: into his mouth. */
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

  /**
   * Index into Menu. It moves on only after a wanted dish, so a wrong one leaves the same wish
   * open.
   */
  NowFood = 0;
  /** Seconds for which the landlady soaks her feet. */
  BaoZhuPotime = 1;

  private initGpos: Vec2 = { x: 0, y: 0 };
  private initPos: Vec2 = { x: 0, y: 0 };
  /**
   * Once set, letGo soaks no more, which covers the second until the basin is destroyed.
   */
  private isSoaked = false;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '出锅_', do: ({ payload }) => this.serve(fieldOf(payload, 1)) },
    { on: '字幕_', do: ({ rest }) => this.ask(rest) },
  ];

  override start(): void {
    super.start();
    // Both resting places are noted before anything moves: serve puts the glow back to its own,
    // letGo the basin.
    this.initGpos = this.gN('光')?.position ?? this.initGpos;
    const basin = this.gN('泡脚人');
    if (!basin) return;
    this.initPos = basin.position;
    basin.on('touch-move', ({ location }: TouchEvent) => {
      basin.position = this.gN('huaPre')?.toLocal(location) ?? this.initPos;
    });
    basin.on('touch-end', () => this.letGo(basin));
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
    // A dish without a plate ends here, before touches are locked and with the pot still taken.
    if (!this.panzi || !plates.some(({ active }) => active)) return;
    this.panzi.active = true;
    void this.sound('合成', 5);
    // shine locks touches, and they stay locked until he has eaten: 1.5 + 1 + 1 seconds of glow
    // and 1.3 of chewing, 4.8 in all.
    await this.shine();
    const husband = this.puppet('干饭大王');
    husband?.play('chi', -1, 2);
    await this.wait(1.3);
    husband?.play('daiji', 1);
    this.touches(true);
    const glow = this.gN('光');
    // The flight leaves the glow transparent at his mouth; without this reset the next dish would
    // glow there unseen.
    if (glow) Object.assign(glow, { ...this.initGpos, opacity: 255, scale: 0 });
    for (const plate of plates) plate.active = false;
    this.level.removeStates([FULL]);
    this.judgeDish(dish);
  }

  /** It grows over the plate, stands a moment, and flies to him. */
  private shine(): Promise<void> {
    this.touches(false);
    const glow = this.gN('光');
    // Resolves at once, so that serve goes on and unlocks touches even without a glow.
    if (!glow) return Promise.resolve();
    return new Promise((resolve) => {
      tween(glow)
        .to(1.5, { scaleX: 1, scaleY: 1 })
        .delay(1)
        .to(1, { ...MOUTH, opacity: 0, scaleX: 0, scaleY: 0 })
        .call(resolve)
        .start();
    });
  }

  private judgeDish(dish: string): void {
    // Past the end of the menu this compares with undefined, so no dish is wanted any more.
    const isWanted = dish === this.Menu[this.NowFood];
    if (isWanted) this.NowFood += 1;
    this.run(isWanted ? `${dish}点评` : '主角不想吃');
  }

  // The landlady

  private letGo(basin: Node): void {
    const [feet, pot] = [this.gN('泡脚碰撞点'), this.gN('锅')];
    if (!this.isSoaked && feet && pot && Tools.isNodeInterNode(feet, pot)) this.soakFeet(basin);
    // Goes home wherever it was dropped, whether or not it touched the pot.
    basin.position = this.initPos;
  }

  /**
   * With FEET held, the soaking succeeds and the basin is used up. In an empty pot it leaves foot
   * water, which then counts as its content. In a pot filled otherwise she merely sits for a
   * while.
   */
  private soakFeet(basin: Node): void {
    this.sit(true);
    this.scheduleOnce(() => this.sit(false), this.BaoZhuPotime);
    if (this.has(FEET)) {
      this.isSoaked = true;
      this.run('鸡爪出锅');
      this.scheduleOnce(() => basin.destroy(), 1);
    } else if (!this.has(FULL)) {
      this.level.addHaveStates(['洗脚水', FULL]);
      basin.active = false;
      this.gNa('鸡爪碰撞点', true);
    }
  }

  private sit(inPot: boolean): void {
    this.gNa('包租婆泡脚', inPot);
    this.play('包租婆', inPot ? 'wuren' : 'daiji', 1);
  }
}
register({ Level_15_136 });
