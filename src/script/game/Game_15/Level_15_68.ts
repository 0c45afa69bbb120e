import { Component, register, tween, type Node, type TouchEvent } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { LvItem } from '../LvItem';
import { LvItem_15 } from './LvItem_15';

const GAP = 25;
const ROW = 65;

/** A book deals its cards one by one into a tray. The player cannot carry them out of the script's node. */
export class Level_15_68 extends Component {
  /** The cards that are still in the book. */
  sendParent: Node | null = null;
  toParent: Node | null = null;

  override start(): void {
    for (const card of this.sendParent?.children ?? []) {
      if (card.getComponent(LvItem_15)?.isClick) card.on('touch-move', this.onTouchMove, this);
    }
  }

  clickBook(event: TouchEvent): void {
    const cards = this.sendParent?.children ?? [];
    if (cards.length === 0) return;
    void AudioManager.playAudio('tanchu', 1, BUNDLE_TYPE_ENUM.GAME);
    const card = cards[Tools.random(0, cards.length - 1)]!;
    card.active = true;
    this.sendNode(card, event.currentTarget);
  }

  private sendNode(card: Node, book: Node): void {
    const tray = this.toParent;
    if (!tray) return;
    Tools.setNodeParent(card, tray);
    const place = lastPlaceIn(tray);
    const item = card.getComponent(LvItem);
    // A card that fits nowhere comes back to the tray.
    if (item) item.initPos = place;
    tween(card)
      .to(0.2, place)
      .call(() => {
        if (this.sendParent?.children.length === 0) book.active = false;
      })
      .start();
  }

  private onTouchMove({ currentTarget: card }: TouchEvent): void {
    if (!card.parent) return;
    const { node } = this;
    const place = Tools.getToNodePosForNode(card, node);
    const within = (at: number, room: number, size: number) => Math.min(Math.max(at, (size - room) / 2), (room - size) / 2);
    const held = { x: within(place.x, node.width, card.width), y: within(place.y, node.height, card.height) };
    if (held.x !== place.x || held.y !== place.y) card.position = card.parent.toLocal(node.toWorld(held));
  }
}

/** Cards lie side by side in rows, in their order. */
function lastPlaceIn(tray: Node): { x: number; y: number } {
  let x = 0;
  let y = 0;
  let half = 0;
  for (const { width } of tray.children) {
    if (x + half + width > tray.width) {
      y -= ROW;
      x = 0;
      half = 0;
    }
    x += width / 2 + GAP + half;
    half = width / 2;
  }
  return { x, y };
}
register({ Level_15_68 });
