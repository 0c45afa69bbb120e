/*
 * Takes three visitors in turn through a barrier, a window and a heat camera to a verdict. louceng
 * picks the visitor's entry from the table, and marks from '1' to '8' note what has been found
 * out. Opening the window starts a timer of two seconds that loses the level; shutting it, either
 * verdict and a revive stop that timer. dead moves on from the first visitor to the second,
 * release from the second to the third, and dead wins the level with the third.
 */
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
  /** The end of whoever leaves the window open. */
  exposed: string;
  /** How he stands there, and what lies at the window. */
  begins: Look;
}

/**
 * The keys are the values of louceng. All three visitors share the same milk bottles, so each
 * entry says which one is shown and which are hidden, whatever the scene before has left. An entry
 * removes only its own marks: a revive at the second visitor keeps '1' to '3'.
 */
const visitors: Readonly<Record<number, Visitor>> = {
  1: {
    name: '博士',
    card: '身份信息博士',
    thermal: '博士热成像',
    exposed: 'overGameAni2',
    begins: {
      plays: { boshi: 'daiji' },
      show: ['汉堡', '甜品', '牛奶瓶满', '冰柜门关', '打开冰柜', '血袋'],
      hide: ['牛奶瓶空', '牛奶瓶红'],
      removes: ['1', '2', '3'],
    },
  },
  2: {
    name: '牛奶工',
    card: '身份信息牛奶工',
    thermal: '牛奶工热成像',
    exposed: 'overGameAni3',
    begins: {
      plays: { niunaigong: 'qiao' },
      show: ['甜品', '牛奶瓶满', '冰柜门关', '打开冰柜', '血袋'],
      hide: ['汉堡', '牛奶瓶空', '牛奶瓶红'],
      removes: ['4', '5', '6'],
    },
  },
  3: {
    name: '女生',
    card: '身份信息女生',
    thermal: '女生热成像',
    exposed: 'overGameAni4',
    begins: {
      plays: { nvsheng: 'daiji' },
      show: ['甜品', '牛奶瓶红'],
      hide: ['汉堡', '牛奶瓶满', '牛奶瓶空', '冰柜门关', '打开冰柜', '血袋'],
      removes: ['7', '8'],
    },
  },
};
const all = Object.values(visitors);

/**
 * Clears away what an ending or an interrupted step may have left on the screen. The heat pictures
 * are taken from the table, so those of a new visitor would be hidden without a change here.
 */
const cleared: Look = {
  opacity: { 毒气: 0 },
  hide: [
    ...['黑屏', '刀光', '博士突脸', '女生触手', '最终拿枪', '最终拿文件', '最终底图', '拉杆屏蔽', '测温屏蔽', '拉杆关'],
    ...['博士红温', '身份信息', ...all.map(({ thermal }) => thermal)],
  ],
  show: ['拉杆下滑', '拉杆开', '玻璃'],
  place: { 玻璃: 'initPos' },
};

/** Where the doors of the barrier stand closed, and how far they open. */
const DOORS = [
  { name: '关门左', closed: -191.5, way: -300 },
  { name: '关门右', closed: 185.5, way: 300 },
];

/** The last gate out of a town with a catching disease: one visitor after the other, behind a window. */
export class Level_15_205 extends RuleScript {
  protected override readonly theme = ['恐怖关卡背景音乐', 1] as const;

  /** Whose turn it is. */
  louceng = 1;

  protected readonly rules: readonly Rule[] = [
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

  /**
   * Counts on louceng being 1, 2 or 3; any other number gives undefined in spite of the
   * exclamation mark.
   */
  private get visitor(): Visitor {
    return visitors[this.louceng]!;
  }

  // The stages

  /** A visitor's scene as it begins. */
  init(): void {
    this.handle('拉杆下滑');
    this.handle('拉杆上滑');
    wear(this, cleared);
    this.showSwitch();
    wear(this, this.visitor.begins);
  }

  showSwitch(): void {
    // Exactly one visitor and his card are shown and the others are hidden, so calling this again
    // for the same louceng changes nothing.
    for (const each of all) {
      this.gNa(each.name, each === this.visitor);
      this.gNa(each.card, each === this.visitor);
    }
  }

  private revive(): void {
    // A timer left running would lose the level again shortly after the revive.
    this.unschedule(this.exposed);
    this.window?.stop();
    this.playTheme();
    this.init();
    for (const { name, closed, way } of DOORS) {
      const door = this.gN(name);
      // A door within 0.1 of its closed place is pushed open, the left one from -191.5 to -491.5
      // and the right one from 185.5 to 485.5. One that stands elsewhere is not moved, so an open
      // door does not drift further out.
      if (door && Math.abs(door.x - closed) < 0.1) door.x += way;
    }
    this.touches(true);
  }

  /** The barrier is open: the visitor says why he should get out. */
  async pingzhangOpen(): Promise<void> {
    wear(this, { plays: { boshi: 'daiji_sh', niunaigong: 'qiao_sh' } });
    if (this.louceng === 1) await this.say(BUBBLE, '我已经打过血清了，不会被感染，不信你看！');
    else if (this.louceng === 2) await this.say(BUBBLE, '拜托，放我出去，你们一定是搞错了~');
    else await this.narrate('这个好像没什么问题啊~');
    wear(this, { plays: { boshi: 'daiji', niunaigong: 'qiao' } });
    this.touches(true);
  }

  // The window

  private get window(): ClipPlayer | null {
    // Gives null when the pane or its player is not there; the callers then skip the clip instead
    // of failing.
    return this.gN('玻璃')?.getComponent(ClipPlayer) ?? null;
  }

  /** The player can pull it. */
  private handle(name: string): void {
    const item = this.item(name);
    if (item) item.isClick = true;
  }

  /**
   * Kept as a field, because unschedule needs the very function that was scheduled. Which ending
   * is used is decided only when it runs, from the visitor of that moment.
   */
  private readonly exposed = (): void => this.lose(this.visitor.exposed);

  /** Only the last visitor leaves time to shut it again. */
  private openWindow(): void {
    wear(this, { hide: ['拉杆开'], show: ['拉杆关', '拉杆屏蔽'] });
    this.handle('拉杆上滑');
    this.touches(true);
    this.gNa('拉杆上滑', this.louceng === 3);
    this.window?.play('打开窗户');
    this.scheduleOnce(this.exposed, SAFE);
  }

  /** It closes from where it stands. */
  private async shutWindow(): Promise<void> {
    const { window } = this;
    const opening = window?.state('打开窗户');
    // Opened for 0.4 seconds of a clip one second long, the window starts its closing clip at 0.6.
    // If both clips are equally long, 0.4 seconds are left, which is also how long the wait below
    // lasts.
    const way = opening?.time ?? 0;
    wear(this, { show: ['拉杆开'], hide: ['拉杆关'] });
    this.handle('拉杆下滑');
    window?.play('关闭窗户', (opening?.length ?? 0) - way);
    // Stopped before the wait, so the time cannot run out while the window is already closing.
    this.unschedule(this.exposed);
    await this.wait(way);
    this.gNa('拉杆屏蔽', false);
    // For the third visitor shutting the window in time is itself the proof: '7' is what dead asks
    // for later. The lever is hidden afterwards, so it cannot be pulled for her a second time.
    if (this.louceng === 3) {
      wear(this, { adds: ['7'], plays: { nvsheng: 'chushou_sh' } });
      void this.sound('刀碰到玻璃声');
      await this.say(BUBBLE, '差一点点，你还真是狡猾啊！');
      wear(this, { plays: { nvsheng: 'chushou' }, hide: ['拉杆下滑'] });
    }
    this.touches(true);
  }

  // The camera

  private measure(): void {
    const { name, thermal } = this.visitor;
    // The first visitor has two heat pictures. Once '1' is known the hot one replaces his usual
    // one, and his puppet changes along with it.
    const isHot = this.louceng === 1 && this.has('1');
    wear(this, { show: ['测温屏蔽', isHot ? '博士红温' : thermal], hide: [name], ...(isHot && { plays: { boshi: 'bianyi' } }) });
  }

  private endMeasure(): void {
    const { name, thermal } = this.visitor;
    const hasSeen = this.louceng === 1 && this.has('1');
    // Both heat pictures are hidden, whichever was shown. The mark '2' is given on closing the
    // camera, and only if '1' was there.
    wear(this, { show: [name], hide: ['测温屏蔽', '博士红温', thermal], ...(hasSeen && { adds: ['2'] }) });
  }

  // The verdicts

  private async release(): Promise<void> {
    this.unschedule(this.exposed);
    // Letting out the first or the third ends like a window left open. The timer has just been
    // stopped, so this ending comes from here alone.
    if (this.louceng !== 2) return this.exposed();
    this.play('niunaigong', 'ganxie_sh');
    await this.say(BUBBLE, '为了表达感谢！以后每天我都会给你送去新鲜的牛奶~');
    this.play('niunaigong', 'ganxie');
    // He says his thanks either way; only then does it show whether '4' and '5' had been found.
    if (!this.has('4', '5')) return this.lose('overGameAni1');
    // Raised before the barrier moves, since showSwitch and pingzhangOpen answer to events and
    // read louceng when they are called.
    this.louceng = 3;
    wear(this, { adds: ['6'] });
    this.run('屏障关闭');
    this.scheduleOnce(() => this.run('屏障打开'), 1);
  }

  private async lockUp(): Promise<void> {
    // Decided once, so that the speaking clip and the silent one after it belong together: with
    // '2' it is 'bianyi_sh' and then 'bianyi'.
    const seen = this.has('2') ? 'bianyi' : 'daiji';
    this.unschedule(this.exposed);
    wear(this, { plays: { boshi: `${seen}_sh`, niunaigong: 'qiao_sh' } });
    if (this.louceng === 3) await this.wait(1);
    else {
      for (const { name } of all) this.gNa(name, name === this.visitor.name);
      await this.say(BUBBLE, this.louceng === 1 ? '住手！——不！！！' : '放我出去！');
    }
    wear(this, { plays: { boshi: seen, niunaigong: 'qiao' } });
    this.run('屏障关闭');
    this.scheduleOnce(() => this.dead(), 1);
  }

  /**
   * Locking up is right for the first visitor with '1' and '2' and for the third with '7'. The
   * second has no branch of his own, so shutting him in loses whatever was found.
   */
  dead(): void {
    if (this.louceng === 1 && this.has('1', '2')) {
      this.louceng = 2;
      wear(this, { adds: ['3'] });
      this.run('屏障打开');
    } else if (this.louceng === 3 && this.has('7')) this.win();
    else this.lose('overGameAni1');
  }
}
register({ Level_15_205 });
