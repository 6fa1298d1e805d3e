/*
 * Checks which name, major version and system `describeBrowser` finds in a user agent, and what it
 * returns for an unknown one.
 */
import { describeBrowser } from './browser';

// The Edge sample also contains `Chrome/147` and the Android one `Linux`, so these rows fail if
// those patterns are tried first.
test.each([
  [
    'Mozilla/5.0 (Linux; Android 10; K) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/147.0.0.0 Mobile Safari/537.36',
    'Chrome',
    147,
    'Android',
  ],
  [
    'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/147.0.0.0 Safari/537.36 Edg/147.0.0.0',
    'Edge',
    147,
    'Windows',
  ],
  [
    'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.5 Mobile/15E148 Safari/604.1',
    'Safari',
    18,
    'iPhone',
  ],
  ['something new', 'Browser', 0, ''],
])('the customer knows the device again in the list: %s', (userAgent, name, version, system) => {
  expect(describeBrowser(userAgent)).toEqual({ name, version, system });
});
