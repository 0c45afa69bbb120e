import { register } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** A general takes the underground. The level's data bring the windows. */
export class Level_15_300 extends StoryScript {
  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.touches(true);
  }
}

register({ Level_15_300 });
