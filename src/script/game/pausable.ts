import { scene, type Component } from '#engine';
import { LevelManager } from '#script/manager/LevelManager';

/** Levels whose script keeps something moving on its own, an approaching window or falling things. */
const PAUSABLE = [268, 271, 272, 279, 281, 287, 286, 288, 289, 299].map((lv) => `15_${lv}`);

interface Pausable extends Component {
  pauseAni(): void;
  resumeAni(): void;
}

function movingScript(): Pausable | null {
  const level = LevelManager.ins.getBundleName();
  return PAUSABLE.includes(level) ? scene.findComponent<Pausable>(`Level_${level}`) : null;
}

/** Holds the level's own movement, where it has any. */
export function pauseLevelScript(): void {
  movingScript()?.pauseAni();
}

export function resumeLevelScript(): void {
  movingScript()?.resumeAni();
}
