/*
 * Takes guests one at a time through order, filling, wrapping and verdict. Handling 'lairen' moves
 * renwuIndex on and brings in the next guest, the 'addtangxuanxian_' rules collect fillings in
 * tangyuanxian, and 'baotangyuan' compares that list with the guest's wishes. A right mixture runs
 * 'lairen' again or wins after the last guest, while a wrong one loses. Wrapping does not empty
 * tangyuanxian: only 'tangyuanClear' does, so that must come before the next guest's fillings.
 */
import { register, tween, type Size } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A line, and its clip where that is called otherwise. */
type Line = readonly [text: string, clip?: string];

interface Guest {
  name: string;
  /**
   * Serves both as the subtitle and as the name of the audio clip, so new wording needs a clip of
   * the same name.
   */
  orders: string;
  /** Seconds until his order is understood; then a thing of his may be touched. */
  takes: number;
  /**
   * Name of a node that is shown only once the order has been understood.
   */
  brings?: string;
  /**
   * Has to be matched exactly: one filling too many fails as surely as one missing. The order of
   * adding is free.
   */
  wants: readonly string[];
  thanks: Line;
  /** Seconds until he leaves, and what he takes along. */
  stays: number;
  /**
   * Nodes hidden together with the guest, so that his things don't lie about for the next one.
   */
  carries?: readonly string[];
  /** What comes near to his wish, and hurts him most. */
  nearly: readonly (readonly string[])[];
  scolds: Line;
}

/** In the order in which they come. */
const GUESTS: readonly Guest[] = [
  {
    name: '四川',
    orders: '老板儿，要一份辣汤圆嘛！',
    takes: 2.2,
    wants: ['辣椒'],
    thanks: ['这味道巴适滴很'],
    stays: 1.5,
    nearly: [['辣条']],
    scolds: ['不能吃辣去小孩那桌。', '不能吃辣去小孩那桌'],
  },
  {
    name: '台湾',
    orders: '老板，要一份甜甜的汤圆哦~',
    takes: 2,
    brings: '上滑胳膊',
    wants: ['棒棒糖', '比心'],
    thanks: ['甜甜的我吃甜甜的汤圆~'],
    stays: 1.5,
    carries: ['拖动比心'],
    nearly: [['棒棒糖'], ['比心']],
    scolds: ['不够甜，我换别家吃了。'],
  },
  {
    name: '潮汕',
    orders: '靓女，要一份新鲜的肉汤圆！',
    takes: 2.8,
    brings: '锤子',
    wants: ['牛肉', '牛肉丸'],
    thanks: ['很正宗嘛！', '很正宗嘛'],
    stays: 1.5,
    carries: ['锤子'],
    nearly: [['牛肉']],
    scolds: ['你会不会吃牛肉啊！'],
  },
  {
    name: '东北',
    orders: '老妹儿，来一份水果馅的汤圆!',
    takes: 2.4,
    wants: ['冻梨'],
    thanks: ['唉呀妈呀这小味儿整挺好啊。'],
    stays: 2.3,
    nearly: [['梨']],
    scolds: ['这味儿吃得我怪刺挠的。'],
  },
  {
    name: '天津',
    orders: '姐姐，来一套汤圆！',
    takes: 3,
    brings: '上滑口袋',
    wants: ['薄脆', '鸡蛋'],
    thanks: ['我们天津人就没有不自带鸡蛋的！'],
    stays: 2.6,
    carries: ['拖动鸡蛋', '场景鸡蛋'],
    nearly: [['薄脆'], ['鸡蛋']],
    scolds: ['你这是做的嘛啊？'],
  },
  {
    name: '西安',
    orders: '掌柜的！要一份蒜香的汤圆！',
    takes: 2.9,
    wants: ['蒜', '蒜末', '热油'],
    thanks: ['这油泼的滋味儿美的很！'],
    stays: 1,
    nearly: [['蒜', '蒜末'], ['蒜']],
    scolds: ['啥啥啥！你这是弄得啥！'],
  },
];

/** Bowls with more than one filling, or with another name than it; the rest are called like theirs. */
const BOWLS: readonly (readonly [fillings: readonly string[], bowl: string])[] = [
  [['比心'], '棒棒糖'],
  [['棒棒糖', '比心'], '棒棒糖'],
  [['蒜'], '大蒜'],
  [['蒜', '蒜末'], '蒜末'],
  [['蒜', '蒜末', '热油'], '油泼蒜末'],
  [['牛肉', '牛肉丸'], '牛肉丸'],
  [['薄脆', '鸡蛋'], '薄脆鸡蛋'],
];
/**
 * Garlic is missing here because BOWLS gives it another name, 大蒜.
 */
const PLAIN = [
  '花生',
  '核桃',
  '苹果',
  '豆沙',
  '黑芝麻',
  '冻梨',
  '梨',
  '棒棒糖',
  '薄脆',
  '牛肉',
  '辣条',
  '辣椒',
  '鸡蛋',
];

/** A stall with rice balls. Six guests from six places order, each in his own way. */
export class Level_15_123 extends RuleScript {
  /**
   * Stands at -1 until the first 'lairen' raises it to 0; until then guest is undefined and wrap
   * shows a bowl without judging it.
   */
  renwuIndex = -1;
  /** What lies in the wrapper. */
  tangyuanxian: string[] = [];
  /**
   * Sizes by node name as they were at the start, for 'sizeInit_' to restore after 'sizeChange_'.
   */
  private readonly initSizeArray = new Map<string, Size>();

  protected override readonly listsRunOn = () => this.level.node;
  /**
   * The duplicate test for 'addtangxuanxian_' must stand before the push, since after it each
   * filling would already be in the list. isTangyuanxian compares lengths and so relies on
   * fillings being listed once.
   */
  protected readonly rules: readonly Rule[] = [
    { on: 'tangyuanClear', do: () => this.clear() },
    { on: 'addtangxuanxian_', ends: ({ rest }) => this.tangyuanxian.includes(rest) },
    { on: 'addtangxuanxian_', do: ({ rest }) => void this.tangyuanxian.push(rest) },
    { on: 'sizeChange_', do: ({ rest }) => this.resize(rest, this.gN(rest)?.children[0]) },
    { on: 'sizeInit_', do: ({ rest }) => this.resize(rest, this.initSizeArray.get(rest)) },
    { on: 'baotangyuan', do: () => this.wrap() },
    { on: 'lairen', do: () => this.welcome() },
  ];

  override start(): void {
    super.start();
    for (const { name, width, height } of this.gN('拖动Node')?.children ?? [])
      this.initSizeArray.set(name, { width, height });
  }

  private get guest(): Guest | undefined {
    return GUESTS[this.renwuIndex];
  }

  private clear(): void {
    this.emptyWrapper();
    this.tangyuanxian.length = 0;
  }

  /**
   * Touches the pictures only. wrap calls this first and still needs the list of fillings to
   * choose a bowl and judge it.
   */
  private emptyWrapper(): void {
    for (const filling of this.gN('汤圆皮')?.children ?? []) filling.active = false;
  }

  /**
   * A node without children keeps its size, as does one for which no size was found.
   */
  private resize(name: string, size: Size | undefined): void {
    const node = this.gN(name);
    if (node && node.children.length > 0 && size) node.setSize(size.width, size.height);
  }

  /**
   * Equal length and full membership mean the same fillings in any order. With 蒜 and 蒜末 in the
   * wrapper, the wish for 蒜, 蒜末 and 热油 fails at once, 3 against 2.
   */
  isTangyuanxian(fillings: readonly string[]): boolean {
    return fillings.length === this.tangyuanxian.length && fillings.every((each) => this.tangyuanxian.includes(each));
  }

  /** Strange mixtures look like nothing. */
  private get bowl(): string | undefined {
    // Mixtures and renamed fillings go first, then single ones under their own name. 薄脆 with 鸡蛋
    // gives 薄脆鸡蛋, while 花生 alone falls through to PLAIN.
    const mixed = BOWLS.find(([fillings]) => this.isTangyuanxian(fillings));
    return mixed?.[1] ?? PLAIN.find((filling) => this.isTangyuanxian([filling]));
  }

  // Guests

  private welcome(): void {
    // After the last guest a further call changes nothing. This also keeps the index within
    // GUESTS, on which the assertion below depends.
    if (this.renwuIndex >= GUESTS.length - 1) return;
    this.renwuIndex += 1;
    const { name, orders, takes, brings } = this.guest!;
    // The bowls are hidden singly as well as their parent, because wrap turns the parent on again
    // and the previous guest's bowl would reappear with it.
    for (const bowl of this.gN('汤圆碗')?.children ?? []) bowl.active = false;
    this.gNa('汤圆碗', false);
    this.fadeIn(this.gN(name), 0.5, () => {
      this.play(name, 'shuohua');
      void this.level.sayNodeTween({ str: orders, audio: { resUrl: orders, value: 1, show: true } });
      // Counts from the start of his speech, since it is set within the callback of the fade.
      this.scheduleOnce(() => {
        this.play(name, 'daiji');
        this.run('jiekong');
        if (brings) this.gNa(brings, true);
      }, takes);
    });
  }

  private wrap(): void {
    this.emptyWrapper();
    this.gNa('汤圆碗', true);
    const { bowl } = this;
    if (bowl) this.gNa(`${bowl}汤圆`, true);
    const { guest } = this;
    if (!guest) return;
    // The exact wish is tried before the near misses, and whatever is left, even an empty wrapper,
    // gets the general refusal. For 西安, 蒜 with 蒜末 is a near miss, 花生 is not.
    if (this.isTangyuanxian(guest.wants)) this.chenggong(guest);
    else if (guest.nearly.some((fillings) => this.isTangyuanxian(fillings))) this.shibaidandu(guest);
    else this.shibaitongyong(guest);
  }

  private chenggong(guest: Guest): void {
    const { name, thanks: [text, clip], stays, carries = [] } = guest;
    this.level.addHaveStates([name]);
    if (name !== '台湾') this.play(name, 'xiao');
    void this.narrate(text, clip);
    this.scheduleOnce(() => {
      // The last guest is known by identity with the final entry, so guests can be added to GUESTS
      // without a change here.
      if (guest === GUESTS.at(-1)) return this.end('winGame', true);
      const figure = this.gN(name);
      if (!figure) return;
      tween(figure)
        .to(0.5, { opacity: 0 })
        .call(() => {
          // Guest and belongings go before 'lairen' is run, so the next one enters a cleared
          // stall.
          for (const thing of [name, ...carries]) this.gNa(thing, false);
          this.run('lairen');
        })
        .start();
    }, stays);
  }

  /**
   * Leaves 1.5 seconds for the scolding before the game is lost; the general refusal below loses
   * at once.
   */
  private shibaidandu({ name, scolds: [text, clip] }: Guest): void {
    this.play(name, 'shengqi');
    void this.narrate(text, clip);
    this.scheduleOnce(() => this.fail(), 1.5);
  }

  private shibaitongyong({ name }: Guest): void {
    this.play(name, 'shuohua');
    // The clip's name contains the guest's, so each guest needs a recording of his own for this
    // line.
    void this.narrate('这不是我要的汤圆！', `这不是我要的汤圆（${name}）`);
    this.fail();
  }

  private fail(): void {
    this.lose('overGame');
  }
}
register({ Level_15_123 });
