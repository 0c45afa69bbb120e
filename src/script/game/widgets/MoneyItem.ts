/*
 * Keeps a running total that event payloads change, and announces it after each change. Other
 * payloads ask for a verdict: the total is compared with the target, and the list for a win or a
 * loss is run on the current level.
 */
import { register } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { EventManager } from '#script/manager/EventManager';
import { LevelPre_15 } from '../Game_15/LevelPre_15';
import { LevelBase } from '../LevelBase';

enum MoneyWinType {
  DaYu = 1,
  XiaoYu = 2,
  DengYu = 3,
}

/** Counts money, or anything else with a target, and runs a list for a reached or a missed one. */
export class MoneyItem extends Listener {
  initNum = 0;
  winNum = 200;
  winType = MoneyWinType.DaYu;
  runWinTween = '';
  runOverTween = '';

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finish);
  }

  override start(): void {
    // A change of 0 only announces the initial total.
    this.updateMoney();
  }

  finish(payload: unknown): void {
    if (typeof payload !== 'string') return;
    // The marker's spelling must match the payloads. 'updateMoeny_-50' gives -50; a payload
    // without the marker gives NaN and changes nothing.
    const amount = parseInt(payload.split('updateMoeny_')[1] ?? '', 10);
    if (!Number.isNaN(amount)) this.updateMoney(amount);
    if (payload === 'updateMoneyIsWin') this.runIsWinTween();
    if (payload === 'updateMoney&StateIsWin') this.runIsWinTween2();
  }

  updateMoney(change = 0): void {
    this.initNum += change;
    EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_GOAL, this.initNum);
  }

  runIsWinTween(): void {
    this.runList(this.getIsWin() ? this.runWinTween : this.runOverTween);
  }

  /** A missed target loses only when the story's states are complete. */
  runIsWinTween2(): void {
    if (this.getIsWin()) this.runList(this.runWinTween);
    else if (this.getIsWinState()) this.runList(this.runOverTween);
  }

  /**
   * Both inequalities include the target: with winNum 200, a total of exactly 200 wins in all
   * three modes.
   */
  getIsWin(): boolean {
    if (this.winType === MoneyWinType.DaYu) return this.initNum >= this.winNum;
    if (this.winType === MoneyWinType.XiaoYu) return this.initNum <= this.winNum;
    return this.winType === MoneyWinType.DengYu && this.initNum === this.winNum;
  }

  getIsWinState(): boolean {
    const level = LevelBase.current();
    return level instanceof LevelPre_15 && level.getIsWin();
  }

  private runList(name: string): void {
    const level = LevelBase.current();
    // An empty name means that nothing is to be run for this outcome.
    if (name) level?.runList(name, level.node);
  }
}

register({ MoneyItem });
