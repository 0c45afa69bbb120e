import { noiseFrom } from './samples';
import type { Temper, Voice } from './voices';

/** How a syllable begins: seconds, the noise's pitch in Hz and its loudness; or a hum. */
interface Initial {
  seconds: number;
  noise?: number;
  loud?: number;
  hums?: boolean;
}

export interface Syllable {
  /** In characters of the text. */
  from: number;
  length: number;
  initial: Initial;
  /** The vowels that the mouth goes through. */
  final: string;
  /** Semitones at its beginning and its end. */
  pitch: readonly [number, number];
  loud: number;
  endsPhrase: boolean;
}

const vowel: Initial = { seconds: 0 };
const initials: readonly Initial[] = [
  vowel,
  vowel,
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

const finals = 'a o e i u ai ao ei ou ia ua uo an en in iao uai ie'.split(' ');

/** The pitch within a syllable, from its beginning to its end, in parts of the voice's melody. */
const tones = [
  [0.8, 0.8],
  [-0.5, 0.9],
  [-0.6, -0.9],
  [1, -0.9],
  [0, -0.2],
] as const;

/** One syllable a character, or fewer for who speaks slowly. Punctuation is a pause. */
export function syllablesOf(text: readonly string[], voice: Voice, mood: Temper): Syllable[] {
  return phrasesOf(text).flatMap((phrase) => {
    const count = Math.max(1, Math.round(phrase.characters.length / (voice.lasts ?? 1)));
    return Array.from({ length: count }, (_, i) => syllable(phrase, i, count, voice, mood));
  });
}

/** What is said in one breath: where it begins, and the sign that ends it. */
interface Phrase {
  from: number;
  characters: string[];
  end: string;
}

function phrasesOf(text: readonly string[]): Phrase[] {
  const phrases: Phrase[] = [];
  let phrase: Phrase | null = null;
  text.forEach((character, from) => {
    if (!/[\p{L}\p{N}]/u.test(character)) {
      if (phrase) phrase.end = character;
      phrase = null;
    } else if (phrase) {
      phrase.characters.push(character);
    } else {
      phrases.push((phrase = { from, characters: [character], end: '' }));
    }
  });
  return phrases;
}

function syllable({ from, characters, end }: Phrase, i: number, count: number, voice: Voice, mood: Temper): Syllable {
  const length = characters.length / count;
  const pick = pickerFor(characters[Math.floor(i * length)]!);
  const isLast = i === count - 1;
  const calls = '！!'.includes(end) && end !== '';
  const asks = '？?'.includes(end) && end !== '';
  const along = count === 1 ? 0.5 : i / (count - 1);
  const base = mood.pitch + mood.slope * (along - 0.5) + (calls ? 1.5 : 0);
  const [first, last] = asks && isLast ? [0, 2] : pick(tones);
  // A voice without melody is a machine's: it has no mood either.
  const semitones = (tone: number) => (voice.melody === 0 ? 0 : base + tone * voice.melody * mood.melody);
  return {
    from: from + i * length,
    length: length * (1 - (voice.pause ?? 0)),
    initial: voice.says ? vowel : pick(initials),
    final: pick(voice.says ?? finals),
    pitch: [semitones(first), semitones(last)],
    loud: calls ? 1.25 : 1,
    endsPhrase: isLast,
  };
}

/** Chooses by chance, but always the same for a character: so it sounds like a word. */
function pickerFor(character: string): <T>(list: readonly T[]) => T {
  const random = noiseFrom((character.codePointAt(0)! + 1) * 7919);
  random();
  return (list) => list[Math.floor(((random() + 1) / 2) * list.length) % list.length]!;
}
