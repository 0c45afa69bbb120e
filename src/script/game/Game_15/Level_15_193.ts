import { register } from '#engine';
import { HandOutScript } from '../schemes/HandOutScript';
import { stretchBy } from '../schemes/stretchBy';

/** A mother hands things over, and her arm reaches as far as it must. */
export class Level_15_193 extends HandOutScript {
  protected override readonly uses = 14;

  override start(): void {
    super.start();
    stretchBy(this, '拉手', ['拉长'], 'up');
  }
}
register({ Level_15_193 });
