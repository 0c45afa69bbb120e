import { register } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** The sheet tells the whole story. */
export class Level_15_88 extends StoryScript {}
register({ Level_15_88 });
