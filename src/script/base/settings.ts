import { local } from '../global';

/**
 * The values of a deployment. Each can be set when the game is built, by an environment variable (or a line in .env)
 * named VITE_ and the name given here. Empty: not ours to know; the service that needs it is off and says so.
 */
const setting = (name: string, otherwise = ''): string => String(import.meta.env[`VITE_${name}`] ?? otherwise);

/** What a mini-game host knows this game by. A build is for one game type, so each host has one set. */
const idsOf = (host: string) => ({
  video: setting(`${host}_VIDEO`),
  banner: setting(`${host}_BANNER`),
  interstitial: setting(`${host}_INTERSTITIAL`),
});

export const settings = {
  /** Scheme and host of the reporting backend. */
  backend: setting('BACKEND'),
  /** Hosts take the picture of a share card by its address; the content build makes this one. */
  sharePicture: setting('SHARE_PICTURE', 'assets/share.png'),

  /** What the first screen tells of the game where the law wants it: such as "8+", who owns it, its registration number. */
  ageRating: setting('AGE_RATING'),
  rightsHolder: setting('RIGHTS_HOLDER'),
  registration: setting('REGISTRATION'),

  /**
   * Where mini-game hosts find the level bundles: an address to which the host's name is added, or a whole one in its
   * place. Empty: they come with the build.
   */
  levels: { base: setting('LEVELS'), folder: setting('LEVELS_FOLDER') },

  bytedance: {
    ...idsOf('BYTEDANCE'),
    /** Template of the subscription message. */
    subscription: setting('BYTEDANCE_SUBSCRIPTION'),
    /** App ids of the sibling games in the grid of more games. */
    osprel: setting('BYTEDANCE_OSPREL'),
    joltmere: setting('BYTEDANCE_JOLTMERE'),
    elderwyn: setting('BYTEDANCE_ELDERWYN'),
  },
  kuaishou: {
    ...idsOf('KUAISHOU'),
    subscription: setting('KUAISHOU_SUBSCRIPTION'),
    /** Who publishes the game, in the two lines that the start screen shows there. */
    publisher: setting('KUAISHOU_PUBLISHER'),
    brackenlea: setting('KUAISHOU_BRACKENLEA'),
  },
  wechat: { ...idsOf('WECHAT'), partner: setting('WECHAT_PARTNER') },
  qq: { ...idsOf('QQ'), partner: setting('QQ_PARTNER') },
  /** OPPO and vivo. */
  quickGame: { ...idsOf('QUICKGAME'), gameBanner: setting('QUICKGAME_GAMEBANNER') },
  /** The class of the Android app that plays videos for the game, and its method. */
  android: { hostClass: setting('ANDROID_CLASS'), videoMethod: setting('ANDROID_VIDEO') },
};

/** The address of a mini-game host's levels; empty: they come with the build. */
export function levelsAt(host: string): string {
  const { base, folder } = settings.levels;
  const place = folder || (base && `${base}${host}`);
  return place && !local ? `${place}/levelBundle/` : '';
}

/** Whether a service has what it needs; if not, the log says what is missing. */
export function isSet(value: string, service: string): boolean {
  if (!value) console.log(`Off in this build, for want of a setting: ${service}`);
  return Boolean(value);
}
