import { register, type Node, type TouchEvent } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** Something about her is different: spots that nobody sees until they are touched. */
export class Level_15_75 extends StoryScript {
  protected override readonly listsRunOn = () => this.level.viewBg;

  /** The spots lie in it, unseen. */
  activeNode: Node | null = null;
  activeNum = 0;

  override start(): void {
    super.start();
    for (const spot of this.activeNode?.children ?? []) spot.on('touch-start', this.find, this);
  }

  private find({ currentTarget: spot }: TouchEvent): void {
    spot.off('touch-start', this.find, this);
    if (spot.opacity > 0) return;
    spot.opacity = 255;
    this.activeNum += 1;
    this.level.addHaveStates([String(this.activeNum)]);
    this.mark(true);
    this.tell('updateMoeny_-1');
    if (!this.level.getIsWin() || this.level.isWin) return;
    this.stopTime();
    this.level.isWin = true;
    this.win();
  }
}
register({ Level_15_75 });
