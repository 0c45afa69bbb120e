/** Where the files of bundles come from: the page's server, or a folder where there is no page. */
export interface FileSource {
  json(address: string): Promise<unknown>;
  /** The decoded image; null where nothing is drawn. */
  image(address: string): Promise<ImageBitmap | null>;
  bytes(address: string): Promise<ArrayBuffer>;
  /** Makes a typeface known under a name, where texts are drawn. */
  font?(family: string, address: string): Promise<void>;
}

async function fetchFile(address: string, options?: RequestInit): Promise<Response> {
  const response = await fetch(address, options);
  if (!response.ok) throw new Error(`${address}: ${response.status} ${response.statusText}`);
  return response;
}

const pageFiles: FileSource = {
  // An index may have been built anew under its old name; all else is named by its content.
  json: async (address) => (await fetchFile(address, { cache: 'no-cache' })).json(),
  // Decodes off the main thread.
  image: async (address) => createImageBitmap(await (await fetchFile(address)).blob()),
  bytes: async (address) => (await fetchFile(address)).arrayBuffer(),
  font: async (family, address) => {
    for (let tries = 3; tries > 0; tries--) {
      const face = await new FontFace(family, `url(${address})`).load().catch(() => null);
      if (face) return void document.fonts.add(face);
    }
    console.warn(`The typeface ${family} does not load: the game goes on in another one`);
  },
};

export const files = {
  source: pageFiles,
  /** The folder of the build's own bundles. */
  base: 'assets/',
};
