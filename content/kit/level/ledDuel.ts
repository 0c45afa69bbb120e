import type { DuelJson } from '../../../src/script/game/duel/DuelReply';
import { BREATH, finish, hide, run, sound, step, wait, win, type Act, type Acts } from './acts';
import { countLoss, DuelWriter, perQuestion, pick, PUNCH, retort, rightWords, said, shown, type Reply, type Round } from './duel';
import { bubbleOver, hearts } from './duelCast';
import type { Level } from './level';
import type { Name, Sheet } from './sheet';
import type { Things } from './things';

type Then<T extends Things, L extends string> = (
  round: number,
  /** Asks the next question, or wins after the last. */
  next: Act<never, never, never>,
) => readonly Acts<Name<T>, L, never>[];

/** A duel of words whose lists ask, answer and go on; its script counts. */
interface LedSheet<T extends Things, L extends string> extends Omit<Sheet<T, L, never>, 'hint' | 'states' | 'roads'> {
  hint: string | readonly string[];
  rounds: readonly Round[];
  /** Who replies and who asks. */
  hero?: keyof NoInfer<T> & string;
  rival?: (keyof NoInfer<T> & string) | ((round: number) => keyof NoInfer<T> & string);
  /** The list that asks a question, by its number from 1 on; `null` where the script says the line. */
  asks: (round: number) => string | null;
  /** The bubbles of both, where the script knows them by other names. */
  bubbles?: { hero: string; rival: string };
  /** The word that lets the script ask the first question. */
  opens?: string;
  /** The word that lets somebody talk for some seconds, where the script moves the mouths. */
  talks?: (speaker: string, seconds: number) => string;
  /** What follows a reply once it was heard, up to the word that lets the level go on. */
  right: Then<NoInfer<T>, NoInfer<L>>;
  wrong: Then<NoInfer<T>, NoInfer<L>>;
  /** Hearts in a row; some levels count in other ways. */
  lives?: number;
}

export function ledDuel<const T extends Things, const L extends string = never>(lv: number, sheet: LedSheet<T, L>): Level {
  return write(lv, sheet as unknown as LedSheet<Things, string>);
}

function write(lv: number, sheet: LedSheet<Things, string>): Level {
  const { rounds, things, hero = '主角', rival = '对手', asks, lives, answer = [], start = [], opens, talks, hint } = sheet;
  const { bubbles = { hero: 'mainSayNode', rival: 'npcSayNode' } } = sheet;
  const rivalOf = typeof rival === 'string' ? () => rival : rival;
  const voice = (name: string) => things[name]?.figure?.voice ?? 'woman';
  const sounds: DuelSounds = {};
  const lists: Record<string, readonly Acts[]> = {};

  /** Heard at once; the question stays to be read. */
  const line = (speaker: string, clip: string, text: string, stays: boolean, mood: 'calm' | 'happy' | 'sad'): Act[] => {
    const recipe = retort(text, voice(speaker), mood);
    sounds[clip] = recipe;
    const node = speaker === hero ? bubbles.hero : bubbles.rival;
    const armAni = { node: speaker, shuo: mood === 'calm' ? '说话' : `说话-${mood}`, daiji: '待机' };
    const sayInfo = { node, str: text, audio: { resUrl: clip, value: 1 }, ...(!talks && { armAni }) };
    return [
      ...(talks ? [finish(talks(speaker, recipe.seconds))] : []),
      { ...step({ type: 'finish', value: { sayInfo, isShow: stays } }), waits: stays ? 0 : recipe.seconds + BREATH },
    ];
  };

  rounds.forEach(([question, ...replies], i) => {
    const round = i + 1;
    const [own, following] = [asks(round), asks(round + 1)];
    const next = round < rounds.length && following ? run(following) : win();
    const asked = line(rivalOf(round), own ? `${round}` : question, question, true, 'calm');
    if (own) lists[own] = [asked, finish('setQuestion')];
    buttons(round, replies).forEach((reply, n) => {
      const isRight = reply === replies[0];
      lists[`ans${round}_${n + 1}`] = [
        step({ type: 'stopAudio', value: own ? `${round}` : question }),
        line(hero, `${round}.${n + 1}`, said(reply), false, isRight ? 'happy' : 'sad'),
        hide(bubbles.rival),
        sound(isRight ? 'right' : 'wrong'),
        ...(isRight ? sheet.right : sheet.wrong)(round, next as Act<never, never, never>),
      ];
    });
  });

  const questions = rounds.map(([, ...replies], i) => [i + 1, buttons(i + 1, replies).map(shown)] as const);
  const data: Partial<DuelJson> = { downTimeNum: 180, questions: Object.fromEntries(questions), ...sheet.data };
  return new DuelWriter(23, lv, {
    ...sheet,
    // The level counts from 1 on as soon as the first question is asked.
    hint: perQuestion(typeof hint === 'string' ? hint : [hint[0]!, ...hint], [rounds[0]!, ...rounds]),
    answer: [...rightWords(rounds), ...answer],
    things: {
      ...things,
      [bubbles.rival]: bubbleOver(rivalOf(1), rounds.map(([question]) => question), things),
      [bubbles.hero]: bubbleOver(hero, rounds.flatMap(([, ...replies]) => replies.map(said)), things),
      ...(lives && { hpNode: hearts(lives) }),
    },
    lists: { ...lists, ...sheet.lists },
    start: [...start, opens ? finish(opens) : run(asks(1)!)],
    won: [...sheet.won, wait(PUNCH)],
    lost: [...sheet.lost, countLoss, wait(PUNCH)],
    data,
    sounds: { ...sounds, ...sheet.sounds },
    roads: {
      win: rounds.map(([, right]) => pick(right)),
      lose: rounds.slice(0, lives ?? 3).map(([, , wrong]) => pick(wrong)),
    },
  }).write();
}

type DuelSounds = Record<string, ReturnType<typeof retort>>;

/** The right reply lies on another button each time. */
function buttons(round: number, [right, ...wrong]: readonly Reply[]): Reply[] {
  const all = [...wrong];
  all.splice((round * 2) % 3, 0, right!);
  return all;
}
