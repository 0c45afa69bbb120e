import type { Node, Vec2 } from '#engine';

/** Puts a bubble somewhere else. What is written in it reads the right way round, also where it is mirrored. */
export function hang(bubble: Node | null, place: Vec2, scaleX: number): void {
  if (!bubble) return;
  bubble.position = place;
  bubble.scaleX = scaleX;
  const [words] = bubble.children;
  if (words) words.scaleX = Math.sign(scaleX);
}
