import { tween, type Node } from '#engine';
import { LevelScript } from './LevelScript';
import { marks } from './marks';
import { fieldOf } from './RuleScript';

export type Side = 'left' | 'right';

const QUESTIONS = 8;
const AWAY = 500;
const BUTTONS = 'AnNiu';

/** One of the two has been picked. */
export interface Pick {
  /** The question's name. */
  id: string;
  isRight: boolean;
  side: Side;
  picked: Node;
  other: Node;
  isLast: boolean;
}

/**
 * Pairs come in, a question shows which of the two it is, and the player picks one, who joins a row. After a revive the
 * questions that were answered wrongly are put again.
 */
export abstract class PickOfTwo extends LevelScript {
  LeftNode: Node | null = null;
  RightNode: Node | null = null;
  /** The row of those who were picked. */
  JuJueArr: Node | null = null;

  /** Questions whose lists clear up when somebody is picked. */
  protected readonly clearsUp: readonly string[] = [];
  protected readonly hasMarkSound: boolean = true;

  private id = '';
  private rightSide: Side = 'left';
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
    if (payload.includes('DaTi')) {
      this.id = fieldOf(payload, 1);
      this.run(`HuiDiao_${this.id}`);
    }
    if (payload.includes('AnNiu')) this.offer(fieldOf(payload, 1) as Side);
  }

  private offer(rightSide: Side): void {
    this.rightSide = rightSide;
    this.asked += 1;
    const buttons = this.gN(BUTTONS);
    if (!buttons) return;
    buttons.active = true;
    tween(buttons).to(0.4, { opacity: 255 }).call(() => this.touches(true)).start();
  }

  /** The buttons under the two. */
  ClickButt(_event: unknown, side: Side): void {
    const isRight = side === this.rightSide;
    if (this.hasMarkSound) this.mark(isRight);
    this.touches(false);
    const [picked, other] = side === 'left' ? [this.LeftNode!, this.RightNode!] : [this.RightNode!, this.LeftNode!];
    void this.figureMove({ id: this.id, isRight, side, picked, other, isLast: this.isLast(isRight) });
  }

  protected isLast(_isRight: boolean): boolean {
    return this.level15.finishStateArr.length === QUESTIONS - 1;
  }

  private async figureMove(pick: Pick): Promise<void> {
    if (this.clearsUp.includes(pick.id)) this.run(`HuiFu_${pick.id}`);
    const buttons = this.gN(BUTTONS);
    if (buttons) Object.assign(buttons, { active: false, opacity: 0 });
    await this.react(pick);
    marks.set(this.level15, pick.id, pick.isRight);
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
  protected async leave({ picked, other, isLast }: Pick): Promise<void> {
    picked.opacity = 0;
    if (!isLast) picked.position = this.waitingPlace(picked);
    tween(other).to(1, this.waitingPlace(other)).start();
    await this.wait(2);
  }

  /** The next two come in. */
  async MoveNode(): Promise<void> {
    for (const figure of [this.LeftNode!, this.RightNode!]) {
      figure.opacity = 255;
      tween(figure).to(1, { x: 0, y: 0 }).start();
    }
    await this.arrive();
    this.touches(true);
  }

  /** What happens until the player may ask the next question. */
  protected abstract arrive(): Promise<void>;

  private waitingPlace(figure: Node): { x: number; y: number } {
    return { x: figure === this.LeftNode ? -AWAY : AWAY, y: 0 };
  }

  // Revive

  private revive(): void {
    for (const id of marks.wrong(this.level15)) {
      this.asked -= 1;
      this.run(`FuHuo_-${id}`);
    }
    for (const figure of [this.LeftNode!, this.RightNode!]) figure.position = this.waitingPlace(figure);
    for (const place of this.wrong) this.JuJueArr!.children[place]!.opacity = 0;
    this.free = this.wrong;
    this.wrong = [];
    this.restart();
    void this.wait(0.3).then(() => this.MoveNode());
  }

  /** Music and whatever else the revive screen has stopped. */
  protected restart(): void {}
}
