import { register } from '../scene/classes';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { settleSoon, type Settling } from '../time/settling';

/** Arranges the shown children in a row, a column or a grid, and takes their size. */
export class Layout extends Component implements Settling {
  static fields = ['kind', 'spacing', 'lineSpacing', 'padding', 'columns', 'resizes'];

  kind: 'row' | 'column' | 'grid' = 'row';
  spacing = 0;
  lineSpacing = 0;
  padding = 0;
  columns = 1;
  resizes = true;

  private arranged = '';

  /** Inner layouts first: their size counts for the outer ones. */
  get settleRank(): number {
    let depth = 0;
    for (let node: Node | null = this.node; node; node = node.parent) depth += 1;
    return 1 + 1 / (1 + depth);
  }

  override onEnable(): void {
    settleSoon(this);
  }

  override lateUpdate(): void {
    if (this.situation() !== this.arranged) settleSoon(this);
  }

  private get items(): Node[] {
    return this.node.children.filter((child) => child.active && child.isValid);
  }

  /** All that the arrangement depends on. */
  private situation(): string {
    let text = `${this.kind} ${this.spacing} ${this.padding} ${this.node.anchorX} ${this.node.anchorY}`;
    for (const { width, height, scaleX, scaleY, x, y } of this.items) {
      text += `|${width} ${height} ${scaleX} ${scaleY} ${x} ${y}`;
    }
    return text;
  }

  /** Arranges at once. */
  settle(): void {
    const { items, node, padding } = this;
    const perLine = this.kind === 'row' ? Math.max(1, items.length) : this.kind === 'column' ? 1 : this.columns;
    const gapX = this.spacing;
    const gapY = this.kind === 'grid' ? this.lineSpacing : this.spacing;
    const lines: Node[][] = [];
    for (let i = 0; i < items.length; i += perLine) lines.push(items.slice(i, i + perLine));

    const widthOf = (item: Node) => item.width * Math.abs(item.scaleX);
    const heightOf = (item: Node) => item.height * Math.abs(item.scaleY);
    const sum = (sizes: number[], gap: number) => sizes.reduce((a, b) => a + b, 0) + gap * Math.max(0, sizes.length - 1);
    const heights = lines.map((line) => Math.max(0, ...line.map(heightOf)));
    const width = Math.max(0, ...lines.map((line) => sum(line.map(widthOf), gapX))) + 2 * padding;
    const height = sum(heights, gapY) + 2 * padding;
    if (this.resizes) {
      if (this.kind !== 'column') node.width = width;
      else node.width = Math.max(node.width, width);
      if (this.kind !== 'row') node.height = height;
    }

    const box = node.box;
    let top = box.y + box.height - (this.kind === 'row' ? (box.height - height) / 2 : 0) - padding;
    lines.forEach((line, i) => {
      const lineHeight = heights[i]!;
      let left = this.kind === 'column' ? box.x + (box.width - widthOf(line[0]!)) / 2 : box.x + padding;
      for (const item of line) {
        item.x = left + widthOf(item) * item.anchorX;
        item.y = top - lineHeight / 2 + heightOf(item) * (item.anchorY - 0.5);
        left += widthOf(item) + gapX;
      }
      top -= lineHeight + gapY;
    });
    this.arranged = this.situation();
  }
}

register({ Layout });
