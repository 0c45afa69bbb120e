import { tween, type Component, type Node } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { LevelBase } from '../LevelBase';
import type { LvItem } from '../LvItem';
import type { FinishPayload } from '../LvJson';
import { Puppet } from '../Puppet';
import { playLine } from '../speech/speech';
import { move, type Motion } from './pose';

/**
 * What a level does that its data cannot say. It sits in the level's picture, hears the story's words after
 * the controller has acted on them, and ends with its level: its waits, timers and tweens too.
 */
export abstract class LevelScript<L extends LevelBase = LevelBase> extends Listener {
  private controller: L | null = null;

  /** The controller. */
  get level(): L {
    return (this.controller ??= LevelBase.current() as L);
  }

  override start(): void {
    this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finishTween);
  }

  /** Speech records are the controller's business. */
  private finishTween(payload: unknown, sender: Component | null): void {
    if (typeof payload === 'string') this.finish(payload, sender);
  }

  /** A word of the story, and whose list sent it. */
  protected finish(_payload: string, _sender: Component | null): void {}

  /** Says a word or a line to the controller, the widgets and this script. */
  protected tell(word: FinishPayload, sender: Component | null = null): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, word, sender);
  }

  // Things of the picture. A missing name is logged and skipped.

  /** It gets an item, which notes its place before anything moves it. */
  gN(name: string): Node | null {
    const node = this.level.getNodeForName(name);
    if (node) this.level.itemOn(node);
    else console.error(`找不到节点：${name}`);
    return node;
  }

  gNa(name: string, active: boolean): void {
    const node = this.gN(name);
    if (node) node.active = active;
  }

  /** The named node's item: its place at the start, its touches. */
  item(name: string): LvItem | null {
    const node = this.gN(name);
    return node && this.level.itemOn(node);
  }

  /** Lets a thing of the picture come into sight, and then goes on. */
  protected fadeIn(node: Node | null, seconds: number, then?: () => void): void {
    if (!node) return;
    Object.assign(node, { active: true, opacity: 0 });
    const fade = tween(node).to(seconds, { opacity: 255 });
    if (then) fade.call(then);
    fade.start();
  }

  puppet(who: Node | string): Puppet | null {
    const node = typeof who === 'string' ? this.gN(who) : who;
    return node && new Puppet(node, true);
  }

  play(name: string, motion: Motion, times = -1): void {
    const puppet = this.puppet(name);
    if (typeof motion === 'string') puppet?.play(motion, times);
    else if (puppet?.figure) move(puppet.figure, motion);
  }

  // Lists

  /** Steps that name no node act on this one, and with it a list waits and ends. */
  protected readonly listsRunOn = (): Node => this.node;

  /** Runs a named list of the level data. */
  run(list: string, on = this.listsRunOn()): void {
    if (!this.level.runList(list, on)) console.error(`找不到列表：${list}`);
  }

  // Sound

  /** A clip of the level; resolves to its length once it plays. */
  sound(clip: string, volume = 1): Promise<number> {
    return playLine({ resUrl: clip, value: volume });
  }

  /** The sound of a right or a wrong answer. */
  mark(isRight: boolean): void {
    void AudioManager.playAudio(isRight ? 'xuandui' : 'cuowu', 1, BUNDLE_TYPE_ENUM.GAME);
  }

  music(clip: string, volume = 1): void {
    void AudioManager.playBG(clip, volume, BUNDLE_TYPE_ENUM.LEVEL);
  }

  /** The music that a revive starts; without it goes on what played. */
  protected readonly theme: readonly [clip: string, volume: number] | null = null;

  protected playTheme(): void {
    if (this.theme) this.music(...this.theme);
  }

  // Touches

  /** Lets the player touch the level, or not. Once an ending has begun, only a revive lets him again. */
  touches(on: boolean): void {
    this.level.enableTouches(on);
  }

  /** The countdown begins anew. */
  startTime(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.START_TIME);
  }

  /** The countdown waits: what goes on takes its time. */
  pauseTime(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME);
  }

  /** It is decided: the countdown goes no further. */
  stopTime(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
  }

  // Endings

  /** Ends the level with one of its lists. */
  end(list: string, isWin: boolean): void {
    this.level.runEnding(list, isWin, this.listsRunOn());
  }

  win(): void {
    this.end('winGameAni', true);
  }

  lose(list = 'overGameAni'): void {
    this.end(list, false);
  }
}
