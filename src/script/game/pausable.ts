import { scene, type Component } from '#engine';
import { LevelManager } from '#script/manager/LevelManager';

/** A script that keeps something moving on its own: an approaching window, falling things, somebody who looks up. */
interface Moving extends Component {
  pauseAni?(): void;
  resumeAni?(): void;
}

const script = (): Moving | null => scene.findComponent<Moving>(`Level_${LevelManager.ins.getBundleName()}`);

/** Holds the level's own movement, where it has any. */
export function pauseLevelScript(): void {
  script()?.pauseAni?.();
}

export function resumeLevelScript(): void {
  script()?.resumeAni?.();
}
