import { securePassword } from './password';

it.each([
  ['Tavoro1!', undefined, true],
  ['Tavoro12', undefined, false],
  ['tavoro1!', undefined, false],
  ['Tavo1!', undefined, false],
  ['1234', '^\\d{4}$', true],
  ['Tavoro12', '(', false],
  ['Tavoro1!', '(', true],
])('%s under the pattern %s is accepted: %s', (password, pattern, accepted) => {
  expect(securePassword(password, pattern)).toBe(accepted);
});
