import { register, type Skeleton } from '#engine';
import { marks } from '../script/marks';
import { SideGates, type Side } from '../schemes/SideGates';
import type { Pose } from '../script/pose';
import { fieldOf } from '../script/RuleScript';

/** What each window shows on its two panes. */
const Dong_Xi: readonly (readonly [left: string, right: string])[] = [
  ['左大杠铃', '右跑步机'],
  ['左生发剂', '右生姜'],
  ['左牙刷', '右狗狗洁牙棒'],
  ['左芦荟胶', '右化妆品组'],
  ['左云南菌子', '右洗脑手册'],
  ['左牛奶', '右红酒'],
  ['左牛排三分熟', '右猪脑花'],
  ['左玩手机', '右看报纸'],
];
const HEAD = '正常头肤色';
const BODY = '正常肌肉身体绿色手机';
const LEFT_HAND = '正常肌肉左手放下绿';

type Hold = readonly [body: string, right: string, left: string];
/** How he holds what he reads, by his muscles and his skin: first as he was, then still big, still green, or both. */
const phone: Readonly<Record<string, Hold>> = {
  '': ['常肌肉身体肤色手机', '正常肌肉右手拿手机肤色', '正常肌肉左手拿报纸（手机肤色'],
  绿: ['常肌肉身体肤色手机', '正常肌肉右手拿手机绿', '正常肌肉左手拿报纸（手机绿'],
  大: ['大肌肉身体绿色手机', '大肌肉右手放下（手机） 肤色', '大肌肉左手看报纸，手机 肤色'],
  大绿: ['大肌肉身体绿色手机', '大肌肉右手放下（手机）绿', '大肌肉左手看报纸，手机绿'],
};
const newspaper: Readonly<Record<string, Hold>> = {
  '': ['常肌肉身体肤色报纸', '正常肌肉右大臂看报纸 肤色', '正常肌肉左手拿报纸（手机肤色'],
  绿: ['待机身体绿报纸', '正常肌肉右大臂看报纸绿', '正常肌肉左手拿报纸（手机绿'],
  大: ['右手看报纸 肤色', '大肌肉右大臂看报纸 肤色', '大肌肉左手看报纸，手机 肤色'],
  大绿: ['大肌肉身体绿色右手看报纸', '大肌肉右大臂看报纸绿', '大肌肉左手看报纸，手机绿'],
};

/** A giant who was green for too long wants to look like himself again, so that his own door knows him. */
export class Level_15_272 extends SideGates {
  /** What the panes show. */
  XuanXiang: Skeleton | null = null;
  /** He stood in the middle when it began. */
  GaiBian = false;

  protected override readonly ZhengQue: readonly Side[] = ['Right', 'Right', 'Right', 'Left', 'Left', 'Left', 'Right', 'Left'];
  protected override readonly near = { x: 0, y: -90, scale: 0.8 };

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('PanDuan')) {
      this.XiaoJiang!.setAttachment(HEAD, this.has(fieldOf(payload, 1)) ? HEAD : '待机头肤色');
    }
    if (payload.includes('WinOrOver')) this.decide();
  }

  protected override present(window: number): void {
    const [left, right] = Dong_Xi[window - 1]!;
    this.scheduleOnce(() => {
      this.XuanXiang!.setAttachment('左芦荟胶', left);
      this.XuanXiang!.setAttachment('右跑步机', right);
    });
  }

  protected override correct(window: number): void {
    this.touches(false);
    marks.set(this.level, window, true);
    this.repeat(window);
    void this.goOn(0.5);
  }

  protected override mistake(window: number): void {
    const isUndecided = this.FangXiang === 'centre';
    marks.set(this.level, window, false);
    // The lists have sounds of their own.
    if (isUndecided) this.mark(false);
    if (isUndecided && window === 1) this.GaiBian = true;
    if (!isUndecided) {
      this.touches(false);
      if (window < this.windows) this.run(`CuoWu_${window}`);
      else this.read(newspaper, '正常肌肉右大臂看报纸 肤色', { 正常肌肉右手放下绿: false, 大肌肉右大臂看报纸绿: true });
    }
    void this.goOn(0.5);
  }

  /** What a right answer makes of him. */
  private repeat(window: number): void {
    if (window === this.windows) this.read(phone, '正常肌肉右手放下 肤色');
    else if (window === 6) this.run(this.has('1') ? 'ZhengQue_6_1' : 'ZhengQue_6_2');
    else this.run(`ZhengQue_${window}`);
  }

  private read(holds: Readonly<Record<string, Hold>>, hand: string, bones: Pose['bones'] = {}): void {
    const [body, right, left] = holds[`${this.has('1') ? '' : '大'}${this.has('6') ? '' : '绿'}`]!;
    this.dress({ bones: { 待机身体绿手机: true, ...bones }, wears: { [BODY]: body, [hand]: right, [LEFT_HAND]: left } });
  }

  /** The story goes on at his door. */
  protected override Isfinishes(): void {
    this.run('OverAni');
  }

  private decide(): void {
    const isHome = this.has('1', '2', '3', '4', '5', '6', '7', '8', '9');
    if (isHome) this.win();
    else if (this.GaiBian) this.lose('OverAni_1');
    else if (this.has('1')) this.lose('OverAni_2');
    else if (this.has('-1')) this.lose('OverAni_3');
  }

  /** The first answers that were right stay. Who had all of them goes back to his door. */
  protected override async revive(): Promise<void> {
    this.run('ChuShi');
    this.gNa('XiaoJiang', true);
    await this.wait(0);
    const { finishStateArr: states } = this.level;
    const kept = Math.max(0, states.findIndex((_, i) => !this.has(String(i + 1))));
    for (let i = 1; i <= Math.min(kept, this.windows); i++) this.repeat(i);
    this.forget(1);
    this.level.addHaveStates(states.slice(0, kept).map((_, i) => String(i + 1)));
    this.touches(true);
    if (kept >= this.windows) return this.gNa('开锁', true);
    this.boliWuPin = kept;
    this.restore();
    void this.boliMove();
  }

  protected override restore(): void {
    const item = this.item('XiaoJiang')!;
    const hero = item.node;
    const street = this.gN('BG_2')!;
    street.active = true;
    street.addChild(hero);
    hero.position = { x: 0, y: -180 };
    hero.scaleX = 1;
    item.isClick = true;
    this.run('BGM_QieHuan');
  }
}

register({ Level_15_272 });
