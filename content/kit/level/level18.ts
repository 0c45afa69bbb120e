import { GuaItem } from '../../../src/script/game/Game_18/GuaItem';
import type { SayInfo, SpeechPayload, TweenStep } from '../../../src/script/game/LvJson';
import { component, type Part } from '../node';
import { finish, wait, type Act, type Acts } from './acts';
import { longestOf, type Find } from './finds';
import { LOW_PICTURE, Writer, type Level } from './level';
import type { Ends, Name, Sheet } from './sheet';
import { pictureOf, squared } from './slots';
import type { Things } from './things';

interface MoneyRule {
  /** What lies there at the start. */
  start?: number;
  /** The total of the right things. */
  goal: number;
  /** Whether it may also be more (the usual case), or less. */
  rule?: 'exactly' | 'at least' | 'at most';
}

const winTypes = { exactly: 'DengYu', 'at least': undefined, 'at most': 'XiaoYu' } as const;

interface Together<N extends string, L extends string, S extends string> {
  things: readonly N[];
  acts: readonly Acts<N, L, S>[];
}

interface CollectSheet<T extends Things, L extends string, S extends string> extends Sheet<T, L, S> {
  /** What can be collected into the bar. A thing flies there when it is tapped. */
  finds: { [K in keyof NoInfer<T>]?: Find<Name<NoInfer<T>>, NoInfer<L> | Ends, NoInfer<S>> };
  /** The places in the bar; when they are full, the money decides. */
  places: number;
  money: MoneyRule;
  /** What is found stays in the picture with a circle around it; its card shows what it looks like. */
  stays?: boolean;
  /** What happens as soon as all of these are found, beside what each of them brings. */
  together?: readonly Together<Name<NoInfer<T>>, NoInfer<L> | Ends, NoInfer<S>>[];
  /** Comes over somebody when the money suffices, before the level is won. */
  changes?: readonly Acts<Name<NoInfer<T>>, NoInfer<L>, NoInfer<S>>[];
  /** In a quiz of music cards, the number of the right option for each: players can have it shown. */
  rightOptions?: readonly number[];
}

/** A level of mode 18: things and money are collected. */
export function level18<const T extends Things, const L extends string = never, const S extends string = never>(
  lv: number,
  sheet: CollectSheet<T, L, S>,
): Level {
  const finds = Object.entries(sheet.finds as Record<string, Find>);
  const covered = finds.filter(([, { options }]) => options.covered).map(([name]) => finish('setClick_false', name));
  // The last thing is still on its way when the money has decided.
  const last = wait(longestOf(finds.map(([, find]) => find).filter(({ options }) => !options.decoy)));
  const { start = [], won, lost, changes } = sheet;
  return new CollectWriter(18, lv, {
    ...sheet,
    start: [...covered, ...start],
    won: changes ? won : [last, ...won],
    changes: changes && [last, ...changes],
    lost: [last, ...lost],
  }).write();
}

interface AnyCollect {
  finds: Readonly<Record<string, Find>>;
  places: number;
  money: MoneyRule;
  stays?: boolean;
  together?: readonly Together<string, string, string>[];
  changes?: readonly Acts[];
  rightOptions?: readonly number[];
}

class CollectWriter extends Writer<AnyCollect> {
  protected override readonly size = LOW_PICTURE;

  /** The controller knows one word for a loss, and decides about wins by itself. */
  protected override endBy(list: string): TweenStep[] {
    return list === 'overGame'
      ? [{ type: 'finish', value: list }]
      : [{ type: 'otherTween', node: 'viewBg', value: list }];
  }

  protected override heard(act: Act, playing: ReadonlyMap<string, string>): TweenStep {
    const step = super.heard(act, playing);
    if (step.type !== 'finish' || typeof step.value !== 'string') return step;
    return { ...step, value: step.value.replace('#', 'finishItem_') };
  }

  private lineIn(act: Act): SayInfo | undefined {
    const [step] = this.steps([act]);
    return (step?.value as SpeechPayload).sayInfo;
  }

  protected override partsOf(name: string): readonly Part[] {
    return this.sheet.finds[name]?.options.covered ? [component(GuaItem)] : [];
  }

  protected modeData(): object {
    const { finds, places, money, stays, together = [], changes, rightOptions, things } = this.sheet;
    for (const [name, { options, acts }] of Object.entries(finds)) {
      this.lists.set(`${name}#`, [...this.enough(acts), ...this.steps([options.hush ? wait(options.hush.waits!) : [], ...acts])]);
    }
    together.forEach(({ acts }, i) => this.lists.set(`together#${i + 1}`, this.steps(acts)));
    if (changes) this.lists.set('bianshou', [...this.steps(changes), ...this.endBy('winGame')]);
    if (stays) {
      for (const [name, { options }] of Object.entries(finds)) {
        this.pictures[`spr/${name}`] = squared(options.picture ?? pictureOf(things[name]!));
      }
    }
    return {
      keyNum: places,
      itemInfos: Object.entries(finds).map(([name, { label, options }]) => ({
        node: name,
        ...(!options.untouched && { interType: 'click' }),
        name: label,
        addMoney: options.money ?? 0,
        ...(options.hush && { sayInfo: this.lineIn(options.hush) }),
        ...(options.decoy && { NorunItems: true }),
        interTween: `${name}#`,
        ...(stays && { sprUrl: name }),
      })),
      ...(stays && { showItemSpr: true }),
      ...(changes && { isWin: false }),
      finishInfos: together.map(({ things: nodes }, i) => ({ nodes, interTween: `together#${i + 1}` })),
      initMoney: money.start ?? 0,
      winMoney: money.goal,
      winType: winTypes[money.rule ?? 'at least'],
      ...(rightOptions && { musicKeys: rightOptions }),
    };
  }
}
