/*
 * Turns a tapped card over by animating an enlarged copy of it under `par`, while the card itself
 * stays in place and changes at the end. The choice then goes out twice with the same card number:
 * as a `choseCard_` payload on the event and as a `music_` list of the current level.
 */
import { Button, Component, copy, register, tween, type Node } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { LevelBase } from '../LevelBase';

const faceOf = (card: Node) => card.child('ka_1')?.child('ka_2');

/** A face-down card: chosen, it grows, turns over and plays its music. */
export class CardItem_18 extends Component {
  par: Node | null = null;
  cardContent: Node | null = null;
  ani: Node | null = null;
  isClick = false;

  override start(): void {
    this.node.getComponent(Button)?.clicks.push({ component: this, method: 'clickCard' });
  }

  clickCard(): void {
    if (this.isClick || !this.par) return;
    AudioManager.stopAllAudio();
    this.isClick = true;
    const big = copy(this.node);
    // The copy carries this script too; with its flag set, a tap on the big card does nothing.
    const copied = big.getComponent(CardItem_18);
    if (copied) copied.isClick = true;
    big.position = Tools.getToNodePosForNode(this.node, this.par);
    big.parent = this.par;
    const turnOver = (card: Node) => {
      const face = faceOf(card);
      if (face) face.active = true;
    };
    // The card narrows to no width, gets its face at that moment and widens again, which looks
    // like a turn.
    tween(big)
      .to(0.5, { x: 0, y: 0, scaleX: 4, scaleY: 4 })
      .to(0.2, { scaleX: 0 })
      .call(() => turnOver(big))
      .to(0.2, { scaleX: 4 })
      .delay(1)
      .call(() => {
        turnOver(this.node);
        if (this.cardContent) this.cardContent.active = false;
        if (this.ani) this.ani.active = true;
        this.choose();
      })
      .hide()
      .start();
  }

  private choose(): void {
    // Sibling indexes start at 0, so the third card sends `choseCard_3` and runs `music_3`; the
    // order of the cards under their parent decides which music belongs to them.
    const number = this.node.siblingIndex + 1;
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, `choseCard_${number}`, null);
    const level = LevelBase.current();
    level?.runList(`music_${number}`, level.node);
  }
}

register({ CardItem_18 });
