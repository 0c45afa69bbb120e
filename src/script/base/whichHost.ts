import { system } from '#engine';
import { RELEASE_TYPE_ENUM } from './EnumIndex';
import { hosts, type AppApi, type HostApi, type QuickGameApi } from './hosts';

const { local, h5, bytedance, wechat, qq_mini, ks, oppo_mini, vivo_mini, h5_4399, android_233 } = RELEASE_TYPE_ENUM;

/** The apps that have mini-games. Kuaishou and QQ also offer the calls of WeChat, so they are asked for first. */
const apps: [RELEASE_TYPE_ENUM, () => AppApi | undefined][] = [
  [bytedance, () => hosts.bytedance],
  [ks, () => hosts.kuaishou],
  [qq_mini, () => hosts.qq],
  [wechat, () => hosts.wechat],
];

const findApp = () => apps.find(([, api]) => api());

/** iQOO phones are vivo's too. */
const isVivo = (host: QuickGameApi) => /vivo|iqoo/i.test(host.getSystemInfoSync().brand ?? '');

/** The host that the game runs in. */
export function whichHost(): RELEASE_TYPE_ENUM {
  const app = findApp();
  if (app) return app[0];
  if (hosts.quickGame) return isVivo(hosts.quickGame) ? vivo_mini : oppo_mini;
  if (hosts.android || system.isNative) return android_233;
  if (hosts.portal) return h5_4399;
  return system.isBrowser ? h5 : local;
}

/** The calls of the app whose mini-game this is. OPPO and vivo offer fewer. */
export const appAround = (): AppApi | undefined => findApp()?.[1]();

/** The calls of any host that runs mini-games. */
export const miniGameHost = (): HostApi | undefined => appAround() ?? hosts.quickGame;
