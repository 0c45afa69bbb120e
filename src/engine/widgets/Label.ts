/*
 * Breaks a text into lines, measures them and leaves them placed for drawing. Setters that affect
 * the layout store their value and call `settleSoon`; the work is done later, when `settle` calls
 * `arrange`. That runs in a fixed order, since each step needs the one before: font size, line
 * breaks, node size, then the place of each line in the finished box.
 */
import { register } from '../scene/classes';
import { settleSoon } from '../time/settling';
import { Follower } from './Follower';
import { font, widthOf } from './font';
import { breakLines } from './lines';

interface Outline {
  color: number;
  width: number;
}

/** A line as it is drawn: its left end on its middle height, relative to the node's anchor. */
interface TextLine {
  text: string;
  x: number;
  y: number;
  width: number;
}

/** Smallest part of its font size to which a label shrinks. */
const SMALLEST = 0.3;

/** Words in the node's colour. Size and lines are right one step after the text. */
export class Label extends Follower {
  static fields = ['fontSize', 'lineHeight', 'align', 'verticalAlign', 'overflow', 'outline', 'text'];
  /**
   * Below the rank of any `Align`, which starts at 2, so an alignment finds the label's size
   * already settled.
   */
  readonly settleRank = 0;

  /** What the renderer draws. */
  lines: readonly TextLine[] = [];
  shownFontSize = 40;

  private words = '';
  private size = 40;
  private pitch = 0;
  private side: 'left' | 'centre' | 'right' = 'centre';
  private level: 'top' | 'centre' | 'bottom' = 'centre';
  private fitting: 'none' | 'wrap' | 'shrink' = 'none';
  private edge: Outline | null = null;

  get text(): string {
    return this.words;
  }
  set text(text: string) {
    if (text === this.words) return;
    this.words = text;
    settleSoon(this);
  }

  get fontSize(): number {
    return this.size;
  }
  set fontSize(size: number) {
    this.size = size;
    settleSoon(this);
  }

  /** 0 follows from the font size. */
  get lineHeight(): number {
    return this.pitch;
  }
  set lineHeight(height: number) {
    this.pitch = height;
    settleSoon(this);
  }

  get align(): 'left' | 'centre' | 'right' {
    return this.side;
  }
  set align(align: 'left' | 'centre' | 'right') {
    this.side = align;
    settleSoon(this);
  }

  get verticalAlign(): 'top' | 'centre' | 'bottom' {
    return this.level;
  }
  set verticalAlign(align: 'top' | 'centre' | 'bottom') {
    this.level = align;
    settleSoon(this);
  }

  /** The node takes the text's size, or its height only, or the text shrinks into the node. */
  get overflow(): 'none' | 'wrap' | 'shrink' {
    return this.fitting;
  }
  set overflow(overflow: 'none' | 'wrap' | 'shrink') {
    this.fitting = overflow;
    settleSoon(this);
  }

  get outline(): Outline | null {
    return this.edge;
  }
  set outline(outline: Outline | null) {
    this.edge = outline;
    // An outline enters no measurement, so the lines stay as they are and drawing again is enough.
    this.node.redraw();
  }

  protected follows(): readonly unknown[] {
    const { width, height, anchorX, anchorY } = this.node;
    // Only what others may change on the node; the label's own values report through their
    // setters. `settle` reads this after arranging, so a size that the label has just set does not
    // count as a change.
    return [width, height, anchorX, anchorY];
  }

  protected arrange(): void {
    const { node } = this;
    this.shownFontSize = this.fitting === 'shrink' ? this.fittingSize() : this.size;
    const texts = this.broken(this.shownFontSize, this.side === 'centre');
    const pitch = this.pitchAt(this.shownFontSize);
    // The 0 keeps the width finite when there are no lines: `Math.max` of nothing is -Infinity.
    if (this.fitting === 'none') node.width = Math.max(0, ...texts.map((text) => widthOf(text, this.shownFontSize)));
    if (this.fitting !== 'shrink') node.height = texts.length * pitch;
    this.place(texts, pitch);
    node.redraw();
  }

  private broken(size: number, isBalanced = false): string[] {
    // With 'none' the width follows from the text, so it must not limit the text in turn.
    return breakLines(this.words, size, this.fitting === 'none' ? Infinity : this.node.width, isBalanced);
  }

  private pitchAt(size: number): number {
    const { ascent, descent } = font.measures;
    // A given line height shrinks with the letters: 50 at font size 40 becomes 25 at size 20.
    // Without one, size 40 gets at least 46.
    return this.pitch ? (this.pitch * size) / this.size : size * Math.max(1.15, ascent + descent);
  }

  private fittingSize(): number {
    const { width, height } = this.node;
    // Tries sizes from large to small and takes the first that fits in height and width. From 40
    // it goes down by about 1.67 at a time, from 24 or less by 1. If nothing fits above 30
    // percent, that smallest size is used and the text may stick out.
    for (let size = this.size; size > this.size * SMALLEST; size -= Math.max(1, this.size / 24)) {
      const texts = this.broken(size);
      const fits = texts.length * this.pitchAt(size) <= height + 0.5;
      if (fits && texts.every((text) => widthOf(text, size) <= width + 0.5)) return size;
    }
    return this.size * SMALLEST;
  }

  private place(texts: readonly string[], pitch: number): void {
    const { x: left, y: bottom, width, height } = this.node.box;
    const free = height - texts.length * pitch;
    // Negative when the text is higher than the node; centred text then sticks out equally above
    // and below.
    const above = { top: 0, centre: free / 2, bottom: free }[this.level];
    this.lines = texts.map((text, i) => {
      const room = width - widthOf(text, this.shownFontSize);
      const indent = { left: 0, centre: room / 2, right: room }[this.side];
      // y grows upwards, lines run downwards. Two centred lines of pitch 40 in a box from -50 to
      // 50 leave 20 free, 10 of it above, so their middles lie at 20 and -20.
      const y = bottom + height - above - (i + 0.5) * pitch;
      return { text, x: left + indent, y, width: width - room };
    });
  }
}

register({ Label });
