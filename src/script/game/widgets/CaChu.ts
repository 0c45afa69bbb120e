/*
 * Moves the eraser with the finger and hands its world position to the MaskItem on the same node,
 * which counts what is cleared. Once that reports a win, further moves are ignored, cover and
 * eraser are hidden, and the level is told through an event.
 */
import { Component, register, type TouchEvent } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { EventManager } from '#script/manager/EventManager';
import { follow } from '../picture/follow';
import { MaskItem } from './MaskItem';
import { RubbingSound } from './RubbingSound';

/** An eraser that is dragged over a dirty thing until it is clean. */
export class CaChu extends Component {
  isClick = true;

  private readonly sound = new RubbingSound();

  override onLoad(): void {
    this.node.on('touch-start', () => void this.sound.start());
    this.node.on('touch-move', this.touchMove, this);
    this.node.on('touch-end', () => this.sound.stop());
    this.node.on('touch-cancel', () => this.sound.stop());
  }

  override onDisable(): void {
    this.sound.stop();
  }

  private touchMove(event: TouchEvent): void {
    const mask = this.node.getComponent(MaskItem);
    if (!this.isClick || !mask) return;
    this.node.position = follow(this.node, event);
    // Must follow the move, since the mask is rubbed at the eraser's new place.
    mask.updateRubOut(this.node.toWorld());
    if (!mask.isWinRub) return;
    this.isClick = false;
    if (mask.rubNode) mask.rubNode.active = false;
    // This also disables the component, so onDisable ends the sound without waiting for the finger
    // to lift.
    this.node.active = false;
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, 'addState_CaZhuoZi', null);
  }
}

register({ CaChu });
