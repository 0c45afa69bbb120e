/** SVG markup; whatever is false or missing is left out. */
export type Shape = string | false | null | undefined | readonly Shape[];

type Corners = number | readonly [topLeft: number, topRight: number, bottomRight: number, bottomLeft: number];

const join = (shapes: readonly Shape[]): string => shapes.flat(9).filter(Boolean).join('');

export function box(x: number, y: number, width: number, height: number, corners: Corners, fill: string): string {
  if (typeof corners === 'number') {
    return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corners}" fill="${fill}"/>`;
  }
  const [a, b, c, d] = corners;
  const [right, bottom] = [x + width, y + height];
  return path(
    `M${x + a} ${y}H${right - b}q${b} 0 ${b} ${b}V${bottom - c}q0 ${c} ${-c} ${c}H${x + d}q${-d} 0 ${-d} ${-d}V${y + a}q0 ${-a} ${a} ${-a}z`,
    fill,
  );
}

export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, radiusX: number, radiusY: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

/** A line with round ends. */
export const line = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const move = (x: number, y: number, ...shapes: Shape[]) =>
  `<g transform="translate(${x} ${y})">${join(shapes)}</g>`;

/** Turned clockwise by degrees around a point. */
export const turn = (angle: number, x: number, y: number, ...shapes: Shape[]) =>
  `<g transform="rotate(${angle} ${x} ${y})">${join(shapes)}</g>`;

export const faint = (opacity: number, ...shapes: Shape[]) => `<g opacity="${opacity}">${join(shapes)}</g>`;

/** Only what lies on the first shape is seen of the others. */
export function inside(shape: string, ...shapes: Shape[]): string {
  const id = `in-${hash(shape)}`;
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${join(shapes)}</g>`;
}

function hash(text: string): string {
  let sum = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) sum = Math.imul(sum ^ text.charCodeAt(i), 0x01000193) >>> 0;
  return sum.toString(36);
}

// Gradients. Their names tell how they look, so pictures that lie in each other can't mix them up.

type Fade = (...colours: string[]) => string;
const fade =
  (kind: string): Fade =>
  (...colours) =>
    `url(#${kind}${colours.map((colour) => colour.replace('#', '-')).join('')})`;

/** From top to bottom. A colour may have two more digits for its opacity. */
export const down = fade('down');
/** From left to right. */
export const across = fade('across');
/** From the middle to the edge. */
export const glow = fade('glow');

/** The definitions of the gradients that some markup uses. */
export function paints(markup: string): string {
  const names = new Set(
    [...markup.matchAll(/url\(#((?:down|across|glow)(?:-[0-9a-f]+)+)\)/g)].map((match) => match[1]!),
  );
  const definitions = [...names].map((name) => {
    const [kind, ...colours] = name.split('-');
    const stops = colours.map((colour, i) => {
      const opacity = colour.length === 8 ? ` stop-opacity="${parseInt(colour.slice(6), 16) / 255}"` : '';
      return `<stop offset="${i / (colours.length - 1)}" stop-color="#${colour.slice(0, 6)}"${opacity}/>`;
    });
    if (kind === 'glow') return `<radialGradient id="${name}">${stops.join('')}</radialGradient>`;
    return `<linearGradient id="${name}" x2="${kind === 'down' ? 0 : 1}" y2="${kind === 'down' ? 1 : 0}">${stops.join('')}</linearGradient>`;
  });
  return definitions.length > 0 ? `<defs>${definitions.join('')}</defs>` : '';
}
