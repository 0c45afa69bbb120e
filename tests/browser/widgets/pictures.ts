import { Sheet, SpriteFrame } from '#engine';

const SIZE = 128;

/** Simple shapes on one sheet, in place of an atlas from the content build. */
export async function paintPictures(): Promise<Record<'ball' | 'brick' | 'arrow' | 'limb', SpriteFrame>> {
  const canvas = new OffscreenCanvas(SIZE * 4, SIZE);
  const pen = canvas.getContext('2d')!;
  const shapes: [color: string, path: string][] = [
    ['#f25c54', 'M64 4 a60 60 0 1 0 0.1 0 Z'],
    ['#f7b267', 'M4 4 H124 V124 H4 Z'],
    ['#2f9e6e', 'M64 4 L124 64 H88 V124 H40 V64 H4 Z'],
    ['#5b6ee1', 'M40 4 H88 V124 H40 Z'],
  ];
  shapes.forEach(([color, path], i) => {
    pen.setTransform(1, 0, 0, 1, i * SIZE, 0);
    pen.fillStyle = color;
    pen.fill(new Path2D(path));
    pen.fillStyle = 'white';
    pen.fillRect(54, 14, 20, 20);
  });
  const sheet = new Sheet(canvas.transferToImageBitmap(), canvas.width, canvas.height);
  const cut = (name: string, i: number) =>
    new SpriteFrame(name, sheet, { region: [i * SIZE, 0, SIZE, SIZE], size: [100, 100] });
  return { ball: cut('ball', 0), brick: cut('brick', 1), arrow: cut('arrow', 2), limb: cut('limb', 3) };
}
