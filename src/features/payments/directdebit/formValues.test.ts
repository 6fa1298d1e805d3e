import { billValidator, setupOf, valuesOf } from './formValues';

jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));

const NOWRUZ = Date.UTC(2027, 2, 21);
const weekly = {
  id: 1,
  paymentAuthorization: { accountNumber: '111', expired: NOWRUZ, maxAmount: 5_000_000 },
  nextPayment: Date.UTC(2027, 0, 1),
  periodicity: 'DAY',
  periodAmount: 7,
} as const;

afterEach(() => jest.useRealTimers());

it('sends a direct debit back unchanged, with its own period and days', () => {
  expect(valuesOf(weekly)).toMatchObject({ money: '5000000', expiredDate: '1406/1/1' });
  expect(setupOf(valuesOf(weekly))).toEqual({
    accountNumber: '111',
    expired: String(NOWRUZ),
    maxAmount: '5000000',
    nextInquiry: String(weekly.nextPayment),
    periodicity: 'DAY',
    periodAmount: 7,
  });
});

it.each([undefined, { id: 1, nextPayment: null }])('runs monthly from today, given %j', (existing) => {
  jest.useFakeTimers({ now: new Date('2026-12-26T23:30:00+03:30') });
  expect(setupOf(valuesOf(existing))).toMatchObject({
    nextInquiry: String(Date.UTC(2026, 11, 26)),
    periodicity: 'MONTH',
    periodAmount: 1,
  });
});

it.each([
  ['', 'سقف برداشت (ریال) الزامی است.'],
  ['10000', ' مبلغ وارد شده باید بیشتر از هزار تومان باشد'],
  ['10001', ''],
])('says of the ceiling "%s": "%s"', (money, message) => {
  expect(billValidator.validate({ ...valuesOf(weekly), money }).money.message).toBe(message);
});
