/*
 * Checks that `estimate` leaves out hours or minutes that are zero.
 */
import { estimate } from './estimate';

test.each([
  [5400, '1 ساعت و 30 دقیقه'],
  [1800, '30 دقیقه'],
  [7200, '2 ساعت'],
  [0, ''],
])('%i seconds are "%s"', (seconds, text) => expect(estimate(seconds)).toBe(text));
