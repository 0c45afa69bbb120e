import { register } from '#engine';
import { Level_15_PickDress, OPTION_TYPE_ENUM, type Dress, type Offer } from '../schemes/PickDress';
import type { Side } from '../schemes/PickSide';
import { pose, switched } from '../script/pose';

interface Question extends Offer {
  asks: string;
  /** What she likes better, who looks on. */
  likes?: Side;
  /** He looks fatter or thinner in the mirror. */
  onScales?: Readonly<Record<Side, string>>;
}

const FACE = '脸红表情2';
const BODY = '休闲背心肥宅身惨白';
const HAIR = '逗号刘海头胖';
const EXTRA = '头戴式耳机瘦';
const sits = (wears: Readonly<Record<string, string>>, bones: Readonly<Record<string, boolean>> = {}): Dress => ({ sit: { wears, bones } });

/** A friend behind the sofa asks, and a man becomes somebody else for a girl. What he eats and how he washes shows in all that follows. */
export class Level_15_225 extends Level_15_PickDress {
  protected override readonly bones = { left: '切片黄瓜', right: '牛排' };
  protected override readonly initGirl = sits({ 胖头惨白: '电锯头' }, switched(false, '好看脸惨白', '胡子拉碴胖', HAIR, EXTRA));

  protected override readonly offers: readonly Question[] = [
    {
      asks: '你想吃哪个？',
      left: '猪蹄',
      right: '牛排',
      likes: 'right',
      onScales: { left: '电锯男胖', right: '电锯男瘦' },
      onRight: sits(
        { 胖头惨白: '头变瘦黑', 好看脸惨白: '好看脸黑', [HAIR]: '秃头瘦', 胡子拉碴胖: '胡子拉碴瘦', [BODY]: '睡衣瘦身黑' },
        switched(true, '好看脸惨白', '胡子拉碴胖', HAIR),
      ),
    },
    {
      asks: '你想用哪个？',
      left: '切片黄瓜',
      right: '化妆品',
      likes: 'left',
      either: () =>
        sits(
          {
            好看脸惨白: `${this.isThin ? '好看' : '肥宅'}脸${this.skin}`,
            胖头惨白: `${this.isThin ? '头变瘦' : '胖头'}${this.skin}`,
            [BODY]: `睡衣${this.body}`,
          },
          { 好看脸惨白: true },
        ),
      onLeft: sits({}, { 胡子拉碴胖: false }),
    },
    {
      asks: '你想要什么发型？',
      left: '逗号刘海头',
      right: '背头',
      likes: 'left',
      either: sits({}, { [HAIR]: true }),
      onLeft: () => sits({ [HAIR]: `逗号刘海头${this.build}` }),
      onRight: () => sits({ [HAIR]: `背头${this.build}` }),
    },
    {
      asks: '你想穿哪个？',
      left: '休闲大背心',
      right: '卫衣长裤',
      likes: 'right',
      onLeft: () => sits({ [BODY]: `休闲背心${this.body}` }),
      onRight: () => sits({ [BODY]: `卫衣${this.body}` }),
    },
    {
      asks: '你想戴哪个？',
      left: '头戴式耳机',
      right: '大金链子',
      likes: 'left',
      either: sits({}, { [EXTRA]: true }),
      onLeft: () => sits({ [EXTRA]: `头戴式耳机${this.build}` }),
      onRight: () => sits({ [EXTRA]: `大金链子${this.build}` }),
    },
    { asks: '你想送什么礼物？', left: '发光水晶摆件', right: '旋转彩妆盒' },
  ];

  private get isThin(): boolean {
    return this.has('12');
  }

  private get build(): string {
    return this.isThin ? '瘦' : '胖';
  }

  private get skin(): string {
    return this.has('21') ? '白' : '惨白';
  }

  private get body(): string {
    return `${this.isThin ? '瘦' : '肥宅'}身${this.skin}`;
  }

  protected override begin(): void {
    this.showButtons(false);
    pose(this.optionSpine, { bones: switched(false, this.bones.left, this.bones.right) });
    this.look('待机表情');
  }

  protected override finish(payload: string): void {
    if (payload.includes('switchDress')) void this.ask();
    if (payload.includes('updateGame')) this.judge();
  }

  /** She looks on. */
  private look(face: string): void {
    pose(this.optionSpine, { wears: { [FACE]: face } });
  }

  private async ask(): Promise<void> {
    this.look('待机表情');
    const question = this.offers[this.curNum];
    if (!question) return this.judge();
    const seconds = await this.startLine('沙发后SayNode', question.asks);
    pose(this.sitSpine, { plays: 'shuohua_shang' });
    this.offer();
    await this.wait(seconds);
    pose(this.sitSpine, { plays: 'diaji' });
    this.showButtons(true);
  }

  /** Whether the story wants that one; some pairs make no difference. */
  private suits(side: Side): boolean {
    const nth = this.curNum + 1;
    const wanted = [1, 2].filter((type) => this.level.interJson?.winStates?.includes(`${nth}${type}`));
    return wanted.length === 0 || wanted.includes(OPTION_TYPE_ENUM[side === 'left' ? 'LEFT' : 'RIGHT']);
  }

  protected override async choose(side: Side): Promise<void> {
    if (!this.suits(side) && this.forgive('不合适')) return this.look('翻白眼表情');
    this.showButtons(false);
    const seconds = await this.startLine('电锯人SayNode', side === 'left' ? '选左边' : '选右边');
    pose(this.sitSpine, { plays: this.isThin ? 'shuohua_xia_s' : 'shuohua_xia_p' });
    this.take(side);
    await this.wait(seconds);
    pose(this.sitSpine, { plays: 'diaji' });
    await this.change(side);
    await this.wait(0.5);
    void this.ask();
  }

  private async change(side: Side): Promise<void> {
    const { likes, onScales } = this.offers[this.curNum - 1]!;
    this.puff();
    // Where she likes neither, it makes no difference which one he took.
    this.level.addHaveStates([`${this.curNum}`, ...(likes ? [`${this.curNum}${this.optionType}`] : [])]);
    await this.wait(0.55);
    this.dress();
    if (onScales) for (const each of Object.values(onScales)) this.gNa(each, each === onScales[side]);
    this.look(side === likes ? '脸红表情' : '翻白眼表情');
    this.mark(side === likes);
  }
}
register({ Level_15_225 });
