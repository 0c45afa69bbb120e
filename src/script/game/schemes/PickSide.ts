import { Skeleton, tween, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';
import { fieldOf } from '../script/RuleScript';
import { stamp } from './stamp';

export type Side = 'left' | 'right';

const QUESTIONS = 8;
const BUTTONS = 'AnNiu';
/** Above the heads of both. */
const VERDICT = { x: 0, y: 260 };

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

/** Two stand side by side, a question shows which of them it is, and the player picks one. */
export abstract class PickSide extends StoryScript {
  LeftNode: Node | null = null;
  RightNode: Node | null = null;

  /** Questions whose lists clear up when somebody is picked. */
  protected readonly clearsUp: readonly string[] = [];
  protected readonly hasMarkSound: boolean = true;
  /** The list in which the first wrong pick is taken back. Without one it counts. */
  protected readonly pardon: string | null = null;

  private id = '';
  private rightSide: Side = 'left';

  /** What comes of a pick. */
  protected abstract figureMove(pick: Pick): Promise<void>;

  protected override finish(payload: string): void {
    if (payload.includes('DaTi')) {
      this.id = fieldOf(payload, 1);
      this.run(`HuiDiao_${this.id}`);
    }
    if (payload.includes('AnNiu')) this.offer(fieldOf(payload, 1) as Side);
  }

  protected offer(rightSide: Side): void {
    this.rightSide = rightSide;
    this.offerAgain();
  }

  /** The buttons come up for the same question. */
  protected offerAgain(): void {
    const buttons = this.gN(BUTTONS);
    if (!buttons) return;
    buttons.active = true;
    tween(buttons).to(0.4, { opacity: 255 }).call(() => this.touches(true)).start();
  }

  /** The buttons under the two. */
  ClickButt(_event: unknown, side: Side): void {
    const { id } = this;
    const isRight = side === this.rightSide;
    if (this.hasMarkSound) {
      this.mark(isRight);
      void stamp(this.node, isRight, VERDICT);
    }
    this.touches(false);
    if (this.clearsUp.includes(id)) this.run(`HuiFu_${id}`);
    const buttons = this.gN(BUTTONS);
    if (buttons) Object.assign(buttons, { active: false, opacity: 0 });
    const [picked, other] = side === 'left' ? [this.LeftNode!, this.RightNode!] : [this.RightNode!, this.LeftNode!];
    void this.settle({ id, isRight, side, picked, other, isLast: this.isLast(isRight) });
  }

  private async settle(pick: Pick): Promise<void> {
    if (pick.isRight || !this.pardon || !this.forgive(this.pardon)) return this.figureMove(pick);
    await this.wait(2);
    this.offerAgain();
  }

  protected isLast(_isRight: boolean): boolean {
    return this.level.finishStateArr.length === QUESTIONS - 1;
  }

  /** A line in the bubble of one side. */
  protected sayOn(side: Side, text: string, clip: string): void {
    void this.say(side === 'left' ? 'LeftSayNode' : 'RightSayNode', text, clip);
  }

  protected animate(animation: string, ...figures: readonly (Node | null)[]): void {
    for (const figure of figures) figure?.findComponent(Skeleton)?.play(animation);
  }
}

export const opposite = (side: Side): Side => (side === 'left' ? 'right' : 'left');
