import { files } from '@/platform/files';
import * as KEYS from './constants/storageKeys';
import { endSession, forgetOtherCustomer } from './endSession';
import { ROUTE_NAMES } from './navigation/routeNames';
import { session } from './session';
import { store } from './statestore/store';
import { initUserData } from './statestore/user/initUserData';
import { getData, storeData } from './storage/records';

jest.mock('@/platform/files', () => ({ files: { discardLeftovers: jest.fn() } }));
jest.mock('@/platform/storage', () => {
  const texts = new Map<string, string>();
  return {
    storage: {
      get: async (key: string) => texts.get(key) ?? null,
      set: async (key: string, text: string) => void texts.set(key, text),
      remove: async (key: string) => void texts.delete(key),
    },
  };
});

const SARA = { nationalCode: '0012345679' };
const FOREIGNER = { foreignId: '100200300400' };

/** Records that `endSession` keeps: those of the device, the sign-in, and three that show each customer only their own. */
const NOT_FORGOTTEN = [
  'AUTH_CONFIG',
  'CONFIG_STORAGE_KEY',
  'CONFIG_VIEW_SLIDER',
  'DRIVING_OFFENCES_PAID_LIST',
  'LANDING_PAGE',
  'OPTIONAL_VERSIONING',
  'UNTOLD_PAYMENT',
];
const NOTHING = { name: '', records: NOT_FORGOTTEN, hasFiles: false, followsLink: false };
const EVERYTHING = { name: 'سارا', records: Object.keys(KEYS).sort(), hasFiles: true, followsLink: true };

/** What is still there of a customer when somebody signs in after `leave`. */
const foundAfter = async (customer: object, leave: () => void) => {
  const followLink = jest.fn();
  jest.mocked(files.discardLeftovers).mockClear();
  store.dispatch(initUserData({ ...customer, firstName: 'سارا' }));
  for (const key of Object.values(KEYS)) await storeData(key, { isThere: true });
  session.requireSignIn();
  session.whenOpen(followLink);

  leave();
  session.open('next');

  const records = [];
  for (const [name, key] of Object.entries(KEYS)) if (await getData(key)) records.push(name);
  return {
    name: store.getState().user.firstName,
    records: records.sort(),
    hasFiles: jest.mocked(files.discardLeftovers).mock.calls.length === 0,
    followsLink: followLink.mock.calls.length > 0,
  };
};

it('leaves the next customer no record, file or waiting link', async () => {
  expect(await foundAfter(SARA, () => endSession(ROUTE_NAMES.splash))).toEqual(NOTHING);
});

it.each([
  ['the same customer', SARA, SARA.nationalCode, EVERYTHING],
  ['the same foreigner', FOREIGNER, FOREIGNER.foreignId, EVERYTHING],
  ['somebody else', SARA, FOREIGNER.foreignId, NOTHING],
  ['somebody else after a foreigner', FOREIGNER, SARA.nationalCode, NOTHING],
])('a sign-in finds what is known of nobody else: %s', async (_, last, code, found) => {
  expect(await foundAfter(last, () => forgetOtherCustomer(code))).toEqual(found);
});
