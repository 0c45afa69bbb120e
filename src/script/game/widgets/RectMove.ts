/*
 * Moves the node along its heading in each frame while the heading turns step by step towards a
 * wanted one. That is picked at random from time to time, or points back to the middle at the edge
 * of the box.
 */
import { Component, DEGREE, register, type Size } from '#engine';
import { Tools } from '#script/common/Tools';

const fullTurn = (angle: number) => ((angle % 360) + 360) % 360;

/** Wanders inside a box, always forward: a fly, a fish, a lost child. Heading 0 is up, 90 left. */
export class RectMove extends Component {
  moveSize: Size = { width: 500, height: 500 };
  moveSpeed = 500;
  rotateSpeed = 300;
  switchDirTime = 3;
  isMove = true;
  moveAngle = 0;
  toAngle = 0;
  time_SwitchDir = 0;

  override start(): void {
    this.moveAngle = Tools.random(0, 360);
  }

  override update(dt: number): void {
    if (!this.isMove) return;
    const { node } = this;
    node.x -= Math.sin(this.moveAngle * DEGREE) * this.moveSpeed * dt;
    node.y += Math.cos(this.moveAngle * DEGREE) * this.moveSpeed * dt;
    node.angle = this.moveAngle;
    this.time_SwitchDir += dt;
    if (Math.abs(node.x) >= this.moveSize.width / 2 || Math.abs(node.y) >= this.moveSize.height / 2) {
      this.time_SwitchDir = 0;
      // Towards the parent's origin: at x 250, y 0 this gives 90, which is left.
      this.toAngle = -Math.atan2(-node.x, -node.y) / DEGREE;
    }
    if (this.time_SwitchDir >= this.switchDirTime) {
      // A random head start varies the intervals: with 3 seconds, the next change comes after 0.6
      // to 3.
      this.time_SwitchDir = Tools.random(0, 0.8 * this.switchDirTime, false);
      this.toAngle = Tools.random(0, 360);
    }
    this.turn(this.rotateSpeed * dt);
  }

  private turn(step: number): void {
    // The shorter way round: from 350 to 10 it is 20, so the angle grows.
    const way = fullTurn(this.toAngle - this.moveAngle);
    if (way <= step || way >= 360 - step) this.moveAngle = this.toAngle;
    else this.moveAngle += way < 180 ? step : -step;
  }
}

register({ RectMove });
