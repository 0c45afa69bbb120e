import { system } from '#engine';

/** Browsers name the script that did not load. Safari doesn't: there the page itself tells whether the server is there. */
function addressIn({ message }: Error): string | undefined {
  return /https?:\S+/.exec(message)?.[0] ?? (message.includes('module script') ? location.href : undefined);
}

/** The server answers, but not with the file. Many send their page instead. */
async function isGone(address: string): Promise<boolean> {
  const { ok, status, headers } = await fetch(address, { cache: 'no-store' });
  return status < 500 && (!ok || headers.get('content-type')?.startsWith('text/html') === true);
}

/**
 * Scripts and pictures are named by their content, so an update takes away what an open page will ask for. The page then comes
 * again by itself, and goes on in the same level.
 */
class Renewal {
  /** The name of the level that was opened last. */
  private level = '';
  /** The level for which this page has come again, until it is opened. */
  private resumed = '';
  private isSecondTry = false;

  open(level: string): void {
    this.level = level;
    this.isSecondTry = level === this.resumed;
    this.resumed = '';
  }

  /** Something did not load. Resolves if the page stays. */
  async after(error: unknown): Promise<void> {
    // A file that is missing for good brings the page again once, and then only after another tap.
    if (!system.isBrowser || !this.level || this.isSecondTry) return;
    const address = addressIn(error as Error);
    // Whoever is offline would lose the game with its page.
    if (!address || !(await isGone(address).catch(() => false))) return;
    history.replaceState({ level: this.level }, '');
    location.reload();
    await new Promise(() => {});
  }

  /** The level to go on in; the next visit begins with the selection, as ever. */
  takeLevel(): string {
    if (!system.isBrowser || !history.state?.level) return '';
    this.resumed = history.state.level;
    history.replaceState(null, '');
    return this.resumed;
  }
}

export const renewal = new Renewal();
