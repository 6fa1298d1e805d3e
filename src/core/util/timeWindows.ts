import { inTehran } from './dates';
import { persianNumberToEnglish } from './digits';
import { recordsIn } from './records';

/** When a service is open. */
export interface TimeWindow {
  /** From Saturday, 0, to Friday, 6. */
  days?: readonly number[] | null;
  /** Times of day: "08:00" or "08:00:00". */
  from?: string | null;
  to?: string | null;
}

const withTwoDigits = (time: string) => persianNumberToEnglish(time).trim().replace(/^\d:/, '0$&');

/** When a service is open today, by the calendar in Tehran. What the bank has left out of a window doesn't limit it. */
export const windowsToday = (windows: readonly TimeWindow[] | null | undefined) => {
  const today = (inTehran(Date.now()).getUTCDay() + 1) % 7;
  return recordsIn(windows)
    .filter(({ days }) => !Array.isArray(days) || days.includes(today))
    .map(({ from, to }) => ({ from: String(from || '00:00'), to: String(to || '24:00') }));
};

/** Whether a service is open now, by the time in Tehran. Without a list it always is, with an empty one never. */
export function checkLimitationByDate(windows: readonly TimeWindow[] | null | undefined): boolean {
  if (!windows) return true;
  const clock = inTehran(Date.now()).toISOString().slice(11, 19);
  return windowsToday(windows).some(({ from, to }) => {
    const [start, end] = [withTwoDigits(from), withTwoDigits(to)];
    // Compared as precisely as the bank writes the times: until "13:30" means until the end of that minute.
    return clock.slice(0, start.length) >= start && clock.slice(0, end.length) <= end;
  });
}
