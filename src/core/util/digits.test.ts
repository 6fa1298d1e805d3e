import { persianNumberToEnglish } from './digits';

it.each([
  ['۱۲۳۴۵۶۷۸۹۰', '1234567890', 'Persian digits'],
  ['٠١٢٣٤٥٦٧٨٩', '0123456789', 'Arabic digits, which some keyboards type'],
  ['۰9١2 کد', '0912 کد', 'mixed kinds and words'],
])('%s is understood as %s (%s)', (typed, understood) => {
  expect(persianNumberToEnglish(typed)).toBe(understood);
});
