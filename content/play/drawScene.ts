/*
 * Turns a node tree into SVG text, and measures how far it reaches. Drawing recurses from
 * drawScene through placed and back, each child wrapped in its own transform, so the result is
 * relative to the node first passed in, whose own position is left out. The part to show stays in
 * world coordinates all the way down. An empty string means that nothing shows, and it travels
 * upward so that no empty groups are written. Heights grow upward in the engine and downward in
 * SVG, hence the negated y values.
 */
import { Figure, Label, Mask, Rect, Sprite, type Node, type SpriteFrame } from '#engine';
import { SpeechBubble } from '../../src/script/game/widgets/SpeechBubble';
import { place, type Picture } from '../art/picture';

/** The drawing that a frame shows; the menus' pictures are painted already, and have none. */
const drawingOf = (frame: SpriteFrame) => frame.sheet.image as unknown as Picture | null;

/**
 * What the running game shows of a node in a part of the screen, as SVG around the node's anchor: but for what is being
 * said, and without what lies outside, on which the painter fails.
 */
export function drawScene(node: Node, part: Rect): string {
  if (!node.active || node.opacity === 0 || node.getComponent(SpeechBubble)) return '';
  const mask = node.getComponent(Mask);
  // What only a lens uncovers is no secret here.
  const cuts = mask?.enabled && !mask.inverted && mask.shape !== 'drawing';
  // Only a cutting mask allows the whole subtree to be skipped by the node's own box: without one,
  // children may lie outside it and still be seen.
  if (cuts && !node.worldBox.intersects(part)) return '';
  const looks = node.components.map((component) => (component.enabled ? look(component, part) : ''));
  const drawn = [...looks, ...node.childrenInDrawingOrder().map((child) => placed(child, part))].join('');
  if (!drawn) return '';
  const shown = cuts ? cut(mask, drawn) : drawn;
  // Fades the node and its children as one group: 128 gives 0.502.
  return node.opacity < 255 ? `<g opacity="${short(node.opacity / 255)}">${shown}</g>` : shown;
}

/** Around all that is drawn of a node. Null where nothing is. */
export function boundsOf(node: Node): Rect | null {
  const boxes = drawnNodes(node).map(({ worldBox: { x, y, width, height } }) => [{ x, y }, { x: x + width, y: y + height }]);
  return boxes.length > 0 ? Rect.around(boxes.flat()) : null;
}

function drawnNodes(node: Node): Node[] {
  // The same tests as in drawScene, so hidden branches don't widen the bounds. Masks are not
  // considered: what they cut off still counts.
  if (!node.active || node.opacity === 0 || node.getComponent(SpeechBubble)) return [];
  const isDrawn = node.components.some((component) => component.enabled && isShown(component));
  return [...(isDrawn ? [node] : []), ...node.children.flatMap(drawnNodes)];
}

const isShown = (component: object) =>
  (component instanceof Sprite && component.frame && drawingOf(component.frame)) ||
  component instanceof Figure ||
  (component instanceof Label && component.text.trim() !== '');

function placed(node: Node, part: Rect): string {
  const { x, y, angle, scaleX, scaleY } = node;
  const drawn = drawScene(node, part);
  // SVG applies these from right to left: scale, turn, then shift. Mirroring y turns the angle
  // round but leaves both scales as they are.
  const at = `translate(${short(x)} ${short(-y)}) rotate(${short(-angle)}) scale(${short(scaleX)} ${short(scaleY)})`;
  return drawn && `<g transform="${at}">${drawn}</g>`;
}

/**
 * Counts on across calls, since drawings from several calls may end up in one SVG, where ids must
 * differ.
 */
let cuts = 0;

function cut({ node, shape }: Mask, drawn: string): string {
  const { x, y, width, height } = node.box;
  const id = `cut${cuts++}`;
  const form =
    shape === 'ellipse'
      ? `<ellipse cx="${x + width / 2}" cy="${-y - height / 2}" rx="${width / 2}" ry="${height / 2}"/>`
      : `<rect x="${x}" y="${-y - height}" width="${width}" height="${height}"/>`;
  return `<clipPath id="${id}">${form}</clipPath><g clip-path="url(#${id})">${drawn}</g>`;
}

function look(component: object, part: Rect): string {
  if (component instanceof Figure) return figure(component, part);
  if (component instanceof Sprite) return component.node.worldBox.intersects(part) ? sprite(component) : '';
  return component instanceof Label && component.node.worldBox.intersects(part) ? words(component) : '';
}

function sprite({ frame, node }: Sprite): string {
  const picture = frame && drawingOf(frame);
  if (!picture || !node.width || !node.height) return '';
  const { x, y, width, height } = node.box;
  return tinted(place(picture, short(x), short(-y - height), { width: short(width), height: short(height) }), node.color);
}

function figure({ pictures, node }: Figure, part: Rect): string {
  const drawn = pictures.map(({ frame, a, b, c, d, x, y, alpha, color }) => {
    const [right, up] = [frame.width / 2, frame.height / 2];
    // Each picture is tested by its own transformed corners, as it may reach beyond the node's
    // box.
    const corner = (px: number, py: number) => node.toWorld({ x: a * px + b * py + x, y: c * px + d * py + y });
    const box = Rect.around([corner(-right, -up), corner(right, -up), corner(-right, up), corner(right, up)]);
    if (alpha === 0 || !box.intersects(part)) return '';
    const shown = tinted(place(drawingOf(frame)!, -right, -up, { width: 2 * right, height: 2 * up }), color);
    const fades = alpha < 1 ? ` opacity="${short(alpha)}"` : '';
    // With y mirrored on both sides, b and c change sign and places, while a and d stay.
    return `<g transform="matrix(${[a, -c, -b, d, x, -y].map(short).join(' ')})"${fades}>${shown}</g>`;
  });
  return tinted(drawn.join(''), node.color);
}

function words({ lines, shownFontSize: size, outline, node }: Label): string {
  // A stroke straddles the letter's edge and the fill covers its inner half, so a width of 3 needs
  // 6.
  const edge = outline && `stroke="${hex(outline.color)}" stroke-width="${outline.width * 2}" stroke-linejoin="round" paint-order="stroke"`;
  const style = `text-anchor="middle" font-size="${short(size)}" fill="${hex(node.color)}" ${edge ?? ''}`;
  const write = (text: string, x: number, y: number) => `<text x="${short(x)}" y="${short(y)}" ${style}>${escape(text)}</text>`;
  return lines.map(({ text, x, y, width }) => write(text, x + width / 2, size * 0.36 - y)).join('');
}

const short = (value: number) => Math.round(value * 1000) / 1000;
const hex = (color: number) => `#${color.toString(16).padStart(6, '0')}`;
/**
 * The ampersand goes first, or the one in a fresh &lt; would be escaped again.
 */
const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function tinted(drawn: string, color: number): string {
  if (color === 0xffffff || !drawn) return drawn;
  // Factors for each channel: 0xff8000 gives 1, 0.502 and 0. The id comes from the colour, so a
  // repeated id has the same filter behind it.
  const [r, g, b] = [16, 8, 0].map((shift) => short(((color >> shift) & 255) / 255));
  const id = `tint${color.toString(16)}`;
  const matrix = `${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 1 0`;
  const filter = `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter>`;
  return `${filter}<g filter="url(#${id})">${drawn}</g>`;
}
