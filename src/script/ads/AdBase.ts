import type { GAME_TYPE_ENUM } from '../base/EnumIndex';
import { Singleton } from '../base/Singleton';

type Done = () => void;
type YesNo = (answer: boolean) => void;

/**
 * What the game may ask of the host that it runs in. An adapter fills in what its host offers; the rest does nothing.
 * An adapter may be created on a foreign host (free ads are signed for there), so only `loadAllAd` and what follows it
 * may touch the host.
 */
export abstract class AdBase extends Singleton {
  /** The title that the game has on this host. */
  gameName = 'Lumbrel';
  gameType: GAME_TYPE_ENUM | null = null;

  ad_video_id = '';
  ad_banner_id = '';
  ad_inter_id = '';

  /** The game at the reporting backend; 0: nothing is reported. */
  gameId = 0;
  /** The backend's code of the host. */
  queryGameType = 2;
  /** The player at the backend, once it has answered the login. */
  openId: string | null = null;

  /** Which ad brought the player here. */
  clickID: string | null = null;
  projectId: string | null = null;
  promotionId: string | null = null;
  cliKey: string | null = null;
  advertiser_id: string | null = null;

  /** Called once at start. */
  loadAllAd(): void {}

  showBanner(): void {}
  hideBanner(): void {}
  showIntersAd(): void {}

  /** Ends in exactly one of the callbacks, unless a newer request takes its place. */
  showVideoAd(_onSuccess?: Done, _onFailure?: Done): void {}
  /** The pending request's video was watched. */
  finishVideo(): void {}
  errorVideo(): void {}
  /** The end of a full-screen video. The game asks for none. */
  finishGameVideoAds(): void {}

  createVideoScreen(): void {}
  stopVideoScreen(): void {}
  shareScreenVideo(): void {}
  shareFriends(): void {}

  showMoreGame(): void {}
  hideMoreGame(): void {}

  /** Puts the game on the device's desktop. */
  addTable(_onAdded?: Done): void {}
  /** Answers whether that is still worth offering. */
  isAddTable(_answer: YesNo): void {}
  addSubscribe(_onDone?: Done): void {}

  getRankList(): void {}
  setRankData(_value: number): void {}
  vibrate(_milliseconds: number): void {}
  exit(): void {}

  /** Whether dotted version `a` is above `b`: 2.100.0 is above 2.92.0. */
  isBigVersion(a: string, b: string): boolean {
    const limits = b.split('.');
    for (const [index, part] of a.split('.').entries()) {
      const difference = parseInt(part, 10) - parseInt(limits[index] ?? '', 10);
      if (difference) return difference > 0;
    }
    return false;
  }
}
