/*
 * The picked salesman is the one turned down. After a right pick he complains and a figure appears
 * in the row behind her, while a wrong pick gets her good wishes and leaves that place empty. Then
 * he vanishes and the next one slides in, or the level is judged after the last question.
 */
import { register, tween, type Node } from '#engine';
import { marks } from '../script/marks';
import { PickSide, type Pick } from '../schemes/PickSide';

const AWAY = 500;

/** A blind date with salesmen: those who are turned down queue up behind her with their contracts. */
export class Level_15_278 extends PickSide {
  LeftZhuNode: Node | null = null;
  RightZhuNode: Node | null = null;
  JuJueArr: Node | null = null;

  protected override readonly clearsUp = ['1'];
  protected override readonly calmsDown = true;

  private TiMuNum = 0;

  protected override get pair(): readonly [Node, Node] {
    return [this.LeftZhuNode!, this.RightZhuNode!];
  }

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.revive();
    super.finish(payload);
  }

  protected override offer(): void {
    // Counted before the question is offered, so GuanMen finds place 0 for the first one.
    this.TiMuNum += 1;
    super.offer();
  }

  protected override async figureMove({ id, isRight, side, picked, isLast }: Pick): Promise<void> {
    if (isRight) {
      this.animate('hetong', picked);
      this.sayOn(side, '为什么拒绝我？', '15_278_HeTong');
    } else this.sayOn(side, '祝你幸福~', '15_278_XingFu');
    await this.wait(isRight ? 1.4 : 1);

    if (isRight) this.GuanMen();
    marks.set(this.level, id, isRight);
    picked.active = false;
    if (isLast) {
      await this.wait(1);
      this.judge();
      return;
    }
    const next = this.gN(`${side}_Node`)!;
    tween(next).to(1, { x: 0, y: 0 }).start();
    await this.wait(1);
    next.position = { x: side === 'left' ? -AWAY : AWAY, y: 0 };
    picked.active = true;
    this.animate('daiji', picked);
    this.touches(true);
  }

  /** Each question has its place in the row. */
  GuanMen(): void {
    const figure = this.JuJueArr?.children[this.TiMuNum - 1];
    if (figure) figure.active = true;
  }

  private revive(): void {
    for (const figure of this.pair) figure.active = true;
    this.animate('daiji', ...this.pair);
    for (const id of marks.wrong(this.level)) {
      // Each wrong answer takes one off the count, since offering a question again adds one: 6
      // asked with 2 wrong gives 4.
      this.TiMuNum -= 1;
      this.run(`FuHuo_-${id}`);
    }
    void this.wait(0.3).then(() => this.touches(true));
  }
}

register({ Level_15_278 });
