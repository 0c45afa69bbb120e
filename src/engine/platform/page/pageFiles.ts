import type { FileSource } from '../../assets/files';

/** What the page has asked for before this script was there. */
const { firstFiles = {} } = globalThis as { firstFiles?: Record<string, Promise<Response>> };

/** What is asked for again is fetched anew. */
async function takeFirst(address: string): Promise<Response | null> {
  const answer = firstFiles[address];
  delete firstFiles[address];
  return (await answer?.catch(() => null)) ?? null;
}

/** Many servers send their page for a file that they don't have. */
async function fetchFile(address: string, options?: RequestInit): Promise<Response> {
  const response = (await takeFirst(address)) ?? (await fetch(address, options));
  const { ok, status, statusText, url, headers } = response;
  if (!ok) throw new Error(`${status} ${statusText}: ${url}`);
  if (headers.get('content-type')?.startsWith('text/html')) throw new Error(`A page instead of the file: ${url}`);
  return response;
}

/** The page's server has them. */
export const pageFiles: FileSource = {
  // An index may have been built anew under its old name; all else is named by its content.
  json: async (address) => (await fetchFile(address, { cache: 'no-cache' })).json(),
  // Decodes off the main thread.
  image: async (address) => createImageBitmap(await (await fetchFile(address)).blob()),
  font: async (address, family) => {
    for (let tries = 3; tries > 0; tries--) {
      const face = await new FontFace(family, `url(${address})`).load().catch(() => null);
      if (!face) continue;
      document.fonts.add(face);
      return family;
    }
    return null;
  },
};

/** A sound file, as it is. */
export const bytesOf = async (address: string): Promise<ArrayBuffer> => (await fetchFile(address)).arrayBuffer();
