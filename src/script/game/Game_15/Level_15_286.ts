import { Label, register } from '#engine';
import { ActionTools } from '#script/common/ActionTools';
import { LaneRun, type Side } from '../schemes/LaneRun';
import { wear, type Look } from '../script/looks';
import { fieldOf } from '../script/RuleScript';

/** The node of his figure. */
const RUNNER = 'nan';
const GOOD = '哑铃';
const WANTED = 999999;
const LOWEST = -1;
const HIGHEST = 5;

/** What he wears on his head, by what the story has made of it. */
type Kind = 'handsome' | 'thin' | 'plain';
const hair: Readonly<Record<'粉头发' | '脏辫' | 'own', Readonly<Record<Kind, string>>>> = {
  粉头发: { handsome: '胖子帅粉头发', thin: '瘦子粉头发', plain: '胖子粉头发' },
  脏辫: { handsome: '胖子帅脏辫', thin: '瘦子脏辫', plain: '胖子脏辫' },
  own: { handsome: '胖子帅丑头发', thin: '瘦子丑头发', plain: '胖子头发' },
};

const styled = (kind: Kind): Look => ({
  wears: {
    [RUNNER]: {
      胖子脏辫: ({ level }) => hair[level.isHaveStates(['粉头发']) ? '粉头发' : level.isHaveStates(['脏辫']) ? '脏辫' : 'own'][kind],
    },
  },
});
const dress = (slots: Readonly<Record<string, string>>): Look => ({ wears: { [RUNNER]: slots } });
const bone = (name: string, on: boolean): Look => ({ bones: { [RUNNER]: { [name]: on } } });
/** Oil that the story has washed off stays off. */
const oily = (picture: string): Look => ({ if: { lacks: ['油消失'] }, ...dress({ 胖子身上油: picture }) });

/** What changes when he gets one level better, by the new level. */
const better: Readonly<Record<number, readonly Look[]>> = {
  0: [],
  1: [dress({ 胖子黑光头: '胖子白光头', 胖子待机身体: '胖子待机身体白' })],
  2: [dress({ 胖子黑光头: '胖子帅白光头', 胖子帅头胡子: '胖子帅头胡子' }), styled('handsome')],
  3: [
    bone('瘦子待机胳膊', true),
    dress({ 胖子待机身体: '瘦子待机身体', 胖子黑光头: '瘦子白光头', 胖子帅头胡子: '瘦子胡子', 瘦子肌肉胳膊: '瘦子待机胳膊' }),
    styled('thin'),
    oily('瘦子身上油'),
  ],
  4: [dress({ 瘦子肌肉胳膊: '瘦子肌肉胳膊' })],
  5: [bone('瘦子腹肌', true)],
};

/** And one level worse, by the level that he leaves. */
const worse: Readonly<Record<number, readonly Look[]>> = {
  5: [bone('瘦子腹肌', false)],
  4: [dress({ 瘦子肌肉胳膊: '瘦子待机胳膊' })],
  3: [bone('瘦子待机胳膊', false), dress({ 胖子待机身体: '胖子待机身体白', 胖子黑光头: '胖子帅白光头' }), styled('handsome'), oily('胖子身上油')],
  2: [dress({ 胖子黑光头: '胖子白光头', 胖子帅头胡子: '胖子头胡子' }), styled('plain')],
  1: [dress({ 胖子黑光头: '胖子黑光头', 胖子待机身体: '胖子待机身体' })],
  0: [],
};

/** He trains to become a star: dumb-bells make him one, skewers do not, and signs bring fans. */
export class Level_15_286 extends LaneRun {
  protected override readonly XuanDui: readonly Side[] = ['Left', 'Right', 'Left', 'Right', 'Right'];
  protected override readonly depth = 720;
  protected override readonly rest = 2.5;

  /** How good he looks. */
  DaoJuZhuangTai = 0;
  private good = 0;
  private bad = 0;
  private bites = 0;
  /** Fans that have seen him eat and left. */
  private gone = 0;
  private fans = 0;

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('Jia')) this.addFans(Number(fieldOf(payload, 1)));
  }

  private addFans(amount: number): void {
    this.fans += amount;
    const label = this.gN('RenQi')?.findComponent(Label);
    if (label) ActionTools._ins.gunNumLabAni(label, this.fans);
  }

  protected override caught(name: string): void {
    const isGood = name === GOOD;
    void this.sound(isGood ? '接到杠铃音效' : '接到烤串音效');
    if (isGood) this.good += 1;
    else {
      this.bad += 1;
      this.bite();
    }
    if (this.good === 3) {
      this.good = 0;
      this.ZhuangTaiGai();
    } else if (this.bad === 2) {
      this.bad = 0;
      this.ZhuangTaiJian();
    }
  }

  /** Each costs him a fan, but for the first, which nobody has seen. */
  private bite(): void {
    this.bites += 1;
    if (this.bites === 1) return this.run('TouChi');
    this.gone += 1;
    this.addFans(-1);
  }

  /** Training brings one of them back. */
  private ZhuangTaiGai(): void {
    if (this.gone > 0) {
      this.gone -= 1;
      this.addFans(1);
    }
    this.DaoJuZhuangTai += 1;
    const level = this.DaoJuZhuangTai;
    this.run('XingXing');
    if (level > HIGHEST) return;
    void this.sound('升级音效');
    if (level === 0) this.widen(1);
    wear(this, { also: better[level], runs: [`ZhengQue_DaoJu_${level}`] });
  }

  private ZhuangTaiJian(): void {
    const level = this.DaoJuZhuangTai;
    if (level === LOWEST) return;
    this.DaoJuZhuangTai -= 1;
    if (level > HIGHEST) return;
    if (level === 0) this.widen(1.1);
    wear(this, { also: worse[level], runs: [`HouTui_${level}`] });
  }

  private widen(scale: number): void {
    this.RenWu!.node.scaleX = scale;
  }

  protected override comesAgain(): boolean {
    return this.forgive('ChongXuan');
  }

  protected override passed(sign: number, isRight: boolean): void {
    void this.sound('触碰面板音效');
    this.run(`ZhengQue_${isRight ? '' : '-'}${sign}`);
    if (sign !== 2) return;
    const [plain, handsome] = isRight ? ['胖子粉头发', '胖子帅粉头发'] : ['胖子脏辫', '胖子帅脏辫'];
    wear(this, dress({ 胖子脏辫: this.level.isHaveStates(['好看']) ? handsome : plain }));
  }

  protected override WinOrOver(): void {
    void this.wait(1).then(() => {
      if (this.fans === WANTED) this.win();
      else this.lose(this.fans < 0 ? 'overGameAni' : 'overGameAni_1');
    });
  }
}

register({ Level_15_286 });
