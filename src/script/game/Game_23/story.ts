import type { DuelRules } from '../duel/DuelRules';

/** What duels that tell a story have in common. */
export const story = {
  opensAfter: 1,
  clearsLine: true,
  holdsReply: true,
  chimes: true,
  fairRounds: [7],
} satisfies Partial<DuelRules>;
