import { register, tween, type Node } from '#engine';
import { CrowdScript, type Clue } from '../schemes/CrowdScript';
import { switched } from '../script/pose';

export interface Habit extends Clue {
  /** What the companion knows of him, or what he says of himself, unseen. */
  says?: string;
  thinks?: string;
  /** All who have found a seat roll down the slope. */
  rolls?: boolean;
}

const SLOPE = 200;
const LOOSE_HAIR = '长发后';
const HAIR = '长发前';
const MONEY = '钱';

export const habits = {
  尺子: { leavers: 2, fails: { shows: { 矮: true } }, passes: { shows: { 高: true } }, thinks: '贫道身高一米八，发髻占十厘米。' },
  保温杯: { leavers: 2, passes: { plays: 'dage' }, says: '他一喝热水就打嗝！' },
  飞镖: { leavers: 2, passes: { plays: 'haipa', shows: { 镖: true } }, thinks: '贫道算得到飞镖，就是躲不开。' },
  轮椅: { passes: { plays: 'lunyi', shows: { 椅: true } }, rolls: true, says: '能坐着，他绝不站着！' },
  帽子: {
    fails: { wears: { [HAIR]: '短发' } },
    passes: { wears: { [HAIR]: HAIR }, bones: switched(true, LOOSE_HAIR) },
    says: '寸头？哪家道观的？',
  },
  衣服: {
    fails: { plays: 'shou', bones: switched(true, '排骨') },
    passes: { plays: 'jirou', bones: switched(true, '腹肌') },
    thinks: '贫道天天挑水，八块腹肌。',
  },
  钱: { fails: { bones: switched(true, MONEY) }, thinks: '贫道兜里，从没超过三块五。' },
  书: { passes: { shows: { 困: true } }, thinks: '贫道一翻开书，就…呼…' },
} satisfies Record<string, Habit>;

/** Visitors of a temple have all bought the same gown, and one of the crowd is the young Taoist who really lives there. */
export class Level_15_257 extends CrowdScript<Habit> {
  protected readonly crowd = '伙伴群体';
  protected readonly clues = habits;
  private rolled: readonly Node[] = [];

  protected get calm() {
    const hidden = [MONEY, '排骨', '腹肌', ...(this.level.isHaveNoStates(['5']) ? [LOOSE_HAIR] : [])];
    const things = this.members[0]?.children.map(({ name }) => name) ?? [];
    return { plays: 'changfa', bones: switched(false, ...hidden), shows: switched(false, ...things) };
  }

  override init(): void {
    super.init();
    for (const member of this.rolled) member.y += SLOPE;
    this.rolled = [];
  }

  override judge(): void {
    this.comeForward();
    super.judge();
  }

  /** Whoever is left becomes somebody whom the story knows by name. */
  private comeForward(): void {
    const [last] = this.draw();
    const him = this.gN('最后一个');
    if (!last || !him?.parent) return;
    him.position = him.parent.toLocal(last.toWorld());
    him.active = true;
    last.active = false;
  }

  protected override async comment({ says, thinks, rolls }: Habit, leavers: readonly Node[]): Promise<void> {
    if (rolls) {
      this.rolled = this.members.filter((member) => !leavers.includes(member));
      for (const member of this.rolled) tween(member).by(0.4, { y: -SLOPE }).start();
    }
    if (says) await this.say('诸葛青SayNode', says);
    if (thinks) await this.narrate(thinks);
  }

  protected override revive(): void {
    super.revive();
    for (const name of ['失败', '碎石块']) this.gNa(name, false);
  }
}
register({ Level_15_257 });
