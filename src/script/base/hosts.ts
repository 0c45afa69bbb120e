/** How a host answers a call that it can refuse. */
interface Answer<T = unknown> {
  success?: (result: T) => void;
  fail?: (error: HostError) => void;
}

export interface HostError {
  errMsg?: string;
  errNo?: number;
}

export interface SystemInfo {
  /** In the host's own screen units. */
  screenWidth: number;
  screenHeight: number;
  appName?: string;
  SDKVersion?: string;
  brand?: string;
}

/** How a rewarded video was left. */
export interface CloseResult {
  isEnded?: boolean;
  /** Rewards earned, where one video can bring several. */
  count?: number;
}

/** An advertisement that the host knows. */
export interface AdUnit {
  adUnitId: string;
  /** What some versions of OPPO and vivo call the same. */
  posId?: string;
}

export interface VideoAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(listener: (result?: CloseResult) => void): void;
  onError(listener: (error: HostError) => void): void;
}

export interface BannerAd {
  style: { left: number; top: number; width: number; realWidth?: number; realHeight?: number };
  show(): Promise<unknown>;
  hide(): void;
  onLoad(listener: () => void): void;
  onError(listener: (error: HostError) => void): void;
  onResize(listener: (size?: { width: number; height: number }) => void): void;
}

export interface InterstitialAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

/** A panel with other games. */
export interface Panel {
  show(): void;
  hide(): void;
}

/** Records the screen. */
export interface Recorder {
  start(options: { duration: number }): void;
  stop(): void;
}

export interface ByteDanceRecorder extends Recorder {
  onStop(listener: (result: { videoPath?: string }) => void): void;
  onError(listener: (error: HostError) => void): void;
}

export interface KuaishouRecorder extends Recorder {
  on(event: 'stop' | 'error', listener: (result?: { videoID?: string }) => void): void;
  publishVideo(options: { video: string; callback: (error?: unknown) => void }): void;
}

interface HostStorage {
  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: unknown): void;
}

export interface HostRequest extends Answer<{ data: unknown }> {
  url: string;
  method: 'POST';
  header: Record<string, string>;
  data: unknown;
}

/** What every mini-game host offers. */
export interface HostApi {
  getSystemInfoSync(): SystemInfo;
  request(options: HostRequest): void;
  createRewardedVideoAd(options: AdUnit): VideoAd;
  createBannerAd(options: AdUnit & { adIntervals?: number; style: BannerAd['style'] }): BannerAd;
  createInterstitialAd(options: AdUnit): InterstitialAd;
  showModal(options: { title: string; content: string } & Answer<{ confirm?: boolean; cancel?: boolean }>): void;
  vibrateShort(options: { type?: 'medium' } & Answer): void;
  vibrateLong(options: Answer): void;
}

export interface ShareCard extends Answer {
  title: string;
  desc?: string;
  imageUrl?: string;
  query?: string;
  channel?: 'video';
  extra?: { videoPath: string; videoTopics: string[] };
}

/** A host whose players share the game with each other. */
export interface SharingApi extends HostApi, HostStorage {
  shareAppMessage(card: ShareCard): void;
  showToast(options: { title: string; icon: 'none'; duration?: number }): void;
}

/** A host that knows its players and tells when the game is hidden and shown again. */
export interface LoginApi extends SharingApi {
  login(options: { force?: boolean } & Answer<{ code?: string; errMsg?: string }>): void;
  onShow(listener: (launch?: { launch_from?: string; location?: string }) => void): void;
  onHide(listener: () => void): void;
}

/** A host that takes the game onto the desktop and tells which ad brought the player. */
export interface DesktopApi extends LoginApi {
  getLaunchOptionsSync(): { query?: Record<string, string | undefined> };
  addShortcut(options: Answer): void;
  requestSubscribeMessage(options: { tmplIds: string[]; complete?: (result: HostError) => void } & Answer): void;
}

export interface ByteDanceApi extends DesktopApi {
  getGameRecorderManager(): ByteDanceRecorder;
  getUpdateManager(): {
    onUpdateReady(listener: () => void): void;
    onUpdateFailed(listener: () => void): void;
    applyUpdate(): void;
  };
  checkShortcut(options: Answer<{ status: { exist: boolean } }>): void;
  /** Older apps don't have it. */
  checkScene?(options: { scene: string } & Answer<{ isExist: boolean }>): void;
  navigateToScene(options: { scene: string } & Answer): void;
  showFavoriteGuide(options: { type: 'bar'; content: string; position: 'bottom' } & Answer): void;
  getImRankList(
    options: { relationType: string; dataType: number; rankType: string; suffix: string; rankTitle: string } & Answer,
  ): void;
  setImRankData(options: { dataType: number; value: string; priority: number; extra: string } & Answer): void;
  createGridGamePanel(options: { gridCount: 'four'; size: 'large'; query: Record<string, string> }): Panel;
}

export interface KuaishouApi extends DesktopApi {
  getGameRecorder(): KuaishouRecorder;
  checkCommonUse?(options: Answer<{ isCommonUse: boolean }>): void;
  addCommonUse(options: Answer): void;
  showGridGamePanel(
    options: {
      query: Record<string, string>;
      type: 'one';
      size: 'medium';
      position: { top: number; left: number };
    } & Answer,
  ): void;
  hideGridGamePanel(): void;
  exitMiniProgram(): void;
}

/** What WeChat and QQ have in common. */
export interface ShareMenuApi extends SharingApi {
  showShareMenu(options: { withShareTicket: boolean; menus: string[] }): void;
  navigateToMiniProgram(
    options: { appId: string; path: string; extraData: Record<string, string>; envVersion: 'develop' } & Answer,
  ): void;
}

export type WeChatApi = ShareMenuApi & LoginApi;

export interface QqApi extends ShareMenuApi {
  onShareAppMessage(content: () => { title: string; imageUrl?: string }): void;
  exitMiniProgram(): void;
}

export type AppApi = ByteDanceApi | KuaishouApi | QqApi | WeChatApi;

/** OPPO and vivo offer the same calls. */
export interface QuickGameApi extends HostApi {
  createGameBannerAd(options: AdUnit): Panel;
  /** Not every version has these two. */
  getStorageSync?(options: { key: string }): string | undefined;
  setStorageSync?(options: { key: string; value: string }): void;
  exitApplication(options: object): void;
}

/** The 4399 web portal. */
interface PortalApi {
  playAd(onResult: (result: { code: number }) => void): void;
}

/** The Android app around the game: calls a static method of one of its classes. */
interface AndroidBridge {
  callStaticMethod(className: string, method: string, signature: string): void;
}

interface Analytics {
  trackEvent(id: string, parameters?: Record<string, unknown>): void;
}

declare const tt: ByteDanceApi | undefined;
declare const ks: KuaishouApi | undefined;
declare const qq: QqApi | undefined;
declare const wx: WeChatApi | undefined;
declare const qg: QuickGameApi | undefined;
declare const h5api: PortalApi | undefined;
declare const androidBridge: AndroidBridge | undefined;
declare const uma: Analytics | undefined;

/** Scripts for sharing put an object of the same name into web pages. */
function miniGame<T extends HostApi>(api: T | undefined): T | undefined {
  return typeof api?.getSystemInfoSync === 'function' ? api : undefined;
}

/** The objects that the hosts put into the game's scope. On a plain web page there is none. */
export const hosts = {
  get bytedance() {
    return typeof tt === 'undefined' ? undefined : miniGame(tt);
  },
  get kuaishou() {
    return typeof ks === 'undefined' ? undefined : miniGame(ks);
  },
  get qq() {
    return typeof qq === 'undefined' ? undefined : miniGame(qq);
  },
  get wechat() {
    return typeof wx === 'undefined' ? undefined : miniGame(wx);
  },
  get quickGame() {
    return typeof qg === 'undefined' ? undefined : miniGame(qg);
  },
  get portal() {
    return typeof h5api === 'undefined' ? undefined : h5api;
  },
  get android() {
    return typeof androidBridge === 'undefined' ? undefined : androidBridge;
  },
  get analytics() {
    return typeof uma === 'undefined' ? undefined : uma;
  },
};
