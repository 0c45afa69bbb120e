import { level, noiseFrom, RATE, Resonator, type Rendering } from './samples';

interface Voice {
  /** Hz */
  pitch: number;
  /** A small throat sounds bright: 1 is a man's, a child's is 1.2. */
  throat: number;
  /** Semitones up and down while speaking. */
  melody: number;
  breath?: number;
  rough?: number;
  tremble?: number;
  /** Others than people say only this, take so many characters' time for it, and are silent in a part of that. */
  says?: readonly string[];
  lasts?: number;
  pause?: number;
}

const voices = {
  girl: { pitch: 325, throat: 1.2, melody: 3.4, breath: 0.1 },
  boy: { pitch: 285, throat: 1.15, melody: 3, breath: 0.06, rough: 0.05 },
  baby: { pitch: 430, throat: 1.4, melody: 4, breath: 0.08 },
  woman: { pitch: 235, throat: 1.1, melody: 3, breath: 0.08 },
  man: { pitch: 138, throat: 0.98, melody: 2.8, breath: 0.04, rough: 0.08 },
  granny: { pitch: 215, throat: 1.08, melody: 3.2, breath: 0.14, rough: 0.3, tremble: 0.7 },
  grandpa: { pitch: 122, throat: 0.95, melody: 2.8, breath: 0.12, rough: 0.35, tremble: 0.6 },
  monster: { pitch: 78, throat: 0.74, melody: 3, breath: 0.1, rough: 0.7 },
  ghost: { pitch: 260, throat: 0.95, melody: 5, breath: 0.35, tremble: 1.3, says: ['u', 'uou', 'ou'], lasts: 3 },
  robot: { pitch: 165, throat: 1, melody: 0, rough: 0.6 },
  dog: { pitch: 210, throat: 0.9, melody: 3, breath: 0.1, rough: 0.5, says: ['uao', 'uau'], lasts: 1.5, pause: 0.4 },
  cat: { pitch: 500, throat: 1.35, melody: 2.5, breath: 0.04, tremble: 0.3, says: ['iau', 'niao'], lasts: 2.5, pause: 0.2 },
  duck: { pitch: 250, throat: 1.3, melody: 1.5, breath: 0.1, rough: 0.85, says: ['ae', 'uae'], lasts: 1.2, pause: 0.35 },
  pig: { pitch: 105, throat: 1.05, melody: 2, breath: 0.35, rough: 0.9, says: ['onon', 'o'], lasts: 1.4, pause: 0.3 },
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof voices;

interface Temper {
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

const moods = {
  calm: { pitch: 0, melody: 1, slope: -3 },
  happy: { pitch: 2, melody: 1.5, slope: 1 },
  angry: { pitch: 1.5, melody: 1.4, slope: -4, rough: 0.35 },
  sad: { pitch: -2, melody: 0.7, slope: -5, breath: 0.1, tremble: 0.5 },
  surprised: { pitch: 4, melody: 1.4, slope: 5 },
  scared: { pitch: 4, melody: 1, slope: 1, breath: 0.12, tremble: 1.2 },
  sly: { pitch: -1, melody: 1.5, slope: 2, breath: 0.2 },
} satisfies Record<string, Temper>;

export type Mood = keyof typeof moods;

interface Speech {
  text?: string;
  seconds?: number;
  voice?: VoiceName;
  mood?: Mood;
}

const CHARACTER_SECONDS = 0.18;
/** Lets the last syllable ring out. */
const TAIL_SECONDS = 0.12;

export function speechSeconds({ text = '', seconds }: Speech): number {
  return seconds ?? Math.max(1, [...text].length) * CHARACTER_SECONDS + TAIL_SECONDS;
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

const finals = ['a', 'o', 'e', 'i', 'u', 'ai', 'ao', 'ei', 'ou', 'ia', 'ua', 'uo', 'an', 'en', 'in', 'iao', 'uai', 'ie'];

/** How a syllable begins: seconds, the noise's pitch in Hz and its loudness; m and n hum instead. */
const initials = [
  { seconds: 0 },
  { seconds: 0 },
  { seconds: 0.014, noise: 900, loud: 0.7 }, // b
  { seconds: 0.014, noise: 3600, loud: 0.7 }, // d
  { seconds: 0.018, noise: 1900, loud: 0.7 }, // g
  { seconds: 0.035, noise: 4200, loud: 0.45 }, // t
  { seconds: 0.05, noise: 6500, loud: 0.35 }, // s
  { seconds: 0.05, noise: 3300, loud: 0.4 }, // sh
  { seconds: 0.04, noise: 1500, loud: 0.35 }, // h
  { seconds: 0.045, hums: true }, // m
  { seconds: 0.045, hums: true }, // n
];

/** The pitch within a syllable, from its beginning to its end, in parts of the voice's melody. */
const tones = [
  [0.8, 0.8],
  [-0.5, 0.9],
  [-0.6, -0.9],
  [1, -0.9],
  [0, -0.2],
] as const;

interface Syllable {
  from: number;
  seconds: number;
  initial: { seconds: number; noise?: number; loud?: number; hums?: boolean };
  final: string;
  /** Semitones at its beginning and its end. */
  pitch: readonly [number, number];
  loud: number;
  endsPhrase: boolean;
}

const isSpoken = (character: string) => /[\p{L}\p{N}]/u.test(character);

/** One syllable a character; the same character always sounds the same. Punctuation is a pause. */
function syllablesOf(speech: Speech, voice: Voice, mood: Temper): Syllable[] {
  const seconds = speechSeconds(speech);
  const length = Math.max(1, Math.round((seconds - TAIL_SECONDS) / CHARACTER_SECONDS));
  const characters = speech.text ? [...speech.text] : Array.from({ length }, (_, i) => String.fromCharCode(0x4e00 + i * 37));
  const step = (seconds - TAIL_SECONDS) / characters.length;
  const syllables: Syllable[] = [];
  for (const [phrase, start] of phrasesOf(characters)) {
    const end = characters[start + phrase.length];
    const lift = end === '！' || end === '!' ? 1.5 : 0;
    const asks = end === '？' || end === '?';
    const calls = Math.max(1, Math.round(phrase.length / (voice.lasts ?? 1)));
    for (let i = 0; i < calls; i++) {
      const place = Math.floor((i * phrase.length) / calls);
      const random = noiseFrom((phrase[place]!.codePointAt(0)! + 1) * 7919);
      random();
      const pick = <T>(list: readonly T[]): T => list[Math.floor(((random() + 1) / 2) * list.length * 0.9999)]!;
      const along = calls === 1 ? 0.5 : i / (calls - 1);
      const isLast = i === calls - 1;
      const [first, last] = asks && isLast ? [0, 2] : pick(tones);
      const base = mood.pitch + lift + mood.slope * (along - 0.5);
      const melody = voice.melody * mood.melody;
      syllables.push({
        from: (start + (i * phrase.length) / calls) * step,
        seconds: (phrase.length / calls) * step * (1 - (voice.pause ?? 0)),
        initial: voice.says ? initials[0]! : pick(initials),
        final: pick(voice.says ?? finals),
        pitch: [voice.melody && base + first * melody, voice.melody && base + last * melody],
        loud: 1 + lift * 0.15 + (i === 0 ? 0.1 : 0),
        endsPhrase: isLast,
      });
    }
  }
  return syllables;
}

/** What is said in one breath, with the place of its first character. */
function phrasesOf(characters: readonly string[]): [string[], number][] {
  const phrases: [string[], number][] = [];
  characters.forEach((character, i) => {
    if (!isSpoken(character)) return;
    if (i > 0 && isSpoken(characters[i - 1]!)) phrases.at(-1)![0].push(character);
    else phrases.push([[character], i]);
  });
  return phrases;
}

/** Samples between two looks at where the mouth is. */
const BLOCK = 48;

/** Comic chatter: a buzzing throat, a mouth that moves from vowel to vowel, and some hiss. */
export function* speech(recipe: Speech): Rendering {
  const voice: Voice = voices[recipe.voice ?? 'woman'];
  const mood: Temper = moods[recipe.mood ?? 'calm'];
  const samples = new Float32Array(Math.ceil(speechSeconds(recipe) * RATE));
  const throat = new Throat(voice, mood);
  for (const syllable of syllablesOf(recipe, voice, mood)) {
    throat.say(syllable, samples);
    yield;
  }
  return samples;
}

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

  say({ from, seconds, initial, final, pitch, loud, endsPhrase }: Syllable, samples: Float32Array): void {
    const { random, breath, rough } = this;
    const [low, middle, high] = this.formants;
    const start = Math.round(from * RATE);
    const release = endsPhrase ? 0.09 : 0.05;
    const length = seconds + release / 2;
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

      const fade = Math.min(1, (length - time - BLOCK / RATE) / release);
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
    // Open and closed mouths would differ a lot in loudness.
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
