import type { SoundRecipe } from '../audio/recipes';
import type { NodeData } from '../scene/Prefab';
import type { FontMeasures } from '../widgets/font';

/** What the game reads first, from bundles.json. */
export interface BundleList {
  /** The folders of the build's own bundles, by name. */
  folders: Record<string, string>;
  /** The game's typeface, cut to what its texts need. */
  font: { file: string; measures: FontMeasures };
}

/** What a bundle's index.json tells. Asset names are arbitrary text; files have names of the build's choice. */
export interface BundleIndex {
  name: string;
  assets: Record<string, AssetEntry>;
  sheets: SheetEntry[];
}

interface SheetEntry {
  file: string;
  width: number;
  height: number;
}

/** x, y (from the top), width, height */
type Box = [number, number, number, number];

export interface PictureEntry {
  type: 'picture';
  /** The number of its sheet, and the place in it in pixels. */
  sheet: number;
  region: Box;
  /** Width and height in design units, with the transparent border that the sheet leaves out. */
  size: [number, number];
  /** Where the region lies in the picture, in design units, if it is not the whole. */
  trim?: Box;
}

/** References to other assets are paths in the same bundle, or "bundle:path". */
export type AssetEntry =
  | PictureEntry
  | { type: 'prefab'; root: NodeData; assets: string[] }
  | { type: 'json'; json: unknown }
  | { type: 'sound'; seconds: number; recipe?: SoundRecipe; file?: string }
  /** `pictures` leads from the paths of its attachments to picture assets. */
  | { type: 'skeleton'; data: unknown; pictures: Record<string, string> }
  | { type: 'clip'; data: unknown; pictures: Record<string, string> };

/** The numbers of the sheets with the pictures of an asset, and of all that it uses in its bundle. */
export function sheetsOf(index: BundleIndex, path: string): number[] {
  const asset = index.assets[path];
  if (asset?.type === 'picture') return [asset.sheet];
  if (asset?.type === 'prefab') return asset.assets.flatMap((each) => sheetsOf(index, each));
  return asset && 'pictures' in asset ? Object.values(asset.pictures).flatMap((each) => sheetsOf(index, each)) : [];
}
