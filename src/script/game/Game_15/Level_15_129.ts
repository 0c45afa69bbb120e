import { register } from '#engine';
import type { AnswerOption } from '../duel/DuelReply';
import { QuizScript } from '../schemes/QuizScript';
import type { Rule } from '../script/RuleScript';

/** What somebody wears follows him when he gets thin: where it hangs, under which condition, and how it looks then. */
const thin: readonly (readonly [slot: string, has: string | null, looks: string])[] = [
  ['瘦污渍', null, '瘦污渍'],
  ['物妹小埋胖油头', null, '物妹小埋瘦衣服'],
  ['可乐瘦', null, '可乐瘦'],
  ['胖薯片', null, '瘦薯片'],
  ['瘦爆炸头', '1生发剂', '瘦爆炸头'],
  ['瘦爆炸头', '1生姜', '瘦头上小草'],
  ['瘦爆炸头', '1钱', '瘦男假发'],
  ['胖胡茬', '2刮胡刀', '瘦胡茬'],
  ['胖腿毛胡子梳长', '2梳子', '瘦腿毛胡子梳长'],
  ['瘦男孩过敏起痘', '3粉扑', '瘦男孩过敏起痘'],
  ['胖男孩长毛', '3身体乳', '瘦男孩长毛'],
];

/** A boy who never leaves his room is made fit to be seen. All that he wears depends on his figure and on a wash. */
export class Level_15_129 extends QuizScript {
  protected override readonly breath = 1;

  protected readonly rules: readonly Rule[] = [
    this.answering,
    { on: 'tiaosheng', do: () => this.getThin() },
    { on: 'mashang', do: () => this.wears('胖男孩上半身白', `胖男孩上半身${this.wash}麻绳`) },
    {
      on: 'jiandao',
      do: () => {
        this.shows('瘦乞丐装黑上身', true);
        this.shows('瘦乞丐装白下身', true);
        this.wears('瘦乞丐装黑上身', `${this.build}乞丐装${this.wash}上身`);
        this.wears('瘦乞丐装白下身', `${this.build}乞丐装${this.wash}下身`);
      },
    },
    { on: 'xiangshui', do: () => this.shows(`${this.build}香水`, true) },
    { on: 'yanjing', do: () => this.wears('瘦眼镜', `${this.build}眼镜`) },
    {
      on: 'fayou',
      do: () => {
        this.wears('瘦爆炸头', `${this.build}发油头`);
        this.wears('物妹小埋胖油头', `物妹小埋${this.build}油头`);
      },
    },
    {
      on: 'niuzaiku',
      do: () => {
        this.shows('瘦乞丐装白下身', false);
        this.wears('瘦男孩下半身白', `${this.build}破洞牛仔裤${this.wash}`);
      },
    },
    { on: 'shibailian', do: () => this.wears('胖男生白失败脸', `${this.build}男生${this.wash}失败脸`) },
  ];

  override start(): void {
    super.start();
    this.scheduleOnce(() => void this.updateOption(), 1);
  }

  /** Right and wrong are only heard: how it ends is up to the story. */
  protected override answered(_number: number, [option, isRight]: AnswerOption): void {
    this.tell(`addState_${option}`);
    this.mark(isRight);
  }

  /** After the questions he is offered clothes, and a temptation. */
  override updateGame(): void {
    if (this.xuanxiangIndex < this.rounds) return void this.updateOption();
    this.gNa('好衣服拖动', true);
    this.gNa('零食拖动', true);
  }

  private get build(): '胖' | '瘦' {
    return this.has('4跳绳') ? '瘦' : '胖';
  }

  private get wash(): '黑' | '白' {
    return this.has('3硫磺皂') ? '白' : '黑';
  }

  private wears(slot: string, looks: string): void {
    this.standSpine?.setAttachment(slot, looks);
  }

  private shows(bone: string, on: boolean): void {
    this.standSpine?.setBoneActive(bone, on);
  }

  private getThin(): void {
    const { wash } = this;
    this.wears('胖男孩上半身白', `瘦男孩上半身${wash}`);
    this.wears('胖男孩白头', wash === '白' ? '瘦男孩头白' : '瘦男孩黑头');
    this.wears('胖男生白失败脸', `瘦男生${wash}哭泣表情`);
    this.wears('瘦男孩下半身白', `瘦男孩下半身${wash}`);
    this.shows('瘦男孩拖鞋', true);
    for (const [slot, has, looks] of thin) if (!has || this.has(has)) this.wears(slot, looks);
  }
}
register({ Level_15_129 });
