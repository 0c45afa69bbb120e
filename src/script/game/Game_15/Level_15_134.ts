import { register } from '#engine';
import { CheckInScript, type Desk, type Visitor } from '../schemes/CheckInScript';

/** The gangway of a flying saucer. Some who want to leave the earth have never been anywhere else. */
export class Level_15_134 extends CheckInScript {
  protected override readonly listsRunOn = () => this.level.node;

  /** The man from the earth has taken his face off. */
  xiaohei = false;

  protected readonly desk: Desk = {
    card: 2.5,
    asksAtOnce: true,
    marksAtOnce: true,
    admitted: { fades: 1, over: 3 },
    refused: { fades: 1, over: 3 },
    pause: 1,
  };

  protected readonly visitors: readonly Visitor[] = [
    {
      opens: '我是火星人！快让我上！',
      thanks: '太好了！不用上班了！',
      refused: '不！明天是周一啊！',
      cross: 'dahei_jingkong',
    },
    {
      opens: '我…是地球人，路过。',
      thanks: ['回家喽！', '回家喽！大'],
      refused: '可我家在天上啊…',
      cross: () => (this.xiaohei ? 'xiaohei_jingkong' : 'waixingren_jingkong'),
      secret: { node: '双击头套', with: 'arrival' },
    },
    {
      opens: '我们星球，没有作业！',
      thanks: '耶！书包不要了！',
      refused: '呜…还有三张卷子！',
      cross: 'xiaobai_jingkong',
    },
    {
      opens: '咳咳，我是大人，很高。',
      thanks: ['回家喽！', '回家喽！小'],
      refused: '妈妈喊我回家吃饭…',
      cross: 'xiaohuang_jingkong',
      secret: { node: '下滑身高', with: 'arrival' },
    },
    { opens: '上船，送鸡蛋是吧？', thanks: '鸡蛋在哪儿领？', refused: '不送鸡蛋？早说嘛！', cross: 'zi_haipa' },
    { opens: '快！我妈带人来相亲了！', thanks: '外星没人催婚吧？', refused: '别啊！她来了！', cross: 'lan_haipa' },
  ];

  protected override finish(payload: string): void {
    if (payload.includes('摘面具')) this.xiaohei = true;
  }

  protected override turnAway(): void {
    this.beam('sheji');
    this.scheduleOnce(() => this.beam('jiguang'), 2);
  }

  /** The red light or the green one. */
  private beam(light: 'sheji' | 'jiguang'): void {
    for (const each of ['sheji', 'jiguang']) this.gNa(each, each === light);
  }

  /** Whoever let no stranger in and yet is wrong has left one of them behind. */
  protected override close(isAdmitted: boolean): void {
    const isFull = this.has('1_1', '3_1') || ['0_1', '2_1', '4_1', '5_1'].some((state) => this.has(state));
    if (isAdmitted || isFull || this.level.getIsWin()) this.judge();
    else this.lose('overGameAni2');
  }
}
register({ Level_15_134 });
