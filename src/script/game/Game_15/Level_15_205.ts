import { ClipPlayer, register } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Seconds for which a window may stand open. */
const SAFE = 2;
const BUBBLE = '生物SayNode';

/** Somebody who wants to get out. */
interface Visitor {
  /** He, his card, and what he looks like to a camera that sees warmth. */
  name: string;
  card: string;
  thermal: string;
  /** His figure, and how it stands and talks. */
  figure: string;
  idle: string;
  /** The end of whoever leaves the window open. */
  exposed: string;
  /** What lies at the window, and what of the things that there are does not. */
  things: Look;
  /** What the story knows of him. */
  states: readonly string[];
}

const visitors: Readonly<Record<number, Visitor>> = {
  1: {
    name: '博士',
    card: '身份信息博士',
    thermal: '博士热成像',
    figure: 'boshi',
    idle: 'daiji',
    exposed: 'overGameAni2',
    things: { show: ['汉堡', '甜品', '牛奶瓶满', '血袋'], hide: ['牛奶瓶空', '牛奶瓶红'] },
    states: ['1', '2', '3'],
  },
  2: {
    name: '牛奶工',
    card: '身份信息牛奶工',
    thermal: '牛奶工热成像',
    figure: 'niunaigong',
    idle: 'qiao',
    exposed: 'overGameAni3',
    things: { show: ['甜品', '牛奶瓶满', '血袋'], hide: ['汉堡', '牛奶瓶空', '牛奶瓶红'] },
    states: ['4', '5', '6'],
  },
  3: {
    name: '女生',
    card: '身份信息女生',
    thermal: '女生热成像',
    figure: 'nvsheng',
    idle: 'daiji',
    exposed: 'overGameAni4',
    things: { show: ['甜品', '牛奶瓶红'], hide: ['汉堡', '牛奶瓶满', '牛奶瓶空', '血袋'] },
    states: ['7', '8'],
  },
};
const all = Object.values(visitors);

/** The last gate out of a town with a catching disease: one visitor after the other, behind a window. */
export class Level_15_205 extends RuleScript {
  /** Whose turn it is. */
  louceng = 1;

  protected readonly rules: readonly Rule<this>[] = [
    { is: 'initGame', do: () => this.init() },
    { is: 'reviveGame', do: () => this.revive() },
    { is: '楼层切换', do: () => this.showSwitch() },
    { is: '屏障打开ts', do: () => void this.pingzhangOpen() },
    { is: '关上窗户', do: () => void this.shutWindow() },
    { is: '打开窗户', do: () => this.openWindow() },
    { is: '测温', do: () => this.measure() },
    { is: '关闭测温ts', do: () => this.endMeasure() },
    { is: '放走', do: () => void this.release() },
    { is: '杀死', do: () => void this.lockUp() },
  ];

  private get visitor(): Visitor {
    return visitors[this.louceng]!;
  }

  // The stages

  /** A visitor's scene as it begins. */
  init(): void {
    const { things, states, figure, idle } = this.visitor;
    this.unschedule(this.exposed);
    this.window?.stop();
    wear(this, {
      show: ['玻璃', '拉杆下滑', '拉杆开'],
      hide: ['博士突脸', '女生触手', '拉杆屏蔽', '测温屏蔽', '博士红温', '身份信息', '拉杆关', '拉杆上滑', ...all.map(({ thermal }) => thermal)],
      opacity: { 毒气: 0 },
      place: { 玻璃: 'initPos' },
      plays: { [figure]: idle },
      removes: states,
      also: [things],
    });
    this.showSwitch();
  }

  showSwitch(): void {
    for (const each of all) {
      this.gNa(each.name, each === this.visitor);
      this.gNa(each.card, each === this.visitor);
    }
  }

  private revive(): void {
    this.init();
    wear(this, { place: { 关门左: { x: -491.5, y: 60 }, 关门右: { x: 485.5, y: 60 } } });
    this.touches(true);
  }

  /** The barrier is open: the visitor says why he should get out. */
  async pingzhangOpen(): Promise<void> {
    if (this.louceng === 1) await this.speak('我已经打过血清了，不会被感染，不信你看！');
    else if (this.louceng === 2) await this.speak('拜托，放我出去，你们一定是搞错了~');
    else await this.narrate('这个好像没什么问题啊~');
    this.touches(true);
  }

  private async speak(line: string, after = this.visitor.idle): Promise<void> {
    const { figure } = this.visitor;
    this.play(figure, `${after}_sh`);
    await this.say(BUBBLE, line);
    this.play(figure, after);
  }

  // The window

  private get window(): ClipPlayer | null {
    return this.gN('玻璃')?.getComponent(ClipPlayer) ?? null;
  }

  private readonly exposed = (): void => this.lose(this.visitor.exposed);

  /** Only the last visitor leaves time to shut it again. */
  private openWindow(): void {
    wear(this, { hide: ['拉杆开'], show: ['拉杆关', '拉杆屏蔽'] });
    this.gNa('拉杆上滑', this.louceng === 3);
    this.window?.play('打开窗户');
    this.touches(true);
    this.scheduleOnce(this.exposed, SAFE);
  }

  /** It closes from where it stands. */
  private async shutWindow(): Promise<void> {
    const { window } = this;
    const opening = window?.state('打开窗户');
    const way = opening?.time ?? 0;
    wear(this, { show: ['拉杆开'], hide: ['拉杆关', '拉杆上滑'] });
    window?.play('关闭窗户', (opening?.length ?? 0) - way);
    this.unschedule(this.exposed);
    await this.wait(way);
    this.gNa('拉杆屏蔽', false);
    if (this.louceng === 3) {
      wear(this, { adds: ['7'], hide: ['拉杆下滑'] });
      void this.sound('刀碰到玻璃声');
      await this.speak('差一点点，你还真是狡猾啊！', 'chushou');
    }
    this.touches(true);
  }

  // The camera

  private measure(): void {
    const { name, thermal } = this.visitor;
    const isHot = this.louceng === 1 && this.has('1');
    wear(this, { show: ['测温屏蔽', isHot ? '博士红温' : thermal], hide: [name], ...(isHot && { plays: { boshi: 'bianyi' } }) });
  }

  private endMeasure(): void {
    const { name, thermal } = this.visitor;
    const hasSeen = this.louceng === 1 && this.has('1');
    wear(this, { show: [name], hide: ['测温屏蔽', '博士红温', thermal], ...(hasSeen && { adds: ['2'] }) });
  }

  // The verdicts

  private async release(): Promise<void> {
    this.unschedule(this.exposed);
    if (this.louceng !== 2) return this.exposed();
    await this.speak('为了表达感谢！以后每天我都会给你送去新鲜的牛奶~', 'ganxie');
    if (!this.has('4', '5')) return this.lose('overGameAni1');
    this.run('屏障关闭');
    await this.wait(1);
    this.next('6');
  }

  private async lockUp(): Promise<void> {
    this.unschedule(this.exposed);
    if (this.louceng === 1) await this.speak('住手！——不！！！', this.has('2') ? 'bianyi' : 'daiji');
    else if (this.louceng === 2) await this.speak('放我出去！');
    else await this.wait(1);
    this.run('屏障关闭');
    await this.wait(1);
    this.dead();
  }

  private dead(): void {
    if (this.louceng === 1 && this.has('1', '2')) this.next('3');
    else if (this.louceng === 3 && this.has('7')) this.win();
    else this.lose('overGameAni1');
  }

  private next(passed: string): void {
    this.louceng += 1;
    wear(this, { adds: [passed] });
    this.run('屏障打开');
  }
}
register({ Level_15_205 });
