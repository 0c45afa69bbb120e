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

class Memory implements TextStore {
  private readonly texts = new Map<string, string>();

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }
  setItem(key: string, text: string): void {
    this.texts.set(key, text);
  }
}

/** Keeps texts on the player's device; where that has no room for them, as long as the run. */
export const textStore: TextStore = pageStorage() ?? quickGameStorage() ?? new Memory();
