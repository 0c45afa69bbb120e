/** What may have changed on a node since it was last drawn (bits of `Node.dirty`). */
export const Change = {
  place: 1, // position, angle, scale
  look: 2, // opacity, colour
  size: 4, // size, anchor
  drawing: 8, // what its components draw
  children: 16, // which nodes lie in it
  all: 31,
} as const;
