import type { Vec2 } from '#engine';
import type { Change } from '../script/looks';
import type { Motion } from '../script/pose';
import type { Reply } from '../script/rules';

export enum GAME_STATE_ENUM {
  RUNNING = 0,
  WIN = 1,
  FAIL = 2,
}

/** What sets one duel apart from the others. */
export interface DuelRules {
  /** Seconds from the level's word to the first line. */
  opensAfter?: number;
  /** The replies come while the line is still heard, not after it. */
  asksAtOnce?: boolean;
  /** The opponent's bubble goes as soon as the level tells anything. */
  clearsLine?: boolean;
  /** The hero is heard out: no touches meanwhile, and the subtitle line of the opening ends. */
  holdsReply?: boolean;
  /** The level's own chime greets a right reply at once, if it is the first of its round's clips. */
  chimes?: boolean;
  /** Rounds in which the play switches make no reply right. */
  fairRounds?: readonly number[];
  /** Wrong replies take no heart from the row. */
  keepsHearts?: boolean;
  /** Seconds between the reaction and the next line, by the reply or for single rounds. */
  pause: number | { right: number; wrong: number; rounds?: Readonly<Record<number, number>> };

  /** The list that ends a lost duel, by the clip of the last reply, where it is not always the same. */
  lostBy?: Readonly<Record<string, string>>;

  /** Animations of whoever speaks, where they have other names than usual. */
  npcTalks?: string;
  heroTalks?: Motion;

  /** What happens on the stage: at the level's word, */
  opening?: readonly Cue[];
  /** when the opponent begins to speak, */
  line?: readonly Cue[];
  /** when the replies come, */
  asking?: readonly Cue[];
  /** when the hero begins to speak, */
  reply?: readonly Cue[];
  /** after he was heard, */
  right?: readonly Cue[];
  wrong?: readonly Cue[];
  /** Where pictures are the replies, only the wrong ones whose clip is "2" have the reaction above. */
  wrong2?: readonly Cue[];
  /** before the next line, */
  rest?: readonly Cue[];
  /** and when a lost level goes on. Without it nobody revives. */
  revive?: readonly Cue[];

  /** Further words of the level. */
  words?: readonly Reply[];
}

/**
 * What changes at one moment. Names are fields of the duel's class, or things of the picture. Whoever plays is on the
 * stage.
 */
export interface Cue extends Change {
  /** Seconds after the cue before it, */
  after?: number;
  /** or after the line that the cue before it speaks. */
  afterLine?: number;
  /** Only in this round, */
  round?: number;
  /** and only while the duel stands so. */
  when?: readonly GAME_STATE_ENUM[];

  /** Told, so that the level brings them. */
  plays?: Readonly<Record<string, Motion>>;
  /** Clips and their volumes. */
  sounds?: Readonly<Record<string, number>>;
  /** Comes to rest, unless he rests already. */
  idles?: Readonly<Record<string, string>>;
  /** To the side that the figure is drawn for, or the other one. */
  faces?: Readonly<Record<string, 1 | -1>>;
  slides?: Readonly<Record<string, Partial<Vec2> & { seconds: number }>>;
  /** A line in a bubble; the clip is named like the text unless told. */
  says?: { bubble: string; text: string; clip?: string };
}
