/*
 * A dressing game for two figures, played through buttons. One button steps his outfit forward,
 * another steps hers backward, and submitting compares both with cur_stage. A match runs the list
 * of that stage and moves on; a mismatch costs one of three tries. The stage pictures themselves
 * change when an 'addState_' payload reaches swapStage.
 */
import { Button, Label, register, tween, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Outfits and stages count 1, 3, 4, 5, 6: the second stage is a break. */
const OUTFITS = [1, 3, 4, 5, 6];
/**
 * Goes 1, 3, 4, 5, 6 and back to 1. backward takes the same ring the other way, and from her
 * starting 0 it gives 6, so her first click shows outfit 6.
 */
const forward = (n: number) => (n + 1 > 6 ? 1 : n + 1 === 2 ? 3 : n + 1);
const backward = (n: number) => (n - 1 < 1 ? 6 : n - 1 === 2 ? 1 : n - 1);

/** A couple dresses alike for each backdrop. */
export class Level_15_10 extends RuleScript {
  nanClick: Node | null = null;
  nvClick: Node | null = null;
  tijiao: Node | null = null;
  tijiaoLab: Label | null = null;

  nanClickNum = 1;
  /** She begins in none of the outfits. */
  nvClickNum = 0;
  tiJiaoNum = 3;
  isTiJiao = false;
  cur_stage = 1;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: 'addState_', do: ({ rest }) => this.swapStage(Number(rest)) },
  ];

  // Buttons

  override start(): void {
    super.start();
    const { nanClick, nvClick, tijiao } = this;
    const buttons = { clickNan: nanClick, clickNv: nvClick, clickTijiao: tijiao, clickStage2: this.gN('stage2Click') };
    // The keys above are method names that the button looks up on this component, so renaming a
    // click method means renaming its key too.
    for (const [method, node] of Object.entries(buttons)) node?.getComponent(Button)?.clicks.push({ component: this, method });
  }

  clickNan(): void {
    this.nanClickNum = forward(this.nanClickNum);
    this.dress('nan', this.nanClickNum);
  }

  clickNv(): void {
    this.nvClickNum = backward(this.nvClickNum);
    this.dress('nv', this.nvClickNum);
  }

  /** The break is over: both put on the first outfit. */
  clickStage2(): void {
    // Both counters are set along with the pictures; otherwise the next click would step on from
    // the outfit worn before the break.
    this.nanClickNum = 1;
    this.nvClickNum = 1;
    this.dress('nan', 1);
    this.dress('nv', 1);
    this.gNa('2', false);
    for (const button of [this.nanClick, this.nvClick]) if (button) button.active = true;
    this.gNa('stage2Click', false);
  }

  clickTijiao(): void {
    if (this.isTiJiao) return;
    const { nanClickNum, nvClickNum, cur_stage } = this;
    if (nanClickNum === cur_stage && nvClickNum === cur_stage) {
      // Stage 1 is followed by 3, as no outfit has the number 2. The list below still uses the old
      // number, taken out before this change.
      this.cur_stage = cur_stage === 1 ? 3 : cur_stage + 1;
      this.run(`stage_${cur_stage}`);
      return;
    }
    this.tiJiaoNum -= 1;
    if (this.tijiaoLab) this.tijiaoLab.text = `剩余提交次数：${this.tiJiaoNum}`;
    // Three mismatches count 3 down to 0; from then on the guard at the top ignores further
    // submissions.
    this.isTiJiao = this.tiJiaoNum <= 0;
    if (this.isTiJiao) this.lose();
  }

  private dress(who: 'nan' | 'nv', outfit: number): void {
    // One pass shows the chosen outfit and hides the other four, so no two are worn at once.
    for (const each of OUTFITS) this.gNa(`${who}${each}`, each === outfit);
  }

  private swapStage(stage: number): void {
    // 'addState_1' shrinks stage1 away while stage2 grows in its place. The number is that of the
    // stage that goes.
    const [gone, next] = [stage, stage + 1].map((each) => this.node.child(`stage${each}`));
    if (gone)
      tween(gone)
        .to(0.5, { scaleX: 0, scaleY: 0 })
        .hide()
        .start();
    if (!next) return;
    Object.assign(next, { active: true, scale: 0 });
    tween(next).to(0.5, { scaleX: 1, scaleY: 1 }).start();
  }
}
register({ Level_15_10 });
