import { register, tween, type Node } from '#engine';
import { LedDuel } from '../duel/LedDuel';
import { change } from '../script/looks';
import type { Reply } from '../script/rules';

/** Between two who stand in line. */
const APART = 187;

/** What the men say as they come to the front, from the second one on, */
export const provocations = [
  '姐，办张卡，洗头打三折！',
  '可算开门了！买份保险，万一呢！',
  '学区房，最后一套！',
  '您家这水，有问题！喝了会变老！',
  '姑娘，印堂发黑！',
  '开卡就送拉杆箱！不要的送邻居！',
  '恭喜中奖！先交点税！',
  '扫个码，送鸡蛋，不甜不要钱！',
  '姐，您的……您听我说……',
];
/** and for how long the player listens. */
const holds = [3.3, 4.2, 2.3, 3.5, 1.8, 3.9, 1.5, 3.5, 3.1];

/** Ten come to the door, one after another. Whoever loses flies; whoever wins costs a heart. */
export class Level_23_4 extends LedDuel {
  /** The line. Each is called by his number. */
  nanCollect: Node | null = null;
  HpNode: Node | null = null;

  /** Who is at the front, from 1 on. */
  nanindex = 1;
  /** The next provocation. */
  wtindex = 0;
  Hp = 3;
  /** The next heart to go. */
  Hpindex = 0;
  ifover = false;

  protected readonly words: readonly Reply[] = [
    { on: '男胜利动画', do: () => void this.nanAniWin() },
    { on: '女胜利动画', do: () => void this.nvAniWin() },
    { on: '判断胜利', do: () => this.judge() },
  ];

  override start(): void {
    super.start();
    const men = this.nanCollect?.children ?? [];
    men.forEach(({ name }, i) => this.dress(name, men.length - i, false));
  }

  private dress(man: string, colour: number, isProud: boolean): void {
    const [clothes, shoes, body] = isProud
      ? [`衣服变颜色${colour}`, `鞋子改颜色${colour}`, '共用身体_0']
      : [`衣服颜色变${colour}`, `鞋子颜色变${colour}`, '共用身体'];
    change(this, [
      {
        wears: { [man]: { 衣服变颜色10: clothes, 鞋子改颜色10: shoes, 正面身体: body } },
        bones: { [man]: { 成功贱笑: !isProud, 闭嘴: !isProud } },
      },
    ]);
  }

  private async nanAniWin(): Promise<void> {
    const { front } = this;
    if (this.ifover || !front) return;
    const man = front.name;
    const hold = holds[this.wtindex];
    this.Hp -= 1;
    this.begin();
    this.play(man, 'xiao');
    await this.wait(1);
    this.dress(man, this.nanindex, true);
    this.gNa('胳膊', true);
    this.item('胳膊')?.playArmtureAni('da', 1, 1.2);
    this.scheduleOnce(() => {
      this.play('女主', 'beida');
      this.run('巴掌');
    }, 0.5);
    await this.wait(1);
    this.play(man, 'daiji');
    this.dress(man, this.nanindex, false);
    this.gNa('胳膊', false);
    tween(front).to(1, { opacity: 0 }).start();
    await this.wait(1);
    this.greyHeart(this.HpNode, this.Hpindex);
    this.Hpindex += 1;
    if (this.Hp === 0) {
      this.ifover = true;
      this.judge();
    } else {
      this.play('女主', 'daiji');
      this.next();
    }
    this.listen(hold);
  }

  private async nvAniWin(): Promise<void> {
    const { front } = this;
    if (this.ifover || !front) return;
    if (this.Hp === 0) return this.judge();
    const hold = holds[this.wtindex];
    this.begin();
    await this.wait(1);
    this.play('女主', 'da', 1);
    this.run('狼牙棒');
    this.play(front.name, 'fei');
    tween(front).to(3, { y: 2000, scaleX: 0, scaleY: 0 }).start();
    await this.wait(3);
    this.next();
    this.listen(hold);
  }

  private get front(): Node | null {
    return this.nanCollect?.child(`${this.nanindex}`) ?? null;
  }

  private begin(): void {
    for (const bubble of ['nvSayNode', 'nanSayNode']) this.gNa(bubble, false);
    this.touches(false);
  }

  /** The next one comes to the front and has something to say; after the last one the level decides. */
  private next(): void {
    if (this.nanCollect) this.nanCollect.x -= APART;
    this.nanindex += 1;
    const line = provocations[this.wtindex];
    if (!line) return;
    this.tell('setQuestion');
    this.tell({ sayInfo: { node: 'nanSayNode', str: line, audio: { resUrl: line, value: 1 } }, isShow: true });
    this.wtindex += 1;
  }

  private listen(seconds = 0): void {
    this.scheduleOnce(() => this.touches(true), seconds);
  }

  private judge(): void {
    if (this.Hp > 0) this.end('winGame', true);
    else this.end('overGame', false);
  }
}

register({ Level_23_4 });
