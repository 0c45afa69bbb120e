import { Component, register, type Mask, type Node, type Vec2 } from '#engine';

export enum MaskMode {
  default = 1,
  rubOut = 2,
}

enum MaskShape {
  circle = 1,
  cube = 2,
  ellipse = 3,
}

/** A lens or a scratch-off: draws a shape into a mask wherever it is told to, and measures what has been rubbed away. */
export class MaskItem extends Component {
  sType = MaskMode.default;
  fType = MaskShape.circle;
  /** Radius or width; also the radius that clears the cover. */
  maskLen = 100;
  maskHeight = 50;
  rubMask: Mask | null = null;
  /** Each shape takes the place of the last one: a moving lens. */
  isClear = false;
  /** What is rubbed away, the share that wins, and the size of the cells that are counted. */
  rubNode: Node | null = null;
  winNum = 0.9;
  mapWidth = 5;

  isWinRub = false;
  /** Columns of cells: 1 covered, 0 cleared. */
  pointArr: number[][] = [];
  private cleared = 0;

  override onLoad(): void {
    this.isWinRub = false;
    if (this.sType !== MaskMode.rubOut || !this.rubNode) return;
    const cells = (length: number) => Math.floor(length / this.mapWidth);
    const column = () => new Array<number>(cells(this.rubNode!.height)).fill(1);
    this.pointArr = Array.from({ length: cells(this.rubNode.width) }, column);
    this.cleared = 0;
  }

  updateRubOut(world: Vec2): void {
    const mask = this.rubMask;
    if (!mask) return;
    if (this.isClear) mask.drawing.clear();
    const { x, y } = mask.node.toLocal(world);
    if (this.fType === MaskShape.circle) mask.drawing.circle(x, y, this.maskLen);
    else if (this.fType === MaskShape.cube) mask.drawing.rect(x, y, this.maskLen, this.maskHeight);
    else mask.drawing.ellipse(x, y, this.maskLen, this.maskHeight);
    if (this.rubNode && this.sType === MaskMode.rubOut) this.clearCells(this.rubNode, world);
  }

  private clearCells(cover: Node, world: Vec2): void {
    if (this.isWinRub) return;
    const { x, y } = cover.toLocal(world);
    const middle = { x: x + cover.width / 2, y: y + cover.height / 2 };
    this.pointArr.forEach((cells, column) => {
      const dx = column * this.mapWidth - middle.x;
      if (Math.abs(dx) > this.maskLen) return;
      cells.forEach((cell, row) => {
        if (cell === 0 || Math.hypot(dx, row * this.mapWidth - middle.y) > this.maskLen) return;
        cells[row] = 0;
        this.cleared += 1;
      });
    });
    const all = this.pointArr.length * (this.pointArr[0]?.length ?? 0);
    if (all > 0 && this.cleared >= all * this.winNum) this.isWinRub = true;
  }
}

register({ MaskItem });
