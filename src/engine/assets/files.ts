/** A decoded picture, as graphics chips take it. */
export type Image = ImageBitmap | HTMLImageElement;

/** Where the files of bundles come from: a server, a package, or a folder where there is neither. */
export interface FileSource {
  json(address: string): Promise<unknown>;
  /** null where nothing is drawn. */
  image(address: string): Promise<Image | null>;
  /** Makes a typeface known where texts are drawn. Answers the family's name there; null when it does not load. */
  font?(address: string, family: string): Promise<string | null>;
}

export const files = {
  /** Brought by the platform. */
  source: {} as FileSource,
  /** The folder of the build's own bundles. */
  base: 'assets/',
};
