/*
 * Moves a wall by whole storeys and lets the player drill where it stands. The wall's y is the
 * only record of the storey: slide changes it and drill reads it to choose which cracks to count.
 * At y 0 drilling only brings a complaint, and the handle shows once states 1 to 5 are all held.
 */
import { register, tween, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const STOREY = 1300;
/**
 * With steps of 1300 from 0, the wall can rest at 0, 1300, 2600 and 3900.
 */
const HIGHEST = 3900;
const CRACKS = [1, 2, 3, 4, 5];

/** He works his way down a cliff. At its top the rock is too hard. */
export class Level_15_137 extends RuleScript {
  qiangti: Node | null = null;

  private isSliding = false;
  /** Counts the drillings, so that only the last one lets the drill rest. */
  private drillings = 0;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '上滑墙体', do: () => this.slide(STOREY) },
    { on: '下滑墙体', do: () => this.slide(-STOREY) },
    { on: '钻墙', do: () => this.drill() },
    { on: '判断上衣', if: { has: ['3', '4'] }, look: { show: ['双击上衣'] } },
    { if: { has: ['1', '2', '3', '4', '5'] }, once: true, look: { show: ['拉手'] } },
  ];

  private slide(way: number): void {
    const wall = this.qiangti;
    if (!wall || this.isSliding) return;
    const goal = wall.y + way;
    // Beyond either end nothing moves, but touch must still be handed back.
    if (goal < 0 || goal > HIGHEST) return this.letTouch();
    this.isSliding = true;
    tween(wall)
      .to(0.5, { y: goal })
      .call(() => void (this.isSliding = false))
      .start();
    // Later than the 0.5 seconds of the slide, so the wall rests before the next touch.
    this.scheduleOnce(() => this.letTouch(), 0.7);
  }

  private letTouch(): void {
    this.touches(true);
    const area = this.item('滑动墙体');
    if (area) area.isClick = true;
  }

  private drill(): void {
    // At y 2600 this is 2, and the counters are called 2裂缝计数1 to 2裂缝计数5. In mid-slide it is a
    // fraction and no crack counts.
    const storey = (this.qiangti?.y ?? 0) / STOREY;
    if (storey === 0) this.giveUp();
    else if (Number.isInteger(storey)) {
      for (const nth of CRACKS) {
        const counter = `${storey}裂缝计数${nth}`;
        this.item(counter)?.CountEnFun(counter, `${storey}裂缝出现${nth}`, 1, nth);
      }
    }
    // Each drilling keeps its own number; after a second only the one that is still the latest
    // runs the list.
    const drilling = ++this.drillings;
    this.scheduleOnce(() => drilling === this.drillings && this.run('dianzuandaiji'), 1);
  }

  private giveUp(): void {
    // drill raises the count after this call, so 0 means that nothing has been drilled before.
    const isFirst = this.drillings === 0;
    this.touches(false);
    void this.narrate(isFirst ? '根本钻不动啊，是不是搞错什么了？' : '还是钻不动啊');
    this.scheduleOnce(() => this.touches(true), isFirst ? 3.5 : 1.5);
  }
}
register({ Level_15_137 });
