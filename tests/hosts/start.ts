import { vi } from 'vitest';
import { FakeByteDance } from './fakes/FakeByteDance';
import { FakeKuaishou } from './fakes/FakeKuaishou';
import { FakeQq } from './fakes/FakeQq';
import { FakeQuickGame } from './fakes/FakeQuickGame';
import { FakeWeChat } from './fakes/FakeWeChat';

/** The hosts that show videos themselves, and the name of the object that each puts into the game's scope. */
export const miniGameHosts = {
  ByteDance: { scope: 'tt', create: () => new FakeByteDance() },
  Kuaishou: { scope: 'ks', create: () => new FakeKuaishou() },
  WeChat: { scope: 'wx', create: () => new FakeWeChat() },
  QQ: { scope: 'qq', create: () => new FakeQq() },
  OPPO: { scope: 'qg', create: () => new FakeQuickGame('OPPO') },
  vivo: { scope: 'qg', create: () => new FakeQuickGame('vivo') },
};

export interface Build {
  game?: string;
  /** Settings by name, as the build takes them from its environment. */
  settings?: Record<string, string>;
}

const ALL_UNITS = Object.fromEntries(
  ['BYTEDANCE', 'KUAISHOU', 'WECHAT', 'QQ', 'QUICKGAME'].flatMap((host) =>
    ['VIDEO', 'BANNER', 'INTERSTITIAL'].map((unit) => [`${host}_${unit}`, `${host} ${unit}`]),
  ),
);

/** Starts the game's services afresh, with what the given hosts put into its scope. Storage stays with the host. */
export async function start(scope: Record<string, unknown>, { game = 'Velmora', settings = {} }: Build = {}) {
  vi.resetModules();
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
  vi.spyOn(console, 'log').mockReturnValue();
  for (const [name, host] of Object.entries(scope)) vi.stubGlobal(name, host);
  vi.stubEnv('VITE_GAME', game);
  for (const [name, value] of Object.entries({ ...ALL_UNITS, ...settings })) vi.stubEnv(`VITE_${name}`, value);

  const { AdManager } = await import('#script/ads/AdManager');
  AdManager.initAds();
  return AdManager;
}

/** Lets everything run that was promised. */
export const settled = (): Promise<void> => new Promise((resolve) => setImmediate(resolve));
