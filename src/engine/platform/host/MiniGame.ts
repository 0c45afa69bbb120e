import { fingers } from '../../touch/fingers';
import type { Platform } from '../Platform';
import { system } from '../system';
import { view } from '../view';
import type { HostApi } from './HostApi';
import { HostFiles } from './HostFiles';
import { HostSound } from './HostSound';

/** A mini-game host: an app that gives the game a canvas and an object with calls, and no page. */
export class MiniGame implements Platform {
  /** The host's first canvas is the screen. */
  readonly canvas: HTMLCanvasElement;
  readonly files: HostFiles;
  readonly sound: HostSound;
  private isHidden = false;
  /** The frame that came while the game was hidden. */
  private waiting: (() => void) | null = null;

  constructor(private readonly host: HostApi) {
    this.canvas = this.createCanvas();
    this.files = new HostFiles(host);
    this.sound = new HostSound(host);
    const { platform, language } = host.getSystemInfoSync();
    if (platform === 'android' || platform === 'ios') system.os = platform;
    if (language) system.language = language.replace('_', '-');
    this.fit();
    host.onWindowResize?.(() => this.fit());
    host.onHide?.(() => this.hide());
    host.onShow?.(() => this.show());
    host.onAudioInterruptionEnd?.(() => this.sound.hold(this.isHidden));
    this.listen();
  }

  /** It tells nothing of itself, but whoever draws on it may want to listen. */
  readonly createCanvas = (): HTMLCanvasElement => {
    const canvas = this.host.createCanvas();
    canvas.addEventListener ??= () => undefined;
    canvas.removeEventListener ??= () => undefined;
    return canvas;
  };

  nextFrame(callback: (milliseconds: number) => void): void {
    const frame = () => {
      if (this.isHidden) this.waiting = frame;
      // Hosts tell the time of a frame each in their own way, or not at all.
      else callback(Date.now());
    };
    requestAnimationFrame(frame);
  }

  private fit(): void {
    const { windowWidth, windowHeight, screenWidth, screenHeight, pixelRatio } = this.host.getSystemInfoSync();
    view.resizeTo(windowWidth ?? screenWidth, windowHeight ?? screenHeight, pixelRatio);
  }

  private hide(): void {
    this.isHidden = true;
    this.sound.hold(true);
  }

  private show(): void {
    // Some hosts say so at the start too.
    if (!this.isHidden) return;
    this.isHidden = false;
    this.sound.hold(false);
    if (this.waiting) requestAnimationFrame(this.waiting);
    this.waiting = null;
  }

  private listen(): void {
    const { host } = this;
    const pass = (on: HostApi['onTouchStart'], tell: typeof fingers.down) =>
      on.call(host, ({ changedTouches }) => {
        for (const { identifier, clientX, clientY, screenX, screenY } of changedTouches) {
          tell(identifier, view.toScene(clientX ?? screenX, clientY ?? screenY));
        }
      });
    pass(host.onTouchStart, fingers.down);
    pass(host.onTouchMove, fingers.move);
    pass(host.onTouchEnd, fingers.up);
    pass(host.onTouchCancel, fingers.cancel);
  }
}
