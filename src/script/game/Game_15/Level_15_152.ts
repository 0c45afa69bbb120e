import { register } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** A tortoise who is ready to win but for his shell. His level's data tell all of it. */
export class Level_15_152 extends StoryScript {}
register({ Level_15_152 });
