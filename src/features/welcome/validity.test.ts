/*
 * Checks that only whole minutes are told as minutes: 90 seconds stay seconds.
 */
import { validity } from './validity';

it.each([
  [120, '2 دقیقه'],
  [90, '90 ثانیه'],
  [45, '45 ثانیه'],
])('%i seconds are told as "%s"', (seconds, text) => {
  expect(validity(seconds)).toBe(text);
});
