import { codeIn } from './codeIn';

test.each([
  ['کد هدیه: tg-ab1c2 نصب تاورو', { prefix: 'TG-' }, 'AB1C2'],
  ['TG- یعنی هدیه: TG-AB1C2D3', { prefix: 'TG-' }, 'AB1C2D3'],
  ['ab1c2d', { prefix: 'TG-' }, 'ab1c2'],
  ['ab1c2d3', { prefix: 'TG-', giftLength: 6 }, 'ab1c2d'],
  ['ab1c2d', { giftLength: 0 }, 'ab1c2'],
  ['ATG1B', { prefix: 'TG' }, 'ATG1B'],
  ['TGATG1B', { prefix: 'TG' }, 'ATG1B'],
  ['TxAB1C2', { prefix: 'T.' }, 'TxAB1'],
  ['کد (T+ab1c2)', { prefix: '(T+' }, 'AB1C2'],
  ['کد ab1c2', { prefix: '' }, 'AB1C2'],
  ['کد undefined1', {}, 'کد un'],
])('finds the code in %j with %j', (text, config, code) => expect(codeIn(text, config)).toBe(code));
