import { Sheet, SpriteFrame } from '#engine';

const SIZE = 128;

const SHAPES = {
  brick: 'M0 0 H128 V128 H0 Z',
  ball: 'M64 4 a60 60 0 1 0 0.1 0 Z',
  arrow: 'M64 4 L124 64 H88 V124 H40 V64 H4 Z',
};

/** White shapes on one sheet, in place of an atlas from the content build. */
export function paintPictures(): Record<keyof typeof SHAPES, SpriteFrame> {
  const paths = Object.entries(SHAPES);
  const canvas = new OffscreenCanvas(SIZE * paths.length, SIZE);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = 'white';
  for (const [, path] of paths) {
    pen.fill(new Path2D(path));
    pen.translate(SIZE, 0);
  }
  const sheet = new Sheet(canvas.transferToImageBitmap(), canvas.width, canvas.height);
  const frames = paths.map(([name], i) => {
    // One pixel in from the edge: the neighbours must not shine through.
    return [name, new SpriteFrame(name, sheet, { region: [i * SIZE + 1, 1, SIZE - 2, SIZE - 2], size: [100, 100] })];
  });
  return Object.fromEntries(frames) as Record<keyof typeof SHAPES, SpriteFrame>;
}
