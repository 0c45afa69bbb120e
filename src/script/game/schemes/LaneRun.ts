import { pauseTweens, resumeTweens, tween, type Node, type Skeleton } from '#engine';
import { Tools } from '#script/common/Tools';
import { approach, NEAR } from './approach';
import { StoryScript } from '../script/StoryScript';

export type Side = 'Left' | 'Right';

const LANES = [-220, 0, 220] as const;
const TOP = 750;
/** Seconds between two things, and for each half of a fall. */
const APART = 1;
const FALL = 2;
const SECOND_FALL = 1000;
const SIGNS = 'WuPinKuang';

/**
 * Somebody runs in one of three lanes. Waves of things fall from above, and he catches what comes down on him; between
 * the waves signs come up, and each asks for a side.
 */
export abstract class LaneRun extends StoryScript {
  /** The things that fall; their names tell what they are. */
  DiaoNodeArr: Node | null = null;
  RenWu: Skeleton | null = null;

  /** What falls and is wanted. */
  protected abstract readonly good: string;
  /** The side that each sign asks for. */
  protected abstract readonly XuanDui: readonly Side[];
  /** How far things fall until they can be caught. */
  protected readonly depth: number = 600;
  /** Seconds before a sign comes. */
  protected readonly rest: number = 2;

  /** Signs that have come. */
  PaiZiNum = 0;
  /** He has caught nothing bad, and passed no sign on its wrong side. */
  IsWin = true;

  /** He has caught something, */
  protected abstract caught(isGood: boolean): void;
  /** or has passed a sign on one of its sides. */
  protected abstract passed(sign: number, isRight: boolean): void;
  /** The last sign is behind him. */
  protected abstract WinOrOver(): void;

  protected override finish(payload: string): void {
    if (payload.includes('PlayGame')) this.StartDiao();
  }

  // Waves

  protected get waves(): readonly (Node | null)[] {
    return [this.DiaoNodeArr];
  }

  /** The things of a wave fall in any order, each in any lane. */
  protected StartDiao(things = this.DiaoNodeArr, then = () => this.boliMove()): void {
    const order = things?.children ?? [];
    Tools.aginSortArr(order);
    const wave = tween(this.node);
    for (const thing of order) {
      thing.active = true;
      thing.opacity = 255;
      thing.setPosition(LANES[Tools.random(1, LANES.length) - 1]!, TOP);
      wave.call(() => this.DiaoLuo(thing)).delay(APART);
    }
    wave.call(then).start();
  }

  /** Things can be caught at one moment of their fall only. */
  private DiaoLuo(thing: Node): void {
    tween(thing)
      .by(FALL, { y: -this.depth })
      .call(() => this.scheduleOnce(() => this.tryCatch(thing)))
      .by(FALL, { y: -SECOND_FALL })
      .start();
  }

  private tryCatch(thing: Node): void {
    const hands = this.gN('PengZhuang');
    const isCaught = hands !== null && Tools.isNodeInterNode(thing, hands);
    console.log(isCaught ? '碰撞到' : '未碰撞', thing.name);
    if (!isCaught) return;
    thing.opacity = 0;
    const isGood = thing.name === this.good;
    this.IsWin &&= isGood;
    this.caught(isGood);
  }

  // Signs

  /** The next sign comes up. */
  protected boliMove(): void {
    const signs = this.gN(SIGNS);
    if (!signs) return;
    const [passed, sign] = [signs.children[this.PaiZiNum - 1], signs.children[this.PaiZiNum]];
    if (passed) passed.active = false;
    if (sign) sign.active = true;
    void this.wait(this.rest).then(() => approach(signs, 4, NEAR, () => this.pass()));
  }

  private pass(): void {
    const x = this.gN('RenWu')?.x ?? 0;
    const isRight = this.XuanDui[this.PaiZiNum] === (x < 0 ? 'Left' : 'Right');
    this.PaiZiNum += 1;
    // In the middle he runs under it.
    if (x !== 0) {
      this.IsWin &&= isRight;
      this.passed(this.PaiZiNum, isRight);
    }
    this.goOn();
  }

  /** What comes after a sign: another wave, as a rule. */
  protected goOn(): void {
    if (this.PaiZiNum < this.XuanDui.length) this.StartDiao();
    else this.WinOrOver();
  }

  // For whoever wants only the waves and the signs to wait

  pauseAni(): void {
    this.coming.forEach(pauseTweens);
  }

  resumeAni(): void {
    this.coming.forEach(resumeTweens);
  }

  private get coming(): Node[] {
    const signs = this.gN(SIGNS);
    return [...this.waves.flatMap((things) => things?.children ?? []), this.node, ...(signs ? [signs] : [])];
  }
}
