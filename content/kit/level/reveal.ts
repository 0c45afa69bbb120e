import type { Picture } from '../../art/picture';
import { ref } from '../node';
import { finish, hide, moveHome, say, show, sound, wait, warning, type Act, type Acts } from './acts';
import { drag } from './road';
import { fitted } from './slots';
import { area, caption, prop, type Thing } from './things';
import { dropped, type Rule } from './touches';

/** What a thing looks like, whose it is, what he says to it, what it changes, and what the other one says. */
type Offer<P extends string, N extends string> = readonly [
  picture: Picture,
  owner: P,
  thanks: string,
  change?: Acts<N, never, never>,
  refusal?: string,
];

interface Offering<P extends string> {
  /** The two, with where they stand and what each says to things that are not his. */
  people: Readonly<Record<P, { x: number; y: number; refuses: string }>>;
  /** What the player reads under a thing, where its name does not say it. */
  labels?: Readonly<Record<string, string>>;
  /** Small pictures of the used things, called like them with this behind, over their owners or thrown away. Some need none. */
  marks?: { suffix: string; lie: 'kept' | 'thrown'; without?: readonly string[] };
  y?: number;
  side?: number;
}

/**
 * Things that are shown one after another, and each belongs to one of two. Whoever gets a wrong thing refuses it once;
 * who insists loses.
 */
export function offered<const G extends string, const P extends string, const N extends string = never>(
  offers: Readonly<Record<G, Offer<NoInfer<P>, N>>>,
  { people, labels = {}, marks, y = -500, side = 130 }: Offering<P>,
) {
  // Inside, names are just names; what comes out knows them again.
  const all: Readonly<Record<string, Offer<string, string>>> = offers;
  const sides: Readonly<Record<string, Offering<P>['people'][P]>> = people;
  const names = Object.keys(all);
  const who = Object.keys(sides);
  const otherThan = (one: string) => who.find((each) => each !== one)!;
  const asks = who.map((one) => `先问${one}` as const);

  const things = names.map((name): [string, Thing] => {
    const picture = all[name]![0];
    const words = caption(labels[name] ?? name, -side / 2 - 6, 34, 0x4a2f5a);
    return [name, prop(picture, { inside: '道具', ...fitted(picture, side), hidden: true }, words)];
  });
  const doubts = who.map((one): [string, Thing] => [`先问${one}`, area({ ...place(sides[one]!), width: 230, height: 430 })]);

  const marked = marks ? names.filter((name) => !marks.without?.includes(name)) : [];
  const markOf = (name: string): [string, Thing] => {
    const [picture, owner] = all[name]!;
    const { x, y } = sides[marks!.lie === 'kept' ? owner : otherThan(owner)]!;
    const nth = names.filter((each) => all[each]![1] === owner).indexOf(name);
    const at = marks!.lie === 'kept' ? { x: x + ((nth % 4) - 1.5) * 78, y: 560 - Math.floor(nth / 4) * 78 } : { x, y: y - 215 };
    return [name + marks!.suffix, prop(picture, { ...at, width: 68, hidden: true })];
  };

  const rulesOf = (name: string, nth: number): Rule<string, string, never>[] => {
    const [, owner, thanks, change = [], refusal] = all[name]!;
    const other = otherThan(owner);
    const refuses = refusal ?? sides[other]!.refuses;
    const isLast = nth === names.length;
    return [
      dropped(
        owner,
        {},
        hide(name),
        moveHome(name, 0),
        sound('magic'),
        finish('state_1'),
        show(...asks),
        marks?.lie === 'kept' && marked.includes(name) ? show(name + marks.suffix) : [],
        change,
        isLast ? [] : finish('道具开启'),
        say(owner, thanks, 'happy'),
        isLast ? [wait(0.4), finish('updateGame')] : [],
      ),
      dropped(`先问${other}`, {}, hide(`先问${other}`), sound('boing'), moveHome(name, 0.2), warning(say(other, refuses, 'surprised'))),
      dropped(
        other,
        {},
        hide(name),
        moveHome(name, 0),
        sound('wrong'),
        finish('state_-1'),
        say(other, refuses, 'angry'),
        finish('updateGame'),
      ),
    ];
  };

  const [first] = names;
  const wrongly = otherThan(all[first!]![1]);
  return {
    things: {
      道具: area({ y, width: 1, height: 1 }),
      ...Object.fromEntries([...things, ...doubts, ...marked.map(markOf)]),
    } as Record<'道具' | G | `先问${P}`, Thing>,
    items: Object.fromEntries(names.map((name, i) => [name, rulesOf(name, i + 1)])) as unknown as Record<G, Rule<never, never, never>[]>,
    /** For the script. */
    places: { daoju: ref('道具') },
    states: { win: names.map((_, i) => `${i + 1}`), other: names.map((_, i) => `-${i + 1}`) },
    answer: who.map((one) => names.filter((name) => all[name]![1] === one).map((name) => labels[name] ?? name)),
    /** After a revive each of them refuses once more. */
    again: show(...asks) as Act<`先问${P}`, never, never>[],
    roads: {
      win: names.map((name) => drag(name, all[name]![1])),
      lose: [drag(first!, wrongly), drag(first!, wrongly)],
    },
  };
}

const place = ({ x, y }: { x: number; y: number }) => ({ x, y });
