import { title, version } from './about';

const MB = 1024 * 1024;

/** What a host is told: the id by which it knows the game (empty: nobody has said), and what can be fetched later. */
interface Told {
  id: string;
  packages: { name: string; root: string }[];
}

export interface Host {
  /** What the names of its settings begin with. */
  settings: string;
  /** The script that the host runs first, here and in each package that it fetches. */
  entry: string;
  /** The most bytes of what comes first, and of all. */
  limits: { first: number; all: number };
  /** Whether it runs the scripts of packages that it fetches. */
  fetchesScripts: boolean;
  /** The files in which it looks for what it has to know. */
  manifests(told: Told): Record<string, object>;
}

const app = (settings: string, [first, all]: [number, number], packagesKey = 'subpackages'): Host => ({
  settings,
  entry: 'game.js',
  limits: { first: first * MB, all: all * MB },
  fetchesScripts: true,
  manifests: ({ id: appid, packages }) => ({
    'game.json': { deviceOrientation: 'portrait', [packagesKey]: packages },
    'project.config.json': { ...(appid && { appid }), projectname: title, compileType: 'game' },
  }),
});

/** Nobody tells their limits, so they get the smallest of the others; nor is it known whether they run fetched scripts. */
const quickGame = (entry: string, orientationKey: string): Host => ({
  settings: 'VITE_QUICKGAME',
  entry,
  limits: { first: 4 * MB, all: 20 * MB },
  fetchesScripts: false,
  manifests: ({ id, packages }) => ({
    'manifest.json': {
      package: id,
      name: title,
      icon: '/icon.png',
      versionName: version,
      versionCode: version.split('.').reduce((code, part) => code * 100 + Number(part), 0),
      minPlatformVersion: 1060,
      type: 'game',
      [orientationKey]: 'portrait',
      subpackages: packages,
    },
  }),
});

/** By the names that the game has for them. */
export const hosts: Record<string, Host> = {
  wechatgame: app('VITE_WECHAT', [4, 30]),
  qqgame: app('VITE_QQ', [4, 20]),
  bytedance: app('VITE_BYTEDANCE', [4, 20], 'subPackages'),
  ksgame: app('VITE_KUAISHOU', [6, 30]),
  oppomini: quickGame('main.js', 'orientation'),
  vivomini: quickGame('game.js', 'deviceOrientation'),
};
