import type { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../scene/Component';
import { register } from '../scene/classes';

/** Shows only a part of the picture. Start and range are parts of its width, height or full turn. */
export interface Fill {
  kind: 'horizontal' | 'vertical' | 'radial';
  start: number;
  range: number;
}

/** A picture, stretched to its node's size. */
export class Sprite extends Component {
  static fields = ['sizeMode', 'frame', 'fill', 'grey'];

  /** With "frame" the node takes the size of each new picture. */
  sizeMode: 'frame' | 'custom' = 'frame';

  private picture: SpriteFrame | null = null;
  private part: Fill | null = null;
  private isGrey = false;

  get frame(): SpriteFrame | null {
    return this.picture;
  }
  set frame(frame: SpriteFrame | null) {
    if (frame === this.picture) return;
    this.picture = frame;
    if (frame && this.sizeMode === 'frame') this.node.setSize(frame.width, frame.height);
    this.node.redraw();
  }

  get fill(): Fill | null {
    return this.part;
  }
  set fill(fill: Fill | null) {
    this.part = fill;
    this.node.redraw();
  }

  get grey(): boolean {
    return this.isGrey;
  }
  set grey(on: boolean) {
    if (on === this.isGrey) return;
    this.isGrey = on;
    this.node.redraw();
  }
}
register({ Sprite });
