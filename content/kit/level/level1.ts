import { InputBlocker, Sprite } from '#engine';
import type { InterInfo, SpeechPayload, SubtitleInfo, TweenStep } from '../../../src/script/game/LvJson';
import type { Picture } from '../assets';
import { component, node, type Part } from '../node';
import { countTo, hide, wait, type Act, type Acts } from './acts';
import { longestOf, type Find } from './finds';
import { LOW_PICTURE, Writer, type Level } from './level';
import type { Ends, Name, Sheet } from './sheet';
import { pictureOf, squared } from './slots';
import { prop, type Things } from './things';

/** Things called "left_shoe" and "right_shoe" that belong together: in one holder they become one. */
interface Pair<N extends string, L extends string, S extends string> {
  holder: N;
  /** Whatever can be put there, right or wrong. */
  pieces: readonly N[];
  /** What comes of the first one alone. */
  first: readonly Acts<N, L, S>[];
  acts: readonly Acts<N, L, S>[];
}

interface FindSheet<T extends Things, L extends string, S extends string> extends Sheet<T, L, S> {
  /** What hides in the picture. All but the decoys has to be found. */
  finds: { [K in keyof NoInfer<T>]?: Find<Name<NoInfer<T>>, NoInfer<L> | Ends, NoInfer<S>> };
  /** Pictures that a button switches between; what lies in the second one is `inside: 'bg_2'`. */
  layers?: readonly Picture[];
  /** By the second part of the pieces' names. */
  pairs?: Readonly<Record<string, Pair<Name<NoInfer<T>>, NoInfer<L> | Ends, NoInfer<S>>>>;
}

/** A level of mode 1: hidden things are found, each with an answer of its own. */
export const level1 = <const T extends Things, const L extends string = never, const S extends string = never>(
  lv: number,
  sheet: FindSheet<T, L, S>,
): Level => findLevel(1, lv, sheet);

/** A level of mode 2: the same with one answer for all, often under a lens. */
export const level2 = <const T extends Things, const L extends string = never, const S extends string = never>(
  lv: number,
  sheet: FindSheet<T, L, S>,
): Level => findLevel(2, lv, sheet);

function findLevel<T extends Things, L extends string, S extends string>(
  type: 1 | 2,
  lv: number,
  sheet: FindSheet<T, L, S>,
): Level {
  const layers = (sheet.layers ?? []).map((layer, i) => [`bg_${i + 1}`, prop(layer, { hidden: i > 0 })]);
  const last = wait(longestOf(Object.values<Find | undefined>(sheet.finds).filter((find) => find !== undefined)));
  const things = { ...Object.fromEntries(layers), ...sheet.things };
  return new FindWriter(type, lv, { ...sheet, things, won: [last, ...sheet.won] }).write();
}

interface AnyFinds {
  finds: Readonly<Record<string, Find>>;
  layers?: readonly Picture[];
  pairs?: Readonly<Record<string, Pair<string, string, string>>>;
}

/** Before the name of a thing: what flies from it into the bar. */
const FLYING = '飞走的';

class FindWriter extends Writer<AnyFinds> {
  protected override readonly size = LOW_PICTURE;

  protected override endBy(list: string): TweenStep[] {
    return [
      { type: 'finish', value: 'stopTime' },
      { type: 'otherTween', node: 'viewBg', value: list },
    ];
  }

  /** Those that count come first. */
  private get finds(): [name: string, find: Find][] {
    return Object.entries(this.sheet.finds).sort(
      ([, a], [, b]) => Number(a.options.decoy ?? false) - Number(b.options.decoy ?? false),
    );
  }

  /** The game knows the things by number: this is the place on each that takes the finger. */
  private spotOf(name: string): string {
    return `click_${this.finds.findIndex(([each]) => each === name) + 1}`;
  }

  /** People stay where they are caught. */
  private flies({ options }: Find): boolean {
    return this.type === 1 && !options.decoy;
  }

  protected override lineOf(speaker: string, line: SubtitleInfo & { str: string }): SpeechPayload {
    return { ...line, str: `${speaker}：${line.str}` };
  }

  protected override heard(act: Act, playing: ReadonlyMap<string, string>): TweenStep {
    const step = super.heard(act, playing);
    if (step.type !== 'finish' || typeof step.value !== 'string') return step;
    return { ...step, value: step.value.replace(/^#(.+)/, (_, name: string) => this.spotOf(name)) };
  }

  protected override knows(name: string): boolean {
    return super.knows(name) || name.startsWith(FLYING);
  }

  protected override partsOf(name: string): readonly Part[] {
    const { finds, things, touches = {}, pairs = {} } = this.sheet;
    const { width = 0, height = 0 } = things[name]!.place;
    const find = finds[name];
    if (find) {
      const side = Math.max(width, height);
      const frame = squared(find.options.picture ?? pictureOf(things[name]!));
      const copy = node(FLYING + name, { width: side, height: side, active: false }, component(Sprite, { frame, sizeMode: 'custom' }));
      return [node(this.spotOf(name), { width, height }, this.flies(find) && copy)];
    }
    const isTouched = name in touches || Object.values(pairs).some(({ pieces }) => pieces.includes(name));
    // Or a touch of it would also be a miss.
    return isTouched ? [component(InputBlocker)] : [];
  }

  protected modeData(): object {
    const { layers, pairs = {}, things } = this.sheet;
    const { finds } = this;
    for (const [name, find] of finds) {
      // The thing itself lies there, too.
      const acts = [...(this.flies(find) ? hide(FLYING + name) : []), ...find.acts];
      this.entries.push(this.touch(name, { type: 'click', acts, once: true, free: true }, 0, this.spotOf(name)));
    }
    for (const [name, { holder, pieces, first, acts }] of Object.entries(pairs)) {
      const alone = `${name}_One`;
      this.lists.set(alone, this.steps(first));
      this.entries.push(...pieces.flatMap((_, i) => putInto(holder, pieces, i, alone)));
      this.lists.set(`${name}_Two`, this.steps(acts));
    }
    return {
      keyNum: finds.filter(([, { options }]) => !options.decoy).length,
      itemInfo: finds.map(([name, find], i) => {
        const { label, options } = find;
        if (!options.decoy) this.pictures[`spr/${name}`] = squared(options.picture ?? pictureOf(things[name]!));
        const { place, figure } = things[name]!;
        return {
          node: this.spotOf(name),
          id: i + 1,
          sprUrl: name,
          info: label,
          keyInfo: { tipInfo: '', keyInfos: [options.hint ?? label] },
          // A round one: people are much higher than wide.
          ...(this.flies(find) && { isReturn: true }),
          ...(figure && { yuanScale: scaleOf((place.width ?? 0) * 1.3) }),
        };
      }),
      ...(layers && { isChange: true, changeNum: layers.length }),
    };
  }
}

/** The template of a circle is so wide. */
const CIRCLE = 160;
const scaleOf = (width: number) => ({ x: width / CIRCLE, y: width / CIRCLE });

/** A tap sends a piece there, too, and so does a drop on another piece: there the second one finds the first one. */
function putInto(holder: string, pieces: readonly string[], index: number, alone: string): InterInfo[] {
  const entry: InterInfo = {
    node: pieces[index]!,
    isAllClick: true,
    interTween: [
      { type: 'setClick', value: false },
      { type: 'setParent', value: holder },
      { type: 'moveTo', value: { x: index % 2 ? 46 : -46, y: 26 }, time: 0.2 },
      { type: 'finish', value: 'twoForOne' },
      countTo(1, holder, alone).step,
    ],
  };
  return [
    { ...entry, interType: 'touchMove', interNode: [holder, ...pieces.filter((_, i) => i !== index)] },
    { ...entry, interType: 'click' },
  ];
}
