/*
 * Turns a scene tree into one SVG string without running the scene. The tree passes through
 * `enter`, which places and uncovers the cast, then `within`, which drops what lies outside, then
 * `draw`, which nests a group per node and asks `look` for the content of its components. `within`
 * has to follow `enter`, or a cast member waiting outside would be gone before he is placed.
 * Before drawing, `middleOf` settles how far the picture shifts up or down. Nodes are copied on
 * the way, so the scene given stays as it was.
 */
import { Armature, Label, Mask, Skeleton, Sprite, type Size } from '#engine';
import { Poser } from '../art/figure/Poser';
import { place } from '../art/picture';
import type { Figure, Picture } from './assets';
import type { ComponentSource, NodeSource } from './node';

/** The height of a line in font sizes. */
const LINE = 1.25;

/** Who only comes later, and where he stands on a thumbnail; without a place he stands where he is. */
export type Cast = Readonly<Record<string, readonly [x: number, y: number] | true>>;

/** A scene as it looks before anything happens, drawn to fill a picture of that size around its people: for thumbnails. */
export function snapshot(scene: NodeSource, width: number, height: number, cast: Cast = {}): Picture {
  const { width: sceneWidth = width, height: sceneHeight = height } = scene.props;
  // The larger ratio fills the picture and lets the rest run over its edge: a scene of 750 by 1000
  // in a picture of 300 by 200 gives max(0.4, 0.2) = 0.4.
  const scale = Math.max(width / sceneWidth, height / sceneHeight);
  const seen = scene.children.flatMap((child) => within(enter(child, cast), { width: sceneWidth, height: sceneHeight }));
  // Half of what runs over limits the shift, so no empty strip appears. In that example it is (400
  // - 200) / 2 = 100: people around y = -300 ask for 120 and get 100.
  const spare = Math.max(0, sceneHeight * scale - height) / 2;
  const y = Math.min(spare, Math.max(-spare, -middleOf(seen) * scale));
  const drawn = draw({ ...scene, children: seen, props: { ...scene.props, x: 0, y, scale } });
  const box = `${-width / 2} ${-height / 2} ${width} ${height}`;
  return { width, height, svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${drawn}</svg>` };
}

function enter(node: NodeSource, cast: Cast): NodeSource {
  const place = cast[node.name];
  // A pair counts from the parent node, like any x and y; `true` keeps the node's own.
  const { x, y } = place && place !== true ? { x: place[0], y: place[1] } : node.props;
  const props = place ? { ...node.props, x, y, active: true, opacity: 255 } : node.props;
  return { ...node, props, children: node.children.map((child) => enter(child, cast)) };
}

/** How high the people of a scene stand; those in front count for more than small ones behind. */
function middleOf(nodes: readonly NodeSource[]): number {
  const figures = nodes.flatMap((node) => figuresIn(node));
  const area = figures.reduce((sum, { size }) => sum + size, 0);
  // Without figures both sums are 0, and the `|| 1` makes the result 0 instead of NaN. Sizes of
  // 60000 at y = -100 and 20000 at y = 200 give -25.
  return figures.reduce((sum, { y, size }) => sum + y * size, 0) / (area || 1);
}

function figuresIn({ props, components, children }: NodeSource, low = 0): { y: number; size: number }[] {
  if (props.active === false || props.opacity === 0) return [];
  const { y = 0, width = 0, height = 0, anchorY = 0.5 } = props;
  const isFigure = components.some(({ type }) => type === Skeleton);
  // The anchor is moved to the middle of the body: 300 high at y = -110 with anchorY 0 counts as
  // 40.
  const own = isFigure ? [{ y: low + y + height * (0.5 - anchorY), size: width * height }] : [];
  return [...own, ...children.flatMap((child) => figuresIn(child, low + y))];
}

/** Without what waits beside the scene: the painter fails on it. */
function within(node: NodeSource, scene: Size, left = 0, low = 0): NodeSource[] {
  const { x = 0, y = 0, width = 0, height = 0 } = node.props;
  const [fromLeft, fromLow] = [left + x, low + y];
  // In a scene 750 wide, a node 100 wide is out from x = 425 on, since 425 - 50 reaches 375.
  const isBeside = (way: number, size: number, room: number) => Math.abs(way) - size / 2 >= room / 2;
  // A node without width that has children only holds them, so it stays and each child is measured
  // on its own.
  const isPlace = width === 0 && node.children.length > 0;
  if (!isPlace && (isBeside(fromLeft, width, scene.width) || isBeside(fromLow, height, scene.height))) return [];
  return [{ ...node, children: node.children.flatMap((child) => within(child, scene, fromLeft, fromLow)) }];
}

/** SVG counts y and angles the other way round. */
function draw({ props, components, children }: NodeSource): string {
  if (props.active === false || components.some(hidesAll)) return '';
  const { x = 0, y = 0, angle = 0, scale = 1, scaleX = scale, scaleY = scale, opacity = 255 } = props;
  // Sorted in a copy, as the list is readonly. Equal zIndex keeps the written order, and even a
  // negative one stays above the node's own components.
  const inside = [...children].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));
  const move = `translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})`;
  const content = [...components.map((component) => look(component, props)), ...inside.map(draw)].join('');
  return `<g transform="${move}" opacity="${opacity / 255}">${content}</g>`;
}

/** What only a lens shows: none has been over it yet. */
const hidesAll = ({ type, fields }: ComponentSource) => type === Mask && fields.shape === 'drawing' && !fields.inverted;

function look({ type, fields }: ComponentSource, props: NodeSource['props']): string {
  if (type === Sprite) {
    const frame = fields.frame as Picture | undefined;
    if (!frame?.svg) return '';
    const { width = frame.width, height = frame.height, anchorX = 0.5, anchorY = 0.5 } = props;
    // `place` gets the upper left corner, while anchorY counts from below: with anchorY 0 the
    // picture stands on the node's origin.
    return place(frame, -width * anchorX, -height * (1 - anchorY), { width, height });
  }
  if (type === Skeleton || type === Armature) return new Poser(fields.data as Figure).at(String(fields.animation ?? ''));
  if (type === Label) return words(fields, props);
  return '';
}

function words({ text, fontSize = 40, overflow }: ComponentSource['fields'], props: NodeSource['props']): string {
  const { width = 0, height = 0, color = 0xffffff } = props;
  const lines = String(text ?? '').split('\n');
  // Each character counts as one font size wide. Two lines, the longer of 4 characters, in 200 by
  // 60 give min(50, 24) = 24.
  const fitting = Math.min(width / Math.max(...lines.map((line) => line.length)), height / lines.length / LINE);
  const size = overflow === 'shrink' ? Math.min(Number(fontSize), fitting) : Number(fontSize);
  const style = `text-anchor="middle" dominant-baseline="central" font-size="${size}" fill="#${color.toString(16).padStart(6, '0')}"`;
  // Centres the block on the node: three lines of size 40 stand at -50, 0 and 50.
  const top = (-(lines.length - 1) / 2) * size * LINE;
  return lines.map((line, i) => `<text y="${top + i * size * LINE}" ${style}>${escape(line)}</text>`).join('');
}

function escape(text: string): string {
  // The ampersand goes first, or the one in `&lt;` would be escaped again.
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
}
