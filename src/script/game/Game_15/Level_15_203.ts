/*
 * Poses two puppets, the left and the right one, as things are handed to them. Events lead through
 * the rules to a throw, a fit of crying, a reward, a slap or the prison, and marks such as '2',
 * '7', '8' and '10' decide which variant of a part is shown. chushiLiangbian puts both back to
 * their plain looks, and giveAgain repeats the rewards earned before a wrong thing. Where a clip
 * starts together with a change of clothes, the clothes mostly follow through poseLater.
 */
import { register, tween, type Skeleton } from '#engine';
import { wear } from '../script/looks';
import { pose, switched, type Pose } from '../script/pose';
import { fieldOf, type Rule } from '../script/RuleScript';
import { SlotRewindScript } from '../schemes/SlotRewindScript';

/** With the thing of that number, counted from 0, a visitor comes. */
const VISIT = 8;
/** Visitors come in from the left. */
const WAY = 300;

/**
 * The four parts dressed here are the same four that zhengque2 changes, so this look undoes that
 * reward.
 */
const plainLeft: Pose = {
  bones: switched(false, '草药', '毒镯子', '张嘴', '愤怒表情'),
  wears: { 左手: '胳膊待机', 好看发型: '待机发型', 右手: '待机右手', 好看衣服: '身子待机' },
};
/**
 * Takes back the rewards of the right one: the spots return after zhengque3, the wide skirt of
 * zhengque7 goes, and head, body and arm are black again after zhengque8.
 */
const plainRight: Pose = {
  bones: {
    ...switched(false, '巴掌', '捂嘴哭手', '拿东西胳膊白', '平板', '不屑胖白', '胖裙子'),
    痘痘: true,
  },
  wears: { 不屑胖白: '不屑胖黑', 头: '头黑', 变瘦身体: '身体黑', 待机胳膊: '待机胳膊黑' },
};

/** Two ladies of a court are given things. What suits them makes them prettier, what does not flies back. */
export class Level_15_203 extends SlotRewindScript {
  protected readonly rules: readonly Rule[] = [
    ...this.handing,
    this.verdict,
    { on: '右女扔_', do: ({ payload }) => this.rightThrows(fieldOf(payload, 1)) },
    { on: '左女扔_', do: ({ payload }) => this.leftThrows(fieldOf(payload, 1)) },
    { on: '右女哭_', do: ({ payload }) => this.rightCries(Number(fieldOf(payload, 1))) },
    { is: '失败', do: () => this.goToPrison() },
    { on: '正确2', do: () => this.zhengque2() },
    { on: '正确3', do: () => this.zhengque3() },
    { on: '正确7', do: () => this.zhengque7() },
    { on: '正确8', do: () => this.zhengque8() },
    { on: '正确10', do: () => this.zhengque10() },
    { on: '打', do: () => this.aidaren() },
  ];

  /** A change of clothes shows once the new animation does. */
  private poseLater(figure: Skeleton | null, changes: Pose): void {
    this.scheduleOnce(() => pose(figure, changes));
  }

  // The queue

  chushiLiangbian(): void {
    for (const name of ['上滑袖子', '毒镯子', '失败皇帝', '监牢背景']) this.gNa(name, false);
    this.gNa('拖动道具', true);
    pose(this.zuobian, { plays: 'daiji' });
    this.poseLater(this.zuobian, plainLeft);
    // The idle arm has to be shown again here: rightCries hides it for a while and zhengque10 can
    // hide it, whereas plainRight only changes its picture.
    pose(this.youbian, { plays: 'zhan', bones: { 待机胳膊: true } });
    this.poseLater(this.youbian, plainRight);
  }

  /**
   * A throw takes the thing out of the hand again but leaves the face as it is. The angry and the
   * scornful look therefore last until this runs.
   */
  protected override beforeNext(): void {
    this.zuobian?.setBoneActive('愤怒表情', false);
    this.youbian?.setBoneActive('不屑胖白', false);
  }

  override nowStatusUpdate(): void {
    const isVisited = this.nowStatus === VISIT;
    this.gNa('中毒', false);
    this.gNa('上滑袖子', isVisited);
    this.gNa('毒镯子', isVisited);
    if (isVisited) {
      this.puppet('xiangjian')?.setBone('毒镯子', false);
      // On this turn the touches are given back only once she has walked in; on the others that
      // happens at once, below.
      this.comeIn('香见', () => this.touches(true));
      return;
    }
    this.gNa('香见', false);
    this.gNa('pipajing', false);
    this.touches(true);
  }

  protected endQueue(isWon: boolean): void {
    if (isWon) this.win();
    else this.lose();
  }

  /**
   * A reward is repeated only if its thing came before the wrong one. With wrong at 5, zhengque2
   * and zhengque3 run, while 7 and 8 have not been earned yet.
   */
  protected override giveAgain(wrong: number): void {
    if (wrong > 2) this.zhengque2();
    if (wrong > 3) this.zhengque3();
    if (wrong > 7) this.zhengque7();
    if (wrong > 8) this.zhengque8();
  }

  private comeIn(name: string, then: () => void): void {
    const node = this.gN(name);
    if (!node) return;
    // Put 300 to the left before it is shown, then moved by the same 300 within a second, so the
    // node ends exactly where it stood. If there is no such node, then is not called either.
    node.x -= WAY;
    node.active = true;
    tween(node).by(1, { x: WAY }).call(then).start();
  }

  // What right things are good for

  zhengque2(): void {
    pose(this.zuobian, { wears: { 左手: '左手', 好看发型: '好看发型', 右手: '右手', 好看衣服: '好看衣服' } });
  }

  zhengque3(): void {
    this.youbian?.setBoneActive('痘痘', false);
  }

  zhengque7(): void {
    this.youbian?.setBoneActive('胖裙子', true);
  }

  zhengque8(): void {
    pose(this.youbian, { wears: { 头: '头白', 变瘦身体: '身体白', 待机胳膊: '待机胳膊白' } });
  }

  zhengque10(): void {
    const isDressed = this.has('7');
    const isWashed = this.has('8');
    // The first name of each pair is for the washed one, the second for the unwashed. With '7' but
    // not '8' she gets 变瘦身体黑, 脸黑 and the black arm; without '7' the arm is hidden altogether and
    // only body and head are dressed.
    const body = isDressed ? ['变瘦身体', '变瘦身体黑'] : ['变瘦不换衣服白', '变瘦不换衣服黑'];
    pose(this.youbian, {
      bones: { 胖裙子: false, ...(!isDressed && { 待机胳膊: false }) },
      wears: {
        头: isWashed ? '头' : '脸黑',
        变瘦身体: body[isWashed ? 0 : 1]!,
        ...(isDressed && { 待机胳膊: isWashed ? '待机胳膊' : '待机胳膊 黑' }),
      },
    });
  }

  // What they do with the wrong ones

  private rightThrows(thing: string): void {
    const wash = this.has('8') ? '白' : '黑';
    pose(this.youbian, { bones: switched(true, '拿东西胳膊白', '平板', '不屑胖白'), plays: { once: 'reng' } });
    this.poseLater(this.youbian, {
      wears: { 平板: thing, 拿东西胳膊白: `拿东西胳膊${wash}`, 不屑胖白: `不屑胖${wash}` },
    });
    // The throw lasts two thirds of a second; then the arm and the thing vanish together and she
    // stands again.
    this.scheduleOnce(
      () => pose(this.youbian, { bones: switched(false, '拿东西胳膊白', '平板'), plays: 'zhan' }),
      0.666,
    );
  }

  private leftThrows(thing: string): void {
    const isDressed = this.has('2');
    pose(this.zuobian, { bones: switched(true, '草药', '愤怒表情'), plays: { once: 'reng' } });
    this.poseLater(this.zuobian, {
      wears: { 不屑表情: '不屑表情', 草药: thing, 左手: isDressed ? '左手丟东西' : '胳膊待机左手小臂扔' },
    });
    this.scheduleOnce(() => {
      pose(this.zuobian, { bones: { 草药: false }, plays: 'daiji' });
      // The arm changes back by the same mark that was read at the start of the throw, so both
      // halves of the movement fit each other.
      this.poseLater(this.zuobian, { wears: { 左手: isDressed ? '左手' : '胳膊待机' } });
    }, 0.3);
  }

  private rightCries(seconds: number): void {
    const wash = this.has('8') ? '白' : '黑';
    // The hand at the mouth and the idle arm exclude each other, so one flag switches them in
    // opposite directions and she is not seen with both.
    const crying = (on: boolean) => ({ ...switched(on, '捂嘴哭手', '哭表情白'), 待机胳膊: !on });
    pose(this.youbian, { bones: crying(true), plays: 'ku' });
    this.poseLater(this.youbian, { wears: { 捂嘴哭手: `捂嘴哭的手${wash}`, 哭表情: `哭表情${wash}` } });
    this.scheduleOnce(() => pose(this.youbian, { bones: crying(false), plays: 'zhan' }), seconds);
  }

  private goToPrison(): void {
    this.gNa('拖动道具', false);
    this.gNa('监牢背景', true);
    this.gNa('失败皇帝', true);
    const wash = this.has('8') ? '白' : '黑';
    // These names do not follow the pattern of the others: the white crying face has no suffix,
    // and the black one has a space before it. They cannot be built by appending wash, as is done
    // below for the case without '10'.
    const thin = { 待机胳膊: '待机胳膊', 哭表情: wash === '白' ? '哭表情' : '哭表情 黑' };
    pose(this.youbian, { bones: { 哭表情白: true }, plays: 'ku' });
    this.poseLater(this.youbian, {
      wears: this.has('10') ? thin : { 待机胳膊: `待机胳膊${wash}`, 哭表情: `失败大哭${wash}` },
    });
  }

  // Somebody accuses the left one

  aidaren(): void {
    wear(this, { opacity: { pipajing: 255 }, plays: { pipajing: 'daiji' } });
    this.comeIn('pipajing', () => void this.accuse());
  }

  private async accuse(): Promise<void> {
    await this.say('琵琶精SayNode', '就是你害了我的孩子');
    await this.da();
  }

  async da(): Promise<void> {
    const isDressed = this.has('2');
    pose(this.zuobian, {
      bones: { 愤怒表情: true },
      wears: { 不屑表情: '愤怒表情' },
      plays: { once: isDressed ? 'da' : 'da_2' },
    });
    // Sound and reaction come 0.13 seconds into the slap. They are scheduled and not awaited, so
    // the denial below starts without waiting for them.
    this.scheduleOnce(() => {
      void this.sound('扇巴掌');
      this.play('pipajing', 'beida', 1);
    }, 0.13);
    await this.say('左SayNode', '本宫没有');
    this.zuobian?.play('daiji');
    this.gNa('pipajing', false);
    // Only after the denial has been spoken does the anger go, and the right hand returns to the
    // picture that matches the mark '2'.
    this.poseLater(this.zuobian, { bones: { 愤怒表情: false }, wears: { 右手: isDressed ? '右手' : '待机右手' } });
  }
}
register({ Level_15_203 });
