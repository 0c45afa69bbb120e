import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FileSource } from '#engine';

/** Reads what the content build has written, at once; images stay closed, since nothing is drawn. */
export function diskFiles(folder: string): FileSource {
  return {
    json: async (address) => JSON.parse(readFileSync(join(folder, address), 'utf8')) as unknown,
    image: async () => async () => null,
  };
}
