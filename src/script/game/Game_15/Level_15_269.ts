/*
 * Two suitors stand side by side, and the one opposite to the picked side walks off after a spoken
 * verdict. The answer is marked first, then come the verdict, the walk and either the judgement or
 * a newcomer, who is the same node walking back in. Touches come back when the newcomer stands
 * still, or 0.3 seconds into a revival.
 */
import { register, tween } from '#engine';
import { marks } from '../script/marks';
import { opposite, PickSide, type Pick } from '../schemes/PickSide';

/** What a son-in-law must be like, with the seconds until the other one leaves. */
const Dui_YinXiao: Readonly<Record<string, readonly [string, number]>> = {
  1: ['深夜不能喊来医生朋友的都是假的', 3.7],
  2: ['真正的霸总都有胃病！', 2],
  3: ['手表是男人身份的象征', 2.5],
  4: ['我们这种人家，出门都是刷卡的！', 3.2],
  5: ['哪个有钱人家的孩子没有因为被绑架有幽闭恐惧症呢', 5],
  6: ['没有腹肌也叫霸总？', 2],
  7: ['王氏还没有破产吗？', 1.6],
  8: ['想娶我的女儿，必须对其他女人过敏！', 3.5],
};
const STREET = -380;
const AWAY = 500;
const WALK = 0.9;

/** Mother knows from television what a rich son-in-law is like: who is not picked has to go. */
export class Level_15_269 extends PickSide {
  protected override readonly clearsUp = ['3', '7', '8'];
  protected override readonly calmsDown = true;

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.revive();
    super.finish(payload);
  }

  protected override async figureMove({ id, isRight, side, isLast }: Pick): Promise<void> {
    const leaving = opposite(side);
    marks.set(this.level, id, isRight);
    // The verdict starts the speech and returns its length, so the walk begins when the speech is
    // over.
    await this.wait(this.verdict(id, isRight, leaving));

    const walker = this.gN(`${leaving}_Node`)!;
    const away = { x: leaving === 'left' ? -AWAY : AWAY, y: STREET };
    this.gNa(leaving === 'left' ? 'LeftSayNode' : 'RightSayNode', false);
    this.animate('zhan', walker);
    // He is set to street height before the tween, so that he moves sideways: a left one goes from
    // 0 to -500. Back in the middle he returns to y 0.
    walker.position = { x: 0, y: STREET };
    tween(walker).to(WALK, away).start();
    await this.wait(WALK + 1);
    if (isLast) {
      this.judge();
      return;
    }
    // Another one comes.
    tween(walker).to(WALK, { x: 0, y: STREET }).start();
    await this.wait(WALK);
    this.animate('daiji', walker);
    walker.position = { x: 0, y: 0 };
    this.touches(true);
  }

  /** Says why; returns how long the one who leaves listens. */
  private verdict(id: string, isRight: boolean, leaving: Pick['side']): number {
    // An id without an entry gives an empty line and no waiting.
    const [line, seconds] = Dui_YinXiao[id] ?? ['', 0];
    if (isRight) {
      void this.narrate(line, `DaDui_${id}`);
      return seconds;
    }
    this.sayOn(leaving, '我到底哪里不够好？', '15_269_CuoWu');
    return 1.4;
  }

  private revive(): void {
    const daughter = this.item('nver');
    if (daughter) daughter.node.position = daughter.initPos;
    // After the last question one of the pair still stands 500 to the side, so both are put back.
    for (const figure of this.pair) figure.position = { x: 0, y: 0 };
    this.animate('daiji', ...this.pair);
    for (const id of marks.wrong(this.level)) this.run(`FuHuo_-${id}`);
    void this.wait(0.3).then(() => this.touches(true));
  }
}

register({ Level_15_269 });
