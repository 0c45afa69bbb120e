import { RuleScript } from '../schemes/RuleScript';
import type { LevelPre_14 } from './LevelPre_14';

/** What a mode-14 level does that its data cannot say. */
export abstract class StoryScript_14 extends RuleScript {
  get level14(): LevelPre_14 {
    return this.story as LevelPre_14;
  }
}
