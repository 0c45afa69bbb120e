import { noiseFrom, RATE } from './samples';

/** Partials that die away on their own: times the pitch, loudness, seconds until a third is left. */
interface Struck {
  partials: readonly (readonly [number, number, number])[];
}

/** A wave that lasts as long as the note does. */
interface Held {
  harmonics: readonly number[];
  swell: number;
  /** Semitones of its vibrato. */
  vibrato?: number;
}

const string = (count: number, seconds: number, brightness: number) =>
  Array.from({ length: count }, (_, i) => [i + 1, brightness ** i, seconds / (i + 1) ** 0.8] as const);

const instruments = {
  pluck: { partials: string(6, 0.55, 0.5) },
  zither: { partials: string(7, 1, 0.66) },
  bass: { partials: string(5, 0.4, 0.55) },
  marimba: { partials: [[1, 1, 0.35], [3.93, 0.3, 0.09], [9.2, 0.08, 0.03]] },
  musicBox: { partials: [[1, 1, 0.8], [2, 0.12, 0.5], [5.4, 0.16, 0.15]] },
  flute: { harmonics: [1, 0.28, 0.1, 0.03], swell: 0.06, vibrato: 0.25 },
  reed: { harmonics: [0.7, 1, 0.8, 0.5, 0.4, 0.25, 0.15], swell: 0.02, vibrato: 0.3 },
  strings: { harmonics: [1, 0.5, 0.33, 0.2, 0.12, 0.08], swell: 0.18, vibrato: 0.15 },
  tuba: { harmonics: [1, 0.6, 0.3, 0.12], swell: 0.02 },
} satisfies Record<string, Struck | Held>;

export type Instrument = keyof typeof instruments;

/** Plays a note into a loop: what rings on past its end is heard at its beginning. */
export function playNote(
  loop: Float32Array,
  who: Instrument,
  hz: number,
  from: number,
  seconds: number,
  loud: number,
): void {
  const instrument: Struck | Held = instruments[who];
  const start = Math.round(from * RATE);
  if ('partials' in instrument) strike(loop, instrument, hz, start, loud);
  else hold(loop, instrument, hz, start, Math.round(seconds * RATE), loud);
}

function strike(loop: Float32Array, { partials }: Struck, hz: number, start: number, loud: number): void {
  for (const [times, size, seconds] of partials) {
    const turn = (2 * Math.PI * hz * times) / RATE;
    if (turn > 2.8) continue;
    // A swinging spring: each sample follows from the last two.
    const fading = Math.exp(-1.1 / (seconds * RATE));
    const a = 2 * fading * Math.cos(turn);
    const b = -fading * fading;
    let last = 0;
    let next = size * loud * fading * Math.sin(turn);
    const length = Math.round(seconds * 5 * RATE);
    for (let i = 0, at = start % loop.length; i < length; i++) {
      loop[at]! += last;
      const after = a * next + b * last;
      last = next;
      next = after;
      if (++at === loop.length) at = 0;
    }
  }
}

const TABLE = 1024;
const tables = new Map<Held, Float32Array>();

function tableOf(held: Held): Float32Array {
  let table = tables.get(held);
  if (!table) {
    const total = held.harmonics.reduce((sum, each) => sum + each, 0);
    table = Float32Array.from({ length: TABLE }, (_, i) =>
      held.harmonics.reduce((sum, size, n) => sum + size * Math.sin((2 * Math.PI * i * (n + 1)) / TABLE), 0) / total,
    );
    tables.set(held, table);
  }
  return table;
}

function hold(loop: Float32Array, held: Held, hz: number, start: number, length: number, loud: number): void {
  const table = tableOf(held);
  const swell = held.swell * RATE;
  const release = 0.08 * RATE;
  const step = (hz * TABLE) / RATE;
  let phase = 0;
  let bent = step;
  for (let i = 0, at = start % loop.length; i < length + release; i++) {
    if (i % 64 === 0) {
      const trembling = (held.vibrato ?? 0) * Math.min(1, i / (0.4 * RATE));
      bent = step * 2 ** ((trembling * Math.sin((2 * Math.PI * 5.5 * i) / RATE)) / 12);
    }
    phase = (phase + bent) % TABLE;
    const size = Math.min(1, i / swell, 1 - (i - length) / release);
    loop[at]! += table[phase | 0]! * size * loud * 1.4;
    if (++at === loop.length) at = 0;
  }
}

/** Seconds, how fast its hiss gets dull, and a drum's own pitch. */
const drums = {
  k: { seconds: 0.16, hiss: 0.05, pitch: 95, loud: 0.9 },
  s: { seconds: 0.05, hiss: 1, pitch: 0, loud: 0.16 },
  w: { seconds: 0.07, hiss: 0.15, pitch: 830, loud: 0.35 },
  g: { seconds: 0.9, hiss: 0.35, pitch: 392, loud: 0.3 },
};

export type Drum = keyof typeof drums;

export function playDrum(loop: Float32Array, who: Drum, from: number): void {
  const { seconds, hiss, pitch, loud } = drums[who];
  const random = noiseFrom(99);
  const length = Math.round(seconds * RATE);
  let dull = 0;
  let phase = 0;
  for (let i = 0, at = Math.round(from * RATE) % loop.length; i < length; i++) {
    const left = 1 - i / length;
    dull += (random() - dull) * hiss;
    phase += (2 * Math.PI * pitch * (0.6 + 0.4 * left)) / RATE;
    loop[at]! += ((hiss === 1 ? dull : dull * 0.6) + Math.sin(phase)) * left ** 3 * Math.min(1, i / 30) * loud;
    if (++at === loop.length) at = 0;
  }
}
