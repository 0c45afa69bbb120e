import { instantiate, type Node, type Prefab, type TouchEvent } from '#engine';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { TouchScale } from './TouchScale';

/** The level's picture in its mask: the player moves it with one finger and zooms it with two or the wheel. */
export class PictureView {
  readonly root: Node;
  /** A finger has moved since the first one went down: none of them taps any more. */
  private hasMoved = false;
  /** A touch that did not move, on no item. */
  onTap: ((event: TouchEvent) => void) | null = null;

  constructor(
    prefab: Prefab,
    private readonly mask: Node,
  ) {
    this.root = instantiate(prefab);
    this.root.parent = mask;
    const scaling = this.scaling;
    if (scaling) scaling.maskNode = mask;
  }

  get scaling(): TouchScale | null {
    return this.root.getComponent(TouchScale);
  }

  /** Shows the whole picture. */
  fit(): void {
    this.root.scale = Math.min(this.mask.width / this.root.width, this.mask.height / this.root.height);
  }

  listen(): void {
    this.root.on('touch-start', this.touchStart, this);
    this.root.on('touch-move', this.touchMove, this);
    this.root.on('touch-end', this.touchEnd, this);
    this.root.on('touch-cancel', this.touchCancel, this);
    this.root.on('wheel', (event) => this.scaling?.mouseWheelCall(event));
  }

  private touchStart({ touches }: TouchEvent): void {
    if (touches.length === 1) this.hasMoved = false;
  }

  private touchMove(event: TouchEvent): void {
    if (Tools.getDistance(event.startLocation, event.location) <= TOUCH_MOVE_LEN) return;
    this.hasMoved = true;
    if (!event.press.scrolled) this.scaling?.touchMoveCall(event);
  }

  private touchEnd(event: TouchEvent): void {
    if (!this.hasMoved) this.onTap?.(event);
    this.touchCancel(event);
  }

  private touchCancel(event: TouchEvent): void {
    this.scaling?.touchMoveEnd(event);
  }
}
