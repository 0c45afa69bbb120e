/** Something loaded from a bundle. Its name is the last part of its path. */
export abstract class Asset {
  constructor(readonly name: string) {}
}

export class JsonAsset extends Asset {
  constructor(
    name: string,
    readonly json: unknown,
  ) {
    super(name);
  }
}
