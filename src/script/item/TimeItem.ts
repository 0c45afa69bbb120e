/*
 * Counts whole seconds down while its state is START, and is steered by time events. Each change
 * of the time refreshes the label and emits the remaining share as UPDATE_SLIDER, which moves any
 * listening bar. initTime sets the seconds but does not start the clock; START_TIME does. At zero
 * the countdown pauses and calls onTimeUp.
 */
import { NEARLY, register, type Label } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { TimeTools } from '#script/common/TimeTools';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';

const TimerState = { INIT: 0, START: 1, PAUSE: 2, END: 3 } as const;
type TimerState = (typeof TimerState)[keyof typeof TimerState];

const MOST_SECONDS = 3600;
/** Seconds left at which the countdown beeps. */
const BEEPS = [4, 2];
const BEEP = 'daojishi';

/** The level's countdown. It starts with the first touch of the level. */
export class TimeItem extends Listener {
  time: Label | null = null;
  totalTime = 0;
  timer = 0;
  /**
   * Seconds left until the next whole-second tick.
   */
  updateTimer = 1;
  state: TimerState = TimerState.INIT;
  onTimeUp: (() => void) | null = null;

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.START_TIME, this.startTime);
    this.listenTo(EVENT_NAME_ENUM.PAUSE_TIME, this.pauseTime);
    this.listenTo(EVENT_NAME_ENUM.RESUME_TIME, this.resumeTime);
    this.listenTo(EVENT_NAME_ENUM.STOP_TIME, this.stopTime);
    this.listenTo(EVENT_NAME_ENUM.AGAIN_GAME_RESUME_TIME, this.againGameTime);
    this.listenTo(EVENT_NAME_ENUM.ADD_TIME, this.addTime);
  }

  initTime(seconds: number): void {
    this.timer = seconds;
    this.totalTime = seconds;
    this.refresh();
  }

  startTime(): void {
    // Works from INIT only, so repeated start events can't wake a paused or ended countdown.
    if (this.state === TimerState.INIT) this.state = TimerState.START;
  }

  // Screens that hold the level say so too. They hold the countdown with it: one that the level has paused stays so.

  pauseTime(): void {
    if (this.state !== TimerState.START || this.node.isStill) return;
    this.state = TimerState.PAUSE;
    AudioManager.stopAudioForName(BEEP);
  }

  resumeTime(): void {
    if (this.state === TimerState.PAUSE && !this.node.isStill) this.state = TimerState.START;
  }

  stopTime(): void {
    // Ends from whatever state it is in; of the methods here, only againGameTime leads out of END.
    this.state = TimerState.END;
    AudioManager.stopAudioForName(BEEP);
  }

  againGameTime(): void {
    if (this.state === TimerState.END) this.state = TimerState.START;
  }

  addTime(seconds = 60): void {
    this.timer = Math.min(this.timer + seconds, MOST_SECONDS);
    // The total grows too, so the ratio stays within 1: 30 of 120 plus 60 becomes 90 of 180, a
    // half.
    this.totalTime = Math.min(this.totalTime + seconds, MOST_SECONDS);
    this.refresh();
    // Added time also restarts a countdown that ran out, since that one rests in PAUSE.
    if (this.state === TimerState.PAUSE) this.state = TimerState.START;
  }

  override update(dt: number): void {
    if (this.state !== TimerState.START) return;
    this.updateTimer -= dt;
    // Frame times seldom add up to exactly one second, so a tiny remainder already counts as done.
    if (this.updateTimer > NEARLY) return;
    this.updateTimer = 1;
    this.timer = Math.max(0, this.timer - 1);
    if (this.timer === 0) this.timeIsUp();
    else if (BEEPS.includes(this.timer)) {
      void AudioManager.playAudio(BEEP, 1, BUNDLE_TYPE_ENUM.GAME);
    }
    this.refresh();
  }

  private timeIsUp(): void {
    // Pausing instead of ending lets addTime carry on from here.
    this.pauseTime();
    this.onTimeUp?.();
  }

  private refresh(): void {
    if (this.time) this.time.text = TimeTools._ins.secondToMS(this.timer);
    EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_SLIDER, this.timer / this.totalTime);
  }
}

register({ TimeItem });
