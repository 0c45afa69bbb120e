import { register } from '#engine';
import { FlyInScript } from '../schemes/FlyInScript';

/** Finds come down to the table, one after the other. */
export class Level_15_172 extends FlyInScript {
  protected readonly from = { x: 0, y: 500 };
  protected override readonly to = { x: 0, y: 100 };
}
register({ Level_15_172 });
