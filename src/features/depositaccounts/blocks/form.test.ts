import { filterDescription } from './form';

test.each([
  ['اجاره، خانه!', 'اجاره خانه'],
  ['پس\u200cانداز', 'پسانداز'],
  ['Rent 12 ۱۲', 'Rent 12 ۱۲'],
  ['سـَفر؟ 🎉<a>', 'سفر a'],
  ['\u{1ee00}', '\u{1ee00}'],
])('the description %p becomes %p', (typed, kept) => {
  expect(filterDescription(typed)).toBe(kept);
});
