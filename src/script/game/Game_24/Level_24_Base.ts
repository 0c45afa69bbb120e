import { Align, Sprite, type Node, type Size } from '#engine';
import { Tools } from '#script/common/Tools';
import { Duel } from '../duel/Duel';
import { showLevelPicture } from '../pictures';

/** From the foot of the picture to replies that lie in it. */
const FOOT = 30;

/** A duel in which pictures are the replies. The opponent may still speak when the hero answers. */
export abstract class Level_24_Base extends Duel {
  /** Replies that lie in the picture, on cards of the level's own. */
  protected readonly cards: (Size & { picture: string }) | null = null;
  /** The name of the picture that the player has picked. */
  protected picked = '';

  override initGame(): void {
    if (this.cards) void this.deal(this.cards);
    else super.initGame();
  }

  private async deal({ picture, width, height }: Size & { picture: string }): Promise<void> {
    const panel = this.gN('qCon');
    if (!panel) return;
    Tools.setNodeParent(panel, this.node);
    const cards = panel.children.slice(0, 3);
    for (const card of cards) await showLevelPicture(card.getComponent(Sprite), picture);
    for (const card of cards) {
      card.setSize(width, height);
      card.scale = 1;
    }
    super.initGame();
    const align = panel.getComponent(Align);
    if (align) align.bottom = FOOT;
  }

  override checkAnswer(question: number, index: number): void {
    this.picked = this.answers[question]?.[index]?.[0] ?? '';
    super.checkAnswer(question, index);
  }

  protected override endLine(): void {}

  override wrongAnim(clip: string): void {
    if (clip === '2') this.wrongAnim1();
    else this.wrongAnim2();
  }

  wrongAnim1(): void {
    this.cue('wrong', 1);
  }

  wrongAnim2(): void {
    this.cue('wrong2', 1);
  }

  /** The panel no longer keeps to the edge of the screen. */
  protected releasePanel(): Node | null {
    const panel = this.levelPre.getChildForName('qCon');
    const align = panel?.getComponent(Align);
    if (align) align.enabled = false;
    return panel;
  }
}
