import { register } from '#engine';
import { WalkGates } from '../schemes/WalkGates';
import { wear } from '../script/looks';
import { marks } from '../script/marks';

const NEXT = 0.5;
/** The healthy side of each window. */
const SIDES = '左右右左左右左右左右右左';
/** Where one wrong step is the last: a marathon without training, chicken with its skin on, the feast afterwards. */
const [MARATHON, CHICKEN, LAST] = [9, 11, 12];
const FIGURE = '瘦4';

/** She wants to get into a wedding dress: of each two things one makes her slimmer. */
export class Level_15_264 extends WalkGates {
  /** She was last sent to the right side while this window came. */
  nvrenState = false;
  /** The chicken has lost its skin. */
  jipi = false;
  /** Answers that were right, and those that were not since the start or a revive. */
  WuPinTNum = 0;
  WuPinFNum = 0;

  protected override readonly windows = LAST;

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('鸡皮')) this.jipi = true;
    if (payload.includes('左移动')) this.goTo('左');
    if (payload.includes('右移动')) this.goTo('右');
  }

  private goTo(side: '左' | '右'): void {
    this.nvrenState = SIDES[this.boliWuPin - 1] === side && (this.boliWuPin !== CHICKEN || this.jipi);
  }

  protected override present(window: number): void {
    this.nvrenState = false;
    super.present(window);
  }

  protected override isRight(): boolean {
    return this.nvrenState;
  }

  override isJudge(): void {
    super.isJudge();
    console.log('错了几个：', this.WuPinFNum, '对了几个：', this.WuPinTNum, '第几个错了：', marks.firstWrong(this.level) ?? 0, '   错了之后不记录');
  }

  protected override correct(window: number): void {
    this.WuPinTNum += 1;
    this.nvrenMove();
    this.shou();
    this.record(window, true);
    if (window < LAST) void this.goOn();
    else if (this.WuPinTNum === LAST) void this.wait(NEXT).then(() => this.win());
    else void this.burst();
  }

  protected override mistake(window: number): void {
    this.WuPinFNum += 1;
    this.xueliang();
    this.record(window, false);
    this.nvrenMove();
    if (window >= CHICKEN) void this.wait(NEXT).then(() => this.burst());
    else if (this.WuPinFNum > 1) void this.burst();
    else if (window === MARATHON) void this.sprain();
    else void this.goOn();
  }

  private async goOn(): Promise<void> {
    await this.wait(NEXT);
    void this.boliMove();
  }

  /** Every third right answer shows. */
  private shou(): void {
    const stage = Math.floor(this.WuPinTNum / 3);
    this.nv!.setAttachment(FIGURE, stage === 0 ? '待机' : `瘦${stage}`);
  }

  private async burst(): Promise<void> {
    this.nv!.setAttachment(FIGURE, '撑破');
    void this.say('SayNode', '胖的没法见人了');
    await this.wait(1.3);
    this.lose('overGame');
  }

  private async sprain(): Promise<void> {
    await this.wait(NEXT);
    this.nv!.play('ku');
    void this.say('SayNode', '没有运动基础，脚还崴了');
    await this.wait(2.4);
    this.lose('overGame');
  }

  protected override restore(window: number): void {
    this.startTime();
    this.refill();
    wear(this, { place: { nv: this.home } });
    this.WuPinFNum = 0;
    this.WuPinTNum = window - 1;
    this.nv!.play('daiji');
    this.shou();
  }
}

register({ Level_15_264 });
