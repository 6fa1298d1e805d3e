import { afterAbsence } from './absence';

test.each([
  [100, 'amount', 'go on'],
  [120, 'amount', 'go on'],
  [120.5, 'amount', 'sign in'],
  [419, 'Home', 'sign in'],
  [420, 'Home', 'start anew'],
  [86400, 'Home', 'start anew'],
  [-3600, 'Home', 'start anew'],
  [500, 'receiptPayment', 'go on'],
  [-3600, 'SetPasswordScreen', 'go on'],
  [500, undefined, 'go on'],
])('after %s seconds away from %s: %s', (seconds, route, next) => {
  expect(afterAbsence({ time: 1_000_000, route }, 1_000_000 + seconds * 1000)).toBe(next);
});

test('an app that was never left asks for nothing', () => {
  expect(afterAbsence(undefined, Date.now())).toBe('go on');
});
