/*
 * Runs one table of version pairs through the three update checks, and the expected word decides
 * what each must return. The record is passed twice because `choosePlatform` takes the first or
 * the second entry.
 */
import { checkForUpdate, isForceUpdate, optionalUpdate } from './appUpdate';

// The app's own version is 1.10.0.
test.each([
  ['1.10.0', '1.0.0', 'none'],
  ['1.9.5', '1.0.0', 'none'],
  ['1.10.1', '1.0.0', 'optional'],
  ['1.12.0', '1.0.0', 'optional'],
  ['2.0.0', '1.0.0', 'forced'],
  ['1.10.1', '1.10.1', 'forced'],
  ['1.9.0', '1.10.1', 'forced'],
  ['1.10.0', '>=1.11', 'forced'],
  ['1.11.0-beta.1', '1.0.0', 'neither'],
  ['2.0.0-beta.1', '1.0.0', 'neither'],
  ['1.10.0-beta.1', '1.0.0', 'none'],
  ['soon', undefined, 'none'],
] as const)('newest %s, oldest %s: %s', (latestVersion, minimumVersion, update) => {
  const versions = { latestVersion, minimumVersion };
  expect(checkForUpdate([versions, versions])).toBe(update !== 'none');
  expect(isForceUpdate(minimumVersion, latestVersion)).toBe(update === 'forced');
  // Forced rows are left out because `optionalUpdate` never sees the oldest version: for 1.10.1
  // with a minimum of 1.10.1 it returns true by itself.
  if (update !== 'forced') expect(optionalUpdate(latestVersion)).toBe(update === 'optional');
});

test('a configuration without versions names no update', () => {
  expect([checkForUpdate(undefined), checkForUpdate([])]).toEqual([false, false]);
});
