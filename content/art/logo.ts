/*
 * Builds the title, slogan, loading word and emblems as layered SVG pictures. Text goes through
 * one helper that spaces and tilts the characters and stacks them in four layers, while the dot,
 * the slogan plate and the bang are put together straight from simple shapes. Later shapes cover
 * earlier ones, so the order of arguments is the order of depth.
 */
import { colours, darker } from './palette';
import { draw, type Picture } from './picture';
import { box, disc, turn, type Shape } from './shapes';
import { rounded, star } from './signs';

/** Big letters that dance a little, in a thick white and a dark edge. */
function letters(
  text: string,
  fills: readonly string[],
  { x, y, size }: { x: number; y: number; size: number },
): Shape[] {
  // Centres the row on x whatever its length: three letters of size 168 step by 164.64, so around
  // x 310 they sit at 145.36, 310 and 474.64.
  const step = size * 0.98;
  const placed = [...text].map((letter, i) => {
    const at = x + (i - (text.length - 1) / 2) * step;
    const lift = i % 2 ? size * 0.05 : -size * 0.03;
    return (look: string) =>
      turn(
        i % 2 ? 5 : -5,
        at,
        y + lift,
        `<text x="${at}" y="${y + lift}" font-size="${size}" text-anchor="middle" stroke-linejoin="round" ${look}>${letter}</text>`,
      );
  });
  const edge = (colour: string, width: number) =>
    placed.map((letter) => letter(`fill="${colour}" stroke="${colour}" stroke-width="${width}"`));
  // A stroke straddles its outline, so at size 188 the dark layer reaches 28.2 outwards and the
  // white one 16, leaving a dark rim of about 12. Whole layers are stacked, not whole letters, or
  // one letter's edge would cover its neighbour's face. There must be a fill for each letter.
  return [
    edge('#5b2b4a', size * 0.3),
    edge('#ffffff', size * 0.17),
    placed.map((letter, i) => letter(`fill="${darker(fills[i]!, 0.25)}" transform="translate(0 ${size * 0.03})"`)),
    placed.map((letter, i) => letter(`fill="${fills[i]!}"`)),
  ];
}

const { red, orange, green, blue, violet } = colours;

/** The game's name. */
export const logoName: Picture = draw(
  620,
  400,
  letters('脑洞', [red, orange], { x: 310, y: 178, size: 188 }),
  letters('小剧场', [green, blue, violet], { x: 310, y: 352, size: 168 }),
);

/** While a level loads; the dots after it are pictures of their own. */
export const loadingWord: Picture = draw(
  400,
  170,
  letters('加载中', [red, green, blue], { x: 200, y: 126, size: 116 }),
);

/**
 * The radii 24, 18 and 13 leave a dark ring of 6 and a white one of 5, in the same two colours as
 * the edges of the letters.
 */
export const loadingDot: Picture = draw(
  50,
  50,
  disc(25, 25, 24, '#5b2b4a'),
  disc(25, 25, 18, '#ffffff'),
  disc(25, 25, 13, orange),
);

/** What one does in it. */
export const logoLine: Picture = draw(
  400,
  84,
  box(4, 8, 392, 72, 36, '#5b2b4a'),
  box(10, 10, 380, 60, 30, '#ffffff'),
  `<text x="200" y="54" font-size="40" text-anchor="middle" fill="#5b2b4a">戳一戳，笑一笑</text>`,
);

/** A bang behind the name. */
export const logoBang: Picture = draw(
  700,
  560,
  `<g transform="scale(1 0.8)">${rounded(star(350, 350, 330, 262, 18), '#e0892a', 22)}${rounded(star(350, 342, 326, 258, 18), colours.yellow, 16)}${disc(350, 342, 226, '#ffe58a')}</g>`,
);
