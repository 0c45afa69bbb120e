import type { SoundRecipe } from '../../../src/engine/audio/recipes';
import type { MusicMood } from '../../../src/engine/audio/synth/music';
import type { LvJson } from '../../../src/script/game/LvJson';
import type { Picture } from '../assets';
import type { BundleSource } from '../bundle';
import type { Part } from '../node';
import type { Cast } from '../snapshot';
import type { Acts } from './acts';
import type { Roads } from './road';
import type { Things } from './things';
import type { Touch } from './touches';

/** Nodes that every level has beside its things, and the pages or layers of some, with the arrows between pages. */
type Given = 'viewBg' | 'huaPre' | 'maskNode' | `bg_${number}` | 'btnLeft' | 'btnRight';
export type OneOrMore<T> = T | readonly T[];

/** What every level sheet tells. T are its things, L its lists, S its states; B are other names that acts may change. */
export interface Sheet<T extends Things, L extends string, S extends string, B extends string = never> {
  /** The name on the tile, and the task over the picture. */
  name: string;
  title: string;
  isNew?: boolean;
  isHot?: boolean;
  recommend?: boolean;

  /** One hint for all, or one for each step of the story: [state, hint], in solving order. */
  hint: string | StepHints<NoInfer<S> | typeof LAST_DEED>;
  /** What helps on once the story has taken a detour. */
  detourHint?: StepHints<NoInfer<S>>;
  answer?: readonly string[];
  /** The build draws the winning road over these words, unless there are pictures for it. */
  answerPictures?: readonly Picture[];
  /** The drawing shows these touches only, each with how that thing looks then. */
  answerShows?: { [K in keyof NoInfer<T>]?: Name<NoInfer<T>> };
  /** Chance deals the places: the drawing shows none. */
  isDealt?: boolean;

  room: Picture;
  things: T;
  /** Who only comes later but belongs on the level's tile. */
  tile?: { [K in keyof NoInfer<T>]?: Cast[string] };
  /** Its mood. Where the level's script starts it again: also the name and the volume that this asks for. */
  music?: MusicMood | readonly [clip: string, mood: MusicMood, volume?: number];

  /** Played once when the level begins. The lines at its end are dropped when the player acts: what he needs comes first. */
  start?: readonly Acts<Name<NoInfer<T>>, NoInfer<L>, NoInfer<S>>[];
  touches?: { [K in keyof NoInfer<T>]?: OneOrMore<Touch<Name<NoInfer<T>>, NoInfer<L> | Ends, NoInfer<S>>> };
  /** Acts under a name, for several callers or for the level's script. */
  lists?: Record<L, readonly Acts<Name<NoInfer<T>> | NoInfer<B>, string, NoInfer<S>>[]>;

  /** What plays when the level is won, lost, or goes on after a revive. The result screen follows by itself. */
  won: readonly Acts<Name<NoInfer<T>> | NoInfer<B>, NoInfer<L>, NoInfer<S>>[];
  lost: readonly Acts<Name<NoInfer<T>> | NoInfer<B>, NoInfer<L>, NoInfer<S>>[];
  revived?: readonly Acts<Name<NoInfer<T>> | NoInfer<B>, NoInfer<L>, NoInfer<S>>[];
  /** What a revive undoes before the level's script brings back what was reached. */
  undone?: readonly Acts<Name<NoInfer<T>>, NoInfer<L>, NoInfer<S>>[];

  /** The states that win together, those that spoil an attempt, and any others. */
  states?: { win?: readonly S[]; lose?: readonly S[]; detour?: readonly S[]; other?: readonly S[] };

  /** The rest of the level data, as it is: countdown, allowed moves, counters, closing talk … */
  data?: Partial<LvJson>;
  /** Lists that these data name. */
  runs?: readonly string[];
  /** Components on the picture itself, such as the level's script. */
  script?: Part;
  /** Further assets of the bundle. */
  more?: Omit<BundleSource, 'name'>;
  /** Clips that the data or a script name beside those of the acts. */
  sounds?: Record<string, SoundRecipe>;

  /** Some levels are never lost: the player runs out of moves. */
  lostOn?: LostOn;
  roads: Roads<Name<NoInfer<T>> | (string & {})>;
}

/** Stands for what ends the level: nothing ever reaches it, so its hint stays when everything before it is done. */
export const LAST_DEED = '最后一步';

/** In solving order: the first one whose state is not reached helps. */
export type StepHints<S extends string = string> = readonly (readonly [state: S, hint: string])[];

export type Name<T> = (keyof T & string) | Given;
export type Ends = 'winGameAni' | 'overGameAni';

export type LostOn = 'OverUI' | 'ReviveUI' | 'StepUI' | 'TimeUI';
