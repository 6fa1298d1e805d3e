import { inTehran } from './dates';
import { persianNumberToEnglish } from './digits';

/** When a service is open. */
export interface TimeWindow {
  /** From Saturday, 0, to Friday, 6. */
  days: readonly number[];
  /** Times of day: "08:00" or "08:00:00". */
  from: string;
  to: string;
}

const withTwoDigits = (time: string) => persianNumberToEnglish(time).trim().replace(/^\d:/, '0$&');

/** Today's day of the week at the bank. */
export const todayAtBank = () => (inTehran(Date.now()).getUTCDay() + 1) % 7;

/** Whether a service is open now, by the time in Tehran. Without a list it always is, with an empty one never. */
export function checkLimitationByDate(windows: readonly TimeWindow[] | null | undefined): boolean {
  if (!windows) return true;
  const today = todayAtBank();
  const clock = inTehran(Date.now()).toISOString().slice(11, 19);
  return windows.some(({ days, from, to }) => {
    const [start, end] = [withTwoDigits(from), withTwoDigits(to)];
    // Compared as precisely as the bank writes the times: until "13:30" means until the end of that minute.
    return days.includes(today) && clock.slice(0, start.length) >= start && clock.slice(0, end.length) <= end;
  });
}
