import { register, Sprite } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';
import { showLevelPicture } from '../pictures';
import type { LevelPre_14 } from './LevelPre_14';

/** The bar becomes a dressing table: it stands higher, and what lies on it has more room. */
const RAISED = 200;
const ROOM = 199;

/** Somebody gets ready for a great day. A revive takes back what has spoilt it. */
export class Level_14_11 extends RuleScript<LevelPre_14> {
  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      look: {
        also: [
          { if: { has: ['泥膜'] }, removes: ['泥膜'], runs: ['pop2'] },
          { if: { lacks: ['泥膜'] }, show: ['红薄衫'], runs: ['红薄衫恢复'] },
        ],
      },
      do: () => {
        this.touches(true);
        this.startTime();
      },
    },
  ];

  override start(): void {
    super.start();
    const table = this.gN('daandi');
    if (!table) return;
    table.y += RAISED;
    void showLevelPicture(table.getComponent(Sprite), 'img/道具栏');
    for (const slot of this.level.downContent.children) {
      slot.setSize(ROOM, ROOM);
      void showLevelPicture(slot.child('Bg')?.getComponent(Sprite) ?? null, 'img/道具底');
    }
  }
}
register({ Level_14_11 });
