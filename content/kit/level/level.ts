import { clamp, Sprite, type Size, type Vec2 } from '#engine';
import type { Mood, SoundRecipe, VoiceName } from '../../../src/engine/audio/recipes';
import type {
  AudioInfo,
  InterInfo,
  ItemInteraction,
  KeyInfo,
  LvJson,
  SpeechPayload,
  StepType,
  SubtitleInfo,
  TweenStep,
} from '../../../src/script/game/LvJson';
import { TouchScale } from '../../../src/script/game/picture/TouchScale';
import { resized } from '../../art/picture';
import { ANSWER } from '../answer';
import type { Picture } from '../assets';
import type { BundleSource } from '../bundle';
import { component, node, type NodeSource, type Part } from '../node';
import { snapshot, type Cast } from '../snapshot';
import { bubbleName, bubbleOf, sizeFor, type BubbleSize } from './bubbles';
import { clipOf, FALL, flatten, letTouch, play, wait, warning, type Act, type Acts } from './acts';
import { bystanders, receivers, SHRUG, shrug, shrugs } from './people';
import { namesIn, type Roads } from './road';
import type { LostOn, OneOrMore, Sheet, StepHints } from './sheet';
import { limited, nodesOf, type Thing, type Things } from './things';
import { ANSWERS_TAPS, type Rule, type Touch } from './touches';
import { checksLate, comesNext, happens, JUDGING, READ, says, shownBy, talkAtEnd, yourTurn } from './turns';
import { WARNED } from './warned';

/** What the catalogue and the tests need of a level. */
export interface LevelCard {
  readonly name: string;
  readonly row: { type: number; lv: number; name: string; display: true; isNew?: boolean; isHot?: boolean; recommend?: boolean };
  readonly roads: Roads;
  /** The screen that comes after the losing road. */
  readonly lostOn: LostOn;
}

export interface AnswerStyle {
  /** Touched things, each with what is to be seen of it. Empty: all are shown as they are. */
  readonly shows: Readonly<Record<string, string>>;
  readonly isDealt: boolean;
}

/** A level's bundle. */
export interface Level extends BundleSource, LevelCard {
  readonly name: string;
  /** How the build draws the winning road, for those who ask for the answer. */
  readonly answer: AnswerStyle | null;
  thumbnail(): Picture;
}

/** A level as bundles list it. */
export interface ListedLevel extends Pick<Level, 'row' | 'thumbnail'> {
  /** Changes with the thumbnail. */
  readonly look: string;
}

export const PICTURE = { width: 750, height: 1250 };
const MUSIC_VOLUME = 0.3;
/** The window of a level's tile. */
const TILE = { width: 234, height: 222 };
/** Above a bar of slots. */
export const LOW_PICTURE = { width: 750, height: 1084 };

/** Stories have items, searches have finds. */
type AnySheet = Sheet<Things, string, string> & { items?: Readonly<Record<string, OneOrMore<Rule>>>; finds?: object };

/** Turns a sheet into level data and a picture, and checks that all names fit together. Each mode adds its own. */
export abstract class Writer<S = unknown> {
  protected readonly sheet: AnySheet & S;
  protected readonly size: Size = PICTURE;
  protected readonly lists = new Map<string, TweenStep[]>();
  /** Further pictures of the bundle. */
  protected readonly pictures: Record<string, Picture> = {};
  private readonly clips = new Map<string, SoundRecipe>();
  /** Every step, for the checks. */
  private readonly written: TweenStep[] = [];
  /** Who speaks, with the bubbles for the lengths of his lines. */
  private readonly speakers = new Map<string, Set<BubbleSize>>();
  protected readonly entries: InterInfo[] = [];
  /** Where things can be dropped, or what they meet. */
  private readonly targets: string[] = [];
  /** Some touches ask after their line whether all is done: by then the player may have done the last thing, too. */
  private checksLate = false;
  /** Things that rules let the player carry, and none lets him tap. */
  protected readonly carried: string[] = [];
  /** People who have no part in the story's touches. */
  private readonly bystanders: string[] = [];
  /** The lines of the opening that the player needn't hear out. */
  private readonly talk: readonly Act[];

  constructor(
    protected readonly type: number,
    private readonly lv: number,
    sheet: object,
  ) {
    // Its own names, which its types have checked, mean nothing here.
    this.sheet = sheet as AnySheet & S;
    this.talk = talkAtEnd(flatten(this.sheet.start ?? []));
  }

  /** The data that only this mode reads. */
  protected abstract modeData(): object;

  /** What this mode adds to a thing. */
  protected partsOf(_name: string): readonly Part[] {
    return [];
  }

  /** How acts end the level: the countdown must not go on. */
  protected endBy(list: string): TweenStep[] {
    return [{ type: 'finish', value: 'pauseTime' }, { type: 'otherTween', node: 'viewBg', value: list }];
  }

  write(): Level {
    const { sheet, type, lv } = this;
    for (const [name, acts] of Object.entries(sheet.lists ?? {})) this.lists.set(name, [...this.enough(acts), ...this.steps(acts)]);
    for (const [name, touches] of Object.entries(sheet.touches ?? {})) {
      this.entries.push(...([touches].flat() as Touch[]).map((touch, i) => this.touch(name, touch, i)));
    }
    const modeData = this.modeData();
    const end = (name: string, acts: readonly Acts[], last: TweenStep) => {
      this.lists.set(name, [hold, ...this.enough(acts), ...WHOLE, ...this.steps(settled(flatten(acts)).map(lasting)), LOOK, last]);
      // A sheet may have more to tell before it.
      if (!this.lists.has(`${name}Ani`)) this.lists.set(`${name}Ani`, this.endBy(name));
    };
    // A quick player hears what the last thing brought before the end speaks over it.
    end('winGame', this.checksLate ? [wait(READ), ...sheet.won] : sheet.won, { type: 'win' });
    end('overGame', sheet.lost, { type: 'over' });
    if (sheet.revived) {
      const back: TweenStep = { type: 'otherTween', node: 'viewBg', value: 'revived' };
      this.lists.set('reviveGame', [...this.steps([calmed(this.lists.get('overGame')!), ...(sheet.undone ?? [])]), { type: 'finish', value: 'reviveGame' }, back]);
      this.lists.set('revived', this.answer(flatten(sheet.revived)));
    }
    const start = sheet.start && this.opening(sheet.start).map((interTween) => ({ node: 'viewBg', interTween }));
    const [music, mood, volume = MUSIC_VOLUME] = typeof sheet.music === 'string' ? ['bgm', sheet.music] as const : sheet.music ?? [];
    // As loud as in every other level, whatever its volume: voices are to be heard over it.
    if (music && mood) this.clips.set(music, { kind: 'music', mood, loudness: MUSIC_VOLUME / volume });

    const data: LvJson = {
      title: sheet.title,
      keyInfo: this.hints(),
      ...(start && { InitArr: start }),
      // The last ones may be called like a list.
      InterArr: [...this.entries, ...[...this.lists].map(([name, interTween]) => ({ node: name, interTween })), ...this.hops(), ...this.shrugs()],
      ...(music && { bgm: { resUrl: music, value: volume } }),
      ...modeData,
      winStates: [...(sheet.states?.win ?? [])],
      ...(sheet.states?.lose && { loseStates: [...sheet.states.lose] }),
      ...(sheet.states?.detour && { charuStates: [...sheet.states.detour] }),
      ...sheet.data,
    };
    const { name, isNew, isHot, recommend, more = {} } = sheet;
    const sounds = Object.fromEntries([...this.clips].map(([clip, recipe]) => [`audio/${clip}`, recipe]));
    for (const [clip, recipe] of Object.entries(sheet.sounds ?? {})) sounds[`audio/${clip}`] = recipe;
    const picture = this.picture();
    const level: Level = {
      name: `${type}_${lv}`,
      ...more,
      json: { LvJson: data, ...more.json },
      prefabs: { huaPre: picture, ...more.prefabs },
      pictures: { ...this.pictures, ...more.pictures },
      sounds: { ...sounds, ...more.sounds },
      row: { type, lv, name, display: true, ...(isNew && { isNew }), ...(isHot && { isHot }), ...(recommend && { recommend }) },
      roads: this.roads(),
      answer: typeof sheet.hint === 'string' && !sheet.answerPictures ? this.answerStyle : null,
      lostOn: sheet.lostOn ?? (sheet.revived ? 'ReviveUI' : 'OverUI'),
      thumbnail: () => snapshot(picture, TILE.width, TILE.height, sheet.tile as Cast),
    };
    this.check(level);
    return level;
  }

  private get answerStyle(): AnswerStyle {
    const { answerShows = {}, isDealt = false } = this.sheet;
    return { shows: answerShows as Record<string, string>, isDealt };
  }

  protected roads(): Level['roads'] {
    return this.sheet.roads as Level['roads'];
  }

  private picture(): NodeSource {
    const { room, things, script } = this.sheet;
    const whole = Object.entries(things).map(([name, thing]) => {
      const { parts } = this.rehearsed(name, thing);
      const murmurs = this.written.some((step) => step.node === name && step.type.startsWith('talk_'));
      const mouth = murmurs && node('talkPos', aboveHead(thing, this.size.width));
      return [name, { ...thing, parts: [...parts, this.partsOf(name), mouth] }];
    });
    return node(
      'huaPre',
      this.size,
      component(Sprite, { frame: room, sizeMode: 'custom' }),
      component(TouchScale, { maxScale: 2 }),
      script,
      nodesOf(Object.fromEntries(whole) as Things),
      this.talk.length > 0 && node(TALK, {}),
      this.bubbles(),
    );
  }

  /** Leaves out the animations that a figure has no use for, and their pictures. */
  private rehearsed(name: string, thing: Thing): Thing {
    if (!thing.figure) return thing;
    const { plays, also = [] } = thing.figure;
    const played = new Set(['待机', plays, ...also, ...this.written.flatMap((step) => wordsBeside(name, step))]);
    return limited(thing, (animation) => played.has(animation));
  }

  // Acts

  /**
   * Lists run on a node that is never hidden, and each step names its own: so an act may hide what was touched. A
   * movement of a named node does not hold its list, so the list waits for it. `playing` is what everybody did before.
   */
  protected steps(acts: readonly Acts[], playing = new Map<string, string>()): TweenStep[] {
    const steps = flatten(acts).flatMap((act): TweenStep[] => {
      const { step: { type, node: name = '', value, time } } = act;
      if (type === 'armatureAni' && (!time || value === FALL)) playing.set(name, String(value));
      const step = this.heard(act, playing);
      return [...this.forgiven(act), step, ...(act.waits ? [{ type: 'delay', value: act.waits } as const] : [])];
    });
    this.written.push(...steps);
    return steps;
  }

  /** What is left of the opening is dropped as soon as something happens. */
  protected enough(acts: readonly Acts[]): TweenStep[] {
    return this.talk.length > 0 && happens(flatten(acts)) ? [{ type: 'stop', node: TALK, value: 'stop' }] : [];
  }

  /** Whoever was warned in vain has lost; whoever listened wins as if nothing had been. */
  private forgiven({ step }: Act): TweenStep[] {
    return says(step, JUDGING) && this.sheet.states?.other?.includes(WARNED) ? [{ type: 'finish', value: `removeState_${WARNED}` }] : [];
  }

  /** The steps of a touch, after which the player can touch things again. */
  private answer(acts: readonly Act[], next: readonly Rule[] = []): TweenStep[] {
    this.checksLate ||= checksLate(acts);
    return this.steps(yourTurn(acts, [...next, ...this.broughtBy(acts)]));
  }

  /** What can be done with the things that come into the picture: one may lie where the finger still is. */
  private broughtBy(acts: readonly Act[]): readonly (Touch | Rule)[] {
    const { touches = {}, items = {} } = this.sheet;
    return shownBy(acts).flatMap((name) => [touches[name] ?? [], items[name] ?? []].flat() as (Touch | Rule)[]);
  }

  /** Who has spoken goes on with what he was playing. */
  protected heard(act: Act, playing: ReadonlyMap<string, string>): TweenStep {
    if (act.tone) this.clips.set(act.tone, { kind: 'tone', name: act.tone });
    if (!act.spoken) return act.step;
    const { spoken } = act;
    const clip = clipOf(spoken);
    this.clips.set(clip, { kind: 'speech', text: spoken.text, voice: this.voice(spoken.speaker), mood: spoken.mood });
    const audio: AudioInfo = { resUrl: clip, value: 1 };
    if (!spoken.speaker) return { type: 'finish', value: { str: spoken.text, audio } };
    const { speaker, text, mood, lasts, stays } = spoken;
    const { figure } = this.sheet.things[speaker] ?? {};
    const after = playing.get(speaker) ?? figure?.plays ?? '待机';
    const moved = `${after}-${mood}`;
    const isMoved = lasts && moved in (figure?.data.skeleton.animations ?? {});
    const armAni = { node: speaker, shuo: talkOf(mood, after), daiji: isMoved ? moved : after };
    return { type: 'finish', value: { ...this.lineOf(speaker, { str: text, audio, armAni }), ...(stays && { isShow: true }) } };
  }

  /** How the controller wants to be told a line: here in a bubble. */
  protected lineOf(speaker: string, line: SubtitleInfo & { str: string }): SpeechPayload {
    const size = sizeFor(line.str);
    this.speakers.set(speaker, (this.speakers.get(speaker) ?? new Set()).add(size));
    return { sayInfo: { ...line, node: bubbleName(speaker, size) } };
  }

  private voice(speaker: string | null): VoiceName {
    const { figure, place } = this.sheet.things[speaker ?? ''] ?? {};
    return figure?.voice ?? place?.voice ?? 'woman';
  }

  /** What one touch does; its node may be another than the thing. */
  protected touch(name: string, touch: Touch, index: number, node = name): InterInfo {
    this.targets.push(...(touch.targets ?? []));
    const list = `${name}#${index + 1}`;
    // First of all: the next movement of the finger comes before the next step.
    const off: TweenStep[] = touch.once ? [{ type: 'setClick', node, value: false }] : [];
    this.lists.set(list, [...off, ...this.enough(touch.acts), ...(touch.free ? this.steps(touch.acts) : this.answer(touch.acts))]);
    return {
      node,
      interType: touch.type,
      ...(touch.value !== undefined && { interValue: touch.value }),
      ...(touch.targets && { interNode: [...touch.targets] }),
      isAllClick: touch.free === true,
      // At once: another finger may hide the node in the same step, and its list would wait for ever.
      interTween: [{ type: 'otherTween', node: 'viewBg', value: list }],
    };
  }

  /**
   * What wants to be carried, rubbed or held is alive, and shows it when it is only tapped. What wants to be pushed goes
   * home first: several short pushes must not take it out of reach.
   */
  private hops(): InterInfo[] {
    const touches = this.sheet.touches ?? {};
    return [...new Set([...Object.keys(touches), ...this.carried])].flatMap((node): InterInfo[] => {
      const all = [touches[node] ?? []].flat();
      const isPushed = all.some(({ type, once }) => once && PUSHES.test(type));
      const hop = all.some(({ type }) => ANSWERS_TAPS.test(type)) ? [] : [HOP];
      const interTween = isPushed ? [HOME, ...hop] : hop;
      return interTween.length > 0 ? [{ node, interType: isPushed ? 'touchEnd' : 'click', isAllClick: true, interTween }] : [];
    });
  }

  /** Who can be offered things, when all rules are written. */
  protected people(): string[] {
    const { things, touches, items, start = [] } = this.sheet;
    const steps = [...this.written, ...flatten(start).map(({ step }) => step)];
    this.bystanders.push(...bystanders(things, new Set(Object.keys({ ...touches, ...items })), steps));
    this.lists.set(SHRUG, this.steps(shrug));
    return receivers(things, steps, this.size);
  }

  /** People who only stand by are alive, too. */
  private shrugs(): InterInfo[] {
    return this.bystanders.map((node) => ({ node, interType: 'click', isAllClick: true, interTween: [shrugs(node)] }));
  }

  protected rulesOf(rules: OneOrMore<Rule>): ItemInteraction[] {
    const all = [rules].flat();
    return all.map(({ rule, acts }) => {
      for (const target of [rule.interNode, rule.moveNode]) if (target) this.targets.push(target);
      const heard = rule.addState?.includes(WARNED) ? acts.map(warning) : acts;
      const next = all.filter((other) => comesNext(other.rule, { rule, acts }));
      return { ...rule, ...(acts.length > 0 && { interTween: [hold, ...this.enough(acts), ...this.answer(heard, next)] }) };
    });
  }

  /**
   * How things look at the start is set in one step, each by a list of its own: the curtain is already rising. Then the
   * player waits until nothing moves any more; of the talk at the end he hears as much as he wants.
   */
  private opening(acts: readonly Acts[]): TweenStep[][] {
    const flat = flatten(acts);
    const first = flat.findIndex(({ step }) => !SETTINGS.includes(step.type));
    const settings = first < 0 ? flat : flat.slice(0, first);
    const story = flat.slice(settings.length);
    return [...settings.map((act) => this.steps([act])), ...(story.length > 0 ? [this.beginning(story)] : [])];
  }

  private beginning(story: readonly Act[]): TweenStep[] {
    const { talk } = this;
    if (!story.some((act) => act.spoken)) return this.steps(story);
    if (talk.length === 0) return [hold, ...this.answer(story)];
    const playing = new Map<string, string>();
    const before = this.steps([...story.slice(0, -talk.length), letTouch(true)], playing);
    this.lists.set(TALK, this.steps(talk, playing));
    return [hold, ...before, { type: 'otherTween', node: TALK, value: TALK }];
  }

  private hints(): KeyInfo {
    const { hint, answer = [], answerPictures } = this.sheet;
    const pictures = answerPictures?.map((picture, i) => {
      const path = `answer${i + 1}`;
      const { width, height } = ANSWER;
      this.pictures[path] = resized(picture, Math.min(width, picture.width, (height * picture.width) / picture.height));
      return path;
    });
    if (typeof hint === 'string') return { tipInfo: hint, keyInfos: [...answer], keySprUrl: pictures ?? ['answer'] };
    return { tipInfo: hint[0]?.[1] ?? '', keyInfos: [...answer], ...this.stepHints(hint) };
  }

  /** Each mode looks for them in a field of its own. */
  protected stepHints(hints: StepHints): Partial<KeyInfo> {
    const { detourHint } = this.sheet;
    return { keyStepInfo: byState(hints), ...(detourHint && { keyCharuInfo: byState(detourHint) }) };
  }

  private bubbles(): NodeSource[] {
    return [...this.speakers].flatMap(([speaker, sizes]) => [...sizes].map((size) => bubbleOf(speaker, size)));
  }

  // Checks: the game skips most missing names without a word, so they must not get that far.

  /** Whether the picture or the screen has a node of that name. */
  protected knows(name: string): boolean {
    return name in this.sheet.things || ['viewBg', 'huaPre', 'maskNode'].includes(name);
  }

  private check({ prefabs, pictures, roads }: Level): void {
    const { things, states, touches, items, finds } = this.sheet;
    const all = Object.values(states ?? {}).flat();
    const faults: string[] = [];
    for (const name of [...Object.keys({ ...touches, ...items, ...finds }), ...this.targets]) {
      if (!this.knows(name)) faults.push(`"${name}" is to be touched, carried or met, but is no thing`);
    }
    for (const name of Object.keys({ ...touches, ...items })) {
      const place = things[name]?.place;
      if (place && !(place.width && place.height)) faults.push(`"${name}" is to be touched, but has no width or height`);
    }
    const seen = new Set(Object.values(prefabs ?? {}).flatMap(namesDown));
    for (const name of [roads.win, roads.lose ?? [], roads.revived ?? []].flat().flatMap(namesIn)) {
      // Cards are called like what they show.
      if (!seen.has(name) && !this.knows(name) && !pictures?.[`spr/${name}`]) faults.push(`the roads name "${name}", which is nowhere`);
    }
    for (const step of this.written) {
      if (step.node && !this.knows(step.node)) faults.push(`a "${step.type}" step names "${step.node}", which is no thing`);
      if (step.type === 'otherTween' && !this.lists.has(String(step.value))) faults.push(`there is no list "${step.value}"`);
      const animations = things[step.node ?? '']?.figure?.data.skeleton.animations;
      if (step.type === 'armatureAni' && animations && !(String(step.value) in animations)) {
        faults.push(`"${step.node}" has no animation "${step.value}"`);
      }
      if (step.type === 'finish' && typeof step.value === 'string') {
        const state = /(?:add|remove)State_(.+)/.exec(step.value)?.[1];
        if (state && !all.includes(state)) faults.push(`the state "${state}" is in none of the sheet's lists`);
      }
    }
    for (const name of this.sheet.runs ?? []) if (!this.lists.has(name)) faults.push(`there is no list "${name}"`);
    const touched = new Set(this.entries.map(({ node }) => node));
    for (const name of Object.keys(this.sheet.lists ?? {})) {
      if (touched.has(name)) faults.push(`the list "${name}" is called like a thing that answers touches, which would play instead`);
    }
    if (states?.detour && typeof this.sheet.hint !== 'string' && !this.sheet.detourHint) faults.push('a detour has no hint');
    for (const speaker of this.speakers.keys()) if (!things[speaker]) faults.push(`"${speaker}" speaks, but is no thing`);
    if (faults.length > 0) throw new Error(`${this.type}_${this.lv}: ${[...new Set(faults)].join('; ')}`);
  }
}

const namesDown = ({ name, children }: NodeSource): string[] => [name, ...children.flatMap(namesDown)];

const PUSHES = /^touchMove(Left|Right|Top|Down)Len$/;
export const HOME: TweenStep = { type: 'moveTo', value: 'initPos', time: 0.1 };
const HOP: TweenStep = { type: 'jumpBy', value: { height: 26 }, time: 0.3 };

const byState = (hints: StepHints) => hints.map(([state, text]) => ({ [state]: text }));

/** Those that can be dropped somewhere, and that no rule lets the player tap. */
export function carriedOf(items: readonly (readonly [string, OneOrMore<Rule>])[]): string[] {
  return items.filter(([, rules]) => ![rules].flat().some(({ rule }) => rule.click)).map(([name]) => name);
}

/** Steps that take no time and only say how something looks. */
const SETTINGS: readonly StepType[] = ['active', 'setBoneActive', 'setSlotActive', 'setAttachment', 'setPos', 'setScale'];

/** Whoever has zoomed in sees the whole end. */
const ZOOM = 0.3;
const WHOLE: readonly TweenStep[] = [
  { type: 'scaleTo', node: 'huaPre', value: { x: 1, y: 1 }, time: ZOOM },
  { type: 'moveTo', node: 'huaPre', value: { x: 0, y: 0 }, time: ZOOM },
];
/** Whoever the loss has left cross, sad or merry is himself again, before the script has its say. */
function calmed(lost: readonly TweenStep[]): Act[] {
  const faces = new Map<string, string>();
  for (const { type, node, value } of lost) {
    const line = type === 'finish' && typeof value === 'object' ? value.sayInfo?.armAni : undefined;
    if (type === 'armatureAni' && node) faces.set(node, String(value));
    if (line?.node && line.daiji) faces.set(line.node, line.daiji);
  }
  return [...faces].flatMap(([who, face]) => (/^待机-/.test(face) ? [play(who, '待机')] : []));
}

/** An end that begins with a quake waits for that: both change the picture's size, and it would stay too small. */
function settled(acts: readonly Act[]): readonly Act[] {
  const quakes = acts.findIndex(({ step }) => step.type === 'scaleBy' && step.node === 'huaPre');
  const isLate = acts.slice(0, quakes).some(({ spoken, waits = 0, step }) => spoken || waits >= ZOOM || step.type === 'delay');
  return quakes < 0 || isLate ? acts : [wait(ZOOM), ...acts];
}
/** A moment to laugh before the result covers it. */
const LOOK: TweenStep = { type: 'delay', value: 0.8 };

const hold: TweenStep = { type: 'setAllClick', value: false };

/** Runs the lines of an opening, and nothing else: so they can be dropped. */
const TALK = '开场白';

/** Steps and lines name an animation beside the one who plays it. */
function wordsBeside(name: string, told: object): string[] {
  const isHis = 'node' in told && told.node === name;
  return Object.values(told).flatMap((each: unknown) => {
    if (typeof each === 'string') return isHis ? [each] : [];
    return each && typeof each === 'object' ? wordsBeside(name, each) : [];
  });
}

/** At the end nobody smiles again as soon as he has wept. */
const lasting = (act: Act): Act => (act.spoken ? { ...act, spoken: { ...act.spoken, lasts: true } } : act);

/** Whoever sits stays seated, and whoever sleeps goes on sleeping. */
const postures: Readonly<Record<string, string>> = { 坐: '坐着说话', 睡觉: '梦话', 躺着睡觉: '躺着说梦话' };

function talkOf(mood: Mood, meanwhile: string): string {
  const talk = postures[meanwhile] ?? '说话';
  return mood === 'calm' || talk.endsWith('梦话') ? talk : `${talk}-${mood}`;
}

/** Room for a murmur on each side of its middle. */
const MURMUR = 170;

/** Where somebody's murmur goes, without leaving the picture. */
function aboveHead({ place: { x = 0, height = 0, inside } }: Thing, width: number): Vec2 {
  const most = width / 2 - MURMUR;
  return { x: inside ? 0 : clamp(x, -most, most) - x, y: height / 2 };
}
