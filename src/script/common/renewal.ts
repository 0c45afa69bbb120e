import { MissingFile } from '#engine';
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

/** While a server is being updated it may have nothing at all, or a notice in place of everything. */
async function serverHasGame(): Promise<boolean> {
  const page = await fetch(location.href, { cache: 'reload' });
  return page.ok && (await page.text()).includes('id="game"');
}

const packed = (): Luggage | null => globalThis.history?.state?.luggage ?? null;

const MINUTE = 60_000;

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
  /** When this page has come again, if it has. */
  private readonly cameAgain: number;

  constructor() {
    const luggage = packed();
    this.cameAgain = luggage ? Date.now() : -Infinity;
    storage.takeOver(luggage?.unkept ?? []);
  }

  open(level: string): void {
    this.level = level;
    this.isSecondTry = level === this.resumed;
    this.resumed = '';
  }

  /** Something did not load that the player has asked for, or that comes by itself. Resolves if the page stays. */
  async after(error: unknown, isAsked = true): Promise<void> {
    if (!(error instanceof MissingFile)) return;
    // A frame that its page has shut off from everything forgets its history as well: it would come again for ever.
    if (origin === 'null') return;
    // A file that is missing for good brings the page again once, and then only after another tap on what needs it.
    const rests = Date.now() - this.cameAgain < (isAsked ? 5 : 60) * MINUTE;
    if (isAsked && this.level ? this.isSecondTry : rests) return;
    // A page that comes again from a server without the game would be lost.
    if (!(await serverHasGame().catch(() => false))) return;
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
