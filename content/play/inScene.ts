import { ANSWER } from '../kit/answer';
import type { Deed } from './deeds';
import type { Seen, Shown, Spot } from './filmRoad';
import { Marks } from './Marks';
import { cutOut, type Block } from './style';

const MOST_ARROWS = 7;
/** From one thing. */
const MOST_FROM_ONE = 6;
/** What shows below the picture. */
const BELOW = '#b9e4f7';

/** All that is done in one room, marked there. Null where that would be a tangle. */
export function inScene(deeds: readonly Deed[], rooms: number): Block | null {
  const { scene, area, things, faces } = deeds[0]!.moment;
  if (!isPlain(deeds)) return null;
  const marks = new Marks(area, faces);
  const late: string[] = [];
  const at = (thing: Shown): Seen => {
    const there = things[thing.name];
    if (there?.id === thing.id) return there;
    late.push(thing.drawing);
    return thing;
  };
  for (const { on } of deeds) marks.avoid({ ...on, width: on.width * 0.7, height: on.height * 0.7 }, 1.5);
  for (const { on, to, order, text, moment } of deeds) {
    const from = at(on);
    const { x, y } = moment.way;
    const long = Math.max(1, 140 / Math.hypot(x, y));
    if (to) marks.arrow(from, at(to), text, deeds.filter((deed) => deed.to && deed.on.name === on.name).length > 1);
    // The arrow tells which way.
    else if (moment.do === 'swipe') marks.arrow(from, { x: from.x + x * long, y: from.y + y * long, width: 0, height: 0 }, order);
    else marks.ring(from, text, from.face);
  }
  if (marks.isTangled) return null;
  const drawn = marks.finish();
  const below = `<rect x="-375" y="-625" width="750" height="1700" fill="${BELOW}"/>`;
  const part = partOf(area, marks.reach, rooms);
  return cutOut(below + scene + late.join('') + drawn, part, Math.min(ANSWER.width / part.width, ANSWER.height / part.height));
}

/** Few arrows; nothing comes up in one place after another, or is touched again and again. */
function isPlain(deeds: readonly Deed[]): boolean {
  const { things, area } = deeds[0]!.moment;
  const named = new Map(deeds.flatMap(({ on, to }) => (to ? [on, to] : [on])).map((thing) => [thing.name, thing]));
  const all = [...named.values()];
  const covered = all.filter((thing) => !(thing.name in things) && all.some((other) => other !== thing && isNear(other, thing)));
  const again = (name: string) => deeds.filter(({ on, to }) => on.name === name && !to).length > 2;
  const arrows = deeds.filter(({ to }) => to);
  const isPile = arrows.some(({ on }) => arrows.filter((other) => other.on.name === on.name).length > MOST_FROM_ONE);
  const isBeside = ({ x, y }: Spot) => Math.abs(x - area.x) > area.width / 2 || Math.abs(y - area.y) > area.height / 2;
  if (all.some((thing) => isBeside(things[thing.name] ?? thing))) return false;
  if (arrows.length > MOST_ARROWS || isPile) return false;
  return covered.length < 2 && !deeds.some(({ on, moment }) => moment.isDealt || again(on.name));
}

const isNear = (a: Spot, b: Spot) => Math.abs(a.x - b.x) < (a.width + b.width) / 4 && Math.abs(a.y - b.y) < (a.height + b.height) / 4;

/** As much of the scene's height as the marks need. */
function partOf(area: Spot, { top, bottom }: { top: number; bottom: number }, rooms: number): Spot {
  const [highest, lowest] = [area.y - area.height / 2, area.y + area.height / 2];
  // The painter fails on parts that lie too far from what it draws.
  const height = Math.min(area.height, Math.max(rooms > 1 ? 430 : 600, bottom - top + 120));
  const from = Math.min(lowest - height, Math.max(highest, (top + bottom - height) / 2));
  return { ...area, y: from + height / 2, height };
}
