import { AdManager, ReportType } from '#script/ads/AdManager';
import { LevelManager } from '#script/manager/LevelManager';
import { UIManager } from '#script/manager/UIManager';

/** What the backend calls the kinds of rewarded offers. */
const VideoPoint = { hint: 1, answer: 2, unlock: 3, time: 4, skip: 5, steps: 6 } as const;

/** The level that an offer is about, as reports name it: its place in the catalogue from 1 on, and its name. */
interface ReportedLevel {
  index: number;
  name: string;
}

export interface Offer {
  /** Without a kind nothing is reported. */
  kind?: keyof typeof VideoPoint;
  /** The current level unless given. */
  level?: ReportedLevel;
  /** Names the offer to the sibling games' reports. */
  label: string;
  /** Holds all touches back until the video is over. */
  blocksInput?: boolean;
  /** How many videos the reward still takes. */
  videosWanted?: number;
  /** The offer has been reported; the video follows. */
  asked?: () => void;
  reward: () => void;
  refused?: () => void;
}

export function currentLevel(): ReportedLevel {
  return { index: LevelManager.ins.getLvInfoIdx() + 1, name: LevelManager.ins.curLvInfo?.name ?? '' };
}

/** Shows a video and rewards the player who watches it to the end. */
export function offerVideo(offer: Offer): void {
  const { kind, label, blocksInput = false, videosWanted } = offer;
  const level = offer.level ?? currentLevel();
  if (kind) AdManager.reportVideo(VideoPoint[kind], level.index, level.name);
  AdManager.marrowayReportVideo(2, label);
  offer.asked?.();
  if (blocksInput) UIManager.ins.enabledClick(false);
  AdManager.showVideoAd(
    () => {
      if (blocksInput) UIManager.ins.enabledClick(true);
      if (kind) AdManager.reportOverVideo(level.index, level.name);
      offer.reward();
      AdManager.marrowayReportVideo(3, label);
      AdManager.marrowayReportVideo(4, label);
    },
    () => {
      if (blocksInput) UIManager.ins.enabledClick(true);
      offer.refused?.();
    },
    videosWanted,
  );
}

/** Tells the analytics that an offer's video begins or is over. */
export function reportAd(tag: '广告开始' | '广告完成', value: string): void {
  AdManager.umengEvent(ReportType.CLICK_ADS, { tag, name: currentLevel().name, value });
}
