import { BEFORE_PASSWORD } from '@/core/navigation/navigation';

const SHORT_ABSENCE_SECONDS = 120;
const LONG_ABSENCE_SECONDS = 420;

/** The app's state when the customer comes back. It may have changed while they were away. */
interface Place {
  /** The session is open or locked. */
  isSignedIn: boolean;
  route: string | undefined;
}

/** The second clock can't be set by the phone's owner, but may stop while the phone sleeps. */
const readClocks = () => [Date.now(), performance.now()] as const;

/** Returns a function that gives the seconds since this call, by the clock that shows more. Below 0 means unknown. */
export const startCounting = () => {
  const [date, count] = readClocks();
  return () => {
    const [dateNow, countNow] = readClocks();
    const byDate = (dateNow - date) / 1000;
    return byDate < 0 ? byDate : Math.max(byDate, (countNow - count) / 1000);
  };
};

/** If the clock was set back, the length of the absence is unknown. */
export const isVeryLong = (seconds: number) => seconds < 0 || seconds >= LONG_ABSENCE_SECONDS;

/**
 * What follows an absence: nothing; the lock over the same screen; a new start of the app; or, if the customer was
 * still signing in, the same step without the password that was typed.
 */
export const afterAbsence = (seconds: number, { isSignedIn, route }: Place) => {
  if (seconds >= 0 && seconds <= SHORT_ABSENCE_SECONDS) return 'go on';
  if (isSignedIn) return isVeryLong(seconds) ? 'start anew' : 'sign in';
  return !route || BEFORE_PASSWORD.has(route) ? 'forget password' : 'start anew';
};
