import { register } from '#engine';
import { NeverEnough } from '../schemes/NeverEnough';

/** Behind the door somebody feels fobbed off, until the eleventh present. */
export class Level_15_119 extends NeverEnough {
  protected readonly most = 10;
  protected readonly demand = { line: '打发谁呢', after: 0.5 };
  protected readonly relief = { who: 'ren', plays: 'xiao', line: '嗝够了够了', clip: '够了够了' };
}
register({ Level_15_119 });
