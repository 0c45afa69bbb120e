/*
 * Collects picks two at a time and checks them against the recipes. A match shows the new thing
 * and adds its level state; a miss clears the table and leaves the two ids in CuoWuId until
 * 'reviveGame' puts them back. Touching is off from the second pick until it is turned on again,
 * as putBack() does.
 */
import { ClipPlayer, register, tween, type Node } from '#engine';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** Which two things make a new one: recipe 1 and so on. */
const recipes: readonly (readonly [number, number])[] = [
  [2, 5],
  [4, 6],
  [9, 10],
  [7, 11],
  [12, 13],
  [1, 3],
  [8, 17],
  [14, 15],
];

/** Things are picked in pairs, and some pairs become something new. */
export class Level_15_233 extends RuleScript {
  /** What each recipe makes. */
  HeCheng: Node[] = [];
  /**
   * The pair being picked now; IsWin() empties it whether it matches or not.
   */
  VictoryIdArr: number[] = [];
  /** Picked in vain so far, oldest first. */
  CuoWuId: number[] = [];

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.putBack() },
    { on: 'Props', do: ({ payload }) => this.pick(Number(fieldOf(payload, 1))) },
  ];

  private pick(id: number): void {
    this.VictoryIdArr.push(id);
    this.CuoWuId.push(id);
    if (this.VictoryIdArr.length < 2) return;
    this.touches(false);
    this.IsWin();
  }

  private IsWin(): void {
    const pair = this.VictoryIdArr;
    // The order of picking doesn't matter: 5 and then 2 finds recipe 0. The same id twice finds
    // nothing, since each recipe needs two different ones.
    const made = recipes.findIndex((recipe) => recipe.every((id) => pair.includes(id)));
    this.VictoryIdArr = [];
    if (made < 0) return this.OverTween();
    this.clearTable();
    // These two are used up, so putBack() must not bring them back.
    this.CuoWuId.splice(0, 2);
    this.WinTween(made);
  }

  private WinTween(recipe: number): void {
    // HeCheng has to be in the order of the recipes, because one index serves both; index 0 later
    // adds state '1'.
    const result = this.HeCheng[recipe];
    const plate = result?.parent;
    if (!result || !plate) return;
    this.gNa('滤镜', true);
    result.active = true;
    void this.sound('合成', 1.5);
    tween(plate)
      .to(0.4, { scale: 1, x: 0, y: 0 })
      .call(() => {
        this.gNa('光效', true);
        this.gN('光效')?.getComponent(ClipPlayer)?.play('Xuan');
      })
      .delay(2)
      .call(() => {
        this.gNa('滤镜', false);
        this.gNa('光效', false);
      })
      .to(0.4, { scale: 0, x: 0, y: 307.883 })
      .call(() => {
        // The plate is at scale 0 by now, so its jump back to the starting place can't be seen.
        plate.setPosition(-8.485, -139.396);
        result.active = false;
        this.run('ZhengQueFanKui');
        this.level.addHaveStates([String(recipe + 1)]);
      })
      .start();
  }

  private OverTween(): void {
    this.run('ShiBaiFanKui');
    // The table is cleared 0.3 seconds later, while CuoWuId keeps the ids for putBack().
    this.scheduleOnce(() => this.clearTable(), 0.3);
  }

  private clearTable(): void {
    for (const picked of this.gN('BaiFang')?.children ?? []) picked.active = false;
  }

  private putBack(): void {
    for (const id of this.CuoWuId) {
      const thing = this.gN(`WuPin_${id}`);
      if (!thing) continue;
      thing.active = true;
      // Back to where the level's item first had it, not to where it was dropped.
      thing.position = this.level.itemOn(thing).initPos;
    }
    this.CuoWuId.splice(0, 2);
    this.touches(true);
  }
}
register({ Level_15_233 });
