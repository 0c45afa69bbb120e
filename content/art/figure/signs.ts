/*
 * Builds small SVG symbols around a shared origin at 0 0, one function per key. The functions take
 * no arguments and keep no state; colours and sizes are fixed in them. Shapes in a list paint in
 * order, so highlights and centres come after what they lie on.
 */
import { disc, line, oval, path, type Shape } from '../shapes';
import { both, heart } from './face';

/** What comics draw around a head to tell how somebody feels. */
export const signs = {
  tear: () => [
    path('M0 -15C8 -4 11 1 11 6A11 11 0 0 1 -11 6C-11 1 -8 -4 0 -15z', '#5fc0ff'),
    oval(-4, 6, 2.6, 4.6, '#d6f0ff'),
  ],
  sweat: () => [
    path('M0 -20C10 -6 13 1 13 8A13 13 0 0 1 -13 8C-13 1 -10 -6 0 -20z', '#7fd0ff'),
    oval(-5, 8, 3, 5.5, '#e2f5ff'),
  ],
  // The rectangle spans x -14 to 17 down to y 14, where both outer discs end, and closes the
  // notches between the discs into a flat base.
  steam: () => [
    disc(-14, 3, 11, '#ffffff'),
    disc(2, -5, 15, '#ffffff'),
    disc(17, 4, 10, '#ffffff'),
    path('M-14 2h31v12h-31z', '#ffffff'),
  ],
  // One bent stroke in the upper right corner is turned by 0, 90, 180 and 270 degrees.
  vein: () =>
    [0, 1, 2, 3].map((i) => `<g transform="rotate(${i * 90})">${line('M6 -19Q5 -6 19 -6', '#f8394b', 7)}</g>`),
  heart: () => [heart(0, 0, 17, '#ff4f76'), oval(-9, -8, 4, 3, '#ffc2d0')],
  star: () => path('M0 -17L5 -6L17 -5L8 4L11 16L0 10L-11 16L-8 4L-17 -5L-5 -6z', '#ffd02f'),
  spark: () => path('M0 -18Q3 -3 18 0Q3 3 0 18Q-3 3 -18 0Q-3 -3 0 -18z', '#ffe066'),
  bolt: () => path('M8 -40L-20 6H-3L-10 40L22 -10H4L16 -40z', '#ffd02f'),
  question: () => [line('M-12 -14Q-12 -28 1 -28Q15 -27 14 -14Q13 -5 1 0V7', '#5a86f5', 9), disc(1, 22, 6, '#5a86f5')],
  shock: () => [path('M-7 -30Q0 -34 7 -30L4 6Q0 9 -4 6z', '#f8394b'), disc(0, 20, 6.5, '#f8394b')],
  bulb: () => [disc(0, -8, 19, '#ffe066'), oval(-7, -14, 4, 6, '#fffbe0'), path('M-8 9h16v9q-8 7 -16 0z', '#a9a3b8')],
  sleep: () => line('M-11 -12H11L-11 12H11', '#5a86f5', 7),
  note: () => [
    line('M-6 12V-17L14 -22V6', '#f0567a', 5.5),
    oval(-12, 13, 8, 6.5, '#f0567a'),
    oval(8, 8, 8, 6.5, '#f0567a'),
  ],
  gloom: () => [-24, -8, 8, 24].map((x, i) => line(`M${x} -20V${i % 2 ? 6 : 18}`, '#6f78b5', 5)),
  puff: () => [line('M-14 0q8 -9 15 0', '#b9b2c4', 5), disc(9, -2, 7, '#e6e0ec'), disc(18, 1, 5, '#e6e0ec')],
  // 1.2566 is a fifth of a full turn in radians.
  flower: () => [
    [0, 1, 2, 3, 4].map((i) => disc(Math.sin(i * 1.2566) * 9, -Math.cos(i * 1.2566) * 9, 7, '#ff9fc2')),
    disc(0, 0, 6, '#ffe066'),
  ],
  lines: () => both((side) => [line(`M${side * 8} -8L${side * 24} -20M${side * 12} 0H${side * 28}`, '#f8a03a', 5)]),
} satisfies Record<string, () => Shape>;

export type SignName = keyof typeof signs;
