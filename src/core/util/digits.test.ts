import { checkNumberOnly, hasNumber, persianNumberToEnglish } from './digits';

it.each<[typed: string | null, understood: string | null, what: string]>([
  ['۱۲۳۴۵۶۷۸۹۰', '1234567890', 'Persian digits'],
  ['٠١٢٣٤٥٦٧٨٩', '0123456789', 'Arabic digits, which some keyboards type'],
  ['۰9١2 کد', '0912 کد', 'mixed kinds and words'],
  [null, null, 'an emptied field'],
])('%s is understood as %s (%s)', (typed, understood) => {
  expect(persianNumberToEnglish(typed)).toBe(understood);
});

it('finds a number in any digits, but takes only Latin ones for a bare number', () => {
  expect(['طرح ۲', 'طرح ٢', 'طرح 2', 'طرح'].map(hasNumber)).toEqual([true, true, true, false]);
  expect(['12', '۱۲', '1 2', ''].map(checkNumberOnly)).toEqual([true, false, false, false]);
});
