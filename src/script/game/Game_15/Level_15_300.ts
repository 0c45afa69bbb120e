import { pauseTweens, register, resumeTweens } from '#engine';
import { LevelScript } from './script/LevelScript';

const WINDOW = '玻璃窗';

/** A general takes the underground. The level's data bring the windows; screens over the level hold them. */
export class Level_15_300 extends LevelScript {
  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.touches(true);
  }

  pauseAni(): void {
    const node = this.gN(WINDOW);
    if (node) pauseTweens(node);
  }

  resumeAni(): void {
    const node = this.gN(WINDOW);
    if (node) resumeTweens(node);
  }
}

register({ Level_15_300 });
