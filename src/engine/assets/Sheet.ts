/** One image file with many pictures of a bundle. Where nothing is drawn there is no image, only its size. */
export class Sheet {
  /** Its bundle has let go of it. What still shows a picture of it may go on; nothing new will. */
  released = false;

  constructor(
    readonly image: ImageBitmap | null,
    readonly width: number,
    readonly height: number,
  ) {}
}
