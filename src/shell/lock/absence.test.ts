import { afterAbsence } from './absence';

test.each([
  [100, true, 'amount', 'go on'],
  [120, true, 'amount', 'go on'],
  [120.5, true, 'amount', 'sign in'],
  [419, true, 'Home', 'sign in'],
  [420, true, 'Home', 'start anew'],
  [86400, true, 'Home', 'start anew'],
  [-3600, true, 'Home', 'start anew'],
  // A notification can open these over the tabs.
  [500, true, 'receiptPayment', 'start anew'],
  [200, true, 'NationalCodeScreen', 'sign in'],
  [100, false, 'SetPasswordScreen', 'go on'],
  [-3600, false, 'SetPasswordScreen', 'forget password'],
  [500, false, undefined, 'forget password'],
  [200, false, 'staticPage', 'start anew'],
])('after %s seconds away, signed in: %s, on %s: %s', (seconds, isSignedIn, route, next) => {
  expect(afterAbsence(seconds, { isSignedIn, route })).toBe(next);
});
