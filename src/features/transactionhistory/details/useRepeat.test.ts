import { act, renderHook } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigation';
import { HttpError } from '@/core/net/transport';
import { UserApi } from '@/core/net/UserApi';
import type { TransactionDetail } from '../types';
import { useRepeat } from './useRepeat';

jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));
jest.mock('@/platform/storage', () => ({}));
jest.mock('@/features/payments', () => jest.requireActual('@/features/payments/check/payloads'));

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));
jest.mock('@/core/navigation/navigation', () => ({
  ...jest.requireActual<object>('@/core/navigation/navigation'),
  navigate: jest.fn(),
}));

const CARD = '6037991234567893';
const EXPIRY = { expireMonth: '07', expireYear: '08' };
const FROM_CARD: TransactionDetail = {
  pureType: 'CARD',
  pureAmount: 50_000,
  source: { number: CARD, contactType: 'CARD' },
  destination: { number: '6104337800451278', contactType: 'CARD' },
};

const actionFor = (record: TransactionDetail) => renderHook(() => useRepeat(record)).result.current[0];

async function repeat(record: TransactionDetail) {
  const action = actionFor(record);
  await act(async () => action?.());
  return jest.mocked(navigate).mock.calls;
}

beforeEach(() => {
  mockIsFocused = true;
  jest.mocked(navigate).mockClear();
});

test.each([
  ['with its expiry', () => Promise.resolve({ data: EXPIRY } as never), EXPIRY],
  ['without an expiry that the bank refuses', () => Promise.reject(new HttpError('refused')), {}],
])('a card pays again %s', async (_, lookUp, expiry) => {
  jest.spyOn(UserApi, 'getUserInfo').mockImplementation(lookUp);
  const source = { type: 'CARD', info: { pan: CARD }, ...expiry };
  expect(await repeat(FROM_CARD)).toEqual([
    ['finalCheck', { amount: 50_000, pureType: 'CARD', source, destination: FROM_CARD.destination }],
  ]);
});

test.each(['source', 'destination'])('a transfer isn’t offered again without the number of its %s', (side) => {
  expect(actionFor({ ...FROM_CARD, [side]: { number: null, contactType: 'CARD' } })).toBeUndefined();
});

test('no final check opens for a customer who has left during the lookup', async () => {
  jest.spyOn(UserApi, 'getUserInfo').mockImplementation(async () => {
    mockIsFocused = false;
    return { data: EXPIRY } as never;
  });
  expect(await repeat(FROM_CARD)).toEqual([]);
});

test('a top-up is bought again, of the same kind and from the same deposit', async () => {
  const extraInformation = { operatorCode: 'MCI', cellNumber: '09120000001', chargeType: 'AMAZING' };
  const source = { number: '0200123456707', contactType: 'DEPOSIT' } as const;
  expect(await repeat({ ...FROM_CARD, pureType: 'CHARGE', source, extraInformation })).toMatchObject([
    [
      'paymentFinalCheck',
      {
        amount: 50_000,
        order: { ...extraInformation, account: source.number, amount: 50_000 },
      },
    ],
  ]);
});

test.each([{ pureType: 'BILL' }, { pureType: 'DRIVING_OFFENSE' }, { pureType: 'CHARGE' }, { source: null }])(
  'a record with %j is not sent again as a transfer',
  (record) => expect(actionFor({ ...FROM_CARD, ...record })).toBeUndefined(),
);
