import { Component, copy, Label, register, Sprite, tween, type Node, type TouchEvent, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { circleAround } from '../find/circleAround';
import { LvItem } from '../LvItem';
import type { ArmAniInfo, SayInfo } from '../LvJson';
import { showLevelPicture } from '../pictures';
import { runArmAni, sayInBubble } from '../speech/speech';
import type { LevelPre_18 } from './LevelPre_18';

/** Something to collect. */
export interface KeyItemInfo {
  node: string;
  /** "click": a tap finds it; otherwise only a payload does. */
  interType?: string;
  name?: string;
  addMoney?: number;
  sayInfo?: SayInfo;
  interTween?: string;
  /** Found without taking a slot or counting. */
  NorunItems?: boolean;
  sprUrl?: string;
  yuanScale?: Vec2;
}

/** Seconds between a find without a line and the decision. */
const DECIDE_AFTER = 0.1;

/** A key item of mode 18: finding it may speak, pay and fill a slot of the answer bar. */
export class LvItem_18 extends Component {
  isClick = true;
  config: KeyItemInfo | null = null;
  levelBase: LevelPre_18 | null = null;
  /** The amount on its card. */
  moenyNum = 0;
  downItem: Node | null = null;
  isKey = false;
  touchStartPos: Vec2 | null = null;
  isTouchMove = false;
  hongYuan: Node | null = null;

  initItem(config: KeyItemInfo, levelBase: LevelPre_18): void {
    this.config = config;
    this.levelBase = levelBase;
    this.node.on('touch-start', this.touchStartBack, this);
    this.node.on('touch-move', this.touchMoveBack, this);
    this.node.on('touch-end', this.touchMoveEndBack, this);
    this.node.on('touch-cancel', this.touchMoveEndBack, this);
  }

  private stopListening(): void {
    this.node.off('touch-start', this.touchStartBack, this);
    this.node.off('touch-move', this.touchMoveBack, this);
    this.node.off('touch-end', this.touchMoveEndBack, this);
    this.node.off('touch-cancel', this.touchMoveEndBack, this);
  }

  // A cover may give the item free under the finger that rubs it: that finger has moved all the same.

  touchStartBack(event: TouchEvent): void {
    this.touchStartPos = event.location;
    this.isTouchMove = false;
  }

  touchMoveBack(event: TouchEvent): void {
    if (!this.touchStartPos) return;
    if (Tools.getDistance(this.touchStartPos, event.location) > TOUCH_MOVE_LEN) this.isTouchMove = true;
  }

  touchMoveEndBack(): void {
    if (!this.isTouchMove && this.config?.interType === 'click') this.runInterEvent();
  }

  clickItem(): void {
    this.runInterEvent();
  }

  /** The item is found. */
  runInterEvent(): void {
    const { config, levelBase: level } = this;
    if (!this.isClick || this.isKey || !config || !level) return;
    this.isKey = true;
    this.isClick = false;
    if (config.sayInfo) void this.sayNodeTween(config.sayInfo);
    else level.scheduleOnce(() => level.updateIsWin(), DECIDE_AFTER);
    if (config.addMoney) level.updateMoney(config.addMoney);
    if (config.interTween) level.runList(config.interTween);
    if (!config.NorunItems) {
      void this.runReturnContent();
      level.keyCorret(this);
    }
    this.stopListening();
    const item = this.node.getComponent(LvItem);
    if (item) item.isClick = false;
    void AudioManager.playAudio('xuandui', 1, BUNDLE_TYPE_ENUM.GAME);
  }

  // Speech

  /** The item's line; the level may be decided when it is over, unless another one has followed it in its bubble. */
  async sayNodeTween(line: SayInfo): Promise<void> {
    const level = this.levelBase!;
    if (line.audio) AudioManager.stopAllAudio();
    const spoken = sayInBubble(level, line, false, level.voice);
    if (line.audio) level.lastLines.set(line.node, spoken);
    await level.wait((await spoken) ?? DECIDE_AFTER);
    if (!line.audio || level.lastLines.get(line.node) === spoken) level.updateIsWin();
  }

  runArmAni(info: ArmAniInfo | undefined, animation: string | undefined, bubble: Node | null): void {
    if (this.levelBase) runArmAni(this.levelBase, info, animation, bubble);
  }

  // The card in the answer bar

  async runReturnContent(): Promise<void> {
    const level = this.levelBase!;
    const config = this.config!;
    const slot = level.downContent.children[level.finishItemArr.length];
    if (!slot) return;
    const card = copy(level.downItem);
    this.downItem = card;
    this.moenyNum = config.addMoney ?? 0;
    card.active = true;
    card.setPosition(0, 0);
    card.parent = slot;
    const [name, money] = ['itemLab', 'glodLab'].map((each) => card.child(each));
    setText(name, config.name ?? '');
    setText(money, String(this.moenyNum));
    const arrive = () => {
      for (const node of [name, money]) if (node) node.active = true;
    };
    if (level.interJson?.showItemSpr) {
      const picture = card.child('itemSpr')?.getComponent(Sprite) ?? null;
      if (config.sprUrl) await showLevelPicture(picture, `spr/${config.sprUrl}`);
      if (picture?.frame) picture.node.setSize(picture.frame.trim.width, picture.frame.trim.height);
      void this.showYuanNode(true);
      arrive();
    } else {
      this.flyTo(card, arrive);
    }
  }

  /** The item leaves the picture, shows itself in the middle and goes into its card. */
  private flyTo(card: Node, arrive: () => void): void {
    const level = this.levelBase!;
    const { node } = this;
    const goal = Tools.getToNodePosForNode(card, level.viewBg);
    const zoom = level.huaNode?.scale ?? 1;
    Tools.setNodeParent(node, level.viewBg);
    node.scaleX *= zoom;
    node.scaleY *= zoom;
    const endScale = (card.child('itemSpr')?.width ?? card.width) / Math.max(node.width, node.height);
    tween(node)
      .to(0.3, { x: 0, y: 0, scaleX: node.scaleX + 0.2, scaleY: node.scaleY + 0.2 })
      .delay(0.5)
      .to(0.15, { ...goal, scaleX: endScale, scaleY: endScale })
      .call(() => {
        node.parent = card;
        node.siblingIndex = 0;
        node.setPosition(0, 0);
        arrive();
      })
      .start();
  }

  updateMoeny(change: number): void {
    this.moenyNum += change;
    setText(this.downItem?.child('glodLab'), String(this.moenyNum));
  }

  /** Circles the found item where it lies. */
  async showYuanNode(isShown: boolean): Promise<void> {
    if (!isShown || !this.node.active || this.hongYuan) return;
    this.hongYuan = await circleAround(this.node, 'Red', this.config?.yuanScale);
  }
}

function setText(node: Node | null | undefined, text: string): void {
  const label = node?.findComponent(Label);
  if (label) label.text = text;
}

register({ LvItem_18 });
