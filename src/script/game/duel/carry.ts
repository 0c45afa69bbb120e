import { tween, type Node, type TouchEvent, type Vec2 } from '#engine';

interface Carriage {
  /** Where it glides to from wherever it is of no use. */
  home: Vec2;
  /** Comes to the finger with the touch, not with the first move. */
  comes?: boolean;
  /** Its place among its neighbours while it is carried, and afterwards. */
  layers?: readonly [carried: number, put: number];
  /** It can be taken only then. */
  when?: () => boolean;
  /** It is let go; tells whether it was of use there. */
  drop: () => boolean;
}

/** From now on the player can take it through the picture, right under his finger. */
export function carry(node: Node, { home, comes, layers, when = () => true, drop }: Carriage): void {
  const follow = ({ location, press }: TouchEvent) => {
    if (!when()) return;
    press.scrolled = true;
    if (node.parent) node.position = node.parent.toLocal(location);
    if (layers) node.siblingIndex = layers[0];
  };
  if (comes) node.on('touch-start', follow);
  node.on('touch-move', follow);
  node.on('touch-end', () => {
    if (!when()) return;
    if (layers) node.siblingIndex = layers[1];
    if (!drop()) tween(node).to(0.1, home).start();
  });
}
