import { register, type Skeleton, type Vec2 } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const SLOT = '正常';

/** A leg, a stool and a hair tie: where they are follows from what was done to them. */
export class Level_15_247 extends RuleScript {
  AniNode: Skeleton | null = null;

  protected readonly rules: readonly Rule[] = [
    { on: 'AniName', do: () => this.sit(this.has('Deng') ? '板凳' : '正常') },
    { on: 'AniSlot', do: () => this.sit(this.has('10') ? '板凳' : '伸腿板凳') },
    { on: 'Deng_An', do: () => this.sit(this.has('10') ? '正常' : '伸腿') },
    { on: 'TouShengWeiZhi', if: { has: ['5'] }, do: () => this.layTie({ x: this.has('3') ? 220 : -20, y: 330 }) },
  ];

  private sit(how: string): void {
    this.AniNode?.setAttachment(SLOT, how);
  }

  /** It comes back to here when it is let go. */
  private layTie(place: Vec2): void {
    const tie = this.gN('头绳');
    if (!tie) return;
    tie.position = place;
    this.level.itemOn(tie).initPos = place;
  }
}
register({ Level_15_247 });
