/*
 * Runs a level in which found items fill the slots of an answer bar and change a sum of money.
 * `init` makes the slots, opens the picture and ties the key items to their nodes. A found item
 * then reports its money and itself here, while payloads can pay, find items or ask for the
 * decision as well. `updateIsWin` holds that decision back until the bar is full, then compares
 * the sum with the goal and starts one of the endings.
 */
import { copy, register, tween, type Component, type Node, type Prefab } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { EventManager } from '#script/manager/EventManager';
import { LevelBase } from '../LevelBase';
import type { ArmAniInfo, FinishPayload, LvJson, SubtitleInfo } from '../LvJson';
import { answer, type Reply } from '../script/rules';
import { PictureView } from '../picture/PictureView';
import { runArmAni, sayInBubble, SubtitleBar, Voice } from '../speech/speech';
import { setIsRunTw, TouchMoves } from '../picture/TouchMoves';
import { LvItem_18, type KeyItemInfo } from './LvItem_18';

/** A list that runs once all these key items are found. */
interface FinishInfo {
  nodes: string[];
  interTween: string;
}

type LvJson_18 = LvJson & {
  /**
   * The number of slots, and so of counted finds before the level can be decided; the music quiz
   * compares it with the number of chosen cards.
   */
  keyNum?: number;
  itemInfos?: KeyItemInfo[];
  initMoney?: number;
  winMoney?: number;
  winType?: 'DengYu' | 'XiaoYu' | (string & {});
  isWin?: boolean;
  finishInfos?: FinishInfo[];
  showItemSpr?: boolean;
  musicKeys?: unknown[];
};

/** Where the answer bar's content starts, and how far it moves for each item past the third. */
const BAR_START = -345;
const BAR_STEP = 100;

/** The controller of mode 18: collect things and money into the answer bar. */
export class LevelPre_18 extends LevelBase {
  viewBg!: Node;
  maskNode!: Node;
  downContent!: Node;
  itemBg!: Node;
  downItem!: Node;
  tipNode: Node | null = null;

  finishItemArr: LvItem_18[] = [];
  moneyNum = 0;
  isOver = false;

  declare interJson: LvJson_18 | null;
  /** Speaks the bubbles. */
  readonly voice = new Voice();
  /** What an item has said last in each bubble. */
  readonly lastLines = new Map<string, Promise<unknown>>();

  private get keyNum(): number {
    return this.interJson?.keyNum ?? 0;
  }

  init(prefab: Prefab): void {
    for (let i = 0; i < this.keyNum; i++) {
      const slot = copy(this.itemBg);
      slot.active = true;
      slot.y = 0;
      slot.parent = this.downContent;
    }
    this.picture = new PictureView(prefab, this.maskNode);
    this.picture.fit();
    this.picture.listen();
    for (const info of this.interJson?.itemInfos ?? []) {
      const node = this.getChildForName(info.node);
      // An entry whose node is not found is skipped, but `keyNum` stays as it is.
      if (!node) continue;
      node.addComponent(LvItem_18).initItem(info, this);
      this.itemOn(node);
    }
    // The starting money takes the same way as later changes, so title and slider show it at once;
    // without one, 0 is added.
    this.updateMoney(this.interJson?.initMoney);
  }

  /** A revived level is decided anew. */
  override revive(node: Node): void {
    this.isOver = false;
    super.revive(node);
  }

  // Payloads

  finishTween(payload: FinishPayload, sender: Component | null): void {
    if (typeof payload === 'string') {
      answer(this.payloads, payload, sender);
      return;
    }
    // A sender that is a key item speaks through its own method, because that one asks for the
    // decision after the line. Other senders just fill the bubble.
    const item = sender?.node.getComponent(LvItem_18);
    if (payload.sayInfo && item) void item.sayNodeTween(payload.sayInfo);
    else if (payload.sayInfo) void sayInBubble(this, payload.sayInfo, payload.isShow, this.voice);
    if (payload.str) void this.saySubtitleNodeTween(payload);
  }

  private readonly payloads: readonly Reply[] = [
    { on: 'setClick_', do: ({ rest: flag, sender }) => void (sender && this.setLvItemClick(sender.node, flag === 'true')) },
    { on: 'addMoney_', do: ({ rest: amount, sender }) => this.addMoney(parseInt(amount, 10), sender) },
    { on: 'finishItem_', do: ({ rest: name }) => this.getNodeForName(name)?.getComponent(LvItem_18)?.runInterEvent() },
    { on: 'updateIsWin', do: () => this.updateIsWin() },
    { on: 'overGame', do: () => this.overGame() },
    { on: 'setTouchMove_', do: ({ rest: flag, sender }) => this.setTouchMove(flag === 'true', sender) },
    { on: 'setIsRunTw_', do: ({ rest: flag, sender }) => void (sender && setIsRunTw(sender.node, flag === 'true')) },
  ];

  private addMoney(amount: number, sender: Component | null): void {
    // One NaN would stay in the sum for good, so an amount that is no number is dropped here.
    // `parseInt` has already cut fractions: `addMoney_12.5` adds 12.
    if (Number.isNaN(amount)) return;
    sender?.node.getComponent(LvItem_18)?.updateMoeny(amount);
    this.updateMoney(amount);
  }

  private setTouchMove(isOn: boolean, sender: Component | null): void {
    const drag = sender?.node.getComponent(TouchMoves);
    if (isOn) drag?.onTouchMove();
    else drag?.offTouchMove();
  }

  setLvItemClick(node: Node, isClick: boolean): void {
    const item = node.getComponent(LvItem_18);
    if (item) item.isClick = isClick;
    else console.log(`节点${node.name}上没有添加LvItem脚本`);
  }

  // Collecting

  /** The total is held to hundredths. */
  updateMoney(change = 0): void {
    // Without rounding, 0.1 + 0.2 gives 0.30000000000000004, and a goal of exactly 0.3 would be
    // missed.
    this.moneyNum = Math.round((this.moneyNum + change) * 100) / 100;
    if (this.interJson?.moneyTitle) EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_GOAL, this.moneyNum);
    if (this.interJson?.sliderScore) EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_SLIDER, this.moneyNum / 10);
  }

  /** Counts a found item into the bar. */
  keyCorret(item: LvItem_18): void {
    // The item has just read the old length as the index of its slot, so the push must come after
    // that: the first item takes slot 0, then the length becomes 1.
    this.finishItemArr.push(item);
    const count = this.finishItemArr.length;
    if (count >= this.keyNum) this.blockInput();
    // With five slots this runs at the fourth find; with a single slot it does not run, as the
    // count starts at 1.
    if (count === this.keyNum - 1) this.runList('overItemTw');
    // The list goes by the order of finding, not by the item: the second find runs `finishItem_2`,
    // whichever item it is.
    this.runList(`finishItem_${count}`, this.node);
    for (const { nodes, interTween } of this.interJson?.finishInfos ?? []) {
      // Only lists that name the new item are looked at, so a list runs at the find that completes
      // it and not again at later ones. Items with `NorunItems` do not come through here, so a
      // list that names one stays incomplete.
      if (!nodes.includes(item.config!.node)) continue;
      if (nodes.every((name) => this.isFinishItem(name))) this.runList(interTween);
    }
    if (count > 3) this.scrollBar(count);
  }

  private scrollBar(count: number): void {
    const bar = this.downContent;
    const window = bar.parent?.width ?? 0;
    if (bar.width <= window) return;
    const end = window / 2 - bar.width;
    // With ten slots, the fourth find moves the bar to -445 and the sixth to -645; from the
    // seventh on it goes to its end position. For a window of 700 and a bar of 1200 that end is
    // 350 - 1200 = -850.
    const x = count < this.keyNum - 3 ? -BAR_STEP * (count - 3) + BAR_START : end;
    tween(bar).to(0.08, { x }).start();
  }

  isFinishItem(name: string): boolean {
    return this.finishItemArr.some((item) => item.config?.node === name);
  }

  // The decision

  getIsWin(): boolean {
    const { winType, winMoney } = this.interJson ?? {};
    // `DengYu` wants the exact sum, `XiaoYu` at most the goal, and any other type at least the
    // goal. The exact check comes first, so a `DengYu` level without `winMoney` is not won, while
    // other levels without a goal are.
    if (winType === 'DengYu') return this.moneyNum === winMoney;
    if (winMoney === undefined) return true;
    return winType === 'XiaoYu' ? this.moneyNum <= winMoney : this.moneyNum >= winMoney;
  }

  updateIsWin(): void {
    // Lines, payloads and timers may all ask for the decision, often more than once. Early calls
    // end here while slots are empty, and late ones once the level is decided.
    if (this.finishItemArr.length < this.keyNum || this.isOver || this.ending.hasBegun) return;
    this.isOver = true;
    if (!this.getIsWin()) {
      this.overGame();
    } else if (this.interJson?.isWin === false) {
      // Another end than the usual one, and time must not run out before it.
      EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME);
      // No ending is started here, so `isOver` alone keeps a later call from running this list
      // again.
      this.runList('bianshou');
    } else {
      EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
      this.runEnding('winGame', true);
    }
  }

  /**
   * The `overGame` payload comes straight here and ends the level even if the bar is not full.
   */
  overGame(): void {
    this.runEnding('overGame', false);
  }

  // Subtitles

  private readonly bar = new SubtitleBar(this, () => this.tipNode, {
    silence: 3,
    readsTime: false,
    fade: 0.5,
    mayStay: false,
    setting: 'hides',
    // With this setting the end of a subtitle is one more moment to decide.
    lineOver: () => this.interJson?.sayUpdateIsWin && this.updateIsWin(),
  });

  saySubtitleNodeTween(line: SubtitleInfo): Promise<number> {
    return this.bar.say(line);
  }

  showTipNodeLab(text: string, seconds: number, line: SubtitleInfo = {}): void {
    this.bar.show(text, seconds, line);
  }

  runArmAni(info: ArmAniInfo | undefined, animation: string, node?: Node | null): void {
    runArmAni(this, info, animation, node);
  }
}

register({ LevelPre_18 });
