import { mayBeDone, mayBeShown } from './permissions';

const HELD = ['active_card', 'login'];

it.each([
  ['a permission that is held', 'active_card', HELD, false, true, true],
  ['one that is not', 'logout', HELD, false, false, false],
  ['two of which one is held', ['login', 'logout'], HELD, false, false, false],
  ['either of two', ['login', 'logout'], HELD, true, true, true],
  ['an empty list', [], HELD, false, true, true],
  ['the empty key', '', HELD, false, true, true],
  ['no key', undefined, HELD, false, true, false],
  ['no key, for a customer without rights', undefined, [], false, true, false],
  ['the empty key, for a customer without rights', '', [], false, true, false],
  ['an empty list, for a customer without rights', [], [], false, false, false],
  ['a permission in other letters', 'active_card', ['ACTIVE_CARD'], false, false, false],
] as const)('%s', (_, keys, permissions, some, shown, done) => {
  expect(mayBeShown(keys, permissions, some)).toBe(shown);
  expect(mayBeDone(keys, permissions, some)).toBe(done);
});
