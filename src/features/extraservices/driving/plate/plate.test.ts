import { findPlateNumberChar, formatRawPlateNumber, plateNumberOf, splitPlateNumber } from './plate';

test.each([
  ['01', 'الف'],
  ['10', 'د'],
  ['19', 'ط'],
  ['25', '\u06a9'],
  ['32', '\u06cc'],
  ['35', 'S'],
  ['00', undefined],
  ['36', undefined],
  ['1', undefined],
])('the code %s is the letter %s', (code, title) => expect(findPlateNumberChar(code)?.title).toBe(title));

test.each([
  ['120134567', '67 ایران 345 - الف - 12', '120134567'],
  ['1233345678', '67 ایران 345 - G - 12', '123334567'],
  ['123634567', '67 ایران 345 -  - 12', undefined],
  ['12013456', '6 ایران 345 - الف - 12', undefined],
  [undefined, ' ایران  -  - ', undefined],
])('%s reads "%s" and is sent as %s', (number, line, sent) => {
  const parts = splitPlateNumber(number);
  expect(formatRawPlateNumber(parts)).toBe(line);
  expect(plateNumberOf(parts)).toBe(sent);
});

test.each([{ ONE: '1' }, { THREE: '34' }])('a plate with %o is incomplete', (short) =>
  expect(plateNumberOf({ ...splitPlateNumber('120134567'), ...short })).toBeUndefined(),
);
