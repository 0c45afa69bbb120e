import { Armature, Label, Skeleton, SkeletonData, Sheet, Sprite, SpriteFrame } from '#engine';
import { Rig } from '../../src/engine/animation/Rig';
import type { Figure, Picture } from './assets';
import type { ComponentSource, NodeSource } from './node';

/** A scene as it looks before anything happens, drawn to fill a picture of that size: for thumbnails. */
export function snapshot(scene: NodeSource, width: number, height: number): Picture {
  const { width: sceneWidth = width, height: sceneHeight = height } = scene.props;
  const scale = Math.max(width / sceneWidth, height / sceneHeight);
  const drawn = draw({ ...scene, props: { ...scene.props, x: 0, y: 0, scale } });
  const box = `${-width / 2} ${-height / 2} ${width} ${height}`;
  return { width, height, svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${drawn}</svg>` };
}

/** SVG counts y and angles the other way round. */
function draw({ props, components, children }: NodeSource): string {
  if (props.active === false) return '';
  const { x = 0, y = 0, angle = 0, scale = 1, scaleX = scale, scaleY = scale, opacity = 255 } = props;
  const inside = [...children].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));
  const move = `translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})`;
  const content = [...components.map((component) => look(component, props)), ...inside.map(draw)].join('');
  return `<g transform="${move}" opacity="${opacity / 255}">${content}</g>`;
}

function look({ type, fields }: ComponentSource, props: NodeSource['props']): string {
  if (type === Sprite) {
    const frame = fields.frame as Picture | undefined;
    if (!frame?.svg) return '';
    const { width = frame.width, height = frame.height, anchorX = 0.5, anchorY = 0.5 } = props;
    return image(frame, -width * anchorX, -height * (1 - anchorY), width, height);
  }
  if (type === Skeleton || type === Armature) return figure(fields.data as Figure, String(fields.animation ?? ''));
  if (type === Label) {
    const color = `#${(props.color ?? 0xffffff).toString(16).padStart(6, '0')}`;
    const style = `font-size="${Number(fields.fontSize ?? 40)}" fill="${color}"`;
    return `<text text-anchor="middle" dominant-baseline="central" ${style}>${escape(String(fields.text ?? ''))}</text>`;
  }
  return '';
}

function image({ svg }: Picture, x: number, y: number, width: number, height: number): string {
  const data = Buffer.from(svg).toString('base64');
  const box = `x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="none"`;
  return `<image ${box} href="data:image/svg+xml;base64,${data}"/>`;
}

function figure({ skeleton, parts }: Figure, animation: string): string {
  const pictures = new Map<SpriteFrame, Picture>();
  const frames = new Map<string, SpriteFrame>();
  for (const [path, part] of Object.entries(parts)) {
    const { width, height } = part;
    const frame = new SpriteFrame(path, new Sheet(null, 0, 0), { region: [0, 0, 0, 0], size: [width, height] });
    frames.set(path, frame);
    pictures.set(frame, part);
  }
  const data = new SkeletonData('snapshot', skeleton, frames);
  const rig = new Rig(data, () => undefined);
  const playing = data.animations.get(animation);
  if (playing) rig.begin(playing);
  return rig.pictures
    .map(({ frame, a, b, c, d, x, y, alpha }) => {
      const { width, height } = frame;
      const shown = image(pictures.get(frame)!, -width / 2, -height / 2, width, height);
      return `<g transform="matrix(${a} ${-c} ${-b} ${d} ${x} ${-y})" opacity="${alpha}">${shown}</g>`;
    })
    .join('');
}

function escape(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
}
