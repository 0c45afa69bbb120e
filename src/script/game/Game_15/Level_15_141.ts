/*
 * Sets three options of the inherited hand-out scheme and registers the level; it adds no
 * behaviour itself.
 */
import { register } from '#engine';
import { HandOutScript } from '../schemes/HandOutScript';

/** Fifteen bags of rubbish want sorting. */
export class Level_15_141 extends HandOutScript {
  protected override readonly order = 'drawn';
  protected override readonly uses = 15;
  protected override readonly pause = 1;
}
register({ Level_15_141 });
