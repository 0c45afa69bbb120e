/*
 * Shows a level's goal through optional parts, so a missing label is simply skipped. The caption
 * is set up as text or as a picture, and the number then follows the UPDATE_GOAL event.
 */
import { register, type Label, type Sprite } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { ActionTools } from '#script/common/ActionTools';
import { Listener } from '#script/common/Listener';
import { showLevelPicture } from '#script/game/pictures';

/** What the level wants collected: a caption, a number and its unit. */
export class GoalItem extends Listener {
  spr: Sprite | null = null;
  title: Label | null = null;
  unit: Label | null = null;
  num: Label | null = null;

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.UPDATE_GOAL, this.updateGoalNum);
  }

  updateGoalNum(goal: number): void {
    if (this.num) ActionTools._ins.gunNumLabAni(this.num, goal);
  }

  initTitleLabel(text: string): void {
    // Text takes the picture's place, so the picture goes even if there is no title label.
    if (this.spr) this.spr.node.active = false;
    if (!this.title) return;
    this.title.node.active = true;
    this.title.text = text;
  }

  initTitleSpr(path: string): void {
    void showLevelPicture(this.spr, path);
  }

  /**
   * Called without text, this empties the unit.
   */
  initUnit(text = ''): void {
    if (this.unit) this.unit.text = text;
  }
}

register({ GoalItem });
