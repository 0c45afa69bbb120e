import { clock } from '#engine';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Whole days, hours, minutes and seconds of a time in milliseconds. Without a time it is now. */
export class TimeTools {
  private static instance = new TimeTools();

  static get _ins(): TimeTools {
    return this.instance;
  }

  getNowTime(): number {
    return clock.now();
  }

  /** Hours since the epoch. */
  getHourForTime(time = 0): number {
    return Math.floor((time || this.getNowTime()) / HOUR);
  }

  /** Days begin at the player's midnight. */
  getTimeData(time = 0): { day: number; hour: number; minute: number; second: number } {
    const moment = time || this.getNowTime();
    const zone = new Date(moment).getTimezoneOffset() * MINUTE;
    return {
      day: Math.floor((moment - zone) / DAY),
      hour: this.getHourForTime(moment),
      minute: Math.floor(moment / MINUTE),
      second: Math.floor(moment / SECOND),
    };
  }

  /** Counts the hours that have begun since, not sixty minutes each. */
  getHourTimeDiff(earlier: number, later = 0): number {
    return this.getHourForTime(later) - this.getHourForTime(earlier);
  }

  /** A countdown's display: 65 is 01:05. */
  secondToMS(seconds: number): string {
    return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;
  }
}
