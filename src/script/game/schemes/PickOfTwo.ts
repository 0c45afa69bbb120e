import { tween, type Node } from '#engine';
import { marks } from '../script/marks';
import { PickSide, type Pick, type Side } from './PickSide';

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

  /** How many questions were put, without those that come again. */
  private asked = 0;
  /** Places in the row: those of wrong picks, and those that a new round fills first. */
  private wrong: number[] = [];
  private free: number[] = [];

  /** What the two say and do when one is picked; resolves when they go. */
  protected abstract react(pick: Pick): Promise<void>;
  /** Shows who it was that joins the row. */
  protected abstract unmask(figure: Node): void;

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.revive();
    if (payload === 'PlayGame') void this.MoveNode();
    super.finish(payload);
  }

  protected override offer(rightSide: Side): void {
    this.asked += 1;
    super.offer(rightSide);
  }

  protected override async figureMove(pick: Pick): Promise<void> {
    await this.react(pick);
    marks.set(this.level, pick.id, pick.isRight);
    this.GuanMen(pick.isRight);
    await this.leave(pick);
    if (pick.isLast) this.judge();
    else void this.MoveNode();
  }

  /** He joins the row, as who he is if the pick was right. */
  GuanMen(isRight: boolean): void {
    const place = this.free.shift() ?? this.asked - 1;
    const figure = this.JuJueArr?.children[place];
    if (!figure) return;
    figure.opacity = 255;
    if (isRight) this.unmask(figure);
    else this.wrong.push(place);
  }

  /** The one who was picked vanishes from the stage, the other one goes. */
  protected async leave({ picked, other }: Pick): Promise<void> {
    picked.opacity = 0;
    await this.walkOff(picked, other);
  }

  protected async walkOff(picked: Node, other: Node): Promise<void> {
    picked.position = this.waitingPlace(picked);
    other.position = { x: 0, y: this.path };
    tween(other).to(1, this.waitingPlace(other)).start();
    await this.wait(2);
  }

  /** The next two come in. */
  async MoveNode(): Promise<void> {
    for (const figure of this.walkers) {
      figure.opacity = 255;
      tween(figure).to(1, { x: 0, y: this.path }).start();
    }
    await this.arrive();
    this.touches(true);
  }

  /** What happens until the player may ask the next question. */
  protected abstract arrive(): Promise<void>;

  /** Those who walk in and out, the left one first. */
  protected get walkers(): readonly [Node, Node] {
    return [this.LeftNode!, this.RightNode!];
  }

  private waitingPlace(figure: Node): { x: number; y: number } {
    return { x: figure === this.walkers[0] ? -AWAY : AWAY, y: this.path };
  }

  // Revive

  private revive(): void {
    for (const id of marks.wrong(this.level)) {
      this.asked -= 1;
      this.run(`FuHuo_-${id}`);
    }
    for (const figure of this.walkers) figure.position = this.waitingPlace(figure);
    for (const place of this.wrong) this.JuJueArr!.children[place]!.opacity = 0;
    this.free = this.wrong;
    this.wrong = [];
    this.restart();
    void this.wait(0.3).then(() => this.MoveNode());
  }

  /** What else begins anew. */
  protected restart(): void {}
}
