import { register, tween, type Node } from '#engine';
import { LedDuel } from '../duel/LedDuel';

/** Between two who stand in line. */
const APART = 187;

/** Ten come to the door, one after another. Whoever loses flies; whoever wins costs a heart. */
export class Level_23_4 extends LedDuel {
  /** The line. */
  nanCollect: Node | null = null;
  HpNode: Node | null = null;

  /** Who is at the front, from 1 on; that is his name, too. */
  nanindex = 1;
  Hp = 3;
  ifover = false;

  protected readonly words = [
    { on: '男胜利动画', do: () => void this.nanAniWin() },
    { on: '女胜利动画', do: () => void this.nvAniWin() },
    { on: '判断胜利', do: () => this.judge() },
  ] as const;

  private async nanAniWin(): Promise<void> {
    const man = this.front;
    if (this.ifover || !man) return;
    this.Hp -= 1;
    this.levelPre.enableTouches(false);
    this.play(man.name, 'xiao');
    await this.wait(1);
    const arm = this.levelPre.getChildForName('胳膊');
    if (arm) arm.active = true;
    await this.wait(0.5);
    this.play('女主', 'beida');
    this.levelPre.runList('巴掌');
    await this.wait(0.5);
    if (arm) arm.active = false;
    tween(man).to(0.5, { opacity: 0 }).start();
    await this.wait(0.5);
    this.greyHeart(this.HpNode, 2 - this.Hp);
    this.ifover = this.Hp === 0;
    if (this.ifover) this.judge();
    else this.next();
  }

  private async nvAniWin(): Promise<void> {
    const man = this.front;
    if (this.ifover || !man) return;
    this.levelPre.enableTouches(false);
    this.play('女主', 'da');
    this.levelPre.runList('狼牙棒');
    await this.wait(0.5);
    this.play(man.name, 'fei');
    tween(man).to(3, { y: 2000, scaleX: 0, scaleY: 0 }).start();
    // The next one does not wait until he is out of sight.
    await this.wait(0.9);
    this.next();
  }

  private get front(): Node | null {
    return this.nanCollect?.child(String(this.nanindex)) ?? null;
  }

  private next(): void {
    this.play('女主', 'daiji');
    this.nanindex += 1;
    if (this.nanCollect) tween(this.nanCollect).by(0.3, { x: -APART }).start();
    this.levelPre.enableTouches(true);
    if (!this.levelPre.runList(`挑衅${this.nanindex}`)) this.judge();
  }

  private judge(): void {
    if (this.Hp > 0) this.levelPre.runEnding('winGame', true);
    else this.levelPre.runEnding('overGame', false);
  }
}

register({ Level_23_4 });
