import { DRIVING_OFFENCES_PAID_LIST } from '@/core/constants/storageKeys';
import { endSession } from '@/core/endSession';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { getData, removeValue } from '@/core/storage/records';
import { DrivingApi } from '../api';
import { offenceListOf } from './listData';
import { handlePaidDrivingOffencesStorage, mergePaidDrivingOffences, paidOffencesOf } from './paidOffences';

jest.mock('@/core/net/HttpService', () => ({}));
jest.mock('@/platform/device', () => ({ device: { applicationName: 'App', id: async () => 'device-1' } }));
jest.mock('@/platform/files', () => ({ files: { discardLeftovers: jest.fn() } }));
jest.mock('@/platform/storage', () => jest.requireActual<object>('@/platform/storage/testStorage'));

const [PLATE, OTHER] = ['120134567', '471586222'];

const SARA = '0012345679';

beforeEach(async () => {
  session.open(SARA);
  await removeValue(DRIVING_OFFENCES_PAID_LIST);
});

test('payments that follow at once are all remembered, each under its plate', async () => {
  await Promise.all([
    handlePaidDrivingOffencesStorage(PLATE, 1),
    handlePaidDrivingOffencesStorage(OTHER, '7'),
    handlePaidDrivingOffencesStorage(PLATE, '2'),
  ]);
  expect(await Promise.all([PLATE, OTHER].map(paidOffencesOf))).toEqual([['2', 1], ['7']]);

  await mergePaidDrivingOffences(PLATE);
  expect(await Promise.all([PLATE, OTHER].map(paidOffencesOf))).toEqual([[], ['7']]);
});

test('two customers who share a phone each find what they have paid themselves', async () => {
  await handlePaidDrivingOffencesStorage(PLATE, 1);
  endSession(ROUTE_NAMES.splash);
  session.open('0020000014');
  expect(await paidOffencesOf(PLATE)).toEqual([]);
  await handlePaidDrivingOffencesStorage(PLATE, 2);

  endSession(ROUTE_NAMES.splash);
  session.open(SARA);
  expect(await paidOffencesOf(PLATE)).toEqual([1]);
});

test('emptying a list makes no record', async () => {
  await mergePaidDrivingOffences(PLATE);
  expect(await getData(DRIVING_OFFENCES_PAID_LIST)).toBeUndefined();
});

test('only an empty list of bills says that a car is clean', () => {
  const car = { plateNumber: PLATE };
  const { isAnswer } = DrivingApi.inquiryDrivingOffenses({ ...car, saveContact: false });
  expect([{ totalAmount: 0 }, { bills: [] }].map(isAnswer)).toEqual([false, true]);
  expect(offenceListOf({ bills: [] }, car)).toMatchObject({
    lists: [],
    totalOffences: { amount: 0, details: [{ description: '0' }, { description: expect.stringMatching(/^14\d\d\//) }] },
  });
});
