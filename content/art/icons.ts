import set from '@iconify-json/fluent-emoji-flat/icons.json';
import type { Picture } from './picture';

export type IconName = keyof typeof set.icons;

interface IconLook {
  /** Width; 128 unless told otherwise. */
  size?: number;
  /** Colours to replace, as the icon's drawing names them: `{ '#f8312f': '#5092ff' }`. */
  recolour?: Readonly<Record<string, string>>;
  flip?: boolean;
  /** The part to show, in shares of the icon from its top left corner: `[0, 0, 1, 0.5]` is the upper half. */
  crop?: readonly [x: number, y: number, width: number, height: number];
}

const SIDE = 32;

/** Drawings that are hard to recognise in their own colours. */
const truer: Partial<Record<IconName, Readonly<Record<string, string>>>> = {
  // Its skin, or nobody sees it on a card.
  garlic: { '#ffce7c': '#cfa0c9', '#feefc2': '#fffaf4' },
  // Nobody holds its lead.
  'service-dog': { '#00a6ed': 'none' },
  coconut: { '#d3d3d3': '#fffdf6', '#9b9b9b': '#e6ded0' },
};

/** A picture of the emoji set. */
export function icon(name: IconName, { size = 128, recolour = {}, flip, crop = [0, 0, 1, 1] }: IconLook = {}): Picture {
  const drawing = (set.icons as Record<string, { body: string }>)[name];
  if (!drawing) throw new Error(`There is no icon "${name}". Near: ${near(name).join(', ') || 'none'}`);
  let { body } = drawing;
  for (const [from, to] of Object.entries({ ...truer[name], ...recolour })) body = body.replaceAll(from, to);
  if (flip) body = `<g transform="translate(${SIDE}) scale(-1 1)">${body}</g>`;
  const [x, y, width, height] = crop.map((share) => share * SIDE) as [number, number, number, number];
  return {
    svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${width} ${height}">${body}</svg>`,
    width: size,
    height: (size * height) / width,
  };
}

/** Names that share the most words with this one, be it in another form. */
function near(name: string): string[] {
  const words = name.split('-');
  const score = (other: string) => {
    const parts = other.split('-');
    return words.filter((word) => parts.some((part) => part.includes(word) || word.startsWith(part))).length / parts.length;
  };
  return Object.keys(set.icons)
    .filter((other) => score(other) > 0)
    .sort((a, b) => score(b) - score(a))
    .slice(0, 8);
}
