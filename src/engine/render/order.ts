import type { Container } from 'pixi.js';

/** Gives the box these children in this order, moving as few as it can. */
export function putInOrder(box: Container, objects: readonly Container[]): void {
  const wanted = new Set(objects);
  for (const child of [...box.children]) if (!wanted.has(child)) box.removeChild(child);
  objects.forEach((object, i) => box.children[i] !== object && box.addChildAt(object, i));
}
