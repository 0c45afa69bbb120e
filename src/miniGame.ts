import { MiniGame } from './engine/platform/host/MiniGame';
import type { HostApi } from './engine/platform/host/HostApi';
import { start } from './engine/render/start';
import { drawWithoutPage } from './engine/render/withoutPage';
import { hosts } from './script/base/hosts';
import { boot } from './script/boot';

const { bytedance, kuaishou, qq, wechat, quickGame } = hosts;
const host = (bytedance ?? kuaishou ?? qq ?? wechat ?? quickGame) as unknown as HostApi;

drawWithoutPage(host);
const game = new MiniGame(host);
start(game)
  .then(() => boot(() => game.files.fetchPackage('scripts')))
  .catch(console.error);
