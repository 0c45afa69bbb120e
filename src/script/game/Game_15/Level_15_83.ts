import { register, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** Ten things that money mends, and three that it does not: then there is somebody at the door. */
export class Level_15_83 extends StoryScript {
  area: Node | null = null;
  num = 0;
  numOther = 0;

  protected override finish(payload: string): void {
    if (payload.includes('useMoney')) {
      this.num += 1;
      if (this.num === 10) this.run('tweenLast');
    } else if (payload.includes('otherOperation')) this.numOther += 1;
    if (this.area && this.num === 10 && this.numOther === 3) this.area.active = true;
  }
}
register({ Level_15_83 });
