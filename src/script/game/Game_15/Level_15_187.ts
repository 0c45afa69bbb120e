import { register, tween, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

/** Who forces his way in, with what moves along with him. */
const TYRANT = ['baojun', 'baojun胳膊', '打破门', '暴君SayNode'] as const;
const STEP = 17.7;
const ALL_DOORS = ['1', '2', '3', '4', '5', '6', '7', '8'];

/** A little tyrant wants to get in. One makeshift door after the other stops him for a moment. */
export class Level_15_187 extends RestoreScript {
  protected override readonly theme = ['bgm', 0.3] as const;
  protected override readonly listsRunOn = () => this.level.node;
  /** He has not moved yet: the first door only makes him stop. */
  first = true;
  /** Walls that he has broken. */
  qiang = 0;

  protected readonly rules: readonly Rule[] = [
    { on: 'reviveGame', if: { has: ALL_DOORS }, do: () => this.breakIn(), ends: true },
    { on: 'reviveGame', do: () => this.takeBack() },
    this.remembering,
    { on: 'yidong', if: () => this.first, do: () => void (this.first = false), ends: true },
    { on: 'yidong', do: () => this.advance() },
    { on: 'poqiang', do: () => this.gNa(`墙${this.qiang++}`, false) },
  ];

  private get doors(): readonly Node[] {
    return this.gN('门摆放')?.children ?? [];
  }

  private advance(): void {
    for (const door of this.doors) door.opacity = door === this.doors.at(-1) ? 255 : 0;
    this.gNa('打破门', false);
    this.move(STEP);
  }

  private move(way: number): void {
    for (const name of TYRANT) {
      const node = this.gN(name);
      if (node) node.x += way;
    }
    const cover = this.gN('遮盖暴君');
    if (cover) cover.width = Math.max(0, cover.width - way);
  }

  /** No door is left to put up: the story tells how he is stopped once more. */
  private breakIn(): void {
    this.playTheme();
    this.run('砸门复活');
  }

  /** Back to the door before the one that failed. */
  private takeBack(): void {
    this.playTheme();
    this.giveLastBack();
    const before = this.doors.at(-2);
    if (before) {
      this.move(-STEP);
      before.opacity = 255;
    } else this.startAnew();
    this.run('普通复活');
    if (this.qiang > 0) this.gNa(`墙${--this.qiang}`, true);
    this.putAway(this.lastNode?.name === '纸箱' ? '纸壳门' : '蛛网门');
    this.touches(true);
  }

  private startAnew(): void {
    this.gNa('打破门', false);
    this.first = true;
    const tyrant = this.gN('baojun');
    if (tyrant) tween(tyrant).by(0.001, { x: -250 }).start();
    const count = this.item('第一道门计数');
    if (count) count.countRunTween = 0;
  }

  private putAway(name: string): void {
    const [door, list] = [this.gN(name), this.gN('门列表')];
    if (!door || !list) return;
    Tools.setNodeParent(door, list);
    door.active = false;
  }
}
register({ Level_15_187 });
