import { GAME_TYPE_ENUM } from './EnumIndex';

const { OSPREL, DROVANE, HOLLISK, MARROWAY } = GAME_TYPE_ENUM;

/** They play with Osprel's screens; their catalogue and logo lie in a home bundle of their own. */
const GUESTS_OF_OSPREL = [DROVANE, HOLLISK, MARROWAY];

interface BundleNames {
  home: string;
  /** The guest's own; the others have all in one. */
  homeExtra: string | null;
  game: string;
}

/** The bundles that a game type plays with. */
export function bundleNames(type: GAME_TYPE_ENUM): BundleNames {
  const isGuest = GUESTS_OF_OSPREL.includes(type);
  const host = isGuest ? OSPREL : type;
  return { home: `HomeAssets_${host}`, homeExtra: isGuest ? `HomeAssets_${type}` : null, game: `GameAssets_${host}` };
}
