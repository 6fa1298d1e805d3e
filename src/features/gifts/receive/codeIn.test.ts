/*
 * Checks which code `codeIn` finds in a text, given as tables of text, configuration and expected
 * result. The first table passes no earlier code, and the second passes 'ab1c2' to test the length
 * limit.
 */
import { codeIn } from './codeIn';

test.each([
  ['کد هدیه: tg-ab1c2 نصب تاورو', { prefix: 'TG-' }, 'AB1C2'],
  ['TG- یعنی هدیه: TG-AB1C2D3', { prefix: 'TG-' }, 'AB1C2D3'],
  ['ab1c2d', { prefix: 'TG-' }, 'ab1c2d'],
  ['ATG1B', { prefix: 'TG' }, 'ATG1B'],
  ['TGATG1B', { prefix: 'TG' }, 'ATG1B'],
  ['TxAB1C2', { prefix: 'T.' }, 'TxAB1C2'],
  ['کد (T+ab1c2)', { prefix: '(T+' }, 'AB1C2'],
  ['کد ab1c2', { prefix: '' }, 'AB1C2'],
  ['کد undefined1', {}, 'کد undefined1'],
  [' AB1C2 ', { prefix: 'TG-' }, 'AB1C2'],
  ['یه هدیه برات اومده!\n کد هدیه: ATG1B\n نصب تاورو\n https://bank.test', { prefix: 'TG' }, 'ATG1B'],
])('finds the code in %j with %j', (text, config, code) => expect(codeIn(text, config)).toBe(code));

// A length of 0 counts as unset and falls back to 5, so 'xab1c2' stays 'ab1c2'.
test.each([
  ['ab1c2d', {}, 'ab1c2'],
  ['ab1c2d', { giftLength: 6 }, 'ab1c2d'],
  ['xab1c2', { giftLength: 0 }, 'ab1c2'],
])('a key typed into a whole code makes %j with %j no longer than %j', (text, config, code) =>
  expect(codeIn(text, config, 'ab1c2')).toBe(code),
);
