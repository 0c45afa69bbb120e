/** A decoded picture, as graphics chips take it. */
export type Image = ImageBitmap | HTMLImageElement;

/** Opens a picture whose file is there. Open, it takes a hundred times the room. */
export type PackedImage = () => Promise<Image | null>;

/** Whoever should have a file answers, but with something else. */
export class MissingFile extends Error {}

/** Where the files of bundles come from: a server, a package, or a folder where there is neither. */
export interface FileSource {
  json(address: string): Promise<unknown>;
  /** Fetches the file of a picture. It opens to null where nothing is drawn. */
  image(address: string): Promise<PackedImage>;
  /** Makes a typeface known where texts are drawn. Answers the family's name there; null when it does not load. */
  font?(address: string, family: string): Promise<string | null>;
}

export const files = {
  /** Brought by the platform. */
  source: {} as FileSource,
  /** The folder of the build's own bundles. */
  base: 'assets/',
};
