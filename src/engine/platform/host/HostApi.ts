/** How a host answers a call that takes time. */
interface Answer<T = unknown> {
  success(result: T): void;
  fail(error: unknown): void;
}

interface HostTouch {
  identifier: number;
  /** In the window; hosts whose game always fills the screen know only places on the screen. */
  clientX?: number;
  clientY?: number;
  screenX: number;
  screenY: number;
}

type OnTouch = (listener: (event: { changedTouches: HostTouch[] }) => void) => void;

/** Plays one sound file. */
export interface HostPlayer {
  src: string;
  loop: boolean;
  volume: number;
  startTime: number;
  play(): void;
  pause(): void;
  stop(): void;
  destroy(): void;
  onEnded(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
}

/** What the engine asks of a mini-game host. Not every host is known to have the calls that may be missing. */
export interface HostApi {
  /** The first one is the screen. */
  createCanvas(): HTMLCanvasElement;
  createImage(): HTMLImageElement;

  getSystemInfoSync(): {
    windowWidth?: number;
    windowHeight?: number;
    screenWidth: number;
    screenHeight: number;
    pixelRatio: number;
    platform?: string;
    language?: string;
  };
  onWindowResize?(listener: () => void): void;
  onShow?(listener: () => void): void;
  onHide?(listener: () => void): void;

  onTouchStart: OnTouch;
  onTouchMove: OnTouch;
  onTouchEnd: OnTouch;
  onTouchCancel: OnTouch;

  /** Web Audio suits short sounds. */
  createInnerAudioContext(options?: { useWebAudioImplement: boolean }): HostPlayer;
  onAudioInterruptionEnd?(listener: () => void): void;

  env: { USER_DATA_PATH: string };
  getFileSystemManager(): {
    readFile(options: { filePath: string; encoding: 'utf8' } & Answer<{ data: string }>): void;
    writeFileSync(path: string, data: ArrayBuffer): void;
  };
  request(options: { url: string } & Answer<{ statusCode: number; data: unknown }>): void;
  /** Answers the family's name. */
  loadFont?(path: string): string | null;
  loadSubpackage?(options: { name: string } & Answer): void;
}
