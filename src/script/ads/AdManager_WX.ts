/*
 * Runs the shared ads on WeChat, with credits that can stand in for rewarded videos. loadAllAd
 * first sets the game's title and ids and loads the credits, then starts the login, the video
 * preload and the share menu. Each video request passes through isFree, which decides between an
 * immediate reward and a real video.
 */
import { GAME_TYPE_ENUM } from '../base/EnumIndex';
import { hosts, type BannerAd, type WeChatApi } from '../base/hosts';
import { settings } from '../base/settings';
import { startEach } from './accepts';
import { bottomBanner } from './banners';
import { FreeAds } from './FreeAds';
import { logIn } from './login';
import { MiniGameAdapter, type GameTable } from './MiniGameAdapter';
import { RewardedVideo, VIDEO_RULES } from './RewardedVideo';
import { shareCard } from './sharing';
import { addShareMenu, openPartner } from './shareMenu';

/**
 * A type without a row, such as VELMORA, stays with the title Rassendale; OSPREL becomes Tamberlyn
 * with gameId 0.
 */
const GAMES: GameTable = {
  [GAME_TYPE_ENUM.HOLLISK]: { gameName: 'Hollisk', gameId: 9, queryGameType: 1 },
  [GAME_TYPE_ENUM.MARROWAY]: { gameName: 'Marroway', gameId: 12, queryGameType: 1 },
  [GAME_TYPE_ENUM.OSPREL]: { gameName: 'Tamberlyn', gameId: 0, queryGameType: 0 },
  [GAME_TYPE_ENUM.TARNWICK]: { gameName: 'Tarnwick', gameId: 7, queryGameType: 1 },
};

export class AdManager_WX extends MiniGameAdapter {
  static get ins(): AdManager_WX {
    return this.getInstance();
  }

  override gameName = 'Rassendale';

  private readonly credits = new FreeAds();
  protected readonly video = new RewardedVideo(this, VIDEO_RULES.wechat, () => this.isFree());

  constructor() {
    super(settings.wechat);
  }

  get host(): WeChatApi {
    return hosts.wechat as WeChatApi;
  }

  override loadAllAd(): void {
    this.takeGame(GAMES);
    this.credits.initFreeAds();
    startEach(
      () => logIn(this, this.host),
      () => this.video.preload(),
      () => addShareMenu(this.host),
    );
  }

  /** One game type shows no videos here; its players keep their credits. */
  private isFree(): boolean {
    // The order matters, because spend takes a credit as it answers. With 2 credits an OSPREL
    // player keeps 2, while another player goes down to 1.
    return this.gameType === GAME_TYPE_ENUM.OSPREL || this.credits.spend();
  }

  sign(count: number): void {
    // The stored count is read again before adding: 3 in storage and a count of 2 leave 5.
    this.credits.sign(count);
  }

  override shareFriends(): void {
    shareCard(this.host, { title: this.gameName });
  }

  toMoreGame(): void {
    openPartner(this.host, settings.wechat.partner);
  }

  protected createBanner(): BannerAd {
    return bottomBanner(this, 720);
  }
}
