export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;
export const TEHRAN_OFFSET_MS = 3.5 * HOUR_MS;

/** The bank's own time. It runs like the machine's, but can be set or advanced. */
export class Clock {
  private ahead = 0;

  constructor(start?: Date) {
    if (start) this.set(start);
  }

  now(): number {
    return Date.now() + this.ahead;
  }

  /** The start of the current day in UTC. */
  today(): number {
    const now = this.now();
    return now - (now % DAY_MS);
  }

  /** A time in the past by the clocks of Tehran. */
  daysAgo(days: number, hour = 10): number {
    return this.today() - days * DAY_MS + hour * HOUR_MS - TEHRAN_OFFSET_MS;
  }

  set(time: Date): void {
    this.ahead = time.getTime() - Date.now();
  }

  advance({ days = 0, hours = 0, minutes = 0, seconds = 0 }): void {
    this.ahead += (((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000;
  }
}
