import { abandon, clock, hurry } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { isSwitchOn } from '#script/common/switches';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { LevelManager } from '#script/manager/LevelManager';
import { UIManager } from '#script/manager/UIManager';
import type { LevelBase } from './LevelBase';

/** Milliseconds that an automatic replay leaves the result on the screen. */
const REPLAY_AFTER = 2000;
/** Seconds of the story, each of which passes in one step of the game. */
const RUN_OUT = 30;

/** How a level ends: the first win or loss decides, until a revive. */
export class LevelEnding {
  isDecided = false;
  /** An end list runs: the player's next touch belongs to the result screen. */
  hasBegun = false;

  private isWin = false;
  /** A win that came when the level was being lost already: its list, or nothing where the states decide. */
  private refusedWin: string | null = null;
  private readonly lists = new Set<string>();

  constructor(private readonly level: LevelBase) {}

  /** Somebody ends the level; false when it is ending already. */
  begin(isWin: boolean, list = ''): boolean {
    if (this.hasBegun) {
      if (isWin) this.refusedWin ||= list;
      return false;
    }
    this.hasBegun = true;
    this.isWin = isWin;
    return true;
  }

  /** An end list may lead to the next one, but neither to the other end nor to itself. */
  mayPlay(list: string, isWin: boolean): boolean {
    if (!this.begin(isWin, list) && (isWin !== this.isWin || this.lists.has(list))) return false;
    this.lists.add(list);
    return true;
  }

  /** A text replaces the win screen's message. */
  win(text?: string): void {
    if (!this.decide('chenggong', true)) return;
    EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
    // The screen keeps it too, if it comes before the player has gone.
    LevelManager.ins.finishCurrentLevel();
    LevelManager.ins.unlockNextLevel();
    void UIManager.ins.showSurely('WinUI', text);
  }

  lose(): void {
    if (!this.decide('shibai', false)) return;
    const canRevive = this.level.getIsAgain() && !isSwitchOn('isWinReGameBtn');
    EventManager.ins.emit(canRevive ? EVENT_NAME_ENUM.PAUSE_TIME : EVENT_NAME_ENUM.STOP_TIME);
    if (canRevive) this.runOut();
    void UIManager.ins.showSurely(canRevive ? 'ReviveUI' : 'OverUI');
  }

  /**
   * What was under way when the level was lost runs its course while the revive screen comes, and can decide nothing any
   * more. Whoever goes on at once finds the level as somebody does who has taken his time.
   */
  private runOut(): void {
    AudioManager.endAttempt();
    this.level.schedule(this.hurryOn, 0, RUN_OUT);
  }

  private readonly hurryOn = () => hurry(this.level.node, 1);

  /** The level goes on after a loss, and nothing is left of what came before. Returns the win that was refused. */
  revive(): string | null {
    this.level.unschedule(this.hurryOn);
    hurry(this.level.node, RUN_OUT);
    abandon(this.level.node);
    AudioManager.beginAttempt();
    const { refusedWin } = this;
    this.isDecided = false;
    this.hasBegun = false;
    this.refusedWin = null;
    this.lists.clear();
    return refusedWin;
  }

  private decide(replayClip: string, isWin: boolean): boolean {
    this.begin(isWin);
    if (this.isDecided) return false;
    this.isDecided = true;
    if (isSwitchOn('isWinReGameBtn')) {
      void AudioManager.playAudio(replayClip, 1, BUNDLE_TYPE_ENUM.GAME);
      clock.after(REPLAY_AFTER, () => this.replay());
    }
    return true;
  }

  private replay(): void {
    if (!this.level.isValid) return;
    const closing = UIManager.ins.closeAll();
    clock.after(closing * 1000, () => void LevelManager.ins.loadLevelPre());
  }
}
