import { Align, type Node } from '#engine';
import { Duel } from '../duel/Duel';

/** A duel in which pictures are the replies. The opponent may still speak when the hero answers. */
export abstract class Level_24_Base extends Duel {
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
