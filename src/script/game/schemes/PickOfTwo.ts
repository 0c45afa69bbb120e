import { tween, type Node } from '#engine';
import { marks } from '../script/marks';
import { PickSide, type Pick } from './PickSide';

const AWAY = 500;

/**
 * Pairs come in, and whoever is picked joins a row. After a revive the questions that were answered wrongly are put
 * again.
 */
export abstract class PickOfTwo extends PickSide {
  /** The row of those who were picked. */
  JuJueArr: Node | null = null;

  /** How high they walk, from where they stand. */
  protected readonly path: number = 0;
  /** Whoever walks in comes into sight. */
  protected readonly appear: boolean = true;

  /** How many questions were put, without those that come again. */
  private TiMuNum = 0;
  /** Places in the row: those that a new round fills first, and those of wrong picks. */
  private XuanCuo: number[] = [];
  private XuanCuoArr: number[] = [];

  /** What the two say and do when one is picked; resolves when they go. */
  protected abstract react(pick: Pick): Promise<void>;
  /** Shows who it was that joins the row, */
  protected abstract unmask(figure: Node): void;
  /** or that it was nobody special. */
  protected misjudge(_figure: Node): void {}

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.revive();
    if (payload === 'PlayGame') void this.MoveNode();
    super.finish(payload);
  }

  protected override offer(): void {
    this.TiMuNum += 1;
    super.offer();
  }

  protected override async figureMove(pick: Pick): Promise<void> {
    await this.react(pick);
    marks.set(this.level, pick.id, pick.isRight);
    await this.leave(pick);
    if (pick.isLast) this.judge();
    else void this.MoveNode();
  }

  /** He joins the row, as who he is if the pick was right. */
  GuanMen(isRight: boolean): void {
    const place = this.XuanCuo.shift() ?? this.TiMuNum - 1;
    const figure = this.JuJueArr?.children[place];
    if (!figure) return;
    figure.opacity = 255;
    if (isRight) return this.unmask(figure);
    this.misjudge(figure);
    this.XuanCuoArr.push(place);
  }

  /** The one who was picked vanishes from the stage into the row, the other one goes. */
  protected async leave({ isRight, isLast, picked, other }: Pick): Promise<void> {
    this.GuanMen(isRight);
    picked.opacity = 0;
    if (!isLast) picked.position = this.waitingPlace(picked);
    await this.walkOff(other);
  }

  protected async walkOff(figure: Node): Promise<void> {
    figure.position = { x: 0, y: this.path };
    tween(figure).to(1, this.waitingPlace(figure)).start();
    await this.wait(2);
  }

  /** The next two come in. */
  async MoveNode(): Promise<void> {
    for (const figure of this.walkers) {
      if (this.appear) figure.opacity = 255;
      tween(figure).to(1, { x: 0, y: this.path }).start();
    }
    await this.arrive();
    this.touches(true);
  }

  /** What happens until the player may ask the next question. */
  protected abstract arrive(): Promise<void>;

  /** Those who walk in and out, the left one first. */
  protected get walkers(): readonly [Node, Node] {
    return this.pair;
  }

  protected waitingPlace(figure: Node, y = this.path): { x: number; y: number } {
    return { x: figure === this.walkers[0] ? -AWAY : AWAY, y };
  }

  private revive(): void {
    this.playTheme();
    for (const id of marks.wrong(this.level)) {
      this.TiMuNum -= 1;
      this.run(`FuHuo_-${id}`);
    }
    for (const figure of this.walkers) figure.position = this.waitingPlace(figure, 0);
    for (const place of this.XuanCuoArr) this.JuJueArr!.children[place]!.opacity = 0;
    this.XuanCuo = this.XuanCuoArr;
    this.XuanCuoArr = [];
    this.restart();
    void this.wait(0.3).then(() => this.MoveNode());
  }

  /** What else begins anew. */
  protected restart(): void {}
}
