import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import { settleSoon, type Settling } from '../time/settling';

/** Keeps its node at its parent's edges or middle, whatever the window's shape. Two opposite edges stretch it. */
export class Align extends Component implements Settling {
  static fields = ['left', 'right', 'top', 'bottom', 'middleX', 'middleY'];

  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;
  middleX: number | null = null;
  middleY: number | null = null;

  private parentWidth = 0;
  private parentHeight = 0;

  /** Outer nodes first: inner ones follow their size. */
  get settleRank(): number {
    let depth = 0;
    for (let { parent } = this.node; parent; parent = parent.parent) depth += 1;
    return 2 + depth;
  }

  override onEnable(): void {
    settleSoon(this);
  }

  override lateUpdate(): void {
    const { parent } = this.node;
    if (parent && (parent.width !== this.parentWidth || parent.height !== this.parentHeight)) settleSoon(this);
  }

  settle(): void {
    const { node } = this;
    const { parent } = node;
    if (!parent) return;
    this.parentWidth = parent.width;
    this.parentHeight = parent.height;
    const box = parent.box;
    const across = alongEdge(box.x, box.width, node.width, node.scaleX, node.anchorX, this.left, this.right, this.middleX);
    if (across.size !== undefined) node.width = across.size;
    if (across.at !== undefined) node.x = across.at;
    const up = alongEdge(box.y, box.height, node.height, node.scaleY, node.anchorY, this.bottom, this.top, this.middleY);
    if (up.size !== undefined) node.height = up.size;
    if (up.at !== undefined) node.y = up.at;
  }
}

function alongEdge(
  start: number,
  room: number,
  size: number,
  scale: number,
  anchor: number,
  near: number | null,
  far: number | null,
  middle: number | null,
): { at?: number; size?: number } {
  const shown = size * Math.abs(scale);
  if (near !== null && far !== null) {
    const stretched = room - near - far;
    return { at: start + near + stretched * anchor, size: stretched / Math.abs(scale || 1) };
  }
  if (near !== null) return { at: start + near + shown * anchor };
  if (far !== null) return { at: start + room - far - shown * (1 - anchor) };
  if (middle !== null) return { at: start + room / 2 + middle + shown * (anchor - 0.5) };
  return {};
}

register({ Align });
