/**
 * The hand of all pictures, for whoever draws next.
 *
 * - Flat, soft, rounded shapes without outlines. Depth comes from two or three tones of a material: `tones(colour)` gives
 *   them, richer in the shadow and creamy in the light, never black or white. Light falls from the top left.
 * - Icons of the emoji set stand beside everything drawn here, so their colours are the base (`colours`).
 * - Corners: 8 on small props, 16 on furniture, 28 on buttons, 44 on panels. Nothing that is touched has a sharp corner.
 * - Shadows are one flat oval or one lower copy in `shade`, never blurred. Buttons have a chunky darker lip below.
 * - Backgrounds are paler and calmer than what stands before them: rooms stay light, figures and props are saturated.
 * - No words in pictures: the game writes them, in its own typeface.
 */
export const colours = {
  // Materials and things
  white: '#ffffff',
  cream: '#fff4e0',
  red: '#f8394b',
  pink: '#ff8dbb',
  orange: '#ff822d',
  amber: '#ffb02e',
  yellow: '#fcd53f',
  green: '#3cb54a',
  leaf: '#5da83a',
  teal: '#1fb5a8',
  sky: '#83cbff',
  blue: '#2f9bf4',
  violet: '#8d65c5',
  plum: '#433b6b',
  wood: '#d3935a',
  walnut: '#8a5440',
  stone: '#b9b2c4',
  steel: '#cdc8d8',
  slate: '#7b7391',
  night: '#2e2a5a',

  // The interface
  /** Words on paper, and the darkest tone anywhere. */
  ink: '#4b2f3f',
  /** The inside of panels. */
  paper: '#fff8ea',
  /** What goes on with the game. */
  main: '#43c94b',
  /** What costs a video. */
  offer: '#ffc21f',
  /** What is neither. */
  calm: '#35a5f5',
  danger: '#fb4f5c',
  off: '#b9b3c6',
  /** The frame of panels, and title ribbons. */
  frame: '#ff9c3a',
} as const;

/** Shadow on whatever lies below. */
export const shade = '#3a1f4d';

/** Colours from one to the other: 0 is the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const channels = [1, 3, 5].map((at) => {
    const [a, b] = [from, to].map((colour) => parseInt(colour.slice(at, at + 2), 16)) as [number, number];
    return Math.round(a + (b - a) * share)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${channels.join('')}`;
}

export const lighter = (colour: string, share = 0.3) => mix(colour, '#fffaf0', share);

/** Shadows keep their colour: yellow goes to orange, green to teal, blue to violet. */
export function darker(colour: string, share = 0.2): string {
  const [hue, saturation, lightness] = toHsl(colour);
  const turn = hue < 80 || hue > 270 ? -1 : 1;
  const richer = fromHsl(
    (hue + turn * share * 20 + 360) % 360,
    saturation * (1 - share * 0.6),
    lightness * (1 - share * 0.7),
  );
  return mix(richer, shade, share * 0.3);
}

/** The tones of one material, lightest first. */
export function tones(colour: string) {
  return { light: lighter(colour), main: colour, dark: darker(colour), deep: darker(colour, 0.4) };
}

function toHsl(colour: string): [hue: number, saturation: number, lightness: number] {
  const [red, green, blue] = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16) / 255) as [
    number,
    number,
    number,
  ];
  const most = Math.max(red, green, blue);
  const span = most - Math.min(red, green, blue);
  const lightness = most - span / 2;
  if (span === 0) return [0, 0, lightness];
  const sixth =
    most === red ? (green - blue) / span : most === green ? (blue - red) / span + 2 : (red - green) / span + 4;
  return [(sixth * 60 + 360) % 360, span / (1 - Math.abs(2 * lightness - 1)), lightness];
}

function fromHsl(hue: number, saturation: number, lightness: number): string {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channels = [0, 8, 4].map((shift) => {
    const at = (shift + hue / 30) % 12;
    const value = lightness - reach * Math.max(-1, Math.min(at - 3, 9 - at, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${channels.join('')}`;
}
