/*
 * Looks are kept as pairs of poses, one for each woman, and look puts them on both skeletons. An
 * answer is recorded, shown for a second and then cleared by goOn, which opens the next window or,
 * after the last, settles the result. Gifts are the exception: they stay on, and restore puts them
 * back after a reset. The last window needs the fried egg as well as the right side, which
 * luosifen keeps track of.
 */
import { register, type Skeleton } from '#engine';
import { SwapGates } from '../schemes/SwapGates';
import { pose, switched, type Pose } from '../script/pose';

const LAST = 7;

/** What mother-in-law and daughter-in-law look like. */
type Looks = readonly [popo: Pose, erxi: Pose];
/**
 * Each slot is named after one fixed picture whatever it shows: faces('嫌弃', '待机') puts 选择婆婆嫌弃五官
 * into the slot 选择婆婆高兴五官.
 */
const faces = (popo: string, erxi: string): Looks => [
  { wears: { 选择婆婆高兴五官: `选择婆婆${popo}五官` } },
  { wears: { 高兴五官: `${erxi}五官` } },
];
const happy = faces('高兴', '高兴');
const calm = faces('待机', '待机');
const furious = faces('很生气', '很生气');
const symbol: Looks = [{ bones: { 选择婆婆生气符号: true } }, { bones: { 生气符号: true } }];

/**
 * One entry for each window; window 4 also switches bones and the head, which calm alone does not
 * undo.
 */
const wrong: Readonly<Record<number, Looks>> = {
  1: faces('生气', '生气'),
  2: faces('嫌弃', '待机'),
  3: faces('嫌弃', '嫌弃'),
  4: [{ bones: { 选择婆婆呕吐物: true, 选择婆婆待机五官: false }, wears: { 选择婆婆生气五官: '选择婆婆呕吐头' } }, calm[1]],
  5: faces('嫌弃', '嫌弃'),
  6: faces('嫌弃', '嫌弃'),
  7: furious,
};
/**
 * Takes back what a mistake adds beyond the faces: the anger symbols and the changes of window 4.
 */
const recovered: Looks = [
  { bones: { ...switched(false, '选择婆婆生气符号', '选择婆婆呕吐物'), 选择婆婆待机五官: true }, wears: { 选择婆婆生气五官: '选择婆婆正常头' } },
  { bones: { 生气符号: false } },
];

/** What they keep. */
const gifts: Readonly<Record<number, Looks>> = {
  1: [{ wears: { 选择婆婆老式外套: '选择婆婆老式外套' } }, { wears: { 新裙子: '新裙子' } }],
  5: [{ bones: { 选择婆婆金戒指: true } }, { bones: { 玉镯子: true } }],
  6: [{}, { bones: { 颈椎按摩仪: true } }],
};

/** Mother-in-law and daughter-in-law get on well as long as each of them gets what she likes. */
export class Level_15_287 extends SwapGates {
  erxi: Skeleton | null = null;
  popo: Skeleton | null = null;

  protected override readonly windows = LAST;
  protected override readonly lead = 0.1;
  /**
   * The daughter-in-law comes first here, but second in Looks.
   */
  protected override readonly pair = ['erxi', 'popo'] as const;
  protected override readonly places = [{ x: -175, y: -600 }, { x: 175, y: -600 }] as const;
  protected override readonly keyword = '儿媳';

  /** The noodles have got their fried egg. */
  luosifen = false;

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('螺蛳粉加炸蛋')) this.luosifen = true;
  }

  protected override secondsFor(window: number): number {
    return window === LAST ? 6 : 5;
  }

  protected override present(window: number): void {
    super.present(window);
    this.shuffle();
    // The sun takes clicks only at the last window; restore turns them off again.
    if (window === LAST) this.sunAnswers(true);
  }

  private sunAnswers(on: boolean): void {
    const sun = this.gN('太阳');
    if (sun) this.level.setLvItemClick(sun, on);
  }

  /** Noodles without an egg please nobody. */
  protected override isRight(window: number): boolean {
    // At windows 1 to 6 the side alone decides.
    return super.isRight(window) && (window !== LAST || this.luosifen);
  }

  protected override correct(window: number): void {
    this.touches(false);
    this.record(window, true);
    // Windows 1, 5 and 6 show their gifts instead of the happy faces.
    if (gifts[window]) this.give(window);
    else this.look(happy);
    void this.goOn(calm);
  }

  /**
   * Also used by restore, which calls it for windows without a gift too; those change nothing.
   */
  private give(window: number): void {
    if (gifts[window]) this.look(gifts[window]);
    if (window === 6) this.gNa('脚边泡脚桶', true);
  }

  /**
   * The base check is asked again to tell two failures apart at window 7. With the right side but
   * no egg only the daughter-in-law turns furious; with the wrong side both do, each with a
   * symbol.
   */
  protected override mistake(window: number): void {
    this.touches(false);
    this.record(window, false);
    // The noodles are hers, but the egg is missing: nobody else minds.
    if (super.isRight(window)) this.look([{}, furious[1]], [{}, symbol[1]]);
    else this.look(wrong[window]!, ...(window === LAST ? [symbol] : []));
    void this.goOn(calm, recovered);
  }

  /**
   * Looks are applied in the order given, so a later one wins where two set the same slot or bone.
   */
  private look(...looks: readonly Looks[]): void {
    for (const [popo, erxi] of looks) {
      pose(this.popo, popo);
      pose(this.erxi, erxi);
    }
  }

  private async goOn(...rest: readonly Looks[]): Promise<void> {
    await this.wait(1);
    this.look(...rest);
    if (this.boliWuPin < LAST) void this.next(0);
    else this.Isfinishes();
  }

  private Isfinishes(): void {
    // Mistakes do not end the game earlier; one missing number is enough to lose here. The ending
    // depends on whether the first window was right.
    if (this.has('1', '2', '3', '4', '5', '6', '7')) this.win();
    else this.lose(this.has('1') ? 'overGameAni1' : 'overGameAni');
  }

  protected override restore(window: number): void {
    this.run('chushi');
    for (const name of ['脚边泡脚桶', '炸蛋']) this.gNa(name, false);
    this.gNa('太阳', true);
    this.sunAnswers(false);
    this.luosifen = false;
    // The gifts go on after the reset script has been started. For window 6 these are the ones of
    // windows 1 and 5.
    this.scheduleOnce(() => {
      for (let i = 1; i < window; i++) this.give(i);
    });
  }
}

register({ Level_15_287 });
