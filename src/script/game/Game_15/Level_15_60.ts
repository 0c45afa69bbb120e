/*
 * Lets the player question three neighbours, look at clues and pick whose offer to use. A knock
 * stores the role in pickedRole, and later steps build node names, lines and sounds from it, so it
 * must be set first. View changes go through cut, which swaps the backgrounds while the screen is
 * black, and both ways of picking end in washEnd, where judge is called. Meanwhile pace walks a
 * woman to and fro until the walkAway rule lets her leave.
 */
import { register, stopTweens, tween, type Node, type TouchEvent } from '#engine';
import { UIManager } from '#script/manager/UIManager';
import { circleAround } from '../find/circleAround';
import { RuleScript, type Rule } from '../script/RuleScript';

type Role = '左' | '中' | '右';
const ROLES: readonly Role[] = ['左', '中', '右'];

const LINES: Readonly<Record<string, string>> = {
  敲门问题: '我沐浴露忘带了，可以用一下你的吗？',
  左答: '这些你看够吗？',
  中答: '那我这个给你用',
  右答: '我也没有，香皂行不行？',
  腿毛: '这是我闺蜜',
  淤青: '刚才搓澡碰着了',
  沐浴露: '刚挤出来的，就剩这么点了',
  鞋子: '女孩子嘛~都爱美',
  青筋: '最近在健身',
  绿色液体: '沐浴露倒小瓶子里方便携带',
  香皂: '我平时都用这个的',
  红疹: '噢~那是蚊子咬的',
  脚指甲: '好长时间没剪指甲了',
  左: '这是什么味儿啊，怎么涂上也不起沫？',
  中: '头好晕~',
  右: '身上好痒啊~',
};

/** How far she paces to both sides, and where she is out of sight. */
const BEAT = 190;
const GONE = 670;

/** Somebody has forgotten her shower gel. The neighbours help out, but who are they? */
export class Level_15_60 extends RuleScript {
  centerWoman: Node | null = null;
  bgWhole: Node | null = null;
  bgClose: Node | null = null;
  black: Node | null = null;

  /** The clues that were looked at. */
  readonly event: string[] = [];
  pickedRole: Role | '' = '';
  centerWomanLeft = false;
  walkPause = false;

  protected readonly rules: readonly Rule[] = [
    { is: 'walkAway', do: () => void (this.centerWomanLeft = true) },
    { if: () => !this.walkPause, do: () => this.pace() },
  ];

  private pace(): void {
    const woman = this.centerWoman;
    if (!woman) return;
    // A positive scaleX carries her left and a negative one right, so the sign of the scale is
    // also her direction.
    woman.x -= 2 * woman.scaleX;
    const way = Math.abs(woman.x);
    if (!this.centerWomanLeft) {
      // The sign of x turns her back inwards: at -190 the scale becomes negative and she goes
      // right, at 190 positive and she goes left. Setting the sign instead of flipping it cannot
      // turn her twice at the edge.
      if (way >= BEAT) woman.scaleX = Math.sign(woman.x) * Math.abs(woman.scaleX);
    } else if (way >= GONE) {
      // Ends the pacing rule, as nothing in this class sets walkPause back.
      this.walkPause = true;
      this.gNa('门锁', true);
    }
  }

  private talk(key: string): void {
    void this.narrate(LINES[key] ?? '', key);
  }

  /** A clue may be seen in two places: one of them is enough. */
  clickPoints({ currentTarget: clue }: TouchEvent): void {
    if (this.event.includes(clue.name)) return;
    this.event.push(clue.name);
    void circleAround(clue, 'Red');
    // 青筋2 gives the key 青筋 and the twin 青筋1; a name without 1 or 2 matches nothing, is itself the
    // key and has no twin.
    const [, key = clue.name, nth] = /^(.*?)([12])/.exec(clue.name) ?? [];
    const twin = nth && clue.parent?.child(`${key}${nth === '1' ? 2 : 1}`);
    if (twin) twin.active = false;
    this.talk(key);
  }

  // Asking

  clickHand({ currentTarget: hand }: TouchEvent, role: Role): void {
    hand.active = false;
    void this.sound('敲门', 2);
    this.pickedRole = role;
    // Clicks stay off for the three seconds until the answer, so that no second knock changes
    // pickedRole under the timer.
    UIManager.ins.enabledClick(false);
    this.talk('敲门问题');
    this.scheduleOnce(() => {
      UIManager.ins.enabledClick(true);
      this.talk(`${role}答`);
      this.cut(() => this.gotoBgClose());
    }, 3);
  }

  clickAskAgain(): void {
    this.gNa(`全景选他${this.pickedRole}`, true);
    this.cut(() => this.gotoBgWhole());
  }

  private cut(change: () => void): void {
    const { black } = this;
    if (!black) return;
    // A quick player asks for the next view while this one still clears up.
    stopTweens(black);
    black.active = true;
    tween(black)
      .to(1, { opacity: 255 })
      .call(change)
      .to(1, { opacity: 0 })
      .hide()
      .start();
  }

  private gotoBgClose(): void {
    const role = this.pickedRole;
    this.gNa(`全景敲门小手${role}`, false);
    this.gNa(`${role}1`, false);
    this.gNa(`${role}2`, true);
    this.showWhole(false);
    this.gNa(`近景${role}`, true);
  }

  private gotoBgWhole(): void {
    this.showWhole(true);
    for (const role of ROLES) this.gNa(`近景${role}`, false);
  }

  private showWhole(isWhole: boolean): void {
    if (this.bgWhole) this.bgWhole.active = isWhole;
    if (this.bgClose) this.bgClose.active = !isWhole;
  }

  // Washing

  clickPickInBgClose(): void {
    this.updateHand();
    this.cut(() => this.gotoBgWhole());
    // The cut takes 1 second to black and 1 to clear, so the washing starts when the whole view is
    // fully seen again; its end follows after the 1 second in which the doors fade.
    this.scheduleOnce(() => this.washAnim(), 2);
    this.scheduleOnce(() => this.washEnd(), 3);
  }

  clickPickInBgWhole({ currentTarget: offer }: TouchEvent): void {
    offer.active = false;
    this.updateHand();
    this.washAnim();
    this.scheduleOnce(() => this.washEnd(), 1);
  }

  private updateHand(): void {
    if (this.pickedRole !== '右') return;
    this.gNa('左手', false);
    this.gNa('左手痘', true);
  }

  private washAnim(): void {
    for (const role of ROLES) {
      const door = this.gN(`${role}2`);
      if (door) tween(door).to(1, { opacity: 0 }).start();
    }
    this.gNa('右手', false);
    this.gNa('右手动画', true);
    if (this.pickedRole === '右') void this.sound('挠痒痒', 2);
  }

  private washEnd(): void {
    this.gNa('右手1', true);
    this.gNa('右手动画', false);
    if (this.pickedRole === '中') void this.sound('晕倒', 2);
    this.talk(this.pickedRole);
    this.judge();
  }
}
register({ Level_15_60 });
