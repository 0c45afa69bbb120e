/** Keeps texts on the player's device. Without a page's storage they last as long as the run. */
interface LocalStore {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
}

class Memory implements LocalStore {
  private readonly texts = new Map<string, string>();

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }
  setItem(key: string, text: string): void {
    this.texts.set(key, text);
  }
}

function pageStorage(): LocalStore | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    // A page that may not store anything throws at the mere mention.
    return null;
  }
}

export const localStore: LocalStore = pageStorage() ?? new Memory();
