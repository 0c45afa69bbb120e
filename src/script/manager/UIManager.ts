import { attempt, Button, clock, instantiate, Label, Prefab, tween, type Node } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM, UI_TYPE_ENUM } from '../base/EnumIndex';
import { Singleton } from '../base/Singleton';
import { Tools } from '../common/Tools';
import { canvas } from '../common/canvas';
import { renewal } from '../common/renewal';
import { EventManager } from './EventManager';
import { ResManager } from './ResManager';

const { MAIN, HOME, GAME } = BUNDLE_TYPE_ENUM;
const { UI, POP, LOAD } = UI_TYPE_ENUM;

const LAYERS = { [UI]: 'UILayer', [POP]: 'PopLayer', [LOAD]: 'LoadLayer' };

/** A screen's component that takes the arguments of its opening. */
interface Openable {
  openUI?(...args: unknown[]): void;
}

const isLevel = (screen: Node) => screen.name.includes('LevelPre_');
const layerOf = (type: UI_TYPE_ENUM): Node => canvas().child(LAYERS[type]) ?? canvas();
/** Seconds after which a screen that did not load is asked for again. */
const ASK_AGAIN = 3;

const hudLayer = () => canvas().child('GameCommonLayer');

/** What drops in and fades out of a popup. */
const panelOf = (popup: Node): Node => popup.child('bg') ?? popup;

/** Opens and closes the screens, and holds touches back meanwhile. */
export class UIManager extends Singleton {
  static get ins(): UIManager {
    return this.getInstance();
  }

  /** The open screens, the top one last. A level is one of them; its HUD, the loading cover and toasts are not. */
  readonly uiStack: { node: Node; type: UI_TYPE_ENUM }[] = [];

  private opening = 0;
  private levelsAsked = 0;
  private cover: Promise<Node | null> | null = null;

  /** The name of what the player sees on top. */
  get topScreen(): string {
    const cover = canvas().child('LoadLayer')?.children.at(-1);
    return (cover ?? this.uiStack.at(-1)?.node)?.name ?? '';
  }

  /** The level being played. */
  private get level(): Node | null {
    return this.uiStack.find(({ node }) => isLevel(node))?.node ?? null;
  }

  // Opening

  /**
   * Resolves to the screen's node, or to nothing when it could not be loaded. What a level asks for opens over that level
   * only: the player may have left it meanwhile.
   */
  async show(name: string, type: UI_TYPE_ENUM, slot: BUNDLE_TYPE_ENUM, ...args: unknown[]): Promise<Node | null> {
    const level = type === POP && slot === GAME ? this.level : null;
    const prefab = await this.load(`prefab/ui/${name}`, slot);
    if (level?.isValid === false) return null;
    if (!prefab) {
      this.recover(name);
      return null;
    }
    const node = Tools.newPrefab(prefab, layerOf(type));
    // A fault in a screen must not lock the player out.
    for (const component of node.components as Openable[]) attempt(() => component.openUI?.(...args));
    EventManager.ins.emit(EVENT_NAME_ENUM.OPEN_UI, ...args);
    if (type !== LOAD) this.uiStack.push({ node, type });
    if (type === POP) Tools.popShowAnim(panelOf(node), () => this.enabledClick(true));
    else this.enabledClick(true);
    return node;
  }

  showUI(name: string, slot: BUNDLE_TYPE_ENUM, ...args: unknown[]): void {
    void this.show(name, UI, slot, ...args);
  }

  showPop(name: string, slot: BUNDLE_TYPE_ENUM, ...args: unknown[]): void {
    void this.show(name, POP, slot, ...args);
  }

  /** What a level can't go on without is asked for until it is there, or the level is left. */
  async showSurely(name: string, ...args: unknown[]): Promise<void> {
    const { level } = this;
    while (level?.isValid && !(await this.show(name, POP, GAME, ...args))) {
      await new Promise<void>((resolve) => clock.after(ASK_AGAIN * 1000, resolve));
    }
  }

  /** Closes everything and opens the level selection. */
  goHome(): void {
    this.closeAll();
    this.closeLoading();
    this.showUI('LevelUI', HOME);
  }

  private async load(path: string, slot: BUNDLE_TYPE_ENUM): Promise<Prefab | null> {
    this.enabledClick(false);
    this.opening += 1;
    try {
      return await ResManager.ins.loadRes(path, Prefab, slot);
    } catch (error) {
      console.error(error);
      await renewal.after(error);
      return null;
    } finally {
      this.opening -= 1;
    }
  }

  /** Something could not be loaded: the player is told and can go on, if need be from the selection. */
  recover(failed = ''): void {
    this.enabledClick(true);
    void this.showToast('加载失败，请稍后再试');
    if (this.uiStack.length > 0 || this.opening > 0) return;
    // The loading screen tries again when the player taps it.
    if (failed === 'LevelUI') this.showUI('loadUI', MAIN);
    else if (failed !== 'loadUI') this.showUI('LevelUI', HOME);
  }

  // Closing. The seconds that a screen takes to go are returned.

  /** Closes the top screen. */
  close(...args: unknown[]): number | undefined {
    const top = this.uiStack.at(-1);
    return top && this.closeScreen(top.node, ...args);
  }

  /** Closes this screen, wherever it lies. */
  closeScreen(node: Node, ...args: unknown[]): number | undefined {
    const index = this.uiStack.findIndex((screen) => screen.node === node);
    if (index < 0) return undefined;
    this.enabledClick(false);
    const [screen] = this.uiStack.splice(index, 1);
    EventManager.ins.emit(EVENT_NAME_ENUM.CLOSE_UI, ...args);
    const end = () => {
      node.destroy();
      this.enabledClick(true);
    };
    if (screen!.type === POP) {
      // Another screen may give the touches back before this one is gone.
      for (const button of node.findComponents(Button)) button.interactable = false;
      return Tools.popCloseAnim(panelOf(node), end);
    }
    if (isLevel(node)) this.removeLevelPreCommon();
    end();
    return 0;
  }

  closeAll(): number {
    const delays = [...this.uiStack].reverse().map(({ node }) => this.closeScreen(node) ?? 0);
    return Math.max(0, ...delays);
  }

  // Touches. Each is a switch: the last call holds.

  /** All touches. */
  enabledClick(on: boolean): void {
    const blocker = canvas().child('BlockLayer');
    if (blocker) blocker.active = !on;
  }

  /** Those of the level. */
  enabledGameClick(on: boolean): void {
    console.log(`%c 当前是否可触摸：${on}`, 'color:red;');
    const blocker = canvas().child('BlockGameLayer');
    if (blocker) blocker.active = !on;
  }

  // Levels

  /** Covers the screen while a level loads, once for all who ask. Resolves to whether it could. */
  async showLoading(): Promise<boolean> {
    this.cover ??= this.show('LoadGameUI', LOAD, HOME, false);
    const isUp = (await this.cover) !== null;
    if (!isUp) this.cover = null;
    return isUp;
  }

  closeLoading(): void {
    const { cover } = this;
    this.cover = null;
    void cover?.then((node) => node && Tools.popCloseAnim(node, () => node.destroy()));
  }

  /** Puts a level's controller up. When several are asked for at once, the newest opens. */
  async showLevelPre(path: string): Promise<void> {
    const turn = ++this.levelsAsked;
    const prefab = await this.load(path, GAME);
    if (turn !== this.levelsAsked) return;
    if (!prefab) {
      this.closeLoading();
      this.recover();
      return;
    }
    const node = instantiate(prefab);
    node.parent = layerOf(UI);
    this.uiStack.push({ node, type: UI });
    this.enabledClick(true);
  }

  /** Puts up what lies over a level. */
  async createLevelPreCommon(): Promise<Node> {
    console.log('createLevelPreCommon');
    const prefab = await ResManager.ins.loadRes('prefab/level/LevelPre_Common', Prefab, GAME);
    return Tools.newPrefab(prefab, hudLayer()!);
  }

  removeLevelPreCommon(): void {
    console.log('removeLevelPreCommon');
    for (const child of [...(hudLayer()?.children ?? [])].reverse()) {
      child.destroy();
      child.parent = null;
    }
  }

  // Toasts

  /** A short notice that rises, sinks and fades. */
  async showToast(text: string): Promise<void> {
    console.log(`showToast: ${text}`);
    try {
      const toast = Tools.newPrefab(await ResManager.ins.loadRes('prefab/toast', Prefab, HOME), canvas());
      const label = toast.findComponent(Label);
      if (label) label.text = text;
      tween(toast).delay(1.3).to(1, { opacity: 0 }, 'quintOut').start();
      tween(toast)
        .to(1, { x: 0, y: 200 }, 'quintOut')
        .delay(0.3)
        .to(1, { x: 0, y: -50 }, 'quintOut')
        .call(() => toast.destroy())
        .start();
    } catch (error) {
      console.error(error);
    }
  }
}
