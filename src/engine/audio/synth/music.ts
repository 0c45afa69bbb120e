import { playDrum, playNote, type Drum, type Instrument } from './instruments';
import { level, RATE, type Rendering } from './samples';

/** Eight bars of four quarters, played twice. In all patterns "." is silent and one sign is an eighth. */
interface Tune {
  /** Quarters a minute. */
  tempo: number;
  /** The first note of the scale in Hz, and the scale in semitones. */
  key: number;
  scale: readonly number[];
  /** Steps of the scale: ' is an octave higher, a comma an octave lower, "-" holds on. */
  melody: readonly string[];
  /** Who plays it the first and the second time. */
  leads: readonly [Instrument, Instrument];
  /** The step on which each bar's chord stands. */
  chords: string;
  /** For each bar: "b" is the bass, "1" to "3" are notes of the chord, "x" is all of them. */
  backing: string;
  backers: { bass: Instrument; chords: Instrument };
  drums?: string;
}

const major = [0, 2, 4, 5, 7, 9, 11];
const minor = [0, 2, 3, 5, 7, 8, 10];
const dark = [0, 1, 3, 5, 7, 8, 10];
const crooked = [0, 2, 3, 5, 7, 8, 11];

const tunes = {
  playful: {
    tempo: 118,
    key: 262,
    scale: major,
    melody: ["5.351'.5.", '6.5.3---', "4.461'.6.", '5.4.2---', "5.351'.5.", "6.1'.2'-1'-", '7.5.6.7.', "1'...5.1'."],
    leads: ['marimba', 'flute'],
    chords: '16451451',
    backing: 'b.x.b.x.',
    backers: { bass: 'bass', chords: 'pluck' },
    drums: 'k.ssk.ss',
  },
  calm: {
    tempo: 84,
    key: 262,
    scale: major,
    melody: ['5---3---', '6---5---', '4---3-2-', '5-------', "1'---7-6-", '5---3---', '4-3-2-7,-', '1-------'],
    leads: ['musicBox', 'flute'],
    chords: '14256151',
    backing: 'b.123.2.',
    backers: { bass: 'bass', chords: 'pluck' },
  },
  sad: {
    tempo: 66,
    key: 220,
    scale: minor,
    melody: ['5--43-2-', '3-----2-', '1--23-4-', '2-------', '5--65-4-', '3--43-1-', '2-1-7,-2-', '1-------'],
    leads: ['musicBox', 'flute'],
    chords: '16451651',
    backing: 'b.1.2.3.',
    backers: { bass: 'bass', chords: 'pluck' },
  },
  tense: {
    tempo: 96,
    key: 220,
    scale: dark,
    melody: ['1---2---', '1---....', '1---2-3-', '2-------', '1---5---', '4---2---', '3-2-1-7,-', '1-------'],
    leads: ['strings', 'flute'],
    chords: '11211421',
    backing: 'b.b.b.b1',
    backers: { bass: 'tuba', chords: 'pluck' },
    drums: 'kk..w...',
  },
  sneaky: {
    tempo: 104,
    key: 220,
    scale: crooked,
    melody: ['1.3.5.3.', '4.2.7,...', '1.3.5.6.', '5.......', '6.5.4.3.', '4.3.2.1.', '7,.2.4.2.', '1...1,...'],
    leads: ['pluck', 'marimba'],
    chords: '15154451',
    backing: 'b...x...',
    backers: { bass: 'tuba', chords: 'pluck' },
    drums: '..s...sw',
  },
  festive: {
    tempo: 132,
    key: 294,
    scale: major,
    melody: ['5-5-6-5-', "1'-6-5---", "5-5-6-1'-", '5-3-2---', '3-5-6-5-', '3-2-1---', '2-3-5-3-', '1---5,-1-'],
    leads: ['reed', 'flute'],
    chords: '14151651',
    backing: 'b.x.b.xx',
    backers: { bass: 'bass', chords: 'zither' },
    drums: 'k.wwk.wg',
  },
  elegant: {
    tempo: 72,
    key: 262,
    scale: major,
    melody: ['3--56-5-', '3-2-3---', '2--35-3-', '2-1-6,---', '1--23-5-', "6-1'-6-5-", '3-5-2-3-', '1-------'],
    leads: ['zither', 'flute'],
    chords: '16561451',
    backing: 'b.1.3.2.',
    backers: { bass: 'bass', chords: 'zither' },
  },
} satisfies Record<string, Tune>;

export type MusicMood = keyof typeof tunes;

const EIGHTHS = 8;

const secondsOfEighth = (tune: Tune) => 30 / tune.tempo;

export function musicSeconds({ mood }: { mood: MusicMood }): number {
  const tune: Tune = tunes[mood];
  return 2 * tune.melody.length * EIGHTHS * secondsOfEighth(tune);
}

export function* music(recipe: { mood: MusicMood; loudness?: number }): Rendering {
  const tune: Tune = tunes[recipe.mood];
  const eighth = secondsOfEighth(tune);
  const loop = new Float32Array(Math.round(musicSeconds(recipe) * RATE));
  const hz = (step: number) => {
    const semitones = tune.scale[(step + 70) % 7]! + 12 * Math.floor(step / 7);
    return tune.key * 2 ** (semitones / 12);
  };
  for (const [pass, lead] of tune.leads.entries()) {
    for (const [number, bar] of tune.melody.entries()) {
      const start = (pass * tune.melody.length + number) * EIGHTHS * eighth;
      for (const { at, step, length } of notesOf(bar)) {
        playNote(loop, lead, hz(step + 7), start + at * eighth, length * eighth, 0.5);
        yield;
      }
      const chord = Number(tune.chords[number]) - 1;
      for (let at = 0; at < EIGHTHS; at++) {
        const time = start + at * eighth;
        const sign = tune.backing[at]!;
        const { bass, chords } = tune.backers;
        // The bass goes from the chord's root to its fifth.
        if (sign === 'b') playNote(loop, bass, hz(at === 0 ? chord - 7 : chord - 3), time, eighth * 0.8, 0.5);
        for (const tone of sign === 'x' ? [0, 2, 4] : '123'.includes(sign) ? [2 * Number(sign) - 2] : []) {
          playNote(loop, chords, hz(chord + tone), time, eighth * 0.8, 0.2);
        }
        const drum = tune.drums?.[at] ?? '.';
        if (drum !== '.') playDrum(loop, drum as Drum, time);
        yield;
      }
    }
  }
  const room = yield* withRoom(loop);
  level(room, 0.1 * (recipe.loudness ?? 1));
  return room;
}

/** The notes of one bar: where they begin and how long they last, in eighths. */
function notesOf(bar: string): { at: number; step: number; length: number }[] {
  const notes: { at: number; step: number; length: number }[] = [];
  let at = 0;
  for (const sign of bar) {
    const last = notes.at(-1)!;
    if (sign === "'") last.step += 7;
    else if (sign === ',') last.step -= 7;
    else if (sign === '-') last.length = ++at - last.at;
    else if (sign === '.') at += 1;
    else notes.push({ at: at++, step: Number(sign) - 1, length: 1 });
  }
  return notes;
}

/** A little echo, from walls at several distances. It runs round the loop as the notes do. */
function* withRoom(loop: Float32Array<ArrayBuffer>): Rendering {
  const room = loop.slice();
  for (const [seconds, loud] of [[0.031, 0.2], [0.067, 0.16], [0.113, 0.12], [0.171, 0.08]] as const) {
    let from = loop.length - Math.round(seconds * RATE);
    for (let i = 0; i < loop.length; i++) {
      room[i]! += loop[from]! * loud;
      if (++from === loop.length) from = 0;
    }
    yield;
  }
  return room;
}
