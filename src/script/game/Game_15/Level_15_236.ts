/*
 * Counts the milk two twins drink and decides from it how each grows up. The drinking rules raise
 * nanState and nvState, and growUp() turns the counts into a movement and level states. When both
 * have grown, judge() is called; complain() later speaks a line for each by the same counts. The
 * order matters: one who is still short of milk must not grow first.
 */
import { register } from '#engine';
import { Tools } from '#script/common/Tools';
import { moneyDui_196 } from '../widgets/moneyDui_196';
import { RuleScript, type Rule } from '../script/RuleScript';

/**
 * Exactly this many is right: fewer is hungry, more is greedy.
 */
const ENOUGH = 6;
/**
 * Ten can't feed both, but 6 and 4 can work: the first grows, up to two more bottles are earned,
 * and 4 + 2 makes 6.
 */
const ALL_BOTTLES = 10;

/** What each of the two is called by the level. */
const nan = { name: '男', egg: 'yindan', grown: 'nan', other: '女' } as const;
/**
 * 'name' is also the key into complaints and the start of state and node names, so it must match
 * them exactly.
 */
const nv = { name: '女', egg: 'huangdan', grown: 'nv', other: '男' } as const;
type Twin = typeof nan | typeof nv;

export const complaints = {
  男: { full: '光我一个强，有啥用！', greedy: '嗝…我又饿了！', hungry: '饿…好饿…' },
  女: { full: '我饱了，可他不行啊！', greedy: '奶呢？还有奶吗？', hungry: '人家才喝几口…' },
} as const;

/** Twins hatch, and there is milk for one of them: he who has grown up earns the rest for the other. */
export class Level_15_236 extends RuleScript {
  /** Bottles given to him and to her. */
  nanState = 0;
  nvState = 0;

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      do: () => {
        this.startTime();
        this.touches(true);
      },
    },
    { is: '男喝奶', do: () => this.drink(nan, ++this.nanState) },
    { is: '女喝奶', do: () => this.drink(nv, ++this.nvState) },
    { is: '按钮显示', if: () => this.nanState + this.nvState === ALL_BOTTLES, look: { show: ['究极进化男', '究极进化女'] } },
    { is: '打工奶瓶', do: () => this.earnMilk() },
    { is: '究极进化男', do: () => this.growUp(nan) },
    { is: '究极进化女', do: () => this.growUp(nv) },
    { is: '失败结局说话', do: () => this.complain() },
  ];

  private bottlesOf(twin: Twin): number {
    return twin === nan ? this.nanState : this.nvState;
  }

  private drink(twin: Twin, bottles: number): void {
    // Equality makes this happen once, at the sixth bottle.
    if (bottles === ENOUGH) this.puppet(twin.egg)?.setBone('头顶蛋壳', false);
  }

  private earnMilk(): void {
    const pile = this.gN('moneyArrNode1');
    if (!pile) return;
    // slice() makes a copy, which matters because moving a bottle changes the children during the
    // loop. With bottles a and b in front, b is moved first.
    for (const bottle of this.gN('打工奶瓶')?.children.slice(0, 2).reverse() ?? []) Tools.setNodeParent(bottle, pile);
    pile.getComponent(moneyDui_196)?.updateClass();
  }

  private growUp(twin: Twin): void {
    const { level } = this;
    const bottles = this.bottlesOf(twin);
    this.gNa(`${twin.name}进化`, true);
    // Six bottles play chenggong, seven shibai, four shou.
    this.play(twin.grown, bottles === ENOUGH ? 'chenggong' : bottles > ENOUGH ? 'shibai' : 'shou');
    if (bottles === ENOUGH) level.addHaveStates([`完美${twin.name}`]);
    else if (bottles > ENOUGH) level.addHaveStates(['进化3']);
    // Who starves can't earn anything, so he must not be the first.
    else if (level.isHaveNoStates('进化1')) level.addHaveStates(['进化顺序错误']);
    // Must follow the branches above, which ask whether 进化1 is still missing. If the first has
    // four bottles, 进化顺序错误 is added and 进化1 stays out; if the first has six, 进化1 lets the second
    // be short without that mark.
    if (level.isHaveNoStates('进化顺序错误')) level.addHaveStates(['进化1']);
    level.addHaveStates([`${twin.name}进化`]);
    this.scheduleOnce(() => {
      this.touches(true);
      // The first to grow finds the other's state missing and goes on; the second finds it and has
      // both judged.
      if (this.has(`${twin.other}进化`)) this.judge();
    });
  }

  private async complain(): Promise<void> {
    for (const twin of [nan, nv]) {
      const bottles = this.bottlesOf(twin);
      const isHungry = bottles < ENOUGH;
      const line = complaints[twin.name][bottles === ENOUGH ? 'full' : isHungry ? 'hungry' : 'greedy'];
      // Awaited, so she speaks after him and 'overGame' runs after both. A hungry twin shows his
      // line but uses the 丧尸低语 name in place of one made from the line.
      await this.say(`${twin.name}SayNode`, line, isHungry ? `${twin.name}丧尸低语` : `${twin.name}：${line}`);
    }
    this.run('overGame');
  }
}
register({ Level_15_236 });
