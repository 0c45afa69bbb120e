import { Change } from '../scene/changes';
import type { Node } from '../scene/Node';
import { MaskPicture } from './MaskPicture';
import { putInOrder } from './order';
import type { Picture } from './Picture';
import { pictureOf } from './pictures';
import { Box, Quad } from './placed';

const views = new WeakMap<Node, NodeView>();

function viewOf(node: Node): NodeView {
  let view = views.get(node);
  if (!view) views.set(node, (view = new NodeView(node)));
  return view;
}

const isDrawn = (node: Node) => node.active && node.opacity > 0;

/** The Pixi side of a node. While the node is not drawn nobody looks at it; it catches up when it shows again. */
export class NodeView {
  /** Most nodes are just one picture, and then this is it. */
  object!: Box | Quad;
  private box: Box | null = null;
  private pictures: Picture[] = [];
  private below: NodeView[] = [];

  constructor(private readonly node: Node) {}

  /** Called for every frame that shows the node. */
  update(): void {
    const { node, below } = this;
    if (node.dirty !== 0) this.follow(node.dirty);
    if (node.children.length === 0 && below.length === 0) return;

    // Scripts may have shuffled the children without a word.
    const children = node.childrenInDrawingOrder();
    let count = 0;
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      if (!isDrawn(child)) continue;
      const view = below[count++];
      if (view?.node !== child) return this.arrange(children);
      view.update();
    }
    if (count < below.length) this.arrange(children);
  }

  private follow(changes: number): void {
    this.node.dirty = 0;
    if (changes !== Change.place) {
      if (changes & Change.drawing) this.choosePictures();
      if (changes & Change.look) this.object.alpha = this.node.opacity / 255;
      for (const picture of this.pictures) picture.update(changes);
    }
    this.object.moved();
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
    this.below = children.filter(isDrawn).map(viewOf);
    for (const view of this.below) view.update();
    this.compose();
  }

  private compose(): void {
    const { pictures, below } = this;
    const only = pictures.length + below.length === 1 ? pictures[0]?.object : null;
    for (const { object } of pictures) {
      if (object instanceof Quad) object.standsForNode = object === only;
      object.alpha = 1;
    }
    if (only instanceof Quad) {
      this.standAs(only);
    } else {
      this.box ??= new Box(this.node);
      this.standAs(this.box);
      putInOrder(this.box, [...pictures, ...below].map(({ object }) => object));
      this.box.mask = pictures.find((picture) => picture instanceof MaskPicture)?.object ?? null;
    }
    this.object.alpha = this.node.opacity / 255;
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
