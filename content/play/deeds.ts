import type { Moment, Shown } from './filmRoad';

/** Something that the player does, as the answer tells it. */
export interface Deed {
  readonly moment: Moment;
  readonly on: Shown;
  /** Where it goes, or what is chosen for it. */
  to?: Shown;
  /** How often. */
  times: number;
  /** Its number, where there is an order. */
  order: string;
  /** This, and how it is done. */
  text: string;
  /** A round ends with it: a name is written letter by letter, and then read. */
  endsRound: boolean;
}

/** What a number alone would not tell. */
function wayOf({ do: how, way: { x, y } }: Moment): string {
  if (how === 'pinch') return x > 0 ? '放大' : '缩小';
  if (how === 'swipe') return Math.abs(x) > Math.abs(y) ? (x > 0 ? '右划' : '左划') : y > 0 ? '下划' : '上划';
  return how === 'hold' ? '按住' : how === 'rub' ? '擦' : '';
}

/** What the player does, in order. The same again counts as once more; a choice belongs to what it is made for. */
export function deedsOf(moments: readonly Moment[]): Deed[] {
  const deeds: Deed[] = [];
  for (const moment of moments) {
    const last = deeds.at(-1);
    if (last && isSame(last.moment, moment)) last.times += moment.times;
    else deeds.push({ moment, on: moment.on, to: moment.to, times: moment.times, order: '', text: '', endsRound: false });
  }
  const choices = choicesIn(deeds);
  const ends = endsIn(deeds);
  const told = deeds.filter(({ on, to }, i) => {
    const before = deeds[i - 1];
    if (choices.has(on.name)) before!.to = on;
    else if (!to && ends.has(on.name)) before!.endsRound = true;
    else return true;
    return false;
  });
  told.forEach((deed, i) => {
    const { moment, times } = deed;
    deed.order = moment.isDealt ? '' : `${i + 1}`;
    deed.text = deed.order + (times > 1 ? `×${times}` : wayOf(moment));
  });
  return told;
}

/** What looks different may be another question. */
const isSame = (one: Moment, other: Moment) =>
  one.do === other.do &&
  (one.do === 'tap' || one.do === 'drag') &&
  one.on.name === other.on.name &&
  one.to?.name === other.to?.name &&
  one.on.drawing === other.on.drawing &&
  !sideOf(one.on.name);

const SIDES: readonly (readonly [one: RegExp, other: string, text: string])[] = [
  [/左/, '右', '左'],
  [/右/, '左', '右'],
  [/left/, 'right', '左'],
  [/right/, 'left', '右'],
];

/** For one of two: which it is, and the name of the other. */
export function sideOf(name: string): { text: string; other: string } | null {
  const [one, other, text] = SIDES.find(([each]) => each.test(name)) ?? [];
  return one ? { text: text!, other: name.replace(one, other!) } : null;
}

/** What is tapped each time after something else that is touched only once. */
function choicesIn(deeds: readonly Deed[]): ReadonlySet<string> {
  const taps = new Map<string, number[]>();
  deeds.forEach(({ on }, i) => taps.set(on.name, [...(taps.get(on.name) ?? []), i]));
  const isClue = (deed?: Deed) => deed && !deed.to && taps.get(deed.on.name)!.length === 1;
  const isChoice = (places: readonly number[]) =>
    places.length > 1 && places.every((i) => deeds[i]!.moment.do === 'tap' && isClue(deeds[i - 1]));
  return new Set([...taps].filter(([, places]) => isChoice(places)).map(([name]) => name));
}

/** What is tapped each time after something was put somewhere. */
function endsIn(deeds: readonly Deed[]): ReadonlySet<string> {
  const taps = deeds.flatMap(({ on, to }, i) => (to ? [] : [[on.name, deeds[i - 1]?.to !== undefined] as const]));
  const rounds = (name: string) => taps.filter(([other]) => other === name);
  return new Set(taps.flatMap(([name]) => (rounds(name).length > 2 && rounds(name).every(([, ends]) => ends) ? [name] : [])));
}
