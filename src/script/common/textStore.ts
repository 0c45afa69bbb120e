import { hosts } from '../base/hosts';

interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
}

function pageStorage(): TextStore | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    // A page that may not store anything throws at the mere mention.
    return null;
  }
}

/** OPPO and vivo imitate a page's storage, or have only their own. */
function quickGameStorage(): TextStore | null {
  const host = hosts.quickGame;
  if (typeof host?.getStorageSync !== 'function' || typeof host.setStorageSync !== 'function') return null;
  return {
    getItem: (key) => host.getStorageSync!({ key }) ?? null,
    setItem: (key, value) => host.setStorageSync!({ key, value }),
  };
}

/** Keeps texts on the player's device. Some have no place for them. */
export const textStore: TextStore | null = pageStorage() ?? quickGameStorage();
