import { tween, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** The clip is called like the line, unless two lines are alike. */
type Line = string | readonly [text: string, clip: string];

/** Somebody who comes to the desk and wants to get in. */
export interface Visitor {
  /** What he says when he comes, when he is let in and when he is turned away. */
  opens: Line;
  thanks: Line;
  refused: Line;
  /** How he takes it. */
  pleased?: string;
  cross: string | (() => string);
  /** Something about him that can be touched until the verdict. It comes with him, with his line or with the buttons. */
  secret?: { node: string; with: 'arrival' | 'line' | 'buttons' };
}

/** Seconds from the verdict until somebody begins to fade, and until his turn is over. */
interface Leaving {
  fades: number;
  over: number;
  /** He is only unseen, and can be shown again. */
  stays?: boolean;
}

/** How a desk works. Times are seconds. */
export interface Desk {
  /** From the opening line to the card. */
  card: number;
  /** The buttons come with the card; otherwise a tap puts it away for them. */
  asksAtOnce?: boolean;
  /** The verdict counts as soon as it is given; otherwise when he has gone. */
  marksAtOnce?: boolean;
  admitted: Leaving;
  refused: Leaving;
  /** Until the next one comes. */
  pause?: number;
}

const BUTTONS = '按钮区域';

/** Visitors come to a desk one by one, each with a card. The player lets them in or turns them away. */
export abstract class CheckInScript extends StoryScript {
  /** The visitors and their cards, in order of arrival. */
  ren: Node | null = null;
  shenfenzheng: Node | null = null;

  /** The one at the desk, and so the number of those before him. */
  gameCount = 0;
  private isWaiting = false;

  protected abstract readonly visitors: readonly Visitor[];
  protected abstract readonly desk: Desk;

  override start(): void {
    super.start();
    void this.init();
  }

  private get person(): Node | undefined {
    return this.ren?.children[this.gameCount];
  }

  /** Somebody comes. */
  async init(): Promise<void> {
    const { person } = this;
    const visitor = this.visitors[this.gameCount];
    if (!visitor || !person) return;
    this.touches(false);
    person.opacity = 255;
    this.fade(0, 0, 255);
    this.showSecret('arrival', true);
    await this.wait(1);
    this.speak(visitor.opens);
    this.showSecret('line', true);
    await this.wait(this.desk.card);
    this.isWaiting = true;
    this.touches(true);
    this.showCard(true);
    if (this.desk.asksAtOnce) this.gNa(BUTTONS, true);
  }

  /** The card is put away: time for a verdict. */
  clcikShenfenzheng(): void {
    this.weigh(true);
  }

  /** Another look at the card. */
  clcikRen(): void {
    this.weigh(false);
  }

  private weigh(on: boolean): void {
    if (!this.isWaiting) return;
    this.showCard(!on);
    this.gNa(BUTTONS, on);
    this.showSecret('buttons', on);
  }

  agree(): void {
    void this.decide(true);
  }

  reject(): void {
    void this.decide(false);
  }

  private async decide(isAdmitted: boolean): Promise<void> {
    const { person, desk } = this;
    const visitor = this.visitors[this.gameCount];
    if (!this.isWaiting || !visitor || !person) return;
    this.isWaiting = false;
    this.touches(false);
    this.gNa(BUTTONS, false);
    this.showCard(false);
    this.showSecret('arrival', false);
    this.showSecret('line', false);

    const { pleased, cross, thanks, refused } = visitor;
    const reaction = isAdmitted ? pleased : typeof cross === 'function' ? cross() : cross;
    if (reaction) this.puppet(person)?.play(reaction);
    this.speak(isAdmitted ? thanks : refused);
    if (desk.marksAtOnce) this.note(isAdmitted);
    if (!isAdmitted) this.turnAway();
    const { fades, over, stays = false } = desk[isAdmitted ? 'admitted' : 'refused'];
    this.fade(fades, 255, 0);
    await this.wait(over);

    if (!desk.marksAtOnce) this.note(isAdmitted);
    if (stays) person.opacity = 0;
    else person.active = false;
    this.touches(true);
    this.gameCount += 1;
    if (this.gameCount === this.visitors.length) {
      this.close(isAdmitted);
      return;
    }
    if (desk.pause) await this.wait(desk.pause);
    void this.init();
  }

  /** His number, and 1 if he was let in or 2 if not. */
  private note(isAdmitted: boolean): void {
    this.level.addHaveStates([`${this.gameCount}_${isAdmitted ? 1 : 2}`]);
  }

  /** What else happens to whoever is not let in. */
  protected turnAway(): void {}

  /** The last one was there. */
  protected close(_isAdmitted: boolean): void {
    this.judge();
  }

  private fade(after: number, from: number, to: number): void {
    if (!this.ren) return;
    this.ren.opacity = from;
    tween(this.ren).delay(after).to(1, { opacity: to }).start();
  }

  private speak(line: Line): void {
    const [text, clip] = typeof line === 'string' ? [line] : line;
    void this.narrate(text, clip);
  }

  private showCard(on: boolean): void {
    const card = this.shenfenzheng?.children[this.gameCount];
    if (card) card.active = on;
  }

  private showSecret(moment: NonNullable<Visitor['secret']>['with'], on: boolean): void {
    const secret = this.visitors[this.gameCount]?.secret;
    if (secret?.with === moment) this.gNa(secret.node, on);
  }
}
