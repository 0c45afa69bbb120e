/*
 * Starts the engine in the page's game element, then boots the game; a failure in either reveals
 * the retry element.
 */
import { loadScripts } from './engine/platform/page/pageScripts';
import { WebPage } from './engine/platform/page/WebPage';
import { start } from './engine/render/start';
import { boot } from './script/boot';
import { loadLevelScript } from './script/levelScripts';

try {
  await start(new WebPage(document.getElementById('game')!));
  // Boot gets a loader, so a level's script is requested only when boot calls it.
  await boot((level) => loadScripts(() => loadLevelScript(level)));
} catch (error) {
  console.error(error);
  document.getElementById('retry')!.hidden = false;
}
