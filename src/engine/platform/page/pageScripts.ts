import { bytesOf } from './pageFiles';

/**
 * Loads scripts that come later. Browsers keep what a server has sent in place of one, and don't tell which of them is missing: so
 * each that was asked for is read like any other file.
 */
export async function loadScripts(load: () => Promise<unknown>): Promise<void> {
  performance.clearResourceTimings();
  try {
    await load();
  } catch (error) {
    console.error(error);
    const asked = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    await Promise.all(asked.map(({ name }) => bytesOf(name)));
    await load();
  }
}
