import { ROUTE_NAMES } from '@/core/navigation/routeNames';

/** Seconds. */
const SHORT_ABSENCE_SECONDS = 120;
const LONG_ABSENCE_SECONDS = 420;

/** Nothing of the customer is open there; and nobody is kept from a payment's receipt. */
const FREE: ReadonlySet<string> = new Set([
  ROUTE_NAMES.nationalCodeScreen,
  ROUTE_NAMES.phoneNumberScreen,
  ROUTE_NAMES.receiptPayment,
  ROUTE_NAMES.setPasswordScreen,
  ROUTE_NAMES.slider,
  ROUTE_NAMES.splash,
]);

/** When the app was left, in milliseconds, and on which screen. */
export interface Departure {
  time: number;
  route: string | undefined;
}

/** What a customer who comes back must do: nothing, type the password over the same screen, or start anew. */
export const afterAbsence = (left: Departure | undefined, now: number): 'go on' | 'sign in' | 'start anew' => {
  if (!left?.route || FREE.has(left.route)) return 'go on';
  const away = (now - left.time) / 1000;
  // A clock that was set back tells nothing about how long it was.
  if (away < 0 || away >= LONG_ABSENCE_SECONDS) return 'start anew';
  return away > SHORT_ABSENCE_SECONDS ? 'sign in' : 'go on';
};
