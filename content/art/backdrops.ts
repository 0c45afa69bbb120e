/*
 * Builds full-size backgrounds from simple shapes, with the later shapes lying over the earlier
 * ones. Positions are mostly worked out from width and height, so another size changes how many
 * signs, folds or planks there are rather than stretching them. The stage uses the sunburst as its
 * back wall and then adds floor, curtains and valance in front.
 */
import { colours, darker, lighter, tones } from './palette';
import { draw, place, type Picture } from './picture';
import { box, disc, down, faint, glow, line, oval, path, turn } from './shapes';
import { sign, type SignName } from './signs';

// Behind screens. They are as wide as they are high, so that they also cover a window that lies on its side.

interface Look {
  width?: number;
  height?: number;
  colour?: string;
}

/** A calm pattern of small signs from the theatre. */
export function pattern({ width = 1600, height = 1600, colour = '#7cc8f7' }: Look = {}): Picture {
  // The sign is picked by column + row * 2, so neighbours in a row are one place apart and those
  // straight below are two. Column 3 in row 2 gives 7 % 6 = 1, the hint.
  const signs: readonly SignName[] = ['star', 'hint', 'film', 'heart', 'music', 'gift'];
  const step = 200;
  const [columns, rows] = [Math.ceil(width / step), Math.ceil(height / step)];
  const marks = Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    // Odd rows move right by half a step. At a width of 1600 the last sign of such a row starts at
    // 1514 and, being 72 wide, still ends inside at 1586.
    const [x, y] = [column * step + (row % 2 ? 100 : 0) + 14, row * step + 60];
    // The tilt looks random but is the same in every run: i = 0, 1, 2 give -20, 17 and 14 degrees,
    // within -20 to 19.
    return turn(
      ((i * 37) % 40) - 20,
      x + 36,
      y + 36,
      place(sign(signs[(column + row * 2) % signs.length]!, { size: 72, on: colour }), x, y),
    );
  });
  // A band leans left by the full height on its way down, so bands must go on past the right edge
  // at the top to fill the lower right corner. That is why their number comes from width + height.
  const band = (i: number) =>
    path(`M${i * 400 - height} ${height} L${i * 400} 0 h200 L${i * 400 + 200 - height} ${height} Z`, '#ffffff');
  return draw(
    width,
    height,
    box(0, 0, width, height, 0, down(lighter(colour, 0.25), colour, darker(colour, 0.05))),
    faint(
      0.1,
      Array.from({ length: Math.ceil((width + height) / 400) }, (_, i) => band(i)),
    ),
    faint(0.16, marks),
  );
}

/** Rays from the middle, for the title and for celebrations. */
export function sunburst({ width = 1600, height = 1600, colour = '#ffc94a' }: Look = {}): Picture {
  const [x, y] = [width / 2, height * 0.42];
  // The diagonal is longer than the way from the centre to a corner, so the rays run off the
  // picture whichever way they are turned.
  const far = Math.hypot(width, height);
  // Half a width of 0.131 to a length of 1 makes a ray about 15 degrees wide. Twelve of them, 30
  // degrees apart, leave gaps as wide as the rays.
  const ray = `M${x} ${y} L${x - far * 0.131} ${y - far} H${x + far * 0.131} Z`;
  return draw(
    width,
    height,
    box(0, 0, width, height, 0, colour),
    faint(
      0.42,
      Array.from({ length: 12 }, (_, i) => turn(i * 30, x, y, path(ray, lighter(colour, 0.6)))),
    ),
    disc(x, y, width * 0.42, glow('#fffbe0cc', '#fffbe000')),
  );
}

/**
 * Appends an alpha of 80 hex, about half, so the colour must come as # with six digits.
 */
const faded = (colour: string) => `${colour}80`;

/** An open stage with its lamps: the title stands above, buttons below. */
export function openStage({ width = 1600, height = 1600, colour = '#dc3d48' }: Look = {}): Picture {
  const { light, main, dark, deep } = tones(colour);
  const middle = width / 2;
  const boards = height * 0.74;
  const side = (flip: boolean) => {
    // The curtain ends 300 short of the middle before its curves are added, at 500 for a width of
    // 1600. A width below 600 would make this negative.
    const edge = middle - 300;
    const cloth = [
      path(
        `M0 0 H${edge + 60} Q${edge + 30} ${height * 0.38} ${edge - 64} ${height * 0.56} Q${edge - 10} ${height * 0.68} ${edge - 24} ${boards + 40} H0 Z`,
        main,
      ),
      Array.from({ length: Math.ceil(edge / 66) }, (_, i) =>
        line(
          `M${edge + 30 - i * 74} 0 Q${edge - 4 - i * 74} ${height * 0.38} ${edge - 84 - i * 66} ${height * 0.56} Q${edge - 50 - i * 70} ${height * 0.68} ${edge - 54 - i * 72} ${boards + 30}`,
          i % 2 ? faded(light) : faded(dark),
          22,
        ),
      ),
      line(`M-20 ${height * 0.566} H${edge - 62}`, colours.yellow, 26),
      disc(edge - 66, height * 0.566, 22, colours.amber),
    ];
    // Mirrors the left curtain, as x becomes width - x. The nested arrays are flattened and joined
    // by hand, because a template string would put commas between their parts.
    return flip ? `<g transform="translate(${width}) scale(-1 1)">${cloth.flat(9).join('')}</g>` : cloth;
  };
  // Rounding the number first and dividing afterwards lets whole scallops fill the width exactly:
  // a width of 1000 gives 6 of about 167.
  const scallops = Math.round(width / 160);
  const scallop = width / scallops;
  // At 1600 there are 23 joints between boards. They stand 70 apart at the back and 130 at the
  // front, counted from the middle, which makes the floor seem to come nearer.
  const planks = Math.round(width / 70);
  return draw(
    width,
    height,
    place(sunburst({ width, height, colour: '#ffcf57' }), 0, 0),
    path(`M0 ${boards} H${width} V${height} H0 Z`, down('#d98f55', '#b86a3c')),
    Array.from({ length: planks }, (_, i) =>
      line(`M${middle + (i - (planks - 1) / 2) * 70} ${boards} L${middle + (i - (planks - 1) / 2) * 130} ${height}`, '#a95f37', 4),
    ),
    oval(middle, boards + 110, 330, 70, '#ffe9a86b'),
    box(0, boards, width, 12, 0, '#e8a76b'),
    side(false),
    side(true),
    Array.from({ length: scallops }, (_, i) => [
      path(
        `M${i * scallop} 0 h${scallop} v96 q${-scallop / 2} 120 ${-scallop} 0 Z`,
        i % 2 ? main : lighter(colour, 0.12),
      ),
      line(`M${i * scallop + 4} 100 q${scallop / 2 - 4} 112 ${scallop - 8} 0`, colours.yellow, 13),
    ]),
    box(0, 0, width, 34, 0, deep),
  );
}
