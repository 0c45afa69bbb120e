/*
 * Runs a rigged wheel and the queue before it. A spin without both 6-1 and 6-2 heads for one of
 * three losing angles and loses; with them it wins, the girl at the wheel dashes off and the queue
 * moves up. The runner replaces nv1 for the dash, and nv1 returns once the next girl has arrived.
 */
import { register, stopTweens, tween } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const RUNNER = '旋风腿打工人';
const LOSING = [-790, -900, -1020];
const TURNS = 720;

/** A wheel of fortune that lets nobody win, unless somebody has seen how it is rigged. */
export class Level_15_61 extends RuleScript {
  count = 0;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '仅移动', do: () => this.moveUp() },
    { on: '女生移动', do: () => this.runOff() },
    { on: '转盘', do: () => this.spin() },
  ];

  /** The one at the wheel is off like a whirlwind. */
  private runOff(): void {
    const runner = this.gN(RUNNER);
    if (!runner) return;
    this.gNa('nv1', false);
    runner.active = true;
    tween(runner).to(1, { x: 750, y: -330 }).start();
    this.moveUp();
  }

  /** The next one in the queue steps up to the wheel. */
  private moveUp(): void {
    const queue = this.gN('女生父节点');
    if (!queue) return;
    const walk = (animation: string, times: number) => {
      for (const girl of queue.children) this.puppet(girl)?.play(animation, times);
    };
    walk('zou', 1);
    tween(queue)
      .to(0.7, { x: queue.x - 110, y: queue.y - 35 })
      .call(() => {
        // The last child counts as the front of the queue; nv1 takes her place at the wheel.
        const first = queue.children.at(-1);
        if (!first) return;
        first.destroy();
        walk('daiji', -1);
        this.gNa('nv1', true);
        const runner = this.gN(RUNNER);
        if (!runner) return;
        // The run takes 1 second but this comes after 0.7, so without the stop the tween would go
        // on moving the runner away from the reset position.
        stopTweens(runner);
        Object.assign(runner, { active: false, position: { x: 140, y: 0 } });
      })
      .start();
  }

  private spin(): void {
    const wheel = this.gN('转盘');
    if (!wheel) return;
    this.touches(false);
    if (this.has('6-1', '6-2')) {
      this.gNa('s999', false);
      tween(wheel).to(5, { angle: -1080 }, 'elasticOut').start();
      this.scheduleOnce(() => this.amaze(), 5);
      this.scheduleOnce(() => this.reward(), 7.5);
      return;
    }
    // Two more whole turns per spin keep the wheel going the same way: for the angle -790 the
    // targets are -1510, then -2230, which rest at the same place.
    this.count -= TURNS;
    const target = LOSING[Math.floor(Math.random() * LOSING.length)]! + this.count;
    tween(wheel).to(3, { angle: target }, 'quartOut').start();
    this.scheduleOnce(() => this.lose(), 1);
  }

  private amaze(): void {
    this.play('laoban', 'jingya');
    void this.narrate('Vocal，这都能中，你应得的！', 'l2');
  }

  private reward(): void {
    this.play('laoban', 'daiji');
    this.runOff();
    this.level.addHaveStates(['2']);
    this.tell('updateWin');
    this.touches(true);
  }
}
register({ Level_15_61 });
