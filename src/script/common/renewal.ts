import { system } from '#engine';
import type { LvInfo } from '../base/LvInfo';
import { storage } from './storage';

/** What only the open page knows of the menus. */
interface Menus {
  /** The page of the level selection. */
  page: number;
  /** Whether there is a streamer's list, what it holds, and whether it is being played. */
  hasLive: boolean;
  live: readonly LvInfo[];
  isLiveing: boolean;
}

/** What a page takes along when it comes again. One version of the game packs it, another unpacks it. */
interface Luggage extends Menus {
  /** The name of the level that is open; empty in the menus. */
  level: string;
  unkept: typeof storage.unkept;
}

/** Browsers name the script that did not load. Safari doesn't: there the page itself tells whether the server is there. */
function addressIn({ message }: Error): string | undefined {
  return /https?:\S+/.exec(message)?.[0] ?? (message.includes('module script') ? location.href : undefined);
}

/** The server answers, but not with the file. Many send their page instead. */
async function isGone(address: string): Promise<boolean> {
  const { ok, status, headers } = await fetch(address, { cache: 'no-store' });
  return status < 500 && (!ok || headers.get('content-type')?.startsWith('text/html') === true);
}

const packed = (): Luggage | null => globalThis.history?.state?.luggage ?? null;

/** A frame that its page has shut off from everything forgets its history as well: it would come again for ever. */
const canComeAgain = () => system.isBrowser && origin !== 'null';

/**
 * Scripts and pictures are named by their content, so an update takes away what an open page will ask for. The page then comes
 * again by itself, and goes on where it was.
 */
class Renewal {
  tellMenus = (): Menus => ({ page: 1, hasLive: false, live: [], isLiveing: false });

  /** The name of the level that was opened last; empty in the menus. */
  private level = '';
  /** The level for which this page has come again, until it is opened. */
  private resumed = '';
  private isSecondTry = false;
  private readonly hasComeAgain: boolean;

  constructor() {
    const luggage = packed();
    this.hasComeAgain = luggage !== null;
    storage.takeOver(luggage?.unkept ?? []);
  }

  open(level: string): void {
    this.level = level;
    this.isSecondTry = level === this.resumed;
    this.resumed = '';
  }

  /** Something did not load. Resolves if the page stays. */
  async after(error: unknown, isNeeded = this.level !== ''): Promise<void> {
    // A file that is missing for good brings the page again once, and then only after another tap on a level that needs it.
    if (!canComeAgain() || (isNeeded ? this.isSecondTry : this.hasComeAgain)) return;
    const address = addressIn(error as Error);
    // Whoever is offline would lose the game with its page.
    if (!address || !(await isGone(address).catch(() => false))) return;
    const luggage: Luggage = { ...this.tellMenus(), level: this.level, unkept: storage.unkept };
    history.replaceState({ luggage }, '');
    location.reload();
    await new Promise(() => {});
  }

  /** The selection opens. Tells how it was if the page has come again; the next visit begins anew, as ever. */
  unpack(): Luggage | null {
    const luggage = packed();
    this.level = '';
    this.resumed = luggage?.level ?? '';
    if (luggage) history.replaceState(null, '');
    return luggage;
  }
}

export const renewal = new Renewal();
