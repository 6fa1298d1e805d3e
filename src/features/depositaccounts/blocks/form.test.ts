import { checkLimitation, filterDescription } from './form';

test.each([
  ['اجاره، خانه!', 'اجاره خانه'],
  ['پس\u200cانداز', 'پسانداز'],
  ['Rent 12 ۱۲', 'Rent 12 ۱۲'],
  ['سـَفر؟ 🎉<a>', 'سفر a'],
  ['\u{1ee00}', '\u{1ee00}'],
])('the description %p becomes %p', (typed, kept) => {
  expect(filterDescription(typed)).toBe(kept);
});

test.each([
  ['1,000,000', 1_000_000, true],
  ['1,000,001', 1_000_000, false],
  ['1', 0, false],
  ['', 0, true],
  ['', -5, false],
])('blocking %p of %p is allowed: %p', (amount, balance, isAllowed) => {
  expect(checkLimitation(amount, balance)).toBe(isAllowed);
});
