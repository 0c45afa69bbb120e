import { colours, darker, lighter, mix, shade, tones } from './palette';
import { draw, place, type Picture } from './picture';
import { box, disc, down, faint, inside, line, move, oval, path, type Shape } from './shapes';
import { rounded, sign, star, type SignName } from './signs';

interface Size {
  width: number;
  height: number;
}

const SHADOW = `${shade}2e`;

// Panels

/** A sheet of paper in a coloured frame, for popups. */
export function panel({ width, height, colour = colours.frame }: Size & { colour?: string }): Picture {
  const { light, main, dark } = tones(colour);
  return draw(
    width,
    height,
    box(4, 14, width - 8, height - 14, 48, SHADOW),
    box(0, 4, width, height - 12, 48, dark),
    box(0, 0, width, height - 18, 48, down(light, main)),
    box(14, 14, width - 28, height - 48, 36, darker(main, 0.12)),
    box(14, 18, width - 28, height - 52, 36, down('#fffdf6', colours.paper)),
  );
}

/** A ribbon with folded ends. The words go a little above its middle. */
export function ribbon({
  width = 420,
  height = 118,
  colour = colours.red,
}: Partial<Size> & { colour?: string } = {}): Picture {
  const { light, main, dark, deep } = tones(colour);
  const face = height * 0.76;
  const fold = face * 0.42;
  const end = (x: number, side: 1 | -1) => [
    path(
      `M${x} ${height - face} h${side * fold * 2.1} V${height - 4} h${-side * fold * 2.1} l${side * fold * 0.55} ${-(face - 4) / 2} Z`,
      dark,
    ),
    path(`M${x + side * fold} ${face - 1} h${side * fold * 1.1} V${height - 4} Z`, deep),
  ];
  return draw(
    width,
    height,
    end(0, 1),
    end(width, -1),
    box(fold, 5, width - 2 * fold, face - 2, 18, dark),
    box(fold, 0, width - 2 * fold, face - 5, 18, down(light, main)),
    faint(0.25, line(`M${fold + 18} 12 H${width - fold - 18}`, '#ffffff', 5)),
  );
}

/** A plain light area inside a panel, for lists and texts. */
export function well({ width, height, colour = '#f6e6cb' }: Size & { colour?: string }): Picture {
  return draw(
    width,
    height,
    box(0, 0, width, height, 24, darker(colour, 0.1)),
    box(0, 4, width, height - 4, 24, colour),
  );
}

// Buttons

interface ButtonLook {
  colour?: string;
  sign?: SignName;
  /** Where the sign is: in the middle, unless words stand beside it. */
  signAt?: 'middle' | 'left';
  /** A film badge on the corner: the offer costs a video. */
  video?: boolean;
}

/** What every button is made of: a shadow, a chunky lip and a shining face. */
function key(width: number, height: number, corner: number, colour: string): Shape {
  const lip = Math.round(Math.min(12, height * 0.11));
  const face = height - lip - 5;
  const r = Math.min(corner, face / 2);
  return [
    box(3, 12, width - 6, height - 12, r, SHADOW),
    box(0, 0, width, height - 4, r, darker(colour, 0.32)),
    box(0, 0, width, face, r, lighter(colour, 0.5)),
    box(0, 4, width, face - 4, r - 2, down(lighter(colour, 0.18), colour)),
    faint(
      0.85,
      line(
        `M${r * 0.5} ${r * 0.62} q${r * 0.1} ${-r * 0.2} ${r * 0.34} ${-r * 0.26}`,
        '#ffffff',
        Math.max(4, r * 0.15),
      ),
    ),
  ];
}

/** A button for words, a sign or both. The middle of its face lies 7 above the picture's middle. */
export function button({
  width = 320,
  height = 116,
  colour = colours.main,
  sign: name,
  signAt = 'middle',
  video,
}: Partial<Size> & ButtonLook = {}): Picture {
  const side = height * 0.52;
  const x = signAt === 'left' ? height * 0.3 : (width - side) / 2;
  const symbol = name && shadowed(name, side, colour, x, (height - 18) / 2 - side / 2);
  const badge = video && place(videoBadge(height * 0.46), width - height * 0.47, 0);
  return draw(width, height, key(width, height, 34, colour), symbol, badge);
}

/** A round button with a sign. */
export function roundButton(
  name: SignName,
  { size = 96, colour = colours.calm, video }: Omit<ButtonLook, 'sign' | 'signAt'> & { size?: number } = {},
): Picture {
  const side = size * 0.56;
  const badge = video && place(videoBadge(size * 0.42), size * 0.6, 0);
  const lip = size * 0.09;
  const face = size - lip - 3;
  const symbol = shadowed(name, side, colour, (size - side) / 2, (face - side) / 2);
  return draw(size, size, place(draw(face, size, key(face, size, face, colour)), (size - face) / 2, 0), symbol, badge);
}

function shadowed(name: SignName, size: number, on: string, x: number, y: number): Shape {
  const shadow = darker(on, 0.3);
  return [
    place(sign(name, { size, colour: shadow, on: shadow }), x, y + size * 0.06),
    place(sign(name, { size, on }), x, y),
  ];
}

/** Tells that something costs a video. */
export function videoBadge(size = 56): Picture {
  const picture = draw(
    64,
    64,
    box(2, 8, 60, 50, 15, SHADOW),
    box(2, 5, 60, 48, 15, '#ffffff'),
    box(6, 9, 52, 40, 11, colours.red),
    place(sign('video', { size: 52, colour: colours.red, on: '#ffffff' }), 6, 3),
  );
  return { ...picture, width: size, height: size };
}

// Words in the picture

interface Bubble extends Size {
  /** How far the tip stands from the middle, to the right. */
  tail?: number;
  kind?: 'talk' | 'shout' | 'think' | 'whisper';
  colour?: string;
}

/** A speech bubble with its tail below, in the lowest 28 of the height. */
export function speechBubble({ width, height, tail = 0, kind = 'talk', colour = '#ffffff' }: Bubble): Picture {
  const bottom = height - 28;
  const tip = width / 2 + Math.max(50 - width / 2, Math.min(width / 2 - 50, tail));
  const lean = tip < width / 2 ? -1 : 1;
  const isRound = kind === 'talk' || kind === 'whisper';
  const drawn = isRound
    ? talk(width, bottom, tip, lean)
    : move(0, 6, { shout, think }[kind](width, bottom - 6, tip, lean));
  const dark = mix(colour, '#8d7bb5', 0.4);
  const paper = (fill: string) => drawn.replaceAll('PAPER', fill);
  const dashes =
    kind === 'whisper' &&
    inside(
      box(8, 8, width - 16, bottom - 20, 30, '#fff'),
      `<rect x="12" y="12" width="${width - 24}" height="${bottom - 28}" rx="28" fill="none" stroke="${dark}" stroke-width="4" stroke-dasharray="4 12" stroke-linecap="round"/>`,
    );
  return draw(
    width,
    height,
    faint(0.16, `<g transform="translate(0 5)">${paper(shade)}</g>`),
    paper(dark),
    `<g transform="translate(0 -6)">${paper(colour)}</g>`,
    dashes,
  );
}

const talk = (width: number, bottom: number, tip: number, lean: number) =>
  box(4, 8, width - 8, bottom - 12, Math.min(44, bottom / 2.4), 'PAPER') +
  path(
    `M${tip - lean * 48} ${bottom - 14} Q${tip - lean * 22} ${bottom + 8} ${tip + lean * 4} ${bottom + 25} Q${tip + lean * 2} ${bottom + 4} ${tip + lean * 12} ${bottom - 14} Z`,
    'PAPER',
  );

/** The paper alone, for a bubble that turns its tail to whoever speaks. */
export const bubblePaper = ({ width, height }: Size): Picture => {
  const paper = (y: number, colour: string) => box(0, y, width, height - 11, Math.min(44, (height - 11) / 2.2), colour);
  return draw(width, height, faint(0.16, paper(11, shade)), paper(6, LIP), paper(0, '#ffffff'));
};
const LIP = mix('#ffffff', '#8d7bb5', 0.4);

/** Points down; the first 14 of its height lie on the paper. */
export const bubbleTail = (isShade = false): Picture =>
  draw(64, 46, path('M4 0 C20 8 25 22 27 40 Q32 50 37 40 C39 22 44 8 60 0 Z', isShade ? LIP : '#ffffff'));

function shout(width: number, bottom: number, tip: number): string {
  const points = around(width, bottom, 22, 44).flatMap(([x, y, right, down], i, all) => {
    const [nextX, nextY] = all[(i + 1) % all.length]!;
    return [`${x + right * 18} ${y + down * 18}`, `${(x + nextX) / 2} ${(y + nextY) / 2}`];
  });
  const tail = `M${tip - 24} ${bottom - 24} L${tip} ${bottom + 20} L${tip + 18} ${bottom - 24} Z`;
  return rounded(`M${points.join('L')}Z`, 'PAPER', 6) + rounded(tail, 'PAPER', 5);
}

function think(width: number, bottom: number, tip: number, lean: number): string {
  const puffs = around(width, bottom, 32, 46).map(([x, y, right, down]) =>
    disc(x - (right && down ? right * 5 : 0), y - (right && down ? down * 3 : 0), 27, 'PAPER'),
  );
  return (
    puffs.join('') +
    box(24, 24, width - 48, bottom - 48, 20, 'PAPER') +
    oval(tip - lean * 6, bottom + 7, 12, 9, 'PAPER') +
    oval(tip + lean * 12, bottom + 18, 6, 5, 'PAPER')
  );
}

/** Points at equal steps around a box that lies so far inside the bubble, each with the way out of it. */
function around(width: number, height: number, inset: number, step: number) {
  const [right, bottom] = [width - inset, height - inset];
  const corners = [
    [inset, inset],
    [right, inset],
    [right, bottom],
    [inset, bottom],
  ] as const;
  const ways = [
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
  ] as const;
  return corners.flatMap(([x, y], i) => {
    const [toX, toY] = corners[(i + 1) % 4]!;
    const [way, before] = [ways[i]!, ways[(i + 3) % 4]!];
    const count = Math.max(1, Math.round((Math.abs(toX - x) + Math.abs(toY - y)) / step));
    return Array.from({ length: count }, (_, at): [x: number, y: number, right: number, down: number] => [
      x + ((toX - x) * at) / count,
      y + ((toY - y) * at) / count,
      at > 0 ? way[0] : way[0] + before[0],
      at > 0 ? way[1] : way[1] + before[1],
    ]);
  });
}

/** The dark bar under subtitles. */
export function subtitleBar({ width = 690, height = 96 }: Partial<Size> = {}): Picture {
  const dark = '#2d1d45';
  return draw(width, height, box(0, 0, width, height, Math.min(height / 2, 40), `${dark}c0`));
}

/** The dark capsule of a short message. */
export function toast({ width = 460, height = 92 }: Partial<Size> = {}): Picture {
  return draw(width, height, box(0, 0, width, height, 34, '#2d1d45d9'));
}

// Controls

/** A light capsule for a counter; with a sign it has a coloured knob at its left end. */
export function capsule({
  width = 190,
  height = 64,
  sign: name,
  colour = colours.calm,
}: Partial<Size> & ButtonLook = {}): Picture {
  const knob = name && [
    disc(height / 2, height / 2 - 1, height / 2 - 2, darker(colour, 0.25)),
    disc(height / 2, height / 2 - 4, height / 2 - 4, down(lighter(colour), colour)),
    place(sign(name, { size: height * 0.6, on: colour }), height * 0.2, height * 0.2 - 5),
  ];
  return draw(
    width,
    height,
    box(0, 4, width, height - 4, height / 2, SHADOW),
    box(0, 0, width, height - 4, height / 2, '#d9c3ae'),
    box(0, 0, width, height - 10, height / 2, down('#ffffff', colours.paper)),
    knob,
  );
}

/** The empty channel of a progress bar. Its fill lies 6 inside. */
export function progressBar({ width = 420, height = 40 }: Partial<Size> = {}): Picture {
  return draw(
    width,
    height,
    box(0, 0, width, height, height / 2, '#5b4372'),
    box(4, 5, width - 8, height - 9, height / 2, '#7d6398'),
  );
}

export function progressFill({
  width = 408,
  height = 28,
  colour = colours.main,
}: Partial<Size> & { colour?: string } = {}): Picture {
  const { dark } = tones(colour);
  return draw(
    width,
    height,
    box(0, 0, width, height, height / 2, dark),
    box(0, 0, width, height - 4, height / 2 - 2, down(lighter(colour, 0.35), colour)),
    faint(0.5, line(`M${height / 2} ${height * 0.28} H${width - height / 2}`, '#ffffff', height * 0.14)),
  );
}

/** What rides at the end of a progress bar. */
export function sliderHead(size = 60): Picture {
  const round = draw(
    60,
    60,
    disc(30, 33, 27, SHADOW),
    disc(30, 30, 28, darker(colours.offer, 0.22)),
    disc(30, 27, 27, down(lighter(colours.offer, 0.4), colours.offer)),
    rounded(star(30, 28, 14, 7.5), '#ffffff', 4),
  );
  return { ...round, width: size, height: size };
}

export function toggle(isOn: boolean, { width = 128, height = 68 }: Partial<Size> = {}): Picture {
  const colour = isOn ? colours.main : colours.off;
  const x = isOn ? width - height / 2 : height / 2;
  return draw(
    width,
    height,
    box(0, 0, width, height - 2, height / 2, darker(colour, 0.28)),
    box(3, 6, width - 6, height - 11, height / 2, colour),
    disc(x, height / 2 + 2, height / 2 - 7, darker(colour, 0.35)),
    disc(x, height / 2 - 2, height / 2 - 7, down('#ffffff', '#f0e6da')),
  );
}

export function textField({ width = 380, height = 76 }: Partial<Size> = {}): Picture {
  const corner = Math.min(26, height / 2);
  return draw(
    width,
    height,
    box(0, 0, width, height, corner, '#d8bfa3'),
    box(3, 7, width - 6, height - 10, corner - 3, '#fffdf8'),
  );
}

/** Turns pages; it points to the right unless flipped. */
export function pageArrow({ size = 92, colour = colours.offer, flip = false } = {}): Picture {
  return roundButton(flip ? 'previous' : 'next', { size, colour });
}

export const closeButton = (size = 84) => roundButton('close', { size, colour: colours.danger });

/** The frame of a level on the selection screen: its picture lies in the window, its name below. */
export function tile({
  width = 261,
  height = 353,
  colour = colours.frame,
}: Partial<Size> & { colour?: string } = {}): Picture {
  const { light, main, dark } = tones(colour);
  const window = { x: (width - 238) / 2, y: height / 2 - 44 - 113 };
  return draw(
    width,
    height,
    box(3, 10, width - 6, height - 10, 32, SHADOW),
    box(0, 0, width, height - 5, 32, dark),
    box(0, 0, width, height - 14, 32, down(light, main)),
    box(window.x - 5, window.y, 248, 236, 26, darker(main, 0.14)),
    box(window.x - 5, window.y - 5, 248, 236, 26, '#ffffff'),
    box(window.x + 2, window.y + 2, 234, 222, 20, down('#dff1ff', '#b5dcfa')),
  );
}
