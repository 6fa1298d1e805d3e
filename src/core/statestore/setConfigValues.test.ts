import type { ServerConfig } from '../types/config';
import { setConfigValues } from './setConfigValues';
import { newStore } from './newStore';

jest.mock('@/platform/os', () => ({ os: 'android' }));

const needed: ServerConfig = {
  actionOtpTypes: { android: ['TRANSFER_PAYA'], ios: ['TRANSFER_POL'] },
  occupationCodes: [{ 12: 'پزشک' }, { 34: 'معلم' }],
  tagColors: [
    { color: 'GRAY', code: '#111111' },
    { color: 'GRAY', code: '#222222' },
  ],
  transferReasons: [{ key: 1, description: 'حقوق' }],
};

const storeWith = (config: ServerConfig) => {
  const store = newStore();
  store.dispatch(setConfigValues(config));
  return store;
};

it('spreads what the bank sets over the slices that show it', () => {
  const { app, card, deposit, tags, transfer, user } = storeWith({
    ...needed,
    needSignUrls: ['POST-/api/auth/login', 'POST-/api/transfer/**'],
    needBiometricUrls: ['POST-/api/transfer/**'],
    specificPermittedUrls: ['POST-/api/transfer/card/otp'],
    minimumCardToCardAmount: 1,
    maximumCardToCardAmount: 2,
    minimumDepositAmount: 3,
    maximumDepositAmount: 4,
    operators: { MCI: [912] },
    operatorsChargeAmount: { MCI: [50_000] },
    iranianInquiry: { totalWage: 66_000 },
  }).getState();

  expect(app).toMatchObject({
    otpTypes: ['TRANSFER_PAYA'],
    needSignUrls: ['POST-/api/auth/login', 'POST-/api/transfer/**'],
    needBiometricUrls: ['POST-/api/transfer/**'],
    specificPermittedUrls: ['POST-/api/transfer/card/otp'],
    operators: { prefix: { MCI: [912] }, chargeAmount: { MCI: [50_000] } },
  });
  expect(card).toMatchObject({ minimumCardToCardAmount: 1, maximumCardToCardAmount: 2 });
  expect(deposit).toMatchObject({ minimumDepositAmount: 3, maximumDepositAmount: 4 });
  expect(deposit.occupationCodes).toEqual([
    { id: '12', title: 'پزشک' },
    { id: '34', title: 'معلم' },
  ]);
  expect(tags.tagColors).toHaveLength(2);
  expect(tags.tagColorsObj).toEqual({ GRAY: { color: 'GRAY', code: '#222222', selected: false } });
  expect(transfer.transferReasons).toEqual([{ id: 1, title: 'حقوق' }]);
  expect(user.iranianScore).toEqual({ totalWage: 66_000 });
});

it.each(Object.keys(needed))('keeps the old configuration whole when a new one lacks %s', (key) => {
  const store = storeWith(needed);
  const before = store.getState();
  const broken = { ...needed, websiteUrl: 'https://new.example', [key]: undefined };
  expect(() => store.dispatch(setConfigValues(broken))).toThrow(key);
  expect(store.getState()).toBe(before);
});

it('leaves out what is no record in a list', () => {
  const none = [null as never];
  const lists = { occupationCodes: none, tagColors: none, transferReasons: [...none, ...needed.transferReasons] };
  const { deposit, tags, transfer } = storeWith({ ...needed, ...lists }).getState();
  expect([deposit.occupationCodes, tags.tagColors, transfer.transferReasons]).toEqual([
    [],
    [],
    [{ id: 1, title: 'حقوق' }],
  ]);
});

it('counts the lists for signing as empty when they are missing', () => {
  const { app } = storeWith({ ...needed, needBiometricUrls: null }).getState();
  expect(app).toMatchObject({ needSignUrls: [], needBiometricUrls: [], specificPermittedUrls: [] });
});

it('keeps a period it isn’t told, and takes back what is no longer set', () => {
  const store = storeWith({ ...needed, hotBarDuration: 600, offencesWage: 7000, bankPhoneNumber: '0999000' });
  expect(store.getState().app).toMatchObject({ hotBarDuration: 600, offencesWage: 7000 });
  store.dispatch(setConfigValues({ ...needed, hotBarDuration: 0, offencesWage: 0 }));
  expect(store.getState().app).toMatchObject({ hotBarDuration: 600, offencesWage: 5200, bankPhoneNumber: null });
});
