/*
 * The first read of a name goes to disk and later ones to a map, while writes go to both, so what
 * another process changes in a file already read stays unseen.
 */
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { readJson, writeWhole } from './files';

/** Keeps records by name, each in a file of its own. */
export class Memory<T extends object> {
  private readonly known = new Map<string, T | null>();

  constructor(private readonly folder: string) {}

  get names(): string[] {
    return existsSync(this.folder) ? readdirSync(this.folder).map((file) => file.replace('.json', '')) : [];
  }

  get(name: string): T | null {
    // A missing file is remembered as null, so `has`, not the value, tells whether the disk was
    // asked.
    if (!this.known.has(name)) this.known.set(name, readJson<T>(this.fileOf(name)));
    return this.known.get(name)!;
  }

  set(name: string, record: T): void {
    this.known.set(name, record);
    writeWhole(this.fileOf(name), JSON.stringify(record));
  }

  forget(name: string): void {
    this.known.delete(name);
    rmSync(this.fileOf(name), { force: true });
  }

  private fileOf(name: string): string {
    return join(this.folder, `${name}.json`);
  }
}
