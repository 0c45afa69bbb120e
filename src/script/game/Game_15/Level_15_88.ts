import { register } from '#engine';
import { LevelScript } from '../schemes/LevelScript';

/** The sheet tells the whole story. */
export class Level_15_88 extends LevelScript {}
register({ Level_15_88 });
