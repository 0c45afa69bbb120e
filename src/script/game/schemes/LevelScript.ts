import { pauseTweens, resumeTweens, type Component, type Node } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { LevelBase } from '../LevelBase';
import type { LvItem } from '../LvItem';
import type { ArmAniInfo } from '../LvJson';
import { playLine } from '../speech/speech';
import type { StoryLevel } from '../story/StoryLevel';
import type { LevelPre_15 } from '../Game_15/LevelPre_15';

/**
 * What a level does that its data cannot say. It sits in the level's picture, hears the story's words after
 * the controller has acted on them, and ends with its level: its waits, timers and tweens too.
 */
export abstract class LevelScript extends Listener {
  private controller: StoryLevel | null = null;

  /** The controller, in any mode that tells stories. */
  get story(): StoryLevel {
    return (this.controller ??= LevelBase.current() as StoryLevel);
  }

  get level15(): LevelPre_15 {
    return this.story as LevelPre_15;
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

  /** Says a word to the controller, the widgets and this script. */
  protected tell(word: string, sender: Component | null = null): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, word, sender);
  }

  // Things of the picture. A missing name is logged and skipped.

  gN(name: string): Node | null {
    const node = this.story.getNodeForName(name);
    if (!node) console.error(`找不到节点：${name}`);
    return node;
  }

  gNa(name: string, active: boolean): void {
    const node = this.gN(name);
    if (node) node.active = active;
  }

  /** The named node's item: its animations, its place at the start, its touches. */
  item(name: string): LvItem | null {
    const node = this.gN(name);
    return node && this.story.itemOn(node);
  }

  play(name: string, animation: string, times = -1): void {
    this.item(name)?.playArmtureAni(animation, times);
  }

  // The story so far

  has(...states: readonly string[]): boolean {
    return this.story.isHaveStates(states);
  }

  // Lists

  /** Runs a named list of the level data, on the script's node unless another is given. */
  run(list: string, on: Node = this.node): void {
    if (!this.story.runList(list, on)) console.error(`找不到列表：${list}`);
  }

  // Speech and sound

  /** A line in a bubble; resolves to its length in seconds as soon as it is heard. */
  async startLine(bubble: string, str: string, clip = str): Promise<number> {
    const line = { node: bubble, str, audio: { resUrl: clip, value: 1 } };
    return (await this.story.sayNodeQipaoTween(line)) ?? 0;
  }

  /** A line in a bubble; resolves when it is over. */
  async say(bubble: string, str: string, clip = str): Promise<void> {
    await this.wait(await this.startLine(bubble, str, clip));
  }

  /** A line in the subtitle bar, by somebody who moves his mouth or unseen; resolves when it is over. */
  async narrate(str: string, clip = str, armAni?: ArmAniInfo): Promise<void> {
    await this.wait(await this.level15.sayNodeTween({ str, audio: { resUrl: clip, value: 1 }, armAni }));
  }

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

  // What moves on its own

  /** An approaching window, falling things, somebody who looks up: screens over the level hold them. */
  protected get moving(): readonly (Node | null)[] {
    return [];
  }

  pauseAni(): void {
    for (const node of this.moving) if (node) pauseTweens(node);
  }

  resumeAni(): void {
    for (const node of this.moving) if (node) resumeTweens(node);
  }

  // Touches

  /** Lets the player touch the level, or not. Once an ending has begun, only a revive lets him again. */
  touches(on: boolean): void {
    this.story.enableTouches(on);
  }

  /** The countdown begins anew. */
  startTime(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.START_TIME);
  }

  /** It is decided: the countdown goes no further. */
  stopTime(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
  }

  // Endings

  private wasForgiven = false;

  /** The first miss costs nothing: a list says so, and lets the player try again. */
  protected forgive(list: string): boolean {
    if (this.wasForgiven) return false;
    this.wasForgiven = true;
    this.run(list);
    return true;
  }

  /** Ends the level with one of its lists. */
  end(list: string, isWin: boolean, on: Node = this.node): void {
    this.story.runEnding(list, isWin, on);
  }

  win(): void {
    this.end('winGameAni', true);
  }

  lose(list = 'overGameAni'): void {
    this.end(list, false);
  }

  /** The controller decides by the states that were reached. */
  judge(): void {
    this.story.updateIsWin();
  }
}
