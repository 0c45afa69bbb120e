/*
 * Makes the things for a desk where visitors are let in or turned away. A pass is drawn paper with
 * text nodes laid over it, and it hangs in "shenfenzheng", a thing the level must bring itself.
 * The two paddles lie in a holder that starts hidden, and tapping them calls "agree" or "reject".
 */
import type { FigureRecord } from '../../art/figure';
import { lighter } from '../../art/palette';
import { draw, place as put } from '../../art/picture';
import { box, disc, inside, line } from '../../art/shapes';
import { headOf } from '../../art/wardrobe';
import { node, type Part } from '../node';
import { button, label } from '../widgets';
import { area, prop, type Place, type Thing } from './things';

interface Pass {
  title: string;
  colour: string;
  rows: readonly string[];
  /** In small letters, below. */
  note?: string;
}

/** What a visitor shows at the desk: a photograph and what it says. */
export function pass(who: FigureRecord, { title, colour, rows, note }: Pass, place: Place, ...parts: Part[]): Thing {
  // One shape serves twice: as the photo's backdrop and as the frame that holds the head.
  const photo = box(24, 76, 150, 178, 14, lighter(colour, 0.7));
  const paper = draw(
    460,
    290,
    box(4, 10, 456, 280, 26, '#3a1f4d2b'),
    box(0, 0, 460, 280, 26, colour),
    box(0, 52, 460, 222, [0, 0, 26, 26], '#fffdf6'),
    photo,
    inside(photo, put(headOf(who), -26, 70, { width: 250 })),
  );
  // Rows are centred at 42, -22 and -86; a note sits at -98, so beside one there is room for two
  // rows only.
  const row = (text: string, y: number, size = 36) => node('行', { x: 92, y }, label(text, { size, color: 0x4b2f3f }));
  return prop(
    paper,
    { inside: 'shenfenzheng', hidden: true, ...place },
    parts,
    node(
      '字面',
      { scale: (place.width ?? paper.width) / paper.width },
      node('题', { y: 120 }, label(title, { size: 30, color: 0xffffff })),
      rows.map((text, i) => row(text, 42 - i * 64)),
      note !== undefined && row(note, -98, 23),
    ),
  );
}

const paddle = (colour: string, sign: string) =>
  draw(
    200,
    270,
    box(84, 170, 32, 100, 14, '#b9855a'),
    disc(100, 104, 98, '#ffffff'),
    disc(100, 104, 86, colour),
    line(sign, '#ffffff', 22),
  );

/** The paddles that let somebody in or turn him away. */
export const paddles = ({ y = -450, apart = 270, width = 200 } = {}): Record<'按钮区域' | '绿牌' | '红牌', Thing> => {
  // With the defaults the paddles stand at -135 and 135, and the holder's width of 470 just
  // reaches their outer edges.
  const at = (x: number) => ({ inside: '按钮区域', x, width });
  return {
    按钮区域: area({ y, width: apart + width, height: width * 1.35, hidden: true }),
    绿牌: prop(paddle('#43c94b', 'M62 106l26 28l52 -58'), at(-apart / 2), button('agree')),
    红牌: prop(paddle('#f8394b', 'M68 72l64 64M132 72l-64 64'), at(apart / 2), button('reject')),
  };
};
