import type { DuelRules } from '../duel/DuelRules';

/** What duels that tell a story have in common. */
export const story = {
  opensAfter: 1,
  skips: true,
  raisesBar: true,
  clearsLine: true,
  endsOpening: true,
  chimes: 'first',
  fairRounds: [7],
  rest: [{ show: ['mainSpine'] }],
} satisfies Partial<DuelRules>;
