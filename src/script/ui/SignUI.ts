import { register, type Label, type Node } from '#engine';
import { AdManager } from '../ads/AdManager';
import { GAME_TYPE_ENUM } from '../base/EnumIndex';
import { TimeTools } from '../common/TimeTools';
import { Tools } from '../common/Tools';
import { AudioManager } from '../manager/AudioManager';
import { UIManager } from '../manager/UIManager';
import { Screen } from './Screen';

/** Free videos for each sign-in of a cycle. */
export const rewardsOf = (game: GAME_TYPE_ENUM): readonly number[] =>
  game === GAME_TYPE_ENUM.VELMORA ? [0, 0, 1, 0, 0, 0, 1] : [1, 1, 2, 1, 1, 1, 2];

const KEY = 'signData';

const dayOf = (time?: number) => TimeTools._ins.getTimeData(time).day;

/** A stamp for every day on which the player comes by. Seven fill the card, and the next day brings a new one. */
export class SignUI extends Screen {
  lbFreeCnt!: Label;
  dayNodes: Node[] = [];

  override start(): void {
    this.updateStatus();
  }

  /** When the player signed in. The day after the last one begins a new card. */
  private stamps(): number[] {
    const stored = Tools.getStorage(KEY, true);
    const stamps = isListOfTimes(stored) ? stored : [];
    if (stamps.length < this.dayNodes.length || isFromToday(stamps)) return stamps;
    Tools.setStorage(KEY, [], true);
    return [];
  }

  private updateStatus(): void {
    const stamps = this.stamps();
    const next = isFromToday(stamps) ? -1 : stamps.length;
    this.dayNodes.forEach((tile, i) => {
      const show = (name: string, isShown: boolean) => (tile.child(name)!.active = isShown);
      show('status_1', i !== next);
      show('status_2', i === next);
      show('zhezhao', i < stamps.length);
      show('yilingqu', i < stamps.length);
    });
    this.updateFreeCnt();
  }

  private updateFreeCnt(): void {
    this.lbFreeCnt.text = `免广告卡剩余X${Tools.getStorage('freeAdNum') ?? 0}`;
  }

  btnSign(): void {
    AudioManager.playClick();
    const stamps = this.stamps();
    if (isFromToday(stamps)) return void UIManager.ins.showToast('今日已签到');
    Tools.setStorage(KEY, [...stamps, TimeTools._ins.getNowTime()].sort((a, b) => a - b), true);
    AdManager.sign(rewardsOf(AdManager.gameType)[stamps.length]!);
    this.updateStatus();
  }
}

/** Anybody may have written there. */
const isListOfTimes = (value: unknown): value is number[] => Array.isArray(value) && value.every(Number.isFinite);

function isFromToday(stamps: readonly number[]): boolean {
  const last = stamps.at(-1);
  return last !== undefined && dayOf(last) === dayOf();
}

register({ SignUI });
