import { Skeleton, type ComponentClass, type Size } from '#engine';
import type { Mood, SoundRecipe, VoiceName } from '../../../src/engine/audio/recipes';
import type { Duel } from '../../../src/script/game/duel/Duel';
import type { AnswerOption, DuelJson } from '../../../src/script/game/duel/DuelReply';
import type { Cue, DuelRules } from '../../../src/script/game/duel/DuelRules';
import type { KeyInfo, TweenStep } from '../../../src/script/game/LvJson';
import type { Motion } from '../../../src/script/game/script/pose';
import * as art from '../../art/panels';
import { compose } from '../../art/picture';
import type { Picture } from '../assets';
import { component, ref, type Fields } from '../node';
import { finish, flatten, goOn, hide, show, step, wait, win } from './acts';
import { bubbleOver, hearts, mendedHeart } from './duelCast';
import { Writer, type Level } from './level';
import { tap, type Roads } from './road';
import type { Sheet, StepHints } from './sheet';
import type { Things } from './things';

/**
 * What a button says, what the hero says if that is more, and what he hears back. Where pictures are the replies: its
 * picture, and the words.
 */
export type Reply = string | readonly [option: string, spoken: string, answer?: string];

/** A line, the right reply and two wrong ones. */
export type Round = readonly [line: string, right: Reply, wrong: Reply, wrong: Reply];
/** A line that no words answer: the player must do something in the picture. */
type Demand = readonly [line: string];
const isAsked = (round: Round | Demand): round is Round => round.length > 1;

/** Its things have a "主角" who replies and, if anybody stands there to speak, a "对手". */
interface DuelSheet<D extends Duel, T extends Things, L extends string> extends Omit<
  Sheet<T, L, never>,
  'hint' | 'states' | 'script' | 'roads' | 'data'
> {
  /** Which way of replying works here: each question's hint adds its right reply. Or what helps at each question. */
  hint: string | readonly string[];
  /** What helps in single rounds, where it is not the right reply. */
  hints?: Readonly<Record<number, string>>;
  /** The level's script, and its own fields beside those of every duel. */
  script: ComponentClass<D>;
  fields?: Omit<Fields<D>, keyof Fields<Duel>>;
  rounds: readonly (Round | Demand)[];
  /** What a second rival, "对手2", adds to each line. */
  adds?: readonly string[];
  /** Rounds in which the second reply is right, too, and the story takes another way. */
  forks?: readonly number[];
  /** Rounds in which no reply is right: something must be done in the picture. */
  deeds?: readonly number[];
  /** So many wrong replies lose; 3 unless told. With 0 the script decides. */
  lives?: number;
  /** Without a row of hearts. */
  hidesLives?: boolean;
  /** Who speaks the line of a round, where it is not the rival. */
  speakers?: Readonly<Record<number, keyof NoInfer<T> & string>>;
  /** What is on the buttons, where pictures are the replies. */
  pictures?: Readonly<Record<string, Picture>>;
  /** Clips that the script plays, where they sound otherwise than usual. */
  clips?: Readonly<Record<string, SoundRecipe>>;
  data?: Partial<DuelJson>;
  roads?: Partial<Roads>;
}

/** A level of mode 23: the player replies with words. */
export function duel23<D extends Duel, const T extends Things, const L extends string = never>(
  lv: number,
  sheet: DuelSheet<D, T, L>,
): Level {
  return duel(23, lv, sheet as unknown as AnyDuel);
}

/** A level of mode 24: the player replies with pictures. */
export function duel24<D extends Duel, const T extends Things, const L extends string = never>(
  lv: number,
  sheet: DuelSheet<D, T, L>,
): Level {
  return duel(24, lv, sheet as unknown as AnyDuel);
}

/** By the number of questions that were answered before. */
export function perQuestion(
  hint: string | readonly string[],
  rounds: readonly (Round | Demand)[],
  told: Readonly<Record<number, string>> = {},
): StepHints {
  const withReply = (help: string, round: Round | Demand) => (isAsked(round) ? `${help}\n这题选「${shown(round[1])}」` : help);
  const hints = typeof hint === 'string' ? rounds.map((round) => withReply(hint, round)) : hint;
  // What the player does in the picture may count, too.
  const count = Math.max(hints.length, ...Object.keys(told).map((round) => Number(round) + 1));
  const texts = Array.from({ length: count }, (_, i) => told[i] ?? hints[i] ?? hints.at(-1)!);
  // The last one holds until the end has begun.
  return [...texts, texts.at(-1)!].map((text, i) => [`${i}`, text]);
}

type AnyDuel = DuelSheet<Duel, Things, string>;
type AnyActs = AnyDuel['lost'];
type Clips = Record<string, SoundRecipe>;

/** Holds the replies. */
const PANEL = 'qCon';

/**
 * For the end of a loss where the level counts ahead: the hint after it is for the question before, so it counts one more.
 * Nobody sees the panel that comes with it.
 */
export const countLoss = [finish('setQuestion'), step({ type: 'active', node: PANEL, value: false })];

/** Words are over: the replies go, and the player has five seconds for a deed, of which none may be lost. */
export const dare = [finish('yincangxuanxiang'), finish('panduan'), goOn()];
/** He has done it. */
export const dared = [finish('panduanTrue'), win()];

/** The right words of each question that words answer, for the answer screen. */
export const rightWords = (rounds: readonly Round[], deeds: object = {}) =>
  rounds.flatMap(([, right], i) => (i in deeds ? [] : [`${i + 1}. ${shown(right)}`]));

/** Seconds for which the last picture of a duel stands. */
export const PUNCH = 0.7;
/** Seconds for a character: those who duel talk fast. */
const PACE = 0.13;
export const retort = (text: string, voice: VoiceName, mood?: Mood) =>
  ({ kind: 'speech', text, voice, mood, seconds: 0.3 + [...text].length * PACE }) satisfies SoundRecipe;

export const said = (reply: Reply) => (typeof reply === 'string' ? reply : reply[1]);
export const shown = (reply: Reply) => (typeof reply === 'string' ? reply : reply[0]);
/** A wrong reply: he hears himself what is wrong with it. */
export const slip = (option: string, rues: string) => [option, `${/[！？]$/.test(option) ? option : `${option}！`}……${rues}。`] as const;
const answerTo = (reply: Reply) => (typeof reply === 'string' ? undefined : reply[2]);
/** A player's tap on that reply, wherever it lies. */
export const pick = (reply: Reply) => tap({ among: ['reply1', 'reply2', 'reply3'], shows: shown(reply) });

function duel(type: number, lv: number, sheet: AnyDuel): Level {
  const { rounds, lives = 3, hidesLives = lives === 0, adds, forks = [], deeds = [], things, script } = sheet;
  const { answer = [], pictures = {}, start = [], roads } = sheet;
  const asked = rounds.filter(isAsked);
  const rightOnes = (round: number) => (deeds.includes(round) ? 0 : forks.includes(round) ? 2 : 1);
  const { rules, cards } = new script() as unknown as { rules: DuelRules; cards?: Cards | null };
  const incomplete = rounds.findIndex((round) => isAsked(round) && round.length !== 4);
  if (incomplete >= 0) throw new Error(`Round ${incomplete + 1} needs a line and three replies`);
  if (sheet.revived && !rules.revive) throw new Error(`It has "revived", but the rules of ${script.name} have no "revive"`);
  // Where no clip is named by it, it tells how the duel ends.
  const mark = rules.clipsByText ? '.' : '';
  // There the first number stands for the right reply.
  const numberOf = (round: number, i: number) => (mark && i === 0 && deeds.includes(round) ? 4 : i + 1);
  const unseen = Array.from({ length: rules.countsFrom ?? 0 }, () => rounds[0]!);
  const own: Fields<Duel> = {
    mainSpine: ref('主角', Skeleton),
    mainTalk: ref('mainSayNode'),
    ...(things['对手']?.figure && { npcSpine: ref('对手', Skeleton) }),
    ...('对手' in things && { npcTalk: ref('npcSayNode') }),
    ...(adds && { npcSpine2: ref('对手2', Skeleton), npcTalk2: ref('npc2SayNode') }),
    ...(!hidesLives && { hpNode: ref('hpNode') }),
  };
  const data: Partial<DuelJson> = {
    downTimeNum: 180,
    questions: [...unseen, ...rounds].map(([line], i) => (adds ? [line, adds[i]!] : rules.skips ? [line] : line)),
    answer: [...unseen, ...rounds].map(([, ...replies], round) =>
      replies.map((reply, i): AnswerOption => [shown(reply), i < rightOnes(round), `${mark}${numberOf(round, i)}`, said(reply), answerTo(reply)]),
    ),
    ...(lives > 0 && { wrongNum: lives }),
    ...sheet.data,
  };
  const bubbles = bubblesOf(sheet, rules);
  // A mended heart tells that there is one more try.
  const revives = sheet.revived && lives > 0 && !hidesLives;
  const spent = revives ? [hide('续命')] : [];
  const losing = (acts: AnyActs) => flatten(acts).some(({ step }) => step.type === 'over');
  return new DuelWriter(type, lv, {
    ...sheet,
    ...(revives && { revived: [show('续命'), ...sheet.revived!] }),
    ...(sheet.lists && { lists: mapped(sheet.lists, (acts) => (losing(acts) ? [...spent, ...acts] : acts)) }),
    hint: perQuestion(sheet.hint, [...unseen, ...rounds], sheet.hints),
    answer: [...rightWords(asked, sheet.hints), ...answer],
    things: {
      ...bubbles,
      ...rehearsed(sheet, rules),
      ...(!hidesLives && { hpNode: hearts(lives) }),
      ...(revives && { 续命: mendedHeart(lives) }),
    },
    script: component(script, { ...own, ...sheet.fields }),
    start: [...start, finish('initGame')],
    // A deed may end it in the middle of a line.
    won: [hide(...Object.keys(bubbles)), ...sheet.won, wait(PUNCH)],
    lost: [hide(...Object.keys(bubbles)), ...spent, ...sheet.lost, wait(PUNCH)],
    data,
    sounds: { ...voicesOf(sheet, mark, rules), ...clipsOf(sheet, rules), ...sheet.sounds },
    more: {
      ...sheet.more,
      pictures: {
        ...Object.fromEntries(Object.entries(pictures).map(([name, each]) => [`spr/${name}`, each])),
        ...(cards && { [cards.picture]: card(cards) }),
      },
    },
    roads: {
      win: asked.map(([, right]) => pick(right)),
      lose: asked.slice(0, lives || Infinity).map((round) => pick(round[3])),
      ...roads,
    },
  }).write();
}

const mapped = <T>(record: Readonly<Record<string, T>>, change: (each: T) => T) =>
  Object.fromEntries(Object.entries(record).map(([name, each]) => [name, change(each)]));

/** What replies lie on that the level brings itself. */
type Cards = Size & { picture: string };
/** Their nodes may overlap: nobody sees or touches the rim. */
const CARD = { width: 216, height: 236 };
const card = ({ width, height }: Size): Picture => {
  const picture = art.button({ ...CARD, colour: '#fff3dc' });
  return compose([{ picture, x: (width - CARD.width) / 2, y: (height - CARD.height) / 2 }], { width, height });
};

export class DuelWriter extends Writer {
  protected override knows(name: string): boolean {
    return super.knows(name) || name === PANEL || /^reply[123]$/.test(name);
  }

  protected override stepHints(hints: StepHints): Partial<KeyInfo> {
    const texts = hints.map(([, text]) => text);
    return this.type === 24 ? { keyProgressInfos: texts } : { keyProgressInfos2: texts };
  }

  protected modeData(): object {
    return {};
  }

  /** The controller stops the countdown itself. */
  protected override endBy(list: string): TweenStep[] {
    return this.lists.get(list)!;
  }
}

/** One for each of those who talk. */
function bubblesOf({ things, rounds, adds }: AnyDuel, rules: DuelRules): Things {
  const answers = rounds.flatMap(([, ...options]) => options.flatMap((reply) => answerTo(reply) ?? []));
  const lines = [...rounds.map(([line]) => line), ...answers, ...cuesOf(rules).flatMap(({ says }) => says?.text ?? [])];
  const replies = rounds.flatMap(([, ...options]) => options.map(said));
  return {
    mainSayNode: bubbleOver('主角', replies, things),
    ...('对手' in things && { npcSayNode: bubbleOver('对手', lines, things) }),
    ...(adds && { npc2SayNode: bubbleOver('对手2', adds, things) }),
  };
}

function voicesOf({ things, rounds, speakers = {}, adds = [], deeds = [] }: AnyDuel, mark: string, { clipsByText }: DuelRules): Clips {
  const voice = (name: string) => things[name]?.figure?.voice ?? 'woman';
  const added = adds.map((line) => [line, retort(line, voice('对手2'))] as const);
  return Object.fromEntries([
    ...added,
    ...rounds.flatMap(([line, ...replies], round): [string, SoundRecipe][] => [
      ...(line ? [[clipsByText ? line : `${round + 1}`, retort(line, voice(speakers[round] ?? '对手'))] as [string, SoundRecipe]] : []),
      ...replies.map((reply, i): [string, SoundRecipe] => [
        clipsByText ? said(reply) : `${round + 1}${mark}${i + 1}`,
        retort(said(reply), voice('主角'), i === 0 && !deeds.includes(round) ? 'happy' : 'sad'),
      ]),
      ...replies.flatMap((reply, i): [string, SoundRecipe][] => {
        const answer = answerTo(reply);
        if (!answer) return [];
        // Where the script shows no verdict yet, it can be heard.
        const recipe = retort(answer, voice(speakers[round] ?? '对手'), i === 0 ? 'happy' : 'sad');
        return [[clipsByText ? answer : `${round + 1}${mark}${i + 1}答`, recipe]];
      }),
    ]),
  ]);
}

// What the script does on the stage tells which animations and clips its level needs

const isCue = (each: unknown): each is Cue => typeof each === 'object' && each !== null && !('do' in each);
const cuesOf = (rules: DuelRules): Cue[] => Object.values(rules).filter(Array.isArray).flat().filter(isCue);

const namesIn = (motion: Motion): string[] =>
  typeof motion === 'string' ? [motion] : [motion.once ?? [], motion.loop ?? [], motion.then ?? []].flat();

/** The things of the sheet, with what the script lets each of the cast play. */
function rehearsed({ things, fields = {} }: AnyDuel, rules: DuelRules): Things {
  const roles = { mainSpine: ref('主角'), npcSpine: ref('对手'), npcSpine2: ref('对手2'), ...fields } as Record<
    string,
    { name: string } | undefined
  >;
  const talking: Cue = {
    plays: { mainSpine: rules.hero?.talks ?? 'shuohua', npcSpine: rules.npc?.talks ?? 'shuohua', npcSpine2: 'shuohua' },
  };
  const resting: Cue = { plays: { mainSpine: rules.hero?.rests ?? 'daiji', npcSpine: rules.npc?.rests ?? 'daiji' } };
  const played = [talking, resting, ...cuesOf(rules)].flatMap(({ plays, idles }) =>
    Object.entries({ ...idles, ...plays }).map(([role, pose]) => ({
      who: roles[role]?.name ?? role,
      animations: namesIn(pose),
    })),
  );
  for (const { who, animations } of played) {
    // Not every duel has a rival in the picture.
    if (!things[who] && !who.startsWith('对手')) throw new Error(`The script lets "${who}" play, which is no thing`);
    const known = things[who]?.figure?.data.skeleton.animations;
    const missing = known && animations.find((name) => !(name in known));
    if (missing) throw new Error(`The script lets "${who}" play "${missing}", which is no animation of his`);
  }
  return Object.fromEntries(
    Object.entries(things).map(([name, thing]) => {
      const { figure, place } = thing;
      const also = played.flatMap(({ who, animations }) => (who === name || who === place.inside ? animations : []));
      return [name, figure ? { ...thing, figure: { ...figure, also: ['daiji', ...(figure.also ?? []), ...also] } } : thing];
    }),
  );
}

const effects: Record<string, SoundRecipe> = {
  电击: { kind: 'tone', name: 'thunder', pitch: 5, seconds: 1 },
  锤子: { kind: 'tone', name: 'thud' },
  笑: { kind: 'tone', name: 'cheer' },
  哭: { kind: 'speech', seconds: 1.2, voice: 'woman', mood: 'sad' },
  哭泣音效: { kind: 'speech', seconds: 1.6, voice: 'man', mood: 'sad' },
  死亡倒地: { kind: 'tone', name: 'thud' },
};

function clipsOf({ clips = {}, things }: AnyDuel, rules: DuelRules): Clips {
  const voice = things['对手']?.figure?.voice ?? 'woman';
  const needed = cuesOf(rules).flatMap(({ sounds = {}, says }): [string, SoundRecipe][] => [
    ...Object.keys(sounds)
      .filter((name) => name !== 'xuandui')
      .map((name): [string, SoundRecipe] => [name, clips[name] ?? usual(name)]),
    ...(says ? [[says.clip ?? says.text, { kind: 'speech', text: says.text, voice }] as [string, SoundRecipe]] : []),
  ]);
  return { ...(rules.chimes && { xuandui: { kind: 'tone', name: 'right' } }), ...Object.fromEntries(needed), ...clips };
}

function usual(name: string): SoundRecipe {
  const recipe = effects[name];
  if (!recipe) throw new Error(`A duel plays "${name}", and nobody knows how that sounds`);
  return recipe;
}
