import { Rect } from '../math';
import { Asset } from './Asset';
import type { PictureEntry } from './BundleIndex';
import type { Sheet } from './Sheet';

/** A picture: its size in design units and its place in a sheet. */
export class SpriteFrame extends Asset {
  readonly width: number;
  readonly height: number;
  /** In pixels of the sheet, y from the top. */
  readonly region: Rect;
  /** Where the region lies in the picture, in design units and from the top: the sheet leaves out empty borders. */
  readonly trim: Rect;

  constructor(
    name: string,
    readonly sheet: Sheet,
    { region, size: [width, height], trim = [0, 0, width, height] }: Pick<PictureEntry, 'region' | 'size' | 'trim'>,
  ) {
    super(name);
    this.width = width;
    this.height = height;
    this.region = new Rect(...region);
    this.trim = new Rect(...trim);
  }
}
