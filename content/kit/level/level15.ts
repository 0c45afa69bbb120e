import { InputBlocker } from '#engine';
import type { ItemInfo_15 } from '../../../src/script/game/Game_15/LvItem_15';
import type { TweenStep } from '../../../src/script/game/LvJson';
import { component, type Part } from '../node';
import { moveHome, type Act } from './acts';
import { carriedOf, HOME, Writer, type Level } from './level';
import { refusals } from './people';
import type { Ends, Name, OneOrMore, Sheet } from './sheet';
import type { Things } from './things';
import { ANSWERS_TAPS, type Rule } from './touches';

/** What the sheets of stories tell beside what all tell. */
interface StorySheet<T extends Things, L extends string, S extends string> extends Sheet<T, L, S> {
  /** Things whose rules look at the states of the story. */
  items?: { [K in keyof NoInfer<T>]?: OneOrMore<Rule<Name<NoInfer<T>>, NoInfer<L> | Ends, NoInfer<S>>> };
  /** The rest of an item's data, as it is: what a wrong drop costs, and its appearances. */
  itemData?: { [K in keyof NoInfer<T>]?: Omit<ItemInfo_15, 'node' | 'interArr'> };
}

/** A level of mode 15: a story decided by its states. */
export function level15<const T extends Things, const L extends string = never, const S extends string = never>(
  lv: number,
  sheet: StorySheet<T, L, S>,
): Level {
  return new StoryWriter(15, lv, sheet).write();
}

interface AnyStory {
  itemData?: Record<string, object>;
}

class StoryWriter extends Writer<AnyStory> {
  /** Who taps something on somebody means that alone. Both would answer, and the one below would speak last. */
  protected override partsOf(name: string): readonly Part[] {
    const { things, touches = {}, items = {} } = this.sheet;
    const answers = (thing: string, type: RegExp) =>
      [touches[thing] ?? []].flat().some((touch) => type.test(touch.type)) ||
      [items[thing] ?? []].flat().some(({ rule }) => rule.click);
    let below = things[name]?.place.inside;
    while (below && !answers(below, /^click$/)) below = things[below]?.place.inside;
    return below && answers(name, ANSWERS_TAPS) ? [component(InputBlocker)] : [];
  }

  protected modeData(): object {
    const items = Object.entries(this.sheet.items ?? {});
    const offered = (node: string, rules: OneOrMore<Rule>) => [rules].flat().map((rule) => orBack(node, rule));
    this.carried.push(...carriedOf(items));
    const { itemData = {} } = this.sheet;
    const infos = items.map(([node, rules]) => ({ node, interArr: this.rulesOf(offered(node, rules)), ...itemData[node] }));
    const people = this.people();
    const refused = (info: ItemInfo_15) => (this.hearsDrops(info) ? [] : refusals(this.sheet.things, people, info.node, info.interArr, { ...HOME, node: info.node }));
    return { itemInfos: infos.map((info) => ({ ...info, interArr: [...info.interArr, ...refused(info)] })) };
  }

  /** Whether something comes of a drop in vain: it stays there, costs a try, or a list waits for it. */
  private hearsDrops({ node, isNotReturnInitPos, fuhuo, cuowuJianNum }: ItemInfo_15): boolean {
    const { data, touches = {} } = this.sheet;
    const isHeard = [touches[node] ?? []].flat().some(({ type }) => type === 'touchEnd');
    return isHeard || isNotReturnInitPos === true || fuhuo === true || (cuowuJianNum === true && data?.totalStep !== undefined);
  }
}

/** What somebody refuses goes home before he says why, unless the sheet or the script says where it goes. */
function orBack(item: string, { rule, acts }: Rule): Rule {
  const isRefused = rule.interNode !== undefined && !rule.addState && acts.length > 0;
  const isWord = ({ type, value }: TweenStep) => type === 'otherTween' || (type === 'finish' && typeof value === 'string');
  const isTold = acts.some(({ step }) => step.node === item || isWord(step));
  return { rule, acts: isRefused && !isTold ? [moveHome(item, 0.2), ...acts] : leaveIn(item, acts) };
}

/** What is hidden goes home unseen: a revive may show it again. */
function leaveIn(item: string, acts: readonly Act[]): readonly Act[] {
  const its = acts.filter(({ step }) => step.node === item && step.type !== 'finish');
  const isGone = its.length === 1 && its[0]!.step.type === 'active' && !its[0]!.step.value;
  return isGone ? acts.flatMap((act) => (act === its[0] ? [act, moveHome(item, 0)] : act)) : acts;
}
