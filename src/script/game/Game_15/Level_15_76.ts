import { register } from '#engine';
import { StoryScript } from '../script/StoryScript';
import { stretchBy } from '../schemes/stretchBy';

/** Somebody does everything from his bed: his limbs reach across the room. */
export class Level_15_76 extends StoryScript {
  override start(): void {
    super.start();
    stretchBy(this, '拉脚', ['拉长']);
    stretchBy(this, '拉手', ['臂1', '臂2']);
  }
}
register({ Level_15_76 });
