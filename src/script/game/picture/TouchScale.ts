import { clamp, Component, register, type Node, type TouchEvent } from '#engine';
import { Tools } from '#script/common/Tools';

/** Seconds after which a picture fits itself into its mask. */
const FIT_AFTER = 0.1;

/** Lets the player move and zoom a level's picture inside its mask. */
export class TouchScale extends Component {
  maskNode: Node | null = null;
  touchSpeed = 1;
  scaleNum = 0.001;
  minScale = 1.1;
  maxScale = 5;
  isAutoScale = true;
  isHorTouch = false;
  isTouchScale = true;
  /** How far apart two fingers were; 0: no pinch is under way. */
  lastDisc = 0;

  override start(): void {
    if (this.isAutoScale) this.scheduleOnce(() => this.fit(), FIT_AFTER);
  }

  private fit(): void {
    this.updateMinScale();
    this.node.scale = this.minScale;
    this.node.x = 0;
  }

  updateMinScale(): void {
    const mask = this.maskNode;
    if (!mask) return;
    const ratio = (room: number, size: number) => Math.floor((room / size) * 100) / 100;
    this.minScale = Math.min(ratio(mask.width, this.node.width), ratio(mask.height, this.node.height));
  }

  touchMoveCall(event: TouchEvent): void {
    const [first, second, third] = event.touches;
    if (third) return;
    if (!first || !second) {
      this.setResictPos(event.delta.x * this.touchSpeed, this.isHorTouch ? 0 : event.delta.y * this.touchSpeed);
      return;
    }
    const distance = Tools.getDistance(first.location, second.location);
    if (this.lastDisc !== 0) this.updateMapScale(distance - this.lastDisc);
    this.lastDisc = distance;
  }

  touchMoveEnd(_event?: TouchEvent): void {
    this.lastDisc = 0;
  }

  mouseWheelCall(event: TouchEvent): void {
    this.updateMapScale(event.scroll);
  }

  /** Zooms about the middle of the mask. */
  updateMapScale(change: number): void {
    if (!this.isTouchScale) return;
    const scale = Math.min(Math.max(this.node.scale + change * this.scaleNum, this.minScale), this.maxScale);
    if (scale === this.minScale) {
      this.lastDisc = 0;
      this.node.scale = scale;
      this.node.setPosition(0, 0);
      return;
    }
    this.node.setPosition((this.node.x * scale) / this.node.scaleX, (this.node.y * scale) / this.node.scaleY);
    this.node.scale = scale;
    this.setResictPos();
  }

  /** Moves the picture as far as its border allows; a coordinate that cannot move stays exactly as it was. */
  setResictPos(dx = 0, dy = 0): void {
    const mask = this.maskNode;
    if (!mask) return;
    const roomX = (this.node.width * Math.abs(this.node.scaleX) - mask.width) / 2;
    const roomY = (this.node.height * Math.abs(this.node.scaleY) - mask.height) / 2;
    if (roomX > 0) this.node.x = clamp(this.node.x + dx, -roomX, roomX);
    if (roomY > 0) this.node.y = clamp(this.node.y + dy, -roomY, roomY);
  }
}

register({ TouchScale });
