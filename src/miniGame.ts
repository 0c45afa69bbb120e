import { files } from '#engine';
import type { HostApi } from './engine/platform/host/HostApi';
import { MiniGame } from './engine/platform/host/MiniGame';
import { start } from './engine/render/start';
import { drawWithoutPage } from './engine/render/withoutPage';
import { appAround, miniGameHost } from './script/base/whichHost';
import { boot } from './script/boot';

/** For whoever looks into a running game, as tests do. */
export * as engine from '#engine';

const game = new MiniGame(miniGameHost() as unknown as HostApi);
drawWithoutPage(game);
files.base = '';
start(game)
  // OPPO and vivo are not known to run scripts that come later: there they are in the package.
  .then(() => boot(() => (appAround() ? game.files.fetchPackage('scripts') : Promise.resolve())))
  .catch(console.error);
