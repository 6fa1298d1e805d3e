/*
 * Checks that hours appear, without padding, only once a full hour is reached.
 */
import { clockTime } from './clockTime';

test.each([
  [59, '00:59'],
  [600, '10:00'],
  [3725, '1:02:05'],
  [7200, '2:00:00'],
])('%i seconds read %s', (seconds, text) => expect(clockTime(seconds)).toBe(text));
