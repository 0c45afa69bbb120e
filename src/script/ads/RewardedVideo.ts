import type { AdUnit, CloseResult, HostApi, VideoAd } from '../base/hosts';
import { isSet } from '../base/settings';
import { resumeMusic } from '../common/music';
import { accepts } from './accepts';

/** What a video needs of its host's adapter. */
interface VideoAdapter {
  readonly ad_video_id: string;
  readonly host: HostApi;
  adUnit(id: string): AdUnit;
  showModal(title: string, content: string, onConfirm: () => void, onCancel: () => void): void;
}

interface VideoRules {
  isWatched(result?: CloseResult): boolean;
  /** The host stops the music for a video. */
  resumesMusic?: boolean;
  /** The host may hand out another video object for every request. */
  isAskedAgain?: boolean;
  /** After a refused show the video is loaded and shown once more, for the same request. */
  isShownAgain?: boolean;
  /** A failed load is the end of the request. */
  failsOnError?: boolean;
}

const isEnded = (result?: CloseResult) => Boolean(result?.isEnded);
const isEndedOrCounted = (result?: CloseResult) => isEnded(result) || Boolean(result?.count);
const isEndedOrSilent = (result?: CloseResult) => !result || isEnded(result);

/** How the hosts' rewarded videos differ. */
export const VIDEO_RULES = {
  bytedance: { isWatched: isEndedOrCounted, resumesMusic: true, isAskedAgain: true },
  kuaishou: { isWatched: isEnded, resumesMusic: true },
  wechat: { isWatched: isEndedOrSilent, failsOnError: true },
  qq: { isWatched: isEndedOrSilent, failsOnError: true },
  quickGame: { isWatched: isEndedOrSilent, isShownAgain: true },
} satisfies Record<string, VideoRules>;

interface VideoRequest {
  videoBack?: () => void;
  errorBack?: () => void;
  /** The player left the video and is asked whether to go on. */
  isAsking?: boolean;
}

/** The rewarded video of a mini-game host: one request at a time, which ends in exactly one of its callbacks. */
export class RewardedVideo {
  private ad: VideoAd | null = null;
  private request: VideoRequest | null = null;
  private readonly heard = new WeakSet<VideoAd>();

  constructor(
    private readonly adapter: VideoAdapter,
    private readonly rules: VideoRules,
    /** Whether the reward comes without a video. */
    private readonly isFree = () => false,
    private readonly onWatched = () => {},
  ) {}

  /** Takes the place of a pending request, whose callbacks then never run. */
  showVideoAd(videoBack?: () => void, errorBack?: () => void): void {
    this.request = { videoBack, errorBack };
    if (this.isFree()) this.take()?.videoBack?.();
    else void this.play(this.request);
  }

  finishVideo(): void {
    if (this.rules.resumesMusic) resumeMusic();
    this.take()?.videoBack?.();
  }

  errorVideo(): void {
    if (this.rules.resumesMusic) resumeMusic();
    this.take()?.errorBack?.();
  }

  /** Gets the video ready before anybody asks for it. */
  preload(): void {
    const ad = this.prepare();
    if (ad) void accepts(() => ad.load());
  }

  /** Taken before it is called back, so that a request made in a callback stands. */
  private take(): VideoRequest | null {
    const request = this.request;
    this.request = null;
    return request;
  }

  private async play(request: VideoRequest): Promise<void> {
    const ad = this.prepare();
    if (!ad) return this.errorVideo();
    if (await accepts(() => ad.show())) return;

    if (this.rules.isShownAgain && (await accepts(() => ad.load()))) {
      if (this.request !== request || (await accepts(() => ad.show()))) return;
    }
    if (this.request === request) this.errorVideo();
    // For the next request. Shown now, it could reward nobody.
    if (!this.rules.isShownAgain) void accepts(() => ad.load());
  }

  private prepare(): VideoAd | null {
    if (!isSet(this.adapter.ad_video_id, 'rewarded video')) return null;
    if (this.ad && !this.rules.isAskedAgain) return this.ad;
    try {
      this.ad = this.create();
    } catch (error) {
      console.log('The host has no rewarded video', error);
      return null;
    }
    return this.ad;
  }

  private create(): VideoAd {
    const { host, ad_video_id } = this.adapter;
    const ad = host.createRewardedVideoAd(this.adapter.adUnit(ad_video_id));
    if (!this.heard.has(ad)) {
      this.heard.add(ad);
      ad.onClose((result) => this.close(result));
      ad.onError((error) => this.fail(error));
    }
    return ad;
  }

  private close(result?: CloseResult): void {
    const request = this.request;
    if (!request || request.isAsking) return;
    if (this.rules.isWatched(result)) {
      this.finishVideo();
      this.onWatched();
      return;
    }
    request.isAsking = true;
    const unlessReplaced = (act: () => void) => () => {
      if (this.request === request) act();
    };
    this.adapter.showModal(
      '未观看完视频',
      '观看完视频才能获得奖励哦',
      unlessReplaced(() => this.showVideoAd(request.videoBack, request.errorBack)),
      unlessReplaced(() => this.errorVideo()),
    );
  }

  private fail(error: unknown): void {
    console.log('The rewarded video failed', error);
    // While the player is asked, only the next video can have failed to load.
    if (this.rules.failsOnError && !this.request?.isAsking) this.errorVideo();
  }
}
