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
  /** The number of the first round; entries before it are never played. */
  countsFrom?: 1;
  /** Touches work while the opponent speaks, and any of them brings the replies. */
  skips?: boolean;
  /** The replies come while the line is still heard, not after it. */
  asksAtOnce?: boolean;
  /** The subtitle bar makes room for the replies. */
  raisesBar?: boolean;
  /** The opponent's bubble goes as soon as the level tells anything. */
  clearsLine?: boolean;
  /** The first reply ends what the subtitle bar tells. */
  endsOpening?: boolean;
  /** No touches while the hero speaks, or until the next line. */
  holds?: 'reply' | 'round';

  /** Clips are named like the text that they speak, not by round and reply. */
  clipsByText?: boolean;
  /** What both play while they speak and afterwards, where that is special. */
  npc?: Speaker;
  hero?: Speaker;
  /** A right reply is greeted at once, if it is the first of its round's clips, or always. */
  chimes?: 'first' | 'always';

  /** Rounds in which the play switches make no reply right. */
  fairRounds?: readonly number[];
  /** The counter for money is never shown, or until the first wrong reply. */
  money?: 'never' | 'untilWrong';
  /** Wrong replies take no heart from the row. */
  keepsHearts?: boolean;
  /** Seconds between the reaction and the next line, by the reply or for single rounds. */
  pause: number | { right: number; wrong: number; rounds?: Readonly<Record<number, number>> };

  /** The lists that end the duel when all is answered and when no heart is left: "winGame" and "overGame". */
  won?: string;
  lost?: string;
  /** A wrong reply ends it at once with the list of its clip's suffix, or with the one above. */
  lostBy?: Readonly<Record<string, string>>;

  /** What happens in the picture: at the level's word, */
  opening?: readonly Cue[];
  /** when the opponent is about to speak, */
  line?: readonly Cue[];
  /** when he is heard, */
  heard?: readonly Cue[];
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

/** Without an animation he goes on with what he does. */
interface Speaker {
  talks?: Motion;
  rests?: Motion;
}

/** What changes at one moment. Names are fields of the duel's class, or things of the picture. */
export interface Cue extends Change {
  /** Seconds after the cue before it, */
  after?: number;
  /** or after the line that the cue before it speaks. */
  afterLine?: number;
  /** Only in this round or in such rounds, */
  round?: number | ((round: number) => boolean);
  /** and only while the duel stands so. */
  when?: readonly GAME_STATE_ENUM[];

  /** Told, so that the level brings them. */
  plays?: Readonly<Record<string, Motion>>;
  /** Clips and their volumes. */
  sounds?: Readonly<Record<string, number>>;
  music?: Readonly<Record<string, number>>;
  /** Comes to rest, unless he rests already. */
  idles?: Readonly<Record<string, string>>;
  /** Things that take touches from now on. */
  frees?: readonly string[];
  /** To the side that the figure is drawn for, or the other one. */
  faces?: Readonly<Record<string, 1 | -1>>;
  /** Who turn round. */
  turns?: readonly string[];
  /** Moves or fades evenly. */
  slides?: Readonly<Record<string, Partial<Vec2> & { opacity?: number; seconds: number }>>;
  /** A line in a bubble; the clip is named like the text unless told. */
  says?: { bubble: string; text: string; clip?: string };
}
