import { files } from '#engine';
import type { HostApi } from './engine/platform/host/HostApi';
import { MiniGame } from './engine/platform/host/MiniGame';
import { start } from './engine/render/start';
import { drawWithoutPage } from './engine/render/withoutPage';
import { hosts } from './script/base/hosts';
import { boot } from './script/boot';

/** For whoever looks into a running game, as tests do. */
export * as engine from '#engine';

const app = hosts.bytedance ?? hosts.kuaishou ?? hosts.qq ?? hosts.wechat;
const host = (app ?? hosts.quickGame) as unknown as HostApi;

const game = new MiniGame(host);
drawWithoutPage(game);
files.base = '';
start(game)
  // OPPO and vivo are not known to run scripts that come later: there they are in the package.
  .then(() => boot(() => (app ? game.files.fetchPackage('scripts') : Promise.resolve())))
  .catch(console.error);
