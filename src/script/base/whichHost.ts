import { system } from '#engine';
import { RELEASE_TYPE_ENUM } from './EnumIndex';
import { hosts, type QuickGameApi } from './hosts';

const { local, h5, bytedance, wechat, qq_mini, ks, oppo_mini, vivo_mini, h5_4399, android_233 } = RELEASE_TYPE_ENUM;

const isVivo = (host: QuickGameApi) => /vivo/i.test(host.getSystemInfoSync().brand ?? '');

/** The host that the game runs in. Kuaishou and QQ also offer the calls of WeChat, so they are asked for first. */
export function whichHost(): RELEASE_TYPE_ENUM {
  if (hosts.bytedance) return bytedance;
  if (hosts.kuaishou) return ks;
  if (hosts.qq) return qq_mini;
  if (hosts.wechat) return wechat;
  if (hosts.quickGame) return isVivo(hosts.quickGame) ? vivo_mini : oppo_mini;
  if (hosts.android || system.isNative) return android_233;
  if (hosts.portal) return h5_4399;
  return system.isBrowser ? h5 : local;
}
