import { register, type Skeleton } from '#engine';
import { marks } from '../script/marks';
import { SideGates, type Side } from '../schemes/SideGates';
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
    super.present(window);
    const [left, right] = Dong_Xi[window - 1]!;
    this.XuanXiang!.setAttachment('左芦荟胶', left);
    this.XuanXiang!.setAttachment('右跑步机', right);
  }

  /** His lists have sounds of their own. */
  override mark(isRight: boolean): void {
    if (this.standsAt === 0) super.mark(isRight);
  }

  protected override follow(window: number, isRight: boolean): void {
    if (this.standsAt === 0 && window === 1) this.GaiBian = true;
    super.follow(window, isRight);
  }

  protected override change(window: number, isRight: boolean): void {
    if (window === 8) this.read(isRight);
    else if (!isRight) this.run(`CuoWu_${window}`);
    else if (window === 6) this.run(this.has('1') ? 'ZhengQue_6_1' : 'ZhengQue_6_2');
    else this.run(`ZhengQue_${window}`);
  }

  /** He takes the phone, or the newspaper. */
  private read(isRight: boolean): void {
    const kind = `${this.has('1') ? '' : '大'}${this.has('6') ? '' : '绿'}`;
    const [body, right, left] = (isRight ? phone : newspaper)[kind]!;
    const hero = this.XiaoJiang!;
    hero.setBoneActive('待机身体绿手机', true);
    hero.setBoneActive('正常肌肉右手放下绿', isRight);
    hero.setBoneActive('大肌肉右大臂看报纸绿', !isRight);
    hero.setAttachment(BODY, body);
    hero.setAttachment(isRight ? '正常肌肉右手放下 肤色' : '正常肌肉右大臂看报纸 肤色', right);
    hero.setAttachment(LEFT_HAND, left);
  }

  /** The story goes on at his door. */
  protected override Isfinishes(): void {
    this.run('OverAni');
  }

  private decide(): void {
    const isHome = ['1', '2', '3', '4', '5', '6', '7', '8', '9'].every((state) => this.has(state));
    if (isHome) this.win();
    else if (this.GaiBian) this.lose('OverAni_1');
    else this.lose(this.has('1') ? 'OverAni_2' : 'OverAni_3');
  }

  protected override revive(): void {
    this.run('ChuShi');
    this.gNa('XiaoJiang', true);
    if (marks.firstWrong(this.level)) return super.revive();
    // Only the door is left.
    this.level.removeStates(['9', '10']);
    this.gNa('开锁', true);
    this.touches(true);
  }

  protected override restore(window: number): void {
    const hero = this.gN('XiaoJiang')!;
    const street = this.gN('BG_2')!;
    street.active = true;
    street.addChild(hero);
    hero.position = { x: 0, y: -180 };
    hero.scaleX = 1;
    this.level.setLvItemClick(hero, true);
    this.scheduleOnce(() => {
      for (let i = 1; i < window; i++) this.change(i, true);
    });
  }
}

register({ Level_15_272 });
