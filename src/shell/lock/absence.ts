import { BEFORE_PASSWORD } from '@/core/navigation/navigation';

const SHORT_ABSENCE_SECONDS = 120;
const LONG_ABSENCE_SECONDS = 420;

/** Where a customer who comes back finds the app. It may have moved on while they were away. */
interface Place {
  /** The session is open or locked. */
  isSignedIn: boolean;
  route: string | undefined;
}

/** A phone's second clock can't be set, but may stand still while the phone sleeps. */
const readClocks = () => [Date.now(), performance.now()] as const;

/** Returns a function that tells the seconds since now, by the clock that has counted more. Below 0 nobody knows. */
export const startCounting = () => {
  const [date, count] = readClocks();
  return () => {
    const [dateNow, countNow] = readClocks();
    const byDate = (dateNow - date) / 1000;
    return byDate < 0 ? byDate : Math.max(byDate, (countNow - count) / 1000);
  };
};

/**
 * What follows an absence: nothing; the password over the same screen; a start anew; or, on the way to the password,
 * the same step with its password forgotten.
 */
export const afterAbsence = (seconds: number, { isSignedIn, route }: Place) => {
  // A clock that was set back tells nothing about how long it was.
  const isKnown = seconds >= 0;
  if (isKnown && seconds <= SHORT_ABSENCE_SECONDS) return 'go on';
  if (isSignedIn) return isKnown && seconds < LONG_ABSENCE_SECONDS ? 'sign in' : 'start anew';
  return !route || BEFORE_PASSWORD.has(route) ? 'forget password' : 'start anew';
};
