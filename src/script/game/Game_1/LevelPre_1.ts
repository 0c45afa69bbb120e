/*
 * Lets the player select a slot and see the answer to its thing, the first time for a video.
 * `slotAdded` makes a slot's lock picture lead to `openTipBtn`, which keeps the chosen id in
 * `selectItemID` and shows the key button. `clickBtnKey` and `addAnswer` then work on that id.
 * `onLockItemArr` holds the ids whose video has been watched, so their answers open again without
 * another.
 */
import { instantiate, Prefab, register, type Node, type TouchEvent } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { offerVideo } from '#script/common/offer';
import { AudioManager } from '#script/manager/AudioManager';
import { ResManager } from '#script/manager/ResManager';
import { UIManager } from '#script/manager/UIManager';
import { FindLevel } from '../find/FindLevel';
import { LvItem_1 } from './LvItem_1';

/** The controller of mode 1: each hidden thing has an answer of its own, for a video. */
export class LevelPre_1 extends FindLevel {
  closeTipBtn: Node | null = null;
  onLockItemArr: number[] = [];
  /** The thing whose slot is selected; 0: none. */
  selectItemID = 0;

  protected readonly itemClass = LvItem_1;

  protected get winDelay(): number {
    return 1;
  }

  override init(prefab: Prefab): void {
    super.init(prefab);
    this.picture?.fit();
  }

  override start(): void {
    super.start();
    this.closeTipBtn?.on('touch-start', this.closeTip, this);
  }

  /**
   * Hides the buttons only: `selectItemID` and the slot's frame stay as they are.
   */
  private closeTip(): void {
    for (const button of [this.keyBtn, this.closeTipBtn]) if (button) button.active = false;
  }

  protected override slotAdded(slot: Node): void {
    // A touch that has scrolled is no tap on the slot.
    slot.child('lockSpr')?.on('touch-end', ({ press }) => {
      if (!press.scrolled) this.openTipBtn(slot);
    });
  }

  /** Selects a slot, or lets go of it at the second tap. */
  openTipBtn(slot: Node): void {
    const id = this.slots.get(slot)!.id;
    // The key button must be showing as well: once `closeTip` has hidden it, a tap on the same
    // slot selects it again. Two taps in a row on the slot of thing 3 give 3, then 0.
    const isSecondTap = this.keyBtn?.active && id === this.selectItemID;
    for (const each of this.slots.keys()) {
      const frame = each.child('选中框');
      if (frame) frame.active = each === slot && !isSecondTap;
    }
    this.selectItemID = isSecondTap ? 0 : id;
    if (this.keyBtn) this.keyBtn.active = !isSecondTap;
    this.markVideo(!this.onLockItemArr.includes(id));
  }

  private markVideo(isWanted: boolean): void {
    const mark = this.keyBtn?.children[1];
    if (mark) mark.active = isWanted;
  }

  clickBtnKey(): void {
    // The reward works with this copy, so it goes to the thing that was asked for even if the
    // selection changes meanwhile.
    const id = this.selectItemID;
    if (id === 0) {
      console.log('找不到答案ID');
      return;
    }
    AudioManager.playClick();
    const showAnswer = () =>
      UIManager.ins.showPop('TipUI', BUNDLE_TYPE_ENUM.GAME, this.getConfigForID(id)?.keyInfo, true);
    if (this.onLockItemArr.includes(id)) {
      showAnswer();
      return;
    }
    offerVideo({
      label: '查看答案',
      reward: () => {
        this.onLockItemArr.push(id);
        showAnswer();
        this.markVideo(false);
      },
    });
  }

  isAnswerShown(id: number): boolean {
    return this.onLockItemArr.includes(id);
  }

  addAnswer(): void {
    for (const item of this.itemsOf((info) => info.id === this.selectItemID)) void item.showYuanNode();
  }

  protected async showMiss(event: TouchEvent): Promise<void> {
    const prefab = await ResManager.ins.loadRes('prefab/node/error', Prefab, BUNDLE_TYPE_ENUM.GAME);
    // The level may have gone while the prefab was loading.
    if (this.isValid) this.placeAt(event, instantiate(prefab));
  }
}

register({ LevelPre_1 });
