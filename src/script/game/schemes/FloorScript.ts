import { holds, type Terms } from '../script/conditions';
import { wear, type Look } from '../script/looks';
import { TypingScript } from './TypingScript';

/** One floor of a house, and whoever lives there. */
export interface Floor {
  /** Opens when the visit comes in. */
  door?: string;
  /** What must be reached by then, */
  needs: Terms;
  /** and where that leads; the last floor wins the level. */
  leads?: string;
  /** What the story remembers and forgets of it. */
  solved?: Look;
  /** What the resident says before the door can be opened. */
  says?: string;
  /** A makeshift that hides something until somebody looks closely, */
  cover?: string;
  /** and how it gives way. */
  uncovered?: Look;
  /** A second after a failure begins: a sound, and how the resident looks. */
  caught?: { clip: string; look: Look };
  /** How the floor was when it began. */
  again: Look;
}

/** A house that is visited floor by floor. A floor that fails is played again after a revive. */
export abstract class FloorScript extends TypingScript {
  /** The floor that is played now. */
  louceng = 1;

  protected abstract readonly floors: Readonly<Record<number, Floor>>;

  protected get floor(): Floor | undefined {
    return this.floors[this.louceng];
  }

  /** No floor lies above. */
  protected get isTop(): boolean {
    return this.floors[this.louceng + 1] === undefined;
  }

  protected override readonly theme: readonly [clip: string, volume: number] | null = ['恐怖关卡背景音乐', 1];

  /** With which the player goes on: the door's handle, the buttons of a verdict. */
  protected readonly button: string = '开门';

  /** The visit has come in: on to the next floor, or the list for a failure. */
  protected judgeFloor(failure: string): void {
    const { floor } = this;
    this.gNa(this.button, false);
    if (!floor) return;
    if (floor.door) this.gNa(floor.door, false);
    if (holds(floor.needs, this.level)) this.pass(floor);
    else this.fail(floor, failure);
  }

  protected pass({ solved, leads }: Floor): void {
    if (solved) wear(this, solved);
    if (!leads) return this.win();
    this.run(leads);
    this.louceng += 1;
  }

  protected fail(floor: Floor, failure: string): void {
    const { cover, uncovered } = floor;
    if (!cover || !uncovered || !this.has(cover)) return this.expose(floor, failure);
    wear(this, uncovered);
    this.scheduleOnce(() => this.expose(floor, failure), 1);
  }

  private expose({ caught }: Floor, failure: string): void {
    this.run(failure);
    if (!caught) return;
    this.scheduleOnce(() => {
      void this.sound(caught.clip);
      wear(this, caught.look);
    }, 1);
  }

  /** The resident speaks, and then the player may let the visit in. */
  protected async askAtDoor(bubble: string): Promise<void> {
    const says = this.floor?.says;
    await this.offerAfter(says ? await this.startLine(bubble, says) : 0);
  }

  protected async offerAfter(seconds: number, then?: () => void): Promise<void> {
    console.log('执行解禁', seconds);
    await this.wait(seconds);
    this.offerButton(then);
  }

  protected offerButton(then?: () => void): void {
    this.fadeIn(this.gN(this.button), 0.5, () => {
      this.touches(true);
      then?.();
    });
  }

  /** The failed floor begins anew; those below it stay passed. */
  protected playFloorAgain(list = 'fuhuo'): void {
    console.log('复活');
    this.playTheme();
    if (this.floor) wear(this, this.floor.again);
    this.run(list);
  }
}
