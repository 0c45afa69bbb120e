/*
 * Deals random cards from `sendParent` to `toParent`. A tap closes `isClick`, opens the deck and
 * draws a card; the card flies to one side, and `dealt` allows the next tap when it has landed.
 * Once the pile is empty the deck disappears.
 */
import { Armature, Button, Component, register, tween, type Node, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { ActionTools } from '#script/common/ActionTools';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';

/** Deals the cards of a pile, one at each tap. */
export class SendCardItem extends Component {
  sendParent: Node | null = null;
  toParent: Node | null = null;
  /** The deck is an animated book; otherwise a closed and an open one take turns. */
  isAni = false;
  shu1: Node | null = null;
  shu2: Node | null = null;
  sendPos: Vec2 = { x: 0, y: 0 };
  isClick = true;

  override onLoad(): void {
    this.node.getComponent(Button)?.clicks.push({ component: this, method: 'clickDeal' });
  }

  clickDeal(): void {
    if (!this.isClick || !this.sendParent?.children.length) return;
    void AudioManager.playAudio('tanchu', 1, BUNDLE_TYPE_ENUM.GAME);
    this.isClick = false;
    // Without an armature, `book` stays null and the card is drawn at once, even if `isAni` is
    // set.
    const book = this.isAni ? this.node.find('shu_ske')?.findComponent(Armature) : null;
    if (!this.isAni) this.openBook(true);
    if (!book) {
      this.draw();
      return;
    }
    book.play('dakai_1', 1);
    book.speed = 0.7;
    // The card waits until the book has opened a little, then the book changes to its other clip.
    this.scheduleOnce(() => {
      book.play('budong', 1);
      this.draw();
    }, 0.14);
  }

  private openBook(isOpen: boolean): void {
    if (this.shu1) this.shu1.active = !isOpen;
    if (this.shu2) this.shu2.active = isOpen;
  }

  private draw(): void {
    const cards = this.sendParent?.children ?? [];
    const card = cards[ActionTools._ins.returnRanNum(0, cards.length - 1)];
    if (!card) return;
    card.active = true;
    this.sendNode(card);
  }

  sendNode(card: Node): void {
    if (!this.toParent) return;
    // The card leaves the pile before it flies, so `dealt` finds no children left after the last
    // one.
    Tools.setNodeParent(card, this.toParent);
    card.zIndex = 2;
    // With `sendPos` at 0, the card lands at -400 or 400.
    const side = Tools.random(0, 1) === 0 ? -400 : 400;
    tween(card)
      .to(0.2, { x: this.sendPos.x + side, y: this.sendPos.y })
      .call(() => this.dealt())
      .start();
  }

  private dealt(): void {
    this.isClick = true;
    // The closed book is shown again first; if the pile is empty, the lines below hide both books.
    if (!this.isAni) this.openBook(false);
    if (this.sendParent?.children.length) return;
    this.node.active = false;
    if (!this.isAni) for (const book of [this.shu1, this.shu2]) if (book) book.active = false;
  }
}

register({ SendCardItem });
