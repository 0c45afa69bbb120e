import { WebPage } from './engine/platform/page/WebPage';
import { start } from './engine/render/start';
import { boot } from './script/boot';
import { loadLevelScript } from './script/levelScripts';

await start(new WebPage(document.getElementById('game')!));
await boot(loadLevelScript);
