/*
 * Stands in for a mini-game host in memory: the game calls the host's methods, and the test sets
 * the answers and reads what was asked. Callbacks mostly run at once, but dialogs and videos stay
 * open until the test answers or closes them, and requests really go out to the network. Listeners
 * for showing and hiding pile up until quit(), which ends one run of the game while the storage
 * stays for the next.
 */
import type {
  BannerAd,
  CloseResult,
  HostError,
  HostRequest,
  InterstitialAd,
  LoginApi,
  ShareCard,
  SystemInfo,
  VideoAd,
} from '#script/base/hosts';

// The game's own scope may be without it.
const send = globalThis.fetch;
/**
 * A plain object, not an Error, so it has no stack or message field.
 */
const REFUSED: HostError = { errMsg: 'refused', errNo: 1 };

/** A rewarded video that the test watches, leaves, or has fail. */
class FakeVideo implements VideoAd {
  isOnScreen = false;
  timesShown = 0;
  timesLoaded = 0;
  refusesShow = false;
  refusesLoad = false;
  private closeListeners: ((result?: CloseResult) => void)[] = [];
  private errorListeners: ((error: HostError) => void)[] = [];

  async load(): Promise<void> {
    this.timesLoaded += 1;
    if (this.refusesLoad) throw REFUSED;
  }

  async show(): Promise<void> {
    // A refused show counts for nothing: the video is not on screen and timesShown stays as it
    // was. The error listeners aren't told either; that takes fail().
    if (this.refusesShow) throw REFUSED;
    this.isOnScreen = true;
    this.timesShown += 1;
  }

  onClose(listener: (result?: CloseResult) => void): void {
    this.closeListeners.push(listener);
  }

  onError(listener: (error: HostError) => void): void {
    this.errorListeners.push(listener);
  }

  /**
   * Passes the result on as given, so a test decides whether the video was watched to its end, or
   * leaves the result out.
   */
  close(result?: CloseResult): void {
    this.isOnScreen = false;
    for (const listener of this.closeListeners) listener(result);
  }

  fail(): void {
    for (const listener of this.errorListeners) listener(REFUSED);
  }
}

class FakeBanner implements BannerAd {
  isOnScreen = false;
  /**
   * The game's listener replaces this, and the test then calls it to report a new size.
   */
  resize: (size?: { width: number; height: number }) => void = () => {};

  constructor(readonly style: BannerAd['style']) {}

  async show(): Promise<void> {
    this.isOnScreen = true;
  }

  hide(): void {
    this.isOnScreen = false;
  }

  onLoad(): void {}
  onError(): void {}

  onResize(listener: (size?: { width: number; height: number }) => void): void {
    this.resize = listener;
  }
}

type Modal = Parameters<LoginApi['showModal']>[0];

/** What the mini-game hosts have in common. The storage outlives the game, as on a real host. */
export class FakeHost implements LoginApi {
  readonly storage = new Map<string, unknown>();
  video = new FakeVideo();
  banner: FakeBanner | null = null;
  /** The dialog on screen. */
  modal: Modal | null = null;
  refusesModal = false;
  readonly toasts: string[] = [];
  readonly shared: ShareCard[] = [];
  /** What the device felt. */
  readonly vibrations: string[] = [];
  system: SystemInfo = { screenWidth: 400, screenHeight: 800 };
  loginCode = 'login code';
  private showListeners: ((launch?: { launch_from?: string; location?: string }) => void)[] = [];
  private hideListeners: (() => void)[] = [];

  getStorageSync(key: string): unknown {
    // A missing key reads as an empty text, never as undefined. Stored values such as 0 or false
    // come back as they are.
    return this.storage.get(key) ?? '';
  }

  setStorageSync(key: string, value: unknown): void {
    this.storage.set(key, value);
  }

  getSystemInfoSync(): SystemInfo {
    return this.system;
  }

  /** Goes out to the network, as the host's own call does, and reads JSON answers for the game. */
  request({ url, method, header, data, success, fail }: HostRequest): void {
    const answered = async () => {
      const response = await send(url, { method, headers: header, body: JSON.stringify(data) });
      const text = await response.text();
      // An answer that isn't JSON is passed on as plain text and still counts as a success.
      try {
        return JSON.parse(text);
      } catch {
        return text;
      }
    };
    // fail runs only when no answer could be read; the HTTP status isn't looked at. As both
    // callbacks go into one then(), an error thrown inside success doesn't call fail as well.
    answered().then(
      (answer) => success?.({ data: answer }),
      () => fail?.(REFUSED),
    );
  }

  createRewardedVideoAd(_options: { adUnitId: string }): FakeVideo {
    // Asking again gives the same video until quit(), so listeners added by each caller add up on
    // it.
    return this.video;
  }

  createBannerAd({ style }: { style: BannerAd['style'] }): FakeBanner {
    return (this.banner = new FakeBanner(style));
  }

  createInterstitialAd(_options: { adUnitId: string }): InterstitialAd {
    return { load: async () => {}, show: async () => {} };
  }

  showModal(modal: Modal): void {
    // A refused dialog never becomes the current one, so answer() has nothing to act on.
    if (this.refusesModal) modal.fail?.(REFUSED);
    else this.modal = modal;
  }

  answer(isYes: boolean): void {
    const modal = this.modal;
    // Cleared before the callback runs, so a dialog that the callback opens stays on screen. With
    // no dialog open, answer() does nothing.
    this.modal = null;
    modal?.success?.({ confirm: isYes, cancel: !isYes });
  }

  showToast({ title }: { title: string }): void {
    this.toasts.push(title);
  }

  vibrateShort({ type }: { type?: 'medium' }): void {
    this.vibrations.push(type ? `short ${type}` : 'short');
  }

  vibrateLong(): void {
    this.vibrations.push('long');
  }

  shareAppMessage(card: ShareCard): void {
    this.shared.push(card);
  }

  login({ success }: Parameters<LoginApi['login']>[0]): void {
    success?.({ code: this.loginCode });
  }

  onShow(listener: (launch?: { launch_from?: string; location?: string }) => void): void {
    this.showListeners.push(listener);
  }

  onHide(listener: () => void): void {
    this.hideListeners.push(listener);
  }

  show(launch?: { launch_from?: string; location?: string }): void {
    for (const listener of this.showListeners) listener(launch);
  }

  hide(): void {
    for (const listener of this.hideListeners) listener();
  }

  /** The game is gone: nobody listens any more. */
  quit(): void {
    // The new video also forgets its counts and refusals. Toasts, shared cards, vibrations and the
    // settings of the host itself stay.
    this.video = new FakeVideo();
    this.banner = null;
    this.modal = null;
    this.showListeners = [];
    this.hideListeners = [];
  }
}
