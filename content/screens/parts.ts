import { Align, InputBlocker, Layout, type Component, type ComponentClass } from '#engine';
import { colours, darker } from '../art/palette';
import * as art from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { box, down, line } from '../art/shapes';
import { sign, type SignName } from '../art/signs';
import {
  button,
  component,
  label,
  node,
  sprite,
  type Fields,
  type NodeProps,
  type NodeSource,
  type Part,
} from '../kit';

export const SCREEN = { width: 750, height: 1600 };
/** Larger than any window. */
export const EVERYWHERE = { width: 4000, height: 4000 };

export const INK = 0x4b2f3f;
export const WHITE = 0xffffff;

const number = (colour: string) => parseInt(colour.slice(1), 16);

/** Words on a button have a dark edge: of its own colour on these, violet on the others. */
const EDGES: Record<string, number> = {
  [colours.main]: 0x237a32,
  [colours.offer]: 0xa8620a,
  [colours.calm]: 0x12599f,
  [colours.danger]: 0xa3123c,
};
const edgeOf = (colour: string) => ({ color: EDGES[colour] ?? 0x5a4a6b, width: 5 });

/** What players are told at the start. */
export const HEALTH_NOTICE = `抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。
适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。`;

/** Dims what lies below and keeps touches off it. */
export function dim(opacity = 150, ...parts: Part[]): NodeSource {
  const night = draw(8, 8, box(0, 0, 8, 8, 0, '#2d1d45'));
  return node('mask', { ...EVERYWHERE, opacity }, component(InputBlocker), sprite(night, { sizeMode: 'custom' }), parts);
}

interface WordButton extends NodeProps {
  colour?: string;
  sign?: SignName;
  /** It costs a video. */
  video?: boolean;
  size?: number;
  width?: number;
  height?: number;
}

/** A button with words that calls a method of its screen. */
export function wordButton(
  name: string,
  text: string,
  method: string,
  look: WordButton = {},
  ...parts: Part[]
): NodeSource {
  const { colour = colours.main, sign, video, size = 44, width = 320, height = 116, ...place } = look;
  const picture = art.button({ width, height, colour, sign, signAt: sign ? 'left' : undefined, video });
  const words = node(
    'words',
    { x: sign ? height * 0.3 : 0, y: 8, width: width - (sign ? height * 1.3 : 50), height: height * 0.7, color: WHITE },
    label(text, { size, overflow: 'shrink', outline: edgeOf(colour) }),
  );
  return node(name, place, sprite(picture), button(method), words, parts);
}

interface SignButton extends NodeProps {
  colour?: string;
  video?: boolean;
  size?: number;
  /** A word below the sign. */
  text?: string;
}

/** A round button with a sign, and a word below it where the sign alone is not enough. */
export function signButton(
  name: string,
  sign: SignName,
  method: string,
  look: SignButton = {},
  ...parts: Part[]
): NodeSource {
  const { colour, video, size = 96, text, ...place } = look;
  const word = text
    ? node('word', { y: -size / 2 - 8, color: WHITE }, label(text, { size: 26, outline: { color: INK, width: 5 } }))
    : null;
  return node(name, place, sprite(art.roundButton(sign, { size, colour, video })), button(method), word, parts);
}

/** A title on a ribbon. */
export function title(text: string, place: NodeProps = {}, colour: string = colours.red): NodeSource {
  const words = label(text, {
    size: 50,
    overflow: 'shrink',
    outline: { color: number(darker(colour, 0.55)), width: 6 },
  });
  return node(
    'title',
    place,
    sprite(art.ribbon({ width: 460, colour })),
    node('words', { y: 14, width: 330, height: 64, color: WHITE }, words),
  );
}

interface Board {
  title: string;
  height: number;
  width?: number;
  colour?: string;
  /** The method of a cross in the corner. */
  close?: string;
}

/** A sheet of paper with its title on a ribbon. */
export function board(name: string, look: Board, ...parts: Part[]): NodeSource {
  const { width = 620, height, colour = colours.red, close } = look;
  const place = { x: width / 2 - 26, y: height / 2 - 20 };
  const cross = close ? node('closeBtn', place, sprite(art.closeButton()), button(close)) : null;
  const ribbon = title(look.title, { y: height / 2 - 8 }, colour);
  return node(
    name,
    { width, height },
    component(InputBlocker),
    sprite(art.panel({ width, height })),
    parts,
    ribbon,
    cross,
  );
}

interface Popup<T extends Component> extends Board {
  fields?: Fields<T>;
  /** A tap beside the board closes it too. */
  light?: boolean;
}

/** A popup: a dimmed game, and a board that drops in. */
export function popup<T extends Component>(
  type: ComponentClass<T>,
  name: string,
  look: Popup<T>,
  ...parts: Part[]
): NodeSource {
  const { fields = {}, light } = look;
  return node(
    name,
    SCREEN,
    component(type, fields as Fields<T>),
    dim(150, light && beside),
    board('bg', look, ...parts),
  );
}

/** For what lies beside a board. */
export const beside = button('clickBtnClose', { pressScale: 1 });

/** What pays for a video. */
export function freeCard(width: number): Picture {
  const { svg } = draw(
    200,
    140,
    box(4, 10, 192, 130, 24, '#b0660c'),
    box(4, 4, 192, 126, 24, down('#ffe27a', colours.offer)),
    box(14, 14, 172, 106, 16, '#fff6d6'),
    place(sign('film', { size: 84, colour: colours.red, on: '#fff6d6' }), 58, 25),
    line('M62 100 L138 32', '#fff6d6', 20),
    line('M62 100 L138 32', colours.orange, 9),
  );
  return { svg, width, height: width * 0.7 };
}

/** Words on paper that fit a box. */
export function text(
  name: string,
  words: string,
  place: NodeProps & { size?: number; align?: 'left' },
  ...parts: Part[]
): NodeSource {
  const { size = 40, align, ...rest } = place;
  const overflow = rest.width && rest.height ? 'shrink' : rest.width ? 'wrap' : 'none';
  return node(name, { color: INK, ...rest }, label(words, { size, overflow, align }), parts);
}

/** Nodes side by side around a place; hidden ones take no room. */
export function row({ spacing, ...place }: NodeProps & { spacing: number }, ...parts: Part[]): NodeSource {
  return node('row', { height: 100, ...place }, component(Layout, { spacing }), parts);
}

/** Keeps a node at the edges of what the window shows. */
export const at = (edges: Fields<Align>) => component(Align, edges);
