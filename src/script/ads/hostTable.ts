import { GAME_TYPE_ENUM, RELEASE_TYPE_ENUM } from '../base/EnumIndex';
import type { AdBase } from './AdBase';
import { AdManager_233 } from './AdManager_233';
import { AdManager_KS } from './AdManager_KS';
import { AdManager_OV } from './AdManager_OV';
import { AdManager_QQ } from './AdManager_QQ';
import { AdManager_WX } from './AdManager_WX';
import { AdManager_ZJ } from './AdManager_ZJ';

/** What the game makes use of on a host. */
export type Feature =
  // What its adapter serves
  | 'banner'
  | 'interstitial'
  | 'recording'
  | 'sharing'
  | 'moreGames'
  /** The game on the device's desktop, and messages that the player subscribes to. */
  | 'desktop'
  | 'vibration'
  | 'exit'
  // What works without one
  | 'pageVibration'
  /** The desktop is offered until the player accepts, though nobody can put the game there. */
  | 'desktopOffer'
  // What the player sees
  /** A picture before the loading screen. */
  | 'flash'
  /** The game begins with its title, not with the levels. */
  | 'title'
  /** Who publishes the game, on the title. */
  | 'publisher'
  | 'shareButton'
  /** Whoever leaves a level can ask friends for help. */
  | 'askFriends'
  /** A gift for each day. */
  | 'signIn'
  /** No level is locked. */
  | 'allLevels'
  /** For those who show levels or try them out: the search box, the automatic replay, the streamer's list. */
  | 'tools';

interface Host {
  /** Serves what only the host can do. Where there is none, a video's reward comes at once. */
  adapter?: () => AdBase;
  /** The game does without what isn't named here. */
  has: readonly Feature[];
  /** What comes up at the title until the player agrees. */
  asks?: 'agreeUI' | 'privacyUI';
  /** The game types that have a logo of their own there. */
  logoOf?: readonly GAME_TYPE_ENUM[];
}

const { VELMORA, OSPREL, TARNWICK } = GAME_TYPE_ENUM;

const quickGame: Host = {
  adapter: () => AdManager_OV.ins,
  has: ['banner', 'moreGames', 'exit', 'pageVibration', 'flash', 'title', 'allLevels'],
  asks: 'privacyUI',
};

const nativeApp: Host = { has: ['desktopOffer', 'shareButton', 'askFriends'] };

/** All that the game knows of its hosts. What only one of them has, `AdManager` asks of that host's adapter. */
export const hostTable: Record<RELEASE_TYPE_ENUM, Host> = {
  [RELEASE_TYPE_ENUM.bytedance]: {
    adapter: () => AdManager_ZJ.ins,
    has: ['recording', 'sharing', 'desktop', 'vibration', 'shareButton', 'askFriends'],
  },
  [RELEASE_TYPE_ENUM.ks]: {
    adapter: () => AdManager_KS.ins,
    has: ['recording', 'sharing', 'desktop', 'vibration', 'flash', 'publisher', 'shareButton', 'askFriends', 'signIn'],
    logoOf: [VELMORA, TARNWICK],
  },
  [RELEASE_TYPE_ENUM.wechat]: {
    adapter: () => AdManager_WX.ins,
    has: ['sharing', 'vibration', 'shareButton', 'askFriends', 'signIn'],
    logoOf: [VELMORA, OSPREL],
  },
  [RELEASE_TYPE_ENUM.qq_mini]: {
    adapter: () => AdManager_QQ.ins,
    has: ['banner', 'interstitial', 'sharing', 'exit', 'pageVibration', 'flash', 'askFriends'],
    asks: 'agreeUI',
  },
  [RELEASE_TYPE_ENUM.oppo_mini]: { ...quickGame, logoOf: [VELMORA] },
  [RELEASE_TYPE_ENUM.vivo_mini]: quickGame,
  [RELEASE_TYPE_ENUM.android_233]: {
    adapter: () => AdManager_233.ins,
    has: ['banner', 'interstitial', 'desktopOffer', 'shareButton', 'askFriends'],
  },
  [RELEASE_TYPE_ENUM.h5]: { has: ['pageVibration', 'askFriends', 'tools'] },
  [RELEASE_TYPE_ENUM.h5_4399]: { has: ['pageVibration', 'askFriends'] },
  [RELEASE_TYPE_ENUM.local]: { has: ['pageVibration', 'desktopOffer', 'shareButton', 'askFriends', 'tools'] },
  // Nothing tells yet that the game runs in one of these.
  [RELEASE_TYPE_ENUM.ios]: nativeApp,
  [RELEASE_TYPE_ENUM.google]: nativeApp,
  [RELEASE_TYPE_ENUM.android]: { has: ['askFriends'] },
};
