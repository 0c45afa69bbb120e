/*
 * Granny switches between a nap and a look, and IsTrigger is true while she naps. A thing taken
 * away during the nap disappears and its list runs. During a look the level is lost, and a special
 * list stops her and runs whatever she is doing. After a revival the last thing taken is put back
 * and her paused tweens go on.
 */
import { pauseTweens, register, resumeTweens, Skeleton } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';
import { watch } from '../schemes/watch';

/** These go wrong whoever looks. */
const SPECIAL = ['养鱼', '食人花', '吸尘器'];

/** Granny wants everything eaten up. What leaves the plate in another way must do so while she does not look. */
export class Level_15_276 extends RuleScript {
  NaiNai: Skeleton | null = null;
  IsTrigger = true;
  NodeName = '';

  protected readonly rules: readonly Rule[] = [
    { on: 'reviveGame', do: () => this.goOn() },
    { on: 'playGame', do: () => this.circulate() },
    { on: 'WinGamePlay', do: () => this.freeze('animation') },
    { on: 'Pan', do: ({ payload }) => this.takeAway(payload.split('-')[1] ?? '') },
  ];

  circulate(): void {
    const { NaiNai } = this;
    if (!NaiNai) return;
    const nap = () => {
      this.IsTrigger = true;
      NaiNai.play('animation');
    };
    const look = () => {
      this.IsTrigger = false;
      NaiNai.play('taitou');
      void this.say('NaiNaiSayNode', '多吃点多吃点', '15_276_DuoChi');
    };
    watch(NaiNai.node, { lasts: [7, 10], begin: nap }, { lasts: [3, 4], begin: look });
  }

  private freeze(animation?: string): void {
    if (!this.NaiNai) return;
    // Pausing the tweens of her node keeps her in the present phase until goOn resumes them.
    pauseTweens(this.NaiNai.node);
    if (animation) this.NaiNai.play(animation);
  }

  /** A list of the level data, and the thing that it takes off the table. */
  private takeAway(told: string): void {
    // For a payload like Pan-养鱼_x the caller passes 养鱼_x, which gives the list 养鱼 and the thing x.
    const [list = '', name = ''] = told.split('_');
    const thing = this.gN(name);
    if (!thing) return;
    // Remembered before the outcome is known, because goOn needs the name to put the thing back.
    this.NodeName = name;
    const isSpecial = SPECIAL.includes(list);
    if (this.IsTrigger && !isSpecial) {
      thing.active = false;
      this.run(list);
      return;
    }
    // Here the thing turns transparent but stays active, so position and opacity are enough to
    // restore it.
    thing.opacity = 0;
    this.freeze();
    if (isSpecial) this.run(list);
    else this.lose();
  }

  private goOn(): void {
    const item = this.NodeName ? this.item(this.NodeName) : null;
    if (item) {
      item.node.position = item.initPos;
      item.node.opacity = 255;
    }
    if (this.NaiNai) resumeTweens(this.NaiNai.node);
    this.gNa('失败场景', false);
    for (const dish of this.gN('鱼缸菜')?.children ?? []) dish.active = false;
    this.gN('shirenhua')?.findComponent(Skeleton)?.play('daiji');
    this.touches(true);
  }
}
register({ Level_15_276 });
