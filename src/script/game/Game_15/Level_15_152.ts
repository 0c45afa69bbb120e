import { register } from '#engine';
import { LevelScript } from './script/LevelScript';

/** The sheet tells the whole story. */
export class Level_15_152 extends LevelScript {}
register({ Level_15_152 });
