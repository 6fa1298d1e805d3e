/*
 * Checks the countdown's seconds against a fixed clock, and that there is a description even
 * without data.
 */
import { readRefusal } from './readRefusal';

/**
 * In milliseconds. It rounds to 1_790_000_000 seconds, so a moment of 1_790_000_090 leaves 90.
 */
const now = 1_790_000_000_400;

test.each([
  ['a moment to come', { otpTtl: 1_790_000_090 }, 90],
  ['this second', { otpTtl: 1_790_000_000 }, 0],
  ['the past', { otpTtl: 1_780_000_000 }, 0],
  ['no moment', {}, 0],
  ['no word at all', null, 0],
])('the bank names %s', (_, data, remaining) => expect(readRefusal(data, now).remaining).toBe(remaining));

test('the customer always learns something', () => {
  expect(readRefusal({ description: 'در حال به‌روزرسانی' }).description).toBe('در حال به‌روزرسانی');
  expect(readRefusal(null).description).toMatch(/تلاش کنید/);
});
