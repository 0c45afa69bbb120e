/** Samples a second of everything that is synthesised; the browser fits them to its own rate. */
export const RATE = 24_000;

/** A sound in the making: it may stop between any two parts so that no frame waits for it. */
export type Rendering = Generator<void, Float32Array<ArrayBuffer>>;

/** Random numbers from -1 to 1, the same ones for the same seed. */
export function noiseFrom(seed: number): () => number {
  let state = seed | 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return state / 0x80000000;
  };
}

const TABLE = 4096;
const sines = Float32Array.from({ length: TABLE }, (_, i) => Math.sin((2 * Math.PI * i) / TABLE));

/** By the number of turns; far cheaper than the exact one. */
export function sine(turns: number): number {
  return sines[(turns * TABLE) & (TABLE - 1)]!;
}

/** Brings a sound to an even loudness (of what is not silence) and rounds off peaks. */
export function level(samples: Float32Array, loudness: number): void {
  const block = 480;
  const powers: number[] = [];
  for (let start = 0; start < samples.length; start += block) {
    const end = Math.min(start + block, samples.length);
    let sum = 0;
    for (let i = start; i < end; i++) sum += samples[i]! ** 2;
    powers.push(sum / (end - start));
  }
  const quiet = Math.max(...powers) / 100;
  const loud = powers.filter((power) => power > quiet);
  const power = loud.reduce((sum, each) => sum + each, 0) / Math.max(1, loud.length);
  if (power === 0) return;
  const gain = loudness / Math.sqrt(power);
  for (let i = 0; i < samples.length; i++) samples[i] = soften(samples[i]! * gain);
}

/** Straight up to a half, then bending towards 0.95. */
export function soften(x: number): number {
  const size = Math.abs(x);
  if (size <= 0.5) return x;
  return Math.sign(x) * (0.5 + 0.45 * Math.tanh((size - 0.5) / 0.45));
}

/** Lets through what sounds near one pitch: a formant, or the colour of a noise. */
export class Resonator {
  private a = 0;
  private b = 0;
  private gain = 0;
  private last = 0;
  private lastButOne = 0;

  /** Both in Hz. */
  tune(frequency: number, width: number): void {
    const r = Math.exp((-Math.PI * width) / RATE);
    const turn = (2 * Math.PI * Math.min(frequency, RATE * 0.46)) / RATE;
    this.a = 2 * r * Math.cos(turn);
    this.b = -r * r;
    this.gain = (1 - r) * Math.sqrt(1 - 2 * r * Math.cos(2 * turn) + r * r);
  }

  pass(x: number): number {
    const y = this.gain * x + this.a * this.last + this.b * this.lastButOne;
    this.lastButOne = this.last;
    this.last = y;
    return y;
  }
}
