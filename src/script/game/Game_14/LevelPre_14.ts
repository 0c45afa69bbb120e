/*
 * Builds the bar of things from the level's JSON, shows the picture and carries out what the
 * level's events ask for. `init` needs `interJson` to be there already. After that control comes
 * in through `payloads`, where the start of an event's name picks the method and the rest of the
 * name is its argument, mostly the id of a slot or a page. Slots are found again by the id in
 * their `LvItem_14`. The endings go through `ending` or `runEnding`, and subtitles through one
 * shared bar.
 */
import { copy, Label, register, tween, type Component, type Node, type Prefab } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { EventManager } from '#script/manager/EventManager';
import { floatTip } from '../speech/FloatingTip';
import { LvItem } from '../LvItem';
import type { LvJson, SubtitleInfo } from '../LvJson';
import type { Reply } from '../script/rules';
import { SubtitleBar } from '../speech/speech';
import { StoryLevel } from '../story/StoryLevel';
import { LvItem_14, type ItemInfo_14 } from './LvItem_14';

/**
 * Bounds both the right arrow and the search for an open page. A page without its node `bg_1` to
 * `bg_12` shows nothing.
 */
const PAGES = 12;

export type LvJson_14 = LvJson & {
  downItems: ItemInfo_14[];
  sceneItems?: ItemInfo_14[];
  hideItems?: number[];
  isPage?: boolean;
  storyTitle?: string[] | Record<string, string>;
  hideItemBg?: boolean;
  ScaleItem?: number;
  randomOrder?: boolean;
  isShowLab?: boolean;
  showItemLab?: boolean;
  /** Subtitles in the order of `winStates`, for a level's script. */
  sayInfo?: string[];
};

/** The controller of mode 14: a story told with things from a bar below the picture. */
export class LevelPre_14 extends StoryLevel {
  tipLabNode: Node | null = null;
  downContent!: Node;
  downItem!: Node;
  btnLeft: Node | null = null;
  btnRight: Node | null = null;
  currPage = 1;
  finishPages: number[] = [];
  storyLab: Label | null = null;
  storyNode: Node | null = null;
  /** In hundredths of a full slider. */
  scoreNum = 0;

  /**
   * Narrows the type only. Without `declare` this could become a field of its own, which would
   * reset what the base class has put there.
   */
  declare interJson: LvJson_14 | null;

  /**
   * The order matters: `loadJson` changes the template slot and shuffles the list, and `fillBar`
   * then copies the one and walks the other.
   */
  init(prefab: Prefab): void {
    this.loadJson();
    this.fillBar();
    this.showPicture(prefab);
    this.initHuaItem();
    this.picture?.listen();
    if (this.interJson?.isPage) this.showPage(1);
  }

  private loadJson(): void {
    const data = this.interJson!;
    for (const button of [this.btnLeft, this.btnRight]) if (button) button.active = data.isPage === true;
    if (this.storyNode) this.storyNode.active = Boolean(data.storyTitle);
    const [background, picture, place] = ['Bg', 'itemSpr', 'itemBg'].map((name) => this.downItem.child(name));
    if (data.hideItemBg) {
      if (background) background.active = false;
      if (picture) picture.scale = 1.5;
    }
    // Comes after the 1.5 above and replaces it: with `hideItemBg` and a `ScaleItem` of 0.8 the
    // picture ends at 0.8. Zero or nothing leaves the scales alone.
    if (data.ScaleItem) for (const node of [picture, place]) if (node) node.scale = data.ScaleItem;
    if (data.randomOrder) Tools.aginSortArr(data.downItems);
    const label = this.downItem.child('itemLab');
    if (label && data.isShowLab) label.active = true;
  }

  private fillBar(): void {
    this.interJson!.downItems.forEach((info, index) => {
      // An entry without an id, or with 0, gets its place in the list, counted from 1 after any
      // shuffling: the third becomes 3. The id is written into the level's data, where
      // `getConfigForID` looks for it.
      info.id ||= index + 1;
      const slot = copy(this.downItem);
      slot.name = `popItem_${info.id}`;
      slot.active = true;
      slot.y = 0;
      const label = slot.child('itemLab');
      if (label) label.zIndex = 100;
      slot.parent = this.downContent;
      this.itemOn(slot);
      void slot.addComponent(LvItem_14).initItem(info, this);
    });
  }

  private initHuaItem(): void {
    const { sceneItems = [], hideItems = [], initStates } = this.interJson!;
    for (const info of sceneItems) {
      const node = this.getChildForName(info.info ?? '');
      if (!node) continue;
      // Before anybody drags it away from there.
      this.itemOn(node).initPos = node.position;
      void node.getComponent(LvItem_14)?.initItem(info, this);
    }
    if (initStates) this.addHaveStates(initStates);
    // Left to the scheduler, so the slots are not hidden before `init` is through.
    this.scheduleOnce(() => hideItems.forEach((id) => this.hidePopNode(id)));
  }

  // Pages

  clickBtnLeft(): void {
    this.showPage(this.currPage - 1);
  }

  clickBtnRight(): void {
    this.showPage(this.currPage + 1);
  }

  /**
   * Hides the old page before `currPage` changes, since its node is found by that number. The page
   * is not checked against the range here; the arrows keep to it by vanishing at both ends.
   */
  private showPage(page: number): void {
    const pageNode = (number: number) => this.huaNode?.child(`bg_${number}`);
    const old = pageNode(this.currPage);
    if (old) old.active = false;
    this.currPage = page;
    const now = pageNode(page);
    if (now) now.active = true;
    this.fixBtn();
  }

  fixBtn(): void {
    if (this.btnLeft) this.btnLeft.active = this.currPage > 1;
    if (this.btnRight) this.btnRight.active = this.currPage < PAGES;
  }

  /** The first page that is not finished. */
  private get openPage(): number | undefined {
    // With pages 1, 2 and 4 finished this is 3; with all of them finished it is undefined.
    return Array.from({ length: PAGES }, (_, i) => i + 1).find((page) => !this.finishPages.includes(page));
  }

  private nextPage(): void {
    if (this.openPage) this.showPage(this.openPage);
  }

  private finishPage(page: number): void {
    if (!this.finishPages.includes(page)) this.finishPages.push(page);
  }

  // Payloads

  protected readonly payloads: readonly Reply[] = [
    ...this.stateRows,
    { on: 'upSlider_', do: ({ rest: score }) => this.updateSlider(parseInt(score, 10)) },
    { on: 'addPop_', do: ({ rest: id, sender }) => void (sender && this.addPopNode(sender, Number(id))) },
    { on: 'hidePop_', do: ({ rest: id }) => this.hidePopNode(Number(id)) },
    { on: 'returnPop_', do: ({ rest: id }) => this.getDownItemForID(Number(id))?.getComponent(LvItem_14)?.returnInitPos() },
    this.clickRow,
    { is: 'updateWin', do: () => this.updateWin() },
    { is: 'updateIsWin', do: () => this.updateIsWin() },
    { on: 'tip_', do: ({ rest: text }) => this.showTipLab(text) },
    { on: 'overTime', do: () => this.overTime(), ends: true },
    { on: 'showAchieve', do: ({ rest: id }) => this.showAchieve(Number(id.replace('_', ''))) },
    { on: 'finishPage', do: ({ rest: page }) => this.finishPage(Number(page.replace('_', ''))) },
    { on: 'nextPage', do: () => this.nextPage(), ends: () => this.openPage !== undefined },
    { on: 'storyTitle', do: ({ rest: key }) => this.showStoryTitle(key.replace('_', '')) },
    ...this.stepRows,
    { on: 'stopTime', do: () => void EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME) },
    { on: 'pauseTime', do: () => void EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME) },
  ];

  private showAchieve(id: number): void {
    const mark = this.getDownItemForID(id)?.child('wancheng');
    if (mark) mark.active = true;
  }

  private showStoryTitle(key: string): void {
    // A list works here like a record, since its keys are its indexes: "2" finds the third title.
    const title = (this.interJson?.storyTitle as Record<string, string> | undefined)?.[key];
    if (this.storyLab && title !== undefined) this.storyLab.text = title;
  }

  updateSlider(score: number): void {
    // Scores add up and are not limited here: 30 and then 45 make 75, and the event carries 0.75.
    this.scoreNum += score;
    EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_SLIDER, this.scoreNum / 100);
  }

  setLvItemClick(node: Node, isClick: boolean): void {
    const item = node.getComponent(LvItem);
    if (item) item.isClick = isClick;
    // A missing `LvItem_14` is logged even if the node has an `LvItem` whose flag has just been
    // set.
    const rules = node.getComponent(LvItem_14);
    if (rules) rules.isClick = isClick;
    else console.log(`节点${node.name}上没有添加LvItem脚本`);
  }

  showTipLab(text: string): void {
    floatTip(this, this.tipLabNode, text);
  }

  // Slots

  getConfigForID(id: number): ItemInfo_14 | undefined {
    return this.interJson?.downItems.find((info) => info.id === id);
  }

  getDownItemForID(id: number): Node | undefined {
    return this.downContent.children.find((slot) => slot.getComponent(LvItem_14)?.config?.id === id);
  }

  hidePopNode(id: number): void {
    const slot = this.getDownItemForID(id);
    // Switched off but not destroyed, so `addPopNode` can bring the same slot back.
    if (slot) slot.active = false;
  }

  /** Something from the picture flies into its slot. */
  addPopNode(sender: Component, id: number): void {
    const slot = this.getDownItemForID(id);
    if (!slot) return;
    slot.active = true;
    // The slot is on but invisible until the flying thing arrives, so the two are not seen at
    // once.
    slot.opacity = 0;
    const { node } = sender;
    this.scheduleOnce(() => {
      // Has to come before the tween: the target is worked out in the coordinates of `viewBg`, and
      // the node must move in the same ones.
      Tools.setNodeParent(node, this.viewBg);
      // Over the bar, which otherwise may stand before the picture.
      this.viewBg.zIndex = 1;
      // One factor for both directions keeps the proportions: a thing 400 wide shrinks to 0.25 for
      // a slot 100 wide.
      const scale = slot.width / node.width;
      tween(node)
        .to(0.15, { ...Tools.getToNodePosForNode(slot, this.viewBg), scaleX: scale, scaleY: scale })
        .call(() => {
          slot.opacity = 255;
          this.viewBg.zIndex = 0;
        })
        .hide()
        .start();
    });
  }

  // The decision

  updateWin(): void {
    const { winStates } = this.interJson ?? {};
    const nothingAsked = winStates?.length === 0 && this.finishStateArr.length === 0;
    // An empty `winStates` is enough as long as no state has been reached; without the list
    // nothing is ever won here. `begin` stands last because it starts the ending, so it may be
    // called only when the win is certain, and its refusal stops a second one.
    if (!winStates || !(nothingAsked || this.getIsWin()) || !this.ending.begin(true)) return;
    this.blockInput();
    EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
    this.scheduleOnce(() => {
      this.blockInput();
      // Without a list `winGame` the win follows one second later, 1.5 seconds after the decision.
      if (!this.runList('winGame')) this.scheduleOnce(() => this.ending.win(), 1);
    }, 0.5);
  }

  updateIsWin(): void {
    // Unlike `updateWin` this decides at once and either way: states that do not make a win lead
    // to `overGame`.
    const isWin = this.getIsWin();
    this.runEnding(isWin ? 'winGame' : 'overGame', isWin);
  }

  /** The time has run out on purpose: the states choose the ending. */
  private overTime(): void {
    if (this.ending.hasBegun) return;
    const list = this.closingTalk?.tweenName;
    if (list) this.runList(list, this.node);
    else this.runEnding('winGame', true, this.node);
  }

  // Subtitles

  private readonly bar = new SubtitleBar(this, () => this.tipNode, {
    silence: 0,
    readsTime: true,
    fade: 0.3,
    mayStay: false,
    setting: 'follows',
  });

  /**
   * Goes through `showTipInfo`, so a subclass that overrides that one changes both.
   */
  sayLine(line: SubtitleInfo): Promise<number> {
    return this.showTipInfo(line);
  }

  showTipInfo(line: SubtitleInfo): Promise<number> {
    return this.bar.say(line);
  }

  showTipNodeLab(text: string, seconds: number, line: SubtitleInfo = {}): void {
    this.bar.show(text, seconds, line);
  }
}

register({ LevelPre_14 });
