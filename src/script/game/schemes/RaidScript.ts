import { tween, type Vec2 } from '#engine';
import { FloorScript, type Floor } from './FloorScript';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/** A floor whose resident is put to the test by those who come in. */
export interface RaidFloor extends Floor {
  /** How he takes the gas, with all that the player has uncovered of him. */
  gassed: { clip: string; look: Look };
  /** What the story remembers and forgets of him. */
  passed: Look;
}

const CLEARED = '该居民嫌疑已排除！';

/** The player leads a squad through a house, looks for what is wrong with each resident, and gives the verdict. */
export abstract class RaidScript extends FloorScript {
  protected override readonly button = '按钮';
  /** Who goes from flat to flat, and his bubble. */
  protected readonly visitor: readonly [name: string, bubble: string] = ['jiancha', '行动队SayNode'];
  protected abstract override readonly floors: Readonly<Record<number, RaidFloor>>;

  /** For the tables of rules: the scenes of a failure are over. */
  protected readonly backAgain: Rule<this> = {
    is: 'reviveGame',
    look: {
      opacity: { duqi: 0 },
      show: ['一楼伪人', '二楼伪人', '三楼伪人', '四楼伪人'],
      hide: ['屋子变暗', 'xiaohei', '按钮'],
    },
    do: () => this.playFloorAgain(),
  };

  /** Something of him is still covered: no reason to lose yet. */
  protected get isHalfKnown(): boolean {
    const signs = this.floor?.needs.has ?? [];
    const found = signs.filter((sign) => this.has(sign));
    return found.length > 0 && found.length < signs.length;
  }

  protected override pass(floor: RaidFloor): void {
    this.gas(floor);
    this.goOn(floor);
  }

  /** On to the next flat. */
  protected goOn(floor: RaidFloor): void {
    super.pass(floor);
    wear(this, floor.passed);
  }

  protected override fail(floor: RaidFloor, failure: string): void {
    this.gas(floor);
    this.lose(failure);
  }

  protected gas({ gassed: { clip, look } }: RaidFloor): void {
    void this.sound(clip);
    wear(this, look);
  }

  /** The visitor turns away from him; resolves when he believes what he says. */
  protected async clear(): Promise<void> {
    this.gNa(this.button, false);
    const [name, bubble] = this.visitor;
    const visitor = this.gN(name);
    if (visitor) visitor.scaleX = -Math.abs(visitor.scaleX);
    await this.startLine(bubble, CLEARED);
    await this.wait(2);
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
