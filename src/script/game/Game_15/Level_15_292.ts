import { register, Skeleton, tween, type Node } from '#engine';
import { PickSide, type Pick } from '../schemes/PickSide';

/** What the emperor asks of a consort, with the seconds until the two show what they can do. */
const TI_WEN: readonly (readonly [line: string, seconds: number])[] = [
  ['朕的妃子相貌一定出众~', 2.1],
  ['朕的妃子不能太矮，不然皇子长不高~', 3.1],
  ['而且这身上不能有疤痕~', 2.1],
  ['她还必须要长在朕的审美上~', 2.3],
  ['身为淑女，一定要笑不露齿~', 2.6],
  ['朕的妃子一定要多才多艺，才能与朕琴瑟和鸣~', 4],
  ['她还要能够处事不惊~', 1.8],
  ['身段要好，不能太胖了~', 2.1],
  ['并且身体柔韧性也要好~', 2.2],
  ['最重要的一点是不准喜欢，除朕以外的男子~', 4.1],
];
const AWAY = 500;
const AGAIN = '再问一次';
/** What the loss has interrupted, by the number of the demand. */
const shownAgain: Readonly<Record<number, string>> = { 2: 'ShenGao', 4: '画', 7: '猫2', 9: '劈叉成功' };

const ARMS = ['请安胳膊 里衣', '请安胳膊 待机'] as const;
const CLOTHES = ['里衣胖', '请安衣服待机'] as const;
const FACE = '挠痒痒表情';
const upright = ['头', '惊吓表情', '琵琶坏', '请安衣服待机'];

/** An emperor looks for a consort: of each two the player sends one away. */
export class Level_15_292 extends PickSide {
  /** Those who were sent away. */
  JuJueArr: Node | null = null;

  protected override readonly hasMarkSound = false;

  /** The number of the present demand. */
  private TiMuNum = 0;
  /** How many the story itself has sent away. */
  private CiShu = 0;

  override start(): void {
    super.start();
    for (const figure of this.JuJueArr?.children ?? []) {
      this.pose(figure, upright, ['失败劈叉', '站立待机', '泪痣', '面纱']);
      this.dress(figure, [FACE, '哭表情'], ARMS, CLOTHES);
    }
  }

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.revive();
    if (payload === 'PlayGame') void this.demand();
    if (payload === 'XianShi') {
      this.CiShu += 1;
      if (this.CiShu === 2) this.TiMuNum += 1;
      this.GuanMen();
    }
    if (payload.includes('AnNiu')) this.hide(AGAIN);
    super.finish(payload);
  }

  /** He says what he wants next, and the two begin. */
  private async demand(): Promise<void> {
    this.TiMuNum += 1;
    const [line, seconds] = TI_WEN[this.TiMuNum - 1]!;
    this.touches(false);
    this.hide(AGAIN);
    void this.narrate(line, `15_292_${this.TiMuNum}`);
    await this.wait(seconds);
    this.fadeIn(this.gN(AGAIN), 0.25, () => this.touches(true));
    this.run(`KaiQi_${this.TiMuNum}`);
  }

  private hide(name: string): void {
    const node = this.gN(name);
    if (node) Object.assign(node, { active: false, opacity: 0 });
  }

  protected override async figureMove({ id, isRight, side, picked, other }: Pick): Promise<void> {
    this.hide(AGAIN);
    if (!isRight) {
      picked.active = false;
      this.gNa('劈叉成功', false);
      this.lose();
      return;
    }
    if (/^([2-7]|9)$/.test(id)) this.run(`HuiFu_${id}`);
    if (id === '8') this.dress(other, ARMS, CLOTHES);
    await this.wait(0);
    this.level.addHaveStates([id]);
    this.GuanMen();
    picked.position = { x: side === 'left' ? -AWAY : AWAY, y: 0 };
    this.pose(picked, ['站立待机'], ['失败劈叉', '面纱', ...upright]);
    if (this.TiMuNum === TI_WEN.length) {
      this.judge();
      return;
    }
    await this.wait(0.5);
    await this.MoveNode(picked);
  }

  /** Another one has to go. */
  GuanMen(): void {
    void this.sound('15_292_TaoTai');
    const next = this.JuJueArr?.children[this.TiMuNum - 1];
    if (next) next.opacity = 255;
  }

  /** The next one comes in. */
  async MoveNode(figure: Node): Promise<void> {
    tween(figure).to(1, { x: 0, y: 0 }).start();
    await this.wait(1.2);
    const hasMole = this.TiMuNum >= 3;
    this.pose(figure, hasMole ? [...upright, '泪痣'] : upright, hasMole ? ['站立待机'] : ['站立待机', '泪痣']);
    this.dress(figure, [FACE, '待机表情'], ARMS, CLOTHES);
    await this.wait(0.1);
    await this.demand();
  }

  private pose(figure: Node, shown: readonly string[], hidden: readonly string[]): void {
    const skeleton = figure.findComponent(Skeleton);
    for (const bone of shown) skeleton?.setBoneActive(bone, true);
    for (const bone of hidden) skeleton?.setBoneActive(bone, false);
  }

  private dress(figure: Node, ...slots: readonly (readonly [slot: string, attachment: string])[]): void {
    for (const [slot, attachment] of slots) figure.findComponent(Skeleton)?.setAttachment(slot, attachment);
  }

  /** The same two stand there again. */
  private revive(): void {
    const again = this.gN(AGAIN);
    if (again) Object.assign(again, { active: true, opacity: 255 });
    for (const figure of this.pair) {
      figure.active = true;
      if (this.TiMuNum === 9) figure.opacity = 0;
    }
    const prop = shownAgain[this.TiMuNum];
    if (prop) this.gNa(prop, true);
    this.offer();
  }
}

register({ Level_15_292 });
