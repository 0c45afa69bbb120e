export interface Voice {
  /** Hz */
  pitch: number;
  /** A small throat sounds bright: 1 is a man's, a child's is 1.2. */
  throat: number;
  /** Semitones up and down while speaking. */
  melody: number;
  breath?: number;
  rough?: number;
  tremble?: number;
  /** Others than people say only this. */
  says?: readonly string[];
  /** For that they take so many characters' time, and are silent in a part of it. */
  lasts?: number;
  pause?: number;
}

export const voices = {
  girl: { pitch: 325, throat: 1.2, melody: 3.4, breath: 0.1 },
  boy: { pitch: 285, throat: 1.15, melody: 3, breath: 0.06, rough: 0.05 },
  baby: { pitch: 430, throat: 1.4, melody: 4, breath: 0.08 },
  woman: { pitch: 235, throat: 1.1, melody: 3, breath: 0.08 },
  man: { pitch: 138, throat: 0.98, melody: 2.8, breath: 0.04, rough: 0.08 },
  granny: { pitch: 215, throat: 1.08, melody: 3.2, breath: 0.14, rough: 0.3, tremble: 0.7 },
  grandpa: { pitch: 122, throat: 0.95, melody: 2.8, breath: 0.12, rough: 0.35, tremble: 0.6 },
  monster: { pitch: 78, throat: 0.74, melody: 3, breath: 0.1, rough: 0.7 },
  robot: { pitch: 165, throat: 1, melody: 0, rough: 0.6 },
  ghost: { pitch: 260, throat: 0.95, melody: 5, breath: 0.35, tremble: 1.3, says: ['u', 'uou', 'ou'], lasts: 3 },
  dog: { pitch: 210, throat: 0.9, melody: 3, rough: 0.5, says: ['uao', 'uau'], lasts: 1.5, pause: 0.4 },
  cat: { pitch: 500, throat: 1.35, melody: 2.5, tremble: 0.3, says: ['iau', 'niao'], lasts: 2.5, pause: 0.2 },
  duck: { pitch: 250, throat: 1.3, melody: 1.5, rough: 0.85, says: ['ae', 'uae'], lasts: 1.2, pause: 0.35 },
  pig: { pitch: 105, throat: 1.05, melody: 2, breath: 0.35, rough: 0.9, says: ['onon', 'o'], lasts: 1.4, pause: 0.3 },
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof voices;

/** What a mood adds to a voice. */
export interface Temper {
  /** Semitones above the usual pitch. */
  pitch: number;
  /** Times the voice's own melody. */
  melody: number;
  /** Semitones from the first to the last syllable of a phrase. */
  slope: number;
  breath?: number;
  rough?: number;
  tremble?: number;
}

export const moods = {
  calm: { pitch: 0, melody: 1, slope: -3 },
  happy: { pitch: 2, melody: 1.5, slope: 1 },
  angry: { pitch: 1.5, melody: 1.4, slope: -4, rough: 0.35 },
  sad: { pitch: -2, melody: 0.7, slope: -5, breath: 0.1, tremble: 0.5 },
  surprised: { pitch: 4, melody: 1.4, slope: 5 },
  scared: { pitch: 4, melody: 1, slope: 1, breath: 0.12, tremble: 1.2 },
  sly: { pitch: -1, melody: 1.5, slope: 2, breath: 0.2 },
} satisfies Record<string, Temper>;

export type Mood = keyof typeof moods;
