import { sizeOf, type Files } from './bundles';
import type { Host } from './hosts';

/** The game knows this folder: the host fetches each one in it when something of it is needed. */
const LATER = 'packages';

const within = (folder: string, files: Files): Files =>
  Object.fromEntries(Object.entries(files).map(([path, file]) => [`${folder}/${path}`, file]));

/** What a host gets, in the making. */
export class Package {
  /** What the player waits for before there is anything to see. */
  readonly first: Files = {};
  /** What is fetched when it is needed, by name. */
  private readonly later: Record<string, Files> = {};
  /** Where the game finds its bundles. */
  readonly folders: Record<string, string> = {};

  constructor(private readonly host: Host) {}

  get all(): Files {
    return Object.assign({}, this.first, ...Object.entries(this.later).map(([name, files]) => within(`${LATER}/${name}`, files)));
  }

  /** As the host is told of them. */
  get packages(): { name: string; root: string }[] {
    return Object.keys(this.later).map((name) => ({ name, root: `${LATER}/${name}/` }));
  }

  /** A bundle may have several names. */
  addFirst(names: readonly string[], folder: string, files: Files): void {
    for (const name of names) this.folders[name] = `assets/${folder}`;
    Object.assign(this.first, within(`assets/${folder}`, files));
  }

  addLater(to: string, name: string, files: Files): void {
    this.folders[name] = `${LATER}/${to}/${name}`;
    Object.assign(this.open(to), within(name, files));
  }

  addScript(to: string, script: string): void {
    this.open(to)[this.host.entry] = script;
  }

  /** No package is larger than what may come first, so that nobody waits long for any. */
  hasRoom(to: string, files: Files): boolean {
    return sizeOf(this.open(to)) + sizeOf(files) <= this.host.limits.first;
  }

  /** Hosts want a script in each. */
  private open(name: string): Files {
    return (this.later[name] ??= { [this.host.entry]: '// Nothing to run\n' });
  }
}
