import { changes } from '../net/changes';
import { depositCalls } from '../net/depositCalls';
import { PreferenceApi } from '../net/PreferenceApi';
import { transferCalls } from '../net/transferCalls';
import { callDestinationContacts } from './contacts/callDestinationContacts';
import { fetchDepositDetail } from './deposit/fetchDepositDetail';
import { getBiometricAuthOnTrx } from './settings/actions';
import { fetchStoredSettingsData } from './settings/fetchStoredSettingsData';
import { testStore } from './testStore';

jest.mock('../net/depositCalls', () => ({ depositCalls: { getDepositDetails: jest.fn() } }));
jest.mock('../net/PreferenceApi', () => ({ PreferenceApi: { getPreference: jest.fn() } }));
jest.mock('../net/transferCalls', () => ({ transferCalls: { getDestinations: jest.fn() } }));

it('keeps the deposit that is shown when it can’t be loaded anew, and ends the waiting', async () => {
  const store = testStore({ deposit: { depositDetail: { accountNumber: '1', currentBalance: 5 } } });
  jest.mocked(depositCalls.getDepositDetails).mockRejectedValue(new Error('no connection'));
  const loaded = store.dispatch(fetchDepositDetail('1'));
  expect(store.getState().app.loading).toBe(true);
  await expect(loaded).rejects.toThrow('no connection');
  expect(store.getState().app.loading).toBe(false);
  expect(store.getState().deposit.depositDetail.currentBalance).toBe(5);
});

it('keeps what the customer changes while the deposit is being loaded', async () => {
  const store = testStore({ deposit: { depositDetail: { accountNumber: '1', title: 'سفر' } } });
  const data = { id: 1, accountNumber: '1', title: 'خرج خانه' };
  changes.date(data);
  changes.note();
  jest.mocked(depositCalls.getDepositDetails).mockResolvedValue({ status: 200, headers: {}, data });
  await store.dispatch(fetchDepositDetail('1'));
  expect(store.getState().deposit.depositDetail.title).toBe('سفر');
});

it('tells the customer’s own accounts from those of others', async () => {
  const store = testStore();
  const contacts = [{ number: '1', contactType: 'CARD' } as const];
  const data = [
    { owner: 'سارا', mySelf: true, contacts },
    { owner: 'مادر', contacts },
  ];
  jest.mocked(transferCalls.getDestinations).mockResolvedValue({ status: 200, headers: {}, data });
  await store.dispatch(callDestinationContacts());
  const { destinationContacts, myDestinationContacts } = store.getState().contacts;
  expect(destinationContacts.map(({ owner }) => owner)).toEqual(['سارا', 'مادر']);
  expect(myDestinationContacts).toEqual([{ owner: 'سارا', mySelf: true, data: contacts }]);
});

it('does not undo what the customer sets while the preferences are loading', async () => {
  const store = testStore();
  const data = [
    { key: 'BIOMETRIC_AUTH_ON_TRX', value: 'true' },
    { key: 'FONT_SIZE', value: 1.1 },
  ];
  jest.mocked(PreferenceApi.getPreference).mockResolvedValue({ status: 200, headers: {}, data });
  const loaded = store.dispatch(fetchStoredSettingsData());
  store.dispatch(getBiometricAuthOnTrx('false'));
  await loaded;
  expect(store.getState().settings).toMatchObject({ biometricAuthOnTrx: 'false', fontSizeRatio: 1.1 });
});
