import { register, type Skeleton } from '#engine';
import { marks } from '../script/marks';
import { ReplayQuiz } from '../schemes/ReplayQuiz';
import type { Rule } from '../script/RuleScript';

/** What he does against his will, and for how long. */
const reactions: Readonly<Record<string, readonly [plays: string, seconds: number]>> = {
  电击枪: ['xiu_dou', 3.1],
  筋膜枪: ['xiu_dou', 3.1],
  嘴: ['xianqi_idle', 2],
  蟑螂: ['xianqi_idle', 1],
  蜂蜜: ['xianqi_idle', 2.7],
  羽毛: ['xianqi_idle', 1.5],
  手羽: ['xiu_dou', 3.5],
  乱摸: ['xiu_dou', 3.5],
};

const STAGES = [1, 2, 3, 4];
const CARDS = [-304, 0, 304];

/** A man who bets that nothing moves him. His trousers suffer first, and he is not the same without them. */
export class Level_15_294 extends ReplayQuiz {
  nan: Skeleton | null = null;

  /** The first question already lays out what lies on the cards of the last one. */
  override dijiti = 3;

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      look: { show: ['手', '羽毛', '手Parent', '羽毛Parent', 'btn4_1', 'btn4_3'], hide: ['红烙铁'] },
      do: () => this.tryAgain(),
    },
    this.counting,
    { is: '第几题', if: () => this.dijiti === 4, do: () => this.layOut() },
    { on: '状态变化', do: ({ payload }) => void this.react(payload.slice(5)) },
  ];

  private layOut(): void {
    this.lay('手Parent', 'btn4_1');
    this.lay('羽毛Parent', 'btn4_3');
  }

  /** On its card, wherever the shuffle has put that. */
  private lay(thing: string, card: string): void {
    const [node, nth] = [this.gN(thing), this.gN('4')?.children.findIndex(({ name }) => name === card) ?? -1];
    if (node) node.x = CARDS[nth] ?? node.x;
  }

  private async react(item: string): Promise<void> {
    const [plays, seconds] = reactions[item] ?? [];
    const manner = this.has('1') ? '_po' : this.has('-1') ? '' : null;
    if (!plays || manner === null) return;
    this.nan?.play(plays + manner);
    await this.wait(seconds!);
    this.nan?.play(`idle${manner}`);
  }

  private tryAgain(): void {
    this.nan?.setBoneActive('mi', false);
    const first = STAGES.find((stage) => this.has(`-${stage}`));
    if (!first) return;
    this.nan?.play(first === 1 ? 'idle' : 'idle_po');
    marks.clearFrom(this.level, first);
    this.putAgain(first);
  }
}
register({ Level_15_294 });
