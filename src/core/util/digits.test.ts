import { checkNumberOnly, hasNumber, holdsText, keepGroupsInOrder, persianNumberToEnglish } from './digits';

it.each<[typed: string | null, understood: string | null, what: string]>([
  ['۱۲۳۴۵۶۷۸۹۰', '1234567890', 'Persian digits'],
  ['٠١٢٣٤٥٦٧٨٩', '0123456789', 'Arabic digits, which some keyboards type'],
  ['۰9١2 کد', '0912 کد', 'mixed kinds and words'],
  [null, null, 'an emptied field'],
])('%s is understood as %s (%s)', (typed, understood) => {
  expect(persianNumberToEnglish(typed)).toBe(understood);
});

it.each([
  ['پشتیبانی 24 ساعته', 'پشتیبانی ۲۴', true],
  ['پشتیبانی ۲۴ ساعته', 'پشتیبانی 24', true],
  ['پشتیبانی ۲۴ ساعته', '۲۵', false],
  [null, '', true],
])('%s holds %s: %s', (text, wanted, found) => expect(holdsText(text, wanted)).toBe(found));

it.each([
  ['۰۹۳۵ ۱۲۳ ۴۵۶۷', '[۰۹۳۵ ۱۲۳ ۴۵۶۷]'],
  ['کارت 6815-30**-****-9478 شما', 'کارت [6815-30**-****-9478] شما'],
  ['۱۴۰۴/۰۱/۰۵ ۱۲:۳۰', '۱۴۰۴/۰۱/۰۵ ۱۲:۳۰'],
  ['۱۲ آذر ۱۴۰۴', '۱۲ آذر ۱۴۰۴'],
  [8234511203124, '8234511203124'],
])('of %s, what runs from left to right is %s', (text, marked) => {
  expect(keepGroupsInOrder(text).replace('\u2066', '[').replace('\u2069', ']')).toBe(marked);
});

it('finds a number in any digits, but takes only Latin ones for a bare number', () => {
  expect(['طرح ۲', 'طرح ٢', 'طرح 2', 'طرح'].map(hasNumber)).toEqual([true, true, true, false]);
  expect(['12', '۱۲', '1 2', ''].map(checkNumberOnly)).toEqual([true, false, false, false]);
});
