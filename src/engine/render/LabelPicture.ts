/*
 * Paints a label's text into a canvas of its own and shows it as one textured quad. An update
 * measures the box around all lines, picks a pixel density for it, paints, and then sets the
 * anchor so that the text stays where its lines say.
 */
import { Rectangle } from 'pixi.js';
import { Change } from '../scene/changes';
import { font } from '../widgets/font';
import type { Label } from '../widgets/Label';
import { colorText } from '../widgets/colorText';
import { Painting } from './Painting';
import type { Picture } from './Picture';
import { Quad } from './placed';
import { sharpness } from './sharpness';

/** Room for what glyphs stick out of their line, as a part of the font size. */
const OVERHANG = 0.25;
const MOST_PIXELS = 2048;

/** A label's lines, painted as sharp as the screen can show them and only when they change. */
export class LabelPicture implements Picture {
  readonly object = new Quad();
  private readonly painting = new Painting();
  /**
   * No color equals -1, so the first update gets past the early return.
   */
  private color = -1;

  constructor(readonly component: Label) {
    this.object.texture = this.painting.texture;
  }

  release(): void {
    this.painting.texture.source.unload();
  }

  update(changes: number): void {
    const { object, painting, component } = this;
    const { node, lines, shownFontSize: size, outline } = component;
    if (!(changes & Change.drawing) && node.color === this.color) return;
    this.color = node.color;
    // Leaving here also spares the code below an empty list, which has no first line and no finite
    // bounds.
    object.visible = lines.some(({ text }) => text.trim() !== '');
    if (!object.visible) return;

    const edge = size * OVERHANG + (outline?.width ?? 0);
    const left = Math.min(...lines.map(({ x }) => x)) - edge;
    const right = Math.max(...lines.map(({ x, width }) => x + width)) + edge;
    const top = -lines[0]!.y - size / 2 - edge;
    const bottom = -lines.at(-1)!.y + size / 2 + edge;
    const area = new Rectangle(left, top, right - left, bottom - top);

    const scale = Math.max(1, ...Object.values(node.worldScale).map(Math.abs)) * sharpness.pixelsPerUnit;
    // An area 1000 units wide at scale 3 would need 3000 pixels, so its density drops to 2.048.
    const density = Math.min(scale, MOST_PIXELS / Math.max(area.width, area.height));
    // Sizing a canvas resets its pen, so transform, font and colors have to be set after this.
    painting.clear(area.width * density, area.height * density);
    const { pen } = painting;
    pen.setTransform(density, 0, 0, density, -left * density, -top * density);
    pen.font = `${size}px ${font.family}, sans-serif`;
    pen.textAlign = 'center';
    pen.lineJoin = 'round';
    // A stroke lies half inside the glyph, where the fill covers it; doubled, the full width shows
    // outside.
    pen.lineWidth = 2 * (outline?.width ?? 0);
    pen.strokeStyle = colorText(outline?.color ?? 0);
    pen.fillStyle = colorText(node.color);
    const { ascent, descent } = font.measures;
    for (const { text, x, y, width } of lines) {
      // Text hangs on its baseline, which lies below the line's middle: with ascent 0.8, descent
      // 0.2 and size 40, by 12.
      const place = [x + width / 2, -y + ((ascent - descent) / 2) * size] as const;
      if (outline) pen.strokeText(text, ...place);
      pen.fillText(text, ...place);
    }
    painting.show(new Rectangle(0, 0, area.width, area.height));
    object.anchor.set(-left / area.width, -top / area.height);
  }
}
