/*
 * Builds a tiny level as a bundle and starts the game right inside it. The level travels as data:
 * smallLevel() wraps the test's nodes in a prefab, and openLevel() puts that bundle beside the
 * menus and shared resources, served from memory. The row used to open the level is the same one
 * that the menu's list holds.
 */
import type { LvJson } from '#script/game/LvJson';
import { TouchScale } from '#script/game/picture/TouchScale';
import game from '../../content/bundles/GameAssets';
import home from '../../content/bundles/HomeAssets';
import resources from '../../content/bundles/resources';
import { bundle, component, node, type BundleSource, type Part } from '../../content/kit';
import { FakeBundles } from './FakeBundles';
import { Game, type GameOptions } from './Game';


/** A level of mode 15 with just what a test looks at: level data as they are, and the nodes that they name. */
export function smallLevel(data: Partial<LvJson> & { itemInfos?: unknown }, ...things: Part[]): BundleSource {
  // The test's data come last, so a field given there replaces the default whole.
  const whole = { title: '试一试', keyInfo: { tipInfo: '' }, itemInfos: [], winStates: ['完成'], ...data };
  const picture = node('huaPre', { width: 750, height: 1250 }, component(TouchScale, { maxScale: 3 }), things);
  return bundle('15_1', {
    json: { LvJson: whole },
    prefabs: { huaPre: picture },
    sounds: { 'audio/一秒': { kind: 'speech', seconds: 1 }, 'audio/又一秒': { kind: 'speech', seconds: 1 } },
  });
}

/** Opens it in the real game, with its real screens. */
export async function openLevel(level: BundleSource, options: GameOptions = {}): Promise<Game> {
  // The bundle's name must be two numbers: "15_1" gives type 15 and lv 1.
  const [type = 0, lv = 0] = level.name.split('_').map(Number);
  const row = { type, lv, name: '试一试', display: true };
  const menus = { ...home([]), json: { 'json/LvInfos': [row] } };
  const files = new FakeBundles(resources, menus, game, bundle('bundleLevelSpr', {}), level);
  // The options come last, so a caller's own files win over these.
  const started = await Game.start({ files, ...options });
  await started.open(row);
  await started.tick(0.2);
  return started;
}

export const thing = (name: string, x = 0, y = 0, size = 100): Part => node(name, { x, y, width: size, height: size });
