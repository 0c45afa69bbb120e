import type { HostApi, HostPlayer } from '../../../src/engine/platform/host/HostApi';

// The game's own scope will be without these.
const { fetch, createImageBitmap, OffscreenCanvas, FontFace } = globalThis;
/**
 * A worker keeps its font set on the global scope and not on a document, so the cast tells the
 * type checker that it is there.
 */
const { fonts } = globalThis as unknown as { fonts: FontFaceSet };

type Canvas = ReturnType<HostApi['createCanvas']>;
type OnTouch = Parameters<HostApi['onTouchStart']>[0];

/** A sound that the phone was asked to play. */
class FakePlayer implements HostPlayer {
  src = '';
  loop = false;
  volume = 1;
  startTime = 0;
  /**
   * The worker takes a player for which this and loop are both true as the music that is heard.
   */
  isPlaying = false;

  play(): void {
    this.isPlaying = true;
  }
  pause(): void {
    this.isPlaying = false;
  }
  stop(): void {
    this.isPlaying = false;
  }
  destroy(): void {
    this.isPlaying = false;
  }
  /**
   * Listeners are dropped, so a sound here does not end by itself: isPlaying stays true until
   * pause, stop or destroy.
   */
  onEnded(): void {}
  onError(): void {}
}

export interface Phone {
  canvas: OffscreenCanvas;
  width: number;
  height: number;
  /** Where the package lies, and the files in it that this host knows. */
  folder: string;
  manifest: string;
  /**
   * The main package's script. A subpackage needs one of the same name in its root, since
   * loadSubpackage puts the root and this together.
   */
  entry: string;
  /** The address for which a server stands in, and that server's. */
  server: readonly [string, string];
}

/** What a phone does for a game in a mini-game host, and no more: there is no page. */
export class FakeDevice {
  readonly players: FakePlayer[] = [];
  /**
   * Holds the very buffers that the game passed to writeFileSync, by path; the length of the music
   * is read from them.
   */
  readonly written = new Map<string, ArrayBuffer>();
  readonly env = { USER_DATA_PATH: 'user:/' };
  private packages: { name: string; root: string }[] = [];
  private readonly fetched = new Set<string>();
  /**
   * One listener for each kind of touch: registering again replaces the one before.
   */
  private readonly touches = new Map<string, OnTouch>();
  private hasScreen = false;
  private family: string | null = null;

  constructor(private readonly phone: Phone) {}

  /** Hosts answer some calls at once; here that needs some time before the game starts. */
  async prepare(): Promise<void> {
    const { folder, manifest } = this.phone;
    const { subpackages, subPackages } = await (await fetch(`${folder}/${manifest}`)).json();
    // Manifests spell this key in two ways. One of them must be there, because open and
    // loadSubpackage search the list.
    this.packages = subpackages ?? subPackages;
    const typeface = await fetch(`${folder}/assets/font.ttf`);
    fonts.add(await new FontFace('Host Face', await typeface.arrayBuffer()).load());
    this.family = 'Host Face';
  }

  createCanvas(): Canvas {
    // The first canvas that the game asks for is the one on the screen. Later ones start at 1 by 1
    // and are off the screen.
    const canvas = this.hasScreen ? new OffscreenCanvas(1, 1) : this.phone.canvas;
    this.hasScreen = true;
    for (const name of ['addEventListener', 'removeEventListener']) {
      // An own property that is undefined hides the method inherited from EventTarget. It is
      // writable so that the game can still put a function of its own there.
      Object.defineProperty(canvas, name, { value: undefined, writable: true });
    }
    return canvas as unknown as Canvas;
  }

  createImage(): HTMLImageElement {
    // The image is itself a canvas onto which the picture is painted later, so it can be drawn
    // like an image although a worker has no image elements.
    const image = Object.assign(new OffscreenCanvas(1, 1), { onload: () => {}, onerror: () => {} });
    const load = async (path: string) => {
      const picture = await createImageBitmap(await (await this.open(path)).blob());
      // The size comes before the drawing, since setting it clears a canvas.
      Object.assign(image, { width: picture.width, height: picture.height });
      image.getContext('2d')!.drawImage(picture, 0, 0);
    };
    // Setting src starts the load. The handlers are looked up only when it settles, so they may be
    // assigned after src. A path that open refuses ends in onerror.
    Object.defineProperty(image, 'src', { set: (path: string) => load(path).then(() => image.onload(), () => image.onerror()) });
    return image as unknown as HTMLImageElement;
  }

  /** Relative paths are wrong, and so is a package that has not been fetched. */
  private async open(path: string): Promise<Response> {
    const { folder, server } = this.phone;
    const isClosed = this.packages.some(({ name, root }) => path.startsWith(root) && !this.fetched.has(name));
    // Refuses a path that starts with a dot or a slash, and one that ends in .js or .json:
    // "./a.png", "/a.png" and "game.json" all fail, while "assets/a.png" passes once its package
    // is there.
    if (isClosed || /^[./]|\.js(on)?$/.test(path)) throw new Error(`The game may not read ${path}`);
    // For an https address the first string of the server pair is replaced by the second, and the
    // rest of the path stays. Other paths are looked up in the phone's folder.
    const answer = await fetch(/^https:/.test(path) ? path.replace(...server) : `${folder}/${path}`);
    if (!answer.ok) throw new Error(`There is no ${path}`);
    return answer;
  }

  getFileSystemManager(): ReturnType<HostApi['getFileSystemManager']> {
    return {
      readFile: ({ filePath, success, fail }) => {
        this.open(filePath).then(async (file) => success({ data: await file.text() }), fail);
      },
      writeFileSync: (path, data) => void this.written.set(path, data),
    };
  }

  request({ url, success, fail }: Parameters<HostApi['request']>[0]): void {
    this.open(url).then(async (answer) => success({ statusCode: answer.status, data: await answer.json() }), fail);
  }

  loadFont(): string | null {
    return this.family;
  }

  loadSubpackage({ name, success, fail }: Parameters<NonNullable<HostApi['loadSubpackage']>>[0]): void {
    const { folder, entry } = this.phone;
    const wanted = this.packages.find((each) => each.name === name);
    if (!wanted) return fail(`There is no package ${name}`);
    // Marked before the import, so that the package's own script can already read its files while
    // it runs.
    this.fetched.add(name);
    import(/* @vite-ignore */ `${folder}/${wanted.root}${entry}`).then(success, fail);
  }

  createInnerAudioContext(): HostPlayer {
    const player = new FakePlayer();
    this.players.push(player);
    return player;
  }

  onTouchStart(listener: OnTouch): void {
    this.touches.set('down', listener);
  }
  onTouchMove(listener: OnTouch): void {
    this.touches.set('move', listener);
  }
  onTouchEnd(listener: OnTouch): void {
    this.touches.set('up', listener);
  }
  onTouchCancel(): void {}

  /** A finger on the screen. */
  touch(kind: 'down' | 'move' | 'up', identifier: number, screenX: number, screenY: number): void {
    // The game must have registered a listener for this kind, or the call throws. Each event
    // carries one finger, in screen coordinates.
    this.touches.get(kind)!({ changedTouches: [{ identifier, screenX, screenY }] });
  }
}
