/*
 * Checks that a number counts as the code only directly after the word and its colon.
 */
import { codeInMessage } from './codeInMessage';

test.each([
  ['تاورو\nرمز: ۴۸۲۱۳\nمبلغ: 500,000', '48213'],
  ['مبلغ 500000 رمز:48213', '48213'],
  ['رمز: 48213977', '48213977'],
  ['کد شما 48213 است', undefined],
  ['رمز پویا 48213', undefined],
])('%j brings %s', (sms, code) => expect(codeInMessage(sms)).toBe(code));
