import { BEFORE_PASSWORD } from '@/core/navigation/navigation';

const SHORT_ABSENCE_SECONDS = 120;
const LONG_ABSENCE_SECONDS = 420;

/** Where a customer who comes back finds the app. It may have moved on while they were away. */
interface Place {
  /** The session is open or locked. */
  isSignedIn: boolean;
  route: string | undefined;
}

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
