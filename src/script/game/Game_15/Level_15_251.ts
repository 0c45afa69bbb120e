import { register } from '#engine';
import { RandomGuests } from '../schemes/RandomGuests';
import type { Rule } from '../script/RuleScript';

/** Who has to get ready first: the state that says so, whose voice the refusal has, and how long it takes. */
const unready: readonly { who: string; state: string; clip: string; seconds: number }[] = [
  { who: '贞子', state: '11', clip: '贞子：人家还没准备好', seconds: 1.2 },
  { who: '闪灵', state: '8', clip: '闪灵：我还没准备好', seconds: 1.8 },
  { who: '小丑', state: '9', clip: '小丑：我还没准备好', seconds: 1.6 },
  { who: '第五', state: '10', clip: '班长：我还没准备好', seconds: 1.3 },
];

/** The class of horrors graduates, and everybody needs a job. */
export class Level_15_251 extends RandomGuests {
  protected readonly arrivals = {
    丧尸: ['终于…毕业…了…', 1.4],
    闪灵: ['我——来——啦——开门！', 2.3],
    小丑: ['小朋友，喜欢气球吗？', 2],
    贞子: ['咦，我的井呢？', 1.4],
    电锯: ['今天的木头还没锯完！', 1.9],
    尖叫: ['你的眼睛往哪儿看？啊！', 1.7],
    第五: ['恭喜各位同学毕业！', 2],
  } as const;

  protected readonly rules: readonly Rule[] = [
    ...this.coming,
    ...unready.map(({ who, ...rest }): Rule => ({ on: `拖不动${who}`, do: () => void this.refuse(who, rest) })),
  ];

  private async refuse(who: string, { state, clip, seconds }: Omit<(typeof unready)[number], 'who'>): Promise<void> {
    if (!this.has(state)) {
      void this.narrate('我还没准备好！', clip);
      await this.wait(seconds);
    }
    this.touches(true);
    const item = this.item(who);
    if (item) item.isClick = true;
  }
}
register({ Level_15_251 });
