import { arrival, Component, JsonAsset, Prefab, scene, tween, type Node, type TouchEvent } from '#engine';
import { AdManager } from '#script/ads/AdManager';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { ActionTools } from '#script/common/ActionTools';
import { Hold } from '#script/common/Hold';
import { Listener } from '#script/common/Listener';
import { renewal } from '#script/common/renewal';
import { isSwitchOn } from '#script/common/switches';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { LevelManager } from '#script/manager/LevelManager';
import { ResManager } from '#script/manager/ResManager';
import { UIManager } from '#script/manager/UIManager';
import { LevelEnding } from './LevelEnding';
import { LevelPre_Common } from './LevelPre_Common';
import { LvItem } from './LvItem';
import type { AudioInfo, FinishPayload, InterInfo, InterType, LvJson, TweenStep } from './LvJson';
import type { PictureView } from './picture/PictureView';
import { playLevelClip } from './speech/sounds';

const LEVEL_MUSIC_VOLUME = 0.3;
/** Seconds that a revive may take to put things back. */
const AFTER_REVIVE = 1;

/**
 * A level being played: loads its bundle, puts the picture up, binds the data to the picture's nodes, and finds
 * and runs what items and level scripts ask for. Each game mode has a controller that extends it.
 */
export abstract class LevelBase extends Listener {
  interJson: LvJson | null = null;
  picture: PictureView | null = null;
  readonly ending = new LevelEnding(this);

  /** The node on which the level's end lists run. */
  abstract viewBg: Node;

  /** Brings the classes that only one level needs; the game's start sets it. */
  static loadScripts: (level: string) => Promise<unknown> = () => Promise.resolve();

  private hud: LevelPre_Common | null = null;
  private mayTouch = true;

  private readonly standstill = new Hold((isOn) => {
    if (!this.isValid) return;
    this.node.held = isOn;
    // Only the countdown: the buttons over the level answer.
    if (this.hud?.timeItem) this.hud.timeItem.node.held = isOn;
    AudioManager.holdLevel(isOn);
  });

  /** The root of the picture. */
  get huaNode(): Node | null {
    return this.picture?.root ?? null;
  }

  /** The level on the screen. */
  static current(): LevelBase | null {
    return scene.findComponent(LevelBase);
  }

  /** Puts the picture up. What it does before its first wait is done when the level is bound. */
  abstract init(picture: Prefab): void | Promise<void>;

  /** Answers what a "finish" step tells. */
  abstract finishTween(payload: FinishPayload, sender: Component | null): void;

  override onLoad(): void {
    AudioManager.stopAllAudio();
    AudioManager.beginAttempt();
    this.listenTo(EVENT_NAME_ENUM.RUN_OTHER_TWEEN, this.runOtherTween);
    this.listenTo(EVENT_NAME_ENUM.RUN_NODE_TWEEN, this.runNodeTweenEvent);
    this.listenTo(EVENT_NAME_ENUM.KB_GAME_START, this.initAllItem);
    this.initOnLoad().catch(async (error: unknown) => {
      console.error(error);
      await renewal.after(error);
      if (this.isValid) void LevelManager.ins.leaveFailedLevel();
    });
  }

  /** Runs while the level still loads, so the controller hears every payload before the picture's scripts. */
  override start(): void {
    this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finishTween);
  }

  override onDestroy(): void {
    super.onDestroy();
    UIManager.ins.enabledGameClick(true);
    if (!this.standstill.isOn) return;
    // The screens that held it go later, and its voices are not to wake up then.
    AudioManager.stopAllAudio();
    AudioManager.holdLevel(false);
  }

  /** All of the level stands still: the story, the countdown, the sounds. Returns what lets it go on again. */
  hold(): () => void {
    return this.standstill.take();
  }

  /** Loads and starts the level. One that is closed meanwhile leaves nothing behind. */
  async initOnLoad(): Promise<void> {
    await ResManager.ins.loadLevelBundle(LevelManager.ins.getBundleName());
    if (!this.isValid) return;
    const data = await ResManager.ins.loadRes('LvJson', JsonAsset, BUNDLE_TYPE_ENUM.LEVEL);
    if (!this.isValid) return;
    // A copy for each attempt: scripts and shuffles write into the data.
    const json = JSON.parse(JSON.stringify(data.json)) as LvJson;
    this.interJson = json;
    await arrival(LevelBase.loadScripts(LevelManager.ins.getBundleName()));
    if (!this.isValid) return;
    const picture = await ResManager.ins.loadRes('huaPre', Prefab, BUNDLE_TYPE_ENUM.LEVEL);
    if (!this.isValid) return;
    const hud = await UIManager.ins.createLevelPreCommon();
    if (!this.isValid) {
      hud.destroy();
      return;
    }
    this.hud = hud.getComponent(LevelPre_Common);
    this.hud?.init(json);
    void this.init(picture);
    UIManager.ins.closeLoading();
    LevelManager.ins.curKeyInfo = json.keyInfo;
    if (json.bgm) this.switchBgm(json.bgm.resUrl, json.bgm.value);
    AdManager.startVideoScreen();
    if (json.isKB && !isSwitchOn('setKbTipActive')) {
      void UIManager.ins.showSurely('TipUI_KB');
    } else {
      this.initAllItem();
    }
    this.node.on('touch-start', this.touchStart, this, true);
    const { curLvInfo } = LevelManager.ins;
    AdManager.reportLevel(LevelManager.ins.getLvInfoIdx() + 1, curLvInfo!.name, 0);
  }

  /** Binds the data's entries to the nodes that they name. */
  initAllItem(): void {
    const json = this.interJson;
    if (!json) return;
    for (const item of this.node.findComponents(LvItem)) if (!item.levelBase) item.initItem(this);
    for (const info of json.InitArr ?? []) this.itemNamed(info.node)?.initItemInfo(info);
    for (const info of json.InterArr ?? []) this.itemNamed(info.node)?.initInterItem(info);
  }

  private itemNamed(name: string): LvItem | null {
    const node = this.getNodeForName(name);
    return node ? this.itemOn(node) : null;
  }

  /** The node's item, bound to this level; one is added where there is none. */
  itemOn(node: Node): LvItem {
    const item = node.getComponent(LvItem) ?? node.addComponent(LvItem);
    item.levelBase ??= this;
    return item;
  }

  /** Any touch of the level, before the touched item hears of it. */
  touchStart(_event: TouchEvent): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.START_TIME);
    EventManager.ins.emit(EVENT_NAME_ENUM.RESET_GUIDE_TIP_TIME);
  }

  // Finding

  /** The node of that name; one that carries an item is preferred. */
  getNodeForName(name: string): Node | null {
    if (!this.node?.isValid) return null;
    return itemNodeNamed(this.node, name) ?? this.getChildForName(name);
  }

  getChildForName(name: string, root: Node = this.node): Node | null {
    return name ? root.find(name) : null;
  }

  getInterTwForName(name: string, type?: InterType | ''): InterInfo | null {
    const list = this.interJson?.InterArr ?? [];
    return list.find((info) => info.node === name && (!type || info.interType === type)) ?? null;
  }

  /** Whether the level can go on after a loss. */
  getIsAgain(): boolean {
    return this.getInterTwForName('reviveGame') !== null;
  }

  getArmtureAni(name: string): string | undefined {
    return this.getNodeForName(name)?.getComponent(LvItem)?.getArmtureAni();
  }

  // Running

  runNodeTween(node: Node | null, steps: readonly TweenStep[]): void {
    if (node) this.itemOn(node).runTweenInfo(steps);
    else console.log('没有节点运行动画:', steps);
  }

  /** Runs a named list; false where the data have none of that name. */
  runList(name: string, node: Node | null = this.viewBg): boolean {
    const info = this.getInterTwForName(name);
    if (info) this.runNodeTween(node, info.interTween ?? []);
    return info !== null;
  }

  runNodeTweenEvent(nodeName: string, listName: string): void {
    this.runList(listName, this.getNodeForName(nodeName));
  }

  /** A step of a list that names another node than the list's own: it acts there, alone. */
  runOtherTween(step: TweenStep): void {
    const node = this.getNodeForName(step.node ?? '');
    if (node) this.itemOn(node).getTweenForInfo(step).start(node);
    else console.error(`找不到节点：${step.node}`);
  }

  /**
   * The level is decided: input is blocked, time stands still, and the end list runs, whose last step opens the result
   * screen. Data without that list must not leave the player locked out.
   */
  runEnding(list: string, isWin: boolean, node: Node = this.viewBg): void {
    // A list that has lost the level may still go on and ask for the win.
    if (!this.ending.begin(isWin, list)) return;
    this.blockInput();
    EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME);
    if (this.runList(list, node)) return;
    console.error(`找不到列表：${list}`);
    if (isWin) this.ending.win();
    else this.ending.lose();
  }

  /** Lets the player touch the picture, or not. Once an ending has begun, only a revive lets him again. */
  enableTouches(on: boolean): void {
    this.mayTouch = on;
    if (!on || !this.ending.hasBegun) UIManager.ins.enabledGameClick(on);
  }

  /** Until the next screen opens. */
  protected blockInput(): void {
    UIManager.ins.enabledClick(false);
  }

  /** After a paid revive: the countdown goes on, and the level's own list restores the scene. */
  revive(node: Node): void {
    const refusedWin = this.ending.revive();
    UIManager.ins.enabledGameClick(this.mayTouch);
    AudioManager.letMusicBegin();
    EventManager.ins.emit(EVENT_NAME_ENUM.RESUME_TIME);
    this.runList('reviveGame', node);
    if (refusedWin !== null) this.scheduleOnce(() => this.askForWin(refusedWin), AFTER_REVIVE);
  }

  /** All was done when the level was lost. What the revive has taken back is still to be done again. */
  protected askForWin(_list: string): void {}

  // Sound

  async playAudio(info: AudioInfo): Promise<void> {
    await playLevelClip(info);
  }

  /** Changes the music; with a fade, a third of the time each for the old one's end, a pause and the new one's rise. */
  switchBgm(clip: string, volume = LEVEL_MUSIC_VOLUME, fade = 0): void {
    const play = (startVolume: number) =>
      void AudioManager.playBG(clip, startVolume, BUNDLE_TYPE_ENUM.LEVEL);
    if (fade <= 0) {
      play(volume);
      return;
    }
    const third = fade / 3;
    const fadeTo = (goal: number) => {
      const id = AudioManager.bgAudio;
      if (id) ActionTools._ins.audioValueTween(id, goal, third).start(this.node);
    };
    fadeTo(0);
    tween(this.node)
      .delay(third)
      .call(() => play(0))
      .delay(third)
      .call(() => fadeTo(volume))
      .start();
  }

  // Buttons

  clickBtnReturn(): void {
    AudioManager.playClick();
    UIManager.ins.enabledClick(false);
    AudioManager.stopAllAudio();
    UIManager.ins.closeAll();
    UIManager.ins.showUI('LevelUI', BUNDLE_TYPE_ENUM.HOME);
  }

  clickBtnTip(): void {
    AudioManager.playClick();
    UIManager.ins.showPop('TipUI', BUNDLE_TYPE_ENUM.GAME, this.interJson?.keyInfo);
  }
}

/** Walks without building lists: nearly every step of a level asks. */
function itemNodeNamed(node: Node, name: string): Node | null {
  if (node.name === name && node.getComponent(LvItem)) return node;
  for (const child of node.children) {
    const found = itemNodeNamed(child, name);
    if (found) return found;
  }
  return null;
}
