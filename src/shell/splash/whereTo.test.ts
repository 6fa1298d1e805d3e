/*
 * Checks which step follows from which facts, one row for each situation. The rows fix an order of
 * precedence: an update comes before the sign-in unless it was put off today, and a version below
 * the bank's minimum can't be put off. Without an update, the password step needs a token, a
 * password and a check that is no longer owed.
 */
import { whereTo, type Facts } from './whereTo';

const TODAY = 5;
/**
 * Both entries are the same, so the result doesn't depend on which of them is read.
 */
const versions = (latestVersion: string, minimumVersion = '1.0.0') => Array(2).fill({ latestVersion, minimumVersion });
/**
 * A complete record that leads to the password step. The rows override single fields, so each
 * shows what that field decides.
 */
const known = { accessToken: 'token', authenticationRequired: false, hasPassword: true };

// The rows leave out `today`, which is 5 for all of them: a stored date of 5 means today, and 4
// another day. Versions such as "soon" or "1.11.0-beta.1" must not lead to the update page.
test.each<[string, Omit<Facts, 'today'>, string]>([
  ['nothing is known of a customer', {}, 'newSignIn'],
  ['the customer has proven who they are', { signIn: known }, 'password'],
  [
    'only the quick check is behind them',
    { signIn: { ...known, authenticationRequired: true, fastAuthenticationRequired: false } },
    'password',
  ],
  ['no password was set', { signIn: { ...known, hasPassword: false } }, 'newSignIn'],
  [
    'both checks are owed',
    { signIn: { ...known, authenticationRequired: true, fastAuthenticationRequired: true } },
    'newSignIn',
  ],
  ['the record says nothing of checks', { signIn: { accessToken: 'token' } }, 'newSignIn'],
  ['the token is empty', { signIn: { ...known, accessToken: '' } }, 'newSignIn'],
  ['there is an update', { signIn: known, forceUpdate: versions('1.11.0') }, 'update'],
  [
    'it was put off today',
    { signIn: known, forceUpdate: versions('1.11.0'), putOff: { optionalUpdateDate: 5 } },
    'password',
  ],
  [
    'it was put off today, with a check owed',
    { signIn: { accessToken: 'token' }, forceUpdate: versions('1.11.0'), putOff: { optionalUpdateDate: 5 } },
    'newSignIn',
  ],
  [
    'it was put off on another day',
    { signIn: known, forceUpdate: versions('1.11.0'), putOff: { optionalUpdateDate: 4 } },
    'update',
  ],
  [
    'the bank no longer serves this version',
    { signIn: known, forceUpdate: versions('1.11.0', '1.11.0'), putOff: { optionalUpdateDate: 5 } },
    'update',
  ],
  ['the versions make no sense', { signIn: known, forceUpdate: versions('soon', '') }, 'password'],
  ['the newest is not released yet', { signIn: known, forceUpdate: versions('1.11.0-beta.1') }, 'password'],
])('when %s', (_, facts, name) => {
  expect(whereTo({ today: TODAY, ...facts }).name).toBe(name);
});
