import { register, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** A general takes the underground. The level's data bring the windows; screens over the level hold them. */
export class Level_15_300 extends StoryScript {
  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.touches(true);
  }

  protected override get moving(): readonly (Node | null)[] {
    return [this.gN('玻璃窗')];
  }
}

register({ Level_15_300 });
