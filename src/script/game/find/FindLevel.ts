/*
 * Runs a level in which hidden things are found in a picture and ticked off in an answer bar.
 * `init` builds the picture, starts filling the bar and attaches an item component to each listed
 * node. An item reports its find to `keyCorret`, which counts it, opens its slot, runs the
 * matching list and usually asks `updateIsWin` for the decision. Lists come back in through
 * `finishTween`, whose words can also find items or trigger that decision. `finishItemArr` is the
 * shared tally, and `ending.hasBegun` lets the level be won only once.
 */
import {
  copy,
  Label,
  Layout,
  SpriteFrame,
  tween,
  type Component,
  type ComponentClass,
  type Node,
  type Prefab,
  type TouchEvent,
} from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { ActionTools } from '#script/common/ActionTools';
import { Tools } from '#script/common/Tools';
import { EventManager } from '#script/manager/EventManager';
import { ResManager } from '#script/manager/ResManager';
import type { FindItem, FindItemInfo } from './FindItem';
import { LevelBase } from '../LevelBase';
import { LvItem } from '../LvItem';
import type { ArmAniInfo, FinishPayload, LvJson, SubtitleInfo } from '../LvJson';
import { PictureView } from '../picture/PictureView';
import { runArmAni, SubtitleBar } from '../speech/speech';

type FindJson = LvJson & {
  /**
   * Serves both as the number of slots, taken from the front of `itemInfo`, and as the number of
   * counted finds that wins.
   */
  keyNum: number;
  itemInfo: FindItemInfo[];
  isChange?: boolean;
  changeNum?: number;
  HandIsWin?: boolean;
  IstempTWin?: boolean;
  People?: boolean;
};

/** The words that modes 1 and 2 answer; any other word names an item to find. */
type Words = Readonly<Record<string, (sender: Component | null) => void>>;

/** Finding hidden things in a large picture: what modes 1 and 2 share. */
export abstract class FindLevel extends LevelBase {
  changeBtn: Node | null = null;
  keyBtn: Node | null = null;
  /**
   * Marks of the finger and copies flying to the bar hang in this node, so their positions are in
   * its coordinates.
   */
  viewBg!: Node;
  maskNode!: Node;
  downContent!: Node;
  downItem!: Node;
  tipNode: Node | null = null;

  /** The picture layer that is shown. */
  alterNum = 1;
  /**
   * Counted finds in the order they were made; its length names the `finishItem_` list and decides
   * the win.
   */
  finishItemArr: FindItem[] = [];
  /** Which hidden thing each slot of the answer bar stands for. */
  protected readonly slots = new Map<Node, FindItemInfo>();

  /**
   * `declare` only narrows the inherited type. A real field here could overwrite the value that
   * the base class holds.
   */
  declare interJson: FindJson | null;

  protected abstract readonly itemClass: ComponentClass<FindItem>;
  /** Seconds from the last find to the win screen of a level without an end list. */
  protected abstract get winDelay(): number;
  abstract isAnswerShown(id: number): boolean;
  abstract addAnswer(): void;
  protected abstract showMiss(event: TouchEvent): Promise<void>;

  get keyNum(): number {
    return this.interJson?.keyNum ?? 0;
  }

  override start(): void {
    super.start();
    // Stays hidden until `init` has read from the data whether there are layers to change.
    if (this.changeBtn) this.changeBtn.active = false;
    this.listenTo(EVENT_NAME_ENUM.LOOK_ANSWER_TWEEN, this.addAnswer);
  }

  init(prefab: Prefab): void {
    this.picture = new PictureView(prefab, this.maskNode);
    this.picture.onTap = (event) => void this.showMiss(event).catch(console.error);
    this.picture.listen();
    if (this.changeBtn) this.changeBtn.active = this.interJson?.isChange === true;
    // Not awaited: the items below can be touched while the slot pictures are still loading.
    void this.initAllBtnItem();
    for (const info of this.interJson?.itemInfo ?? []) {
      this.getChildForName(info.node)?.addComponent(this.itemClass).initItem(info, this);
    }
  }

  // The answer bar

  /** One slot after another, in the data's order; a slot whose picture does not load still comes. */
  private async initAllBtnItem(): Promise<void> {
    // Awaiting inside the loop keeps the slots in the data's order however long each picture
    // takes.
    for (const info of this.interJson!.itemInfo.slice(0, this.keyNum)) {
      const slot = copy(this.downItem);
      slot.active = true;
      slot.y = 10;
      try {
        const frame = await ResManager.ins.loadRes(`spr/${info.sprUrl}`, SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL);
        // The level may have been destroyed during the load; the remaining slots are then dropped
        // too.
        if (!this.isValid) return;
        const picture = slot.child('itemSpr');
        if (picture) Tools.setSpriteFrame(picture, frame);
      } catch (error) {
        console.error(error);
      }
      const label = slot.child('itemLab')?.findComponent(Label);
      if (label) label.text = info.info ?? '';
      // Entered before `slotAdded` is called, so an override can already look the slot up by its
      // id.
      this.slots.set(slot, info);
      slot.parent = this.downContent;
      this.slotAdded(slot);
    }
  }

  protected slotAdded(_slot: Node): void {}

  getItemForID(id: number): Node | undefined {
    // Where several slots share an id, this is the first of them. `FindItem` picks by finding
    // order in that case.
    return [...this.slots.keys()].find((slot) => this.slots.get(slot)!.id === id);
  }

  getConfigForID(id: number): FindItemInfo | undefined {
    return this.interJson?.itemInfo.find((info) => info.id === id);
  }

  /** Whose answer or find concerns these entries. */
  protected itemsOf(matches: (info: FindItemInfo) => boolean): FindItem[] {
    const infos = (this.interJson?.itemInfo ?? []).filter(matches);
    const items = infos.map((info) => this.getNodeForName(info.node)?.getComponent(this.itemClass));
    // Entries whose node or item component is missing drop out here, so callers get real items
    // only.
    return items.filter((item) => item !== null && item !== undefined);
  }

  /** Books a find: its slot opens, and the level may be won. */
  keyCorret(item: FindItem): void {
    const number = /^click_(\d+)/.exec(item.node.name)?.[1];
    // With `keyNum` 5, `click_3` counts and `click_7` does not, though a slot with its id would
    // still open.
    if (number && Number(number) <= this.keyNum) this.finishItemArr.push(item);
    const slot = this.getItemForID(item.config!.id);
    if (slot) this.openSlot(slot);
    this.runList(`finishItem_${this.finishItemArr.length}`, this.node);
    // With either flag the decision is put off: the word `updateIsWin` can bring it, and with
    // `sayUpdateIsWin` so does the end of a subtitle line.
    if (!this.interJson?.HandIsWin && !this.interJson?.sayUpdateIsWin) this.updateIsWin();
  }

  private openSlot(slot: Node): void {
    const [lock, picture, label] = ['lockSpr', 'itemSpr', 'itemLab'].map((name) => slot.child(name));
    if (lock) lock.active = false;
    if (label) label.active = true;
    if (picture) {
      picture.active = true;
      ActionTools._ins.shakeAni(picture, false, 10, 0.1);
    }
    this.scrollTo(slot);
  }

  private scrollTo(slot: Node): void {
    const bar = this.downContent;
    const window = bar.parent?.width ?? 0;
    // Everything fits, so there is nothing to scroll.
    if (bar.width <= window) return;
    const pitch = slot.width + (bar.getComponent(Layout)?.spacing ?? 0);
    const inView = Math.floor(window / pitch);
    const index = bar.children.indexOf(slot);
    // Centres the slot, with x = -window / 2 showing the start of the bar. For a window of 600 and
    // a pitch of 100, six slots are in view, and index 7 gives -300 - (7 - 2.5) * 100 = -750.
    let x = -window / 2 - (index - (inView / 2 - 0.5)) * pitch;
    // Slots near either end can't be centred without baring empty space, so the bar stops at its
    // start or its end. With 12 slots in the example, these are indexes 0 to 2 and 9 to 11.
    if (index < inView / 2) x = -window / 2;
    else if (index >= this.keyNum - inView / 2) x = window / 2 - bar.width;
    tween(bar).to(0.1, { x }).start();
  }

  // Picture layers

  clickBtnChange(): void {
    const last = this.interJson?.changeNum ?? 1;
    // Goes round the layers from 1: with `changeNum` 3 the order is 1, 2, 3, 1.
    this.setAlterNum(this.alterNum < last ? this.alterNum + 1 : 1);
  }

  setAlterNum(layer: number): void {
    this.alterNum = layer;
    for (let i = 1; i <= (this.interJson?.changeNum ?? 1); i++) {
      const node = this.getChildForName(`bg_${i}`);
      if (node) node.active = i === layer;
    }
    // A new layer starts from the whole view, not from the zoom and place the player had left.
    this.returnLvPre();
  }

  /** Shows the whole picture again. */
  returnLvPre(): void {
    const picture = this.huaNode;
    const scale = this.picture?.scaling?.minScale;
    if (picture && scale) tween(picture).to(0.3, { x: 0, y: 0, scaleX: scale, scaleY: scale }).start();
  }

  // Payloads

  finishTween(payload: FinishPayload, sender: Component | null): void {
    if (typeof payload !== 'string') {
      // A payload that is no string is a subtitle line, spoken only if it has text.
      if (payload.str) void this.sayNodeTween(payload);
      return;
    }
    const answer = this.words[payload];
    // Known words come before node names. A named item goes through `clickItem`, just as a touch
    // does, so one that has been found already is ignored.
    if (answer) answer(sender);
    else for (const item of this.itemsOf((info) => info.node === payload)) item.clickItem();
  }

  private readonly words: Words = {
    stopTime: () => EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME),
    startTime: () => EventManager.ins.emit(EVENT_NAME_ENUM.START_TIME),
    // Does nothing, but being listed keeps the word from being looked up as an item's node name.
    hideTipReturn: () => undefined,
    updateIsWin: () => this.updateIsWin(),
    // The circles are only made inactive, not destroyed.
    hideAllYuan: () => this.itemsOf(() => true).forEach((item) => item.hideYuan()),
    twoForOne: (sender) => this.twoForOne(sender?.node.parent ?? null),
  };

  /** Two things that belong together, dropped into one holder, become one; others go back. */
  private twoForOne(holder: Node | null): void {
    if (holder?.children.length !== 2 || !this.huaNode) return;
    // A copy, because moving a node to another parent changes `children` during the loop below.
    const pair = [...holder.children];
    // The part after the first underscore tells what belongs together: `a_3` and `b_3` both give 3
    // and run the list `3_Two`.
    const [first, second] = pair.map((node) => node.name.split('_')[1]);
    if (first === second) {
      this.runList(`${first}_Two`, this.huaNode);
      return;
    }
    for (const node of pair) {
      Tools.setNodeParent(node, this.huaNode);
      const item = node.getComponent(LvItem);
      if (!item) continue;
      // Lets the player take the thing again while it glides back to where it began.
      item.isClick = true;
      tween(node).to(0.1, { ...item.initPos, scaleX: 1, scaleY: 1 }).start();
    }
  }

  // The decision

  updateIsWin(): void {
    if (this.ending.hasBegun || this.finishItemArr.length < this.keyNum) return;
    // Set before anything else happens, so that a further call, say from a line that ends later,
    // returns at the check above.
    this.ending.hasBegun = true;
    EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
    this.blockInput();
    // A `winGame` list takes the place of the delayed win; the win is scheduled here only if no
    // such list ran.
    if (!this.runList('winGame')) this.scheduleOnce(() => this.ending.win(), this.winDelay);
  }

  // Subtitles

  private readonly bar = new SubtitleBar(this, () => this.tipNode, {
    silence: 3,
    readsTime: false,
    fade: 0.5,
    mayStay: false,
    setting: 'ignores',
    // For levels whose data leave the decision to the end of a line; see `keyCorret`.
    lineOver: () => this.interJson?.sayUpdateIsWin && this.updateIsWin(),
  });

  sayNodeTween(line: SubtitleInfo): Promise<number> {
    return this.bar.say(line);
  }

  showTipNodeLab(text: string, seconds: number, line: SubtitleInfo = {}): void {
    this.bar.show(text, seconds, line);
  }

  runArmAni(info: ArmAniInfo | undefined, animation: string, node?: Node | null): void {
    // Calls the imported function of the same name, not this method.
    runArmAni(this, info, animation, node);
  }

  /** Puts something where the finger was. */
  protected placeAt(event: TouchEvent, mark: Node): void {
    // The position is worked out in `viewBg`'s coordinates and holds only under that parent, so
    // both lines must name the same node.
    mark.position = Tools.getToNodePosForWorld(event.location, this.viewBg);
    mark.parent = this.viewBg;
  }
}
