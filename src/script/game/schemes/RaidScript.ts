import { tween, type Vec2 } from '#engine';
import { FloorScript, type Floor } from './FloorScript';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/** A floor whose resident is put to the test by those who come in. */
export interface RaidFloor extends Floor {
  /** How he takes the gas, whatever was found of him, */
  gassed: { clip: string; look?: Look };
  /** and what it shows of him when something was overlooked. */
  missed?: Look;
}

const CLEARED = '该居民嫌疑已排除！';

/** The player leads a squad through a house, looks for what is wrong with each resident, and gives the verdict. */
export abstract class RaidScript extends FloorScript {
  protected override readonly button = '按钮';
  /** Who goes from flat to flat, and his bubble. */
  protected readonly visitor: readonly [name: string, bubble: string] = ['jiancha', '行动队SayNode'];
  protected abstract override readonly floors: Readonly<Record<number, RaidFloor>>;

  protected override get floor(): RaidFloor | undefined {
    return this.floors[this.louceng];
  }

  /** For the tables of rules: the scenes of a failure are over. */
  protected readonly backAgain: Rule = {
    is: 'reviveGame',
    look: {
      opacity: { duqi: 0 },
      show: ['一楼伪人', '二楼伪人', '三楼伪人', '四楼伪人'],
      hide: ['长官', '屋子变暗', 'xiaohei', '突脸'],
    },
    do: () => this.playFloorAgain(),
  };

  protected override pass(floor: RaidFloor): void {
    this.gas(floor);
    super.pass(floor);
  }

  protected override fail(floor: RaidFloor, failure: string): void {
    this.gas(floor);
    if (floor.missed) wear(this, floor.missed);
    this.lose(failure);
  }

  protected gas({ gassed: { clip, look } }: RaidFloor): void {
    void this.sound(clip);
    if (look) wear(this, look);
  }

  /** The visitor wants to go. */
  protected turnAway(): void {
    this.gNa(this.button, false);
    const visitor = this.gN(this.visitor[0]);
    if (visitor) visitor.scaleX = -1;
  }

  /** He tells whom he believes; resolves as soon as it is heard. */
  protected async clear(): Promise<void> {
    await this.startLine(this.visitor[1], CLEARED);
  }

  /** Somebody comes out of the dark, whom nobody has reckoned with. */
  protected surprise(name: string, from: Vec2, way: number, then?: () => void): void {
    const node = this.gN(name);
    if (!node) return;
    node.active = true;
    node.position = from;
    tween(node)
      .delay(1)
      .by(0.5, { x: way })
      .call(() => then?.())
      .start();
  }
}
