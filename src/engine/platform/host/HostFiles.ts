import type { FileSource, Image } from '../../assets/files';
import { Shared } from '../../assets/Shared';
import type { HostApi } from './HostApi';

/** Each folder in it is a package of its own, which the host fetches when it is first needed. */
const PACKAGES = 'packages/';

/** Files that came with the game, by their paths, and files of a server by their addresses. */
export class HostFiles implements FileSource {
  private readonly packages = new Shared<unknown>();

  constructor(private readonly host: HostApi) {}

  async json(address: string): Promise<unknown> {
    // Hosts keep a game from reading its files of some other kinds.
    const path = address.replace(/\.json$/, '.txt');
    const content = await (/^https?:/.test(path) ? this.download(path) : this.read(path));
    return typeof content === 'string' ? JSON.parse(content) : content;
  }

  async image(address: string): Promise<() => Promise<Image>> {
    await this.fetchPackageOf(address);
    return () => this.open(address);
  }

  private async open(address: string): Promise<Image> {
    const image = this.host.createImage();
    await new Promise<unknown>((resolve, reject) => {
      image.onload = resolve;
      image.onerror = () => reject(new Error(`${address} is no picture`));
      image.src = address;
    });
    return image;
  }

  async font(address: string): Promise<string | null> {
    return this.host.loadFont?.(address) ?? null;
  }

  /** Scripts in it have run when this resolves. */
  fetchPackage(name: string): Promise<unknown> {
    return this.packages.get(name, () => {
      return new Promise((success, fail) => this.host.loadSubpackage!({ name, success, fail }));
    });
  }

  private async fetchPackageOf(path: string): Promise<void> {
    if (path.startsWith(PACKAGES)) await this.fetchPackage(path.split('/')[1]!);
  }

  private async read(filePath: string): Promise<string> {
    await this.fetchPackageOf(filePath);
    return new Promise((resolve, fail) => {
      const success = ({ data }: { data: string }) => resolve(data);
      this.host.getFileSystemManager().readFile({ filePath, encoding: 'utf8', success, fail });
    });
  }

  private download(url: string): Promise<unknown> {
    return new Promise((resolve, reject) => {
      const success = ({ statusCode, data }: { statusCode: number; data: unknown }) => {
        if (statusCode === 200) resolve(data);
        else reject(new Error(`${url}: ${statusCode}`));
      };
      this.host.request({ url, success, fail: reject });
    });
  }
}
