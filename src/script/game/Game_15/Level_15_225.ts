/*
 * Leads a man through a row of two-way questions and dresses him by the answers. A payload with
 * 'switchDress' starts ask(), which speaks a question and then shows the buttons; choose() speaks
 * the answer, lets change() carry it out and calls ask() again. change() moves curNum on and adds
 * the level states that isThin and skin read, so earlier answers decide which pictures later ones
 * put on. Once curNum reaches optionNum, updateGame() wins or loses by what the level says.
 */
import { register } from '#engine';
import { Level_15_PickDress, type Dress, type Offer } from '../schemes/PickDress';
import type { Side } from '../schemes/PickSide';
import { pose, switched } from '../script/pose';

interface Question extends Offer {
  asks: string;
  /** What she likes better, who looks on; nothing pleases her as a gift. */
  likes?: Side;
  /** He looks fatter or thinner in the mirror. */
  onScales?: Readonly<Record<Side, string>>;
}

const FACE = '脸红表情2';
const BODY = '休闲背心肥宅身惨白';
/**
 * A slot key, not what hangs there: the slot keeps this name even while it holds 背头瘦.
 */
const HAIR = '逗号刘海头胖';
const EXTRA = '头戴式耳机瘦';
type Worn = Readonly<Record<string, string>>;
const sits = (wears: Worn, bones: Readonly<Record<string, boolean>> = {}): Dress => ({ sit: { wears, bones } });
/** Where he stands he is seen in his hair and his clothes only. */
const wornBy = (wears: Worn, standing: Worn): Dress => ({ sit: { wears }, stand: { wears: standing } });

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
      onRight: sits({
        胖头惨白: '头变瘦黑',
        好看脸惨白: '好看脸黑',
        [HAIR]: '秃头瘦',
        胡子拉碴胖: '胡子拉碴瘦',
        [BODY]: '睡衣瘦身黑',
      }),
    },
    {
      asks: '你想用哪个？',
      left: '切片黄瓜',
      right: '化妆品',
      likes: 'left',
      // A function, because isThin and skin must be read when it is called, not when this field is
      // set up and nothing has been answered. Thin and with state '21' it gives 好看脸白, 头变瘦白 and
      // 睡衣瘦身白.
      either: () =>
        sits({
          好看脸惨白: `${this.isThin ? '好看' : '肥宅'}脸${this.skin}`,
          胖头惨白: `${this.isThin ? '头变瘦' : '胖头'}${this.skin}`,
          [BODY]: `睡衣${this.body}`,
        }),
      onLeft: sits({}, { 胡子拉碴胖: false }),
    },
    {
      asks: '你想要什么发型？',
      left: '逗号刘海头',
      right: '背头',
      likes: 'left',
      onLeft: () => this.cut('逗号刘海头'),
      onRight: () => this.cut('背头'),
    },
    {
      asks: '你想穿哪个？',
      left: '休闲大背心',
      right: '卫衣长裤',
      likes: 'right',
      onLeft: () => this.clothe('休闲背心', '背心'),
      onRight: () => this.clothe('卫衣', '卫衣'),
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

  /**
   * change() adds '12' for question 1 with option type 2; until then he counts as fat.
   */
  private get isThin(): boolean {
    return this.has('12');
  }

  private get build(): string {
    return this.isThin ? '瘦' : '胖';
  }

  /**
   * '21' comes from question 2 with option type 1.
   */
  private get skin(): string {
    return this.has('21') ? '白' : '惨白';
  }

  private get body(): string {
    return `${this.isThin ? '瘦' : '肥宅'}身${this.skin}`;
  }

  /**
   * The two pictures join the same words in opposite order: 背头 for a thin man is 背头瘦 sitting and
   * 瘦背头 standing.
   */
  private cut(hair: string): Dress {
    return wornBy({ [HAIR]: `${hair}${this.build}` }, { 瘦背头: `${this.build}${hair}` });
  }

  /**
   * For a thin man with skin 白, the 卫衣 is 卫衣瘦身白 sitting and 男主瘦白卫衣蜷缩 standing.
   */
  private clothe(wear: string, standing: string): Dress {
    return wornBy(
      { [BODY]: `${wear}${this.body}` },
      { 男主胖惨白卫衣蜷缩: `男主${this.build}${this.skin}${standing}蜷缩` },
    );
  }

  protected override begin(): void {
    pose(this.optionSpine, { bones: switched(false, this.bones.left, this.bones.right) });
    this.look('待机表情');
  }

  protected override finish(payload: string): void {
    if (payload.includes('switchDress')) void this.ask();
    if (payload.includes('updateGame')) this.updateGame();
  }

  /** She looks on. */
  private look(face: string): void {
    pose(this.optionSpine, { wears: { [FACE]: face } });
  }

  private updateGame(): void {
    if (this.level.getIsWin()) this.win();
    else this.lose();
  }

  private async ask(): Promise<void> {
    this.look('待机表情');
    // After the last question this is undefined: nothing is asked, and the method ends in
    // updateGame().
    const question = this.curNum < this.optionNum ? this.offers[this.curNum] : undefined;
    if (question) {
      const seconds = await this.startLine('沙发后SayNode', question.asks);
      pose(this.sitSpine, { plays: 'shuohua_shang' });
      this.offer();
      await this.wait(seconds);
    }
    pose(this.sitSpine, { plays: 'diaji' });
    if (question) this.showButtons(true);
    else this.updateGame();
  }

  protected override async choose(side: Side): Promise<void> {
    // The buttons go first, so that no second choice can be made while he is speaking.
    this.showButtons(false);
    const seconds = await this.startLine('电锯人SayNode', side === 'left' ? '选左边' : '选右边');
    // At question 1 this is still the fat man's movement, because change() adds '12' further down.
    pose(this.sitSpine, { plays: this.isThin ? 'shuohua_xia_s' : 'shuohua_xia_p' });
    this.take(side);
    await this.wait(seconds);
    pose(this.sitSpine, { plays: 'diaji' });
    await this.change(side);
    await this.wait(0.5);
    void this.ask();
  }

  private async change(side: Side): Promise<void> {
    // Read before curNum moves on, or they would belong to the next question.
    const { likes, onScales } = this.offers[this.curNum]!;
    this.curNum += 1;
    this.puff();
    // Answering question 1 with option type 2 adds '1' and '12'. This must come before dress(), so
    // that the getters already count the new answer.
    this.level.addHaveStates([`${this.curNum}`, `${this.curNum}${this.optionType}`]);
    await this.wait(0.55);
    this.dress();
    if (onScales) for (const each of Object.values(onScales)) this.gNa(each, each === onScales[side]);
    // The gift has no likes, so neither side equals it: she rolls her eyes and mark() gets false.
    this.look(side === likes ? '脸红表情' : '翻白眼表情');
    this.mark(side === likes);
  }
}
register({ Level_15_225 });
