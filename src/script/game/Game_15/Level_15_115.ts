import { register } from '#engine';
import { NeverEnough } from '../schemes/NeverEnough';

/** Five hundred years without a meal: the twelfth dish makes him burp. */
export class Level_15_115 extends NeverEnough {
  protected readonly most = 11;
  protected readonly demand = { line: '不够，再来！' };
  protected readonly relief = { who: 'hou', plays: 'dage', line: '嗝~', clip: '饱嗝' };
}
register({ Level_15_115 });
