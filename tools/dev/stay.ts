// Part of the page of `npm run dev`: whoever works on a level stays in it, whatever changes.
import { bundles, scene } from '#engine';
import { LevelManager } from '#script/manager/LevelManager';
import { PagePlayer } from '../../tests/harness/PagePlayer';

const KEY = 'the open level';
const openLevel = () => (scene.find('huaPre') ? LevelManager.ins.curLvInfo : null);

import.meta.hot!.on('content', async (changed: readonly string[]) => {
  if (changed.length === 0) return;
  const level = openLevel();
  if (!level) return location.reload();
  // There may be new signs in the typeface.
  await bundles.boot();
  for (const name of changed) bundles.get(name)?.release();
  const isAnother = (name: string) => /^\d+_\d+$/.test(name) && name !== LevelManager.ins.getBundleName();
  if (!changed.every(isAnother)) await LevelManager.ins.loadLevelPre();
});

addEventListener('pagehide', () => sessionStorage.setItem(KEY, JSON.stringify(openLevel())));
const last = JSON.parse(sessionStorage.getItem(KEY) ?? 'null');
if (last) await new PagePlayer().open(last);
