import { clamp } from '../../math';
import { level, noiseFrom, RATE, Resonator, soften, type Rendering } from './samples';
import { syllablesOf, type Syllable } from './syllables';
import { moods, voices, type Mood, type Temper, type Voice, type VoiceName } from './voices';

interface Speech {
  text?: string;
  seconds?: number;
  voice?: VoiceName;
  mood?: Mood;
}

const CHARACTER_SECONDS = 0.15;
/** Lets the last syllable ring out. */
const TAIL_SECONDS = 0.12;

export function speechSeconds({ text = '', seconds }: Speech): number {
  return seconds ?? Math.max(1, [...text].length) * CHARACTER_SECONDS + TAIL_SECONDS;
}

/** Comic chatter: a buzzing throat, a mouth that moves from vowel to vowel, and some hiss. */
export function* speech(recipe: Speech): Rendering {
  const voice: Voice = voices[recipe.voice ?? 'woman'];
  const mood: Temper = moods[recipe.mood ?? 'calm'];
  const seconds = speechSeconds(recipe);
  const text = [...(recipe.text || chatter(seconds))];
  const pace = (seconds - TAIL_SECONDS) / text.length;
  const samples = new Float32Array(Math.ceil(seconds * RATE));
  const throat = new Throat(voice, mood);
  for (const syllable of syllablesOf(text, voice, mood)) {
    throat.say(syllable, pace, samples);
    yield;
  }
  // Where one syllable runs into the next both are heard.
  return samples.map(soften);
}

/** Any words that fill the time. */
function chatter(seconds: number): string {
  const length = Math.max(1, Math.round((seconds - TAIL_SECONDS) / CHARACTER_SECONDS));
  return String.fromCodePoint(...Array.from({ length }, (_, i) => 0x4e00 + i * 37));
}

/** Resonances of the mouth in Hz, for each sound that can be held. */
const mouth: Record<string, readonly [number, number, number]> = {
  a: [800, 1250, 2600],
  o: [520, 900, 2500],
  e: [500, 1350, 2500],
  i: [290, 2250, 3000],
  u: [330, 760, 2350],
  n: [260, 1300, 2300],
};

/** Samples between two looks at where the mouth is. */
const BLOCK = 48;

class Throat {
  private readonly formants = [new Resonator(), new Resonator(), new Resonator()] as const;
  private readonly hiss = new Resonator();
  private readonly random = noiseFrom(12345);
  private readonly breath: number;
  private readonly rough: number;
  private readonly tremble: number;

  constructor(
    private readonly voice: Voice,
    mood: Temper,
  ) {
    this.breath = (voice.breath ?? 0) + (mood.breath ?? 0);
    this.rough = Math.min(0.95, (voice.rough ?? 0) + (mood.rough ?? 0));
    this.tremble = (voice.tremble ?? 0) + (mood.tremble ?? 0);
  }

  /** `pace` is the seconds for a character. */
  say({ initial, final, pitch, loud, ...syllable }: Syllable, pace: number, samples: Float32Array): void {
    const { random, breath, rough } = this;
    const [low, middle, high] = this.formants;
    const start = Math.round(syllable.from * pace * RATE);
    const release = syllable.endsPhrase ? 0.09 : 0.05;
    const length = syllable.length * pace + release / 2;
    const said = new Float32Array(Math.min(Math.round(length * RATE), samples.length - start));
    if (initial.noise) this.hiss.tune(initial.noise * this.voice.throat ** 0.5, initial.noise * 0.35);
    let phase = 0;
    let pulse = 1;
    let voiced = 0;
    let hissing = 0;
    for (let block = 0; block < said.length; block += BLOCK) {
      const time = block / RATE;
      const isInitial = time < initial.seconds;
      const along = Math.max(0, (time - initial.seconds) / (length - initial.seconds));
      const shape = isInitial && initial.hums ? mouth.n! : mouthAt(final, along);
      // The partials of a high voice lie far apart, so its resonances must be wide to catch one.
      const width = 60 + 0.4 * this.voice.pitch;
      low.tune(shape[0] * this.voice.throat, width);
      middle.tune(shape[1] * this.voice.throat, width * 1.4);
      high.tune(shape[2] * this.voice.throat, width * 2);

      const fade = clamp((length - time - BLOCK / RATE) / release, 0, 1);
      const wave = Math.sin(time * 2 * Math.PI * 6.5) * this.tremble;
      const openness = isInitial ? (initial.hums ? 0.5 : 0) : 1 - 0.3 * along;
      const goal = openness * fade * (1 + 0.15 * wave);
      const hissGoal = isInitial && initial.noise ? initial.loud! : 0;
      const semitones = pitch[0] + (pitch[1] - pitch[0]) * along + 0.5 * wave;
      const step = (this.voice.pitch * 2 ** (semitones / 12) * (1 + 0.05 * rough * random())) / RATE;

      const stop = Math.min(block + BLOCK, said.length);
      for (let i = block; i < stop; i++) {
        voiced += (goal - voiced) * 0.012;
        hissing += (hissGoal - hissing) * 0.02;
        phase += step;
        if (phase >= 1) {
          phase -= 1;
          pulse = pulse === 1 ? 1 - 0.7 * rough : 1;
        }
        const source = (sawtooth(phase, step) * pulse + random() * breath) * voiced;
        const sound = low.pass(source) - 0.7 * middle.pass(source) + 0.45 * high.pass(source);
        said[i] = sound + this.hiss.pass(random()) * hissing;
      }
    }
    // Open and closed mouths differ a lot in loudness.
    level(said, 0.16 * loud);
    for (let i = 0; i < said.length; i++) samples[start + i]! += said[i]!;
  }
}

/** Falls from 1 to -1, with its corner rounded so that high voices stay clean. */
function sawtooth(phase: number, step: number): number {
  const plain = 1 - 2 * phase;
  if (phase < step) return plain - (1 - phase / step) ** 2;
  if (phase > 1 - step) return plain + (1 - (1 - phase) / step) ** 2;
  return plain;
}

/** The mouth on its way through the letters of a syllable. */
function mouthAt(letters: string, along: number): readonly [number, number, number] {
  const place = Math.min(0.999, along * 1.15) * (letters.length - 1);
  const from = mouth[letters[Math.floor(place)]!]!;
  const to = mouth[letters[Math.floor(place) + 1] ?? letters.at(-1)!]!;
  const share = place % 1;
  return [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share,
    from[2] + (to[2] - from[2]) * share,
  ];
}
