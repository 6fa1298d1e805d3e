import { cleanNumber } from './cleanNumber';

it.each([
  ['+9809121234567', undefined, '09121234567'],
  ['(0912)123-4567', 'BILL_MOBILE', '09121234567'],
  ['989121234567', undefined, '09121234567'],
  [9121234567, undefined, '09121234567'],
  ['+98 21 8888 8888', 'BILL_TEL', '02188888888'],
  ['۶۴۰۲ ۱۸۷۳ ۰۱۴۱ ۹', 'BILL_WATER', '6402187301419'],
  ['989123456781', 'BILL_WATER', '989123456781'],
])('%s of the type %s is %s', (number, subType, clean) => expect(cleanNumber({ number, subType })).toBe(clean));
