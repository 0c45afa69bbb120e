import { JsonAsset } from '#engine';
import { AdManager } from '../ads/AdManager';
import { ANSWER_STATE_ENUM, BUNDLE_TYPE_ENUM, GAME_TYPE_ENUM } from '../base/EnumIndex';
import type { LvInfo } from '../base/LvInfo';
import { Singleton } from '../base/Singleton';
import { renewal } from '../common/renewal';
import { isSwitchOn } from '../common/switches';
import { TimeTools } from '../common/TimeTools';
import { Tools } from '../common/Tools';
import type { KeyInfo } from '../game/LvJson';
import { ResManager } from './ResManager';
import { UIManager } from './UIManager';

/** Videos that open all levels for a day. */
export const VIDEOS_FOR_ALL = 3;
const HOURS_OF_A_DAY = 24;
/** The one game of this build's type whose catalogue the backend keeps. */
const GAME_WITH_REMOTE_CATALOGUE = 29;

const isSame = (a: LvInfo, b: LvInfo | null) => a.type === b?.type && a.lv === b.lv;

/** Keeps the level catalogue, the level being played and what the player has reached and paid for. */
export class LevelManager extends Singleton {
  static get ins(): LevelManager {
    return this.getInstance();
  }

  /** The catalogue; missing until `init` has it. */
  json: LvInfo[] | null = null;
  /** The level being played, or chosen last. */
  curLvInfo: LvInfo | null = null;
  /** Its hints. */
  curKeyInfo: KeyInfo | null = null;
  /** The page of the level selection, from 1 on. */
  curPageId = 1;

  /** A streamer plays the levels of a list of their own. */
  isLiveing = false;
  private readonly liveLvInfos: LvInfo[] = [];

  unlockAllVideoNum = 0;

  constructor() {
    super();
    renewal.tellMenus = () => ({
      page: this.curPageId,
      hasLive: isSwitchOn('setLiveLvActive'),
      live: this.liveLvInfos,
      isLiveing: this.isLiveing,
    });
  }

  // The catalogue

  /** Takes the catalogue and calls back once it is there. */
  async init(onReady: () => void): Promise<void> {
    const gameId = AdManager.sdk?.gameId ?? 0;
    const isOwn = AdManager.gameType === GAME_TYPE_ENUM.VELMORA && gameId !== GAME_WITH_REMOTE_CATALOGUE;
    if (gameId === 0 || isOwn) return this.loadLocalJson(onReady);
    AdManager.loadServerJson((rows) => {
      if (!rows) return void this.loadLocalJson(onReady).catch(console.error);
      this.takeCatalogue(rows);
      onReady();
    });
  }

  private async loadLocalJson(onReady: () => void): Promise<void> {
    const { json } = await ResManager.ins.loadRes('json/LvInfos', JsonAsset, BUNDLE_TYPE_ENUM.HOME_EXTRA);
    this.takeCatalogue(json as LvInfo[]);
    onReady();
  }

  /** The first level is open from the start; some hosts open them all. */
  private takeCatalogue(rows: readonly LvInfo[]): void {
    this.json = rows.filter((row) => row.display !== false);
    const open = AdManager.isUnlockAllLevel() ? this.json : this.json.slice(0, 1);
    for (const { type, lv } of open) this.unlockLevel(type, lv);
    this.initUnlockAllVideoNum();
  }

  getLvInfoArr(): LvInfo[] | null {
    return this.json;
  }

  /** The level that the selection recommends. */
  getRecommendLevel(): LvInfo | undefined {
    return this.json?.find((row) => row.recommend);
  }

  /** The current level's place in the catalogue, or -1. */
  getLvInfoIdx(): number {
    return this.json?.findIndex((row) => isSame(row, this.curLvInfo)) ?? -1;
  }

  /** The page of the selection on which the current level stands, from 1 on. */
  getCurrentLevelPageIdx(levelsOnPage: number): number {
    return this.curLvInfo ? Math.ceil((this.getLvInfoIdx() + 1) / levelsOnPage) : 0;
  }

  getNextLvInfo(): LvInfo | null {
    const index = this.getLvInfoIdx();
    return (index >= 0 && this.json?.[index + 1]) || null;
  }

  /** What comes after the current level: in a streamer's list, or else in the catalogue. */
  getFollowingLevel(): LvInfo | null {
    return this.isLiveing ? this.getNextLiveLvInfo() : this.getNextLvInfo();
  }

  // The current level

  /** Its name among the bundles, such as "15_100". Stored values of a level end in it too. */
  getBundleName(): string {
    return nameOf(this.curLvInfo!);
  }

  /** Opens a level, or the current one again. */
  async loadLevelPre(level?: LvInfo): Promise<void> {
    if (level) this.curLvInfo = level;
    renewal.open(this.getBundleName());
    if (!(await UIManager.ins.showLoading())) return;
    UIManager.ins.closeAll();
    await UIManager.ins.showLevelPre(`prefab/level/LevelPre_${this.curLvInfo!.type}`);
  }

  /** The selection opens. A page that has come again goes on where it was; false where that is no level. */
  resume(): boolean {
    const before = renewal.unpack();
    if (!before) return false;
    this.curPageId = before.page;
    Tools.setStorage('setLiveLvActive', before.hasLive);
    this.liveLvInfos.push(...before.live);
    this.isLiveing = before.isLiveing;
    const level = this.json?.find((row) => nameOf(row) === before.level);
    if (level) void this.loadLevelPre(level);
    return level !== undefined;
  }

  /** A level that can't be loaded leads back to the selection. */
  leaveFailedLevel(): void {
    UIManager.ins.closeAll();
    UIManager.ins.closeLoading();
    UIManager.ins.recover();
  }

  finishCurrentLevel(): void {
    const name = this.getBundleName();
    console.log('finishLevel', name);
    Tools.setStorage(`pass${name}`, true);
  }

  // Locks. What is bought for a day holds until the 25th hour after it begins.

  isLevelUnlock(type: number, lv: number): boolean {
    const name = nameOf({ type, lv });
    return (
      this.isUnlockAll() ||
      Boolean(Tools.getStorage(`pass${name}`)) ||
      Boolean(Tools.getStorage(`unlock${name}`)) ||
      (Tools.getStorage(`unlockTemp${name}`) !== null && stillHolds(`unlockTime${name}`))
    );
  }

  unlockLevel(type: number, lv: number): void {
    Tools.setStorage(`unlock${nameOf({ type, lv })}`, true);
  }

  unlockNextLevel(): void {
    const next = this.getNextLvInfo();
    if (next) this.unlockLevel(next.type, next.lv);
  }

  /** For a day. */
  unlockCurrentLevelTemp(): void {
    const name = this.getBundleName();
    Tools.setStorage(`unlockTemp${name}`, true);
    Tools.setStorage(`unlockTime${name}`, TimeTools._ins.getNowTime());
  }

  isUnlockAll(): boolean {
    return AdManager.isUnlockAllLevel() || this.unlockAllVideoNum >= VIDEOS_FOR_ALL;
  }

  /** One more video towards all levels. */
  watchAllVideo(): void {
    this.unlockAllVideoNum += 1;
    Tools.setStorage('unlockAllVideoNum', this.unlockAllVideoNum);
    if (this.isUnlockAll()) Tools.setStorage('unlockAllTime', TimeTools._ins.getNowTime());
  }

  /** Videos that have not opened everything yet never expire. */
  private initUnlockAllVideoNum(): void {
    const watched = Number(Tools.getStorage('unlockAllVideoNum')) || 0;
    if (stillHolds('unlockAllTime')) this.unlockAllVideoNum = VIDEOS_FOR_ALL;
    else this.unlockAllVideoNum = watched === VIDEOS_FOR_ALL ? 0 : watched;
  }

  // Hints of the current level

  unlockLevelTip1(): void {
    this.unlockTip(1);
  }

  /** The answer. */
  unlockLevelTip2(): void {
    this.unlockTip(2);
  }

  private unlockTip(number: 1 | 2): void {
    const name = this.getBundleName();
    Tools.setStorage(`levelTips${number}_${name}`, true);
    Tools.setStorage(`levelTips${number}Time_${name}`, TimeTools._ins.getNowTime());
  }

  /** The answer counts only with the hint. */
  getAnswerState(): ANSWER_STATE_ENUM {
    const name = this.getBundleName();
    if (!stillHolds(`levelTips1Time_${name}`)) return ANSWER_STATE_ENUM.LOCKED;
    return stillHolds(`levelTips2Time_${name}`) ? ANSWER_STATE_ENUM.UNLOCK_ANSWER : ANSWER_STATE_ENUM.UNLOCK_TIP;
  }

  // The list of a streamer

  /** A copy of the row: the same level may stand in the list twice, and each has its own successor. */
  addLiveLv(level: LvInfo): void {
    this.liveLvInfos.push({ ...level });
  }

  getLiveLvInfos(): readonly LvInfo[] {
    return this.liveLvInfos;
  }

  removeLiveLvInfos(): void {
    this.liveLvInfos.length = 0;
  }

  /** The list goes round. */
  getNextLiveLvInfo(): LvInfo | null {
    const list = this.liveLvInfos;
    const played = list.findIndex((level) => level === this.curLvInfo);
    const index = played < 0 ? list.findIndex((level) => isSame(level, this.curLvInfo)) : played;
    return list[index + 1] ?? list[0] ?? null;
  }
}

const nameOf = ({ type, lv }: Pick<LvInfo, 'type' | 'lv'>) => `${type}_${lv}`;

function stillHolds(key: string): boolean {
  const bought = Tools.getStorage(key);
  return typeof bought === 'number' && TimeTools._ins.getHourTimeDiff(bought) <= HOURS_OF_A_DAY;
}
