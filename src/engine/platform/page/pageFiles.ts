import { MissingFile, type FileSource } from '../../assets/files';

/** What the page has asked for before this script was there. */
const { firstFiles = {} } = globalThis as { firstFiles?: Record<string, Promise<Response>> };

/** What is asked for again is fetched anew. */
async function takeFirst(address: string): Promise<Response | null> {
  const answer = firstFiles[address];
  delete firstFiles[address];
  return (await answer?.catch(() => null)) ?? null;
}

/** Many servers send their page for a file that they don't have. */
const isFile = ({ ok, headers }: Response) => ok && !headers.get('content-type')?.startsWith('text/html');

async function fetchFile(address: string, options?: RequestInit): Promise<Response> {
  let response = (await takeFirst(address)) ?? (await fetch(address, options));
  // The browser may have kept what the server sent before the file was there.
  if (!isFile(response)) response = await fetch(address, { cache: 'reload' });
  if (isFile(response)) return response;
  const { status, statusText, url } = response;
  // A server that is out of order may still have it.
  if (status >= 500) throw new Error(`${status} ${statusText}: ${url}`);
  throw new MissingFile(`${status} ${statusText}, but not the file: ${url}`);
}

/** The page's server has them. */
export const pageFiles: FileSource = {
  // An index may have been built anew under its old name; all else is named by its content.
  json: async (address) => (await fetchFile(address, { cache: 'no-cache' })).json(),
  async image(address) {
    const file = await (await fetchFile(address)).blob();
    // Decodes off the main thread.
    return () => createImageBitmap(file);
  },
  async font(address, family) {
    // The page has asked for it already, but may have got something else.
    let source: string | ArrayBuffer | null = `url(${address})`;
    for (let tries = 3; tries > 0; tries--) {
      const face = source && (await new FontFace(family, source).load().catch(() => null));
      if (face) {
        document.fonts.add(face);
        return family;
      }
      source = await bytesOf(address).catch(() => null);
    }
    return null;
  },
};

/** A sound file, as it is. */
export const bytesOf = async (address: string): Promise<ArrayBuffer> => (await fetchFile(address)).arrayBuffer();
