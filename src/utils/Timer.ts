/*
 * Turns an end time into days, hours, minutes and seconds left, and reports them through
 * callbacks. start reports at once, then tick sets one timeout after another until nothing is left
 * or clear is called. The time left is worked out from the clock on each tick, so late timeouts
 * don't add up.
 */
import dayjs from "dayjs";

export interface TimeLeft {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

/** Counts down to an end time, one report a second. An end time that can't be read counts as now. */
export class Timer {
  private readonly expiry: number;
  private next: ReturnType<typeof setTimeout> | undefined;

  constructor(
    expiry: string | number | Date | null | undefined,
    private readonly onSecond?: (left: TimeLeft) => void,
    private readonly onExpire?: () => void,
  ) {
    const end = dayjs(expiry);
    // dayjs takes undefined as the present moment and null as invalid, so both end up as now.
    this.expiry = end.isValid() ? end.valueOf() : Date.now();
  }

  static padNumber(value?: number): string {
    // Takes in undefined, 0 and NaN alike.
    if (!value) return "00";
    return value > 0 && value < 10 ? `0${value}` : String(value);
  }

  start(): void {
    // Without this a second start would leave two chains of timeouts running.
    this.clear();
    this.tick();
  }

  clear(): void {
    clearTimeout(this.next);
  }

  calculateTimeDifference(): TimeLeft {
    // Cut to whole seconds and never below 0, so the last second before the end already counts as
    // none.
    const seconds = Math.max(0, Math.floor((this.expiry - Date.now()) / 1000));
    return {
      days: Math.floor(seconds / 86400),
      hours: Math.floor(seconds / 3600) % 24,
      minutes: Math.floor(seconds / 60) % 60,
      seconds: seconds % 60,
    };
  }

  private tick(): void {
    // Set before the callbacks run, so that a clear called from one of them cancels this timeout
    // too.
    this.next = setTimeout(() => this.tick(), 1000);
    const left = this.calculateTimeDifference();
    if (!left.days && !left.hours && !left.minutes && !left.seconds) {
      this.clear();
      this.onExpire?.();
    }
    this.onSecond?.(left);
  }
}
