import { Change } from '../scene/changes';
import type { Node } from '../scene/Node';
import { MaskPicture } from './MaskPicture';
import { putInOrder } from './order';
import type { Picture } from './Picture';
import { pictureOf } from './pictures';
import { Box, Quad } from './placed';

function viewOf(node: Node): NodeView {
  return (node.view ??= new NodeView(node)) as NodeView;
}

const isDrawn = (node: Node) => node.active && node.opacity > 0;

/** The Pixi side of a node. While the node is not drawn nobody looks at it; it catches up when it shows again. */
export class NodeView {
  /** Most nodes are just one picture, and then this is it. */
  object!: Box | Quad;
  private box: Box | null = null;
  private pictures: Picture[] = [];
  /** The children that are drawn, and their views. */
  private drawn: Node[] = [];
  private below: NodeView[] = [];
  /** Those of them in which something lies in turn. */
  private inner: NodeView[] = [];

  constructor(private readonly node: Node) {}

  /** Called for every frame that shows the node. */
  update(): void {
    if (this.node.dirty !== 0) this.follow();
    this.updateChildren();
  }

  /** Nobody will see the node again. */
  release(): void {
    for (const picture of this.pictures) picture.release?.();
  }

  /** A child that has not changed costs one look at it. Scripts may have shuffled them without a word. */
  private updateChildren(): void {
    const { drawn, below } = this;
    const children = this.node.childrenInDrawingOrder();
    // Their objects follow those of the node's own pictures.
    const objects = this.object.children;
    const first = this.pictures.length;
    let count = 0;
    let changes = 0;
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      if (!isDrawn(child)) continue;
      if (drawn[count] !== child) return this.arrange(children);
      const { dirty } = child;
      if (dirty === Change.place) {
        child.dirty = 0;
        objects[first + count]!._onUpdate();
      } else if (dirty !== 0) {
        changes |= dirty;
        below[count]!.follow();
      }
      count += 1;
    }
    if (count < drawn.length) return this.arrange(children);
    if (changes & Change.children) this.findInner();
    for (const view of this.inner) view.updateChildren();
  }

  private follow(): void {
    const { node } = this;
    const changes = node.dirty;
    node.dirty = 0;
    if (changes & Change.drawing) this.choosePictures();
    if (changes & Change.look) this.fade();
    for (const picture of this.pictures) {
      picture.update(changes);
      picture.object._onUpdate();
    }
    this.object._onUpdate();
  }

  private choosePictures(): void {
    const old = this.pictures;
    this.pictures = [];
    for (const component of this.node.components) {
      if (!component.enabled || component.removed) continue;
      const picture = old.find((each) => each.component === component) ?? pictureOf(component);
      if (picture) this.pictures.push(picture);
    }
    const isSame = old.length === this.pictures.length && old.every((picture, i) => picture === this.pictures[i]);
    if (!this.object || !isSame) this.compose();
  }

  private arrange(children: readonly Node[]): void {
    this.drawn = children.filter(isDrawn);
    this.below = this.drawn.map(viewOf);
    for (const view of this.below) view.update();
    this.findInner();
    this.compose();
  }

  private findInner(): void {
    this.inner = this.below.filter(({ node, below }) => node.children.length + below.length > 0);
  }

  private compose(): void {
    const { node, pictures, below } = this;
    const only = pictures.length + below.length === 1 ? pictures[0]?.object : null;
    for (const { object } of pictures) {
      if (object instanceof Quad) object.standsFor = object === only ? node : null;
      object.alpha = 1;
    }
    if (only instanceof Quad) {
      this.standAs(only);
    } else {
      this.box ??= new Box(node);
      this.standAs(this.box);
      putInOrder(this.box, [...pictures, ...below].map(({ object }) => object));
      this.box.mask = pictures.find((picture) => picture instanceof MaskPicture)?.object ?? null;
    }
    this.fade();
  }

  private fade(): void {
    const alpha = this.node.opacity / 255;
    if (this.object instanceof Box) this.object.fade(alpha);
    else this.object.alpha = alpha;
  }

  /** The new object goes where the old one was drawn. */
  private standAs(object: Box | Quad): void {
    const old = this.object;
    if (object === old) return;
    this.object = object;
    old?.parent?.addChildAt(object, old.parent.getChildIndex(old));
    old?.removeFromParent();
  }
}
