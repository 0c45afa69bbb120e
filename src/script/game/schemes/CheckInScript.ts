import { tween, type Node } from '#engine';
import { RuleScript } from '../script/RuleScript';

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

/** How a desk works. Times are seconds. */
export interface Desk {
  /** From the opening line to the card. */
  card: number;
  /** The buttons come with the card; otherwise a tap puts it away for them. */
  asksAtOnce?: boolean;
  /** From the verdict until he begins to fade, and until his turn is over. */
  admitted: { fades: number; over: number };
  refused: { fades: number; over: number };
  /** Until the next one comes. */
  pause?: number;
}

const BUTTONS = '按钮区域';
/** Seconds in which somebody may say why. */
const SECOND_LOOK = 2;

/** Visitors come to a desk one by one, each with a card. The player lets them in or turns them away. */
export abstract class CheckInScript extends RuleScript {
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

  /** Somebody comes. */
  async init(): Promise<void> {
    const visitor = this.visitors[this.gameCount];
    const person = this.ren?.children[this.gameCount];
    if (!visitor || !person) return;
    this.touches(false);
    person.opacity = 255;
    this.fade(0, 0, 255);
    this.showSecret('arrival', true);
    await this.wait(1);
    void this.speak(visitor.opens, person);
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
    const visitor = this.visitors[this.gameCount];
    const person = this.ren?.children[this.gameCount];
    if (!this.isWaiting || !visitor || !person) return;
    this.isWaiting = false;
    this.touches(false);
    this.gNa(BUTTONS, false);
    this.showCard(false);
    this.answer(isAdmitted);
    if (visitor.secret) this.gNa(visitor.secret.node, false);

    const { pleased, cross, thanks, refused } = visitor;
    const reaction = isAdmitted ? pleased : typeof cross === 'function' ? cross() : cross;
    if (reaction) this.level.itemOn(person).playArmtureAni(reaction);
    void this.speak(isAdmitted ? thanks : refused);
    const { fades, over } = this.desk[isAdmitted ? 'admitted' : 'refused'];
    this.fade(fades, 255, 0);
    await this.wait(over);
    if (this.comesBack(isAdmitted)) {
      await this.wait(SECOND_LOOK);
      return this.init();
    }

    this.level.addHaveStates([`${this.gameCount}_${isAdmitted ? 1 : 2}`]);
    person.active = false;
    this.gameCount += 1;
    if (this.gameCount === this.visitors.length) {
      this.close(isAdmitted);
      return;
    }
    if (this.desk.pause) await this.wait(this.desk.pause);
    void this.init();
  }

  /** What else the desk does at a verdict. */
  protected answer(_isAdmitted: boolean): void {}

  /** Whether the player gets a second look at him. */
  protected comesBack(_isAdmitted: boolean): boolean {
    return false;
  }

  /** The last one was there. */
  protected close(_isAdmitted: boolean): void {
    this.judge();
  }

  private fade(after: number, from: number, to: number): void {
    if (!this.ren) return;
    this.ren.opacity = from;
    tween(this.ren).delay(after).to(1, { opacity: to }).start();
  }

  /** Who opens his mouth is seen to talk; how he takes a verdict must not be lost over it. */
  private speak(line: Line, speaker?: Node): Promise<void> {
    const [text, clip] = typeof line === 'string' ? [line] : line;
    return this.narrate(text, clip, speaker && { node: speaker.name, shuo: '说话', daiji: '待机' });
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
