import { instantiate, Sprite, tween, view, type Node, type Prefab, type SpriteFrame, type Vec2 } from '#engine';
import { storage } from './storage';

const POP_HEIGHT = 1000;
const POP_SECONDS = 0.3;
const FADE_SECONDS = 0.2;

/** What every part of the game needs now and then: storage, places of nodes, chance, the window and popups. */
export class Tools {
  /** Stands before every key, so that sibling games on one device keep apart. */
  static storageKey = '_v1.0.0';

  // Storage

  /** Lists and records need `asJson` on both ways. */
  static setStorage(key: string, value: unknown, asJson = false): void {
    storage.write(this.storageKey + key, value, asJson);
  }

  static getStorage(key: string, asJson = false): unknown {
    return storage.read(this.storageKey + key, asJson);
  }

  // Nodes

  static newPrefab(prefab: Prefab, parent?: Node, position?: Vec2, zIndex = 0): Node {
    const node = instantiate(prefab);
    node.zIndex = zIndex;
    if (position) node.position = position;
    if (parent) node.parent = parent;
    return node;
  }

  static setSpriteFrame(node: Node, frame: SpriteFrame): void {
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.frame = frame;
  }

  /** 0 shows pictures in colour, anything else in grey. */
  static setSpriteState(node: Node, state: number, deep = false): void {
    const sprites = deep ? node.findComponents(Sprite) : [node.getComponent(Sprite)];
    for (const sprite of sprites) if (sprite) sprite.grey = state !== 0;
  }

  /** The node keeps its place on the screen. */
  static setNodeParent(node: Node, parent: Node): void {
    node.moveTo(parent);
  }

  static isNodeInterNode(a: Node, b: Node): boolean {
    return a.worldBox.intersects(b.worldBox);
  }

  // Places

  /** Degrees, counter-clockwise from the right. */
  static getAngleForPos(from: Vec2, to: Vec2): number {
    return (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  static getDistance(a: Vec2, b: Vec2): number {
    return Math.hypot(a.x - b.x, a.y - b.y);
  }

  static getToNodePosForWorld(world: Vec2, node: Node): Vec2 {
    return node.toLocal(world);
  }

  static getToNodePosForNode(node: Node, target: Node): Vec2 {
    return target.toLocal(node.toWorld());
  }

  // Chance and lists

  /** Whole numbers include both ends, others leave out the upper one. */
  static random(min: number, max: number, isWhole = true): number {
    return isWhole ? min + Math.floor(Math.random() * (max - min + 1)) : min + Math.random() * (max - min);
  }

  /** Shuffles in place. */
  static aginSortArr(list: unknown[]): void {
    for (let i = 0; i < list.length; i++) {
      const j = this.random(0, list.length - 1);
      [list[i], list[j]] = [list[j], list[i]];
    }
  }

  // The screen

  /** Keeps the whole design in view, whatever shape the window has. */
  static updateResolution(): void {
    const { design, visible } = view;
    if (visible.width < design.width - 1) view.fit('width');
    else if (visible.height < design.height - 1) view.fit('height');
  }

  /** Drops a popup's panel in from above. */
  static popShowAnim(panel: Node, done?: () => void): void {
    // Not before the panel has been put in its place.
    const raise = () => (panel.y += POP_HEIGHT);
    const drop = tween(panel).call(raise).by(POP_SECONDS, { y: -POP_HEIGHT }, 'backOut');
    if (done) drop.call(done);
    drop.start();
  }

  /** Returns the seconds that it takes. */
  static popCloseAnim(panel: Node, done?: () => void): number {
    const fade = tween(panel).to(FADE_SECONDS, { opacity: 0 });
    if (done) fade.call(done);
    fade.start();
    return FADE_SECONDS;
  }
}
