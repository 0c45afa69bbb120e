import { register, tween } from '#engine';
import { RuleScript, type Rule } from './script/RuleScript';

/** Misses that nobody forgives any more. */
const TOO_MANY = 5;
const OUTSIDE = -1000;
const WAY_IN = 680;

/** What each says when he comes in, and how long one listens. */
const arrivals: Readonly<Record<string, readonly [line: string, seconds: number]>> = {
  丧尸: ['终于…毕业…了…', 1.4],
  闪灵: ['我——来——啦——开门！', 2.3],
  小丑: ['小朋友，喜欢气球吗？', 2],
  贞子: ['咦，我的井呢？', 1.4],
  电锯: ['今天的木头还没锯完！', 1.9],
  尖叫: ['你的眼睛往哪儿看？啊！', 1.7],
  第五: ['恭喜各位同学毕业！', 2],
};

/** Who has to get ready first: the state that says so, whose voice the refusal has, and how long it takes. */
const unready: readonly { who: string; state: string; clip: string; seconds: number }[] = [
  { who: '贞子', state: '11', clip: '贞子：人家还没准备好', seconds: 1.2 },
  { who: '闪灵', state: '8', clip: '闪灵：我还没准备好', seconds: 1.8 },
  { who: '小丑', state: '9', clip: '小丑：我还没准备好', seconds: 1.6 },
  { who: '第五', state: '10', clip: '班长：我还没准备好', seconds: 1.3 },
];

/** The class of horrors graduates. They come in by chance, one at a time. */
export class Level_15_251 extends RuleScript {
  /** Misses so far. */
  num = 0;
  /** Who came in last. */
  mingzi = '';

  protected readonly rules: readonly Rule<this>[] = [
    { on: '第几次', do: () => this.miss() },
    ...unready.map(({ who, ...rest }): Rule<this> => ({ on: `拖不动${who}`, do: () => void this.refuse(who, rest) })),
    { on: '重置位置', look: { opacity: { 拖动Node: 255 } }, do: () => this.row.forEach((each) => (each.x = OUTSIDE)) },
    { on: '人出现', if: () => this.row.length === 0, ends: true },
    { on: '人出现', do: () => void this.enter() },
    { on: '人消失', do: () => void this.leave() },
  ];

  private get row() {
    return this.gN('拖动Node')?.children ?? [];
  }

  private miss(): void {
    this.num += 1;
    if (this.num < TOO_MANY) this.touches(true);
    else this.scheduleOnce(() => this.lose(), 0.5);
  }

  private async refuse(who: string, { state, clip, seconds }: Omit<(typeof unready)[number], 'who'>): Promise<void> {
    if (!this.level15.isHaveStates([state])) {
      void this.narrate('我还没准备好！', clip, { node: who, shuo: '说话', daiji: '待机' });
      await this.wait(seconds);
    }
    this.touches(true);
    const item = this.item(who);
    if (item) item.isClick = true;
  }

  private async enter(): Promise<void> {
    // Whoever leaves in this step is no longer in the row.
    await this.wait(0);
    const { row } = this;
    const next = row[Math.floor(Math.random() * row.length)];
    if (!next) return;
    this.mingzi = next.name;
    tween(next).by(0.5, { x: WAY_IN }).start();
    await this.wait(0.5);
    const [line, seconds] = arrivals[next.name] ?? [];
    if (!line) return;
    void this.narrate(line, line, { node: next.name, shuo: '说话', daiji: '待机' });
    await this.wait(seconds ?? 0);
    this.touches(true);
  }

  private async leave(): Promise<void> {
    const gone = this.row.find(({ name }) => name === this.mingzi);
    if (!gone) return;
    gone.destroy();
    await this.wait(0.1);
    if (this.row.length === 0 && this.num < TOO_MANY) this.win();
  }
}
register({ Level_15_251 });
