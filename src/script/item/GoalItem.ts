import { Component, register, type Label, type Sprite } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { ActionTools } from '#script/common/ActionTools';
import { showLevelPicture } from '#script/game/pictures';
import { EventManager } from '#script/manager/EventManager';

/** What the level wants collected: a caption, a number and its unit. */
export class GoalItem extends Component {
  spr: Sprite | null = null;
  title: Label | null = null;
  unit: Label | null = null;
  num: Label | null = null;

  override onLoad(): void {
    EventManager.ins.on(EVENT_NAME_ENUM.UPDATE_GOAL, this.updateGoalNum, this);
  }

  override onDestroy(): void {
    EventManager.ins.off(EVENT_NAME_ENUM.UPDATE_GOAL, this.updateGoalNum, this);
  }

  updateGoalNum(goal: number): void {
    if (this.num) ActionTools._ins.gunNumLabAni(this.num, goal);
  }

  initTitleLabel(text: string): void {
    if (this.spr) this.spr.node.active = false;
    if (!this.title) return;
    this.title.node.active = true;
    this.title.text = text;
  }

  initTitleSpr(path: string): void {
    void showLevelPicture(this.spr, path);
  }

  initUnit(text = ''): void {
    if (this.unit) this.unit.text = text;
  }
}

register({ GoalItem });
