import { register, type Node, type Skeleton } from '#engine';
import type { Look } from '../script/looks';
import { marks } from '../script/marks';
import { PanelQuiz } from '../schemes/PanelQuiz';
import { fieldOf, type Rule } from '../script/RuleScript';

/** What he asks for, and how long he may talk before the cards come. */
export const requests: readonly (readonly [asks: string, seconds: number])[] = [
  ['先来双能扛事的腿！', 1.5],
  ['身材要倒三角的！', 1.6],
  ['胳膊要能抱起她！', 1.3],
  ['脸嘛，帅就行！', 1.6],
  ['再上个珍珠色！', 1],
];

/** What grows where for the first four, the best one first. */
const parts = [
  { slot: '肌肉腿黑', own: '海星腿', grown: ['肌肉腿', '细狗腿', '章鱼腿'] },
  { slot: '脂肪身体黑', own: '海星身体', grown: ['倒三角身体', '脂肪身体', '排骨身体'] },
  { slot: '肌肉胳膊', own: '海星胳膊', grown: ['肌肉胳膊', '细狗胳膊', '粗胳膊'] },
  { slot: '麻子脸黑', own: '海星头', grown: ['好看脸', '麻子脸', '纹路脸'] },
] as const;
const [ARMS, HEAD] = [2, 3];
const paints = ['白', '面粉', '黑'];

/** How the room is before anybody has come. */
const before: Look = {
  show: ['门'],
  hide: ['网兜地上', '香水'],
  place: { haimian: 'initPos', 网兜地上: 'initPos', 香水: 'initPos' },
  scale: { haimian: 1 },
  plays: { haimian: 'qiao' },
};

/** What a starfish loses grows again. So he gets a new look for his date, one part after the other. */
export class Level_15_235 extends PanelQuiz {
  /** Holds the panels. */
  XuanXiang: Node | null = null;
  AniNode: Skeleton | null = null;
  /** The request at hand, from 1 on. */
  DangQainWenTi = 0;
  /** What was picked for his parts, from 1 on. */
  CunLeiXingArr: number[] = [];

  protected readonly rules: readonly Rule<this>[] = [
    { is: 'reviveGame', look: before, do: () => this.growAgain() },
    { is: '重长', do: () => this.growAgain() },
    { on: 'StartGame', do: () => this.PlayGame() },
    { on: 'WangDou', do: () => this.putOnNet() },
    { on: 'Animation', do: () => this.talk() },
  ];

  protected override get panels(): readonly Node[] {
    return this.XuanXiang?.children ?? [];
  }

  PlayGame(): void {
    const panel = this.panels[this.DangQainWenTi];
    const request = requests[this.DangQainWenTi];
    if (!panel || !request) return;
    this.DangQainWenTi += 1;
    const [asks, seconds] = request;
    this.talk();
    void this.startLine('HaiXingSayNode', asks);
    this.scheduleOnce(() => {
      this.AniNode?.play('daiji');
      this.offer(panel);
    }, seconds);
  }

  /** A new head has manners of its own. */
  private talk(): void {
    const head = this.CunLeiXingArr[HEAD];
    this.AniNode?.play(!head ? 'xingxing_sh' : head === 1 ? 'haokan_sh' : 'chou_sh');
  }

  AnNiuStart(_event: unknown, option: string): void {
    const panel = this.panels[this.DangQainWenTi - 1];
    if (!panel?.active) return;
    panel.active = false;
    panel.opacity = 0;
    this.touches(false);
    const type = Number(fieldOf(option, 1));
    marks.set(this.level, this.DangQainWenTi, type === 1);
    const isLast = this.DangQainWenTi > parts.length;
    if (!isLast) this.CunLeiXingArr.push(type);
    this.grow(isLast ? paints[type - 1] : '');
    if (type !== 1 && this.forgive('不像样')) return;
    if (isLast) this.run('XuanWanCheng');
    else this.PlayGame();
  }

  /** Shows him with all that was picked so far, and with his own parts for the rest. */
  private grow(paint = ''): void {
    for (const [i, { slot, own, grown }] of parts.entries()) {
      const type = this.CunLeiXingArr[i];
      this.AniNode?.setAttachment(slot, type ? `${grown[type - 1]}${paint}` : own);
    }
    const isStar = !this.CunLeiXingArr[HEAD];
    for (const bone of ['正常头角', '痴呆表情']) this.AniNode?.setBoneActive(bone, isStar);
  }

  private putOnNet(): void {
    const type = this.CunLeiXingArr[ARMS];
    if (!type) return;
    this.AniNode?.setBoneActive('网兜细狗胳膊', true);
    this.AniNode?.setAttachment('网兜肌肉胳膊', `网兜${parts[ARMS]!.grown[type - 1]}`);
  }

  /** Back to the first part that was no good; those before it stay. */
  private growAgain(): void {
    this.AniNode?.setBoneActive('网兜细狗胳膊', false);
    const counter = this.item('JiShu');
    if (counter) counter.countRunTween = 0;
    const wrong = Number(marks.firstWrong(this.level));
    if (!wrong) return;
    marks.clearFrom(this.level, wrong);
    this.DangQainWenTi = wrong - 1;
    this.CunLeiXingArr.length = Math.min(wrong - 1, parts.length);
    this.grow();
    this.PlayGame();
  }
}
register({ Level_15_235 });
