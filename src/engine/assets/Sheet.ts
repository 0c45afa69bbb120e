import type { Image } from './files';

/** One image file with many pictures of a bundle. Where nothing is drawn there is no image, only its size. */
export class Sheet {
  constructor(
    readonly image: Image | null,
    readonly width: number,
    readonly height: number,
  ) {}
}
