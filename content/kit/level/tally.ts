import { icon } from '../../art/icons';
import { darker } from '../../art/palette';
import { draw } from '../../art/picture';
import { box, disc } from '../../art/shapes';
import { hide, popUp } from './acts';
import { prop, type Thing } from './things';

const STEP = 62;

interface Board {
  y: number;
  colour: string;
  /** A revive asks the first wrong round again and all after it: their old marks go. */
  asksOn?: boolean;
}

/** A lamp for each round, which gets a star or a cross: the player sees at once what went wrong, though the end comes later. */
export function tally<const R extends string>(rounds: readonly R[], { y, colour, asksOn = false }: Board) {
  const width = rounds.length * STEP + 28;
  const placeOf = (i: number) => (i - (rounds.length - 1) / 2) * STEP;
  const board = draw(
    width,
    76,
    box(0, 6, width, 70, 35, darker(colour, 0.4)),
    box(0, 0, width, 70, 35, colour),
    rounds.map((_, i) => disc(width / 2 + placeOf(i), 35, 25, darker(colour, 0.35))),
  );
  const marks = rounds.flatMap((round, i) => {
    const place = { inside: '成绩', x: placeOf(i), y: 3, width: 50, hidden: true };
    return [[`星${round}`, prop(icon('star'), place)], [`叉${round}`, prop(icon('cross-mark'), place)]] as const;
  });
  const anew = (round: R) => (asksOn ? hide(...rounds.slice(rounds.indexOf(round)).flatMap((each) => [`星${each}`, `叉${each}`] as const)) : []);
  return {
    things: { 成绩: prop(board, { y }), ...Object.fromEntries(marks) } as Record<'成绩' | `星${R}` | `叉${R}`, Thing>,
    right: <const T extends R>(round: T) => [...anew(round), ...popUp(`星${round}`)],
    wrong: <const T extends R>(round: T) => [...anew(round), ...popUp(`叉${round}`)],
  };
}
