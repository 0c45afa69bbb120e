/*
 * Two things are tracked during the run: a level for his looks, moved by what he catches, and a
 * popularity number kept in the text of a label. Three good catches raise the level and two bad
 * ones lower it; each move takes a pose from better or worse and runs a matching script. Those
 * poses also depend on story states such as hair and oil, which are looked up when the pose is
 * made. At the end the label's text, together with IsWin, decides the outcome.
 */
import { Label, register } from '#engine';
import { ActionTools } from '#script/common/ActionTools';
import { LaneRun, type Side } from '../schemes/LaneRun';
import { pose, type Pose } from '../script/pose';
import { fieldOf } from '../script/RuleScript';

/**
 * One below the starting level; it has no look of its own, only a wider figure.
 */
const LOWEST = -1;

type Has = (state: string) => boolean;
/** What he wears on his head, by what the story has made of it: pink, braided, or his own hair. */
const hair = {
  handsome: ['胖子帅粉头发', '胖子帅脏辫', '胖子帅丑头发'],
  thin: ['瘦子粉头发', '瘦子脏辫', '瘦子丑头发'],
  plain: ['胖子粉头发', '胖子脏辫', '胖子头发'],
} as const;
/**
 * The slot keeps its name whatever picture it holds. Pink wins over braids: with both states,
 * 'thin' gives 瘦子粉头发, and with 脏辫 alone 瘦子脏辫.
 */
const styled = (kind: keyof typeof hair, has: Has) => ({ 胖子脏辫: hair[kind][has('粉头发') ? 0 : has('脏辫') ? 1 : 2] });
/** Oil that the story has washed off stays off. */
const oily = (picture: string, has: Has): Pose['wears'] => (has('油消失') ? {} : { 胖子身上油: picture });

/** What changes when he gets one level better, by the new level. */
const better: readonly ((has: Has) => Pose)[] = [
  () => ({}),
  () => ({ wears: { 胖子黑光头: '胖子白光头', 胖子待机身体: '胖子待机身体白' } }),
  (has) => ({ wears: { 胖子黑光头: '胖子帅白光头', 胖子帅头胡子: '胖子帅头胡子', ...styled('handsome', has) } }),
  (has) => ({
    bones: { 瘦子待机胳膊: true },
    wears: {
      胖子待机身体: '瘦子待机身体',
      胖子黑光头: '瘦子白光头',
      胖子帅头胡子: '瘦子胡子',
      瘦子肌肉胳膊: '瘦子待机胳膊',
      ...styled('thin', has),
      ...oily('瘦子身上油', has),
    },
  }),
  () => ({ wears: { 瘦子肌肉胳膊: '瘦子肌肉胳膊' } }),
  () => ({ bones: { 瘦子腹肌: true } }),
];

/** And one level worse, by the level that he leaves. */
const worse: readonly ((has: Has) => Pose)[] = [
  () => ({}),
  () => ({ wears: { 胖子黑光头: '胖子黑光头', 胖子待机身体: '胖子待机身体' } }),
  (has) => ({ wears: { 胖子黑光头: '胖子白光头', 胖子帅头胡子: '胖子头胡子', ...styled('plain', has) } }),
  (has) => ({
    bones: { 瘦子待机胳膊: false },
    wears: { 胖子待机身体: '胖子待机身体白', 胖子黑光头: '胖子帅白光头', ...styled('handsome', has), ...oily('胖子身上油', has) },
  }),
  () => ({ wears: { 瘦子肌肉胳膊: '瘦子待机胳膊' } }),
  () => ({ bones: { 瘦子腹肌: false } }),
];

/** He trains to become a star: dumb-bells make him one, food does not, and signs bring fans. */
export class Level_15_286 extends LaneRun {
  protected override readonly good = '哑铃';
  protected override readonly XuanDui: readonly Side[] = ['Left', 'Right', 'Left', 'Right', 'Right'];
  protected override readonly depth = 720;
  protected override readonly rest = 2.5;

  /** How good he looks. */
  DaoJuZhuangTai = 0;
  /** What he has caught since that last changed. */
  Yes_Dj_Num = 0;
  No_Dj_Num = 0;

  private get RenQi(): Label {
    return this.gN('RenQi')!.findComponent(Label)!;
  }

  protected override finish(payload: string): void {
    super.finish(payload);
    // The label is the only store of the total here: the new amount is added to the number read
    // from its text.
    if (payload.includes('Jia')) ActionTools._ins.gunNumLabAni(this.RenQi, Number(this.RenQi.text) + Number(fieldOf(payload, 1)));
  }

  protected override caught(isGood: boolean): void {
    void this.sound(isGood ? '接到杠铃音效' : '接到烤串音效');
    if (isGood) this.Yes_Dj_Num += 1;
    else this.No_Dj_Num += 1;
    // Each count is cleared only by its own change of level. After good, good, bad, good the level
    // has risen and No_Dj_Num is still 1, so one more bad catch lowers it again.
    if (this.Yes_Dj_Num === 3) {
      this.Yes_Dj_Num = 0;
      this.ZhuangTaiGai();
    } else if (this.No_Dj_Num === 2) {
      this.No_Dj_Num = 0;
      this.ZhuangTaiJian();
    }
  }

  private ZhuangTaiGai(): void {
    // The level may climb past 5, the last entry of better. Level 6 changes no look, and falling
    // from 6 to 5 changes none either, so the pictures stay in step.
    this.DaoJuZhuangTai += 1;
    const level = this.DaoJuZhuangTai;
    this.run('XingXing');
    const look = better[level];
    if (!look) return;
    void this.sound('升级音效');
    // Level 0 can only be reached here from -1, so this takes back the widening done on the way
    // down.
    if (level === 0) this.widen(1);
    this.dress(look);
    this.run(`ZhengQue_DaoJu_${level}`);
  }

  private ZhuangTaiJian(): void {
    const level = this.DaoJuZhuangTai;
    // Stops before the subtraction, so the level never drops below -1.
    if (level === LOWEST) return;
    this.DaoJuZhuangTai -= 1;
    // Looked up by the level being left, while better uses the level reached: going from 2 to 3
    // and back uses better[3] and worse[3].
    const look = worse[level];
    if (!look) return;
    if (level === 0) this.widen(1.1);
    this.dress(look);
    this.run(`HouTui_${level}`);
  }

  private dress(look: (has: Has) => Pose): void {
    pose(this.RenWu, look((state) => this.has(state)));
  }

  private widen(scale: number): void {
    const man = this.gN('nan');
    if (man) man.scaleX = scale;
  }

  protected override passed(sign: number, isRight: boolean): void {
    void this.sound('触碰面板音效');
    // A wrong third sign runs ZhengQue_-3, a right one ZhengQue_3.
    this.run(`ZhengQue_${isRight ? '' : '-'}${sign}`);
    // The second sign sets the hair: pink if right, braids if wrong, drawn for the handsome head
    // once 好看 is recorded.
    if (sign === 2) this.dress((has) => ({ wears: { 胖子脏辫: hair[has('好看') ? 'handsome' : 'plain'][isRight ? 0 : 1] } }));
  }

  protected override WinOrOver(): void {
    void this.wait(1).then(() => {
      // Compared as text, so only exactly 999999 can win, and only with IsWin. Exactly -999999 has
      // its own ending; any other result shares the second one.
      const { text } = this.RenQi;
      if (text === '999999' && this.IsWin) this.win();
      else this.lose(text === '-999999' ? 'overGameAni' : 'overGameAni_1');
    });
  }
}

register({ Level_15_286 });
