import { haveEllipsizeEffect, parseQuery, retrieveVerificationCode } from './texts';

it.each([
  ['تاورو\nرمز: 12345\nاین رمز را به هیچ‌کس ندهید.', 5, '12345'],
  ['رمز 1234567', 5, '12345'],
  ['کد ورود: 4821', 6, undefined],
  [undefined, 4, undefined],
])('finds the code in "%s"', (sms, length, code) => expect(retrieveVerificationCode(sms, length)).toBe(code));

it.each([
  ['?success=true&from=web', { success: 'true', from: 'web' }],
  ['a=1&broken&b=2=3&a=4', { a: '4' }],
  ['?', {}],
  [undefined, {}],
])('reads the query %s', (query, values) => expect(parseQuery(query)).toEqual(values));

it.each([
  ['12345678', 8, '12345678'],
  ['123456789', 8, '12345...'],
  ['123456789', undefined, '123456789'],
  [undefined, 8, undefined],
])('%s in %s characters', (text, length, short) => expect(haveEllipsizeEffect(text, length)).toBe(short));
