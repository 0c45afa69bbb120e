import { existsSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { hashOf, readJson, writeWhole } from './files';
import type { Imports } from './modules';

/** Knows what each sheet uses, and so whether anything of it has changed since it was last read. */
export class SourceFiles {
  private readonly hashes = new Map<string, string>();
  private readonly imports: Imports;

  /** Whatever else a state changes with comes as a text. */
  constructor(
    private readonly root: string,
    private readonly memory: string,
    private readonly rest: string,
  ) {
    this.imports = readJson<Imports>(memory) ?? {};
  }

  learn(imports: Imports): void {
    Object.assign(this.imports, imports);
    writeWhole(this.memory, JSON.stringify(this.imports));
  }

  /** Changes with any of the files and with all that they use, but for what lies in a folder that doesn't matter. */
  stateOf(files: readonly string[], but = 'node_modules'): string {
    const all = new Set(files.map((file) => relative(this.root, file)));
    for (const file of all) for (const used of this.imports[file] ?? []) all.add(used);
    return hashOf([this.rest, [...all].filter((file) => !file.startsWith(but)).sort().map((file) => this.hashOf(file))]);
  }

  private hashOf(file: string): string {
    const known = this.hashes.get(file);
    if (known) return known;
    const path = join(this.root, file);
    const hash = existsSync(path) ? hashOf(readFileSync(path, 'utf8')) : 'gone';
    this.hashes.set(file, hash);
    return hash;
  }
}
