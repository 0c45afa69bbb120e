import { register, type Skeleton } from '#engine';
import { marks } from '../script/marks';
import { SwapGates } from '../schemes/SwapGates';

const LAST = 7;
const [HERS, MINE] = ['选择婆婆高兴五官', '高兴五官'];
const HEAD = '选择婆婆生气五官';

/** The faces that mother-in-law and daughter-in-law make at a wrong answer. */
const wrong: Readonly<Record<number, readonly [string | null, string]>> = {
  1: ['选择婆婆生气五官', '生气五官'],
  2: ['选择婆婆嫌弃五官', '待机五官'],
  3: ['选择婆婆嫌弃五官', '嫌弃五官'],
  4: [null, '待机五官'],
  5: ['选择婆婆嫌弃五官', '嫌弃五官'],
  6: ['选择婆婆嫌弃五官', '嫌弃五官'],
  7: ['选择婆婆很生气五官', '很生气五官'],
};

/** Mother-in-law and daughter-in-law get on well as long as each of them gets what she likes. */
export class Level_15_287 extends SwapGates {
  erxi: Skeleton | null = null;
  popo: Skeleton | null = null;

  protected override readonly windows = LAST;
  protected override readonly pair = ['erxi', 'popo'] as const;
  protected override readonly keyword = '儿媳';

  /** The noodles have got their fried egg. */
  private luosifen = false;

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('螺蛳粉加炸蛋')) this.luosifen = true;
  }

  /** Somebody has to think of the egg first. */
  protected override secondsFor(window: number): number {
    return window === LAST ? 9 : 5;
  }

  protected override present(window: number): void {
    super.present(window);
    this.level.setLvItemClick(this.gN('太阳')!, window === LAST);
    if (window === LAST) this.run('缺炸蛋');
  }

  /** Noodles without an egg please nobody. */
  protected override isRight(window: number): boolean {
    return super.isRight(window) && (window !== LAST || this.luosifen);
  }

  protected override follow(window: number, isRight: boolean): void {
    if (isRight) this.please(window);
    else this.annoy(window);
    void this.goOn();
  }

  private async goOn(): Promise<void> {
    await this.wait(1);
    this.calm();
    await this.next(0);
  }

  private please(window: number): void {
    this.popo!.setAttachment(HERS, '选择婆婆高兴五官');
    this.erxi!.setAttachment(MINE, '高兴五官');
    this.give(window);
  }

  /** What they keep. */
  private give(window: number): void {
    if (window === 1) {
      this.popo!.setAttachment('选择婆婆老式外套', '选择婆婆老式外套');
      this.erxi!.setAttachment('新裙子', '新裙子');
    }
    if (window === 5) {
      this.popo!.setBoneActive('选择婆婆金戒指', true);
      this.erxi!.setBoneActive('玉镯子', true);
    }
    if (window === 6) {
      this.gNa('脚边泡脚桶', true);
      this.erxi!.setBoneActive('颈椎按摩仪', true);
    }
  }

  private annoy(window: number): void {
    const [hers, mine] = wrong[window]!;
    this.erxi!.setAttachment(MINE, mine);
    if (hers) this.popo!.setAttachment(HERS, hers);
    else {
      this.popo!.setBoneActive('选择婆婆呕吐物', true);
      this.popo!.setBoneActive('选择婆婆待机五官', false);
      this.popo!.setAttachment(HEAD, '选择婆婆呕吐头');
    }
    if (window !== LAST) return;
    this.popo!.setBoneActive('选择婆婆生气符号', true);
    this.erxi!.setBoneActive('生气符号', true);
  }

  private calm(): void {
    this.erxi!.setBoneActive('生气符号', false);
    this.erxi!.setAttachment(MINE, '待机五官');
    for (const bone of ['选择婆婆生气符号', '选择婆婆呕吐物']) this.popo!.setBoneActive(bone, false);
    this.popo!.setBoneActive('选择婆婆待机五官', true);
    this.popo!.setAttachment(HEAD, '选择婆婆正常头');
    this.popo!.setAttachment(HERS, '选择婆婆待机五官');
  }

  protected override decide(): void {
    if (marks.wrong(this.level).length === 0) this.win();
    else this.lose(this.has('1') ? 'overGameAni1' : 'overGameAni');
  }

  protected override restore(window: number): void {
    this.run('chushi');
    for (const name of ['脚边泡脚桶', '炸蛋']) this.gNa(name, false);
    this.gNa('太阳', true);
    this.luosifen = false;
    this.scheduleOnce(() => {
      for (let i = 1; i < window; i++) this.give(i);
    });
  }
}

register({ Level_15_287 });
