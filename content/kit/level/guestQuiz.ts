import type { Vec2 } from '#engine';
import { ask, fadeTo, finish, hide, lose, meanwhile, moveTo, play, put, run, show, wait, win, type Act, type Acts } from './acts';
import { answers } from './panelQuiz';
import { tap } from './road';
import { tapped, type Rule } from './touches';
import { READ } from './turns';

/** What the button says, and what comes of it. */
export type Reply = readonly [says: string, ...acts: readonly Acts[]];

/** Somebody who comes in with a question. The right reply stands first. */
export interface Visit {
  begins: string;
  replies: readonly [Reply, Reply, Reply];
}

interface Manner {
  /** Where they stop. */
  to: Vec2;
  /** The first wrong reply only makes somebody doubt; the second one loses. */
  doubts: readonly Acts[];
}

const DOUBT = '疑心';
const OUTSIDE = -560;

type Nth = 1 | 2 | 3 | 4 | 5 | 6;

/** Questions for a level whose script calls the visitors in again after a revive. */
export function visits<const G extends string>(guests: Readonly<Record<G, Visit>>, { to, doubts }: Manner) {
  const all = Object.entries<Visit>(guests).map(([guest, { begins, replies }], i) => ({
    guest,
    replies,
    // The answers can be read with it.
    asks: ask(guest, begins, 'happy'),
    nth: i + 1,
    panel: `问${guest}`,
  }));
  const named = (guest: string, i: number) => `${guest}${i + 1}`;
  const lists = all.map(({ guest, asks, nth, panel }): [string, Acts[]] => [
    `TiMu_${nth}`,
    [
      finish('第几题'),
      show(guest),
      put(guest, { x: OUTSIDE, y: to.y }),
      play(guest, '跑'),
      moveTo(guest, to, 0.5),
      play(guest, '待机'),
      meanwhile(asks),
      wait(READ),
      show(panel),
      fadeTo(panel, 255, 0.25),
    ],
  ]);
  // Whoever waits says again what he has said.
  const waiting = all.map(({ guest, asks }): [string, Rule[]] => [guest, [tapped({}, asks)]]);
  const items = all.flatMap(({ guest, asks, replies, nth, panel }) =>
    replies.map(([, ...acts], i): [string, Rule[]] => {
      const name = named(guest, i);
      const goes = [play(guest, '跑'), moveTo(guest, { x: OUTSIDE, y: to.y }, 0.4), hide(guest)];
      const next: Act = nth < all.length ? run(`TiMu_${nth + 1}`) : win();
      if (i === 0) return [name, [tapped({}, hide(panel), ...acts, goes, next)]];
      return [
        name,
        [
          tapped({ if: [DOUBT] }, hide(panel), ...acts, lose()),
          tapped({ adds: [DOUBT] }, hide(panel, name), ...acts, ...doubts, play(guest, '待机'), meanwhile(asks), show(panel)),
        ],
      ];
    }),
  );
  const said = all.map(({ guest, panel, replies }) => [panel, Object.fromEntries(replies.map(([text], i) => [named(guest, i), text]))]);
  return {
    panels: answers('选项', Object.fromEntries(said)),
    items: Object.fromEntries([...waiting, ...items]) as Record<never, Rule<never, never, never>[]>,
    lists: Object.fromEntries(lists) as unknown as Record<`TiMu_${Nth}`, readonly Acts<never, never, never>[]>,
    states: { other: [DOUBT] } as const,
    roads: {
      win: all.map(({ guest }) => tap(named(guest, 0))),
      lose: [tap(named(all[0]!.guest, 0)), tap(named(all[1]!.guest, 1)), tap(named(all[1]!.guest, 2))],
    },
  };
}
