import { register } from '../scene/classes';
import type { Node } from '../scene/Node';
import { Follower } from './Follower';

/**
 * Arranges the shown children in a row, a column or a grid, and takes their size. It counts their plain sizes, so one
 * that is scaled up moves nobody, and leaves alone what scripts move until something comes, goes or grows. In a row each
 * keeps its own height; one that keeps its own size moves its children together when they are too many.
 */
export class Layout extends Follower {
  static fields = ['kind', 'spacing', 'lineSpacing', 'padding', 'columns', 'resizes'];

  kind: 'row' | 'column' | 'grid' = 'row';
  spacing = 0;
  lineSpacing = 0;
  padding = 0;
  columns = 1;
  resizes = true;

  /** Inner layouts first: their size counts for the outer ones. */
  get settleRank(): number {
    return 1 + 1 / (1 + this.node.depth);
  }

  private get items(): Node[] {
    return this.node.children.filter((child) => child.active && child.isValid);
  }

  protected follows(): readonly unknown[] {
    const { kind, spacing, lineSpacing, padding, columns, resizes, node, items } = this;
    const basis: unknown[] = [kind, spacing, lineSpacing, padding, columns, resizes];
    for (const each of [node, ...items]) basis.push(each, each.width, each.height, each.anchorX, each.anchorY);
    return basis;
  }

  protected arrange(): void {
    const { items, node, padding } = this;
    const spacing = this.spacingFor(items);
    const perLine = { row: items.length, column: 1, grid: this.columns }[this.kind];
    const lineSpacing = this.kind === 'grid' ? this.lineSpacing : spacing;
    const lines: Node[][] = [];
    for (let i = 0; i < items.length; i += Math.max(1, perLine)) lines.push(items.slice(i, i + Math.max(1, perLine)));

    const heights = lines.map((line) => Math.max(...line.map((item) => item.height)));
    const width = Math.max(0, ...lines.map((line) => total(line.map((item) => item.width), spacing))) + 2 * padding;
    const height = total(heights, lineSpacing) + 2 * padding;
    if (this.resizes) {
      node.width = this.kind === 'column' ? Math.max(node.width, width) : width;
      if (this.kind !== 'row') node.height = height;
    }

    const box = node.box;
    let top = box.y + box.height - padding;
    lines.forEach((line, i) => {
      let left = this.kind === 'column' ? box.x + (box.width - line[0]!.width) / 2 : box.x + padding;
      for (const item of line) {
        item.x = left + item.width * item.anchorX;
        if (this.kind !== 'row') item.y = top - heights[i]! / 2 + item.height * (item.anchorY - 0.5);
        left += item.width + spacing;
      }
      top -= heights[i]! + lineSpacing;
    });
  }

  private spacingFor(items: readonly Node[]): number {
    if (this.kind !== 'row' || this.resizes || items.length < 2) return this.spacing;
    const room = this.node.width - 2 * this.padding - total(items.map((item) => item.width), 0);
    return Math.min(this.spacing, room / (items.length - 1));
  }
}

function total(sizes: readonly number[], gap: number): number {
  return sizes.reduce((sum, size) => sum + size, 0) + gap * Math.max(0, sizes.length - 1);
}

register({ Layout });
