import { Armature, Skeleton, type ComponentClass } from '#engine';
import type { SoundRecipe } from '../../../src/engine/audio/recipes';
import type { Duel } from '../../../src/script/game/Duel';
import type { AnswerOption, DuelJson } from '../../../src/script/game/DuelReply';
import type { Cue, DuelRules, Pose } from '../../../src/script/game/DuelRules';
import { rig, type BeastName, type FigureRecord, type LookName, type RecipeName } from '../../art/figure';
import { icon } from '../../art/icons';
import { speechBubble } from '../../art/panels';
import { draw } from '../../art/picture';
import { faint, line } from '../../art/shapes';
import type { Picture } from '../assets';
import { component, node, ref, type Fields } from '../node';
import { label, sprite } from '../widgets';
import { finish } from './acts';
import { Writer, type Level, type Sheet } from './level';
import { tap, type Road } from './road';
import { person, thing, type Place, type Thing, type Things } from './things';

/** What a button says, and what the hero says if that is more. Where pictures are the replies: its picture, and the words. */
type Reply = string | readonly [option: string, spoken: string];

/** A line, the right reply and two wrong ones. */
export type Round = readonly [line: string, right: Reply, wrong: Reply, wrong: Reply];

interface DuelSheet<D extends Duel, T extends Things, L extends string>
  extends Omit<Sheet<T, L, never>, 'hint' | 'answer' | 'states' | 'script' | 'roads'> {
  /** The level's script, and its own fields beside those of every duel. */
  script: ComponentClass<D>;
  fields?: Omit<Fields<D>, keyof Fields<Duel>>;
  rounds: readonly Round[];
  /** So many wrong replies lose; 3 unless told. */
  hearts?: number;
  /** Without a row of hearts. */
  hidesHearts?: boolean;
  /** Who speaks the line of a round, where it is not the rival. */
  speakers?: Readonly<Record<number, keyof NoInfer<T> & string>>;
  /** What is on the buttons, where pictures are the replies. */
  pictures?: Readonly<Record<string, Picture>>;
  /** Clips that the script plays, where they sound otherwise than usual. */
  clips?: Readonly<Record<string, SoundRecipe>>;
  /** Hints for single rounds, where more is needed than the right words. */
  hints?: Readonly<Record<number, string>>;
  roads?: { win?: Road; lose?: Road };
}

// The stage. Figures stand above the panel with the replies, and bubbles above them.

const GROUND = -292;
/** A little larger than elsewhere: the panel leaves them less of the picture. */
const SIZE = 1.08;

/** What duels call the motions that everybody has. */
const motions = {
  daiji: 'idle',
  animation: 'idle',
  shuohua: 'talk',
  shuohua2: 'talk-angry',
  shuohua_2: 'talk-surprised',
  yinyang: 'talk-sly',
  ting: 'think',
  xiao: 'laugh',
  sha: 'cheer',
  dian: 'shiver',
  leipi: 'dizzy',
  leiji: 'dizzy',
  cuo: 'angry',
  tui: 'refuse',
  wu: 'dance',
  ku: 'cry',
  shengqi: 'angry',
} satisfies Record<string, RecipeName>;

const effects: Record<string, SoundRecipe> = {
  电击: { kind: 'tone', name: 'thunder', pitch: 5, seconds: 1 },
  锤子: { kind: 'tone', name: 'thud' },
  笑: { kind: 'tone', name: 'cheer' },
  哭: { kind: 'speech', seconds: 1.2, voice: 'woman', mood: 'sad' },
  哭泣音效: { kind: 'speech', seconds: 1.6, voice: 'man', mood: 'sad' },
  死亡倒地: { kind: 'tone', name: 'thud' },
};

/** One who talks or listens, by where he stands. */
export function duelist(who: LookName | BeastName | FigureRecord, x: number, { size = 1, ...place }: Parameters<typeof person>[1] = {}): Thing {
  const record = typeof who === 'string' ? { look: who } : who;
  const made = person({ ...record, animations: { ...motions, ...record.animations } }, { x, size: size * SIZE, plays: 'daiji', ...place });
  return { ...made, place: { y: GROUND + (made.place.height ?? 0) / 2, ...made.place } };
}

const bolt = (way: string) => draw(240, 560, faint(0.35, line(way, '#7fd0ff', 60)), line(way, '#ffd02f', 30), line(way, '#fffbe0', 12));
const strike = rig({
  pieces: {
    blitz: {
      pictures: {
        a: bolt('M150 30 L84 220 L160 240 L70 420 L130 430 L104 530'),
        b: bolt('M90 30 L150 190 L76 230 L168 400 L110 420 L138 530'),
      },
      y: 280,
    },
  },
  animations: {
    newAnimation: {
      seconds: 0.9,
      pieces: {
        blitz: {
          show: [[0, 'a'], [0.08, 'b'], [0.16, null], [0.24, 'b'], [0.32, 'a'], [0.4, null], [0.5, 'a'], [0.58, 'b'], [0.66, null]],
        },
      },
    },
  },
});

/** Lightning over somebody who stands there. */
export const lightning = (x: number, place: Place = {}): Thing =>
  thing({ x, y: GROUND, width: 200, height: 480, zIndex: 20, hidden: true, ...place }, component(Armature, { data: strike }));

/** Where scripts put bubbles; the paper hangs below that point, right over the heads. */
const BUBBLE_AT = 455;

/** A bubble on the side of whoever stands there, high enough for the longest of his lines. */
export function bubble(x: number, lines: readonly string[], above = 480): Thing {
  const rows = Math.ceil(Math.max(...lines.map((text) => [...text].length)) / 8);
  const [width, height] = [356, rows * 44 + 74];
  const middle = (x < 0 ? -1 : 1) * (375 - width / 2 - 8);
  const words = node(
    'words',
    { y: 11, width: width - 44, height: height - 56, color: 0x3b2f4a },
    label('', { size: 36, overflow: 'shrink' }),
  );
  const paper = node('paper', { y: GROUND + above + height / 2 - BUBBLE_AT }, sprite(speechBubble({ width, height, tail: x - middle })), words);
  return thing({ x: middle, y: BUBBLE_AT, hidden: true, zIndex: 30 }, paper);
}

const hearts = (count: number): Thing =>
  thing(
    { y: 572 },
    Array.from({ length: count }, (_, i) => node(`heart${i + 1}`, { x: (i - (count - 1) / 2) * 66 }, sprite(icon('red-heart', { size: 58 })))),
  );

// The sheet

const wordsOf = (reply: Reply) => (typeof reply === 'string' ? { option: reply, spoken: reply } : { option: reply[0], spoken: reply[1] });

/** A level of mode 23: the player replies with words. Its cast has a "主角" and a "对手". */
export function duel23<D extends Duel, const T extends Things, const L extends string = never>(
  lv: number,
  sheet: DuelSheet<D, T, L>,
): Level {
  return duel(23, lv, sheet as unknown as AnyDuel, '.');
}

/** A level of mode 24: the player replies with pictures. */
export function duel24<D extends Duel, const T extends Things, const L extends string = never>(
  lv: number,
  sheet: DuelSheet<D, T, L>,
): Level {
  return duel(24, lv, sheet as unknown as AnyDuel, '');
}

type AnyDuel = DuelSheet<Duel, Things, string>;

/** `mark` stands between the numbers in the clips' names. */
function duel(type: number, lv: number, sheet: AnyDuel, mark: string): Level {
  const { rounds, hearts: limit = 3, things, script, fields = {}, speakers = {}, hints = {}, start = [] } = sheet;
  const rules = (new script() as unknown as { rules: DuelRules }).rules;
  const [hero, rival] = [things['主角'], things['对手']];
  if (!hero) throw new Error(`${type}_${lv} has no "主角"`);

  const cast = rehearsed(sheet, rules);
  const lines = rounds.map(([line]) => line);
  const above = Math.max(...Object.values(things).map(({ figure, place }) => (figure && place.height) || 0)) + 26;
  const replies = rounds.flatMap(([, ...options]) => options.map((reply) => wordsOf(reply).spoken));
  const stage: Things = {
    ...cast,
    mainSayNode: bubble(hero.place.x ?? 0, replies, above),
    ...(rival && { npcSayNode: bubble(rival.place.x ?? 0, [...lines, ...remarksOf(rules)], above) }),
    ...(!sheet.hidesHearts && { hpNode: hearts(limit) }),
  };
  const own: Fields<Duel> = {
    mainSpine: ref('主角', Skeleton),
    mainTalk: ref('mainSayNode'),
    ...(rival && { npcSpine: ref('对手', Skeleton), npcTalk: ref('npcSayNode') }),
    ...(!sheet.hidesHearts && { hpNode: ref('hpNode') }),
  };

  const option = (reply: Reply, i: number): AnswerOption => {
    const { option, spoken } = wordsOf(reply);
    return [option, i === 0, `${mark}${i + 1}`, ...(spoken === option && type === 23 ? [] : [spoken])] as unknown as AnswerOption;
  };
  const voice = (name: string) => things[name]?.figure?.voice ?? 'woman';
  const spoken = rounds.flatMap(([line, ...options], round): [string, SoundRecipe][] => [
    [`${round + 1}`, { kind: 'speech', text: line, voice: voice(speakers[round] ?? '对手') }],
    ...options.map((reply, i): [string, SoundRecipe] => [
      `${round + 1}${mark}${i + 1}`,
      { kind: 'speech', text: wordsOf(reply).spoken, voice: voice('主角'), mood: i === 0 ? 'happy' : 'sad' },
    ]),
  ]);

  const pick = (reply: Reply) => tap({ among: ['reply1', 'reply2', 'reply3'], shows: wordsOf(reply).option });
  const data: Partial<DuelJson> = {
    downTimeNum: 180,
    questions: lines,
    answer: rounds.map(([, ...options]) => options.map(option)),
    wrongNum: limit,
    keyInfo: { tipInfo: '', keyProgressInfos: rounds.map(([, right], i) => hints[i] ?? `选「${wordsOf(right).option}」`) },
    ...sheet.data,
  };
  const writer = new DuelWriter(type, lv, {
    ...sheet,
    hint: '',
    things: stage,
    start: [...start, finish('initGame')],
    script: component(script, { ...own, ...fields }),
    data,
    sounds: { ...Object.fromEntries(spoken), ...clipsOf(rules, sheet), ...sheet.sounds },
    more: { ...sheet.more, pictures: Object.fromEntries(Object.entries(sheet.pictures ?? {}).map(([name, picture]) => [`spr/${name}`, picture])) },
    roads: {
      win: sheet.roads?.win ?? rounds.map(([, right]) => pick(right)),
      lose: sheet.roads?.lose ?? rounds.slice(0, limit).map(([, , wrong]) => pick(wrong)),
    },
  });
  return writer.write();
}

class DuelWriter extends Writer {
  protected modeData(): object {
    return {};
  }
}

// What the script does on the stage tells which animations and clips its level needs

const wordsIn = (pose: Pose): string[] => [pose].flatMap((each) => (typeof each === 'string' ? each : Object.values(each).flat().map(String)));

/** The things of the sheet, with what the script lets each of the cast play. */
function rehearsed({ things, fields = {} }: AnyDuel, rules: DuelRules): Things {
  const roles = { mainSpine: ref('主角'), npcSpine: ref('对手'), ...fields } as Record<string, { name: string } | undefined>;
  const talking: Cue = { plays: { mainSpine: rules.heroTalks ?? 'shuohua', npcSpine: rules.npcTalks ?? 'shuohua' } };
  const played = [talking, ...cuesOf(rules)].flatMap(({ plays, idles }) =>
    Object.entries({ ...idles, ...plays }).map(([role, pose]) => ({ name: roles[role]?.name ?? role, words: wordsIn(pose) })),
  );
  return Object.fromEntries(
    Object.entries(things).map(([name, thing]) => {
      const { figure, place } = thing;
      const also = played.flatMap((each) => (each.name === name || each.name === place.inside ? each.words : []));
      return [name, figure ? { ...thing, figure: { ...figure, also: ['daiji', ...also] } } : thing];
    }),
  );
}

const cuesOf = (rules: DuelRules) => Object.values(rules).filter(Array.isArray).flat().filter((each): each is Cue => typeof each === 'object' && !('word' in each));

const remarksOf = (rules: DuelRules) => cuesOf(rules).flatMap(({ says }) => (says?.bubble === 'npcTalk' ? [says.text] : []));

function clipsOf(rules: DuelRules, { clips = {}, things }: AnyDuel): Record<string, SoundRecipe> {
  const voice = things['对手']?.figure?.voice ?? 'woman';
  const sounds = cuesOf(rules).flatMap(({ sounds = {} }) => Object.keys(sounds)).filter((name) => name !== 'xuandui');
  const said = cuesOf(rules).flatMap(({ says }): [string, SoundRecipe][] => (says ? [[says.clip ?? says.text, { kind: 'speech', text: says.text, voice }]] : []));
  const needed = sounds.map((name): [string, SoundRecipe] => {
    const recipe = clips[name] ?? effects[name];
    if (!recipe) throw new Error(`The script plays "${name}", which the sheet does not tell`);
    return [name, recipe];
  });
  const chime: Record<string, SoundRecipe> = rules.chimes ? { xuandui: { kind: 'tone', name: 'right' } } : {};
  return { ...chime, ...Object.fromEntries([...needed, ...said]), ...clips };
}
