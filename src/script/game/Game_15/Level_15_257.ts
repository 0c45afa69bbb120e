import { register, type Node } from '#engine';
import { CrowdScript, type Clue } from '../schemes/CrowdScript';
import { switched } from '../script/pose';

export interface Habit extends Clue {
  /** What the companion knows of him, or what he says of himself, unseen. */
  says?: string;
  thinks?: string;
  /** What everybody else has on him that shows, and what those who leave have: by its number among his children. */
  shown?: number;
  shownOnLeavers?: number;
  /** Everybody else rolls down the slope. */
  rolls?: boolean;
}

const SLOPE = 200;
const LOOSE_HAIR = '长发后';
const HAIR = '长发前';
const MONEY = '钱';

export const habits = {
  尺子: { leavers: 2, shown: 0, shownOnLeavers: 1, thinks: '贫道身高一米八，发髻占十厘米。' },
  保温杯: { leavers: 2, passes: { plays: 'dage' }, says: '他一喝热水就打嗝！' },
  飞镖: { leavers: 2, passes: { plays: 'haipa' }, shown: 2, thinks: '贫道算得到飞镖，就是躲不开。' },
  轮椅: { passes: { plays: 'lunyi' }, rolls: true, says: '能坐着，他绝不站着！' },
  帽子: {
    fails: { wears: { [HAIR]: '短发' } },
    passes: { wears: { [HAIR]: HAIR }, bones: switched(true, LOOSE_HAIR) },
    says: '寸头？哪家道观的？',
  },
  衣服: { fails: { plays: 'shou' }, passes: { plays: 'jirou' }, thinks: '贫道天天挑水，八块腹肌。' },
  钱: { fails: { bones: switched(true, MONEY) }, thinks: '贫道兜里，从没超过三块五。' },
  书: { shown: 3, thinks: '贫道一翻开书，就…呼…' },
} satisfies Record<string, Habit>;

/** Visitors of a temple have all bought the same gown, and one of the crowd is the young Taoist who really lives there. */
export class Level_15_257 extends CrowdScript<Habit> {
  protected readonly crowd = '伙伴群体';
  protected readonly clues = habits;
  private hasRolled = false;

  protected get calm() {
    const isHidden = this.level.isHaveNoStates(['5']);
    return { plays: 'changfa', bones: switched(false, MONEY, ...(isHidden ? [LOOSE_HAIR] : [])) };
  }

  override init(): void {
    for (const member of this.members) {
      for (const thing of member.children) thing.active = false;
      if (this.hasRolled) member.y += SLOPE;
    }
    this.hasRolled = false;
    super.init();
  }

  protected override async comment({ says, thinks, shown, shownOnLeavers, rolls = false }: Habit, leavers: readonly Node[]): Promise<void> {
    for (const member of this.members) {
      const isLeaver = leavers.includes(member);
      const thing = member.children[(isLeaver ? shownOnLeavers : shown) ?? -1];
      if (thing) thing.active = true;
      if (rolls && !isLeaver) member.y -= SLOPE;
    }
    this.hasRolled = rolls;
    if (says) await this.say('诸葛青SayNode', says);
    if (thinks) await this.narrate(thinks);
  }

  protected override revive(): void {
    super.revive();
    for (const name of ['失败', '碎石块']) this.gNa(name, false);
  }
}
register({ Level_15_257 });
