import { register, tween, type Node } from '#engine';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

enum OPTION_TYPE_ENUM {
  LEFT = 1,
  RIGHT = 2,
}
const { LEFT, RIGHT } = OPTION_TYPE_ENUM;

interface Round {
  /** What he wishes for, and which of the two has it. */
  wish: string;
  right: OPTION_TYPE_ENUM;
  /** What the player finds out with: it shows up, or takes taps. */
  shows?: string;
  asks?: 'brides' | 'lanterns';
}

const BRIDES = ['xinniang1', 'xinniang2'];
const LANTERNS = ['灯笼1', '灯笼2'];

const ROUNDS: readonly Round[] = [
  { wish: '腿要又长又白！', right: RIGHT, shows: '上滑裙子' },
  { wish: '要小鸟依人，能靠着我！', right: LEFT, asks: 'brides' },
  { wish: '得练过，扛得动米！', right: RIGHT, shows: '上滑新娘手臂' },
  { wish: '最好鼻子不通气…', right: LEFT, shows: '鞋' },
  { wish: '不怕黑，我怕。', right: RIGHT, asks: 'lanterns' },
  { wish: '不怕冷，我家没暖气。', right: RIGHT, shows: '拖动新郎嘴' },
  { wish: '头发要多，我没有。', right: LEFT, shows: '上滑新娘盖头' },
];

export const wishes = ROUNDS.map(({ wish }) => wish);

const CALM: Look = {
  hide: ['上滑裙子', '上滑新郎手臂', '拖动盖头1', '拖动盖头2', '上滑新娘手臂', '鞋', '拖动新郎嘴', '上滑新娘盖头', '拖动刘海'],
  plays: { xinlang: 'daiji' },
  bones: { xinlang: { 鞋: false } },
  later: { wears: { xinlang: { 胳膊: '胳膊' } } },
};
const BOTH_STAND: Look = { show: BRIDES, plays: { xinniang1: 'daiji', xinniang2: 'daiji' } };

/** Between their walks they stand beside the picture. */
const AWAY = 500;

/** Two candidates, one wish, and whoever does not fit makes room for the next one. */
export class Level_15_253 extends RuleScript {
  leftBtn: Node | null = null;
  rightBtn: Node | null = null;
  optionNum = 8;

  curNum = 0;
  optionType = LEFT;
  /** The first round that went wrong. */
  errorPoint: number | null = null;

  protected readonly rules: readonly Rule[] = [
    { is: 'startGame', do: () => void this.enter() },
    { is: 'reviveGame', do: () => this.replay() },
  ];

  private get rounds(): readonly Round[] {
    return ROUNDS.slice(0, this.optionNum);
  }

  private get waiting(): readonly Node[] {
    return this.gN('新娘待机')?.children ?? [];
  }

  /** Both places fill up: the first two cross. */
  private async enter(): Promise<void> {
    const [first, second] = this.waiting;
    void this.comeIn(RIGHT, first, LEFT);
    void this.comeIn(LEFT, second, RIGHT);
    await this.wait(2);
    await this.switchDress();
  }

  /** One of those who wait leaves the queue on one side, and takes the free place. */
  private async comeIn(side: OPTION_TYPE_ENUM, figure: Node | undefined, way = side): Promise<void> {
    const walker = this.gN(`xinniangzhan${side}`);
    if (!figure || !walker) return;
    const outside = side === LEFT ? -AWAY : AWAY;
    tween(figure).to(1, { x: way === LEFT ? -1200 : 1200 }).start();
    await this.wait(1);
    tween(walker).to(1, { x: 0 }).start();
    await this.wait(1);
    walker.x = outside;
    this.gNa(`xinniang${side}`, true);
    figure.parent = this.gN('新娘离开');
  }

  /** The groom says what he wishes for, and the player may find out. */
  private async switchDress(): Promise<void> {
    this.InitXinLang();
    const round = this.rounds[this.curNum];
    if (!round) return this.updateGame();
    // It stays until one is picked.
    const line = { node: '新郎SayNode', str: round.wish, audio: { resUrl: round.wish, value: 1 } };
    await this.wait((await this.level.sayNodeQipaoTween(line, true)) ?? 0);
    if (round.shows) this.gNa(round.shows, true);
    if (round.asks) this.letAsk(round.asks, true);
    this.showButtons(true);
    this.touches(true);
  }

  private letAsk(whom: 'brides' | 'lanterns', on: boolean): void {
    for (const name of whom === 'lanterns' ? LANTERNS : BRIDES) {
      const item = this.item(name);
      if (whom === 'brides' && item) this.level.setLvItemClick(item.node, on);
      else if (item) item.isClick = on;
    }
  }

  clickBtnLeft(): void {
    void this.pick(LEFT);
  }
  clickBtnRight(): void {
    void this.pick(RIGHT);
  }

  private async pick(side: OPTION_TYPE_ENUM): Promise<void> {
    const round = this.rounds[this.curNum];
    if (!round) return;
    this.showButtons(false);
    this.gNa('新郎SayNode', false);
    this.optionType = side;
    const isRight = side === round.right;
    if (!isRight) this.errorPoint ??= this.curNum;
    this.curNum += 1;
    this.level.addHaveStates([String(this.curNum), `${this.curNum}${side}`]);
    this.InitXinLang();
    wear(this, BOTH_STAND);
    this.mark(isRight);
    const free = side === LEFT ? RIGHT : LEFT;
    this.goAway(free);
    await this.wait(1);
    void this.comeIn(free, this.waiting[0]);
    await this.wait(2);
    await this.switchDress();
  }

  private goAway(side: OPTION_TYPE_ENUM): void {
    this.gNa(`xinniang${side}`, false);
    const walker = this.gN(`xinniangzhan${side}`);
    if (!walker) return;
    walker.x = 0;
    tween(walker).to(1, { x: side === LEFT ? -AWAY : AWAY }).start();
  }

  private showButtons(on: boolean): void {
    for (const button of [this.leftBtn, this.rightBtn]) if (button) button.active = on;
  }

  updateGame(): void {
    if (this.level.getIsWin()) this.win();
    else this.lose();
  }

  /** Nothing is tested, and the groom stands as at the start. */
  InitXinLang(): void {
    wear(this, CALM);
    this.letAsk('brides', false);
    this.letAsk('lanterns', false);
  }

  /** On from the first wrong round, or where time ran out: whoever came later waits again. */
  private replay(): void {
    console.log('复活点位', this.errorPoint);
    this.gNa('失败', false);
    this.startTime();
    this.curNum = this.errorPoint ?? this.curNum;
    this.errorPoint = null;
    const gone = this.gN('新娘离开')?.children ?? [];
    for (const figure of gone.slice(this.curNum + 2).reverse()) {
      figure.parent = this.gN('新娘待机');
      figure.position = this.level.itemOn(figure).initPos;
    }
    this.level.removeStates(this.level.finishStateArr.slice(2 * this.curNum));
    wear(this, { show: BRIDES });
    void this.switchDress();
  }
}
register({ Level_15_253 });
