import { register } from '#engine';
import { HandOutScript } from '../schemes/HandOutScript';

/** Twelve things, each for the one or the other place. */
export class Level_15_182 extends HandOutScript {
  protected override readonly order = 'lastFirst';
  protected override readonly uses = 12;
}
register({ Level_15_182 });
