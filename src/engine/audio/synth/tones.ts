import { level, noiseFrom, RATE, Resonator, sine, type Rendering } from './samples';

/** One stroke of an effect: a wave or a coloured noise that may slide and dies away. */
interface Stroke {
  wave: 'sine' | 'soft' | 'reed' | 'bell' | 'noise';
  /** Hz at the beginning and, when it slides, at the end. */
  pitch: number;
  to?: number;
  at?: number;
  seconds: number;
  loud?: number;
  /** Seconds until it is at its loudest. */
  swell?: number;
  /** Waves only: how often a second and how many semitones the pitch trembles. */
  wobble?: readonly [number, number];
  /** Noise only: 1 hisses, 10 nearly whistles. */
  narrow?: number;
  /** Struck again and again, every so many seconds. */
  times?: number;
  every?: number;
}

/** Notes one after another, or a chord. */
function tune(
  wave: Stroke['wave'],
  pitches: readonly number[],
  every: number,
  { at = 0, ...stroke }: Omit<Stroke, 'wave' | 'pitch'>,
): Stroke[] {
  return pitches.map((pitch, i) => ({ wave, pitch, at: at + i * every, ...stroke }));
}

const sounds = {
  // Fingers and buttons
  click: [
    { wave: 'soft', pitch: 1250, to: 820, seconds: 0.07 },
    { wave: 'noise', pitch: 4200, seconds: 0.02, loud: 0.5 },
  ],
  pop: [{ wave: 'sine', pitch: 380, to: 1150, seconds: 0.1 }],
  drop: [{ wave: 'sine', pitch: 900, to: 260, seconds: 0.14 }],
  tick: [
    { wave: 'noise', pitch: 2600, narrow: 5, seconds: 0.05 },
    { wave: 'noise', pitch: 1900, narrow: 5, seconds: 0.05, at: 0.5 },
  ],

  // Right and wrong
  right: tune('bell', [1047, 1568], 0.11, { seconds: 0.5 }),
  wrong: [
    { wave: 'reed', pitch: 208, to: 190, seconds: 0.2, swell: 0.02 },
    { wave: 'reed', pitch: 165, to: 145, seconds: 0.4, swell: 0.02, at: 0.2 },
  ],
  // "Mm-mm."
  shrug: tune('soft', [300, 245], 0.14, { at: 0.06, seconds: 0.17, swell: 0.03, loud: 0.6 }),
  coin: tune('bell', [1175, 1760], 0.07, { seconds: 0.45 }),
  win: [
    ...tune('reed', [523, 659, 784], 0.13, { seconds: 0.22, swell: 0.01, loud: 0.6 }),
    ...tune('reed', [523, 659, 784, 1047], 0, { at: 0.42, seconds: 1.3, swell: 0.03, loud: 0.4 }),
    ...tune('bell', [1568, 2093, 2637, 3136], 0.1, { at: 0.45, seconds: 0.8, loud: 0.25 }),
  ],
  fail: [
    ...tune('reed', [311, 294, 277], 0.32, { seconds: 0.34, swell: 0.04, wobble: [6, 0.4] }),
    { wave: 'reed', pitch: 262, to: 240, at: 0.96, seconds: 1.1, swell: 0.05, wobble: [5.5, 1.2] },
  ],
  magic: tune('bell', [1047, 1319, 1568, 1760, 2093, 2637, 3136], 0.06, { seconds: 0.6, loud: 0.5 }),

  // Slapstick
  boing: [{ wave: 'reed', pitch: 240, to: 460, seconds: 0.75, wobble: [13, 5] }],
  whoosh: [
    { wave: 'noise', pitch: 450, to: 2600, seconds: 0.35, swell: 0.16, narrow: 2 },
    { wave: 'noise', pitch: 2400, to: 700, seconds: 0.3, swell: 0.03, at: 0.16, narrow: 2, loud: 0.5 },
  ],
  slide: [{ wave: 'soft', pitch: 420, to: 1500, seconds: 0.6, swell: 0.04, wobble: [7, 0.3] }],
  fall: [{ wave: 'soft', pitch: 1500, to: 260, seconds: 0.9, swell: 0.04, wobble: [7, 0.3] }],
  thud: [
    { wave: 'sine', pitch: 150, to: 48, seconds: 0.28 },
    { wave: 'noise', pitch: 500, seconds: 0.08, loud: 0.8 },
  ],
  slap: [
    { wave: 'noise', pitch: 1600, seconds: 0.09, loud: 1.4 },
    { wave: 'sine', pitch: 260, to: 120, seconds: 0.1, loud: 0.5 },
  ],
  gasp: [{ wave: 'noise', pitch: 800, to: 2100, seconds: 0.5, swell: 0.3, narrow: 3 }],

  // Things
  knock: [
    { wave: 'sine', pitch: 240, to: 170, seconds: 0.11, times: 3, every: 0.19 },
    { wave: 'noise', pitch: 900, narrow: 2, seconds: 0.05, times: 3, every: 0.19 },
  ],
  bell: [{ wave: 'bell', pitch: 880, seconds: 1.6 }],
  gong: [
    { wave: 'bell', pitch: 131, seconds: 2.4, swell: 0.02 },
    { wave: 'bell', pitch: 197, seconds: 1.8, swell: 0.06, loud: 0.5 },
  ],
  phone: [
    { wave: 'bell', pitch: 1320, seconds: 0.08, times: 12, every: 0.05 },
    { wave: 'bell', pitch: 1660, seconds: 0.08, at: 0.025, times: 12, every: 0.05 },
  ],
  alarm: [
    { wave: 'reed', pitch: 620, to: 940, seconds: 0.4, swell: 0.2 },
    { wave: 'reed', pitch: 940, to: 620, seconds: 0.4, swell: 0.2, at: 0.4 },
  ],
  shutter: [
    { wave: 'noise', pitch: 3800, seconds: 0.03 },
    { wave: 'noise', pitch: 2200, seconds: 0.05, at: 0.07 },
    { wave: 'sine', pitch: 300, to: 180, seconds: 0.05, at: 0.07, loud: 0.4 },
  ],
  typing: [
    { wave: 'noise', pitch: 2300, narrow: 3, seconds: 0.035, times: 4, every: 0.13 },
    { wave: 'noise', pitch: 1700, narrow: 3, seconds: 0.04, at: 0.07, times: 3, every: 0.17 },
  ],
  steps: [
    { wave: 'sine', pitch: 130, to: 70, seconds: 0.1, times: 2, every: 0.36 },
    { wave: 'noise', pitch: 700, seconds: 0.05, times: 2, every: 0.36, loud: 0.6 },
  ],
  door: [
    { wave: 'reed', pitch: 150, to: 260, seconds: 0.5, swell: 0.2, wobble: [23, 3], loud: 0.4 },
    { wave: 'sine', pitch: 130, to: 70, seconds: 0.2, at: 0.5 },
    { wave: 'noise', pitch: 600, seconds: 0.08, at: 0.5 },
  ],
  cut: [
    { wave: 'noise', pitch: 5200, narrow: 2, seconds: 0.08, swell: 0.03 },
    { wave: 'noise', pitch: 6400, narrow: 3, seconds: 0.06, at: 0.09 },
  ],
  crash: [
    { wave: 'noise', pitch: 2800, seconds: 0.3 },
    ...tune('bell', [2900, 3700, 2300, 4300, 3300], 0.05, { seconds: 0.5, loud: 0.4 }),
  ],
  rub: [
    { wave: 'noise', pitch: 1500, to: 2200, seconds: 0.17, swell: 0.08, narrow: 1.5 },
    { wave: 'noise', pitch: 2200, to: 1400, seconds: 0.17, swell: 0.08, narrow: 1.5, at: 0.17 },
  ],

  // Air, water, fire
  splash: [
    { wave: 'noise', pitch: 2400, to: 600, seconds: 0.55, swell: 0.02 },
    { wave: 'sine', pitch: 420, to: 980, seconds: 0.07, at: 0.2, times: 4, every: 0.09, loud: 0.35 },
  ],
  bubbles: [
    { wave: 'sine', pitch: 320, to: 760, seconds: 0.08, times: 5, every: 0.17 },
    { wave: 'sine', pitch: 480, to: 1050, seconds: 0.06, at: 0.08, times: 4, every: 0.21, loud: 0.7 },
  ],
  sizzle: [
    { wave: 'noise', pitch: 5600, seconds: 1.3, swell: 0.05, loud: 0.6 },
    { wave: 'noise', pitch: 3300, narrow: 4, seconds: 0.02, times: 14, every: 0.083 },
  ],
  wind: [
    { wave: 'noise', pitch: 380, to: 760, seconds: 1.2, swell: 0.7, narrow: 5 },
    { wave: 'noise', pitch: 800, to: 420, seconds: 1.2, swell: 0.4, narrow: 5, at: 0.7 },
  ],
  thunder: [
    { wave: 'noise', pitch: 900, to: 90, seconds: 1.8, swell: 0.03 },
    { wave: 'noise', pitch: 160, to: 60, seconds: 1.6, swell: 0.3, at: 0.2, loud: 1.5 },
  ],

  // People together
  cheer: [
    { wave: 'noise', pitch: 1000, to: 1250, seconds: 1.9, swell: 0.4, narrow: 3 },
    { wave: 'noise', pitch: 2300, to: 2700, seconds: 1.9, swell: 0.4, narrow: 4, loud: 0.6 },
    { wave: 'noise', pitch: 1500, seconds: 0.04, at: 0.15, times: 15, every: 0.103, loud: 0.9 },
    { wave: 'noise', pitch: 1900, seconds: 0.04, at: 0.2, times: 11, every: 0.137, loud: 0.9 },
  ],
} satisfies Record<string, readonly Stroke[]>;

export type ToneName = keyof typeof sounds;

/** Sounds that are heard again and again bring the silence between with them: seconds in all. */
const beats: Partial<Record<ToneName, number>> = { tick: 1, phone: 1, steps: 0.72 };

interface Tone {
  name: ToneName;
  pitch?: number;
  seconds?: number;
}

const endOf = ({ at = 0, times = 1, every = 0, seconds }: Stroke) => at + (times - 1) * every + seconds;

export function toneSeconds({ name, seconds }: Tone): number {
  return seconds ?? beats[name] ?? Math.max(...sounds[name].map(endOf));
}

export function* tone(recipe: Tone): Rendering {
  const once = new Float32Array(Math.ceil(toneSeconds({ name: recipe.name }) * RATE));
  const tuning = 2 ** ((recipe.pitch ?? 0) / 12);
  for (const stroke of sounds[recipe.name] as readonly Stroke[]) {
    for (let i = 0; i < (stroke.times ?? 1); i++) {
      strike(stroke, ((stroke.at ?? 0) + i * (stroke.every ?? 0)) * RATE, tuning, once);
    }
    yield;
  }
  level(once, 0.16);
  const samples = new Float32Array(Math.ceil(toneSeconds(recipe) * RATE));
  for (let start = 0; start < samples.length; start += once.length) {
    samples.set(once.subarray(0, samples.length - start), start);
  }
  fadeOut(samples);
  return samples;
}

/** Partials of each wave: times the pitch, loudness, and how much faster than the first they die away. */
const partials: Record<Exclude<Stroke['wave'], 'noise'>, readonly (readonly [number, number, number])[]> = {
  sine: [[1, 1, 0]],
  soft: [[1, 1, 0], [2, 0.35, 1], [3, 0.12, 2]],
  reed: [[1, 1, 0], [2, 0.5, 0], [3, 0.5, 0.5], [4, 0.25, 0.5], [5, 0.25, 1], [7, 0.1, 1]],
  bell: [[1, 1, 0], [2.76, 0.4, 3], [5.4, 0.15, 7]],
};

function strike(stroke: Stroke, from: number, tuning: number, samples: Float32Array): void {
  const { wave, pitch, to = pitch, seconds, loud = 1, swell = 0.003, wobble = [0, 0], narrow = 1 } = stroke;
  const start = Math.round(from);
  const length = Math.min(Math.round(seconds * RATE), samples.length - start);
  const rising = swell * RATE;
  const envelope = (i: number) => (i < rising ? i / rising : dying((i - rising) / (length - rising))) * loud;
  const hzAt = (i: number) => {
    const bend = (wobble[1] * Math.sin((2 * Math.PI * wobble[0] * i) / RATE)) / 12;
    return pitch * (to / pitch) ** (i / length) * tuning * 2 ** bend;
  };
  if (wave === 'noise') {
    const random = noiseFrom(start + pitch);
    const colour = new Resonator();
    inBlocks(length, envelope, (i, loudness, slope) => {
      colour.tune(hzAt(i), hzAt(i) / narrow);
      for (let n = 0; n < BLOCK && i + n < length; n++) {
        samples[start + i + n]! += 3 * colour.pass(random()) * (loudness + slope * n);
      }
    });
    return;
  }
  for (const [times, size, haste] of partials[wave]) {
    let phase = 0;
    inBlocks(length, (i) => envelope(i) * (1 - i / length) ** haste * size, (i, loudness, slope) => {
      const step = (hzAt(i) * times) / RATE;
      if (step > 0.45) return;
      for (let n = 0; n < BLOCK && i + n < length; n++) {
        phase += step;
        samples[start + i + n]! += sine(phase) * (loudness + slope * n);
      }
    });
  }
}

/** Samples in which pitch and loudness change evenly. */
const BLOCK = 32;

function inBlocks(
  length: number,
  loudnessAt: (i: number) => number,
  fill: (i: number, loudness: number, slope: number) => void,
): void {
  let loudness = loudnessAt(0);
  for (let i = 0; i < length; i += BLOCK) {
    const next = loudnessAt(Math.min(i + BLOCK, length));
    fill(i, loudness, (next - loudness) / BLOCK);
    loudness = next;
  }
}

/** From 1 to exactly 0, fast at first. */
function dying(along: number): number {
  const left = Math.exp(-4);
  return (Math.exp(-4 * along) - left) / (1 - left);
}

function fadeOut(samples: Float32Array): void {
  const length = Math.min(samples.length, 240);
  for (let i = 0; i < length; i++) samples[samples.length - 1 - i]! *= i / length;
}
