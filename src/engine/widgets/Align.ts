import { register } from '../scene/classes';
import { Follower } from './Follower';

/** Where a node lies along one side of its parent: distances to its near and far edge and to its middle. */
interface Holds {
  near: number | null;
  far: number | null;
  middle: number | null;
}

/** Keeps its node at its parent's edges or middle, whatever the window's shape. Two opposite edges stretch it. */
export class Align extends Follower {
  static fields = ['left', 'right', 'top', 'bottom', 'middleX', 'middleY'];

  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;
  middleX: number | null = null;
  middleY: number | null = null;

  /** Outer nodes first: inner ones follow their size. */
  get settleRank(): number {
    return 2 + this.node.depth;
  }

  private get across(): Holds {
    return { near: this.left, far: this.right, middle: this.middleX };
  }

  private get upward(): Holds {
    return { near: this.bottom, far: this.top, middle: this.middleY };
  }

  protected follows(): readonly unknown[] {
    const { node, across, upward } = this;
    const { parent } = node;
    return [
      ...Object.values(across),
      ...Object.values(upward),
      ...(parent ? [parent.width, parent.height, parent.anchorX, parent.anchorY] : []),
      // A size that it sets itself is no reason to set it again.
      stretches(across) || node.width,
      stretches(upward) || node.height,
    ];
  }

  protected arrange(): void {
    const { node } = this;
    if (!node.parent) return;
    const { x, y, width, height } = node.parent.box;
    const { across, upward } = this;
    if (stretches(across)) node.width = (width - across.near - across.far) / Math.abs(node.scaleX || 1);
    if (stretches(upward)) node.height = (height - upward.near - upward.far) / Math.abs(node.scaleY || 1);
    node.x = place(across, x, width, node.width * Math.abs(node.scaleX), node.anchorX) ?? node.x;
    node.y = place(upward, y, height, node.height * Math.abs(node.scaleY), node.anchorY) ?? node.y;
  }
}

function stretches(holds: Holds): holds is { near: number; far: number; middle: number | null } {
  return holds.near !== null && holds.far !== null;
}

function place({ near, far, middle }: Holds, start: number, room: number, size: number, anchor: number): number | null {
  if (near !== null) return start + near + size * anchor;
  if (far !== null) return start + room - far - size * (1 - anchor);
  if (middle !== null) return start + room / 2 + middle + size * (anchor - 0.5);
  return null;
}

register({ Align });
