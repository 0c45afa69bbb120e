// Part of the page of `npm run dev`: whoever works on a level stays in it, whatever changes.
import { bundles, scene } from '#engine';
import { LevelManager } from '#script/manager/LevelManager';
import { ResManager } from '#script/manager/ResManager';
import { PagePlayer } from '../../tests/harness/PagePlayer';

const KEY = 'the open level';
const openLevel = () => (scene.find('huaPre') ? LevelManager.ins.curLvInfo : null);

/** The game holds the bundles of its screens for good. */
async function refillSlots(): Promise<void> {
  const { ins: resources } = ResManager;
  for (const slot of ['homeBundle', 'homeBundleExtra', 'gameBundle', 'levelSprBundle'] as const) {
    const held = resources[slot];
    if (held) resources[slot] = await resources.loadBundle(held.name);
  }
}

import.meta.hot!.on('content', async (changed: readonly string[]) => {
  document.querySelector('vite-error-overlay')?.remove();
  if (changed.length === 0) return;
  const level = openLevel();
  if (!level) return location.reload();
  for (const name of changed) bundles.get(name)?.release();
  // There may be new signs in the typeface.
  await bundles.boot();
  await refillSlots();
  const isAnother = (name: string) => /^\d+_\d+$/.test(name) && name !== LevelManager.ins.getBundleName();
  if (!changed.every(isAnother)) await LevelManager.ins.loadLevelPre();
});

/** The level in the address, such as `?15_1`, unless the page only comes again. */
function asked() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const [, type, lv] = /(\d+)_(\d+)/.exec(location.search) ?? [];
  return type && visit?.type !== 'reload' ? { type: Number(type), lv: Number(lv) } : null;
}

let opening = asked() ?? JSON.parse(sessionStorage.getItem(KEY) ?? 'null');
addEventListener('pagehide', () => sessionStorage.setItem(KEY, JSON.stringify(openLevel() ?? opening)));
if (opening) await new PagePlayer().open(opening).finally(() => (opening = null));
