import { PresentApi } from './api';

jest.mock('@/core/net/HttpService', () => ({}));

const order = PresentApi.sendDigitalGift({
  accountNumber: '1',
  amount: '2000000',
  phoneNumber: '09120000062',
  presentText: 'تولدت مبارک!',
  presentTextId: 1,
});

it.each([
  [{ status: 'PENDING', amount: 2_000_000, presentActivationCode: 'K7M2P' }, true],
  [{ status: 'PENDING', amount: 2_000_000 }, true],
  [{ message: 'ok' }, false],
  [{ status: 'ok' }, false],
  [{ status: 'UNKNOWN', amount: 2_000_000, presentActivationCode: 'K7M2P' }, false],
  [{ status: 'ROLLED_BACK', amount: 2_000_000 }, false],
])('the answer %j proves that a gift was issued: %s', (answer, proves) => {
  expect(order.isAnswer(answer)).toBe(proves);
});
