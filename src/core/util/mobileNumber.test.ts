import { mobileNumberIn } from './mobileNumber';

test.each([
  ['۰۹۱۲۳۴۵۶۷۸۹', '09123456789'],
  ['0912 345 6789', '09123456789'],
  ['\u202a+98 912-345-6789\u202c', '09123456789'],
  ['+98 (0)912 345 6789', '09123456789'],
  ['00989123456789', '09123456789'],
  ['989123456789', '09123456789'],
  ['091234567890', '09123456789'],
  ['09a1+2', '0912'],
  ['989', '989'],
])('%s is %s', (typed, number) => expect(mobileNumberIn(typed)).toBe(number));

test.each([
  ['091212394567', '09121234567'],
  ['+989351234567', '09351234567'],
  ['0912123456', '0912123456'],
])('%s typed or pasted over a whole number is %s', (text, number) =>
  expect(mobileNumberIn(text, '09121234567')).toBe(number),
);
