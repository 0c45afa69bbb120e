import { Resvg } from '@resvg/resvg-js';
import { clamp } from '#engine';
import { ANSWER } from '../kit/answer';
import { sideOf, type Deed } from './deeds';
import type { Moment, Shown, Spot } from './filmRoad';
import { badge, badgeWidth, cutOut, font, RED, short, type Block } from './style';

const GAP = 12;
const PAPER = '#ffe9c4';
/** Sizes of a card, and how high the list may be with them: the first one that fits. */
const SIZES = [
  [124, 300],
  [104, 420],
  [88, ANSWER.height],
  [78, ANSWER.height],
  [68, ANSWER.height],
  [58, Infinity],
] as const;

/** Things that go to the same place, or places to which the same thing goes, or just touches one after another. */
interface Group {
  one?: Card;
  many: Card[];
}

interface Card {
  thing: Shown;
  moment: Moment;
  text: string;
  /** Others look like it: what lies around it is shown, too. */
  isAlike: boolean;
  /** Which of two such. */
  side: string;
}

/** What is done with what, in its order: for things that come one after another, or lie too thick for arrows. */
export function inList(deeds: readonly Deed[]): Block {
  const { groups, isFrom } = groupsOf(deeds);
  for (const [size, most] of SIZES) {
    const { width, height, drawing } = inRows(groups.map((group) => blockOf(group, isFrom, size)));
    const paper = `<rect width="${width}" height="${height}" fill="${PAPER}"/>`;
    if (height <= most && width <= ANSWER.width) return { width, height, drawing: paper + drawing };
  }
  throw new Error('A list has no end');
}

function groupsOf(deeds: readonly Deed[]): { groups: Group[]; isFrom: boolean } {
  const moves = deeds.filter(({ to }) => to);
  const count = (all: readonly (string | undefined)[]) => new Set(all).size;
  const isFrom = count(moves.map(({ on }) => on.name)) < count(moves.map(({ to }) => to?.name));
  const groups: Group[] = [];
  let isNew = false;
  for (const { on, to, text, moment, endsRound } of deeds) {
    const card = (thing: Shown, words = ''): Card => ({ thing, moment, text: words, ...amongOthers(thing, deeds) });
    const one = to && card(isFrom ? on : to);
    const each = card(isFrom && to ? to : on, text);
    const known = isNew ? undefined : groups.findLast((group) => group.one?.thing.name === one?.thing.name);
    const isNext = one !== undefined || known === groups.at(-1);
    if (known && isNext) known.many.push(each);
    else groups.push({ one, many: [each] });
    isNew = endsRound;
  }
  return { groups, isFrom };
}

/** Blocks side by side where there is room, each line in the middle. */
function inRows(blocks: readonly Block[]): Block {
  const rows: Block[][] = [];
  const widthOf = (row: readonly Block[]) => row.reduce((sum, { width }) => sum + width + GAP, GAP);
  for (const block of blocks) {
    const row = rows.at(-1);
    if (row && widthOf(row) + block.width + GAP <= ANSWER.width) row.push(block);
    else rows.push([block]);
  }
  const width = Math.ceil(Math.max(...rows.map(widthOf)));
  let y = GAP;
  const drawn = rows.flatMap((row) => {
    const height = Math.max(...row.map((block) => block.height));
    let x = (width - widthOf(row)) / 2 + GAP;
    const placed = row.map((block) => {
      const at = `translate(${short(x)} ${short(y + (height - block.height) / 2)})`;
      x += block.width + GAP;
      return `<g transform="${at}">${block.drawing}</g>`;
    });
    y += height + GAP;
    return placed;
  });
  return { width, height: Math.ceil(y), drawing: drawn.join('') };
}

const EDGE = 8;
const ARROW = 36;

function blockOf({ one, many }: Group, isFrom: boolean, size: number): Block {
  const { width: wide, height: high } = cardSize(many, size);
  const free = ANSWER.width - 2 * (GAP + EDGE) - (one ? size * 1.25 + ARROW : 0);
  const most = Math.max(1, Math.floor((free + GAP) / (wide + GAP)));
  const lines = Math.ceil(many.length / most);
  const columns = Math.ceil(many.length / lines);
  // Numbers in the middle of the height stand out towards the arrow.
  const way = ARROW + (isFrom && lines > 1 ? size * 0.2 : 0);
  const goal = one ? size * (lines > 1 ? 1.25 : 1) + ARROW - way : 0;
  const room = columns * (wide + GAP) - GAP;
  const inner = Math.max(lines * (high + GAP) - GAP, goal);
  const [width, height] = [room + (one ? goal + way : 0) + 2 * EDGE, inner + 2 * EDGE];
  const left = EDGE + (isFrom && one ? goal + way : 0);
  const top = EDGE + (inner - lines * (high + GAP) + GAP) / 2;
  const cards = many.map((card, i) => {
    const [x, y] = [left + (i % columns) * (wide + GAP), top + Math.floor(i / columns) * (high + GAP)];
    return draw(card, x, y, wide, high) + corner(card.text, x, y, Math.round(size * 0.25));
  });
  const paper = `<rect width="${short(width)}" height="${short(height)}" rx="${size / 4}" fill="#fff" opacity="0.5"/>`;
  const middle = height / 2;
  if (!one) return { width, height, drawing: paper + cards.join('') };
  const [goalAt, arrowAt] = isFrom ? [EDGE, EDGE + goal] : [left + room + ARROW, left + room];
  const goalCard = draw(one, goalAt, middle - goal / 2, goal, goal) + arrow(arrowAt + ARROW / 2, middle);
  return { width, height, drawing: paper + cards.join('') + goalCard };
}

/** A longer text begins where a number does. */
const corner = (text: string, x: number, y: number, size: number) => badge(text, x + badgeWidth(text, size) / 2 - size * 0.7, y, size);

function arrow(x: number, y: number): string {
  const path = `M${short(x - 13)} ${short(y - 6)}h11v-9l15 15l-15 15v-9h-11z`;
  return `<path d="${path}" fill="${RED}" stroke="${RED}" stroke-width="3" stroke-linejoin="round"/>`;
}

/** Words are wider than high, and whole people higher than wide; most cards of a group tell the shape of all. */
function cardSize(cards: readonly Card[], size: number): { width: number; height: number } {
  const shapes = cards.map(({ thing }) => thing.card.width / thing.card.height).sort((a, b) => a - b);
  const shape = shapes[Math.floor(shapes.length / 2)]!;
  if (shape > 3.5) return { width: size * 5.6, height: (size * 5.6) / Math.min(shape, 9) };
  if (shape < 0.6) return { width: size, height: size * 1.7 };
  return { width: shape > 1.7 ? size * 0.75 * shape : size, height: size };
}

function draw({ thing, moment, isAlike, side }: Card, left: number, top: number, width: number, height: number): string {
  const isPlace = thing.drawing === '';
  const isPhoto = isAlike || isPlace;
  const part = isPhoto ? around(thing, side, moment.area, width / height, isPlace) : framed(thing.card, width / height);
  const shown = isPhoto ? photo(moment) + (isPlace && !side ? ring(thing, part.width) : '') : thing.drawing;
  const { drawing } = cutOut(shown, part, width / part.width);
  const [x, y] = [short(left), short(top)];
  const frame = `width="${short(width)}" height="${short(height)}" rx="14"`;
  const tag = badge(side, width - height * 0.17, height * 0.84, Math.round(height * 0.27));
  const edge = `<rect ${frame} fill="none" stroke="#fff" stroke-width="5"/>`;
  return `<g transform="translate(${x} ${y})"><rect ${frame} fill="#fff"/>${drawing}${edge}${tag}</g>`;
}

/** Nothing but the scene shows where a place is. */
function ring({ x, y, width, height }: Spot, room: number): string {
  const radius = clamp(Math.min(width, height) * 0.45, room * 0.15, room * 0.36);
  const circle = `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="none"`;
  return `${circle} stroke="#fff" stroke-width="${short(room * 0.07)}"/>${circle} stroke="${RED}" stroke-width="${short(room * 0.035)}"/>`;
}

/** A bit more than the thing itself, in the card's shape, and away from the corner with the number. */
function framed({ x, y, width, height }: Spot, shape: number): Spot {
  const high = Math.max(40, height * 1.16, (width * 1.16) / shape);
  return { x: x - high * shape * 0.05, y: y - high * 0.05, width: high * shape, height: high };
}

/** A place with what lies around it; of one of two people the face. */
function around({ x, y, width, height }: Spot, side: string, area: Spot, shape: number, isPlace: boolean): Spot {
  const high = clamp(side ? width * 1.15 : Math.max(width, height) * (isPlace ? 1.8 : 1.1), 220, 600);
  const [right, low] = [(area.width - high * shape) / 2, (area.height - high) / 2];
  const middle = side ? y - Math.max(0, height - high) / 4 : y;
  return { x: clamp(x, area.x - right, area.x + right), y: clamp(middle, area.y - low, area.y + low), width: high * shape, height: high };
}

/** What it looks like, wherever it is and however it moves. */
const lookOf = ({ drawing }: Shown) => drawing.replace(/(matrix|translate)\([^)]*\)|id="[^"]*"|url\([^)]*\)/g, '');

/** Goals that look alike are told apart by what lies around them, and so are the two sides of a choice. */
function amongOthers(thing: Shown, deeds: readonly Deed[]): Pick<Card, 'isAlike' | 'side'> {
  const side = sideOf(thing.name);
  const things = deeds.flatMap(({ on, to }) => to ?? on);
  const other = side && things.find(({ name }) => name === side.other);
  const goals = deeds.flatMap(({ to }) => to ?? []);
  const isGoal = goals.some(({ name }) => name === thing.name);
  const isTwin = (one?: Shown | null) => one && one.name !== thing.name && one.id !== thing.id && lookOf(one) === lookOf(thing);
  const isAlike = Boolean(isTwin(other) || (isGoal && goals.some(isTwin)));
  return { isAlike, side: other && (isAlike || thing.face) ? side.text : '' };
}

const photos = new WeakMap<Moment, string>();

/** The whole scene as an image: the painter fails on parts that lie far from what it is to draw. */
function photo(moment: Moment): string {
  const known = photos.get(moment);
  if (known) return known;
  const { x, y, width, height } = moment.area;
  const { drawing } = cutOut(moment.scene, moment.area, 1);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  const image = new Resvg(svg, { fitTo: { mode: 'width', value: width }, font }).render().asPng();
  const at = `x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}"`;
  const drawn = `<image ${at} href="data:image/png;base64,${image.toString('base64')}"/>`;
  photos.set(moment, drawn);
  return drawn;
}
