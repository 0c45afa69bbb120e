import { register, tween, type Node, type Skeleton } from '#engine';
import { Tools } from '#script/common/Tools';
import type { Look } from '../script/looks';
import { marks } from '../script/marks';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** What he asks for, and how long he may talk before the cards come. */
export const requests: readonly (readonly [asks: string, seconds: number])[] = [
  ['先来双能扛事的腿！', 1.5],
  ['身材要倒三角的！', 1.6],
  ['胳膊要能抱起她！', 1.3],
  ['脸嘛，帅就行！', 1.6],
  ['再上个珍珠色！', 1],
];
export const clipOf = (request: number): string => `15_235_Butt_${request}`;

/** What grows where for the first four, the best one first. */
const parts = [
  { slot: '肌肉腿黑', own: '海星腿', grown: ['肌肉腿', '细狗腿', '章鱼腿'] },
  { slot: '脂肪身体黑', own: '海星身体', grown: ['倒三角身体', '脂肪身体', '排骨身体'] },
  { slot: '肌肉胳膊', own: '海星胳膊', grown: ['肌肉胳膊', '细狗胳膊', '粗胳膊'] },
  { slot: '麻子脸黑', own: '海星头', grown: ['好看脸', '麻子脸', '纹路脸'] },
] as const;
const [ARMS, HEAD] = [2, 3];
/** After the requests: the level marks that he is dressed. */
const DRESSED = requests.length + 1;
const paints = ['白', '面粉', '黑'];

/** How the room is before anybody has come. */
const before: Look = {
  show: ['门', '网兜地上', '香水'],
  place: { haimian: 'initPos', 网兜地上: 'initPos', 香水: 'initPos' },
  plays: { haimian: 'qiao' },
};

/** What a starfish loses grows again. So he gets a new look for his date, one part after the other. */
export class Level_15_235 extends RuleScript {
  /** Holds the panels. */
  XuanXiang: Node | null = null;
  AniNode: Skeleton | null = null;
  /** The request at hand, from 1 on. */
  DangQainWenTi = 0;
  /** What was picked for his parts, from 1 on. */
  CunLeiXingArr: number[] = [];

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', look: before, do: () => this.growAgain() },
    { on: 'StartGame', do: () => this.PlayGame() },
    { on: 'WangDou', do: () => this.putOnNet() },
    { on: 'Animation', do: () => this.talk() },
  ];

  private get panels(): readonly Node[] {
    return this.XuanXiang?.children ?? [];
  }

  PlayGame(): void {
    const panel = this.panels[this.DangQainWenTi];
    const request = requests[this.DangQainWenTi];
    if (!panel || !request) return;
    this.DangQainWenTi += 1;
    const [asks, seconds] = request;
    this.talk();
    void this.startLine('HaiXingSayNode', asks, clipOf(this.DangQainWenTi));
    Tools.aginSortArr(panel.children);
    this.scheduleOnce(() => {
      this.AniNode?.play('daiji');
      panel.active = true;
      this.touches(true);
      tween(panel).to(0.5, { opacity: 255 }).start();
    }, seconds);
  }

  /** A new head has manners and a mouth of its own. */
  private talk(): void {
    const head = this.CunLeiXingArr[HEAD];
    this.AniNode?.play(!head ? 'xingxing_sh' : head === 1 ? 'haokan_sh' : 'chou_sh');
    if (!head) return;
    const mouth = head === 1 ? '好看脸张嘴' : '纹路、麻子脸张嘴';
    this.scheduleOnce(() => this.AniNode?.setAttachment('痴呆表情张嘴', mouth));
  }

  /** Whatever is picked grows, and he goes on to his next wish. */
  AnNiuStart(_event: unknown, option: string): void {
    marks.set(this.level, this.DangQainWenTi, option.includes('1'));
    this.touches(false);
    const type = Number(fieldOf(option, 1));
    this.gNa(String(this.DangQainWenTi), false);
    if (this.CunLeiXingArr.length < parts.length) {
      this.CunLeiXingArr.push(type);
      this.grow(this.DangQainWenTi - 1);
    } else {
      for (const part of parts.keys()) this.grow(part, paints[type - 1]);
    }
    if (this.DangQainWenTi === this.panels.length) this.run('XuanWanCheng');
    else this.PlayGame();
  }

  private grow(part: number, paint = ''): void {
    const { slot, grown } = parts[part]!;
    this.AniNode?.setAttachment(slot, grown[this.CunLeiXingArr[part]! - 1] + paint);
    if (part === HEAD) this.showOwnFace(false);
  }

  private showOwnFace(isShown: boolean): void {
    for (const bone of ['正常头角', '痴呆表情']) this.AniNode?.setBoneActive(bone, isShown);
  }

  private putOnNet(): void {
    const type = this.CunLeiXingArr[ARMS];
    if (type) this.AniNode?.setAttachment('网兜肌肉胳膊', `网兜${parts[ARMS]!.grown[type - 1]}`);
  }

  /** Himself again, but for what was right before the first part that was no good: that one he asks for again. */
  private growAgain(): void {
    const guest = this.gN('haimian');
    if (guest) guest.scaleX = 1;
    for (const name of ['网兜地上', '香水']) {
      const node = this.gN(name);
      if (node) this.level.setLvItemClick(node, false);
    }
    const counter = this.item('JiShu');
    if (counter) counter.countRunTween = 0;
    for (const bone of ['网兜细狗胳膊', '歪头角掀开']) this.AniNode?.setBoneActive(bone, false);
    this.showOwnFace(true);
    this.AniNode?.setAttachment('痴呆表情张嘴', '正常表情闭嘴');
    this.AniNode?.setAttachment('痴呆表情', '正常表情');
    for (const { slot, own } of parts) this.AniNode?.setAttachment(slot, own);

    const wrong = requests.findIndex((_, i) => this.has(`-${i + 1}`)) + 1;
    if (!wrong) return;
    marks.clearFrom(this.level, wrong, DRESSED);
    this.DangQainWenTi = wrong - 1;
    this.CunLeiXingArr = Array<number>(wrong - 1).fill(1);
    for (const part of this.CunLeiXingArr.keys()) this.grow(part);
    this.PlayGame();
  }
}
register({ Level_15_235 });
