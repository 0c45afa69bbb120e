/*
 * Decides from the level's key info and the answer state whether to show the hint, the answer, or
 * only the offers. openUI stores the data and makes the choice; the video rewards later open the
 * same two boxes. The answer box is filled with pictures and lines of text first and measured
 * afterwards, since its size depends on them. OPEN_TIP_UI is emitted with true on opening and with
 * false on closing, so listeners can follow the screen.
 */
import { copy, Label, Node, register, ScrollView, Sprite, SpriteFrame, tween, view, type Button } from '#engine';
import { AdManager } from '../ads/AdManager';
import { ANSWER_STATE_ENUM, BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '../base/EnumIndex';
import { offerVideo } from '../common/offer';
import { Tools } from '../common/Tools';
import type { KeyInfo } from '../game/LvJson';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { LevelManager } from '../manager/LevelManager';
import { ResManager } from '../manager/ResManager';
import { fittingHint } from './hints';
import { HoldingScreen } from './HoldingScreen';

/** The answer box's frame around its view, and what it leaves free of the screen. */
const FRAME = { width: 65, height: 133 };
/**
 * Counted on top of the frame in width, but including it in height: see addPicture and fitBox.
 */
const MARGIN = { width: 95, height: 400 };
/** A higher box grows downwards. */
const REFERENCE_HEIGHT = 719;

/** Shows the level's hint and, for another video, its answer. */
export class TipUI extends HoldingScreen {
  /**
   * These nodes may be absent, so the methods test for them. fitBox can rely on keyBox because
   * openKeyBox has checked it.
   */
  tipBtn: Button | null = null;
  keyBtn: Button | null = null;
  tipBox: Node | null = null;
  tipLab: Label | null = null;
  keyBox: Node | null = null;
  keyLab: Label | null = null;
  content: Node | null = null;
  closeBtn: Node | null = null;

  keyInfo: KeyInfo | null = null;
  isGameOver = false;
  /** The answer box has been opened. */
  isVideoKey = false;

  override onLoad(): void {
    super.onLoad();
    AdManager.marrowayReportVideo(1, '查看答案');
  }

  override openUI(keyInfo: KeyInfo | null, openAnswer = false, isGameOver = false): void {
    this.keyInfo = keyInfo;
    this.isGameOver = isGameOver;
    console.log(keyInfo);
    this.initUI();
    if (openAnswer) this.openKeyBox();
    // Sent even when there is no key info and initUI has changed nothing.
    EventManager.ins.emit(EVENT_NAME_ENUM.OPEN_TIP_UI, true);
  }

  private initUI(): void {
    const key = this.keyInfo;
    if (!key) return;
    // Levels with such data get their hint without a video and have no answer button, whatever the
    // answer state is.
    if (key.keyStepInfo ?? key.keyProgressInfos ?? key.keyProgressInfos2 ?? key.keyStepInfo14) {
      this.openTipBox();
      if (this.keyBtn) this.keyBtn.node.active = false;
      return;
    }
    const state = LevelManager.ins.getAnswerState();
    // While the hint is locked, the answer button is visible but cannot be pressed; openTipBox
    // enables it.
    if (state === ANSWER_STATE_ENUM.LOCKED) this.offerAnswer(false);
    else if (state === ANSWER_STATE_ENUM.UNLOCK_TIP) this.openTipBox();
    else this.openKeyBox();
  }

  private offerAnswer(isOn: boolean): void {
    if (!this.keyBtn) return;
    this.keyBtn.interactable = isOn;
    Tools.setSpriteState(this.keyBtn.node, isOn ? 0 : 1, true);
  }

  private openTipBox(): void {
    if (this.tipBtn) this.tipBtn.node.active = false;
    this.offerAnswer(true);
    if (this.tipBox) {
      this.tipBox.active = true;
      this.tipBox.opacity = 0;
      // Only the width starts at 0, so the box unfolds sideways while it fades in.
      this.tipBox.scaleX = 0;
      this.tipBox.scaleY = 1;
      tween(this.tipBox).to(0.2, { opacity: 255, scaleX: 1 }, 'backOut').start();
    }
    const hint = this.keyInfo && fittingHint(this.keyInfo, this.isGameOver);
    // Null means that there is no key info or no fitting hint; the label then keeps its text.
    if (this.tipLab && hint !== null) this.tipLab.text = hint;
  }

  // The answer

  private openKeyBox(): void {
    for (const node of [this.closeBtn, this.tipBox]) if (node) node.active = false;
    if (this.keyBtn) this.keyBtn.interactable = false;
    const box = this.keyBox;
    // A second call would append the pictures and lines again. The flag also tells clickBtnClose
    // that the answer was seen.
    if (this.isVideoKey || !box) return;
    this.isVideoKey = true;
    box.active = true;
    box.scale = 0;
    tween(box).to(0.25, { scaleX: 1, scaleY: 1 }, 'backOut').start();
    void this.fillAnswer();
  }

  /**
   * Pictures first, one after another, then the words; then the box takes their size. A picture that does not load is
   * left out: the player has paid for the words too.
   */
  private async fillAnswer(): Promise<void> {
    const { content, keyLab } = this;
    // The content lies inside this node, whose size limits what can be seen of it.
    const window = content?.parent;
    if (!content || !window) return;
    let widest = 0;
    for (const path of this.keyInfo?.keySprUrl ?? []) {
      // Awaited one by one, so the pictures stand in the order of their paths however long each
      // takes. A failed one gives undefined and is passed over.
      const frame = await ResManager.ins.loadRes(path, SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL).catch(console.error);
      // Checked after each wait, as the player may close the screen between two pictures.
      if (!this.isValid) return;
      if (frame) widest = Math.max(widest, this.addPicture(frame, content, window.width));
    }
    for (const text of this.keyInfo?.keyInfos ?? []) {
      if (!keyLab) break;
      const line = copy(keyLab.node);
      // The copy must show even if the label it was made from is switched off.
      line.active = true;
      line.parent = content;
      const label = line.getComponent(Label);
      if (label) label.text = text;
    }
    // Put off so that the layout can take in the new children before their total height is read.
    this.scheduleOnce(() => this.fitBox(content, window, widest));
  }

  /** Returns the picture's width when it may widen the box; otherwise it is scaled to fit. */
  private addPicture(frame: SpriteFrame, content: Node, room: number): number {
    const picture = new Node(frame.name);
    // With a custom size mode the size set below holds, instead of following the frame's own.
    picture.addComponent(Sprite, { sizeMode: 'custom', frame });
    picture.setSize(frame.width, frame.height);
    picture.parent = content;
    if (frame.width <= room) return 0;
    // With a room of 500, a picture 600 wide needs 600 + 65 + 95 = 760. On a screen 800 wide it
    // returns 600 and the box widens; on one 720 wide it is scaled by 500 / 600, so a height of
    // 300 becomes 250.
    if (view.visible.width > frame.width + FRAME.width + MARGIN.width) return frame.width;
    const scale = room / frame.width;
    picture.setSize(room, frame.height * scale);
    console.log('超出屏幕宽度，等比缩小', scale);
    return 0;
  }

  private fitBox(content: Node, window: Node, widest: number): void {
    const box = this.keyBox!;
    if (widest > 0) {
      console.log('有可适配的宽图', widest);
      // All three grow together, with the box wider by the frame: 600 inside makes 665 outside.
      content.width = widest;
      window.width = widest;
      box.width = widest + FRAME.width;
    }
    const highest = view.visible.height - MARGIN.height;
    const scroll = window.getComponent(ScrollView);
    const isTall = content.height > window.height;
    // On a screen 1280 high the limit is 880. Content of 1000 scrolls: the window gets 747 and the
    // box 880. Content of 700 in a window of 586 does not: the window gets 700 and the box 833.
    const scrolls = isTall && content.height > highest;
    if (scrolls) {
      console.log('超过最大高度', highest);
      window.height = highest - FRAME.height;
      box.height = highest;
    } else {
      // Content lower than the window shrinks the window too, but the box keeps its height.
      window.setSize(content.width, content.height);
      if (isTall) box.height = window.height + FRAME.height;
      if (isTall) console.log('未超过最大高度', box.height);
    }
    // Lowered by half of what exceeds the reference, but not below 0: a box of 880 at y 100 moves
    // down by 80.5 to 19.5.
    if (isTall && box.height > REFERENCE_HEIGHT) box.y = Math.max(0, box.y - (box.height - REFERENCE_HEIGHT) / 2);
    // Dragging is allowed only when part of the content is hidden. The scroll position is set
    // after the sizes, on which it depends.
    if (scroll) scroll.vertical = scrolls;
    scroll?.scrollTo({ x: 0, y: 0 });
  }

  // Buttons

  clickBtnTip(): void {
    AudioManager.playClick();
    offerVideo({
      label: '提示',
      reward: () => {
        LevelManager.ins.unlockLevelTip1();
        // The state is unlocked first, so a later opening shows the hint without another video.
        this.openTipBox();
      },
    });
  }

  clickBtnAnswer(): void {
    AudioManager.playClick();
    offerVideo({
      kind: 'answer',
      label: '查看答案',
      reward: () => {
        LevelManager.ins.unlockLevelTip2();
        this.openKeyBox();
      },
    });
  }

  override clickBtnClose(): void {
    AudioManager.playClick();
    // Sent only if the answer box was opened, and before the screen closes. The base handler is
    // not called; the click and the closing are done here.
    if (this.isVideoKey) EventManager.ins.emit(EVENT_NAME_ENUM.LOOK_ANSWER_TWEEN);
    EventManager.ins.emit(EVENT_NAME_ENUM.OPEN_TIP_UI, false);
    this.close();
  }
}

register({ TipUI });
