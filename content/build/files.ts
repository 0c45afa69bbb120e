import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** A short name for a value, the same as long as the value is. */
export function hashOf(value: unknown): string {
  return createHash('sha256').update(JSON.stringify(value)).digest('hex').slice(0, 16);
}

/** Several builds may run at once, and the page reads along: a file is there whole or not at all. */
export function writeWhole(file: string, content: string | Uint8Array): void {
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

export function readJson<T>(file: string): T | null {
  return existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as T) : null;
}

/** Removes what is no longer named. A page that is open still asks for what it was told of, so that stays for an hour. */
export function removeOld(folder: string, ending: string, named: readonly string[]): void {
  for (const name of readdirSync(folder)) {
    const file = join(folder, name);
    const isOld = () => Date.now() - (statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0) > 3_600_000;
    if (name.endsWith(ending) && !named.includes(name) && isOld()) rmSync(file, { force: true });
  }
}
