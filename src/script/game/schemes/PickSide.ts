import { Skeleton, tween, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';
import { fieldOf } from '../script/RuleScript';

export type Side = 'left' | 'right';

const QUESTIONS = 8;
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

/** Two stand side by side, a question shows which of them it is, and the player picks one. */
export abstract class PickSide extends StoryScript {
  LeftNode: Node | null = null;
  RightNode: Node | null = null;

  /** Questions whose lists clear up when somebody is picked. */
  protected readonly clearsUp: readonly string[] | 'all' = [];
  /** Whether both stand still before that. */
  protected readonly calmsDown: boolean = false;
  protected readonly hasMarkSound: boolean = true;

  private Id = '';
  private ZhengQue: Side = 'left';

  /** Those of whom one is picked, the left one first. */
  protected get pair(): readonly [Node, Node] {
    return [this.LeftNode!, this.RightNode!];
  }

  /** What comes of a pick. */
  protected abstract figureMove(pick: Pick): Promise<void>;

  protected override finish(payload: string): void {
    if (payload.includes('DaTi')) {
      this.Id = fieldOf(payload, 1);
      this.run(`HuiDiao_${this.Id}`);
    }
    if (payload.includes('AnNiu')) {
      this.ZhengQue = fieldOf(payload, 1) as Side;
      this.offer();
    }
  }

  /** The buttons come up. */
  protected offer(): void {
    const buttons = this.gN(BUTTONS);
    if (!buttons) return;
    buttons.active = true;
    tween(buttons).to(0.4, { opacity: 255 }).call(() => this.touches(true)).start();
  }

  /** The buttons under the two. */
  ClickButt(_event: unknown, side: Side): void {
    const id = this.Id;
    const isRight = side === this.ZhengQue;
    if (this.hasMarkSound) this.mark(isRight);
    if (this.calmsDown) this.animate('daiji', ...this.pair);
    if (this.clearsUp === 'all' || this.clearsUp.includes(id)) this.run(`HuiFu_${id}`);
    const buttons = this.gN(BUTTONS);
    if (buttons) Object.assign(buttons, { active: false, opacity: 0 });
    const [left, right] = this.pair;
    const [picked, other] = side === 'left' ? [left, right] : [right, left];
    void this.figureMove({ id, isRight, side, picked, other, isLast: this.isLast(isRight) });
    this.touches(false);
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
