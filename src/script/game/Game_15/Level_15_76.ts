import { register, type TouchEvent } from '#engine';
import { LevelScript } from './script/LevelScript';
import { stretchTo } from './script/stretchTo';

/** Whose limbs reach across the room, as far as the finger pulls them. */
const limbs = { 拉脚: ['拉长'], 拉手: ['臂1', '臂2'] };

/** Somebody does everything from his bed. */
export class Level_15_76 extends LevelScript {
  override start(): void {
    super.start();
    for (const [handle, pulled] of Object.entries(limbs)) {
      const pull = ({ location }: TouchEvent) => {
        for (const name of pulled) {
          const limb = this.gN(name);
          if (limb) stretchTo(limb, location, 'down');
        }
      };
      this.gN(handle)?.on('touch-start', pull, this);
      this.gN(handle)?.on('touch-move', pull, this);
    }
  }
}
register({ Level_15_76 });
