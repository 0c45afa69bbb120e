import { levelOf } from './levelOf';

// Scripts of single levels, each loaded with its level. They lie beside their mode's controller.
const scripts = import.meta.glob(['./game/Game_*/[Ll]evel*_*.ts', './game/Game_*/game*_Lv*.ts', '!./game/Game_*/LevelPre_*.ts']);

const byLevel = new Map(Object.entries(scripts).map(([path, load]) => [levelOf(path), load]));

/** Makes the classes of a level's script known, if it has one. */
export async function loadLevelScript(level: string): Promise<void> {
  await byLevel.get(level)?.();
}
