import { register, type Skeleton } from '#engine';
import { GlassGates } from '../schemes/GlassGates';

const HOME = { x: 0, y: -540 };
const NEXT = 0.5;
/** The healthy side of each window. */
const SIDES = '左右右左左右左右左右右左';
/** Where one wrong step is the last: a marathon without training, chicken with its skin on, the feast afterwards. */
const [MARATHON, CHICKEN, LAST] = [9, 11, 12];
const FIGURE = '瘦4';

/** She wants to get into a wedding dress: of each two things one makes her slimmer. */
export class Level_15_264 extends GlassGates {
  nv: Skeleton | null = null;
  /** The chicken has lost its skin. */
  jipi = false;
  /** Where she was sent while this window came. */
  private side = '';

  protected override readonly windows = LAST;

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('鸡皮')) this.jipi = true;
    if (/[左右]移动/.test(payload)) this.side = payload.includes('左') ? '左' : '右';
  }

  protected override present(window: number): void {
    this.side = '';
    for (let i = 1; i <= this.windows; i++) this.gNa(String(i), i === window);
  }

  /** The skin takes a moment to pull off. */
  protected override secondsFor(window: number): number {
    return window === CHICKEN ? 6 : 4;
  }

  protected override isRight(window: number): boolean {
    return this.side === SIDES[window - 1] && (window !== CHICKEN || this.jipi);
  }

  protected override follow(window: number, isRight: boolean): void {
    this.walkTo('nv', HOME);
    if (isRight) this.shou();
    else this.xueliang();
    if (window === LAST) void this.wait(NEXT).then(() => (isRight ? this.win() : this.burst()));
    else if (isRight) void this.next(NEXT);
    else if (window === MARATHON && this.isAlive) void this.sprain();
    else if (window === CHICKEN || !this.isAlive) void this.burst();
    else void this.next(NEXT);
  }

  /** Every third right answer shows. */
  private shou(): void {
    const stage = Math.floor(this.level.finishStateArr.filter((state) => !state.startsWith('-')).length / 3);
    this.nv!.setAttachment(FIGURE, stage === 0 ? '待机' : `瘦${stage}`);
  }

  private async burst(): Promise<void> {
    this.nv!.setAttachment(FIGURE, '撑破');
    void this.say('SayNode', '胖的没法见人了');
    await this.wait(1.3);
    this.lose();
  }

  private async sprain(): Promise<void> {
    await this.wait(NEXT);
    this.nv!.play('ku');
    void this.say('SayNode', '没有运动基础，脚还崴了');
    await this.wait(2.4);
    this.lose();
  }

  protected override restore(): void {
    this.gN('nv')!.position = HOME;
    this.nv!.play('daiji');
    this.shou();
  }
}

register({ Level_15_264 });
