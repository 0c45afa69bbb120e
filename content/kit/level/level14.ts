import type { LvJson_14 } from '../../../src/script/game/Game_14/LevelPre_14';
import { LvItem_14 } from '../../../src/script/game/Game_14/LvItem_14';
import type { ItemInteraction, KeyInfo, TweenStep } from '../../../src/script/game/LvJson';
import type { Picture } from '../assets';
import { component, type Part } from '../node';
import { finish, hide, show, type Act } from './acts';
import { carriedOf, HOME, LOW_PICTURE, Writer, type Level } from './level';
import { refusals } from './people';
import type { Road, RoadStep } from './road';
import type { Ends, Name, OneOrMore, Sheet, StepHints } from './sheet';
import { squared } from './slots';
import { prop, type Things } from './things';
import type { Rule } from './touches';

/** Something in the bar below the picture: what it looks like and what can be done with it. */
export interface Slot<N extends string = string, L extends string = string, S extends string = string> {
  readonly picture: Picture;
  readonly rules: readonly Rule<N, L, S>[];
}

export const slot = <N extends string = never, L extends string = never, S extends string = never>(
  picture: Picture,
  ...rules: readonly Rule<N, L, S>[]
): Slot<N, L, S> => ({ picture, rules });

/** Moves the score: 100 fill the slider. */
export const score = (points: number) => finish(`upSlider_${points}`);
/** Something of the picture flies into its slot, which comes `later`. */
export const pocket = <const N extends string>(name: N, slot: string) => finish(`addPop_${slot}`, name);
/** Puts a tick on what lies in the bar. */
export const tickOff = (slot: string) => finish(`showAchieve_${slot}`);
/**
 * Done with: the next thing of the bar comes in its place, or it stays there, pale. So the others don't move under the finger
 * that reaches for them.
 */
export const useUp = <const N extends string>(slot: N, next?: N) =>
  next ? [hide(slot), show(next)] : [finish('setClick_false', slot), tickOff(slot)];

interface BarSheet<T extends Things, B extends string, L extends string, S extends string> extends Sheet<T, L, S, B> {
  data?: Partial<LvJson_14>;
  /** What lies in the bar, by its label. */
  bar: Record<B, Slot<Name<NoInfer<T>> | NoInfer<B>, NoInfer<L> | Ends, NoInfer<S>>>;
  /** What comes into the bar only when an act shows it. */
  later?: readonly NoInfer<B>[];
  /** Another order each time. */
  shuffled?: boolean;
  /** Things in the picture whose rules look at the states of the story. */
  items?: { [K in keyof NoInfer<T>]?: OneOrMore<Rule<Name<NoInfer<T>> | NoInfer<B>, NoInfer<L> | Ends, NoInfer<S>>> };
  /** Twelve backgrounds to leaf through; what lies on the third page is `inside: 'bg_3'`. */
  pages?: readonly Picture[];
}

/** A level of mode 14: a story told with things from a bar. */
export function level14<
  const T extends Things,
  const B extends string,
  const L extends string = never,
  const S extends string = never,
>(lv: number, sheet: BarSheet<T, B, L, S>): Level {
  const pages = (sheet.pages ?? []).map((page, i) => [`bg_${i + 1}`, prop(page, { hidden: i > 0 })]);
  return new BarWriter(14, lv, { ...sheet, things: { ...Object.fromEntries(pages), ...sheet.things } }).write();
}

/** Words that name a slot. */
const SLOT_WORD = /^(addPop_|showAchieve_)(.+)/;

interface AnyBar {
  bar: Readonly<Record<string, Slot>>;
  later?: readonly string[];
  shuffled?: boolean;
  pages?: readonly Picture[];
}

class BarWriter extends Writer<AnyBar> {
  protected override readonly size = LOW_PICTURE;

  /** The game names slots by number. */
  private idOf(name: string): number {
    const id = Object.keys(this.sheet.bar).indexOf(name) + 1;
    if (!id) throw new Error(`there is no slot "${name}"`);
    return id;
  }

  private nodeOf = (name: string) => (name in this.sheet.bar ? `popItem_${this.idOf(name)}` : name);

  protected override knows(name: string): boolean {
    const isArrow = this.sheet.pages !== undefined && /^btn(Left|Right)$/.test(name);
    return super.knows(name) || isArrow || name in this.sheet.bar || /^popItem_\d+$/.test(name);
  }

  /** `hide` and `show` work for what lies in the bar, too. */
  protected override heard(act: Act, playing: ReadonlyMap<string, string>): TweenStep {
    const step = super.heard(act, playing);
    const node = step.node && { node: this.nodeOf(step.node) };
    if (step.type !== 'finish' || typeof step.value !== 'string') return { ...step, ...node };
    return { ...step, ...node, value: step.value.replace(SLOT_WORD, (_, word: string, name: string) => word + this.idOf(name)) };
  }

  /** One thing in the bar can be dropped on another one. */
  protected override rulesOf(rules: OneOrMore<Rule>): ItemInteraction[] {
    return super.rulesOf(rules).map((rule) => (rule.interNode ? { ...rule, interNode: this.nodeOf(rule.interNode) } : rule));
  }

  protected override partsOf(name: string): readonly Part[] {
    return name in (this.sheet.items ?? {}) ? [component(LvItem_14, { isDownItem: false })] : [];
  }

  protected override stepHints(hints: StepHints): Partial<KeyInfo> {
    const { keyStepInfo: keyStepInfo14, ...rest } = super.stepHints(hints);
    return { keyStepInfo14, ...rest };
  }

  protected modeData(): object {
    const { bar, things, items = {}, later = [], shuffled, pages, data } = this.sheet;
    this.carried.push(...carriedOf(Object.entries(items)));
    for (const [name, { picture }] of Object.entries(bar)) this.pictures[`spr/${name}`] = squared(picture);
    const slots = Object.entries(bar).map(([name, { rules }]) => [name, this.rulesOf(rules)] as const);
    const objects = Object.entries(items).map(([name, rules]) => [name, this.rulesOf(rules)] as const);
    // Where a wrong drop is heard, nobody says more.
    const people = data?.errorAudio ? [] : this.people();
    return {
      downItems: slots.map(([name, rules]) => ({
        id: this.idOf(name),
        info: name,
        sprUrl: name,
        interArr: [...rules, ...refusals(things, people, name, rules)],
      })),
      sceneItems: objects.map(([name, rules]) => ({
        info: name,
        isReturn: true,
        interArr: [...rules, ...refusals(things, people, name, rules, { ...HOME, node: name })],
      })),
      hideItems: later.map((name) => this.idOf(name)),
      showItemLab: true,
      ...(shuffled && { randomOrder: true }),
      ...(pages && { isPage: true }),
    };
  }

  protected override roads(): Level['roads'] {
    const translate = (road: Road): Road =>
      road.map((step) => {
        const named = Object.entries(step).map(([key, what]) => [
          key,
          typeof what === 'string' ? this.nodeOf(what) : what,
        ]);
        return Object.fromEntries(named) as RoadStep;
      });
    const { win, lose, revived } = super.roads();
    return {
      win: translate(win),
      ...(lose && { lose: translate(lose) }),
      ...(revived !== undefined && { revived: typeof revived === 'number' ? revived : translate(revived) }),
    };
  }
}
