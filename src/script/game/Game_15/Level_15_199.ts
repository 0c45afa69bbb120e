import { register, Skeleton, type Node } from '#engine';
import { LevelScript } from './script/LevelScript';
import { marks } from './script/marks';

type Part = '头发' | '身体' | '上衣' | '裤子';

const LOOKS = 4;
/** What is asked for, round by round. */
const orders: readonly Readonly<Record<Part, number>>[] = [
  { 头发: 4, 身体: 1, 上衣: 1, 裤子: 4 },
  { 头发: 1, 身体: 4, 上衣: 2, 裤子: 1 },
  { 头发: 3, 身体: 3, 上衣: 4, 裤子: 3 },
  { 头发: 2, 身体: 2, 上衣: 3, 裤子: 2 },
];

/** A robot that is put together anew for every errand. */
export class Level_15_199 extends LevelScript {
  ren: Node | null = null;

  头发Count = 1;
  身体Count = 1;
  上衣Count = 1;
  裤子Count = 1;

  /** The round that is played, counted from 0. */
  gameCount = 0;

  /** The arrows beside a part: "头发_1", "头发_-1". */
  addisrightFun(_event: unknown, text: string): void {
    const [part, way] = text.split('_') as [Part, string];
    const look = ((this[`${part}Count`] + Number(way) + LOOKS - 1) % LOOKS) + 1;
    this[`${part}Count`] = look;
    const robot = this.ren?.getComponent(Skeleton);
    robot?.setBoneActive(part, true);
    robot?.setAttachment(part, `${part}${look}`);
  }

  /** Off it goes. */
  enter(): void {
    this.gNa('确认', false);
    this.scheduleOnce(() => {
      const order = orders[this.gameCount];
      const isRight = order && Object.entries(order).every(([part, look]) => this[`${part as Part}Count`] === look);
      if (isRight === false && this.forgive('不像')) return;
      if (order) this.isrightFun(isRight!);
      this.gameCount += 1;
    }, 1);
  }

  isrightFun(isRight: boolean): void {
    marks.set(this.level15, this.gameCount, isRight);
    if (isRight) this.mark(true);
    this.run(`Tween${this.gameCount + 1}${isRight ? 'Right' : 'Error'}`, this.level15.node);
  }
}
register({ Level_15_199 });
